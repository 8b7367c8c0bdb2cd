title: The Lamp That Went Out | Погасший фонарь
next: Next: Tomas remembers what you promised. And the whole town remembers a boy whom nobody mentions. | Дальше: Томас помнит, что ему обещали. А весь город помнит мальчишку, о котором никто не говорит.

# Seven years ago. Two things happen here that only chapter 2 explains: the lantern on the sill, the man on the quay.
scene keeper_room
music drama
: Seven years ago. | Семь лет назад.
: I pack loudly. I want it heard two floors down. | Я собираю чемодан погромче. Пусть слышат двумя этажами ниже.
: Two floors down, Grandmother Maud is washing a cup. One cup. She’s been at it for a quarter of an hour. | Двумя этажами ниже бабушка Мод моет чашку. Одну. Уже четверть часа.
Maud (angry): I’m not speaking to you! | Я с тобой не разговариваю!
: It comes up two flights of stairs without getting any smaller. Then there’s a pause. | Два лестничных пролёта этот голос проходит без потерь. Потом пауза.
Maud: Have you packed a scarf? | Шарф {взяла|взял}?
Hero (angry): We’ve quarrelled. Properly, with doors. | Мы поссорились. Как следует, с дверями.
Hero: What about? Oh, you know. Family. | Из-за чего? Ну, вы понимаете. Семья.
? : There’s room in the suitcase for one more thing. | В чемодане осталось место для одной вещи.
  * The sea atlas. | Морской атлас.
      : I know it by heart, from reading it aloud. Who on earth does one read an atlas aloud to? | Я знаю его наизусть: когда-то весь {прочла|прочёл} вслух. Интересно, кому читают вслух атлас?
      note atlas
  * A jar of Grandmother’s pepper. | Баночка бабушкиного перца.
      : I’m not speaking to her. I’ve got nothing against her pepper. | С ней я не разговариваю. К перцу у меня претензий нет.
      note pepper
  * Nothing. Slam the lid. | Ничего. Хлопнуть крышкой.
      : Two floors down it goes quiet. Then the washing starts again, with more soap. | Двумя этажами ниже становится тихо. Потом чашку моют снова. Мыла уже не жалеют.
      note slammed
: I tie the label to my suitcase with a double knot. The ferry company loses luggage on principle. | Привязываю к чемодану бирку, двойным узлом. Паромная компания теряет багаж из принципа.
: “%pname%”, it says. At least the suitcase will know whose it is. | На бирке написано: %pname%. Хотя бы чемодан будет знать, чей он.
: My lantern stands on the windowsill. It’s out. | На подоконнике мой фонарь. Не горит.
Hero (surprised): Funny. It was burning last night. The room still smells of snuffed wick. | Странно. Вечером горел. В комнате до сих пор пахнет погашенным фитилём.
Hero (sad): In Ostrell you don’t let your lantern go out. You don’t shout at your grandmother, either. | В Острелле не дают фонарю погаснуть. На бабушек в Острелле тоже не кричат.

place quay_dusk
: The ferry’s whistling already. A young man is standing square in front of the gangway, hiding something behind his back. | Паром уже гудит. У самых сходней стоит какой-то парень и прячет что-то за спиной.
: He looks at me as if it were my turn to speak. | Смотрит на меня так, будто сейчас моя реплика.
Hero: Excuse me. | Простите.
: He steps aside. | Он отходит в сторону.
Hero: And that’s all there is to tell about the day I left home. | Вот и всё, что можно рассказать о моём отъезде.

scene quay_dusk
music adventure
: Seven years later. | Семь лет спустя.
: The letter came on Tuesday. It had taken a fortnight. The ferry company carries the post as well. | Письмо пришло во вторник. Шло оно две недели: почту возит та же паромная компания.
: Two sentences, no signature. | Два предложения, подписи нет.
card card_letter
: “Your grandmother’s lamp has gone out. Come before the others notice.” | «Фонарь твоей бабушки погас. Приезжай, пока не заметили другие».
Hero: In the city I work at the lost property office. We keep things for a year and a day, and I know which ones nobody’s going to come for. | В городе я работаю в бюро находок. Мы храним вещи год и один день, и я сразу вижу, за какими никто не придёт.
Hero (sad): In seven years I haven’t written home once. People ask me why. I open my mouth to explain, and there’s nothing in it. | За семь лет ни одного письма домой. Меня спрашивают почему. Я открываю рот, чтобы объяснить, а там пусто.
: Ostrell comes out of the mist as it always did: first the smell of tar and smoked fish, then the lights. | Острелл выходит из тумана как всегда: сначала запах смолы и копчёной рыбы, потом огни.
: A hundred and twelve houses, a lantern in every window. Other children counted sheep. | Сто двенадцать домов, в каждом окне по фонарю. Другие дети на ночь считали овец.
Hero (surprised): I count. A hundred and five. | Считаю. Сто пять.
: I count again. | Считаю ещё раз.

Pip (happy): Carry your bag? Two coppers. Three if it’s books. | Чемодан понести? Два медяка. Если книги, то три.
: The voice comes out of a sou’wester. Some way below it there’s a child. | Голос идёт из зюйдвестки. Где-то под ней имеется девочка лет десяти.
Hero (happy): It’s jumpers. | Там свитера.
Pip (happy): One and a half, then. Jumpers are light, but they’re dull. | Тогда полтора. Свитера лёгкие, но скучные.
? Pip: Well? I’m the best porter in the harbour. I’m also the only one. | Ну так что? Я лучший носильщик в гавани. И единственный.
  * Here’s two. Keep the change. | Вот два. Сдачи не надо.
      Pip (happy): You’re not from the city. Or you are, and it didn’t take. | Ты не из города. Или из города, но не прижилось.
  * I’ll manage. | Донесу {сама|сам}.
      Pip: It’s your back. | Спина твоя.
      : She walks beside me all the same, and keeps an eye on the suitcase as if it might change its mind. | Но идёт всё равно рядом и присматривает за чемоданом: вдруг передумает.
  * Three, if you tell me about the windows. | Три, если расскажешь про окна.
      Pip (sad): The baker was first. He used to keep me a bun on Sundays. He’d promised, over his lantern and everything. | Первым был пекарь. Он мне по воскресеньям оставлял булочку. Обещал, над фонарём, всё честно.
      Pip (angry): Now he says “What’ll it be, miss?” | А теперь говорит: «Что желаете, барышня?»
      note bun
