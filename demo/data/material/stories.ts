/*
 * Holds the fixed wording for fiction, children's programmes, adult programmes and short films as
 * seven separate lists. Every entry pairs a title with a description, and each of these is given
 * in English, Slovak and Czech, always in that order, so the language is chosen by position and
 * not by a key. The lists share no data and run no code beyond building the arrays. An entry
 * carries no identifier, which makes its place in the list the only handle on it: inserting one in
 * the middle shifts the index of everything after it, while appending leaves earlier positions
 * alone.
 */
import type { ShowText } from './types.ts';

/** Series with a story: on television in episodes, and the first ones also as series on demand. */
export const drama: readonly ShowText[] = [
  [
    ['The House on Linden Street', 'Dom na Lipovej ulici', 'Dům v Lipové ulici'],
    [
      'Four families, one staircase and a secret that the caretaker has kept for thirty years.',
      'Štyri rodiny, jedno schodisko a tajomstvo, ktoré domovníčka stráži tridsať rokov.',
      'Čtyři rodiny, jedno schodiště a tajemství, které domovnice střeží třicet let.',
    ],
  ],
  [
    ['Winter Ward', 'Zimné oddelenie', 'Zimní oddělení'],
    [
      'A mountain hospital is cut off by snow. The new head doctor has to rely on people she does not know.',
      'Horskú nemocnicu odreže sneh. Nová primárka sa musí spoľahnúť na ľudí, ktorých nepozná.',
      'Horskou nemocnici odřízne sníh. Nová primářka se musí spolehnout na lidi, které nezná.',
    ],
  ],
  [
    ['Heirs of the Vineyard', 'Dedičia vinohradu', 'Dědicové vinohradu'],
    [
      'Three siblings inherit a vineyard, a debt and a brother that nobody told them about.',
      'Traja súrodenci zdedia vinohrad, dlh a brata, o ktorom im nikto nepovedal.',
      'Tři sourozenci zdědí vinohrad, dluh a bratra, o kterém jim nikdo neřekl.',
    ],
  ],
  [
    ['The Glassmakers', 'Sklári', 'Skláři'],
    [
      'The furnace must never go out. A family saga from a valley where everyone lives from glass.',
      'Pec nesmie nikdy vyhasnúť. Rodinná sága z doliny, kde všetci žijú zo skla.',
      'Pec nesmí nikdy vyhasnout. Rodinná sága z údolí, kde všichni žijí ze skla.',
    ],
  ],
  [
    ['Second Shift', 'Druhá smena', 'Druhá směna'],
    [
      'Nurses, drivers and bakers meet at a bus stop every evening. Their lives get on together.',
      'Sestričky, vodiči a pekári sa každý večer stretávajú na zastávke. Ich životy nastupujú spolu.',
      'Sestřičky, řidiči a pekaři se každý večer potkávají na zastávce. Jejich životy nastupují společně.',
    ],
  ],
  [
    ['Salt in the Letters', 'Soľ v listoch', 'Sůl v dopisech'],
    [
      'A postwoman reads one letter that she should have delivered, and sets out to put things right.',
      'Poštárka si prečíta list, ktorý mala doručiť, a vydá sa veci napraviť.',
      'Pošťačka si přečte dopis, který měla doručit, a vydá se věci napravit.',
    ],
  ],
  [
    ['Under One Roof Again', 'Opäť pod jednou strechou', 'Zase pod jednou střechou'],
    [
      'Grown-up children move back to their parents. Just for a week, they said in spring.',
      'Dospelé deti sa vrátia k rodičom. Len na týždeň, povedali na jar.',
      'Dospělé děti se vrátí k rodičům. Jen na týden, řekly na jaře.',
    ],
  ],
  [
    ['The Weaver’s Daughters', 'Tkáčove dcéry', 'Tkalcovy dcery'],
    [
      '1893: a strike divides a town, a factory and three sisters.',
      'Rok 1893: štrajk rozdelí mesto, továreň aj tri sestry.',
      'Rok 1893: stávka rozdělí město, továrnu i tři sestry.',
    ],
  ],
  [
    ['Platform Nine, Evening', 'Večer na deviatom nástupišti', 'Večer na devátém nástupišti'],
    [
      'Somebody waits here every Thursday. The station master decides to find out for whom.',
      'Každý štvrtok tu niekto čaká. Prednosta stanice sa rozhodne zistiť na koho.',
      'Každý čtvrtek tu někdo čeká. Přednosta stanice se rozhodne zjistit na koho.',
    ],
  ],
];

