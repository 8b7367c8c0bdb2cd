title: This Time It’s True | На этот раз правда | Diesmal stimmt’s | Esta vez es verdad

scene bakery_street
music adventure
wear Gino 0
wear Rosa 0
wear Nina 1
wear Hero 0
Hero (happy): LISTEN, EVERYBODY! We’re getting MARRIED! | СЛУШАЙТЕ ВСЕ! Мы ЖЕНИМСЯ! | HÖRT ALLE HER! Wir HEIRATEN! | ¡ESCUCHAD TODOS! ¡Nos CASAMOS!
(Bice): The street looks up. Then it goes back to its onions. | Улица поднимает голову. И снова принимается за лук. | Die Straße schaut auf. Dann schält sie weiter Zwiebeln. | La calle levanta la vista. Y sigue pelando cebollas.
Pina (happy): Of course you are, treasure. And what are you delivering this time? | Конечно, золотце. А что везёте на этот раз? | Aber sicher, Schatz. Und was liefert ihr diesmal aus? | Claro que sí, tesoro. ¿Y esta vez qué repartís?
Hero (angry): It’s TRUE! | Это ПРАВДА! | Diesmal STIMMT’S! | ¡Que es VERDAD!
if said_pages
  Bice (happy): Four pages he read her! I know them by heart. Such a lovely story. | Он ей четыре страницы прочёл! Я их наизусть знаю. Такая красивая сказка. | Vier Seiten hat er ihr vorgelesen! Ich kann sie auswendig. So ein schönes Märchen. | ¡Cuatro páginas le leyó! Me las sé de memoria. Qué cuento más bonito.
else if said_stay
  Bice: All he said to her was “Stay”. That’s what I say to my dog. | Он ей сказал одно слово: «Останься». Я собаке и то больше говорю. | Er hat bloß „Bleib“ zu ihr gesagt. Das sag ich zu meinem Hund. | Lo único que le dijo fue «Quédate». A mi perro le doy más conversación.
else if said_bread
  Bice: He asked her with the word “bread”. I was there. Even the wardrobe fell over. | Он сделал ей предложение словом «хлеб». Я там была. Даже шкаф упал. | Er hat ihr mit dem Wort „Brot“ einen Antrag gemacht. Ich war dabei. Sogar der Schrank ist umgefallen. | Se le declaró con la palabra «pan». Yo estaba allí. Se cayó hasta el armario.
Nina: We’ve given them one wedding without a couple and one without guests. I wouldn’t believe us, either. | У нас уже была свадьба без молодых и свадьба без гостей. Я бы нам тоже не поверила. | Wir hatten schon eine Hochzeit ohne Brautpaar und eine ohne Gäste. Ich würde uns auch nicht glauben. | Ya hemos tenido una boda sin novios y otra sin invitados. Yo tampoco nos creería.
? Nina: How do you convince three hundred people? | Как убедить триста человек? | Wie überzeugt man dreihundert Leute? | ¿Cómo se convence a trescientas personas?
  * Kiss me. Here. | Поцелуй меня. Прямо тут. | Küss mich. Hier. | Bésame. Aquí mismo. [Nina +1]
      (Nina, happy): She does. The whole street applauds. | Она целует. Вся улица аплодирует. | Sie tut’s. Die ganze Straße klatscht. | Me besa. La calle entera aplaude.
      Bice (happy): Better every time! | С каждым разом всё лучше! | Jedes Mal besser! | ¡Cada vez les sale mejor!
  * I swear it on the bread! | Клянусь хлебом! | Ich schwör’s beim Brot! | ¡Lo juro por el pan!
      Rosa: On WHOSE bread? Yours? | ЧЬИМ хлебом? Твоим? | Bei WESSEN Brot? Deinem? | ¿Por el pan de QUIÉN? ¿El tuyo?
  * Pina, if I’m lying, arrest me! | Пина, если вру, арестуйте меня! | Pina, wenn ich lüge, verhafte mich! | ¡Pina, si miento, detenme!
      (Pina): She gets out her notebook. “Suspicion of wedding.” Then she lets me off with a warning. | Она достаёт блокнот. «Подозрение на свадьбу». И отпускает меня с предупреждением. | Sie holt ihren Block heraus. „Verdacht auf Hochzeit.“ Dann lässt sie mich mit einer Verwarnung laufen. | Saca la libreta. «Sospecha de boda». Y me deja ir con una advertencia.