: That’s how it works in Ostrell. You make your promise over your own lantern, and the flame holds you to it. | Так уж заведено в Острелле. Обещаешь над своим фонарём, и огонь держит тебя за слово.
: If the flame goes out, you forget what you promised. And to whom. | Если огонь погас, ты забываешь, что обещал. И кому.
Hero (sad): Nobody lets it go out. That’s to say, nobody used to. | Поэтому никто не даёт ему погаснуть. Не давал.

(Rope): Behind us the ferry’s tugging at its rope. A man makes it fast again, without a look at the knot. | За спиной паром дёргает канат. Какой-то человек перевязывает узел не глядя.
(surprised): He’s looking at me. I know that look from work: somebody has found a thing he’d given up searching for. | Глядит он на меня. Я знаю это лицо по работе: так смотрят, когда нашли то, что давно перестали искать.
Rope (surprised): You came back. | Ты {вернулась|вернулся}.
Hero (surprised): There are four hundred people in Ostrell and I grew up among them. I’ve never seen this man in my life. | В Острелле четыреста жителей, и я знаю всех. Этого человека я вижу впервые в жизни.
? (Rope): He’s waiting for me to say something. | Он ждёт, что я что-нибудь скажу.
  * Of course! How have you been? | Ну конечно! Как ты?
      (sad): Something in his face goes out. Very politely, so as not to disturb anybody. | Что-то в его лице гаснет. Очень вежливо, чтобы никого не побеспокоить.
      Rope: Fine, thanks. And what’s my name? | Спасибо, хорошо. А как меня зовут?
      Hero (surprised): It’s on the tip of my tongue. | Вертится на языке.
      remember pretended
  * I’m sorry. Do we know each other? | Извините. Мы знакомы? [Tomas +1]
      : He thinks about it for longer than the question needs. | Он думает дольше, чем нужно для такого вопроса.
      Rope (sad): No. It seems we don’t. | Нет. Выходит, что нет.
  * Excuse me. | Простите.
      : He steps aside. He does it quickly, like a man who has practised. | Он отходит в сторону. Быстро, будто репетировал.
      Rope (sad): Yes. That’s what you say. | Да. Так ты и говоришь.
      note excused
Tomas: Tomas Rehn. The boatyard’s mine. If you’ve got anything that leaks. | Томас Рен. Верфь вон там, моя. Если у вас что-нибудь потечёт.
if pretended
  Hero (happy): Tomas, of course! And have you been here long? | Томас, ну конечно! И давно ты в Острелле?
else
  Hero (happy): You must be new here. | Вы, наверное, недавно в Острелле.
Tomas: Twenty-eight years. They say I grow on people. | Двадцать восемь лет. Говорят, ко мне надо привыкнуть.
: It’s a joke, so I laugh. He doesn’t. Pip looks at him, then at me, and says nothing. Free of charge. | Это шутка, и я смеюсь. Он — нет. Пип смотрит на него, потом на меня и молчит. Бесплатно.

(Orsolt): At the end of the quay sits the harbour master with his register. Nobody comes ashore unwritten. | В конце причала сидит начальник порта с книгой прибытий. Незаписанным на берег не сходит никто.
: Captain Orsolt is polishing his spyglass. With a mitten. A blue one, knitted for a child of five or so. | Капитан Орсольт протирает подзорную трубу. Варежкой. Синей, на ребёнка лет пяти.
: Nobody on the quay looks at the mitten. They take great care over it. | На варежку никто не смотрит. Не смотрят очень старательно.
Orsolt: Name. | Имя.
Hero: %pname%. | %pname%.
Orsolt: Purpose. | Цель приезда.
Hero (sad): Family. | Семья.
Orsolt: For how long? | Надолго?
Hero: Till Sunday. | До воскресенья.
Orsolt: The lighthouse. I see. Seven years, and not so much as a postcard. | Маяк, значит. Семь лет, и хоть бы открытка.
(nobody): The whole quay’s listening. In Ostrell you’re trusted the way a lantern is filled: a drop at a time. | Слушает вся набережная. Доверяют в Острелле так же, как наливают масло в фонарь: по капле.
Orsolt: Seven lanterns out in three weeks. I keep a list. Your grandmother isn’t on it. | За три недели погасло семь фонарей. Я веду список. Вашей бабушки в нём нет.
? Orsolt: Ought she to be? | А должна быть?
  * Certainly not. It burns like a bonfire. | Что вы. Горит как костёр. [trust -1]
      Orsolt: Good. A keeper without a lamp is a keeper without a lighthouse. I should have had to lock the door myself. | Хорошо. Смотритель без фонаря остаётся без маяка. Пришлось бы мне самому запереть дверь.
      : He writes something down anyway. It looks like a question mark. | Что-то он всё-таки записывает. Похоже на вопросительный знак.
      remember lied
  * I’ve been ashore for four minutes, Captain. | Капитан, я на берегу четыре минуты.
      Orsolt: Then go and look, and tell me the truth tomorrow. I collect it. | Тогда посмотрите и завтра скажете мне правду. Я её собираю.
  * What happens to people on the list? | А что бывает с теми, кто в списке? [trust +1]
      Orsolt: To them? Nothing. They sleep like stones. It’s the others who cry. | С ними? Ничего. Спят как убитые. Плачут другие.
