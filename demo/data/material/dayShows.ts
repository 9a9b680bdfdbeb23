/*
 * Gives the titles and descriptions of television shows, sorted by kind into eight lists, from
 * morning programmes to concerts. An entry is a pair, first the titles and then the descriptions,
 * each in the order English, Slovak, Czech. No keys name the languages, so position alone says
 * which is which, and two swapped strings would still compile and show the wrong language. There
 * are no ids, times or channels here: a show is known only by its list and its place in it.
 */
import type { ShowText } from './types.ts';

/**
 * The words are tied to the morning: a guest who is "already awake" or advice for "before you
 * leave home" would read oddly at night. To find one's way: the title "First Light" is at
 * [1][0][0], its Slovak form at [1][0][1] and its Czech description at [1][1][2]. Titles are
 * translated freely. "Wake Up in Ten" becomes a ten-minute warm-up in the other two languages, so
 * a title can't be checked by translating it back word for word.
 */
export const breakfast: readonly ShowText[] = [
  [
    ['Good Morning, Neighbours', 'Dobré ráno, susedia', 'Dobré ráno, sousedé'],
    [
      'Fresh coffee, the first headlines and a guest who is already awake. Live from the studio by the river.',
      'Čerstvá káva, prvé správy a hosť, ktorý je už hore. Naživo zo štúdia pri rieke.',
      'Čerstvá káva, první zprávy a host, který už je vzhůru. Živě ze studia u řeky.',
    ],
  ],
  [
    ['First Light', 'Za svitania', 'Za svítání'],
    [
      'Weather, traffic and everything that you need to know before you leave home.',
      'Počasie, doprava a všetko, čo potrebujete vedieť, kým vyjdete z domu.',
      'Počasí, doprava a vše, co potřebujete vědět, než vyjdete z domu.',
    ],
  ],
  [
    ['Bread and Honey', 'Chlieb s medom', 'Chleba s medem'],
    [
      'An easygoing morning with live music, a quick recipe and viewers on the line.',
      'Pohodové ráno so živou hudbou, rýchlym receptom a divákmi na linke.',
      'Pohodové ráno s živou hudbou, rychlým receptem a diváky na lince.',
    ],
  ],
  [
    ['Wake Up in Ten', 'Rozcvička za desať minút', 'Rozcvička za deset minut'],
    [
      'Stretching for everyone who sits a lot. No equipment, no excuses.',
      'Naťahovanie pre každého, kto veľa sedí. Bez náradia a bez výhovoriek.',
      'Protažení pro každého, kdo hodně sedí. Bez nářadí a bez výmluv.',
    ],
  ],
];

/**
 * News without a date, a name or an actual event, so that the same text fits whichever day it is
 * shown on: "the weather for tomorrow" is right every day, while a real headline would soon be
 * stale. Some texts hint at a length. "In Brief" promises a few minutes and would contradict a
 * slot of an hour, whereas "Second Reading" describes a calm talk with one guest.
 */
export const bulletins: readonly ShowText[] = [
  [
    ['The Day in Reports', 'Deň v reportážach', 'Den v reportážích'],
    [
      'The main stories of the day, with reporters on the spot and the weather for tomorrow.',
      'Hlavné udalosti dňa s reportérmi na mieste a počasím na zajtra.',
      'Hlavní události dne s reportéry na místě a počasím na zítřek.',
    ],
  ],
  [
    ['In Brief', 'Stručne', 'Stručně'],
    [
      'What happened at home and abroad, in a few minutes.',
      'Čo sa stalo doma i vo svete, v niekoľkých minútach.',
      'Co se stalo doma i ve světě, v několika minutách.',
    ],
  ],
  [
    ['Regions Today', 'Regióny dnes', 'Regiony dnes'],
    [
      'Stories from towns and villages that the big headlines leave out.',
      'Príbehy z miest a obcí, ktoré sa do veľkých titulkov nezmestia.',
      'Příběhy z měst a obcí, které se do velkých titulků nevejdou.',
    ],
  ],
  [
    ['Second Reading', 'Druhé čítanie', 'Druhé čtení'],
    [
      'A calm look at what the headlines have left open, with one guest in the studio.',
      'Pokojný pohľad na to, čo titulky nechali otvorené, s jedným hosťom v štúdiu.',
      'Klidný pohled na to, co titulky nechaly otevřené, s jedním hostem ve studiu.',
    ],
  ],
];

