title: Something Borrowed | Чужое платье | Etwas Geborgtes | Algo prestado
next: Next: the whole island’s coming to the wedding. It’s just that nobody’s getting married. | Дальше: на свадьбу едет весь остров. Вот только никто не женится. | Als Nächstes: Die ganze Insel kommt zur Hochzeit. Es heiratet bloß keiner. | A continuación: toda la isla va a la boda. Solo que no se casa nadie.

scene bakery_street
music adventure
Gino (angry): %pname%! The chapel! Noon! Why are you still standing there? | %pname%! Часовня! Полдень! Почему ты ещё здесь? | %pname%! Die Kapelle! Um zwölf! Was stehst du noch hier herum? | ¡%pname%! ¡La capilla! ¡A mediodía! ¿Qué haces ahí parado?
Hero: Because I’m holding the cake, Papa! | Потому что я держу торт, папа! | Weil ich die Torte halte, Papa! | ¡Sujetando la tarta, papá!
Gino (sad): Lemon! Almond! Strawberries! I was up with it all night, like with a child that’s teething! | Лимон! Миндаль! Клубника! Я с ним всю ночь не спал, как с ребёнком, у которого режутся зубы! | Zitrone! Mandel! Erdbeeren! Ich war die ganze Nacht mit ihr auf, wie mit einem Kind, das Zähne kriegt! | ¡Limón! ¡Almendra! ¡Fresas! ¡Me he pasado la noche en vela con ella, como con un niño al que le salen los dientes!
? Gino: It’s the Montebello wedding. If you drop it, we’ll have to emigrate. | Это свадьба Монтебелло. Уронишь — придётся эмигрировать. | Es ist die Montebello-Hochzeit. Wenn du sie fallen lässt, müssen wir auswandern. | Es la boda de los Montebello. Si se te cae, tendremos que emigrar.
  * Papa. Have I ever dropped a cake? | Папа. Я хоть раз уронил торт? | Papa. Hab ich je eine Torte fallen lassen? | Papá. ¿Alguna vez se me ha caído una tarta?
      Gino: Easter. | На Пасху. | Ostern. | En Pascua.
  * I’ll carry it like a baby. | Я понесу его, как младенца. | Ich trag sie wie ein Baby. | La llevaré como a un bebé.
      Gino (angry): Like the one at EASTER? | Как того, на ПАСХУ? | Wie das an OSTERN? | ¿Como al de PASCUA?
  * I’ve always wanted to travel. | Я всегда мечтал посмотреть мир. | Ich wollte schon immer mal reisen. | Siempre he querido viajar.
      Gino (angry): You’ve travelled! At EASTER! Down the church steps, WITH the cake! | Ты уже съездил! На ПАСХУ! По церковной лестнице, ВМЕСТЕ с тортом! | Du bist schon gereist! An OSTERN! Die Kirchentreppe runter, MIT der Torte! | ¡Ya has viajado! ¡En PASCUA! ¡Escaleras de la iglesia abajo, CON la tarta!
