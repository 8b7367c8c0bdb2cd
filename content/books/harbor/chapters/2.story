title: What Tomas Remembers | Что помнит Томас
next: Next: every promise in Ostrell is on board that ship. They can be fetched. The question is what you leave there. | Дальше: все обещания Острелла на том корабле. Их можно забрать. Вопрос в том, что оставить взамен.

scene square_morning
music adventure
Hero (surprised): Morning. On the way down I count the windows. Ninety-six. | Утро. По дороге вниз считаю окна. Девяносто шесть.
: It’s market day, and Ostrell is being normal with all its might. | Базарный день, и Острелл изо всех сил ведёт себя как обычно.
(nobody): “Are you my husband?” a woman asks at the cheese stall. “I very much hope so,” says a man with two baskets. | «Вы мой муж?» — спрашивает женщина у прилавка с сырами. «Очень на это надеюсь», — отвечает мужчина с двумя корзинами.
(Orsolt): At the fish stall stands Captain Orsolt. He’s buying a cod. He’s buying two. | У рыбного прилавка стоит капитан Орсольт. Покупает треску. Две штуки.
Hero: Are you expecting company, Captain? | Ждёте гостей, капитан?
Orsolt: No. They’re sold in pairs. | Нет. Её продают парами.
: They aren’t sold in pairs. I look at the fishwife. She looks at me, and ties the two of them together with string. | Её не продают парами. Я смотрю на торговку. Она смотрит на меня и связывает обе рыбины верёвочкой.
Orsolt: So there’s always too much soup. The second plate gets cold, and the gulls have it. A habit. | Поэтому супа всегда много. Вторая тарелка стынет, и я отдаю её чайкам. Привычка.
: He says it without a trace of sorrow. That’s what’s so sad. | Говорит он это без тени печали. Это и печально.
? Orsolt: You live in the city. Do people sleep there? | Вы живёте в городе. Там люди спят?
  * They do if they’ve got thick walls. | Если стены толстые.
      Orsolt: Exactly. Walls. | Вот именно. Стены.
  * Is that why the lamps must go out? | Из-за этого и надо гасить фонари?
      Orsolt: You’re quick. Your grandmother was quick. | Быстро соображаете. Ваша бабушка тоже быстро соображала.
  * May I come for the second plate? | Можно я приду за второй тарелкой? [trust +1]
      : He thinks it over as though it were a change to the timetable. | Он обдумывает это, как поправку к расписанию.
      Orsolt: Six o’clock. I don’t wait. | В шесть. Я никого не жду.
      remember soup
Orsolt: Seven years ago, my neighbours tell me, a man could be heard crying through the wall. Then, one night, it stopped. | Семь лет назад, рассказывают соседи, за стеной плакал мужчина. А однажды ночью перестал.
Orsolt: Nobody will tell me who it was. But I should like it to stop for everybody. | Кто это был, мне не говорят. Но я хочу, чтобы это прекратилось у всех.
: He nods to me and carries off his two cod. The fishwife is suddenly very busy with a bucket. | Он кивает мне и уносит свою пару. Торговка вдруг очень занята ведром.

scene boatyard
music romantic
wear Tomas 0
(Tomas): The boatyard smells of shavings and hot tar. Tomas is planing a plank that can’t get any smoother. | Верфь пахнет стружкой и горячей смолой. Томас строгает доску, которой глаже уже не стать.
(nobody): Behind him on the slip stands a boat. Honey-coloured, with a rim as green as the sea, varnished till she glows. | За ним на стапеле стоит лодка. Медовая, с каймой цвета моря, и вся светится от лака.
: Where her name should be, there’s nothing. | Там, где должно быть имя, ничего нет.
Hero (happy): She’s lovely. When was she finished? | Какая красивая. Давно готова?
Tomas: Six years ago. | Шесть лет.
Hero (surprised): And what’s wrong with her? | И что с ней не так?
Tomas: Not a thing. She’s short of a crew. | Всё так. Команды не хватает.
: A shaving curls up out of the plane, thin enough to read a newspaper through. | Из-под рубанка ползёт стружка, такая тонкая, что через неё можно читать газету.
Tomas (happy): When you were six, you knocked my tooth out with a bucket. | Когда тебе было шесть, ты {выбила|выбил} мне зуб ведром.
Tomas (happy): When you were ten, you read me the whole sea atlas aloud. I couldn’t see the blackboard and I was ashamed to say so. | В десять ты {прочла|прочёл} мне вслух весь морской атлас. Я не видел доску и стеснялся сказать.
if atlas
  Hero (surprised): The atlas? I’ve got it. It was the last thing that went into my suitcase. | Атлас? Он у меня. Я {уложила|уложил} его в чемодан последним.
  (Tomas): The plane slips. There’s a notch in the smoothest plank in Ostrell. | Рубанок срывается. На самой гладкой доске Острелла теперь зарубка.
(Hero): I look for it. I look the way I look at work: by date, by place, by colour. | Я ищу. Ищу, как на работе: по дате, по месту, по цвету.
: Nothing has been handed in. | Ничего такого не сдавали.
Tomas: Don’t strain yourself. My aunt’s been looking for her own wedding since Tuesday. | Не мучайся. Моя тётка со вторника ищет собственную свадьбу.
Hero (sad): What did I promise you? | Что я тебе {обещала|обещал}?
Tomas: Seven years ago tonight I laid her keel. My first. You came down here with your lantern and swore that you’d be her crew. | Сегодня вечером будет семь лет, как я заложил её киль. Первый свой. Ты {пришла|пришёл} с фонарём и {поклялась|поклялся}, что будешь её командой.
Tomas (sad): “Wherever she goes.” Those were the words. | «Куда бы она ни пошла». Вот так, слово в слово.
: He says it like a measurement. So many feet, so many inches. | Он говорит это, как называют размер. Столько-то в длину, столько-то в ширину.
Tomas (sad): Four days later you came along the quay with a suitcase. And you said, “Excuse me.” | Через четыре дня ты {шла|шёл} по причалу с чемоданом. И {сказала|сказал}: «Простите».
: A young man in front of the gangway. In everybody’s way. Something behind his back. | Парень у самых сходней. Всем мешает. Что-то прячет за спиной.
Hero (surprised): What were you hiding? | Что ты прятал?
(Tomas, sad): The plane stops. | Рубанок останавливается.
Tomas (sad): A ticket. | Билет.
: It’s so quiet that I hear the shaving land. | Так тихо, что слышно, как падает стружка.
? : Seven years. What do you say to a thing like that? | Семь лет. Что на такое говорят?
  * I’m sorry. | Прости. [Tomas +1]
      Tomas (happy): That’s better than last time. | Уже лучше, чем в прошлый раз. На две буквы короче.
  * Why didn’t you tell me? | Почему ты мне не сказал?
      Tomas (sad): Because you’d have kept your word. Out of politeness. I didn’t want it polite. | Потому что ты бы {сдержала|сдержал} слово. Из вежливости. А мне не надо было из вежливости.
  * Is it still valid? | Он ещё действует? [Tomas +1]
      Tomas (happy): I asked. They’d have to see the passenger. | Я узнавал. Говорят, нужно предъявить пассажира.
