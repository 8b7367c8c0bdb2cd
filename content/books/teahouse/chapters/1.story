title: The House Without a Till | Дом, где нет кассы | レジのない店
next: Next: the locksmith next door has made four thousand keys. For a wall. | Дальше: сосед сделал четыре тысячи ключей. От стены. | 次の夜：隣の鍵屋は、鍵を四千本つくった。壁を開けるために。

scene street_wall
music drama
(Hero, sad): The last tram leaves at twelve minutes past midnight. I get there at thirteen past. | Последний трамвай уходит в двенадцать минут первого. Я прихожу в тринадцать. | 最後の路面電車は零時十二分発。私が停留所に着いたのは、零時十三分。
: It’s raining. Not in general. On me. | Идёт дождь. Не вообще. На меня. | 雨が降っている。街に、ではない。私に、だ。
(Hero, sad): It suits the rest of the day. I’ve been trying to work out which part was the worst. | Вполне в духе сегодняшнего дня. Я как раз решаю, что в нём было хуже всего. | 今日という日にふさわしい締めくくりだ。いちばんひどかったのはどれだろう、とさっきから考えている。
? : There’s plenty to choose from. | Выбор большой. | 候補には困らない。
  * They sacked me. By postcard. | Меня уволили. Открыткой. | クビになった。絵はがきで。
      : With a view of the sea. “Glad you’re not here.” | С видом на море. «Хорошо, что вас здесь нет». | 海の写真つき。「あなたがここにいなくて、ほっとしています」
      note sacked
  * He’s moved out. With the cat. | Он съехал. Вместе с котом. | 彼が出ていった。猫を連れて。
      (Hero, sad): I cried until five. Then I noticed that I was only crying about the cat. | Я плакала до пяти. Потом заметила, что плачу только о коте. | 五時まで泣いた。それから、自分が猫のことでしか泣いていないと気がついた。
      note cat
  * It’s my birthday. | Сегодня мой день рождения. | 今日は私の誕生日だ。
      (Hero, sad): Nobody noticed. I only noticed myself at a quarter to twelve. | Никто не вспомнил. Я и сама вспомнила без четверти двенадцать. | 誰も気づかなかった。私だって、気づいたのは夜の十一時四十五分だ。
      note birthday
(nobody): Between the locksmith’s and the button shop there’s a wall. I walk past it every day. | Между мастерской ключей и магазином пуговиц есть стена. Я каждый день хожу мимо. | 鍵屋とボタン屋のあいだには、壁がある。毎日その前を通っている。
place street_rain
(nobody): Tonight the wall has a door in it. And a window, all steamed up, and behind the steam it’s yellow. | Сегодня в стене дверь. И запотевшее окно, а за ним жёлтый свет. | 今夜、その壁にドアがあった。窓もある。真っ白に曇っていて、その奥が黄色く灯っている。
: A card hangs on the handle. “Open from the last tram to the first.” | На ручке табличка: «Открыто от последнего трамвая до первого». | 取っ手に札が下がっている。「終電から始発まで、やってます」

scene tearoom
music romantic
: It smells of toast and plums. The rain stays outside and looks in. | Пахнет поджаренным хлебом и сливами. Дождь остаётся снаружи и заглядывает в окно. | トーストとすももの匂いがする。雨は外に残って、窓からのぞいている。
: Behind the counter there are tins, right up to the ceiling. Each has a label, written by hand. | За стойкой до самого потолка стоят чайные банки. На каждой подпись от руки. | カウンターの奥には、天井まで茶筒が並んでいる。どれにも手書きの札がついている。
: “Green lights all the way down Linden Street.” “A dog smiled at me.” “First snow. Nobody’s trodden on it yet.” | «Зелёный свет на всей Липовой улице». «Мне улыбнулась собака». «Первый снег. Ещё никто не наступил». | 「菩提樹通り、信号ぜんぶ青」「犬が笑いかけてくれた」「初雪。まだ誰も踏んでいない」
Tilda (angry): In or out? You’re letting the night in. | Входишь или выходишь? Ночь напустишь. | 入るのかい、出るのかい。夜が入ってきちまうよ。
(calm): She’s sixty or so. Silver hair, rolled-up sleeves, flour on her nose. | Лет шестьдесят. Серебряные волосы, закатанные рукава, на носу мука. | 六十くらいの女の人だ。銀色の髪、まくった袖、鼻の頭に小麦粉。
Hero: A cup of tea, please. The cheapest you’ve got. | Чашку чая, пожалуйста. Самого дешёвого. | お茶をください。いちばん安いのを。
Tilda: They all cost the same. The best thing that’s happened to you today. | У нас всё по одной цене. Самое хорошее, что с тобой сегодня было. | うちは均一でね。今日あった、いちばんいいこと。それがお代だよ。
(Tilda): I laugh. She waits till I’ve finished, and goes on holding out an empty tin. | Я смеюсь. Она ждёт, пока я закончу, и держит передо мной пустую банку. | 私は笑った。彼女は笑い終わるのを待って、まだ空の茶筒を差し出している。
Tilda: You breathe it in here, and it’s gone. You’d have lost it by Friday anyway. | Выдохнешь вот сюда, и нет его. К пятнице всё равно бы забыла. | ここに息を吹きこめば、すっかり忘れる。どうせ金曜には忘れてるようなことさ。
Tilda (happy): And one night somebody comes in who needs it. Then I put the kettle on. | А однажды ночью придёт тот, кому оно нужно. Тогда я поставлю чайник. | で、いつかの夜、それが要る人がやってくる。そしたら、湯を沸かすんだよ。
(Hero): I go through my day from the front. Then from the back. | Перебираю свой день с начала. Потом с конца. | 今日一日を頭からたどってみる。それから、おしりから。
Hero (sad): There isn’t one. | Ничего нет. | ありません。ひとつも。
? Tilda: Nonsense. A warm roll. A nice button. | Глупости. Тёплая булочка. Красивая пуговица. | まさか。焼きたてのパンとか。きれいなボタンとか。
  * The roll was yesterday’s. | Булочка была вчерашняя. | パンは、昨日のでした。
  * The button came off. | Пуговица оторвалась. | ボタンは、とれました。
  * I had a nice umbrella. It’s on the tram. | Был красивый зонт. Уехал на трамвае. | すてきな傘なら、電車に乗って行ってしまいました。