Hero (angry): The goat started it! | Коза первая начала! | Die Ziege hat angefangen! | ¡Empezó la cabra!
(Rosa): Over the road a shutter flies open. Rosa, with pins between her lips and the sun in her hair. | Напротив распахиваются ставни. Роза: в губах булавки, в волосах солнце. | Gegenüber fliegt ein Fensterladen auf. Rosa, Stecknadeln zwischen den Lippen und die Sonne im Haar. | Enfrente se abre un postigo. Rosa, con alfileres en los labios y el sol en el pelo.
Rosa (happy): Good morning, Gino! Is the bread good today? | Доброе утро, Джино! Хлеб сегодня удался? | Guten Morgen, Gino! Ist das Brot heute gut? | ¡Buenos días, Gino! ¿Ha salido bueno el pan?
(Gino, surprised): My father can shout down a whole market. He opens his mouth. | Мой папа перекричит любой рынок. Он открывает рот. | Mein Vater kann einen ganzen Markt niederbrüllen. Er macht den Mund auf. | Mi padre es capaz de gritar más que un mercado entero. Abre la boca.
Gino: Bread. Yes. Good. | Хлеб. Да. Удался. | Brot. Ja. Gut. | Pan. Sí. Bueno.
: Every morning! He’s got a whole speech for her. I’ve heard him practise it on the dough. | И так каждое утро! А ведь у него для неё целая речь. Я слышал, как он репетирует её на тесте. | Jeden Morgen! Dabei hat er eine ganze Rede für sie. Ich hab gehört, wie er sie am Teig übt. | ¡Todas las mañanas! Y eso que tiene un discurso entero para ella. Le he oído ensayarlo con la masa.
? Gino: What are you grinning at? | Ты чему улыбаешься? | Was grinst du so? | ¿De qué te ríes?
  * Take her some, Papa. Today. Still warm. | Отнеси ей, папа. Сегодня. Пока тёплый. | Bring ihr eins rüber, Papa. Heute. Noch warm. | Llévale uno, papá. Hoy. Aún caliente. [Gino +1]
      Gino (surprised): In this apron? | В этом фартуке? | In der Schürze? | ¿Con este delantal?
      : But he looks down at it, as if there might be another one. | Но он смотрит на фартук так, будто где-то есть и другой. | Aber er schaut an sich hinunter, als gäbe es vielleicht noch eine andere. | Pero se mira el delantal como si pudiera haber otro.
      note warm_bread
  * Shall I say it for you? | Давай я за тебя скажу? | Soll ich’s ihr sagen? | ¿Se lo digo yo?
      Gino (angry): You’ll say NOTHING! You’ll say that the bread is good! | Ты НИЧЕГО не скажешь! Скажешь, что хлеб удался! | Du sagst GAR NICHTS! Du sagst, dass das Brot gut ist! | ¡Tú no dices NADA! ¡Tú dices que el pan está bueno!
  * At the weather! Look, what a sky! | Погоде! Смотри, какое небо! | Über das Wetter! Schau, was für ein Himmel! | ¡Del tiempo! ¡Mira qué cielo!
      Gino: Don’t look at the sky. Look at the cake! | Не на небо смотри. На торт! | Schau nicht in den Himmel. Schau auf die Torte! | No mires el cielo. ¡Mira la tarta!