/**
 * English often leaves open whether a character is a man or a woman, but Slovak and Czech have to
 * decide. The retired judge in 'Two Keys' is 'sudkyňa' and 'soudkyně', a woman, and 'The
 * Archivist' is 'Archivárka' and 'Archivářka'. Any new text about these characters must agree with
 * that, including verb endings. Ranks are adapted rather than translated word for word: 'Chief
 * Moravec' becomes 'Kapitán Moravec'. The time 3:14 appears as digits in all three descriptions,
 * yet the preposition before it differs, 'O 3:14' in Slovak and 'Ve 3:14' in Czech, so replacing
 * the time may also affect the word in front.
 */
export const crime: readonly ShowText[] = [
  [
    ['Inspector Vesna', 'Inšpektorka Vesna', 'Inspektorka Vesna'],
    [
      'She returns to the town that she left at eighteen. The first case leads to her old classroom.',
      'Vracia sa do mesta, z ktorého v osemnástich odišla. Prvý prípad ju privedie do jej starej triedy.',
      'Vrací se do města, ze kterého v osmnácti odešla. První případ ji zavede do její staré třídy.',
    ],
  ],
  [
    ['The Marsh Files', 'Spisy z močiarov', 'Spisy z mokřadů'],
    [
      'The water keeps what people throw into it. Sometimes it gives it back.',
      'Voda si necháva, čo do nej ľudia hodia. Niekedy to však vráti.',
      'Voda si nechává, co do ní lidé hodí. Někdy to ale vrátí.',
    ],
  ],
  [
    ['Cold Trail North', 'Studená stopa na sever', 'Studená stopa na sever'],
    [
      'A truck driver disappears between two petrol stations. Only his dog arrives.',
      'Medzi dvoma čerpacími stanicami zmizne kamionista. Dorazí len jeho pes.',
      'Mezi dvěma čerpacími stanicemi zmizí kamioňák. Dorazí jen jeho pes.',
    ],
  ],
  [
    ['Two Keys', 'Dva kľúče', 'Dva klíče'],
    [
      'A locksmith and a retired judge solve crimes that nobody has reported.',
      'Zámočník a sudkyňa na dôchodku riešia zločiny, ktoré nikto nenahlásil.',
      'Zámečník a soudkyně v důchodu řeší zločiny, které nikdo nenahlásil.',
    ],
  ],
  [
    ['The Archivist', 'Archivárka', 'Archivářka'],
    [
      'Closed cases lie in the basement. She is the only one who reads them to the end.',
      'V suteréne ležia uzavreté prípady. Ona jediná ich číta až do konca.',
      'V suterénu leží uzavřené případy. Ona jediná je čte až do konce.',
    ],
  ],
  [
    ['Dead Frequency', 'Mŕtva frekvencia', 'Mrtvá frekvence'],
    [
      'At 3:14 a voice on the police radio reads out an address. Every time it is right.',
      'O 3:14 prečíta hlas v policajnej vysielačke adresu. Zakaždým je správna.',
      'Ve 3:14 přečte hlas v policejní vysílačce adresu. Pokaždé je správná.',
    ],
  ],
  [
    ['Harvest of Lies', 'Žatva lží', 'Sklizeň lží'],
    [
      'A village celebrates the harvest. In the morning a combine stands in the field with its engine running.',
      'Dedina oslavuje dožinky. Ráno stojí na poli kombajn s naštartovaným motorom.',
      'Vesnice slaví dožínky. Ráno stojí na poli kombajn s nastartovaným motorem.',
    ],
  ],
  [
    ['Chief Moravec Investigates', 'Kapitán Moravec vyšetruje', 'Kapitán Moravec vyšetřuje'],
    [
      'He hates phones, loves pastries and never forgets a shoe print.',
      'Neznáša telefóny, miluje koláče a nikdy nezabudne odtlačok topánky.',
      'Nesnáší telefony, miluje koláče a nikdy nezapomene otisk boty.',
    ],
  ],
];

