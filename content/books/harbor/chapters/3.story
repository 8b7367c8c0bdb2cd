title: The Ship of Kept Promises | Корабль сдержанных обещаний
next: Next: somebody hands in a find at the lost property counter. It’s eleven years old and wears a hat. | Дальше: в бюро находок сдают находку. Ей одиннадцать лет, и она в зюйдвестке.

scene street_dark
music drama
wear Irena 1
(Hero): Ten past nine. I count the lanterns. It doesn’t take long. | Десять минут десятого. Считаю фонари. Это недолго.
if shielded
  : Five. Five people are holding their coats shut, and don’t dare to sneeze. | Пять. Пять человек стоят, запахнув пальто, и боятся чихнуть.
else
  : None. | Ни одного.
: Four hundred people are standing among twenty-two candles, being considerate. | Четыреста человек стоят среди двадцати двух свечек и ведут себя предупредительно.
: “I believe this child is yours,” says a man. “I thought he was yours,” says a woman. Each of them takes a hand. | «Это, кажется, ваш ребёнок», — говорит мужчина. «Я думала, ваш», — говорит женщина. И берут его за руки, каждый со своей стороны.
: Two old fishermen are studying a piece of paper. “It says here that we’ve been enemies for forty years.” “What about?” “It doesn’t say.” | Два старых рыбака изучают бумажку. «Тут написано, что мы сорок лет враги». — «Из-за чего?» — «Не написано».
: They shake hands. Provisionally. | Они жмут друг другу руки. Пока что.
(Pip): On a barrel, with a candle, stands Pip. | На бочке стоит Пип со свечкой.
Pip (happy): You two are the Holms! Green door! You can’t stand beetroot! Next! | Вы Хольмы! Зелёная дверь! Свёклу терпеть не можете! Следующий!
Pip (happy): I’ve carried everybody’s bags. I know who they are. I even know what’s in them. | Я всем носила чемоданы. Я про всех знаю, кто они. И даже что внутри.
(Irena): Next to the barrel Irena’s writing labels. By midnight the whole town will be in alphabetical order. | Возле бочки Ирена пишет ярлыки. К полуночи весь город будет расставлен по алфавиту.
Irena: I lost everything a fortnight ago. It’s a great advantage, I can recommend it. | Я всё потеряла две недели назад. Большое преимущество, рекомендую.
(nobody): Out in the roads the ship is bright as a birthday cake. What’s left of her sails is climbing up the masts. | На рейде корабль сияет, как именинный пирог. По мачтам ползёт вверх то, что осталось от парусов.
Irena: She’s setting sail. There’s nothing left here to collect. When the tide turns, she’ll be gone, and the lot with her. | Ставит паруса. Собирать здесь больше нечего. Начнётся отлив, и он уйдёт. Со всем, что на борту.
? (Hero): I could sit down on the kerb now. It would be quite understandable. | Можно сесть на тротуар. Это было бы понятно.
  * Go to bed. | Пойти спать.
      Hero (happy): I sleep splendidly. In the morning there’s a friendly old lady in the kitchen. We introduce ourselves. | Я сплю прекрасно. Утром на кухне приветливая старушка. Мы знакомимся.
      : There’s a man who builds boats. There’s a captain who buys two fish. Nobody in Ostrell ever cries again, or knows why they should. | Есть человек, который строит лодки. Есть капитан, который покупает две рыбины. В Острелле больше никто не плачет и не знает, с чего бы.
      : No. | Нет.
      Hero (angry): No, I’m not telling it like that. From the beginning. | Нет, так я рассказывать не буду. Сначала.
      restart
  * Fetch them back. | Забрать их обратно.
      Irena: And how does one do that? | И как это делается?
      Hero (happy): You go to the counter and say what it looks like. | Подходишь к окошку и говоришь, как оно выглядит.
  * Ask Pip what she’d do. | Спросить, что сделала бы Пип.
      Pip (happy): Go and ask for them. I did. It’s just that I’d brought the wrong buns. | Пошла бы и попросила. Я же ходила. Просто булочки были не те.

(Orsolt): On the steps of the harbour office the captain’s still standing with his watch. He never got to one. | На ступенях конторы всё ещё стоит капитан с часами. До «одного» он так и не досчитал.
Orsolt: It asked after somebody. Does anyone know whom it wanted? | Оно про кого-то спрашивало. Кто-нибудь знает, кого ему надо?
if told_orsolt
  Orsolt: You said that I’d had a son. I’ve been standing here working it out. I should be the first to know. | Вы сказали, что у меня был сын. Я стою и соображаю. Полагаю, я должен был узнать первым.
else if asked_mitten
  Orsolt: A thumb. You’re right. It’s got a thumb. | Палец. Вы правы. У неё есть палец.
else
  : He asks the whole street. It’s the politest silence I’ve ever heard. | Он спрашивает всю улицу. Вежливее тишины я не {слышала|слышал}.
Orsolt: There’s a room above my office. It’s locked. In seven years it’s never struck me as odd. | У меня над конторой есть комната. Запертая. За семь лет мне ни разу не показалось это странным.
? Orsolt: I should be obliged if I didn’t have to go up there alone. | Буду признателен, если мне не придётся идти туда одному.
  * Go up with him. | Подняться с ним. [20 hearts as up_with_orsolt]
      : He’s got the key on his watch chain. He’s wound his watch with it in his hand every evening. | Ключ у него на цепочке от часов. Каждый вечер он заводит часы и держит его в руке.
      place joren_room
      (nobody): My candle shows me one thing at a time. A pair of boots, size twelve. A shelf of little ships. | Моя свечка показывает вещи по одной. Сапоги сорок пятого размера. Полка с корабликами.
      : On the door frame there are pencil marks, with dates. They begin at my hip and end above my head. | На дверном косяке карандашные чёрточки с датами. Начинаются мне по пояс, кончаются выше моей головы.
      : The bed’s made up. The sheets smell of soap. | Кровать застелена. Бельё пахнет мылом.
      Orsolt (surprised): I change them on Mondays. I’ve always thought that it was for visitors. | Я его меняю по понедельникам. Я думал, это для гостей.
      (Orsolt, sad): He lays his hand flat on the topmost pencil mark. He has to reach up for it. | Он кладёт ладонь на самую верхнюю чёрточку. Ему приходится тянуться.
      : On the bedside table, in a saucer, lies a spark. He doesn’t ask what it is. He closes my fingers over it and looks out of the window, at the ship. | На тумбочке, в блюдце, лежит искра. Он не спрашивает, что это. Вкладывает её мне в кулак и смотрит в окно, на корабль.
      set embers +1
      set trust +1
      remember room
      place street_dark
  * Hold the candle at the foot of the stairs. | Посветить ему снизу, с лестницы.
      (nobody): I hear him go up. I hear the key. Then for a long time I hear nothing, and the wax runs over my fingers. | Я слышу, как он поднимается. Слышу ключ. Потом долго ничего не слышу, и воск течёт мне на пальцы.
      (Orsolt, sad): When he comes down, his coat’s buttoned up wrong. Captain Orsolt’s coat. | Вниз он сходит в криво застёгнутом мундире. Он. Капитан Орсольт.
Orsolt: That room’s been lived in. You’re going out there? | В этой комнате кто-то жил. Вы собираетесь туда, на корабль?
Hero (angry): As soon as I’ve got a boat. | Как только найду лодку.

scene lighthouse_ship
music adventure
wear Maud 1
Hero (surprised): The great lamp’s burning. It can’t have been me. I was at the festival. | Большая лампа горит. Кто её зажёг? Точно не я, я весь вечер на празднике.
Maud (angry): Feet! I’ve just done the floor. | Ноги! Только что пол помыла.
Hero (surprised): You remembered the lamp. | Ты вспомнила про лампу.
Maud: I’ve remembered nothing at all. There’s a storm getting up and there may be people out in it. So you light a lamp. What else would you do? | Ничего я не вспомнила. Идёт шторм, в море могут быть люди. Значит, зажигают лампу. А что ещё делать?
Hero (sad): That isn’t a promise. It’s older. | Это не обещание. Это что-то постарше.
if forgave
  Maud: You told me that the child slept. Since then I’ve scrubbed all hundred and thirty-one steps. I haven’t felt so light in years. | Вы сказали, ребёнок спал. Я с тех пор вымыла все сто тридцать одну ступеньку. Давно мне так легко не дышалось.