: The harbour office is the only house on the quay without a lantern in its window. There’s a hook for one. The hook is polished. | На набережной в каждом окне фонарь. В окне портовой конторы только крюк. Начищенный.
Orsolt: Tomorrow is Lantern Night. After that nobody will need a list. Good evening. | Завтра Ночь фонарей. После неё список никому не понадобится. Доброго вечера.

(nobody): The way up to the lighthouse leads past the bakery. Its window is dark. On the door, on the inside, hangs a note in a woman’s hand. | Дорога к маяку идёт мимо пекарни. Окно тёмное. На двери, изнутри, висит записка женским почерком.
: “You have two sons. The tall one is Jon.” | «У тебя двое сыновей. Высокого зовут Йон».
(Hero, sad): I walk faster. | Я прибавляю шаг.

scene cottage
music romantic
: The cottage at the foot of the lighthouse. The door sticks. I push where you have to push. | Домик у подножия маяка. Дверь заедает. Я толкаю там, где надо толкать.
Maud (angry): You’re late with the oil. | Масло ждали вчера.
Hero (happy): Grandma, it’s me. | Бабушка, это я.
Maud: “Me” was here on Monday. He was selling carpets. | «Я» приходил в понедельник. Продавал ковры.
: She looks me over, from my hair to my boots. Politely. | Она оглядывает меня с головы до ног. Вежливо.
Hero (sad): That’s what frightens me. In nineteen years she was never once polite to me. | Вот это и страшно. За девятнадцать лет она ни разу не была со мной вежлива.
(Maud): On the windowsill, where her lantern belongs, there’s a tea cosy. | На подоконнике, где место фонарю, стоит стёганая грелка с чайника.
Maud: Don’t touch that. It’s resting. | Не трогайте. Он отдыхает.
Maud: Sit down. Nobody carries oil on an empty stomach. | Садитесь. На пустой желудок масло не носят.
: Fish soup with twice the pepper. I know this pepper. My eyes are watering, which is convenient. | Уха, перца вдвое больше, чем надо. Я знаю этот перец. От него слезятся глаза, и это очень кстати.
if pepper
  Hero (happy): A jar of it went to the city with me. I made it last four winters. | Баночка такого уехала со мной в город. Мне её хватило на четыре зимы.
Maud: I don’t know you. But you hold that spoon like somebody I’ve told off. | Я вас не знаю. Но ложку вы держите так, будто я вас за это уже ругала.
? Maud: Whose are you? | Вы чьи будете?
  * Yours. I’m your grandchild. | Твои. Я {твоя внучка|твой внук}.
      Maud: I haven’t got one. I’d have noticed the noise. | Нет у меня {внучки|внука}. Я бы заметила шум.
  * I’m the oil. Sorry I’m late. | Я насчёт масла. Извините за опоздание.
      Maud (happy): There. Was that so hard to say? | Вот. Неужели трудно было сразу сказать?
  * Nobody’s, just now. | Сейчас, кажется, {ничья|ничей}.
      Maud: Nonsense. Even the cat is somebody’s. | Глупости. Даже кошка чья-нибудь.
: She cuts me a slice of bread. Then, without looking, she cuts off the crust and puts it on her own plate. | Она отрезает мне хлеба. Потом, не глядя, срезает корку и кладёт себе.
Hero (surprised): I’ve never eaten the crust. I haven’t mentioned it. Nobody has mentioned it. | Я с детства не ем корку. Но я об этом ни слова. Никто ни слова.
Maud: What are you staring at? Eat. | Что смотрите? Ешьте.
: She falls asleep between two spoonfuls, all at once, like a gull on a post. I lift the tea cosy. | Она засыпает между двумя ложками, разом, как чайка на свае. Я приподнимаю грелку.
: The lantern’s cold. But in the ash, close together, sit two sparks. | Фонарь холодный. Но в пепле, прижавшись друг к другу, сидят две искры.
set embers +2
: Embers. When a promise goes out, a little of it stays warm. Close your hand on one, and you’ll hear what was sworn. Once. | Когда обещание гаснет, от него остаётся немного тепла. Сожми искру в кулаке и услышишь, в чём клялись. Один раз.
? : They weigh nothing. They’re waiting. | Они ничего не весят. Они ждут.
  * Close my hand on one. | Сжать одну в кулаке. [1 embers]
      (nobody): It burns for as long as a word lasts. Then I’m standing in the same kitchen, and the wallpaper’s new. | Жжёт ровно столько, сколько длится слово. И вот я на той же кухне, только обои новые.
      : A woman with a dark braid holds her palm above the flame. Behind the wall a baby’s crying, on and on. | Женщина с тёмной косой держит ладонь над огнём. За стеной плачет ребёнок, долго, без передышки.
      : “I’ll see to it that the child sleeps sound,” Maud tells the flame. “Whatever it costs.” | «Ребёнок будет спать спокойно, — говорит Мод огню. — Чего бы это ни стоило».
      (Hero, surprised): Behind the wall it goes quiet. I think I know that baby. | За стеной стихает. Кажется, этого ребёнка я знаю.
      note cradle
  * Save them both. | Сберечь обе.
      (Hero): There’ll be more to ask, and I don’t yet know whom. I fold them into my handkerchief. It stays warm in my pocket all evening. | Спросить ещё будет о чём, только пока неясно кого. Заворачиваю искры в платок. В кармане от него тепло весь вечер.

