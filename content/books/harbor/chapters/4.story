title: One Item, Small | Один предмет, малый

scene office
music adventure
wear Hero 1
wear Orsolt 0
wear Tomas 0
wear Irena 0
wear Maud 0
wear Pip 0
: A year and a day. | Год и один день.
if ended_watch
  : I came ashore last night. This morning there’s a counter in the harbour office, with a bell on it and my name. | Вчера вечером я {сошла|сошёл} на берег. А утром в портовой конторе меня ждёт стойка. Со звонком и с моим именем.
else
  : That’s how long I’ve been home. In the harbour office there’s a counter now, with a bell on it and my name. | Столько я уже дома. В портовой конторе теперь есть стойка. Со звонком и с моим именем.
  if ended_lead
    Hero (happy): I had to be told how I came home. The whole town tells it, and each time I’m a little taller. | Как я {вернулась|вернулся} домой, мне пришлось узнавать от других. Рассказывает весь город, и с каждым разом я всё выше.
  else
    : On the wall hangs the list of what we’ve all told each other since that night. We’ve got as far as K. | На стене висит список: что мы друг другу с той ночи уже рассказали. Дошли до буквы «К».
Orsolt: “Lost Property, Ostrell.” From nine. Nobody loses anything here, but there must be hours. | «Бюро находок, Острелл». С девяти. Здесь никто ничего не теряет, но часы работы быть должны.
(nobody): The city has sent me a crate: whatever’s been kept for too long. Umbrellas, mainly. A red glove, a left one. The tuba. | Из города прислали ящик: всё, что залежалось. В основном зонты. Красная перчатка, левая. Туба.
: At one minute past nine the bell rings. There’s nobody there. I look over the edge of the counter. | В одну минуту десятого звенит звонок. Никого. Я перегибаюсь через стойку.
Pip: I want to hand something in. | Я хочу сдать находку.
Hero (happy): And what have we found? | И что мы нашли?
Pip: Me. | Меня.
? Pip: You’ve got a form for it. I looked. | У вас для этого бланк есть. Я проверяла.
  * “Description of the item?” | «Описание предмета?»
      Pip: Eleven years old. Hat. Reliable. | Одиннадцать лет. Зюйдвестка. Надёжная.
      : I write it down. There’s no box for “reliable”. I draw one. | Записываю. Графы «надёжная» нет. Рисую графу.
  * “People can’t be handed in.” | «Людей не сдают».
      Pip (angry): Where does it say that? | А где это написано?
      (Hero, surprised): I look. It doesn’t say so anywhere. It hadn’t occurred to anybody. | Ищу. Нигде не написано. Никому просто не пришло в голову.
  * “I’ll swap you for a tuba.” | «Меняю тебя на тубу».
      : She blows into it. It sounds like a cow falling downstairs. Far out at sea a ship answers. | Она дует. Звук такой, будто с лестницы падает корова. Далеко в море отвечает корабль.
      Pip (happy): I’ll take it. But write me down first. | Беру. Но сначала запиши меня.
      note tuba
Pip: You keep a thing for a year and a day. Then it belongs to whoever found it. That’s the rule. | Вещь хранят год и один день. Потом она достаётся тому, кто нашёл. Такие правила.
Pip (sad): I’ve been here for eight years. So I must be somebody’s. I only want to know whose. | Я тут уже восемь лет. Значит, я чья-то. Я только хочу знать чья.
(nobody): “Found by.” The line’s empty. | «Кем найдено». Строка пустая.
(Orsolt): The captain opens his register. Every soul that ever came ashore here is in it. He turns back eight years, and then nine. | Капитан открывает книгу прибытий. Там все, кто когда-либо сошёл здесь на берег. Он листает на восемь лет назад, потом на девять.
Orsolt (surprised): She isn’t in it. | Её здесь нет.
Orsolt: But nobody comes ashore unwritten. | Но незаписанным на берег не сходит никто.
Pip (happy): I did. | А я сошла.

