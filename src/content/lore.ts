/**
 * Holds the story as plain data: an ordered list of chapters, each with a key, two headings and
 * its paragraphs. Nothing here computes, so the place in the array alone decides when a chapter is
 * told, and a new one has to be put where it belongs and its zone label written by hand. The
 * chapters lean on each other: the coin kept apart in the first is explained in the eighth, and
 * the ledger's smudged last name is read there too. A change to such a detail has to be carried
 * through the later chapters. The mark for the epilogue is either true or absent, and only the
 * last chapter has it.
 */
export interface Chapter {
  /** The key of its translations. */
  id: string;
  /**
   * Each id is this title in small letters with underscores, as "The Gate Closes" gives
   * the_gate_closes, but both are written out and no code derives one from the other. A title can
   * therefore be reworded while the id stays, and the id should stay, since the translations hang
   * on it. Chapter ids are also not the zone ids of the monster table: "Verdant Meadows" is
   * verdant_meadows here and meadow there, and only ruins happens to be the same in both. Using
   * one to look up the other fails for the rest.
   */
  title: string;
  /**
   * Free text and not a number: ten chapters say "Zone 1" to "Zone 10" and the last says "Start of
   * Chapter 2", so code that reads a zone number out of it finds none in the epilogue. The labels
   * are not counted from the position in the array. A chapter put in between two others leaves
   * every later label as it was until each is edited. The names of the bosses in the paragraphs
   * are typed by hand in the same way, so renaming one in the monster table does not reach the
   * story.
   */
  sub: string;
  /** Plain text: what looks like markup shows as it stands. */
  paras: readonly string[];
  /** Closes the story so far. */
  epilogue?: true;
}