if cork
  : I take the cork boat out of my pocket and stand it on the workbench. He pretends to need something from another shelf. | Я достаю из кармана пробковую лодку и ставлю на верстак. Ему срочно понадобилось что-то с другой полки.
Hero (angry): Somebody pinched my wick, Tomas. It didn’t go out. It was put out. | Мой фонарь не погас, Томас. Его погасили. Пальцами.
Tomas (surprised): Who? | Кто?
Hero: Not me. The fingers don’t fit. | Не я. Пальцы не подходят.
(Tomas, surprised): He sits down on a sawhorse, slowly, like a man who has put down something heavy and only now finds out how heavy. | Он садится на козлы. Медленно, как человек, который поставил тяжёлое и только теперь понял, сколько оно весило.
Tomas (sad): I thought you’d done it yourself. People do. I thought, well, that’s your right. | Я думал, ты {сама|сам}. Так бывает. Я думал: что ж, имеешь право.
Hero (sad): All those years, all those Sundays, he’s believed that I’d thrown him out on purpose. And mended the gutter. | Все эти годы, все эти воскресенья он считал, что его вычеркнули нарочно. И чинил водосток.
? (Tomas): There’s a second plane on the workbench. | На верстаке лежит второй рубанок.
  * Stay an hour and help him. | Остаться на час и помочь. [15 hearts as hour_of_help]
      Hero (surprised): I’ve never held a plane. My hands disagree. | Я никогда не {держала|держал} рубанка. Руки не согласны.
      Tomas: Left thumb. | Большой палец.
      Hero (happy): I know. | Знаю.
      Hero (happy): And I do. We work from both ends towards the middle, and don’t talk. It’s the best conversation I’ve had in seven years. | И правда знаю. Мы идём с двух концов к середине и молчим. За семь лет у меня не было разговора лучше.
      (Tomas): Then he shows me the inside of the bow, where nobody ever looks. Four letters are cut into the wood. One of them’s mine. | Потом он показывает мне нос лодки изнутри, куда никто не смотрит. Там вырезаны четыре буквы. Одна моя.
      Hero (surprised): T is you. I is Irena. And M? | Т — это ты. И — Ирена. А М?
      (Tomas): He runs his thumb over the M. It’s the most worn of the four. | Он проводит по М большим пальцем. Она стёрлась сильнее остальных.
      set Tomas +2
      note initials
  * Sweep up the shavings. | Подмести стружку.
      (Tomas): He’s made a great many since last night. You could stuff a mattress with the things he hasn’t said. | С ночи её накопилось порядочно. Тем, чего он не сказал, можно набить матрас.
Hero (sad): Why should I have wanted to forget? What happened that night? | Зачем мне было забывать? Что тогда случилось?
(Tomas, sad): He opens his mouth. Outside somebody walks past, and he shuts it again. It looks like an old habit. | Он открывает рот. Снаружи кто-то проходит мимо, и он закрывает. Похоже, старая привычка.
Tomas (sad): Ask Irena. She’s got the whole town on paper. I was there, so I’m no use as a witness. | Спроси Ирену. У неё весь город на бумаге. А я там был, из меня свидетель никакой.

scene archive
music adventure
: The archive’s in the old salt house. Salt preserves. | Архив в бывшем соляном складе. Соль хорошо хранит.
(Irena): Irena’s standing on a ladder, losing an argument with a shelf. | Ирена стоит на стремянке и проигрывает спор с полкой.
Irena: If it’s about the dog tax, no. | Если вы насчёт налога на собак, то нет.
Hero: It’s about the last night of September, seven years ago. | Я насчёт последней ночи сентября. Семь лет назад.
Irena: There wasn’t one. | Такой не было.
: She means it. In the harbour log the twenty-ninth is followed by the first of October. Between them stands a strip of paper, as wide as a fingernail. | Она не шутит. В портовом журнале за двадцать девятым сентября идёт первое октября. Между ними полоска бумаги шириной с ноготь.
Irena: Cut out. With a razor, along a ruler. Whoever did it was fond of books. | Вырезано. Бритвой, по линейке. Тот, кто это сделал, любил книги.
Irena: The same in the parish register. The same in the school lists. Somebody’s been cut out of this whole town, like a figure out of a newspaper. | В церковной книге то же самое. В школьных списках то же самое. Из города кого-то вырезали, как фигурку из газеты.
(Hero): I’ve stopped listening. I’m looking at the boxes. There are hundreds, and every one has a label. | Я не слушаю. Я смотрю на коробки. Их сотни, и на каждой ярлык.
(Hero): Good ink. A strict teacher. | Хорошие чернила. Строгая учительница.
Hero (surprised): You wrote my letter. | Это ты мне написала.
Irena: Evidently. | По всей видимости.
if refusal
  Irena: I told you it was a refusal, not a lie. | Я же сказала: это был отказ, а не враньё.
(Irena): She comes down the ladder. On the last rung she stops, so as to be a little taller than I am for this. | Она спускается. На последней ступеньке останавливается: ей нужно быть чуть выше меня для того, что она скажет.
Irena: My lantern went out sixteen days ago. What you see in my window is a candle. Fourpence a pound. | Мой фонарь погас шестнадцать дней назад. В окне у меня свечка. Четыре медяка за фунт.
if counted
  (Hero): Thirty-one lanterns on the ship, and seven on the list. So that’s how it’s done. | Тридцать один фонарь на корабле, семь в списке. Вот, значит, как.
  : Half the town is burning candles and hoping that nobody looks closely. | Полгорода жжёт свечки и надеется, что никто не приглядится.
