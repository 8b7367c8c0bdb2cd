title: No Vacancies | Мест нет

scene lobby
music adventure
wear Hero 0
wear Matthis 6
wear Aurelia 1
wear Ambros 0
wear Flaum 0
: On Easter Saturday the Hotel Aurelia is full to the last bed. None of the guests exists. | В субботу накануне Пасхи в «Аурелии» заняты все кровати. Ни одного из постояльцев не существует.
Matthis (happy): Eleven rooms, eighteen guests. The lion tamer would like a longer bath. | Одиннадцать номеров, восемнадцать гостей. Укротитель просит ванну подлиннее.
if went
  Hero: I’d booked Eight for January. I’m nine months early. | Я бронировала восьмой на январь. Приехала на девять месяцев раньше.
  Matthis (happy): It’s ready. It’s been ready since your sledge went round the bend. | Он готов. С той минуты, как ваши сани скрылись за поворотом.
else
  Hero: I came for one night. That was in January. I still haven’t booked. | Я приехала на одну ночь. В январе. И до сих пор ничего не забронировала.
  Matthis (happy): We expect you daily. | Мы ждём вас каждый день.
: The desk bell still has one fingerprint on it. It’s mine. He’s been polishing round it since January. | На латунном звонке всё ещё один отпечаток. Мой. С января Маттис полирует вокруг.
(nobody): Then a hand comes down on the bell. It isn’t his, and it isn’t mine. | И тут на звонок опускается рука. Не его и не моя.
(Twins): Two old gentlemen in the same hat, back to back. “Room Two,” says one. “Tell him I was going to say that,” says the other. | Два старичка в одинаковых шляпах, спиной друг к другу. «Второй номер», — говорит один. «Передайте ему, что это хотел сказать я», — говорит другой.
Matthis (surprised): “Twins. Haven’t spoken since the business with the boat.” | «Близнецы. Не разговаривают после той истории с лодкой».
: He’s only reading it out. | Он просто читает вслух.
Twins (angry): WHO told you about the boat? | КТО вам рассказал про лодку?
Matthis (surprised): I made you up. Seven years ago. It was a Tuesday. | Я вас выдумал. Семь лет назад. Во вторник.
(Widow): Behind them waits a widow with a birdcage. | За ними ждёт вдова с птичьей клеткой.
(Tamer): Behind her, a man with a moustache and a scar asks how long the bath is. | За ней человек с усами и шрамом спрашивает, какой длины ванна.
if expert
  : It’s the very moustache. I corrected it myself, in January, on Aurelia. | Усы те самые. Я лично исправляла их в январе, на Аурелии.
place lobby_full
Matthis (surprised): They can’t come in yet. They aren’t real! | Им ещё рано. Их не существует!
(Hero, sad): The spring Guide came out on Monday. It’s been in my pocket ever since, and every day it weighs more. | В понедельник вышел весенний «Путеводитель». С тех пор он у меня в кармане и с каждым днём всё тяжелее.
? Matthis: You’re studying the ceiling. That’s what I do. | Вы изучаете потолок. Это мой приём.
  * It was me. I copied out your other register. | Это я. Я переписала вашу вторую книгу. [Matthis +1]
      Hero (sad): “What sort of people stay there?” It was the only honest answer in the house. | «Кто там останавливается?» Честнее ответа в доме не нашлось.
      Matthis (sad): You might have asked me. | Могли бы спросить меня.
  * Give him the Guide, open at the page. | Отдать ему «Путеводитель», открытый на нужной странице.
      (Matthis): He reads it standing up, with one finger under the line, as he was taught by a man behind a wall. | Он читает стоя и водит пальцем по строчке. Так его научил человек за стеной.
      Matthis (sad): You’ve even left in the birthdays. | Вы даже дни рождения оставили.
  * We expect everybody. It saves time. | Мы ждём всех. Так быстрее.
      (Matthis, happy): He nearly laughs. Then he sees the grey book sticking out of my pocket. | Он почти смеётся. Потом замечает серую книжку, которая торчит у меня из кармана.
      Matthis (sad): Oh. You wrote it down. | А. Вы это записали.
