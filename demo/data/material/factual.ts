/*
 * Holds the fixed wording for documentary and sport programmes, split by subject into six
 * independent lists. Each entry is a pair, a title and then a description, and both halves are
 * triples in the order English, Slovak, Czech. A reader therefore picks a list, then an entry,
 * then title or description, then a language, purely by position. Nothing is computed, and the
 * type import disappears when the code is compiled, so the lists need no set-up and can be read in
 * any order.
 */
import type { ShowText } from './types.ts';

/**
 * Three indexes lead to one string: `nature[1][0][2]` is 'Řeka si pamatuje', the Czech title of
 * the second entry, while `nature[1][1][0]` is its English description. Swapping two strings
 * inside a triple still type-checks when the slots are all strings, so a misplaced translation
 * shows up only as text in the wrong language. `readonly` stops callers from pushing to or sorting
 * this array through its type, but it does not freeze the array at run time.
 */
export const nature: readonly ShowText[] = [
  [
    ['Kingdom Under the Bark', 'Kráľovstvo pod kôrou', 'Království pod kůrou'],
    [
      'One old oak is home to more creatures than a whole town. The camera moves in for a year.',
      'Jeden starý dub obýva viac tvorov než celé mesto. Kamera sa k nim nasťahovala na rok.',
      'Jeden starý dub obývá víc tvorů než celé město. Kamera se k nim nastěhovala na rok.',
    ],
  ],
  [
    ['The River Remembers', 'Rieka si pamätá', 'Řeka si pamatuje'],
    [
      'From a spring in the moss down to the delta: a journey with otters, herons and floods.',
      'Od prameňa v machu až po deltu: cesta s vydrami, volavkami a povodňami.',
      'Od pramene v mechu až k deltě: cesta s vydrami, volavkami a povodněmi.',
    ],
  ],
  [
    ['Wolves at the Edge', 'Vlky na okraji', 'Vlci na okraji'],
    [
      'A pack settles within sight of a motorway. Biologists follow its first winter.',
      'Svorka sa usadí na dohľad od diaľnice. Biológovia sledujú jej prvú zimu.',
      'Smečka se usadí na dohled od dálnice. Biologové sledují její první zimu.',
    ],
  ],
  [
    ['Night Shift in the Meadow', 'Nočná zmena na lúke', 'Noční směna na louce'],
    [
      'When people go to bed, moths, bats and hedgehogs start work.',
      'Keď ľudia zaspia, pustia sa do práce mory, netopiere a ježe.',
      'Když lidé usnou, pustí se do práce můry, netopýři a ježci.',
    ],
  ],
  [
    ['Islands of Ice and Wings', 'Ostrovy ľadu a krídel', 'Ostrovy ledu a křídel'],
    [
      'A million seabirds share one cliff for six weeks. Nobody has a reserved place.',
      'Milión morských vtákov sa šesť týždňov delí o jeden útes. Rezervácie neplatia.',
      'Milion mořských ptáků se šest týdnů dělí o jeden útes. Rezervace neplatí.',
    ],
  ],
  [
    ['The Slowest Hunter', 'Najpomalší lovec', 'Nejpomalejší lovec'],
    [
      'Patience beats speed. Portraits of animals that win by waiting.',
      'Trpezlivosť poráža rýchlosť. Portréty zvierat, ktoré víťazia čakaním.',
      'Trpělivost poráží rychlost. Portréty zvířat, která vítězí čekáním.',
    ],
  ],
];

/**
 * Facts are repeated in each language and have to be changed together. The year 1938 stands in all
 * three descriptions of the first entry, and the two thousand years of 'Amber Road' are spelled
 * out as 'Dvetisíc rokov' and 'Dva tisíce let', so a search for digits will not find them. There
 * are five entries, with indexes 0 to 4; reading `history[5]` gives `undefined` rather than an
 * error, and taking a title from that would throw.
 */