/**
 * Jokes are carried over by meaning, so the three versions of an entry do not match word for word.
 * The mayor's 'sash' turns into a chain, 'reťaz' and 'řetěz', and 'Open Plan' becomes 'Jedna veľká
 * kancelária', one big office. 'Mayor by Mistake' is also feminine in the translated titles,
 * 'Starostka', in line with 'She' in the English description. When one language is edited, compare
 * the sense and not the wording of the other two. The curly apostrophe in 'residents’ meeting'
 * matters as well: a straight one would close the single-quoted string early and the code would
 * not parse.
 */
export const comedy: readonly ShowText[] = [
  [
    ['Neighbours from Upstairs', 'Susedia zhora', 'Sousedi shora'],
    [
      'The ceiling drips, the drums play and the residents’ meeting has been going on since Tuesday.',
      'Zo stropu kvapká, hore sa bubnuje a domová schôdza trvá od utorka.',
      'Ze stropu kape, nahoře se bubnuje a domovní schůze trvá od úterka.',
    ],
  ],
  [
    ['The Worst Hotel in the Mountains', 'Najhorší hotel v horách', 'Nejhorší hotel v horách'],
    [
      'One star, no lift and a cook who is afraid of knives. The inspection arrives today.',
      'Jedna hviezdička, žiadny výťah a kuchár, ktorý sa bojí nožov. Dnes príde kontrola.',
      'Jedna hvězdička, žádný výtah a kuchař, který se bojí nožů. Dnes přijede kontrola.',
    ],
  ],
  [
    ['Mayor by Mistake', 'Starostka omylom', 'Starostka omylem'],
    [
      'She only wanted to have a pothole repaired. Now she has a sash, a secretary and a brass band.',
      'Chcela len opraviť výtlk. Teraz má reťaz, sekretárku a dychovku.',
      'Chtěla jen opravit výmol. Teď má řetěz, sekretářku a dechovku.',
    ],
  ],
  [
    ['Open Plan', 'Jedna veľká kancelária', 'Jedna velká kancelář'],
    [
      'Nobody knows what the company does. The meeting about it starts in five minutes.',
      'Nikto nevie, čo firma robí. Porada o tom sa začína o päť minút.',
      'Nikdo neví, co firma dělá. Porada o tom začíná za pět minut.',
    ],
  ],
  [
    ['Grandpa Goes Online', 'Dedo je online', 'Děda je online'],
    [
      'He has two million followers and still types with one finger.',
      'Má dva milióny sledovateľov a stále píše jedným prstom.',
      'Má dva miliony sledujících a stále píše jedním prstem.',
    ],
  ],
  [
    ['The Understudies', 'Náhradníci', 'Náhradníci'],
    [
      'A theatre where the stars never turn up. The cloakroom lady knows all the parts.',
      'Divadlo, do ktorého hviezdy nikdy neprídu. Šatniarka vie všetky roly naspamäť.',
      'Divadlo, do kterého hvězdy nikdy nepřijdou. Šatnářka umí všechny role nazpaměť.',
    ],
  ],
  [
    ['Three and a Half Men of Honour', 'Traja a pol muža cti', 'Tři a půl muže cti'],
    [
      'A robbery planned to the second. Nobody thought of the parking meter.',
      'Lúpež naplánovaná na sekundu. Na parkovací automat však nikto nemyslel.',
      'Loupež naplánovaná na vteřinu. Na parkovací automat ale nikdo nemyslel.',
    ],
  ],
];

