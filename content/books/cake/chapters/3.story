title: A Very Small Wedding | Очень маленькая свадьба | Eine sehr kleine Hochzeit | Una boda muy pequeña
next: Next: you’re getting married. It’s true this time! That’s why nobody believes a word of it. | Дальше: ты женишься. На этот раз правда! Вот только никто не верит. | Als Nächstes: Du heiratest. Diesmal stimmt’s! Genau deshalb glaubt dir keiner ein Wort. | A continuación: te casas. ¡Esta vez es verdad! Por eso no se lo cree nadie.

scene bakery_street
music adventure
wear Gino 1
wear Rosa 0
wear Hero 0
(Gino, sad): A week later. My father’s going on his honeymoon. He’s been leaving since four in the morning. | Неделю спустя. Папа уезжает в свадебное путешествие. Уезжает он с четырёх утра. | Eine Woche später. Mein Vater fährt in die Flitterwochen. Er fährt schon seit vier Uhr früh los. | Una semana después. Mi padre se va de luna de miel. Lleva yéndose desde las cuatro de la mañana.
Gino (angry): The yeast wants COMPANY! The oven wants RESPECT! And no cake for breakfast! | Дрожжи любят КОМПАНИЮ! Печь любит УВАЖЕНИЕ! И никаких тортов на завтрак! | Die Hefe braucht GESELLSCHAFT! Der Ofen braucht RESPEKT! Und keine Torte zum Frühstück! | ¡La levadura quiere COMPAÑÍA! ¡El horno quiere RESPETO! ¡Y nada de tarta para desayunar!
Rosa (happy): Gino. The ferry. | Джино. Паром. | Gino. Die Fähre. | Gino. El ferri.
Gino (sad): I’ve never been away. What if somebody wants a roll? | Я никогда не уезжал. А вдруг кто-нибудь захочет булочку? | Ich war noch nie weg. Und wenn jemand ein Brötchen will? | Nunca me he ido. ¿Y si alguien quiere un panecillo?
(Hero, surprised): I can make a swan out of sugar. Rolls I’ve only ever eaten. I wave. | Я умею делать лебедя из сахара. А булочки я только ел. Машу рукой. | Ich kann einen Schwan aus Zucker. Brötchen hab ich bisher nur gegessen. Ich winke. | Sé hacer un cisne de azúcar. Los panecillos solo me los como. Digo adiós con la mano.

wear Nina 1
(Nina): An hour later there’s a suitcase outside the shop. On the suitcase sits Nina. | Через час перед пекарней стоит чемодан. На чемодане сидит Нина. | Eine Stunde später steht ein Koffer vor der Bäckerei. Auf dem Koffer sitzt Nina. | Una hora después hay una maleta delante de la panadería. Encima de la maleta está Nina.
Nina: I’ve come for my scooter. | Я за мопедом. | Ich hol bloß meinen Roller. | Vengo a por mi moto.
Hero (surprised): With a SUITCASE? | С ЧЕМОДАНОМ? | Mit KOFFER? | ¿Con MALETA?
Nina (happy): It’s a big scooter. | Это большой мопед. | Es ist ein großer Roller. | Es una moto grande.
(Hero): There’s always a ferry in the end, and a week ago she was on it. Since then I’ve been writing down what I want to say to her. It’s four pages! | Рано или поздно паром всё-таки уходит, и неделю назад она уплыла. С тех пор я записываю, что хочу ей сказать. Уже четыре страницы! | Irgendwann geht immer eine Fähre, und vor einer Woche war sie drauf. Seitdem schreib ich auf, was ich ihr sagen will. Es sind vier Seiten! | Al final siempre sale algún ferri, y hace una semana ella iba en él. Desde entonces apunto lo que quiero decirle. ¡Van cuatro páginas!
? Nina: Well? Did you miss me? | Ну? Скучал? | Und? Hast du mich vermisst? | ¿Y bien? ¿Me has echado de menos?
  * Bread. | Хлеб. | Brot. | Pan.
      Nina: I see. | Понятно. | Aha. | Ya veo.
  * Bread? | Хлеб? | Brot? | ¿Pan?
      Nina (happy): Yes, please. Two slices. | Да, спасибо. Два куска. | Ja, gern. Zwei Scheiben. | Sí, gracias. Dos rebanadas.
  * BREAD! | ХЛЕБ! | BROT! | ¡PAN!
      (Bice): Over the road Signora Bice shuts her window. I didn’t know that it shut. | Напротив синьора Биче закрывает окно. Я не знал, что оно закрывается. | Gegenüber macht Signora Bice das Fenster zu. Ich wusste nicht, dass es zugeht. | Enfrente, la señora Bice cierra la ventana. No sabía que se cerrara.
