title: The Last Tram | Последний трамвай | 終電
next: Next: somebody orders a cup of tea. There’s nobody there, and it’s got something on its conscience. | Дальше: кто-то заказывает чашку чая. В зале никого, и у этого «никого» что-то на совести. | 次の夜：誰かがお茶を頼む。お客は一人もいない。その「誰か」は、何かを気に病んでいる。

scene street_rain
music drama
: It’s raining, but politely. At the tram stop there’s a new notice. | Идёт дождь, но вежливо. На остановке новое объявление. | 雨。ただし、遠慮がちに。停留所に、新しい貼り紙がある。
: “From tomorrow, trams ALL NIGHT! No more waiting!” | «С завтрашнего дня трамваи ходят ВСЮ НОЧЬ! Больше не надо ждать!» | 「明日から、電車は朝まで走ります！　もうお待たせしません！」
Hero (happy): How practical! | Как удобно! | なんて便利なの！
(Hero, surprised): I’m halfway across the street before I’ve understood it. Then I run. | Понимаю я это на середине улицы. И бегу. | 通りの真ん中まで来て、やっと意味がわかった。私は走りだした。

scene tearoom
Hero (surprised): From tomorrow there isn’t a last tram! | С завтрашнего дня нет последнего трамвая! | 明日から、終電がなくなるんです！
(sad): “Open from the last tram to the first.” It’s on the door. Nobody’s ever read it as a threat. | «Открыто от последнего трамвая до первого». Так написано на двери. До сих пор это не звучало как угроза. | 「終電から始発まで、やってます」。ドアの札だ。それが脅し文句に見えたことは、一度もなかった。
Tilda: Then we’ll be a wall. Walls sleep well. I don’t mind a bit. | Значит, будем стеной. Стены хорошо спят. Мне всё равно. | なら、壁になるだけさ。壁はよく眠れる。あたしは平気だよ。
Kettle: FWEEEEEEEEE! | ФИ-И-И-И-И-И! | ピィィィィィーーーッ！！
Tilda (sad): I know. | Знаю. | わかってるよ。
if felix_lock
  Felix (angry): But I’ve only just put in the lock! | Но я же только что врезал замок! | 錠をつけたばかりなのに！
  Tilda (sad): A lock’s for a house that opens again, dear. What never opens is a wall. | Замок — для дома, который потом откроют, милый. А что не открывается, то стена. | 錠ってのは、また開ける店のものさ。開かない店は、ただの壁だよ。
else if felix_told
  Felix (sad): But I’ve only just found it. Next door! | Но я же только что её нашёл. За стеной! | 見つけたばかりなのに。隣だったのに！
else
  Felix (sad): But I can see the whole house now. Even the drainpipe. | Но я уже вижу весь дом. Даже водосточную трубу. | もう、店がぜんぶ見えるようになったのに。雨どいまで。

(Berta): The bell. Berta takes off her gloves and puts them on the counter. | Колокольчик. Берта снимает перчатки и кладёт на стойку. | 鈴が鳴る。ベルタは手袋をはずして、カウンターに置いた。
Berta: I’m the one who’s got to drive it. Somebody in an office has been given a ruler. | А водить-то мне. Кому-то в конторе подарили линейку. | 運転するのは、このあたしだ。事務所の誰かが、定規をもらったらしいね。
? Berta: Say something. But not “How practical”! | Скажи что-нибудь. Только не «как удобно»! | 何か言っとくれ。ただし「便利ですね」は、なしだ！
  * What about your tea break? | А как же ваш перерыв на чай? | お茶の休憩は、どうなるんですか？
      : She opens the new timetable. She turns it upside down and shakes it. There’s no tea in it. | Она открывает новое расписание. Переворачивает, трясёт. Чая в нём нет. | 彼女は新しい時刻表を開き、逆さにして振った。お茶は出てこなかった。
  * Have a Sunday at the lake. | Выпейте «Воскресенье на озере». | 「湖の日曜日」をどうぞ。
      Berta: Is he in it? | Он там? | あいつ、いるかい？
      : I lift the lid and look. The brother-in-law’s swimming. | Приподнимаю крышку. Зять плавает. | ふたを開けて、のぞいてみた。義理の弟は、泳いでいた。
  * … | … | ……
      Berta: Thank you. That’s the best thing I’ve heard all day. | Спасибо. Лучшее, что я сегодня слышала. | ありがとうよ。今日聞いた中で、いちばんいい。

