title: The House Orders Tea | Дом заказывает чай | 店、お茶を頼む

scene tearoom
music romantic
: At half past twelve somebody orders tea. There’s nobody there. | В половине первого кто-то заказывает чай. В зале никого. | 零時半、誰かがお茶を頼んだ。お客は、一人もいない。
if aboard
  : On Mondays the tram gets washed. So the house has breathed out, and is standing between the locksmith’s and the button shop again. | По понедельникам трамвай моют. Дом выдохнул и снова стоит между мастерской ключей и магазином пуговиц. | 月曜は、電車を洗う日だ。だから店は息を吐いて、また鍵屋とボタン屋のあいだに立っている。
: On the counter lies a slip of paper. “One cup. The House.” | На стойке записка: «Одну чашку. Дом». | カウンターに紙が一枚。「お茶を一杯。店より」
Tilda (surprised): All these years, and it’s never had so much as a biscuit! | Столько лет, и хоть бы печенье попросил! | 長いことやってきて、ビスケット一枚ほしがったことがないのに！
Hero (surprised): How does a house drink tea? | А как дом пьёт чай? | 店って、どうやってお茶を飲むんですか？
? Tilda: I’ve no idea. Where would you pour it? | Понятия не имею. Ты бы куда налила? | さあねえ。あんたなら、どこに注ぐ？
  * Into the drainpipe. | В водосточную трубу. | 雨どいに。
      : It gurgles. Then it gurgles again, rather more politely. | Труба булькает. Потом ещё раз, уже вежливее. | 雨どいは、ごぼごぼ、と鳴った。それから、もう少し上品に鳴りなおした。
  * Into the stove. | В печку. | ストーブに。
      : Out comes a small offended cloud. The house doesn’t take ash in it. | Из печки вылетает обиженное облачко. Дом пьёт без золы. | むっとした小さな雲が出てきた。灰は入れない主義らしい。
  * Into a cup. On the windowsill. And look the other way. | В чашку. Поставить на подоконник и отвернуться. | カップに。窓辺に置いて、見ないふりをする。
      : When we turn round again, the cup’s empty, and the window’s steamed up right to the top. | Мы оборачиваемся. Чашка пустая, а окно запотело до самого верха. | 振り返ると、カップは空で、窓はてっぺんまで曇っていた。
(nobody): By one o’clock they’re all here: Emil, Felix, and the fog in his hat. | К часу все в сборе: Эмиль, Феликс и туман в шляпе. | 一時には、みんなそろっていた。エミール、フェリックス、帽子をかぶった霧。
(Hero): But that was only hot water. The house would like a best thing, and at every tin I take down the floor creaks: no. | Но это был просто кипяток. Дому нужно что-нибудь хорошее. И на каждую банку, которую я снимаю, скрипит пол: не то. | でも、それはただのお湯だ。店は「いいこと」が飲みたいのだ。なのに茶筒をおろすたび、床がきしむ。これじゃない、と。
Emil: That’s an E flat. Something’s weighing on its conscience. | Это ми-бемоль. У него что-то на совести. | 変ホですな。何か、気がとがめているようだ。
(Felix): A lamp goes on above Felix. It goes out. It goes on again, lower, as if it were clearing its throat. | Над Феликсом загорается лампа. Гаснет. Загорается снова, потусклее, будто откашливается. | フェリックスの頭の上で、灯りがついた。消えた。またついた。咳ばらいをするみたいに、小さく。
Felix (surprised): Me? | Я? | 僕ですか？
(nobody): On the wall, under the house rules, there’s a new line. The letters are very small. That’s how you write what you’d rather not say. | На стене, под правилами, новая строчка. Буквы совсем мелкие: так пишут то, что трудно сказать. | 壁の「店のきまり」の下に、新しい一行がある。とても小さな字だ。言いにくいことは、そんな字になる。
music drama
: “It was raining. He was seven. And I was a wall.” | «Шёл дождь. Ему было семь. А я был стеной». | 「雨だった。あの子は七つだった。なのに、壁になっていた」
(Kettle): On the stove the water’s boiling. The kettle doesn’t make a sound. | На плите кипит вода. Чайник не издаёт ни звука. | 火の上で湯が沸いている。やかんは、音ひとつ立てない。
Tilda (sad): Three weeks it sulked. I always thought it was about the cup. | Три недели дулся. Я-то думала, из-за чашки. | 三週間も、へそを曲げてた。お茶一杯のことだと思ってたよ。
Hero (sad): It wasn’t sulking, Tilda. It was ashamed. | Он не дулся, Тильда. Ему было стыдно. | すねてたんじゃないんです、ティルダ。合わせる顔がなかったんです。
if felix_told
  Felix (surprised): But that’s the boy from your story! | Это же мальчик из вашей истории! | あなたの話の、あの男の子だ！
  : He feels for the key round his neck. Then he goes quite still. | Он нащупывает на шее ключ. И замирает. | 彼は首の鍵に手をやった。それから、動かなくなった。
  Felix (sad): Oh. That’s me. | А. Это я. | ああ。僕なんだ。
