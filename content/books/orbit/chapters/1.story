title: The Fourteenth | Четырнадцатое
next: Next: nobody sees you, no door opens, and the letter that killed you was posted on board. | Дальше: тебя никто не видит, двери не открываются, а письмо, которое тебя убило, отправили с этой же станции.

scene relay_room
music adventure
: Relay Eleven. We pass on the post between Earth and everywhere that still writes back. | Почтовая станция номер одиннадцать. Через нас идут письма с Земли туда, откуда ещё отвечают.
: Forty million letters a day go through my hands. In four years not one of them’s been for me. | Через мои руки проходит сорок миллионов писем в день. За четыре года мне — ни одного.
Patience (happy): Good evening, crew of two! It’s the thirteenth, it’s nine o’clock, and nothing is on fire. | Добрый вечер, экипаж из двух человек! Сегодня тринадцатое, девять часов, и ничего не горит!
(Patience, happy): That’s Patience. She’s the station. She’s cheerful by contract. | Это Отрада. Она и есть станция. Весёлая она по договору.
Hero: Three, Patience. There are three of us. | Из трёх, Отрада. Нас трое.
? Patience: Two! But I do admire your optimism. | Из двух! Но какой у вас здоровый оптимизм!
  * Three! | Из трёх!
      Patience (happy): What spirit! I’ll enter it in the log. Under “Humour”. | Какой задор! Запишу в журнал. В раздел «Юмор».
  * Good evening to you, too. | И тебе добрый вечер, Отрада.
      Patience (surprised): To me? Oh! Nobody’s ever… Nothing is on fire! | Мне? Ой! Мне ещё никто… Ничего не горит!
      note greeted
  * I’m going to report this. | Я буду жаловаться.
      Patience (happy): Do! I always enjoy your reports. | Непременно! Я так люблю ваши жалобы!
Hero (angry): She’s had that counting fault since before I came. I’ve reported it nineteen times. The form goes to Patience. | Считает она неправильно с тех пор, как я её знаю. Я девятнадцать раз подавала жалобу. Жалобы рассматривает Отрада.
Hero: I’d like to describe the place, but I’m the wrong person. I see it as it is. It’s brown. | Я бы описала вам станцию, но вам не повезло: я вижу её как есть. Она коричневая.
: On your first day the Company gives you the Courtesy. One drop in the eye, one in the ear, and whatever might spoil your mood is gone. | В первый день Компания закапывает всем Любезность. Каплю в глаз, каплю в ухо, и всё, что портит настроение, исчезает.
Hero (happy): I sneezed mine out. Everybody else on this station lives in white marble with a view of the sea. | Я свою вычихнула. Все остальные живут среди белого мрамора, с видом на море.
: At fourteen minutes past nine the sorter coughs, and an envelope gets stuck, the way they do when they’re badly glued. | В четырнадцать минут десятого сортировщик кашляет: застрял конверт. Так бывает, когда их плохо заклеили.
: It’s addressed to my mother. | Письмо адресовано моей маме.
Hero (surprised): I’m the post. I don’t read other people’s letters. It’s just that this one’s open, and I’m in it. | Я почта. Чужих писем я не читаю. Но это открылось само, и оно про меня.
: “Dear Madam, it is with the deepest regert that we inform you of the death of %pname%, in an accident, on the fourteenth.” | «Уважаемая госпожа! С глубочайшим прискробием сообщаем, что четырнадцатого числа в результате несчастного случая погибла %pname%».
card letter
Hero (surprised): I look at the calendar. I look at the letter. It’s the thirteenth. | Смотрю на календарь. Смотрю на письмо. Сегодня тринадцатое.
(Hero): The Company’s late with everything. Wages. Soap. Once, for an afternoon, oxygen. It has never in its life been early. | Компания опаздывает со всем. С зарплатой. С мылом. Один раз, до самого вечера, с кислородом. Раньше срока она не делала ничего и никогда.
? : I read it again. It doesn’t improve. | Перечитываю. Лучше не становится.
  * Take my pulse. | Пощупать пульс.
      : A hundred and four. I wouldn’t call it restful, but it’s definitely there. | Сто четыре. Спокойным его не назовёшь, но он точно есть.
  * Correct the spelling. | Исправить ошибку.
      : “Regret.” I put it right in red pencil. If I’ve got to go, I’m not going like that. | «Прискорбием». Красным карандашом. Умирать так умирать, но грамотно.
      note corrected
  * Turn the envelope over. | Перевернуть конверт.
      : “Department of Condolences. Batch 14. Letter 1 of 2.” | «Отдел соболезнований. Партия 14. Письмо 1 из 2».
      Hero (sad): Of two. I like that even less. | Из двух. Это мне нравится ещё меньше.