scene van
music adventure
Hero (happy): This is Principessa. Three wheels, one door that shuts, and a horn that sings. Go, my beauty! | Это Принцесса. Три колеса, одна дверь закрывается, гудок поёт. Вперёд, красавица! | Das ist Principessa. Drei Räder, eine Tür, die zugeht, und eine Hupe, die singt. Los, meine Schöne! | Esta es Principessa. Tres ruedas, una puerta que cierra y una bocina que canta. ¡Vamos, preciosa!
card principessa
Hero (happy): Down the hill, round the fountain, mind the cat, sorry, signora! And there, in the middle of the road… | Вниз с горки, вокруг фонтана, осторожно, кот, простите, синьора! И вдруг прямо посреди дороги… | Den Hügel runter, um den Brunnen, Vorsicht, Katze, Verzeihung, Signora! Und da, mitten auf der Straße … | Cuesta abajo, alrededor de la fuente, cuidado con el gato, ¡perdón, señora! Y ahí, en medio de la calle…
Bride (angry): STOP! | СТОЙ! | HALT! | ¡PARA!
(Hero, surprised): I’m standing on the brake. Behind me three storeys of cake lean forward to see what’s going on. | Я стою на тормозе. За спиной три этажа торта наклоняются посмотреть, что случилось. | Ich stehe auf der Bremse. Hinter mir beugen sich drei Stockwerke Torte vor, um zu sehen, was los ist. | Me pongo de pie sobre el freno. Detrás, tres pisos de tarta se inclinan a ver qué pasa.
(Bride): It’s a bride. A whole bride, veil and all, with a screwdriver in her hand. | Это невеста. Целая невеста, с фатой, а в руке отвёртка. | Eine Braut. Eine ganze Braut, mit Schleier und allem, in der Hand einen Schraubenzieher. | Es una novia. Una novia entera, con velo y todo, y un destornillador en la mano.
Bride: Are you going to the chapel? | Вы в часовню? | Fahren Sie zur Kapelle? | ¿Vas a la capilla?
Hero (surprised): Yes! I’ve got the cake! | Да! Я везу торт! | Ja! Ich hab die Torte! | ¡Sí! ¡Llevo la tarta!
Bride (happy): And I’ve got the dress! Move over! | А я везу платье! Подвинься! | Und ich hab das Kleid! Rutsch rüber! | ¡Y yo llevo el vestido! ¡Hazme sitio!
Hero: You’re IN the dress! | Вы же В НЁМ! | Du hast es ja AN! | ¡Pero si lo llevas PUESTO!
Bride (angry): It weighs as much as a calf, my scooter’s dead and there isn’t a bag on this island that’s big enough! The quickest way to carry a dress is to WEAR it! | Оно весит как телёнок, мой мопед сдох, а такой сумки на острове нет! Быстрее всего нести платье НА СЕБЕ! | Es wiegt so viel wie ein Kalb, mein Roller ist tot, und so große Taschen gibt’s hier nicht! Am schnellsten trägt man ein Kleid, indem man es ANZIEHT! | ¡Pesa como un ternero, se me ha muerto la moto y en esta isla no hay bolsa en la que quepa! ¡La forma más rápida de llevar un vestido es LLEVARLO!
(Hero, surprised): I can’t find anything wrong with that. I look for it all the way to second gear. | Не нахожу, что возразить. Ищу до самой второй передачи. | Dagegen lässt sich nichts sagen. Ich suche bis in den zweiten Gang. | No le veo ningún fallo. Lo busco hasta que entra la segunda.
Nina: Nina. Rosa’s niece. I sew. | Нина. Племянница Розы. Я шью. | Nina. Rosas Nichte. Ich nähe. | Nina. La sobrina de Rosa. Coso.
? Nina: And you are? | А ты кто? | Und du? | ¿Y tú quién eres?
  * %pname%. I bake. I also drive, as you see. | %pname%. Я пеку. И вожу, как видишь. | %pname%. Ich backe. Und ich fahre, wie du siehst. | %pname%. Hago tartas. Y conduzco, como ves.
      Nina: I do see. That was a flowerbed. | Вижу. Это была клумба. | Ich sehe es. Das war ein Blumenbeet. | Ya lo veo. Eso era un parterre.
  * The man who’s going to get you there. | Тот, кто тебя довезёт. | Der Mann, der dich hinbringt. | El hombre que te va a llevar. [Nina +1]
      : The door falls off. | Отваливается дверь. | Die Tür fällt ab. | Se cae la puerta.
      Nina (happy): Go on, I believe you! | Давай-давай, я верю! | Fahr weiter, ich glaub’s dir! | ¡Sigue, sigue, te creo!
  * Busy! Hold the cake! | Занят! Держи торт! | Keine Zeit! Halt die Torte! | ¡Ahora no! ¡Sujeta la tarta! [Nina +1]
      : And she does. She climbs over the seat in a wedding dress and puts both arms round three storeys of cake. I think that’s when it happens. | И она держит. Перелезает в свадебном платье через сиденье и обнимает три этажа торта. По-моему, тогда-то всё и случилось. | Und sie tut’s. Sie klettert im Brautkleid über den Sitz und legt beide Arme um drei Stockwerke Torte. Ich glaube, da ist es passiert. | Y lo hace. Trepa por encima del asiento vestida de novia y abraza tres pisos de tarta. Creo que fue entonces.
      note hugged
(Bice): On the corner there’s old Signora Bice with her shopping. She sees the veil. She sees me. She drops her leeks. | На углу старая синьора Биче с покупками. Она видит фату. Видит меня. Роняет лук-порей. | An der Ecke steht die alte Signora Bice mit ihren Einkäufen. Sie sieht den Schleier. Sie sieht mich. Sie lässt den Lauch fallen. | En la esquina está la vieja señora Bice con la compra. Ve el velo. Me ve a mí. Se le caen los puerros.
Bice (surprised): %pname%’s getting MARRIED! | %pname% ЖЕНИТСЯ! | %pname% HEIRATET! | ¡SE CASA %pname%!
? Nina: Who’s that? What’s she shouting? | Кто это? Что она кричит? | Wer ist das? Was schreit sie da? | ¿Quién es? ¿Qué grita?
  * Signora, it’s a misunderstanding! | Синьора, это недоразумение! | Signora, das ist ein Missverständnis! | ¡Señora, es un malentendido!
      Bice (happy): He says he’s so HAPPY! | Говорит, что СЧАСТЛИВ! | Er sagt, er ist so GLÜCKLICH! | ¡Dice que es muy FELIZ!
      : She’s deaf in that ear. And in the other one, whenever it suits her. | На это ухо она глухая. А на другое — когда ей удобно. | Auf dem Ohr hört sie nichts. Auf dem anderen nur, wenn es ihr passt. | De ese oído está sorda. Del otro, solo cuando le conviene.
  * Wave. It’ll be quicker. | Помаши. Так быстрее. | Wink. Das geht schneller. | Saluda. Es más rápido.
      (Nina, happy): Nina waves. Like a queen. A window opens, then another, and the whole street waves back. Somebody’s waving a ham. | Нина машет. Как королева. Открывается окно, потом другое, и вся улица машет в ответ. Кто-то машет окороком. | Nina winkt. Wie eine Königin. Ein Fenster geht auf, dann noch eins, und die ganze Straße winkt zurück. Jemand winkt mit einem Schinken. | Nina saluda. Como una reina. Se abre una ventana, luego otra, y toda la calle le devuelve el saludo. Alguien saluda con un jamón.
  * Sing, Principessa! | Пой, Принцесса! | Sing, Principessa! | ¡Canta, Principessa!
      (Hero, surprised): I lean on the horn. It sings the wedding march. I didn’t know it could! | Жму на гудок. Он поёт свадебный марш. Я и не знал, что он умеет! | Ich drücke auf die Hupe. Sie singt den Hochzeitsmarsch. Ich wusste gar nicht, dass sie das kann! | Aprieto la bocina. Canta la marcha nupcial. ¡No sabía que supiera!
      note horn