(Gino, surprised): Only my father believed it at once. He’s sitting in the flour. | Только папа поверил сразу. Он сидит в муке. | Nur mein Vater hat’s sofort geglaubt. Er sitzt im Mehl. | Solo mi padre se lo ha creído a la primera. Está sentado en la harina.
Gino (surprised): Since WHEN? | С каких ПОР? | Seit WANN? | ¿Desde CUÁNDO?
Hero (happy): Since the fountain, Papa. | С фонтана, папа. | Seit dem Brunnen, Papa. | Desde la fuente, papá.
Gino (happy): ONE MORNING! I SAID so! | ОДНО УТРО! Я же ГОВОРИЛ! | EIN MORGEN! Ich hab’s ja GESAGT! | ¡UNA MAÑANA! ¡Si ya lo DECÍA yo!

scene bakery_night
music romantic
(Nina): The night before. Nina’s sitting in front of a mountain of white silk, and the needle isn’t moving. | Ночь накануне. Нина сидит перед горой белого шёлка, и иголка не двигается. | Die Nacht vor der Hochzeit. Nina sitzt vor einem Berg weißer Seide, und die Nadel rührt sich nicht. | La noche antes de la boda. Nina está sentada ante una montaña de seda blanca, y la aguja no se mueve.
if told_nina
  Nina (sad): I told you about the other one. He liked the dress. | Я тебе говорила про того, другого. Ему понравилось платье. | Ich hab dir von dem anderen erzählt. Das Kleid hat ihm gefallen. | Ya te hablé del otro. El vestido le gustó.
else
  Nina (sad): I’ve sewn myself a wedding dress before. On the mainland. He liked it. The dress, I mean. | Я себе уже шила свадебное платье. На материке. Ему понравилось. Платье. | Ich hab mir schon mal ein Brautkleid genäht. Auf dem Festland. Es hat ihm gefallen. Das Kleid, mein ich. | Ya me cosí una vez un vestido de novia. En la península. Le gustó. El vestido, digo.
Nina (sad): I can do anybody’s. I can’t do mine. | Кому угодно могу. Себе не могу. | Ich kann’s für jeden. Bloß für mich nicht. | Me sale el de cualquiera. El mío, no.
Hero (sad): I’ve been piping the same rose since ten o’clock. | А я с десяти часов делаю одну и ту же розу. | Und ich spritze seit zehn an derselben Rose. | Y yo llevo desde las diez con la misma rosa.
(Hero, surprised): We look at the silk. We look at the cake. We’ve been here before. | Мы смотрим на шёлк. Смотрим на торт. Где-то это уже было. | Wir schauen auf die Seide. Wir schauen auf die Torte. Das hatten wir schon mal. | Miramos la seda. Miramos la tarta. Esto ya nos ha pasado.
Hero (happy): I’ll do the dress. You do the cake. GO! | Я шью платье. Ты печёшь торт. ВПЕРЁД! | Ich mach das Kleid. Du machst die Torte. LOS! | Yo, el vestido. Tú, la tarta. ¡YA!
(Hero, happy): By three in the morning her cake’s got a bulge, and she’s taken it in. My dress has got three sleeves. The third one’s at the back, you hardly see it. | К трём часам ночи её торт перекосило, и она его ушила. У моего платья три рукава. Третий сзади, почти не видно. | Um drei Uhr früh hat ihre Torte eine Beule, und sie macht einen Abnäher. Mein Kleid hat drei Ärmel. Der dritte ist hinten, man sieht ihn kaum. | A las tres de la mañana, a su tarta le ha salido un bulto, y ella le hace una pinza. Mi vestido tiene tres mangas. La tercera va detrás, casi no se ve.
? Nina: And what’s it lined with? | А что на подкладку? | Und was nimmst du als Futter? | ¿Y de forro, qué?
  * My four pages. | Мои четыре страницы. | Meine vier Seiten. | Mis cuatro páginas. [15 hearts as my_four_pages]
      (Hero): I sew them in with the words on the inside, so that she can wear them and nobody reads along. | Пришиваю словами внутрь. Чтобы она их носила, а остров не подглядывал. | Ich näh sie mit der Schrift nach innen ein. Damit sie sie tragen kann und keiner mitliest. | Las coso con las letras hacia dentro. Para que las lleve puestas y no las lea nadie más.
      Nina (surprised): It says “lemon” over my heart. | У меня на сердце написано «лимон». | Auf meinem Herzen steht „Zitrone“. | Encima del corazón me pone «limón».
      Hero (happy): That’s page two. | Это вторая страница. | Das ist Seite zwei. | Es la página dos.
      (Nina): She takes the needle out of my hand. Then the thimble. For a while nobody bakes and nobody sews. The oven shows respect. | Она забирает у меня иголку. Потом напёрсток. Какое-то время никто не печёт и никто не шьёт. Печь проявляет уважение. | Sie nimmt mir die Nadel aus der Hand. Dann den Fingerhut. Eine Weile wird weder gebacken noch genäht. Der Ofen zeigt Respekt. | Me quita la aguja de la mano. Luego, el dedal. Durante un rato nadie hornea y nadie cose. El horno muestra respeto.
      set Nina +2
      note lining
  * Flour sacks. | Мешки из-под муки. | Mehlsäcke. | Sacos de harina.
      Nina (happy): “Store in a dry place.” I’ll do my best. | «Хранить в сухом месте». Я постараюсь. | „Trocken lagern.“ Ich geb mir Mühe. | «Conservar en lugar seco». Haré lo que pueda.
  * Nothing. Does it itch? | Без подкладки. Колется? | Gar nichts. Juckt’s? | Nada. ¿Pica?
      Nina (happy): Terribly. That’s how you know it’s a real one. | Ужасно. Значит, настоящее. | Furchtbar. Daran merkt man, dass es echt ist. | Muchísimo. Así se sabe que es de verdad.