/**
 * Some character names are translated and some are not, and title and description have to agree on
 * it. Captain Button is 'Gombík' in Slovak and 'Knoflík' in Czech, and the dragon Ember is 'Uhlík'
 * in both, whereas Pip and Mimi keep their names. 'Robot Kolo' is the same in all three slots, so
 * `cartoons[5][0]` holds three equal strings; that is a full triple, not an untranslated leftover.
 * The name also plays on the Czech word for a wheel or a bicycle, which returns in the description
 * as 'jezdit na kole'. Code that spots missing translations by comparing slots would wrongly flag
 * it.
 */
export const cartoons: readonly ShowText[] = [
  [
    ['Pip the Snail Postman', 'Poštár slimáčik Pip', 'Pošťák šnek Pip'],
    [
      'He is never in time, but every letter arrives. Today he carries a birthday cake.',
      'Nikdy nepríde načas, ale každý list doručí. Dnes nesie narodeninovú tortu.',
      'Nikdy nepřijde včas, ale každý dopis doručí. Dnes nese narozeninový dort.',
    ],
  ],
  [
    ['Captain Button', 'Kapitán Gombík', 'Kapitán Knoflík'],
    [
      'A brave little captain sails through the bathroom, past the island of soap.',
      'Odvážny malý kapitán sa plaví kúpeľňou okolo mydlového ostrova.',
      'Odvážný malý kapitán pluje koupelnou kolem mýdlového ostrova.',
    ],
  ],
  [
    ['Dragon on Probation', 'Drak v skúšobnej dobe', 'Drak ve zkušební době'],
    [
      'Ember is supposed to guard a princess. He would rather bake bread.',
      'Uhlík má strážiť princeznú. Radšej by však piekol chlieb.',
      'Uhlík má hlídat princeznu. Raději by ale pekl chleba.',
    ],
  ],
  [
    ['The Forest Fire Brigade', 'Lesní hasiči', 'Lesní hasiči'],
    [
      'A badger, a squirrel and a hose that has its own opinion.',
      'Jazvec, veverička a hadica, ktorá má vlastný názor.',
      'Jezevec, veverka a hadice, která má vlastní názor.',
    ],
  ],
  [
    ['Mimi and the Moon', 'Mimi a Mesiac', 'Mimi a Měsíc'],
    [
      'Every evening Mimi asks the Moon one question. He always answers with a story.',
      'Mimi každý večer položí Mesiacu jednu otázku. Odpovie jej vždy rozprávkou.',
      'Mimi každý večer položí Měsíci jednu otázku. Odpoví jí vždycky pohádkou.',
    ],
  ],
  [
    ['Robot Kolo', 'Robot Kolo', 'Robot Kolo'],
    [
      'He has three wheels and a big heart. Today he learns to ride a bicycle.',
      'Má tri kolieska a veľké srdce. Dnes sa učí bicyklovať.',
      'Má tři kolečka a velké srdce. Dnes se učí jezdit na kole.',
    ],
  ],
  [
    ['The Sock Family', 'Ponožkovci', 'Ponožkovi'],
    [
      'Where do all the lost socks go? They live happily behind the washing machine.',
      'Kam sa strácajú ponožky? Žijú si šťastne za práčkou.',
      'Kam se ztrácejí ponožky? Žijí si šťastně za pračkou.',
    ],
  ],
  [
    ['Night Owls Academy', 'Sovia akadémia', 'Soví akademie'],
    [
      'Lessons start at midnight and homework is done in flight.',
      'Vyučovanie sa začína o polnoci a úlohy sa píšu počas letu.',
      'Vyučování začíná o půlnoci a úkoly se píšou za letu.',
    ],
  ],
];