place tearoom_full
(nobody): By two o’clock we’re full. It’s got about. Everybody’s ordered, and nobody’s paying. | К двум часам у нас полно. Слух разошёлся. Все заказали, и никто не платит. | 二時には満席になった。噂が広まったのだ。みんな注文したのに、誰も払わない。
Fog (sad): The best thing that’s happened to me today is tonight. I’d so like to keep it. | Самое хорошее, что со мной сегодня было, — вот эта ночь. Мне бы так хотелось её оставить. | 今日いちばんいいことは、今夜なんです。これは、とっておきたくて。
(nobody): We all look up at the ceiling. For a long time nothing creaks. Then a small lamp goes on above the counter. | Мы все смотрим на потолок. Долго ничего не скрипит. Потом над стойкой загорается маленькая лампа. | みんなで天井を見上げた。長いあいだ、何もきしまなかった。やがてカウンターの上に、小さな灯りがともった。
Tilda (surprised): Well, I never. It’s on the house. | Ну и ну. За счёт дома. | おやまあ。今夜は、店のおごりだとさ。
if paid_back
  (Emil, happy): Emil has brought all the flowers that he still owed her. We’re serving tea in the middle of a meadow. | Эмиль принёс сразу все цветы, которые был должен. Мы разносим чай посреди луга. | エミールは、残りの花を、ぜんぶ一度に持ってきた。私たちは野原の真ん中でお茶を運んだ。
else if forgot or flowers
  (Emil): Emil puts a warm roll back into his pocket. He’d brought it along to pay with. | Эмиль прячет обратно в карман тёплую булочку. Он принёс её, чтобы было чем заплатить. | エミールは、焼きたてのパンをポケットに戻した。お代にするつもりで、持ってきたのだ。
else
  Tilda (surprised): But then Emil hasn’t paid, either. | Но тогда и Эмиль не заплатил. | ということは、エミールも払ってないんだね。
  (Tilda, sad): She sits down. Tomorrow he’ll know who she is. And tomorrow she’ll be a wall. | Она садится. Завтра он будет знать, кто она. А завтра она будет стеной. | 彼女は腰をおろした。明日になっても、彼は彼女のことを覚えている。そして明日、ここは壁になる。

music romantic
(Felix): Felix is drying cups beside me. He’s been drying the same one for a quarter of an hour. | Феликс рядом со мной вытирает чашки. Одну и ту же, уже четверть часа. | 隣でフェリックスがカップを拭いている。同じ一つを、もう十五分も。
? Felix: If it’s the last night, what would you still like to do? | Если это последняя ночь, что бы вы ещё хотели успеть? | 最後の夜だとしたら、何をしておきたいですか？
  * Read you the labels. | Почитать вам подписи. | 茶筒の札を、読んであげたい。
      : At “A stranger held the door for me” he gets up and holds the door for me. I hadn’t been going anywhere. | На «Незнакомый человек придержал мне дверь» он встаёт и придерживает мне дверь. Я никуда не собиралась. | 「知らない人がドアを押さえていてくれた」のところで、彼は立ち上がり、私のためにドアを押さえた。どこへも行くつもりはなかったのに。
  * Drink a cup of my own. | Выпить чашку чая самой. | 自分のぶんを、一杯飲みたい。
      : He takes down the only tin without a label. It’s empty. | Он снимает единственную банку без подписи. Она пустая. | 彼は、札のないただ一つの茶筒をおろした。からっぽだった。
      Felix (happy): That one’s tomorrow. | Это завтра. | これは、明日です。
  * See the roof. With you. | Побывать на крыше. С вами. | 屋根に上がってみたい。あなたと。 [18 hearts as roof]
      place roof
      (nobody): The house lets down a ladder. I didn’t know it had one. Up there are two chimneys, just the right height to sit on. | Дом спускает лестницу. Я и не знала, что она у него есть. Наверху две трубы, как раз чтобы сидеть. | 店が、はしごを下ろしてくれた。そんなものを持っていたとは。屋根には煙突が二つ。腰かけるのに、ちょうどいい高さだ。
      Felix: I’ve made keys for nearly all of those windows. | Почти ко всем этим окнам я делал ключи. | あの窓のほとんどは、僕が鍵をつくった家なんです。
      Hero (happy): And where would you like to go in? | И куда бы вам хотелось войти? | それで、どこに入りたいですか？
      (Felix, happy): He thinks about it. It’s stopped raining, but he puts up Emil’s umbrella. Then he kisses me. | Он думает. Дождь кончился, но он раскрывает зонт Эмиля. И целует меня. | 彼は考えた。雨はもうやんでいるのに、エミールの傘を広げた。それから、私にキスをした。
      (nobody): Below us a whole house holds its breath, so as not to creak. | Под нами целый дом задерживает дыхание, чтобы не скрипнуть. | 足の下で、店がまるごと息を止めている。きしまないように。
      note roof
      card rooftop
      place tearoom_full