Hero (surprised): It’s HEREDITARY! | Это НАСЛЕДСТВЕННОЕ! | Das ist ERBLICH! | ¡Es HEREDITARIO!

scene bakery
music adventure
: The dough comes up to my hip. It’s breathing. | Тесто мне по пояс. Оно дышит. | Der Teig geht mir bis zur Hüfte. Er atmet. | La masa me llega a la cintura. Respira.
Nina (surprised): How much yeast did you put in? | Сколько ты положил дрожжей? | Wie viel Hefe hast du genommen? | ¿Cuánta levadura has puesto?
Hero (angry): He said that it wants COMPANY! | Он сказал, они любят КОМПАНИЮ! | Er hat gesagt, sie braucht GESELLSCHAFT! | ¡Dijo que quería COMPAÑÍA!
(nobody): It’s already got hold of the door handle. | Оно уже взялось за дверную ручку. | Der Teig hat schon die Türklinke in der Hand. | La masa ya ha agarrado el picaporte.
? [timed] Nina: Do something! | Сделай что-нибудь! | Tu was! | ¡Haz algo!
  * Sit on it! | Сесть на него! | Draufsetzen! | ¡Sentarse encima!
      (happy): We sit. Slowly it lifts us up, side by side. It’s quite romantic, as far as the ceiling. | Садимся. Оно медленно поднимает нас, бок о бок. Довольно романтично, до самого потолка. | Wir setzen uns. Langsam hebt er uns hoch, Seite an Seite. Ganz romantisch, bis zur Decke. | Nos sentamos. Nos va subiendo despacio, uno al lado del otro. Es bastante romántico, hasta el techo.
      set Nina +1
  * Open the oven! | Открыть печь! | Den Ofen aufmachen! | ¡Abrir el horno!
      (nobody): Most of it goes in by itself. Half an hour later we’ve got a loaf with a chimney. | Почти всё заходит само. Через полчаса у нас каравай с трубой. | Das meiste geht von allein hinein. Eine halbe Stunde später haben wir ein Brot mit Schornstein. | Casi toda entra sola. Media hora después tenemos un pan con chimenea.
  * Fetch the GOAT! | Позвать КОЗУ! | Die ZIEGE holen! | ¡A por la CABRA!
      (Goat): She looks at the dough. The dough looks at her. For the first time in my life I see that goat take a step back. | Она смотрит на тесто. Тесто смотрит на неё. Впервые в жизни вижу, как эта коза отступает на шаг. | Sie schaut den Teig an. Der Teig schaut sie an. Zum ersten Mal im Leben seh ich diese Ziege einen Schritt zurückgehen. | Ella mira la masa. La masa la mira a ella. Por primera vez en mi vida veo a esa cabra dar un paso atrás.

