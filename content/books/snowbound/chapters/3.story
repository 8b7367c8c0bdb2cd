title: Occupied | Занято
next: Next: it’s Easter. The hotel’s full to the last bed, and none of the guests exists. Then they arrive. | Дальше: Пасха. Отель полон, и ни одного из постояльцев не существует. А потом они приезжают.

scene corridor_light
music romantic
wear Matthis 5
(Matthis): Midnight. The electric light has gone to bed. Matthis is holding the candle, and I’m holding on to Matthis. | Полночь. Электричество уже спит. Маттис держит свечу, я держусь за Маттиса.
Matthis (surprised): I always go in through the coal cellar. I’ve never seen this door open. | Я всегда хожу через угольный подвал. Эту дверь я открытой ни разу не видел.
(Hero): I take out my hairpin. The young roses come off the wall as if they’d only been asked to hold the place. | Достаю шпильку. Молодые розочки отходят от стены легко, словно их просили просто посторожить место.
? (Matthis): It’s dark behind the wallpaper. Neither of us is in a hurry. | За обоями темно. Мы оба никуда не спешим.
  * If you could only be one of them, which would you keep? | Если бы пришлось остаться кем-то одним, то кем?
      Matthis (happy): The cook. Nobody thanks a porter with their eyes shut. | Поваром. Носильщика никто не благодарит с закрытыми глазами.
      set Matthis +1
  * You’re dripping wax on my arm. | Вы капаете воском мне на руку.
      Matthis (sad): I know. I couldn’t think of anything to say. | Я знаю. Я не придумал, что сказать.
  * Straighten his bow tie. | Поправить ему бабочку. [15 hearts as bow_tie]
      : I’ve wanted to do this since Monday. It takes two fingers, and a good deal longer than it takes. | Мне хотелось этого с понедельника. Дела тут на два пальца и две секунды. Проходит гораздо больше двух секунд.
      Matthis (happy): Is it straight now? | Теперь ровно?
      Hero: No. | Нет.
      (Matthis): It’s two degrees off on the other side. I step back to check. I don’t step very far. | Теперь два градуса в другую сторону. Отступаю, чтобы проверить. Недалеко отступаю.
      Matthis (happy): Leave it. I’ll tell people it was inspected. | Не трогайте. Буду говорить, что прошла проверку.
      card bow_tie
      set Matthis +2
      note straightened
place corridor_nine
(nobody): Behind the roses there’s a door with a brass nine on it. Behind the door there are stairs going down. Somebody’s left a light on for us. | За розочками дверь с латунной девяткой. За дверью лестница вниз. Нам оставили свет.

scene room_nine
wear Matthis 3
(Hero, surprised): I was expecting a cellar. It’s the best room in the hotel. | Я ждала подвала. Это лучший номер в отеле.
(nobody): The window looks straight into the snow. It’s blue, and lit from somewhere, like the inside of a shell. | Окно выходит прямо в снег. Снег голубой и светится, как раковина изнутри.
if dress
  (Nine, surprised): An old man gets up from his armchair. He sees the dress before he sees me. | Из кресла встаёт старик. Платье он видит раньше, чем меня.
  Nine (surprised): Edith. | Эдит.
  (sad): The cup in his hand begins to ring against the saucer, very softly. Then he finds my face. | Чашка у него в руке начинает тихо звенеть о блюдце. Потом он находит моё лицо.
  Nine (sad): No. Forgive me. She’d have knocked. | Нет. Простите. Она бы постучала.
else
  (Nine): An old man gets up from his armchair. Dinner jacket, slippers, the posture of an exclamation mark. | Из кресла встаёт старик. Смокинг, домашние туфли, осанка восклицательного знака.
Nine (happy): Do come in, %pname%. Your coat’s dry. Your mother sews a beautiful label. | Проходите, %pname%. Пальто ваше высохло. Ваша мама чудесно вышивает метки.
: My coat’s hanging on the boiler pipe, inside out. So much for ten years of secrecy. | Пальто висит на горячей трубе изнанкой наружу. Вот и вся моя десятилетняя конспирация.
if tugged
  Nine (happy): And you’re the one on the rope! A good firm hand. How do you do? | Так это вы были на верёвке! Хорошая, твёрдая рука. Очень приятно.