music drama
(nobody): Half past four. Behind the button shop it’s getting light. | Половина пятого. За магазином пуговиц светает. | 四時半。ボタン屋のうしろが、明るくなってきた。
(Hero, happy): I do my sums. The first time I came, I had nothing to pay with. Tonight I’ve got a whole room full. | Считаю. Когда-то мне нечем было заплатить. А теперь у меня полный зал. | 私は計算する。はじめて来た夜、私には払うものが何もなかった。今は、部屋いっぱいにある。
? Tilda: Well, child? You’ve got that look. | Ну, милая? У тебя такое лицо. | どうしたんだい。何か思いついた顔だね。
  * If the trams don’t stop, we’ll have to get on. | Раз трамваи не останавливаются, надо садиться. | 電車が止まらないなら、乗ればいいんです。
      goto aboard
  * What is a last tram, really? | А что такое последний трамвай? | そもそも、終電って何でしょう？
      goto missed

# The teahouse goes by tram.
label aboard
scene street_dawn
music adventure
(Berta): At ten to five the tram stops outside. Berta looks the house up and down. | Без десяти пять у двери останавливается трамвай. Берта оглядывает дом сверху донизу. | 四時五十分、店の前で電車が止まった。ベルタは店を、上から下まで眺めた。
Berta: You’ll have to breathe in. | Придётся втянуть живот. | お腹を引っこめてもらうよ。
(nobody): The house breathes in. | Дом втягивает. | 店は、引っこめた。
: Nearly everything fits. That’s how it is when you move. | Помещается почти всё. При переездах всегда так. | だいたい、入った。引っ越しというのは、そういうものだ。
? Berta: One thing will have to stay here. Well? | Что-то одно придётся оставить. Ну? | 一つだけ、置いていきな。どれにする？
  * The till. | Кассу. | レジ。
      Tilda (happy): We’ve never had one. | Кассы у нас никогда не было. | うちには、もとからないよ。
      : And the last chair slides in as if somebody had buttered it. | И последний стул проскальзывает, как по маслу. | すると最後の椅子が、バターでも塗ったように、するりと入った。
  * The wall. | Стену. | 壁。
      : It stays where it’s always been. Somebody chalks on it: “Gone for a ride.” | Она остаётся, где была. Кто-то пишет на ней мелом: «Уехали кататься». | 壁は、もとの場所に残った。誰かがチョークで書いた。「ただいま、おでかけ中」
  * The doorstep. | Ступеньку. | 戸口の段差。
      Berta: A tram comes with one. | В трамвае есть своя. | 電車にも、ちゃんとついてるよ。
      : So Tilda can go on telling everybody to mind it. | Так что Тильде и дальше будет о чём предупреждать гостей. | だからティルダは、これからも言える。「段差に気をつけて」