Irena: I recognised my hand in the Anchor. I haven’t the faintest idea why I wrote to you, or for whom. | В «Якоре» я узнала свою руку. Но почему я тебе написала и ради кого, не имею ни малейшего понятия.
Irena: I’ve been investigating myself for a fortnight. I’m not cooperating. | Я вторую неделю веду следствие против себя. Подозреваемая молчит.
Pip (happy): That’s right. First she gave me a copper for not telling who it’s from. Next day she gave me one to find out. | Точно. Сначала она дала мне медяк, чтоб я молчала, от кого. А назавтра медяк, чтоб разузнала.
(Pip, happy): Pip’s sitting under the table. It’s not clear since when. | Пип сидит под столом. С каких пор, неясно.
Pip (happy): I kept both. I didn’t tell. | Я взяла оба. И не сказала.
Irena (sad): All I’ve got is a note on my cuff. Be kind to the old woman at the lighthouse. So on Thursdays I go there. She corrects my grammar. | У меня есть только запись на манжете: быть доброй со старухой на маяке. По четвергам я к ней хожу. Она поправляет мне ударения.
if cuff
  Hero (surprised): “Reason unknown.” I’ve read that cuff. | «Причина неизвестна». Эту манжету я {читала|читал}.
Irena (sad): And on the way home I cry, and I can’t find the file. | А на обратном пути я плачу и не могу найти, по какому делу.
Hero (sad): I can. I was there. I sat across the table. | А я могу. Я там {была|был}. По другую сторону стола.
? (Irena, sad): She’s holding her pen like a railing. | Она держится за ручку, как за перила.
  * She taught you to read. | Это она научила тебя читать. [Irena +2]
      Hero (happy): At our kitchen table. You were five, and you bit her. By the spring you’d read every label in the pantry. | У нас на кухне. Тебе было пять, и ты её укусила. А к весне прочла все банки в кладовке.
      (Irena, sad): She writes it down. The ink runs a bit. | Она записывает. Чернила немного плывут.
      Irena (surprised): Is there more? | А ещё?
      (surprised): Irena Vael is asking for a second helping. | Ирена Ваэль просит добавки.
      remember told_irena
  * Bite her, and you’ll remember. | Укуси её — вспомнишь. [Irena +1]
      Irena (surprised): I beg your pardon? | Прошу прощения?
      Hero (happy): That’s how it began. You were five. She was teaching you the letter B. | С этого всё началось. Тебе было пять. Она учила тебя букве «Б».
      (Irena, happy): It takes a moment. Then Irena Vael laughs, with her hand over her mouth, as if she’d found it in somebody else’s drawer. | Проходит секунда. И Ирена Ваэль смеётся, прикрыв рот ладонью, будто нашла этот смех в чужом ящике.
      remember told_irena
  * Ask her yourself, on Thursday. | Спроси её сама, в четверг.
      Irena: I did. She said that she’d known a girl once who bit. | Спрашивала. Она сказала, что знала одну девочку, та кусалась.
(Hero): So that’s possible, too. A thing can go out and still be told. | Значит, можно и так. Погасло, а рассказать всё равно можно.
Hero (happy): I put that thought in my pocket. It keeps warm there. | Эту мысль я прячу в карман. Она там не остывает.

Irena: Now then. Whoever had the razor was thorough, but no one ever looks in here. | Ладно. Человек с бритвой был дотошный. Но сюда не заглядывает никто.
(Irena): She takes down a box. “Sundry. Of no value.” Inside lies a child’s drawing. | Она снимает коробку «Разное, ценности не имеет». В ней детский рисунок.
card card_ship
(nobody): A ship with two masts. A deck full of lanterns. On the bow: TOMORROW, with one letter the wrong way round. | Корабль с двумя мачтами. Палуба, полная фонарей. На носу имя: «ЗАВТРА», первая буква смотрит не в ту сторону.
if spyglass
  Hero (surprised): I’ve seen that letter. Last night, through Grandfather’s glass, ten feet high. | Я {видела|видел} эту букву. Вчера ночью, в дедушкину трубу, в человеческий рост.
else
  Hero (surprised): I’ve seen this ship. Last night. She was larger. | Я {видела|видел} этот корабль. Вчера ночью. Он был больше.
(Hero): On the deck stand four children made of sticks. The one with the glasses is Irena. The one with a bucket must be me. | На палубе стоят четыре человечка из палочек. В очках Ирена. С ведром, видимо, я.
(Hero): The one with the missing tooth is Tomas. | Без зуба Томас.
: The fourth is the tallest. He’s wearing a captain’s cap and blue mittens. | Четвёртый выше всех. На нём капитанская фуражка и синие варежки.
Irena: “Captain Joren.” The razor missed him. Does that mean anything to you? | «Капитан Йорен». Бритва его пропустила. Тебе это о чём-нибудь говорит?
Hero (sad): No. And to you? | Нет. А тебе?
Irena: No. | Нет.
Hero (sad): Four cups above the net loft. There’s a hole in me and a hole in her, and they’ve got the same shape. | Четыре чашки на чердаке. Во мне дыра, и в ней дыра, и форма у них одна.
Irena (surprised): Blue mittens. | Синие варежки.
(Hero, surprised): We’re thinking of the same spyglass. | Мы думаем об одной и той же подзорной трубе.
Hero (surprised): He had a son. | У него был сын.
: “I put mine out seven years ago. I haven’t lost a thing by it.” | «Я свой погасил семь лет назад. И ничего не потерял».

? (Irena): In Irena’s desk there’s a locked drawer. The label, in her own hand, says: “Don’t.” | В столе у Ирены запертый ящик. На ярлыке её почерком: «Не надо».
  * Pick the lock together. | Вскрыть замок вместе. [18 hearts as irenas_drawer]
      Irena: At eight I taught you this. At nine we were sorry. Hold the lamp. | В восемь я тебя этому научила. В девять мы раскаялись. Держи лампу.
      : In the drawer lies a razor with a nick in it. Under the razor, smoothed out and tied with ribbon, lies everything that’s missing. | В ящике бритва с зазубриной. Под бритвой, разглаженное и перевязанное лентой, лежит всё, чего не хватает.
      Irena (sad): It was me. Of course it was me. I cut him out, and then I couldn’t throw him away. | Это была я. Ну конечно, я. Вырезала его, а выбросить не смогла.
      : On top is the page from the harbour log. “9.10, lighthouse dark. 9.21, lighthouse lit.” The rest has been in water. | Сверху лист из портового журнала. «21:10, маяк погас. 21:21, маяк горит». Дальше бумага побывала в воде.
      : Eleven minutes. I fold the page up very small. | Одиннадцать минут. Я складываю лист. Ещё раз. И ещё раз.
      set Irena +1
      note log_page
  * Leave it alone. | Не трогать.
      Irena: Quite right. I make a point of not going behind my own back. | Правильно. Не люблю действовать у себя за спиной.