(Kettle): She looks at the kettle. So I look at it, too. The kettle says nothing. | Она смотрит на чайник. Я тоже смотрю. Чайник молчит. | 彼女がやかんを見る。つられて私も見る。やかんは黙っている。
Tilda (surprised): Good heavens. It’s true. | Боже мой. Правда. | あらまあ。本当だ。
Tilda (happy): He whistles when somebody’s lying. Go on, try him. | Он свистит, когда врут. Ну, попробуй. | 誰かが嘘をつくと鳴るんだよ、こいつは。ほら、試してごらん。
? (Kettle): The kettle looks at me with the whole of his spout. | Чайник смотрит на меня всем носиком. | やかんが、注ぎ口ごとこちらを見ている。
  * I’m fine. | У меня всё хорошо. | 私なら大丈夫です。
      Kettle: Fweeeeeeee! | Фи-и-и-и-и! | ピィィィーーッ！
      Tilda (happy): That’s what they all start with. | С этого все начинают. | みんな、まずそれを言うのさ。
  * I’ve carried a tray before. | Я уже ходила с подносом. | お盆なら運んだことがあります。
      : The kettle thinks it over. He lets out one small, doubtful puff. | Чайник думает. Потом выпускает одно маленькое облачко сомнения. | やかんは考えこみ、ぽふ、と疑わしげな湯気をひとつ吐いた。
      Hero: Once. As far as the stairs. | Один раз. До лестницы. | 一度だけ。階段までは。
  * I’ve never told a lie in my life. | Я ни разу в жизни не соврала. | 生まれてから一度も嘘をついたことがありません。
      Kettle: FWEEEEEEEEEEE! | ФИ-И-И-И-И-И-И! | ピィィィィィーーーッ！！
      : Somewhere down the street a dog joins in. | Где-то на улице подхватывает собака. | 通りのどこかで、犬が一緒に鳴きだした。
Tilda: Nobody leaves here without tea, and nobody drinks without paying. So tonight you’ll carry the tray. | Без чая отсюда не уходят, без платы не пьют. Так что сегодня с подносом ходишь ты. | うちじゃ、飲まずに帰る人も、払わずに飲む人もいない。だから今夜は、あんたがお盆を運ぶんだ。
Tilda: I’ve hurt my wrist, you see. | Я, видишь ли, руку потянула. | ちょうど手首を痛めててね。
Kettle: Fweeeee! | Фи-и-и! | ピィィーッ！
Tilda (angry): It twinges! | Она ноет! | ちょっとは痛いんだよ！
Kettle: FWEEEEE! | ФИ-И-И-И! | ピィィィーーッ！！
card kettle
place tearoom_tiles
(Kettle): She takes him off the stove and puts him on the cold tiles. He goes on for a while, on principle. | Она снимает его с плиты и ставит на холодный кафель. Он ещё немного свистит, из принципа. | 彼女はやかんを火からおろし、冷たいタイルの上に置いた。やかんはしばらく、意地で鳴っていた。

Tilda: And get out of that wet coat. Take something off the hook. | И сними мокрое. Возьми что-нибудь с крючка. | その濡れた上着も脱ぎな。そこの鉤に掛かってるのを着るといい。
: There’s an apron with a great many pockets. Next to it, under a cloth, hangs a jacket with swallows on it. | Там фартук с множеством карманов. А рядом, под чехлом, жакет с вышитыми ласточками. | ポケットだらけのエプロンがある。その隣に、布をかぶせて、燕の刺繍の上着が掛かっていた。
wardrobe
  * current
      Tilda (angry): Then kindly drip by the door. | Тогда капай, пожалуйста, у двери. | じゃあ、しずくは戸口のほうで垂らしておくれ。
  * outfit 1
      Tilda (happy): If you find a biscuit in one of the pockets, leave it be. It lives there. | Найдёшь в кармане печенье — не трогай. Оно там живёт. | ポケットにビスケットがいても、そっとしておいて。そこに住んでるんだ。
      note apron
  * outfit 2 [20 hearts as tearoom_clothes]
      Tilda (surprised): Oh. I wore that the night I opened. | Ох. Я была в нём в самую первую ночь. | おや。それは、店を開いた最初の晩に着たやつだ。
      (calm): She straightens my collar. It takes her longer than a collar needs. | Она поправляет на мне воротник. Дольше, чем нужно воротнику. | 襟を直してくれる。襟を直すだけにしては、ずいぶん長く。
      note swallows

(nobody): Tilda vanishes behind the curtain. Something falls down back there, and she tells it off. | Тильда скрывается за занавеской. Там что-то падает, и она это отчитывает. | ティルダはカーテンの奥へ引っこんだ。何かが落ちる音がして、それを叱る声が聞こえた。
? : No guests yet. I’ve got a minute to myself. | Гостей пока нет. У меня есть минутка. | お客はまだ来ない。少しだけ、手があいた。
  * Read the house rules on the wall. | Прочесть правила на стене. | 壁の「店のきまり」を読む。
      : “One cup, one best thing. No politics before two. Tins that nobody has drunk from may be returned.” | «Одна чашка — одно самое хорошее. До двух ночи ни слова о политике. Нетронутые банки можно вернуть». | 「一杯につき、いいこと一つ。政治の話は二時を過ぎてから。口をつけていない茶筒は、返品できます」
      : Signed: “The House”. Not the owner. The house. | Подпись: «Дом». Не хозяйка. Дом. | 署名は「店」。店主ではなく、店。
      note rules
  * Read the labels on the tins. | Почитать подписи на банках. | 茶筒の札を読む。
      : “A stranger held the door for me, and it was the right door.” | «Незнакомый человек придержал мне дверь, и это была та самая дверь». | 「知らない人がドアを押さえていてくれた。それが、ちょうど私の入りたいドアだった」
      (Hero, sad): I read that one three times. Then I need a tea towel, and not for the cups. | Эту я читаю три раза. Потом мне нужно полотенце, и не для чашек. | その札は三回読んだ。それから布巾を借りた。カップを拭くためではない。
  * Make it up with the kettle. | Помириться с чайником. | やかんと仲直りする。
      (Kettle): I kneel down on the tiles and tell him he was right about the wrist. He moves half an inch towards me. | Сажусь рядом на кафель и говорю, что насчёт руки он был прав. Он придвигается ко мне на полсантиметра. | タイルにしゃがんで、手首の件はあなたが正しかった、と言った。やかんは五ミリほど、こちらに寄ってきた。
      note friend