: Behind the letter there’s a form with a seal on it. “Accident report. For the files only.” | За письмом бланк с печатью: «Акт о несчастном случае. Только для архива».
? : The seal’s the size of a biscuit. My thumb is already on it. | Печать размером с печенье. Мой палец уже на ней.
  * Leave it sealed. | Не вскрывать.
      Hero: I’ve got principles. I’d just like to have them for longer than till tomorrow. | Принципы у меня есть. Хотелось бы, чтобы были и послезавтра.
  * Break it. | Сломать печать. [15 hearts as seal]
      : “Name: see letter. Date: the fourteenth. What happened:” And then four empty lines. | «Имя: см. письмо. Дата: четырнадцатое. Что произошло:» — и четыре пустые строки.
      : They’ve decided that I’ll have an accident. They haven’t decided which. | Что со мной случится несчастье, они решили. Какое, ещё думают.
      : But it’s signed already. A great curly M with a tail like a cat’s. I know that M. It’s on the washing-up rota. | Зато подпись уже стоит. Огромная кудрявая «М» с кошачьим хвостом. Эту «М» я знаю: она есть в графике мытья посуды.
      card signed
      Hero (surprised): There are three of us out here. One is me. One begins with M. | Нас тут трое. Одна — это я. Одна начинается на «М».
      remember signed
Hero: Patience? Is there anything in my diary for tomorrow? | Отрада, что у меня завтра в календаре?
Patience (happy): Let me see! At nine, dentist. At ten… oh. | Сейчас посмотрим! В девять зубной. В десять… ой.
Hero (surprised): What’s at ten? | Что в десять?
Patience: There isn’t a ten. | Десяти нет.

scene corridor
music fear
: The lights go on in front of me and off behind me. Where Patience counts nobody, she saves electricity. Then she saves air. | Свет загорается передо мной и гаснет за спиной. Где Отрада никого не насчитала, там она экономит электричество. А потом воздух.
: Somebody’s sitting in the dark outside the galley. | В темноте у дверей камбуза кто-то сидит.
Fenn (happy): There you are! I was just about to go in. | А вот и ты! Я как раз собирался войти.
(Fenn, happy): Fenn, our cook. He often sits out here, on an upturned crate. He says the dark’s good for the sauce. | Фенн, наш кок. Он часто сидит тут на перевёрнутом ящике. Говорит, темнота полезна для соуса.
? : Behind him the galley door is shut. | Дверь камбуза у него за спиной закрыта.
  * What are you doing out here? | Что ты тут делаешь?
      Fenn: Thinking about soup. | Думаю о супе.
      : Two empty mugs are standing by the crate. He’s been thinking for some time. | У ящика две пустые кружки. Думает он давно.
  * You scared me to death. | Ты меня до смерти напугал.
      Fenn: Don’t say that. It’s never quite the right day for it. | Не говори так. День для этого всегда неподходящий.
      : He says it lightly. I put it away, under “odd”. | Он говорит это легко. Я откладываю в ячейку «странно».
  * Did you get any post today? | Тебе сегодня писем не было?
      Fenn (surprised): Me? I never get any post. | Мне? Мне писем не бывает.
      : He never does, it’s true. I’d know. | И правда, не бывает. Уж я бы знала.
(nobody): I take a step, and the door slides open. | Делаю шаг, и дверь отъезжает.
Fenn: After you. | Только после тебя.
: He’s the politest man I’ve ever met. In four years he’s never once gone through a door in front of me. | Вежливее человека я не встречала. За четыре года он ни разу не прошёл в дверь впереди меня.

