/*
 * Makes up names for buildings and schools by putting a made-up word and a place into a form such
 * as "* Heights". inventedName depends on its arguments alone, so a number gives the same name
 * wherever it is asked for. newNames adds the memory: a count for each use and one set of English
 * names, both kept for as long as the function it returns.
 */
import type {LocalName, Market} from '../../../core/market-data/types.ts'

// All made up: no building, developer or school is known to have these names.

const words = {
  sg: `Averley Brenmoor Calverne Dunsel Ellowin Farrowby Gildmere Harlowen Iverstone Jessamy Kelderin Lorimere Maddern Norwenna Pellamy
    Quillon Rosmerrin Selworth Tavenor Ulverdale Verrinder Wexcombe Yarrowell Zennor Ambrecourt Bellisle Corrivale Fernhythe Islemere
    Larkhowe Merriwood`.split(/\s+/),
  my: `Arunika Damarsari Embunara Gerimisa Halwani Intanira Jelitara Kasemira Lestarini Merpatika Nadimara Orkidara Purnasari Rintika
    Selendra Tirtamas Umbara Warnasari Yasmira Zamrudi Cahyanta Bidarina Rembulani`.split(/\s+/),
  th: [
    'Napharin นภาริน',
    'Sirinda ศิรินดา',
    'Kiangmek เคียงเมฆ',
    'Aimsuan เอมสวน',
    'La-ongdao ละอองดาว',
    'Wanwela วันเวลา',
    'Malirin มะลิริน',
    'Tharanan ธารานันท์',
    'Rinrada รินรดา',
    'Phufa ภูฟ้า',
    'Chomlom ชมลม',
    'Duangmek ดวงเมฆ',
  ],
}

export type Use = 'flats' | 'houses' | 'land' | 'work' | 'school'

/** "*" is a made-up word, "@" the place. */
const forms: Record<Market, Record<Use, string[]>> = {
  sg: {
    flats: `* Residences,The *,* Heights,* Court,* at @,* Suites,* Gardens,* Lodge,* Grove,* Edge,* Rise,* Vue,* Green,* Loft`.split(','),
    houses: `* Drive,* Road,* Crescent,* Walk,* Avenue`.split(','),
    land: ['@ Land'],
    work: `* Centre,* Hub,* Building,* Exchange`.split(','),
    school: `* Primary School,* Secondary School,* Primary School,* International School,* Junior College`.split(','),
  },
  my: {
    flats:
      `Residensi *,* Suites,The *,* Residences,Vista *,* Heights,* @,Pangsapuri *,* Park,* Sentral,* Hill,* Lakeside,* Garden Suites`.split(
        ',',
      ),
    houses: `Taman *,Laman *,Desa *,Taman * Jaya,* Hills,Taman * Indah,Bandar *,Taman * 2,* Parkhomes,Taman * Permai,Laman * @`.split(','),
    land: ['@ Land'],
    work: `Pusat Dagang *,Wisma *,* Business Park,Plaza *,* @`.split(','),
    school: `SK *,SMK *,* International School`.split(','),
  },
  th: {
    flats: ['* @', '* Park @|* พาร์ค @', '* Place @|* เพลส @', '* Condo @|* คอนโด @', '* Suites @|* สวีท @'],
    houses: ['Baan * @|บ้าน* @', '* Ville @|* วิลล์ @', 'Baan * Suan @|บ้าน*สวน @'],
    land: ['@ Land|ที่ดิน@'],
    work: ['* Plaza @|* พลาซ่า @'],
    school: ['* Witthaya School @|โรงเรียน*วิทยา @', '* International School @|โรงเรียนนานาชาติ* @', '* Suksa School @|โรงเรียน*ศึกษา @'],
  },
}

/** What the market's building or school with this number is called. */
export function inventedName(market: Market, use: Use, number: number, place: LocalName): LocalName {
  const own = words[market]
  // A Thai entry holds the Latin and the Thai spelling with one space between, so neither may
  // contain a space. The other markets' words have no second part.
  const [word, thaiWord = ''] = own[number % own.length].split(' ')
  const ways = forms[market][use]
  // The words run through first, then the form changes. For Thai flats with 12 words, number 14
  // takes word 14 % 12 = 2, Kiangmek, and form 1, "* Park @". A form without "|" serves both
  // languages.
  const [en, th = en] = ways[Math.floor(number / own.length) % ways.length].split('|')
  const fill = (form: string, name: string, town: string) => form.replace('*', name).replace('@', town)
  const english = fill(en, word, place.en.replace(/^Mueang /, ''))
  // The lookahead keeps a name that is nothing but เมือง, which would otherwise become empty.
  return place.th ? {en: english, th: fill(th, thaiWord, place.th.replace(/^เมือง(?=.)/, ''))} : {en: english}
}

/** Names in their order, none of them twice. */
export function newNames(market: Market) {
  const numbers: Partial<Record<Use, number>> = {}
  const taken = new Set<string>()
  return (use: Use, place: LocalName): LocalName => {
    let name: LocalName
    do {
      const number = numbers[use] ?? 0
      numbers[use] = number + 1
      name = inventedName(market, use, number, place)
      // Land has no name of its own.
    } while (taken.has(name.en) && use !== 'land')
    // All uses share the set, so flats and offices cannot get the same English name. The count has
    // moved on even for a refused name, so each try is a new one.
    taken.add(name.en)
    return name
  }
}
