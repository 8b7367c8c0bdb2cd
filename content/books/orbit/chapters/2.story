title: Crew of One | Экипаж из одного
next: Next: a man comes to collect forty chairs. He counts forty-four, and sits down on one of them. | Дальше: за сорока стульями приезжает человек. Он насчитывает сорок четыре. И на один садится.

scene bridge
music adventure
Hero (sad): Being dead is mostly a matter of waiting for doors. | Быть мёртвой — это в основном ждать, пока откроют дверь.
(Marchbanks): The Commander’s looked for me under the desk, in the filing cabinet and, for some reason, in the teapot. | Командор искала меня под столом, в шкафу с папками и почему-то в чайнике.
Marchbanks (angry): %pname%! This is most unpunctual of you! | %pname%! Это крайне непунктуально с вашей стороны!
: I’m standing right in front of her. She’s shouting past my ear. | Я стою прямо перед ней. Она кричит мимо моего уха.
? (Hero): There must be some way of being noticed. | Должен же быть способ обратить на себя внимание.
  * Salute. | Отдать честь.
      (Hero): For four years she’s been asking me to salute. I do it now, heels and all. It’s the best salute of my life, and it’s wasted. | Четыре года она просит меня отдавать честь. Отдаю, щёлкнув каблуками. Лучшее приветствие в моей жизни, и пропало зря.
  * Blow in her face. | Подуть ей в лицо.
      Marchbanks: Draughty. That’ll be the sea. | Сквозняк. Это с моря.
  * Sit down in her chair. | Сесть в её кресло.
      (Marchbanks, surprised): She sits down, too. On me. We both say “Oh”. | Она тоже садится. На меня. Мы обе говорим «ой».
      Marchbanks (surprised): They’ve had this re-upholstered. | Надо же, обивку сменили.
      note sat
Hero: Fenn! The paprika! I sneezed my drop out. Why shouldn’t she? | Фенн! Паприка! Я же свою каплю вычихнула. Чем она хуже?
Fenn (sad): I tried it every Tuesday for a year. Watch. | Я целый год пробовал, по вторникам. Смотри.
(Marchbanks): He takes a pinch out of his apron and blows it under her nose. The nose trembles. The medals tremble. | Он достаёт из фартука щепотку и сдувает ей под нос. Нос дрожит. Медали дрожат.
(Marchbanks): Then she gives the tip of it a stern look, and it stops. | Потом она строго смотрит на кончик носа, и всё прекращается.
Marchbanks: A Marchbanks does not sneeze. | Марчбанксы не чихают.
if wrote
  : She reads the back of my letter once more. Then she puts out two extra cups and asks the filing cabinet whether it takes sugar. | Она ещё раз перечитывает оборот моего письма. Потом достаёт две лишние чашки и спрашивает у шкафа, сколько ему сахара.
else if hand
  : She holds out her hand to the empty room, and I take it. | Она протягивает руку в пустоту, и я берусь за неё.
  Marchbanks: Whoever this is may hang on as far as the door. | Кто бы это ни был, до двери можно держаться.
else
  Marchbanks (angry): If there’s anybody here, I want it noted that this is insubordination! | Если здесь кто-то есть, прошу занести в журнал: это неподчинение!
(Marchbanks): Then she marches off to bed. I snatch my letter from the desk, and we slip through the door behind her, close as a coat. | Потом она уходит спать. Я хватаю со стола своё письмо, и мы проскальзываем в дверь следом, вплотную, как пальто.

scene corridor
music romantic
Fenn: Three rules. One: never be the last through a door. | Три правила. Первое: никогда не проходи в дверь последней.
if sat
  Fenn: Two: don’t stand where people sit. You’ve found that one by yourself. | Второе: не занимай места, где сидят. До этого ты уже дошла сама.
else
  Fenn: Two: don’t stand where people sit. | Второе: не занимай места, где сидят.
Hero: And three? | А третье?
Fenn (happy): Sing. It’s no use at all. It’s just that you can hear yourself. | Пой. Толку никакого. Зато слышно, что ты есть.
Hero (sad): I used to hear him through the wall. I thought he was cheerful. | Я слышала его через стенку. Думала, это от хорошего настроения.
Hero (sad): Where do you sleep, Fenn? | Фенн, а где ты спишь?
(Fenn): He turns his cap round in his hands. It turns out that he’s never had a visitor. | Он вертит в руках кепку. Оказывается, гостей у него никогда не было.

