title: Somebody’s Wedding | Чья-нибудь свадьба | Irgendwessen Hochzeit | La boda de quien sea
next: Next: Papa and Rosa are away for a week. You’ve got an oven that wants respect, and a secret that the island mustn’t hear. | Дальше: папы и Розы не будет неделю. У тебя печь, которая любит уважение, и тайна, о которой острову знать нельзя. | Als Nächstes: Papa und Rosa sind eine Woche weg. Du hast einen Ofen, der Respekt braucht, und ein Geheimnis, das die Insel nicht hören darf. | A continuación: papá y Rosa se van una semana. Te quedas con un horno que quiere respeto y un secreto del que la isla no puede enterarse.

scene coast_road
music adventure
wear Gino 1
(Hero, happy): The sea on the left, the band on the right, and behind us the whole island, singing. It’s the best day of my life. It’s a catastrophe! | Слева море, справа оркестр, а за нами весь остров, и поёт. Лучший день в моей жизни. Катастрофа! | Links das Meer, rechts die Blasmusik, und hinter uns die ganze Insel, und sie singt. Der schönste Tag meines Lebens. Eine Katastrophe! | A la izquierda el mar, a la derecha la banda, y detrás toda la isla cantando. El mejor día de mi vida. ¡Una catástrofe!
Nina (angry): We’ve got to tell them! | Надо им сказать! | Wir müssen es ihnen sagen! | ¡Hay que decírselo!
Hero (surprised): Tell WHOM? They’ve brought a WARDROBE! | Кому, ИМ? Они ШКАФ притащили! | Wem denn? Die haben einen SCHRANK mitgebracht! | ¿A QUIÉN? ¡Se han traído un ARMARIO!
Nina: As soon as the real bride’s got her dress, it’ll all sort itself out. And at six my ferry goes. | Отдадим настоящей невесте платье, и всё само уладится. А в шесть у меня паром. | Sobald die echte Braut ihr Kleid hat, klärt sich alles. Und um sechs geht meine Fähre. | En cuanto la novia de verdad tenga su vestido, todo se arregla. Y a las seis sale mi ferri.
Hero (sad): Your ferry? | Твой паром? | Deine Fähre? | ¿Tu ferri?
Nina: I only came for the dress. | Я приезжала только ради платья. | Ich war nur wegen des Kleides da. | Yo solo vine por el vestido.
(Hero, sad): Principessa misses a beat. I mean the engine. | У Принцессы ёкает сердце. В смысле, мотор. | Principessa setzt einen Schlag aus. Ich meine den Motor. | A Principessa le falla un latido. Al motor, quiero decir.
(Hero, surprised): And then she coughs, and sighs, and stops. On the steepest hill of the island. And begins, very gently, to roll backwards. | А потом она кашляет, вздыхает и глохнет. На самой крутой горе острова. И тихонько катится назад. | Und dann hustet sie, seufzt und bleibt stehen. Am steilsten Berg der Insel. Und fängt ganz sachte an, rückwärts zu rollen. | Y entonces tose, suspira y se para. En la cuesta más empinada de la isla. Y empieza, muy despacito, a rodar hacia atrás.
? [timed] Nina: The AUNTS! We’re going to run over the AUNTS! | ТЁТИ! Мы сейчас задавим ТЁТЬ! | Die TANTEN! Wir überfahren die TANTEN! | ¡Las TÍAS! ¡Vamos a atropellar a las TÍAS!
  * PUSH! Everybody PUSH! | ТОЛКАЙТЕ! Все ТОЛКАЙТЕ! | SCHIEBEN! Alle SCHIEBEN! | ¡EMPUJAD! ¡EMPUJAD todos!
      (Nina, happy): A hundred hands. The tuba, the aunts, the fishmongers. Somebody’s got his shoulder against the number plate and is singing bass. We fly up that hill! | Сто рук. Туба, тёти, рыбный ряд. Кто-то упёрся плечом в номерной знак и поёт басом. Мы взлетаем на гору! | Hundert Hände. Die Tuba, die Tanten, die Fischhändler. Einer stemmt die Schulter gegen das Nummernschild und singt Bass. Wir fliegen den Berg hinauf! | Cien manos. La tuba, las tías, los pescaderos. Uno apoya el hombro en la matrícula y canta con voz de bajo. ¡Subimos volando!
  * The GOAT! | КОЗА! | Die ZIEGE! | ¡La CABRA!
      (Goat): I hold a strawberry in front of her nose. She looks at the hill as if it had insulted her mother. I’ll never say another word against that goat. | Я держу у неё перед носом клубнику. Она смотрит на гору так, будто та обидела её мать. Больше я про эту козу слова дурного не скажу. | Ich halte ihr eine Erdbeere vor die Nase. Sie schaut den Berg an, als hätte er ihre Mutter beleidigt. Ich sag nie wieder ein Wort gegen diese Ziege. | Le pongo una fresa delante del hocico. Mira la cuesta como si hubiera insultado a su madre. Nunca más diré una palabra contra esa cabra.
      note goat_hero
  * HOLD THE CAKE! | ДЕРЖИ ТОРТ! | HALT DIE TORTE! | ¡SUJETA LA TARTA!
      (Nina, happy): Nina holds the cake. I hold Nina. The trombone player holds the bumper that we haven’t got any more. And all of them together carry us up, van and all! | Нина держит торт. Я держу Нину. Тромбонист держит бампер, которого у нас нет. И все вместе вносят нас наверх, с фургоном! | Nina hält die Torte. Ich halte Nina. Der Posaunist hält die Stoßstange, die wir nicht mehr haben. Und alle zusammen tragen uns rauf, samt Lieferwagen! | Nina sujeta la tarta. Yo sujeto a Nina. El del trombón sujeta el parachoques que ya no tenemos. ¡Y entre todos nos suben en volandas, con furgoneta y todo!
      set Nina +1
