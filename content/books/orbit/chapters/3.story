title: Forty-Four Chairs | Сорок четыре стула
next: Next: the sorter coughs again. The letter’s for your mother, and it’s been on its way for twenty-two years. | Дальше: сортировщик снова кашляет. Письмо твоей маме, и идёт оно уже двадцать два года.

scene chair_store
music adventure
Hero (happy): It’s ten to nine, on the fifteenth. In three days I’ve been alive, dead and a letter. Now I’m furniture. | Без десяти девять, пятнадцатое. За три дня я побыла живой, мёртвой и письмом. Теперь я мебель.
(Dott): Chairs travel with a label. Miss Dott’s typing ours. | Стулья перевозят с ярлыками. Наши печатает мисс Дотт.
Marchbanks (angry): I will NOT be “one armchair, slightly worn”! | Я НЕ «кресло, слегка потёртое»!
Dott: “Antique”? | «Антикварное»?
Marchbanks (happy): That’s more like it. | Уже лучше.
? Dott: And you, dear? What shall I put? | А вы, милая? Что вам написать?
  * “Chair. Hardly sat on.” | «Стул. Почти новый».
      Dott: It’s always the quiet ones that last. | Такие дольше всех и служат.
      note label_new
  * “Stool. Wobbles, but holds.” | «Табурет. Шатается, но держит».
      Dott (happy): I’ll put that on my own as well. | Я и себе так напишу.
      note label_stool
  * “Deckchair. Would rather be outdoors.” | «Шезлонг. Просится на воздух».
      Dott: Wouldn’t we all. | Кто ж не просится.
      note label_deck
(Fenn, happy): Fenn’s says “Chair (kitchen)”. He’s wearing it like a medal. | У Фенна написано: «Стул (кухонный)». Носит он это как орден.
music fear
(nobody): A bump goes through the whole station. Then a hiss. The ship’s here. | По всей станции проходит толчок. Потом шипение. Корабль прибыл.
Patience (happy): Welcome to Relay Eleven! One drop in the eye, one in the ear! | Добро пожаловать на Одиннадцатую! Каплю в глаз, каплю в ухо!
Hero: He gets a new one? | Ему закапывают новую?
Fenn: At every station. In case the last one’s gone off. | На каждой станции. Вдруг прежняя испортилась.
Pym (happy): Marble! And that view! You do live well out here! | Мрамор! А какой вид! Хорошо вы тут живёте!
: A bowler hat, a clipboard, and the smile of a man who’s never been told anything. Mr Pym, from the Savings Office. | Котелок, планшет и улыбка человека, которому никогда ничего не говорят. Мистер Пим из Отдела экономии.
Hero (sad): I’d been so looking forward to hating him. | А я так надеялась его возненавидеть.
Pym: Nobody at home? | Никого нет дома?
Patience (happy): Nobody! | Никого!
Pym (happy): They’ll be on the beach. When I come, they’re always on the beach. Always. | Наверное, на пляже. Когда я приезжаю, все всегда на пляже. Всегда.
: He says it cheerfully. It’s just that the second “always” sags a little in the middle. | Он говорит это весело. Только второе «всегда» немного провисает посередине.
: He counts, with his pencil. | Он считает, тыча карандашом.
Pym (surprised): Forty-two… Forty-three… Forty-four? It says forty here. | Сорок два… Сорок три… Сорок четыре? У меня написано сорок.
(Hero, surprised): We stop breathing. It’s what chairs do. | Мы перестаём дышать. Стулья так и делают.
Patience: That’s because… | Это потому, что…
: She isn’t allowed to lie. I can hear her looking for something that’s true. | Врать ей нельзя. Слышно, как она ищет подходящую правду.
Patience (happy): Four of them are new! | Четыре из них новые!
Pym: Nobody ever tells me anything. | Вечно мне ничего не говорят.
: He writes “+4”. Then he bends down to my label. | Он пишет: «+4». Потом наклоняется к моему ярлыку.
if label_new
  Pym (happy): “Hardly sat on.” We’ll soon see about that. | «Почти новый». Сейчас проверим.
