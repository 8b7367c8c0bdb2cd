title: No Such Number | Такого номера нет
next: Next: the road’s gone, Number Nine knows your name, and on Wednesdays the hotel needs a honeymoon couple. | Дальше: дороги нет, девятый номер знает твоё имя, а по средам отелю нужны молодожёны.

scene hotel_dusk
music adventure
wear Hero 3
(Hero): I’ve slept in four hundred and twelve hotels. None of them has ever asked me back. | Я ночевала в четырёхстах двенадцати отелях. Ни в один меня не позвали снова.
(Driver): The sledge is turning round while I’ve still got one foot in it. | Сани уже разворачиваются, а одна моя нога всё ещё в них.
? Driver: Just the one night? | На одну ночь?
  * One’s always been enough. | Мне всегда хватало одной.
      Driver: That’s what the last one said. He skis beautifully now. | Прошлый тоже так говорил. Теперь отлично ходит на лыжах.
  * Will you fetch me tomorrow? | Вы меня завтра заберёте?
      Driver (happy): Tomorrow! | Завтра!
      : He says it to the horse. It’s a good while before either of them can look at me again. | Это он говорит лошади. Успокаиваются оба не сразу.
  * What are the staff like? | Как там персонал?
      Driver: The porter’s a good man. So’s the cook. I’ve never managed to get the two of them at one table. | Носильщик хороший человек. И повар хороший. Только вот за один стол их никак не усадишь.
      note driver
: He looks up at the mountain, then down at my shoes. | Он смотрит на гору. Потом на мои туфли.
Driver: Happy Easter, miss. | Ну, с Пасхой вас.
Hero (surprised): It’s the ninth of January. | Сегодня девятое января.
(calm): I inspect hotels for the Guide, a small grey book. Others give stars. We give pillows: one is decent, two are good. | Я проверяю отели для «Путеводителя», маленькой серой книжки. Другие раздают звёзды, мы — подушки. Одна — прилично, две — хорошо.
: Three is when the guests wire home that the train’s been cancelled. | Три — это когда гости телеграфируют домой, что поезд отменили.
: The Hotel Aurelia used to have three. It’s got one left, and I’ve come to collect it. | У отеля «Аурелия» было три подушки. Осталась одна. Я приехала её забрать.
(nobody): They call the mountain the Aunt. She coughs before she does something. You don’t slam doors up here. | Гору зовут Тёткой. Прежде чем что-нибудь выкинуть, она кашляет. Дверьми здесь не хлопают.
: Forty windows, and a light in nine of them. Somebody’s saving coal and hopes I can’t count. | Сорок окон, горят девять. Кто-то экономит уголь и надеется, что я не умею считать.

scene lobby
music romantic
wear Matthis 6
: Carpet: older than me, and better kept. Desk bell: brass, not one fingerprint on it. I leave one. | Ковёр старше меня, но сохранился лучше. Звонок на стойке латунный, ни одного отпечатка. Оставляю один.
Clerk (happy): Good evening, madam! We’ve been expecting you. | Добрый вечер! А мы вас ждали.
Hero: I haven’t booked. | Я не бронировала.
Clerk: We expect everybody. It saves time. | Мы ждём всех. Так быстрее.
: Thirty or so. Nice hands, one of them inky. His bow tie is two degrees off level. | Лет тридцать. Хорошие руки, одна в чернилах. Бабочка отклонилась от горизонта на два градуса.
(Hero, sad): I notice these things. I’d pay good money to notice fewer. | Я такое замечаю. Дорого бы дала, чтобы замечать поменьше.
(Hero, calm): I sign the register with a name that isn’t mine. “E. Lind.” It’s how we do it at the Guide. | Расписываюсь в книге гостей чужим именем: «Э. Линд». У нас в «Путеводителе» так принято.
: My own is sewn into my coat. Mother labels everything. I’m thirty-one, and I could still be returned to her. | Моё пришито к пальто с изнанки. Мама подписывает все мои вещи. Мне тридцать один, а меня всё ещё можно вернуть маме.
? (Clerk): The next column is “Occupation”. | Следующая графа: «Род занятий».
  * Widow. | Вдова.
      Clerk (sad): Oh. I’m so sorry. Was it sudden? | Ох. Примите мои соболезнования. Это случилось внезапно?
      Hero (sad): Very. | Очень.
      note widow
  * Ornithologist. | Орнитолог.
      Clerk (surprised): In January? | В январе?
      Hero: There are fewer of them. It makes counting easier. | Их меньше. Проще считать.
      note birds
  * Poet. | Поэтесса.
      Clerk (happy): Really? What rhymes with “Aurelia”? | Правда? А что рифмуется с «Аурелией»?
      Hero: Nothing, before breakfast. | До завтрака — ничего.
      note poet