if bring_rosa
  (Gino): At the top a little white car draws level with us. My father’s driving, with Rosa beside him. Both are looking straight ahead, like two people in a lift. | Наверху с нами равняется белая машинка. За рулём папа. Рядом Роза. Оба смотрят строго вперёд, как двое в лифте. | Oben zieht ein kleines weißes Auto mit uns gleich. Mein Vater fährt. Neben ihm sitzt Rosa. Beide schauen starr geradeaus, wie zwei Leute im Aufzug. | Arriba se nos pone al lado un cochecito blanco. Conduce mi padre. A su lado va Rosa. Los dos miran al frente, como dos personas en un ascensor.
  Rosa (happy): It smells of bread in here! | Тут пахнет хлебом! | Hier riecht’s nach Brot! | ¡Aquí huele a pan!
  Gino: Yes! Bread! | Да! Хлебом! | Ja! Brot! | ¡Sí! ¡A pan!
else
  (Gino, sad): At the top a little white car draws level with us. My father’s driving, with one hand. With the other he’s blowing his nose. | Наверху с нами равняется белая машинка. Папа ведёт одной рукой. Другой сморкается. | Oben zieht ein kleines weißes Auto mit uns gleich. Mein Vater fährt mit einer Hand. Mit der anderen putzt er sich die Nase. | Arriba se nos pone al lado un cochecito blanco. Mi padre conduce con una mano. Con la otra se suena.
  Gino (happy): I’m not crying! It’s the wind! | Я не плачу! Это ветер! | Ich weine nicht! Das ist der Wind! | ¡No lloro! ¡Es el viento!
  (Rosa, happy): Rosa comes past on the back of the drummer’s scooter, with a mouthful of pins, and waves. My father nearly drives into the sea. | Мимо на мопеде барабанщика проезжает Роза, с булавками во рту, и машет. Папа чуть не въезжает в море. | Rosa fährt hinten auf dem Roller des Trommlers vorbei, den Mund voller Nadeln, und winkt. Mein Vater fährt beinahe ins Meer. | Rosa nos adelanta en la moto del tambor, con la boca llena de alfileres, y saluda. Mi padre casi acaba en el mar.