scene market
music adventure
Hero (surprised): Market day! I forgot that it’s market day! Fish, melons, a man with a wardrobe on his head, and right across the street a white glove. | Базарный день! Я забыл, что сегодня базарный день! Рыба, дыни, человек со шкафом на голове, и поперёк дороги белая перчатка. | Markttag! Ich hab vergessen, dass Markttag ist! Fische, Melonen, ein Mann mit einem Schrank auf dem Kopf, und quer über der Straße ein weißer Handschuh. | ¡Día de mercado! ¡Se me había olvidado! Pescado, melones, un hombre con un armario en la cabeza y, cortando la calle, un guante blanco.
Pina (angry): No vehicles on market day! Not the doctor, not the mayor, not even my mother! | В базарный день проезда нет! Ни врачу, ни мэру, ни моей маме! | Am Markttag fährt hier keiner! Nicht der Arzt, nicht der Bürgermeister, nicht mal meine Mutter! | ¡En día de mercado no pasa nadie! ¡Ni el médico, ni el alcalde, ni mi madre!
(surprised): Then she looks past me. Her whistle falls out of her mouth. | Потом она смотрит мимо меня. Изо рта у неё выпадает свисток. | Dann schaut sie an mir vorbei. Die Pfeife fällt ihr aus dem Mund. | Entonces mira detrás de mí. Se le cae el silbato de la boca.
Pina (surprised): %pname%. You didn’t say a WORD. | %pname%. И ты МОЛЧАЛ. | %pname%. Kein WORT hast du gesagt. | %pname%. No habías dicho ni UNA PALABRA.
? Pina: Is it love? | Это любовь? | Ist es Liebe? | ¿Es amor?
  * My wife’s in a hurry! | Жена торопится! | Meine Frau hat’s eilig! | ¡Mi mujer tiene prisa!
      Nina (happy): We’re ALWAYS like this! | Мы ВСЕГДА такие! | Wir sind IMMER so! | ¡SIEMPRE somos así!
      Pina (happy): Make way! Make WAY! Get that halibut off the road, this is LOVE! | Дорогу! ДОРОГУ! Уберите палтуса, это ЛЮБОВЬ! | Platz da! PLATZ! Der Heilbutt muss weg, das hier ist LIEBE! | ¡Paso! ¡PASO! ¡Quitad ese fletán, que esto es AMOR!
      note wife
  * No. We met at the fountain. | Нет. Мы познакомились у фонтана. | Nein. Wir haben uns am Brunnen kennengelernt. | No. Nos hemos conocido en la fuente. [Nina +1]
      Pina (sad): At the FOUNTAIN. Where my husband asked me. | У ФОНТАНА. Там мне муж сделал предложение. | Am BRUNNEN. Da hat mein Mann mir den Antrag gemacht. | En la FUENTE. Donde se me declaró mi marido.
      : You can’t tell the truth to somebody who’s crying that hard. She’s already moving the melons. | Невозможно сказать правду человеку, который так плачет. Она уже откатывает дыни. | Wer so weint, dem kann man keine Wahrheit erzählen. Sie räumt schon die Melonen weg. | A alguien que llora así no se le puede contar la verdad. Ya está apartando los melones.
  * Ask her! | Спросите её! | Frag sie! | ¡Pregúntale a ella!
      (Nina): Nina looks at the clock on the tower. She takes my face in both hands and kisses me on the nose. There’s icing on it. | Нина смотрит на башенные часы. Берёт моё лицо в ладони и целует в нос. На носу глазурь. | Nina schaut zur Turmuhr. Dann nimmt sie mein Gesicht in beide Hände und küsst mich auf die Nase. Da ist Zuckerguss dran. | Nina mira el reloj de la torre. Me toma la cara con las dos manos y me besa en la nariz. La tengo manchada de glaseado.
      Nina: Lemon. | Лимон. | Zitrone. | Limón.
      Pina (happy): I’ve seen ENOUGH! Open the market! | Я всё ПОНЯЛА! Открыть рынок! | Mehr muss ich nicht SEHEN! Macht die Straße frei! | ¡No necesito ver MÁS! ¡Abrid paso!
      set Nina +1
      note nose
