title: The Honeymoon Couple | Молодожёны
next: Next: behind the roses there’s a door, and behind the door somebody who’s been nobody for twenty-six years. | Дальше: за розочками дверь. А за дверью тот, кто уже двадцать шесть лет никто.

scene kitchen
music drama
wear Matthis 2
wear Aurelia 1
(Cook, surprised): The bell’s still humming. I’ve got exactly as long as it takes a bell to stop. | Колокольчик ещё гудит. У меня ровно столько времени, сколько гудят колокольчики.
? Cook: Who’s %pname%? | Кто такая %pname%?
  * I am. I’m from the Guide. | Это я. Я из «Путеводителя».
      Cook (surprised): But Mr Flaum… | А господин Флаум…
      Hero: Sells pillows. | Торгует подушками.
      (Cook, sad): He sits down on the flour sack. | Он садится на мешок с мукой.
      Cook (sad): I gave him the good sherry. | Я отдал ему хороший херес.
      set Matthis +1
      remember truth
  * A friend of mine. She lent me the coat. | Подруга. Она одолжила мне пальто.
      Cook (sad): She must be cold. | Ей, наверное, холодно.
      : He means it. I’ve lied for a living for ten years. It never felt like this. | И ведь правда беспокоится. Я вру по работе десять лет. Так паршиво мне не было ни разу.
      remember lied
  * Eat the note. | Съесть записку.
      : It’s good paper. It takes me a while. He watches me as if I’d ordered off the menu. | Бумага плотная, жевать приходится долго. Он смотрит на меня как на гостя, заказавшего блюдо не из меню.
      Cook (surprised): Salt? | Посолить?
      note ate
(Aurelia): The door flies open. The Countess has lost her furs and found an apron. | Распахивается дверь. Графиня где-то потеряла меха и нашла передник.
Aurelia (angry): Matthis, the dumplings are… Oh. | Маттис, кнедлики сейчас… Ой.
(Hero, happy): So that’s his name. I’d been wondering which of them to ask. | Вот, значит, как его зовут. А я всё думала, у кого из них спросить.
Cook (happy): Grandmother does the Countess on weekdays. On Sundays she does a colonel. | По будням бабушка у нас графиня. По воскресеньям полковник.
Aurelia (sad): The staff left with the second pillow. Somebody had to be the staff. And somebody had to be the guests. | Персонал ушёл вместе со второй подушкой. Кому-то надо было стать персоналом. И кому-то гостями.
Hero: I know. | Я знаю.
Cook (surprised): Since when? | С каких пор?
Hero (happy): Two degrees. | Два градуса.
if told_tie
  (Cook, surprised): He feels for his bow tie. “So it wasn’t the draught,” he says. | Он трогает бабочку. «Значит, это был не сквозняк», — говорит он.
else
  (Cook, surprised): He feels for his bow tie. Seven years, five uniforms, and nobody’s ever told him. | Он трогает бабочку. Семь лет, пять униформ, и ни один человек ему не сказал.
if truth
  Aurelia (happy): So you’re the one who’s come for the last pillow. Have you eaten? | Так это вы за последней подушкой. Вы ели?
  : I’ve been shouted at by hoteliers in nine languages. This one fights dirty. | Хозяева отелей кричали на меня на девяти языках. Эта дерётся нечестно.
else if lied
  Aurelia: He’s got eyes like a hungry dog, and you tell him stories about a friend. Sit down. Eat. | У мальчика глаза как у голодной собаки, а вы ему про подругу. Садитесь. Ешьте.
  Hero (sad): I’m from the Guide. | Я из «Путеводителя».
  Aurelia (happy): I know, dear. You’re the only one who wiped her feet. | Знаю, милая. Вы одна вытерли ноги.
else
  Aurelia: You’ve got ink on your tooth, dear. From the Guide, I take it? | У вас чернила на зубе, дорогая. Вы ведь из «Путеводителя»?
  Hero (surprised): How did you know? | Как вы догадались?
  Aurelia: The salesmen never eat the evidence. | Коммивояжёры улик не едят.
Hero (surprised): Who’s in Number Nine? | Кто живёт в девятом номере?
if asked
  Aurelia: You asked that at dinner. It cost me a good spoon. | Вы спрашивали об этом за ужином. Мне это стоило хорошей ложки.