scene chapel
music romantic
: The chapel! Garlands, white tablecloths, and below it nothing but blue. One minute to twelve. We’ve DONE it! | Часовня! Гирлянды, белые скатерти, а внизу одна синева. Без минуты полдень. УСПЕЛИ! | Die Kapelle! Girlanden, weiße Tischtücher, und darunter nichts als Blau. Eine Minute vor zwölf. GESCHAFFT! | ¡La capilla! Guirnaldas, manteles blancos, y debajo solo azul. Un minuto para las doce. ¡Lo hemos LOGRADO!
Hero (happy): The cake! | Торт! | Die Torte! | ¡La tarta!
Nina (happy): The dress! | Платье! | Das Kleid! | ¡El vestido!
(nobody): In the doorway stands the priest. He’s as white as my icing, and he’s holding a piece of paper. | В дверях стоит священник. Он белее моей глазури. В руке у него записка. | In der Tür steht der Pfarrer. Er ist so weiß wie mein Zuckerguss und hält einen Zettel in der Hand. | En la puerta está el cura. Está más blanco que mi glaseado y tiene un papel en la mano.
music off
(Carla, happy): “Dear everybody! We’ve taken the early ferry. We love each other to bits. It’s only the wedding that we couldn’t bear. Eat the cake! Carla and Beppe.” | «Дорогие все! Мы уехали утренним паромом. Мы друг друга обожаем. Просто не вынесли бы свадьбы. Съешьте торт! Карла и Беппе». | „Liebe alle! Wir haben die frühe Fähre genommen. Wir lieben uns wie verrückt. Nur die Hochzeit hätten wir nicht ausgehalten. Esst die Torte! Carla und Beppe.“ | «¡Queridos todos! Hemos cogido el primer ferri. Nos queremos con locura. Lo que no aguantábamos era la boda. ¡Comeos la tarta! Carla y Beppe».
place chapel_crowd
(nobody): The tuba lets out what it had left. And then, one after another, all the heads turn. To the cake. To the dress. To us. | Туба выпускает всё, что в ней оставалось. И тут все головы одна за другой поворачиваются. К торту. К платью. К нам. | Der Tuba entfährt, was noch drin war. Und dann drehen sich, einer nach dem anderen, alle Köpfe um. Zur Torte. Zum Kleid. Zu uns. | La tuba suelta lo que le quedaba dentro. Y entonces, una tras otra, todas las cabezas se giran. Hacia la tarta. Hacia el vestido. Hacia nosotros.
Pina (happy): But there IS a bride! | Но невеста-то ЕСТЬ! | Aber wir HABEN doch eine Braut! | ¡Pero si novia HAY!
? (Nina, surprised): The whole island’s beaming at us. Nina’s holding my sleeve. | Весь остров сияет. Нина держит меня за рукав. | Die ganze Insel strahlt uns an. Nina hält sich an meinem Ärmel fest. | La isla entera nos sonríe. Nina me tiene agarrado de la manga.
  * Jump on a table and tell them. | Прыгнуть на стол и всё рассказать. | Auf einen Tisch springen und es ihnen sagen. | Saltar a una mesa y contárselo.
      (Hero, surprised): I jump. It’s the table with the glasses. “FRIENDS!” I shout. They all shout “HURRAH!” It’s hopeless, they love us. | Прыгаю. На столе были бокалы. «ДРУЗЬЯ!» — кричу я. Все кричат: «УРА!» Безнадёжно, они нас любят. | Ich springe. Es ist der Tisch mit den Gläsern. „FREUNDE!“, rufe ich. „HURRA!“, rufen alle. Hoffnungslos, sie lieben uns. | Salto. Es la mesa de las copas. «¡AMIGOS!», grito. «¡VIVA!», gritan todos. No hay nada que hacer, nos quieren.
  * Hold on to her, too. | Тоже взять её за руку. | Sie auch festhalten. | Agarrarla yo también. [Nina +1]
      Nina: Don’t let go. I run away from weddings, I’ve got form. | Не отпускай. Я со свадеб сбегаю, у меня опыт. | Lass bloß nicht los. Ich laufe vor Hochzeiten weg, ich hab Übung. | No me sueltes. Yo huyo de las bodas, tengo antecedentes.
      Hero: Then I’ll run with you. | Тогда побежим вместе. | Dann lauf ich mit. | Pues corro contigo.
  * Look for Papa. | Искать папу. | Papa suchen. | Buscar a papá. [Gino +1]
      (Gino, happy): I don’t have to look. He’s the one the others are making way for. | Искать не приходится. Это тот, перед кем все расступаются. | Ich muss nicht suchen. Er ist der, dem alle Platz machen. | No hace falta buscar. Es el hombre al que todos abren paso.
(Gino, happy): My father’s in his good suit. He’s got flour behind his ears. He opens his fist, and in it there’s Mamma’s ring. | Папа в парадном костюме. За ушами у него мука. Он разжимает кулак, а там мамино кольцо. | Mein Vater trägt seinen guten Anzug. Hinter den Ohren hat er Mehl. Er macht die Faust auf, und darin liegt Mammas Ring. | Mi padre lleva el traje bueno. Tiene harina detrás de las orejas. Abre el puño, y dentro está el anillo de mamá.
music drama
Gino (happy): I’ve kept it in the yeast tin. So that it’d rise. | Хранил в банке с дрожжами. Чтобы росло. | Ich hab ihn in der Hefedose aufbewahrt. Damit er aufgeht. | Lo guardaba en la lata de la levadura. Para que subiera.
(Hero, sad): There are things you can’t do, not even for a man who’s laughing again. | Есть вещи, которых нельзя делать. Даже ради человека, который снова смеётся. | Es gibt Dinge, die kann man nicht machen. Nicht mal für einen Mann, der wieder lacht. | Hay cosas que no se pueden hacer. Ni siquiera por un hombre que ha vuelto a reírse.
Hero (sad): Papa. I’m not getting married. I’ve known her since the fountain. | Папа. Я не женюсь. Я её знаю с фонтана. | Papa. Ich heirate nicht. Ich kenne sie seit dem Brunnen. | Papá. No me caso. La conozco desde la fuente.
Gino (surprised): Which fountain? | С какого фонтана? | Seit welchem Brunnen? | ¿Qué fuente?
Hero (sad): The one this morning. | С сегодняшнего. | Seit dem von heute früh. | La de esta mañana.
if tried
  Hero (sad): I did try to say it. You said, “Wait for me!” | Я пытался сказать. А ты: «Без меня не начинайте!» | Ich hab’s versucht. Du hast gesagt: „Wie schön!“ | He intentado decírtelo. Y tú: «¡Claro que te hago caso!».
