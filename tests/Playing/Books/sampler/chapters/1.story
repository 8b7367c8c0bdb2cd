title: One of Everything | Всего понемногу
next: Next: somebody is still here. | Дальше: кое-кто всё ещё здесь.

scene quay
music drama
: The ferry leaves. | Паром уходит.
Tomas (happy): You came, %pname%. | Ты {пришла|пришёл}, %pname%.
set embers +3
checkpoint

Tomas: Which way? | Куда пойдём?
? Tomas: Well? | Ну?
  * To the cellar. | В подвал.
      : It is dark. | Темно.
  * Up, for hearts. | Наверх, за сердца. [10 hearts as way_up] [Tomas +1]
      Tomas (surprised): Up it is! | Наверх так наверх!
      remember went_up
  * Pay with embers. | Заплатить искрами. [3 embers]
  * Ask for trust. | Попросить о доверии. [needs 7 trust]
      set trust -1

if went_up and Tomas >= 1
  scene roof
  place quay
  Pip (angry): I can see you! | Я тебя вижу!
  goto supper
else if trust < 3
  : Nobody trusts you. | Тебе никто не верит.
  back to checkpoint

label supper
scene cellar as Tomas
music off
wardrobe
  * current
  * outfit 1 [3 embers]
  * outfit 2 [25 hearts as festive]
      Tomas (sad): Splendid. | Роскошно.
card sunrise
Hero: Run? | Бежать?
? [timed] Hero: Run? | Бежать?
  * Run! | Бежать!
  * Stay. | Остаться.
      : The roof comes down. | Крыша рушится.
      restart
: You made it. | Получилось.