(nobody): The shop bell! Two people in dark glasses come in. One of them’s wearing a false beard. They take it all off. | Колокольчик! Входят двое в тёмных очках. На одном накладная борода. Всё это они снимают. | Die Ladenglocke! Zwei Leute mit Sonnenbrillen kommen herein. Einer trägt einen falschen Bart. Sie nehmen alles ab. | ¡La campanilla! Entran dos personas con gafas oscuras. Una lleva barba postiza. Se lo quitan todo.
Carla (happy): It’s only us! Carla and Beppe! The Montebello wedding! | Это мы! Карла и Беппе! Свадьба Монтебелло! | Wir sind’s bloß! Carla und Beppe! Die Montebello-Hochzeit! | ¡Somos nosotros! ¡Carla y Beppe! ¡La boda de los Montebello!
Hero (surprised): We ATE your cake! | Мы СЪЕЛИ ваш торт! | Wir haben eure Torte GEGESSEN! | ¡Nos COMIMOS vuestra tarta!
Beppe (sad): When more than six people look at me, I faint. There were three hundred guests. | Когда на меня смотрят больше шести человек, я падаю в обморок. А гостей было триста. | Wenn mich mehr als sechs Leute anschauen, fall ich in Ohnmacht. Es waren dreihundert Gäste. | Si me miran más de seis personas, me desmayo. Había trescientos invitados.
Carla: But we’d still like to get married. Tonight. Very small. And nobody’s to know! | Но пожениться мы всё-таки хотим. Сегодня вечером. Совсем скромно. И чтобы никто не узнал! | Aber heiraten wollen wir trotzdem. Heute Abend. Ganz klein. Und keiner darf es wissen! | Pero casarnos sí que queremos. Esta noche. Algo muy pequeño. ¡Y que no se entere nadie!
Nina (surprised): Nobody? On THIS island? | Никто? На ЭТОМ острове? | Keiner? Auf DIESER Insel? | ¿Nadie? ¿En ESTA isla?
(Pina): The shop bell! Outside the glass there’s a white cap. | Колокольчик! За стеклом белая фуражка. | Die Ladenglocke! Hinter der Scheibe eine weiße Mütze. | ¡La campanilla! Detrás del cristal, una gorra blanca.
? [timed] Nina: PINA! Where do we put them? | ПИНА! Куда их? | PINA! Wohin mit ihnen? | ¡PINA! ¿Dónde los metemos?
  * On the cake! Don’t move! | На торт! Не шевелиться! | Auf die Torte! Nicht bewegen! | ¡Encima de la tarta! ¡No os mováis!
      Pina (surprised): What a beautiful couple. As if they were alive! | Какая красивая пара. Как живые! | Was für ein schönes Paar. Wie lebendig! | Qué pareja tan bonita. ¡Parecen vivos!
      (Beppe, surprised): The groom blinks. Pina crosses herself and orders two. | Жених моргает. Пина крестится и заказывает два. | Der Bräutigam blinzelt. Pina bekreuzigt sich und bestellt zwei. | El novio parpadea. Pina se santigua y encarga dos.
  * Into the dough! | В тесто! | In den Teig! | ¡Dentro de la masa!
      Pina: Your dough’s got feet. | У вашего теста ноги. | Euer Teig hat Füße. | Vuestra masa tiene pies.
      Hero (happy): It’s Papa’s recipe! | Это папин рецепт! | Das ist Papas Rezept! | ¡Es la receta de papá!
      Pina (sad): I miss him, too. | Я тоже по нему скучаю. | Mir fehlt er auch. | Yo también lo echo de menos.
  * They’re tourists! | Это туристы! | Das sind Touristen! | ¡Son turistas!
      Pina (happy): TOURISTS! I’ll show you the FOUNTAIN! | ТУРИСТЫ! Я покажу вам ФОНТАН! | TOURISTEN! Ich zeig euch den BRUNNEN! | ¡TURISTAS! ¡Os voy a enseñar la FUENTE!
      (Carla, sad): We get them back at noon, with red eyes. They’ve heard the whole story. They’d like to get married even more. | Возвращают их в полдень, с красными глазами. Они услышали всю историю. Теперь им хочется пожениться ещё больше. | Mittags kriegen wir sie zurück, mit roten Augen. Sie kennen die ganze Geschichte. Jetzt wollen sie erst recht heiraten. | Nos los devuelve a mediodía, con los ojos rojos. Se saben toda la historia. Tienen todavía más ganas de casarse.