/**
 * These four entries describe programmes with presenters, games and questions, while animated
 * characters have their own list in `cartoons`. The list that follows directly below, `adult`, has
 * exactly the same element type, so the compiler cannot tell if an entry is pasted past the
 * closing bracket into the wrong one; check the surrounding array by eye when adding a programme.
 * Punctuation is part of the text here: 'Why, Daddy?' keeps its comma and question mark in 'Prečo,
 * oci?' and 'Proč, tati?'. Bruno's name is declined in the translated titles, 'Brunom' and
 * 'Brunem', so a search for the plain form will miss them.
 */
export const childrensShows: readonly ShowText[] = [
  [
    ['Workshop for Small Hands', 'Dielňa pre malé ruky', 'Dílna pro malé ruce'],
    [
      'A box, a string and a pair of scissors. In ten minutes there is a castle.',
      'Škatuľa, špagát a nožnice. O desať minút je z toho hrad.',
      'Krabice, provázek a nůžky. Za deset minut je z toho hrad.',
    ],
  ],
  [
    ['Why, Daddy?', 'Prečo, oci?', 'Proč, tati?'],
    [
      'Why is the sea salty and why do cats purr? Children ask, scientists sweat.',
      'Prečo je more slané a prečo mačky pradú? Deti sa pýtajú, vedci sa potia.',
      'Proč je moře slané a proč kočky předou? Děti se ptají, vědci se potí.',
    ],
  ],
  [
    ['Stories with Bear Bruno', 'Rozprávky s medveďom Brunom', 'Pohádky s medvědem Brunem'],
    [
      'A short story, a quiet song and one very big yawn.',
      'Krátka rozprávka, tichá pesnička a jedno veľmi veľké zívnutie.',
      'Krátká pohádka, tichá písnička a jedno velmi velké zívnutí.',
    ],
  ],
  [
    ['Playground Champions', 'Majstri ihriska', 'Mistři hřiště'],
    [
      'Two schools compete in skipping, climbing and helping each other.',
      'Dve školy súťažia v skákaní, lezení a vo vzájomnej pomoci.',
      'Dvě školy soutěží ve skákání, lezení a ve vzájemné pomoci.',
    ],
  ],
];

/** For the channel that is locked for children. */
export const adult: readonly ShowText[] = [
  [
    ['Velvet Hours', 'Zamatové hodiny', 'Sametové hodiny'],
    [
      'What happens in the hotel bar after closing time stays between two people. For adults only.',
      'Čo sa po záverečnej stane v hotelovom bare, zostane medzi dvoma. Len pre dospelých.',
      'Co se po zavíračce stane v hotelovém baru, zůstane mezi dvěma. Jen pro dospělé.',
    ],
  ],
  [
    ['Confessions After Midnight', 'Polnočné priznania', 'Půlnoční přiznání'],
    [
      'Couples talk openly about what they never told each other. For adults only.',
      'Páry otvorene hovoria o tom, čo si nikdy nepovedali. Len pre dospelých.',
      'Páry otevřeně mluví o tom, co si nikdy neřekly. Jen pro dospělé.',
    ],
  ],
  [
    ['A Night Without Names', 'Noc bez mien', 'Noc beze jmen'],
    [
      'A ball, two masks and one question too many. An erotic drama for adults only.',
      'Ples, dve masky a o jednu otázku viac. Erotická dráma len pre dospelých.',
      'Ples, dvě masky a o jednu otázku víc. Erotické drama jen pro dospělé.',
    ],
  ],
  [
    ['Last Guests of the Summer', 'Poslední letní hostia', 'Poslední letní hosté'],
    [
      'A summer season full of glances that last too long. For adults only.',
      'Letná sezóna plná príliš dlhých pohľadov. Len pre dospelých.',
      'Letní sezona plná příliš dlouhých pohledů. Jen pro dospělé.',
    ],
  ],
];