scene tram_tearoom
music romantic
: The next night the tram has yellow windows, all steamed up. It smells of toast as far as the terminus. | На следующую ночь у трамвая жёлтые запотевшие окна. Хлебом пахнет до самой конечной. | 次の夜、電車の窓は黄色く灯り、すっかり曇っていた。終点まで、トーストの匂いがした。
(Emil, happy): In the bends all the cups ring at once. Emil says it’s a chord. | На поворотах все чашки звенят разом. Эмиль говорит, что это аккорд. | カーブのたびに、カップがいっせいに鳴る。和音だ、とエミールは言う。
(Berta): Berta’s driving with a cup in one hand. Her tea break has turned up. It goes from the first stop to the last. | Берта ведёт трамвай с чашкой в руке. Перерыв на чай нашёлся: он длится от первой остановки до последней. | ベルタは片手にカップを持って運転している。お茶の休憩は、見つかった。最初の停留所から、最後の停留所まで、ずっとだ。
(Felix, happy): Felix gets off at every stop, and straight back on again. It’s me who opens the door. | Феликс выходит на каждой остановке и тут же входит обратно. Дверь ведь открываю я. | フェリックスは停留所ごとに降りて、すぐまた乗ってくる。ドアを開けるのが、私だからだ。
Berta: Linden Street! Green all the way! | Липовая! Всю дорогу зелёный! | 菩提樹通り！　ぜんぶ青だよ！
if not paid_back and not forgot and not flowers
  Emil (surprised): Tilda! I had to run for it! | Тильда! Я за вами бежал! | ティルダ！　走って追いかけましたよ！
  (Tilda, surprised): He knows her name. She puts the sugar bowl down where there isn’t any counter. | Он знает, как её зовут. Она ставит сахарницу мимо стойки. | 彼が名前を呼んだ。彼女は砂糖入れを置いた。カウンターのないところに。
else
  Tilda (happy): Hold on to the kettle! Bend! | Держите чайник! Поворот! | やかんを押さえて！　カーブだよ！
(nobody): Now and then the beams clear their throats, as if the house had something to say. Then it thinks better of it. | Иногда балки откашливаются, будто дом хочет что-то сказать. И передумывает. | ときどき、梁が咳ばらいをする。店が何か言いかけて、やめたみたいに。
(nobody): At the next stop somebody’s standing in the rain. It’s been a dreadful day, you can tell by the shoes. I take the tray and open the door. | На следующей остановке кто-то стоит под дождём. День был ужасный, видно по туфлям. Я беру поднос и открываю дверь. | 次の停留所で、誰かが雨に濡れている。ひどい一日だったのだ。靴を見ればわかる。私はお盆を持って、ドアを開けた。
Hero (happy): In or out? You’re letting the night in! | Входите или выходите? Ночь напустите! | 乗りますか、乗りませんか？　夜が入ってきてしまいますよ！
note aboard
end chapter

# What a last tram is.
label missed
scene tearoom_full
music drama
Berta: The one at the bottom of the column. | Тот, который в столбце внизу. | 時刻表の、いちばん下のやつさ。
Hero (sad): I’ve never read the column. I’ve only ever seen your tail lights. | Я никогда не читала столбец. Я видела только ваши задние огни. | 時刻表は、読んだことがないんです。見ていたのは、いつも、遠ざかる灯りだけ。
Hero (surprised): The last tram’s the one you’ve missed! | Последний трамвай — это тот, на который опоздали! | 終電って、乗り遅れた電車のことです！
(nobody): The beams creak. It’s how you’d sound if you’d been looking for your glasses all night, and had them on. | Скрипят балки. Так вздыхает тот, кто всю ночь искал очки, а они на носу. | 梁がきしんだ。ひと晩じゅう眼鏡を探していて、かけていたことに気づいた人みたいに。
Felix (surprised): But then there’s one every night! | Но тогда он есть каждую ночь! | じゃあ、毎晩あるじゃないですか！
Tilda (happy): Every night. For somebody. | Каждую ночь. У кого-нибудь. | 毎晩あるよ。誰かにはね。
Berta: Then I’d better go and get myself missed. | Тогда пойду. Надо, чтобы на меня опоздали. | じゃあ、行ってくるよ。誰かに乗り遅れてもらわなくちゃ。
music fear
Hero (surprised): Ten to five. From now on there’s no last tram. The wallpaper’s turning into bricks! | Без десяти пять. Последнего трамвая больше нет. Обои превращаются в кирпичи! | 四時五十分。もう、終電はない。壁紙が、れんがに変わっていく！
? (nobody): Everybody takes hold of something that belongs to the house. | Каждый хватается за что-нибудь, что принадлежит дому. | みんな、店のものに、しっかりつかまった。
  * The counter. | За стойку. | カウンターに。
      : It’s been worn smooth by elbows. I believe it’s holding on to me, too. | Она вытерта локтями до блеска. Кажется, она тоже за меня держится. | たくさんの肘に磨かれて、つるつるだ。カウンターのほうも、私につかまっている気がする。
  * The kettle. | За чайник. | やかんに。
      (Kettle): He’s hot, and he’s terribly brave. Neither of us whistles. | Он горячий и ужасно храбрый. Ни один из нас не свистит. | やかんは熱くて、とても勇敢だった。どちらも、鳴らなかった。
  * Felix. | За Феликса. | フェリックスに。
      Felix (surprised): But I don’t belong to the house. | Но я не принадлежу дому. | 僕は、店のものじゃありませんよ。
      Hero (happy): You do now. | Теперь принадлежите. | 今から、そうです。