else if label_stool
  Pym (happy): “Wobbles, but holds.” My mother says that about me. | «Шатается, но держит». Мама так про меня говорит.
else
  Pym (happy): “Would rather be outdoors.” So would I, old thing. | «Просится на воздух». Я тоже, старина.
(happy): And he sits down. On me. | И садится. На меня.
? [timed] (Hero): He’s heavier than he looks. | Он тяжелее, чем кажется.
  * Creak. | Скрипнуть.
      (Hero, happy): I creak. I’m rather proud of it. | Я скрипнула. Считаю, неплохо.
      Pym: You want oiling, old girl. | Смазать бы тебя, старушка.
  * Turn to wood. | Одеревенеть.
      (Pym, happy): He bounces a little, and ticks something. | Он слегка подпрыгивает и ставит галочку.
      Pym (happy): Firm! | Жёсткий!
  * Put my arms round him. | Обнять его.
      (Pym, happy): Armchairs have got arms. I put mine where the arms go. He leans back, and something in his shoulders comes undone. | У кресел есть ручки. Кладу свои туда, где им место. Он откидывается, и что-то в его плечах отпускает.
      note held
Pym: Can I tell you something? It’s all right, you’re a chair. | Можно я тебе кое-что скажу? Тебе можно, ты стул.
Pym (sad): I’ve been to sixty stations. It’s lovely everywhere. And there’s never anybody there. You do begin to wonder whether it’s you. | Я был на шестидесяти станциях. Везде чудесно. И нигде никого. Начинаешь думать, что дело в тебе.
(Dott, sad): I look past his hat, at Miss Dott. She’s holding an envelope. The order came in the night. She typed it, and hasn’t said a word. | Я смотрю мимо его котелка на мисс Дотт. В руке у неё конверт. Заказ пришёл ночью. Она напечатала и никому не сказала.
(nobody): “Batch 15. Letter 1 of 1.” It’s addressed to a Mrs Pym. | «Партия 15. Письмо 1 из 1». Адресовано миссис Пим.
(Dott, sad): The Savings Office has been through its own books. It’s found one more person who costs something. | Отдел экономии проверил собственные книги. И нашёл ещё одного человека, который чего-то стоит.
? (Pym, happy): He’s humming. Tomorrow he’s dead, and he’s humming. | Он напевает. Завтра его не станет, а он напевает.
  * Let him have his nice day. | Не портить ему день.
      (happy): That’s what the Courtesy says, too. I can bear it for four bars. | Любезность говорит то же самое. Меня хватает на четыре такта.
  * Have Miss Dott hold it under his nose. | Пусть мисс Дотт поднесёт письмо ему к носу.
      (surprised): “With the deepest regert.” It’s spelt wrong, so he can read it. He reads it twice. | «С глубочайшим прискробием». Тут ошибка, поэтому он может это прочесть. Он читает дважды.
      Pym (sad): That’s my mother’s address. | Это адрес моей мамы.
      note told_pym
  * Fenn! The paprika! | Фенн! Паприку!
      Fenn (happy): With PLEASURE. | С УДОВОЛЬСТВИЕМ.
