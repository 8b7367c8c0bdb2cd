title: Four Thousand Keys | Четыре тысячи ключей | 四千本の鍵
next: Next: from tomorrow the trams run all night. And the teahouse only opens when the last one has gone. | Дальше: с завтрашнего дня трамваи ходят всю ночь. А чайная открывается, только когда ушёл последний. | 次の夜：明日から、電車は朝まで走りつづける。でもこの店が開くのは、終電が行ったあとだけ。

scene street_rain
music drama
(Hero): It’s raining again. In general, this time. | Опять дождь. На этот раз вообще. | また雨だ。今夜は、街に降っている。
if forgot
  (Berta): The last tram pulls out. I don’t run. I wave, and couldn’t tell you why. In the mirror a cap nods at me. | Отходит последний трамвай. Я не бегу. Я машу, сама не знаю почему. В зеркале кивает фуражка. | 終電が出ていく。私は走らない。なぜだか、手を振っている。ミラーの中で、制帽がうなずいた。
else
  (Berta): The last tram pulls out. I don’t run. I wave. In the mirror a cap nods at me. | Отходит последний трамвай. Я не бегу. Я машу. В зеркале кивает фуражка. | 終電が出ていく。私は走らない。手を振る。ミラーの中で、制帽がうなずいた。
(Locksmith): Between the locksmith’s and the button shop there’s a yellow window. And in front of the door somebody’s kneeling in a puddle. | Между мастерской ключей и магазином пуговиц горит жёлтое окно. А перед дверью кто-то стоит на коленях в луже. | 鍵屋とボタン屋のあいだに、黄色い窓。そしてドアの前で、誰かが水たまりに膝をついている。
: He’s got a torch between his teeth. Very carefully he’s pushing a key into the wall, a hand’s breadth from the handle. | В зубах у него фонарик. Он очень осторожно вставляет ключ в стену, в ладони от дверной ручки. | 懐中電灯を口にくわえ、とても慎重に、壁に鍵を差しこんでいる。取っ手から、てのひらひとつぶん離れたところに。
? : He hasn’t noticed me. | Меня он не замечает. | 私には気づいていない。
  * Is it stuck? | Заело? | 開きませんか？
      Locksmith (surprised): Only for the last twenty years. | Каких-нибудь двадцать лет. | ええ、ほんの二十年ほど。
  * Have you tried the handle? | А за ручку вы пробовали? | 取っ手は試しましたか？
      Locksmith (surprised): What handle? | За какую ручку? | 取っ手？　どこの？
  * Good evening. | Добрый вечер. | こんばんは。
      (surprised): The torch drops into the puddle and goes on shining. It looks rather pretty. | Фонарик падает в лужу и светит уже оттуда. Довольно красиво. | 懐中電灯は水たまりに落ち、底で光りつづけた。なかなかきれいだ。
Locksmith (sad): I know what it looks like. I’m from next door. I make keys. In the daytime they’re for doors. | Я понимаю, как это выглядит. Я из соседней мастерской. Делаю ключи. Днём — для дверей. | 怪しく見えるのは、わかってます。隣の鍵屋です。鍵をつくってるんです。昼間は、ドアの鍵を。
Locksmith: But this wall smells of toast. Every night, from ten past twelve. Walls don’t. | Но эта стена пахнет поджаренным хлебом. Каждую ночь, с десяти минут первого. Стены так не пахнут. | でも、この壁、トーストの匂いがするんです。毎晩、零時十分すぎから。壁は、ふつう、しません。
: He’s kneeling on the doormat, and he can’t see the door. | Он стоит на коленях на коврике и не видит двери. | 玄関マットに膝をついているのに、ドアが見えていないのだ。
Hero (surprised): Would you let me through? It’s only that this is a door. | Можно я пройду? Просто это дверь. | ちょっと通していただけますか？　ここ、ドアなので。
(Locksmith, surprised): I press the handle and go in. Behind me something falls over that’s got a great many keys in it. | Нажимаю на ручку и вхожу. За спиной падает что-то, в чём очень много ключей. | 取っ手を押して、中に入る。うしろで、鍵をどっさり抱えた何かが、ひっくり返る音がした。