/** The story of the world, in the order in which it is told. It is long, so only the page of the lore imports it, and late. */
export const LORE: readonly Chapter[] = [
  {
    id: "verdant_meadows",
    title: "Verdant Meadows",
    sub: "Zone 1",
    paras: [
      "You do not remember the last mile before Vael. You remember a road with grass between the ruts, a cart that was going your way, and then a gate, a well, and a woman who put a copper axe into your hands because the woodpile was low. She asked your name and wrote it down. She did not ask where you had come from. In Vael nobody does.",
      "The work is simple and the Verdant Meadows are kind. You fell a tree, and by the time you have carried the logs home it stands again. You wring a chicken's neck in the morning, and at noon the same hen, with the same torn comb, is back at the same gap in the fence. The farmers call it good soil. On your third day a goblin put a spear through you, and you woke beside the well with wet hair and a headache, and the woman with the book said that supper was at six.",
      "The goblins here do not rob. They collect. They stand where an old road leaves the fields, they hold out a hand, and on their belts they wear a brass buckle with a wheel on it. An old man in Vael wore that buckle once, when the Ashroad Company still had its yard in the town. One coin a head, he told you, and nobody ever asked him for two. Then he remembered that his soup was getting cold.",
      "The Goblin Chieftain keeps his coins in rows on the floor of his tent, thousands of them, and has not spent one. He fought you for the rows as another man would fight for his children. When he lay still, one coin was left that did not belong to any row. He had kept it in his closed fist, and it was warm. You bought a better axe with it. It was a good axe.",
    ],
  },
  {
    id: "darkwood_forest",
    title: "Darkwood Forest",
    sub: "Zone 2",
    paras: [
      "Where the road enters the Darkwood, the trees stand in the ruts. Some have grown up through the carts themselves and lifted them, so that you walk beneath axles and look up at the undersides of the beds. They are long and narrow, these carts. Each has room for one person, lying down. The Dire Wolves that follow you have worn leather at their throats, and when you call them the way a carter calls, they stop, and for a moment they wag their tails.",
      "In the middle of the forest there is a ford that the spring floods make too deep for wheels. The Moss Giant Elder used to stand in it up to his chest and carry the carts across on his shoulders, one by one, without wetting the blankets. Then the carts stopped coming, and somebody told him to sit down and wait. He sat down. That is all he ever did wrong. The moss on his knees is older than the walls of Vael.",
      "He would not let you pass without a cart, and you had no cart. It took you most of a day. Under his hand, dry as the hour it was put there, lay a ledger of the Ashroad Company: names in one column, villages in the next, and in the third a single word, again and again, in a hundred different hands. Delivered. On the last page somebody had filled in only the names.",
    ],
  },
  {
    id: "ancient_dungeon",
    title: "Ancient Dungeon",
    sub: "Zone 3",
    paras: [
      "The road ends at a wall. It is a very good wall. Someone had the finest masons of a kingdom build it straight across the ruts, and behind it a hall, and under the hall the cells, and there they put the carters who had come to ask when they might go on. You can still read what they scratched beside the doors. They did not count days. They counted passengers.",
      "The Restless Ghost of the lower gallery is a girl of about nine with a lamp. She walked in front of the carts, so that the horses would see the holes. She still walks to the wall, holds up the light, looks back to see whether anybody is following, and lowers it. You followed her once, all the way, because it seemed rude not to. She was so pleased that she forgot to harm you.",
      'You had thought the Lich King would speak of power. He sat among tax rolls and half a letter, with a pen in his hand, and he did not look up. The Ashroad Company had come for him on the right day, with a clean blanket, and he had sent out a servant to the gate: "Tell them to wait. I am nearly finished." When they came back the next morning he had the wall begun. Everyone who died in his kingdom after that had to wait as well.',
      "So now you know what the carts were for, and whose ashes gave the road its name. You put down the pen for him, since his fingers had grown around it. By evening he had picked it up again. You heard it scratching as you climbed through the hole that you had made in his wall, and you wondered how often you had died since you came to Vael, and why it had never struck you as odd.",
    ],
  },
  {
    id: "the_shadowlands",
    title: "The Shadowlands",
    sub: "Zone 4",
    paras: [
      "Nothing is wrong with the Shadowlands except that nobody was ever meant to stay there. It was a wide, dull field where the carts drew up in the evening and the horses were changed. When the wall was built, those who had already passed it waited here for the rest of their families. They are waiting still. You can tell the early ones from the late ones. The early ones no longer have faces.",
      "They do not hate you. They take hold of you as people in a crowd take hold of a sleeve, to ask whether there is news, and they have forgotten how strong a hand should be. A man in black armour has been guarding a place in the line for his brother. He has fought off everything that came near it for three hundred years. The brother stands four places behind him, and neither knows the other.",
      "Too many people have stood for too long on one spot, and there the ground has torn. What looked out of the tear was the Voidspawn. It has no mother and no country, only the one thing that all of them gave it: it watches the road for carts. Its red eyes have never closed, since a cart might come just then. You were the first thing that had moved on that road in its whole life, and it ran to meet you.",
      "You cut a way through, because that is what you do. Afterwards, in the quiet, you did something that you have told nobody. You read to them from the ledger. You read names until your voice was gone, and at every tenth or twentieth a shape somewhere in that grey field stood up a little straighter. Nobody came forward for the last name on the page. You had not read it properly yourself. The ink had run there.",
    ],
  },
  {
    id: "molten_peak",
    title: "Molten Peak",
    sub: "Zone 5",
    paras: [
      "Each of the dead paid one coin, and it was never the carters who kept it. The coins went up to Molten Peak and into the fire, and there they were forged into hinges. There is a gate at the end of the road. It is heavy and it is always being worn out, so there was always work. Every pauper and every queen who went through had paid for the same small piece of it. You thought of the Chieftain's rows, thousands of coins that he had never been able to send on, and you thought of your axe.",
      "The Infernal Lord is the smith. He was told that the fire must not go out, and nobody has come to tell him anything else. When the coins stopped he burned the coal, then the timber of his own roof, then the mountain. The Phoenixes that nest above his chimney are the only creatures on the whole road that come back because they want to. They watch the rest of you do it by accident, and you would swear that it amuses them.",
      "He hit you with the hammer of the Company, and you knew the wheel on it, since by then you had seen it on the buckles, on the ledger and over the door of a stable in Vael. On his anvil lay a hinge with a crack in it as long as your arm. He had been trying to mend it with nothing for longer than there have been kings. You took his hammer because it was worth a fortune. You have been ashamed of very few things, and that is one.",
    ],
  },
  {
    id: "frozen_wastes",
    title: "Frozen Wastes",
    sub: "Zone 6",
    paras: [
      "Here the carts went onto runners, and the Frost Giants pulled them. They did it for company. A giant lives a long time and seldom meets anybody, and the dead are good listeners. The last train was caught by the cold that came after the wall, when there was no traffic left to keep the pass open. You can see the giants' backs in the ice, bent forward, all in step. Those who got free have never learned to walk alone, and they pull at whatever they find.",
      "The Frozen Lich came up here on business. He was physician to the king behind the wall, and his orders were to discover what happens to a man who goes only half of the way. He was thorough, and he began with himself. His notes are still legible. The first ninety pages are about the king. On the last one he asks that somebody should please tell his wife which half of him is on its way home.",
      "The Frozen Overlord was quartermaster of that last train. He laid his passengers down in rows, each with a blanket and a coin, with their feet towards the gate, and he stood in front of them against the wind. He is still standing there. Every one of them is as he received them. You have met heroes with songs about them who did less. He asked you for a paper with a wheel on it, and you had nothing to show him but a sword.",
    ],
  },
  {
    id: "the_abyssal_depths",
    title: "The Abyssal Depths",
    sub: "Zone 7",
    paras: [
      "The sea was not always in the way. It came in over the low road in a single night, and the ferryman, who had no boat large enough for what was waiting on the shore, picked up the landing stage with everybody on it and began to walk. That was the Drowned Colossus. The water closed over him on the second day. He went on walking along the bottom with his arms above his head, and he would not put down what he was carrying to save himself. He has it still. There is nobody left on it who could tell him to stop.",
      "Down there you fished for your supper, mined the reef and cut driftwood like any other day's work, and it came to you how little you had ever been afraid. A diver with one breath should be afraid. You thought about the well in Vael, and about waking beside it with wet hair. It is a dry well. You have let down a bucket there yourself, in your first week, and heard it knock on stone.",
    ],
  },
  {
    id: "ruins",
    title: "Ruins",
    sub: "Zone 8",
    paras: [
      "The Drowned Ruins were the head office. There is no grander word for it. There were desks, pigeonholes, a stable for two hundred horses, and a room where those who could not write were asked for their names by people who had been taught to be patient. The clerks still file. They have run out of paper, and they file whatever comes through the door. You were put under M the first time, and it took you an hour to get out.",
      "The Relic Wraith had one task, and that was to guard the books until the owners came for them. Nobody did. It had forgotten what a book was, and what an owner was, and kept only the guarding. When you took the ledger from your pack it stopped in the middle of a blow that would have killed you. It turned to the last page with great care, laid it beside the one on the shelf, and let you compare the two. Nobody had spilled anything on the copy there.",
      "The last name was yours. Your village stood beside it, and the day, and in the column for the fare: paid. You had come up the road in one of those narrow carts with a blanket over you, and Vael was the yard where the wheel broke. All of them in Vael were passengers. The woman with the book is still writing down arrivals. The coin that the Chieftain had kept apart, warm in his fist, was the only one that had come to him since the wall. He had been holding your place for you.",
    ],
  },
  {
    id: "stormcaller",
    title: "Stormcaller",
    sub: "Zone 9",
    paras: [
      "Above the ruins there are stairs, and above the stairs there is weather. The Stormcaller was hired to ring a bell. On a clear evening it could be heard as far as the meadows, and whoever was lost on the road turned towards it. When fewer came she rang louder. When nobody came she took the bell down, because it was plainly too small, and began to use the sky.",
      "She is very old and quite deaf, and she believes that the silence is her fault. You shouted to her that they could not come, that there was a wall, a sea, a mountain that had eaten itself. She saw your mouth move and was overjoyed. A passenger! She rang for you with everything she had. It threw you down four flights, and you woke beside the dry well with wet hair, and started up the stairs again.",
      "The ninth time you did not draw a weapon. You went up through the lightning with your hands open, sat down next to her, and took hold of her wrists until they stopped. The quiet reached the sea, and the waves lay down. It was the only fight on the whole road that you won by ending it, and you were proud of that. You should have asked yourself who else might have been steering by the noise.",
      "From her platform one can see the gate. It is smaller than you would think, and it was open by about the width of a man. In the gap there was something dark that you took for a shadow, until it shifted its weight from one leg to the other.",
    ],
  },
  {
    id: "the_celestial_realm",
    title: "The Celestial Realm",
    sub: "Zone 10",
    paras: [
      "The Celestials gave you soup. You had expected trumpets, and they sat you down in a clean kitchen, hung up your coat and asked about your feet. Nothing dies in the Celestial Realm and nothing is late there. They are courteous, they are never tired, and every one of them closed a window on the way past, because of the draught.",
      "It came from the gate, they explained. It ought to have been shut long ago, when the traffic ended, but a man was standing in it. Because of him the cold came in, and with it a sound like very many people waiting. His name was Vaelthrax. While he was there, they said, nothing below could come to rest. They did not ask you for anything. They only mentioned that you had dealt with so many others on the way.",
      "You knew the name before you had finished your soup. When the last carts went up, the stable hands, the cooks and the children stayed behind in the yard to wait for their captain, and they called the place after him, as one leaves a lamp in the window. The painter had a short board. There was room for four letters and a bit of the fifth.",
      "He had his back against one post and both hands against the gate, and he had stood there for so long that his heels had worn two hollows in the sill. He saw a stranger with the smith's hammer, the Elder's ledger and the blood of everybody he had ever posted on that road. He had to take one hand away to fight you. Even so it was the longest day of your life. You were very good by then. You had had so much practice.",
    ],
  },
  {
    id: "the_gate_closes",
    title: "The Gate Closes",
    sub: "Start of Chapter 2",
    paras: [
      "It did not slam. It swung to without any hurry on hinges that ten thousand years of beggars and queens had paid for, and it shut with the click of a well made cupboard. In the Realm the draught stopped. The Celestials thanked you and gave you back your coat, which they had mended. Behind the gate, or before it, the sound of people waiting had stopped as well, and you stood there and tried to think which side you were on.",
      "Then you understood what he had been doing. A few had still got through. Not many: a child who had slipped past the wall, a giant's passenger who woke and walked, now and then somebody from the grey field who had heard a name read out. They came up the stairs by the sound of the storm, one in a year, one in ten, and found a gap as wide as a man, because a man was holding it. Nothing below had been kept from its rest by Vaelthrax. He was the only rest there was.",
      "You went home down the whole length of the road, and everybody was there. The Stormcaller was feeling about for her bell. The Overlord stood before his rows. The smith was looking for his hammer, and you gave it back to him, and he looked at you for a long time. They had all got up again, as they always do and as you always do. There was no longer anywhere else to go.",
      "The Chieftain was counting. You sat down in his tent and told him what you had bought with the coin that was not in any row. He thought about it. Then he took one from the end of the nearest row, breathed on it, rubbed it on his sleeve and closed his fist around it, and with the other hand he pointed to the door, and to the fields, and to all the work that there was in them.",
      "In Vael it was noon, and the hen with the torn comb stood at the gap in the fence. By the well sat an old man with wet hair whom nobody had seen before. He was turning his hands over and over in his lap, as if he had not had the use of them for a while. The woman with the book had asked him for his name, and she had written down four letters and stopped.",
      "He did not reproach you. He asked whether that was a stable over there, and whether anybody in this place knew how to mend a wheel. You said that you knew about wood and iron, a little about fire, and every step of the road. You fetched your axe. A gate that was built out of small coins can be opened with them, he said, and it would take rather a lot. So you began with the first tree, and it was standing there again, as it always is.",
    ],
    epilogue: true,
  },
];