(Fog): The bell over the door. Something comes in that’s as big as a wardrobe and has no edges. It’s wearing a hat. | Колокольчик. Входит что-то размером со шкаф и без краёв. В шляпе. | ドアの鈴が鳴る。洋服だんすほどもある、輪郭のないものが入ってきた。帽子をかぶっている。
Fog: Good evening. Don’t get up. I’m only drifting through. | Добрый вечер. Не вставайте. Я так, проплываю мимо. | こんばんは。どうぞそのままで。ちょっと流れてきただけですので。
Tilda (angry): Nothing hot for him! Last time he was a cloud till Thursday, and it was my ceiling. | Ему только холодный! В прошлый раз он до четверга был тучей. У меня под потолком. | 熱いのを出すんじゃないよ！　前のときは木曜まで雲になって、うちの天井にいたんだから。
Fog (sad): People have been walking through me all day. Nobody says sorry. | Сегодня все ходили прямо сквозь меня. Хоть бы кто извинился. | 今日は一日じゅう、みなさん私を通り抜けていくんです。すみませんの一言もなく。
? Fog: What would you recommend, for something like that? | Что вы посоветуете от такого? | そういうときには、何がよろしいでしょう。
  * “First snow. Nobody’s trodden on it yet.” | «Первый снег. Ещё никто не наступил». | 「初雪。まだ誰も踏んでいない」
      Fog (happy): Oh. To lie all over the town, and they come to the window and say “Look!” | О. Лежишь на всём городе, а они подходят к окну и говорят: «Смотри!» | ああ。街じゅうに寝そべっていると、みんなが窓に来て「見て！」と言うんですね。
      : He gets a little thicker. You could almost shake hands with him. | Он становится чуть гуще. Ещё немного, и можно пожать ему руку. | 霧は少し濃くなった。もうちょっとで握手ができそうだ。
  * “A dog smiled at me.” | «Мне улыбнулась собака». | 「犬が笑いかけてくれた」
      : He drinks. After a moment the back part of him begins to wag. | Он пьёт. Через минуту задняя его часть начинает вилять. | 霧は飲んだ。しばらくすると、うしろのほうが左右に揺れはじめた。
      Fog (surprised): I beg your pardon. It’s doing that by itself. | Прошу прощения. Это оно само. | 失礼。ひとりでに動くんです。
  * “Green lights all the way down Linden Street.” | «Зелёный свет на всей Липовой улице». | 「菩提樹通り、信号ぜんぶ青」
      Fog (surprised): So that’s what it looks like when I’m not there. | Так вот как там выглядит, когда меня нет. | 私のいないときは、こんなふうに見えるんですか。
      : He’s quiet for a bit, out of respect. | Он уважительно молчит. | 霧は敬意をこめて、しばらく黙っていた。
      Fog: It’s long. | Длинная. | 長いんですねえ。
(Fog): When it’s time to pay, he takes off his hat and breathes into an empty tin. I write the label: I can feel what’s inside. | Потом он снимает шляпу и выдыхает в пустую банку. Подпись делаю я: через жесть чувствуется, что внутри. | お代の時間。霧は帽子をとり、空の茶筒に息を吹きこんだ。札は私が書く。手に持つと、中身がわかるのだ。
: “A little girl tried to take me home in her pocket.” | «Одна девочка хотела унести меня домой в кармане». | 「小さな女の子が、私をポケットに入れて持って帰ろうとした」
Fog (happy): What a nice place. Have I paid yet? | Как у вас хорошо. Я уже заплатил? | いいお店ですね。お代はもう払いましたか？
Hero: You have. | Да. | いただきました。
Fog (surprised): What with? | А чем? | 何で？
? (Fog, happy): He’s asking quite cheerfully. He really doesn’t know. | Он спрашивает совсем весело. Он правда не знает. | 霧はほがらかに尋ねている。本当に知らないのだ。
  * Something small. | Чем-то маленьким. | 小さなものです。
      Fog (happy): Ah, good. Then I shan’t miss it. | Вот и славно. Значит, и не хвачусь. | それはよかった。なくしても困りませんね。
      (nobody): He leaves. On the glass of the door, at the height of a pocket, it stays misty for a long time. | Он уходит. На дверном стекле, на высоте кармана, ещё долго не тает туманное пятнышко. | 霧は出ていった。ドアのガラスの、ちょうどポケットの高さのところが、いつまでも白く曇っていた。
  * Somebody was very fond of you today. | Сегодня вас кто-то очень полюбил. | 今日、誰かがあなたを大好きになったんです。
      Fog (happy): Me? Are you sure? | Меня? Вы уверены? | 私を？　本当ですか？
      : He bumps into the doorpost on his way out and says sorry to it. | Выходя, он натыкается на косяк и извиняется перед ним. | 帰りぎわ、霧は戸口の柱にぶつかって、柱に謝っていた。
(Hero): I put the tin on the shelf and notice that I’m holding it with both hands. | Ставлю банку на полку и замечаю, что держу её обеими руками. | 茶筒を棚に置く。気がつくと、両手で持っていた。

(Berta): The bell again. A uniform, a cap, a ticket punch. I know her. I’ve seen her from behind, at thirteen minutes past midnight. | Снова колокольчик. Форма, фуражка, компостер. Я её знаю. Я видела её со спины, в тринадцать минут первого. | また鈴が鳴る。制服、制帽、切符ばさみ。この人なら知っている。零時十三分に、うしろ姿を見送った。
Berta: You’re the one who ran. | Это ты бежала. | 走ってたの、あんただね。
Hero (surprised): You saw me? | Вы меня видели? | 見えてたんですか？
Berta: In the mirror. I’ve got a timetable, love. It hasn’t got a column for running. | В зеркало. У меня расписание, милая. Графы «бежит» в нём нет. | 鏡でね。こっちには時刻表があるんだ。「走ってくる人」って欄はないんだよ。
: She bangs a tin down on the counter. “Sunday at the lake.” | Она со стуком ставит на стойку банку: «Воскресенье на озере». | 彼女は茶筒をどん、とカウンターに置いた。「湖の日曜日」
Berta: I want to complain. There’s a brother-in-law in it. | У меня жалоба. Там внутри зять. | 苦情だよ。中に、義理の弟が入ってた。
Hero (surprised): In the tin? | В банке? | 茶筒に？
Berta: Grass, bees, a little boat. Lovely. And then he turns up and explains boats to me. | Трава, пчёлы, лодочка. Красота. И тут приходит он и начинает объяснять мне, как устроена лодка. | 草っぱら、みつばち、小さなボート。いい気分さ。そこへそいつが来て、ボートの仕組みを説明しはじめる。
? Berta: He isn’t even mine! What are you going to do about it? | Он даже не мой! Что делать будем? | しかも、うちの身内ですらないんだ！　どうしてくれるんだい？
  * Look it up in the house rules. | Посмотреть в правилах. | 「店のきまり」を調べる。
      : “Tins that nobody has drunk from may be returned.” | «Нетронутые банки можно вернуть». | 「口をつけていない茶筒は、返品できます」
      Hero (surprised): How far did you drink? | Докуда вы допили? | どこまで飲みました？
      Berta: As far as the brother-in-law. | До зятя. | 義理の弟まで。
      : We both bow our heads. The law’s the law. | Мы обе склоняем головы. Закон есть закон. | 二人でうなだれた。きまりは、きまりだ。
      note rules
  * Give her a different Sunday. | Дать ей другое воскресенье. | 別の日曜日を渡す。
      : “Sunday. It poured, so nobody could come and see us.” | «Воскресенье. Лило как из ведра, и гости не приехали». | 「日曜。どしゃ降りで、誰も訪ねてこられなかった」
      : Berta reads the label twice and unbuttons her collar. | Берта читает подпись дважды и расстёгивает воротник. | ベルタは札を二度読み、制服の襟をゆるめた。
  * What happened to the boat? | А что стало с лодкой? | それで、ボートはどうなりました？
      : She hasn’t thought of that. She takes another sip, strictly to check. Slowly her face clears. | Об этом она не подумала. Делает ещё глоток, исключительно для проверки. Лицо её постепенно светлеет. | そこは考えていなかったらしい。あくまで確認のために、もうひと口。顔がだんだん晴れていく。
      Berta: He’s fallen in. | Упал в воду. | 落ちた。