else
  Felix (sad): I stood outside every night. It smelt of toast. | Я каждую ночь стоял снаружи. Пахло хлебом. | 毎晩、外に立ってたんです。トーストの匂いがして。
(Felix, sad): He looks up at the beams. The beams look away. | Он поднимает глаза на балки. Балки смотрят в сторону. | 彼は梁を見上げた。梁は、目をそらした。
? Felix: What do you say to a house? | Что говорят дому? | 店には、なんて言えばいいんでしょう。
  * Nothing. Lean on it. | Ничего. Прислонитесь к нему. | 何も。もたれてあげてください。
      : He leans back against the wall, between the coat hooks. For a while I can’t tell which of them is holding up the other. | Он прислоняется спиной к стене, между крючками. Какое-то время непонятно, кто из них кого держит. | 彼は上着を掛ける鉤のあいだで、壁に背中をあずけた。しばらくのあいだ、どちらがどちらを支えているのか、わからなかった。
  * That you’ve made it four thousand keys. | Что вы сделали ему четыре тысячи ключей. | 鍵を四千本つくった、って。
      : He says it. All over the room things come unlocked: drawers, cupboards, a sugar tin that’s been stuck since the spring. | Он говорит. И по всему залу всё отпирается: ящики, шкафчики, сахарница, которую с весны никто не мог открыть. | 彼はそう言った。すると店じゅうのものが、かちゃりと開いた。引き出しも、戸棚も、春から開かなかった砂糖の缶も。
  * Tell it together what became of the boy. | Рассказать ему вдвоём, что стало с мальчиком. | あの子がどうなったか、二人で話してあげる。 [15 hearts as the_boy]
      Felix: He learnt to make keys. He thought that a door was the main thing. | Он научился делать ключи. Думал, главное — дверь. | 鍵のつくり方を覚えました。大事なのはドアだと思ってたんです。
      Hero (happy): And then one night somebody very nearly stepped over him. | А однажды ночью через него чуть не перешагнули. | そしたらある晩、もう少しで彼をまたいでいくところだった人がいて。
      Felix (happy): She said, “It’s only that this is a door.” I didn’t look at the door. | Она сказала: «Просто это дверь». А я смотрел не на дверь. | その人が言ったんです。「ここ、ドアなので」って。僕は、ドアなんか見ていなかった。
      : I’d had another sentence ready. I can’t find it, he’s standing too close. The house turns the lamp down. Then up again a little. It’s curious. | У меня была готова ещё одна фраза. Но он стоит слишком близко, и я её не нахожу. Дом убавляет свет. Потом чуть-чуть прибавляет: ему интересно. | 次の言葉は用意してあった。でも彼が近すぎて、見つからない。店は灯りを落とした。それから、ほんの少しだけ明るくした。気になるのだ。
      card boy
      note told_house