if wife
  Pina (surprised): You told me that she was your WIFE! | Ты же сказал: «ЖЕНА»! | Du hast gesagt, sie ist deine FRAU! | ¡Me has dicho que era tu MUJER!
  Hero (sad): You’d closed the road. | Вы же дорогу перекрыли. | Du hattest die Straße gesperrt. | Es que habías cortado la calle.
else if nose
  Pina (surprised): But I saw a KISS! | Но я видела ПОЦЕЛУЙ! | Aber ich hab einen KUSS gesehen! | ¡Pero si he visto un BESO!
  Hero (sad): On the nose. | В нос. | Auf die Nase. | En la nariz.
(Gino, sad): My father looks at me. He looks at Nina. His face goes as it does when the oven’s gone out. | Папа смотрит на меня. На Нину. Лицо у него такое, будто в печи погас огонь. | Mein Vater schaut mich an. Er schaut Nina an. Er macht ein Gesicht, als wäre der Ofen ausgegangen. | Mi padre me mira. Mira a Nina. Se le queda la cara de cuando se apaga el horno.
Gino: Since this morning. | С сегодняшнего утра. | Seit heute früh. | Desde esta mañana.
Gino (angry): ONE MORNING! In one morning you find a woman who’ll hold your cake! | ОДНО УТРО! За одно утро ты нашёл женщину, которая держит твой торт! | EIN MORGEN! An einem einzigen Morgen findest du eine Frau, die dir die Torte hält! | ¡UNA MAÑANA! ¡En una mañana encuentras a una mujer que te sujeta la tarta!
Gino (angry): I’ve had eight YEARS! And what have I said? BREAD! | А у меня было восемь ЛЕТ! И что я сказал? ХЛЕБ! | Ich hatte acht JAHRE! Und was hab ich gesagt? BROT! | ¡Yo he tenido ocho AÑOS! ¿Y qué he dicho? ¡PAN!
(surprised): Then he hears it. Everybody hears it. Somewhere a cymbal falls over, and rolls, and rolls. | И тут он себя слышит. Все слышат. Где-то падает тарелка и катится, катится. | Dann hört er es selbst. Alle hören es. Irgendwo fällt ein Becken um und rollt und rollt. | Entonces se oye a sí mismo. Lo oye todo el mundo. En algún sitio se cae un platillo, y rueda, y rueda.
Rosa (surprised): Gino? | Джино? | Gino? | ¿Gino?
Gino: Good morning, Rosa. | Доброе утро, Роза. | Guten Morgen, Rosa. | Buenos días, Rosa.
Rosa: It’s noon, Gino. | Уже полдень, Джино. | Es ist Mittag, Gino. | Es mediodía, Gino.
(Gino, surprised): He opens his mouth. Oh, please. Not the bread. | Он открывает рот. Только не хлеб. Пожалуйста. | Er macht den Mund auf. Bitte nicht das Brot. | Abre la boca. Por favor. El pan no.
? : He knows the whole speech! He only needs to begin! | Он же знает всю речь! Ему бы только начать! | Er kann die ganze Rede! Er muss bloß anfangen! | ¡Se sabe el discurso entero! ¡Solo le falta empezar!
  * Whisper him the first words. | Шепнуть ему первые слова. | Ihm die ersten Worte zuflüstern. | Soplarle las primeras palabras.
      (calm): I’ve heard it through the wall for eight years. “When you open your shutters…” I whisper. And he’s off. | Я восемь лет слышал её через стенку. «Когда ты открываешь ставни…» — шепчу я. И он подхватывает. | Ich hab sie acht Jahre lang durch die Wand gehört. „Wenn du die Läden aufmachst …“, flüstere ich. Und er ist nicht mehr zu halten. | Llevo ocho años oyéndolo por la pared. «Cuando abres los postigos…», le soplo. Y ya no hay quien lo pare.
  * Put a lump of marzipan in his hands. | Сунуть ему в руки марципан. | Ihm einen Klumpen Marzipan in die Hand drücken. | Ponerle un trozo de mazapán en las manos.
      (calm): His hands begin to knead. His shoulders come down. He’s back in the bakery, at four in the morning, and there’s nobody there but her. | Руки начинают месить. Плечи опускаются. Он снова в пекарне, четыре утра, и вокруг никого, кроме неё. | Seine Hände fangen an zu kneten. Seine Schultern sinken. Er ist wieder in der Backstube, vier Uhr früh, und außer ihr ist keiner da. | Sus manos empiezan a amasar. Se le relajan los hombros. Está otra vez en el obrador, a las cuatro de la mañana, y no hay nadie más que ella.
  * Push him! | Толкнуть его! | Ihn schubsen! | ¡Empujarlo!
      : I push. He flies three steps, and stops with his nose in front of hers. There’s no room for bread in there any more. | Толкаю. Он пролетает три шага и останавливается нос к носу с ней. Хлебу там уже не поместиться. | Ich schubse. Er fliegt drei Schritte und bleibt Nase an Nase vor ihr stehen. Für Brot ist da kein Platz mehr. | Lo empujo. Vuela tres pasos y se para nariz con nariz con ella. Ahí ya no cabe el pan.