scene tearoom
music romantic
if forgot
  Tilda: In or out? You’re letting the night in. | Входишь или выходишь? Ночь напустишь. | 入るのかい、出るのかい。夜が入ってきちまうよ。
  Hero (happy): What a nice place! | Как у вас хорошо! | なんていいお店！
  (Emil, surprised): An old gentleman in a scarf puts down his cup. A kettle keeps very still. They look at me as if I’d come home from sea. | Пожилой господин в шарфе ставит чашку. Чайник замирает. Все смотрят на меня так, будто я вернулась из плавания. | マフラーの老紳士がカップを置いた。やかんが、じっとしている。みんな、私が長い船旅から帰ってきたような顔をしている。
  Tilda (sad): This tin’s yours, dear. Nobody’s drunk from it. So it may be returned. | Это твоя банка, милая. Её никто не пил. А нетронутое можно вернуть. | これは、あんたの茶筒だよ。誰も口をつけてない。だから、返品できるんだ。
  (Hero): It tastes of fog and plums, and of a note that’s a little flat. | На вкус это туман, сливы и нота, которая чуть ниже, чем надо. | 霧と、すももと、少しだけ低い音の味がした。
  Hero (surprised): Oh. It’s YOU! | Ой. Это же ВЫ! | あ。みなさんだ！
  (Kettle): The kettle doesn’t say a word. He’s trying so hard that his lid jumps. | Чайник не говорит ни слова. Он так старается, что подпрыгивает крышка. | やかんは、ひとことも言わない。がまんしすぎて、ふたが跳ねている。
else if paid_back
  (Emil, happy): Emil’s standing at the counter with flowers. He brings two bunches a night. Four hundred and four to go. | У стойки стоит Эмиль с цветами. Он приносит по два букета за ночь. Осталось четыреста четыре. | カウンターに、花を持ったエミールがいる。一晩に二束ずつ。残りは、四百四束。
  Tilda (happy): In or out? And fetch the bucket, we’re out of vases! | Входишь или выходишь? И ведро неси, вазы кончились! | 入るのかい、出るのかい。バケツを持っておいで、花瓶がもうないんだ！
else
  Emil (surprised): What a nice place! | Как у вас хорошо! | なんといい店だ！
  if flowers
    (calm): He’s got flowers in one hand and a tram ticket in the other. He reads the ticket. He looks slowly round the room, as far as Tilda, and no further. | В одной руке у него цветы, в другой трамвайный билет. Он читает билет. Медленно обводит глазами комнату, доходит до Тильды и дальше не идёт. | 片手に花、片手に電車の切符。彼は切符を読み、ゆっくりと店を見まわした。目はティルダのところで止まり、その先へは行かなかった。
    Emil (happy): I believe these are for you. It says so here. | Кажется, это вам. Тут написано. | これは、あなたへの花だと思います。ここに、そう書いてある。
    : So tonight he can pay with something else. “The flower stall was just shutting. And then it didn’t.” | Значит, сегодня ему есть чем заплатить. «Цветочный киоск как раз закрывался. И не закрылся». | だから今夜は、ほかのもので払える。「花屋が、ちょうど閉まるところだった。でも、閉まらなかった」
  else
    (calm): He hangs his hat on the nail behind the curtain and hums his one note. On the stove the kettle joins in, a quarter-tone flat. | Он вешает шляпу на гвоздь за занавеской и мурлычет свою ноту. С плиты подтягивает чайник, на четверть тона ниже. | 彼はカーテンの陰の釘に帽子を掛け、いつもの一音を口ずさんだ。火の上のやかんが、四分の一音低く、声を合わせた。