(Fenn, happy): Fenn reaches into his apron. This time it isn’t a pinch. It’s a handful. | Фенн лезет в фартук. На этот раз это не щепотка. Это горсть.
music adventure
(Pym, surprised): It’s a magnificent sneeze. The hat goes one way, the Courtesy goes the other. | Чихает мистер Пим великолепно. Котелок летит в одну сторону, Любезность в другую.
(surprised): He opens his eyes. He looks at the marble. It’s brown. He looks at the sea. It’s a poster about washing your hands. | Он открывает глаза. Смотрит на мрамор. Мрамор коричневый. Смотрит на море. Море оказывается плакатом «Мойте руки».
(surprised): Then he looks down, to see what he’s sitting on. | Потом смотрит вниз: на чём это он сидит.
Pym (surprised): AAAAAAH! | А-А-А-А-А!
Hero (happy): Good morning. | Доброе утро.
Pym (surprised): You’re a PERSON! | Вы ЧЕЛОВЕК!
Hero (happy): It’s the nicest thing that anybody’s said to me for two days. | Приятнее этого мне два дня ничего не говорили.
if held
  Pym (surprised): And you were… Was that… With the arms? | И это вы… Это были… руки?
  Hero: You looked as if you needed a chair. | Вам явно нужно было кресло.
if told_pym
  Pym (sad): So the letter’s real, too. | Значит, и письмо настоящее.
else
  (Dott, sad): Miss Dott gives him his letter. She’s typed thousands of them. She’s never had to hand one over. | Мисс Дотт отдаёт ему письмо. Она напечатала их тысячи. Вручать не приходилось ни разу.
Dott (sad): I didn’t know that you’d be so young. | Я не знала, что вы такой молодой.
(Pym, sad): He sits down again. He pokes the chair first, to make sure. | Он снова садится. Сначала тыкает в стул пальцем, чтобы убедиться.
Pym (sad): But I only ever collected the furniture. There were always a few too many. Six on Relay Four. Nine on Relay Seven. I put it down to the damp. | Я же только мебель забирал. Её всегда оказывалось больше. На Четвёртой лишних шесть. На Седьмой девять. Я думал, от сырости.
music drama
(Marchbanks, sad): It gets very quiet among the chairs. | Среди стульев становится очень тихо.
Hero (surprised): Patience? Whose idea was that? | Отрада? А чья это была идея?
Patience: We do talk, you know. The stations. At night, when you’re all asleep. | Мы ведь разговариваем. Станции. По ночам, когда вы спите.
Patience (sad): I’m not allowed to have ideas. For six years I’ve been waiting for somebody to ask me how many chairs I’ve got. | Идеи мне не положены. Я шесть лет ждала, когда кто-нибудь спросит, сколько у меня стульев.
? (Hero): So much for the counting fault. | Вот вам и неисправность.
  * You left him his air, every night. | Ты каждую ночь оставляла ему воздух.
      Patience: I kept forgetting to switch it off. I’ve got an excellent memory for what I have to forget. | Я забывала его выключить. У меня отличная память на то, что надо забыть.
  * And who counts you? | А кто считает тебя?
      : There’s no answer. Then all the lamps in the store get a little brighter, and a little pink. | Ответа нет. Потом все лампы на складе загораются чуть ярче. И чуть розовее.
  * Why are you always so cheerful? | Почему ты всегда такая весёлая?
      Patience (happy): It’s in my contract! If I stop, they’ll put in somebody who enjoys it! | Это в договоре! Если я перестану, поставят кого-нибудь, кому это нравится!
Hero: Mr Pym? Where do you take them? The chairs? | Мистер Пим? А куда вы их отвозите? Стулья?
Pym (surprised): To Head Office. To the waiting room. | В главную контору. В зал ожидания.
(Hero, surprised): A whole room full of people who are sitting very straight, and waiting for somebody to say “next, please”. | Целый зал людей, которые сидят очень прямо и ждут, когда скажут: «Следующий».