scene chair_store
: Store Three. The door’s been stuck half open for six years. Inside, forty leather chairs stand in rows, like an audience. | Третий склад. Дверь заело шесть лет назад, и она так и осталась полуоткрытой. Внутри рядами, как публика, сорок кожаных стульев.
: It’s warm in here, and it smells of beeswax. | Здесь тепло и пахнет воском.
Patience (happy): Twenty-one degrees and plenty of fresh air! Genuine leather must breathe! | Двадцать один градус и много свежего воздуха! Натуральная кожа должна дышать!
Hero (angry): The chairs get air all night? And you don’t? | Стульям воздух дают всю ночь? А тебе нет?
Fenn: I’m not genuine leather. | Я не натуральная кожа.
(Fenn): On one of the chairs there’s a blanket. Beside it there’s a jar with a toothbrush in it. | На одном стуле плед. Рядом баночка с зубной щёткой.
(nobody): And on the wall there are pencil strokes, in fives. One for every day. | А на стене карандашные чёрточки, пятёрками. По одной на каждый день.
: They stop four years ago. It takes me a moment to work out the date. It’s the day I came. | Четыре года назад они обрываются. Я не сразу понимаю, что это за день. Это день, когда приехала я.
? : Fenn’s very busy folding his blanket. | Фенн страшно занят складыванием пледа.
  * Take the chair next to his. | Занять соседний стул. [Fenn +1]
      Fenn: That one creaks. | Этот скрипит.
      Hero: So do I. | Я тоже.
      (Fenn, happy): He gives me half the blanket. It’s the half without the hole. | Он отдаёт мне половину пледа. Ту, что без дырки.
  * You might have told me. | Мог бы и сказать.
      Fenn: And then you’d have been sorry for me. You were the only person who told me when the soup was bad. | И ты бы стала меня жалеть. А так хоть кто-то говорил мне, что суп не удался.
  * Thank Patience for the air. | Поблагодарить Отраду за воздух.
      (Hero): I say it quietly, to the grille. There’s no answer. But it gets warmer by exactly one degree. | Говорю тихо, в решётку. Ответа нет. Но становится теплее. Ровно на один градус.
      note thanked

scene galley
music romantic
wear Hero 0
: At nine the dentist rings. | В девять звонит зубной.
Patience (happy): She can’t come to the telephone! She’s dead! | Она не может подойти! Она умерла!
: “Shall I put her down for Thursday?” says the dentist. | «Записать на четверг?» — спрашивает зубной.
(Marchbanks): The Commander’s standing in front of the stove as you’d stand in front of a horse. We’ve come in behind her. | Командор стоит перед плитой, как стоят перед лошадью. Мы вошли следом за ней.
Marchbanks: It can’t be difficult. He used to do it by talking. | Не может же это быть сложно. Он делал это голосом.
: She folds her hands behind her back. And then she says it, and it isn’t her own voice at all. | Она закладывает руки за спину. И говорит. И голос совсем не её.
Marchbanks: Red button. Longer. Now the paprika, as if it owed you money. | Красную кнопку. Дольше. Теперь паприку, да так, будто она тебе должна.
: She’s got every word. She’s even got the way he lifts his chin. Fenn’s standing next to her, and his lips are moving along. | Слово в слово. Она даже подбородок поднимает, как он. Фенн стоит рядом, и губы у него шевелятся вместе с её губами.
Marchbanks (sad): I never asked what the accident was. One doesn’t like to spoil the mood. | Я так и не спросила, что там был за несчастный случай. Не хотелось портить настроение.
Marchbanks (sad): I’ve been in a lovely mood for six years. And not a soul to be in it with. | У меня шесть лет чудесное настроение. И совершенно не с кем.
: She eats standing up. When she’s finished, there are four corners left on the plate. She pushes them to the edge. | Она ест стоя. На тарелке остаются нетронутые края. Она сдвигает их к бортику.
Marchbanks: For the mice. | Это мышам.
Fenn (surprised): That’s not because she’s full. | Это не потому, что она наелась.
(Marchbanks): No. She’s been doing it for six years, and she’s got no idea why. | Не потому. Она делает так шесть лет и понятия не имеет зачем.
(Fenn, sad): He eats his corners very slowly. I look at the calendar. Tomorrow’s hers. | Свои края он ест очень медленно. Я смотрю на календарь. Завтра её число.
Hero (angry): Right. That’s enough. I’m going to find out who writes these things. | Так. Хватит. Я узнаю, кто это пишет.

