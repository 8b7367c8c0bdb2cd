title: The One About the Letter | Анекдот про письмо

scene relay_room
music adventure
wear Hero 0
if ended_home
  : I’d been home for four months when Patience rang. From Saturn. She must have saved up for it. | Я прожила дома четыре месяца, и тут позвонила Отрада. С Сатурна. Наверное, копила.
  Patience (sad): The sorter’s coughing. It won’t tell me why. | Сортировщик кашляет. И не говорит почему.
  (Fenn, happy): So we’ve all come back. Four months in the hold, for a cough and a lemon cake. | И вот мы все снова здесь. Четыре месяца в трюме ради кашля и лимонного пирога.
else
  : A year later. It’s the thirteenth, nothing’s on fire, and I’ve been baking a lemon cake. | Год спустя. Тринадцатое, ничего не горит, и я испекла лимонный пирог.
  if ended_patience
    (Pym, happy): Mr Pym has finished painting the corridor. He’s begun again at the beginning. | Мистер Пим докрасил коридор. И начал с начала.
  else
    : Forty million letters a day still go through my hands. Since last year people read the backs as well. | Через мои руки всё так же идёт сорок миллионов писем в день. С прошлого года их читают и с оборота.
Patience (happy): Good evening. You’re one more than you think. | Добрый вечер. Вас на одного больше, чем вы думаете.
Hero: There are five of us, Patience. | Нас пятеро, Отрада.
Patience: Five, and one more. I’ve been counting since breakfast. | Пятеро и ещё один. Я пересчитываю с самого завтрака.
? Patience: Do you want to report it as a fault? | Будете жаловаться на неисправность?
  * “No. Last time you were right.” | «Нет. В прошлый раз ты была права».
      Patience (surprised): Was I? I’ll put that in the log. Under “Public holidays”. | Правда? Запишу в журнал. В раздел «Праздничные дни».
  * “It’s you. You’re the one more.” | «Это ты. Ты и есть ещё один».
      Patience (happy): I’ve counted myself already. Twice. It’s so pleasant. | Себя я уже посчитала. Два раза. Это так приятно.
  * Look under the table. | Заглянуть под стол.
      Pym (happy): There’s nobody down here! I’ve been told to look. I’ve been TOLD something! | Тут никого! Мне сказали посмотреть. Мне наконец-то что-то СКАЗАЛИ!
(nobody): At fourteen minutes past nine the sorter coughs, and an envelope gets stuck. | В четырнадцать минут десятого сортировщик кашляет: застрял конверт.
: It’s addressed to my mother. | Письмо адресовано моей маме.
music fear
Hero (surprised): No. Not again. | Нет. Только не это.
Dott (surprised): That isn’t one of mine, dear! I’ve given it up! | Это не моё, милая! Я бросила!
(nobody): It hasn’t come from anywhere. It had slipped behind the roller. The stamp’s twenty-two years old. | Оно ниоткуда не пришло. Оно завалилось за валик. Марке двадцать два года.
: “Sender: the Post, Relay Eleven.” | «Отправитель: Почта, Одиннадцатая станция».
Hero (surprised): But I’m the post. And I was six. | Но почта — это я. И мне было шесть лет.
Marchbanks (sad): There was one before you, child. A dear man. He went out, I believe. | До вас был другой, дитя моё. Чудесный человек. Кажется, он вышел.
Fenn (surprised): Out? Out where? | Вышел? Куда вышел?
(Marchbanks, sad): The Commander looks at the window. Outside there’s Saturn. | Командор смотрит в окно. За окном Сатурн.
Marchbanks (sad): It was such a beautiful letter. One didn’t like to ask. | Письмо было такое красивое. Неловко было спрашивать.
music drama
Hero (sad): My father was a postman. One evening he was late for supper. He still is. | Мой папа был почтальоном. Однажды он опоздал к ужину. И до сих пор опаздывает.
Hero (sad): Since then my mother’s never locked the front door. I always thought she was absent-minded. | С тех пор мама не запирает входную дверь. Я всегда думала, это рассеянность.
Dott: My dear, where do they go? The letters that are written to us? To the dead? | Милая, а куда они деваются? Письма, которые пишут нам? Мёртвым?
Hero: I stamp them in black and send them on to Relay Twelve. It’s the dead letter office. There’s nobody there. | Ставлю чёрный штемпель и отправляю дальше, на Двенадцатую. Там отдел мёртвых писем. Там никого нет.
(Fenn, surprised): I hear myself say it. So does Fenn. | И тут я слышу, что сказала. Фенн тоже слышит.
Patience (surprised): Twelve never talks to me. She only hums. She’s just said: “One.” | Двенадцатая со мной не разговаривает. Только гудит. А сейчас сказала: «Один».