music romantic
Gino: Rosa. When you open your shutters, it’s morning. Before that it’s only early. | Роза. Когда ты открываешь ставни, наступает утро. А до этого просто рано. | Rosa. Wenn du die Läden aufmachst, ist es Morgen. Davor ist es bloß früh. | Rosa. Cuando abres los postigos, se hace de día. Antes solo es temprano.
(Rosa, surprised): You could hear a strawberry drop. One does. | Слышно, как падает клубника. Одна и правда падает. | Man könnte eine Erdbeere fallen hören. Eine fällt. | Se oiría caer una fresa. Se cae una.
if warm_bread
  Gino: And today I wanted to bring you a loaf while it was warm. I got as far as the doormat. | А сегодня я хотел принести тебе хлеб, пока он тёплый. Дошёл до половика. | Und heute wollte ich dir ein Brot bringen, solange es warm ist. Ich bin bis zur Fußmatte gekommen. | Y hoy quería llevarte un pan recién hecho. He llegado hasta el felpudo.
Rosa (sad): Gino. I’ve got to tell you something. I don’t like bread. | Джино. Я должна тебе кое-что сказать. Я не люблю хлеб. | Gino. Ich muss dir etwas sagen. Ich mag kein Brot. | Gino. Tengo que decirte una cosa. No me gusta el pan.
Gino (surprised): But you’ve bought one every day! | Но ты же каждый день его покупала! | Aber du hast jeden Tag eins gekauft! | ¡Pero si has comprado uno cada día!
Rosa (happy): My freezer’s FULL of bread! I can’t get the fish in! What else was I supposed to say to you? | У меня ПОЛНЫЙ морозильник хлеба! Рыба не лезет! А что ещё я могла тебе сказать? | Meine Gefriertruhe ist VOLL mit Brot! Der Fisch passt nicht mehr rein! Was hätte ich denn sonst zu dir sagen sollen? | ¡Tengo el congelador LLENO de pan! ¡No me cabe el pescado! ¿Qué otra cosa te iba a decir?
(Gino, happy): He laughs. She laughs. He’s holding out the ring, I think he’s forgotten that it’s in his hand. She hasn’t. | Он смеётся. Она смеётся. В протянутой руке у него кольцо. По-моему, он про него забыл. А она нет. | Er lacht. Sie lacht. Er hält ihr den Ring hin, ich glaube, er hat vergessen, dass er ihn in der Hand hat. Sie nicht. | Él se ríe. Ella se ríe. Él le tiende el anillo; creo que se le ha olvidado que lo tiene en la mano. A ella no.
Rosa (happy): Well, Gino? The cake’s here. | Ну что, Джино? Торт уже здесь. | Na, Gino? Die Torte ist ja schon da. | ¿Y bien, Gino? La tarta ya está aquí.
Pina (happy): SO THERE IS A WEDDING! | ЗНАЧИТ, СВАДЬБА ЕСТЬ! | ALSO DOCH EINE HOCHZEIT! | ¡ENTONCES SÍ HAY BODA!
Nina (surprised): The dress! She needs the dress! But where’s she going to change? | Платье! Ей нужно платье! Но где переодеться? | Das Kleid! Sie braucht das Kleid! Aber wo soll sie sich umziehen? | ¡El vestido! ¡Necesita el vestido! Pero ¿dónde se cambia?
(Carrier): It grows very quiet. Slowly the crowd parts. There, on his own, with his knees trembling, stands the man with the wardrobe. | Становится очень тихо. Толпа медленно расступается. Там, один, на дрожащих ногах, стоит человек со шкафом. | Es wird ganz still. Langsam teilt sich die Menge. Da steht er, ganz allein, mit zitternden Knien: der Mann mit dem Schrank. | Se hace un silencio. Poco a poco, la gente se aparta. Allí, solo, con las rodillas temblando, está el hombre del armario.
: “I KNEW it,” he says. | «Я ЗНАЛ», — говорит он. | „Ich hab’s GEWUSST“, sagt er. | «LO SABÍA», dice.
: His suits are in there, too. He looks at my apron. Half a strawberry is sliding down it. | Его костюмы висят там же. Он смотрит на мой фартук. По фартуку ползёт половинка клубники. | Seine Anzüge hängen auch drin. Er schaut auf meine Schürze. Eine halbe Erdbeere rutscht daran herunter. | Dentro cuelgan también sus trajes. Me mira el delantal. Por él va resbalando media fresa.
wardrobe
  * current
      (Goat): The apron stays. Somebody’s got to cut the cake. And the goat’s eaten the bow already. | Фартук остаётся. Надо же кому-то резать торт. А бантик коза уже съела. | Die Schürze bleibt. Einer muss ja die Torte anschneiden. Und die Schleife hat die Ziege schon gefressen. | El delantal se queda. Alguien tendrá que cortar la tarta. Y el lazo ya se lo ha comido la cabra.
  * outfit 1
      (Carrier): “That waistcoat’s lucky,” he says. “I’ve got engaged in it three times.” | «Жилет счастливый, — говорит он. — Я в нём трижды обручился». | „Die Weste bringt Glück“, sagt er. „Ich hab mich dreimal darin verlobt.“ | «Ese chaleco trae suerte —dice—. Con él me he prometido tres veces».
  * outfit 2 [20 hearts as chapel_clothes]
      Nina (surprised): Oh. | Ой. | Oh. | Oh.
      Nina (happy): Keep still. I’ve only got to check the seams. | Стой смирно. Мне только швы проверить. | Halt still. Ich muss nur die Nähte prüfen. | Quieto. Solo tengo que revisar las costuras.
      : It’s got a great many seams. She checks them all. | Швов там очень много. Она проверяет все. | Die Jacke hat sehr viele Nähte. Sie prüft sie alle. | La chaqueta tiene muchísimas costuras. Las revisa todas.
      note white_jacket