(Berta): She pays with “All the doors shut at the first go.” At the door she stops. | Платит она вот чем: «Все двери закрылись с первого раза». На пороге останавливается. | お代は「ドアが全部、一回で閉まった」。出ていきかけて、彼女は足を止めた。
Berta: Next time, don’t run. Wave. I do look, you know. | В другой раз не беги. Помаши. Я ведь смотрю. | 今度は走らないで、手を振りな。ちゃんと見てるんだから。

(Tilda): At ten to two Tilda looks at the clock. Then at the door. Then she wipes the flour off her nose. | Без десяти два Тильда смотрит на часы. Потом на дверь. Потом стирает с носа муку. | 二時十分前、ティルダは時計を見た。それからドアを見た。それから鼻の小麦粉を拭いた。
Tilda: I’ll be in the back, counting tins. If a gentleman comes in, with a scarf, I’m not here. | Я в кладовой, считаю банки. Если придёт господин в шарфе, меня нет. | 奥で茶筒を数えてくるよ。マフラーの紳士が来たら、あたしはいないからね。
Hero (surprised): Who is he? | А кто это? | どなたですか？
Tilda: Nobody in particular. | Да так. Никто. | 誰ってほどの人じゃないさ。
(Kettle): Down on the tiles the kettle rattles his lid. It’s all he can do without a fire. | На кафеле чайник дребезжит крышкой. Без огня это всё, что он может. | タイルの上で、やかんがふたをカタカタいわせた。火がないと、それが精いっぱいなのだ。

scene tearoom_tiles
music romantic
Gentleman (surprised): What a nice place! Thirty years I’ve been walking past, and I’ve never noticed it. | Как у вас хорошо! Тридцать лет хожу мимо, а ни разу не замечал. | なんといい店だ！　この店の前を三十年も通っているのに、ちっとも気がつかなかった。
(happy): He hangs his hat on a nail behind the curtain. I’ve been here for two hours, and I didn’t know there was a nail. | Он вешает шляпу на гвоздь за занавеской. Я здесь уже два часа и не знала, что там есть гвоздь. | 紳士は、カーテンの陰の釘に帽子を掛けた。二時間ここにいる私も、そんなところに釘があるとは知らなかった。
Emil (happy): Emil. I tune pianos. Forgive me, but your kettle’s lid is a quarter-tone flat. | Эмиль, настройщик роялей. Простите, но крышка вашего чайника на четверть тона ниже, чем надо. | エミールと申します。ピアノの調律師でして。失礼ながら、そちらのやかんのふた、四分の一音ほど低いですな。
(calm): He sits down by the stove, puts the sugar bowl to the left, and looks at the counter. There’s nobody behind it. | Садится у печки, отодвигает сахарницу влево и смотрит на стойку. За стойкой никого. | ストーブのそばに座り、砂糖入れを左に寄せて、カウンターを見る。そこには誰もいない。
(sad): He looks at it the way you look at your wrist when you’ve left your watch at home. | Так смотрят на запястье, когда забыли дома часы. | 時計を忘れてきた日に、つい手首を見てしまう。そんな目だった。
? Emil: Are you all alone here? | Вы здесь одна? | お一人でなさっているんですか？
  * Yes. All alone. | Да. Совсем одна. | ええ、一人です。
      (Kettle): The lid rattles. | Крышка дребезжит. | ふたがカタカタ鳴った。
      Emil (sad): A quarter-tone. | Четверть тона. | 四分の一音。
      : I’m not sure it’s the kettle he’s sad about. | Кажется, грустит он не о чайнике. | 悲しいのは、やかんのことだろうか。
  * There’s a lady. But she isn’t here. | Есть ещё хозяйка. Но её нет. | 女主人がいるんです。でも、いないんです。
      : Emil straightens his scarf. Then he looks down at his hands, surprised at them. | Эмиль поправляет шарф. Потом с удивлением смотрит на свои руки. | エミールはマフラーを直した。それから、なぜそんなことをしたのかと、自分の手を見た。
      note told
  * Who were you looking for? | Кого вы искали? | 誰をお探しですか？
      Emil (sad): I don’t know. You come into a room, and you’ve forgotten what you came for. Does that happen to you? | Не знаю. Войдёшь в комнату и не помнишь зачем. С вами бывает? | さあ。部屋に入って、何をしに来たのか忘れている。そういうこと、ありませんか。
if swallows
  Emil (surprised): What a beautiful jacket. There’s a stitch missing on the third swallow. | Какой красивый жакет. У третьей ласточки не хватает стежка. | 美しい上着ですな。三羽目の燕だけ、ひと針足りない。
  (Hero, surprised): I lift my arm. The third swallow is underneath it. He can’t have seen it from there. | Поднимаю руку. Третья ласточка под мышкой. Оттуда её не видно. | 腕を上げてみた。三羽目は脇の下にいる。あの席から見えるはずがない。
Emil: Something not too strong, please. In the blue cup. | Что-нибудь не очень крепкое. В синей чашке. | あまり濃くないのをください。青いカップで。
Emil (surprised): How do I know that you’ve got a blue cup? | А откуда я знаю, что у вас есть синяя чашка? | なぜ私は、青いカップがあると知っているんでしょう？