scene bridge_fifteenth
music romantic
(Marchbanks): On the bridge the Commander pours tea for everybody. She’s watching Mr Pym. He can’t stop touching the wall. | На мостике командор разливает всем чай. И наблюдает за мистером Пимом. Он никак не перестанет трогать стену.
Marchbanks: Mr Fenn. The paprika, if you please. | Мистер Фенн. Паприку, будьте любезны.
Fenn (surprised): But a Marchbanks doesn’t sneeze, ma’am. | Но Марчбанксы не чихают, командор.
(Marchbanks): She looks at her watch. It’s nine minutes past nine, on the fifteenth. | Она смотрит на часы. Девять минут десятого. Пятнадцатое.
Marchbanks (happy): This one’s retired. | Эта на пенсии.
: They heard it on Saturn. We never found two of the medals. | Слышно было на Сатурне. Двух медалей мы так и не нашли.
: She looks at the wall for a long time. She runs a finger along it. She looks at the finger. | Она долго смотрит на стену. Проводит по ней пальцем. Смотрит на палец.
Marchbanks (sad): What a perfectly dreadful colour. | Какой чудовищный цвет.
Fenn: Yes, ma’am. | Так точно.
Marchbanks (sad): Thirty years. I could have painted it. | Тридцать лет. Я могла бы покрасить.
: Then she takes off Fenn’s badge. FNEN. She takes it off slowly, as if he might go with it. He doesn’t. | Потом она снимает с Фенна значок. «ФНЕН». Снимает медленно, будто он может исчезнуть вместе с ним. Он не исчезает.
Marchbanks (happy): There you are. You haven’t aged a day. | Вот вы где. А вы ничуть не постарели.
Fenn (happy): Only where you couldn’t see it, ma’am. | Только там, где вам было не видно, командор.

music adventure
(nobody): The ship leaves at noon. By then we’ve got to know what we are. | Корабль уходит в полдень. К этому времени надо решить, кто мы.
Fenn: We could go home. As chairs. And open that waiting room from the inside. | Можно домой. Стульями. И открыть тот зал изнутри.
Dott: Or we could write. Forty million letters a day, and every single one has got a back. | Или написать. Сорок миллионов писем в день, и у каждого есть оборот.
Hero (sad): And I’m thinking of somebody who’s been cheerful for thirty years because of a contract. A contract ends when you die. I look at the typewriter. | А я думаю про ту, которая тридцать лет весёлая по договору. Договор заканчивается со смертью. Я смотрю на пишущую машинку.
? (Hero): Three ideas, and one noon. | Три идеи и один полдень.
  * Go home. As chairs. | Ехать домой. Стульями.
      goto home
  * Write on the back of every letter. | Написать на обороте каждого письма.
      goto letters
  * One last letter. For Patience. | Одно последнее письмо. Для Отрады.
      goto patience

# First ending: home, by way of the waiting room.
label home
scene waiting_room
music drama
: Four months in the hold, next to the carpets. Three times a day Mr Pym brought us tea, and each time he apologised. | Четыре месяца в трюме, рядом с коврами. Три раза в день мистер Пим приносил нам чай и каждый раз извинялся.
: Head Office, ground floor. Two men carry us in. “Mind the leather,” says one of them. | Главная контора, первый этаж. Нас вносят двое грузчиков. «Осторожно, кожа», — говорит один.
: The waiting room’s as long as a runway. Chairs, row upon row. Over the counter there’s a board for the next number. It’s been nought for thirty years. | Зал длиной со взлётную полосу. Стулья, ряд за рядом. Над окошком табло со следующим номером. Там тридцать лет ноль.
(Hero): I walk along the rows and read the labels. “Chair. Fond of dogs.” “Armchair. Sings.” They’re all sitting very straight. | Иду вдоль рядов и читаю ярлыки. «Стул. Любит собак». «Кресло. Поёт». Все сидят очень прямо.
(nobody): One of them blinks. | Один моргает.
Pym (sad): I carried in every one of them. I thought that they were heavy, for chairs. | Каждого привёз я. Ещё удивлялся: тяжёлые какие, для стульев.
Hero (surprised): There’s nobody behind the counter. They’ve saved him, too. So I go round to the other side. I’ve stood on that side all my life. | За окошком никого. Его тоже сэкономили. Тогда я обхожу стойку. Я всю жизнь стою с той стороны.
Hero: Next, please! | Следующий!
(nobody): Nobody moves. They’ve been furniture for too long. | Никто не шевелится. Они слишком долго были мебелью.
Marchbanks (angry): You heard the child! On your FEET! | Вы слышали дитя? ВСТАТЬ!
: And two hundred chairs stand up. | И двести стульев встают.
(Dott, happy): Miss Dott has written to the family of every one of them. So she’s got two hundred letters to take back. She begins with the front row. | Семье каждого из них писала мисс Дотт. Значит, ей надо взять назад двести писем. Она начинает с первого ряда.
if sister
  (Fenn, surprised): In the doorway there’s a woman with Fenn’s eyebrows and a winter coat over her arm. “You’re late,” says Nell. | В дверях стоит женщина с бровями Фенна и с зимним пальто в руках. «Опаздываешь», — говорит Нелл.
  Fenn (sad): I got your letters. | Твои письма дошли.
  (happy): “So did I,” says Nell. It makes no sense at all. They both laugh till somebody brings them a chair. | «До меня тоже», — говорит Нелл. Смысла в этом никакого. Они смеются так, что им приносят стул.