Hero: There’s a man outside. He can’t see the door. | Там снаружи человек. Он не видит дверь. | 外に男の人がいます。ドアが見えないみたいなんです。
(Tilda, surprised): Tilda puts down the sugar bowl. There isn’t any counter where she puts it. | Тильда ставит сахарницу. Стойки в этом месте нет. | ティルダは砂糖入れを置いた。カウンターのないところに。
Tilda (sad): There’s only one sort who can’t. Whoever owes the house a cup. | Не видят её только одни. Те, кто должен дому чашку чая. | 見えないのは、一種類だけさ。店に、お茶一杯の借りがある人だよ。
Tilda (sad): In all my years that’s been one. He was so high, wet to the skin, and he had a key round his neck. | За все мои годы такой был один. Вот такого роста, мокрый насквозь, и на шее ключ. | 長いことやってるけど、そんなのは一人きりだ。背はこのくらい、ずぶぬれで、首から鍵をさげてた。
: The beams creak. The house has heard that, and it doesn’t wish to talk about it. | Скрипят балки. Дом всё слышал и говорить об этом не желает. | 梁がきしんだ。店は聞いていた。そして、その話はしたくないらしい。

(Fog): The bell. First a hat comes in. Then, for quite some time, the fog. | Колокольчик. Сначала входит шляпа. Потом, довольно долго, туман. | 鈴が鳴る。まず帽子が入ってきた。それから、かなり長いあいだ、霧が入ってきた。
Fog (sad): Forgive me. There’s something in my hat, and I don’t know who it’s from. | Простите. У меня в шляпе что-то лежит, и я не знаю от кого. | すみません。帽子の中に何か入っているんですが、誰からなのか、わからなくて。
: It’s a drawing, in crayon. A cloud with a hat on is holding hands with a girl. | Это рисунок цветными карандашами. Облако в шляпе держит за руку девочку. | クレヨンの絵だった。帽子をかぶった雲が、女の子と手をつないでいる。
? Fog: Who’s that, do you think? | Как вы думаете, кто это? | これは、誰だと思います？
  * You. | Вы. | あなたです。
      Fog (surprised): I’m not nearly so handsome. | Я далеко не так хорош собой. | 私は、こんなに男前じゃありません。
      : He pins it up inside his hat, where it’s dry. | Он прикалывает рисунок внутри шляпы, где сухо. | 霧はその絵を、帽子の内側の、乾いたところに留めた。
      note fog_drawing
  * Take his tin down from the shelf. | Снять с полки его банку. | 棚から、霧の茶筒をおろす。
      : “A little girl tried to take me home in her pocket.” Nobody’s drunk from it, so it may be returned. He takes a sip. | «Одна девочка хотела унести меня домой в кармане». Её никто не пил, значит, можно вернуть. Он делает глоток. | 「小さな女の子が、私をポケットに入れて持って帰ろうとした」。誰も口をつけていないから、返品できる。霧は、ひと口飲んだ。
      Fog (happy): In her POCKET! | В КАРМАНЕ! | ポケットに！
      : He’s so happy that for ten minutes nobody in the room can find the sugar. | Он так счастлив, что десять минут никто в комнате не может найти сахар. | あまりに喜んだので、それから十分間、店の誰にも砂糖が見つけられなかった。
      note fog_pocket
      note rules
  * Somebody who’s expected tomorrow. | Тот, кого завтра ждут. | 明日、誰かが待っていてくれる方です。
      Fog (surprised): Tomorrow? I’m only forecast till noon. | Завтра? Меня обещали только до обеда. | 明日？　予報では、私は昼までなんですが。
      : He thinks it over. In the morning the radio will have to apologise. | Он задумывается. Утром радио придётся извиняться. | 霧は考えこんだ。朝になったら、ラジオは謝ることになるだろう。

Tilda: There’s a slice of toast too many here. If somebody took it next door, I wouldn’t notice. | Тут лишний ломтик хлеба. Если кто-нибудь отнесёт его соседу, я и не замечу. | トーストが一枚、余ってるね。誰かが隣へ持っていっても、あたしは気がつかないよ。
Kettle: Fweeeee! | Фи-и-и! | ピィィーッ！
Tilda (angry): I’d LOOK THE OTHER WAY! | Я бы ОТВЕРНУЛАСЬ! | そっぽを向いてる、って言ってるんだよ！