music adventure
(nobody): The capsule with the dead letters leaves at midnight. It doesn’t take passengers. I fetch the stamps. | Капсула с мёртвыми письмами уходит в полночь. Пассажиров она не берёт. Я иду за марками.
? Dott: And how shall I send you, dear? | И как вас отправить, милая?
  * “Registered.” | «Заказным».
      Dott: Then somebody will have to sign for you. | Тогда за вас кому-то придётся расписаться.
      note registered
  * “Fragile.” | «Осторожно, хрупкое».
      Marchbanks (happy): I’ve always said so. | Я всегда это говорила.
      note fragile
  * “Printed matter.” | «Бандеролью».
      Fenn: That’s cheaper. But they fold you. | Так дешевле. Но складывают пополам.
  * “Express. With a window.” | «Экспрессом. У окна». [12 hearts as express]
      (Fenn, surprised): He’s lived beside Saturn for ten years. It turns out that he’s never seen it. There was always somebody standing in front of the window. | Он десять лет живёт у Сатурна. И, оказывается, ни разу его не видел. У окна всегда кто-нибудь стоял.
      Fenn (sad): It’s so big. And nobody’s written anything on it. | Какой большой. И никто ничего на нём не написал.
      (Fenn, happy): He breathes on the glass, and with one finger he writes to his sister: “Hello, Nell.” It’s backwards for her, but she’ll manage. | Он дышит на стекло и пишет пальцем сестре: «Привет, Нелл». Оттуда это задом наперёд, но она разберёт.
      set Fenn +1
      note express
(Fenn): It’s as tight as a letter box in there: me, Fenn, and the cake on his knees. | Внутри тесно, как в почтовом ящике: я, Фенн и пирог у него на коленях.
if Fenn >= 3
  Fenn (happy): For once we’re going through a door together. | Хоть раз проходим в дверь вместе.

scene dead_letters
music romantic
: Relay Twelve. From out here the sun’s no bigger than a stamp. | Двенадцатая. Солнце отсюда не больше марки.
: Letters up to the ceiling, and every one’s for somebody who doesn’t exist any more. Every one’s been opened, neatly, with a knife. | До потолка письма, и каждое тому, кого больше нет. Каждое вскрыто, аккуратно, ножом.
: By a lamp sits a man, and writes. He doesn’t look up. | У лампы сидит человек и пишет, не поднимая головы.
Clerk: Just put it down. I’ve got widows till Thursday. | Положите там. У меня до четверга вдовы.
Hero (surprised): You answer them? | Вы на них отвечаете?
Clerk: Somebody’s got to. They ask such good questions. | Кто-то же должен. Люди задают такие хорошие вопросы.
: “Where did you put the key to the shed?” He’s never seen that shed. He writes: “Try the other coat.” | «Куда ты дел ключ от сарая?» Сарая он в глаза не видел. Он пишет: «Посмотри в другом пальто».
Clerk (happy): It’s always in the other coat. | Он всегда в другом пальто.
(surprised): Then he looks up. He’s got my hair. I’ve always told people it was dyed. | И тут он поднимает голову. У него мои волосы. Я всем говорю, что крашу.
if registered
  : A slip’s dangling from me: “Received by”. He gets as far as my name. Then his pen stops writing. | На мне болтается квитанция: «Получил». Он доходит до моего имени. И ручка перестаёт писать.
else if fragile
  : “Fragile,” he reads on my label. Then he reads my name. He puts his pen down as if it were glass. | «Хрупкое», — читает он на ярлыке. Потом читает имя. И кладёт ручку так, будто она стеклянная.
else if express
  : We’re early. He hasn’t even combed his moustache. He reads my label and sits down, although he’s already sitting. | Мы раньше срока. Он даже усы не причесал. Он читает мой ярлык и садится, хотя уже сидит.
else
  : I’m rather creased. He smooths my collar and reads the label. Then he goes on holding the collar. | Я немного помялась. Он расправляет мне воротник и читает ярлык. А воротник так и держит.
