/*
 * Holds the Spanish story text, one chapter per zone in travel order and a closing chapter that
 * leads into the next part. Each chapter sits under a fixed identifier and has a title, a short
 * subtitle and an ordered list of paragraphs. It is pure data, which the Spanish index spreads
 * into its table under the lore group. The chapters form one continuous story, so later ones rely
 * on objects, phrases and names planted in earlier ones, and an edit in one place can break a
 * payoff elsewhere.
 */
import type { Language } from "../../core/text";

/**
 * Recurring wording has to stay aligned across chapters. The Chieftain's odd coin belongs to no
 * "hilera" in the first chapter, is explained in ruins and returns in the last. The smeared final
 * name in the_shadowlands is the one read clearly in ruins. The sign with room for four letters
 * and part of a fifth works because Vaelthrax starts with the four letters of Vael, so neither
 * name can be changed alone. Paragraph counts vary from two in the_abyssal_depths to six in
 * the_gate_closes, so readers of this data cannot assume a fixed length.
 */
export default {
  lore: {
    verdant_meadows: {
      title: "Verdant Meadows",
      sub: "Zona 1",
      paras: [
        "No recuerdas la última legua antes de Vael. Recuerdas un camino con hierba entre las rodadas, un carro que iba en tu misma dirección y luego una puerta, un pozo y una mujer que te puso en las manos un hacha de cobre porque quedaba poca leña. Te preguntó tu nombre y lo apuntó. No te preguntó de dónde venías. En Vael nadie lo pregunta.",
        "El trabajo es sencillo y las Verdant Meadows son amables. Talas un árbol y, cuando has terminado de llevar los troncos a casa, ya está otra vez en pie. Le retuerces el pescuezo a una gallina por la mañana, y a mediodía la misma gallina, con la misma cresta rota, vuelve a estar en el mismo hueco de la cerca. Los granjeros dicen que la tierra es buena. Al tercer día un goblin te atravesó con una lanza, y despertaste junto al pozo con el pelo mojado y dolor de cabeza, y la mujer del libro te dijo que se cenaba a las seis.",
        "Aquí los goblins no roban. Cobran. Se plantan donde un camino viejo sale de los campos, extienden la mano y llevan en el cinturón una hebilla de latón con una rueda. Un anciano de Vael llevó esa misma hebilla cuando la Ashroad Company aún tenía su patio en el pueblo. Una moneda por cabeza, te contó, y a nadie le pidieron nunca dos. Entonces se acordó de que se le enfriaba la sopa.",
        "El Goblin Chieftain tiene sus monedas en hileras por el suelo de la tienda, miles de ellas, y no ha gastado ni una. Peleó contigo por esas hileras como otro pelearía por sus hijos. Cuando quedó inmóvil, sobraba una moneda que no pertenecía a ninguna. La había guardado en el puño cerrado, y estaba tibia. Con ella te compraste un hacha mejor. Era una buena hacha.",
      ],
    },
    darkwood_forest: {
      title: "Darkwood Forest",
      sub: "Zona 2",
      paras: [
        "Donde el camino entra en el Darkwood, los árboles crecen en las rodadas. Algunos han atravesado los propios carros y se los han llevado hacia arriba, de modo que caminas bajo los ejes y ves las tablas por debajo. Son largos y estrechos, esos carros. En cada uno cabe una persona, tumbada. Los Dire Wolves que te siguen llevan al cuello un cuero muy gastado, y cuando los llamas como llama un carretero se detienen y, por un momento, menean la cola.",
        "En medio del bosque hay un vado que las crecidas de primavera hacen demasiado hondo para las ruedas. El Moss Giant Elder se metía en él hasta el pecho y pasaba los carros a hombros, uno por uno, sin mojar las mantas. Luego dejaron de llegar carros, y alguien le dijo que se sentara a esperar. Se sentó. No ha hecho otra cosa mala en toda su vida. El musgo de sus rodillas es más viejo que las murallas de Vael.",
        "No quería dejarte pasar sin carro, y tú no tenías carro. Te llevó casi todo el día. Bajo su mano, tan seco como a la hora en que lo pusieron allí, había un registro de la Ashroad Company: nombres en una columna, aldeas en la siguiente y en la tercera una sola palabra, una y otra vez, de cien manos distintas. Entregado. En la última página alguien había rellenado solo los nombres.",
      ],
    },
    ancient_dungeon: {
      title: "Ancient Dungeon",
      sub: "Zona 3",
      paras: [
        "El camino termina en un muro. Es un muro magnífico. Alguien hizo que los mejores albañiles de un reino lo levantaran justo encima de las rodadas, y detrás un salón, y bajo el salón las celdas, y allí metió a los carreteros que habían ido a preguntar cuándo podrían seguir. Aún se lee lo que arañaron junto a las puertas. No contaban los días. Contaban pasajeros.",
        "El Restless Ghost de la galería de abajo es una niña de unos nueve años con un farol. Iba delante de los carros para que los caballos vieran los baches. Todavía camina hasta el muro, levanta la luz, mira atrás por si la sigue alguien y la baja. Una vez la seguiste hasta el final, porque no hacerlo parecía de mala educación. Se alegró tanto que se le olvidó hacerte daño.",
        "Habías imaginado que el Lich King hablaría de poder. Estaba sentado entre listas de impuestos y media carta, con una pluma en la mano, y no levantó la vista. La Ashroad Company había ido a buscarlo el día que tocaba, con una manta limpia, y él había mandado a un criado a la puerta: «Diles que esperen. Ya casi termino». Cuando volvieron a la mañana siguiente, había mandado empezar el muro. Desde entonces, todo el que moría en su reino tuvo que esperar también.",
        "Así que ya sabes para qué eran los carros, y de quién son las cenizas que dieron nombre al camino. Le dejaste tú la pluma en la mesa, porque los dedos le habían crecido alrededor. Al anochecer ya la había cogido otra vez. La oíste rascar el papel mientras salías por el agujero que habías abierto en su muro, y te preguntaste cuántas veces habías muerto desde que llegaste a Vael, y por qué nunca te había parecido raro.",
      ],
    },
    the_shadowlands: {
      title: "The Shadowlands",
      sub: "Zona 4",
      paras: [
        "A las Shadowlands no les pasa nada malo, salvo que nadie tenía que quedarse allí. Eran un campo ancho y aburrido donde los carros paraban al caer la tarde y se cambiaban los caballos. Cuando se levantó el muro, los que ya lo habían dejado atrás esperaron aquí al resto de su familia. Siguen esperando. Se distingue a los primeros de los últimos. Los primeros ya no tienen cara.",
        "No te odian. Te agarran como se agarra una manga entre el gentío, para preguntar si hay noticias, y han olvidado cuánta fuerza debe tener una mano. Un hombre de armadura negra le guarda el sitio en la cola a su hermano. Lleva trescientos años echando a golpes a todo el que se acerca. El hermano está cuatro puestos más atrás, y ninguno de los dos conoce al otro.",
        "Demasiada gente ha estado demasiado tiempo de pie en un mismo sitio, y ahí el suelo se ha rasgado. Lo que se asomó por el desgarrón fue el Voidspawn. No tiene madre ni patria, solo lo único que le dieron entre todos: vigila el camino por si viene un carro. Sus ojos rojos no se han cerrado nunca, no vaya a ser que el carro llegue justo entonces. En toda su vida, lo primero que se movió por ese camino fuiste tú, y corrió a tu encuentro.",
        "Te abriste paso a tajos, porque es lo que haces. Después, en el silencio, hiciste algo que no le has contado a nadie. Les leíste el registro. Leíste nombres hasta quedarte sin voz, y cada diez o cada veinte, en algún lugar de aquel campo gris, una silueta se enderezaba un poco. Al último nombre de la página no acudió nadie. Tampoco tú lo habías leído bien. Allí se había corrido la tinta.",
      ],
    },
    molten_peak: {
      title: "Molten Peak",
      sub: "Zona 5",
      paras: [
        "Cada muerto pagaba una moneda, y los carreteros nunca se quedaron con ella. Las monedas subían a Molten Peak, iban al fuego y se forjaban en goznes. Al final del camino hay una puerta. Pesa mucho y no deja de gastarse, así que nunca faltaba trabajo. Cada mendigo y cada reina que la cruzaban habían pagado el mismo pedacito de ella. Pensaste en las hileras del Chieftain, miles de monedas que nunca había podido enviar, y pensaste en tu hacha.",
        "El Infernal Lord es el herrero. Le dijeron que el fuego no debía apagarse, y nadie ha ido a decirle otra cosa. Cuando dejaron de llegar monedas quemó el carbón, luego las vigas de su propio tejado, luego la montaña. Los Phoenixes que anidan sobre su chimenea son las únicas criaturas de todo el camino que vuelven porque quieren. Ven a los demás hacerlo sin querer, y jurarías que les divierte.",
        "Te golpeó con el martillo de la Company, y reconociste la rueda que llevaba grabada, porque para entonces ya la habías visto en las hebillas, en el registro y sobre la puerta de una cuadra de Vael. En el yunque había un gozne con una grieta tan larga como tu brazo. Llevaba intentando repararlo, sin nada con que hacerlo, desde antes de que hubiera reyes. Te llevaste su martillo porque valía una fortuna. De muy pocas cosas te has avergonzado, y esa es una.",
      ],
    },
    frozen_wastes: {
      title: "Frozen Wastes",
      sub: "Zona 6",
      paras: [
        "Aquí los carros pasaban a ir sobre patines, y los Frost Giants tiraban de ellos. Lo hacían por la compañía. Un gigante vive mucho y rara vez se cruza con nadie, y los muertos saben escuchar. Al último convoy lo atrapó el frío que vino después del muro, cuando ya no había tráfico que mantuviera abierto el paso. En el hielo se ven las espaldas de los gigantes, inclinadas hacia delante, todas al mismo paso. Los que se soltaron nunca han aprendido a caminar sin carga, y tiran de lo que encuentran.",
        "El Frozen Lich subió hasta aquí por trabajo. Era el médico del rey de detrás del muro, y tenía órdenes de averiguar qué le pasa a un hombre que solo hace la mitad del camino. Era meticuloso y empezó por sí mismo. Sus notas aún se pueden leer. Las primeras noventa páginas tratan del rey. En la última pide que alguien tenga la bondad de decirle a su esposa cuál de sus dos mitades va camino de casa.",
        "El Frozen Overlord era el intendente de aquel último convoy. Acostó a sus pasajeros en hileras, cada uno con una manta y una moneda, con los pies hacia la puerta, y se puso delante de ellos para cortar el viento. Ahí sigue. Están todos tal como se los entregaron. Has conocido a héroes con canciones propias que hicieron menos. Te pidió un papel con una rueda, y tú no tenías nada que enseñarle más que una espada.",
      ],
    },
    the_abyssal_depths: {
      title: "The Abyssal Depths",
      sub: "Zona 7",
      paras: [
        "El mar no siempre estuvo en medio. Cubrió el camino bajo en una sola noche, y el barquero, que no tenía barca lo bastante grande para lo que esperaba en la orilla, levantó el embarcadero con todos encima y echó a andar. Ese era el Drowned Colossus. El agua se cerró sobre él al segundo día. Siguió caminando por el fondo con los brazos en alto, y no quiso soltar lo que llevaba para salvarse. Aún lo lleva. Ya no queda nadie encima que pueda decirle que pare.",
        "Allá abajo pescaste tu cena, picaste en el arrecife y cortaste madera a la deriva como en cualquier otro día de trabajo, y caíste en la cuenta de lo poco que habías temido nunca. Quien bucea con una sola bocanada de aire debería tener miedo. Pensaste en el pozo de Vael, y en despertar a su lado con el pelo mojado. Es un pozo seco. Tú echaste allí un cubo, en tu primera semana, y lo oíste dar contra la piedra.",
      ],
    },
    ruins: {
      title: "Ruins",
      sub: "Zona 8",
      paras: [
        "Las Drowned Ruins eran las oficinas centrales. No hay una palabra más grandiosa para aquello. Había escritorios, casilleros, una cuadra para doscientos caballos y una sala donde a los que no sabían escribir les preguntaba el nombre gente a la que habían enseñado a tener paciencia. Los escribientes siguen archivando. Se han quedado sin papel, y archivan lo que entre por la puerta. A ti, la primera vez, te pusieron en la M, y tardaste una hora en salir.",
        "El Relic Wraith tenía un solo cometido: guardar los libros hasta que sus dueños vinieran por ellos. No vino nadie. Había olvidado qué era un libro y qué era un dueño, y ya solo le quedaba guardar. Cuando sacaste el registro de la mochila se detuvo en mitad de un golpe que te habría matado. Buscó la última página con muchísimo cuidado, lo puso junto al ejemplar del estante y te dejó comparar los dos. En la copia de allí nadie había derramado nada.",
        "El último nombre era el tuyo. Al lado estaba tu aldea, y el día, y en la columna del pasaje: pagado. Habías subido por el camino en uno de aquellos carros estrechos, con una manta por encima, y Vael era el patio donde se rompió la rueda. En Vael todos eran pasajeros. La mujer del libro sigue apuntando llegadas. La moneda que el Chieftain guardaba aparte, tibia en el puño, era la única que le había llegado desde el muro. Te estaba guardando el sitio.",
      ],
    },
    stormcaller: {
      title: "Stormcaller",
      sub: "Zona 9",
      paras: [
        "Por encima de las ruinas hay escaleras, y por encima de las escaleras hay tormenta. A la Stormcaller la contrataron para tocar una campana. En las tardes claras se oía hasta en las praderas, y quien se había perdido en el camino se volvía hacia ella. Cuando empezaron a venir menos, tocó más fuerte. Cuando no vino nadie, descolgó la campana, porque estaba claro que era demasiado pequeña, y empezó a usar el cielo.",
        "Es muy vieja y está bastante sorda, y cree que el silencio es culpa suya. Le gritaste que no podían venir, que había un muro, un mar, una montaña que se había devorado a sí misma. Ella vio que movías la boca y no cabía en sí de gozo. ¡Alguien que viajaba! Tocó para ti con todo lo que tenía. Te tiró cuatro tramos de escalera abajo, y despertaste junto al pozo seco con el pelo mojado, y empezaste a subir otra vez.",
        "La novena vez no sacaste ningún arma. Subiste entre los relámpagos con las manos abiertas, te sentaste a su lado y le sujetaste las muñecas hasta que se quedaron quietas. El silencio llegó al mar, y las olas se tumbaron. Fue el único combate de todo el camino que ganaste poniéndole fin, y eso te llenó de orgullo. Deberías haberte preguntado quién más podía estar guiándose por el ruido.",
        "Desde su plataforma se ve la puerta. Es más pequeña de lo que uno pensaría, y estaba abierta más o menos el ancho de un hombre. En el hueco había algo oscuro que tomaste por una sombra, hasta que pasó el peso de una pierna a la otra.",
      ],
    },
    the_celestial_realm: {
      title: "The Celestial Realm",
      sub: "Zona 10",
      paras: [
        "Los Celestials te dieron sopa. Esperabas trompetas, y te sentaron en una cocina limpia, te colgaron el abrigo y te preguntaron por los pies. En el Celestial Realm nada muere y nada llega tarde. Son corteses, nunca se cansan, y todos y cada uno cerraban una ventana al pasar, por la corriente.",
        "Venía de la puerta, te explicaron. Tendría que haberse cerrado hace mucho, cuando se acabó el tráfico, pero había un hombre en medio. Por su culpa entraba el frío, y con el frío un sonido como de muchísima gente esperando. Se llamaba Vaelthrax. Mientras él estuviera allí, decían, nada de lo de abajo podría descansar. No te pidieron nada. Solo comentaron que ya te habías encargado de tantos otros por el camino.",
        "Supiste de quién era el nombre antes de acabarte la sopa. Cuando subieron los últimos carros, los mozos de cuadra, los cocineros y los niños se quedaron en el patio esperando a su capitán, y le pusieron su nombre al lugar, como quien deja una lámpara en la ventana. El pintor tenía una tabla corta. Cabían cuatro letras y un trocito de la quinta.",
        "Tenía la espalda contra un poste y las dos manos contra la puerta, y llevaba allí tanto tiempo que sus talones habían gastado dos huecos en el umbral. Vio llegar a alguien con el martillo del herrero, el registro del Elder y la sangre de todos los que él había apostado en aquel camino. Tuvo que soltar una mano para luchar contigo. Aun así, fue el día más largo de tu vida. Para entonces se te daba muy bien. Habías practicado tanto.",
      ],
    },
    the_gate_closes: {
      title: "La puerta se cierra",
      sub: "Comienzo del Capítulo 2",
      paras: [
        "No dio un portazo. Giró sin ninguna prisa sobre unos goznes que habían pagado diez mil años de mendigos y reinas, y se cerró con el chasquido de un armario bien hecho. En el Realm cesó la corriente. Los Celestials te dieron las gracias y te devolvieron el abrigo, que habían remendado. Detrás de la puerta, o delante, también había cesado el sonido de la gente que esperaba, y te quedaste allí intentando pensar de qué lado estabas.",
        "Entonces entendiste lo que había estado haciendo. Unos pocos aún conseguían pasar. No muchos: un niño que se había colado por el muro, un pasajero de los gigantes que despertó y echó a andar, de vez en cuando alguien del campo gris que había oído leer un nombre. Subían las escaleras guiándose por el ruido de la tormenta, uno al año, uno cada diez, y encontraban un hueco del ancho de un hombre, porque un hombre lo sostenía. A nadie de abajo le había negado Vaelthrax el descanso. Él era todo el descanso que había.",
        "Volviste a casa recorriendo el camino entero, y allí estaban todos. La Stormcaller buscaba a tientas su campana. El Overlord seguía delante de sus hileras. El herrero andaba buscando su martillo, y se lo devolviste, y él te miró durante un buen rato. Todos se habían vuelto a levantar, como hacen siempre y como siempre haces tú. Ya no había otro sitio adonde ir.",
        "El Chieftain estaba contando. Te sentaste en su tienda y le dijiste qué habías comprado con la moneda que no era de ninguna hilera. Lo pensó. Luego tomó una del extremo de la hilera más cercana, le echó el aliento, la frotó en la manga y cerró el puño sobre ella, y con la otra mano señaló la salida, y los campos, y todo el trabajo que había en ellos.",
        "En Vael era mediodía, y la gallina de la cresta rota estaba en el hueco de la cerca. Junto al pozo había un anciano sentado, con el pelo mojado, al que nadie había visto antes. Les daba vueltas y más vueltas a las manos en el regazo, como si llevara un tiempo sin poder usarlas. La mujer del libro le había preguntado su nombre, y había escrito cuatro letras y se había detenido.",
        "No te reprochó nada. Preguntó si aquello de allí era una cuadra, y si en este lugar alguien sabía arreglar una rueda. Le dijiste que tú sabías de madera y de hierro, un poco de fuego, y cada paso del camino. Fuiste por tu hacha. Una puerta hecha de monedas pequeñas se puede abrir con ellas, dijo, y harían falta unas cuantas. Así que empezaste por el primer árbol, y ahí estaba, otra vez en pie, como siempre.",
      ],
    },
  },
} satisfies Partial<Language>;