/**
 * "The Reporter’s Notebook" is written with a curly apostrophe, so a comparison with a title typed
 * with a straight one fails. "World in Half an Hour" names its length in all three titles and
 * suits a slot of about that length. The Slovak and Czech titles of "The Long Table" begin with a
 * preposition, "Za dlhým stolom" and "U dlouhého stolu", so inside a sentence they need quotation
 * marks to be read as a name.
 */
export const talk: readonly ShowText[] = [
  [
    ['One Chair, One Question', 'Jedno kreslo, jedna otázka', 'Jedno křeslo, jedna otázka'],
    [
      'A conversation without a script. The guest learns the question only when the cameras are on.',
      'Rozhovor bez scenára. Hosť sa otázku dozvie, až keď sa zapnú kamery.',
      'Rozhovor bez scénáře. Host se otázku dozví, až když se zapnou kamery.',
    ],
  ],
  [
    ['Behind the Numbers', 'Za číslami', 'Za čísly'],
    [
      'Prices, wages and mortgages explained so that you can use it at home.',
      'Ceny, mzdy a hypotéky vysvetlené tak, aby sa vám to hodilo aj doma.',
      'Ceny, mzdy a hypotéky vysvětlené tak, aby se vám to hodilo i doma.',
    ],
  ],
  [
    ['The Long Table', 'Za dlhým stolom', 'U dlouhého stolu'],
    [
      'Six people who disagree have dinner together. By dessert they usually listen.',
      'Šesť ľudí s rôznymi názormi si sadne k večeri. Pri dezerte sa už väčšinou počúvajú.',
      'Šest lidí s různými názory usedne k večeři. U dezertu se už většinou poslouchají.',
    ],
  ],
  [
    ['World in Half an Hour', 'Svet za pol hodiny', 'Svět za půl hodiny'],
    [
      'Correspondents on three continents tell what their neighbours talk about.',
      'Spravodajcovia z troch kontinentov rozprávajú, o čom hovoria ich susedia.',
      'Zpravodajové ze tří kontinentů vyprávějí, o čem mluví jejich sousedé.',
    ],
  ],
  [
    ['Health Without Myths', 'Zdravie bez mýtov', 'Zdraví bez mýtů'],
    [
      'Doctors answer what viewers are afraid to ask in the waiting room.',
      'Lekári odpovedajú na to, čo sa diváci v čakárni boja opýtať.',
      'Lékaři odpovídají na to, na co se diváci v čekárně bojí zeptat.',
    ],
  ],
  [
    ['The Reporter’s Notebook', 'Reportérov zápisník', 'Reportérův zápisník'],
    [
      'Three reports that took weeks to film, and what did not fit into them.',
      'Tri reportáže, ktoré vznikali týždne, a to, čo sa do nich nezmestilo.',
      'Tři reportáže, které vznikaly týdny, a to, co se do nich nevešlo.',
    ],
  ],
];

/**
 * The numbers have to agree across the languages, and nothing compares them. "One Pot Wonders"
 * promises dinner for four in thirty minutes, which is "pre štyroch" and "tridsať minút" in
 * Slovak, "pro čtyři" and "třicet minut" in Czech; a change to one text means a change to all
 * three. The same goes for the hours in "The Village Bakery", lit at three and fragrant by seven.
 * "Today" in the first entry works because no date stands beside it.
 */