Dad (surprised): %pname%. You’re taller than I write you. | %pname%. Ты выше, чем я тебя пишу.
Hero (surprised): Than you WHAT? | Чем ты меня ЧТО?
Dad (sad): Your mother sends you a letter every Sunday. They come here. | Мама каждое воскресенье шлёт тебе письмо. Они приходят сюда.
if ended_home
  Hero (sad): She did say that she’d written. I thought she was only being kind. | Она говорила, что писала. Я думала, это она по доброте.
else if ended_letters
  Hero (sad): I had one from her, last year. I thought she’d run out of things to say. | Одно от неё дошло, в прошлом году. Я думала, больше ей сказать нечего.
else
  Hero (sad): Forty million letters a day, and in five years not one of them was for me. | Сорок миллионов писем в день, и за пять лет мне — ни одного.
(Dad): He pulls a sack out from under the table. “The Post, Relay Eleven. Deceased.” | Он вытаскивает из-под стола мешок. «Почта, Одиннадцатая станция. Выбыл в связи со смертью».
Dad (sad): That’s me. They put “the Post” on the list of the dead, and nobody ever took it off. So all that’s sent to the post is sent to me. | Это я. В список мёртвых внесли «Почту», а вычеркнуть забыли. Так что всё, что пишут почте, пишут мне.
? (Hero): An envelope for every Sunday that I was away, in my mother’s hand. | По конверту на каждое воскресенье без меня, и на всех мамин почерк.
  * Read one of them. | Прочитать одно. [15 hearts as mothers_letter]
      : “Dear child, the kitchen tap’s dripping. I’m not having it mended. It’s nice when there’s somebody in the kitchen.” | «Дорогая, на кухне капает кран. Чинить не буду. Приятно, когда на кухне кто-то есть».
      : “Your father used to say, a letter’s just a person who’s afraid of the stairs. Wear a vest.” | «Папа говорил: письмо — это человек, который стесняется зайти. Надевай майку».
      (Dad, sad): He knows it by heart. His moustache is moving along. | Он знает его наизусть. Усы шевелятся вместе со мной.
      remember sunday
  * Just hold the sack. | Просто подержать мешок.
      : All my life I’ve carried other people’s letters. Nobody ever told me how much your own ones weigh. | Я столько лет ношу чужие письма. Никто не говорил, сколько весят свои.
if ended_letters
  Hero (sad): So she wrote to me every week. And I answered once. | Значит, она писала мне каждую неделю. А я ответила один раз.
else
  Hero (sad): So she wrote to me every week. And I never answered. | Значит, она писала мне каждую неделю. А я ни разу не ответила.
Dad: You answered every one of them. | Почему? Ты на все ответила.
Hero (surprised): Me? | Я?
Dad: On Wednesdays. You’ve got a charming style. | По средам. У тебя прелестный слог.
(Dad, sad): He’s gone red, right up to my hair. | Он краснеет до самых моих волос.
Dad (sad): She’d have thought that you’d forgotten her. I know what it’s like when a letter doesn’t come. | Она бы решила, что ты её забыла. А я знаю, как это, когда письма нет.
? Dad: Is there anything you’d like to know? About yourself? | Хочешь что-нибудь спросить? О себе?
  * “How am I?” | «Как у меня дела?»
      Dad (happy): Splendid! You’ve taken up the accordion. | Прекрасно! Ты учишься играть на аккордеоне.
  * “Have I been ill?” | «Я болела?»
      Dad: Two colds. A mother needs something to do. Otherwise you play the accordion. | Два раза простужалась. Маме нужно чем-то заниматься. А так играешь на аккордеоне.
  * “Have I got any friends?” | «У меня есть друзья?»
      Dad (sad): You had. Then I gave you an accordion. | Были. Потом я завёл тебе аккордеон.
