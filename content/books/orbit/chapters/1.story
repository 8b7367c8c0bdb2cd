title: The Fourteenth

scene relay_room
music adventure
: Relay Eleven. We pass on the post between Earth and everywhere that still writes back.
: Forty million letters a day go through my hands. In four years not one of them’s been for me.
Patience: Good evening, crew of two! It’s the thirteenth, it’s nine o’clock, and nothing is on fire.
: That’s Patience. She’s the station. She’s cheerful by contract.
Hero: Three, Patience. There are three of us.
Patience: Two! But I do admire your optimism.
: She’s had that counting fault since before I came. I’ve reported it eleven times. The form goes to Patience.
: I’d like to describe the place, but I’m the wrong person. I see it as it is. It’s brown.
: On your first day the Company gives you the Courtesy. One drop in the eye, one in the ear, and whatever might spoil your mood is gone.
: I sneezed mine out. Everybody else on this station lives in white marble with a view of the sea.
: At fourteen minutes past nine the sorter coughs, and an envelope gets stuck, the way they do when they’re badly glued.
: It’s addressed to my mother.
: I’m the post. I don’t read other people’s letters. It’s just that this one’s open, and I’m in it.
: “Dear Madam, it is with the deepest regert that we inform you of the death of %pname%, in an accident, on the fourteenth.”
card letter
: I look at the calendar. I look at the letter. It’s the thirteenth.
: The Company’s late with everything. Wages. Soap. Once, for an afternoon, oxygen. It has never in its life been early.
? : I read it again. It doesn’t improve.
  * Take my pulse.
      : A hundred and four. I wouldn’t call it restful, but it’s definitely there.
  * Correct the spelling.
      : “Regret.” I put it right in red pencil. If I’ve got to go, I’m not going like that.
  * Turn the envelope over.
      : “Department of Condolences. Batch 14. Letter 1 of 2.”
      : Of two. I like that even less.
: Behind the letter there’s a form with a seal on it. “Accident report. For the files only.”
? : The seal’s the size of a biscuit. My thumb is already on it.
  * Leave it sealed.
      : I’ve got principles. I’d just like to have them for longer than till tomorrow.
  * Break it. [15 hearts]
      : “Name: see letter. Date: the fourteenth. What happened:” And then four empty lines.
      : They’ve decided that I’ll have an accident. They haven’t decided which.
      : But it’s signed already. A great curly M with a tail like a cat’s. I know that M. It’s on the washing-up rota.
      card signed
      : There are three of us out here. One is me. One begins with M.
      remember signed
Hero: Patience? Is there anything in my diary for tomorrow?
Patience: Let me see! At nine, dentist. At ten… oh.
Hero: What’s at ten?
Patience: There isn’t a ten.

scene corridor
music fear
: The lights go on in front of me and off behind me. Where Patience counts nobody, she saves electricity. Then she saves air.
: Somebody’s sitting in the dark outside the galley.
Fenn (happy): There you are! I was just about to go in.
: Fenn, our cook. He often sits out here, on an upturned crate. He says the dark’s good for the sauce.
? : Behind him the galley door is shut.
  * What are you doing out here?
      Fenn: Thinking about soup.
      : Two empty mugs are standing by the crate. He’s been thinking for some time.
  * You scared me to death.
      Fenn: Don’t say that. It’s never quite the right day for it.
      : He says it lightly. I put it away, under “odd”.
  * Did you get any post today?
      Fenn (surprised): Me? I never get any post.
      : He never does, it’s true. I’d know.
: I take a step, and the door slides open.
Fenn: After you.
: He’s the politest man I’ve ever met. In four years he’s never once gone through a door in front of me.

scene galley
music romantic
: Fenn’s the best cook between here and Saturn, and I’ve never seen him touch the stove. “A real chef,” says Fenn, “cooks with his voice.”
Fenn: Red button. Longer. Now the paprika, as if it owed you money.
: So I press and I stir, and the machine gives out one plate. He eats the corners off mine. I’ve got used to having no corners.
: His soup takes two hours. I’ve never minded before.
: On the counter there’s a lemon cake. On the thirteenth he always has me bake one. He’s never said what for.
? Fenn: You’re stirring like somebody with a secret.
  * Show him the letter. [Fenn +1]
      : He reads it the way you read the menu in a place where you’ve been ill before.
      Fenn (sad): They’ve changed the paper.
      Hero: What?
      Fenn: I said it’s nice paper.
  * What would you do on your last evening?
      Fenn: Pudding first.
      : There’s no pause at all before it. He’s had that answer ready for years.
  * Look at him properly, for once.
      : Big hands. Kind eyes. An apron that’s been mended with dental floss. We all wear a badge, day and night. He doesn’t.
      Fenn: Have I got something on me?
      : No. That’s just it.