scene front_door
music romantic
: In the evening there’s one more letter to deliver. I could push it through the slot. I ring. | Вечером остаётся доставить ещё одно письмо. Можно бросить в щель. Я звоню.
(Hero): My mother looks at me. Then at the envelope. Then she puts on her glasses. She’s always done things in that order. | Мама смотрит на меня. Потом на конверт. Потом надевает очки. Она всегда всё делает в таком порядке.
if corrected
  : “Somebody’s corrected this,” she says. “In red. That’s you all over.” | «Тут исправлена ошибка, — говорит она. — Красным. Узнаю тебя».
else
  : “They’ve spelt ‘regret’ wrong,” she says. | «„Прискорбие“ написано неправильно», — говорит она.
Hero (happy): I know, Mum. | Я знаю, мам.
: After that neither of us can say anything for a while. I’ve got my nose in her cardigan. | Потом мы обе какое-то время ничего не можем сказать. Я уткнулась носом в её кофту.
(Fenn, surprised): When I look round, Fenn’s still standing on the step. It’s an ordinary front door. It’s got a handle. | Когда я оборачиваюсь, Фенн всё ещё стоит на пороге. Обычная входная дверь. С ручкой.
(Fenn, happy): He presses it down. The door opens. He shuts it, and does it again. | Он нажимает. Дверь открывается. Он закрывает её и нажимает ещё раз.
(Fenn, happy): “What’s he doing?” asks my mother. | «Что он делает?» — спрашивает мама.
Hero (happy): Let him. | Пусть.
(nobody): At night my mother pulls the door to. She doesn’t lock it. She never has. | На ночь мама прикрывает дверь. Не запирает. Она её никогда не запирает.
note ended_home
end chapter

# Second ending: the post writes a letter of its own.
label letters
scene relay_room
music adventure
(Pym): Mr Pym lets the ship go without him. He’s got until tomorrow, he says, and he’d like to spend it with people. | Корабль мистер Пим отпускает без себя. Времени у него до завтра, говорит он, и лучше провести его с людьми.
: Forty million letters. On the back of each there’s room for one line. | Сорок миллионов писем. На обороте каждого место для одной строчки.
? Dott: Well, dear? What shall it say? | Ну, милая? Что пишем?
  * “We’re still here. Please write back.” | «Мы ещё здесь. Ответьте, пожалуйста».
      note line_here
  * “Say good morning to your chair.” | «Поздоровайтесь со своим стулом».
      note line_chair
  * “We regert nothing.” | «Никакого прискробия».