scene bakery_street
music adventure
(Bice): Signora Bice is sweeping the doorstep. It’s the same bit of doorstep as this morning. She’s talking to the broom. | Синьора Биче подметает порог. Тот же кусочек порога, что и утром. И беседует с метлой. | Signora Bice fegt die Schwelle. Dasselbe Stück Schwelle wie heute früh. Sie unterhält sich mit dem Besen. | La señora Bice barre el umbral. El mismo trozo de umbral que esta mañana. Habla con la escoba.
Bice: And what’s on at the chapel tonight? | А что сегодня вечером в часовне? | Und was ist heute Abend in der Kapelle los? | ¿Y qué hay esta noche en la capilla?
Hero (surprised): NOTHING! | НИЧЕГО! | NICHTS! | ¡NADA!
(Bice): She leans the broom against the wall. She fills her lungs. | Она прислоняет метлу к стене. Набирает полную грудь воздуха. | Sie lehnt den Besen an die Wand. Sie holt tief Luft. | Apoya la escoba en la pared. Se llena los pulmones.
Bice (happy): TONIGHT AT EIGHT THERE’S NOTHING AT THE CHAPEL! | СЕГОДНЯ В ВОСЕМЬ В ЧАСОВНЕ НИЧЕГО НЕ БУДЕТ! | HEUTE UM ACHT IST IN DER KAPELLE NICHTS LOS! | ¡ESTA NOCHE A LAS OCHO, EN LA CAPILLA, NO HAY NADA!
Nina (surprised): Who told her that it’s at eight? | Кто ей сказал, что в восемь? | Wer hat ihr gesagt, dass es um acht ist? | ¿Quién le ha dicho que es a las ocho?

scene chapel_wardrobe
music romantic
: Eight o’clock. A chapel, a priest, a cake for two. And nobody. Nobody on the road, nobody on the wall. Even the goat’s at home. | Восемь часов. Часовня, священник, торт на двоих. И никого. Ни на дороге, ни на стене. Даже коза дома. | Acht Uhr. Eine Kapelle, ein Pfarrer, eine Torte für zwei. Und niemand. Niemand auf der Straße, niemand auf der Mauer. Sogar die Ziege ist daheim. | Las ocho. Una capilla, un cura, una tarta para dos. Y nadie. Nadie en el camino, nadie en el muro. Hasta la cabra está en casa.
Beppe (happy): It’s PERFECT! | ИДЕАЛЬНО! | Das ist PERFEKT! | ¡Es PERFECTO!
(surprised): Then he looks at the lemon trees. Between them stands a wardrobe. | Потом он смотрит на лимонные деревья. Между ними стоит шкаф. | Dann schaut er zu den Zitronenbäumen. Dazwischen steht ein Schrank. | Entonces mira los limoneros. Entre ellos hay un armario.
? Beppe: What’s that wardrobe doing there? | А что там делает шкаф? | Was macht denn der Schrank da? | ¿Qué hace ahí ese armario?
  * It grows here. | Он тут растёт. | Der wächst hier. | Crece aquí.
      Wardrobe: Thank you. | Спасибо. | Danke. | Gracias.
  * What wardrobe? | Какой шкаф? | Welcher Schrank? | ¿Qué armario?
      (Wardrobe): The wardrobe takes two very quiet steps back. | Шкаф очень тихо делает два шага назад. | Der Schrank geht ganz leise zwei Schritte zurück. | El armario da dos pasos atrás, muy despacito.
  * Lean on it, as if it were nothing. | Прислониться к нему как ни в чём не бывало. | Sich dranlehnen, als wäre nichts. | Apoyarse en él, como si nada.
      (Wardrobe): I lean. From the inside somebody holds on to me, so that I shan’t fall over. | Прислоняюсь. Изнутри меня кто-то придерживает, чтобы я не упал. | Ich lehn mich dran. Von innen hält jemand dagegen, damit ich nicht umfalle. | Me apoyo. Desde dentro, alguien me sujeta para que no me caiga.