(Cook): They look at each other the way people look at the last biscuit. | Они переглядываются, как двое над последним печеньем.
Aurelia: Nobody. He’s been nobody for twenty-six years. He’s very good at it. | Никто. Он уже двадцать шесть лет никто. У него отлично получается.
Cook (happy): He taught me to read. And to fold swans. Every evening he orders two cups, and he only ever uses one. | Он научил меня читать. И складывать лебедей. Каждый вечер просит две чашки, а пьёт из одной.
Cook (sad): If we close, I’ll find another hotel. He won’t leave. He’s waiting for something, and he won’t say what. | Если мы закроемся, я найду другой отель. А он не уедет. Он чего-то ждёт и не говорит чего.
Hero: Then I’ll go down and ask him. | Тогда я спущусь и спрошу.
Aurelia (surprised): Through the coal cellar? In those shoes? Guests use the front door. | Через угольный подвал? В этих туфлях? Гостям положено через парадную дверь.
Cook (sad): It’s behind the wallpaper. It’s been frozen shut since the Aunt came down on the garden wing. | Она за обоями. И примёрзла в ту зиму, когда Тётка сошла на садовое крыло.
Hero: How long does a door take to thaw? | Сколько оттаивает дверь?
Aurelia: If you hurry it, it tells the mountain. Three nights. With hot-water bottles. | Если её торопить, она нажалуется горе. Три ночи. С грелками.
(Cook, surprised): The tray comes up once more. There’s a second swan on it. | Поднос приезжает ещё раз. На нём второй лебедь.
: “Please don’t go to any trouble. I’ve waited for twenty-six years. I can manage until Thursday.” | «Ради меня не беспокойтесь. Я жду двадцать шесть лет. До четверга дотерплю».

scene corridor_thaw
music romantic
wear Matthis 5
: And that’s how I come to be sitting on a hotel carpet at midnight, opposite a wall, with nine hot-water bottles and a man. | Вот так и вышло, что в полночь я сижу на ковре напротив стены. Со мной девять грелок и мужчина.
: We’ve hung them over the roses, on string. The wall looks like an old lady who’s being spoilt at last. | Мы развесили их поверх розочек, на верёвочках. У стены вид старушки, которую наконец-то балуют.
(Matthis): Matthis is wearing no uniform at all. I mean that he’s wearing a jumper. With reindeer. And the bow tie: he’s forgotten it’s there. | Маттис впервые за вечер ни во что не переодет. То есть на нём свитер. С оленями. И бабочка: про неё он забыл.
if reindeer
  : So there are two of them. He knitted both. Mine squints to the left, his to the right. Between us they can see everything. | Значит, их два. Вязал он сам. Мой олень косит влево, его вправо. Вдвоём они видят всё.
if widow
  Matthis: So there’s no late Mr Lind. | Значит, покойного господина Линда не было.
  Hero (sad): He didn’t suffer. | Он не мучился.
else if birds
  Matthis: And the birds? | А как же птицы?
  Hero (happy): One so far. It was in the soup. | Пока одна. В супе.
else
  Matthis: Lobelia. | Лобелия.
  Hero (surprised): I beg your pardon? | Простите?
  Matthis (happy): It rhymes with “Aurelia”. It’s a flower. I’ve been looking since four o’clock. | Рифма к «Аурелии». Это цветок. Я с четырёх часов искал.
(Matthis): One of the bottles has gone cold. He fills it again, and tries it on his wrist, as you would for a baby. | Одна грелка остыла. Он наливает её заново и пробует на запястье, как для младенца.
? Matthis: What’s it like, inspecting? | А каково это — проверять?
  * You notice everything, and nobody notices you. | Замечаешь всё, а тебя никто. [Matthis +1]
      Matthis (happy): You put our desk bell straight. With one finger. You looked round first. | Вы поправили звонок на стойке. Одним пальцем. И сначала оглянулись.
      : I did. Four hundred and twelve hotels, and it’s the first time that anybody’s inspected back. | Было дело. Четыреста двенадцать отелей, и впервые проверили меня.
  * You sleep badly in excellent beds. | Плохо спишь на отличных кроватях.
      Matthis (happy): I can get you a bad one. | Могу достать плохую.
      : He fetches a camp bed from the attic that’s bitten three people. I lie down on it to be polite. I wake up at nine, with a blanket over me. | Он приносит с чердака раскладушку, которая покусала троих. Я ложусь из вежливости. И просыпаюсь в девять, под пледом.
      note campbed
  * It’s like reading the last page first. | Как читать с последней страницы.
      Matthis (surprised): And how do we come out? | И чем мы кончаемся?
      Hero (surprised): I’ve mislaid my pencil. | Я куда-то задевала карандаш.
      (Matthis): It’s behind my ear. He looks at it, and says nothing. | Он у меня за ухом. Маттис смотрит на него и молчит.

