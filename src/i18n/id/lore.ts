/*
 * Tells the game's story in Indonesian as a set of chapters keyed by identifier, each with a
 * title, a subtitle and an ordered list of paragraphs. The subtitles run from Zona 1 to Zona 10,
 * and the closing chapter is marked as the start of chapter 2 instead of a zone. It is one
 * continuous tale: details planted early are paid off later, so a wording change in one chapter
 * can undo a link in another. Titles and names such as Goblin Chieftain and Ashroad Company stay
 * in English.
 */
import type { Language } from "../../core/text";

/**
 * Paragraph counts vary from two to six, so a reader of paras should go by its length. Keep
 * recurring details worded alike: the well and wet hair, the Chieftain's odd coin, the torn-combed
 * chicken, and the ledger's smudged last name, which Ruins reveals. Vael and Vaelthrax must keep
 * their spelling: the sign had room for four letters and a bit of the fifth, V-a-e-l plus part of
 * t, and the ending repeats those four letters. Quoted speech uses curly quotes, since a straight
 * double quote would end the string. The reader is addressed as "kau", unlike the "kamu" of the
 * index strings.
 */
export default {
  lore: {
    verdant_meadows: {
      title: "Verdant Meadows",
      sub: "Zona 1",
      paras: [
        "Kau tidak ingat mil terakhir sebelum Vael. Kau ingat sebuah jalan dengan rumput di antara bekas roda, sebuah gerobak yang kebetulan searah, lalu sebuah gerbang, sebuah sumur, dan seorang perempuan yang menyodorkan kapak tembaga ke tanganmu karena tumpukan kayu bakar sudah menipis. Ia menanyakan namamu dan mencatatnya. Ia tidak menanyakan dari mana asalmu. Di Vael tidak ada yang menanyakan itu.",
        "Kerjanya mudah, dan Verdant Meadows ramah kepada siapa saja. Kautebang sebatang pohon, dan belum selesai kayunya kaupikul pulang, pohon itu sudah berdiri lagi. Kaupuntir leher seekor ayam di pagi hari, dan siang harinya ayam yang itu juga, dengan jengger sobek yang itu juga, sudah kembali di celah pagar yang itu juga. Kata para petani, tanahnya memang subur. Pada hari ketigamu, seekor goblin menembuskan tombak ke tubuhmu. Kau terbangun di samping sumur dengan rambut basah dan kepala pening, dan perempuan pembawa buku itu bilang makan malam jam enam.",
        "Goblin di sini tidak merampok. Mereka menagih. Mereka berdiri di tempat sebuah jalan tua meninggalkan ladang, menadahkan tangan, dan di sabuk mereka ada gesper kuningan bergambar roda. Dulu seorang lelaki tua di Vael juga memakai gesper itu, semasa Ashroad Company masih punya pangkalan di kota. Satu koin per kepala, katanya kepadamu, dan tak pernah ada yang dimintai dua. Lalu ia teringat supnya keburu dingin.",
        "Goblin Chieftain menata koinnya berbaris di lantai tenda, ribuan keping, dan tak sekeping pun pernah ia belanjakan. Ia melawanmu demi barisan itu seperti orang lain melawan demi anak-anaknya. Ketika ia sudah tergeletak diam, tersisa satu koin yang bukan bagian dari barisan mana pun. Koin itu ada dalam kepalan tangannya, dan masih hangat. Dengan koin itu kaubeli kapak yang lebih bagus. Kapaknya memang bagus.",
      ],
    },
    darkwood_forest: {
      title: "Darkwood Forest",
      sub: "Zona 2",
      paras: [
        "Di tempat jalan memasuki Darkwood, pohon-pohon berdiri di atas bekas roda. Beberapa tumbuh menembus gerobaknya sekalian dan mengangkatnya, sehingga kau berjalan di bawah as roda dan menengadah melihat perut gerobak. Bentuknya panjang dan sempit, gerobak-gerobak ini. Masing-masing muat satu orang, berbaring. Di leher para Dire Wolves yang membuntutimu ada kulit yang sudah aus, dan kalau kau memanggil mereka dengan cara kusir memanggil, mereka berhenti, dan sejenak mereka mengibaskan ekor.",
        "Di tengah hutan ada penyeberangan sungai yang setiap banjir musim semi jadi terlalu dalam untuk roda. Dulu Moss Giant Elder berdiri di sana, terendam sampai dada, dan memanggul gerobak-gerobak itu ke seberang, satu per satu, tanpa membasahi selimutnya. Lalu gerobak berhenti datang, dan seseorang menyuruhnya duduk menunggu. Ia pun duduk. Hanya itu kesalahannya seumur hidup. Lumut di lututnya lebih tua daripada tembok Vael.",
        "Ia tidak mau membiarkanmu lewat tanpa gerobak, dan kau tidak punya gerobak. Urusan itu makan waktu hampir seharian. Di bawah telapak tangannya, sekering saat pertama ditaruh, tersimpan sebuah buku besar milik Ashroad Company: nama di satu kolom, desa di kolom berikutnya, dan di kolom ketiga satu kata yang sama, berulang-ulang, dalam seratus tulisan tangan yang berbeda. Diantar. Di halaman terakhir, seseorang hanya sempat mengisi nama-namanya.",
      ],
    },
    ancient_dungeon: {
      title: "Ancient Dungeon",
      sub: "Zona 3",
      paras: [
        "Jalan itu berakhir di sebuah tembok. Temboknya bagus sekali. Seseorang menyuruh tukang batu terbaik seluruh kerajaan membangunnya tepat memotong bekas roda, di belakangnya sebuah balairung, di bawah balairung itu sel-sel, dan ke sanalah dijebloskan para kusir yang datang bertanya kapan mereka boleh jalan lagi. Goresan mereka di samping pintu masih bisa kaubaca. Mereka tidak menghitung hari. Mereka menghitung penumpang.",
        "Restless Ghost di lorong bawah adalah seorang anak perempuan, kira-kira sembilan tahun, yang membawa lentera. Dulu ia berjalan di depan gerobak supaya kuda-kuda melihat lubang. Ia masih berjalan sampai ke tembok, mengangkat lenteranya, menoleh kalau-kalau ada yang mengikuti, lalu menurunkannya lagi. Pernah sekali kau mengikutinya, sampai ke ujung, karena rasanya tidak sopan kalau tidak. Saking senangnya, ia lupa mencelakaimu.",
        "Kaukira Lich King akan bicara soal kekuasaan. Ia duduk di antara gulungan pajak dan sepucuk surat setengah jadi, pena di tangan, dan tidak mengangkat muka. Ashroad Company pernah datang menjemputnya, tepat pada harinya, dengan selimut bersih, dan ia mengutus seorang pelayan ke gerbang: “Suruh mereka menunggu. Aku hampir selesai.” Ketika mereka kembali esok paginya, tembok itu sudah mulai ia bangun. Sejak itu, semua orang yang mati di kerajaannya harus ikut menunggu.",
        "Jadi sekarang kau tahu untuk apa gerobak-gerobak itu, dan abu siapa yang memberi jalan itu namanya. Kau yang meletakkan penanya, sebab jari-jarinya sudah tumbuh melilitnya. Menjelang malam ia sudah memungutnya lagi. Kaudengar pena itu menggores-gores selagi kau memanjat keluar lewat lubang yang kaubuat di temboknya, dan kau bertanya-tanya sudah berapa kali kau mati sejak tiba di Vael, dan kenapa selama ini tak pernah terasa aneh.",
      ],
    },
    the_shadowlands: {
      title: "The Shadowlands",
      sub: "Zona 4",
      paras: [
        "Tidak ada yang salah dengan Shadowlands, kecuali bahwa tak seorang pun dimaksudkan untuk tinggal di sana. Dulu itu cuma lapangan luas yang membosankan, tempat gerobak berhenti di sore hari dan kuda diganti. Ketika tembok dibangun, mereka yang telanjur melewatinya menunggu sanak keluarga mereka di sini. Mereka masih menunggu. Kau bisa membedakan yang datang lebih dulu dari yang belakangan. Yang datang lebih dulu sudah tidak punya wajah.",
        "Mereka tidak membencimu. Mereka mencengkerammu seperti orang di tengah kerumunan menarik lengan baju, untuk bertanya apakah ada kabar, hanya saja mereka sudah lupa seberapa kuat seharusnya sebuah tangan. Seorang lelaki berbaju zirah hitam menjagakan tempat di antrean untuk saudaranya. Selama tiga ratus tahun ia menghalau apa pun yang mendekati tempat itu. Saudaranya berdiri empat orang di belakangnya, dan keduanya tidak saling mengenali.",
        "Terlalu banyak orang berdiri terlalu lama di satu titik, dan di situlah tanahnya robek. Yang mengintip dari robekan itu adalah Voidspawn. Ia tidak punya ibu dan tidak punya tanah air, hanya satu hal yang diwariskan mereka semua kepadanya: ia mengawasi jalan, menanti gerobak. Mata merahnya tak pernah terpejam, sebab siapa tahu gerobaknya datang persis saat itu. Kaulah benda pertama yang bergerak di jalan itu sepanjang hidupnya, dan ia berlari menyambutmu.",
        "Kautebas jalan untuk lewat, karena memang itu yang biasa kaulakukan. Sesudahnya, dalam hening, kaulakukan sesuatu yang tak pernah kauceritakan kepada siapa pun. Kaubacakan buku besar itu untuk mereka. Kaubaca nama demi nama sampai suaramu habis, dan pada setiap nama kesepuluh atau kedua puluh, entah di mana di lapangan kelabu itu, satu sosok berdiri sedikit lebih tegak. Tak ada yang maju untuk nama terakhir di halaman itu. Kau sendiri pun tidak membacanya dengan jelas. Tintanya luntur di situ.",
      ],
    },
    molten_peak: {
      title: "Molten Peak",
      sub: "Zona 5",
      paras: [
        "Setiap orang mati membayar satu koin, dan para kusir tak pernah menyimpannya. Koin-koin itu naik ke Molten Peak, masuk ke api, dan di sana ditempa menjadi engsel. Di ujung jalan ada sebuah gerbang. Gerbangnya berat dan selalu aus, jadi pekerjaan selalu ada. Setiap pengemis dan setiap ratu yang melewatinya sudah membayar potongan kecil yang sama besarnya. Kau teringat barisan koin sang Chieftain, ribuan keping yang tak pernah bisa ia kirimkan, dan kau teringat kapakmu.",
        "Infernal Lord adalah pandai besinya. Ia dipesani agar api tidak boleh padam, dan sejak itu tak ada yang datang membawa pesan lain. Ketika koin berhenti datang, ia membakar batu baranya, lalu kayu atap rumahnya sendiri, lalu gunungnya. Phoenixes yang bersarang di atas cerobongnya adalah satu-satunya makhluk di sepanjang jalan ini yang hidup kembali karena memang mau. Mereka menonton kalian yang lain melakukannya tanpa sengaja, dan kau berani sumpah mereka geli melihatnya.",
        "Ia memukulmu dengan palu milik Company, dan kau mengenali roda yang tergambar di situ, sebab saat itu kau sudah melihatnya di gesper, di buku besar, dan di atas pintu sebuah istal di Vael. Di landasannya tergeletak sebuah engsel dengan retakan sepanjang lenganmu. Ia sudah berusaha memperbaikinya, tanpa bahan apa pun, sejak sebelum ada raja di dunia. Kauambil palunya karena harganya selangit. Tidak banyak hal yang pernah membuatmu malu, dan ini salah satunya.",
      ],
    },
    frozen_wastes: {
      title: "Frozen Wastes",
      sub: "Zona 6",
      paras: [
        "Di sini gerobak-gerobak dipasangi papan luncur, dan Frost Giants yang menariknya. Mereka melakukannya demi teman seperjalanan. Raksasa hidup lama dan jarang bertemu siapa-siapa, dan orang mati pendengar yang baik. Iring-iringan terakhir terjebak dingin yang datang sesudah tembok itu, ketika tak ada lagi lalu lintas yang menjaga celah gunung tetap terbuka. Punggung para raksasa masih terlihat di dalam es, membungkuk ke depan, seirama langkahnya. Yang berhasil lepas tak pernah belajar berjalan sendirian, dan mereka menarik apa saja yang mereka temukan.",
        "Frozen Lich naik ke sini untuk urusan dinas. Ia tabib sang raja di balik tembok, dan tugasnya mencari tahu apa yang terjadi pada orang yang hanya menempuh separuh jalan. Ia orang yang teliti, dan ia mulai dari dirinya sendiri. Catatannya masih terbaca. Sembilan puluh halaman pertama tentang sang raja. Di halaman terakhir ia minta tolong, siapa saja, agar istrinya diberi tahu separuh yang mana dari dirinya yang sedang dalam perjalanan pulang.",
        "Frozen Overlord adalah kepala perbekalan iring-iringan terakhir itu. Ia membaringkan para penumpangnya berjajar, masing-masing dengan selimut dan sekeping koin, kaki menghadap gerbang, lalu berdiri di depan mereka menahan angin. Ia masih berdiri di sana. Setiap penumpang masih persis seperti saat ia terima. Kau pernah bertemu pahlawan yang dibuatkan lagu padahal jasanya tidak sampai segitu. Ia meminta surat bergambar roda darimu, dan yang bisa kautunjukkan hanya sebilah pedang.",
      ],
    },
    the_abyssal_depths: {
      title: "The Abyssal Depths",
      sub: "Zona 7",
      paras: [
        "Dulu laut tidak menghalangi jalan. Dalam satu malam ia naik menutupi jalan rendah itu, dan juru seberang, yang tidak punya perahu cukup besar untuk semua yang menunggu di tepi pantai, mengangkat dermaganya beserta semua orang di atasnya dan mulai berjalan. Itulah Drowned Colossus. Pada hari kedua air menutup di atas kepalanya. Ia terus berjalan di dasar laut dengan lengan terangkat, dan ia tidak mau menurunkan bawaannya demi menyelamatkan diri. Sampai sekarang masih ia bawa. Di atasnya sudah tak ada siapa-siapa lagi yang bisa menyuruhnya berhenti.",
        "Di bawah sana kau memancing untuk makan malam, menambang karang, dan menebang kayu apung seperti hari kerja biasa, dan barulah kau sadar betapa jarangnya kau takut selama ini. Penyelam dengan satu tarikan napas semestinya takut. Kau teringat sumur di Vael, dan bagaimana kau terbangun di sampingnya dengan rambut basah. Sumur itu kering. Kau sendiri pernah menurunkan ember ke dalamnya, pada minggu pertamamu, dan mendengarnya membentur batu.",
      ],
    },
    ruins: {
      title: "Ruins",
      sub: "Zona 8",
      paras: [
        "Drowned Ruins dulunya kantor pusat. Tidak ada sebutan yang lebih megah untuk itu. Ada meja-meja tulis, rak bersekat, istal untuk dua ratus kuda, dan sebuah ruangan tempat mereka yang tak bisa menulis ditanyai namanya oleh orang-orang yang sudah dilatih bersabar. Para juru tulisnya masih mengarsip. Mereka kehabisan kertas, jadi mereka mengarsip apa saja yang masuk lewat pintu. Kali pertama, kau dimasukkan ke bagian M, dan butuh satu jam untuk keluar dari sana.",
        "Relic Wraith hanya punya satu tugas, yaitu menjaga buku-buku itu sampai pemiliknya datang mengambil. Tak seorang pun datang. Ia sudah lupa apa itu buku, dan apa itu pemilik, dan yang tersisa padanya hanya menjaga. Ketika kaukeluarkan buku besar dari ranselmu, ia berhenti di tengah ayunan yang semestinya membunuhmu. Dengan sangat hati-hati ia membuka halaman terakhirnya, meletakkannya di samping buku yang ada di rak, dan membiarkanmu membandingkan keduanya. Pada salinan yang ini, tintanya tidak luntur.",
        "Nama terakhir itu namamu. Di sebelahnya tertulis desamu, lalu harinya, dan di kolom ongkos: lunas. Kau datang menyusuri jalan itu dalam salah satu gerobak sempit tadi dengan selimut menutupi tubuhmu, dan Vael adalah pangkalan tempat rodanya patah. Semua orang di Vael penumpang. Perempuan pembawa buku itu masih mencatat siapa saja yang tiba. Koin yang dipisahkan sang Chieftain, hangat dalam kepalannya, adalah satu-satunya yang sampai kepadanya sejak tembok itu ada. Selama ini ia menjagakan tempat untukmu.",
      ],
    },
    stormcaller: {
      title: "Stormcaller",
      sub: "Zona 9",
      paras: [
        "Di atas reruntuhan ada tangga, dan di atas tangga ada cuaca. Stormcaller dipekerjakan untuk membunyikan lonceng. Pada malam yang cerah bunyinya terdengar sampai ke padang rumput, dan siapa pun yang tersesat di jalan akan berbelok ke arahnya. Ketika yang datang makin sedikit, ia membunyikannya makin keras. Ketika tak ada lagi yang datang, ia menurunkan lonceng itu, karena jelas kurang besar, dan mulai memakai langit.",
        "Ia sudah tua sekali dan tuli sama sekali, dan ia yakin kesunyian itu salahnya. Kau berteriak kepadanya bahwa mereka tidak bisa datang, bahwa ada tembok, ada laut, ada gunung yang melahap dirinya sendiri. Ia melihat mulutmu bergerak dan girang bukan main. Penumpang! Ia membunyikan segala yang ia punya untukmu. Kau terpelanting menuruni empat deret anak tangga, terbangun di samping sumur kering dengan rambut basah, dan mulai menaiki tangga itu lagi.",
        "Pada kali kesembilan kau tidak menghunus senjata. Kau naik menembus petir dengan tangan terbuka, duduk di sebelahnya, dan memegangi pergelangan tangannya sampai kedua tangan itu berhenti. Keheningan itu menjalar sampai ke laut, dan ombak pun rebah. Itu satu-satunya pertarungan di sepanjang jalan yang kaumenangkan dengan menyudahinya, dan kau bangga karenanya. Semestinya kau bertanya siapa lagi yang selama ini mencari arah dari kebisingan itu.",
        "Dari pelatarannya gerbang itu terlihat. Lebih kecil dari yang kaubayangkan, dan terbuka kira-kira selebar badan orang. Di celahnya ada sesuatu yang gelap, yang kaukira bayangan, sampai ia memindahkan tumpuan dari satu kaki ke kaki yang lain.",
      ],
    },
    the_celestial_realm: {
      title: "The Celestial Realm",
      sub: "Zona 10",
      paras: [
        "Para Celestials memberimu sup. Kau sudah siap disambut sangkakala, tetapi mereka mendudukkanmu di dapur yang bersih, menggantungkan mantelmu, dan menanyakan kabar kakimu. Di Celestial Realm tak ada yang mati dan tak ada yang terlambat. Mereka santun, mereka tak pernah lelah, dan setiap orang yang lewat menutup satu jendela, karena ada angin masuk.",
        "Anginnya dari gerbang, kata mereka menjelaskan. Mestinya gerbang itu sudah lama ditutup, sejak lalu lintas berhenti, tetapi ada orang berdiri di situ. Gara-gara dia hawa dingin masuk, dan bersamanya suara seperti orang banyak sekali yang sedang menunggu. Namanya Vaelthrax. Selama dia ada di sana, kata mereka, tak satu pun di bawah bisa beristirahat. Mereka tidak meminta apa-apa darimu. Mereka hanya menyinggung bahwa di perjalanan kau sudah membereskan begitu banyak yang lain.",
        "Sebelum supmu habis, kau sudah tahu dari mana kau mengenal nama itu. Ketika gerobak-gerobak terakhir naik, para pengurus kuda, juru masak, dan anak-anak tinggal di pangkalan menunggu kapten mereka, dan tempat itu mereka namai seperti namanya, seperti orang membiarkan lampu menyala di jendela. Papan yang didapat tukang catnya pendek. Hanya muat empat huruf dan sedikit dari yang kelima.",
        "Punggungnya bersandar pada satu tiang dan kedua tangannya menahan daun gerbang, dan ia sudah berdiri di sana begitu lama sampai tumitnya membuat dua cekungan di ambang. Yang ia lihat adalah orang asing dengan palu si pandai besi, buku besar sang Elder, dan darah semua orang yang pernah ia tempatkan di jalan itu. Untuk melawanmu ia harus melepaskan satu tangan. Begitu pun, itu hari terpanjang dalam hidupmu. Saat itu kau sudah hebat sekali. Latihanmu memang sudah banyak.",
      ],
    },
    the_gate_closes: {
      title: "The Gate Closes",
      sub: "Awal Bab 2",
      paras: [
        "Gerbang itu tidak terbanting. Ia berayun tanpa tergesa, pada engsel yang telah dibayar oleh sepuluh ribu tahun pengemis dan ratu, dan menutup dengan bunyi klik seperti lemari buatan tukang yang baik. Di Realm angin pun berhenti. Para Celestials berterima kasih dan mengembalikan mantelmu, yang sudah mereka tambal. Di balik gerbang, atau di depannya, suara orang-orang yang menunggu juga berhenti, dan kau berdiri di sana mencoba mengingat kau ada di sisi yang mana.",
        "Lalu kau mengerti apa yang selama ini ia kerjakan. Masih ada beberapa yang berhasil lewat. Tidak banyak: seorang anak yang menyelinap melewati tembok, penumpang raksasa yang terbangun lalu berjalan, sesekali seseorang dari lapangan kelabu yang mendengar sebuah nama dibacakan. Mereka menaiki tangga dengan mengikuti bunyi badai, satu dalam setahun, satu dalam sepuluh tahun, dan menemukan celah selebar badan orang, karena ada orang yang menahannya. Bukan Vaelthrax yang menjauhkan mereka di bawah dari peristirahatan. Dialah satu-satunya peristirahatan yang ada.",
        "Kau pulang menyusuri jalan itu dari ujung ke ujung, dan semuanya ada di sana. Stormcaller sedang meraba-raba mencari loncengnya. Overlord berdiri di depan barisannya. Si pandai besi sedang mencari palunya. Kaukembalikan palu itu kepadanya, dan ia menatapmu lama sekali. Mereka semua sudah bangun lagi, seperti biasanya mereka, dan seperti biasanya kau. Sudah tidak ada tempat lain untuk dituju.",
        "Sang Chieftain sedang menghitung. Kau duduk di tendanya dan menceritakan apa yang kaubeli dengan koin yang bukan bagian dari barisan mana pun itu. Ia memikirkannya. Lalu ia mengambil sekeping dari ujung barisan terdekat, mengembusinya, menggosoknya ke lengan baju, dan menggenggamnya rapat-rapat, dan dengan tangan yang lain ia menunjuk ke pintu, ke ladang-ladang, dan ke semua pekerjaan yang ada di sana.",
        "Di Vael hari sudah siang, dan ayam berjengger sobek itu berdiri di celah pagar. Di samping sumur duduk seorang lelaki tua berambut basah yang belum pernah dilihat siapa pun. Ia membolak-balik kedua tangannya di pangkuan, seolah sudah lama tak sempat memakainya. Perempuan pembawa buku itu telah menanyakan namanya, menulis empat huruf, lalu berhenti.",
        "Ia tidak menyalahkanmu. Ia bertanya apakah yang di sana itu istal, dan apakah di tempat ini ada yang bisa memperbaiki roda. Kaubilang kau paham soal kayu dan besi, sedikit soal api, dan setiap jengkal jalan itu. Kauambil kapakmu. Gerbang yang dibangun dari koin-koin kecil bisa dibuka dengan koin kecil juga, katanya, dan jumlahnya bakal lumayan. Maka kau mulai dari pohon pertama, dan pohon itu sudah berdiri lagi di sana, seperti biasanya.",
      ],
    },
  },
} satisfies Partial<Language>;