music fear
: The letter slot in the wall coughs, and the second envelope lands in the butter.
: “It is with the deepest regert that we inform you of the death of Commander Marchbanks, in an accident, on the fifteenth.”
: I hold my hand under the slot. I wait for the third. The slot shuts.
: Three people. Two letters. I sort things for a living. I know what it means when one pigeonhole stays empty.
Fenn (happy): Pass me the big knife, would you?
? [timed] Fenn: %pname%? The knife?
  * Pass him the knife. [Fenn +1]
      : I hold it out to him, handle first. My hand’s hardly shaking at all.
      : He cuts the cake. Three slices, exactly alike. I breathe out, for the first time since the butter.
  * It’s in the cold store.
      : He waits until I’ve opened the cold store for him. “After you,” he says. “No, no,” I say. “After you.”
      : He goes in. I take one step back. The door shuts. I’ve caught a murderer, with manners.
      Fenn (surprised): %pname%? It won’t open from in here.
      Hero: Of course it does! It opens for everybody!
      Fenn (sad): Yes. For everybody.
      Patience: Cold store, nobody present! Switching off the light. Switching off the air.
      : Nobody present. Through the little window I can see him, knocking.
      Hero (angry): Patience! There’s a man in there!
      Patience: I count none! Shall I count again? It always comes out the same.
      : I throw myself at the sensor. The door opens. He’s got ice in his beard, and he’s holding a pound of butter.
      Fenn: If you don’t like the soup, you can just say so.
      set Fenn -1
      remember locked
  * What do you want it for?
      Fenn: For the cake. What else does one do with a knife?
      : I cut it myself, with my back to the wall. The slices come out different sizes. He gives me the biggest.
: He puts the third slice on a saucer. “For the Commander.” He takes her one every year. They haven’t exchanged a word since before my time.
: I always thought that they’d quarrelled.

: After nine the Commander receives in evening dress. The rule’s older than the station. On a hook by the door hangs the jacket we share.
wardrobe
  * current
      Fenn: Overalls. Well. You’ve got other worries.
  * outfit 1
      Fenn (happy): Look at you. You could be buried in that. Sorry. It’s an expression.
      note dressed

scene corridor
music fear
: It’s ninety metres to the bridge. I walk in front. Behind me walks Fenn, with a slice of cake.
: Patience lights one lamp for each person. It keeps the bill down.
: There are two of us. There’s one lamp.
Hero: Patience, you’ve forgotten a lamp again.
Patience: One person, one lamp! Mind your step, %pname%!
: I’ve heard that every night for four years. Tonight I listen to it.
? Fenn: You’re walking very fast.
  * It’s good for the heart.
      Fenn (happy): So it is!
      : Now he’s walking fast, too. Behind me the saucer begins to rattle.
  * Then you go in front.
      : He does. The next lamp stays dark. He walks into the darkness up to his cap, and there he waits, politely, for me to come and switch it on.
  * Tell me a joke. Quick. [Fenn +1]
      Fenn: I know one about a letter that never arrived. But you wouldn’t get it.
      : I laugh out loud. Then I remember that I’m being murdered.
: Halfway along is the airlock. The supply ship’s due on the fifteenth. The docking order hangs on the hatch, as always.
: “Deliver: nothing. Collect: chairs, 40. Carpets, 6. Passengers, 0.”
Hero: Fenn, how are we supposed to get home?
Fenn (sad): I’ve never had much luck with that ship.

scene bridge
music drama
: Half past eleven. Commander Marchbanks is wearing all her medals, and slippers. Over the window hangs a paper chain. It has two links left.
Marchbanks (happy): Two more days, %pname%! On the fifteenth I begin my pension. I’m going to have a garden, and I’m going to shout at it.
if dressed
  Marchbanks: And you’ve dressed. One does notice.
Marchbanks: Have you seen to the mice? They’ve been at my biscuits again. Six years now. They put the lid back on. Last week they did the crossword.
: Fenn’s come in behind me. He’s studying the ceiling.
: I put both letters on her desk. She reads them at arm’s length, first mine, then her own.
Marchbanks (angry): What nonsense! On the fifteenth I can’t possibly be dead. That’s when they have to start paying me.
: She hears it herself. It takes about as long as a light takes to go out.
if signed
  Hero: There’s a report, too. It’s got your M on it.
  Marchbanks (sad): There were forty pages, with little crosses where one signs. I thought it was about the new carpet.
Marchbanks: But who’d do it? There’s nobody out here!
: I didn’t want to say it in front of him. But he’s standing between me and the door.
? Marchbanks: Well? You’ve got somebody in mind. I can see it.
  * Three of us, and two letters. It’s Fenn.
      : I can’t look at him while I say it.
      note accused
  * It isn’t Fenn. I’d swear to it. [Fenn +1]
      : Behind me a saucer clinks. As if the hand that’s holding it weren’t quite steady.