(Harrow): Down the stairs comes Miss Harrow, pencil first. Since January the Guide’s been edited from Number Nine. | По лестнице спускается карандаш, за ним госпожа Харроу. С января «Путеводитель» редактируют из девятого номера.
Harrow: Forty thousand copies. Sixteen people have recognised themselves. | Сорок тысяч экземпляров. Шестнадцать человек себя узнали.
Hero (surprised): You printed all of it? You cut commas! | Вы напечатали всё? Вы же запятые вычёркиваете!
Harrow: I did try. There was nothing to take out. | Я пыталась. Там нечего вычеркнуть.
(Hero, surprised): I’ve heard her sigh over the alphabet. Matthis has no idea what he’s just been given. | При мне она вздыхала над алфавитом. Маттис даже не представляет, что ему сейчас вручили.
if three
  Harrow: The third pillow I checked in person. Twelve weeks, and nobody in Nine has mentioned leaving. | Третью подушку я проверила лично. Двенадцать недель, и в девятом никто не заговаривал об отъезде.
else if one_pillow
  Harrow: “Not to be collected.” The board asked on whose authority. I said, on mine. | «Изъятию не подлежит». Правление спросило, кто это решил. Я сказала: я.
else
  Harrow: Without a pillow you aren’t a hotel. I put you under “Other”. It’s the only page that people read for pleasure. | Без подушек вы не отель. Я поставила вас в «Прочее». Единственный раздел, который читают для удовольствия.
Matthis (surprised): So they read what I’d made up. And they came. | Значит, они прочли, как я их придумал. И приехали.
(Matthis, surprised): Sixteen people hold out their hands for a key. He spreads his arms in front of the board. | Шестнадцать человек протягивают руку за ключом. Маттис закрывает доску собой.
Clerk (sad): I’m terribly sorry. There’s nothing free. | Мне ужасно жаль. Мест нет.
Hero (surprised): Who’s in Two? | А кто во втором?
Clerk: The twins. | Близнецы.
: He isn’t joking. He’s been baking them birthday cakes for seven years. You don’t put people like that out in the snow. | Он не шутит. Семь лет он печёт им торты на день рождения. Таких людей на снег не выставляют.
? Matthis: They were here when nobody was. | Они были здесь, когда не было никого.
  * They aren’t leaving. They’ve arrived. | Они не уезжают. Они приехали. [Matthis +1]
      : He thinks it over. Then he dips his pen, and behind every name, in his best hand, he writes “Arrived”. | Он обдумывает это. Потом макает перо и напротив каждого имени лучшим своим почерком выводит: «Прибыл».
  * Then they’ll have to share. | Значит, придётся потесниться.
      Matthis (surprised): Do you think they’d mind? | Думаете, они не обидятся?
      Twins: We’ve had worse company. | Бывали соседи и похуже.
      : They say it to the wall. In Room Two there are now four glasses for toothbrushes. | Это они сообщают стене. Во втором номере теперь четыре стакана для зубных щёток.
  * See the old ones off, properly. | Проводить прежних. Как положено. [14 hearts as old_guests]
      wear Matthis 1
      (Porter): The new ones get soup. The old ones get the porter. He carries down luggage that isn’t there, and it’s heavy. I hold the back door. | Новым подают суп. Прежним — носильщика. Он несёт вниз вещи, которых нет, и они тяжёлые. Я держу заднюю дверь.
      Porter (sad): Your gloves, madam. You always forget them. | Ваши перчатки, сударыня. Вы их вечно забываете.
      : When the last of them has gone, he shows me a page that I’ve never seen. “Room Eight.” | Когда уходит последний, он показывает мне страницу, которой я не видела. «Восьмой номер».
      Matthis: “Notices everything. Puts bells straight. Hums on the stairs, and would deny it.” | «Замечает всё. Поправляет звонки. На лестнице напевает, но ни за что не признается».
      Hero (angry): I don’t hum! | Я не напеваю!
      Matthis (happy): “And would deny it.” | «Но ни за что не признается».
      : In the column “Departure” he’s drawn a goose, a very fierce one. It’s so that nobody will dare to write anything there. | В графе «Отъезд» нарисован гусь, очень злой. Чтобы никто не посмел туда что-нибудь вписать.
      card goose
      wear Matthis 6
      set Matthis +2
      note page_eight