: My sleeves are dripping into the soup. Grandmother opens one eye. | С рукавов капает в тарелку. Бабушка открывает один глаз.
Maud: You’re soaking my oilcloth. There’s a chest on the landing. It’s nobody’s. | С вас течёт на клеёнку. На площадке сундук с одеждой. Он ничей.
(Hero, surprised): Nobody’s chest is full of my things. | В ничьём сундуке лежат мои вещи.
(sad): My old jumper. Somebody has darned the elbows: once in grey, once in green, once in blue. That makes at least three winters. | Мой старый свитер. Локти заштопаны: серым, зелёным, синим. Это самое меньшее три зимы.
Hero (sad): She never wrote to me either. She darned. | Она мне тоже не писала. Она штопала.
: Beside it hangs a keeper’s oilskin with brass clasps. It’s never been worn. It’s my size. | Рядом висит плащ смотрителя с латунными застёжками. Ни разу не надёванный. Мой размер.
wardrobe
  * current
      Maud: As you like. It’s your pneumonia. | Как хотите. Воспаление лёгких ваше.
  * outfit 1
      Maud: It’s a bit short in the sleeve. Whoever it belongs to must have grown. | В рукавах коротковат. Видно, хозяин с тех пор вырос.
  * outfit 3 [15 hearts as cottage_clothes]
      Maud (happy): There. Now you look like somebody who’s expected somewhere. | Ну вот. Теперь видно, что вас где-то ждут.
      note coat
Maud (surprised): What’s the time? The lamp! | Который час? Лампа!
: She’s on the third stair before the word is out. And there she stops, with one foot in the air. | Слово ещё не договорено, а она уже на третьей ступеньке. И там останавливается, с поднятой ногой.
Maud (sad): I was going up for something. | Я за чем-то шла.
: It’s getting dark. There are nine boats out. | Темнеет. В море девять лодок.
Hero: I’ll go. I know the way. | Я схожу. Я знаю дорогу.

scene lighthouse_cold
music adventure
: A hundred and thirty-one steps. My legs count them by themselves, and the answer’s right. | Сто тридцать одна ступенька. Ноги считают сами, и ответ сходится.
: The great lamp is cold. Below, the boats are coming home in a string, and the first is much too near the reef. | Большая лампа холодная. Внизу цепочкой идут домой лодки, и первая слишком близко к рифу.
Hero (happy): Seven years out of practice. Move over, say my hands. | Семь лет без практики. Подвинься, говорят руки.
Hero (surprised): Quick, you’ve only got eleven minutes. Why eleven? | Скорее, у тебя всего одиннадцать минут. Почему одиннадцать?
? [timed] : The boat isn’t turning. What comes first? | Лодка не сворачивает. Что сначала?
  * Trim the wick. | Подрезать фитиль. [trust +1]
      place lighthouse_lamp
      : One snip, straight as a ruled line. The flame stands up as if somebody had said “Attention!” | Один щелчок, ровно, как по линейке. Огонь встаёт, будто скомандовали «смирно».
      note trimmed
  * Pump the oil. | Подкачать масло.
      place lighthouse_lamp
      : Oil first and wick after makes smoke. I light the lamp coughing, and it burns with a black beard. But it burns. | Сначала масло, потом фитиль: выходит дым. Лампа загорается, вся в чёрной бороде. Но горит.
  * Wave my arms and shout. | Махать руками и кричать. [trust -1]
      Hero (surprised): To a fisherman, at night, from forty metres up. Then I remember that I’m standing beside a lighthouse lamp. | Рыбаку, ночью, с сорока метров. Потом до меня доходит, что рядом стоит маячная лампа.
      note waved
      place lighthouse_lamp
: The beam goes out over the water. The first boat turns from the reef without any hurry, as if it had never doubted me. | Луч ложится на воду. Лодка отворачивает от рифа, не торопясь, словно и не сомневалась.
: Then it dips its lantern. Twice. | Потом на ней опускают и поднимают фонарь. Дважды.
: Twice means “I see you”. It’s the only signal in Ostrell that isn’t about the weather. | Дважды — значит «вижу тебя». Единственный сигнал в Острелле, который не про погоду.
Hero (happy): I drop the shutter twice. I see you. | Дважды закрываю заслонку. Вижу тебя.
: One after another they slip in behind the breakwater. Nine. That’s everybody. I could go down now. | Одна за другой лодки уходят за мол. Девять. Все дома. Можно спускаться.
music fear
place lighthouse_ship
Hero (surprised): There’s a tenth. | Есть десятая.
(nobody): Off the breakwater, where a moment ago there was only water, lies a ship. Two masts, and sails that are mostly hole. | За молом, где только что была одна вода, стоит корабль. Две мачты, паруса из одних дыр.
: Her deck is full of burning lanterns. Nobody’s walking among them. | На палубе полно горящих фонарей. Между ними никто не ходит.
? (Hero): She’ll be in the light for one turn of the beam. | У меня один оборот луча.
  * Count the lanterns. | Сосчитать фонари.
      : I get as far as thirty-one before the beam moves on. The captain has seven on his list. | Успеваю досчитать до тридцати одного. У капитана в списке семь.
      Hero (surprised): How many tea cosies are there in this town? | Сколько же в этом городе чайных грелок?
      note counted
  * Open the window and listen. | Открыть окно и прислушаться.
      : No voices, no creak of rigging. Somebody’s humming. Four notes up, one down, and again from the beginning, as if the rest were lost. | Ни голосов, ни скрипа снастей. Кто-то напевает. Четыре ноты вверх, одна вниз, и снова, словно дальше забыли.
      Hero (surprised): I know how it goes on. I hum it to the end. I’ve no idea where I have it from. | А я знаю, что дальше. Допеваю до конца. Откуда это во мне, понятия не имею.
      note tune
  * Take Grandfather’s good spyglass. | Взять дедушкину подзорную трубу. [12 hearts as spyglass]
      : On her bow there’s a name in white paint: TOMORROW. One of the letters is the wrong way round. | На борту белой краской имя: «ЗАВТРА». Первая буква смотрит не в ту сторону.
      Hero: Either a child painted it, or somebody let a child paint it. | Или писал ребёнок, или ребёнку позволили написать.
      (nobody): At the rail stands a figure in a hood. Where the face should be there’s a lantern. It’s turned towards me. | У борта стоит кто-то в капюшоне. Там, где лицо, у него фонарь. Повёрнутый ко мне.
      (Hero): When I put the glass back, something glows in its case: a spark, no bigger than a grain of rice. Grandfather promised something, too, once. | Убираю трубу, и в футляре что-то светится: искра, не больше рисового зерна. Дедушка тоже кому-то что-то обещал.
      set embers +1
      note spyglass