export const history: readonly ShowText[] = [
  [
    ['Letters from the Attic', 'Listy z povaly', 'Dopisy z půdy'],
    [
      'A bundle tied with string brings back a love story from the year 1938.',
      'Zväzok previazaný špagátom vracia k životu príbeh lásky z roku 1938.',
      'Svazek převázaný provázkem vrací k životu příběh lásky z roku 1938.',
    ],
  ],
  [
    ['Castles Without Kings', 'Hrady bez kráľov', 'Hrady bez králů'],
    [
      'Who really lived behind the walls: cooks, stonemasons and one very tired scribe.',
      'Kto naozaj žil za hradbami: kuchári, kamenári a jeden veľmi unavený pisár.',
      'Kdo opravdu žil za hradbami: kuchaři, kameníci a jeden velmi unavený písař.',
    ],
  ],
  [
    ['The Lost Railway', 'Stratená železnica', 'Ztracená železnice'],
    [
      'A line that never appeared in any timetable. Two historians walk along what is left.',
      'Trať, ktorá sa nikdy neobjavila v cestovnom poriadku. Dvaja historici idú po tom, čo z nej zostalo.',
      'Trať, která se nikdy neobjevila v jízdním řádu. Dva historici jdou po tom, co z ní zbylo.',
    ],
  ],
  [
    ['Amber Road', 'Jantárová cesta', 'Jantarová stezka'],
    [
      'For two thousand years merchants carried drops of the northern sea to the south.',
      'Dvetisíc rokov nosili kupci kvapky severného mora na juh.',
      'Dva tisíce let nosili kupci kapky severního moře na jih.',
    ],
  ],
  [
    ['Everyday Heroes of the Century', 'Všední hrdinovia storočia', 'Všední hrdinové století'],
    [
      'A telephone operator, a miner, a village teacher. People who changed history and went home for supper.',
      'Telefonistka, baník, dedinský učiteľ. Ľudia, ktorí zmenili dejiny a išli domov na večeru.',
      'Telefonistka, horník, vesnický učitel. Lidé, kteří změnili dějiny a šli domů na večeři.',
    ],
  ],
];

/**
 * The translations carry details that a literal rewording would lose. The presenter of 'Slow Train
 * East' is a woman in all three languages: English shows it only through 'her', while Slovak and
 * Czech also use the feminine noun 'Moderátorka'. In the bicycle entry the spare tube is 'duša' or
 * 'duše', a word that also means soul, so the joke works better there than in English. Numbers are
 * written as words and inflected, so changing 'four' means checking the noun beside it too.
 */
export const travel: readonly ShowText[] = [
  [
    ['Slow Train East', 'Pomalým vlakom na východ', 'Pomalým vlakem na východ'],
    [
      'No flights, no fast trains. The presenter gets off wherever somebody invites her for tea.',
      'Žiadne lety, žiadne rýchliky. Moderátorka vystúpi všade, kde ju pozvú na čaj.',
      'Žádné lety, žádné rychlíky. Moderátorka vystoupí všude, kde ji pozvou na čaj.',
    ],
  ],
  [
    ['Over Seven Hills', 'Cez sedem kopcov', 'Přes sedm kopců'],
    [
      'Weekend walks with a view, a pub and a bus home.',
      'Víkendové túry s výhľadom, hostincom a autobusom domov.',
      'Víkendové túry s výhledem, hospodou a autobusem domů.',
    ],
  ],
  [
    ['Roof of the World on a Bicycle', 'Na bicykli strechou sveta', 'Na kole střechou světa'],
    [
      'Two friends, four thousand metres above the sea and one spare tube.',
      'Dvaja kamaráti, štyritisíc metrov nad morom a jedna náhradná duša.',
      'Dva kamarádi, čtyři tisíce metrů nad mořem a jedna náhradní duše.',
    ],
  ],
  [
    ['A Town in a Day', 'Mesto za deň', 'Město za den'],
    [
      'Twenty-four hours, one backpack and advice from people who live there.',
      'Dvadsaťštyri hodín, jeden batoh a rady od ľudí, ktorí tam žijú.',
      'Dvacet čtyři hodin, jeden batoh a rady od lidí, kteří tam žijí.',
    ],
  ],
  [
    ['The Lighthouse Keepers', 'Strážcovia majákov', 'Strážci majáků'],
    [
      'Some lamps are still lit by hand. A visit to people who have the sea for a neighbour.',
      'Niektoré lampy sa stále zapaľujú ručne. Na návšteve u ľudí, ktorí majú za suseda more.',
      'Některé lampy se stále zapalují ručně. Na návštěvě u lidí, kteří mají za souseda moře.',
    ],
  ],
];