scene dining_snow
music adventure
wear Matthis 0
wear Aurelia 0
wear Hero 0
(Flaum, happy): Tuesday. The windows are white right up to the top. Mr Flaum comes down to breakfast beaming. | Вторник. Окна белые до самого верха. Господин Флаум спускается к завтраку сияя.
Flaum (happy): What a lively house! I heard eleven people on the stairs this morning! | Какой оживлённый дом! Утром я насчитал на лестнице одиннадцать человек!
(Waiter): I look at the head waiter. He’s rather out of breath. | Смотрю на метрдотеля. Он слегка запыхался.
Flaum: I generally stay in such quiet places. It’s the profession. You can only judge a pillow if there’s nobody on the other one. | Я-то обычно живу в очень тихих местах. Профессия такая. Подушку можно оценить, только если на соседней никого.
: He says this to his egg. | Говорит он это своему яйцу.
Hero: You needn’t go on with it. He isn’t from the Guide. | Вам больше незачем бегать. Он не из «Путеводителя».
Waiter: I know, madam. But ’e counted eleven. | Я знаю, мадам. Но он насчьитал одиннадцать.
(Waiter): So that’s the sort of people they are. I look for the question where one could put it down. There isn’t one. | Вот, значит, какие они люди. Ищу в анкете, куда бы это записать. Некуда.
Countess (happy): Tomorrow’s Wednesday. On Wednesdays we have a honeymoon couple. I used to do them both. It’s murder on the knees. | Завтра среда. По средам у нас молодожёны. Раньше я играла обоих. Колени этого не прощают.
(calm): She looks at me. She looks at the waiter. She butters her toast with great concentration. | Она смотрит на меня. Потом на официанта. Потом очень сосредоточенно мажет тост.
? Countess: You wouldn’t know of anybody? | У вас никого нет на примете?
  * I’m an inspector. I close hotels for less. | Я инспектор. Я закрывала отели и за меньшее.
      Countess (happy): Quite. So you’d know how it ought to look. | Вот именно. Значит, вы знаете, как это должно выглядеть.
  * I bet your colonel takes the same sugar as your Countess. | Держу пари, сахара у полковника и графини поровну.
      Countess (surprised): Three lumps. Good heavens. And nobody said a word! | Три куска. Боже мой. И ведь никто не сказал!
      Hero (happy): And all eleven on the stairs have got one left shoe. It squeaks. | И у всех одиннадцати на лестнице один и тот же левый ботинок. Он скрипит.
      (Countess, happy): By lunch I’ve corrected a retired lion tamer and a pair of twins. Somebody’s been humming. It can’t have been me. | До обеда я исправила отставного укротителя и близнецов. Кто-то при этом напевал. Точно не я.
      note expert
  * Who’s the husband? | А кто муж? [Matthis +1]
      (Waiter, surprised): The Countess points with her butter knife. The waiter has just discovered something very interesting on the ceiling. | Графиня указывает ножом для масла. Официант как раз обнаружил на потолке что-то очень интересное.