place chapel_hiding
(nobody): And now I see the rest. There’s an elbow behind every tree. The tablecloths are breathing. In the bay lie thirty boats without a light. | И тут я вижу остальное. За каждым деревом чей-то локоть. Скатерти дышат. В бухте тридцать лодок без единого огня. | Und jetzt seh ich den Rest. Hinter jedem Baum ein Ellbogen. Die Tischtücher atmen. In der Bucht liegen dreißig Boote ohne Licht. | Y entonces veo lo demás. Detrás de cada árbol hay un codo. Los manteles respiran. En la bahía hay treinta barcas sin una sola luz.
Hero (surprised): The whole island’s come. To NOT BE HERE. | Пришёл весь остров. Чтобы его тут НЕ БЫЛО. | Die ganze Insel ist gekommen. Um NICHT DA zu sein. | Ha venido la isla entera. Para NO ESTAR.
Carla (happy): I do! | Да! | Ja, ich will! | ¡Sí, quiero!
Beppe (happy): I do! | Да! | Ja, ich will! | ¡Sí, quiero!
music off
(surprised): And nobody cheers. You can hear the sea. You can hear three hundred people biting their fists. | И никто не кричит «ура». Слышно море. Слышно, как триста человек кусают кулаки. | Und niemand jubelt. Man hört das Meer. Man hört, wie dreihundert Leute sich in die Faust beißen. | Y nadie grita «¡vivan los novios!». Se oye el mar. Se oye a trescientas personas mordiéndose el puño.
Beppe (sad): It’s a bit quiet. Isn’t it? | Тихо как-то. Да? | Bisschen still. Oder? | Qué silencio. ¿No?
Carla (sad): I did think that somebody would cry. | Я думала, хоть кто-нибудь заплачет. | Ich dachte, wenigstens einer weint. | Pensaba que al menos alguien lloraría.
: Behind the third tree a tuba sniffs. | За третьим деревом всхлипывает туба. | Hinter dem dritten Baum schnieft eine Tuba. | Detrás del tercer árbol, una tuba se sorbe la nariz.
? Beppe: I could manage six. Do you think that six would come? | Шестерых я бы выдержал. Как думаешь, шестеро бы пришли? | Sechs würd ich schaffen. Meinst du, sechs würden kommen? | Con seis podría. ¿Tú crees que vendrían seis?
  * Ask the wardrobe. | Спроси у шкафа. | Frag den Schrank. | Pregúntaselo al armario.
      Wardrobe: I could ask around. | Я мог бы поспрашивать. | Ich könnte mich umhören. | Podría preguntar por ahí.
  * Hold on to me, and count. | Держись за меня и считай. | Halt dich an mir fest und zähl. | Agárrate a mí y cuenta.
      : He holds my sleeve. He counts the way you walk into cold water. | Он держится за мой рукав. Считает он так, как входят в холодную воду. | Er hält sich an meinem Ärmel fest. Er zählt so, wie man in kaltes Wasser geht. | Se agarra de mi manga. Cuenta como quien se mete en agua fría.
  * ONE AT A TIME! | ПО ОДНОМУ! | EINZELN! | ¡DE UNO EN UNO!
      (surprised): There’s whispering behind the trees. Then somebody hands out numbers. It’s the post office. | За деревьями шепчутся. Потом кто-то раздаёт номерки. Это почта. | Hinter den Bäumen wird getuschelt. Dann verteilt jemand Nummern. Es ist die Frau von der Post. | Detrás de los árboles cuchichean. Luego alguien reparte números. Es la de Correos.