else if accused
  Maud: No right, you told me. I’ve been up and down the stairs with it all evening. You’re correct. | Не имела права, сказали вы. Я с этим весь вечер хожу вверх и вниз по лестнице. Всё верно.
if knew_me
  Maud: I burnt my hand today, here, in the palm. It’s a funny thing. I don’t want it to heal. | Обожгла сегодня руку, вот тут, ладонь. И странное дело, не хочу, чтобы зажило.
Hero (sad): I’m going out there. Leave the light on. | Я выхожу в море. Не гаси свет.
: I’ve said it before I notice who used to say it. | И только потом до меня доходит, чьи это слова.
? Maud: And who will you be, so that I know who I’m waiting for? | А вы кто будете? Чтоб мне знать, кого ждать.
  * The oil merchant. | Торговец маслом.
      Maud: Then I’ll wait for the oil. | Значит, буду ждать масла.
  * Somebody you’ve told off. | Вы меня за ложку ругали.
      Maud (happy): That’s half the town. I’ll wait for the lot. | За ложку я ругала полгорода. Всех и подожду.
  * %pname%. | %pname%.
      (Maud): She says it after me, once, as you try a key that isn’t yours. | Она повторяет за мной, один раз, как пробуют чужой ключ.
      Maud: It goes in. It doesn’t turn. But it goes in. | Входит. Не поворачивается. Но входит.
if coat
  (Maud): She does up the keeper’s coat for me, clasp by clasp, the way you do for somebody who’ll be back. | Она застёгивает мне плащ смотрителя, сверху донизу, как тому, кто вернётся.
  wear Hero 3
else
  Maud: You’re not going out like that. There’s a whole chest of things down there. | В таком виде вы никуда не пойдёте. Внизу целый сундук.
  wardrobe
    * current
        Maud: Stubborn. I knew somebody like that once. I think I did. | Упрямство. Знала я одного такого человека. Кажется, знала.
    * outfit 1
        Maud: Somebody’s done those elbows beautifully. | Хорошо кто-то локти заштопал.
    * outfit 3 [15 hearts as ship_clothes]
        Maud (happy): That’s been hanging there for years, waiting to get wet. | Он тут столько лет висит и ждёт, когда же промокнет.
        note coat

scene boatyard_night
music romantic
wear Tomas 0
(Tomas): There’s a light in the boatyard. A candle. Tomas is planing that same plank. | На верфи свет. Свечка. Томас строгает всё ту же доску.
(happy): He looks up in a friendly way. It’s like walking into a glass door. | Он поднимает голову и приветливо смотрит. Как будто с разбегу в стеклянную дверь.
? Tomas: Good evening. Do we know each other? | Добрый вечер. Мы знакомы?
  * Half of us does. | Наполовину. [Tomas +1]
      Tomas (surprised): Which half? | На какую?
      Hero (sad): It changes. | Когда как.
  * I’ve come about the job. | Я по объявлению.
      Tomas (surprised): I haven’t advertised. | Я не давал объявления.
      Hero (happy): For six years. I know. | Шесть лет. Я знаю.
  * People say I grow on them. | Говорят, ко мне надо привыкнуть.
      Hero (sad): It’s his own joke. This time he’s the one who laughs. | Это его собственная шутка. На этот раз смеётся он.
if said_crew
  Tomas: There’s a sentence in my head, since nine o’clock. “Your boat’s got a crew.” I’ve been round her twice with the candle. There’s nobody there. | У меня с девяти часов в голове фраза. «У твоей лодки есть команда». Я уже дважды обошёл её со свечкой. Никого.
else if said_wait
  Tomas: There’s a sentence in my head, since nine o’clock. “Wait for me. Once more.” I don’t know for whom. I thought I’d better stay up. | У меня с девяти часов в голове фраза. «Подожди меня. Ещё один раз». Кого ждать, не знаю. Решил пока не ложиться.
else
  Tomas (happy): There’s a sentence in my head, since nine o’clock. “It was me who broke your tooth.” If you should meet them, I’d like a word. | У меня с девяти часов в голове фраза. «Зуб тебе {выбила|выбил} я». Встретите этого человека — скажите, у меня к нему разговор.
(Hero): So something did stick. | Значит, всё-таки застряло.
Hero (sad): Now I know what he’s been doing, all these years. You stand in front of someone who’s everything to you, and you talk about gutters. | Теперь я знаю, чем он занимался все эти годы. Стоишь перед человеком, который тебе дороже всех, и говоришь о водостоках.
Hero (sad): She’s short of a crew, your boat. | Вашей лодке не хватает команды.
Tomas (surprised): How do you know? | Откуда вы знаете?
Hero (happy): I’m it. Wherever she goes. | Это я. Куда бы она ни пошла.
(Tomas, surprised): He puts down the plane. He has the look of a man who hears his own front door, and lives alone. | Он откладывает рубанок. Так прислушивается человек, который живёт один и слышит, как открывается его дверь.
Tomas: And where’s she going? | И куда она пойдёт?
(nobody): I point. Beyond the breakwater the sky’s the colour of a bruise, and in the middle of it burns the ship. | Я показываю. За молом небо цвета синяка, и посреди него горит корабль.
Tomas: On her first night out. In that. With somebody I’ve known for four minutes. | В первый же выход. В такую погоду. С человеком, которого я знаю четыре минуты.
Tomas (happy): All right. | Ладно.
Tomas: But she can’t go without a name. Even I know that. | Но без имени нельзя. Это даже я помню.
? Tomas: What do you call somebody who’s been waiting for six years? | Как назвать того, кто шесть лет ждёт?
  * Excuse Me | «Простите»
      : He paints it on her bow with his thumb. He doesn’t know what’s funny about it, or why I need his handkerchief. | Он выводит имя на борту, прямо пальцем. И не понимает, что тут смешного и зачем мне его платок.
      note name_excuse
  * Once More | «Ещё раз»
      : He paints it on her bow with his thumb, and stands back. | Он выводит имя на борту, прямо пальцем, и отступает на шаг.
      Tomas (happy): Yes. That’s what she looks like. | Да. Похожа.
      note name_more
  * The Seventh | «Седьмая»
      Tomas (surprised): Why the seventh? | Почему седьмая?
      Hero: Six of them knock. | Шесть стучатся.
      (Tomas, happy): He paints it on her bow with his thumb, slowly, like something he’d like to remember. | Он выводит имя на борту, прямо пальцем, медленно, как то, что хочется запомнить.
      note name_seventh
Tomas (sad): You and I. Were we anything? | А мы с вами… Мы кем-нибудь были?
? (Tomas, sad): He asks it with his back to me, wiping his thumb. | Он спрашивает, стоя ко мне спиной и вытирая палец.
  * You’d bought a ticket. For the ferry. | Вы купили билет. На паром. [Tomas +1]
      Tomas (surprised): I can’t stand the ferry. | Я терпеть не могу паром.
      Hero (happy): I know. | Я знаю.
      (Tomas): He thinks about that for quite some time. | Над этим он думает довольно долго.
  * We’re going to be. | Ещё будем. [Tomas +1]
      (surprised): His ears go red. They remembered by themselves. | У него краснеют уши. Уши вспомнили сами.
  * We were friends. All four of us. | Мы дружили. Все четверо.
      Tomas (sad): Four. Yes. I’ve got four of everything. I never knew why. | Четверо. Да. У меня всего по четыре. А почему, не знаю.
(Tomas, happy): We knock out the wedges together. He counts, and I’m half a beat too early, and so is he. | Мы вместе выбиваем клинья. Он считает, я бью на полтакта раньше, он тоже.
if initials
  Tomas: There are four letters cut into her bow, on the inside. Is one of them yours? | На носу лодки, изнутри, вырезаны четыре буквы. Одна не ваша?
  (Tomas): I put my thumb on it without looking. He nods, like a man who’s been handed the right key. | Я не глядя кладу на неё палец. Он кивает, как человек, которому подали нужный ключ.