Pip (surprised): If you mean the one with the boat, he’s in the cave. Everybody knows that. | Если вы про того, который с лодкой, то он в пещере. Все знают.
Irena: Everybody? | Все?
Pip: Well, they go there. One at a time. They all think nobody sees. | Ну, они туда ходят. По одному. И каждый думает, что его не видно.

? (Hero): The cave can only be reached at low water, for one hour. Who comes with me? | В пещеру можно войти только в отлив, на час. С кем я иду?
  * With Tomas. He knows the rocks. | С Томасом. Он знает скалы. [Tomas +1]
      note with_tomas
  * With Irena. She knows the questions. | С Иреной. Она знает вопросы. [Irena +1]
      note with_irena

scene sea_cave
music fear
wear Tomas 1
wear Irena 1
: The sea has gone out and left the door open. | Море вышло и оставило дверь открытой.
if with_tomas
  (Tomas): Tomas goes ahead. He doesn’t look where he’s putting his feet. They’ve been here often. | Томас идёт впереди. Под ноги не смотрит. Ноги здесь бывали часто.
  Tomas (happy): Mind the third stone. It’s a liar. | На третий камень не вставай. Врёт.
else
  (Irena): Irena has brought a lamp, a notebook and a very poor opinion of seaweed. | Ирена взяла с собой лампу, блокнот и очень низкое мнение о водорослях.
  Irena: If I drown, my desk is to be left exactly as it is. | Если утону, на столе ничего не трогать.
: At the back, above the tide line, lies a small boat with a hole in her side. SANDPIPER. She’s been washed. Somebody has polished the rowlocks. | В глубине, выше линии прилива, лежит лодка с пробитым бортом. «КУЛИК». Она вымыта. Кто-то начистил уключины.
: And all round her stand old lamps and jam jars, with candles in them, and flowers, and drawings. A pair of socks, hand-knitted. A bun. | А вокруг стоят старые лампы и банки из-под варенья, в них свечи, цветы, рисунки. Пара вязаных носков. Булочка.
: A hundred jars, perhaps. The whole town has been here, one by one, each on tiptoe past the others. | Банок сто, наверное. Здесь перебывал весь город, по одному, на цыпочках друг мимо друга.
music drama
if with_irena
  (Tomas): A pebble rolls. Behind us stands Tomas with a bunch of sea pinks, like a burglar who’s been caught bringing something. | Катится камешек. За нами стоит Томас с букетиком морской гвоздики, как вор, которого поймали на том, что он не взял, а принёс.
  Tomas: I come when the tide’s right. I thought I was the only one. Until I saw the socks. | Я прихожу, когда отлив. Думал, я один такой. Пока не увидел носки.
else
  (Tomas): Tomas takes a bunch of sea pinks out of his jacket. He changes the water in one of the jars, as you do in your own kitchen. | Томас достаёт из-за пазухи букетик морской гвоздики. Меняет воду в одной из банок, как у себя на кухне.
Tomas: Joren Orsolt. There. Now I’ve said it. | Йорен Орсольт. Ну вот. Сказал.
: Nothing falls down. Only a drop from the ceiling. | Ничего не рушится. Только с потолка падает капля.
Tomas (happy): He was nineteen. He could whistle with his nose and he owed money to everybody in town. You couldn’t be angry with him for longer than a song. | Ему было девятнадцать. Умел свистеть носом и был должен всему городу. Сердиться на него получалось не дольше одной песни.
if tune
  : Four notes up, one down. I hum it, and Tomas finishes it. Then he needs a moment with the flowers. | Четыре ноты вверх, одна вниз. Я напеваю, Томас подхватывает. Потом ему нужно немного побыть с цветами.
Tomas: That night there was a boat missing, with the baker’s boys in it. Joren went out to bring them in. He brought them in. | В ту ночь не вернулась лодка, в ней были сыновья пекаря. Йорен пошёл за ними. И привёл.
: “You have two sons. The tall one is Jon.” | «У тебя двое сыновей. Высокого зовут Йон».
Tomas (sad): He let them go in first. He was still outside himself when the lighthouse went dark. | Их он пропустил вперёд. А сам был ещё снаружи, когда погас маяк.
Hero (sad): I know the next question. It’s been standing behind me since yesterday, breathing. | Следующий вопрос я знаю. Он со вчерашнего дня стоит у меня за спиной и дышит.
Hero (sad): Who had the watch? | Кто был на вахте?
Tomas (sad): You. Your first night alone up there. | Ты. Первый раз {одна|один}.
Hero (surprised): And where was I? | И где я {была|был}?
Tomas (sad): With me. In the yard. Swearing an oath. | Со мной. На верфи. С фонарём в руке.
Tomas (sad): The oil ran out. You saw it before I did. I didn’t know that people could run like that. Eleven minutes. | Кончилось масло. Ты {увидела|увидел} раньше меня. Я не знал, что люди так бегают. Одиннадцать минут.
Hero (sad): Eleven. So that’s whose they are. | Одиннадцать. Так вот чьи они.
if log_page
  (Hero): In my pocket there’s a page that says the same, in better handwriting. | У меня в кармане лежит листок, там написано то же самое, только почерк лучше.
Tomas (sad): At the wake the whole town stood there with its lanterns and swore to remember him. Every house. | На поминках весь город стоял с фонарями и клялся его помнить. Каждый дом.
Tomas: Next morning the captain came out, shaved and rested, and asked why the flags were at half-mast. | А утром капитан вышел из дома, бритый, выспавшийся, и спросил, почему приспущены флаги.
: A candle spits. Nobody moves. | Трещит свечка. Никто не шевелится.
Tomas (sad): Nobody had the heart. Would you have? We hoisted the flags. And after that we had to go on. | Ни у кого не хватило духу. А у тебя бы хватило? Мы подняли флаги. Ну а дальше пришлось продолжать.
Hero (sad): For seven years a whole town has been lying to one man. Out of kindness. | Семь лет целый город врёт одному человеку. По доброте.
Hero (surprised): And where does a promise go that nobody keeps? I know that one. It’s my trade. | А куда девается обещание, которое никто не держит? Это я знаю. Это моя работа.
Hero (surprised): It doesn’t vanish. It ends up with whoever’s willing to look after it. That ship isn’t a thief. She’s a lost property office. | Оно не пропадает. Оно попадает к тому, кто согласен его хранить. Этот корабль не вор. Это бюро находок.