music adventure
place chapel_party
(Pina, happy): And they come. Signora Bice. The fishmonger. Pina, with the flag. Each of them says good evening, and Beppe looks each of them in the eye. | И они выходят. Синьора Биче. Продавец рыбы. Пина с флагом. Каждый говорит «добрый вечер», и каждому Беппе смотрит в глаза. | Und sie kommen. Signora Bice. Der Fischhändler. Pina mit dem Fähnchen. Jeder sagt guten Abend, und jedem schaut Beppe in die Augen. | Y van saliendo. La señora Bice. El pescadero. Pina, con la bandera. Todos dicen buenas noches, y Beppe los mira a los ojos, uno por uno.
Beppe (surprised): That’s SEVEN! And I’m still standing! | Это уже СЕДЬМОЙ! А я стою! | Das sind SIEBEN! Und ich steh noch! | ¡Ya van SIETE! ¡Y sigo de pie!
(happy): By midnight he’s got to two hundred and ninety-eight, and he’s dancing with the police. | К полуночи он дошёл до двухсот девяноста восьми и танцует с полицией. | Um Mitternacht ist er bei zweihundertachtundneunzig und tanzt mit der Polizei. | A medianoche va por doscientos noventa y ocho y está bailando con la policía.
(Rosa): The last two are late. They’ve come in a rowing boat. He’s rowing. She’s steering, with pins between her lips. | Последние двое опаздывают. Они приплыли на лодке. Он гребёт. Она правит, в губах булавки. | Die letzten zwei kommen zu spät. Im Ruderboot. Er rudert. Sie steuert, Stecknadeln zwischen den Lippen. | Los dos últimos llegan tarde. En una barca. Él rema. Ella lleva el timón, con alfileres en los labios.
Hero (surprised): Papa! You’re on your HONEYMOON! | Папа! У вас же МЕДОВЫЙ МЕСЯЦ! | Papa! Ihr seid in den FLITTERWOCHEN! | ¡Papá! ¡Estáis de LUNA DE MIEL!
Gino (angry): They’ve got bread there from a BAG! | У них там хлеб из ПАКЕТА! | Die haben da Brot aus der TÜTE! | ¡Allí el pan es de BOLSA!
Rosa (happy): And we heard that there was nothing on. | И мы услышали, что здесь ничего не будет. | Und wir haben gehört, hier ist nichts los. | Y nos dijeron que aquí no había nada.

