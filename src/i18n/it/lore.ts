/*
 * Contains the Italian story texts, grouped by zone. Each entry is keyed by a zone identifier and
 * pairs a heading and subheading with an ordered list of paragraphs. The entries run from Zona 1
 * to Zona 10 and end with a closing chapter that has no zone number. Together they form one
 * continuous second-person narrative, in which later chapters resolve details planted in earlier
 * ones, so a wording change in one paragraph can break a reference several entries further on.
 */
import type { Language } from "../../core/text";

/**
 * Identifiers stay in English snake_case, and so do the zone titles in their readable form; only
 * the closing title is translated. Paragraph lists vary from two to six entries, so nothing should
 * assume a fixed length, and their order is the reading order. Some wording is tied together: Vael
 * must stay the first four letters of Vaelthrax, because the sign with room for "quattro lettere"
 * and the register entry that stops after four both depend on it. The odd coin, wet hair and dry
 * well also recur. Spoken lines use « », which need no escaping inside double-quoted strings.
 */
export default {
  lore: {
    verdant_meadows: {
      title: "Verdant Meadows",
      sub: "Zona 1",
      paras: [
        "Dell'ultimo miglio prima di Vael non ricordi nulla. Ricordi una strada con l'erba tra i solchi, un carro che andava dalla tua parte, e poi un cancello, un pozzo e una donna che ti mise in mano un'ascia di rame, perché la catasta era bassa. Ti chiese il nome e lo scrisse. Non ti chiese da dove venivi. A Vael non lo chiede nessuno.",
        "Il lavoro è semplice e i Verdant Meadows sono gentili. Abbatti un albero, e il tempo di portare a casa i tronchi è di nuovo in piedi. Al mattino tiri il collo a una gallina, e a mezzogiorno la stessa gallina, con la stessa cresta strappata, è allo stesso buco nella staccionata. I contadini la chiamano terra buona. Il terzo giorno un goblin ti passò da parte a parte con la lancia; ti svegliasti accanto al pozzo con i capelli bagnati e il mal di testa, e la donna con il registro disse che si cenava alle sei.",
        "Qui i goblin non rapinano. Riscuotono. Stanno dove una vecchia strada lascia i campi, tendono la mano, e alla cintura portano una fibbia d'ottone con sopra una ruota. Un vecchio di Vael portava la stessa fibbia, ai tempi in cui l'Ashroad Company aveva ancora la rimessa in città. Una moneta a testa, ti disse, e a nessuno ne chiesero mai due. Poi si ricordò che gli si freddava la minestra.",
        "Il Goblin Chieftain tiene le sue monete in file sul pavimento della tenda, a migliaia, e non ne ha spesa una. Si batté per quelle file come un altro si batterebbe per i figli. Quando non si mosse più, avanzava una moneta che non apparteneva a nessuna fila. L'aveva tenuta nel pugno chiuso, ed era calda. Ci comprasti un'ascia migliore. Era una buona ascia.",
      ],
    },
    darkwood_forest: {
      title: "Darkwood Forest",
      sub: "Zona 2",
      paras: [
        "Dove la strada entra nella Darkwood, gli alberi stanno in mezzo ai solchi. Alcuni sono cresciuti attraverso i carri e li hanno sollevati, così che cammini sotto gli assali e guardi i pianali da sotto. Sono lunghi e stretti, questi carri. In ognuno c'è posto per una persona sola, distesa. I Dire Wolves che ti seguono hanno al collo del cuoio consumato, e quando li chiami come chiama un carrettiere si fermano, e per un momento scodinzolano.",
        "In mezzo alla foresta c'è un guado che le piene di primavera rendono troppo profondo per le ruote. Il Moss Giant Elder ci stava dentro fino al petto e portava i carri di là sulle spalle, uno alla volta, senza bagnare le coperte. Poi i carri smisero di arrivare, e qualcuno gli disse di sedersi e aspettare. Si sedette. È l'unico torto che abbia mai fatto. Il muschio sulle sue ginocchia è più vecchio delle mura di Vael.",
        "Senza un carro non ti avrebbe lasciato passare, e tu un carro non l'avevi. Ci volle quasi tutto il giorno. Sotto la sua mano, asciutto come nell'ora in cui ce l'avevano messo, c'era un registro dell'Ashroad Company: in una colonna i nomi, nella seconda i villaggi, e nella terza una sola parola, ancora e ancora, in cento grafie diverse. Consegnato. Nell'ultima pagina qualcuno aveva riempito soltanto i nomi.",
      ],
    },
    ancient_dungeon: {
      title: "Ancient Dungeon",
      sub: "Zona 3",
      paras: [
        "La strada finisce contro un muro. È un ottimo muro. Qualcuno lo fece costruire dai migliori muratori di un regno proprio attraverso i solchi, e dietro una sala, e sotto la sala le celle, e lì mise i carrettieri che erano venuti a chiedere quando potevano ripartire. Si legge ancora quello che incisero accanto alle porte. Non contavano i giorni. Contavano i passeggeri.",
        "Il Restless Ghost della galleria bassa è una bambina di circa nove anni con una lampada. Camminava davanti ai carri, perché i cavalli vedessero le buche. Cammina ancora fino al muro, alza la luce, si volta a guardare se qualcuno la segue, e la abbassa. Una volta la seguisti, fino in fondo, perché non farlo ti sembrava maleducato. Ne fu così contenta che si dimenticò di farti del male.",
        "Pensavi che il Lich King avrebbe parlato di potere. Sedeva tra i ruoli delle imposte e mezza lettera, con la penna in mano, e non alzò gli occhi. L'Ashroad Company era venuta a prenderlo nel giorno giusto, con una coperta pulita, e lui aveva mandato un servo al cancello: «Di' loro di aspettare. Ho quasi finito.» Quando tornarono, la mattina dopo, il muro era già cominciato. Da allora, chiunque morisse nel suo regno dovette aspettare anche lui.",
        "Adesso sai a cosa servivano i carri, e di chi erano le ceneri che diedero il nome alla strada. La penna gliela posasti tu, perché le dita gli ci erano cresciute intorno. Verso sera l'aveva già ripresa. La sentivi raschiare mentre ti arrampicavi attraverso il buco che avevi fatto nel suo muro, e ti chiedesti quante volte ti era toccato morire da quando stavi a Vael, e perché non ti era mai parso strano.",
      ],
    },
    the_shadowlands: {
      title: "The Shadowlands",
      sub: "Zona 4",
      paras: [
        "Le Shadowlands non hanno niente che non va, a parte il fatto che nessuno doveva restarci. Erano un campo largo e monotono dove la sera i carri si fermavano e si cambiavano i cavalli. Quando fu costruito il muro, chi l'aveva già superato aspettò qui il resto della famiglia. Aspetta ancora. I primi arrivati si distinguono dagli ultimi. I primi non hanno più la faccia.",
        "Non ti odiano. Ti afferrano come nella folla si afferra una manica, per chiedere se ci sono notizie, e hanno dimenticato quanto deve stringere una mano. Un uomo in armatura nera tiene il posto in fila a suo fratello. Da trecento anni respinge tutto ciò che si avvicina. Il fratello è quattro posti più indietro, e nessuno dei due riconosce l'altro.",
        "Troppa gente è rimasta ferma troppo a lungo nello stesso punto, e lì il terreno si è strappato. Quello che si affacciò dallo strappo era il Voidspawn. Non ha madre né patria, solo l'unica cosa che gli diedero tutti quanti: sorveglia la strada in attesa dei carri. I suoi occhi rossi non si sono mai chiusi, perché un carro potrebbe arrivare proprio in quel momento. In tutta la sua vita eri la prima cosa a muoversi su quella strada, e ti corse incontro.",
        "Ti apristi un varco, perché è quello che fai. Dopo, nel silenzio, facesti una cosa che non hai raccontato a nessuno. Leggesti loro il registro. Leggesti nomi finché ti restò voce, e ogni dieci o venti, da qualche parte in quel campo grigio, una sagoma si raddrizzava un poco. Per l'ultimo nome della pagina non si fece avanti nessuno. Nemmeno tu l'avevi letto bene. Lì l'inchiostro era colato.",
      ],
    },
    molten_peak: {
      title: "Molten Peak",
      sub: "Zona 5",
      paras: [
        "Ogni morto pagava una moneta, e non erano mai i carrettieri a tenerla. Le monete salivano al Molten Peak, finivano nel fuoco e diventavano cardini. In fondo alla strada c'è un cancello. È pesante e si consuma di continuo, perciò il lavoro non mancava mai. Ogni mendicante e ogni regina che lo attraversava ne aveva pagato lo stesso pezzettino. Pensasti alle file del Chieftain, migliaia di monete che non aveva mai potuto spedire, e pensasti alla tua ascia.",
        "L'Infernal Lord è il fabbro. Gli dissero che il fuoco non doveva spegnersi, e nessuno è più venuto a dirgli altro. Quando le monete finirono bruciò il carbone, poi le travi del suo stesso tetto, poi la montagna. Le Phoenixes che fanno il nido sopra il suo camino sono le uniche creature di tutta la strada che ritornano perché ne hanno voglia. Guardano voialtri che lo fate per sbaglio, e giureresti che la cosa le diverte.",
        "Ti colpì con il martello della Company, e la ruota che c'era sopra la riconoscesti: ormai l'avevi vista sulle fibbie, sul registro e sulla porta di una stalla di Vael. Sulla sua incudine c'era un cardine con una crepa lunga quanto il tuo braccio. Cercava di ripararlo con niente da prima che esistessero i re. Prendesti il martello perché valeva una fortuna. Di poche cose ti sei mai vergognato, e questa è una.",
      ],
    },
    frozen_wastes: {
      title: "Frozen Wastes",
      sub: "Zona 6",
      paras: [
        "Qui i carri passavano sui pattini, e a tirarli erano i Frost Giants. Lo facevano per la compagnia. Un gigante vive a lungo e non incontra quasi mai nessuno, e i morti sanno ascoltare. L'ultimo convoglio fu sorpreso dal freddo che venne dopo il muro, quando non c'era più traffico a tenere aperto il passo. Nel ghiaccio si vedono le schiene dei giganti, chine in avanti, tutte allo stesso passo. Quelli che si liberarono non hanno mai imparato a camminare da soli, e tirano qualunque cosa trovino.",
        "Il Frozen Lich salì quassù per lavoro. Era il medico del re dietro il muro, e aveva l'ordine di scoprire che cosa succede a chi fa soltanto metà del viaggio. Era un uomo scrupoloso, e cominciò da se stesso. I suoi appunti si leggono ancora. Le prime novanta pagine parlano del re. Nell'ultima chiede che qualcuno, per cortesia, dica a sua moglie quale metà di lui sta tornando a casa.",
        "Il Frozen Overlord era il furiere di quell'ultimo convoglio. Distese i suoi passeggeri in file, ognuno con una coperta e una moneta, i piedi verso il cancello, e si mise davanti a loro contro il vento. È ancora lì. Sono tutti come gli furono consegnati. Hai conosciuto eroi, di quelli con le canzoni, che hanno fatto meno. Ti chiese un foglio con sopra una ruota, e tu non avevi da mostrargli che una spada.",
      ],
    },
    the_abyssal_depths: {
      title: "The Abyssal Depths",
      sub: "Zona 7",
      paras: [
        "Il mare non è sempre stato di mezzo. Coprì la strada bassa in una sola notte, e il traghettatore, che non aveva una barca abbastanza grande per chi aspettava sulla riva, sollevò il pontile con sopra tutti quanti e si mise in cammino. Era il Drowned Colossus. Il secondo giorno l'acqua gli si chiuse sopra la testa. Continuò a camminare sul fondo con le braccia in alto, e per salvarsi non volle posare quello che portava. Lo porta ancora. Lassù non è rimasto nessuno che possa dirgli di fermarsi.",
        "Laggiù pescavi la cena, scavavi la scogliera e tagliavi legna portata dal mare come in un qualunque giorno di lavoro, e ti accorgesti di quanto poca paura avevi mai avuto. Chi si immerge con un solo respiro dovrebbe averne. Pensasti al pozzo di Vael, e a quando ti ci svegli accanto con i capelli bagnati. È un pozzo asciutto. Il secchio ce l'avevi calato tu, la prima settimana, e l'avevi sentito battere sulla pietra.",
      ],
    },
    ruins: {
      title: "Ruins",
      sub: "Zona 8",
      paras: [
        "Le Drowned Ruins erano la sede centrale. Non c'è parola più solenne. C'erano scrivanie, casellari, una stalla per duecento cavalli e una stanza dove a chi non sapeva scrivere il nome veniva chiesto da persone a cui avevano insegnato la pazienza. Gli impiegati archiviano ancora. La carta è finita, e archiviano quello che entra dalla porta. La prima volta ti misero sotto la M, e per uscirne ti ci volle un'ora.",
        "Il Relic Wraith aveva un solo compito: custodire i libri finché i proprietari non fossero venuti a prenderli. Non venne nessuno. Aveva dimenticato che cosa fosse un libro, e che cosa un proprietario, e gli era rimasto soltanto il custodire. Quando tirasti fuori il registro dalla sacca, si fermò a metà di un colpo che ti avrebbe ucciso. Con grande cura lo aprì all'ultima pagina, lo posò accanto a quello sullo scaffale e ti lasciò confrontare i due. Su quella copia nessuno aveva rovesciato niente.",
        "L'ultimo nome era il tuo. Accanto c'erano il tuo villaggio, e il giorno, e nella colonna della tariffa: pagato. Avevi fatto la strada in uno di quei carri stretti, con una coperta addosso, e Vael era la rimessa dove si ruppe la ruota. A Vael sono tutti passeggeri. La donna con il registro sta ancora annotando gli arrivi. La moneta che il Chieftain teneva da parte, calda nel pugno, era l'unica che gli fosse arrivata dopo il muro. Ti stava tenendo il posto.",
      ],
    },
    stormcaller: {
      title: "Stormcaller",
      sub: "Zona 9",
      paras: [
        "Sopra le rovine ci sono delle scale, e sopra le scale c'è il maltempo. La Stormcaller era stata assunta per suonare una campana. Nelle sere limpide la si sentiva fino ai prati, e chi si era perso per strada si voltava da quella parte. Quando ne arrivarono di meno, suonò più forte. Quando non arrivò più nessuno tirò giù la campana, che evidentemente era troppo piccola, e cominciò a usare il cielo.",
        "È molto vecchia e sorda come una campana, e crede che il silenzio sia colpa sua. Le gridasti che non potevano venire, che c'erano un muro, un mare, una montagna che si era mangiata da sola. Vide la tua bocca muoversi e fu felicissima. Un passeggero! Suonò per te con tutto quello che aveva. Il colpo ti scaraventò giù per quattro rampe; ti svegliasti accanto al pozzo asciutto con i capelli bagnati, e ricominciasti a salire.",
        "La nona volta non sfoderasti nessuna arma. Salisti tra i fulmini con le mani aperte, ti sedesti accanto a lei e le tenesti i polsi finché non si fermarono. Il silenzio arrivò fino al mare, e le onde si distesero. Fu l'unico scontro di tutta la strada che vincesti facendolo finire, e la cosa ti riempì d'orgoglio. Avresti dovuto chiederti chi altro, forse, si orientava con quel rumore.",
        "Dalla sua piattaforma si vede il cancello. È più piccolo di quanto si pensi, ed era aperto più o meno quanto è largo un uomo. Nel varco c'era qualcosa di scuro che prendesti per un'ombra, finché non spostò il peso da una gamba all'altra.",
      ],
    },
    the_celestial_realm: {
      title: "The Celestial Realm",
      sub: "Zona 10",
      paras: [
        "I Celestials ti diedero una minestra. Ti aspettavi le trombe, e invece ti fecero sedere in una cucina pulita, ti appesero il cappotto e ti chiesero come stavano i tuoi piedi. Nel Celestial Realm niente muore e niente arriva in ritardo. Sono cortesi, non si stancano mai, e ognuno di loro, passando, chiudeva una finestra, per via della corrente.",
        "Veniva dal cancello, spiegarono. Avrebbe dovuto essere chiuso da un pezzo, da quando era finito il traffico, ma c'era un uomo nel mezzo. Per colpa sua entrava il freddo, e con il freddo un suono come di moltissima gente che aspetta. Si chiamava Vaelthrax. Finché restava lì, dissero, niente di ciò che stava sotto poteva trovare riposo. Non ti chiesero nulla. Accennarono soltanto che lungo la strada avevi già sistemato tanti altri.",
        "Quel nome lo conoscevi prima ancora di finire la minestra. Quando salirono gli ultimi carri, gli stallieri, i cuochi e i bambini rimasero nella rimessa ad aspettare il loro capitano, e diedero il suo nome al posto, come si lascia una lampada alla finestra. Il pittore aveva un'asse corta. C'era spazio per quattro lettere e un pezzetto della quinta.",
        "Aveva la schiena contro uno stipite e tutte e due le mani contro il cancello, e ci stava da così tanto tempo che i suoi talloni avevano scavato due conche nella soglia. Vide arrivare qualcuno che non conosceva, con il martello del fabbro, il registro dell'Elder e il sangue di tutti quelli che aveva messo di guardia su quella strada. Per combattere con te dovette staccare una mano. Fu lo stesso il giorno più lungo della tua vita. Ormai te la cavavi benissimo. Avevi fatto tanta di quella pratica.",
      ],
    },
    the_gate_closes: {
      title: "Il cancello si chiude",
      sub: "Inizio del Capitolo 2",
      paras: [
        "Non sbatté. Girò senza nessuna fretta su cardini che diecimila anni di mendicanti e di regine avevano pagato, e si chiuse con lo scatto di una credenza ben fatta. Nel Realm la corrente cessò. I Celestials ti ringraziarono e ti restituirono il cappotto, che avevano rammendato. Dietro il cancello, o davanti, era cessato anche il suono della gente che aspetta, e tu restasti lì a cercare di capire da che parte stavi.",
        "Allora capisti che cosa stava facendo. Qualcuno, ogni tanto, era passato. Non molti: un bambino sgusciato oltre il muro, il passeggero di un gigante che si era svegliato e si era messo a camminare, di tanto in tanto qualcuno del campo grigio che aveva sentito leggere un nome. Salivano le scale seguendo il suono della tempesta, uno in un anno, uno in dieci, e trovavano un varco largo quanto un uomo, perché un uomo lo teneva aperto. Vaelthrax non aveva tolto il riposo a nessuno. Era lui tutto il riposo che c'era.",
        "Tornasti a casa per tutta la lunghezza della strada, e c'erano tutti. La Stormcaller cercava a tentoni la sua campana. L'Overlord stava davanti alle sue file. Il fabbro cercava il suo martello; glielo restituisti, e lui ti guardò a lungo. Si erano rialzati tutti, come fanno sempre e come fai sempre tu. Non c'era più nessun altro posto dove andare.",
        "Il Chieftain contava. Ti sedesti nella sua tenda e gli dicesti che cosa avevi comprato con la moneta che non stava in nessuna fila. Ci pensò su. Poi ne prese una in fondo alla fila più vicina, ci alitò sopra, la strofinò sulla manica e ci chiuse intorno il pugno, e con l'altra mano indicò l'uscita, e i campi, e tutto il lavoro che c'era da fare.",
        "A Vael era mezzogiorno, e la gallina con la cresta strappata stava al buco nella staccionata. Accanto al pozzo sedeva un vecchio con i capelli bagnati che nessuno aveva mai visto. Si rigirava le mani in grembo, ancora e ancora, come se per un po' non avesse potuto usarle. La donna con il registro gli aveva chiesto il nome, aveva scritto quattro lettere e si era fermata.",
        "Non ti rimproverò. Chiese se quella laggiù era una stalla, e se da queste parti qualcuno sapeva riparare una ruota. Gli dicesti che ti intendevi di legno e di ferro, un po' di fuoco, e di ogni passo della strada. Andasti a prendere l'ascia. Un cancello fatto di monetine si può aprire con le monetine, disse, e ce ne sarebbero volute parecchie. Così cominciasti dal primo albero, ed era di nuovo lì in piedi, come sempre.",
      ],
    },
  },
} satisfies Partial<Language>;