scene key_shop
music romantic
: Next door there’s a lamp, a vice and a whole wall of keys. They go up to the ceiling, like our tins. | У соседа лампа, тиски и целая стена ключей. До самого потолка, как у нас банки. | 隣の店には、ランプと、万力と、壁いっぱいの鍵があった。天井まで。うちの茶筒みたいに。
Locksmith (surprised): You walked into the wall. | Вы вошли в стену. | あなた、壁に入っていきましたよね。
Hero (happy): And I’ve brought you some toast. | И принесла вам поджаренного хлеба. | トースト、持ってきました。
(Locksmith): He smells it. Then he has to sit down, on a box of door handles. | Он вдыхает запах. И садится, прямо на ящик с дверными ручками. | 匂いをかいで、彼はすとんと腰をおろした。ドアの取っ手の箱の上に。
Felix (sad): I was seven. We’d moved that day, and after school I went home. To the old flat. My key didn’t fit any more. | Мне было семь. В тот день мы переехали, а я после школы пошёл домой. В старую квартиру. Мой ключ больше не подходил. | 七つのときです。引っ越した日に、学校から家に帰ったんです。前の家に。僕の鍵は、もう合わなかった。
Felix: It was raining. And there was a door in this wall, and a lady with flour on her nose. | Шёл дождь. А в этой стене была дверь, и за ней женщина с мукой на носу. | 雨でした。そしたら、この壁にドアがあって、鼻に小麦粉をつけた女の人がいた。
Felix (happy): I said I hadn’t got any money. She said, “You haven’t got a hat, either. Sit down.” | Я сказал, что у меня нет денег. Она сказала: «У тебя и шапки нет. Садись». | お金がないって言ったら、「傘もないじゃないか。お座り」って。
Felix (sad): The next day it was a wall. Everybody told me I’d dreamt it. So I learnt to make keys. | На другой день тут была стена. Все говорили, что мне приснилось. И я выучился делать ключи. | 次の日には、ただの壁でした。みんな、夢だったんだと言った。だから僕は、鍵のつくり方を覚えたんです。
? Felix: Four thousand. Not one of them fits. Do you think I’m mad? | Четыре тысячи. Ни один не подошёл. Думаете, я сумасшедший? | 四千本。一本も合わない。僕のこと、おかしいと思いますか？
  * I think you’d like to say thank you. | Думаю, вы хотите сказать спасибо. | お礼が言いたいんだと思います。
      Felix (surprised): Yes. It took me three thousand keys to work that out. | Да. Чтобы это понять, мне понадобилось три тысячи ключей. | そうです。僕は、それに気づくまで三千本かかりました。
  * Yes. Where can I sit? | Да. Куда можно сесть? | はい。どこに座ればいいですか？
      : He wipes a stool with his sleeve. It was the cleanest thing in the shop. | Он вытирает табурет рукавом. Табурет был самым чистым местом в мастерской. | 彼は袖で丸椅子を拭いた。店の中で、いちばんきれいだった丸椅子を。
  * Ask about the key round his neck. | Спросить про ключ у него на шее. | 首にさげた鍵のことを聞く。 [15 hearts as key_round_his_neck]
      : He pulls it out by its string and lays it in my hand. It’s small, and warm, and the wrong one. | Он вытягивает его за шнурок и кладёт мне на ладонь. Маленький, тёплый и не тот. | 彼は紐をたぐって、それを私のてのひらにのせた。小さくて、あたたかくて、合わない鍵。
      Felix: It’s the only one here that I can’t copy. I’ve tried. All I ever get is a key. | Единственный, который я не могу повторить. Пробовал. Каждый раз выходит просто ключ. | これだけは、合鍵がつくれないんです。何度やっても、できるのは、ただの鍵で。
      card latchkey
      : His hand’s still under mine, like two spoons in a drawer. We study the key very thoroughly. | Наши ладони так и лежат одна в другой, как две ложки в ящике. Мы очень внимательно изучаем ключ. | 彼の手は、まだ私の手の下にある。引き出しの中で重なったスプーンみたいに。二人で、とても熱心に鍵を調べた。
      Felix (happy): You smell of toast, too. | От вас тоже пахнет хлебом. | あなたも、トーストの匂いがします。
      note latchkey

