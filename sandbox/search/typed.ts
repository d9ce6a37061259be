/** What people call places for short. */
const nicknames = {
  amk: 'ang mo kio',
  cck: 'choa chu kang',
  tpy: 'toa payoh',
  cbd: 'raffles place',
  kl: 'kuala lumpur',
  pj: 'petaling jaya',
  jb: 'johor bahru',
  kk: 'kota kinabalu',
  ttdi: 'taman tun dr ismail',
  malacca: 'melaka',
  'single storey': '1 storey',
  'double storey': '2 storey',
  bkk: 'bangkok',
  korat: 'nakhon ratchasima',
  'khao yai': 'pak chong',
  koh: 'ko',
  กทม: 'กรุงเทพ',
  โคราช: 'นครราชสีมา',
  เขาใหญ่: 'ปากช่อง',
}

/** A text as it is compared: people write "3-room", "3 room" and "Dato Keramat" for "Dato' Keramat". */
export const plain = (text: string) =>
  text
    .toLowerCase()
    .replace(/['’‘]|(?<=\d),(?=\d{3})/g, '')
    .replace(/(?<!\d)\.|\.(?!\d)|[-–/,;:()"“”+&]/g, ' ')
    .replace(/\s+/g, ' ')
    .trim()

/** A typed text with the names that maps know. Singapore's districts go by "9", "D9" and "D09". */
export const spelledOut = (typed: string) =>
  Object.entries(nicknames)
    .reduce((text, [short, name]) => text.replace(` ${short} `, ` ${name} `), ` ${plain(typed)} `)
    .replace(/ (?:district |d)(\d\d?)(?= )/, (_, number: string) => ` d${number.padStart(2, '0')}`)
    .trim()

/** Thai names have many spellings in Latin letters: "Thonglor" is "Thong Lo", "Sathorn" is "Sathon". */
export const sound = (text: string) =>
  text
    .replaceAll(' ', '')
    .replace(/([tpk])h/g, '$1')
    .replace(/([aeiou])(?:r|h)(?![aeiou])/g, '$1')
    .replace(/ee|y/g, 'i')
    .replace(/d/g, 't')
    .replace(/(.)\1/g, '$1')
    .replace(/(?<=k|t|n)e$/, '')