scene chapel
music romantic
wear Nina 0
wear Gino 1
if white_jacket
  wear Hero 2
else
  wear Hero 1
(Goat): Noon. A priest, a cake that’s been taken in, and five guests. One of them’s the goat. | Полдень. Священник, ушитый торт и пятеро гостей. Одна из них коза. | Zwölf Uhr. Ein Pfarrer, eine Torte mit Abnäher und fünf Gäste. Einer davon ist die Ziege. | Mediodía. Un cura, una tarta con pinza y cinco invitados. Uno de ellos es la cabra.
Beppe (happy): FIVE! What a BEAUTIFUL number! | ПЯТЕРО! Какое КРАСИВОЕ число! | FÜNF! Was für eine SCHÖNE Zahl! | ¡CINCO! ¡Qué número tan BONITO!
(Nina): The priest asks Nina. Nina opens her mouth. | Священник спрашивает Нину. Нина открывает рот. | Der Pfarrer fragt Nina. Nina macht den Mund auf. | El cura le pregunta a Nina. Nina abre la boca.
Nina (surprised): Bread. | Хлеб. | Brot. | Pan.
Hero (surprised): It’s CATCHING! | Это ЗАРАЗНО! | Das ist ANSTECKEND! | ¡Es CONTAGIOSO!
music adventure
(Nina, surprised): She looks at the door. She’s run away from a wedding before. And she’s off! | Она смотрит на дверь. Со свадьбы она уже один раз сбегала. Только её и видели! | Sie schaut zur Tür. Vor einer Hochzeit ist sie schon mal weggelaufen. Und weg ist sie! | Mira la puerta. Ya se escapó una vez de una boda. ¡Y allá va!
? [timed] Gino: %pname%! Your BRIDE! | %pname%! НЕВЕСТА! | %pname%! Deine BRAUT! | ¡%pname%! ¡La NOVIA!
  * Run! | Бежать! | Laufen! | ¡A correr!
      Nina (surprised): Are you CHASING me? | Ты за мной ГОНИШЬСЯ? | VERFOLGST du mich? | ¿Me estás PERSIGUIENDO?
      Hero (happy): No! I’m coming WITH you! | Нет! Я С ТОБОЙ! | Nein! Ich komm MIT! | ¡No! ¡Me voy CONTIGO!
  * Principessa! | Принцесса! | Principessa! | ¡Principessa!
      (Nina, surprised): She starts at the first go! At the bend I draw level and open the door for Nina. That’s to say, I hand it to her. | Заводится с первого раза! На повороте я равняюсь с Ниной и открываю ей дверь. То есть подаю. | Sie springt beim ersten Mal an! An der Kurve hole ich Nina ein und mach ihr die Tür auf. Das heißt, ich reich sie ihr raus. | ¡Arranca a la primera! En la curva alcanzo a Nina y le abro la puerta. Bueno, se la doy.
  * Don’t forget the cake! | Торт не забудь! | Die Torte nicht vergessen! | ¡Que no se olvide la tarta!
      (Hero): I run with three storeys in my arms. At the bend she looks round. | Бегу с тремя этажами в обнимку. На повороте она оглядывается. | Ich laufe mit drei Stockwerken im Arm. An der Kurve schaut sie sich um. | Corro con tres pisos en brazos. En la curva, ella mira atrás.
      Nina (angry): You’re holding it WRONG! | Ты его НЕ ТАК держишь! | Du hältst sie FALSCH! | ¡La estás sujetando MAL!
      (Nina, happy): She takes the other side. And on we run. | Она берётся с другой стороны. И бежим дальше. | Sie fasst auf der anderen Seite an. Und weiter geht’s. | Ella la agarra por el otro lado. Y seguimos corriendo.