scene tavern
music adventure
: By noon I’ve asked half the town who found Pip. | К полудню я {спросила|спросил} полгорода, кто нашёл Пип.
: “She lives at the baker’s,” says the fishwife. “At the fishwife’s,” says the baker. It turns out that she’s got seven beds, one for each day. | «Она живёт у пекаря», — говорит торговка рыбой. «У торговки», — говорит пекарь. Выясняется, что кроватей у неё семь, на каждый день недели.
Sanna: On Wednesdays she’s ours. She kicks. | По средам она наша. Брыкается.
Hero: And who found her? | А кто её нашёл?
(Ebbe): Ebbe polishes a glass. It’s clean. All along the bar people are looking at their shoes. | Эббе протирает стакан. Стакан чистый. Вдоль всей стойки люди разглядывают свои ботинки.
Hero (angry): I know those shoes. | Эти ботинки я знаю.
? (Hero): For seven years they looked at them for the captain’s sake. | Семь лет на них смотрели ради капитана.
  * “You’d given that up!” | «Вы же бросили!» [trust +1]
      Ebbe (sad): With him, yes. But she was three. And then she was four. There’s never a good day for it. | С ним бросили. А ей было три. Потом четыре. Для такого всегда неподходящий день.
  * Order soup, and wait. | Заказать суп и ждать.
      (calm): Nobody can keep a secret from a person who’s eating soup. It’s the slurping. | Хранить тайну от человека, который ест суп, невозможно. Он хлюпает.
  * Buy everybody a drink. | Угостить всех. [15 hearts as drinks_for_all]
      (Sanna, happy): After the second round they all tell it at once. They’d drawn lots for who should have her. And everybody had cheated, so as to win. | После второй кружки все рассказывают хором. Они тянули жребий, кому её взять. И все жульничали, чтобы выиграть.
      Ebbe (happy): Seven short straws! | Семь коротких спичек!
      Sanna (happy): So we gave everybody a day. | Вот и поделили по дням.
      set trust +1
      note straws
Sanna (sad): It was the baker. The morning after the storm. He’d gone to look for Joren. | Нашёл пекарь. Утром после шторма. Он искал Йорена.
Sanna (sad): He found the Sandpiper. And in her bow, tied in with a belt, a little girl. She bit him. | А нашёл «Кулика». И на носу лодки, привязанную ремнём, маленькую девочку. Она его укусила.
Ebbe (sad): She had a sou’wester on, down to her chin. We all knew whose. | На ней была зюйдвестка, до самого подбородка. Мы все знали чья.
Hero (surprised): So that’s why nobody’s ever asked her to take it off. | Так вот почему никто не просит её снять.
Ebbe (sad): If you say where she comes from, you’ve got to say “Joren”. And in those days we weren’t saying “Joren”. | Скажешь, откуда она, — придётся сказать и «Йорен». А про Йорена мы тогда молчали.
(Hero, sad): So that page went under Irena’s razor, too. One man could sleep, and one child was nobody’s. | Значит, и этот лист попал Ирене под бритву. Один человек смог спать, а один ребёнок стал ничьим.
Hero (sad): And now? You can say it now. | А теперь? Теперь-то можно.
Sanna (sad): Tell a child that somebody drowned fetching her? You tell her, then. | Сказать ребёнку, что человек утонул, когда её спасал? Вот сами и скажите.
(nobody): Under the table somebody stops chewing. I take it for the cat. | Под столом кто-то перестаёт жевать. Я думаю, кошка.