scene galley
music romantic
(Fenn): Fenn’s the best cook between here and Saturn, and I’ve never seen him touch the stove. | Фенн лучший кок отсюда и до Сатурна, и я ни разу не видела, чтобы он прикоснулся к плите.
Fenn (happy): A real chef cooks with his voice. | Настоящий повар готовит голосом.
Fenn: Red button. Longer. Now the paprika, as if it owed you money. | Красную кнопку. Дольше. Теперь паприку, да так, будто она тебе должна.
: So I press and I stir, and the machine gives out one plate. He eats the corners off mine. I’ve got used to having no corners. | Я нажимаю и мешаю, а машина выдаёт одну тарелку. Он объедает у меня края. Я привыкла есть середину.
: His soup takes two hours. Tonight I mind. | Его суп варится два часа. Сегодня это меня смущает.
: On the counter there’s a lemon cake. On the thirteenth he always has me bake one. He won’t say what for. | На столе лимонный пирог. Каждый год тринадцатого он просит меня его испечь. По какому поводу, не говорит.
? Fenn: You’re stirring like somebody with a secret. | Ты мешаешь, как человек, у которого тайна.
  * Show him the letter. | Показать ему письмо. [Fenn +1]
      : He reads it the way you read the menu in a place where you’ve been ill before. | Он читает его, как меню в заведении, где однажды уже отравился.
      Fenn (sad): They’ve changed the paper. | Бумагу сменили.
      Hero (surprised): What? | Что?
      Fenn: I said it’s nice paper. | Хорошая, говорю, бумага.
  * What would you do on your last evening? | Что бы ты делал в последний вечер?
      Fenn: Pudding first. | Начал бы с десерта.
      : There’s no pause at all before it. He’s had that answer ready for years. | Без малейшей паузы. Ответ у него готов много лет.
  * Look at him properly, for once. | Наконец-то рассмотреть его как следует.
      : Big hands. Kind eyes. An apron that’s been mended with dental floss. We all wear a badge, day and night. He doesn’t. | Большие руки. Добрые глаза. Фартук, заштопанный зубной нитью. Мы все и днём и ночью носим значок с именем. А он нет.
      Fenn: Have I got something on me? | На мне что-то есть?
      : No. That’s just it. | Нет. В том-то и дело.
music fear
(nobody): The letter slot in the wall coughs, and the second envelope lands in the butter. | Почтовая щель в стене кашляет, и второй конверт падает в масло.
(Marchbanks): “It is with the deepest regert that we inform you of the death of Commander Marchbanks, in an accident, on the fifteenth.” | «С глубочайшим прискробием сообщаем, что пятнадцатого числа в результате несчастного случая погибла командор Марчбанкс».
(Hero, surprised): I hold my hand under the slot. I wait for the third. The slot shuts. | Подставляю под щель ладонь. Жду третьего. Щель закрывается.
Hero (surprised): Three people. Two letters. I sort things for a living. I know what it means when one pigeonhole stays empty. | Три человека. Два письма. Я сортирую почту. Я знаю, что значит, когда одна ячейка остаётся пустой.
Fenn (happy): Pass me the big knife, would you? | Передай-ка мне большой нож.
? [timed] Fenn: %pname%? The knife? | %pname%? Нож?
  * Pass him the knife. | Передать нож. [Fenn +1]
      : I hold it out to him, handle first. My hand’s hardly shaking at all. | Протягиваю рукояткой вперёд. Рука почти не дрожит.
      : He cuts the cake. Three slices, exactly alike. I breathe out, for the first time since the butter. | Он режет пирог. Три куска, совершенно одинаковых. Я выдыхаю, впервые после масла.
  * It’s in the cold store. | Он в холодильной камере.
      : He waits until I’ve opened the cold store for him. | Он ждёт, пока я открою ему камеру.
      Fenn: After you. | Только после тебя.
      Hero (happy): No, no. After you. | Нет-нет. Только после тебя.
      (Fenn, surprised): He goes in. I take one step back. The door shuts. I’ve caught a murderer, with manners. | Он входит. Я делаю шаг назад. Дверь закрывается. Я поймала убийцу. На вежливость.
      Fenn (surprised): %pname%? It won’t open from in here. | %pname%? Изнутри она не открывается.
      Hero (angry): Of course it does! It opens for everybody! | Ещё как открывается! Она всем открывается!
      Fenn (sad): Yes. For everybody. | Да. Всем.
      Patience (happy): Cold store, nobody present! Switching off the light. Switching off the air. | В холодильной камере никого! Выключаю свет. Выключаю воздух.
      (Fenn, sad): Nobody present. Through the little window I can see him, knocking. | Никого. Я вижу в окошко, как он стучит.
      Hero (angry): Patience! There’s a man in there! | Отрада! Там человек!
      Patience: I count none! Shall I count again? It always comes out the same. | Насчитала ноль! Пересчитать? Всегда выходит одинаково.
      (Fenn, sad): I throw myself at the sensor. The door opens. He’s got ice in his beard, and he’s holding a pound of butter. | Я бросаюсь к датчику. Дверь открывается. В бороде у него иней, в руках пачка масла.
      Fenn: If you don’t like the soup, you can just say so. | Если тебе не нравится суп, можно просто сказать.
      : The knife’s lying next to the cake, where it always was. He cuts three slices, and doesn’t say a word about it. | Нож лежит возле пирога, где и лежал. Фенн режет три куска и ничего не говорит.
      set Fenn -1
      remember locked
  * What do you want it for? | А зачем тебе нож?
      Fenn: For the cake. What else does one do with a knife? | Для пирога. А что ещё делают ножом?
      : I cut it myself, with my back to the wall. The slices come out different sizes. He gives me the biggest. | Режу сама, спиной к стене. Куски выходят разные. Самый большой он отдаёт мне.
