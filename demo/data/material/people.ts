/** Invented people: any first name goes with any surname of its kind. */
export const womenFirst = ['Alžbeta', 'Barbora', 'Klára', 'Linda', 'Mira', 'Nora', 'Ottilie', 'Petronela', 'Rozália', 'Sára', 'Tereza', 'Viola', 'Edith', 'Freya', 'Helena', 'Iris'] as const
export const menFirst = ['Adam', 'Bruno', 'Cyril', 'Dominik', 'Emil', 'Felix', 'Gregor', 'Hugo', 'Ivo', 'Julius', 'Kilián', 'Leo', 'Matej', 'Norman', 'Oskar', 'Tobiáš'] as const
/** Surnames that do not change with the bearer's sex. */
export const surnames = [
  'Ambermoor', 'Brankovin', 'Corvell', 'Drevenka', 'Estrowen', 'Falkenrit', 'Gravenhorn', 'Halmora', 'Istvarel', 'Jurkovanec', 'Kestrelby', 'Lindqvarn',
  'Morvanec', 'Nachtwell', 'Oberlisk', 'Pellworth', 'Quarnero', 'Rosmarek', 'Sandoval-Reeve', 'Tarnowell', 'Ulmshaw', 'Vrbanski', 'Wexcombe', 'Zelenay-Bright',
  'Ashgrovel', 'Bielohor', 'Cestovik', 'Dunmarrow', 'Eskeland-Roy', 'Fernhollow', 'Hradilko', 'Kamenaric',
] as const