card accordion
Fenn: And what was your accident? If I may ask. | А у вас какой был несчастный случай? Если не секрет.
Dad: The lift. | Лифт.
Fenn: We haven’t got a lift. | У нас нет лифта.
Dad: No. | Нет.
music drama
Dad (sad): I wrote to her as myself, too. Just once, on the first night. It never arrived. | Один раз я написал ей и от себя. В первую же ночь. Не дошло.
(Hero): I take it out of my pocket. | Я достаю его из кармана.
Dad (surprised): But where WAS it? | Где же оно БЫЛО?
Hero: Behind the roller. | За валиком.
Dad (angry): And who was on duty? | И кто там дежурил?
Hero: You. | Ты.
(Dad, sad): He has to sit down on a sack. | Ему приходится сесть на мешок.
Hero: What does it say? | А что в нём?
Dad (sad): Four words. “Don’t wait for me.” | Три слова. «Не ждите меня».
(Fenn, surprised): Fenn has stopped chewing. | Фенн перестаёт жевать.
Fenn (surprised): But I know that! That’s the joke! The one about the letter! | Так я же его знаю! Это анекдот! Про письмо!
Dad: The Courtesy takes out whatever might spoil the mood. But it lets jokes through. So I made a joke of it. I put it under every answer. | Любезность вынимает всё, что портит настроение. А анекдоты пропускает. Вот я и сделал из этого анекдот. Приписываю к каждому ответу.
Fenn (sad): I’ve been telling it for ten years. And I’ve never got it. | Я его десять лет рассказываю. А до меня самого не дошло.
if sister
  Fenn (happy): Nell has. | До Нелл дошло.

music adventure
(nobody): Behind us the capsule rings. It goes back in four minutes, and then not till Thursday. | За спиной звенит капсула. Обратно она уходит через четыре минуты, а потом только в четверг.
Hero: Come home, Dad. | Пап, поехали домой.
Dad (sad): I wrote to her that she shouldn’t wait. Twenty-two years ago! | Я же написал ей, чтобы не ждала. Двадцать два года назад!
? [timed] Dad: And what if she isn’t waiting? | А если она не ждёт?
  * “She’s never locked the door!” | «Она не запирает дверь!»
      : He reaches for his cap. He’s still holding the pen, he’s got one shoe on, and he’s first in the capsule. | Он хватает фуражку. В руке ручка, на ноге один ботинок, и он уже первый в капсуле.
  * “But it never ARRIVED!” | «Но оно же НЕ ДОШЛО!»
      Dad (surprised): No. It didn’t, did it? | И правда. Не дошло ведь.
      (happy): It isn’t often that people are so pleased with the post. | Не каждый день человек так доволен работой почты.
  * Stick a stamp on his forehead. | Наклеить ему марку на лоб.
      : The post doesn’t ask a letter whether it dares to arrive. | Почта не спрашивает письмо, не страшно ли ему дойти.
(Dad): He’s left a note on the door, for the widows: “Back soon. Try the other coat.” | На двери он оставил записку для вдов: «Скоро буду. Посмотрите в другом пальто».

scene front_door
music romantic
: Four months later. An ordinary front door. | Четыре месяца спустя. Обычная входная дверь.
(Dad, sad): Dad’s standing in front of it, and waiting. For twenty-two years no door has opened for him. | Папа стоит перед ней и ждёт. Двадцать два года перед ним не открывалась ни одна дверь.
Fenn (happy): There’s a handle. You press it down. It’s wonderful. | Тут ручка. На неё нажимают. Это что-то невероятное.
(Dad, surprised): He presses it down. It isn’t locked. | Он нажимает. Не заперто.

scene kitchen
: Behind it stands my mother, in her slippers, with the key in her hand. | За ней стоит мама, в тапочках, с ключом в руке.
(Mum, surprised): She looks at him. Then she takes off her glasses, wipes them and puts them on again. She’s always done things in that order. | Она смотрит на него. Снимает очки, протирает, надевает. Она всегда всё делает в таком порядке.
Mum (sad): I was just going to lock up. | А я как раз собиралась запирать.
(Dad, sad): In his whole life he’s never been so punctual. | В жизни он не приходил так вовремя.
if sunday
  (Dad): In the kitchen the tap’s dripping. He holds his hand under it, as you’d greet somebody you only know from letters. | На кухне капает кран. Папа подставляет ладонь: так здороваются с тем, кого знают только по письмам.