(Pina, happy): She walks in front of us and whistles. Somebody throws rice. It’s still in the packet. The fish are applauding. All right, it’s the fishmongers. | Она идёт впереди и свистит. Кто-то бросает рис. Прямо в пакете. Рыба аплодирует. Ладно, не рыба, торговцы. | Sie geht vor uns her und pfeift. Jemand wirft Reis. Noch in der Packung. Die Fische klatschen. Na gut, die Fischhändler. | Va delante silbando. Alguien tira arroz. Con paquete y todo. El pescado aplaude. Bueno, los pescaderos.
(Hero, surprised): And then, between two stalls, I see HER. | И тут между прилавками я вижу ЕЁ. | Und dann, zwischen zwei Ständen, sehe ich SIE. | Y entonces, entre dos puestos, la veo a ELLA.
(Goat): Yellow eyes. One horn. Easter. | Жёлтые глаза. Один рог. Пасха. | Gelbe Augen. Ein Horn. Ostern. | Ojos amarillos. Un cuerno. Pascua.
? [timed] Nina: %pname%, there’s a goat in the back! | %pname%, у нас сзади коза! | %pname%, da ist eine Ziege hinten drin! | ¡%pname%, hay una cabra detrás!
  * Save the cake! | Спасай торт! | Rette die Torte! | ¡Salva la tarta!
      (Goat): Nina throws herself in front of it, and a little bit into it. The goat, who’s got manners, takes a mouthful of veil instead, and a yard of lace. | Нина закрывает торт собой и немножко в него въезжает. Коза, существо воспитанное, откусывает вместо него фату и метр кружева. | Nina wirft sich davor, und ein bisschen auch hinein. Die Ziege hat Manieren und nimmt stattdessen ein Maul voll Schleier und einen Meter Spitze. | Nina se lanza delante, y un poco también dentro. La cabra, que tiene modales, le da un bocado al velo, y de paso a un metro de encaje.
      wear Nina 2
      note torn
  * Save the dress! | Спасай платье! | Rette das Kleid! | ¡Salva el vestido!
      (Goat): She pulls in her skirts. The goat shrugs, eats the whole second floor, balcony and all, and wipes her mouth on a sleeve. | Она подбирает юбки. Коза пожимает плечами, съедает весь второй этаж вместе с балконом и вытирает рот о рукав. | Sie rafft die Röcke. Die Ziege zuckt mit den Schultern, frisst den ganzen zweiten Stock samt Balkon und wischt sich das Maul an einem Ärmel ab. | Ella se recoge las faldas. La cabra se encoge de hombros, se come el segundo piso con balcón y todo, y se limpia el hocico en una manga.
      note eaten
  * Throw her the rice! | Кинь ей рис! | Wirf ihr den Reis hin! | ¡Tírale el arroz!
      (Goat): It’s a good idea. She eats the rice. Then the packet. Then, to finish, half a tier of cake and a sleeve. | Хорошая мысль. Она съедает рис. Потом пакет. А на десерт пол-яруса торта и рукав. | Gute Idee. Sie frisst den Reis. Dann die Packung. Dann, zum Abschluss, eine halbe Etage Torte und einen Ärmel. | Buena idea. Se come el arroz. Luego el paquete. Y de postre, medio piso de tarta y una manga.
      wear Nina 2
      note torn
      note eaten