scene tin_room
music drama
(Tilda, sad): The blue cup is in the back room. So is Tilda. She’s sitting on the ladder, and she isn’t counting anything. | Синяя чашка в кладовой. Тильда тоже. Сидит на лесенке и ничего не считает. | 青いカップは奥の部屋にあった。ティルダもいた。はしごに腰かけて、何も数えていなかった。
(nobody): Here, too, there are tins up to the ceiling. But they’ve all got the same label. | Здесь тоже банки до потолка. Только подпись на всех одна. | ここにも天井まで茶筒がある。ただし、札はみんな同じだ。
: “Emil, Monday.” “Emil, Tuesday.” “Emil, Wednesday.” There isn’t a speck of dust on them. | «Эмиль, понедельник». «Эмиль, вторник». «Эмиль, среда». И нигде ни пылинки. | 「エミール、月曜」「エミール、火曜」「エミール、水曜」。ほこりひとつ、ついていない。
Tilda (sad): Four hundred and six. You needn’t count. | Четыреста шесть. Можешь не считать. | 四百と六つ。数えなくていいよ。
? : The tins are warm. All of them. | Банки тёплые. Все до одной. | 茶筒はあたたかい。ひとつ残らず。
  * What’s in them? | Что в них? | 中身は何ですか？
      Tilda (sad): Me, I’m afraid. | Боюсь, что я. | 困ったことに、あたしなんだよ。
  * Open one. “Emil, Thursday.” | Открыть одну. «Эмиль, четверг». | ひとつ開ける。「エミール、木曜」 [15 hearts as emils_tin]
      (Tilda, happy): Steam. A woman behind a counter is laughing so hard that she’s pouring the tea past the cup. | Пар. Женщина за стойкой смеётся так, что льёт чай мимо чашки. | 湯気。カウンターの向こうで女の人が笑っている。笑いすぎて、お茶がカップの外にこぼれている。
      : She’s got flour on her nose. I’ve never in my life seen anybody so beautiful. | На носу у неё мука. Я в жизни не видела никого красивее. | 鼻の頭に小麦粉。こんなにきれいな人は、生まれてから見たことがない。
      : It takes me a while to see that it’s Tilda, and that these aren’t my eyes. | Не сразу понимаю, что это Тильда. И что глаза не мои. | それがティルダだと気づくまで、少しかかった。そして、これは私の目ではないのだ、と。
      (Emil, happy): At the very bottom lies a thought, folded small: “Tomorrow I’ll bring her flowers.” | На самом дне лежит мысль, сложенная вчетверо: «Завтра принесу ей цветы». | いちばん底に、小さくたたんだ考えが沈んでいた。「明日は、あの人に花を持ってこよう」
      card thursday
      (nobody): Inside the lid there’s small print: “If not drunk, may be returned. The House.” I shut it very gently. | Под крышкой мелкие буквы: «Нетронутое можно вернуть. Дом». Закрываю очень осторожно. | ふたの裏に小さな字がある。「口をつけていなければ、返品できます。店」。私はそっと、ふたを閉めた。
      Tilda (surprised): What’s he thinking? I’ve never looked. It wouldn’t be decent. | О чём он думает? Я никогда не заглядывала. Неприлично. | 何を考えてるんだい？　あたしは一度も見てないよ。はしたないからね。
      Hero (happy): Flowers. | О цветах. | お花のことを。
      (Tilda): She turns to the shelf and puts a tin straight that was straight already. | Она отворачивается к полке и поправляет банку, которая и так стоит ровно. | 彼女は棚に向きなおり、もともとまっすぐな茶筒をまっすぐに直した。
      note opened
      note rules
  * Say nothing. Take the cup. | Промолчать. Взять чашку. | 何も言わずに、カップを取る。
      Tilda: Handle to the left. He’s left-handed. | Ручкой влево. Он левша. | 取っ手は左だよ。あの人、左利きだから。
Tilda: He comes in. We talk. He says it’s the best thing that’s happened to him all day. | Он приходит. Мы разговариваем. Он говорит, что это самое хорошее за весь день. | あの人が来る。おしゃべりをする。今日いちばんのいいことだった、と言ってくれる。
Tilda (sad): And then he pays. | А потом платит. | それから、お代を払うのさ。
(Hero, sad): Oh. | Ой. | あ。
Tilda (sad): The next night he comes in and says, “What a nice place.” | И на следующую ночь входит и говорит: «Как у вас хорошо». | 次の晩、入ってきて言うんだ。「なんといい店だ」って。
Hero (angry): But it’s your teahouse! Let him off! | Но ведь это ваша чайная! Не берите с него! | でも、あなたのお店でしょう！　おまけしてあげればいいのに！
Tilda: I once gave a boy a cup for nothing. The next night there was a wall here. It sulked for three weeks. | Я однажды налила мальчишке даром. На следующую ночь тут была стена. Дом дулся три недели. | 昔、男の子に一杯ただで飲ませたことがあってね。次の晩、ここは壁だった。店が三週間、へそを曲げたのさ。
Tilda (sad): So I thought, if for once I’m not there, he’ll pay with something else. A warm roll. And remember the way here. | Вот я и подумала: если меня разок не будет, он заплатит чем-нибудь другим. Булочкой. И запомнит дорогу. | だから思ったんだ。一度あたしがいなけりゃ、別のもので払うだろうって。パンか何かで。そうすれば、道くらいは覚えててくれる。
Hero (sad): And you? You’d just sit in here? | А вы? Так и будете тут сидеть? | あなたは？　ここに座っているだけですか？
Tilda (happy): I don’t mind. | А мне всё равно. | あたしは平気さ。
(Kettle): Two rooms away, on cold tiles, without a fire and without a drop of water in him, the kettle whistles. | Через комнату, на холодном кафеле, без огня и без капли воды, свистит чайник. | 壁の向こうの冷たいタイルの上で、火もなく、一滴の水も入っていないやかんが、鳴った。

scene tearoom_tiles
music romantic
(Emil): Emil drinks slowly. He tells me about a piano that only ever goes out of tune on Sundays. | Эмиль пьёт медленно. Рассказывает про рояль, который расстраивается только по воскресеньям. | エミールはゆっくり飲んだ。日曜にだけ音が狂うピアノの話をしてくれた。
: He tells it well. And at every good bit he looks across at the counter. | Рассказывает хорошо. И на каждом удачном месте смотрит на стойку. | 話がうまい。そして、いいところに来るたびに、カウンターのほうを見る。
(Hero): I do my sums. He needs a best thing that isn’t her, and I’ve got till ten to five. | Прикидываю. Ему нужно самое хорошее, которое не она, и времени у меня до первого трамвая. | 私は考える。必要なのは、あの人以外の「いちばんいいこと」。期限は四時五十分だ。
? (Emil): What have we got in the house that’s better than an empty counter? | Что у нас в доме есть лучше пустой стойки? | この店に、からっぽのカウンターよりいいものは、何かないだろうか。
  * Sing him something. | Спеть ему. | 歌ってあげる。
      (Kettle): I sing. The kettle holds his lid down with all his might. | Я пою. Чайник изо всех сил держит крышку. | 私は歌った。やかんは必死で、ふたを押さえていた。
      Emil (happy): Forty years in the trade, and I’ve never heard anybody miss every single note. Thank you! | Сорок лет работаю и ни разу не слышал, чтобы не попали ни в одну ноту. Спасибо! | この道四十年ですが、一音残らず外した方は初めてです。ありがとう！
      (Emil): He laughs till he has to take off his glasses. Then he turns round to see if she’s laughing, too. There’s no “she”. | Он смеётся до слёз. Потом оборачивается посмотреть, смеётся ли она. Никакой «её» там нет. | 彼は涙が出るほど笑った。それから、あの人も笑っているかと、うしろを振り返った。「あの人」など、いないのに。
  * Cut him the biggest slice of plum cake. | Отрезать ему самый большой кусок сливового пирога. | すももケーキを、いちばん大きく切ってあげる。
      Emil (happy): The best in the world! | Лучший в мире! | 世界一だ！
      (calm): Then he cuts it in two and pushes one half over to the empty chair. | Потом делит кусок пополам и двигает половину к пустому стулу. | それからケーキを二つに切り、半分を、誰もいない椅子のほうへ押しやった。
      Emil (surprised): Now, what did I do that for? | И зачем я это сделал? | はて。なぜこんなことを？
  * Let him tune the kettle. | Пусть настроит чайник. | やかんを調律してもらう。
      : He bends the lid by a hair, taps it, listens. The lid goes “plink” and bends itself back. It wants to be flat. | Он отгибает крышку на волосок, постукивает, слушает. Крышка говорит «дзынь» и отгибается обратно. Ей так нравится. | 彼はふたを髪の毛一本ぶんだけ曲げ、叩いて、耳をすます。ふたは「ピン」と鳴って、もとに戻った。低いままがいいらしい。
      Emil (happy): Ha! Did you hear that? | Ха! Вы слышали? | はは！　聞きましたか？
      : He’s not asking me. He’s asking the counter. | Спрашивает он не меня. Он спрашивает стойку. | 私に聞いたのではない。カウンターに聞いたのだ。