(nobody): From the Sandpiper’s bow hangs a lantern with a cracked glass. In the ash sits one spark. It’s been waiting for seven years. | На носу «Кулика» висит фонарь с треснувшим стеклом. В пепле одна искра. Она ждёт уже семь лет.
(Tomas, sad): Tomas nods. I close my hand. | Томас кивает. Я сжимаю кулак.
(nobody): Wind. A wet rope. I’m nineteen years old and much too tall, and I’m whistling so as not to be afraid. | Ветер. Мокрый канат. Мне девятнадцать, я длинный, как мачта, и свищу, чтобы не бояться.
: “I’ll be in before the soup’s cold, Dad. Leave the light on.” That’s what he swore over this flame, with one boot already on. | «Вернусь, пока суп не остыл, пап. Не гаси свет». Вот что он обещал над этим огнём, уже в одном сапоге.
: Then the lighthouse goes out. It’s black, and it’s so loud. | Потом гаснет маяк. Черно. И как же громко.
: “There’s no light,” he thinks. “There’s no light. There…” | «Света нет, — думает он. — Света нет. Вот…»
: The spark has burnt out. In the middle of the word. | Искра догорела. На полуслове.
Hero (sad): So that was the last thing he saw. My darkness. | Так вот что он видел последним. Мою темноту.
? Tomas: Say something. | Скажи что-нибудь.
  * It’s my fault. | Это моя вина. [Tomas +1]
      Tomas (sad): Half of it. The other half’s mine, I’ve had it for seven years. You can’t just turn up here and take the lot. | Половина. Вторая моя, я с ней семь лет живу. Нельзя вот так приехать и забрать всё.
  * I’m going to tell the captain. | Я всё расскажу капитану.
      Tomas (sad): That’s what you said last time. | В прошлый раз ты {говорила|говорил} то же самое.
  * Light a candle. | Зажечь свечу.
      : One jar is empty and quite clean. I don’t ask whose place they’ve been keeping. | Одна банка пустая и совсем чистая. Я не спрашиваю, чьё место здесь берегли.
if with_irena
  Irena: The storm lasted for nine hours. Eleven minutes of it are yours. I’m only doing the sum. | Шторм длился девять часов. Твоих там одиннадцать минут. Я просто считаю.
  : She takes my arm, to steady me or herself. She doesn’t put down which. | Она берёт меня под руку. Чтобы поддержать меня или себя, в протокол не заносится.
else
  : He puts his jacket round my shoulders. It’s got a pencil in it, a biscuit, and seven years’ worth of sawdust. | Он накидывает мне на плечи свою куртку. В ней карандаш, сухарь и опилки за семь лет.

Hero (surprised): My feet are wet. That’s new. | У меня мокрые ноги. Это что-то новое.
music battle
(nobody): The sea has come back and shut the door behind it. | Море вернулось и закрыло за собой дверь.
checkpoint
(nobody): In the jars the candles are going out, one row after another. The smoke of every one of them leans the same way: inwards, into the dark. | В банках ряд за рядом гаснут свечи. И дым от каждой тянется в одну сторону: вглубь, в темноту.
? (Hero): The water’s at our knees. | Вода уже по колено.
  * Swim out through the entrance. | Выплыть через вход.
      Hero (surprised): I dive. I find the third stone. It’s a liar under water, too. | Ныряю. Нахожу третий камень. Под водой он тоже врёт.
      : Let’s say that didn’t happen. | Будем считать, что этого не было.
      back to checkpoint
  * Follow the smoke. | Идти за дымом.
      : Where smoke goes, there’s a draught. Where there’s a draught, there’s a hole. It’s just as wide as my shoulders and one good intention. | Куда тянется дым, там сквозняк. Где сквозняк, там дыра. Шириной она в мои плечи плюс одно доброе намерение.
  * Get into the Sandpiper. | Забраться в «Кулика».
      (Hero, surprised): She’s got a hole in her side that you could post a cat through. She floats all the same. | В борту у неё дыра — кошка пролезет. Но лодка всплывает.
      : She carries us up to a ledge, waits until we’ve all got out, and only then goes down again. He must have taught her manners. | Она поднимает нас к уступу, ждёт, пока все вылезут, и только потом садится на дно. Видно, хозяин научил её манерам.
      : Behind the ledge there’s a shaft. From above comes a smell of onions. | За уступом лаз. Сверху пахнет луком.
      set embers +1
      note sandpiper

scene cottage_night
music drama
: The shaft ends in a trapdoor, the trapdoor in a pantry, and the pantry in Grandmother with a ladle. | Лаз кончается люком, люк кладовкой, а кладовка бабушкой с половником.
Maud (angry): There is a door! | В доме есть дверь!
if with_irena
  : The others suddenly have something to do in the garden. It’s raining in the garden. | У остальных вдруг находятся дела в саду. В саду дождь.
else
  : Tomas suddenly has something to do in the garden. It’s raining in the garden. | У Томаса вдруг находятся дела в саду. В саду дождь.
(calm): I fetch my lantern and put it on the table between us. She looks at the pinched wick. Then at her right hand. | Я приношу свой фонарь и ставлю на стол между нами. Она смотрит на смятый фитиль. Потом на свою правую руку.
: Thumb and forefinger. Two small white scars. | Большой палец, указательный. Два маленьких белых шрама.
Maud: Oh. That. | А. Это.
Maud: There was a child. It hadn’t slept for three nights. In the morning it was going to Dorn Orsolt, to tell him: it was me. | Был ребёнок. Три ночи не спал. Утром собирался пойти к Дорну Орсольту и сказать: это я.
Maud: Leave the man be, I said. He’s sleeping at last. Never, said the child. There was shouting. There were doors. | Оставь человека в покое, говорю, он наконец-то спит. Ни за что, говорит ребёнок. Был крик. Были двери.
Hero (sad): So that’s what it was about. | Так вот из-за чего.
Maud: I waited till the house was quiet. Two fingers. You hardly feel it. | Я дождалась, пока дом затихнет. Два пальца. Почти не больно.
if slammed
  Maud (sad): In the morning it packed. I can still hear the lid of that suitcase. | Утром он собирал вещи. Крышку того чемодана я до сих пор слышу.
if cradle
  : “I’ll see to it that the child sleeps sound. Whatever it costs.” | «Ребёнок будет спать спокойно. Чего бы это ни стоило».