scene kitchen
music adventure
wear Matthis 2
(Hero): For seven years this house had staff and no guests. Tonight it’s got guests, and it turns out that there never was any staff. | Семь лет в этом доме был персонал и не было гостей. Сегодня гости есть. И тут выясняется, что не было персонала.
Cook (surprised): Who’s taking up the bags? Ah. Me. And who’s at the desk? Ah. | Кто понесёт чемоданы? А. Я. А за стойкой кто? А.
Aurelia (happy): In January we were eleven guests for one gentleman. We can be six staff for sixteen. | В январе мы были одиннадцатью гостями на одного господина. Побудем и персоналом на шестнадцать.
: Out of a drawer she takes six bow ties on elastic. Every one of them hangs two degrees off level. | Она достаёт из ящика шесть бабочек на резинках. Все до одной висят криво. На два градуса.
Hero (surprised): It’s the ELASTIC! | Это РЕЗИНКА!
if straightened
  Hero (surprised): You knew! And you let me straighten it for half the night! | Вы знали! И полночи давали мне поправлять бабочку!
  Matthis (happy): I didn’t like to interrupt. | Не хотелось вас прерывать.
(Flaum, happy): Mr Flaum, who was only staying till the thaw, takes the bags. Miss Harrow takes the desk, and corrects the guests’ signatures. | Господин Флаум, который оставался только до оттепели, берёт чемоданы. Госпожа Харроу встаёт за стойку и исправляет гостям подписи.
? Aurelia: And you, dear? What can you do? | А вы, милая? Что вы умеете?
  * Wait at table. I’ve watched it often enough. | Подавать. Я насмотрелась.
      Hero (happy): Four hundred and twelve head waiters. I do the one from Trieste, with the eyebrow. | Четыреста двенадцать метрдотелей. Изображаю того, из Триеста, с бровью.
      : At table three they sit up straight. At table five they apologise for the crumbs. | За третьим столиком выпрямляют спины. За пятым извиняются за крошки.
      note served
  * Cook. | Готовить. [Matthis +1]
      Cook (happy): Stir. Don’t inspect it. Stir. | Мешайте. Не проверяйте. Мешайте.
      : He puts his hand over mine on the spoon, to show me the speed. It’s a very slow soup. | Он кладёт руку поверх моей, показать, с какой скоростью. Суп оказывается очень неторопливый.
      note cooked
  * Complain. | Жаловаться.
      Aurelia (happy): Splendid! A house without complaints looks as if nobody’s staying there. | Чудесно! Если в отеле никто не жалуется, кажется, что там никто не живёт.
      (Hero): I sit down among the guests and send back the water. Three people thank me. They hadn’t dared. | Сажусь среди гостей и отсылаю обратно воду. Трое меня благодарят: сами они не решались.

scene dining_full
music romantic
wear Matthis 0
(Hero, happy): Sixty places are laid, and at sixteen of them somebody’s blowing on a spoon. I could listen to it all night. | Накрыто на шестьдесят персон, и на шестнадцати местах дуют на ложку. Я бы слушала это до утра.
Ambros (sad): It’s a very full room. | Очень полный зал.
: He’s got as far as the threshold. For twenty-six years he’s dined with one empty chair. | Дальше порога он не идёт. Двадцать шесть лет он ужинал с одним пустым стулом.
Harrow: Scarf. | Шарф.
wear Ambros 1
(Ambros, happy): He puts it on. After that he can do anything. By the pudding there’s a swan on every table. | Он надевает шарф. После этого он может всё. К десерту на каждом столике по лебедю.
(nobody): Number Seven’s table is still empty. The register says: “A couple, just married. They laugh at breakfast.” | Столик седьмого номера всё ещё пустует. В книге написано: «Молодожёны. За завтраком смеются».
Matthis (sad): The others have all come. I’ve kept their soup warm. | Остальные все приехали. Я держу их суп на плите.
: Whenever the door opens he turns round, with six plates on one arm. It’s never them. | Стоит двери открыться, он оборачивается, с шестью тарелками на руке. Каждый раз не они.
music fear
(nobody): At nine minutes past nine a bell rings in the kitchen. Once, briefly. The ninth. | В девять минут десятого на кухне звякает колокольчик. Один раз, коротко. Девятый.
(Ambros): On my left stands Ambros Vell, with the bread. On my right stands Miss Harrow, with the mustard. | Слева от меня стоит Амброс Велль с хлебом. Справа госпожа Харроу с горчицей.
Ambros (surprised): But we’re here. | Но мы же здесь.
Harrow (surprised): Both of us. I’ve counted. | Оба. Я пересчитала.
Hero (surprised): Then who’s in Number Nine? | Тогда кто в девятом?
? [timed] (nobody): It rings again. | Звонят ещё раз.
  * Down the dumbwaiter! | Вниз на подъёмнике!
      (Hero, surprised): It’s built for soup. I arrive folded like a napkin. It’s a sort of swan. | Он рассчитан на суп. Приезжаю сложенная, как салфетка. Лебедем.
  * Through the roses! | Через розочки!
      (Matthis, surprised): Matthis takes the stairs four at a time, holding a full sauce boat. He doesn’t spill a drop. I do look. | Маттис летит вниз через три ступеньки с полным соусником. Ни капли. Я проверяла.
  * Pull the rope, and ask! | Дёрнуть верёвку и спросить!
      (nobody): Two little tugs, as polite as I can make them. The rope thinks about it. Then it chirps. | Два рывка, вежливых, как только могу. Верёвка раздумывает. Потом чирикает.