(nobody): On the ship one of the lanterns sinks and rises. Twice. | На корабле один из фонарей опускается и поднимается. Дважды.
Hero (surprised): My hand has answered before I can stop it. | Рука отвечает раньше, чем я успеваю её остановить.

scene tavern
music adventure
: The Dry Anchor. Everybody’s here, and everybody’s talking a little too loudly, with their backs to the window. | «Сухой якорь». Здесь весь город, и весь город говорит чуть громче, чем нужно, спиной к окну.
if waved
  : As I come in, two fishermen wave their arms at me. So that’s how long it takes for news to get round. | Когда я вхожу, двое рыбаков машут мне руками. Вот, значит, с какой скоростью здесь расходятся новости.
else if trimmed
  : As I come in, a fisherman I hardly know pushes a mug across the table to me. He doesn’t say what for. | Когда я вхожу, полузнакомый рыбак молча придвигает ко мне кружку. За что, не говорит.
(Tomas): Tomas Rehn sits at the far end of the bar. The stool next to him is empty. It looks used to it. | В дальнем конце стойки сидит Томас Рен. Табурет рядом с ним пустой. И, кажется, уже привык.
(nobody): At the long table they’ve got it worked out. “It’s a quarantine ship,” says one. “It’s the tax office,” says another. | За длинным столом уже всё выяснили. «Карантинное судно», — говорит один. «Налоговая», — говорит другой.
: “The tax office would have come ashore.” They think about this, and drink to it. | «Налоговая бы сошла на берег». Все обдумывают это и пьют.
: Nobody says how many lanterns she’s carrying. Everybody has counted them. | Сколько на корабле фонарей, никто не говорит. Сосчитали все.
Irena: Seven years. You’ve missed two mayors and a whale. | Семь лет. Ты {пропустила|пропустил} двух мэров и одного кита.
Hero (happy): Irena! | Ирена!
(Irena): Irena Vael, the town’s archivist. At eight she taught me to pick locks, at nine to be sorry for it. | Ирена Ваэль, городской архивариус. В восемь лет она научила меня вскрывать замки, в девять раскаиваться.
Hero (happy): We had a den above the net loft, she and I. There were four cups in it. I’ve never worked out who the other two were for. | У нас с ней был штаб на чердаке сетной мастерской. Там стояли четыре чашки. До сих пор не понимаю зачем: нас было двое.
(Irena): Her cuffs are covered in writing. Small, in ink, all the way round. | Манжеты у неё исписаны. Мелко, чернилами, по кругу.
Irena: Paper is for people with pockets. | Бумага для тех, у кого есть карманы.
Hero: Somebody’s written to me. You know every hand in this town. | Мне написали письмо. Ты знаешь в городе каждый почерк.
(Irena): She holds the letter up to the light. She spends a long time on two sentences. | Она подносит письмо к свету. На два предложения у неё уходит очень много времени.
Irena: Good ink. A strict teacher. Whoever it was, they were frightened, and took care to keep it out of the handwriting. | Хорошие чернила. Строгая учительница. Тому, кто писал, было страшно, и он очень следил, чтобы это не попало в почерк.
Hero (surprised): And who was it? | И кто это?
Irena: I couldn’t tell you. | Не могу сказать.
: She gives it back and writes something on her left cuff. | Она отдаёт письмо и что-то записывает на левой манжете.
? Irena: What are you looking at? | Что ты так смотришь?
  * You’re lying. | Ты врёшь.
      Irena: I lie beautifully. You’d never notice. That was a refusal. | Вру я прекрасно, ты бы не {заметила|заметил}. Это был отказ.
      note refusal
  * I’ve missed you. | Я по тебе {скучала|скучал}. [Irena +1]
      Irena: The postal records don’t bear that out. | Почтовые ведомости этого не подтверждают.
      : But she pushes her plate of fried bread over to my side. | Но свою тарелку с гренками она подвигает ко мне.
  * May I read your cuffs? | Можно почитать твои манжеты?
      Irena (surprised): As far as the wrist. | До запястья.
      : I get one line before she turns her arm away. “The old woman at the lighthouse: be kind to her. Reason unknown.” | Успеваю прочесть одну строчку: «Старуха на маяке: быть с ней доброй. Причина неизвестна».
      remember cuff