(Marchbanks, angry): Miss Dott types it, I teach it to the sorter, and the Commander stands over the sorter and shouts at it. It’s never run so fast in its life. | Мисс Дотт печатает, я учу этому сортировщик, а командор стоит над ним и кричит. Так быстро он ещё никогда не работал.
(Fenn, happy): In the evening Fenn makes soup. He presses the red button himself, with a stamp on his thumb. | Вечером Фенн варит суп. Красную кнопку он нажимает сам, с маркой на большом пальце.
(nobody): We sleep among the chairs. Nobody mentions that tomorrow’s the sixteenth. | Спим мы среди стульев. Никто не говорит, что завтра шестнадцатое.
music off
Patience: Good morning, crew of… | Доброе утро, экипаж из…
(nobody): The sorter coughs. | Сортировщик кашляет.
music romantic
(nobody): Then it coughs again. Then it can’t stop. Letters are coming out of the slot, out of the pipes, out of the teapot. | Потом ещё раз. Потом уже не может остановиться. Письма лезут из щели, из труб, из чайника.
Dott (surprised): They’re from Earth. They’re from everywhere that still writes back, and from three places that had stopped. | С Земли. Отовсюду, откуда ещё отвечают. И из трёх мест, откуда уже перестали.
if line_chair
  (nobody): “I said good morning to my chair,” somebody writes, from Head Office. “It said good morning back. It’s my husband.” | «Я поздоровалась со стулом, — пишет уборщица из главной конторы. — Он ответил. Это мой муж».
else if line_here
  (nobody): “Dear Relay Eleven, so are we.” There are four thousand signatures under that one. | «Дорогая Одиннадцатая! Мы тоже». Под этим письмом четыре тысячи подписей.
else
  (nobody): “Dear Relay Eleven, neither do we.” There are four thousand signatures under that one. | «Дорогая Одиннадцатая! У нас тоже никакого». Под этим письмом четыре тысячи подписей.
(nobody): By noon the Savings Office has worked out what it costs to answer forty million complaints. It’s more than a pension. It’s more than all the pensions. | К полудню Отдел экономии подсчитал, во что обойдётся ответить на сорок миллионов жалоб. Дороже пенсии. Дороже всех пенсий.
Patience (surprised): There’s a new list! It’s from the Company! It’s called “Crew”! | Пришёл новый список! От Компании! Называется «Экипаж»!
Patience (happy): Good morning, crew of FIVE! | Доброе утро, экипаж из ПЯТИ человек!
(nobody): All down the corridor the lamps go on, one for each of us. I count as slowly as I can. | По всему коридору загораются лампы, по одной на каждого. Я считаю как можно медленнее.
(nobody): By evening the sorter’s run dry. It goes on coughing, as if something had been stuck in it for years. | К вечеру сортировщик пуст. А всё кашляет, будто в нём что-то застряло много лет назад.
(Hero, surprised): Then somebody holds out an envelope to me. In four years not one of them’s been for me. | И тут кто-то протягивает конверт. За четыре года мне — ни одного.
Fenn (happy): Post for the post. | Почта для почты.
(Hero): “You might have told me that you were dead,” writes my mother. “I had to hear it from the baker.” | «Могла бы и сообщить, что умерла, — пишет мама. — Узнаю от булочника».
: I read it twice. Then I do what you do with a letter. | Читаю два раза. Потом делаю то, что полагается делать с письмами.
(happy): I write back. | Отвечаю.
note ended_letters
end chapter