scene quay_dusk
music romantic
: The evening ferry. One passenger, one suitcase. | Вечерний паром. Один пассажир, один чемодан.
Pip: Carry your bag? Two coppers. Three if it’s books. | Чемодан понести? Два медяка. Если книги, то три.
Glove: And if it’s shoes? | А если туфли?
(Pip): Pip lifts it, and listens. She’s quieter than usual today. | Пип поднимает чемодан и прислушивается. Сегодня она тише, чем всегда.
Pip: They’re very small ones. One and a half. | Очень маленькие. Полтора.
Orsolt: Name. | Имя.
Lotte: Lotte Lind. | Лотта Линд.
Orsolt: Purpose. | Цель приезда.
(Lotte): She’s said it so often that it’s quite worn down. It’s how you’d ask at a neighbour’s door, late, with your coat thrown over your nightshirt. | Она говорила это столько раз, что слова стёрлись. Так спрашивают поздно вечером у соседской двери, в пальто поверх ночной рубашки.
music off
Lotte: Is she in? | Она вернулась?
(Orsolt, surprised): The captain’s pen stops. He knows that question. He’s heard it in his own voice. | Перо капитана останавливается. Этот вопрос он уже слышал. От самого себя.
music drama
Lotte: I’ve asked you before. Eight years ago. You looked in your book. You were very kind, and very exact. | Я вас уже спрашивала. Восемь лет назад. Вы посмотрели в книгу. Были очень любезны и очень точны.
Lotte (sad): “Nobody comes ashore here unwritten,” you said. So I crossed Ostrell off. It’s the only harbour I’ve never tried again. | «Незаписанным у нас на берег не сходит никто». И я вычеркнула Острелл. Единственную гавань, куда больше не возвращалась.
Orsolt (sad): And why have you come now? | А почему вернулись теперь?
Lotte: I’ve been round all the others three times. And I thought: a book’s only written by people. | Остальные я обошла по три раза. И подумала: книги ведь тоже пишут люди.
Lotte: It was the night ferry. There was a storm, so they put my little girl into the lifeboat, to be on the safe side. | Это был ночной паром. Начался шторм, и дочку посадили в шлюпку. Для надёжности.
Lotte (sad): Then they lost the lifeboat. | А потом потеряли шлюпку.
(nobody): She’s still got the form, and hands it to me. The ferry company regrets the loss of “one item, small”. At 9.25 p.m. | Бланк у неё с собой, она протягивает его мне. Паромная компания сожалеет об утрате «одного предмета, малого». В 21:25.
if ended_watch and cork
  (Hero, surprised): Her hands are blue with cold. I take two red gloves out of my pocket. One lay in my desk for seven years. The other drifted by in March. | Руки у неё синие от холода. Я достаю из кармана две красные перчатки. Одна семь лет лежала у меня в столе. Другая проплыла мимо в марте.
else
  (Hero, surprised): On her right hand she’s wearing a red glove. On her left she isn’t wearing any. I take it out of my pocket. | На правой руке у неё красная перчатка. На левой никакой. Я достаю её из кармана.
Lotte (surprised): I left that on a counter in the city. I’d asked whether anyone had handed in a child. | Я забыла её в городе, на стойке. Я спрашивала, не сдавал ли кто-нибудь ребёнка.
Hero (sad): And I said: we mainly do umbrellas. | А я {сказала|сказал}: у нас в основном зонты.
wear Lotte 1
(Lotte, sad): She pulls off her cap and wipes her eyes with it. And I see her ears. | Она стягивает шапку и вытирает ею глаза. И я вижу её уши.
(Maud): “With those ears? Somebody must be missing them.” | «С такими-то ушами? Быть не может, чтобы никто не хватился».
? (Lotte): She sees me staring. | Она замечает мой взгляд.
  * “She’s in.” | «Вернулась».
      (Lotte, surprised): She doesn’t ask anything else. She holds on to the captain’s table, and the captain holds on to the table, too. | Больше она ничего не спрашивает. Держится за стол капитана. Капитан тоже держится за стол.
      note told_lotte
  * First make sure. | Сначала убедиться.
      (Hero): She’s been told “no” by a man who was quite certain. I’m not going to say “yes” like that. | Ей уже сказал «нет» человек, который был совершенно уверен. Я так «да» не скажу.
(nobody): I turn round to Pip. In the middle of the quay stands a suitcase, and nobody’s carrying it. There’s a herring label on it. | Я оборачиваюсь к Пип. Посреди причала стоит чемодан, и никто его не несёт. На нём селёдочная этикетка.
: “Gone to fetch him. He fetched me. Back before the soup’s cold.” | «Ушла за ним. Он же за мной сходил. Вернусь, пока суп не остыл».
Hero (sad): That wasn’t the cat. | Это была не кошка.
music battle
if with_me and first_tomas
  Tomas (surprised): She’s taken the Sandpiper. I only mended her last night. I can’t sleep in a bed that stands still. | Она взяла «Кулика». Я его только этой ночью починил. В кровати, которую не качает, не спится.