(nobody): Behind him hangs the key board. Twelve hooks, twelve brass numbers: one to eight, then ten to thirteen. | За ним доска с ключами. Двенадцать крючков, двенадцать латунных номеров: с первого по восьмой и с десятого по тринадцатый.
Hero (surprised): You’ve got a thirteen, but no nine. | Тринадцатый у вас есть. А девятого нет.
(Clerk, happy): The smile stays exactly where it was. It’s just that he’s no longer in it. | Улыбка остаётся на месте. Просто его самого в ней больше нет.
Clerk: There’s no Number Nine, madam. May I offer you Eight? It has a view of the weather. | Девятого номера нет. Могу предложить восьмой. Там вид на погоду.
(Hero): The Guide’s questionnaire has forty questions. The same forty for every hotel in the world. | В анкете «Путеводителя» сорок вопросов. Для всех отелей мира одни и те же.
: For the Aurelia there are forty-one. Miss Harrow, my editor, has added the last one by hand. | Для «Аурелии» их сорок один. Последний вписала от руки госпожа Харроу, мой редактор.
: “41. Number Nine: occupied?” | «41. Девятый номер: занят?»
(Harrow): Miss Harrow never adds anything. She crosses things out. It’s her whole character. | Госпожа Харроу никогда ничего не вписывает. Она вычёркивает. Это не работа, это характер.

Clerk (happy): The porter will see to your bag. One moment! | Вещи отнесёт носильщик. Минутку!
(nobody): He goes out by the door behind the desk. It’s still swinging when the porter comes in. | Он уходит в дверь за стойкой. Она ещё качается, когда оттуда выходит носильщик.
wear Matthis 1
Porter: Evening, miss. That the lot? | Вечер добрый. Это всё?
: Green jacket, round cap, a voice like a cellar door. Bow tie: two degrees. | Зелёная куртка, круглая шапочка, голос как у погребной двери. Бабочка: два градуса.
? : He’s studying the ceiling with immense dignity. | Он с огромным достоинством изучает потолок.
  * Have you two worked together long? | Давно вы работаете вместе? [Matthis +1]
      Porter: All our lives. We hardly ever meet. | Всю жизнь. Но почти не видимся.
  * Your colleague forgot to give me my key. | Ваш коллега забыл дать мне ключ.
      Porter (angry): Did he, now? He’ll be hearing from me. | Забыл, значит? Ну, он у меня попляшет.
      : He seems to mean it. | Похоже, он это всерьёз.
  * Your bow tie’s crooked. So was his. | У вас бабочка съехала набок. У него тоже.
      Porter (surprised): Draughty house, miss. | Сквозняки у нас.
      note told_tie
Porter: I’ll have the coat, too. It’s wet. There’s a drying room, down below. | Пальто тоже давайте, мокрое. Внизу есть сушилка.
wear Hero 0

(Flaum): By the stove a round gentleman is squeezing a cushion. He holds it to his ear. He writes something down. | У печки круглый господин мнёт подушку. Подносит её к уху. Что-то записывает.
(Porter): The porter drops his voice, and gets ten years younger. | Носильщик переходит на шёпот и молодеет лет на десять.
Porter (surprised): That’s him. The man from the Guide. They send one every January. | Это он. Из «Путеводителя». Они каждый январь кого-нибудь присылают.
? Porter: He mustn’t notice anything. You understand? | Он не должен ничего заметить. Понимаете?
  * What is there to notice? | А что тут замечать?
      Porter (happy): Exactly! Thank you, miss. | Вот именно! Спасибо вам.
  * How do you know it’s him? | А как вы поняли, что это он?
      Porter: He’s been through fourteen pillows since lunch. | Он с обеда ощупал четырнадцать подушек.
      (Hero): I’ve never squeezed a pillow in my life. I use a hairpin and a white glove. | В жизни не щупала подушек. Я работаю шпилькой и белой перчаткой.
  * And if he does? | А если заметит? [Matthis +1]
      Porter (sad): Then the last pillow goes. No pillow, no guests. No guests, no coal. | Тогда прощай последняя подушка. Нет подушки — нет гостей. Нет гостей — нет угля.
      (Flaum, happy): I look at the stove. It’s burning for Mr Flaum. | Я смотрю на печку. Она горит ради господина Флаума.
