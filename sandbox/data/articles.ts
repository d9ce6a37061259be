/** What the editors write: a title, and what the picture beside it shows. */
type Article = [title: string, scene: string]

/** By category. */
export const articles: Partial<Record<string, Article[]>> = {
  guides: [
    ['Buying your first home: what it costs besides the price', 'house'],
    ['Freehold or leasehold: what the difference means for you', 'land'],
    ['How much can you borrow? A sum for the back of an envelope', 'study'],
    ['Viewing a condo: twelve things to look at twice', 'kitchen'],
    ['Renting out a room: what belongs in the agreement', 'bedroom'],
    ['Stamp duty, step by step', 'meeting'],
    ['What to ask before you pay a booking fee', 'tower'],
    ['Strata titles without the fog', 'pool'],
    ['Moving house with children and cats', 'living'],
    ['Reading a floor plan like an architect', 'dining'],
    ['Your rights when the keys come late', 'tower'],
    ['An auction from the inside', 'office'],
  ],
  lifestyle: [
    ['Five towns where you can leave the car at home', 'view'],
    ['Small balcony, large garden', 'balcony'],
    ['Where the morning market is next door', 'shopfront'],
    ['A studio that feels like two rooms', 'living'],
    ['Quiet streets within reach of the train', 'garden'],
  ],
  news: [
    ['A new train line brings three towns closer', 'aerial'],
    ['Fewer empty condos than a year ago', 'tower'],
    ['What the new budget holds for first-time buyers', 'house'],
    ['Rents in the Klang Valley: calm after a busy year', 'view'],
  ],
}

/** Of an id as "guides-3". */
export function articleTitle(id = '') {
  // An id is split at its hyphen: "guides-3" gives the category "guides" and the place "3". An id
  // without a hyphen leaves the place undefined.
  const [category, place] = id.split('-')
  // Places count from 1 and the list from 0, so "guides-3" reads index 2, the article on how much
  // you can borrow. An unknown category, a place past the end or one that isn't a number (NaN)
  // finds no entry, and the optional steps turn that into undefined where plain indexing would
  // throw.
  return articles[category]?.[Number(place) - 1]?.[0]
}