Nine: Fork across the napkin, so you’ll know if somebody’s moved it. Do they still teach that? | Вилка поперёк салфетки: сразу видно, трогали или нет. Этому ещё учат?
Hero: Miss Harrow does. | Госпожа Харроу учит.
Nine (happy): I taught Miss Harrow. | А госпожу Харроу учил я.
(calm): At the Guide we tell beginners about an inspector called Ambros Vell. He went to check a room and never checked out. | В «Путеводителе» новичкам рассказывают про инспектора Амброса Велля. Он поехал проверить номер и до сих пор не выписался.
: I’d always taken it for a joke about expenses. | Я думала, это шутка про командировочные.
Ambros (happy): Edith and I gave this house its pillows. One for the beds. One for the soup. | Это мы с Эдит дали «Аурелии» её подушки. Одну за кровати. Одну за суп.
Ambros (happy): The third was because it was our ninth day here, and neither of us had mentioned leaving. | А третью за то, что шёл девятый день, и ни один из нас не заговаривал об отъезде.
Ambros (sad): The next January I came back alone, and asked her something. By letter. I’m braver in writing. | В следующем январе я приехал один и задал ей вопрос. Письмом. Письменно я смелее.
Ambros: She was to wire me. One word would do. Hotel Aurelia, Number Nine. | Ответить она должна была телеграммой. Хватило бы одного слова. Отель «Аурелия», девятый номер.
Ambros (sad): Then the Aunt came down. And no wire. I thought I’d give it until the thaw. | Потом сошла Тётка. А телеграммы всё не было. Я решил подождать до оттепели.
Matthis (sad): Twenty-six thaws. | Двадцать шесть оттепелей.
? Ambros: After a year it was embarrassing. After ten it would have been rude. | Через год стало неловко. Через десять было бы просто невежливо.
  * Why didn’t you write again? | Почему вы не написали ещё раз?
      Ambros (happy): Because she might have answered. | Потому что она могла ответить.
  * What’s the second cup for? | А вторая чашка зачем?
      Ambros: She’s always late. | Она всегда опаздывает.
      : He turns the handle a little, so that it points at the empty chair. | Он чуть поворачивает её, ручкой к пустому креслу.
  * She still takes three sugars, you know. | А она до сих пор кладёт три ложки сахара.
      Ambros (happy): When she thinks nobody’s looking? | Когда думает, что никто не видит?
      Hero (happy): And stirs without a sound. | И мешает беззвучно.
      (Ambros, sad): He laughs, and then he has to look at the snow for a while. | Он смеётся, а потом ему приходится некоторое время смотреть на снег.
(Hero): I do what no inspector’s allowed to do. I show him my questionnaire. | Я делаю то, что инспекторам запрещено. Показываю ему анкету.
(Ambros, surprised): “41. Number Nine: occupied?” He needs his glasses for it. Then he needs the chair. | «41. Девятый номер: занят?» Сначала ему нужны очки. Потом кресло.
Ambros (surprised): That’s her nine. | Это её девятка.
Hero (surprised): It’s on the form every January. And every January somebody writes, “No such number.” | Она спрашивает каждый январь. И каждый январь ей пишут: «Такого номера нет».
music adventure
Hero (happy): You don’t do that for twenty-six years after saying no. | Так не делают двадцать шесть лет подряд, если когда-то ответили «нет».
Hero (happy): She did answer. I’d bet a pillow on it. Where did telegrams go, that winter? | Она ответила. Ставлю подушку. Куда в ту зиму клали телеграммы?
Matthis (surprised): On the key board. On the guest’s hook. | На доску с ключами. Гостю на крючок.
Hero (surprised): There’s no hook for Nine. | Для девятого крючка нет.
Matthis (surprised): Not on this board. | На этой доске нет.

scene lobby_night
wear Flaum 1
wear Aurelia 1
(Flaum): One in the morning. Everybody’s up. In this hotel that’s five people. | Час ночи. На ногах весь отель. То есть пять человек.
if expert
  (Aurelia): Six, with the retired lion tamer. Aurelia’s still got his moustache in her hand. | С отставным укротителем шесть. Его усы всё ещё у Аурелии в руке.