# The house isn't the only one that has kept something to itself.
music romantic
(Tilda): Tilda’s wiping the counter. It was clean a good while ago. | Тильда вытирает стойку. Стойка давно чистая. | ティルダはカウンターを拭いている。とっくに、きれいなのに。
Tilda: All those years, and not a word! It’s a wonder the walls stood it. | Столько лет, и ни слова! Как только стены выдержали. | 何年も、ひとことも言わずにさ。よくまあ、壁がもったもんだよ。
(Kettle): The kettle looks at her with the whole of his spout. | Чайник смотрит на неё всем носиком. | やかんが、注ぎ口ごと、彼女を見た。
Tilda (angry): What are you looking at ME for? | А на МЕНЯ ты чего смотришь? | なんで、あたしを見るんだい！
if paid_back
  place tin_room
  (Emil, sad): She goes to count her tins. But on the ladder in the back room sits Emil, and he isn’t counting anything. | Она уходит считать банки. Но в кладовой на лесенке уже сидит Эмиль. И ничего не считает. | 彼女は茶筒を数えに行った。でも奥の部屋のはしごには、もうエミールが腰かけていた。何も、数えていなかった。
  Emil (sad): I’ve got all our evenings back, Tilda. There’s a piano in every one of them. You hardly get a word in. | Все наши вечера опять со мной, Тильда. В каждом есть какой-нибудь рояль. И почти ни слова от вас. | 私たちの夜が、ぜんぶ戻ってきました。どの夜も、私がピアノの話をしている。あなたは、ほとんど口をはさめない。
  Tilda (surprised): I was pouring. | Я наливала. | あたしは、注いでたからね。
  Emil: Then tell me your half. From the first Monday. | Тогда расскажите мне свою половину. С первого понедельника. | では、あなたのほうの半分を聞かせてください。最初の月曜から。
else
  (Emil): Behind the curtain Emil’s hat drops off its nail. The beams look the other way. He goes to pick it up. | За занавеской падает с гвоздя шляпа Эмиля. Балки смотрят в сторону. Он идёт её поднять. | カーテンの陰で、エミールの帽子が釘から落ちた。梁は、知らん顔をしている。彼は拾いに行った。
  Emil (surprised): What’s back there? | А что там? | 奥には、何が？
  Tilda: Tins. | Банки. | 茶筒だよ。
  Kettle: Fwee? | Фи? | ピィ？
  Tilda (sad): YOUR tins. | ВАШИ банки. | ……あなたの、茶筒。
  place tin_room
  (Emil, surprised): “Emil, Monday.” “Emil, Tuesday.” He reads them all the way up to the ceiling, and holds on to the ladder. | «Эмиль, понедельник». «Эмиль, вторник». Он читает до самого потолка и держится за лесенку. | 「エミール、月曜」「エミール、火曜」。彼は天井まで読んでいき、はしごにつかまった。
  Tilda (sad): Every night you said that I was the best thing that had happened to you all day. And then you paid. | Каждую ночь вы говорили, что я — самое хорошее за весь день. А потом платили. | 毎晩、言ってくれたんだ。今日いちばんのいいことは、あたしだって。それから、お代を払った。
  Tilda (sad): I ought to have told you. But you were always so pleased to meet me. | Надо было сказать. Но вы всякий раз так радовались знакомству. | 言わなきゃいけなかった。でも毎晩、あんなにうれしそうに「はじめまして」って言うもんだから。
  (Emil): He lays his hand on a Thursday. It’s warm. | Он кладёт ладонь на какой-то четверг. Тёплый. | 彼は、ある木曜に手を当てた。あたたかかった。
  Emil (surprised): All those first times. And I liked you every time? | Столько первых встреч. И вы мне каждый раз нравились? | これだけの「はじめまして」。私は毎回、あなたを好きになったんですか？
  Tilda: By the second cup. | Ко второй чашке. | 二杯目にはね。
  Emil (happy): What kept me? | Что же я так долго? | ずいぶん、手間どりましたな。