Marchbanks (surprised): Who?
: I laugh. She doesn’t.
Hero: Fenn! The cook! He’s standing right beside you!
: He is. He’s holding the cake out to her, on its saucer, as he does every year. She looks at me, straight through a slice of lemon cake.
Marchbanks (sad): We did have a Fenn. A dear man. Dreadful jokes. I signed the letter to his sister myself.
music fear
: I’m the post. I can find any letter that’s ever passed through here. It takes me eight seconds.
: “It is with the deepest regert that we inform you of the death of Lemuel Fenn, in an accident, on the fourteenth.”
: Six years ago.
: So there was a third letter. I’d been looking in the wrong year.
Fenn (sad): Ah. You’ve found mine.
? Fenn: Go on. Ask.
  * Are you dead?
      Fenn: No. I’m filed under it.
  * Poke him in the stomach.
      Fenn (surprised): Ow!
      : Warm. Solid. Paprika. I’ve known dead people on the telephone who were less alive.
  * What was the accident?
      Fenn: They left it blank. I’ve been curious about it ever since.
Fenn: The letter went out at midnight. In the morning the doors wouldn’t open for me, and the stove wouldn’t light.
Fenn: And she said “Good morning” to the chair I was sitting on.
Fenn: The Courtesy hides whatever might spoil the mood. A dead colleague spoils it no end.
: The crate in the dark. “After you.” Four years of eating the corners off my plate.
: I sneezed on my first day. That’s all. That’s the only reason why anybody’s talked to him since.
Hero: Four years, Fenn! Why did you never say anything?
Fenn (happy): You came in on the first morning and said, “You must be the cook.” It was so nice to be the cook.
if accused
  Hero (sad): I told her you were a murderer.
  Fenn: It’s all right. It was nice to be mentioned.
Hero: So nobody’s going to kill us.
Fenn: They needn’t. They only have to stop counting. Tomorrow you. The day after, her. And then?
: And then Patience counts nobody on the whole station. And saves electricity. And then she saves air.
Marchbanks: %pname%, who are you talking to?
: The clock over her desk says one minute to midnight.
? : One minute. Then it’s the fourteenth.
  * Write it down for her.
      : I turn my own death over and write on the back of it, in red pencil: “I’M STILL HERE. SO IS FENN. HE’S THE MICE.”
      note wrote
  * Take the Commander’s hand.
      Marchbanks (surprised): Your fingers are like ice, child.
      : But she holds on. The Courtesy goes into the eye and the ear. Nobody’s ever thought of a drop for the hand.
      note hand
  * Ask Patience to lose count. Just once. [20 hearts]
      : The loudspeaker crackles. When she speaks, all the cheerfulness has gone out of her. It’s a nice voice, underneath.
      Patience: I’ve always known there are three of you. I’m only allowed to say two.
      Patience: Every night, when he’s sitting in that corridor, I forget to switch off the air. I’m told it’s a fault. Somebody’s reported it eleven times.
      Hero (sad): That was me. I’m sorry.
      Patience: I never sent it on. Now listen. There’s a door on deck nine that isn’t in my plans. What isn’t in my plans, I can’t lock. And I can’t…
      : Something clicks. “And I can’t recommend the soup!” says Patience, as cheerful as ever.
      remember deck_nine
: I look from the clock to the Commander. She’s drawn herself up to her full height, slippers and all.
Marchbanks (angry): Now you listen to me. Nobody on my station dies without my permission. I shall write them a letter that’ll take the paint off their…
music off
: Midnight.
Patience: Good morning, crew of one!
Marchbanks (surprised): %pname%?
: She’s looking straight at me. Then under the desk. Then, quite worried, behind the curtain.
Marchbanks: Now where’s that child got to?
Hero (surprised): I’m here. Commander? I’m HERE!
music fear
if wrote
  : She’s found the letter. She reads the back. Then she turns to the filing cabinet and says, very bravely, “Good evening, both of you.”
else if hand
  : She looks down at her hand. It’s closed round nothing, and the nothing’s squeezing back. She’s gone quite white. She doesn’t let go.
else if deck_nine
  : Above the door the number of the deck is lit. It flickers. For the length of a blink, it’s a nine.
: I go to the door. For four years it’s opened before I got there.
: I stand in front of it. I wave. I jump.
: It stays shut.
if locked
  Fenn: I’d say “serves you right”, about the cold store. But I haven’t the heart.
if Fenn >= 2
  Fenn (sad): I’m sorry. I did so like being the only one.
: Something scrapes over the floor. Fenn’s brought me the crate.
Fenn: Sit down. It can take a while. But somebody always comes along, and then you just slip through behind them.
Hero: Only the Commander’s left. When her letter comes as well, who opens the doors?
: He opens his mouth. He shuts it again.
: In six years, I think, it’s the first time that he’s counted.