(Irena): Irena comes with a box of empty lanterns, each with a label. She’s brought Tomas’s, her own and mine. | Приходит Ирена с ящиком пустых фонарей, на каждом ярлык. Здесь фонарь Томаса, её собственный и мой.
Irena: If we get anything back, I want it to go into the right one. | Если нам что-нибудь вернут, пусть попадёт куда надо.
Pip (sad): I’m staying. Somebody’s got to know who everybody is. These are for it. | Я остаюсь. Кто-то должен знать, кто тут кто. А это ему.
: A paper bag. The right buns, this time. | Бумажный кулёк. На этот раз булочки те.
if pip_promise
  Pip (happy): You promised me a lantern, by the way. I’m just mentioning it. There’s no hurry. | Ты мне, кстати, фонарь {обещала|обещал}. Я просто напоминаю. Это не к спеху.
(Orsolt): And on the slip, in full uniform, stands Captain Orsolt. | А на стапеле, при полном параде, стоит капитан Орсольт.
Hero: Name? | Имя?
Orsolt: Orsolt. Dorn. | Орсольт. Дорн.
Hero: Purpose? | Цель поездки?
(Orsolt, sad): He looks at the mitten in his hand. | Он смотрит на варежку у себя в руке.
Orsolt (sad): Family. I think. | Семья. Кажется.

scene breakwater_storm
music battle
wear Tomas 1
(Pip): On the breakwater Pip has got hold of the end of our rope. She’s ten years old and weighs as much as a wet cat. | На молу конец нашей верёвки держит Пип. Ей десять лет, и весит она как мокрая кошка.
if trust >= 6
  : Then the baker takes hold of it behind her. Then Sanna, and Ebbe, and both the Holms. Then I can’t see the end of them any more. | За ней берётся пекарь. Потом Санна, Эббе, оба Хольма. А дальше я уже не вижу, где они кончаются.
  Hero (happy): Four hundred people in the dark, and not one of them could tell you what I’m called. | Четыреста человек в темноте, и ни один не скажет, как меня зовут.
  Hero (surprised): You don’t even know me! | Вы же меня совсем не знаете!
  (Hero, surprised): “We’ll hold it anyway,” says somebody. I don’t know who. It might have been anybody. | «Всё равно подержим», — говорит кто-то. Не знаю кто. Это мог быть кто угодно.
else
  : Then the baker takes hold of it behind her, and Sanna. They don’t know who’s at the other end. But it’s a rope, and it’s a storm. | За ней берутся пекарь и Санна. Кто на другом конце, они не знают. Но это верёвка, а это шторм.
  Hero (surprised): You don’t even know me! | Вы же меня совсем не знаете!
  Sanna: We’ll hold it anyway. | Всё равно подержим.
(Tomas): Tomas looks at me, because I’ve got something in my eye. | Томас смотрит на меня: мне что-то попало в глаз.
Hero (sad): It’s the salt. | Это соль.
: Our boat goes into the sea like a sentence that’s been ready for six years. | Лодка входит в море, как фраза, которую шесть лет держали наготове.
(Orsolt): The captain steers. Tomas is everywhere at once. Irena bails with a drawer. | Капитан правит. Томас сразу везде. Ирена вычерпывает воду ящиком от стола.
Irena: It’s the dog tax. Nobody will miss it. | Это налог на собак. Никто не хватится.
Orsolt: My hands know this water in the dark. Why should they know it in the dark? | Мои руки знают эту воду в темноте. Откуда им знать её в темноте?
Hero (sad): I can think of only one reason why a man would row up and down out here, night after night. I leave him to think of it himself. | Мне приходит в голову только одна причина грести здесь ночь за ночью, взад и вперёд. Пусть додумается сам.
if shielded
  (nobody): On the breakwater stand five people. They open their coats. Five small lights, one behind the other, show us where the stones end. | На молу стоят пять человек. Они распахивают пальто. Пять огоньков, один за другим, показывают, где кончаются камни.
: Behind us burns the lighthouse. It doesn’t so much as blink. | За спиной горит маяк. Даже не моргнёт.
checkpoint
(nobody): Between us and the ship lies the bar. The water’s breaking on it, and it isn’t deep enough for us. Most of the time. | Между нами и кораблём отмель. На ней кипят буруны, и воды там для нас мало. Почти всегда.
Orsolt: Four! That’s five coming. What does the lighthouse say? | Четвёртая! Идёт пятая. Что скажет маяк?
? (Orsolt): Six of them knock. The seventh comes in. | Шесть стучатся. Седьмая входит.
  * Let the seventh pass, then row. | Пропустить седьмую и грести.
      (Hero, surprised): That’s how you get out of the sea’s way. But we don’t want to be out of the way, we want to go in. The eighth sets us down on the sand like a cup. | Так уходят у моря с дороги. Но нам не с дороги, нам внутрь. Восьмая ставит нас на песок, как чашку.
      : The ninth does the washing-up. | Девятая моет посуду.
      Hero (happy): Let’s say that didn’t happen. In Ostrell we’re good at that. | Будем считать, что этого не было. В Острелле это умеют.
      back to checkpoint
  * Ride in on the seventh. | Войти вместе с седьмой.
      Hero (surprised): Wait… wait… Now! With her! | Ждём… Ждём… Вот она! Вместе с ней!
      (Hero, surprised): She picks us up by the scruff of the neck. For a moment I can see all Ostrell, dark, and one light. Then she’s carried us over. | Она берёт нас за шкирку. Секунду я вижу весь Острелл, тёмный, и один огонь. И вот мы уже по ту сторону.
      if name_seventh
        Tomas (surprised): Oh. That’s why! | А. Вот почему!
  * Go on the fifth, while we’ve got speed. | Идти на пятой, пока есть ход.
      (Hero, surprised): The fifth knocks, finds that we’re made of wood, and is delighted. | Пятая стучится, обнаруживает, что мы из дерева, и приходит в восторг.
      : Let’s say that didn’t happen. | Будем считать, что этого не было.
      back to checkpoint
(nobody): Then her side stands over us, black and dripping, and something’s dangling from it. | И вот над нами борт, чёрный и мокрый, и с него что-то свисает.
? [timed] Tomas: The rope ladder! Who’s first? | Штормтрап! Кто первый?
  * The captain! | Капитан!
      (Orsolt): He goes up in his good boots, as if he’d been expected at half past. | Он поднимается в парадных сапогах, будто ему назначено.
  * Me! | Я!
      (Tomas, surprised): I jump. The ladder isn’t where it was. Tomas’s hand is. | Я прыгаю. Трапа на месте нет. Рука Томаса на месте.
      set Tomas +1
  * Irena! | Ирена!
      Irena (angry): I’m an archivist! I wish that to be put on record! | Я архивариус! Прошу занести это в протокол!
      set Irena +1