Flaum (happy): Goose! And what’s more, a happy goose! | Гусь! И притом счастливый гусь!
: Mr Flaum bows to me over the cushion. He’s been given the good chair, the good lamp and the last of the good sherry. | Господин Флаум кланяется мне поверх подушки. Ему достались хорошее кресло, хорошая лампа и остатки хорошего хереса.
(Hero, sad): I’ve been given Number Eight. I can’t fault it: that’s what incognito means. | Мне достался восьмой номер. Обижаться не на что: за этим и ездят инкогнито.

scene corridor
music drama
: First floor. Number Eight. Number Ten. Between them there’s a piece of wall exactly as wide as a door. | Второй этаж. Восьмой номер. Десятый. Между ними кусок стены шириной ровно в одну дверь.
: The wallpaper has roses on it. On that piece the roses are younger. | Обои в розочках. На этом куске розочки моложе.
: I knock. Walls generally say “brick”. This one says “just a moment”. | Стучу. Стены обычно отвечают: «кирпич». Эта отвечает: «одну минуту».
Porter (surprised): Looking for something, miss? | Вы что-то ищете?
if widow
  Hero (sad): My late husband used to knock on walls. | Мой покойный муж любил стучать по стенам.
  Porter (sad): Of course, miss. Take your time. | Конечно. Не торопитесь.
else if birds
  Hero: Woodpecker. | Дятел.
  Porter (surprised): In the wall? | В стене?
  Hero: They winter there. | Они там зимуют.
else
  Hero: I’m counting syllables. | Считаю слоги.
  Porter: I see. How many has it got? | Ясно. И сколько их в стене?

music fear
(nobody): And then the Aunt coughs. | И тут Тётка кашляет.
: It isn’t loud. It’s just everywhere at once. The floor takes half a step to the left and comes back. | Негромко. Просто сразу везде. Пол делает полшага влево и возвращается.
? [timed] (Porter, surprised): The big oil lamp’s sliding off its shelf, right above the porter! | Большая керосиновая лампа съезжает с полки, прямо на носильщика!
  * Catch the lamp! | Ловить лампу!
      (Hero, surprised): I’ve got it, against my chest, like a goalkeeper. The flame looks me over with interest. | Поймала. К груди, по-вратарски. Огонёк с интересом меня разглядывает.
      Porter (surprised): You’ve saved the hotel, miss. It’s mostly varnish. | Вы спасли отель. Он почти весь из лака.
  * Pull him out of the way! | Дёрнуть его к себе! [Matthis +1]
      (Porter, surprised): The lamp lands on its foot, just where he was standing, and burns on. His cap’s under my chin now. So is the rest of him. | Лампа приземляется там, где он только что стоял, и горит дальше. Его шапочка теперь у меня под подбородком. Сам носильщик тоже.
      : He smells of coal and vanilla. Odd, for a porter. | Пахнет он углём и ванилью. Странно для носильщика.
(nobody): Then it’s quiet. It’s the wrong kind of quiet. There’s a road missing from it. | Потом становится тихо. Но тишина какая-то не та. В ней не хватает дороги.
Porter (sad): That was the road. | Это была дорога.
Hero (surprised): And when will they have it open? | И когда её расчистят?
Porter: Last time? Easter. | В прошлый раз? К Пасхе.

scene room_eight
music romantic
: Number Eight. Bed: excellent. Water: hot. View: as described. | Восьмой номер. Кровать отличная. Вода горячая. Вид соответствует описанию.
(Hero, sad): My bag has travelled with its mouth open. Everything I own is full of snow, and guests here dress for dinner. | Моя сумка всю дорогу ехала с открытым ртом. В вещах снег, а к ужину здесь переодеваются.
(nobody): Two things are hanging in the wardrobe. The first is a jumper with reindeer on it. One of them squints. | В шкафу висят две вещи. Первая — свитер с оленями. Один олень косит.
: The second is a dress, the colour of a lamp in a window. There’s lavender in the hem. It’s fresh. | Вторая — платье цвета лампы в окне. В подоле лаванда. Свежая.
wardrobe
  * current
      (Hero): I shake the snow out of my cuffs. I’ve dined in worse, and in worse places. | Вытряхиваю снег из манжет. Я ужинала и в худшем виде, и в худших местах.
  * outfit 1
      (Hero, happy): The squinting reindeer and I take to each other at once. | С косым оленем мы сразу находим общий язык.
      note reindeer
  * outfit 2 [20 hearts as evening_clothes]
      (Hero, happy): It fits as if it had been expecting me too. Inside the waist somebody’s embroidered two letters: E. H. | Сидит так, будто тоже меня ждало. С изнанки, у пояса, вышиты две буквы: Э. Х.
      (Hero, surprised): I know an E. H. She owns nothing that isn’t grey. | Одну Э. Х. я знаю. У неё всё серое, включая кошку.
      note dress