/**
 * Descriptions here are a single sentence in each language, shorter than most in the lists above,
 * and new entries should stay that brief. The translations also settle words that are ambiguous in
 * English. 'The Last Match' is about a matchstick, 'zápalka' and 'sirka', not a game, and the
 * 'Line' with the pigeon is a telephone line. Read the Slovak or Czech slot before rewording the
 * English one. The list has eleven entries, so the last is `shorts[10]`, whose Czech title
 * `shorts[10][0][2]` is 'Rajčata z balkonu'. 'The Tailor’s Dream' and 'someone else’s summer' need
 * their curly apostrophes for the strings to stay whole.
 */
export const shorts: readonly ShowText[] = [
  [
    ['Paper Boat', 'Papierová loďka', 'Papírová loďka'],
    [
      'An animated journey down one gutter.',
      'Animovaná cesta jedným odkvapom.',
      'Animovaná cesta jedním okapem.',
    ],
  ],
  [
    ['Lift to the Fourth', 'Výťahom na štvrté', 'Výtahem do čtvrtého'],
    [
      'Two strangers, four floors and one umbrella.',
      'Dvaja neznámi, štyri poschodia a jeden dáždnik.',
      'Dva neznámí, čtyři patra a jeden deštník.',
    ],
  ],
  [
    ['The Last Match', 'Posledná zápalka', 'Poslední sirka'],
    [
      'It is dark, it is cold and the box is almost empty.',
      'Je tma, je zima a škatuľka je takmer prázdna.',
      'Je tma, je zima a krabička je skoro prázdná.',
    ],
  ],
  [
    ['Pigeon on the Line', 'Holub na linke', 'Holub na lince'],
    [
      'A love story between a pigeon and a telephone wire.',
      'Príbeh lásky holuba a telefónneho drôtu.',
      'Příběh lásky holuba a telefonního drátu.',
    ],
  ],
  [
    ['Wrong Suitcase', 'Cudzí kufor', 'Cizí kufr'],
    [
      'At home he opens it and finds someone else’s summer.',
      'Doma ho otvorí a nájde leto niekoho iného.',
      'Doma ho otevře a najde léto někoho jiného.',
    ],
  ],
  [
    ['Seventeen Seconds of Snow', 'Sedemnásť sekúnd snehu', 'Sedmnáct vteřin sněhu'],
    [
      'A city stops for as long as the flakes fall.',
      'Mesto zastane, kým padajú vločky.',
      'Město se zastaví, dokud padají vločky.',
    ],
  ],
  [
    ['Chess with a Ghost', 'Šach s duchom', 'Šachy s duchem'],
    [
      'Every morning one piece stands somewhere else.',
      'Každé ráno stojí jedna figúrka inde.',
      'Každé ráno stojí jedna figurka jinde.',
    ],
  ],
  [
    ['Soup of the Day', 'Polievka dňa', 'Polévka dne'],
    [
      'A waiter, a fly and a very honest cook.',
      'Čašník, mucha a veľmi úprimný kuchár.',
      'Číšník, moucha a velmi upřímný kuchař.',
    ],
  ],
  [
    ['The Tailor’s Dream', 'Krajčírov sen', 'Krejčího sen'],
    [
      'At night the jackets dance without people.',
      'V noci tancujú saká bez ľudí.',
      'V noci tančí saka bez lidí.',
    ],
  ],
  [
    ['Row Seven', 'Siedmy rad', 'Sedmá řada'],
    [
      'An empty cinema is never quite empty.',
      'Prázdne kino nikdy nie je celkom prázdne.',
      'Prázdné kino nikdy není úplně prázdné.',
    ],
  ],
  [
    ['Balcony Tomatoes', 'Rajčiny z balkóna', 'Rajčata z balkonu'],
    [
      'Two neighbours, one sunny spot.',
      'Dvaja susedia, jedno slnečné miesto.',
      'Dva sousedé, jedno slunné místo.',
    ],
  ],
];