else
  Tomas (surprised): She’s taken the Sandpiper. I’d mended her. I mend everything. | Она взяла «Кулика». Я его починил. Я всё чиню.
(nobody): Beyond the breakwater the fog’s standing like a wall. In front of it bobs a very small light. | За молом стеной стоит туман. Перед ним прыгает совсем маленький огонь.
if told_lotte
  Lotte (angry): For eight years I’ve asked other people to look! | Восемь лет я прошу других её поискать!
else
  Lotte (surprised): There’s a child out there! | Там же ребёнок!
  (Lotte, angry): She doesn’t know whose. It makes no difference to her. | Чей, она не знает. Ей это и не важно.
: She’s in the nearest boat before anyone can stop her. She’s holding the oars like an umbrella. | Остановить её никто не успевает: она уже в ближайшей лодке. Вёсла она держит, как зонтик.
(Tomas, angry): Tomas throws off the ropes of our own boat. The captain’s at the helm already, and Irena’s got her drawer. | Томас отдаёт концы на нашей лодке. Капитан уже у руля, Ирена с ящиком от стола.
checkpoint
Tomas (angry): Jump! There’s room for you! | Прыгай! Место есть!
? Hero: It’s my watch tonight. It was my watch that time, too. | Сегодня моя вахта. В тот раз тоже была моя.
  * Jump in. | Прыгнуть.
      (Hero, happy): We row like heroes. There’ll be songs about it. | Мы гребём, как герои. Об этом сложат песни.
      (nobody): Behind us, very quietly, the lighthouse goes out. | А за спиной, совсем тихо, гаснет маяк.
      Hero (sad): No. That didn’t happen. Not twice. | Нет. Этого не было. Второй раз — нет.
      back to checkpoint
  * Run up to the lamp. | Бежать наверх, к лампе.
      Tomas (surprised): You’re not coming? | Ты не с нами?
      Hero (sad): Somebody’s got to be where you can see them. | Кто-то должен быть там, где его видно.
      if first_tomas
        Tomas (happy): I’ll be looking. I’ve had practice. | Буду смотреть. Опыт есть.
      else
        Irena: I’ll be looking. Off the record. | Буду смотреть. Без протокола.