(Hero, sad): That’s the trouble with a best thing. You want to turn round and show it to somebody. | С самым хорошим всегда так. Хочется обернуться и кому-то показать. | いいことというのは、困ったものだ。振り返って、誰かに見せたくなる。
Emil (sad): The chair’s excellent. The tea’s excellent. And I feel as if I were at a concert, and the pianist hadn’t come. | Стул прекрасный. Чай прекрасный. А чувство такое, будто я на концерте, а пианист не пришёл. | 椅子は申し分ない。お茶も申し分ない。なのに、ピアニストの来ない演奏会に座っているような気がするんです。
(nobody): Outside, the dark’s getting thinner. The first tram comes at ten to five. | За окном темнота становится жиже. Первый трамвай без десяти пять. | 外の闇が薄くなってきた。始発は四時五十分だ。
Emil (happy): What do I owe you? | Сколько я вам должен? | おいくらですか？
Hero: The best thing that’s happened to you today. | Самое хорошее, что с вами сегодня было. | 今日あった、いちばんいいことを。
(Hero, sad): Please, I think. A roll. A button. Anything. | Пожалуйста, думаю я. Булочка. Пуговица. Что угодно. | お願い、と私は思う。パン。ボタン。なんでもいいから。
Emil (happy): You’ll laugh. It was when I came in. For a moment I was certain that somebody was waiting for me. | Вы будете смеяться. Это когда я вошёл. На секунду я был уверен, что меня тут ждут. | 笑われそうですが。入ってきたときです。ほんの一瞬、誰かが私を待っていてくれたような気がした。
(Hero, sad): So it’s no use. She isn’t even here, and he’s paying with her. | Значит, без толку. Её тут даже нет, а он платит ею. | だめだ。いもしないティルダで、払おうとしている。
if told
  (Tilda): “Emil,” says somebody behind me. He’s on his feet before he can know why. | «Эмиль», — говорят у меня за спиной. Он встаёт раньше, чем успевает понять почему. | 「エミール」と、うしろで声がした。わけもわからないうちに、彼はもう立ち上がっていた。
else
  (Tilda): A board creaks behind me. Tilda’s standing in the doorway, with flour on her nose again. | За спиной скрипит половица. В дверях стоит Тильда. На носу у неё опять мука. | うしろで床板がきしんだ。戸口にティルダが立っている。鼻の頭に、また小麦粉がついている。
Emil (surprised): Good evening. I don’t think we’ve met. | Добрый вечер. Мы, кажется, не знакомы. | こんばんは。お会いするのは、はじめてですな。
Kettle: FWEEEEEEEEEEEEEEE! | ФИ-И-И-И-И-И-И-И-И! | ピィィィィィィィーーーーッ！！！
(Emil, surprised): The cups ring on their hooks. Nobody moves. | На крючках звенят чашки. Никто не шевелится. | 吊るしたカップがいっせいに鳴った。誰も動かない。
Emil (happy): A quarter-tone flat. As always. | На четверть тона ниже. Как всегда. | 四分の一音、低い。いつもどおりだ。
Emil (surprised): Why did I say “always”? | Почему я сказал «всегда»? | なぜ私は「いつも」と言ったんだ？
(nobody): Far away, at the top of Linden Street, the first tram rings its bell. Whoever hasn’t paid by then has turned us into a wall. | Далеко, в начале Липовой, звенит первый трамвай. Если до него не заплатить, мы станем стеной. | 遠く、菩提樹通りの坂の上で、始発の鐘が鳴った。電車が着くまでにお代が払われなければ、この店は壁になる。
Tilda (sad): Give him the tin, dear. It’s all right. I’ll see him tomorrow. | Дай ему банку, милая. Ничего. Я увижу его завтра. | 茶筒を渡しておやり。いいんだよ。明日また会えるんだから。
? : The empty tin’s in my hands. They’re both looking at me. | Пустая банка у меня в руках. Оба смотрят на меня. | 空の茶筒は私の手の中にある。二人とも、私を見ている。
  * Hand it to him. | Протянуть её Эмилю. | エミールに渡す。
      goto as_always
  * Pay for him. With my own night. | Заплатить за него. Своей ночью. | 代わりに払う。私の、この夜で。
      goto my_night
  * “Tins nobody’s drunk from may be returned.” | «Нетронутые банки можно вернуть». | 「口をつけていない茶筒は、返品できます」 [if rules]
      goto returned

# The same again, and one small thing that isn't.
label as_always
(Emil): He breathes into it. I write the label. “Emil, Tuesday.” Through the tin it’s as warm as a hand. | Он выдыхает. Я пишу: «Эмиль, вторник». Сквозь жесть тепло, как от ладони. | 彼が息を吹きこむ。私は札を書く。「エミール、火曜」。茶筒は、人の手のようにあたたかい。
Emil (happy): What a nice place. Have I paid yet? | Как у вас хорошо. Я уже заплатил? | なんといい店だ。お代はもう払いましたかな？
Tilda (happy): You have. Mind the step. | Да. Осторожно, ступенька. | いただきましたよ。段差に気をつけて。
(Kettle): I look at the kettle. He says nothing, and he says it very loudly. | Смотрю на чайник. Он молчит, и молчит очень громко. | 私はやかんを見た。やかんは黙っていた。とても大きな声で、黙っていた。
goto as_always_dawn