/**
 * Slovak and Czech are close but not interchangeable, so one cannot be copied into the other's
 * slot. The drill is as high as a 'päťposchodový dom' in Slovak and a 'pětipatrový dům' in Czech,
 * with a different word for the storey. The comma in 'Stroje, ktoré hýbu horami' belongs to the
 * title, because both languages put one before a relative clause; it sits inside the quotes and
 * does not separate array items. Splitting there would turn three titles into four.
 */
export const science: readonly ShowText[] = [
  [
    ['How Hard Can It Be', 'Aké ťažké to môže byť', 'Jak těžké to může být'],
    [
      'Two engineers build at home what others build in factories. The neighbours have stopped asking.',
      'Dvaja inžinieri stavajú doma to, čo iní v továrňach. Susedia sa už prestali pýtať.',
      'Dva inženýři stavějí doma to, co jiní v továrnách. Sousedé se už přestali ptát.',
    ],
  ],
  [
    ['Questions for the Universe', 'Otázky pre vesmír', 'Otázky pro vesmír'],
    [
      'Why is the night dark? Astronomers answer with a telescope and a piece of chalk.',
      'Prečo je noc tmavá? Astronómovia odpovedajú ďalekohľadom a kúskom kriedy.',
      'Proč je noc tmavá? Astronomové odpovídají dalekohledem a kouskem křídy.',
    ],
  ],
  [
    ['Machines That Move Mountains', 'Stroje, ktoré hýbu horami', 'Stroje, které hýbou horami'],
    [
      'A tunnel thirty kilometres long and a drill as high as a five-storey house.',
      'Tunel dlhý tridsať kilometrov a vrták vysoký ako päťposchodový dom.',
      'Tunel dlouhý třicet kilometrů a vrták vysoký jako pětipatrový dům.',
    ],
  ],
  [
    ['The Brain on Holiday', 'Mozog na dovolenke', 'Mozek na dovolené'],
    [
      'What happens in our heads when we do nothing at all? More than you would think.',
      'Čo sa deje v hlave, keď nerobíme vôbec nič? Viac, než by ste čakali.',
      'Co se děje v hlavě, když neděláme vůbec nic? Víc, než byste čekali.',
    ],
  ],
];

/**
 * Each title starts with the name of the sport and a colon, in all three languages, as in 'Ice
 * Hockey: Northern Cup' and 'Hokej: Severný pohár'; a new entry should keep that pattern. The
 * cycling title is spread over several lines only because it is long, and its shape is the same as
 * the others: `sportLive[3][0][2]` is 'Cyklistika: etapa přes tři průsmyky'. Teams and players
 * stay unnamed, so the texts are not tied to a real fixture, though the football one does mention
 * autumn.
 */