Aurelia (surprised): I had the new board put up after the Aunt. On top of the old one. It was good wood, why take it down? | Новую доску я повесила после Тётки. Поверх старой. Хорошее дерево, зачем снимать?
checkpoint
(Hero): Four hundred and twelve hotels. Everybody dusts on top. Nobody has ever dusted behind. | Четыреста двенадцать отелей. Сверху пыль вытирают все. Сзади не вытирал никто и никогда.
? Aurelia: It hasn’t moved in twenty-six years. Well? | Двадцать шесть лет её никто не трогал. Ну?
  * The hairpin. Twelve screws. | Шпилька. Двенадцать винтов.
      (Hero): Ten years it’s been looking for dust. On the twelfth screw it breaks. It’s had a good career. | Десять лет она искала пыль. На двенадцатом винте ломается. Это была достойная карьера.
  * The rolling pin. One good whack. | Скалка. Один хороший удар.
      Aurelia (happy): At last! | Наконец-то!
      : It’s a magnificent whack. There’s a pause. Then, from above, somebody clears her throat. | Удар великолепный. Пауза. И тут наверху кто-то откашливается.
      (Aurelia, surprised): When we’ve dug ourselves out we agree that we unscrewed it, quietly, like civilised people. | Откопавшись, мы сходимся на том, что доску тихо открутили, как воспитанные люди.
      back to checkpoint
  * Mr Flaum, have you got anything in your sample case? | Господин Флаум, что у вас в чемодане с образцами?
      Flaum: Pillows. | Подушки.
      : And, under the pillows, a screwdriver. | И под подушками отвёртка.
      Flaum: For the hard sell. | Для несговорчивых клиентов.
place lobby_hooks
(nobody): The board comes away. Behind it there’s an older one, with thirteen hooks. | Доска отходит. За ней другая, старая. На ней тринадцать крючков.
: On the ninth hangs a blue envelope. It’s never been opened. | На девятом висит голубой конверт. Нераспечатанный.
card telegram
Aurelia (sad): The postman always hung them up himself. I never thought to look. | Почтальон всегда вешал их сам. А я и не посмотрела.
(Ambros): On the stairs stands Ambros Vell, in slippers, holding on to the banister. He hasn’t been up here in company for twenty-six years. | На лестнице, держась за перила, стоит Амброс Велль в домашних туфлях. Он двадцать шесть лет не выходил сюда к людям.
music romantic
Ambros (sad): Would you read it to me? I’ve left my glasses downstairs. | Вы не прочтёте? Я забыл внизу очки.
: They’re on his nose. | Очки у него на носу.
Hero (happy): “YES. YES. OF COURSE YES. WEAR A SCARF. EDITH.” | «ДА. ДА. КОНЕЧНО ДА. НАДЕНЬ ШАРФ. ЭДИТ».
(calm): Telegrams are paid for by the word. In ten years I’ve never seen Miss Harrow pay for one she didn’t need. | Телеграммы оплачивают по словам. За десять лет госпожа Харроу при мне не оплатила ни одного лишнего.
(Flaum, sad): Mr Flaum is crying into a pillow. | Господин Флаум плачет в подушку.
Flaum (sad): Goose. Wonderfully absorbent. | Гусь. Изумительно впитывает.
Ambros (sad): So she thinks that I read it. And stayed away. | Значит, она думает, что я это прочёл. И не приехал.
: The line’s down. The road’s gone. It’s twelve weeks till Easter. | Связи нет. Дороги нет. До Пасхи двенадцать недель.
(nobody): Matthis goes out by the door behind the desk. It’s still swinging when he comes back, with skis, in a postman’s cap. | Маттис уходит в дверь за стойкой. Она ещё качается, когда он возвращается: с лыжами и в фуражке почтальона.
wear Matthis 4
Matthis (happy): I can be down in the valley by daybreak. What do I wire? | К рассвету буду в долине. Что отправить?
? : Everybody looks at me. I’m the one who does short texts. | Все смотрят на меня. Короткие тексты здесь по моей части.
  * “Number Nine: occupied” | «Девятый номер: занят».
      Ambros (happy): She’ll correct the punctuation. | Она поправит пунктуацию.
      note wired_form
  * “Second cup getting cold.” | «Вторая чашка остывает».
      Ambros (sad): Yes. That’s the one. | Да. Вот это.
      note wired_cup
  * “Sorry for the delay.” | «Извини за задержку».
      (Ambros, happy): For a moment it’s quiet. Then Ambros Vell laughs until he has to sit down on the stairs. | Мгновение тихо. Потом Амброс Велль хохочет так, что ему приходится сесть на ступеньку.
      note wired_sorry