(Felix): I tell him about the house. One cup, the best thing that’s happened to you that day. And whoever pays forgets it. | Я рассказываю ему про дом. Одна чашка, самое хорошее за день. И кто заплатил, тот забыл. | 私は店のことを話した。お茶一杯のお代は、その日いちばんいいこと。そして払った人は、それを忘れてしまう。
Hero (sad): And the best thing that day was the cup. | А самое хорошее в тот день была чашка. | そして、あの日いちばんいいことは、その一杯だったんですね。
Felix (sad): So if I pay, I’ll see the door. And I won’t know what I wanted there. | Значит, если я заплачу, то увижу дверь. И не буду знать, зачем она мне. | つまり、払えばドアが見える。そして、何をしに来たのかは、わからなくなる。
: Half past four. Four thousand keys are hanging quite still. | Половина пятого. Четыре тысячи ключей висят не шелохнувшись. | 四時半。四千本の鍵が、しんとぶらさがっている。
? Felix: What would you do? | А вы бы что сделали? | あなたなら、どうしますか？
  * Pay. I’ll remember it for you. | Заплатите. Я запомню это за вас. | 払ってください。私が代わりに覚えています。
      goto remembered
  * Stay outside. I’ll bring the tea out to you. | Оставайтесь снаружи. Чай я вам вынесу. | 外にいてください。お茶は私が運びます。
      goto outside
  * “One best thing.” It doesn’t say that it’s got to have happened yet. | «Одно самое хорошее». Там не сказано, что оно уже случилось. | 「いいこと一つ」。もう起きたことに限る、とは書いてありません。 [if rules]
      goto lock

# He pays, and she keeps the story for him.
label remembered
scene street_rain
music drama
(Felix): He breathes into the tin out on the pavement, in the rain. I write the label: “You haven’t got a hat, either. Sit down.” | Он выдыхает в банку на тротуаре, под дождём. Я пишу подпись: «У тебя и шапки нет. Садись». | 雨の歩道で、彼は茶筒に息を吹きこんだ。私は札を書く。「傘もないじゃないか。お座り」
place tearoom
Felix (surprised): What a nice place! Has this always been here? I work next DOOR! | Как у вас хорошо! Это всегда здесь было? Я же работаю за СТЕНОЙ! | なんていい店だ！　前からありましたか？　僕、隣で働いてるんですよ！
(Tilda, sad): Tilda looks at him. Twenty years, and he still hasn’t got a hat. She needs both hands to pour. | Тильда смотрит на него. Двадцать лет прошло, а шапки так и нет. Чай она наливает двумя руками. | ティルダは彼を見つめた。二十年たっても、まだ傘を持っていない。お茶を注ぐのに、両手が要った。
music romantic
Felix (surprised): That’s odd. It tastes of something. | Странно. Что-то мне этот вкус напоминает. | 変だな。何かの味がする。
? Felix: What is it? Help me. | Что? Помогите. | 何だろう。教えてください。
  * Coming home, and the key fits. | Приходишь домой, и ключ подходит. | 家に帰ったら、鍵が合う味です。
      Felix (happy): Yes! How did you know that? | Да! Откуда вы знаете? | そう！　どうしてわかるんですか？
  * Somebody was waiting for you. | Как будто вас ждали. | 誰かが待っていてくれた味です。
      : He looks at me over the rim of the cup. It’s been empty for some time. | Он смотрит на меня поверх чашки. Чашка давно пустая. | 彼はカップのふち越しに私を見た。カップは、とっくに空だった。
  * It’s a long story. | Это длинная история. | 話せば長いんです。
      Felix (happy): I’ve got time. I’ve also got four thousand keys. I can’t think what I wanted with them. | У меня есть время. А ещё четыре тысячи ключей. Не помню, зачем они мне. | 時間ならあります。鍵も四千本あるんです。何に使うつもりだったのか、思い出せないんですが。