scene ghost_deck
music fear
: It’s quiet up here. No wind. The storm goes on, but next door. | Наверху тихо. Ни ветерка. Шторм продолжается, но у соседей.
Tomas (surprised): Who built this? The rudder’s at the front. | Кто это строил? Руль спереди.
Irena (happy): I was seven. | Мне было семь лет.
: It’s our drawing. The anchor’s tied on with a bow. Behind the mast there’s a door that leads nowhere, because somebody had insisted on a door. | Это наш рисунок. Якорь привязан бантиком. За мачтой дверь в никуда: кто-то настоял, чтобы была дверь.
Tomas (surprised): She can’t float. I’m sorry, but she can’t. | Он не может плавать. Извините, но не может.
(nobody): Four children drew her, one wet afternoon. Apparently nobody ever told her. | Его нарисовали четверо детей в один дождливый день. Видимо, ему никто не сказал.
: Lanterns on the deck, on the hatches, in the rigging. Three hundred and more. When you bend down to one, it speaks. | Фонари на палубе, на люках, на вантах. Триста с лишним. Если к какому-нибудь наклониться, он говорит.
: “I’ll pay you back on Friday.” “I’ll never again sing at table.” “In good days and in bad.” | «В пятницу верну». «Больше никогда не буду петь за столом». «И в горе, и в радости».
Hero (happy): They’ve been dusted. They’re sorted by date. I could cry, professionally speaking. | Пыль с них стёрта. Они расставлены по датам. Я сейчас заплачу, чисто профессионально.
? (Hero): I could listen all night. I’ve got time for one. | Слушать можно всю ночь. Времени хватит на одного.
  * The one that smells of yeast. | Тот, что пахнет дрожжами.
      (nobody): “A bun for the little one, every Sunday,” it mutters, “and not yesterday’s.” It’s the flame of a man who’s got a shop to run. | «Мелкой булочку, каждое воскресенье, — бормочет он, — и не вчерашнюю». Сразу видно, огонь человека занятого.
  * The one that’s laughing. | Тот, что смеётся.
      (nobody): “I’ll ask her every morning how she slept. And I’ll listen to the answer.” That’s Ebbe’s. Thirty-one years of answers, and it’s still curious. | «Каждое утро буду спрашивать, как ей спалось. И слушать ответ». Это Эббе. Тридцать один год ответов, а ему всё ещё интересно.
  * The very oldest one. | Самый старый.
      (nobody): It hardly burns at all. “I’ll mend the step tomorrow,” it breathes. The date on it is older than the lighthouse. | Он едва теплится. «Завтра починю ступеньку», — выдыхает он. Дата на нём старше маяка.
      Hero (surprised): I’ve tripped over that step all my life. | Об эту ступеньку я спотыкаюсь всю жизнь.
music romantic
Hero (happy): And somewhere among them burn a few that I’d know anywhere. | А где-то среди них горят те, что я узнаю из тысячи.
? : We’ve got one box, and little time before the tide turns. Whose do I look for first? | Ящик у нас один, до отлива всего ничего. Чей огонь искать сначала?
  * Tomas’s. | Томаса. [Tomas +2]
      note first_tomas
  * Irena’s. | Ирены. [Irena +2]
      note first_irena
(nobody): I needn’t have looked for Tomas’s. It’s been following me since the ladder, from lantern to lantern. | Огонь Томаса искать не приходится. Он идёт за мной от самого трапа, с фонаря на фонарь.
: “I’ll wait,” it says. Every year the same. He isn’t an inventive person. | «Я подожду», — говорит он. Каждый год одно и то же. Человек без фантазии.
: I hold out his lantern, and the flame walks in like a cat into its own kitchen. | Я подставляю его фонарь, и огонь входит туда, как кот на свою кухню.
(Tomas, surprised): Tomas looks at it. He looks at me. It all comes back into his face, and what hurts comes too. How glad I am to see it. | Томас смотрит на него. Потом на меня. В его лицо возвращается всё, и то, что болит, тоже. Какое счастье это видеть.
Tomas (surprised): You. | Ты.
if said_crew
  Tomas (happy): There is a crew. I knew I’d heard her breathing. | Есть команда. Я же слышал, кто-то дышит.
else if said_wait
  Tomas (happy): “Once more,” you said. That was three hours ago. I’d put aside seven years. | «Ещё один раз». Прошло три часа. А я приготовился на семь лет.
else
  Tomas (happy): With a bucket! | Ведром!
if first_tomas
  (happy): He leans his forehead against mine. It’s cold and wet and smells of varnish. Next door the storm holds its breath. | Он прижимается лбом к моему. Лоб холодный, мокрый и пахнет лаком. У соседей затихает шторм.
  Tomas (happy): I’ve now met you for the first time twice. | Я теперь дважды познакомился с тобой впервые.
  Hero (happy): And? | И как?
  Tomas (happy): I’d have gone out in that storm both times. | Оба раза пошёл бы в такой шторм.
  if Tomas >= 5
    (happy): Then he kisses me. He’s a man who measures twice. | Потом он меня целует. Он из тех, кто отмеряет дважды.
(nobody): Irena’s stands on a hatch, perfectly upright, and doesn’t speak until it’s spoken to. | Огонь Ирены стоит на люке, очень прямо, и не заговаривает первым.
: “If you ever forget your letters,” it says then, “I’ll teach you.” | «Если ты когда-нибудь забудешь буквы, — говорит он наконец, — я тебя научу».
(Irena, sad): Irena takes off her glasses. Without them she’s five years old. | Ирена снимает очки. Без них ей пять лет.
Irena (sad): She rapped my knuckles with a spoon. She smelt of onions. She said an M has got two knees. | Она била меня ложкой по пальцам. От неё пахло луком. Она говорила, что у буквы «М» две коленки.
if told_irena
  Irena: You told me all that, and I wrote it down. And it was true. Do you know how rarely that happens to me? | Ты мне это {рассказала|рассказал}, а я записала. И всё оказалось правдой. Знаешь, как редко со мной такое бывает?
if first_irena
  : She licks her finger and rubs two words off her cuff: “reason unknown”. | Она слюнит палец и стирает с манжеты два слова: «причина неизвестна».
  : After that she doesn’t know where to put her hands. So she puts them into mine. | После этого она не знает, куда деть руки. И кладёт их в мои.
  Irena: This is off the record. | Это без протокола.
  if Irena >= 5
    Hero (surprised): What is? | Что именно?
    (Irena, happy): She thinks about it. Then she shows me. It’s quite a short kiss, with ink on it. | Она думает. Потом показывает. Поцелуй совсем короткий, в чернилах.

(nobody): All round us the lanterns are muttering, each in its own voice. Only one says nothing. | Вокруг бормочут фонари, каждый своим голосом. Молчит только один.
? (Hero): Further off, on the capstan, sits a flame with its back to everybody. I know that back. | Поодаль, на кабестане, сидит огонь, спиной ко всем. Я знаю эту спину.
  * Carry Grandmother’s flame next to my heart. | Спрятать бабушкин огонь за пазуху. [18 hearts as flame_in_my_coat]
      (Hero, happy): “And don’t slouch,” it says, as soon as it’s warm. | «И не сутулься», — говорит он, едва согревшись.
      : There’s more than one promise in it. “The child shall sleep sound.” “I’ll darn, if I can’t do anything else.” | В нём не одно обещание. «Ребёнок будет спать спокойно». «Хоть штопать буду, если больше ничего не могу».
      : “If it comes home, I shan’t say a word about the postcard.” That one’s rather flickering. | «Если вернётся, ни слова не скажу про открытку». Это обещание горит неровно.
      note maud_flame
  * Tell it that I’m here. | Сказать ему, что я здесь.
      (Hero): “Have you got a scarf on?” asks the flame. It doesn’t turn round. But it burns a little higher. | «А шарф?» — спрашивает огонь. Не оборачивается. Но горит чуть выше.

music drama
Hero (sad): And then there’s mine. Small and blue, right at the rail, beside the hood. | И ещё мой. Маленький, синий, у самого борта, возле капюшона.
card card_lantern
if reached
  : There’s a corner missing. I’ve had it in my handkerchief since the breakwater. | У него не хватает уголка. Уголок у меня в платке, ещё с мола.
Hero (sad): If I take it, this will stop being a story I’ve been told. | Если я его возьму, это перестанет быть историей, которую мне рассказали.
: I lift the glass from my lantern. The flame climbs onto the wick, like a child onto a lap. | Я снимаю со своего фонаря стекло. Огонь забирается на фитиль, как ребёнок на колени.
: A hundred and thirty-one steps. I’m nineteen, I’ve got a stitch and no breath. Eleven minutes. | Сто тридцать одна ступенька. Мне девятнадцать, в боку колет, воздуха нет. Одиннадцать минут.
Hero (surprised): Oil. Wick. Match. It won’t catch. It won’t catch. It catches. | Масло. Фитиль. Спичка. Не горит. Не горит. Горит.
(nobody): And out there in the black, a small light sinks and rises. Twice. | И там, в черноте, опускается и поднимается маленький огонь. Дважды.
: “There’s no light. There…” | «Света нет. Вот…»
: “There you are,” says Joren. | «Вот ты где», — говорит Йорен.
Hero (happy): I see you. I drop the shutter twice. I see you, I see you. | Вижу тебя. Я дважды закрываю заслонку. Вижу, вижу.
(nobody): Then the seventh comes in. | Потом входит седьмая.
Hero (sad): He saw it, Tomas. It was lit again. He answered. | Он видел, Томас. Лампа уже горела. Он ответил.
(Tomas, sad): Tomas says nothing. He puts down his half of the blame, and I put down mine. We’ve carried them for so long that we stand there quite crooked. | Томас молчит. Он ставит на палубу свою половину вины. Я свою. Мы их так долго несли, что стоим теперь оба криво.
(Hero, surprised): And then everything else comes in, in muddy boots: the atlas, the den, a boy who whistles through his nose. A bucket. | А потом вваливается всё остальное, в грязных сапогах: атлас, чердак, мальчишка, который свистит носом. Ведро.
Hero (surprised): You cried about that tooth for a week! | Ты из-за этого зуба неделю ревел!
Tomas: I was eight. | Мне было восемь.