(Goat): We come out of the market at the top end, without a door, without a bumper, with a goat. | Мы вылетаем с рынка без двери, без бампера и с козой. | Oben kommen wir aus dem Markt wieder raus: ohne Tür, ohne Stoßstange, mit Ziege. | Salimos del mercado por arriba: sin puerta, sin parachoques y con cabra.

scene lookout
music romantic
(Nina): The lookout. You can see the whole island from here, and the chapel, right at the other end of it. Nina’s looking at what’s left. | Смотровая площадка. Отсюда виден весь остров и часовня, как раз на другом его конце. Нина смотрит на то, что осталось. | Der Aussichtspunkt. Man sieht die ganze Insel, und die Kapelle, genau am anderen Ende. Nina schaut sich an, was übrig ist. | El mirador. Se ve toda la isla, y la capilla, justo en la otra punta. Nina mira lo que queda.
if torn and eaten
  Nina (sad): A sleeve. And half the cake. I’m not crying. It’s the goat, I’m allergic. | Рукав. И половина торта. Я не плачу. Это от козы, у меня аллергия. | Ein Ärmel. Und die halbe Torte. Ich wein nicht. Das ist die Ziege, ich bin allergisch. | Una manga. Y media tarta. No lloro. Es la cabra, que me da alergia.
else if torn
  Nina (sad): Three weeks I sat over that lace. I’m not crying. It’s the goat, I’m allergic. | Три недели я сидела над этим кружевом. Я не плачу. Это от козы, у меня аллергия. | Drei Wochen saß ich an dieser Spitze. Ich wein nicht. Das ist die Ziege, ich bin allergisch. | Tres semanas me pasé con ese encaje. No lloro. Es la cabra, que me da alergia.
else
  Nina (sad): Your poor father. All those roses. I’m not crying. It’s the goat, I’m allergic. | Бедный твой папа. Все эти розы. Я не плачу. Это от козы, у меня аллергия. | Dein armer Vater. Die ganzen Rosen. Ich wein nicht. Das ist die Ziege, ich bin allergisch. | Tu pobre padre. Con todas esas rosas. No lloro. Es la cabra, que me da alergia.