# Older saves know their place in this scene by the name "lobby".
scene lobby
place lobby_snow
music romantic
wear Matthis 6
(Matthis): On Wednesday afternoon he shows me the other register. It’s kept under the first. | В среду днём он показывает мне вторую книгу гостей. Она лежит под первой.
Matthis (surprised): You can’t just invent people and leave them standing about. They want somewhere to sleep. | Нельзя же выдумать человека и бросить посреди вестибюля. Ему надо где-то спать.
(calm): Seven years of guests who don’t exist. “Room Four: widow. Writes to her canary.” | Гости за семь лет, и ни одного из них нет на свете. «Четвёртый номер: вдова. Пишет письма канарейке».
: “Room Two: twins. Haven’t spoken since the business with the boat.” | «Второй: близнецы. Не разговаривают после той истории с лодкой».
: He’s given them all birthdays. | У каждого есть день рождения.
Matthis (sad): They get a cake. Grandmother and I eat it. It would be sad otherwise. | Они получают торт. Мы с бабушкой его съедаем. А то было бы грустно.
? : He’s holding the book as if there were a page he’d rather I didn’t see. | Он держит книгу так, будто одну страницу мне видеть не стоит.
  * Turn to the honeymoon couple. | Открыть на молодожёнах. [12 hearts as honeymoon_couple]
      : “Room Seven: a couple, just married. They laugh at breakfast.” Below that there’s a line that’s been rubbed out so often that the paper’s gone thin. | «Седьмой номер: молодожёны. За завтраком смеются». Дальше строчка, которую стирали столько раз, что бумага стала тонкой.
      : I hold it up to the lamp. “What about?” | Подношу страницу к лампе. «Над чем?»
      Matthis (sad): I’ve never been able to think of it. I got as far as the jam. | Так и не придумал. Дошёл до варенья.
      Hero: It isn’t the jam. | Это не варенье.
      Matthis (surprised): No? | Нет?
      Hero (sad): I don’t know either. But it isn’t the jam. | Я тоже не знаю. Но это не варенье.
      (Matthis): He takes my pencil from behind my ear and writes it down. “Not the jam.” His hand smells of vanilla. Then he puts the pencil back. | Он берёт у меня из-за уха карандаш и записывает: «Не варенье». Рука у него пахнет ванилью. Потом он возвращает карандаш на место.
      card register
      set Matthis +2
      note not_jam
  * Ask which of them he likes best. | Спросить, кто его любимый гость.
      Matthis (happy): The lady in Eight. | Дама из восьмого.
      Hero (surprised): What does it say about her? | И что там про неё написано?
      Matthis (happy): Nothing yet. She’s real. | Пока ничего. Она настоящая.
  * Let him keep his page. | Пусть оставит страницу себе. [Matthis +1]
      (happy): I shut the book for him, without having looked underneath. The Guide must never hear of it. | Закрываю книгу сама, даже не подсмотрев. Только бы в «Путеводителе» не узнали.
Matthis: The couple comes in evening dress, by the way. | Молодожёны, кстати, приходят в вечернем.
if dress
  place room_eight_snow
  (nobody): The dress has been hanging in my wardrobe since Monday. It doesn’t look surprised. | Платье висит у меня в шкафу с понедельника. Вид у него совершенно не удивлённый.
  wear Hero 2
  place lobby_snow
  Matthis (surprised): You… Room Seven… I’ve got the key somewhere. | Вы… Седьмой номер… Ключ где-то был.
  : It’s in his hand. | Ключ у него в руке.
else
  place room_eight_snow
  (nobody): In my wardrobe there’s still the jumper with the squinting reindeer. And the dress, the colour of a lamp in a window. | У меня в шкафу всё ещё висят свитер с косым оленем и платье цвета лампы в окне.
  wardrobe
    * current
        place lobby_snow
        Matthis (happy): Eloped, then. In a hurry. | Значит, сбежали. Второпях.
    * outfit 1
        place lobby_snow
        Matthis (happy): A love match. | Брак по любви.
    * outfit 2 [20 hearts as lobby_clothes]
        place lobby_snow
        Matthis (surprised): You… Room Seven… I’ve got the key somewhere. | Вы… Седьмой номер… Ключ где-то был.
        : It’s in his hand. | Ключ у него в руке.
        note dress

scene dining_snow_evening
(Matthis): Seven o’clock. We come in arm in arm. He’s walking as if I were a tray with sixty glasses. | Семь часов. Мы входим под руку. Он ступает так, будто я поднос с шестьюдесятью бокалами.
Flaum (happy): Newlyweds! Oh, how splendid! And how did you two meet? | Молодожёны! Какая прелесть! И как же вы познакомились?
(Matthis, surprised): We’ve rehearsed the walk. We’ve rehearsed the napkins. We haven’t rehearsed that. | Мы репетировали походку. Репетировали салфетки. Этого мы не репетировали.
? Flaum: The lady first! | Сначала дама!
  * He carried my bag. | Он нёс мою сумку.
      Matthis (happy): It was full of snow. | Она была полна снега.
      Hero (happy): He never said a word about it. | И ни слова об этом не сказал.
  * I knocked on a wall, and he turned up. | Я постучала в стену, а пришёл он.
      Matthis: The wall had said “just a moment”. | Стена сказала: «Одну минуту».
      Hero (happy): It’s been the longest moment of my life. | Это самая длинная минута в моей жизни.
  * His bow tie was crooked. | У него криво сидела бабочка.
      if told_tie
        Matthis (happy): She told me within five minutes. I blamed the draught. | Она сказала мне об этом через пять минут. Я свалил на сквозняк.
        Hero (happy): It was a very small draught. | Сквозняк был совсем маленький.
      else
        Matthis (surprised): For seven years. Nobody’d ever told me. | Семь лет. И никто мне не говорил.
        Hero (sad): I didn’t, either. Not for hours. | Я тоже не сразу. Несколько часов молчала.