scene lighthouse_lamp
music drama
: A hundred and thirty-one steps. I’m twenty-seven, and it’s the same stitch. | Сто тридцать одна ступенька. Мне двадцать семь, а в боку колет всё там же.
Hero (surprised): The lamp’s burning. There’s oil for another eleven minutes. | Лампа горит. Масла ещё на одиннадцать минут.
Hero (sad): Eleven. Of course. | Одиннадцать. Ну конечно.
: I run to the door, and it flies open by itself. | Бросаюсь к двери, и она распахивается сама.
Maud (angry): You’re late with the oil! | Масло ждали вчера!
: She’s got a can in each hand, and a hundred and thirty-one steps behind her. She isn’t even out of breath. She’s cross. | В каждой руке у неё по бидону, за спиной сто тридцать одна ступенька. Она даже не запыхалась. Она сердится.
Maud: Now sit down. This is the hardest work there is: staying where you are, and not helping. | А теперь сядь. Труднее этой работы нет: сидеть на месте и не помогать.
(nobody): There are three lights down there. Ours. One that’s going round in circles. And the small one, far out by the bar. | Внизу три огня. Наш. Один, который ходит кругами. И маленький, далеко, у самой отмели.
: The small one sinks, and rises. Twice. | Маленький опускается и поднимается. Дважды.
Hero (happy): I drop the shutter. Twice. I see you. | Закрываю заслонку. Дважды. Вижу тебя.
music off
(nobody): And then it’s gone. | И вот его нет.
Hero (sad): I know how this goes on. Then the seventh comes in. | Я знаю, что бывает дальше. Потом входит седьмая.
? (Hero): My hand’s on the door. | Рука уже на двери.
  * Run down to the water. | Бежать вниз, к воде.
      (Maud, angry): She catches me by the collar, as she did when I was six. | Она ловит меня за шиворот. В последний раз она так делала, когда мне было шесть.
      Maud (angry): And who’s she to look for, if you’re not here? | А кого ей искать глазами, если тебя тут нет?
  * Drop the shutter again. | Ещё раз закрыть заслонку.
      (Hero, sad): Twice. And twice again. I see you, I tell the dark. I see you. I don’t see anything. | Дважды. И ещё дважды. Вижу тебя, говорю я темноте. Вижу. Я ничего не вижу.
  * Count. | Считать.
      (Hero, sad): One. Two. Six of them knock. I hold on to the lamp and don’t want to know what comes after six. | Одна. Две. Шесть стучатся. Я держусь за лампу и не хочу знать, что идёт после шести.
  * Take Grandfather’s good spyglass. | Взять дедушкину подзорную трубу. [12 hearts as spyglass_again]
      (nobody): I search the water by squares, like a shelf. There’s the Sandpiper. But I’m looking at her stern. | Обыскиваю воду по клеточкам, как полку. Вот «Кулик». Только я вижу его корму.
      : She’s going the wrong way. In front of her, on the bar, there’s a red dot with one oar, and it’s waving to nobody in particular. | Он идёт не туда. Впереди, на отмели, красная точка с одним веслом, и она машет неизвестно кому.
      Hero (surprised): She isn’t lost. She’s busy. | Пип не пропала. Пип занята.
      (Hero, happy): There’s a scrap of paper in the spyglass case, in Grandfather’s hand: “Look twice.” I’ve had the thing for twenty years and only ever looked once. | В футляре трубы записка дедушкиным почерком: «Смотри два раза». А я всю жизнь {смотрела|смотрел} по одному разу.
      set trust +1
if tuba
  (nobody): Then, out of the blackness, comes the sound of a cow falling downstairs. | И тут из черноты доносится звук, будто с лестницы падает корова.
  Hero (surprised): She’s taken the TUBA? | Она взяла ТУБУ?
music romantic
(nobody): And there’s the light again. In the same place. | И вот он, огонь. На том же месте.
Maud: Well, what did you think? It hangs at the bow. When the boat turns round, you can’t see it. | А ты как {думала|думал}? Он на носу висит. Лодка повернёт — его и не видно.
(Hero): I’m still holding the shutter. | Я всё ещё держусь за заслонку.
Hero (surprised): Say that again. | Повтори.
Maud: When she turns round, you can’t… | Лодка повернёт — его и не…
(Maud, sad): She hears it herself. She sits down on the oil can. | И тут она слышит, что сказала. И садится на бидон.
music drama
(nobody): 9.10, lighthouse dark. 9.21, lighthouse lit. 9.24: “I see you.” The whole town knows that page by heart. | 21:10, маяк погас. 21:21, маяк горит. 21:24: «Вижу тебя». Этот лист весь город знает наизусть.
: And in my pocket there’s a form. “One item, small.” 9.25. | А в кармане у меня бланк. «Один предмет, малый». 21:25.
Hero (surprised): The lamp was burning. He’d answered. He was three minutes from home, and he could see the way. | Лампа горела. Он ответил. До дома ему оставалось три минуты, и он видел дорогу.
Hero (sad): His light didn’t go out. He’d heard somebody crying. He turned round. | Его огонь не погас. Он услышал, что кто-то плачет. И повернул.
Maud (sad): So there was nothing to forget. | Значит, и забывать было нечего.
(Maud, sad): She takes hold of the two fingers that I’ve got on the shutter. She doesn’t let go of them till it’s time for more oil. | Она берёт меня за два пальца, которыми я держу заслонку. И не отпускает, пока не пора доливать масло.