scene relay_room
music adventure
(Hero): The Commander came in here to shout at the sorter, and we came in behind her. Now she’s gone, and the door’s shut. | Командор заходила накричать на сортировщик, и мы вошли следом. Она ушла, дверь закрылась.
: The dead can’t open a door. But nobody can stop me reading an envelope. | Открыть дверь мёртвый не может. Но прочитать конверт мне никто не помешает.
: By the time a letter gets here from Earth, it’s got three postmarks, and generally a ring from somebody’s cup. Mine’s as clean as a plate. | Пока письмо дойдёт сюда с Земли, на нём три штемпеля и, как правило, след от чьей-то чашки. А моё чистое, как тарелка.
Hero (surprised): It’s never been anywhere. It was posted on board. | Оно нигде не было. Его отправили отсюда. Со станции.
Fenn: But there’s nobody else on board. | Но тут больше никого нет.
Hero: That’s what they say about us. | Про нас тоже так говорят.
: There’s one thing that the post can always do with a letter, dead or alive. I take out my red pencil. | Одно почта может сделать с письмом всегда, живая она или нет. Достаю красный карандаш.
? (Hero): And what do I write on my own death? | И что же мне написать на собственной смерти?
  * “Return to sender.” | «Вернуть отправителю».
      note returned
  * “Postage due.” | «Доплатите за пересылку».
      note due
  * “Addressee unavailable. Please try again later.” | «Адресат занят. Зайдите позже».
      note later
: I drop it into the return pipe. The pipe swallows, coughs, and starts to rattle. | Бросаю его в трубу для возвратов. Труба глотает, кашляет и начинает дребезжать.
Hero: After it! | За ним!
: And then we’re both standing at the door, jumping up and down. It stays shut. Inside the wall my death is rattling away without me. | И вот мы оба стоим у двери и подпрыгиваем. Она закрыта. А в стене, без меня, дребезжит моя смерть.
(Fenn): On the sorter lies a sheet of stamps. I look at the stamps. I look at Fenn. | На сортировщике лежит лист марок. Я смотрю на марки. Потом на Фенна.
(Fenn, surprised): I lick one and stick it on his forehead. I stick another on mine. | Лижу одну и клею ему на лоб. Вторую — себе.
Patience (happy): Two letters! Express! Mind your step! | Два письма! Срочных! Осторожно, ступенька!
(nobody): The door flies open. | Дверь распахивается.
Fenn (surprised): Six years. | Шесть лет.
Hero: I know. | Я знаю.
Fenn (sad): One STAMP. | Одна МАРКА.

scene corridor
music adventure
(nobody): We run. The pipe runs along the ceiling, and my death goes clattering ahead of us, round the corner and down the stairs. | Мы бежим. Труба тянется под потолком, а впереди гремит моя смерть: за угол, вниз по лестнице.
if deck_nine
  : Then the pipe forks. Over the right-hand door the number of the deck is flickering like mad. Nine. Nine. Nine. | Труба раздваивается. Над правой дверью как бешеный мигает номер палубы. Девять. Девять. Девять.
  Hero (happy): Thank you, Patience! | Спасибо, Отрада!
  Patience (happy): I’ve no idea what you mean! | Понятия не имею, о чём вы!
else
  : Then the pipe forks. The clattering stops, as if it were thinking. | Труба раздваивается. Грохот замирает, словно задумался.
  ? [timed] Fenn: Left or right? | Налево или направо?
    * Left! | Налево!
        (Fenn, happy): Left is the laundry. My death comes down the chute with seven socks, and goes straight up again. We lose a minute, and Fenn finds his other glove. | Слева прачечная. Моя смерть вываливается вместе с семью носками и тут же уносится обратно. Мы теряем минуту, Фенн находит вторую перчатку.
    * Right! | Направо!
        (nobody): Right goes down, to a deck where I’ve never seen a light. There’s one now. It’s coming from under a door. | Направо — это вниз, на палубу, где я ни разу не видела света. Сейчас он есть. Он идёт из-под двери.
    * Sh! Listen! | Тихо! Слушай!
        : We hold our breath. To the right, far below, something pings. It’s the noise of a typewriter at the end of a line. | Мы не дышим. Справа, далеко внизу, что-то звякает. Так звякает пишущая машинка в конце строки.