music fear
Stranger: Is he in? | Он вернулся?
: We’ve been so loud that we’d forgotten it. It stands at the rail as it’s stood every night, and looks towards the harbour. | Мы так шумели, что забыли о нём. Оно стоит у борта, как каждую ночь, и смотрит на гавань.
: I give it the bag from Pip. It takes out a bun and holds it in both hands, like something that’s warm. | Я отдаю ему кулёк от Пип. Оно достаёт булочку и держит в ладонях, как держат тёплое.
: From under its cloak, on a thread of wool, hangs a mitten. Blue. The left one. | Из-под плаща, на шерстяной нитке, свисает варежка. Синяя. Левая.
(Orsolt): The captain steps forward. He’s holding the right one. | Вперёд выходит капитан. В руке у него правая.
Orsolt (surprised): That’s my voice. | Это мой голос.
Stranger: Is he in? | Он вернулся?
Orsolt: Who? For pity’s sake, who? | Кто? Ради всего святого, кто?
? (Hero): Somebody’s got to tell him. It’s going to hurt. | Кто-то должен ему сказать. Будет больно.
  * “Joren. Your son. He was nineteen.” | «Йорен. Ваш сын. Ему было девятнадцать».
      Hero (sad): It’s only a name. It weighs as much as an anchor. | Всего лишь имя. А весит как якорь.
  * Lay the left mitten in his hand. | Вложить ему в руку левую варежку.
      (Orsolt): The right one moves over a little. You don’t have to explain a pair to anybody. | Правая чуть подвигается. Про пару никому ничего не надо объяснять.
  * Show him the page from the log. | Показать лист из журнала. [if log_page]
      (nobody): By the light of three hundred lanterns you can read what the water had taken. “9.24. Sandpiper signals: I see you.” | При свете трёхсот фонарей видно то, что смыла вода. «21:24. „Кулик“ сигналит: вижу тебя».
      Orsolt (surprised): That’s my handwriting. | Это мой почерк.
(Orsolt): He lifts his hand to the light under the hood. Thumb and forefinger. But he doesn’t pinch. He holds it. | Он поднимает руку к огню под капюшоном. Большой палец, указательный. Но не гасит. Держит.
: “I’ll keep a light burning till you’re in.” They say it together, he and it. Then it’s only he. | «Я не погашу свет, пока ты не вернёшься». Они говорят это вместе, он и оно. Потом уже только он.
music drama
Orsolt (sad): Joren. | Йорен.
: He sits down on a hatch in his parade uniform, between “On Friday” and “Never again at table”. | Он садится на люк, в парадном мундире, между «В пятницу верну» и «Никогда за столом».
Orsolt (sad): He lost that mitten when he was five. How he howled. I said, we’ll find it. I promise. | Он потерял эту варежку в пять лет. Как же он ревел. Я сказал: найдём. Обещаю.
Orsolt (sad): I’ve been making him soup. | Я же ему суп варю. Каждый вечер.
if room
  Orsolt (sad): And on Mondays I make his bed. | А по понедельникам перестилаю ему постель.
: Nobody says anything. But it’s another sort of silence. There’s room for him in it. | Все молчат. Но это другое молчание. В нём есть место и для него.
Hero (sad): Captain. It was my watch. The lamp was out for eleven minutes. | Капитан. Это была моя вахта. Лампа не горела одиннадцать минут.
Hero (happy): There. It’s only taken me seven years. | Ну вот. И семи лет не прошло. Нет, прошло.
Orsolt: I know. I wrote the log. It went out, it came on, he answered. I never thought that it was the lamp. | Знаю. Журнал вёл я. Погасла, зажглась, он ответил. Я никогда не думал, что дело в лампе.
Orsolt (sad): I bought him the boat. | Это я купил ему лодку.
if sandpiper
  Hero: She’s a good boat. This afternoon she carried us out of the cave, with a hole in her side. | Это хорошая лодка. Сегодня она вывезла нас из пещеры, с дырой в борту.
  (Orsolt, sad): He nods several times. You can see how long he took to choose her. | Он несколько раз кивает. Видно, как долго он её выбирал.
Irena (sad): And I cut him out of every book in town. Along a ruler. | А я вырезала его из всех книг в городе. По линейке.
(Hero): Tomas had half, I had half, and the captain’s got the whole of it at home. | У Томаса половина, у меня половина, а у капитана дома целая.
Hero (sad): There isn’t that much guilt in the sea. We’ve all been carrying the same piece. | Столько вины и в море не наберётся. Это мы все носили один и тот же кусок.
Irena: But I did keep him, Captain. He’s in my desk, tied up with ribbon. All his school reports. | Но я его сохранила, капитан. Он у меня в столе, перевязан лентой. Со всеми табелями.
Orsolt: What did he have for conduct? | Что у него было по поведению?
Irena: You’d rather not know. | Вам лучше не знать.
(Orsolt, happy): The captain laughs. It sounds rusty. A few of the lanterns turn round to look. | Капитан смеётся. Звук ржавый. Несколько фонарей оборачиваются посмотреть.
if fourth_cup
  Tomas (happy): He sold me my own cup once. | Он мне однажды продал мою же чашку.
  Orsolt: For how much? | За сколько?
  Tomas: Three coppers. | Три медяка.
  (Orsolt, happy): The captain gets out his purse and counts them into Tomas’s hand. He’s very exact about it. | Капитан достаёт кошелёк и отсчитывает ему на ладонь три медяка. Очень тщательно.

