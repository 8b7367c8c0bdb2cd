title: The Last Page | Последняя страница

scene roof
? Pip: Still here? | Ты ещё здесь?
  * Yes. | Да.
  * I went up once. | Однажды я {поднялась|поднялся} сюда. [if went_up] [earns 2 embers]
  * I never went up. | Я сюда не {поднималась|поднимался}. [if not went_up]
if hero is woman
  Pip: Goodbye, madam. | Прощайте, госпожа.
else
  Pip: Goodbye, sir. | Прощайте, господин.
wear Tomas 1
: The end. | Конец.
end book