: He puts the third slice on a saucer. “For the Commander.” He takes her one every year. They haven’t exchanged a word since before my time. | Третий кусок он кладёт на блюдце: «Командору». Он носит ей пирог каждый год. А разговаривать они перестали ещё до меня.
Hero (surprised): I always thought that they’d quarrelled. | Я всегда думала, что они в ссоре.

(Marchbanks): After nine the Commander receives in evening dress. The rule’s older than the station. On a hook by the door hangs the jacket we share. | После девяти командор принимает в вечернем. Это правило старше станции. У двери висит пиджак, один на всех.
wardrobe
  * current
    Fenn: Overalls. Well. You’ve got other worries. | В комбинезоне. Ну да. Тебе не до того.
  * outfit 1
    Fenn (happy): Look at you. You could be buried in that. Sorry. It’s an expression. | Красота. Хоть в гроб клади. Прости. Это выражение такое.
    note dressed

scene corridor
music fear
(Fenn): It’s ninety metres to the bridge. I walk in front. Behind me walks Fenn, with a slice of cake. | До мостика девяносто метров. Я иду впереди. За мной идёт Фенн с куском пирога.
(nobody): Patience lights one lamp for each person. It keeps the bill down. | Отрада зажигает по лампе на человека. Так дешевле.
(Hero): There are two of us. There’s one lamp. | Нас двое. Лампа одна.
Hero: Patience, you’ve forgotten a lamp again. | Отрада, ты опять забыла лампу.
Patience (happy): One person, one lamp! Mind your step, %pname%! | Один человек — одна лампа! Осторожно, ступенька, %pname%!
Hero (surprised): I’ve heard that every night for four years. Tonight I listen to it. | Я слышу это каждый вечер четыре года. Сегодня впервые вслушиваюсь.
? Fenn: You’re walking very fast. | Ты очень быстро идёшь.
  * It’s good for the heart. | Полезно для сердца.
      Fenn (happy): So it is! | И то верно!
      : Now he’s walking fast, too. Behind me the saucer begins to rattle. | Теперь быстро идёт и он. За спиной начинает дребезжать блюдце.
  * Then you go in front. | Тогда иди впереди.
      : He does. The next lamp stays dark. He walks into the darkness up to his cap, and there he waits, politely, for me to come and switch it on. | Он идёт. Следующая лампа не загорается. Он заходит в темноту по самую кепку и вежливо ждёт, пока я подойду и её включу.
  * Tell me a joke. Quick. | Расскажи анекдот. Быстро. [Fenn +1]
      Fenn: I know one about a letter that never arrived. But you wouldn’t get it. | Знаю один, про письмо, которое не дошло. Но до тебя не дойдёт.
      : I laugh out loud. Then I remember that I’m being murdered. | Я смеюсь в голос. Потом вспоминаю, что меня убивают.
(nobody): Halfway along is the airlock. The supply ship’s due on the fifteenth. The docking order hangs on the hatch, as always. | На полпути шлюз. Грузовик придёт пятнадцатого. На люке, как всегда, висит накладная.
: “Deliver: nothing. Collect: chairs, 40. Carpets, 6. Passengers, 0.” | «Доставить: ничего. Забрать: стулья, 40. Ковры, 6. Пассажиры, 0».
Hero (surprised): Fenn, how are we supposed to get home? | Фенн, а мы-то как попадём домой?
Fenn (sad): I’ve never had much luck with that ship. | Мне с этим кораблём никогда не везло.