: It’s an ordinary wooden door, with a brass plate. “Department of Condolences. Please knock softly.” | Обычная деревянная дверь, на ней латунная табличка: «Отдел соболезнований. Стучите, пожалуйста, негромко».

scene deck_nine
music drama
: Drawers up to the ceiling. A lamp, a rubber plant, tea for one. | До потолка ящики. Лампа, фикус, чай на одного.
(Dott): Behind a typewriter as big as a stove sits a small old lady, and she’s holding my letter in both hands. | За пишущей машинкой величиной с плиту сидит маленькая старушка и держит обеими руками моё письмо.
Dott (surprised): You’ve read it! Thirteen years! And somebody’s read one in time! | Вы его прочли! Тринадцать лет! И кто-то наконец прочёл вовремя!
Hero (angry): You killed me! | Вы меня убили!
Dott (sad): Oh no, dear. I only do the wording. | Что вы, милая. Я отвечаю только за формулировки.
if due
  Dott (happy): “Postage due”! I haven’t laughed so much since I died. | «Доплатите за пересылку»! Я так не смеялась с самой смерти.
else if returned
  Dott (happy): And it came back! None of them has ever come back. I didn’t know the pipe could do it. | И оно вернулось! Ещё ни одно не возвращалось. Я и не знала, что труба так умеет.
else
  Dott (happy): “Please try again later.” That’s the nicest thing anybody’s ever said to this department. | «Зайдите позже». Нашему отделу ещё никто не говорил ничего приятнее.
(Dott): Her name’s Dott. She’s been dead for thirteen years. She typed that one herself, and she still thinks that the second sentence drags. | Её зовут Дотт. Она умерла тринадцать лет назад. То письмо она печатала сама и до сих пор считает, что вторая фраза затянута.
Dott: It’s the pensions, you see. A pension’s paid for life. So the Savings Office had a look at the “life”. | Всё из-за пенсий. Пенсия у нас пожизненная. Вот Отдел экономии и занялся словом «жизнь».
Dott: They send me a name and a date. I’m to write something warm. | Мне присылают имя и число. А я должна написать что-нибудь тёплое.
Fenn: But it came a day early. | Но письмо пришло на день раньше.
Dott: I can’t stop it. I’m only words. But there’s no rule against being early. I thought, if they had just one evening… | Остановить я ничего не могу, я только слова. Но приходить раньше мне никто не запрещал. Я думала: вот бы у них был хоть один вечер…
Dott: So I stick them down with jam. It doesn’t hold, so they get caught in the sorter. | Поэтому я заклеиваю конверты вареньем. Оно не держит, и письма застревают в сортировщике.
Hero: And the spelling? “Regert”? | А ошибка? «Прискробие»?
Dott (happy): Ah! The Courtesy takes out every “regret” before it gets to your eye. It’s very thorough. It just can’t spell. | А! Любезность вынимает каждое «прискорбие» раньше, чем его увидят. Она очень старательная. Только неграмотная.
if corrected
  Hero (surprised): I corrected it. In red. | Я его исправила. Красным карандашом.
  Dott (sad): Oh, my dear. Then all that your Commander saw was a sheet of paper. | Ох, милая. Значит, ваш командор увидела просто лист бумаги.
  (Hero, surprised): “Very good paper.” I’ll never correct anybody again. | «Прекрасная бумага». Больше я никого не исправляю.
(Fenn): I look at Fenn. Fenn looks at me. Somewhere between us a thought is getting to its feet. | Смотрю на Фенна. Фенн на меня. Где-то между нами поднимается на ноги мысль.
Hero: Could you do that to a person? Spell him wrong? | А с человеком так можно? Написать его с ошибкой?
(Dott): Miss Dott takes a long look at Fenn, over her glasses. It’s the way you look at a word. Then she pulls the typewriter towards her. | Мисс Дотт долго смотрит на Фенна поверх очков. Так смотрят на слово. Потом подвигает к себе машинку.
(Fenn): We get badges, on a string. His says FNEN. I’m the post, so mine says PSOT. | Нам выдают значки на верёвочках. У него написано «ФНЕН». Я почта, поэтому у меня «ПОТЧА».