label my_night
Tilda (surprised): With what? You haven’t got anything. | Чем? У тебя же ничего нет. | 何で払うんだい？　何も持ってないんだろう。
Hero (happy): I hadn’t. At midnight. | Не было. В полночь. | 零時には、そうでした。
(Fog): I’ve got a fog with a hat on. A kettle that can’t stand a lie. A man who looks at an empty counter. | Теперь есть. Туман в шляпе. Чайник, который не выносит вранья. Человек, который смотрит на пустую стойку. | 今はある。帽子をかぶった霧。嘘に我慢できないやかん。からっぽのカウンターを見つめる人。
Tilda (sad): You won’t know us. | Ты нас не узнаешь. | あたしたちのことが、わからなくなるよ。
Hero (happy): Then you’ll have to say “In or out?” again. | Значит, вам придётся ещё раз сказать: «Входишь или выходишь?» | そうしたら、また言ってください。「入るのかい、出るのかい」って。
(Kettle): The kettle’s silent. I do mean it. I breathe out. | Чайник молчит. Я и правда так думаю. Выдыхаю. | やかんは黙っている。本気だからだ。私は、息を吐いた。
note forgot
goto my_night_dawn

label returned
Tilda (surprised): Who told you that? | Кто тебе сказал? | 誰に聞いたんだい？
Hero: The house. | Дом. | お店に。
: We both look up at the ceiling. Something in the beams clears its throat. | Мы обе смотрим на потолок. Балки смущённо покашливают. | 二人で天井を見上げた。梁が、きまり悪そうに咳ばらいをした。
if opened
  Hero (sad): I only looked into Thursday. I didn’t drink a drop. | В четверг я только заглянула. Не выпила ни капли. | 木曜は、のぞいただけです。一滴も飲んでいません。
Hero (angry): Four hundred and six evenings, and you’ve never poured one of them for anybody. He wants his money back. | Четыреста шесть вечеров, и вы ни одного никому не налили. Он забирает их обратно. | 四百と六つの夜を、あなたは誰にも淹れなかった。だから、返品です。
Emil (surprised): Do I? | Забираю? | 私が？
Hero (happy): You do. | Забираете. | あなたがです。
place tearoom
(Kettle): We need the big pot, the soup tureen and the bucket for the floor. The kettle’s never been so proud. | Идут в ход большой чайник, супница и ведро для полов. Наш чайник ещё никогда так не гордился. | 大きなポットと、スープ鉢と、掃除用のバケツまで使った。やかんがこれほど得意そうなのは見たことがない。
(Emil, surprised): After the first cup Emil says “Ah.” After the ninth, “Flour!” After the thirtieth he asks where one can wash one’s hands. | После первой чашки Эмиль говорит: «А-а». После девятой: «Мука на носу!» После тридцатой спрашивает, где тут можно помыть руки. | 一杯目でエミールは「ああ」と言った。九杯目で「小麦粉！」。三十杯目で、お手洗いはどちらですか、と言った。
(Emil, calm): After the last he puts down the blue cup, with the handle to the left. | После последней он ставит синюю чашку, ручкой влево. | 最後の一杯を飲みほすと、彼は青いカップを置いた。取っ手を、左にして。
Emil (sad): Tilda. I owe you four hundred and six bunches of flowers. | Тильда. Я должен вам четыреста шесть букетов. | ティルダ。あなたに、花束を四百と六つ、借りています。
Tilda (happy): You took your time. | Долго же вы шли. | ずいぶん、遠回りしたもんだねえ。
Tilda (sad): And tonight? He hasn’t paid for tonight. | А сегодня? За сегодня он не заплатил. | でも、今夜のぶんは？　まだお代をもらってないよ。
(nobody): The tram rattles past the window. It’s ten to five. I turn the card on the door round. | Мимо окна громыхает трамвай. Без десяти пять. Я переворачиваю табличку на двери. | 窓の外を、電車がごとごと通りすぎた。四時五十分。私はドアの札を裏返した。
Hero (happy): We’re closed. There aren’t any guests here now. Only people who haven’t gone home. | Мы закрыты. Гостей здесь нет. Только люди, которые ещё не ушли домой. | 閉店です。もうお客さんはいません。まだ家に帰っていない人が、いるだけです。
(nobody): We wait. The walls stay where they are. After a while the house lights the lamp over their table, all by itself. | Ждём. Стены стоят, где стояли. Потом дом сам зажигает лампу над их столиком. | 私たちは待った。壁は、ちゃんと壁のままでいた。やがて店が、二人のテーブルの上のランプを、ひとりでにともした。
note paid_back
goto returned_dawn

label as_always_dawn
scene street_dawn
music drama
(Emil, happy): The rain’s stopped. Emil’s waiting at the tram stop, humming. One note, over and over. | Дождь кончился. Эмиль ждёт на остановке и мурлычет себе под нос. Одну ноту, снова и снова. | 雨はやんでいた。停留所でエミールが鼻歌を歌っている。同じひとつの音を、くりかえし。
Hero (surprised): What’s that? | Что это? | 何の曲ですか？
Emil (happy): No idea. I’ve had it in my head for a year. It’s a quarter-tone flat. | Понятия не имею. Уже год как привязалась. Она на четверть тона ниже, чем надо. | さあ。もう一年ほど、頭から離れなくてね。四分の一音、低いんです。
? Emil: You’re smiling. Do you know it? | Вы улыбаетесь. Вы её знаете? | 笑っておいでだ。ご存じですか？
  * Bring flowers tonight. Trust me. | Возьмите сегодня с собой цветы. Поверьте мне. | 今夜は、お花を持って出かけてください。信じて。
      Emil (surprised): Who for? | Кому? | どなたに？
      Hero (happy): You’ll know when the kettle whistles. | Поймёте, когда засвистит чайник. | やかんが鳴ったら、わかります。
      (Emil): He takes out a pencil and writes it on his tram ticket. “Flowers.” What’s on paper, nobody can breathe into a tin. | Он достаёт карандаш и пишет на билете: «Цветы». А то, что на бумаге, в банку не выдохнешь. | 彼は鉛筆を出して、切符に書きつけた。「花」。紙に書いたことは、茶筒に吹きこめない。
      note flowers
  * It’ll come to you. | Ещё вспомните. | そのうち、思い出しますよ。
      Emil (happy): Do you think so? I’ve got time. I’m retired. | Думаете? Время у меня есть. Я на пенсии. | そうでしょうか。まあ、時間はあります。隠居の身ですから。
      : He gets on. Behind the glass he goes on humming. I’ll be here tonight, and I’ll be holding the tray. | Он садится в трамвай. И за стеклом всё мурлычет. Сегодня ночью я буду здесь. С подносом. | 彼は電車に乗った。窓の向こうで、まだ口ずさんでいる。今夜も私はここにいる。お盆を持って。
goto morning_after

# The hero gives away the only good thing she has had today.
label my_night_dawn
scene street_dawn
music romantic
(Hero, happy): The first tram leaves at ten to five, and for once I’m early. | Первый трамвай уходит без десяти пять, и на этот раз я пришла заранее. | 始発は四時五十分。めずらしく、私は早く着いた。
(Hero, surprised): I must have dozed off on the bench. My shoes are dry. It was a dreadful day, and I’m in a wonderful mood. | Наверное, задремала на скамейке. Туфли сухие. День был ужасный, а настроение чудесное. | ベンチでうとうとしていたらしい。靴は乾いている。ひどい一日だったのに、すばらしく気分がいい。
if swallows
  : I’m wearing a jacket with swallows on it. It isn’t mine, but it seems to know me. | На мне жакет с ласточками. Он не мой, но, кажется, меня знает. | 燕の刺繍の上着を着ている。私のではない。でも、上着のほうは私を知っているみたいだ。