scene breakwater_lights
music romantic
wear Tomas 1
wear Pip 1
: Out on the breakwater, in all that weather, stands the whole of Ostrell, each with a light. Nobody says a word. This time it’s because they’re listening. | На молу, посреди всей этой погоды, стоит весь Острелл, и у каждого фонарь. Все молчат. На этот раз потому, что слушают.
: Then the Sandpiper comes round the last stone. Pip’s rowing. In the stern sits Lotte, and bails, with a yellow hat. | И вот из-за последнего камня выходит «Кулик». На вёслах Пип. На корме Лотта, она вычерпывает воду жёлтой шляпой.
Hero (surprised): With a sou’wester. With THE sou’wester. | Зюйдвесткой. ТОЙ САМОЙ зюйдвесткой.
(Pip, angry): So it does come off. Underneath there’s hair. And the rest of her ears. | Значит, она снимается. Под ней волосы. И уши целиком.
Pip (angry): I was nearly there! And then this lady goes and drives onto the bar! | Я уже почти доплыла! А эта тётя взяла и села на мель!
Pip (sad): So I had to turn round. | Пришлось повернуть.
(Orsolt, surprised): The captain has just come alongside. He’s standing there with the rope in his hand. | Капитан только что подошёл следом. Он стоит с канатом в руке.
Orsolt (sad): Why? | Почему?
Pip (surprised): What do you mean, why? She was shouting. | Как почему? Она же кричала.
(nobody): That’s the whole explanation. There’s never been any other. | Вот и всё объяснение. Другого никогда и не было.
? (Irena): Irena draws the page from the log out of her cuff. I’ve got the form. There’s one minute between them. | Ирена достаёт из манжеты лист журнала. У меня бланк. Между ними одна минута.
  * “He’d seen the lamp. He turned round.” | «Он видел лампу. Он повернул».
      (Orsolt, sad): I say it quietly. On the breakwater they pass it on, from lantern to lantern, until it’s got to the very end. | Я говорю это тихо. По молу слова передают дальше, от фонаря к фонарю, до самого конца.
  * Hold them side by side. | Показать их рядом.
      (Orsolt, sad): He reads the one, then the other. He’s an exact man. He only needs the figures. | Он читает одно, потом другое. Он человек точный. Ему хватает цифр.
  * Let Pip tell him. | Пусть скажет Пип.
      Pip: I was in the water. He wasn’t. So he came. | Я была в воде. А он нет. Вот он и приплыл.
      (Orsolt, sad): She’s known it all day. She’s had nobody to tell. | Она знает это с полудня. И весь день ей было некому сказать.
Orsolt (sad): Eight years I’ve been asking the sea why he didn’t come in. | Восемь лет я спрашиваю у моря, почему он не вернулся.
Orsolt (sad): He’d sent somebody ahead. | А он прислал вперёд её.
Pip: That’s his hat. He said: hold on to that till I’m back. So I’ve held on to it. | Это его зюйдвестка. Он сказал: держи, пока не вернусь. Я и держу.
(Hero, sad): She was three. She’d got no lantern to swear on. The whole town had one each, and she’s the only person who kept her word. | Ей было три года. И фонаря, чтобы поклясться, не было. Он был у всего города, а слово сдержала она одна.
if initials
  (Tomas, sad): Tomas turns the hat over. Inside there’s a letter, in ink. He runs his thumb along it. | Томас переворачивает зюйдвестку. Внутри буква, чернилами. Он проводит по ней большим пальцем.
  Tomas (happy): M. Midshipman. You had to salute, or he wouldn’t get into the boat. | «М». Мичман. Пока честь не отдашь, он в лодку не садился.