scene chapel_crowd
music romantic
wear Nina 1
wear Rosa 1
(Rosa, happy): Rosa comes out of the wardrobe like the sun. My father says yes. He hasn’t been asked yet. | Роза выходит из шкафа, как солнце. Папа говорит «да». Его ещё не спросили. | Rosa tritt aus dem Schrank wie die Sonne. Mein Vater sagt Ja. Er ist noch gar nicht gefragt worden. | Rosa sale del armario como el sol. Mi padre dice que sí. Todavía no se lo han preguntado.
if told_nina
  (Bice): There’s a row of sugar roses down her arm. “What a beautiful pattern,” whispers Signora Bice, and has a nibble. | По рукаву у неё бегут сахарные розы. «Какой красивый узор», — шепчет синьора Биче и откусывает. | An ihrem Arm laufen Zuckerrosen hinunter. „So ein schönes Muster“, flüstert Signora Bice und knabbert daran. | Por el brazo le baja una hilera de rosas de azúcar. «Qué dibujo tan bonito», susurra la señora Bice, y le da un mordisquito.
else if torn
  (Bice): Nobody notices that one of the sleeves is made of sugar. Only Signora Bice, who’s had a nibble. | Никто не замечает, что один рукав сахарный. Только синьора Биче: она откусила. | Keiner merkt, dass ein Ärmel aus Zucker ist. Nur Signora Bice. Sie hat daran geknabbert. | Nadie nota que una manga es de azúcar. Solo la señora Bice, que le ha dado un mordisquito.
else
  (nobody): The cake has a balcony of lace. “How modern,” says the mayor, and chews, and chews. | У торта кружевной балкон. «Как современно», — говорит мэр и жуёт, и жуёт. | Die Torte hat einen Balkon aus Spitze. „Wie modern“, sagt der Bürgermeister und kaut und kaut. | La tarta tiene un balcón de encaje. «Qué moderno», dice el alcalde, y mastica, y mastica.
if goat_hero
  (Goat): The goat sits next to the priest. She’s wearing a garland. She’s eating the garland. | Коза сидит рядом со священником. На ней гирлянда. Она ест гирлянду. | Die Ziege sitzt neben dem Pfarrer. Sie trägt eine Girlande. Sie frisst die Girlande. | La cabra está sentada junto al cura. Lleva una guirnalda. Se está comiendo la guirnalda.
place chapel_evening
(Nina): In the evening I find Nina on the wall above the sea, in her own jeans, with the top of the cake on her knees and two forks. | Вечером нахожу Нину на стене над морем: в своих джинсах, на коленях верхушка торта, в руке две вилки. | Am Abend finde ich Nina auf der Mauer über dem Meer, in ihrer eigenen Jeans, das oberste Stockwerk der Torte auf den Knien und zwei Gabeln in der Hand. | Al atardecer encuentro a Nina en el muro, sobre el mar, con sus vaqueros, el último piso de la tarta en las rodillas y dos tenedores.
if white_jacket
  : It’s getting cool. I hold out the white jacket to her. She turns back the lining. | Становится прохладно. Протягиваю ей белый пиджак. Она отгибает подкладку. | Es wird kühl. Ich halte ihr die weiße Jacke hin. Sie schlägt das Futter um. | Refresca. Le ofrezco la chaqueta blanca. Ella le da la vuelta al forro.
  wear Hero 1
  Nina (surprised): French seams! | Французский шов! | Französische Nähte! | ¡Costura francesa!
  : You’d think I’d read her a poem. | Можно подумать, я прочёл ей стихи. | Man könnte meinen, ich hätte ihr ein Gedicht vorgelesen. | Ni que le hubiera leído un poema.