export const cooking: readonly ShowText[] = [
  [
    ['Sunday Every Day', 'Nedeľa každý deň', 'Neděle každý den'],
    [
      'Grandmother’s recipes in half the time. Today with what the garden gave.',
      'Babičkine recepty za polovičný čas. Dnes z toho, čo dala záhrada.',
      'Babiččiny recepty za poloviční čas. Dnes z toho, co dala zahrada.',
    ],
  ],
  [
    ['One Pot Wonders', 'Všetko v jednom hrnci', 'Vše v jednom hrnci'],
    [
      'Dinner for four, one pot to wash. The cook has thirty minutes.',
      'Večera pre štyroch, jeden hrniec na umytie. Kuchár má tridsať minút.',
      'Večeře pro čtyři, jeden hrnec na umytí. Kuchař má třicet minut.',
    ],
  ],
  [
    ['The Village Bakery', 'Dedinská pekáreň', 'Vesnická pekárna'],
    [
      'The oven is lit at three in the morning. By seven the whole street smells of bread.',
      'Pec sa rozkuruje o tretej ráno. O siedmej vonia chlebom celá ulica.',
      'Pec se roztápí ve tři ráno. V sedm voní chlebem celá ulice.',
    ],
  ],
  [
    ['Knives on the Table', 'Nože na stôl', 'Nože na stůl'],
    [
      'Two amateurs, one famous chef and a basket full of surprises.',
      'Dvaja amatéri, jeden slávny šéfkuchár a košík plný prekvapení.',
      'Dva amatéři, jeden slavný šéfkuchař a košík plný překvapení.',
    ],
  ],
  [
    ['Salt, Fire, Patience', 'Soľ, oheň, trpezlivosť', 'Sůl, oheň, trpělivost'],
    [
      'Slow cooking over an open flame with a guest who has all day.',
      'Pomalé varenie na otvorenom ohni s hosťom, ktorý má celý deň.',
      'Pomalé vaření na otevřeném ohni s hostem, který má celý den.',
    ],
  ],
];

/**
 * "Green Fingers" is "Zelené prsty" in both Slovak and Czech. The string stands there twice on
 * purpose of position: with one of them left out, the third place would be empty and Czech would
 * have no title. Equal neighbours are therefore no mistake, and a title alone doesn't always tell
 * its language. The architect in "Small Flat, Big Plans" is a woman in both translations, which
 * the English doesn't show, and the words around her are inflected to match.
 */
export const home: readonly ShowText[] = [
  [
    ['House with a Past', 'Dom s minulosťou', 'Dům s minulostí'],
    [
      'A young couple buys a ruin and finds out what is under the plaster.',
      'Mladý pár si kúpi ruinu a zisťuje, čo sa skrýva pod omietkou.',
      'Mladý pár koupí ruinu a zjišťuje, co se skrývá pod omítkou.',
    ],
  ],
  [
    ['Green Fingers', 'Zelené prsty', 'Zelené prsty'],
    [
      'What to sow this week, what to leave alone and how to save a tired lawn.',
      'Čo tento týždeň zasiať, čo nechať tak a ako zachrániť unavený trávnik.',
      'Co tento týden zasít, co nechat být a jak zachránit unavený trávník.',
    ],
  ],
  [
    ['Small Flat, Big Plans', 'Malý byt, veľké plány', 'Malý byt, velké plány'],
    [
      'Thirty square metres, a family of three and an architect who likes puzzles.',
      'Tridsať štvorcových metrov, trojčlenná rodina a architektka, ktorá má rada hlavolamy.',
      'Třicet metrů čtverečních, tříčlenná rodina a architektka, která má ráda hlavolamy.',
    ],
  ],
  [
    ['The Repair Yard', 'Dvor opravárov', 'Dvůr opravářů'],
    [
      'People bring things they cannot throw away. The craftsmen rarely say no.',
      'Ľudia prinášajú veci, ktoré nedokážu vyhodiť. Remeselníci málokedy povedia nie.',
      'Lidé přinášejí věci, které nedokážou vyhodit. Řemeslníci málokdy řeknou ne.',
    ],
  ],
  [
    ['Flea Market Detectives', 'Detektívi z blšieho trhu', 'Detektivové z blešího trhu'],
    [
      'A chipped vase, a rusty box, a painting without a name. Which one is worth a fortune?',
      'Otlčená váza, hrdzavá škatuľa, obraz bez mena. Čo z toho má cenu majetku?',
      'Otlučená váza, rezavá krabice, obraz beze jména. Co z toho má cenu majetku?',
    ],
  ],
];