(nobody): The hood hangs over the rail, empty, like a coat that somebody’s coming back for. | Капюшон висит на борту пустой, как пальто, за которым ещё вернутся.
music battle
: And all over the ship the lanterns begin to sink. | И по всему кораблю фонари начинают меркнуть.
Irena (surprised): They came because somebody here was keeping watch. Now nobody is. | Они пришли сюда, потому что здесь кто-то нёс вахту. А теперь никто не несёт.
: “On Friday,” whispers the one beside me. “On Fri…” | «В пятницу, — шепчет тот, что рядом. — В пят…»
Orsolt: I made the promise. I’m staying. Get into your boat, all of you, and go home. | Обещал я. Я и остаюсь. Все в лодку и домой.
Irena: Or they follow someone. When a promise is kept, it burns up all at once, brighter than anything. They’d fly after that. | Или они за кем-нибудь пойдут. Сдержанное обещание сгорает разом, ярче всего на свете. За таким они полетят.
(Hero, sad): We all look at my lantern. “Wherever she goes,” it’s saying. Well, here I am. It’s kept. | Мы все смотрим на мой фонарь. «Куда бы она ни пошла», — говорит он. Ну вот, я здесь. Сдержано.
Hero (sad): And what’s in it burns up too. | И всё, что в нём, сгорит тоже.
Irena (sad): Tomas. Joren. And all you did to keep it, ever since that letter. You’d forget that you came home. | Томас. Йорен. И всё, что ты {сделала|сделал}, чтобы сдержать слово, начиная с письма. Ты забудешь, что {вернулась|вернулся} домой.
Tomas (sad): Or we let her go. She’s looking for him, isn’t she? With all that light on board she might even find him. | Или пусть идёт как есть. Он ведь его ищет, этот корабль. С таким светом на борту, может, и найдёт.
Irena: And four hundred people begin again from the letter A. | А четыреста человек начнут с буквы «А».
checkpoint
(nobody): Three hundred flames, and all of them are looking at me. | Триста огней, и все смотрят на меня.
? (Hero): The deck tilts. The tide has turned. | Палуба кренится. Начался отлив.
  * Lead them home with my flame. | Увести их домой за своим огнём.
      card card_promise
      Tomas (angry): No. I’ve already done this once. | Нет. Я это один раз уже проходил.
      Hero (sad): Then you know how it goes. I’ll say “Excuse me.” | Значит, ты знаешь, как будет. Я скажу: «Простите».
      Tomas (sad): And what do I do? | А мне что делать?
      Hero (sad): Don’t step aside. | Не отходи в сторону.
      (Irena, sad): Irena takes my wrist, turns it over and writes something on it. Her hand’s shaking, the handwriting isn’t. | Ирена берёт меня за запястье, поворачивает и что-то на нём пишет. Рука у неё дрожит, почерк нет.
      Hero (surprised): What’s that? | Что там?
      Irena (sad): An instruction. You’ll need one. You always read the label first. | Инструкция. Пригодится. Ты всегда сначала читаешь ярлык.
      Orsolt: I’ve no right to accept this. | Я не вправе это принять.
      Hero (happy): Then cook soup for one more. | Тогда варите суп ещё на одного.
      if embers >= 1
        (Hero): There’s still a glow in my handkerchief. | В платке ещё что-то теплится.
        ? (Hero): I’d better use it up while I still know what it is. | Надо потратить, пока я помню, что это.
          * Put three sparks round the wick, to save one hour. | Обложить фитиль тремя искрами: спасти один час. [3 embers]
              if first_tomas
                Hero (happy): I know which hour. It smells of varnish. | Я знаю какой. Он пахнет лаком.
              else
                Hero (happy): I know which hour. It’s got ink on it. | Я знаю какой. Он весь в чернилах.
              note kept_hour
          * Leave it to Pip. | Оставить это Пип.
              if pip_promise
                Hero (sad): It’s enough to light one small lantern. Tell her it’s from somebody who remembered it by themselves. | Этого хватит на один маленький фонарь. Скажите ей, что это от человека, который помнил без огня.
              else
                Hero (sad): It’s enough to light one small lantern. She asked me once how you get one. | Этого хватит на один маленький фонарь. Она меня спрашивала, как его получают.
              note pip_lamp
      if first_tomas
        Tomas (sad): How long have I got? | Сколько у меня времени?
        Hero (sad): Until I lift off the glass. | Пока я не сниму стекло.
        (Tomas, sad): He takes hold of my hands, so that I can’t. The tide waits. It isn’t known for that. | Он берёт меня за руки, чтобы я не {смогла|смог}. Отлив ждёт. Вообще-то за ним такого не водится.
      else
        Irena: I object. I want that noted. | Я возражаю. Прошу отметить.
        Hero (happy): Noted. | Отмечено.
        (Irena, sad): She lets go of my wrist, and then takes hold of it again, so as to be able to let go once more. | Она отпускает моё запястье. Потом берёт снова, чтобы отпустить ещё раз.
      music romantic
      : I lift off the glass. “Wherever she goes,” I say. “Here I am.” | Я снимаю стекло. «Куда бы она ни пошла, — говорю я. — Вот я».
      (nobody): It’s so bright that the gulls wake up. Three hundred flames raise their heads. | Становится так светло, что просыпаются чайки. Триста огней поднимают головы.
      : They fly after it over the roofs, and I count the windows. Ten. Fifty. A hundred and eleven. There’s the lighthouse, and there’s… | Они летят за ним над крышами, и я считаю окна. Десять. Пятьдесят. Сто одиннадцать. Вот маяк, а вот…
      Hero (happy): I lose count. | Я сбиваюсь со счёта.
      goto lead
  * Let the ship sail with them all. | Отпустить корабль со всеми огнями.
      card card_promise
      Orsolt: Then she’ll need a light at the rail. | Тогда ему нужен свет у борта.
      : He sets his own flame in the empty hood. He does it the way you button up a child’s coat. | Он ставит свой огонь в пустой капюшон. Так застёгивают ребёнку верхнюю пуговицу.
      Hero (sad): But you’ll forget him again. | Но вы же его снова забудете.
      Orsolt: And will you tell me? | А вы мне расскажете?
      : It’s the simplest question in the world. For seven years nobody had let him ask it. | Самый простой вопрос на свете. Семь лет ему не давали его задать.
      Irena: Every day. | Каждый день.
      Tomas: At six. Over the soup. | В шесть. За супом.
      Orsolt: He isn’t in. Do you hear? So don’t ask. Look for him. | Он не вернулся. Слышишь? Так что не спрашивай. Ищи.
      : Under the hood the light straightens up. It dips, twice. | Свет под капюшоном выпрямляется. И дважды кланяется.
      music romantic
      (nobody): We stand in our little boat and watch her go. TOMORROW, with one letter the wrong way round. | Мы стоим в своей лодке и смотрим, как он уходит. «ЗАВТРА», первая буква смотрит не в ту сторону.
      : Three hundred flames are blazing at the rail like children on a steamer. “On Friday!” one of them shouts. | Триста огней сияют вдоль борта, как дети на пароходе. «В пятницу!» — кричит один.
      Hero: In our box there are three lanterns. Everything else we’ll have to tell. | У нас в ящике три фонаря. Всё остальное придётся рассказывать.
      goto sail
  * Take the captain’s watch. | Встать на вахту за капитана.
      card card_promise
      Hero (happy): You’ve got a plate going cold at home, Captain. And a whole town that wants to tell you something. I’ll take the watch. | У вас дома суп стынет, капитан. И целый город хочет вам кое-что рассказать. Я постою за вас.
      Orsolt: For how long? | Надолго?
      Hero: A year and a day. Those are the rules. | Год и один день. Такие правила.
      (Hero, happy): I put on the hood. It’s got room for anybody. I hang my lantern on the rail. | Я надеваю капюшон. Он впору кому угодно. Вешаю на борт свой фонарь.
      music romantic
      (nobody): And three hundred flames raise their heads. Somebody’s keeping watch again. | И триста огней поднимают головы. Кто-то снова несёт вахту.
      Hero (happy): Off you go, home, all of you. I’ll leave a light on for him. | Давайте-ка все по домам. Я ему свет оставлю.
      : They fly over the roofs, and I count. Ten. Fifty. A hundred and twelve. | Они летят над крышами, и я считаю. Десять. Пятьдесят. Сто двенадцать.
      if pip_promise
        Hero: There’s one in the cave, with a cracked glass. It’s for Pip. I promised. | В пещере есть ещё один, с треснувшим стеклом. Это для Пип. Я {обещала|обещал}.
      else
        Hero: There’s one in the cave, with a cracked glass. Pip ought to have it. | В пещере есть ещё один, с треснувшим стеклом. Отдайте его Пип.
      Orsolt: It shall be entered. | Будет записано.
      (Orsolt): The captain’s the last but one down the ladder. At the rail he salutes. Not the ship. | Капитан спускается предпоследним. У борта он отдаёт честь. Не кораблю.
      if first_tomas and Tomas >= 4
        (Tomas, happy): The last one isn’t going. He’s sitting on a hatch, whittling a cork. | Последний не уходит. Сидит на люке и строгает пробку.
        Tomas (happy): I’ve been waiting for seven years to sail with you. I’m not particular about the ship. | Я семь лет жду, чтобы пойти с тобой в море. На каком корабле, мне не принципиально.
        note with_me
      else if first_irena and Irena >= 4
        (Irena, happy): The last one isn’t going. She’s got out her pen. | Последняя не уходит. Она достала ручку.
        Irena: Somebody will have to catalogue all this. | Кто-то должен всё это описать.
        Hero (happy): There’s nothing left to catalogue. | Тут больше нечего описывать.
        Irena (happy): Then I shall have time. | Значит, у меня будет время.
        note with_me
      else
        Tomas (angry): Tie this round you. | Обвяжись.
        Hero (surprised): For a whole year? How long is that rope? | На целый год? Какой же длины верёвка?
        Tomas: I’ll hold it anyway. | Всё равно подержу.
      goto watch