Emil (surprised): There’s more than a year of it. | Тут больше чем на год. | 一年ぶん以上ありますな。
? Emil: How does one go about a thing like that? | Как за такое берутся? | どうしたものでしょう。
  * All at once. | Все сразу. | いっぺんに。
      Tilda (angry): And who does the WASHING-UP? | А посуду КТО будет мыть? | 洗い物は、誰がするんだい！
      Emil (happy): One a night, then. I’ll dry. | Тогда по одному за ночь. Я вытираю. | では、一晩に一つ。拭くのは、私が。
  * One a night. Over two cups. | По одному за ночь. На две чашки. | 一晩に一つ。カップは二つで。
      Emil (happy): I was going to say that myself. In a year or two. | Я как раз собирался это предложить. Через год-другой. | 私も、そう言うつもりでした。一、二年のうちに。
  * Ask her. | Спросить Тильду. | ティルダに聞く。
      (Tilda, surprised): He asks her. In this house it’s always been she who asks. She has to sit down. | Он спрашивает. В этом доме всегда спрашивала она. Ей приходится сесть. | 彼は聞いた。この店で聞くのは、いつも彼女のほうだった。彼女は、すとんと腰をおろした。
      Tilda: One a night. So that they last. | По одному за ночь. Чтобы подольше хватило. | 一晩に一つ。長もちするように。
(Tilda): She works it out on her fingers. When she runs out, she takes his. | Она считает на пальцах. Свои кончаются, и в ход идут его. | 彼女は指を折って数えた。足りなくなると、彼の指を借りた。
Tilda (surprised): And when we’ve got to the end? | А когда дойдём до конца? | それで、ぜんぶ終わったら？
Emil (happy): Then we’ll start on the new ones. | Тогда начнём новые. | そのときは、新しいのを始めましょう。

place tearoom
(nobody): And then the door opens by itself. Nobody’s knocked yet. | И тут сама собой открывается дверь. Никто ещё не постучал. | そのとき、ドアがひとりでに開いた。まだ、誰もノックしていないのに。
(Girl): Outside, in the rain, stands a little girl with her fist in the air. | Снаружи, под дождём, стоит девочка с поднятым кулачком. | 雨の中に、こぶしを上げた小さな女の子が立っていた。
Girl: I’ve lost my cloud. He’s got a hat on. | Я потеряла облако. Оно в шляпе. | わたしの雲が、いなくなったの。帽子をかぶってるの。
Fog (surprised): Is that… Could that be for me? | Это… Это, кажется, за мной? | それは……もしかして、私でしょうか？
(Fog, happy): She takes him by the sleeve. He hadn’t got a sleeve until then. | Она берёт его за рукав. Рукава у него до сих пор не было. | 女の子は、霧の袖をつかんだ。霧に袖ができたのは、そのときだ。
if fog_pocket
  Fog (happy): You’re the one with the POCKET! | Ты та самая, с КАРМАНОМ! | ポケットの子だ！
else if fog_drawing
  : He takes off his hat. Her drawing’s pinned up inside. She nods. That’s him. | Он снимает шляпу. Внутри приколот её рисунок. Она кивает: он. | 霧は帽子をとった。内側に、女の子の絵が留めてある。女の子はうなずいた。この雲だ。
else
  Fog (surprised): Somebody’s expecting me! That wasn’t in the forecast! | Меня ждут! В прогнозе этого не было! | 私を待っている人がいる！　予報にはなかったのに！