if hugged
  Nina (happy): I’m strawberry up to the elbows. You said “hold the cake”. You never said “let go”. | Я в клубнике по локоть. Ты сказал «держи торт». А «отпусти» не сказал. | Ich bin bis zu den Ellbogen voll Erdbeere. Du hast „Halt die Torte“ gesagt. „Lass los“ hast du nie gesagt. | Tengo fresa hasta los codos. Has dicho «sujeta la tarta». «Suéltala» no lo has dicho nunca.
Nina (happy): We’ve had a procession, a police escort, rice and a row with a goat. Most couples don’t get that far. | У нас были шествие, полиция, рис и скандал с козой. Не каждая пара до такого доходит. | Wir hatten einen Festzug, Polizeischutz, Reis und Krach mit einer Ziege. So weit kommen die meisten Paare nicht. | Hemos tenido desfile, escolta policial, arroz y una bronca con una cabra. La mayoría de las parejas no llega tan lejos.
Hero: We’ve left something out. | Мы кое-что пропустили. | Wir haben was ausgelassen. | Nos hemos saltado algo.
(Nina): Down in the harbour the six o’clock ferry hoots. She looks at it. So do I. | Внизу, в порту, гудит шестичасовой паром. Она смотрит на него. Я тоже. | Unten im Hafen tutet die Sechs-Uhr-Fähre. Sie schaut hin. Ich auch. | Abajo, en el puerto, pita el ferri de las seis. Ella lo mira. Yo también.
? Nina: What have we left out? | Что мы пропустили? | Was denn? | ¿El qué?
  * Dinner. | Ужин. | Das Abendessen. | La cena.
      if Nina >= 3
        Nina (happy): Is that an invitation? | Это приглашение? | Ist das eine Einladung? | ¿Es una invitación?
        Hero (happy): It’s a catastrophe! I can only cook cake! | Это катастрофа! Я умею готовить только торты! | Eine Katastrophe ist das! Ich kann nur Torte! | ¡Es una catástrofe! ¡Yo solo sé hacer tartas!
        (Nina, happy): She gives me the second fork. The ferry hoots again. Neither of us hears it. | Она протягивает мне вторую вилку. Паром гудит ещё раз. Мы не слышим. | Sie gibt mir die zweite Gabel. Die Fähre tutet noch mal. Wir hören es beide nicht. | Me da el segundo tenedor. El ferri pita otra vez. Ninguno de los dos lo oye.
      else
        Nina: Keep it warm for me. My scooter’s still at the fountain. I’ll have to come back for it, won’t I? | Не дай ему остыть. Мой мопед так и стоит у фонтана. За ним ведь придётся вернуться, да? | Stell’s warm. Mein Roller steht noch am Brunnen. Den muss ich ja irgendwann abholen, oder? | Guárdamela caliente. Mi moto sigue en la fuente. Algún día tendré que volver a por ella, ¿no?
        : She runs for the ferry. At the bend she turns round and throws me something. It’s the key of the scooter. | Она бежит на паром. На повороте оборачивается и что-то бросает. Это ключ от мопеда. | Sie rennt zur Fähre. An der Kurve dreht sie sich um und wirft mir etwas zu. Es ist der Rollerschlüssel. | Corre hacia el ferri. En la curva se da la vuelta y me lanza algo. Es la llave de la moto.
  * The dance. | Танец. | Den Tanz. | El baile. [15 hearts as dance]
      (surprised): There’s no music up here. And then there is. Behind every lemon tree crouches a piece of the band, looking hard in the other direction. | Музыки здесь нет. А потом есть. За каждым лимонным деревом сидит на корточках кусочек оркестра и старательно смотрит в другую сторону. | Hier oben gibt es keine Musik. Und dann gibt es welche. Hinter jedem Zitronenbaum hockt ein Stück Blasmusik und schaut angestrengt woandershin. | Aquí arriba no hay música. Y de pronto la hay. Detrás de cada limonero hay agachado un trozo de banda, que mira con mucho empeño hacia otro lado.
      Nina (happy): You’re standing on my foot! | Ты стоишь у меня на ноге! | Du stehst auf meinem Fuß! | ¡Me estás pisando!
      Hero (happy): That’s MY foot! | Это МОЯ нога! | Das ist MEIN Fuß! | ¡Ese pie es MÍO!
      (Nina): Then neither of us is laughing any more. She kisses me. Lemon, almond, strawberries. | А потом мы уже не смеёмся. Она меня целует. Лимон, миндаль, клубника. | Dann lacht keiner von uns mehr. Sie küsst mich. Zitrone, Mandel, Erdbeeren. | Entonces ya no nos reímos ninguno de los dos. Me besa. Limón, almendra, fresas.
      card two_forks
      : Behind the third tree the tuba bursts into tears. The ferry hoots. It isn’t even in tune. | За третьим деревом рыдает туба. Внизу гудит паром. Даже в ноту не попал. | Hinter dem dritten Baum bricht die Tuba in Tränen aus. Die Fähre tutet. Sie trifft nicht mal den Ton. | Detrás del tercer árbol, la tuba rompe a llorar. Pita el ferri. Ni siquiera afina.
  * “What’s your name?” “What do you like?” That part. | «Как тебя зовут?», «Что ты любишь?». Вот это всё. | „Wie heißt du?“, „Was magst du?“ Das alles. | «¿Cómo te llamas?», «¿Qué te gusta?». Todo eso.
      Nina (happy): Nina. Needles, thunderstorms, and people who can’t drive. And you? | Нина. Иголки, грозу и людей, которые не умеют водить. А ты? | Nina. Nadeln, Gewitter und Leute, die nicht Auto fahren können. Und du? | Nina. Las agujas, las tormentas y la gente que no sabe conducir. ¿Y tú?
      Hero (happy): Since this morning? Thunderstorms. | С сегодняшнего утра? Грозу. | Seit heute früh? Gewitter. | ¿Desde esta mañana? Las tormentas.
      (Nina, happy): We begin at the very beginning. When we next look up, there are stars, and the ferry’s a long way out, and she’s still got her fork in my cake. | Мы начинаем с самого начала. Когда мы снова поднимаем головы, вокруг звёзды, паром далеко, а её вилка всё ещё в моём торте. | Wir fangen ganz von vorn an. Als wir das nächste Mal aufschauen, sind da Sterne, die Fähre ist weit draußen, und ihre Gabel steckt noch immer in meiner Torte. | Empezamos por el principio. Cuando volvemos a levantar la vista hay estrellas, el ferri está lejos y ella sigue con el tenedor en mi tarta.
  * Nothing. Get in, I’ll drive you to your ferry. | Ничего. Садись, отвезу тебя на паром. | Nichts. Steig ein, ich fahr dich zur Fähre. | Nada. Sube, te llevo al ferri.
      : She gets in. I drive. Down the hill, round the bend, over the flowerbed, sorry, signora! | Она садится. Я еду. С горки, за поворот, через клумбу, простите, синьора! | Sie steigt ein. Ich fahre. Den Berg runter, um die Kurve, durchs Blumenbeet, Verzeihung, Signora! | Sube. Conduzco. Cuesta abajo, por la curva, por encima del parterre, ¡perdón, señora!
      Nina (surprised): %pname%! The harbour’s THAT way! | %pname%! Порт в ДРУГОЙ стороне! | %pname%! Der Hafen ist da DRÜBEN! | ¡%pname%! ¡El puerto es por ALLÍ!
      Hero (happy): I know! I can’t drive! You’ve seen it yourself! | Я знаю! Я же не умею водить! Ты сама видела! | Ich weiß! Ich kann nicht fahren! Hast du selbst gesehen! | ¡Ya lo sé! ¡No sé conducir! ¡Lo has visto tú misma!
      (Nina, happy): She laughs so loudly that Principessa joins in. And she doesn’t say “turn round”. | Она хохочет так, что подпевает Принцесса. И не говорит «разворачивайся». | Sie lacht so laut, dass Principessa mitsingt. Und sie sagt nicht „Dreh um“. | Se ríe tan fuerte que Principessa le hace los coros. Y no dice «da la vuelta».