Mum: Wipe your feet. All of you. How many of you ARE there? | Ноги вытирайте. Все. Сколько вас ТАМ?
(nobody): On the wall the telephone rings. | На стене звонит телефон.
Patience (happy): Six. I told you so. | Шестеро. Я же говорила.
(Fenn, happy): There aren’t enough chairs. Fenn and I look at each other. Then we sit down on the floor: back straight, arms where the arms go. | Стульев не хватает. Мы с Фенном переглядываемся. И садимся на пол: спина прямая, руки как подлокотники.
Mum: And where’s the accordion? | А аккордеон где?
Hero (surprised): Mum, about that accordion… | Мам, насчёт аккордеона…
(Mum): But she isn’t asking me. She’s asking him. | Но она спрашивает не меня. Она спрашивает его.
music drama
Dad (surprised): You knew? | Ты знала?
Mum (happy): From the first letter. Nobody else puts a comma there. | С первого письма. Больше никто так запятые не ставит.
Mum (sad): If a man’s been dead for seventeen years, and then he asks you what the weather’s like, you don’t go and frighten him. You write back. | Если человек семнадцать лет как умер, а потом вдруг спрашивает, какая у вас погода, его нельзя пугать. Ему отвечают.
(Dad, sad): He wants to say something. He’s got twenty-two years of it. He gets as far as the comma. | Он хочет что-то сказать. Накопилось за двадцать два года. Он доходит до первой запятой.
music romantic
Mum (happy): There is an accordion, by the way. I bought one. I thought that you’d want to practise at home. | Аккордеон, кстати, есть. Я купила. Думала, приедешь, захочешь позаниматься.
? (Mum): She points at the cupboard. It’s a large cupboard. | Она показывает на шкаф. Шкаф большой.
  * Play it. | Сыграть. [18 hearts as recording]
      (Hero, surprised): I don’t know which way up it goes. It breathes in, and so does everybody else. | Я не знаю, где у него верх. Он набирает воздуха. Все остальные тоже.
      (Marchbanks, surprised): It sounds like a ship’s door that’s sorry. The Commander stands up. She thinks it’s the anthem. | Звук такой, будто извиняется дверь корабля. Командор встаёт. Она думает, что это гимн.
      Dad (happy): That’s it! That’s just how I wrote it! | Вот! Я так и писал!
      (Mum, happy): The neighbours knock on the wall. My mother knocks back. For twenty-two years it’s been too quiet in here for anyone to complain. | Соседи стучат в стену. Мама стучит в ответ. Двадцать два года здесь было так тихо, что никто не жаловался.
      remember played
  * Put it off till May. | Отложить до мая.
      Mum: Fine. I’ve waited longer for less. | Хорошо. Я и не такого ждала.
(Hero): And there’s still something in my pocket. It’s addressed to her. | А у меня в кармане ещё кое-что. Адресовано маме.
? (Hero): I’m the post. I’ve never lost a letter. | Я почта. Я ещё ни одного письма не потеряла.
  * Deliver it. | Вручить.
      (Mum): “Don’t wait for me,” she reads. She looks at the date. Then she folds it up small and pushes it under the short leg of the table. | «Не ждите меня», — читает она. Смотрит на дату. Потом складывает письмо вчетверо и подсовывает под короткую ножку стола.
      Mum (happy): That’s been wobbling for twenty-two years. | Двадцать два года шатался.
  * Return it to the sender. | Вернуть отправителю.
      (Dad): He unfolds it and gets out his pen. He only crosses out one word, the first. | Он разворачивает письмо и достаёт ручку. Зачёркивает он всего одно слово, первое.
      (Mum, happy): “Wait for me,” my mother reads. “All right,” she says. | «Ждите меня», — читает мама. «Ладно», — говорит она.
  * Lose it. | Потерять.
      (Hero, happy): It slips out of my hand and down behind the sideboard, all by itself. | Оно само выскальзывает у меня из рук и падает за буфет.
      Dad (happy): And who was on duty? | И кто дежурил?
      Hero (happy): Me. | Я.
if played
  (nobody): The doorbell. It’s the neighbours. They’ve come to complain, and they’ve brought their own chairs. | Звонок. Это соседи. Пришли жаловаться, со своими стульями.
(Fenn, happy): Fenn cuts the lemon cake. There are corners enough for everybody. | Фенн режет лимонный пирог. Краёв хватает на всех.
Fenn (happy): I know one about a letter. | А я знаю анекдот про письмо.
Marchbanks (angry): Mr Fenn! NO! | Мистер Фенн! НЕТ!
Fenn: A man writes home: “Don’t wait for me.” And the letter never arrives. | Человек пишет домой: «Не ждите меня». А письмо не дошло.
(Fenn, sad): That’s where it stops. That’s where it’s always stopped. | На этом он замолкает. На этом все всегда замолкали.
Hero (surprised): And then? | И что?
(Mum): My mother hands him a plate. | Мама подаёт папе тарелку.
Mum (happy): So we waited. | Ну, мы и ждали.
music off
(Hero): It takes me a moment. | Проходит секунда.
Hero (happy): Got it. | Дошло.
end book