Hero (sad): She wanted to take away one night. But a flame doesn’t sort. It took Joren as well, and Tomas, and every reason I had to write home. | Она хотела забрать одну ночь. Но огонь не разбирает. Вместе с ней ушли Йорен, и Томас, и все причины писать домой.
? Maud: I’ve forgotten whose it was. But I’d like to know one thing. Did it sleep, afterwards? | Чей был ребёнок, я забыла. Но одно хотела бы знать. Спал он потом?
  * Like a stone. For seven years. | Как убитый. Семь лет.
      (sad): She breathes out. It sounds as if she’d been holding that breath since I left. | Она выдыхает. Похоже, этот вдох она держала с моего отъезда.
      Maud: Well. That’s something. | Ну. Хоть что-то.
      note forgave
  * It never once wrote home. | Он ни разу не написал домой.
      Maud: No. I don’t suppose it knew why it should. | Нет. Откуда ему было знать зачем.
      : She peppers the soup. Then she peppers it again. | Она перчит суп. Потом перчит его ещё раз.
  * You had no right. | Ты не имела права.
      Maud: No. | Не имела.
      : She says it at once, as if she’d had the answer ready for years and nobody to give it to. | Она говорит это сразу, будто ответ готов много лет, а отдать некому.
      note accused
if soup
  Hero (sad): Down in the town it’s gone six. There’s a second plate getting cold, and I’d said I would come. | В городе уже седьмой час. Там стынет вторая тарелка, а я {обещала|обещал} прийти.
: The soup boils over. Neither of us gets up. | Суп убегает. Никто из нас не встаёт.
? : Her hand’s still lying next to the lantern, palm up. | Её рука всё ещё лежит возле фонаря, ладонью вверх.
  * Put a spark in it. | Положить в неё искру. [1 embers]
      : I fold her fingers over it. Her face changes, like a room when somebody brings in the lamp. | Я сжимаю её пальцы в кулак. Лицо у неё меняется, как комната, в которую внесли свет.
      Maud (surprised): %pname%! You’ve got thin. | %pname%! Как ты {похудела|похудел}.
      Hero (happy): Grandma. | Бабушка.
      Maud (sad): I didn’t do it to be rid of you. You know that. Tell me that you know that. | Я не для того, чтобы от тебя избавиться. Ты же знаешь. Скажи, что знаешь.
      Hero (sad): I know that. | Знаю.
      (Maud): And then it’s burnt down. She looks at our two hands, and politely takes hers away. | И вот искра догорела. Бабушка смотрит на наши руки и вежливо убирает свою.
      remember knew_me
  * Just hold it. | Просто подержать.
      : It’s rough and warm, and it smells of onions. She lets me. | Она шершавая, тёплая и пахнет луком. Бабушка не против.
      Maud: You’re a peculiar sort of oil merchant. | Странный вы какой-то торговец маслом.
(Tomas, angry): There’s hammering outside. I open the window. In the pouring rain Tomas is standing on a ladder, mending the gutter. Very loudly. | Снаружи стук. Я открываю окно. Под проливным дождём на лестнице стоит Томас и чинит водосток. Очень громко.
Tomas (angry): I’ve carried her coal up for seven years. I’ve done her roof! | Я семь лет таскаю ей уголь. Я ей крышу перекрыл!
Tomas (angry): And she’d pinched you out. Two fingers! Like a candle after supper! | А она тебя загасила! Двумя пальцами! Как свечку после ужина!
Hero (surprised): So he can be angry. He does it thoroughly, like everything. Four nails, five nails. | Значит, он умеет сердиться. Основательно, как и всё, что делает. Четыре гвоздя, пять гвоздей.
Hero: Is the gutter broken? | А водосток сломан?
Tomas: No. | Нет.
: He climbs down. He looks at the gutter. Then he looks past me, into the warm kitchen, where she’s humming. | Он спускается. Смотрит на водосток. Потом мимо меня, на тёплую кухню, где она напевает.
Tomas: It’ll need doing again on Sunday. | В воскресенье надо будет ещё раз.
(Irena): Below the window stands Irena with an umbrella. She’s got a waistcoat over her arm, and it’s all on her cuffs by now: the boy, the storm, the flags. | Под окном стоит Ирена с зонтом. Через руку у неё жилет, а на манжетах уже всё: мальчишка, шторм, флаги.
Irena: At nine he’ll have the whole town put out its lamps. And he’s the only one who doesn’t know why. | В девять весь город по его команде погасит фонари. И он единственный не знает почему.
Tomas (sad): If we tell him, he’ll lose the boy a second time. With everybody watching. | Если сказать ему, он потеряет сына второй раз. У всех на глазах.
Irena: If we don’t, everybody will lose everybody. | Если не сказать, все потеряют всех.
Hero (surprised): They look at me, as though I had the casting vote. I’m in umbrellas. | Оба смотрят на меня, будто у меня решающий голос. Моя специальность — зонты.
? Irena: Well? Which is kinder? | Ну? Что добрее?
  * The truth. | Правда. [Irena +1]
      Tomas: Then say it gently. And stand close by, in case he falls. | Тогда скажи её тихо. И стой рядом: вдруг он упадёт.
  * Keeping quiet. | Молчание. [Tomas +1]
      if log_page
        Irena: Seven years ago the whole town thought so. And the razor was mine. | Семь лет назад так решил весь город. А бритва была моя.
      else
        Irena: Seven years ago the whole town thought so. And the razor, I suspect, was mine. | Семь лет назад так решил весь город. А бритва, подозреваю, была моя.
  * I don’t know. | Не знаю.
      Irena: Good. People who know frighten me. I used to be one. | И хорошо. Те, кто знает, меня пугают. Я сама была из таких.

Maud: It’s Lantern Night. They’re tuning the fiddles. Somebody from this house ought to go. | Сегодня Ночь фонарей. Скрипки уже настраивают. Из этого дома кто-нибудь должен пойти.
: From the wardrobe she takes something wrapped in paper. It smells of lavender and of a great deal of patience. | Она достаёт из шкафа что-то завёрнутое в бумагу. Пахнет лавандой и огромным терпением.
Maud: I sewed this for somebody’s twentieth birthday. They didn’t come. Every spring I’ve let it out a little, in case they’d grown. | Шила кому-то на двадцатилетие. Не приехали. Каждую весну немного расставляю: вдруг подросли.
(Irena): Irena’s waistcoat hangs over the chair. It’s got a label: “On loan.” | На стуле висит жилет Ирены. На нём ярлык: «Выдано под расписку».
wardrobe
  * current
      Maud: Very sensible. One doesn’t see the fish scales in the dark. | Разумно. В темноте чешую не видно.
  * outfit 4
      Maud: You look as if you were about to fine somebody. It suits you. | Вид такой, будто вы сейчас кого-то оштрафуете. Вам идёт.
  * outfit 2 [25 hearts as festival_clothes]
      (Maud, happy): It fits. Of course it fits. She walks round me once and pulls a thread from my shoulder that isn’t there. | Сидит как влитое. Ещё бы. Она обходит меня кругом и снимает с плеча нитку, которой там нет.
      Maud (happy): They’d have looked like that. | Вот так бы и выглядели.
      note festive