(nobody): While she’s typing, I read the labels on the drawers. “Father of four.” “Loved the sea.” “Will be missed (general).” One’s locked. It says “Answers”. | Пока она печатает, я читаю надписи на ящиках. «Отец четверых». «Любил море». «Нам будет не хватать (общее)». Один заперт: «Ответы».
? Dott: People do write back, you know. There’s no form for it. | Люди ведь отвечают. Только бланка для этого нет.
  * Ask her to open it. | Попросить её открыть ящик. [18 hearts as open_box]
      (Dott, sad): It’s full to the top. She’s tied them up in bundles, with typewriter ribbon. She couldn’t answer them, and she couldn’t throw them away. | Он полон доверху. Письма перевязаны лентой от машинки. Ответить на них она не могла и выбросить тоже.
      (Fenn): Six of the envelopes are in the same round hand. I know where every letter wants to go. I hold them out to Fenn. | На шести конвертах один и тот же круглый почерк. Я всегда вижу, куда хочет попасть письмо. Протягиваю их Фенну.
      Fenn (surprised): That’s Nell. That’s my sister. | Это Нелл. Это моя сестра.
      card answers
      : “Dear Department, I don’t believe a word of it. He was late for his own christening. He’s not going to be the first of us to go.” | «Уважаемый отдел! Не верю ни единому слову. Он опоздал на собственные крестины. Чтобы он да ушёл раньше всех нас?»
      : “Dear Department, it’s been a year, and I still don’t believe you. I’ve aired his room.” | «Уважаемый отдел! Прошёл год, а я вам всё равно не верю. Комнату его я проветрила».
      (sad): He reads all six of them standing up, with his cap in his hand. | Он читает все шесть стоя, с кепкой в руке.
      : The last one’s got a postscript. “Tell him I’ve got it. The one about the letter.” | В последнем приписка: «Передайте ему: до меня дошло. Про письмо».
      (happy): He laughs till he has to hold on to the rubber plant. It takes me some time to see that he isn’t laughing any more. | Он смеётся так, что хватается за фикус. Я не сразу замечаю, что он уже не смеётся.
      set Fenn +2
      remember sister
  * Tell her that she’s got lovely handwriting. | Сказать, что у неё прекрасный почерк.
      Dott: It’s a typewriter, dear. | Это машинка, милая.
      (happy): But she puts a second spoon of sugar into her tea, as if it were her birthday. | Но она кладёт в чай вторую ложку сахара, как в день рождения.
  * Ask her whether she’s coming with us. | Позвать её с нами. [Fenn +1]
      Dott (surprised): Upstairs? To where the people are? | Наверх? Туда, где люди?
      Fenn: There’s cake. | Там есть пирог.
      (Dott, happy): She thinks about it for roughly a second. Then she looks for her hat. | Она думает примерно секунду. Потом ищет шляпку.
Hero: What’s the time? | Который час?
Dott: I haven’t got a clock. In this department it’s considered tactless. | Часов у меня нет. В нашем отделе это считается бестактным.