(Tomas): Irena has to go and be right at another table. The stool beside Tomas Rehn is still empty. | Ирене пора быть правой за соседним столом. Табурет рядом с Томасом Реном всё ещё пуст.
Hero: Is this taken? | Здесь занято?
Tomas (sad): For seven years. Sit down. | Семь лет как. Садитесь.
: He’s whittling something out of a cork. It’s a boat, no longer than my thumbnail. It’s got a rudder. | Он вырезает что-то из пробки. Лодку, размером с мой ноготь. С рулём.
Tomas: What do you do, in the city? | Чем вы в городе занимаетесь?
Hero (happy): Lost property. Umbrellas, mainly. Once a tuba. | Бюро находок. В основном зонты. Один раз туба.
? Tomas: And how long do you keep a thing, if nobody asks for it? | И сколько вы храните вещь, если за ней не приходят?
  * A year and a day. Those are the rules. | Год и один день. Такие правила.
      Tomas: That isn’t long. | Недолго.
      : He says it to the boat. | Говорит он это лодке.
  * Longer than I’m allowed to. | Дольше, чем положено. [Tomas +1]
      Hero (sad): There’s a red glove in my desk, a left one. Six years now. Somebody’s walking about with the other. | У меня в столе красная перчатка, левая. Седьмой год. Где-то ведь ходит человек с правой.
      Tomas (happy): He’ll come. | Придёт.
      : He puts the boat down beside my mug, as if he’d just happened to have no more use for it. | Он ставит лодку возле моей кружки, словно она ему просто больше не нужна.
      note cork
  * Why? What have you lost? | А вы что потеряли?
      Tomas (sad): Nothing. I know exactly where it is. | Ничего. Я точно знаю, где оно.
      : He looks into his beer. I look into it, too. It isn’t there. | Он смотрит в своё пиво. Я тоже заглядываю. Там его нет.

(Ebbe): Behind the bar stand Ebbe and Sanna, thirty-one years married. He pours, she tells him how. | За стойкой Эббе и Санна, тридцать один год в браке. Он наливает, она говорит как.
Sanna: Less foam, Ebbe. | Меньше пены, Эббе.
Ebbe (happy): Yes, my love. | Да, душа моя.
: The lantern of the house hangs over their heads. It gives a start. There isn’t any draught. | Над ними висит хозяйский фонарь. Он вздрагивает. Сквозняка нет.
music fear
(surprised): The flame leans towards the window, towards the sea, like a dog that’s been called. Then it’s gone. | Огонёк тянется к окну, к морю, как собака, которую позвали. И вот его уже нет.
: Ebbe blinks. He wipes his hands on his apron and turns to his wife. | Эббе моргает. Вытирает руки о фартук, поворачивается к жене.
Ebbe (happy): Good evening, madam. A table for one? | Добрый вечер, сударыня. Вам столик на одного?
: It gets so quiet in the Dry Anchor that you can hear the foam settle. | В «Сухом якоре» становится так тихо, что слышно, как оседает пена.
(Sanna): Sanna looks at him. She takes off her apron, folds it in four and sits down at the small table by the stove. | Санна смотрит на него. Снимает фартук, складывает вчетверо и садится за маленький столик у печки.
music drama
wear Sanna 1
Sanna (sad): Yes. Please. | Да. Пожалуйста.
: Nobody at the long table has the heart to drink. | За длинным столом никто не решается отпить.
? : Forty people are studying their mugs. | Сорок человек изучают свои кружки.
  * Sit down with Sanna. | Подсесть к Санне. [trust +1]
      : For a while we both look at the stove. | Какое-то время мы молча смотрим на печку.
      Sanna (sad): He puts in too little salt. I’d only just cured him of it. | Он недосаливает. Только-только отучила.
      : Her hand is lying on the table. I put mine next to it. She lets it lie there. | Её рука лежит на столе. Кладу рядом свою. Она не убирает.
  * Look into the dead lantern. | Заглянуть в погасший фонарь.
      (Hero): There’s a spark in the ash. I take it before anybody looks up. | В пепле искра. Я забираю её, пока никто не поднял глаз.
      Hero (sad): It’s warm. I feel like somebody who’s stolen a spoon at a funeral. | Она тёплая. Чувство такое, будто я краду ложку на поминках.
      set embers +1
  * Tell Ebbe the lady’s been asking about him. | Шепнуть Эббе: дама о вас спрашивала. [15 hearts as tell_ebbe]
      Ebbe (surprised): About me? | Обо мне?
      : He goes red up to his ears. He takes off his apron, puts it on again and polishes a clean glass. | Он краснеет до ушей. Снимает фартук, надевает обратно и протирает чистый стакан.
      : He brings her the soup himself. Then a pudding that she hasn’t ordered. Then he just stands there. | Суп он приносит ей сам. Потом пудинг, которого она не заказывала. Потом просто стоит.
      Ebbe (sad): I don’t suppose you care for pudding. | Вы, наверное, не любите пудинг.
      Sanna (happy): I’ve loathed it for thirty-one years. Sit down. | Тридцать один год терпеть не могу. Садитесь.
      (Ebbe, happy): He sits down. Somebody at the next table blows his nose like a foghorn. | Он садится. За соседним столом кто-то сморкается, как туманный горн.
      set trust +1
      remember courtship

(Orsolt): The door. The captain doesn’t sit down. He takes out his list. | Дверь. Капитан не садится. Он достаёт список.
Orsolt: Eight. | Восемь.
if coat
  Orsolt: A keeper’s coat. So the lighthouse has somebody again. Good. | Плащ смотрителя. Значит, на маяке опять кто-то есть. Хорошо.
  set trust +1
Orsolt: Tomorrow, at nine, every house will put out its own lamp. All at the same moment, decently, by hand. | Завтра в девять каждый дом погасит свой фонарь. Все разом, достойно, своей рукой.
Irena (angry): And forget everything it ever swore to anybody. | И забудет всё, в чём кому-нибудь клялся.
Orsolt: And sleep. I put mine out seven years ago. I haven’t lost a thing by it. | И будет спать. Я свой погасил семь лет назад. И ничего не потерял.
: He puts the blue mitten back in his pocket. | Он убирает в карман синюю варежку.
Hero: So that’s what it sounds like when forty people don’t say the same thing. | Вот, значит, как звучат сорок человек, которые молчат об одном и том же.
Tomas (surprised): Has anybody seen Pip? | Кто-нибудь видел Пип?
Irena: She asked me today where you get a lantern if you haven’t got a house. | Она сегодня спрашивала меня, где берут фонарь, если нет дома.
(nobody): Everybody turns round to the window after all. Out there, behind the breakwater, there’s a whole deck of them. | Тут уж к окну оборачиваются все. Там, за молом, фонарей целая палуба.