scene lantern_street
music romantic
: Lantern Night. The street’s hung with paper moons, and everybody has brought down the lamp from their own window. | Ночь фонарей. Над улицей бумажные луны, и каждый принёс фонарь из своего окна.
Irena: Seventy-three. And twenty-two of them are candles. Fourpence a pound, I know the colour. | Семьдесят три. Из них двадцать две свечки. Четыре медяка за фунт, я этот цвет знаю.
: It’s the custom to whisper last year’s promise into the glass again. The whole street’s muttering. | По обычаю прошлогоднее обещание шепчут в стекло заново. Вся улица бормочет.
(nobody): “…and to be patient with your mother,” I hear. “Within reason.” | «…И быть терпеливее с твоей мамой, — слышу я. — В пределах разумного».
: By the pump a lamp flares up, white as noon, and is gone. The man who’s holding it blinks into the empty glass. | У колонки один фонарь вспыхивает, белый как полдень, и гаснет. Хозяин моргает в пустое стекло.
Irena: He promised his wife a roof. It’s finished, so it burns up, and what he knew of it burns too. Tomorrow he’ll ask who built it. | Он обещал жене крышу. Сдержал, вот обещание и сгорело, а с ним и память о нём. Завтра спросит, кто её построил.
: Among them stand people with a cold lamp in their hands. They hold it like a letter in a foreign language. | А между ними стоят люди с холодными фонарями. Держат их, как письмо на чужом языке.
Hero (happy): What do you whisper? | А ты что шепчешь?
Tomas (happy): The same every year. I’m not an inventive person. | Каждый год одно и то же. Я человек без фантазии.
Hero (surprised): And you’d put it out at nine, if he says so? | И в девять погасишь, если он скажет?
(Tomas): He turns up the wick by half a hair. It’s an answer. | Он подкручивает фитиль на полволоса. Это ответ.
if courtship
  (Ebbe, happy): Ebbe and Sanna are dancing. He’s asked her whether she’s from these parts. She’s told him she’s thinking of staying. | Эббе танцует с Санной. Он спросил, здешняя ли она. Она ответила, что подумывает остаться.
else
  (Sanna): Ebbe’s ladling out mulled wine. Sanna stands on the customers’ side of the stall and tells him how. | Эббе разливает горячее вино. Санна стоит по ту сторону прилавка, где покупатели, и говорит ему как.
if bun
  (Pip, happy): The baker’s wife gives Pip a bun. Yesterday’s, she says, it would only be thrown away. It’s steaming. | Жена пекаря даёт Пип булочку. Вчерашняя, говорит, всё равно выбрасывать. От булочки идёт пар.
if festive
  Tomas (surprised): You look… | Ты прямо…
  : He searches for the word for so long that Irena looks at her watch. | Он так долго ищет слово, что Ирена смотрит на часы.
  Tomas (happy): Seaworthy. | Хоть сейчас на воду.
(Orsolt): The captain comes through the crowd. It parts for him, as it has for seven years, a little too kindly. | Через толпу идёт капитан. Перед ним расступаются, как все эти семь лет, чуть ласковее, чем нужно.
if lied
  Orsolt: I’ve been up to the lighthouse. Your grandmother was good enough to show me her tea cosy. | Я поднимался на маяк. Ваша бабушка любезно показала мне чайную грелку.
  Orsolt: I’d put a question mark after your name. I’ve now been able to rub it out. | У меня возле вашего имени стоял вопросительный знак. Теперь я его стёр.
else
  Orsolt: And your grandmother’s lamp? I did ask. | А фонарь вашей бабушки? Я ведь спрашивал.
  Hero (sad): Hers is out, Captain. The lighthouse isn’t. | Её фонарь погас, капитан. А маяк горит.
  (Orsolt): He closes the register without writing. I didn’t know he could. | Он закрывает книгу, ничего не записав. Оказывается, он и так умеет.
  set trust +1
if soup
  Orsolt: You didn’t come at six. The gulls were very pleased. | В шесть вы не пришли. Чайки остались довольны.
  : He’d laid a spoon for me. He doesn’t say so. There’s a spoon in his breast pocket. | Он положил для меня ложку. Он об этом не говорит. Ложка торчит у него из нагрудного кармана.
Orsolt: At nine it will be over, in any case. Enjoy the music. | Впрочем, в девять всё закончится. Приятного вечера.

? (Hero): The fiddles have finally agreed on something. There’s time for one dance. | Скрипки наконец о чём-то договорились. Времени на один танец.
  * Ask Tomas. | Пригласить Томаса. [Tomas +2]
      (Tomas, happy): He dances the way he builds: measures twice, and then there’s no wobble. | Он танцует, как строит: сперва дважды отмеряет, зато потом не шатается.
      Tomas (happy): You used to lead. | Раньше {вела|вёл} ты.
      Hero (happy): And now? | А теперь?
      Tomas (happy): You’re doing it now. | И сейчас тоже.
      Hero (happy): I’d like to say I remember this. I don’t. I’m finding out, which has its points. | Хотелось бы сказать, что я это помню. Не помню. Узнаю заново, и в этом тоже что-то есть.
      (Tomas, happy): When the music stops, neither of us is told. | Музыка кончается, но нам никто не сообщает.
  * Ask Irena. | Пригласить Ирену. [Irena +2]
      Irena: One, two, three. It isn’t nerves. It’s bookkeeping. | Раз, два, три. Это не нервы. Это бухгалтерия.
      : At the second turn she stops counting. At the third she holds her cuff under my nose. | На втором круге она перестаёт считать. На третьем подносит мне к глазам манжету.
      : There’s my name. And after it: “Stay near. Reason known.” | Там моё имя. И дальше: «Держаться рядом. Причина известна».
      Irena (happy): It’s in waterproof ink. I’m not a frivolous person. | Чернила несмываемые. Я человек серьёзный.
  * Take them both up to the den. | Увести обоих на чердак, в штаб. [20 hearts as both_to_the_den]
      place den
      (nobody): The ladder above the net loft is shorter than it used to be, and the ceiling’s come down to meet us. The four cups are still there. | Лестница на чердак стала короче, потолок ниже. Четыре чашки стоят на месте.
      (Tomas): Tomas blows out the dust, and Irena pours. Three full ones, and then the fourth. | Томас сдувает пыль, Ирена наливает. Три полных, и потом четвёртую.
      Tomas (happy): He once sold me this cup. It was mine. | Он мне однажды эту чашку продал. Мою же.
      (happy): He tells another, and then another. Irena writes on her cuff until she runs out of cuff. Then she writes on me. | Он рассказывает ещё одну историю, и ещё. Ирена пишет, пока не кончается манжета. Потом пишет на мне.
      Hero (sad): I don’t remember the boy at all. I miss him terribly. | Я совсем не помню этого мальчишку. И страшно по нему скучаю.
      (nobody): On the bottom of the fourth cup lies a spark, as though somebody had left it there for the next round. | На дне четвёртой чашки лежит искра, будто кто-то оставил её на следующий раз.
      card card_cups
      set embers +1
      set Tomas +2
      set Irena +2
      remember fourth_cup
      place lantern_street
  * Ask Pip. | Пригласить Пип. [trust +1]
      (Pip, happy): Pip dances like somebody carrying a wardrobe downstairs. Half the street is watching, and the other half is smiling. | Пип танцует так, будто несёт вниз по лестнице шкаф. Пол-улицы смотрит, пол-улицы улыбается.
      Pip (surprised): Nobody’s ever asked me. Not for free. | Меня ещё никто не приглашал. Чтобы бесплатно.