if latchkey
  (Felix): He feels for the string round his neck. | Он нащупывает шнурок на шее. | 彼は首の紐に手をやった。
  Felix (surprised): And this one? | А этот? | じゃあ、これは？
  Hero (happy): That one’s yours. You’ve only got to keep it. | Этот ваш. Его нужно просто хранить. | それは、あなたのです。持っているだけでいいんです。
(Kettle): So I tell him. There was once a boy, I say, and it was raining. The kettle doesn’t make a sound, right to the end. | И я рассказываю. Жил-был мальчик, говорю я, и шёл дождь. До самого конца чайник не издаёт ни звука. | だから、私は話した。あるところに男の子がいて、雨が降っていました、と。やかんは、最後まで音ひとつ立てなかった。
Felix (sad): I like that boy. Did he ever get home? | Хороший мальчик. А домой он попал? | いい子だなあ。その子、ちゃんと家に帰れたんですか？
Hero (happy): Yes. It took him a while. | Да. Не сразу. | はい。少し、時間がかかりましたけど。
note felix_told
scene street_dawn
goto notice

# The tea comes out to him.
label outside
scene street_rain
music romantic
(Tilda): “Nobody leaves here without tea, and nobody drinks without paying.” Here. The pavement isn’t here. | «Без чая отсюда не уходят, без платы не пьют». Отсюда. А тротуар — это уже не отсюда. | 「うちじゃ、飲まずに帰る人も、払わずに飲む人もいない」。うち、では。歩道は、うちではない。
(Felix, surprised): He sees a tray come out of the wall. Then me. Then, with a chair under each arm, a lady with flour on her nose. | Он видит, как из стены выходит поднос. Потом я. Потом, со стулом в каждой руке, женщина с мукой на носу. | 壁からお盆が出てくるのを、彼は見た。次に私。それから、椅子を両脇にかかえた、鼻に小麦粉をつけた女の人。
Tilda (surprised): You’ve GROWN! | Как ты ВЫРОС! | 大きくなったねえ！
Felix (sad): I only wanted to say thank you. | Я только хотел сказать спасибо. | お礼が、言いたかっただけなんです。
Tilda (angry): In this rain! And STILL no hat! Sit down! | Под дождём! И ОПЯТЬ без шапки! Садись! | この雨の中を！　まだ傘も持たないで！　お座り！
(Emil): Emil brings out the umbrella. The fog brings nothing, but he keeps off the wind. | Эмиль выносит зонт. Туман ничего не выносит, зато загораживает от ветра. | エミールが傘を持ってきた。霧は何も持ってこなかったけれど、風をよけてくれた。
(nobody): The house holds out for a quarter of an hour. Then it opens its window and leans out. | Дом терпит четверть часа. Потом открывает окно и высовывается. | 店は十五分、がまんした。それから窓を開けて、身を乗り出した。
Felix (surprised): There’s a WINDOW! | Там ОКНО! | 窓がある！
? (Felix, surprised): He’s never seen it before. It’s the first bit of all. | Раньше он его не видел. Это самый первый кусочек. | 彼が見るのは、はじめてだ。いちばん最初の、ひとかけら。
  * Tomorrow it might be the door. | Завтра, может быть, будет и дверь. | 明日は、ドアかもしれませんよ。
      Felix (happy): I’ll bring a key! | Я захвачу ключ! | 鍵を持ってきます！
  * It likes you. It’s shy. | Вы ему нравитесь. Он стесняется. | 気に入られてますよ。照れてるんです。
      (nobody): Up on the roof a tile slips, out of sheer embarrassment. | На крыше от смущения съезжает черепица. | 屋根の上で、恥ずかしさのあまり、瓦が一枚ずり落ちた。