(Lotte, surprised): Lotte has stopped bailing. By the light of all those lanterns she can see at last who’s been rowing. | Лотта больше не черпает. При свете всех этих фонарей наконец видно, кто сидел на вёслах.
(Pip, surprised): She looks at Pip’s ears. Pip looks at hers. | Она смотрит на уши Пип. Пип смотрит на её уши.
Pip (surprised): You’ve got my ears. | У вас мои уши.
Lotte (happy): I was about to say the same. | Я хотела сказать то же самое.
Maud (happy): There! I SAID that somebody must be missing them! | Вот! Я ГОВОРИЛА: быть не может, чтобы никто не хватился!
? Maud: And now? You’re all dripping on my breakwater. | А теперь? С вас со всех течёт на мой мол.
  * Home, to the stove. | Домой, к печке.
      (Lotte, happy): Grandmother counts heads, and for once she doesn’t ask whose anybody is. | Бабушка пересчитывает нас по головам. И впервые не спрашивает, кто чей.
  * Up to the den, all of us. | Наверх, в штаб. Всем. [20 hearts as all_to_the_den]
      place den
      (Tomas, happy): The ladder to the den holds all of us. There are still four cups up there, and nobody says anything about it. | Лестница на чердак выдерживает всех. Чашек там по-прежнему четыре, и никто ничего не говорит.
      (Irena): Irena unpins an old drawing from the beam: a ship, a deck full of lanterns, four people made of sticks. She holds out a pencil. | Ирена снимает с балки старый рисунок: корабль, фонари, четыре человечка из палочек. И протягивает карандаш.
      (Pip): Pip draws for a long time, and nobody’s allowed to look. The fifth one has got ears, and a hat that’s larger than she is. | Пип рисует долго и подглядывать не даёт. У пятого человечка уши и шляпа больше его самого.
      (Orsolt, sad): She’s put it next to the tallest one. The tallest one’s holding its hand now. She’s had to make his arm a bit longer. | Она поставила его рядом с самым высоким. Теперь тот держит его за руку. Руку пришлось немного удлинить.
      Orsolt (happy): He’d have sold her that pencil. | Он бы ей этот карандаш продал.
      set trust +1
      remember fifth_cup

scene office
music adventure
wear Tomas 0
wear Orsolt 0
: One minute past nine. The bell rings. This time I look down at once. | Одна минута десятого. Звенит звонок. На этот раз я сразу смотрю вниз.
Pip: I’ve come about the form. | Я насчёт бланка.
(Sanna): Behind her stands half the town. “Found by”: the baker. “Found by”: the fishwife. Sanna found her, too. On Wednesdays. | За ней стоит полгорода. «Кем найдено»: пекарем. «Кем найдено»: торговкой рыбой. Санна её тоже нашла. По средам.
if straws
  Ebbe (angry): I had the shortest straw! | У меня была самая короткая спичка!
Lotte: Her name’s Philippa. She could never be bothered with the rest of it. | Её зовут Филиппа. Выговаривать целиком ей всегда было лень.
Pip (surprised): Philippa? I charge by the letter. That’s a fortune. | Филиппа? Я беру за букву. Это же целое состояние.
(Lotte): Lotte opens her suitcase on my counter. Shoes. Eight pairs, each a little larger than the one before. | Лотта открывает на стойке чемодан. Туфли. Восемь пар, каждая чуть больше предыдущей.
Lotte (sad): One for every birthday. I never knew the size. I had to guess. | На каждый день рождения. Размера я не знала. Приходилось угадывать.
(Pip): Pip tries on the last pair. They’re much too big. | Пип примеряет последние. Они ей велики.
Pip (happy): So was the hat. | Зюйдвестка тоже была велика.
? (Hero): The last line of the form: “Handed over to”. | Последняя строка бланка: «Кому выдано».
  * “To her mother.” | «Матери».
      (Lotte, surprised): Lotte reads it. She’s carried that word about for eight years. Now she’s got it in writing. | Лотта читает. Восемь лет она носила это слово с собой. Теперь оно записано.
      (Tomas): On Monday they’re taking the ferry, to see where Pip was born. Tomas gives her a ticket. It’s old, and you can’t read where to. | В понедельник они поедут посмотреть, где Пип родилась. Томас отдаёт ей билет. Билет старый, и куда он, уже не разобрать.
      Tomas (happy): They only have to see the passenger. | Нужно просто предъявить пассажира.
      Pip: Keep my beds warm. I’m counting them when I get back. | Кровати не остужать. Вернусь — пересчитаю.
  * “To the finders. All of them.” | «Нашедшим. Всем».
      (Sanna, happy): How pleased people can be with a seventh of a child. | Как, оказывается, можно радоваться одной седьмой ребёнка.
      Pip: And her? She found me as well. She just took longer. | А она? Она меня тоже нашла. Просто дольше искала.
      (Lotte, happy): So Lotte gets the Sundays, and the empty house by the pump. By evening there’s a lantern in its window. | Так что Лотте достаются воскресенья и пустой дом у колонки. К вечеру в его окне горит фонарь.
  * Give Pip the pen. | Отдать ручку Пип.
      (Pip): She thinks about it for as long as it takes to eat a bun. Then she writes, with her tongue between her teeth: “To me.” | Она думает ровно одну булочку. Потом пишет, высунув язык: «Мне».
      Pip (happy): I’ve been here for longer than a year and a day. I found myself. You can all come and visit. | Я тут дольше, чем год и один день. Я сама себя нашла. А вы все можете заходить.
      (Lotte, happy): “Is Thursday all right?” asks Lotte. It’s the first question in eight years to which she gets the answer “yes”. | «В четверг можно?» — спрашивает Лотта. Это первый вопрос за восемь лет, на который ей отвечают «да».