if ate
  Matthis (happy): And if anybody catches me, I’ll eat it. I’ve seen how it’s done. | А если поймают, я её съем. Я видел, как это делается.
(Matthis, calm): He says it over twice, under his breath, and buckles on the skis. Outside it’s dark all the way down. | Он дважды повторяет это про себя и застёгивает лыжи. За дверью темно до самой долины.
? Matthis: It’s only the Aunt. I’ve known her all my life. | Это же просто Тётка. Я её всю жизнь знаю.
  * Take my coat. It’s got an address in it. | Возьмите моё пальто. В нём адрес. [Matthis +1]
      : So that he can be returned. He reads my name in the lining, twice, as if it were a long word. | Чтобы было куда вернуть. Он читает моё имя на подкладке. Дважды, будто оно длинное.
      if lied
        Matthis (happy): Your friend’s coat. I’ll see to it that she gets it back. | Пальто вашей подруги. Прослежу, чтобы ей его вернули.
  * Don’t slam any doors. | Не хлопайте дверьми.
      Matthis (happy): Not one. | Ни одной.
(Aurelia): We sit up. Aurelia plays patience and cheats. At seven the Aunt coughs, and nobody breathes. | Мы не ложимся. Аурелия раскладывает пасьянс и жульничает. В семь Тётка кашляет, и все перестают дышать.
(nobody): At nine minutes past, far down in the valley, a light goes on and off. Twice. | В девять минут восьмого далеко в долине загорается и гаснет огонёк. Дважды.

scene terrace_morning
wear Hero 0
wear Flaum 0
wear Matthis 3
: The ninth day. Sun. It turns out that a road can be cleared before Easter, if the right person shouts at the right office. | Девятый день. Солнце. Дорогу, оказывается, можно расчистить и до Пасхи, если нужный человек накричит на нужное ведомство.
(Harrow): The first sledge brings the right person. She’s in grey from head to foot. She looks the hotel over as she would a proof. | Первые же сани привозят нужного человека. Она в сером с головы до ног. На отель смотрит, как на вёрстку.
wear Ambros 1
(Ambros): Ambros Vell is standing on the step. He’s wearing a scarf. | Амброс Велль стоит на крыльце. В шарфе.
if wired_form
  Harrow: There should have been a full stop after “occupied”. | После «занят» нужна точка.
else if wired_cup
  Harrow: I take it there’s sugar. | Сахар, надеюсь, есть.
else
  Harrow (surprised): What delay? | Какая задержка?
(Harrow): Her voice isn’t quite straight. Two degrees. | Голос у неё чуть-чуть кривой. На два градуса.
(Hero, happy): I could tell you the rest. But I’m a professional. I know when to go and inspect the view. | Я могла бы рассказать, что было дальше. Но я профессионал. Я знаю, когда нужно отойти и осмотреть вид.
(Matthis): The view’s wearing a jumper with reindeer, and has frostbite on one ear. | Вид одет в свитер с оленями. Одно ухо у него обморожено.
if straightened
  : The bow tie’s still two degrees off on the wrong side. He’s slept in it. | Бабочка всё так же отклонена в другую сторону. Он в ней спал.
if danced
  Hero (happy): Which of you is it this morning? | А сегодня утром это кто из вас?
  Matthis (happy): The one you danced with. He’s staying on. | Тот, с которым вы танцевали. Он решил остаться.
if truth
  Matthis: You told me on the first evening what you’d come for. It’s on the chair. I’ve shaken it up for you. | Вы в первый же вечер сказали, зачем приехали. Она на стуле. Я её взбил.
