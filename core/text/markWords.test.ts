import {markWords} from './markWords'

test.each([
  ['Tampines Station', 'ta', ['', 'Ta', 'mpines Station']],
  ['D18 Tampines / Pasir Ris', 'pas  tamp', ['D18 ', 'Tamp', 'ines / ', 'Pas', 'ir Ris']],
  ['Lot 1187', '18', ['Lot 1', '18', '7']],
  ['พระราม 9', 'ราม', ['พระ', 'ราม', ' 9']],
  ['One (North', '(', ['One ', '(', 'North']],
  ['Novena', ' ', ['Novena']],
])('in %p, %p is marked', (title, typed, pieces) => expect(markWords(title, typed)).toEqual(pieces))
