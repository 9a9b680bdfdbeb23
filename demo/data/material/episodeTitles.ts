/*
 * Supplies a pool of 32 ready-made episode names as plain constants, each written in English,
 * Slovak and Czech in that fixed order, with no logic and no runtime import behind them.
 */
import type { Three } from './types.ts'

/**
 * Position picks the language: `episodeTitles[5][1]` is 'Hosť' and `episodeTitles[5][2]` is
 * 'Host'. Where Slovak and Czech coincide, as in 'Odliv', the text is still written twice so that
 * the third slot is filled. The apostrophe in 'Father’s Watch' is the curly one, since a straight
 * one would end the string.
 */
export const episodeTitles: readonly Three[] = [
  ['The Return', 'Návrat', 'Návrat'], ['A Letter Without a Stamp', 'List bez známky', 'Dopis bez známky'], ['Low Tide', 'Odliv', 'Odliv'],
  ['What the Baker Saw', 'Čo videl pekár', 'Co viděl pekař'], ['Old Debts', 'Staré dlhy', 'Staré dluhy'], ['The Guest', 'Hosť', 'Host'],
  ['Storm Warning', 'Výstraha pred búrkou', 'Výstraha před bouřkou'], ['Half the Truth', 'Polovica pravdy', 'Polovina pravdy'], ['The Blue Coat', 'Modrý kabát', 'Modrý kabát'],
  ['Night Train', 'Nočný vlak', 'Noční vlak'], ['A Place at the Table', 'Miesto pri stole', 'Místo u stolu'], ['The Witness', 'Svedkyňa', 'Svědkyně'],
  ['Broken Glass', 'Rozbité sklo', 'Rozbité sklo'], ['Silence in the House', 'Ticho v dome', 'Ticho v domě'], ['The Wedding', 'Svadba', 'Svatba'],
  ['Fog', 'Hmla', 'Mlha'], ['The Missing Page', 'Chýbajúca strana', 'Chybějící strana'], ['Two Tickets', 'Dva lístky', 'Dva lístky'],
  ['Father’s Watch', 'Otcove hodinky', 'Otcovy hodinky'], ['The Inheritance', 'Dedičstvo', 'Dědictví'], ['Strangers', 'Cudzinci', 'Cizinci'],
  ['Out of Season', 'Mimo sezóny', 'Mimo sezonu'], ['The Promise', 'Sľub', 'Slib'], ['Ice on the River', 'Ľad na rieke', 'Led na řece'],
  ['The Photograph', 'Fotografia', 'Fotografie'], ['Sunday Visit', 'Nedeľná návšteva', 'Nedělní návštěva'], ['No Way Back', 'Niet cesty späť', 'Není cesty zpět'],
  ['The Key Under the Mat', 'Kľúč pod rohožkou', 'Klíč pod rohožkou'], ['First Frost', 'Prvý mráz', 'První mráz'], ['The Confession', 'Priznanie', 'Přiznání'],
  ['Seven Steps', 'Sedem krokov', 'Sedm kroků'], ['Homecoming', 'Cesta domov', 'Cesta domů'],
]