(Hero, surprised): The strange thing is that none of it’s a lie. | Странно: в этом нет ни слова неправды.
Flaum: And when did you know? | А когда вы поняли?
(Hero): I’ve got forty-one questions in my bag. This isn’t one of them. | У меня в сумке сорок один вопрос. Этого среди них нет.
Matthis: When she signed the register. She thought for such a long time about her occupation. | Когда она расписывалась в книге гостей. Она так долго думала над родом занятий.
Matthis (happy): And I thought, whoever that is, I’d like to read her to the end. | И я подумал: кто бы это ни был, хочу дочитать до конца.
: He says it to Mr Flaum. It isn’t meant for Mr Flaum. | Говорит он это господину Флауму. Предназначено оно не господину Флауму.
: From the kitchen, out of the shaft with the rope, comes a waltz. Somebody down there has good ears. And manners. | Из кухни, из шахты с верёвкой, доносится вальс. Внизу у кого-то хороший слух. И хорошие манеры.
? : Sixty places, and room for one dance. | Шестьдесят приборов и место для одного танца.
  * Dance with him. | Танцевать с ним. [15 hearts as dance]
      (Matthis, happy): The head waiter leads. At the first turn it’s the porter. At the second somebody steps on my foot, and that’s the chef. | Ведёт метрдотель. На первом круге это уже носильщик. На втором кто-то наступает мне на ногу, и это повар.
      Hero (surprised): Which of you is it now? | А сейчас это кто из вас?
      Matthis (surprised): I don’t know. I haven’t met this one. | Не знаю. С этим я ещё не знаком.
      (Matthis, happy): We go on turning, to get acquainted. The waltz ends. The old man below begins it again from the front, without a word. | Мы кружимся дальше, чтобы познакомиться. Вальс кончается. Старик внизу молча ставит его с начала.
      card waltz
      set Matthis +2
      note danced
  * Send Mr Flaum and the Countess. | Отправить танцевать Флаума и графиню. [Matthis +1]
      (Flaum, happy): Mr Flaum dances like a feather. He’s got his eyes shut. | Господин Флаум танцует, как пёрышко. Глаза у него закрыты.
      Flaum (happy): Goose. | Гусь.
      : I don’t think that it’s about pillows. | Кажется, это уже не про подушки.
      note flaum_danced
      (Matthis): Matthis and I stand by the wall and hold everybody’s glasses. Our elbows touch. It’s a professional elbow, I tell myself. | Мы с Маттисом стоим у стены и держим все бокалы. Наши локти соприкасаются. Это рабочий локоть, говорю я себе.
  * Ask for the bill. | Попросить счёт.
      Matthis (sad): We’re on our honeymoon. | У нас медовый месяц.
      Hero (happy): That’s what I mean. I’d like to know what it costs. | Вот именно. Хочу знать, во что он обойдётся.
      (Matthis): He thinks about it all through the pudding. | Над этим он думает весь десерт.