/**
 * The numbers here are the rules of the games, so they must stay equal in all three languages:
 * seven questions with seven planks, or a hundred passers-by and two families. "Word on the
 * Street" has one title, "Slovo z ulice", for both Slovak and Czech, so a set of all the titles
 * holds fewer entries than there are strings. The descriptions don't repeat the name of the show,
 * so one shown without its title doesn't say which quiz it belongs to.
 */
export const quiz: readonly ShowText[] = [
  [
    ['The Last Bridge', 'Posledný most', 'Poslední most'],
    [
      'Seven questions, seven planks. Whoever makes a mistake steps back to the shore.',
      'Sedem otázok, sedem dosiek. Kto sa pomýli, vracia sa na breh.',
      'Sedm otázek, sedm prken. Kdo se splete, vrací se na břeh.',
    ],
  ],
  [
    ['Everybody Knows That', 'To vie každý', 'To ví každý'],
    [
      'The questions come from a primary school. The contestants do not.',
      'Otázky sú zo základnej školy. Súťažiaci nie.',
      'Otázky jsou ze základní školy. Soutěžící ne.',
    ],
  ],
  [
    ['Word on the Street', 'Slovo z ulice', 'Slovo z ulice'],
    [
      'What did a hundred passers-by answer? Two families try to guess.',
      'Čo odpovedalo sto okoloidúcich? Dve rodiny sa to snažia uhádnuť.',
      'Co odpovědělo sto kolemjdoucích? Dvě rodiny se to snaží uhodnout.',
    ],
  ],
  [
    ['Double or Home', 'Dvojnásobok, alebo domov', 'Dvojnásobek, nebo domů'],
    [
      'Take the money and go, or risk it all on one more question.',
      'Vziať peniaze a odísť, alebo riskovať všetko na jednej otázke.',
      'Vzít peníze a odejít, nebo riskovat vše na jedné otázce.',
    ],
  ],
  [
    ['Map Without Names', 'Mapa bez mien', 'Mapa beze jmen'],
    [
      'Travellers against geographers. The only help is a picture of one street corner.',
      'Cestovatelia proti geografom. Jedinou pomôckou je fotka jedného nárožia.',
      'Cestovatelé proti geografům. Jedinou pomůckou je fotka jednoho nároží.',
    ],
  ],
];

/**
 * Two of these belong to the evening although the file is named after the day: "Evening Without a
 * Script" by its title, and the dancing show by "Tonight the couples meet the tango". That
 * sentence describes a single episode, so each broadcast that uses the text announces the tango
 * again. Slovak and Czech give the people in "Stage for One Night" a gender: the nurse and the
 * baker are women, the tram driver is a man. "Pódium na jednu noc" is the same in both.
 */