scene bakery_street
music adventure
wear Gino 0
wear Rosa 0
wear Hero 0
Rosa (happy): Good morning, Gino! Is the bread good today? | Доброе утро, Джино! Хлеб сегодня удался? | Guten Morgen, Gino! Ist das Brot heute gut? | ¡Buenos días, Gino! ¿Ha salido bueno el pan?
Gino (happy): WHO CARES? | КАКАЯ РАЗНИЦА? | WEN KÜMMERT’S? | ¡QUÉ MÁS DA!
: The shutters that she opens are ours now. It’s never been so early, and it’s morning already. | Ставни, которые она открывает, теперь наши. Ещё никогда не было так рано, а утро уже наступило. | Die Läden, die sie aufmacht, sind jetzt unsere. So früh war es noch nie, und es ist schon Morgen. | Los postigos que abre ahora son los nuestros. Nunca ha sido tan temprano, y ya es de día.
Rosa: And who’s minding the oven on our honeymoon? | А кто присмотрит за печью в наш медовый месяц? | Und wer passt in den Flitterwochen auf den Ofen auf? | ¿Y quién vigila el horno en nuestra luna de miel?
(Gino): They both look at me. I look at the oven. The oven looks back. | Оба смотрят на меня. Я на печь. Печь на меня. | Beide schauen mich an. Ich schaue den Ofen an. Der Ofen schaut zurück. | Los dos me miran. Yo miro el horno. El horno me mira a mí.
