/** A piece of text in one look. */
interface Run {
  text: string
  isBold: boolean
  isItalic: boolean
  isUnderlined: boolean
}

/** A paragraph or a point of a list. */
export interface Block {
  runs: Run[]
  /** Stands before a point. */
  marker?: string
  /** How many lists it lies in. */
  depth: number
}

const looks: Record<string, keyof Omit<Run, 'text'>> = {
  strong: 'isBold',
  b: 'isBold',
  h1: 'isBold',
  h2: 'isBold',
  h3: 'isBold',
  h4: 'isBold',
  em: 'isItalic',
  i: 'isItalic',
  u: 'isUnderlined',
}
const blocks = new Set('p,div,ul,ol,li,dl,dt,dd,h1,h2,h3,h4,h5,h6,hr,table,tr,section,article,blockquote'.split(','))
/** What they hold is for programs. */
const unseen = new Set(['style', 'script', 'title'])
/** By the depth of the list, as browsers do. */
const bullets = ['•', '◦', '▪']

// Each part begins with a character of its own, so that a long text is read once.
const pieces = /<!--(?:[\s\S]*?-->|[\s\S]*)|<[!?][^>]*>?|<(\/?)([a-z][a-z\d]*)(?:"[^"]*"|'[^']*'|[^"'<>])*>|[^<]+|</gi

/** Reads what editors and developers write: paragraphs, lists and emphasis. Of anything else the words stay. */
export function blocksOfHtml(html: string): Block[] {
  const found: Block[] = []
  const lists: {isNumbered: boolean; count: number}[] = []
  const depthOf = {isBold: 0, isItalic: 0, isUnderlined: 0}
  let block: Block = {runs: [], depth: 0}

  function close(marker?: string) {
    if (block.runs.some(({text}) => text.trim())) found.push(trimmed(block))
    // A point that begins with a paragraph keeps its marker.
    else marker ??= block.marker
    block = {runs: [], marker, depth: lists.length}
  }
  function markerOfNext() {
    const list = lists.at(-1)
    if (!list) return undefined
    list.count++
    return list.isNumbered ? `${list.count}.` : bullets[Math.min(lists.filter(({isNumbered}) => !isNumbered).length, 3) - 1]
  }
  const add = (text: string) =>
    void block.runs.push({text, isBold: depthOf.isBold > 0, isItalic: depthOf.isItalic > 0, isUnderlined: depthOf.isUnderlined > 0})

  let within: string | undefined
  for (const [piece, slash, name] of html.matchAll(pieces)) {
    const tag = name?.toLowerCase()
    const isEnd = slash === '/'
    if (within) {
      if (isEnd && tag === within) within = undefined
      continue
    }
    if (!tag) {
      // Some texts come with their line breaks spelled out.
      if (!/^<[!?]/.test(piece)) add(decoded(piece.replaceAll(/(?:\\n)+/g, '\n').replaceAll(/[^\S\n\u00a0]+/g, ' ')))
      continue
    }
    if (unseen.has(tag) && !isEnd) within = tag
    if (tag === 'br') add('\n')
    // Cells of one row stand in one line.
    if ((tag === 'td' || tag === 'th') && !isEnd) add(' ')
    if (looks[tag]) depthOf[looks[tag]] = Math.max(0, depthOf[looks[tag]] + (isEnd ? -1 : 1))
    if (!blocks.has(tag)) continue
    if (tag === 'ul' || tag === 'ol') {
      close()
      if (isEnd) lists.pop()
      else lists.push({isNumbered: tag === 'ol', count: 0})
      block.marker = undefined
      block.depth = lists.length
    } else close(tag === 'li' && !isEnd ? markerOfNext() : undefined)
  }
  close()
  return found
}

/** Line breaks between tags are the writer's, not the reader's. */
function trimmed({runs, ...block}: Block): Block {
  const [first, last] = [runs.findIndex(({text}) => text.trim()), runs.findLastIndex(({text}) => text.trim())]
  return {
    ...block,
    runs: runs.slice(first, last + 1).map((run, index, {length}) => {
      const start = index ? run.text : run.text.trimStart()
      return {...run, text: index < length - 1 ? start : start.trimEnd()}
    }),
  }
}

/** From the blank that keeps words together, in the order of their codes. */
const latin =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para middot cedil sup1 ordm ' +
  'raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH ' +
  'Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ' +
  'ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml ' +
  'yacute thorn yuml'

const characters = new Map([
  ...latin.split(' ').map((name, index) => [name, String.fromCodePoint(0xa0 + index)] as const),
  ...Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    lsquo: '‘',
    rsquo: '’',
    ldquo: '“',
    rdquo: '”',
    ndash: '–',
    mdash: '—',
    hellip: '…',
    bull: '•',
    prime: '′',
    Prime: '″',
    euro: '€',
    trade: '™',
  }),
])

/** What office programs mean by the codes from 128 on, which stand for nothing else. */
const officeCharacters = '€ ‚ƒ„…†‡ˆ‰Š‹Œ Ž  ‘’“”•–—˜™š›œ žŸ'

const characterOf = (code: number) => officeCharacters[code - 128] ?? String.fromCodePoint(code)

const decoded = (text: string) =>
  text.replaceAll(/&(?:#(\d{1,6})|#x([\da-f]{1,5})|(\w{2,8}));/gi, (entity, decimal?: string, hex?: string, name?: string) =>
    name ? (characters.get(name) ?? entity) : characterOf(decimal ? Number(decimal) : parseInt(hex!, 16)),
  )

/** Its words alone, a line for each paragraph and point: for places that show the beginning. */
export const textOfHtml = (html: string) =>
  blocksOfHtml(html)
    .map(({runs}) => runs.map(({text}) => text).join(''))
    .join('\n')
    .replaceAll(/\s*\n\s*/g, '\n')
