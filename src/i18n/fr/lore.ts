/*
 * Contains the French version of the story, told in the second person with "vous" and divided into
 * ten numbered zones followed by a chapter that opens the next part. Every chapter pairs a heading
 * and subtitle with paragraphs listed in reading order. The text is static and reaches the rest of
 * the program through the lore group that the French index spreads into its table. Clues laid
 * early are resolved late, so chapters have to be translated and edited as one text.
 */
import type { Language } from "../../core/text";

/**
 * The identifiers and the number of paragraphs per chapter match the Spanish story, which makes it
 * possible to compare the two paragraph by paragraph. Titles stay in English, including the last
 * one, and only the subtitles are French. Some wording must remain constant: the Chieftain's coins
 * lie in "lignes", and the later mentions of a coin in no "ligne" point back to that, while the
 * Overlord's passengers lie in "rangs". The four letters written at the end refer to the sign that
 * had room for four letters of Vaelthrax, which spell Vael. Double-quoted strings let the many
 * apostrophes stand unescaped.
 */
export default {
  lore: {
    verdant_meadows: {
      title: "Verdant Meadows",
      sub: "Zone 1",
      paras: [
        "De la dernière lieue avant Vael, vous ne gardez aucun souvenir. Vous vous rappelez une route où l'herbe poussait entre les ornières, une charrette qui allait de votre côté, puis une porte, un puits, et une femme qui vous a mis une hache de cuivre entre les mains parce que le tas de bois baissait. Elle a demandé votre nom et l'a noté. Elle n'a pas demandé d'où vous veniez. À Vael, personne ne le demande.",
        "Le travail est simple et les Verdant Meadows sont clémentes. Vous abattez un arbre et, le temps de rapporter les bûches, il est de nouveau debout. Le matin, vous tordez le cou à une poule, et à midi la même poule, avec la même crête déchirée, est revenue au même trou de la clôture. Les fermiers disent que la terre est bonne. Le troisième jour, un gobelin vous a passé sa lance au travers du corps, et vous vous êtes réveillé près du puits, les cheveux mouillés, avec un mal de tête, et la femme au registre vous a dit qu'on soupait à six heures.",
        "Les gobelins d'ici ne volent pas. Ils perçoivent. Ils se postent là où une vieille route quitte les champs, ils tendent la main, et à leur ceinture brille une boucle de laiton ornée d'une roue. Un vieil homme de Vael portait cette boucle, du temps où l'Ashroad Company avait encore sa cour en ville. Une pièce par tête, vous a-t-il dit, et jamais personne ne lui en avait réclamé deux. Puis il s'est souvenu que sa soupe refroidissait.",
        "Le Goblin Chieftain range ses pièces en lignes sur le sol de sa tente, des milliers de pièces, et il n'en a pas dépensé une seule. Il s'est battu contre vous pour ses lignes comme un autre se battrait pour ses enfants. Quand il n'a plus bougé, il restait une pièce qui n'appartenait à aucune ligne. Il l'avait gardée dans son poing fermé, et elle était chaude. Vous en avez acheté une meilleure hache. C'était une bonne hache.",
      ],
    },
    darkwood_forest: {
      title: "Darkwood Forest",
      sub: "Zone 2",
      paras: [
        "Là où la route entre dans Darkwood, les arbres se dressent dans les ornières. Certains ont poussé à travers les charrettes elles-mêmes et les ont soulevées, si bien que vous marchez sous les essieux et regardez les planchers par en dessous. Elles sont longues et étroites, ces charrettes. Chacune a la place d'une personne, allongée. Les Dire Wolves qui vous suivent ont au cou du cuir usé, et quand vous les appelez à la manière d'un charretier, ils s'arrêtent et, un instant, ils remuent la queue.",
        "Au milieu de la forêt, il y a un gué que les crues du printemps rendent trop profond pour les roues. Le Moss Giant Elder s'y tenait jadis, de l'eau jusqu'à la poitrine, et faisait passer les charrettes sur ses épaules, une par une, sans mouiller les couvertures. Puis les charrettes ont cessé de venir, et quelqu'un lui a dit de s'asseoir et d'attendre. Il s'est assis. C'est tout le mal qu'il ait jamais fait. La mousse de ses genoux est plus vieille que les murs de Vael.",
        "Il ne voulait pas vous laisser passer sans charrette, et vous n'aviez pas de charrette. L'affaire vous a pris presque toute la journée. Sous sa main, aussi sec qu'à l'heure où on l'y avait posé, reposait un registre de l'Ashroad Company : des noms dans une colonne, des villages dans la suivante, et dans la troisième un seul mot, encore et encore, de cent mains différentes. Livré. Sur la dernière page, quelqu'un n'avait rempli que les noms.",
      ],
    },
    ancient_dungeon: {
      title: "Ancient Dungeon",
      sub: "Zone 3",
      paras: [
        "La route s'arrête à un mur. C'est un très bon mur. Quelqu'un l'a fait bâtir par les meilleurs maçons d'un royaume, droit en travers des ornières, et derrière le mur une salle, et sous la salle les cachots, et c'est là qu'on a mis les charretiers venus demander quand ils pourraient repartir. On lit encore ce qu'ils ont gravé près des portes. Ils ne comptaient pas les jours. Ils comptaient les passagers.",
        "Le Restless Ghost de la galerie basse est une fillette d'environ neuf ans, avec une lampe. Elle marchait devant les charrettes pour que les chevaux voient les trous. Elle marche encore jusqu'au mur, lève la lumière, se retourne pour voir si quelqu'un la suit, et l'abaisse. Vous l'avez suivie une fois, jusqu'au bout, parce qu'il aurait été impoli de ne pas le faire. Elle en a été si contente qu'elle a oublié de vous faire du mal.",
        "Vous pensiez que le Lich King parlerait de pouvoir. Il était assis entre des rôles d'impôts et une moitié de lettre, une plume à la main, et il n'a pas levé les yeux. L'Ashroad Company était venue le chercher au jour dit, avec une couverture propre, et il avait envoyé un domestique à la porte : « Dites-leur d'attendre. J'ai presque fini. » Quand ils sont revenus le lendemain matin, le mur était commencé. Tous ceux qui sont morts ensuite dans son royaume ont dû attendre, eux aussi.",
        "Vous savez donc maintenant à quoi servaient les charrettes, et quelles cendres ont donné son nom à la route. Vous avez posé la plume pour lui, car ses doigts avaient poussé autour. Le soir venu, il l'avait reprise. Vous l'avez entendue gratter en passant par le trou que vous aviez fait dans son mur, et vous vous êtes demandé combien de fois vous étiez mort depuis votre arrivée à Vael, et pourquoi cela ne vous avait jamais paru bizarre.",
      ],
    },
    the_shadowlands: {
      title: "The Shadowlands",
      sub: "Zone 4",
      paras: [
        "On ne peut rien reprocher aux Shadowlands, sinon que personne n'était censé y rester. C'était un grand champ morne où les charrettes s'arrêtaient le soir et où l'on changeait les chevaux. Quand le mur a été bâti, ceux qui l'avaient déjà passé ont attendu ici le reste de leur famille. Ils attendent toujours. On distingue les premiers des derniers. Les premiers n'ont plus de visage.",
        "Ils ne vous haïssent pas. Ils vous agrippent comme on agrippe une manche dans la foule, pour demander s'il y a des nouvelles, et ils ont oublié quelle force doit avoir une main. Un homme en armure noire garde une place dans la file pour son frère. Voilà trois cents ans qu'il repousse tout ce qui s'en approche. Le frère se tient quatre places derrière lui, et aucun des deux ne reconnaît l'autre.",
        "Trop de gens sont restés trop longtemps debout au même endroit, et là, le sol s'est déchiré. Ce qui a regardé par la déchirure, c'était le Voidspawn. Il n'a ni mère ni pays, rien que la seule chose qu'ils lui ont tous donnée : il guette les charrettes sur la route. Ses yeux rouges ne se sont jamais fermés, car une charrette pourrait passer juste à ce moment. Vous étiez la première chose qui bougeait sur cette route de toute sa vie, et il a couru à votre rencontre.",
        "Vous vous êtes taillé un passage, puisque c'est ce que vous faites. Après, dans le silence, vous avez fait une chose que vous n'avez racontée à personne. Vous leur avez lu le registre. Vous avez lu des noms jusqu'à ne plus avoir de voix, et tous les dix ou vingt noms, quelque part dans ce champ gris, une silhouette se redressait un peu. Pour le dernier nom de la page, personne ne s'est avancé. Vous-même ne l'aviez pas bien lu. L'encre avait coulé à cet endroit.",
      ],
    },
    molten_peak: {
      title: "Molten Peak",
      sub: "Zone 5",
      paras: [
        "Chaque mort payait une pièce, et jamais les charretiers ne l'ont gardée. Les pièces montaient à Molten Peak, passaient au feu, et l'on en forgeait des gonds. Au bout de la route, il y a une porte. Elle est lourde et elle s'use sans cesse, si bien que l'ouvrage n'a jamais manqué. Chaque mendiant et chaque reine qui la franchissaient en avaient payé le même petit morceau. Vous avez pensé aux lignes du Chieftain, ces milliers de pièces qu'il n'avait jamais pu faire suivre, et vous avez pensé à votre hache.",
        "L'Infernal Lord, c'est le forgeron. On lui a dit que le feu ne devait pas s'éteindre, et personne n'est venu lui dire autre chose. Quand les pièces ont cessé d'arriver, il a brûlé le charbon, puis la charpente de son propre toit, puis la montagne. Les Phoenixes qui nichent au-dessus de sa cheminée sont les seules créatures de toute la route à revenir parce qu'elles en ont envie. Elles vous regardent, vous autres, le faire par accident, et vous jureriez que cela les amuse.",
        "Il vous a frappé avec le marteau de la Compagnie, et vous avez reconnu la roue gravée dessus, car vous l'aviez déjà vue sur les boucles, sur le registre et au-dessus d'une porte d'écurie, à Vael. Sur son enclume gisait un gond avec une fêlure longue comme votre bras. Il essayait de le réparer avec rien depuis bien avant qu'il y ait des rois. Vous avez pris son marteau parce qu'il valait une fortune. Il y a très peu de choses dont vous ayez eu honte, et celle-là en est une.",
      ],
    },
    frozen_wastes: {
      title: "Frozen Wastes",
      sub: "Zone 6",
      paras: [
        "Ici, on montait les charrettes sur des patins, et les Frost Giants les tiraient. Ils le faisaient pour la compagnie. Un géant vit longtemps et ne rencontre pas grand monde, et les morts savent écouter. Le dernier convoi a été surpris par le froid qui est venu après le mur, quand plus aucun passage ne gardait le col ouvert. On voit le dos des géants dans la glace, penchés en avant, tous au même pas. Ceux qui se sont dégagés n'ont jamais appris à marcher seuls, et ils tirent sur tout ce qu'ils trouvent.",
        "Le Frozen Lich est monté ici pour son travail. Il était le médecin du roi derrière le mur, et il avait ordre de découvrir ce qu'il advient d'un homme qui ne fait que la moitié du chemin. C'était un esprit rigoureux, et il a commencé par lui-même. Ses notes sont encore lisibles. Les quatre-vingt-dix premières pages parlent du roi. Sur la dernière, il prie qu'on veuille bien dire à sa femme quelle moitié de lui est en route pour la maison.",
        "Le Frozen Overlord était l'intendant de ce dernier convoi. Il a couché ses passagers en rangs, chacun avec une couverture et une pièce, les pieds vers la porte, et il s'est mis devant eux, face au vent. Il y est toujours. Tous sont dans l'état où il les a reçus. Vous avez rencontré des héros qu'on chante et qui en ont fait moins. Il vous a demandé un papier avec une roue dessus, et vous n'aviez à lui montrer qu'une épée.",
      ],
    },
    the_abyssal_depths: {
      title: "The Abyssal Depths",
      sub: "Zone 7",
      paras: [
        "La mer n'a pas toujours barré le chemin. Elle a recouvert la route basse en une seule nuit, et le passeur, qui n'avait pas de barque assez grande pour tout ce qui attendait sur la rive, a soulevé l'embarcadère avec tout le monde dessus et s'est mis à marcher. C'était le Drowned Colossus. L'eau s'est refermée sur lui le deuxième jour. Il a continué sur le fond, les bras au-dessus de la tête, et il n'a pas voulu poser ce qu'il portait pour se sauver. Il le porte encore. Il n'y a plus personne dessus pour lui dire de s'arrêter.",
        "En bas, vous avez pêché votre souper, miné le récif et coupé du bois flotté comme n'importe quel autre jour de travail, et vous vous êtes aperçu que vous n'aviez presque jamais eu peur. Un plongeur qui n'a qu'un souffle devrait avoir peur. Vous avez pensé au puits de Vael, et à vos réveils à côté de lui, les cheveux mouillés. C'est un puits à sec. Vous y avez vous-même descendu un seau, la première semaine, et vous l'avez entendu cogner sur la pierre.",
      ],
    },
    ruins: {
      title: "Ruins",
      sub: "Zone 8",
      paras: [
        "Les Drowned Ruins, c'était le siège social. Il n'y a pas de mot plus noble. Il y avait des bureaux, des casiers, une écurie pour deux cents chevaux, et une pièce où des gens à qui l'on avait appris la patience demandaient leur nom à ceux qui ne savaient pas écrire. Les commis classent toujours. Ils n'ont plus de papier, alors ils classent tout ce qui passe la porte. La première fois, on vous a rangé à la lettre M, et il vous a fallu une heure pour en sortir.",
        "Le Relic Wraith n'avait qu'une tâche : garder les livres jusqu'à ce que leurs propriétaires viennent les chercher. Personne n'est venu. Il avait oublié ce qu'était un livre, puis ce qu'était un propriétaire, et n'en avait retenu que la garde. Quand vous avez sorti le registre de votre sac, il s'est arrêté au milieu d'un coup qui vous aurait tué. Il l'a ouvert à la dernière page avec d'infinies précautions, l'a posé à côté de celui de l'étagère et vous a laissé comparer les deux. Sur cet exemplaire-là, personne n'avait rien renversé.",
        "Le dernier nom était le vôtre. À côté figuraient votre village, le jour, et dans la colonne du prix du passage : payé. Vous aviez monté la route dans une de ces charrettes étroites, une couverture sur vous, et Vael était la cour où la roue s'était brisée. Tous, à Vael, étaient des passagers. La femme au registre note encore les arrivées. La pièce que le Chieftain avait mise à part, chaude dans son poing, était la seule qui lui fût parvenue depuis le mur. Il gardait votre place.",
      ],
    },
    stormcaller: {
      title: "Stormcaller",
      sub: "Zone 9",
      paras: [
        "Au-dessus des ruines, il y a des marches, et au-dessus des marches, il y a du gros temps. La Stormcaller avait été engagée pour sonner une cloche. Par les soirs clairs, on l'entendait jusque dans les prairies, et quiconque s'était perdu sur la route se tournait vers elle. Quand il en est venu moins, elle a sonné plus fort. Quand il n'est plus venu personne, elle a décroché la cloche, manifestement trop petite, et elle s'est servie du ciel.",
        "Elle est très vieille et tout à fait sourde, et elle croit que le silence est de sa faute. Vous lui avez crié qu'ils ne pouvaient pas venir, qu'il y avait un mur, une mer, une montagne qui s'était dévorée elle-même. Elle a vu bouger votre bouche et elle a été folle de joie. Un passager ! Elle a sonné pour vous de toutes ses forces. Cela vous a jeté quatre étages plus bas, vous vous êtes réveillé près du puits à sec, les cheveux mouillés, et vous avez repris l'escalier.",
        "La neuvième fois, vous n'avez pas tiré d'arme. Vous êtes monté à travers les éclairs, les mains ouvertes, vous vous êtes assis à côté d'elle et vous lui avez tenu les poignets jusqu'à ce qu'ils s'apaisent. Le silence a gagné la mer, et les vagues se sont couchées. De toute la route, c'est le seul combat que vous ayez gagné en y mettant fin, et vous en étiez fier. Vous auriez dû vous demander qui d'autre se guidait peut-être sur ce vacarme.",
        "De sa plate-forme, on voit la porte. Elle est plus petite qu'on ne croirait, et elle était entrouverte, à peu près de la largeur d'un homme. Dans l'ouverture, il y avait quelque chose de sombre que vous avez pris pour une ombre, jusqu'à ce que cela change de jambe d'appui.",
      ],
    },
    the_celestial_realm: {
      title: "The Celestial Realm",
      sub: "Zone 10",
      paras: [
        "Les Celestials vous ont servi de la soupe. Vous vous attendiez à des trompettes, et ils vous ont fait asseoir dans une cuisine propre, ont accroché votre manteau et demandé des nouvelles de vos pieds. Rien ne meurt dans le Celestial Realm, et rien n'y est jamais en retard. Ils sont courtois, ils ne sont jamais las, et chacun d'eux, en passant, a fermé une fenêtre, à cause du courant d'air.",
        "Il venait de la porte, vous ont-ils expliqué. On aurait dû la fermer depuis longtemps, quand le passage avait cessé, mais un homme se tenait dans l'ouverture. À cause de lui, le froid entrait, et avec le froid un bruit, comme celui d'une foule immense qui attend. Il s'appelait Vaelthrax. Tant qu'il serait là, disaient-ils, rien de ce qui est en bas ne pourrait trouver le repos. Ils ne vous ont rien demandé. Ils ont seulement fait remarquer que vous en aviez déjà réglé tant d'autres en chemin.",
        "Vous avez su d'où vous connaissiez ce nom avant d'avoir fini votre soupe. Quand les dernières charrettes sont montées, les palefreniers, les cuisinières et les enfants sont restés dans la cour à attendre leur capitaine, et ils ont donné son nom à l'endroit, comme on laisse une lampe à la fenêtre. Le peintre n'avait qu'une planche courte. Il y avait la place de quatre lettres et d'un bout de la cinquième.",
        "Il avait le dos contre un montant et les deux mains contre la porte, et il était là depuis si longtemps que ses talons avaient creusé deux cuvettes dans le seuil. Il a vu un inconnu avec le marteau du forgeron, le registre de l'Elder et le sang de tous ceux qu'il avait postés sur cette route. Il a dû lâcher la porte d'une main pour se battre. Cela n'en a pas moins été le plus long jour de votre vie. Vous étiez devenu très bon. Vous aviez eu tellement d'entraînement.",
      ],
    },
    the_gate_closes: {
      title: "The Gate Closes",
      sub: "Début du chapitre 2",
      paras: [
        "Elle n'a pas claqué. Elle a tourné sans aucune hâte sur des gonds que dix mille ans de mendiants et de reines avaient payés, et elle s'est fermée avec le déclic d'un placard bien fait. Dans le Realm, le courant d'air est tombé. Les Celestials vous ont remercié et vous ont rendu votre manteau, qu'ils avaient raccommodé. Derrière la porte, ou devant, le bruit des gens qui attendent s'était tu lui aussi, et vous êtes resté là, à essayer de savoir de quel côté vous étiez.",
        "Alors vous avez compris ce qu'il faisait là. Quelques-uns passaient encore. Pas beaucoup : un enfant qui s'était glissé au-delà du mur, le passager d'un géant qui s'était réveillé et mis à marcher, de temps à autre quelqu'un du champ gris qui avait entendu lire un nom. Ils montaient l'escalier en se guidant au bruit de l'orage, un par an, un tous les dix ans, et trouvaient une ouverture de la largeur d'un homme, parce qu'un homme la tenait ouverte. Vaelthrax n'avait privé de repos rien de ce qui est en bas. Il était le seul repos qu'il y eût.",
        "Vous êtes rentré en redescendant toute la route, et tout le monde était là. La Stormcaller cherchait sa cloche à tâtons. L'Overlord se tenait devant ses rangs. Le forgeron cherchait son marteau, et vous le lui avez rendu, et il vous a regardé longtemps. Ils s'étaient tous relevés, comme ils le font toujours et comme vous le faites toujours. Il n'y avait plus nulle part ailleurs où aller.",
        "Le Chieftain comptait. Vous vous êtes assis dans sa tente et vous lui avez dit ce que vous aviez acheté avec la pièce qui n'était dans aucune ligne. Il a réfléchi. Puis il en a pris une au bout de la ligne la plus proche, a soufflé dessus, l'a frottée sur sa manche et a refermé le poing dessus, et de l'autre main il a montré l'entrée de la tente, et les champs, et tout le travail qu'il y avait là.",
        "À Vael, il était midi, et la poule à la crête déchirée se tenait au trou de la clôture. Près du puits était assis un vieil homme aux cheveux mouillés que personne n'avait jamais vu. Il tournait et retournait ses mains sur ses genoux, comme s'il en avait été privé un bon moment. La femme au registre lui avait demandé son nom, et elle avait écrit quatre lettres, puis s'était arrêtée.",
        "Il ne vous a fait aucun reproche. Il a demandé si c'était bien une écurie, là-bas, et si quelqu'un dans cet endroit savait réparer une roue. Vous avez dit que vous vous y connaissiez en bois et en fer, un peu en feu, et que la route, vous en saviez chaque pas. Vous êtes allé chercher votre hache. Une porte bâtie de petites pièces peut se rouvrir avec de petites pièces, a-t-il dit, et il en faudrait pas mal. Alors vous avez commencé par le premier arbre, et il était de nouveau debout, comme toujours.",
      ],
    },
  },
} satisfies Partial<Language>;