music drama
(Orsolt): Nine o’clock. Captain Orsolt stands on the steps of the harbour office with his watch in his hand. | Девять часов. Капитан Орсольт стоит на ступенях портовой конторы с часами в руке.
Orsolt: You’ve all been sleeping badly. As of tonight you’ll sleep well. I shall count from three. | Вы все плохо спите. С этой ночи будете спать хорошо. Я считаю от трёх.
: All along the street people lift the glass from their lanterns. Thumb and forefinger. Out of his pocket looks the blue mitten. | По всей улице люди снимают с фонарей стёкла. Большой палец, указательный. Из кармана капитана выглядывает синяя варежка.
? (Hero): Somebody ought to say something. It’s seven years overdue. | Кто-то должен что-нибудь сказать. Кто-то должен уже семь лет.
  * “You had a son.” | «У вас был сын».
      Orsolt: I have no family. Ask anybody. | У меня нет семьи. Спросите кого угодно.
      (Orsolt, surprised): And he looks round, at anybody. Four hundred people look at their shoes. | И он оглядывается на кого угодно. Четыреста человек смотрят на свои ботинки.
      : It’s the first time he sees them do it. | Впервые он это замечает.
      remember told_orsolt
  * “Whose mitten is that?” | «Чья это варежка?»
      Orsolt: It’s for the glass. | Она для трубы.
      Hero: It’s got a thumb. | У неё есть большой палец.
      (Orsolt): He takes it out. He looks at it as you look at a word you’ve written too often, until it stops being one. | Он достаёт её. И смотрит, как на слово, которое писал столько раз, что оно перестало быть словом.
      remember asked_mitten
  * “Keep them lit! Trust me!” | «Не гасите! Поверьте мне!» [needs 7 trust]
      (Sanna): For a moment nobody moves. Then Sanna closes her coat over her neighbour’s lantern. Then the fishermen do it, one by one. | Секунду никто не шевелится. Потом Санна закрывает полой пальто соседский фонарь. За ней рыбаки, один за другим.
      Hero (sad): They aren’t many. They’re looking at me, and I hope I know what I’m doing. | Их немного. Они смотрят на меня, и я очень надеюсь, что знаю, что делаю.
      remember shielded
  * Say nothing. | Промолчать.
      (nobody): So now there are four hundred and one of us. | Теперь нас таких четыреста один.
Orsolt: Three. | Три.
music fear
(nobody): Up the street from the harbour comes the mist, at walking pace. Behind the roofs stand two masts. | От гавани по улице поднимается туман. Шагом. За крышами стоят две мачты.
Stranger: Is he in? | Он вернулся?
: It’s asking all of us. It has the sort of voice that ought to be saying: “Name. Purpose.” | Оно спрашивает всех нас. Таким голосом полагается говорить: «Имя. Цель приезда».
Orsolt (surprised): Who’s that? What does it want? Two. | Кто это? Что ему нужно? Два.
: The flames understand it sooner than we do. One second more, and there’ll be fingers. | Огни понимают это раньше нас. Ещё секунда, и будут пальцы.
(nobody): They don’t wait. They get up from their wicks like birds from a wire, one, ten, all of them, and fly over the roofs to the ship. | Они не ждут. Они снимаются с фитилей, как птицы с провода, один, десять, все, и летят над крышами к кораблю.
: She isn’t stealing them. She’s taking them in, like washing before the rain. | Он их не крадёт. Он снимает их, как бельё перед дождём.
if shielded
  : Under a few coats it stays light. I count: five. | Под несколькими пальто остаётся светло. Считаю: пять.
(Tomas, angry): Tomas has got both arms round his lantern. The flame’s pounding on the glass from inside. | Томас обхватил свой фонарь обеими руками. Огонь бьётся в стекло изнутри.
Tomas (angry): %pname%, I can’t hold it. Tell me something. Something that’ll stick. | %pname%, не удержу. Скажи мне что-нибудь. Что-нибудь, что застрянет.
? [timed] Tomas: Quick! | Скорее!
  * Your boat’s got a crew! | У твоей лодки есть команда!
      note said_crew
  * Wait for me. Once more. | Подожди меня. Ещё один раз.
      note said_wait
  * It was me who broke your tooth! | Зуб тебе {выбила|выбил} я!
      note said_tooth
(Tomas): He nods. His lips move; he’s learning it by heart. Then the glass is dark. | Он кивает. Шевелит губами, учит наизусть. Потом стекло темнеет.
music off
place street_dark
: What’s left is candles. Twenty-two, at fourpence a pound. By their light people begin to apologise to one another. | Остались только свечки. Двадцать две, по четыре медяка за фунт. При их свете люди начинают друг перед другом извиняться.
(Tomas): Tomas blinks. He looks at the thing in his arms, and then at me. There’s nothing left in his face that hurts. | Томас моргает. Смотрит на фонарь у себя в руках, потом на меня. В его лице больше ничего не болит.
Tomas: Excuse me. | Простите.
: He steps round me and goes home. | Он обходит меня и идёт домой.