place street_dawn
(nobody): Outside, Berta’s tram is at the stop. And round the corner comes somebody running, with one arm in the air and his coat buttoned up wrong. | На остановке стоит трамвай Берты. И тут из-за угла выбегает человек: рука поднята, пальто застёгнуто криво. | 停留所には、ベルタの電車。そこへ、誰かが角を曲がって走ってきた。片手を上げ、コートのボタンを掛けちがえて。
(Berta): Berta looks in the mirror. She does look, you know. Then all the doors shut at the first go, and she’s off. | Берта смотрит в зеркало. Она ведь смотрит. Потом все двери закрываются с первого раза, и трамвай уходит. | ベルタはミラーを見た。ちゃんと見ているのだ。それからドアが全部、一回で閉まって、電車は出ていった。
(nobody): He watches the lights go. He turns round. And along all four walls the bricks think better of it. | Он провожает взглядом огни. Оборачивается. И кирпичи на всех четырёх стенах передумывают. | 彼は遠ざかる灯りを見送り、振り返った。すると四方の壁で、れんがが、いっせいに思い直した。
place tearoom_full
music romantic
: “A cup of tea, please,” he says in the doorway. “The cheapest you’ve got.” | «Чашку чая, пожалуйста, — говорит он с порога. — Самого дешёвого». | 「お茶をください」と、戸口で彼は言った。「いちばん安いのを」
Tilda (happy): That one’s yours, dear. | Это к тебе, милая. | ほら、あんたのお客だよ。
if not paid_back and not forgot and not flowers
  (Emil): The next night a gentleman hangs his hat on the nail behind the curtain. He doesn’t say what a nice place it is. | На следующую ночь один господин вешает шляпу на гвоздь за занавеской. Он не говорит, как у нас хорошо. | 次の晩、一人の紳士が、カーテンの陰の釘に帽子を掛けた。なんといい店だ、とは言わなかった。
  Emil (happy): Good evening, Tilda. | Добрый вечер, Тильда. | こんばんは、ティルダ。
scene street_rain
music romantic
: The trams run all night now. It’s very practical. | Теперь трамваи ходят всю ночь. Очень удобно. | 今では、電車は朝まで走っている。とても便利だ。
(Felix, happy): Felix comes over at ten past twelve. It’s only three steps, he says, so he doesn’t need a hat. Tilda’s knitting him one. | Феликс приходит в десять минут первого. Тут всего три шага, говорит он, зачем ему шапка. Тильда вяжет ему шапку. | フェリックスは零時十分すぎにやってくる。たった三歩だから傘はいらない、と言う。ティルダは、傘立てを買った。
(nobody): Now and then the beams clear their throats, as if the house had something to say. Then it thinks better of it. | Иногда балки откашливаются, будто дом хочет что-то сказать. И передумывает. | ときどき、梁が咳ばらいをする。店が何か言いかけて、やめたみたいに。
(nobody): And every night somebody comes round the corner a moment too late. | И каждую ночь кто-нибудь выбегает из-за угла, опоздав на минуту. | それでも毎晩、誰かが一足遅れて、角を曲がってくる。
: Between the locksmith’s and the button shop there’s a yellow window. I’ve got the tray ready. | Между мастерской ключей и магазином пуговиц горит жёлтое окно. Поднос у меня наготове. | 鍵屋とボタン屋のあいだに、黄色い窓がある。お盆の用意は、できている。
Hero (happy): In or out? You’re letting the night in! | Входите или выходите? Ночь напустите! | 入りますか、出ますか？　夜が入ってきてしまいますよ！