scene street_dawn
(Berta): At ten to five the first tram comes round the corner, sees a table with a cloth on it, and stops. | Без десяти пять из-за угла выезжает первый трамвай, видит столик со скатертью и останавливается. | 四時五十分、角を曲がってきた始発が、白いクロスのかかったテーブルを見て、止まった。
: Berta leans out. She’s got a notice to put up, and she’s in no hurry to do it. | Высовывается Берта. Ей надо повесить объявление, и она с этим не торопится. | ベルタが身を乗り出した。貼り紙をかかえている。急いで貼る気はないらしい。
Berta: With sugar. | Мне с сахаром. | 砂糖入りで。
note felix_window
end chapter

# He pays with something that hasn't happened yet.
label lock
scene street_rain
music romantic
(Felix): I take his hand and lay it on a door that he can’t see. | Беру его руку и кладу на дверь, которой он не видит. | 私は彼の手を取って、彼には見えないドアに当てた。
Felix (surprised): Wood. Oak. A hundred years old, at least. And… there’s no lock! | Дерево. Дуб. Лет сто, не меньше. И… тут нет замка! | 木だ。樫だ。百年はたってる。それに……錠がない！
: So that’s why the house turns into a wall every morning. It doesn’t know any other way to shut. | Так вот почему дом каждое утро становится стеной. По-другому он закрываться не умеет. | だから店は、毎朝、壁になるのだ。ほかに、閉まり方を知らないから。
Felix (happy): Hold the torch! | Посветите мне! | 明かりを持っててください！
(Felix, happy): He works with his eyes shut. He whistles, and from inside the kettle whistles back. Nobody’s lying. He’s just happy. | Он работает с закрытыми глазами и насвистывает. Изнутри ему отвечает чайник. Никто не врёт. Просто чайник рад. | 彼は目をつぶって働き、口笛を吹いた。中から、やかんが口笛で答えた。誰も嘘はついていない。ただ、うれしいのだ。
? Felix: Four thousand and one! Who’s going to turn it? | Четыре тысячи первый! Кто повернёт? | 四千一本目！　誰が回しますか？
  * You are. | Вы. | あなたです。
      : It turns like a spoon in honey. He opens his eyes, and there’s a door. | Ключ идёт, как ложка в меду. Он открывает глаза, а там дверь. | 蜂蜜の中のスプーンみたいに、鍵は回った。目を開けると、そこに、ドアがあった。
  * We both are. | Вдвоём. | 二人で。
      : Two hands are too many for one key. We manage. He opens his eyes, and it isn’t the door that he looks at first. | Две руки для одного ключа — много. Справляемся. Он открывает глаза и смотрит сначала не на дверь. | 鍵ひとつに、手が二つは多すぎる。でも、なんとかなった。目を開けた彼が最初に見たのは、ドアではなかった。
scene tearoom
Tilda (sad): In or out? | Входишь или выходишь? | 入るのかい、出るのかい。
Felix (happy): In. | Вхожу. | 入ります。
scene street_dawn
: The sun comes up over Linden Street. Between the locksmith’s and the button shop, in broad daylight, there’s a door. It’s locked. | Над Липовой встаёт солнце. Между мастерской ключей и магазином пуговиц средь бела дня стоит дверь. Она заперта. | 菩提樹通りに日がのぼる。鍵屋とボタン屋のあいだに、朝の光を浴びて、ドアがある。鍵がかかっている。
(Hero, happy): There are two keys. One’s hanging on the nail behind the curtain. The other’s in my pocket, and it’s still warm. | Ключей два. Один висит на гвозде за занавеской. Другой у меня в кармане, ещё тёплый. | 鍵は二本ある。一本は、カーテンの陰の釘に。もう一本は私のポケットの中で、まだ、あたたかい。
note felix_lock

# Whoever has read until morning sees what is coming.
label notice
(Berta): At the tram stop Berta’s nailing up a notice. She doesn’t want to. You can hear it in the hammer. | На остановке Берта прибивает объявление. Ей не хочется. Это слышно по молотку. | 停留所で、ベルタが貼り紙を打ちつけている。気が進まないのだ。金づちの音で、わかる。
end chapter