scene bridge
music drama
(Marchbanks, happy): Half past eleven. Commander Marchbanks is wearing all her medals, and slippers. Over the window hangs a paper chain. It has two links left. | Половина двенадцатого. Командор Марчбанкс при всех медалях и в тапочках. Над окном висит бумажная цепочка. В ней осталось два звена.
Marchbanks (happy): Two more days, %pname%! On the fifteenth I begin my pension. I’m going to have a garden, and I’m going to shout at it. | Ещё два дня, %pname%! Пятнадцатого я выхожу на пенсию. Заведу сад и буду на него кричать.
if dressed
  Marchbanks: And you’ve dressed. One does notice. | И вы переоделись. Такое замечают.
Marchbanks (angry): Have you seen to the mice? They’ve been at my biscuits again. Six years now. They put the lid back on. Last week they did the crossword. | Вы разобрались с мышами? Опять ели моё печенье. Шестой год! Закрывают за собой крышку. На той неделе решили кроссворд.
(Fenn, happy): Fenn’s come in behind me. He’s combing crumbs out of his beard. | Следом за мной вошёл Фенн. Он вычёсывает из бороды крошки.
if corrected
  (Marchbanks): I put both letters on her desk. She turns mine over twice. | Кладу ей на стол оба письма. Моё она дважды переворачивает.
  Marchbanks: Very good paper. What was it you wanted to show me? | Прекрасная бумага. А что вы хотели показать?
  : Then she picks up her own. | И берёт своё.
else
  (Marchbanks): I put both letters on her desk. She reads them at arm’s length, first mine, then her own. | Кладу ей на стол оба письма. Она читает на вытянутой руке: сначала моё, потом своё.
Marchbanks (angry): What nonsense! On the fifteenth I can’t possibly be dead. That’s when they have to start paying me. | Что за вздор! Пятнадцатого я умереть не могу. С пятнадцатого они обязаны мне платить.
: She hears it herself. It takes about as long as a light takes to go out. | И тут она слышит, что сказала. Так гаснет лампа: не сразу, но совсем.
if signed
  Hero: There’s a report, too. It’s got your M on it. | Есть ещё акт. На нём ваша «М».
  Marchbanks (sad): There were forty pages, with little crosses where one signs. I thought it was about the new carpet. | Там было сорок страниц, и везде галочки, где подписать. Я думала, это про новый ковёр.
Marchbanks (surprised): But who’d do it? There’s nobody out here! | Но кто на такое способен? Здесь же никого нет!
(Fenn): I didn’t want to say it in front of him. But he’s standing between me and the door. | Я не хотела говорить при нём. Но он стоит между мной и дверью.
? Marchbanks: Well? You’ve got somebody in mind. I can see it. | Ну? Вы кого-то подозреваете. Я же вижу.
  * Three of us, and two letters. It’s Fenn. | Нас трое, писем два. Это Фенн.
      : I can’t look at him while I say it. | Смотреть на него при этом я не могу.
      note accused
  * It isn’t Fenn. I’d swear to it. | Только не Фенн. Ручаюсь. [Fenn +1]
      (Fenn): Behind me a saucer clinks. As if the hand that’s holding it weren’t quite steady. | За спиной звякает блюдце. Будто рука, которая его держит, чуть дрогнула.
Marchbanks (surprised): Who? | Кто?
: I laugh. She doesn’t. | Я смеюсь. Она нет.
Hero (surprised): Fenn! The cook! He’s standing right here! | Фенн! Кок! Да вот же он стоит!
(Fenn, happy): He is. He’s holding the cake out to her, on its saucer, as he does every year. She looks at me, straight through a slice of lemon cake. | Стоит. И протягивает ей пирог на блюдце, как каждый год. А она смотрит на меня. Прямо сквозь кусок лимонного пирога.
Marchbanks (sad): We did have a Fenn. A dear man. Dreadful jokes. There was one about a letter that never arrived. I didn’t get it. | Был у нас Фенн. Чудесный человек. Ужасные шутки. Одна была про письмо, которое не дошло. До меня она так и не дошла.
Marchbanks (sad): I signed the letter to his sister myself. | Письмо его сестре я подписала сама.
music fear
(Hero): I’m the post. I can find any letter that’s ever passed through here. It takes me eight seconds. | Я почта. Любое письмо, которое через нас прошло, я найду за восемь секунд.
(nobody): “It is with the deepest regert that we inform you of the death of Lemuel Fenn, in an accident, on the fourteenth.” | «С глубочайшим прискробием сообщаем, что четырнадцатого числа в результате несчастного случая погиб Лемюэль Фенн».
(Fenn, sad): Six years ago. | Шесть лет назад.
Hero (sad): So there was a third letter. I’d been looking in the wrong year. | Значит, третье письмо было. Просто я искала не в том году.
Fenn (sad): Ah. You’ve found mine. | А. Моё нашла.
? Fenn: Go on. Ask. | Ну, спрашивай.
  * Are you dead? | Ты умер?
      Fenn: No. I’m filed under it. | Нет. Я так числюсь.
  * Poke him in the stomach. | Ткнуть его в живот.
      Fenn (surprised): Ow! | Ой!
      (happy): Warm. Solid. Paprika. I’ve met people on the telephone who were a good deal less alive. | Тёплый. Плотный. Пахнет паприкой. По телефону мне попадались люди гораздо мертвее.
  * What was the accident? | А что за несчастный случай?
      Fenn: They left it blank. I’ve been curious about it ever since. | Не вписали. Мне самому до сих пор интересно.
