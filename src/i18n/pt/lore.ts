/*
 * Carries the Portuguese story text, one chapter per zone, plus a closing chapter that opens the
 * second part. Each chapter sits under a snake_case identifier and has a title, a subtitle and a
 * list of paragraphs. The chapters form one continuous narrative told to the player as "você",
 * with objects and phrases planted early and explained much later. A change of wording in one
 * chapter can therefore break a payoff in another. The zone number is literal text in the subtitle
 * and is not derived from the chapter's position.
 */
import type { Language } from "../../core/text";

/**
 * Identifiers are lookup keys and stay untranslated; only title, sub and paras are shown text.
 * Paragraph counts run from two to six, so a reader of paras must go by its length. Vael must keep
 * its spelling: the sign had room for "quatro letras e um pedacinho da quinta" of Vaelthrax, which
 * gives V-a-e-l, and the last chapter repeats the four letters. Keep these echoes worded alike
 * too: the coin "de fileira nenhuma", the unreadable last name in the ledger, the wheel emblem,
 * the wet hair beside the well. The Lich King paragraph uses single quotes because it contains
 * double-quoted speech.
 */
export default {
  lore: {
    verdant_meadows: {
      title: "Verdant Meadows",
      sub: "Zona 1",
      paras: [
        "Você não se lembra da última légua antes de Vael. Lembra de uma estrada com capim entre os sulcos, de uma carroça que ia para o mesmo lado e, depois, de um portão, um poço e uma mulher que pôs um machado de cobre na sua mão porque a lenha estava acabando. Ela perguntou seu nome e anotou. Não perguntou de onde você vinha. Em Vael ninguém pergunta.",
        "O trabalho é simples e os Verdant Meadows são generosos. Você derruba uma árvore e, quando acaba de levar as toras para casa, ela já está de pé outra vez. De manhã você torce o pescoço de uma galinha, e ao meio-dia a mesma galinha, com a mesma crista rasgada, está de volta no mesmo buraco da cerca. Os lavradores dizem que a terra é boa. No terceiro dia um goblin atravessou você com uma lança, e você acordou ao lado do poço, de cabelo molhado e dor de cabeça, e a mulher do livro avisou que o jantar era às seis.",
        "Os goblins daqui não roubam. Eles cobram. Ficam onde uma estrada velha deixa os campos, estendem a mão e usam no cinto uma fivela de latão com uma roda. Um velho de Vael já usou essa fivela, no tempo em que a Ashroad Company ainda tinha seu pátio na cidade. Uma moeda por cabeça, ele contou, e nunca ninguém lhe pediu duas. Aí lembrou que a sopa estava esfriando.",
        "O Goblin Chieftain guarda as moedas em fileiras no chão da tenda, milhares delas, e nunca gastou nenhuma. Ele lutou pelas fileiras como outro homem lutaria pelos filhos. Quando ficou imóvel, sobrou uma moeda que não era de fileira nenhuma. Estava fechada na mão dele, e ainda quente. Com ela você comprou um machado melhor. Era um bom machado.",
      ],
    },
    darkwood_forest: {
      title: "Darkwood Forest",
      sub: "Zona 2",
      paras: [
        "Onde a estrada entra em Darkwood, as árvores crescem nos sulcos. Algumas cresceram por dentro das próprias carroças e as ergueram, e você anda por baixo dos eixos, olhando os estrados pelo avesso. São compridas e estreitas, essas carroças. Em cada uma cabe uma pessoa, deitada. Os Dire Wolves que seguem você trazem couro gasto no pescoço e, quando você os chama do jeito que um carroceiro chama, eles param e, por um instante, abanam o rabo.",
        "No meio da floresta há um vau que as cheias da primavera deixam fundo demais para rodas. O Moss Giant Elder ficava ali, com água pelo peito, e passava as carroças nos ombros, uma a uma, sem molhar os cobertores. Depois as carroças pararam de vir, e alguém lhe disse que sentasse e esperasse. Ele sentou. Foi tudo o que fez de errado na vida. O musgo dos joelhos dele é mais velho que as muralhas de Vael.",
        "Ele não deixava passar ninguém sem carroça, e carroça você não tinha. Levou quase o dia inteiro. Debaixo da mão dele, seco como na hora em que foi posto ali, havia um livro de registros da Ashroad Company: nomes numa coluna, aldeias na outra e, na terceira, uma única palavra, de novo e de novo, em cem caligrafias diferentes. Entregue. Na última página, alguém só tinha preenchido os nomes.",
      ],
    },
    ancient_dungeon: {
      title: "Ancient Dungeon",
      sub: "Zona 3",
      paras: [
        "A estrada termina num muro. É um muro muito bom. Alguém mandou os melhores pedreiros de um reino levantá-lo bem em cima dos sulcos, e atrás dele um salão, e debaixo do salão as celas, e ali meteram os carroceiros que tinham vindo perguntar quando podiam seguir viagem. Ainda dá para ler o que eles riscaram ao lado das portas. Não contavam dias. Contavam passageiros.",
        "O Restless Ghost da galeria de baixo é uma menina de uns nove anos com um lampião. Ela andava na frente das carroças, para os cavalos enxergarem os buracos. Ainda hoje vai até o muro, ergue a luz, olha para trás para ver se vem alguém e abaixa a luz. Uma vez você foi atrás dela, o caminho todo, porque não ir parecia falta de educação. Ela ficou tão contente que se esqueceu de fazer mal a você.",
        'Você achava que o Lich King ia falar de poder. Ele estava sentado entre listas de impostos e meia carta, com uma pena na mão, e não levantou os olhos. A Ashroad Company tinha vindo buscá-lo no dia certo, com um cobertor limpo, e ele mandou um criado ao portão: "Diga que esperem. Estou quase acabando." Quando voltaram na manhã seguinte, o muro já estava começado. Todos os que morreram no reino dele depois disso também tiveram que esperar.',
        "Agora você sabe para que serviam as carroças, e de quem eram as cinzas que deram nome à estrada. Você largou a pena por ele, já que os dedos dele tinham crescido em volta dela. À noitinha ele já a tinha pegado de novo. Você ouvia o arranhar no papel enquanto subia pelo buraco que tinha aberto no muro dele, e se perguntou quantas vezes já tinha morrido desde que chegou a Vael, e por que nunca tinha achado isso estranho.",
      ],
    },
    the_shadowlands: {
      title: "The Shadowlands",
      sub: "Zona 4",
      paras: [
        "Não há nada de errado com as Shadowlands, fora o fato de que ninguém devia ficar lá. Era um campo largo e sem graça onde as carroças paravam ao anoitecer e se trocavam os cavalos. Quando o muro subiu, os que já tinham passado esperaram ali pelo resto da família. Esperam até hoje. Dá para distinguir os primeiros dos últimos. Os primeiros já não têm rosto.",
        "Eles não odeiam você. Seguram você como quem, no meio da multidão, segura uma manga para perguntar se há notícias, e esqueceram a força que uma mão deve ter. Um homem de armadura negra guarda um lugar na fila para o irmão. Há trezentos anos expulsa tudo o que chega perto. O irmão está quatro lugares atrás, e nenhum dos dois reconhece o outro.",
        "Gente demais ficou tempo demais em pé no mesmo ponto, e ali o chão se rasgou. O que espiou pelo rasgo foi o Voidspawn. Ele não tem mãe nem terra, só a única coisa que todos aqueles lhe deram: vigia a estrada, à espera de carroças. Seus olhos vermelhos nunca se fecharam, porque justo nessa hora podia vir uma. Você foi a primeira coisa que se mexeu naquela estrada em toda a vida dele, e ele veio correndo ao seu encontro.",
        "Você abriu caminho a golpes, porque é isso que você faz. Depois, no silêncio, fez uma coisa que nunca contou a ninguém. Leu para eles o livro de registros. Leu nomes até perder a voz e, a cada dez ou vinte, um vulto em algum ponto daquele campo cinzento endireitava um pouco as costas. Ninguém se apresentou pelo último nome da página. Nem você tinha conseguido ler direito. A tinta tinha escorrido ali.",
      ],
    },
    molten_peak: {
      title: "Molten Peak",
      sub: "Zona 5",
      paras: [
        "Cada morto pagava uma moeda, e nunca foram os carroceiros que ficaram com ela. As moedas subiam até Molten Peak, entravam no fogo e viravam dobradiças. No fim da estrada há um portão. Ele é pesado e vive se gastando, então nunca faltou trabalho. Cada mendigo e cada rainha que passou por ele pagou por um pedacinho igual dele. Você pensou nas fileiras do Chieftain, milhares de moedas que ele nunca pôde mandar adiante, e pensou no seu machado.",
        "O Infernal Lord é o ferreiro. Disseram a ele que o fogo não podia apagar, e ninguém veio dizer mais nada. Quando as moedas pararam, ele queimou o carvão, depois as vigas do próprio teto, depois a montanha. As Phoenixes que fazem ninho em cima da chaminé são as únicas criaturas da estrada inteira que voltam porque querem. Elas observam vocês todos fazerem o mesmo sem querer, e você juraria que acham graça.",
        "Ele acertou você com o martelo da Company, e você reconheceu a roda gravada nele: a essa altura já a tinha visto nas fivelas, no livro de registros e em cima da porta de um estábulo em Vael. Na bigorna havia uma dobradiça com uma rachadura do tamanho do seu braço. Ele tentava consertá-la com nada desde antes de existirem reis. Você levou o martelo porque valia uma fortuna. De pouquíssimas coisas na vida você tem vergonha, e essa é uma.",
      ],
    },
    frozen_wastes: {
      title: "Frozen Wastes",
      sub: "Zona 6",
      paras: [
        "Aqui as carroças ganhavam patins, e quem puxava eram os Frost Giants. Faziam isso pela companhia. Um gigante vive muito e raramente encontra alguém, e os mortos sabem ouvir. O último comboio foi apanhado pelo frio que veio depois do muro, quando já não havia movimento para manter a passagem aberta. Dá para ver as costas dos gigantes no gelo, curvadas para a frente, todas no mesmo passo. Os que se soltaram nunca aprenderam a andar sozinhos, e puxam o que encontram.",
        "O Frozen Lich subiu até aqui a trabalho. Era médico do rei de trás do muro e tinha ordens de descobrir o que acontece com um homem que só vai até a metade do caminho. Era um sujeito minucioso, e começou por si mesmo. As anotações ainda são legíveis. As primeiras noventa páginas são sobre o rei. Na última, ele pede que alguém faça a gentileza de avisar à esposa qual das metades dele está voltando para casa.",
        "O Frozen Overlord era o intendente desse último comboio. Deitou os passageiros em fileiras, cada um com um cobertor e uma moeda, com os pés voltados para o portão, e ficou em pé na frente deles, contra o vento. Está lá até hoje. Todos continuam tal como ele os recebeu. Você já conheceu heróis com canções em seu nome que fizeram menos. Ele pediu a você um papel com uma roda, e você só tinha uma espada para mostrar.",
      ],
    },
    the_abyssal_depths: {
      title: "The Abyssal Depths",
      sub: "Zona 7",
      paras: [
        "O mar nem sempre esteve no caminho. Ele entrou pela estrada baixa numa única noite, e o barqueiro, que não tinha barco para tanta gente à espera na praia, levantou o cais com todo mundo em cima e começou a andar. Esse era o Drowned Colossus. No segundo dia a água se fechou sobre ele. Ele continuou andando pelo fundo, com os braços acima da cabeça, e nem para se salvar quis largar o que carregava. Carrega até hoje. Não sobrou ninguém lá em cima que pudesse mandá-lo parar.",
        "Lá embaixo você pescou o jantar, minerou o recife e cortou madeira à deriva como em qualquer dia de trabalho, e se deu conta de como tinha sentido pouco medo até ali. Quem mergulha com um fôlego só devia ter medo. Você pensou no poço de Vael, e em acordar ao lado dele de cabelo molhado. É um poço seco. Você já tinha descido um balde ali, na primeira semana, e ouviu a batida na pedra.",
      ],
    },
    ruins: {
      title: "Ruins",
      sub: "Zona 8",
      paras: [
        "As Drowned Ruins eram a sede da firma. Não há palavra mais nobre para isso. Havia mesas, escaninhos, um estábulo para duzentos cavalos e uma sala onde quem não sabia escrever dizia o nome a gente que tinha aprendido a ter paciência. Os escriturários continuam arquivando. O papel acabou, e eles arquivam o que entrar pela porta. Da primeira vez puseram você no M, e levou uma hora para sair de lá.",
        "O Relic Wraith tinha uma única tarefa, guardar os livros até que os donos viessem buscá-los. Ninguém veio. Ele tinha esquecido o que era um livro, e o que era um dono, e só lhe restava o guardar. Quando você tirou da mochila o livro de registros, ele parou no meio de um golpe que teria matado você. Com todo o cuidado, virou até a última página, pôs o livro ao lado do que estava na estante e deixou você comparar os dois. Naquela cópia ninguém tinha derramado nada.",
        "O último nome era o seu. Ao lado estavam sua aldeia, o dia e, na coluna da passagem: paga. Você tinha vindo pela estrada numa daquelas carroças estreitas, debaixo de um cobertor, e Vael era o pátio onde a roda quebrou. Em Vael todos eram passageiros. A mulher do livro continua anotando as chegadas. A moeda que o Chieftain tinha separado, quente na mão fechada, era a única que havia chegado a ele desde o muro. Ele estava guardando o seu lugar.",
      ],
    },
    stormcaller: {
      title: "Stormcaller",
      sub: "Zona 9",
      paras: [
        "Acima das ruínas há escadas, e acima das escadas há mau tempo. A Stormcaller foi contratada para tocar um sino. Em noites claras dava para ouvi-lo até nos campos, e quem estivesse perdido na estrada se virava para ele. Quando começou a vir menos gente, ela tocou mais forte. Quando não veio mais ninguém, tirou o sino do lugar, porque era claramente pequeno demais, e passou a usar o céu.",
        "Ela é muito velha, completamente surda e acredita que o silêncio é culpa dela. Você gritou que eles não podiam vir, que havia um muro, um mar, uma montanha que tinha devorado a si mesma. Ela viu sua boca se mexer e não coube em si de alegria. Passageiro à vista! Tocou para você com tudo o que tinha. Aquilo jogou você quatro lances de escada abaixo, e você acordou ao lado do poço seco, de cabelo molhado, e começou a subir de novo.",
        "Na nona vez, você não sacou arma nenhuma. Subiu pelo meio dos raios com as mãos abertas, sentou ao lado dela e segurou seus pulsos até que parassem. O silêncio chegou ao mar, e as ondas se deitaram. Foi a única luta da estrada inteira que você venceu acabando com ela, e isso lhe deu orgulho. Você devia ter se perguntado quem mais podia estar se guiando pelo barulho.",
        "Da plataforma dela dá para ver o portão. É menor do que se imagina, e estava aberto mais ou menos na largura de um homem. Na fresta havia uma coisa escura que você tomou por uma sombra, até ela passar o peso de uma perna para a outra.",
      ],
    },
    the_celestial_realm: {
      title: "The Celestial Realm",
      sub: "Zona 10",
      paras: [
        "Os Celestials lhe deram sopa. Você esperava trombetas, e eles lhe deram uma cadeira numa cozinha limpa, penduraram seu casaco e perguntaram dos seus pés. No Celestial Realm nada morre e nada se atrasa. Eles são corteses, nunca se cansam, e cada um que passava fechava uma janela, por causa da corrente de ar.",
        "Ela vinha do portão, explicaram. Ele devia estar fechado fazia muito tempo, desde que o movimento acabou, mas havia um homem parado no vão. Por causa dele entrava o frio e, com o frio, um som como o de muita gente esperando. Ele se chamava Vaelthrax. Enquanto estivesse ali, disseram, nada lá embaixo poderia descansar. Não pediram nada a você. Só comentaram que, no caminho, você já tinha cuidado de tantos outros.",
        "Você reconheceu o nome antes de acabar a sopa. Quando as últimas carroças subiram, os cavalariços, as cozinheiras e as crianças ficaram no pátio esperando o capitão, e deram ao lugar o nome dele, como quem deixa um lampião na janela. A tábua do pintor era curta. Cabiam quatro letras e um pedacinho da quinta.",
        "Ele tinha as costas apoiadas num dos batentes e as duas mãos no portão, e estava ali havia tanto tempo que os calcanhares tinham cavado duas covas na soleira. Viu chegar alguém que não conhecia, com o martelo do ferreiro, o livro do Elder e o sangue de todos os que ele tinha posto de guarda naquela estrada. Para lutar com você, teve que tirar uma das mãos. Mesmo assim foi o dia mais longo da sua vida. A essa altura você lutava muito bem. Tinha praticado tanto.",
      ],
    },
    the_gate_closes: {
      title: "O Portão se Fecha",
      sub: "Início do Capítulo 2",
      paras: [
        "O portão não bateu. Girou sem pressa nenhuma, em dobradiças que dez mil anos de mendigos e rainhas tinham pagado, e se fechou com o clique de um armário bem feito. No Realm, a corrente de ar parou. Os Celestials agradeceram e devolveram seu casaco, que tinham remendado. Atrás do portão, ou na frente dele, o som de gente esperando também tinha parado, e você ficou ali, tentando lembrar de que lado estava.",
        "Então você entendeu o que ele vinha fazendo. Alguns ainda conseguiam passar. Não muitos: uma criança que tinha se esgueirado pelo muro, um passageiro dos gigantes que acordou e saiu andando, de vez em quando alguém do campo cinzento que tinha ouvido lerem um nome. Subiam as escadas guiados pelo som da tempestade, um num ano, um em dez, e encontravam uma fresta da largura de um homem, porque um homem a segurava aberta. Vaelthrax não tinha tirado o descanso de ninguém lá embaixo. Ele era o único descanso que havia.",
        "Você voltou para casa descendo a estrada de ponta a ponta, e todos estavam lá. A Stormcaller tateava em busca do sino. O Overlord estava de pé diante das suas fileiras. O ferreiro procurava o martelo, você o devolveu, e ele ficou olhando para você por muito tempo. Todos tinham se levantado outra vez, como sempre fazem, e como você sempre faz. Já não havia outro lugar para onde ir.",
        "O Chieftain estava contando. Você sentou na tenda dele e disse o que tinha comprado com a moeda que não era de fileira nenhuma. Ele pensou no assunto. Depois pegou uma da ponta da fileira mais próxima, soprou nela, esfregou na manga e fechou a mão em volta, e com a outra apontou para a porta, e para os campos, e para todo o trabalho que havia neles.",
        "Em Vael era meio-dia, e a galinha da crista rasgada estava no buraco da cerca. Ao lado do poço havia um velho sentado, de cabelo molhado, que ninguém tinha visto antes. Ele virava e revirava as mãos no colo, como se fizesse tempo que não podia usá-las. A mulher do livro tinha perguntado o nome dele, escrito quatro letras e parado.",
        "Ele não fez nenhuma censura. Perguntou se aquilo ali era um estábulo, e se alguém naquele lugar sabia consertar uma roda. Você disse que entendia de madeira e de ferro, um pouco de fogo e de cada passo da estrada. Foi buscar o machado. Um portão feito de moedinhas se abre com moedinhas, disse ele, e seria preciso um bocado delas. Então você começou pela primeira árvore, e ela estava lá, de pé outra vez, como sempre.",
      ],
    },
  },
} satisfies Partial<Language>;