(Hero): I look at the white, and at what used to be white. I look at the bag of icing in my apron. | Я смотрю на белое. Потом на то, что было белым. Потом на мешок с глазурью у себя в фартуке. | Ich schaue auf das Weiße, und auf das, was mal weiß war. Ich schaue auf den Spritzbeutel in meiner Schürze. | Miro lo blanco, y lo que era blanco. Miro la manga pastelera que llevo en el delantal.
Hero (happy): White’s white. Give me your arm! | Белое есть белое. Давай руку! | Weiß ist weiß. Gib mir deinen Arm! | Blanco es blanco. ¡Dame el brazo!
Nina (surprised): You’re not going to ICE me! | Ты же не станешь меня ГЛАЗИРОВАТЬ! | Du willst mich doch nicht GLASIEREN! | ¡No me irás a GLASEAR!
(Nina, happy): Then she looks at the cake, and at the lace in her own hand, and her eyes light up. | А потом она смотрит на торт, на кружево у себя в руке, и глаза у неё загораются. | Dann schaut sie auf die Torte und auf die Spitze in ihrer Hand, und ihre Augen fangen an zu leuchten. | Entonces mira la tarta, mira el encaje que tiene en la mano, y se le iluminan los ojos.
Nina (happy): You do the dress. I’ll do the cake. GO! | Ты чинишь платье. Я торт. ВПЕРЁД! | Du machst das Kleid. Ich mach die Torte. LOS! | Tú, el vestido. Yo, la tarta. ¡YA!
? : She’s sewing a strawberry balcony. I’m standing there with a sleeve, and I’ve never piped a rose on anything that breathes. | Она пришивает клубничный балкон. А я стою перед рукавом и ни разу в жизни не делал розу на том, что дышит. | Sie näht einen Erdbeerbalkon an. Ich stehe vor einem Ärmel und hab noch nie eine Rose auf etwas gespritzt, das atmet. | Ella cose un balcón de fresas. Yo estoy delante de una manga, y nunca he hecho una rosa sobre algo que respire.
  * Roses. From the wrist to the shoulder. | Розы. От запястья до плеча. | Rosen. Vom Handgelenk bis zur Schulter. | Rosas. De la muñeca al hombro. [15 hearts as roses]
      Hero: Keep still. | Не шевелись. | Halt still. | No te muevas.
      Nina: I am still. | Я не шевелюсь. | Ich halte still. | No me muevo.
      : She isn’t. I’m not, either. | Шевелится. И я тоже. | Tut sie nicht. Ich auch nicht. | Se mueve. Yo también.
      Nina: I was going to get married, you know. On the mainland. I’d sewn my own dress. He liked the dress. | Я ведь замуж собиралась. На материке. Сама себе платье сшила. Платье ему понравилось. | Ich wollte heiraten, weißt du. Auf dem Festland. Hab mir das Kleid selbst genäht. Das Kleid hat ihm gefallen. | Yo me iba a casar, ¿sabes? En la península. Me cosí el vestido. El vestido le gustó.
      Nina (sad): This is the first I’ve finished since. I put it on to see whether it still hurts. | Это первое, которое я с тех пор дошила. Надела проверить, болит ли ещё. | Das ist das erste, das ich seitdem fertig genäht hab. Ich hab’s angezogen, um zu sehen, ob es noch wehtut. | Este es el primero que termino desde entonces. Me lo he puesto para ver si aún duele.
      Hero: And? | И как? | Und? | ¿Y?
      Nina (happy): It itches. | Колется. | Es juckt. | Pica.
      : The last rose comes out a bit crooked. It’s right over her heart, and I’m only a baker. | Последняя роза выходит кривоватой. Она прямо над сердцем, а я всего лишь пекарь. | Die letzte Rose wird ein bisschen schief. Sie sitzt genau über dem Herzen, und ich bin nur Bäcker. | La última rosa sale un poco torcida. Está justo encima del corazón, y yo solo soy panadero.
      card sugar_rose
      set Nina +2
      note told_nina
  * Little dots. Fast. | Точки. Быстро. | Pünktchen. Schnell. | Puntitos. Rápido.
      Nina (happy): It looks like a disease. A very expensive one. | Похоже на болезнь. Очень дорогую. | Sieht aus wie eine Krankheit. Eine sehr teure. | Parece una enfermedad. Una muy cara.
  * Close my eyes and pray. | Закрыть глаза и молиться. | Augen zu und beten. | Cerrar los ojos y rezar.
      (Nina, surprised): When I open them there’s a swan on her shoulder. I don’t know how. We decide that it was always there. | Открываю: на плече у неё лебедь. Как, не знаю. Решаем, что он был там всегда. | Als ich sie aufmache, sitzt auf ihrer Schulter ein Schwan. Keine Ahnung, wie. Wir beschließen, dass er schon immer da war. | Cuando los abro, tiene un cisne en el hombro. No sé cómo. Decidimos que siempre estuvo ahí.
      set Nina +1