music fear
place dining_dark
: And then the Aunt coughs. The candles go out. Something very heavy walks over the roof, in slippers. | И тут Тётка кашляет. Гаснут свечи. Что-то очень тяжёлое идёт по крыше, в тапочках.
? [timed] : The great double doors are swinging shut. You don’t slam doors up here! | Большие двустворчатые двери сейчас захлопнутся. А дверьми здесь не хлопают!
  * Put my foot in it! | Подставить ногу!
      (Matthis, surprised): It’s a good shoe. It used to be. Matthis carries me back to our table. | Хорошая была туфля. Маттис несёт меня к столику на руках.
      Matthis (surprised): It’s what one does. Over a threshold. | Так положено. Через порог.
      set Matthis +1
  * Mr Flaum, your pillow! | Господин Флаум, подушку!
      : It flies across the room like a goose that remembers. The doors close with a “pff”. | Она летит через весь зал, как гусь, который всё вспомнил. Двери говорят «пф-ф» и закрываются.
      Flaum (happy): I’ve said so for thirty years! | Тридцать лет твержу!
  * Catch them with both hands! | Поймать руками!
      (Matthis, surprised): I get one of them, Matthis gets the other. We stand there nose to nose, holding a hotel apart. Neither of us lets go first. | Одну ловлю я, другую Маттис. Стоим нос к носу и держим отель, чтобы не захлопнулся. Никто не хочет отпускать первым.
      set Matthis +1
music romantic
place dining_snow_evening
(Flaum): When the candles are lit again, Mr Flaum’s counting us. It doesn’t take him long. | Когда свечи снова горят, господин Флаум нас пересчитывает. Это недолго.
Flaum: I do know, by the way. It’s always the same feet on the stairs. Very fast ones. | Я ведь знаю. На лестнице всегда одни и те же ноги. Очень быстрые.
(Matthis, surprised): The waiter, the porter, the chef and the husband all go red at once. | Официант, носильщик, повар и муж краснеют одновременно.
Flaum (happy): I’ve been in a great many full hotels. But nobody’s ever been eleven people for me. | Полных гостиниц я видел немало. Но ради меня ещё никто не был одиннадцатью людьми.

scene corridor_thaw
wear Matthis 5
: Thursday, towards midnight. We’ve spent three nights in front of this wall, and it’s begun to drip. | Четверг, скоро полночь. Мы провели перед этой стеной три ночи, и с неё уже капает.
if dress
  (Hero): I’m in the dress again. You don’t pay a first call with coal on your knees. | Я опять в том платье. С первым визитом не приходят с углём на коленках.
(Matthis): I know now that he hums when he carries things. That he’s afraid of geese, and can’t tell Mr Flaum. That he’s never been further than the valley. | Теперь я знаю, что он напевает, когда что-нибудь несёт. Что он боится гусей и не может признаться господину Флауму. Что дальше долины он нигде не был.
if campbed
  : The camp bed’s still standing here. Nobody’s mentioned taking it back up. | Раскладушка всё ещё здесь. Отнести её на чердак никто не предлагает.
(Hero, surprised): I don’t know whether there’s dust on the picture rail. I haven’t looked for two days. | Есть ли пыль на карнизе, я не знаю. Я уже два дня не смотрела.
? Matthis: Once the road’s open, where do they send you next? | А когда дорогу откроют, куда вас пошлют?
  * To the seaside. They’ve got four pillows, and no soup. | К морю. Там четыре подушки и никакого супа.
      Matthis (surprised): Four. Well. That’s… I’m sure they’re very soft. | Четыре. Ну. Это… Наверное, очень мягкие.
      : He refills a bottle that’s full. | Он доливает полную грелку.
  * I haven’t thought about it. That’s new. | Не думала об этом. Такое со мной впервые. [Matthis +1]
      : He doesn’t say anything. He moves the hot-water bottle that’s between us to the other side. | Он молчит. Потом перекладывает грелку, которая лежала между нами, на другую сторону.
  * Home. Mother has labelled a drawer for me. | Домой. Мама подписала для меня ящик.
      Matthis (happy): What does it say? | И что там написано?
      Hero (happy): “Miscellaneous.” | «Разное».
if not_jam
  Hero (surprised): The couple in Seven! I know what they laugh about. | Молодожёны из седьмого! Я знаю, над чем они смеются.
  Matthis (surprised): Yes? | Да?
  Hero (happy): They don’t know, either. | Они тоже не знают.
(nobody): Somewhere in the wall there’s a crack, as when you step on the first ice. The roses heave a sigh and let themselves down by a finger’s breadth. | Где-то в стене раздаётся треск, как от первого шага по льду. Розочки вздыхают и опускаются на палец.
(Matthis, surprised): We both hold our breath. | Мы оба не дышим.
place corridor_light
: And then, along the floor, there’s a line of light. It’s thin and yellow, and exactly as wide as a door. | И вот вдоль пола появляется полоска света. Тонкая, жёлтая, шириной ровно в одну дверь.