else if apron
  : I’m wearing somebody’s apron. There’s a biscuit in one of the pockets. I leave it be. | На мне чей-то фартук. В одном из карманов печенье. Я его почему-то не трогаю. | 誰かのエプロンをしている。ポケットにビスケットがいる。なぜか、そっとしておく。
if sacked
  : In my pocket there’s a card. “Night help wanted. You start tonight.” No postcard’s ever been so rude, or so kind. | В кармане карточка: «Нужна помощница в ночную смену. Выходишь сегодня». Ни одна открытка ещё не командовала мной так ласково. | ポケットにカードが入っていた。「夜の手伝い、求む。今夜から来ること」。こんなにぶっきらぼうで、こんなにやさしいはがきは、はじめてだ。
else if cat
  : In my pocket there’s a sardine, wrapped in a napkin. From under the bench a cat’s looking at it. My cat. | В кармане сардинка, завёрнутая в салфетку. На неё из-под скамейки смотрит кот. Мой кот. | ポケットに、紙ナプキンで包んだいわしが一匹。ベンチの下から、それを見ている猫がいる。うちの猫だ。
else
  : In my pocket there’s a bun in a napkin, with a candle in it. Somebody’s blown it out and wrapped up the wish as well. | В кармане булочка в салфетке, а в ней свечка. Её кто-то задул, а желание завернул вместе с ней. | ポケットに、ろうそくを立てた小さなパンが入っていた。火は吹き消してある。願いごとも、一緒に包んであるみたいに。
(Hero, surprised): Across the street, between the locksmith’s and the button shop, there’s a lit window. Funny. I’d have sworn that was a wall. | Напротив, между мастерской ключей и магазином пуговиц, горит окно. Странно. Я думала, там стена. | 向かいの、鍵屋とボタン屋のあいだに、灯りのついた窓がある。変だな。壁だと思っていたのに。
(Tilda, happy): Two people are sitting in it, no longer young. He’s telling a story. She’s laughing so hard that she’s pouring the tea past the cup. | За ним сидят двое, уже немолодые. Он что-то рассказывает. Она смеётся так, что льёт чай мимо чашки. | もう若くはない二人が座っている。男の人が何か話している。女の人は笑いすぎて、お茶をカップの外にこぼしている。
(nobody): On the sill stands a tin with a ribbon round it. I can’t read the label from here. I think it begins with my letter. | На подоконнике стоит банка с ленточкой. Подпись отсюда не разобрать. Кажется, она начинается на мою букву. | 窓辺に、リボンを結んだ茶筒がひとつ。札の字は、ここからでは読めない。最初の一文字が、私の名前と同じ気がする。
Hero (happy): What a nice place. I’ll look in tonight. | Как там хорошо. Зайду сегодня вечером. | なんていいお店だろう。今夜、寄ってみよう。
place wall_dawn
(nobody): When I look again, it is a wall. And in the wall, at the height of my hip, somebody’s left a key. | Смотрю ещё раз: и правда стена. А из стены, на уровне бедра, торчит чей-то ключ. | もう一度見ると、やっぱり壁だった。その壁の、腰ほどの高さに、誰かが鍵を差したままにしている。
end chapter

# The house has to keep its own rules.
label returned_dawn
scene street_dawn
music romantic
(Hero, happy): The rain’s over. I’m sitting on the step with my tea. I did earn it. | Дождь кончился. Сижу на ступеньке со своим чаем. Заработала. | 雨は上がった。私は戸口の段に座って、自分のお茶を飲んでいる。ちゃんと働いたぶんだ。

label morning_after
if sacked
  Tilda (happy): I can’t send postcards. So I’ll say it: you start again tonight, at twelve past midnight. | Открыток я не пишу, скажу так: сегодня выходишь опять. В двенадцать минут первого. | 絵はがきは書けないから、口で言うよ。今夜も来るんだよ。零時十二分にね。
else if cat
  (Hero, surprised): Something wet pushes its head under my hand. It’s walked right across town. It smells of him, but we can wash that out. | Под ладонь мне суётся что-то мокрое. Кот прошёл через весь город. Пахнет от него тем, другим, но это отстирывается. | 濡れたものが、手の下に頭を押しこんできた。街を横切って歩いてきたらしい。彼の匂いがするけれど、洗えば落ちる。
else
  Tilda (happy): Blow, quick! It’s still yesterday till the tram’s round the corner. | Задувай скорей! Пока трамвай не повернул, ещё вчера. | 早く吹き消しな！　電車が角を曲がるまでは、まだ昨日なんだから。
  : There’s one candle, in a bun. The bun’s warm. | Одна свечка, в булочке. Булочка тёплая. | ろうそくが一本、小さなパンに立っている。パンは、焼きたてだ。
Tilda: Well? What was the best thing that happened to you today? | Ну? И что у тебя сегодня было самое хорошее? | で、どうだい？　今日いちばんのいいことは、何だった？
? : She hasn’t got a tin with her. She’s just asking. | Банки у неё с собой нет. Она просто спрашивает. | 茶筒は持っていない。ただ、聞いているだけだ。
  * Missing the tram. | Я опоздала на трамвай. | 電車に乗り遅れたこと。
      (Kettle): The kettle doesn’t say a word. | Чайник не говорит ни слова. | やかんは、ひとことも言わない。
  * I’m not telling. I’m keeping it. | Не скажу. Оставлю себе. | 内緒です。とっておくので。
      Tilda (happy): Quite right. | И правильно. | それがいい。
  * Nothing special. | Ничего особенного. | べつに、何も。
      Kettle: FWEEEEEEEEEEE! | ФИ-И-И-И-И-И-И! | ピィィィィィーーーッ！！
if friend
  (Kettle): He’s come all the way to the doorstep. Half an inch at a time. | Он добрался до самого порога. По полсантиметра. | やかんは、いつのまにか戸口まで来ていた。五ミリずつ、歩いて。
(Berta): At the stop the tram waits for me a moment longer than it has to. I wave it on. | Трамвай на остановке ждёт меня чуть дольше, чем обязан. Я машу ему: поезжай. | 停留所で、電車は決まりより少しだけ長く待ってくれた。私は手を振って、先に行ってもらった。
place wall_dawn
(nobody): Then there’s a wall again. And in the wall, at the height of my hip, somebody’s left a key. | Потом там снова стена. А из стены, на уровне бедра, торчит чей-то ключ. | やがて、そこはまた壁になった。その壁の、腰ほどの高さに、誰かが鍵を差したままにしている。
end chapter