scene room_nine
music romantic
(Flaum, sad): In the armchair sits Mr Flaum with a pillow on his knees. On the pillow sits a canary. In the other chair sits the widow from Number Four. | В кресле сидит господин Флаум, на коленях у него подушка. На подушке канарейка. В другом кресле сидит вдова из четвёртого.
Flaum (sad): I was only bringing up the lady’s bag. I went the wrong way. And she asked me whether this pillow was any good. | Я только нёс даме чемодан. И заблудился. А она спросила, хорошая ли это подушка.
Flaum (surprised): And I didn’t know! Thirty years in pillows! I’ve never had anybody to ask! | А я не знаю! Тридцать лет в подушках! Мне же не у кого было спросить!
(calm): So they rang for a second opinion. And for a second cup. | Вот они и позвонили. Понадобилось второе мнение. И вторая чашка.
(Harrow): In Number Nine the second cup is a delicate matter. Miss Harrow looks at hers for a moment. Then she pours it out for the widow. | Вторая чашка в девятом номере — дело тонкое. Госпожа Харроу смотрит на свою. Потом наливает в неё чай и отдаёт вдове.
Harrow: It’s done enough waiting. | Хватит ей ждать.
? Flaum: What do I do now? It isn’t on my price list. | Что мне теперь делать? В прейскуранте этого нет.
  * Tell her about the goose. | Расскажите ей про гуся.
      (Widow): He tells her. It takes forty minutes. At the end she asks what the goose was called. | Он рассказывает. Сорок минут. В конце она спрашивает, как гуся звали.
      Flaum (sad): Clothilde. | Клотильда.
  * Show her the price list. | Покажите ей прейскурант.
      (Widow): She reads it from the first feather to the last. “Two,” she says then. “I’d like them side by side.” | Она читает его от первого пёрышка до последнего. «Две, — говорит она. — Рядом».
  * Ask her to dance. | Пригласите её танцевать.
      if flaum_danced
        (Flaum, happy): He dances like a feather, as he did that Wednesday. It’s only that this time his eyes are open. | Он снова пёрышко, как в ту среду. Только глаза на этот раз открыты.
      else
        (Flaum, happy): It turns out that he dances like a feather. The canary keeps time. It’s the first in this room to do so. | Оказывается, танцует он, как пёрышко. Канарейка держит такт. В этом номере такое впервые.

scene corridor
music romantic
wear Matthis 5
(Matthis): Midnight. Behind the roses four people and a canary are humming a waltz. Matthis stands in front of Number Seven with a candle. | Полночь. За розочками четверо и канарейка напевают вальс. Маттис стоит со свечой у седьмого номера.
if page_eight
  Matthis (happy): You’re humming, too. | Вы тоже напеваете.
  Hero (angry): That’s the WALLPAPER. | Это ОБОИ.
Matthis (sad): I rubbed out their line so often. Perhaps that’s why they can’t find the way. | Я столько раз стирал их строчку. Может, поэтому они не нашли дорогу.
? Matthis: Ought I to take the bottle out of their bed? | Убрать грелку из их постели?
  * Leave it. They’ll come down to breakfast. | Оставьте. К завтраку они спустятся.
      Matthis (surprised): From where? | Откуда?
      Hero (happy): I’m an inspector. I only count the guests. Where they come from is your department. | Я инспектор. Я гостей считаю. Откуда они берутся, это по вашей части.
  * Give it to me. My feet are like ice. | Отдайте мне. У меня ноги ледяные. [Matthis +1]
      : He gives it to me. He tries it on his wrist first. | Он отдаёт. Сначала пробует на запястье.
  * Go round the house with him, and put out the lamps. | Обойти с ним дом и погасить лампы. [15 hearts as lamps_out]
      : Forty windows. In January there was a light in nine. Tonight I count forty, and then again, for the pleasure of it. | Сорок окон. В январе горело девять. Сегодня насчитываю сорок. И пересчитываю, просто для удовольствия.
      : At each door he listens, and tells me who’s snoring. He had that right, too, in every case, seven years ago. | У каждой двери он прислушивается и говорит мне, кто храпит. Это он тоже угадал, ещё семь лет назад.
      Matthis: That’s the last one. Shall I? | Это последняя. Гасить?
      : It goes out by itself, because neither of us is looking at it. He kisses me, or I him. I check it a second time. It’s habit. | Она гаснет сама, потому что на неё никто не смотрит. Он меня целует. Или я его. На всякий случай проверяю ещё раз. Привычка.
      set Matthis +2