scene breakwater_storm
music battle
wear Tomas 1
: The breakwater is three hundred paces of wet stone with the sea on both sides and, just now, on top. | Мол — это триста шагов мокрого камня. Море справа, море слева, а сейчас ещё и сверху.
: At the far end there’s a yellow dot. It’s wearing a sou’wester. | На том конце жёлтая точка. В зюйдвестке.
Tomas (angry): Tie this round you. I’ll hold the other end. | Обвяжись. Я подержу другой конец.
Hero (surprised): You don’t even know me. | Вы же меня совсем не знаете.
Tomas (angry): I’ll hold it anyway. | Всё равно подержу.
checkpoint
Hero (surprised): What was it Grandmother used to say when I was small? Six of them knock. The seventh comes in. | Как там говорила бабушка? Шесть стучатся. Седьмая входит.
Tomas (angry): Not yet! Count them! | Рано! Считай!
? Tomas: That was four… That’s five! | Четвёртая была… Вот пятая!
  * Run! | Бежать!
      (Hero, surprised): I run. The sixth raps me on the knee. The seventh comes in. | Бегу. Шестая стучит мне по колену. Седьмая входит.
      : It’s green and it’s cold, and it hasn’t got another side. | Она зелёная, ледяная, и другой стороны у неё нет.
      : Let’s say that didn’t happen. | Будем считать, что этого не было.
      back to checkpoint
  * Wait for two more. | Переждать ещё две.
      (Hero): Six knocks. Seven comes in, looks round, finds nobody and goes. Now. | Шестая стучится. Седьмая входит, осматривается, никого не застаёт и уходит. Пора.
      : One doesn’t run like that on anything so slippery. The rope runs out behind me, just loose enough. | По такому скользкому так не бегают. Верёвка идёт следом, не туго и не слабо.
  * Crawl along the lee side. | Ползти с подветренной стороны.
      (Hero): It’s slow, and it costs me the skin of both knees. But whatever comes in up there has to come in over my head. | Медленно, и коленям конец. Зато всё, что входит, входит поверх моей головы.
(Pip, surprised): Pip is sitting astride the last stone, hanging on with everything she’s got. In one hand there’s a paper bag. | Пип сидит верхом на последнем камне и держится всем, что у неё есть. В одной руке бумажный кулёк.
Pip (surprised): I only wanted to ask for one! I brought buns! | Я только хотела попросить один! Я булочек принесла!
music fear
(nobody): The ship is so close that I can smell her. She doesn’t smell of tar. She smells of candle wax and other people’s kitchens. | Корабль так близко, что слышен запах. Не смолы. Воска и чужих кухонь.
(Stranger): Somebody in a hood is leaning over the rail. Where a face belongs, there’s a lantern. | Через борт наклоняется кто-то в капюшоне. Там, где должно быть лицо, фонарь.
Stranger: Is he in? | Он вернулся?
Pip (surprised): It keeps asking that. | Оно всё время это спрашивает.
Hero (surprised): Who? Who’s “he”? | Кто? Кто вернулся?
Stranger: Is he in? | Он вернулся?
: It isn’t a threat. It’s how you’d ask at a neighbour’s door, late, with your coat thrown over your nightshirt. | Это не угроза. Так спрашивают поздно вечером у соседской двери, в пальто поверх ночной рубашки.
: By its elbow burns a small flame, low and blue. All at once it stretches up and leans out over the water. Towards me. | Возле его локтя горит огонёк, маленький, синий. Вдруг он вырастает и тянется через борт. Ко мне.
Hero (surprised): It knows me. I’d swear to it, if I had anything to swear over. | Он меня знает. Могу поклясться, было бы над чем.
Tomas (surprised): %pname%! Behind you! | %pname%! Сзади!
? [timed] Tomas: Seven! %pname%! SEVEN! | Седьмая! %pname%! СЕДЬМАЯ!
  * Grab Pip. | Схватить Пип. [trust +1]
      (Pip, surprised): I get a fistful of oilskin. Inside it, thank heaven, is Pip. | В кулаке у меня клеёнка. Внутри клеёнки, слава небесам, Пип.
      (nobody): Then the sea comes in, and then there’s only the rope. | Потом входит море, и остаётся только верёвка.
  * Reach for the flame. | Потянуться к огню.
      (Hero, surprised): My fingers close on something warm. Then the sea comes in, and then there’s only the rope. | Пальцы смыкаются на чём-то тёплом. Потом входит море, и остаётся только верёвка.
      (Tomas, angry): Tomas hauls us out, Pip first, by the collar, then me. He looks at my closed fist and says nothing. | Вытаскивает нас Томас: сначала Пип, за шиворот, потом меня. Смотрит на мой сжатый кулак и молчит.
      set embers +1
      set Tomas -1
      remember reached
Pip (sad): The buns are wet. | Булочки промокли.
(nobody): Where the ship lay there’s mist, and the mist’s looking the other way. | Там, где стоял корабль, туман. И вид у тумана такой, будто он ни при чём.