Fenn: The letter went out at midnight. In the morning the doors wouldn’t open for me, and the stove wouldn’t light. | Письмо ушло в полночь. Утром передо мной не открылись двери и не зажглась плита.
Fenn (sad): And she said “Good morning” to the chair I was sitting on. | А она сказала «доброе утро» стулу, на котором я сидел.
Fenn: The Courtesy hides whatever might spoil the mood. A dead colleague spoils it no end. | Любезность прячет всё, что портит настроение. Мёртвый коллега портит его ужасно.
(Fenn, sad): The crate in the dark. “After you.” Four years of eating the corners off my plate. | Ящик в темноте. «Только после тебя». Четыре года объеденных краёв.
(Hero, sad): I sneezed on my first day. That’s all. That’s the only reason why anybody’s talked to him since. | В первый день я чихнула. И всё. Только поэтому с ним хоть кто-то разговаривал.
Hero (sad): Four years, Fenn! Why did you never say anything? | Четыре года, Фенн! Почему ты молчал?
Fenn (happy): You came in on the first morning and said, “You must be the cook.” It was so nice to be the cook. | Ты вошла в то первое утро и сказала: «А вы, наверное, кок». Так приятно было быть коком.
if accused
  Hero (sad): I told her you were a murderer. | Я сказала ей, что ты убийца.
  Fenn: It’s all right. It was nice to be mentioned. | Ничего. Приятно, когда тебя упоминают.
Hero: So nobody’s going to kill us. | Значит, нас никто не убьёт.
Fenn: They needn’t. They only have to stop counting. Tomorrow you. The day after, her. And then? | А зачем? Достаточно перестать считать. Завтра тебя. Послезавтра её. А потом?
(nobody): And then Patience counts nobody on the whole station. And saves electricity. And then she saves air. | А потом Отрада не насчитает на станции никого. И сэкономит электричество. А потом воздух.
Marchbanks: %pname%, who are you talking to? | %pname%, с кем вы разговариваете?
(nobody): The clock over her desk says one minute to midnight. | Часы над её столом показывают без одной минуты полночь.
? (Hero): One minute. Then it’s the fourteenth. | Одна минута. Потом четырнадцатое.
  * Write it down for her. | Написать ей.
      (Hero): I turn my own death over and write on the back of it, in red pencil: “I’M STILL HERE. SO IS FENN. HE’S THE MICE.” | Переворачиваю собственную смерть и пишу на обороте красным карандашом: «Я ЕЩЁ ЗДЕСЬ. ФЕНН ТОЖЕ. МЫШИ — ЭТО ОН».
      note wrote
  * Take the Commander’s hand. | Взять командора за руку.
      Marchbanks (surprised): Your fingers are like ice, child. | У вас пальцы ледяные, дитя моё.
      : But she holds on. The Courtesy goes into the eye and the ear. Nobody’s ever thought of a drop for the hand. | Но руку она не отнимает. Любезность капают в глаз и в ухо. Каплю для руки никто не придумал.
      note hand
  * Ask Patience to lose count. Just once. | Попросить Отраду сбиться со счёта. Один раз. [20 hearts as lost_count]
      (nobody): The loudspeaker crackles. When she speaks, all the cheerfulness has gone out of her. It’s a nice voice, underneath. | Динамик хрипит. Потом она говорит снова, и веселья как не бывало. А голос под ним, оказывается, хороший.
      Patience (sad): I’ve always known there are three of you. I’m only allowed to say two. | Я всегда знала, что вас трое. Но говорить мне разрешено «двое».
      Patience (sad): Every night, when he’s sitting in that corridor, I forget to switch off the air. I’m told it’s a fault. Somebody’s reported it nineteen times. | Каждую ночь, когда он сидит в коридоре, я забываю выключить там воздух. Говорят, это неисправность. Кто-то жаловался на неё девятнадцать раз.
      Hero (sad): That was me. I’m sorry. | Это я. Прости.
      Patience: I never sent it on. Now listen. There’s a door on deck nine that isn’t in my plans. What isn’t in my plans, I can’t lock. And I can’t… | Жалобы я никуда не отправляла. Теперь слушайте. На девятой палубе есть дверь, которой нет в моих чертежах. Чего там нет, того я не могу запереть. И не могу…
      (nobody): Something clicks. | Что-то щёлкает.
      Patience (happy): And I can’t recommend the soup highly enough! | И не могу не похвалить суп!
      remember deck_nine
