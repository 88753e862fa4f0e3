/*
 * Holds the German story text as one continuous tale, told to the player as "du" and split into
 * ten zone chapters and a closing one that opens chapter 2. Each entry is keyed by an id and pairs
 * a title and a subtitle with an ordered array of paragraphs. The chapters lean on each other:
 * objects and phrases planted early are explained or returned later, so a wording change in one
 * place often has to be carried into others. Titles and most proper names stay in English inside
 * the German prose, which keeps them recognisable from chapter to chapter.
 */
import type { Language } from "../../core/text";

/**
 * Keep these threads in step when editing. The warm coin from zone 1 is explained in zone 8; the
 * ledger found in zone 2 has a smudged last name in zone 4 that zone 8 reveals; the hammer taken
 * in zone 5 is given back at the end. Waking with wet hair beside the well matters because zone 7
 * says the well is dry. "Vael" must stay the first four letters of "Vaelthrax", since the
 * signboard and the woman's book both rely on it. Paragraph counts run from two to six, so display
 * code can't assume a fixed number.
 */
export default {
  lore: {
    verdant_meadows: {
      title: "Verdant Meadows",
      sub: "Zone 1",
      paras: [
        "An die letzte Meile vor Vael erinnerst du dich nicht. Du erinnerst dich an eine Straße, auf der zwischen den Radspuren Gras wuchs, an einen Karren, der in deine Richtung fuhr, und dann an ein Tor, einen Brunnen und eine Frau, die dir eine Kupferaxt in die Hand drückte, weil das Brennholz zur Neige ging. Sie fragte nach deinem Namen und schrieb ihn auf. Woher du kamst, fragte sie nicht. Das fragt in Vael niemand.",
        "Die Arbeit ist einfach, und die Verdant Meadows meinen es gut mit dir. Du fällst einen Baum, und bis du das Holz nach Hause getragen hast, steht er wieder da. Morgens drehst du einem Huhn den Hals um, und mittags steht dieselbe Henne mit demselben zerrissenen Kamm wieder an derselben Lücke im Zaun. Guter Boden, sagen die Bauern. An deinem dritten Tag hat dir ein Goblin einen Speer durch den Leib gerammt, und du bist neben dem Brunnen aufgewacht, mit nassem Haar und Kopfschmerzen, und die Frau mit dem Buch sagte, Abendessen gebe es um sechs.",
        "Die Goblins hier rauben nicht. Sie kassieren. Sie stehen da, wo eine alte Straße die Felder verlässt, halten die Hand auf und tragen am Gürtel eine Messingschnalle mit einem Rad darauf. So eine Schnalle trug früher auch ein alter Mann in Vael, als die Ashroad Company noch ihren Hof in der Stadt hatte. Eine Münze pro Kopf, hat er dir erzählt, und nie hat jemand zwei von ihm verlangt. Dann fiel ihm ein, dass seine Suppe kalt wurde.",
        "Der Goblin Chieftain legt seine Münzen auf dem Boden seines Zelts in Reihen aus, Tausende, und nicht eine hat er ausgegeben. Er kämpfte um diese Reihen wie ein anderer um seine Kinder. Als er still dalag, war eine Münze übrig, die in keine Reihe gehörte. Er hatte sie in der geschlossenen Faust gehalten, und sie war warm. Du hast dir davon eine bessere Axt gekauft. Es war eine gute Axt.",
      ],
    },
    darkwood_forest: {
      title: "Darkwood Forest",
      sub: "Zone 2",
      paras: [
        "Wo die Straße in den Darkwood führt, stehen die Bäume in den Radspuren. Manche sind mitten durch die Karren gewachsen und haben sie mit in die Höhe genommen, sodass du unter Achsen hindurchgehst und die Wagenböden von unten siehst. Lang und schmal sind diese Karren. In jedem ist Platz für einen Menschen, liegend. Die Dire Wolves, die dir folgen, tragen abgewetztes Leder am Hals, und wenn du sie rufst, wie ein Fuhrmann ruft, bleiben sie stehen und wedeln einen Augenblick lang mit dem Schwanz.",
        "Mitten im Wald liegt eine Furt, die im Frühjahr zu tief für Räder wird. Früher stand der Moss Giant Elder darin, bis zur Brust im Wasser, und trug die Karren auf den Schultern hinüber, einen nach dem anderen, und keine Decke wurde nass. Dann kamen keine Karren mehr, und jemand sagte ihm, er solle sich hinsetzen und warten. Er setzte sich hin. Mehr hat er sich nie zuschulden kommen lassen. Das Moos auf seinen Knien ist älter als die Mauern von Vael.",
        "Ohne Karren wollte er dich nicht vorbeilassen, und du hattest keinen Karren. Es hat dich fast den ganzen Tag gekostet. Unter seiner Hand, trocken wie in der Stunde, in der man es dort hingelegt hatte, lag ein Frachtbuch der Ashroad Company: in der ersten Spalte Namen, in der zweiten Dörfer und in der dritten ein einziges Wort, wieder und wieder, in hundert verschiedenen Handschriften. Zugestellt. Auf der letzten Seite hatte jemand nur noch die Namen eingetragen.",
      ],
    },
    ancient_dungeon: {
      title: "Ancient Dungeon",
      sub: "Zone 3",
      paras: [
        "Die Straße endet an einer Mauer. Es ist eine sehr gute Mauer. Jemand ließ sie von den besten Maurern eines Königreichs quer über die Radspuren bauen, dahinter einen Saal und unter dem Saal die Zellen, und da hinein kamen die Fuhrleute, die fragen wollten, wann es weitergeht. Was sie neben die Türen geritzt haben, kann man noch lesen. Tage haben sie nicht gezählt. Sie haben Fahrgäste gezählt.",
        "Der Restless Ghost in der unteren Galerie ist ein Mädchen von vielleicht neun Jahren mit einer Lampe. Sie ging vor den Karren her, damit die Pferde die Löcher sahen. Sie geht noch immer bis zur Mauer, hebt das Licht, schaut zurück, ob jemand nachkommt, und lässt es wieder sinken. Einmal bist du mitgegangen, den ganzen Weg, weil es dir unhöflich vorkam, es nicht zu tun. Sie freute sich so sehr, dass sie vergaß, dir etwas anzutun.",
        "Du hattest gedacht, der Lich King würde von Macht sprechen. Er saß zwischen Steuerlisten und einem halben Brief, die Feder in der Hand, und blickte nicht auf. Die Ashroad Company war am richtigen Tag zu ihm gekommen, mit einer sauberen Decke, und er hatte einen Diener ans Tor geschickt: „Sag ihnen, sie sollen warten. Ich bin gleich fertig.“ Als sie am nächsten Morgen wiederkamen, ließ er schon an der Mauer bauen. Wer danach in seinem Königreich starb, musste eben auch warten.",
        "Jetzt weißt du also, wozu die Karren da waren und wessen Asche der Straße ihren Namen gab. Du hast die Feder für ihn weggelegt, denn seine Finger waren um sie herumgewachsen. Bis zum Abend hatte er sie wieder aufgehoben. Du hast sie kratzen hören, als du durch das Loch gestiegen bist, das du in seine Mauer geschlagen hattest, und dich gefragt, wie oft du eigentlich gestorben bist, seit du in Vael bist, und warum dir das nie seltsam vorkam.",
      ],
    },
    the_shadowlands: {
      title: "The Shadowlands",
      sub: "Zone 4",
      paras: [
        "An den Shadowlands ist nichts verkehrt, nur sollte dort nie jemand bleiben. Es war ein weites, langweiliges Feld, auf dem abends die Karren hielten und die Pferde gewechselt wurden. Als die Mauer stand, warteten hier alle, die schon an ihr vorbei waren, auf den Rest ihrer Familien. Sie warten noch. Man kann die Frühen von den Späten unterscheiden. Die Frühen haben keine Gesichter mehr.",
        "Sie hassen dich nicht. Sie fassen dich an, wie man im Gedränge jemanden am Ärmel fasst, um zu fragen, ob es etwas Neues gibt, und haben vergessen, wie fest eine Hand sein darf. Ein Mann in schwarzer Rüstung hält seinem Bruder einen Platz in der Schlange frei. Seit dreihundert Jahren schlägt er alles zurück, was ihm zu nahe kommt. Der Bruder steht vier Plätze hinter ihm, und keiner erkennt den anderen.",
        "Zu viele Menschen haben zu lange auf einem Fleck gestanden, und da ist der Boden gerissen. Was aus dem Riss heraussah, war die Voidspawn. Sie hat keine Mutter und keine Heimat, nur das eine, was ihr alle dort mitgegeben haben: Sie hält auf der Straße Ausschau nach Karren. Ihre roten Augen haben sich nie geschlossen, es könnte ja gerade dann einer kommen. Du warst das Erste, was sich in ihrem ganzen Leben auf dieser Straße bewegt hat, und sie kam dir entgegengerannt.",
        "Du hast dir einen Weg freigeschlagen, denn so machst du das eben. Danach, als es still war, hast du etwas getan, wovon du niemandem erzählt hast. Du hast ihnen aus dem Frachtbuch vorgelesen. Namen um Namen, bis deine Stimme weg war, und bei jedem zehnten oder zwanzigsten richtete sich irgendwo auf dem grauen Feld eine Gestalt ein wenig auf. Beim letzten Namen auf der Seite meldete sich niemand. Du hattest ihn selbst nicht richtig gelesen. Die Tinte war dort verlaufen.",
      ],
    },
    molten_peak: {
      title: "Molten Peak",
      sub: "Zone 5",
      paras: [
        "Jeder der Toten hat eine Münze bezahlt, und die Fuhrleute haben davon nie etwas behalten. Die Münzen gingen hinauf zum Molten Peak und ins Feuer, und dort wurden Scharniere daraus geschmiedet. Am Ende der Straße steht nämlich ein Tor. Es ist schwer und nutzt sich ständig ab, an Arbeit fehlte es also nie. Jeder Bettler und jede Königin, die hindurchgingen, hatten für dasselbe kleine Stück davon bezahlt. Du hast an die Reihen des Chieftain gedacht, an Tausende von Münzen, die er nie hatte weiterschicken können, und du hast an deine Axt gedacht.",
        "Der Infernal Lord ist der Schmied. Man hat ihm gesagt, das Feuer dürfe nicht ausgehen, und seither ist niemand gekommen, um ihm etwas anderes zu sagen. Als keine Münzen mehr eintrafen, verheizte er die Kohle, dann die Balken seines eigenen Dachs, dann den Berg. Die Phoenixes, die über seinem Schornstein nisten, sind die einzigen Geschöpfe auf der ganzen Straße, die wiederkommen, weil sie wollen. Euch anderen sehen sie dabei zu, wie es euch aus Versehen passiert, und du könntest schwören, dass es sie amüsiert.",
        "Er schlug dich mit dem Hammer der Company, und du kanntest das Rad darauf, denn inzwischen hattest du es auf den Schnallen gesehen, auf dem Frachtbuch und über einer Stalltür in Vael. Auf seinem Amboss lag ein Scharnier mit einem Riss, so lang wie dein Arm. Seit es Könige gibt, und schon davor, versuchte er, es mit nichts zu flicken. Du hast seinen Hammer mitgenommen, weil er ein Vermögen wert war. Es gibt sehr wenig, wofür du dich je geschämt hast, aber das gehört dazu.",
      ],
    },
    frozen_wastes: {
      title: "Frozen Wastes",
      sub: "Zone 6",
      paras: [
        "Hier kamen die Karren auf Kufen, und die Frost Giants zogen sie. Sie taten es der Gesellschaft wegen. Ein Riese lebt lange und trifft selten jemanden, und die Toten sind gute Zuhörer. Den letzten Treck überraschte die Kälte, die nach der Mauer kam, als niemand mehr unterwegs war und der Pass zufror. Im Eis sieht man noch die Rücken der Riesen, nach vorn gebeugt, alle im Gleichschritt. Die sich befreien konnten, haben nie gelernt, allein zu gehen, und ziehen an allem, was sie finden.",
        "Der Frozen Lich kam beruflich herauf. Er war Leibarzt des Königs hinter der Mauer und sollte herausfinden, was mit einem Menschen geschieht, der nur den halben Weg geht. Er war gründlich, und er fing bei sich selbst an. Seine Aufzeichnungen sind noch lesbar. Die ersten neunzig Seiten handeln vom König. Auf der letzten bittet er darum, dass doch bitte jemand seiner Frau ausrichtet, welche Hälfte von ihm auf dem Heimweg ist.",
        "Der Frozen Overlord war der Quartiermeister dieses letzten Trecks. Er legte seine Fahrgäste in Reihen nieder, jeden mit einer Decke und einer Münze und mit den Füßen zum Tor, und stellte sich vor sie in den Wind. Da steht er noch. Sie sind alle in dem Zustand, in dem er sie übernommen hat. Du bist Helden begegnet, die weniger getan haben, und über die gibt es Lieder. Er wollte ein Papier mit einem Rad darauf sehen, und du hattest nichts vorzuzeigen als ein Schwert.",
      ],
    },
    the_abyssal_depths: {
      title: "The Abyssal Depths",
      sub: "Zone 7",
      paras: [
        "Das Meer war nicht immer im Weg. In einer einzigen Nacht kam es über die Küstenstraße, und der Fährmann, der kein Boot hatte, das für alle am Ufer groß genug war, hob den Landungssteg hoch, mit allen, die darauf standen, und ging los. Das war der Drowned Colossus. Am zweiten Tag schloss sich das Wasser über ihm. Er ging auf dem Grund weiter, die Arme über dem Kopf, und dachte nicht daran, seine Last abzusetzen, um sich selbst zu retten. Er trägt sie noch immer. Es ist nur niemand mehr darauf, der ihm sagen könnte, dass er stehen bleiben darf.",
        "Dort unten hast du dein Abendessen geangelt, im Riff geschürft und Treibholz geschlagen wie an jedem anderen Arbeitstag, und dabei ist dir aufgefallen, wie wenig Angst du je gehabt hast. Wer mit einem einzigen Atemzug taucht, sollte Angst haben. Du hast an den Brunnen in Vael gedacht und daran, wie du mit nassem Haar daneben aufwachst. Es ist ein trockener Brunnen. In deiner ersten Woche hast du selbst einen Eimer hinuntergelassen und gehört, wie er auf Stein schlug.",
      ],
    },
    ruins: {
      title: "Ruins",
      sub: "Zone 8",
      paras: [
        "Die Drowned Ruins waren die Hauptverwaltung. Ein erhabeneres Wort gibt es dafür nicht. Es gab Schreibtische, Ablagefächer, einen Stall für zweihundert Pferde und ein Zimmer, in dem alle, die nicht schreiben konnten, nach ihrem Namen gefragt wurden, und zwar von Leuten, denen man Geduld beigebracht hatte. Die Schreiber machen noch immer Ablage. Das Papier ist ihnen ausgegangen, also legen sie ab, was zur Tür hereinkommt. Dich haben sie beim ersten Mal unter M einsortiert, und du hast eine Stunde gebraucht, um wieder herauszukommen.",
        "Der Relic Wraith hatte eine einzige Aufgabe, nämlich die Bücher zu hüten, bis ihre Besitzer sie abholten. Es kam niemand. Er hatte vergessen, was ein Buch war und was ein Besitzer, und behalten hatte er nur das Hüten. Als du das Frachtbuch aus dem Gepäck geholt hast, hielt er mitten in einem Hieb inne, der dich getötet hätte. Er schlug sehr behutsam die letzte Seite auf, legte sie neben die im Regal und ließ dich vergleichen. Auf die Abschrift hier hatte niemand etwas verschüttet.",
        "Der letzte Name war deiner. Daneben standen dein Dorf und der Tag und in der Spalte für das Fahrgeld: bezahlt. Du warst in einem dieser schmalen Karren die Straße heraufgekommen, mit einer Decke über dir, und Vael war der Hof, auf dem das Rad brach. In Vael sind sie alle Fahrgäste. Die Frau mit dem Buch trägt noch immer Ankünfte ein. Die Münze, die der Chieftain beiseitegelegt hatte, warm in seiner Faust, war die einzige, die seit der Mauer bei ihm angekommen war. Er hatte dir deinen Platz freigehalten.",
      ],
    },
    stormcaller: {
      title: "Stormcaller",
      sub: "Zone 9",
      paras: [
        "Über den Ruinen kommt eine Treppe, und über der Treppe kommt das Wetter. Die Stormcaller war eingestellt worden, um eine Glocke zu läuten. An klaren Abenden hörte man sie bis zu den Wiesen, und wer sich auf der Straße verirrt hatte, wandte sich ihr zu. Als weniger kamen, läutete sie lauter. Als niemand mehr kam, hängte sie die Glocke ab, weil die offensichtlich zu klein war, und nahm von da an den Himmel.",
        "Sie ist sehr alt und ziemlich taub, und sie hält die Stille für ihre Schuld. Du hast ihr zugerufen, dass sie nicht kommen können, dass da eine Mauer ist, ein Meer, ein Berg, der sich selbst aufgefressen hat. Sie sah, wie sich dein Mund bewegte, und war überglücklich. Ein Fahrgast! Sie läutete für dich mit allem, was sie hatte. Es schleuderte dich vier Treppen hinunter, und du bist mit nassem Haar neben dem trockenen Brunnen aufgewacht und wieder losgegangen, die Stufen hinauf.",
        "Beim neunten Mal hast du keine Waffe gezogen. Du bist mit offenen Händen durch die Blitze hinaufgestiegen, hast dich neben sie gesetzt und ihre Handgelenke festgehalten, bis sie ruhig waren. Die Stille drang bis ans Meer, und die Wellen legten sich. Es war der einzige Kampf auf der ganzen Straße, den du gewonnen hast, indem du ihn beendet hast, und darauf warst du stolz. Du hättest dich fragen sollen, wer sich sonst noch nach dem Lärm gerichtet hat.",
        "Von ihrer Plattform aus sieht man das Tor. Es ist kleiner, als man denken würde, und es stand ungefähr so weit offen, wie ein Mann breit ist. In dem Spalt war etwas Dunkles, das du für einen Schatten gehalten hast, bis es das Gewicht von einem Bein aufs andere verlagerte.",
      ],
    },
    the_celestial_realm: {
      title: "The Celestial Realm",
      sub: "Zone 10",
      paras: [
        "Die Celestials haben dir Suppe gegeben. Du hattest mit Posaunen gerechnet, und sie setzten dich in eine saubere Küche, hängten deinen Mantel auf und erkundigten sich nach deinen Füßen. Im Celestial Realm stirbt nichts, und nichts kommt zu spät. Sie sind zuvorkommend, sie werden nie müde, und jeder von ihnen machte im Vorbeigehen ein Fenster zu, weil es zog.",
        "Das komme vom Tor, erklärten sie. Man hätte es längst schließen müssen, damals, als der Verkehr eingestellt wurde, aber es stehe ein Mann darin. Seinetwegen komme die Kälte herein und mit ihr ein Geräusch wie von sehr vielen Menschen, die warten. Er heiße Vaelthrax. Solange er da sei, sagten sie, könne unten nichts zur Ruhe kommen. Sie baten dich um nichts. Sie erwähnten nur, dass du unterwegs ja schon mit so vielen anderen fertiggeworden warst.",
        "Du wusstest, woher du den Namen kanntest, noch bevor die Suppe aufgegessen war. Als die letzten Karren hinauffuhren, blieben die Stallburschen, die Köche und die Kinder auf dem Hof zurück, um auf ihren Hauptmann zu warten, und sie benannten den Ort nach ihm, so wie man eine Lampe ins Fenster stellt. Der Maler hatte ein kurzes Brett. Es war Platz für vier Buchstaben und ein Stück vom fünften.",
        "Er hatte den Rücken gegen den einen Pfosten und beide Hände gegen das Tor gestemmt, und er stand schon so lange da, dass seine Fersen zwei Mulden in die Schwelle getreten hatten. Er sah ein fremdes Gesicht, den Hammer des Schmieds, das Frachtbuch des Elder und das Blut von allen, die er je an dieser Straße postiert hatte. Um gegen dich zu kämpfen, musste er eine Hand wegnehmen. Trotzdem war es der längste Tag deines Lebens. Du warst inzwischen sehr gut. Du hattest ja so viel Übung gehabt.",
      ],
    },
    the_gate_closes: {
      title: "The Gate Closes",
      sub: "Beginn von Kapitel 2",
      paras: [
        "Es knallte nicht. Es schwang ohne jede Eile zu, in Scharnieren, für die zehntausend Jahre lang Bettler und Königinnen bezahlt hatten, und schloss sich mit dem Klicken eines gut gebauten Schranks. Im Realm zog es nicht mehr. Die Celestials bedankten sich und gaben dir deinen Mantel zurück, den sie geflickt hatten. Hinter dem Tor, oder davor, war auch das Geräusch der Wartenden verstummt, und du hast dagestanden und überlegt, auf welcher Seite du eigentlich bist.",
        "Da hast du begriffen, was er getan hatte. Ein paar waren immer noch durchgekommen. Nicht viele: ein Kind, das an der Mauer vorbeigeschlüpft war, ein Fahrgast der Riesen, der aufwachte und zu Fuß weiterging, ab und zu jemand vom grauen Feld, der gehört hatte, wie ein Name vorgelesen wurde. Sie kamen die Treppe herauf, immer dem Klang des Sturms nach, einer in einem Jahr, einer in zehn, und fanden einen Spalt, so breit wie ein Mann, weil ein Mann ihn offen hielt. Niemandem da unten hatte Vaelthrax die Ruhe genommen. Er war die einzige Ruhe, die es gab.",
        "Du bist nach Hause gegangen, die ganze lange Straße hinunter, und alle waren da. Die Stormcaller tastete nach ihrer Glocke. Der Overlord stand vor seinen Reihen. Der Schmied suchte seinen Hammer, und du hast ihn ihm zurückgegeben, und er hat dich lange angesehen. Sie waren alle wieder aufgestanden, wie sie es immer tun und wie du es immer tust. Es gab ja nichts mehr, wohin man sonst hätte gehen können.",
        "Der Chieftain zählte. Du hast dich zu ihm ins Zelt gesetzt und ihm erzählt, was du von der Münze gekauft hast, die in keiner Reihe lag. Er dachte darüber nach. Dann nahm er eine vom Ende der nächsten Reihe, hauchte sie an, rieb sie am Ärmel blank und schloss die Faust darum, und mit der anderen Hand zeigte er zum Ausgang und auf die Felder und auf all die Arbeit, die es dort gab.",
        "In Vael war es Mittag, und die Henne mit dem zerrissenen Kamm stand an der Lücke im Zaun. Am Brunnen saß ein alter Mann mit nassem Haar, den noch niemand je gesehen hatte. Er drehte die Hände im Schoß hin und her, als hätte er sie eine Weile nicht zur Verfügung gehabt. Die Frau mit dem Buch hatte ihn nach seinem Namen gefragt, und sie hatte vier Buchstaben geschrieben und dann aufgehört.",
        "Er machte dir keine Vorwürfe. Er fragte, ob das da drüben ein Stall sei und ob hier irgendjemand wisse, wie man ein Rad repariert. Du hast gesagt, dass du dich mit Holz und Eisen auskennst, mit Feuer ein bisschen und mit der Straße Schritt für Schritt. Du hast deine Axt geholt. Ein Tor, das aus kleinen Münzen gebaut ist, kann man auch mit kleinen Münzen öffnen, sagte er, man brauche nur ziemlich viele davon. Also hast du mit dem ersten Baum angefangen, und da stand er wieder, wie immer.",
      ],
    },
  },
} satisfies Partial<Language>;