export const sportLive: readonly ShowText[] = [
  [
    ['Football: League Round', 'Futbal: ligové kolo', 'Fotbal: ligové kolo'],
    [
      'The leaders visit a team that has not lost at home this autumn. Live with commentary and studio.',
      'Líder ide na ihrisko tímu, ktorý doma na jeseň ešte neprehral. Naživo s komentárom a štúdiom.',
      'Lídr jede na hřiště týmu, který doma na podzim ještě neprohrál. Živě s komentářem a studiem.',
    ],
  ],
  [
    ['Ice Hockey: Northern Cup', 'Hokej: Severný pohár', 'Hokej: Severní pohár'],
    [
      'A semi-final with two goalkeepers in the form of their lives.',
      'Semifinále s dvoma brankármi v životnej forme.',
      'Semifinále se dvěma brankáři v životní formě.',
    ],
  ],
  [
    ['Tennis: Clay Court Masters', 'Tenis: turnaj na antuke', 'Tenis: turnaj na antuce'],
    [
      'Long rallies, red dust and a young qualifier who has beaten three seeds.',
      'Dlhé výmeny, červený prach a mladá kvalifikantka, ktorá vyradila tri nasadené.',
      'Dlouhé výměny, červený prach a mladá kvalifikantka, která vyřadila tři nasazené.',
    ],
  ],
  [
    [
      'Cycling: Stage over Three Passes',
      'Cyklistika: etapa cez tri priesmyky',
      'Cyklistika: etapa přes tři průsmyky',
    ],
    [
      'One hundred and eighty kilometres, three climbs and a descent for the brave.',
      'Stoosemdesiat kilometrov, tri stúpania a zjazd pre odvážnych.',
      'Sto osmdesát kilometrů, tři stoupání a sjezd pro odvážné.',
    ],
  ],
  [
    ['Basketball: Top of the Table', 'Basketbal: súboj o vrchol', 'Basketbal: souboj o vrchol'],
    [
      'First against second. The last three games between them were decided in the final minute.',
      'Prvý proti druhému. O posledných troch vzájomných zápasoch rozhodla posledná minúta.',
      'První proti druhému. O posledních třech vzájemných zápasech rozhodla poslední minuta.',
    ],
  ],
  [
    ['Biathlon: Pursuit', 'Biatlon: stíhacie preteky', 'Biatlon: stíhací závod'],
    [
      'Four shootings, one mistake too many and everything can change.',
      'Štyri streľby, o jednu chybu viac a všetko sa môže zmeniť.',
      'Čtyři střelby, o jednu chybu víc a všechno se může změnit.',
    ],
  ],
  [
    ['Handball: European Evening', 'Hádzaná: európsky večer', 'Házená: evropský večer'],
    [
      'A full hall, a two-goal lead from the first leg and sixty fast minutes.',
      'Plná hala, náskok dvoch gólov z prvého zápasu a šesťdesiat rýchlych minút.',
      'Plná hala, náskok dvou gólů z prvního zápasu a šedesát rychlých minut.',
    ],
  ],
];

/**
 * These are programmes about sport rather than single matches, so the titles carry no sport
 * prefix, unlike those in `sportLive`. Several phrases look like slips but are meant to stand.
 * 'Third Half' is kept as an impossible third half in each language, and 'neberú servítku' is an
 * idiom for speaking bluntly, which the English gives as 'do not hold back'. Slovak spells the
 * motor sport 'Rely' where Czech has 'Rally', so making the two match would break the Slovak
 * spelling.
 */
export const sportMagazine: readonly ShowText[] = [
  [
    ['Third Half', 'Tretí polčas', 'Třetí poločas'],
    [
      'Goals, mistakes and what the cameras missed. Two former players do not hold back.',
      'Góly, chyby a to, čo kamery nezachytili. Dvaja bývalí hráči si neberú servítku.',
      'Góly, chyby a to, co kamery nezachytily. Dva bývalí hráči si neberou servítky.',
    ],
  ],
  [
    ['The Long Run', 'Beh na dlhé trate', 'Běh na dlouhou trať'],
    [
      'Portraits of athletes who finished last and came back.',
      'Portréty športovcov, ktorí skončili poslední a vrátili sa.',
      'Portréty sportovců, kteří skončili poslední a vrátili se.',
    ],
  ],
  [
    ['Goals of the Week', 'Góly týždňa', 'Góly týdne'],
    [
      'The best shots from five leagues in half an hour.',
      'Najkrajšie zásahy z piatich líg za pol hodiny.',
      'Nejkrásnější zásahy z pěti lig za půl hodiny.',
    ],
  ],
  [
    ['Engines and Mud', 'Motory a blato', 'Motory a bláto'],
    [
      'Rally, motocross and mechanics who change a gearbox in eleven minutes.',
      'Rely, motokros a mechanici, ktorí vymenia prevodovku za jedenásť minút.',
      'Rally, motokros a mechanici, kteří vymění převodovku za jedenáct minut.',
    ],
  ],
];