scene dining
wear Matthis 0
(Hero, surprised): Seven o’clock. The tables are laid for sixty. There are three of us. | Семь часов. Столы накрыты на шестьдесят персон. Нас трое.
Waiter (happy): Your table, madam. We are a leetle crowded tonight. | Ваш стольик, мадам. Сегодня у нас немножко тьесно.
: A tailcoat, a napkin, and an accent that crosses two borders in one sentence. Two degrees. | Фрак, салфетка и акцент, который за одну фразу пересекает две границы. Два градуса.
if dress
  (Waiter, surprised): Then he looks up. The napkin slides off his arm, and the accent after it. | Потом он поднимает глаза. Салфетка падает на пол. Акцент тоже.
  Waiter (surprised): You’re… There’s… We have soup. | Вы… Сегодня… У нас суп.
  set Matthis +1
else if reindeer
  : He sees the reindeer and bites his lip. I find out later who knitted it. | Он видит оленей и закусывает губу. Потом я узнаю, кто их вязал.
(Countess): By the window sits a lady in furs. She’s wearing a tiara, and flour on one elbow. | У окна сидит дама в мехах. На голове диадема, на локте мука.
Countess (happy): One has lived here for ten years. The service is divine. The waiter dawdles. | Живу здесь десятый год. Обслуживание божественное. Официант копуша.
Waiter (angry): Your soup, Gran… | Ваш суп, ба…
: He looks at Mr Flaum. | Он косится на господина Флаума.
Waiter: …Grand Duchess. | …баронесса.
Countess (angry): Countess, dear. | Графиня, милый.
? Countess: And what brings you to us at this time of year? | А вас к нам что привело в такое время года?
  * The peace and quiet. | Тишина и покой.
      Countess: How sensible. We’ve got more of it than we can use. | Разумно. У нас их больше, чем мы в силах употребить.
  * A sledge. | Сани.
      Countess (happy): I like this one. | Эта мне нравится.
      (Waiter, surprised): She says it to the waiter. The waiter goes pink. | Это она говорит официанту. Официант розовеет.
      set Matthis +1
  * Number Nine. Is it free? | Девятый номер. Он свободен?
      (Waiter, surprised): A spoon falls. It’s a long way to the floor in this dining room. | Падает ложка. До пола в этом зале, оказывается, очень далеко.
      Countess (happy): There’s no such number, my dear. It’s a gap. Every good smile has one. | Такого номера нет, дорогая. Это щербинка. Они бывают у всех хороших улыбок.
      note asked
Flaum: A pillow, ladies, knows more about a man than his doctor does. | Подушка, сударыни, знает о человеке больше, чем его доктор.
Flaum (happy): I could see my way to leaving three here. Possibly four! | Я бы, пожалуй, оставил вам три. А то и четыре!
(Waiter, surprised): The waiter grips the back of a chair. Nobody in history has ever been given four. | Официант хватается за спинку стула. Четырёх за всю историю не получал никто.
(Flaum): Only I can see the price list in Mr Flaum’s breast pocket. | А прейскурант в нагрудном кармане господина Флаума вижу одна я.

music drama
(nobody): At nine minutes past seven a bell rings in the kitchen. Once, briefly, like somebody who hates to be a nuisance. | В девять минут восьмого на кухне звякает колокольчик. Один раз, коротко: так звонят, когда неловко беспокоить.
(Countess, surprised): The waiter’s gone. The Countess has started to talk very loudly. | Официанта уже нет. Графиня начинает говорить очень громко.
Countess (surprised): Pipes! It’s the pipes! | Трубы! Это трубы!
(Hero): I lay my fork across my napkin and go to have a look at the pipes. | Кладу вилку поперёк салфетки и иду смотреть на трубы.