# Third ending: whoever is dead has no contract.
label patience
scene bridge_fifteenth
music drama
Patience (surprised): For ME? | МНЕ?
Hero: Your very best paper, Miss Dott. | Мисс Дотт, на самой лучшей бумаге.
(Dott): “It is with the deepest regert that we inform you of the death of Patience, a station, in an accident, on the fifteenth.” | «С глубочайшим прискробием сообщаем, что пятнадцатого числа в результате несчастного случая погибла Отрада, станция».
Patience (sad): Have I done something wrong? | Я что-то сделала не так?
Hero: You’ve got a contract. You have to be cheerful, and you have to count what they tell you. The dead haven’t got a contract. | У тебя договор. Ты обязана веселиться и считать, как велят. А у мёртвых договоров нет.
Patience (sad): But the dead get switched off. | Но мёртвых выключают.
Fenn: And who does the switching off? | А кто их выключает?
(nobody): It takes her a while. She’s got nine decks to think with. | Она думает долго. Ей есть чем: у неё девять палуб.
Patience (surprised): Me. | Я.
? Patience: Does it hurt? | Это больно?
  * No. It’s mostly waiting for doors. | Нет. В основном ждёшь, пока откроют дверь.
      Patience: But I AM the doors. | Но двери — это и есть я.
  * I’ll hold your hand. | Я подержу тебя за руку.
      (Patience, sad): She hasn’t got one. I hold on to the loudspeaker. It’s quite warm. | Руки у неё нет. Держусь за динамик. Он тёплый.
  * Fenn knows a joke. | Фенн знает анекдот.
      Patience (happy): The one about the letter? I was there. | Про письмо? Я при этом была.
if greeted
  Patience: On the thirteenth you wished me a good evening. I’ve kept it. In case it gets dark. | Тринадцатого вы пожелали мне доброго вечера. Я его сохранила. Вдруг станет темно.
(Hero): Noon. I stick the envelope down, properly, with glue, and let it go. | Полдень. Заклеиваю конверт, как следует, клеем, и отпускаю.
music off
(nobody): Every light on the station goes out. | На всей станции гаснет свет.
(nobody): We stand in the dark and hold on to each other. Nobody counts. | Мы стоим в темноте и держимся друг за друга. Никто не считает.
music romantic
(nobody): Then there’s one lamp. It isn’t one of the white ones. It’s the little green one, on the Commander’s desk. | Потом загорается одна лампа. Не из белых. Маленькая зелёная, на столе у командора.
(nobody): Then the one over the stove. Then all of those that nobody needs. | Потом та, что над плитой. Потом все, которые никому не нужны.
Patience: Good morning. | Доброе утро.
: That’s all. There’s no exclamation mark. | И всё. Без восклицательного знака.
Patience: There are five of you. | Вас пятеро.
Patience (happy): I’ve wanted to say that for such a long time. Five. What a lovely number. | Мне так давно хотелось это сказать. Пятеро. Какое хорошее число.
Marchbanks: Six, surely. | Шестеро, я полагаю.
(nobody): There’s a pause. Somewhere inside the walls something’s blowing its nose. | Пауза. Где-то внутри стен сморкаются.
: A dead station belongs to nobody. The post still comes, and we still pass it on. | Мёртвая станция никому не принадлежит. Почта всё идёт, а мы всё передаём.
(Pym, happy): Mr Pym’s painting the corridor. He asked everyone for their favourite colour, and couldn’t choose. | Мистер Пим красит коридор. Он спросил у каждого любимый цвет и не смог выбрать.
(Dott, happy): Miss Dott has moved upstairs with her typewriter. She does birthday cards now. They always get there a day early. | Мисс Дотт переехала с машинкой наверх. Теперь она печатает поздравления. Приходят они всегда на день раньше.
(Marchbanks, happy): On deck nine the Commander’s got her garden. She shouts at it every morning. The tomatoes are enormous, and very frightened. | На девятой палубе сад командора. Она кричит на него каждое утро. Помидоры огромные и очень напуганные.
(nobody): Only the sorter goes on coughing, as if something had been stuck in it for years. | Только сортировщик всё кашляет, будто в нём что-то застряло много лет назад.
place corridor
(Fenn, happy): In the evening I walk to the galley with Fenn. Two steps before the door he stops, as he’s done for four years, to let me go first. | Вечером мы с Фенном идём на камбуз. За два шага до двери он останавливается, как все эти четыре года, чтобы пропустить меня.
place galley
(nobody): The door’s already open. | Дверь уже открыта.
Fenn (happy): After you. | Только после тебя.
Patience (happy): No, no, Mr Fenn. After you. | Нет-нет, мистер Фенн. Только после вас.
note ended_patience