Tilda: Sit down, child. You’re soaked. What was the best… | Садись, детка. Ты вся мокрая. Что у тебя сегодня было самое… | お座り、ずぶぬれじゃないか。今日いちばんの……
: She stops. Nobody drinks without paying. We’ve been here before, the house, the rain and she. | Она умолкает. Без платы здесь не пьют. Один раз всё это уже было: дом, дождь и она. | 彼女は口をつぐんだ。払わずに飲む人はいない。前にも一度、こうだった。この店と、雨と、彼女と。
? : The empty tin’s in my hands. All the beams are listening. | Пустая банка у меня в руках. Слушают все балки. | 空の茶筒は、私の手の中にある。梁がみんな、耳をすましている。
  * Put the tin back on the shelf. | Поставить банку обратно на полку. | 茶筒を棚に戻す。
      : I put it back. It’s the loudest thing I’ve ever done in here. | Ставлю. Ничего громче я здесь ещё не делала. | 戻した。この店で私が立てた、いちばん大きな音だった。
  * Give the house the pencil. | Дать дому карандаш. | 店に鉛筆を渡す。
      : I lay it on the shelf below the rules. It rolls to the left. It rolls to the right. It’s thinking. | Кладу его на полочку под правилами. Карандаш катится влево. Потом вправо. Думает. | 「きまり」の下の棚に置いた。鉛筆は左に転がり、右に転がった。考えているのだ。
  * Pay for her. | Заплатить за неё. | 私が払う。
      : I breathe in. The lid of the tin snaps shut in front of my nose. Very well. Somebody else wants to do it. | Набираю воздуха. Крышка захлопывается у меня перед носом. Понятно. Это хочет сделать кто-то другой. | 息を吸った。鼻の先で、茶筒のふたがぱちんと閉まった。わかりました。自分でやりたい人がいるらしい。
(nobody): And on the wall, in large letters, so that it can be read from the street, stands the last of the house rules. | И на стене крупно, чтобы было видно с улицы, появляется последнее правило. | すると壁に、通りからも読めるほど大きな字で、最後の「きまり」が現れた。
: “Children don’t pay. Not even when they’ve grown up.” | «Дети не платят. Даже если уже выросли». | 「子どもは、お代はいりません。大きくなっていても」
(Tilda, sad): Tilda puts down two cups. One in front of the girl. One in front of Felix. She needs a moment before she can be strict. | Тильда ставит две чашки. Одну перед девочкой. Другую перед Феликсом. Строгий голос даётся ей не сразу. | ティルダはカップを二つ置いた。一つは女の子の前に。もう一つは、フェリックスの前に。いつもの声が出るまで、少しかかった。
Tilda (angry): Neither of you has got a hat! Drink up! | И оба без шапки! Пейте! | 二人とも、傘も持たないで！　さあ、お飲み！

scene street_dawn
music romantic
(Fog, happy): At ten to five the fog sees the girl home. They’re holding hands. The radio will have to apologise. | Без десяти пять туман провожает девочку домой. Они держатся за руки. Радио придётся извиняться. | 四時五十分、霧は女の子を家まで送っていった。手をつないで。ラジオは、謝ることになるだろう。
if told_house
  Felix (happy): I’ve got to open my shop in three hours. It’s three steps. Would you see me home? | Мне через три часа открывать мастерскую. Тут три шага. Вы меня не проводите? | 三時間後には店を開けなきゃ。たった三歩ですけど、送ってもらえますか？
  : We manage to make them last until the second tram. | Трёх шагов нам хватает до второго трамвая. | その三歩に、二本目の電車が来るまでかかった。
else if roof
  (Felix, happy): The house lets down its ladder without being asked. There are still two chimneys up there, just the right height. | Дом сам спускает лестницу. Наверху всё те же две трубы, как раз чтобы сидеть. | 頼みもしないのに、店がはしごを下ろしてくれた。屋根の煙突は今も二つ、腰かけるのにちょうどいい。
place tearoom
(nobody): In the back room two cups are clinking. They’ve begun with the first Monday. | В кладовой звякают две чашки. Они начали с первого понедельника. | 奥の部屋で、カップが二つ鳴っている。最初の月曜から、始めたのだ。
(nobody): When I wipe the counter, there’s a tin on it that none of us has put there. It’s warm. | Я вытираю стойку. На ней банка, которую никто из нас не ставил. Тёплая. | カウンターを拭いていると、誰も置いた覚えのない茶筒があった。あたたかい。
(Hero, happy): So the house has paid. I know the handwriting. The letters are very small. | Значит, дом заплатил. Почерк я узнаю. Буквы совсем мелкие. | 店が、お代を払ったのだ。この字なら知っている。とても小さな字。
(nobody): “He came in.” | «Он вошёл». | 「あの子が、入ってきた」
end book