scene kitchen_tray
wear Matthis 2
: On the wall there’s a row of little brass bells, one for each room. I count thirteen. | На стене ряд латунных колокольчиков, по одному на номер. Насчитываю тринадцать.
(Hero, surprised): Twelve keys. Thirteen bells. The ninth is still trembling. | Ключей двенадцать. Колокольчиков тринадцать. Девятый ещё дрожит.
Cook (angry): No guests in ze kitchen! | Гостьям на кухню нельзья!
: A chef’s hat. He’s had four seconds. I’m beginning to admire him. | Поварской колпак. У него было четыре секунды. Я начинаю им восхищаться.
if driver
  : The porter and the cook at one table. It could be done, I suppose, with a mirror. | Носильщик и повар за одним столом. В принципе можно. Перед зеркалом.
(calm): He’s standing in front of the dumbwaiter. On the tray behind his back: soup, a roll, two cups. | Спиной он загораживает кухонный подъёмник. Там поднос: суп, булочка и две чашки.
Hero (surprised): Who’s that for? | Это кому?
Cook: Upstairs. | Наверх.
: He pulls the rope. The tray goes down. | Он тянет за верёвку. Поднос уезжает вниз.
place kitchen
(Hero, surprised): We’re on the ground floor. Nobody lives underneath us but the Aunt. | Мы на первом этаже. Ниже живёт только Тётка.
? (Cook): The rope runs, slows down and stops. | Верёвка бежит, замедляется и замирает.
  * In most houses “upstairs” is the other way. | Обычно «наверх» — это в другую сторону.
      Cook: It’s a very old house. | Дом очень старый.
  * Pick up a tea towel and wait. | Взять полотенце и ждать. [Matthis +1]
      : He washes, I dry. He hands me every plate like a compliment. We both take care not to look at the rope. | Он моет, я вытираю. Каждую тарелку он передаёт, как комплимент. На верёвку мы оба старательно не смотрим.
  * Take hold of the rope. | Взяться за верёвку. [12 hearts as rope]
      (nobody): It hangs loose in my hand. Then, a long way down, somebody takes the other end. | Верёвка висит свободно. Потом где-то глубоко внизу кто-то берётся за другой конец.
      : Two little tugs. Terribly polite. It’s how you’d raise your hat. | Два лёгких рывка. Ужасно вежливых: так приподнимают шляпу.
      : And up the shaft, thin as smoke, comes a waltz. An old man’s humming along, half a bar behind. | И из шахты, тонкий, как дымок, поднимается вальс. Кто-то подпевает, старческим голосом, на полтакта позже.
      Cook: Pipes. | Трубы.
      Hero: They’re flat. | Фальшивят.
      (Cook, happy): He laughs. Not the clerk, not the porter, not the chef. I’d like to meet that one again. | Он смеётся. Не портье, не носильщик, не повар. С этим, четвёртым, я бы познакомилась поближе.
      set Matthis +1
      note tugged
: Ten minutes later the rope twitches. He hauls the tray up. | Через десять минут верёвка вздрагивает. Он поднимает поднос.
: The plate’s empty. So is one of the cups. The other hasn’t been touched. | Тарелка пустая. Одна чашка тоже. До второй не дотронулись.
: The napkin’s been folded into a swan. Under its wing there’s a note. | Салфетка сложена лебедем. Под крылом записка.
card swan
Cook (surprised): He never writes. | Он никогда не пишет.
: He’s forgotten the accent. He’s forgotten I’m there. He reads aloud. | Про акцент он забыл. Про меня тоже. Читает вслух.
music fear
Cook (surprised): “The lady in Eight knocks on walls very nicely. Her coat’s dry. Do ask her to come down.” | «Дама из восьмого чудесно стучит по стенам. Пальто её высохло. Попроси её спуститься».
Cook: “And don’t call her Lind. Her name is %pname%.” | «И не называй её Линд. Её зовут %pname%».
(Hero, surprised): For ten years I’ve made sure that nobody in any hotel knows that name. | Десять лет я слежу за тем, чтобы этого имени не знали ни в одном отеле.
(Cook): He lowers the note. He looks at me. All of him does, the clerk, the porter and the chef. | Он опускает записку. И смотрит на меня: портье, носильщик и повар, все сразу.
Cook (surprised): Who’s %pname%? | Кто такая %pname%?
: Behind him the ninth bell rings again. Twice. | За его спиной снова звонит девятый колокольчик. Дважды.