# First ending: all the lamps come home, and the hero forgets having come.
label lead
scene quay_dusk
music off
wear Hero 0
wear Irena 0
: I’m standing on the quay at Ostrell with my suitcase. It’s evening. My coat smells of the sea, and I couldn’t tell you why. | Я стою на причале в Острелле, с чемоданом. Вечер. Пальто пахнет морем, а почему, сказать не могу.
: In my pocket there’s a letter. “Your grandmother’s lamp has gone out.” | В кармане письмо. «Фонарь твоей бабушки погас».
Hero (surprised): I count. A hundred and twelve windows, a light in every one. Somebody was exaggerating. | Считаю. Сто двенадцать окон, и горят все. Кто-то явно преувеличил.
Hero (sad): There’s a light up at the cottage, too. So she’s all right. After seven years you don’t just walk in. I wouldn’t know what to say. | И в домике у маяка свет. Значит, с ней всё в порядке. После семи лет просто так не заходят. Что я скажу?
if name_excuse
  (nobody): Beside the ferry lies a honey-coloured boat. She’s called EXCUSE ME. Somebody’s got a sense of humour. | Рядом с паромом стоит медовая лодка. Называется «Простите». У кого-то есть чувство юмора.
else if name_more
  (nobody): Beside the ferry lies a honey-coloured boat. She’s called ONCE MORE. I catch myself reading it twice. | Рядом с паромом стоит медовая лодка. Называется «Ещё раз». Ловлю себя на том, что перечитываю.
else
  (nobody): Beside the ferry lies a honey-coloured boat. She’s called THE SEVENTH. Six of them knock, I think. And for some reason I smile. | Рядом с паромом стоит медовая лодка. Называется «Седьмая». Шесть стучатся, думаю я. И почему-то улыбаюсь.
: The ferry’s whistling. I can still catch it. | Паром уже гудит. Ещё можно успеть.
(Tomas): In front of the gangway stands a man, in everybody’s way. He’s looking at me as if it were my turn to speak. | У самых сходней, всем мешая, стоит человек. Смотрит на меня так, будто сейчас моя реплика.
Hero: Excuse me. | Простите.
Tomas (happy): No. | Нет.
: He doesn’t step aside. | Он не отходит в сторону.
music romantic
(Hero, surprised): Then I see that there’s something written on my wrist. I know that hand. It’s been telling me what to do since I was eight. | И тут я вижу, что у меня исписано запястье. Этот почерк я знаю. Он командует мной с восьми лет.
: “Put down the suitcase.” | «Поставь чемодан».
(Hero): I put down the suitcase. | Я ставлю чемодан.
Tomas (happy): I had a long speech ready. I’ve been planing at it all day. There’s nothing left of it but the “no”. | У меня была целая речь. Я её весь день строгал. Осталось одно «нет».
if kept_hour and first_tomas
  Hero (surprised): I’ve never seen this man before. But I know exactly how cold his forehead is, and that it smells of varnish. | Этого человека я вижу впервые. Но я точно знаю, какой у него холодный лоб и что пахнет он лаком.
  Hero (surprised): I know half of you. | Я вас знаю. Наполовину.
  Tomas (happy): That’ll do. I’ve started with less. | Хватит. Я начинал и с меньшего.
else if kept_hour
  (Irena): Beside him stands Irena Vael. She doesn’t know where to put her hands. I do. I can’t think how. | Рядом с ним стоит Ирена Ваэль и не знает, куда деть руки. А я знаю. Откуда, понятия не имею.
  Irena (surprised): That was off the record. | Это же было без протокола.
else
  Hero (surprised): Do we know each other? | Мы знакомы?
  Tomas (happy): Half of us does. I’ve brought time. | Наполовину. Я никуда не спешу.
if trust >= 7
  place quay_crowd
  : Behind him stands the whole town. They’re queueing. In alphabetical order. | За ним стоит весь город. В очереди. По алфавиту.
  Irena: Everybody’s going to tell you their own part. I’ve got it in writing, in case anyone embellishes. | Каждый расскажет свою часть. У меня всё записано, на случай, если начнут приукрашивать.
  (happy): They leave nothing out, not even the parts that hurt. They’ve had enough of leaving out. | Они ничего не пропускают, даже то, от чего больно. Пропускать им надоело.
else
  Irena: You won’t believe a word of it. I’ve brought footnotes. | Ты не поверишь ни единому слову. Поэтому я со сносками.
  : They both talk at once, all the way up the hill. Here and there a window opens, and somebody adds something. | Они говорят наперебой, всю дорогу в гору. То тут, то там открывается окно, и кто-нибудь добавляет от себя.
if pip_lamp
  (Pip, happy): A child in a sou’wester is carrying a lantern in both arms, very small and brand new. | Девочка в зюйдвестке несёт в обнимку фонарь, совсем маленький и совсем новый.
  Pip (happy): I’ve promised somebody something. I’m not telling. | Я кое-кому кое-что пообещала. Не скажу.
Pip (happy): Two coppers for the suitcase. I know it’s jumpers. | За чемодан два медяка. Я знаю, что там свитера.

scene cottage
wear Maud 0
wear Orsolt 1
: The door sticks. I push where you have to push. | Дверь заедает. Я толкаю там, где надо толкать.
Maud (angry): Seven years! And not so much as a postcard! And you call that a scarf? | Семь лет! И хоть бы открытка! И это, по-твоему, шарф?
Hero (happy): She’s exactly as rude as she always was. I don’t know why that should make my eyes water. I haven’t even tried the soup. | Она такая же грубиянка, как всегда. Не знаю, почему у меня слезятся глаза. Я ещё даже не {пробовала|пробовал} суп.
(Orsolt): The table’s laid for six. At the stove a captain is showing the child how to hold a spoon. | Стол накрыт на шестерых. У печки капитан показывает девочке, как держат ложку.
(Pip): Pip’s asked me how long you keep a thing that nobody comes for. She’s written the answer on a herring label, and won’t say why. | Пип спрашивает, сколько хранят вещь, за которой не приходят. Ответ она записывает на селёдочной этикетке. Зачем, не говорит.
(Maud): Grandmother cuts me a slice of bread, cuts off the crust and puts it on her own plate. Everybody watches, as though it were a firework. | Бабушка отрезает мне хлеба, срезает корку и кладёт себе. Все смотрят на это, как на фейерверк.
Hero (sad): Grandma. What was it we quarrelled about? | Бабушка. А из-за чего мы тогда поссорились?
(Maud): It gets very quiet. Under the table somebody takes my hand. | Становится очень тихо. Под столом кто-то берёт меня за руку.
Maud: Eat. And then I’ll tell you. All of it. | Ешь. А потом я расскажу. Всё.
note ended_lead
end chapter

# Second ending: the ship sails with the old promises, and the town learns to tell.
label sail
scene square_table
music adventure
wear Hero 1
wear Irena 0
wear Tomas 0
wear Orsolt 1
: Morning. The whole of Ostrell is sitting in the square at one long table, because nobody remembers which kitchen is theirs. | Утро. Весь Острелл сидит на площади за одним длинным столом: никто не помнит, где чья кухня.
(Pip): Pip goes from chair to chair with the labels and makes corrections. | Пип ходит от стула к стулу с ярлыками и вносит поправки.
Ebbe (happy): Good morning, madam. A table for two? | Доброе утро, сударыня. Вам столик на двоих?
Sanna (happy): You’ve gone red, innkeeper. | Вы покраснели, трактирщик.
(Hero): I climb on the barrel. I tell them about a boy who owed everybody money. | Я забираюсь на бочку. И рассказываю про мальчишку, который был всем должен.
if trust >= 7
  (Orsolt): Nobody looks at their shoes. When I come to the storm, they move closer together, and somebody makes room for the captain. | Никто не смотрит на свои ботинки. Когда я дохожу до шторма, все сдвигаются плотнее, и кто-то освобождает место для капитана.
else
  (Hero): Some of them get up and go. They’ve only got my word for it. But most of them come back, with a chair. | Кое-кто встаёт и уходит. Они ведь знают это только с моих слов. Но почти все возвращаются, со своим стулом.