scene bridge_fourteenth
music drama
: It’s twenty to twelve. We’ve run all the way, Miss Dott included, with the typewriter under her arm and DTOT on her badge. | Без двадцати двенадцать. Мы бежали всю дорогу, и мисс Дотт тоже, с машинкой под мышкой и значком «ДТОТ».
(Marchbanks): The Commander’s sitting at her desk in full dress, very straight, waiting to be dead. The paper chain’s down to its last link. | Командор сидит за столом при полном параде, очень прямо, и ждёт своей смерти. В бумажной цепочке последнее звено.
: I plant myself in front of her and hold up my badge. | Встаю перед ней и поднимаю значок.
: Nothing. Then her eyes stop at my chest. Her lips are moving. She’s spelling. | Ничего. Потом её взгляд останавливается у меня на груди. Губы шевелятся. Она читает по буквам.
Marchbanks (surprised): “Psot”? What in heaven’s name is a psot? | «Потча»? Что ещё за потча?
Hero (happy): I’m the psot, ma’am. | Это я, командор. Я потча.
Marchbanks: You look remarkably like a child I’ve mislaid. | Вы поразительно похожи на одно дитя, которое я куда-то задевала.
(Marchbanks): And then she sees who’s standing next to me, with a saucer. The cake’s a day old by now. | И тут она видит, кто стоит рядом со мной. С блюдцем. Пирог уже вчерашний.
(Marchbanks, surprised): She takes out her monocle, polishes it and puts it back. He’s still there. | Она вынимает монокль, протирает и вставляет обратно. Он всё ещё там.
Fenn (happy): It’s about the mice, ma’am. | Я насчёт мышей, командор.
Marchbanks (sad): You always put the lid back on. | Вы всегда закрывали крышку.
Fenn: Always. | Всегда.
Marchbanks (angry): Seven down was WRONG! | Седьмое по вертикали было НЕВЕРНО!
(Marchbanks, happy): And then she’s come round the desk, and there are medals everywhere, and somewhere among them Fenn says “Ow”. | И вот она уже по эту сторону стола, всюду медали, и где-то среди медалей Фенн говорит «ой».
Marchbanks (sad): I’ve been saying good morning to a chair. | Я шесть лет здоровалась со стулом.
Fenn: I always answered. | Я каждый раз отвечал.
(Dott, surprised): Miss Dott’s standing in the doorway with her typewriter. She’s written nine thousand letters. And here’s one that isn’t true. | Мисс Дотт стоит в дверях с машинкой. Она написала девять тысяч писем. И вот одно, которое оказалось неправдой.
(nobody): One minute to midnight. | Без одной минуты полночь.
Hero: Patience! Count us! Please! | Отрада! Посчитай нас! Пожалуйста!
Patience (happy): One Commander, one psot, one fnen, one… They’re not on my list! Are they biscuits? | Один командор, одна потча, один фнен, одна… Их нет в моём списке! Это печенье?
Patience (sad): I can only count what’s on a list. | Я могу считать только то, что есть в списке.
? (Hero): Half a minute. | Полминуты.
  * Share out the cake. | Разделить пирог.
      (Fenn, happy): One day-old slice in four. Each of us gets a corner. Fenn says it’s the best part, and he’d know. | Вчерашний кусок на четверых. Каждому достаётся по краю. Фенн говорит, это самое вкусное. Уж он-то знает.
  * Take everybody’s hand. | Взяться за руки.
      (Marchbanks, sad): Miss Dott’s fingers are all ink, the Commander’s are all rings. Nobody says anything. It’s rather crowded, for a crew of one. | У мисс Дотт пальцы в чернилах, у командора в кольцах. Все молчат. Тесновато для экипажа из одного.
  * Ask Patience what lists she’s got. | Спросить Отраду, какие у неё есть списки.
      Patience (happy): Soap! Lamps! Furniture! And a very short one, called “Crew”! | Мыло! Лампы! Мебель! И один совсем короткий, называется «Экипаж»!
      note lists
music off
(nobody): Midnight. | Полночь.
Patience: Good morning, crew of… | Доброе утро, экипаж из…
(Patience, sad): She’s looking for the number. You can hear her look. | Она ищет число. Слышно, как она ищет.
Patience (sad): Good morning. | Доброе утро.
(nobody): Far away, on deck one, a light goes out. Then the next. They’re coming towards us like somebody closing a very long row of pianos. | Далеко, на первой палубе, гаснет свет. Потом ещё один. Это приближается, будто кто-то закрывает крышки на бесконечном ряду роялей.
: And then it’s quiet. I’d never noticed that one can hear air. Not till it stops. | И становится тихо. Я никогда не замечала, что воздух слышно. Пока он не перестал.
music battle
Patience (sad): Nobody present! Saving… Saving… I’m so sorry. Saving… | Никого нет! Экономлю… Экономлю… Мне так жаль. Экономлю…
checkpoint
Fenn: There’s enough left in here for two minutes. I’ve measured it. | Того, что осталось, хватит на две минуты. Я засекал.
? [timed] Marchbanks: Well, psot? Where to? | Ну, потча? Куда?
  * To the airlock! | К шлюзу!
      (Hero): It’s a very good airlock. There’s plenty of lock, and no air. | Называется «воздушный шлюз». Шлюз отличный. Воздуха нет.
      : I won’t describe it. I’ve died once already this week, and the first time was better organised. | Описывать не буду. На этой неделе я уже умирала, и в первый раз это было лучше организовано.
      back to checkpoint
  * To the chairs! | К стульям!
      Fenn (surprised): To the CHAIRS! | К СТУЛЬЯМ!
  * To the galley! | На камбуз!
      (Fenn, sad): The stove’s out, the soup’s cold, and Patience has switched off the air over the soup, too. | Плита погасла, суп остыл, и воздух над супом Отрада тоже выключила.
      (Hero): Let’s say we turned back in time. I’d like us to have turned back in time. | Скажем, мы вовремя повернули назад. Мне бы очень хотелось, чтобы мы вовремя повернули назад.
      back to checkpoint