scene market
music adventure
(Nina, surprised): Market day! Fish, melons, and right through the middle a bride at full speed. Behind her me, Papa, the cake, the goat. | Базарный день! Рыба, дыни, и прямо посередине невеста на полном ходу. За ней я, папа, торт, коза. | Markttag! Fische, Melonen, und mittendurch eine Braut in vollem Lauf. Dahinter ich, Papa, die Torte, die Ziege. | ¡Día de mercado! Pescado, melones y, por todo el medio, una novia a la carrera. Detrás yo, papá, la tarta, la cabra.
Pina (surprised): She’s running AWAY! | Она УБЕГАЕТ! | Sie läuft WEG! | ¡Se ESCAPA!
(Bice): Signora Bice drops her leeks. | Синьора Биче роняет лук-порей. | Signora Bice fällt der Lauch aus der Hand. | A la señora Bice se le caen los puerros.
Bice (surprised): Nobody runs away from a wedding that isn’t REAL! | С ненастоящей свадьбы НЕ СБЕГАЮТ! | Vor einer falschen Hochzeit läuft doch KEINER weg! | ¡De una boda de mentira NO SE ESCAPA NADIE!
Pina (happy): %pname%’s getting MARRIED! | %pname% ЖЕНИТСЯ! | %pname% HEIRATET! | ¡SE CASA %pname%!

scene fountain
(Carrier): The band’s running. The wardrobe’s running. | Бежит оркестр. Бежит шкаф. | Die Blasmusik rennt. Der Schrank rennt. | Corre la banda. Corre el armario.
(Nina): At the fountain, in the middle of the road, Nina turns round. | У фонтана, прямо посреди дороги, Нина оборачивается. | Am Brunnen, mitten auf der Straße, dreht Nina sich um. | Junto a la fuente, en medio de la calle, Nina se da la vuelta.
Nina (angry): STOP! | СТОЙ! | HALT! | ¡PARA!
(Hero, happy): I stop. I’ve practised it here every morning. | Я торможу. Я здесь каждое утро тренировался. | Ich bremse. Das hab ich hier jeden Morgen geübt. | Freno. Aquí lo he ensayado todas las mañanas.
music romantic
Nina: You never shouted “come back”. | Ты ни разу не крикнул «вернись». | Du hast kein einziges Mal „Komm zurück“ gerufen. | No has gritado «vuelve» ni una sola vez.
? Nina: Why not? | Почему? | Warum nicht? | ¿Por qué?
  * You were going the right way. | Ты бежала куда надо. | Du warst auf dem richtigen Weg. | Ibas por buen camino. [Nina +1]
      : She looks at the fountain. Only now does she see where her feet have brought her. | Она смотрит на фонтан. И только теперь замечает, куда её принесли ноги. | Sie schaut auf den Brunnen. Erst jetzt merkt sie, wo ihre Füße sie hingebracht haben. | Mira la fuente. Solo ahora ve adónde la han traído los pies.
  * I was out of breath! | Я запыхался! | Ich hatte keine Luft mehr! | ¡Me faltaba el aire!
      Nina (happy): The other one had plenty of breath. He stayed where he was. | У того, другого, дыхания хватало. Он с места не сдвинулся. | Der andere hatte genug Luft. Der ist stehen geblieben. | Al otro le sobraba aire. Se quedó donde estaba.
  * Bread. | Хлеб. | Brot. | Pan.
      Nina (happy): Exactly. That’s what I meant, too. | Вот именно. Я хотела сказать то же самое. | Genau. Das hab ich auch gemeint. | Exacto. Es lo que yo quería decir.
if Nina >= 5
  Nina (happy): I wasn’t running AWAY. I was running AHEAD. | Я не УБЕГАЛА. Я ЗАБЕГАЛА ВПЕРЁД. | Ich bin nicht WEGgelaufen. Ich bin VORgelaufen. | No me ESCAPABA. Me ADELANTABA.