scene cottage_night
music romantic
: Grandmother opens the door before we’ve knocked. She counts heads. | Бабушка открывает раньше, чем мы стучим. Пересчитывает нас по головам.
Maud (angry): Three. And all three through my kitchen. Boots! | Трое. И все трое через мою кухню. Сапоги!
(Pip, happy): A quarter of an hour later Pip has been dried, fed and scolded from top to bottom. She looks as if it were her birthday. | Через четверть часа Пип вытерта, накормлена и отругана с головы до пят. Вид у неё как в день рождения.
Maud: And whose is this one? | А эта чья?
Pip: Nobody’s. | Ничья.
Maud: With those ears? Somebody must be missing them. Eat. | С такими-то ушами? Быть не может, чтобы никто не хватился. Ешь.
Maud: And you’re here again, carpenter. It isn’t even Sunday. | А вы опять здесь, плотник. Сегодня даже не воскресенье.
Maud: Every Sunday he comes and mends something that isn’t broken. For seven years. I can’t think what he wants. | Каждое воскресенье приходит и чинит что-нибудь целое. Семь лет. Ума не приложу, чего ему надо.
(Tomas): Tomas is terribly busy with his soup. | Томас страшно занят супом.
Maud: There’s a ship out there, isn’t there? Don’t look so stupid, all of you. I’ve got eyes. | Там ведь корабль, да? И не делайте мне тут глупые лица. Глаза у меня есть.
Maud (sad): My lamp’s on it. I can feel it. Like a tooth that’s been pulled. | Мой огонь там. Я чувствую. Как вырванный зуб.
Hero (sad): What did you promise over it? | Что ты над ним обещала?
Maud: If I knew that, child, I shouldn’t have to be so polite to you. | Если бы я знала, деточка, я бы с вами так вежливо не разговаривала.

scene keeper_night
music drama
: My old room. Pip’s lying in my old bed with her sou’wester on. Nobody’s ever seen it come off. | Моя старая комната. Пип лежит в моей кровати, в зюйдвестке. Снимается ли она, науке неизвестно.
Pip (happy): It was me who posted your letter, you know. I got a copper for not saying who it’s from. | Письмо тебе я отправляла, между прочим. Мне дали медяк, чтобы я не говорила, от кого.
Hero (happy): And what if I give you two? | А если я дам два?
Pip (happy): Then I’d have three coppers and no principles. | Тогда у меня будет три медяка и ни капли совести.
Pip (happy): I’ve never had a lantern, so I can’t forget anything. I’m the only reliable person in this town. | У меня никогда не было фонаря, так что забыть я ничего не могу. Я в этом городе одна надёжная.
? Pip: How do you get one? If you haven’t got a house? | А как его получают? Если своего дома нет?
  * I’ll get you one. I promise. | Я тебе достану. Обещаю.
      Pip (angry): That doesn’t count. You’re not standing over a flame. | Не считается. Ты не над огнём.
      Hero (sad): Then I’ll have to remember it by myself. | Значит, придётся помнить без него.
      (Pip, surprised): She considers this. It appears to be new to her. | Она обдумывает. Кажется, такого ей ещё не предлагали.
      remember pip_promise
  * What would you want with one? | А зачем он тебе?
      Pip (sad): So that I can promise somebody something. Nobody takes my word. They all say, where’s your flame? | Чтобы что-нибудь кому-нибудь обещать. Мне на слово не верят. Говорят: а огонь твой где?
  * Ask me in the morning. | Спроси утром.
      Pip (sad): That’s what the baker said. In the morning he asked me who I was. | Пекарь тоже так сказал. А утром спросил, кто я такая.
(nobody): Between one breath and the next she’s asleep. The hat stays awake. | Между двумя вдохами она засыпает. Зюйдвестка бодрствует.
: On the windowsill stands my lantern. Nobody has moved it. Seven years of dust lie round its foot. | На подоконнике стоит мой фонарь. Его никто не трогал. Вокруг него семь лет пыли.
(Hero): I lift off the glass. Perhaps it can still be mended. | Я снимаю стекло. Вдруг ещё можно починить.
: The wick hasn’t burnt down. It’s been pinched. In the soot are the prints of two fingers. | Фитиль не догорел. Его зажали пальцами. На саже остались два отпечатка.
(surprised): I put mine over them. They don’t match. | Прикладываю свои. Не сходится.
Hero (surprised): So it didn’t go out. Somebody put it out, the night before I left. | Значит, он не погас. Его погасили. В ночь перед моим отъездом.
: If the flame goes out, you forget what you promised. And to whom. | Если огонь погас, ты забываешь, что обещал. И кому.
Hero (sad): I’ve known that since I could walk. It’s never occurred to me that it might be about me. | Я знаю это с тех пор, как умею ходить. И ни разу не приходило в голову, что это может быть про меня.
(Tomas): A knock. Tomas Rehn has brought up my suitcase. He’s looking at the label. It’s still the old one. | Стук. Томас Рен принёс наверх мой чемодан. Он смотрит на бирку. Бирка всё та же.
Hero (surprised): Out there you called me by my name. I never told you my name. | На молу вы звали меня по имени. А я вам его не {называла|называл}.
Tomas (sad): No. | Нет.
Hero (surprised): So we know each other. | Значит, мы знакомы.
(Tomas): He sets the suitcase down gently, as though it were asleep too. | Он ставит чемодан бережно, будто тот тоже спит.
Tomas (sad): Half of us does. | Наполовину.
if pretended
  Tomas: You pretended very nicely, on the quay. I nearly fell for it. I’d have liked to. | На причале ты очень мило {притворилась|притворился}. Я чуть не поверил. Мне хотелось.
else if excused
  Tomas (sad): “Excuse me.” You’ve even kept the tone of voice. | «Простите». Даже интонация та же.
Tomas: Come down to the yard in the morning. It’s a long story, and I tell it better with something to plane. | Приходи утром на верфь. История длинная, а мне легче рассказывать, когда есть что строгать.
(nobody): The stairs creak under him for two floors. Then it’s quiet. | Два этажа под ним скрипят ступеньки. Потом становится тихо.
(Hero, sad): I hold the cold lantern on my knees. I left home after a quarrel. Everybody knows that. | Я держу на коленях холодный фонарь. Из дома я {уехала|уехал} после ссоры. Это все знают.
Hero (sad): Go on, then. Ask me what it was about. | Ну же. Спросите меня, из-за чего.