Matthis (surprised): Well? How many? | Ну? Сколько?
? : Question 40. The pillows. | Вопрос сороковой. Подушки.
  * Three. | Три.
      Hero (happy): One for the beds. One for the soup. | Одна за кровати. Одна за суп.
      Matthis (surprised): And the third? | А третья?
      Hero: It’s the ninth day. Have I mentioned leaving? | Девятый день. Я хоть раз заговорила об отъезде?
      note three
  * One. “Not to be collected.” | Одна. «Изъятию не подлежит».
      Matthis (surprised): Can you write that? | А так можно?
      Hero (happy): I’ve got a pencil, and my editor’s busy. | У меня карандаш, а мой редактор занят.
      note one_pillow
  * None. | Ни одной.
      Matthis (sad): I see. | Понятно.
      Hero (happy): Pillows are for hotels. In hotels they don’t ask whether you’ve eaten. | Подушки дают отелям. А в отелях не спрашивают, ела ли ты.
      (Flaum, happy): Mr Flaum offers to put “As slept on at the Aurelia” on every pillow, for a fee. It pays for the coal until spring. And the spring after. | Господин Флаум готов платить за надпись «На таких спят в „Аурелии“» на каждой подушке. Угля хватит до весны. И до следующей тоже.
(Hero): Question 39 I’d left out. “What sort of people stay there?” I copy out his other register, all seven years of it. I don’t ask him. | Вопрос тридцать девятый я пропустила. «Кто там останавливается?» Переписываю вторую книгу Маттиса, все семь лет. Его самого не спрашиваю.
(Driver): The driver’s turning the sledge. There’s one seat free. | Возница разворачивает сани. Есть одно свободное место.
? Driver: Happy Easter, miss. Just in case. | С Пасхой вас. На всякий случай.
  * Happy Easter. I’m staying. | И вас с Пасхой. Я остаюсь. [if Matthis >= 6]
      : He isn’t surprised. Neither’s the sledge. | Возница не удивлён. Сани тоже.
      Matthis (surprised): For how long? | Надолго?
      Hero (happy): I haven’t booked. | Я не бронировала.
      Matthis (happy): We expect everybody. | Мы ждём всех.
      : He says it in his own voice. Then for a while nobody says anything, and I notice nothing at all. Not one thing. | Он говорит это своим голосом. Потом мы некоторое время молчим, и я ничего не замечаю. Впервые в жизни. Совсем ничего.
  * Go. And book Number Eight for next January. | Уехать. И забронировать восьмой на следующий январь.
      Matthis (happy): What name? | На какое имя?
      Hero (happy): %pname%. | %pname%.
      (Matthis, happy): He writes it in the register without asking how it’s spelt. I look back as far as the first bend, and a bit further. | Он записывает и не спрашивает, как пишется. Я оглядываюсь до первого поворота. И после него тоже.
      note went
  * Ask what the cook’s making for dinner. | Спросить, что сегодня готовит повар.
      Matthis (happy): What would you like? | А что вы любите?
      : It’s a short question. Nobody’s ever put it to me in a hotel without a menu in their hand. | Короткий вопрос. В отелях мне его ещё никто не задавал без меню в руках.
      : The sledge leaves without me. I’ll take the next one. Or the one after Easter. | Сани уезжают без меня. Поеду на следующих. Или на тех, что после Пасхи.
(Hero): By Easter this form will be in print, with the twins, the widow and a lion tamer. One question’s left. “41. Number Nine: occupied?” | К Пасхе анкету напечатают, с близнецами, вдовой и укротителем. Остался один вопрос. «41. Девятый номер: занят?»
if went
  (nobody): Even behind the bend I can hear it, from under the snow: a waltz. Two people are humming along, half a bar apart. | Даже за поворотом слышно: из-под снега доносится вальс. Подпевают двое, с разницей в полтакта.
else
  (nobody): From under the snow comes a waltz. Two people are humming along, half a bar apart. | Из-под снега доносится вальс. Подпевают двое, с разницей в полтакта.
(Hero, happy): I write: “Yes. Both cups.” | Пишу: «Да. Обе чашки».