music romantic
(Nina): Under the lights stands a suitcase. On the suitcase sits Nina. | Под фонариками стоит чемодан. На чемодане сидит Нина. | Unter den Lichtern steht ein Koffer. Auf dem Koffer sitzt Nina. | Bajo las luces hay una maleta. Encima de la maleta está Nina.
Nina: The scooter’s running again, by the way. | Мопед, кстати, завёлся. | Der Roller läuft übrigens wieder. | La moto ya arranca, por cierto.
(Gino, surprised): I open my mouth. Three hundred people stop dancing. Behind her my father’s making signs: not the bread. NOT THE BREAD! | Я открываю рот. Триста человек перестают танцевать. За её спиной папа машет руками: только не хлеб. ТОЛЬКО НЕ ХЛЕБ! | Ich mach den Mund auf. Dreihundert Leute hören auf zu tanzen. Hinter ihr fuchtelt mein Vater: nicht das Brot. NICHT DAS BROT! | Abro la boca. Trescientas personas dejan de bailar. Detrás de ella, mi padre me hace señas: el pan no. ¡EL PAN NO!
? Nina: Yes? | Да? | Ja? | ¿Sí?
  * Stay. | Останься. | Bleib. | Quédate.
      Nina (surprised): Is that all? | И всё? | Ist das alles? | ¿Eso es todo?
      Hero (happy): It was four pages. That’s what they said. | Было четыре страницы. Там было написано вот это. | Es waren vier Seiten. Das stand drauf. | Eran cuatro páginas. Ponía eso.
      (Nina): She opens the suitcase. In it there’s a sewing machine. There’s nothing else in it. | Она открывает чемодан. В нём швейная машинка. Больше в нём ничего нет. | Sie macht den Koffer auf. Drin ist eine Nähmaschine. Sonst nichts. | Abre la maleta. Dentro hay una máquina de coser. Nada más.
      Nina (happy): Who takes a sewing machine along to fetch a scooter? | Кто же берёт швейную машинку, когда едет за мопедом? | Wer nimmt denn eine Nähmaschine mit, um einen Roller zu holen? | ¿Quién se lleva una máquina de coser para recoger una moto?
      note said_stay
  * Bread. | Хлеб. | Brot. | Pan.
      (Wardrobe): Three hundred people groan. The wardrobe falls over. | Триста человек стонут. Падает шкаф. | Dreihundert Leute stöhnen auf. Der Schrank fällt um. | Trescientas personas resoplan. Se cae el armario.
      Nina (happy): I love you, too. | Я тебя тоже. | Ich dich auch. | Yo a ti también.
      note said_bread
  * All four pages. | Все четыре страницы. | Alle vier Seiten. | Las cuatro páginas. [18 hearts as all_four_pages]
      : I say it all. The screwdriver. The icing. And that since then I’ve braked at the fountain every morning, in case somebody runs into the road. | Я говорю всё. Про отвёртку. Про глазурь. И что с тех пор каждое утро торможу у фонтана: вдруг кто-нибудь выбежит на дорогу. | Ich sag alles. Den Schraubenzieher. Den Zuckerguss. Und dass ich seitdem jeden Morgen am Brunnen bremse, falls jemand auf die Straße läuft. | Lo digo todo. El destornillador. El glaseado. Y que desde entonces freno todas las mañanas en la fuente, por si alguien sale corriendo a la calzada.
      (Bice): On page three I get stuck. The whole island prompts me. They’ve been hearing it through the wall all week. | На третьей странице я сбиваюсь. Весь остров подсказывает. Они неделю слушали это через стенку. | Auf Seite drei bleib ich hängen. Die ganze Insel sagt mir vor. Sie haben es eine Woche lang durch die Wand gehört. | En la página tres me atasco. Toda la isla me sopla. Llevan una semana oyéndolo a través de la pared.
      (Nina, happy): Nina doesn’t wait for page four. She tastes of lemon, and a little of pins. | Четвёртой страницы Нина не дожидается. Поцелуй на вкус как лимон и немножко как булавки. | Auf Seite vier wartet Nina nicht. Der Kuss schmeckt nach Zitrone und ein bisschen nach Stecknadeln. | Nina no espera a la página cuatro. El beso sabe a limón y un poco a alfileres.
      card four_pages
      note said_pages

scene bakery_street
music adventure
(Nina): In the morning a shutter flies open over the road. Nina, with pins between her lips and the sun in her hair. | Утром напротив распахиваются ставни. Нина: в губах булавки, в волосах солнце. | Am Morgen fliegt gegenüber ein Fensterladen auf. Nina, Stecknadeln zwischen den Lippen und die Sonne im Haar. | Por la mañana, enfrente se abre un postigo. Nina, con alfileres en los labios y el sol en el pelo.
Nina (happy): Good morning! Is the bread good today? | Доброе утро! Хлеб сегодня удался? | Guten Morgen! Ist das Brot heute gut? | ¡Buenos días! ¿Ha salido bueno el pan?
Hero (happy): It’s TERRIBLE! | УЖАСНЫЙ! | Es ist FURCHTBAR! | ¡Está HORRIBLE!
(Nina, happy): She takes two. | Она берёт два. | Sie nimmt zwei. | Se lleva dos.
Hero: Marry me. | Выходи за меня. | Heirate mich. | Cásate conmigo.
(Nina, surprised): Nina opens her mouth. The window next door is quicker. | Нина открывает рот. Соседнее окно открывается быстрее. | Nina macht den Mund auf. Das Fenster nebenan ist schneller. | Nina abre la boca. La ventana de al lado es más rápida.
Bice (happy): He’s REHEARSING again! | Опять РЕПЕТИРУЕТ! | Er ÜBT schon wieder! | ¡Ya está ENSAYANDO otra vez!
