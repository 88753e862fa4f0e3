import type { Language } from "../../core/text";

export default {
  lore: {
    verdant_meadows: {
      title: "Verdant Meadows",
      sub: "Strefa 1",
      paras: [
        "Nie pamiętasz ostatniej mili przed Vael. Pamiętasz drogę z trawą między koleinami, wóz, któremu było z tobą po drodze, a potem bramę, studnię i kobietę, która wcisnęła ci w ręce miedzianą siekierę, bo kończyło się drewno na opał. Spytała, jak się nazywasz, i zapisała. Nie spytała, skąd przybywasz. W Vael nikt o to nie pyta.",
        "Robota jest prosta, a Verdant Meadows łaskawe. Ścinasz drzewo i zanim zaniesiesz kłody do domu, ono znów stoi. Rano ukręcasz łeb kurze, a w południe ta sama kura, z tym samym rozdartym grzebieniem, jest z powrotem przy tej samej dziurze w płocie. Chłopi mówią, że to dobra ziemia. Trzeciego dnia goblin przebił cię włócznią, a ty obudziłeś się przy studni z mokrymi włosami i bólem głowy, i kobieta z księgą powiedziała, że kolacja jest o szóstej.",
        "Tutejsze gobliny nie rabują. Pobierają. Stają tam, gdzie stara droga opuszcza pola, wyciągają rękę, a na pasach noszą mosiężne klamry z kołem. Taką klamrę miał kiedyś pewien starzec z Vael, jeszcze za czasów, gdy Ashroad Company trzymała w mieście swoją zajezdnię. Moneta od głowy, powiedział ci, i nikt nigdy nie zażądał od niego dwóch. Potem przypomniał sobie, że stygnie mu zupa.",
        "Goblin Chieftain układa swoje monety w rzędy na ziemi w namiocie, całe tysiące, i nie wydał ani jednej. Bił się z tobą o te rzędy tak, jak kto inny biłby się o własne dzieci. Kiedy już leżał bez ruchu, została jedna moneta, która nie należała do żadnego rzędu. Trzymał ją w zaciśniętej pięści i była ciepła. Kupiłeś za nią lepszą siekierę. To była dobra siekiera.",
      ],
    },
    darkwood_forest: {
      title: "Darkwood Forest",
      sub: "Strefa 2",
      paras: [
        "Tam, gdzie droga wchodzi w Darkwood, drzewa stoją w koleinach. Niektóre przerosły same wozy i uniosły je w górę, więc idziesz pod osiami i oglądasz wozy od spodu. Są długie i wąskie. W każdym jest miejsce dla jednej osoby, na leżąco. Dire Wolves, które idą twoim śladem, mają na szyjach wytarte rzemienie, a gdy zawołasz na nie tak, jak woła woźnica, przystają i przez chwilę merdają ogonami.",
        "W środku lasu jest bród, który po wiosennych roztopach robi się za głęboki dla kół. Moss Giant Elder stawał w nim kiedyś po pierś w wodzie i przenosił wozy na barkach, jeden po drugim, nie mocząc koców. Potem wozy przestały przyjeżdżać i ktoś powiedział mu, żeby usiadł i zaczekał. Usiadł. To cała jego wina. Mech na jego kolanach jest starszy niż mury Vael.",
        "Bez wozu nie chciał cię przepuścić, a wozu nie miałeś. Zajęło ci to prawie cały dzień. Pod jego dłonią, suchy jak w godzinie, gdy go tam położono, leżał rejestr Ashroad Company: w jednej kolumnie imiona, w drugiej wsie, a w trzeciej jedno słowo, wciąż to samo, pisane setką różnych rąk. Dostarczono. Na ostatniej stronie ktoś wpisał tylko imiona.",
      ],
    },
    ancient_dungeon: {
      title: "Ancient Dungeon",
      sub: "Strefa 3",
      paras: [
        "Droga kończy się murem. To bardzo dobry mur. Ktoś kazał najlepszym murarzom królestwa postawić go w poprzek kolein, za murem salę, a pod salą cele, i do tych cel trafili woźnice, którzy przyszli spytać, kiedy będą mogli jechać dalej. Wciąż da się odczytać, co wydrapali przy drzwiach. Nie liczyli dni. Liczyli pasażerów.",
        "Restless Ghost z dolnej galerii to może dziewięcioletnia dziewczynka z lampą. Chodziła przed wozami, żeby konie widziały dziury. Wciąż dochodzi do muru, unosi światło, ogląda się, czy ktoś za nią idzie, i opuszcza je. Raz poszedłeś za nią, do samego końca, bo inaczej nie wypadało. Tak się ucieszyła, że zapomniała zrobić ci krzywdę.",
        "Myślałeś, że Lich King będzie mówił o władzy. Siedział wśród spisów podatkowych nad połową listu, z piórem w ręku, i nie podniósł wzroku. Ashroad Company przyjechała po niego we właściwym dniu, z czystym kocem, a on posłał do bramy sługę z wiadomością: Niech zaczekają, już prawie kończę. Gdy wrócili nazajutrz rano, mur był już zaczęty. Każdy, kto potem umarł w jego królestwie, też musiał czekać.",
        "Teraz już wiesz, po co były wozy i czyje popioły dały drodze nazwę. Odłożyłeś za niego pióro, bo palce zdążyły mu się wokół niego zrosnąć. Wieczorem znów je trzymał. Słyszałeś skrobanie, kiedy przełaziłeś przez dziurę, którą sam zrobiłeś w jego murze, i zastanawiałeś się, ile razy umarłeś, odkąd trafiłeś do Vael, i czemu nigdy nie wydało ci się to dziwne.",
      ],
    },
    the_shadowlands: {
      title: "The Shadowlands",
      sub: "Strefa 4",
      paras: [
        "Z Shadowlands wszystko jest w porządku, tyle że nikt nigdy nie miał tu zostawać. To było szerokie, nudne pole, na którym wieczorem stawały wozy i zmieniano konie. Kiedy powstał mur, ci, którzy zdążyli przejechać, czekali tu na resztę rodziny. Czekają do dziś. Łatwo poznać, kto przybył wcześniej, a kto później. Ci pierwsi nie mają już twarzy.",
        "Nie czują do ciebie nienawiści. Łapią cię tak, jak w tłumie łapie się kogoś za rękaw, żeby spytać, czy coś już wiadomo, tylko zapomnieli, jak mocna powinna być dłoń. Człowiek w czarnej zbroi trzyma w kolejce miejsce dla brata. Od trzystu lat odpiera wszystko, co się do tego miejsca zbliży. Brat stoi cztery miejsca za nim i żaden nie poznaje drugiego.",
        "Zbyt wielu ludzi zbyt długo stało w jednym miejscu i tam rozdarła się ziemia. Z rozdarcia wyjrzał Voidspawn. Nie ma matki ani ojczyzny, ma tylko to jedno, co dostał od nich wszystkich: wypatruje na drodze wozów. Jego czerwone oczy nigdy się nie zamknęły, bo wóz mógłby nadjechać akurat wtedy. Byłeś pierwszym, co w całym jego życiu poruszyło się na tej drodze, i wybiegł ci na spotkanie.",
        "Wyrąbałeś sobie przejście, bo tym się zajmujesz. Potem, w ciszy, zrobiłeś coś, o czym nikomu nie powiedziałeś. Czytałeś im z rejestru. Czytałeś imiona, aż straciłeś głos, i przy co dziesiątym, może co dwudziestym, jakiś kształt na tym szarym polu odrobinę się prostował. Na ostatnie imię ze strony nie zgłosił się nikt. Sam go dobrze nie odczytałeś. W tym miejscu rozlał się atrament.",
      ],
    },
    molten_peak: {
      title: "Molten Peak",
      sub: "Strefa 5",
      paras: [
        "Każdy zmarły płacił jedną monetę, ale woźnice nigdy jej nie zatrzymywali. Monety jechały na Molten Peak, w ogień, i tam wykuwano z nich zawiasy. Na końcu drogi jest brama. Jest ciężka i wciąż się zużywa, więc roboty nie brakowało. Każdy żebrak i każda królowa, którzy przez nią przeszli, zapłacili za taki sam mały jej kawałek. Pomyślałeś o rzędach, które układał Chieftain, o tysiącach monet, których nie miał już jak wysłać dalej, i pomyślałeś o swojej siekierze.",
        "Infernal Lord to kowal. Powiedziano mu, że ogień nie może zgasnąć, i nikt nie przyszedł powiedzieć nic innego. Kiedy skończyły się monety, spalił węgiel, potem belki własnego dachu, potem górę. Phoenixes, które gniazdują nad jego kominem, to jedyne stworzenia na całej drodze, które wracają, bo chcą. Patrzą, jak wam wszystkim zdarza się to przez przypadek, i przysiągłbyś, że je to bawi.",
        "Uderzył cię firmowym młotem i poznałeś to koło, bo widziałeś je już na klamrach, na rejestrze i nad drzwiami pewnej stajni w Vael. Na kowadle leżał zawias z pęknięciem długim jak twoja ręka. Próbował go naprawić, nie mając z czego, dłużej, niż na świecie są królowie. Zabrałeś mu młot, bo był wart majątek. Niewielu rzeczy się w życiu wstydziłeś, a to jedna z nich.",
      ],
    },
    frozen_wastes: {
      title: "Frozen Wastes",
      sub: "Strefa 6",
      paras: [
        "Tutaj wozy stawiano na płozy, a ciągnęli je Frost Giants. Robili to dla towarzystwa. Gigant żyje długo i rzadko kogoś spotyka, a umarli potrafią słuchać. Ostatni konwój zaskoczyło zimno, które przyszło po murze, gdy nikt już nie jeździł i przełęcz zasypało. W lodzie widać plecy gigantów, pochylone, wszystkie w jednym kroku. Ci, którzy się uwolnili, nigdy nie nauczyli się chodzić w pojedynkę i ciągną, co im wpadnie w ręce.",
        "Frozen Lich przyjechał tu służbowo. Był lekarzem króla zza muru i miał rozkaz zbadać, co się dzieje z człowiekiem, który przejdzie tylko pół drogi. Był sumienny i zaczął od siebie. Jego notatki wciąż da się czytać. Pierwsze dziewięćdziesiąt stron jest o królu. Na ostatniej prosi, żeby ktoś był łaskaw powiedzieć jego żonie, która jego połowa jest w drodze do domu.",
        "Frozen Overlord był kwatermistrzem tego ostatniego konwoju. Ułożył swoich pasażerów w rzędach, każdego z kocem i monetą, nogami do bramy, i stanął przed nimi, żeby osłonić ich od wiatru. Stoi tam do dziś. Wszyscy są dokładnie tacy, jakich ich przyjął. Spotykałeś bohaterów, o których śpiewa się pieśni, a zrobili mniej. Zażądał od ciebie papieru z kołem, a ty mogłeś mu pokazać tylko miecz.",
      ],
    },
    the_abyssal_depths: {
      title: "The Abyssal Depths",
      sub: "Strefa 7",
      paras: [
        "Morze nie zawsze było tu na przeszkodzie. Wdarło się na dolną drogę w jedną noc, a przewoźnik, który nie miał łodzi dość dużej na to, co czekało na brzegu, podniósł przystań razem ze wszystkimi, którzy na niej stali, i ruszył przed siebie. To był Drowned Colossus. Drugiego dnia woda zamknęła się nad nim. Szedł dalej po dnie, z rękami nad głową, i nie odłożył tego, co niósł, nawet żeby się ratować. Niesie to do dziś. Nie został tam nikt, kto mógłby mu powiedzieć, że już wystarczy.",
        "Tam na dole łowiłeś na kolację, kułeś rafę i rąbałeś dryfujące drewno, dzień jak co dzień, i dotarło do ciebie, jak rzadko w ogóle się bałeś. Nurek z jednym oddechem powinien się bać. Pomyślałeś o studni w Vael i o tym, że budzisz się przy niej z mokrymi włosami. To sucha studnia. Sam spuściłeś do niej wiadro w pierwszym tygodniu i słyszałeś, jak stuka o kamień.",
      ],
    },
    ruins: {
      title: "Ruins",
      sub: "Strefa 8",
      paras: [
        "Drowned Ruins to była centrala. Wznioślejszego słowa na to nie ma. Były tam biurka, przegródki, stajnia na dwieście koni i pokój, w którym tych, co nie umieli pisać, pytali o imię ludzie wyuczeni cierpliwości. Urzędnicy wciąż segregują. Skończył im się papier, więc segregują wszystko, co wejdzie drzwiami. Za pierwszym razem trafiłeś pod M i wydostawałeś się stamtąd godzinę.",
        "Relic Wraith miała jedno zadanie: pilnować ksiąg, aż zgłoszą się po nie właściciele. Nikt się nie zgłosił. Zapomniała, co to księga i co to właściciel, i zostało jej samo pilnowanie. Gdy wyjąłeś z plecaka rejestr, zamarła w pół ciosu, który by cię zabił. Bardzo ostrożnie otworzyła go na ostatniej stronie, położyła obok tego z półki i pozwoliła ci je porównać. Na tamtym odpisie nikt niczego nie rozlał.",
        "Ostatnie imię było twoje. Obok stała twoja wieś, i dzień, a w kolumnie opłat: zapłacono. Przyjechałeś tą drogą na jednym z tych wąskich wozów, przykryty kocem, a Vael było zajezdnią, w której pękło koło. Wszyscy w Vael byli pasażerami. Kobieta z księgą wciąż zapisuje przyjazdy. Moneta, którą Chieftain trzymał osobno, ciepła w jego pięści, była jedyną, jaka dotarła do niego od czasu muru. Trzymał ci miejsce.",
      ],
    },
    stormcaller: {
      title: "Stormcaller",
      sub: "Strefa 9",
      paras: [
        "Nad ruinami są schody, a nad schodami jest pogoda. Stormcaller najęto do bicia w dzwon. W pogodny wieczór słyszano go aż na łąkach i kto zgubił drogę, szedł w jego stronę. Gdy przychodziło mniej ludzi, dzwoniła głośniej. Gdy nie przychodził nikt, zdjęła dzwon, bo najwyraźniej był za mały, i zaczęła używać nieba.",
        "Jest bardzo stara i całkiem głucha, i wierzy, że ta cisza to jej wina. Krzyczałeś do niej, że oni nie mogą przyjść, że jest mur, że jest morze i góra, która zjadła samą siebie. Zobaczyła, że ruszasz ustami, i nie posiadała się z radości. Pasażer! Zadzwoniła dla ciebie wszystkim, co miała. Zrzuciło cię to cztery piętra w dół, obudziłeś się przy suchej studni z mokrymi włosami i znów ruszyłeś po schodach.",
        "Za dziewiątym razem nie dobyłeś broni. Przeszedłeś przez pioruny z otwartymi dłońmi, usiadłeś obok niej, chwyciłeś ją za nadgarstki i trzymałeś, aż znieruchomiały. Cisza dotarła do morza i fale się położyły. To była jedyna walka na całej drodze, którą wygrałeś, bo ją zakończyłeś, i byłeś z tego dumny. Trzeba było się zastanowić, kto jeszcze mógł trzymać kurs na ten hałas.",
        "Z jej platformy widać bramę. Jest mniejsza, niż można by sądzić, i była uchylona mniej więcej na szerokość człowieka. W szparze tkwiło coś ciemnego, co wziąłeś za cień, dopóki nie przestąpiło z nogi na nogę.",
      ],
    },
    the_celestial_realm: {
      title: "The Celestial Realm",
      sub: "Strefa 10",
      paras: [
        "Celestials dali ci zupę. Spodziewałeś się fanfar, a oni posadzili cię w czystej kuchni, powiesili twój płaszcz i spytali, jak tam stopy. W Celestial Realm nic nie umiera i nic się nie spóźnia. Są uprzejmi, nigdy się nie męczą, a każdy, kto przechodził obok, zamykał po drodze okno, bo ciągnęło.",
        "Ciągnęło od bramy, wyjaśnili. Należało ją dawno zamknąć, kiedy ustał ruch, ale stał w niej jakiś człowiek. To przez niego wchodziło zimno, a razem z zimnem dźwięk, jakby czekało bardzo wielu ludzi. Nazywał się Vaelthrax. Dopóki tam jest, mówili, nic na dole nie zazna spokoju. O nic cię nie prosili. Wspomnieli tylko, że po drodze poradziłeś sobie z tyloma innymi.",
        "Poznałeś to imię, zanim skończyłeś zupę. Gdy odjechały ostatnie wozy, stajenni, kucharze i dzieci zostali w zajezdni, żeby czekać na swojego kapitana, i nazwali to miejsce po nim, tak jak zostawia się lampę w oknie. Malarz miał krótką deskę. Starczyło miejsca na cztery litery i kawałek piątej.",
        "Plecami zapierał się o słup, obiema rękami o bramę, i stał tak od tak dawna, że jego pięty wytarły w progu dwa dołki. Zobaczył obcego z młotem kowala, z rejestrem, którego pilnował Elder, i z krwią wszystkich, których kiedykolwiek postawił na tej drodze. Żeby z tobą walczyć, musiał oderwać jedną rękę. I tak był to najdłuższy dzień twojego życia. Byłeś już wtedy bardzo dobry. Miałeś tyle okazji do ćwiczeń.",
      ],
    },
    the_gate_closes: {
      title: "The Gate Closes",
      sub: "Początek rozdziału 2",
      paras: [
        "Nie trzasnęła. Zamknęła się bez pośpiechu, na zawiasach, za które żebracy i królowe płacili przez dziesięć tysięcy lat, i zaskoczyła z cichym kliknięciem, jak drzwiczki porządnej szafy. W Realm przestało ciągnąć. Celestials podziękowali i oddali ci płaszcz, zacerowany. Za bramą, albo przed nią, ucichł też dźwięk czekających ludzi, a ty stałeś i próbowałeś ustalić, po której jesteś stronie.",
        "Wtedy zrozumiałeś, co on tam robił. Kilkoro jednak się przedostało. Niewielu: dziecko, które prześlizgnęło się za mur, pasażer któregoś z gigantów, który zbudził się i poszedł, czasem ktoś z szarego pola, kto usłyszał, jak czytają jego imię. Wchodzili po schodach za odgłosem burzy, jeden na rok, jeden na dziesięć lat, i znajdowali szparę szeroką na człowieka, bo trzymał ją człowiek. To nie Vaelthrax odbierał spokój tym na dole. Był jedynym spokojem, jaki mieli.",
        "Wracałeś do domu całą drogą, od końca do początku, i wszyscy na niej byli. Stormcaller szukała po omacku dzwonu. Overlord stał przed swoimi rzędami. Kowal szukał młota, więc mu go oddałeś, a on długo na ciebie patrzył. Wszyscy znów wstali, jak zawsze wstają i jak zawsze wstajesz ty. Nie było już dokąd indziej pójść.",
        "Chieftain liczył. Usiadłeś w jego namiocie i powiedziałeś mu, co kupiłeś za monetę, która nie należała do żadnego rzędu. Zastanowił się nad tym. Potem wziął jedną z końca najbliższego rzędu, chuchnął na nią, przetarł ją o rękaw i zamknął w pięści, a drugą ręką wskazał ci wyjście, i pola, i całą robotę, jaka na nich czekała.",
        "W Vael było południe i kura z rozdartym grzebieniem stała przy dziurze w płocie. Przy studni siedział starzec z mokrymi włosami, którego nikt przedtem nie widział. Raz po raz obracał dłonie na kolanach, jakby przez jakiś czas nie miał z nich pożytku. Kobieta z księgą spytała go o imię, zapisała cztery litery i przestała.",
        "Nie robił ci wyrzutów. Spytał, czy to tam to stajnia i czy ktoś tu umie naprawić koło. Powiedziałeś, że znasz się na drewnie i żelazie, trochę na ogniu, a drogę znasz krok po kroku. Poszedłeś po siekierę. Bramę zbudowaną z drobnych monet da się drobnymi monetami otworzyć, powiedział, tylko trzeba ich będzie całkiem sporo. Więc zacząłeś od pierwszego drzewa, a ono znów tam stało, jak zawsze.",
      ],
    },
  },
} satisfies Partial<Language>;