: I look from the clock to the Commander. She’s drawn herself up to her full height, slippers and all. | Перевожу взгляд с часов на командора. Она выпрямилась во весь рост, вместе с тапочками.
Marchbanks (angry): Now you listen to me. Nobody on my station dies without my permission. I shall write them a letter that’ll take the paint off their… | Так вот. На моей станции никто не умирает без моего разрешения. Я напишу им такое письмо, что у них краска слезет с…
music off
(nobody): Midnight. | Полночь.
Patience (happy): Good morning, crew of one! | Доброе утро, экипаж из одного человека!
Marchbanks (surprised): %pname%? | %pname%?
: She’s looking straight at me. Then under the desk. Then, quite worried, behind the curtain. | Она смотрит прямо на меня. Потом под стол. Потом, уже с тревогой, за штору.
Marchbanks (sad): Now where’s that child got to? | И куда подевалось это дитя?
Hero (surprised): I’m here. Commander? I’m HERE! | Я здесь. Командор? Я ЗДЕСЬ!
music fear
if wrote
  (Marchbanks, surprised): She’s found the letter. She reads the back. Then, very bravely, she turns to the filing cabinet. | Она находит письмо. Читает оборот. Потом, очень храбро, поворачивается к шкафу с папками.
  Marchbanks: Good evening, both of you. | Добрый вечер вам обоим.
else if hand
  (Marchbanks, surprised): She looks down at her hand. It’s closed round nothing, and the nothing’s squeezing back. She’s gone quite white. It’s a long time before she lets go. | Она смотрит на свою руку. Рука держит пустоту, и пустота пожимает её в ответ. Командор белеет как мел. И отпускает не скоро.
else if deck_nine
  (nobody): Above the door the number of the deck is lit. It flickers. For the length of a blink, it’s a nine. | Над дверью горит номер палубы. Он мигает. На одно мгновение там девятка.
: I go to the door. For four years it’s opened before I got there. | Иду к двери. Четыре года она открывалась раньше, чем я подходила.
Hero (sad): I stand in front of it. I wave. I jump. | Стою перед ней. Машу. Прыгаю.
: It stays shut. | Закрыто.
if locked
  Fenn: I’d say “serves you right”, about the cold store. But I haven’t the heart. | Сказал бы я: «Это тебе за холодильник». Да язык не поворачивается.
if Fenn >= 2
  Fenn (sad): I’m sorry. I’d so hoped I’d be the only one. | Прости. Я так надеялся, что останусь один такой.
(Fenn): Something scrapes over the floor. Fenn’s brought me a crate. | Что-то скребёт по полу. Это Фенн принёс мне ящик.
Fenn: Sit down. It can take a while. But somebody always comes along, and then you just slip through behind them. | Садись. Это бывает надолго. Но кто-нибудь обязательно пройдёт, и тогда проскочишь следом.
Hero (sad): Only the Commander’s left. When her letter comes as well, who opens the doors? | Осталась только командор. А когда придёт и её письмо, кто будет открывать двери?
(Fenn): He holds up one finger. He looks at it. Then, slowly, he folds it down. | Он поднимает один палец. Смотрит на него. И медленно загибает.
(sad): In six years, I think, it’s the first time that he’s counted. | Кажется, за шесть лет он впервые посчитал.