scene terrace_breakfast
music adventure
wear Matthis 3
(nobody): Easter Sunday. The eggs have been painted by a retired lion tamer. They’re all striped. | Пасхальное воскресенье. Яйца раскрасил отставной укротитель. Все в полоску.
if served
  (Hero): Next to my plate lies a tip. So that’s what they look like from this side. | Возле моей тарелки лежат чаевые. Вот, значит, как они выглядят с этой стороны.
else if cooked
  (Hero): Somebody has put my soup into the visitors’ book. “Courageous.” | Мой суп попал в книгу отзывов. «Смело».
else
  (Hero): Next to my plate stands a glass of water, with a note. “Is this one better?” It’s signed by the porter, the waiter and the cook. | Возле моей тарелки стакан воды и записка: «Эта лучше?» Подписали носильщик, официант и повар.
(Matthis): Matthis has laid the table for Number Seven, with two cups. It’s the only one left. So that’s where we sit down. | Маттис накрыл и для седьмого номера, на две чашки. Других свободных мест нет. Там мы и садимся.
(nobody): At the next table one of the twins coughs. Everybody looks up at the mountain. But it was only him. | За соседним столиком кашляет один из близнецов. Все поднимают глаза на гору. Но нет, это он.
: “The jam,” he says. To his brother. | «Варенье», — говорит он. Своему брату.
: You could hear the snow melt. “What about it?” says his brother, after forty years. | Слышно, как тает снег. «Что варенье?» — отвечает брат, через сорок лет.
: “You’re sitting in it.” | «Ты в нём сидишь».
(Matthis, happy): It starts somewhere in Matthis’s shoulders. I bite my napkin. It’s no use. | Начинается это у Маттиса где-то в плечах. Я кусаю салфетку. Не помогает.
if not_jam
  Matthis (happy): You said it wasn’t the jam! | Вы говорили, это не варенье!
  Hero (happy): I’ve been wrong before! Once! In Trieste! | Я уже ошибалась! Один раз! В Триесте!
else
  Matthis (happy): Seven years I’ve wondered what they laugh about! | Семь лет я думал, над чем же они смеются!
  Hero (happy): It’s the JAM! | Это ВАРЕНЬЕ!
(Harrow): We laugh till the cups ring. When I can see again, Miss Harrow’s standing at our table with the register. | Мы смеёмся так, что звенят чашки. Когда я снова что-то вижу, у нашего столика стоит госпожа Харроу с книгой гостей.
? Harrow: “Seven. A couple. They laugh at breakfast.” Is that a misprint? | «Седьмой. Пара. За завтраком смеются». Это опечатка?
  * No. Leave it as it stands. | Нет. Оставьте как есть.
      Harrow (happy): I wasn’t going to touch it. | Я и не собиралась трогать.
  * There’s a comma missing. | Тут не хватает запятой.
      (Matthis): Between the two cups Matthis puts his hand on mine. | Между двумя чашками Маттис кладёт свою руку на мою.
      Harrow (happy): Not any more. | Уже хватает.
  * Ask us again tomorrow. At breakfast. | Спросите завтра. За завтраком.
      Matthis (happy): I’ll lay for two. | Я накрою на двоих.
      Harrow: Don’t take twenty-six years over it. | Только не тяните двадцать шесть лет.
(Harrow): She licks her pencil and writes one word: “Arrived.” | Она слюнит карандаш и пишет одно слово: «Прибыли».
(Driver): The driver has brought up the post. He looks at the mountain, and then at my feet. I’m wearing slippers. | Возница привёз почту. Он смотрит на гору, потом на мои ноги. На мне тапочки.
Driver (happy): Merry Christmas, miss. | С Рождеством вас.
end book