else
  Nina: I did run away. As far as the first bend. After that I was only running. | Я и правда убегала. До первого поворота. А потом просто бежала. | Ich bin schon weggelaufen. Bis zur ersten Kurve. Danach bin ich nur noch gelaufen. | Sí que me escapaba. Hasta la primera curva. Después ya solo corría.
if lining
  : The wind turns up her hem. Page four. She’s never got as far as page four. There’s only one word on it: “Well?” | Ветер отгибает подол. Четвёртая страница. До неё Нина ещё не доходила. Там одно слово: «Ну?» | Der Wind schlägt ihren Saum um. Seite vier. Bis Seite vier ist sie nie gekommen. Da steht nur ein Wort: „Und?“ | El viento le levanta el bajo. Página cuatro. Nunca había llegado a la cuatro. Solo hay una palabra: «¿Y?».
Nina (happy): YES! | ДА! | JA! | ¡SÍ!
Hero (happy): YES! | ДА! | JA! | ¡SÍ!
if horn
  : Round the corner Principessa strikes up the wedding march. There’s nobody near the horn. | За углом Принцесса заводит свадебный марш. Возле гудка никого нет. | Um die Ecke stimmt Principessa den Hochzeitsmarsch an. An der Hupe ist niemand. | A la vuelta de la esquina, Principessa arranca con la marcha nupcial. No hay nadie cerca de la bocina.
: The priest gets there last. “I haven’t asked yet,” he pants. | Последним прибегает священник. «Я ещё не спросил», — пыхтит он. | Als Letzter kommt der Pfarrer. „Ich hab noch gar nicht gefragt“, keucht er. | El último en llegar es el cura. «Todavía no he preguntado», jadea.
Gino (happy): I’m not crying! It’s the fountain! | Я не плачу! Это фонтан! | Ich weine nicht! Das ist der Brunnen! | ¡No lloro! ¡Es la fuente!
if Gino >= 2
  : He opens his fist. In it lies a ring. It’s made of bread, and it’s still warm. | Он разжимает кулак. Там кольцо. Оно из хлеба и ещё тёплое. | Er macht die Faust auf. Darin liegt ein Ring. Er ist aus Brot und noch warm. | Abre el puño. Dentro hay un anillo. Es de pan, y aún está caliente.
  Nina (happy): It fits! Don’t let the GOAT see it! | Подошло! Только чтоб КОЗА не видела! | Er passt! Bloß nicht der ZIEGE zeigen! | ¡Me queda bien! ¡Que no lo vea la CABRA!
else
  Hero (surprised): The RINGS! We forgot the rings! | КОЛЬЦА! Мы забыли кольца! | Die RINGE! Wir haben die Ringe vergessen! | ¡Los ANILLOS! ¡Se nos han olvidado los anillos!
  (Nina, happy): It turns out that the third sleeve’s got a pocket. In it there are two thimbles. They fit. | Оказывается, в третьем рукаве есть карман. В нём два напёрстка. Подходят. | Es stellt sich heraus, dass der dritte Ärmel eine Tasche hat. Darin sind zwei Fingerhüte. Sie passen. | Resulta que la tercera manga tiene un bolsillo. Dentro hay dos dedales. Nos quedan bien.
music adventure
Rosa (happy): The bouquet! She’s got to throw the bouquet! | Букет! Невеста должна бросить букет! | Der Strauß! Sie muss den Strauß werfen! | ¡El ramo! ¡Tiene que tirar el ramo!
(Goat): The goat’s chewing. There isn’t a bouquet. Nina looks round for something else. She baked it herself, nobody could have eaten it anyway. | Коза жуёт. Букета больше нет. Нина ищет, что бы ещё бросить. Сама пекла, есть это всё равно нельзя. | Die Ziege kaut. Es gibt keinen Strauß mehr. Nina sieht sich nach was anderem um. Sie hat’s selbst gebacken, essen kann man’s sowieso nicht. | La cabra mastica. Ya no hay ramo. Nina busca otra cosa. La ha hecho ella misma; de todos modos, no hay quien se la coma.
Nina (happy): HOLD THE CAKE! | ДЕРЖИТЕ ТОРТ! | HALTET DIE TORTE! | ¡SUJETAD LA TARTA!
place fountain_arms
(nobody): Six hundred arms go up. | Взлетают шестьсот рук. | Sechshundert Arme fliegen hoch. | Se levantan seiscientos brazos.
card goat
(Goat): The goat catches it. | Ловит коза. | Die Ziege fängt sie. | La atrapa la cabra.
end book