(Irena): “Which of my boys did he bring in?” asks the baker. | «Которого из моих он привёз?» — спрашивает пекарь.
Irena: Both. | Обоих.
(nobody): He nods for a long time. Then he goes and bakes. | Он долго кивает. Потом идёт печь хлеб.
Orsolt: And how did he whistle? | А как он свистел?
(Tomas, happy): And Tomas shows him. With his nose. It’s dreadful. The captain wants to hear it again. | И Томас показывает. Носом. Это ужасно. Капитан просит ещё раз.
Orsolt: At six there’s always a second plate. I need somebody who’ll eat it. Every day. That’s a promise. | В шесть у меня всегда лишняя тарелка. Нужен кто-нибудь, кто будет её съедать. Каждый день. Это обещание.
Pip (angry): You’re not standing over a flame. | Вы не над огнём.
Orsolt: Then I shall have to remember it by myself. | Значит, придётся помнить без него.
if pip_promise
  Pip (happy): Somebody’s already tried that. It works. | Так уже один человек пробовал. Работает.
(Orsolt): He gives her a lantern with a cracked glass. It hung on a small boat once. | Он отдаёт ей фонарь с треснувшим стеклом. Когда-то тот висел на маленькой лодке.
(Pip, surprised): Pip carries it away in both arms, without a word. Pip. Without a word. | Пип уносит его в обнимку и молчит. Пип. Молчит.
(Orsolt, happy): From now on somebody comes at six each day and tells him a story about Joren. Irena keeps a list. It’s full until the spring. | Теперь каждый день в шесть кто-нибудь приходит к нему и рассказывает про Йорена. Ирена ведёт запись. До весны всё занято.
if first_tomas
  Tomas: I’ve still got that ticket. | Билет, кстати, ещё у меня.
  Hero (happy): Where to? | Куда?
  Tomas (happy): You can’t read it any more. | Уже не разобрать.
  Hero (happy): Wherever she goes, then. | Значит, куда бы она ни пошла.
else
  (Irena): Irena’s wearing a fresh blouse. There’s nothing on the cuffs. | На Ирене свежая блузка. Манжеты чистые.
  Irena (happy): I thought we might begin with today. | Я подумала, можно начать с сегодняшнего дня.

scene cottage
music romantic
wear Maud 0
: And then there’s still one door, and it sticks. | И остаётся ещё одна дверь, которая заедает.
(Pip): On the step sits Pip, copying the rules of the lost property office onto a herring label. She won’t say what for. | На пороге сидит Пип и переписывает на селёдочную этикетку правила бюро находок. Зачем, не говорит.
if maud_flame
  (Maud): I take out her flame and put it where it belongs. She looks at it. She looks at me. She draws a deep breath. | Я достаю из-за пазухи огонь и ставлю на место. Она смотрит на него. Смотрит на меня. Набирает воздуха.
  Maud (angry): Seven years! And not so much as a postcard! | Семь лет! И хоть бы открытка!
  Hero (angry): And whose fault is that? | А кто в этом виноват?
else
  Maud: They tell me you’re mine. And that we quarrelled. What about? | Говорят, ты из моих. И что мы ссорились. Из-за чего?
  (Maud): I tell her. All of it: the child, the captain, the two fingers. She listens with her arms crossed. | Я рассказываю. Всё: про ребёнка, про капитана, про два пальца. Она слушает, скрестив руки.
  Maud: Well, I was right. | Ну и правильно я сделала.
  Hero (angry): You were not! | Ничего не правильно!
Maud (angry): Don’t you shout at your grandmother! | Не кричи на бабушку!
Hero (angry): You put out my lamp! | Ты погасила мой фонарь!
Maud (angry): And you hold your spoon like a shovel! | А ты ложку держишь, как лопату!
(happy): The windows rattle. Out on the path people stop, and smile, and walk on. | Дрожат стёкла. На тропинке останавливаются люди, улыбаются и идут дальше.
Hero (happy): She isn’t being polite to me at all. | Она со мной совершенно невежлива.
note ended_sail
end chapter

# Third ending: the hero keeps the light at sea, for a year and a day.
label watch
scene ghost_deck
music adventure
: We look for him in fogs and in fjords, behind every island that isn’t on the chart, and behind a few that are. | Мы ищем его в туманах и фьордах, за каждым островом, которого нет на карте, и за парой тех, которые есть.
if not with_me
  (Hero, happy): “We” is the ship and I. She hums at night. Four notes up, one down. I’ve taught her the rest. | «Мы» — это корабль и я. По ночам он напевает. Четыре ноты вверх, одна вниз. Остальному я его {научила|научил}.
else if first_tomas
  (Tomas, happy): Tomas has mended everything on board that wasn’t broken. In the evenings we plane the same plank from both ends. | Томас починил на борту всё целое. По вечерам мы строгаем одну доску с двух концов.
else
  (Irena, happy): Irena has counted the stars and found two mistakes. In the evenings she reads me her cuffs. | Ирена пересчитала звёзды и нашла две ошибки. По вечерам она читает мне свои манжеты.
Hero (happy): And I write home. A postcard every week, in a bottle. The sea’s slow, but it’s quicker than the ferry company. | И я пишу домой. Каждую неделю открытку, в бутылке. Море доставляет медленно, но быстрее паромной компании.
if cork
  : In March a red glove drifts by. It’s a right one. | В марте мимо проплывает красная перчатка. Правая.
(nobody): And on the very last night, far out, where there’s nothing any more, a small light sinks and rises. Twice. | А в самую последнюю ночь, далеко, где уже ничего нет, опускается и поднимается маленький огонь. Дважды.
Hero (happy): That’s all. I find that it’s enough. | И всё. Оказывается, этого хватает.

scene quay_dusk
music romantic
: A year and a day. Ostrell comes out of the mist: first the tar, then the lights. | Год и один день. Острелл выходит из тумана: сначала запах смолы, потом огни.
Hero (happy): I count. A hundred and fourteen. | Считаю. Сто четырнадцать.
(Pip): One’s hanging on a polished hook in the window of the harbour office. The other is bobbing along the quay at the height of an eleven-year-old. | Один висит на начищенном крюке в окне портовой конторы. Другой прыгает по причалу, на высоте одиннадцати лет.
Pip (happy): Carry your bag? For you it’s free. Today. | Чемодан понести? Тебе бесплатно. Сегодня.
(Pip): In her other hand there’s a herring label. “A year and a day,” I read. Then she turns it over. | В другой руке у неё селёдочная этикетка. «Год и один день», — успеваю прочесть. И она её переворачивает.
(nobody): On the wall of the harbour office, in rows, hang fifty-two postcards. Each has been entered in the register under “Arrivals”. | На стене конторы, рядами, висят пятьдесят две открытки. Каждая записана в книгу прибытий.
(Orsolt): On the captain’s register, as a paperweight, lie two mittens. | На книге прибытий вместо пресс-папье лежат две варежки.
Orsolt: Name. | Имя.
Hero: %pname%. | %pname%.
Orsolt: Purpose. | Цель приезда.
Hero (happy): Family. | Семья.
Orsolt: For how long? | Надолго?
: He doesn’t wait for the answer. He’s filled in that line already, and blotted it. | Ответа он не ждёт. Эта строка у него уже заполнена. И промокнута.
if trust >= 7
  place quay_crowd
  (nobody): All along the quay people have brought down their lanterns. They lower them and lift them again. Twice. Four hundred people see me. | По всему причалу стоят люди с фонарями. Они опускают их и поднимают. Дважды. Меня видят четыреста человек.
else
  (nobody): A few people on the quay lift their hands. One or two of them go so far as to smile. For Ostrell that’s a parade. | Несколько человек на причале поднимают руку. Один или двое даже улыбаются. Для Острелла это парад.
(nobody): High up, the great lamp goes dark, and bright, and dark, and bright. That’s Grandmother. She’ll have been counting, too. | Наверху гаснет и загорается, гаснет и загорается большая лампа. Это бабушка. Она тоже считала.
Hero (happy): My hand has answered before I can stop it. This time I know whom. | Рука отвечает раньше, чем я успеваю её остановить. На этот раз я знаю кому.
note ended_watch