scene chair_store
music fear
(Marchbanks): We fall in through the door, all four of us, and breathe. Beeswax. It’s the best thing I’ve ever smelt. | Мы вваливаемся в дверь, все четверо, и дышим. Воск. Ничего лучше я в жизни не нюхала.
Marchbanks (surprised): Why’s there air in here? | Почему здесь есть воздух?
Fenn: It’s for the leather, ma’am. | Это для кожи, командор.
(nobody): But the grille in the wall’s only sighing. It’s breathing for forty chairs. That’s not a lot, among forty chairs and four people. | Но решётка в стене едва вздыхает. Она дышит на сорок стульев. На сорок стульев и четырёх человек этого мало.
if lists
  (Hero): Soap. Lamps. Furniture. | Мыло. Лампы. Мебель.
else
  (Hero): She can only count what’s on a list. And I think: so there must be other lists. | Она может считать только то, что есть в списке. Значит, думаю я, есть и другие списки.
Hero: Patience? How many chairs have you got in here? | Отрада? Сколько у тебя тут стульев?
Patience (happy): Forty! They’re on my list! | Сорок! Они в списке!
Hero: Count again. | Пересчитай.
: I sit down on the floor, at the end of the row. I put my back straight and my arms where the arms go. The others look at me. Then they understand. | Сажусь на пол в конце ряда. Выпрямляю спину, кладу руки, как подлокотники. Остальные смотрят на меня. Потом понимают.
(Marchbanks): We sit there, all four of us, in a line, and do our best to look expensive. | Мы сидим вчетвером, в ряд, и изо всех сил стараемся выглядеть дорого.
Patience: Thirty-eight. Thirty-nine. Forty… | Тридцать восемь. Тридцать девять. Сорок…
music off
(nobody): It’s silent. In four years she’s never once been silent. Behind the walls something very large is making up its mind. | Тишина. За четыре года она не молчала ни разу. За стенами что-то очень большое принимает решение.
Patience (surprised): Forty-one. | Сорок один.
music romantic
Patience (happy): Forty-two! Forty-three! FORTY-FOUR! | Сорок два! Сорок три! СОРОК ЧЕТЫРЕ!
Patience (happy): What lovely chairs! They MUST have air! | Какие чудесные стулья! Им НЕОБХОДИМ воздух!
(Marchbanks, happy): And it comes out of the wall like wind from the sea. The real one. The Commander’s medals are ringing. | И он идёт из стены, как ветер с моря. С настоящего. У командора звенят медали.
if thanked
  (Patience, happy): It’s twenty-two degrees. She’s remembered. | Двадцать два градуса. Она запомнила.
Fenn (sad): Six years. I could have been a chair. | Шесть лет. Я мог бы быть стулом.
(Dott): For quite a while we just sit there, breathing. Then Miss Dott puts on her other glasses, and reads what’s pinned to the inside of the door. | Некоторое время мы просто сидим и дышим. Потом мисс Дотт надевает другие очки и читает, что приколото к двери изнутри.
Dott: “The fifteenth, nine o’clock. Supply ship. Passengers, none. Collect: all chairs.” | «Пятнадцатое, девять часов. Грузовик. Пассажиров нет. Забрать: все стулья».
Marchbanks (surprised): Collect them? And take them where? | Забрать? И куда их повезут?
(Fenn, happy): I look at Fenn. Over his beard, very slowly, a smile’s coming up. | Смотрю на Фенна. В бороде у него медленно, как солнце, всходит улыбка.
Fenn (happy): I’ve never had much luck with that ship. As a passenger. | Мне с этим кораблём никогда не везло. Как пассажиру.