if pip_promise
  Pip (happy): And you promised me a lantern, back then, without a flame. I’ve got one. I’m crossing you off. | А ты мне тогда фонарь {обещала|обещал}, без огня. Фонарь есть. Вычёркиваю.

music romantic
(Pip): There’s one more thing to hand in. She puts the sou’wester on the counter. | Остаётся ещё одна находка. Она кладёт на стойку зюйдвестку.
card card_hat
Pip (sad): He’s not coming back for it, is he? | Он ведь за ней не вернётся?
(Orsolt, sad): It’s a thing that grown-ups look at their shoes for. The captain looks at her. | После таких вопросов взрослые смотрят на ботинки. Капитан смотрит на неё.
Orsolt (sad): No. He isn’t. | Нет. Не вернётся.
Orsolt: How long do you keep a thing, if nobody comes? | Сколько вы храните вещь, если за ней не приходят?
Hero (sad): A year and a day. | Год и один день.
Orsolt: And then? | А потом?
Hero (happy): Then it belongs to whoever’s looked after it. | Потом она достаётся тому, кто её сберёг.
wear Pip 0
(Orsolt, happy): He turns the hat round, till the front’s in front, and sets it on her head. It fits. When did that happen? | Он поворачивает зюйдвестку как надо и надевает ей на голову. Впору. Когда это Пип успела?
(Irena): Irena has pasted the missing page back in, along the same ruler. There are two lines free on it. | Ирена вклеила вырезанный лист обратно, по той же линейке. На нём осталось две пустые строки.
(Orsolt): “30 September, 9.25 p.m. Name: Pip. Purpose: family.” He blots it. Then he writes “Joren Orsolt”, and under “Arrived” he writes nothing. | «30 сентября, 21:25. Имя: Пип. Цель приезда: семья». Он промокает строку. Потом пишет: «Йорен Орсольт». А в графе «Прибыл» не пишет ничего.
Orsolt: A promise that’s been kept burns up, and what you know of it burns, too. I’d rather leave the light on. | Сдержанное обещание сгорает, и память о нём тоже. Я лучше не буду гасить свет.

if fifth_cup
  (Tomas): Tomas has bought a fifth cup for the den. There’s a yellow hat painted on it. | Томас купил для штаба пятую чашку. На ней нарисована жёлтая зюйдвестка.
(nobody): At six there’s soup on my counter, between the umbrellas and the register. For eight years the captain’s had one plate too many. | В шесть на моей стойке, между зонтами и книгой прибытий, стоит суп. Восемь лет у капитана одна тарелка лишняя.
(Hero): I count. Today it comes out even. | Считаю. Сегодня сходится.
Pip (surprised): Is it cold? | Остыл?
(Orsolt): The captain holds his hand above the plate, palm down, as you hold it over a flame. | Капитан держит над тарелкой ладонь. Так держат её над огнём.
Orsolt (happy): No. You’re in time. | Нет. Ты вовремя.
end book