export const entertainment: readonly ShowText[] = [
  [
    ['Stage for One Night', 'Pódium na jednu noc', 'Pódium na jednu noc'],
    [
      'A nurse, a tram driver and a baker get an orchestra and three minutes. The rest is up to them.',
      'Zdravotná sestra, električkár a pekárka dostanú orchester a tri minúty. Zvyšok je na nich.',
      'Zdravotní sestra, tramvaják a pekařka dostanou orchestr a tři minuty. Zbytek je na nich.',
    ],
  ],
  [
    ['Dance Like Nobody Watches', 'Tancuj, akoby nikto nevidel', 'Tanči, jako by nikdo neviděl'],
    [
      'Well-known faces, unknown steps. Tonight the couples meet the tango.',
      'Známe tváre, neznáme kroky. Dnes večer páry čaká tango.',
      'Známé tváře, neznámé kroky. Dnes večer páry čeká tango.',
    ],
  ],
  [
    ['The Great Swap', 'Veľká výmena', 'Velká výměna'],
    [
      'Two families exchange homes, jobs and dogs for one week.',
      'Dve rodiny si na týždeň vymenia domov, prácu aj psa.',
      'Dvě rodiny si na týden vymění domov, práci i psa.',
    ],
  ],
  [
    ['Evening Without a Script', 'Večer bez scenára', 'Večer bez scénáře'],
    [
      'Five comedians, one prop and an audience that decides what happens next.',
      'Päť komikov, jedna rekvizita a publikum, ktoré rozhoduje, čo bude ďalej.',
      'Pět komiků, jedna rekvizita a publikum, které rozhoduje, co bude dál.',
    ],
  ],
  [
    ['Voices Behind the Door', 'Hlasy za dverami', 'Hlasy za dveřmi'],
    [
      'The jury hears the singers but never sees them. Neither do the viewers, until the very end.',
      'Porota spevákov počuje, ale nevidí. A diváci tiež nie, až do samého konca.',
      'Porota zpěváky slyší, ale nevidí. A diváci také ne, až do samého konce.',
    ],
  ],
];

/**
 * Slovak writes "Džez" where English and Czech have "Jazz", so a search for "Jazz" in the Slovak
 * titles finds nothing. As in the lists above, many letters carry accents: the file has to be read
 * as UTF-8, and a plain sort by character code puts a letter such as "č" behind "z", while
 * localeCompare with the right language keeps the order that readers expect. A new show needs all
 * six strings, three titles and three descriptions, before its entry is complete.
 */
export const music: readonly ShowText[] = [
  [
    ['Concert by the Water', 'Koncert pri vode', 'Koncert u vody'],
    [
      'A summer evening, a floating stage and songs that everybody can sing.',
      'Letný večer, plávajúce pódium a piesne, ktoré vie každý zaspievať.',
      'Letní večer, plovoucí pódium a písně, které umí každý zazpívat.',
    ],
  ],
  [
    ['New on the Strings', 'Novinky na strunách', 'Novinky na strunách'],
    [
      'Young bands play live in an old tram depot.',
      'Mladé kapely hrajú naživo v starom električkovom depe.',
      'Mladé kapely hrají naživo ve staré tramvajové vozovně.',
    ],
  ],
  [
    ['Three Chords and a Story', 'Tri akordy a príbeh', 'Tři akordy a příběh'],
    [
      'Songwriters tell where their best-known song comes from, and then play it the way it was first written.',
      'Pesničkári rozprávajú, odkiaľ sa vzala ich najznámejšia pieseň, a potom ju zahrajú tak, ako vznikla.',
      'Písničkáři vyprávějí, kde se vzala jejich nejznámější píseň, a pak ji zahrají tak, jak vznikla.',
    ],
  ],
  [
    ['Jazz in the Cellar', 'Džez v pivnici', 'Jazz ve sklepě'],
    [
      'A small club, a double bass and no hurry at all.',
      'Malý klub, kontrabas a žiadny zhon.',
      'Malý klub, kontrabas a žádný spěch.',
    ],
  ],
  [
    ['The Folk Chest', 'Truhlica piesní', 'Truhlice písní'],
    [
      'Dances and songs from under the mountains, with embroidery that took all winter.',
      'Tance a piesne spod hôr aj výšivky, ktoré vznikali celú zimu.',
      'Tance a písně z podhůří i výšivky, které vznikaly celou zimu.',
    ],
  ],
  [
    ['City Frequencies', 'Frekvencie mesta', 'Frekvence města'],
    [
      'Quiet electronic music and views from the roofs of big cities.',
      'Tichá elektronická hudba a pohľady zo striech veľkých miest.',
      'Tichá elektronická hudba a pohledy ze střech velkých měst.',
    ],
  ],
];