Hero (surprised): The telephone! It’s under the strawberries. | Телефон! Он под клубникой. | Das Telefon! Es liegt unter den Erdbeeren. | ¡El teléfono! Está debajo de las fresas.
Gino (surprised): %pname%! Signora Bice rang! The fishmonger rang! The POLICE rang! | %pname%! Звонила синьора Биче! Звонил рыбный ряд! Звонила ПОЛИЦИЯ! | %pname%! Signora Bice hat angerufen! Der Fischhändler hat angerufen! Die POLIZEI hat angerufen! | ¡%pname%! ¡Ha llamado la señora Bice! ¡Ha llamado el pescadero! ¡Ha llamado la POLICÍA!
Hero: Papa, listen… | Папа, послушай… | Papa, hör zu … | Papá, escucha…
Gino (sad): I’m not angry. You wanted to surprise me. Your mother did that, too. She just stood there one day with a suitcase. | Я не сержусь. Ты хотел сделать сюрприз. Твоя мама тоже так. Просто пришла однажды с чемоданом. | Ich bin nicht böse. Du wolltest mich überraschen. Deine Mutter war auch so. Eines Tages stand sie einfach da, mit einem Koffer. | No estoy enfadado. Querías darme una sorpresa. Tu madre era igual. Un día se plantó en la puerta con una maleta.
(happy): He’s laughing. I haven’t heard that for years. My mouth’s open, and nothing’s coming out. I’m my father’s son. | Он смеётся. Я не слышал этого много лет. Рот у меня открыт, а слов нет. Сын своего отца. | Er lacht. Das hab ich seit Jahren nicht gehört. Mein Mund steht offen, und es kommt nichts raus. Ganz der Vater. | Se ríe. Hacía años que no lo oía. Tengo la boca abierta y no me sale nada. De tal palo, tal astilla.
? Gino: Say something, boy! | Скажи что-нибудь, сынок! | Sag doch was, Junge! | ¡Di algo, hijo!
  * Papa, I’m not getting married. | Папа, я не женюсь. | Papa, ich heirate nicht. | Papá, no me caso.
      (happy): There’s a tunnel at his end, or an aunt. “WHAT? You’re JUST getting married? Wait for me!” | У него там тоннель или тётя. «ЧТО? УЖЕ женишься? Без меня не начинайте!» | Bei ihm ist ein Tunnel, oder eine Tante. „WAS? Du heiratest im LICHT? Wie schön!“ | Al otro lado hay un túnel, o una tía. «¿QUÉ? ¿Que no te hago CASO? ¡Claro que te hago caso!».
      note tried
  * Bring Rosa, Papa. | Возьми с собой Розу, папа. | Bring Rosa mit, Papa. | Trae a Rosa, papá. [Gino +1]
      Gino (surprised): Rosa? In the car? NEXT to me? | Розу? В машину? РЯДОМ со мной? | Rosa? Im Auto? NEBEN mir? | ¿A Rosa? ¿En el coche? ¿A mi LADO?
      : I hear him put the receiver down. I hear him pick it up again. | Слышу, как он кладёт трубку. Слышу, как берёт снова. | Ich höre, wie er den Hörer hinlegt. Ich höre, wie er ihn wieder aufnimmt. | Oigo que deja el auricular. Oigo que lo vuelve a coger.
      Gino (surprised): Which SHIRT? | Какую РУБАШКУ? | Welches HEMD? | ¿Qué CAMISA?
      note bring_rosa
  * The bread, Papa! It’ll burn! | Папа, хлеб! Сгорит! | Papa, das Brot! Es verbrennt! | ¡Papá, el pan! ¡Se va a quemar!
      Gino (happy): Let it burn! | Пусть горит! | Lass es brennen! | ¡Que se queme!
Gino (happy): I’ve closed the bakery! | Я закрыл пекарню! | Ich hab die Bäckerei zugemacht! | ¡He cerrado la panadería!
: He’s never closed the bakery. Not for snow, not for his own birthday. | Он никогда не закрывал пекарню. Ни в снег, ни в день рождения. | Er hat die Bäckerei noch nie zugemacht. Nicht bei Schnee, nicht an seinem Geburtstag. | Jamás ha cerrado la panadería. Ni con nieve ni el día de su cumpleaños.
Gino (happy): I’m coming! | Еду! | Ich komme! | ¡Voy!
(Hero, sad): I put the telephone back into the strawberries. | Кладу телефон обратно в клубнику. | Ich lege das Telefon zurück in die Erdbeeren. | Vuelvo a meter el teléfono entre las fresas.
Hero (sad): He’s so happy, Nina. | Он такой счастливый, Нина. | Er ist so glücklich, Nina. | Está tan feliz, Nina.
Nina: %pname%? | %pname%? | %pname%? | ¿%pname%?
Hero: What do I do? How do you tell somebody that? | Что мне делать? Как такое сказать человеку? | Was mach ich jetzt? Wie sagt man so was? | ¿Qué hago? ¿Cómo se dice una cosa así?
Nina (surprised): %pname%. Turn round. | %pname%. Обернись. | %pname%. Dreh dich um. | %pname%. Date la vuelta.
music adventure
(Nina, surprised): Up the road from the town comes a brass band. Behind the band, scooters. Behind the scooters, aunts. | По дороге из города поднимается духовой оркестр. За оркестром мопеды. За мопедами тёти. | Von der Stadt herauf kommt eine Blaskapelle. Hinter den Bläsern Roller. Hinter den Rollern Tanten. | Por la carretera del pueblo sube una banda de música. Detrás de la banda, motos. Detrás de las motos, tías.
(Pina, happy): Officer Pina’s got a flag. | У сержанта Пины флаг. | Wachtmeisterin Pina schwenkt ein Fähnchen. | La agente Pina lleva una bandera.
(Wardrobe): The man with the wardrobe has brought the wardrobe. | Человек со шкафом принёс шкаф. | Der Mann mit dem Schrank hat den Schrank mitgebracht. | El hombre del armario se ha traído el armario.
Nina (surprised): Who ARE all those people? | КТО все эти люди? | Wer SIND die alle? | ¿QUIÉNES son todos esos?
Hero: Our guests. | Наши гости. | Unsere Gäste. | Nuestros invitados.
