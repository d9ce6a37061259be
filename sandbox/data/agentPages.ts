/*
 * Makes up what an agent tells on their page, at one of three levels that the agent's tells field
 * chooses in pageOf. The lowest level is one shared empty page. The middle one fills that page
 * with draws from a Random made from the agent's id, and the fullest lays fixed, longer content
 * over a middle page. The tables at the top hold what the draws choose from. Regions, estates,
 * deals and public flat services are filled in for Singapore alone.
 */
import {districts} from '../../core/agent/districts.ts'
import type {LocalName, Market} from '../../core/market-data/types.ts'
import {placesOf} from './places.ts'
import {Random} from './random.ts'
import type {Agent} from './types.ts'

interface Award {
  title: LocalName
  description?: LocalName
  /**
   * Counts from 1, so 12 with the year 2025 is December 2025.
   */
  month: number
  year: number
}

type MediaKind = 'picture' | 'video' | 'page' | 'document'

interface Post {
  /**
   * The title is the one thing that a post must have. The last post in everything has nothing
   * else, so whatever shows posts has to cope without text, link and media.
   */
  title: LocalName
  description?: LocalName
  link?: string
  media?: MediaKind
}

interface AgentEvent {
  name: LocalName
  format: 'open_house' | 'seminar' | 'webinar' | 'others'
  /**
   * Left out for the webinar below, which has a link instead.
   */
  place?: LocalName
  /** Days from now. */
  starts: number
  lasts?: number
  /**
   * A time of day with hours, minutes and seconds, such as 14:00:00, and no time zone. The end may
   * be missing, as it is for the webinar and the walk.
   */
  from: string
  to?: string
  /**
   * Comes with or without a scheme in front: the seminar's link has one and the webinar's doesn't.
   * Code that opens links must handle both.
   */
  link?: string
  description?: LocalName
  /** Is about one of the agent's homes. */
  isAboutHome?: boolean
  hasPicture?: boolean
}

/** Counts of past deals by kind of deal, each with its condos, public flats and houses. */
type Deals = Partial<Record<'newSale' | 'resale' | 'roomRental' | 'wholeRental', [condo: number, hdb: number, landed: number]>>

/**
 * The code is the same in all languages and only the name is translated. The name may lack Thai,
 * as with the public flat services.
 */
type Coded = readonly [code: string, name: LocalName]

/** What an agent tells on their page. */
export interface AgentPage {
  title?: LocalName
  about?: LocalName
  since?: number
  /**
   * The lists are required but may be empty, so a reader needs no check for undefined there. The
   * optional fields are the ones that can be missing altogether.
   */
  languages: LocalName[]
  skills: readonly Coded[]
  services: readonly Coded[]
  /**
   * Holds district codes such as A or B, whereas estates holds English names. The two can't be
   * compared with each other.
   */
  regions: string[]
  estates: string[]
  awards: Award[]
  cover: MediaKind[]
  /**
   * Just a number of highlights; the page carries no titles or pictures for them.
   */
  highlights: number
  deals?: Deals
  events: AgentEvent[]
  posts: Post[]
  review?: LocalName
  links: Partial<Record<'youtubeLink' | 'instagramLink' | 'tiktokLink' | 'facebookLink' | 'linkedinLink' | 'website', string>>
}

const skills: readonly Coded[] = [
  ['client_relations', {en: 'Client relations', th: 'ดูแลลูกค้า'}],
  ['sales_negotiation', {en: 'Sales and negotiation', th: 'ขายและเจรจาต่อรอง'}],
  ['market_knowledge', {en: 'Market knowledge', th: 'รู้จักตลาด'}],
  ['digital_marketing', {en: 'Digital marketing', th: 'การตลาดดิจิทัล'}],
  ['property_presentation', {en: 'Property presentation', th: 'นำเสนออสังหาฯ'}],
  ['legal_knowledge', {en: 'Legal knowledge', th: 'รู้กฎหมาย'}],
  ['time_management', {en: 'Time management', th: 'บริหารเวลา'}],
]

const services: readonly Coded[] = [
  ['PSALE', {en: 'Private home sales', th: 'ขายที่อยู่อาศัย'}],
  ['PRENT', {en: 'Private home rentals', th: 'ปล่อยเช่าที่อยู่อาศัย'}],
  ['LSALE', {en: 'Landed home sales', th: 'ขายบ้านพร้อมที่ดิน'}],
  ['COMM', {en: 'Commercial property', th: 'อสังหาฯ เชิงพาณิชย์'}],
  ['VAL', {en: 'Valuation', th: 'ประเมินราคา'}],
  ['REL', {en: 'Relocation', th: 'ช่วยย้ายที่อยู่'}],
]
/**
 * These stay out of the list above because only Singapore's agents offer them. They have no Thai
 * names, so adding them to the Thai market would need some. Where they are used, they go before
 * the other services.
 */
const publicFlats: readonly Coded[] = [
  ['HSALE', {en: 'HDB sales'}],
  ['HRENT', {en: 'HDB rentals'}],
]

const english: LocalName = {en: 'English', th: 'อังกฤษ'}
const mandarin: LocalName = {en: 'Mandarin', th: 'จีนกลาง'}
/**
 * No Thai names here, since the Thai list below doesn't use these three.
 */
const [malay, tamil, hokkien]: LocalName[] = [{en: 'Malay'}, {en: 'Tamil'}, {en: 'Hokkien'}]

/**
 * The order matters, because usual cuts each list off after a drawn number of entries. With two,
 * an agent in Malaysia speaks Malay and English; the first language is the last one to go.
 */
const languages: Record<Market, LocalName[]> = {
  sg: [english, mandarin, malay, tamil, hokkien],
  my: [malay, english, mandarin, tamil],
  th: [{en: 'Thai', th: 'ไทย'}, english, mandarin],
}

const titles: LocalName[] = [
  {en: 'Property consultant', th: 'ที่ปรึกษาอสังหาฯ'},
  {en: 'Senior associate', th: 'ผู้จัดการฝ่ายขายอาวุโส'},
  {en: 'Team lead', th: 'หัวหน้าทีม'},
]

/**
 * Addresses the agent by the first word of the name. The Thai text falls back to the English name
 * when there is no Thai one. A single year is worded as "a year" in English, so callers should
 * pass at least 1.
 */
const about = ({name}: Agent, years: number): LocalName => ({
  en: `${name.en.split(' ')[0]} has helped families buy, sell and rent for ${years === 1 ? 'a year' : `${years} years`}. Ask for what similar homes really sold for, and you get the list the same day.\n\nViewings on weekday evenings and at weekends. Before an offer you see the sums on one page: price, duties, loan and what is left each month. No pressure, and a plain answer when a home isn’t worth it.`,
  th: `${name.th?.split(' ')[0] ?? name.en.split(' ')[0]}ช่วยลูกค้าซื้อ ขาย และเช่ามา ${years} ปี อยากรู้ว่าห้องแบบเดียวกันขายได้จริงเท่าไร ถามได้ ตอบภายในวันเดียว\n\nนัดชมได้ช่วงเย็นวันธรรมดาและวันหยุด ก่อนยื่นข้อเสนอจะสรุปราคา ค่าธรรมเนียม เงินกู้ และค่างวดให้ดูในหน้าเดียว ถ้าไม่คุ้มก็บอกตรงๆ`,
})

/**
 * The limit applies to condos and public flats, while houses are drawn from 0 to 2 whatever the
 * limit is. Room rentals are counted for public flats alone. With a limit of 6, a row might be [4,
 * 0, 1]: four condos, no flats, one house.
 */
const deals = (random: Random, most: number): Deals => {
  const some = () => [random.whole(0, most), random.whole(0, most), random.whole(0, 2)] as [number, number, number]
  return {newSale: some(), resale: some(), roomRental: [0, random.whole(0, 3), 0], wholeRental: some()}
}

/**
 * One object for all agents who tell nothing, and its empty awards, events and posts lists also
 * end up in the pages that usual makes. Changing one of them in place would change many pages at
 * once, so treat it as read-only.
 */
const nothing: AgentPage = {
  languages: [],
  skills: [],
  services: [],
  regions: [],
  estates: [],
  awards: [],
  cover: [],
  highlights: 0,
  events: [],
  posts: [],
  links: {},
}

function usual(agent: Agent, market: Market): AgentPage {
  // All draws for a page come from this one generator, in the order in which they are written.
  // Adding, removing or moving a draw shifts the values of those after it. Singapore makes extra
  // draws for regions, estates and deals, which come before highlights, cover and links.
  const random = new Random(`page ${agent.id}`)
  // The years in the text are counted back from 2026: 2018 gives 8. Starting in 2026 would give 0,
  // so the number passed to about is raised to at least 1.
  const since = random.whole(2009, 2026)
  const isSingapore = market === 'sg'
  // Builds on the empty page, so what isn't named here stays empty: usual agents have no awards,
  // events or posts. The review depends on the agent's own count, so that nobody without reviews
  // shows one.
  return {
    ...nothing,
    title: random.pick(titles),
    about: about(agent, Math.max(1, 2026 - since)),
    since,
    languages: languages[market].slice(0, random.whole(1, 3)),
    skills: random.some(skills, 0.35),
    services: random.some(isSingapore ? [...publicFlats, ...services] : services, 0.4),
    // Only Singapore's agents say where they work in these words, and only their deals are open data.
    regions: isSingapore ? random.some(districts, 0.3).map(({code}) => code) : [],
    estates: isSingapore ? random.some(placesOf.sg.estates, 0.08).map(({name}) => name.en) : [],
    deals: isSingapore ? deals(random, 6) : undefined,
    highlights: random.whole(0, 5),
    cover: random.chance(0.5) ? ['picture'] : [],
    review: agent.reviews > 0 ? {en: 'Answered every question and never rushed us.', th: 'ตอบทุกคำถามและไม่เร่งให้ตัดสินใจ'} : undefined,
    links: random.chance(0.5) ? {website: `www.${agent.name.en.split(' ')[0].toLowerCase()}-homes.example`} : {},
  }
}

/**
 * Mixes long and short entries on purpose of coverage: awards with and without a description,
 * events with and without an end, links with and without a scheme. The events start 4, 11, 18 and
 * 25 days ahead, a week apart, and the awards run from newest to oldest.
 */
function everything(agent: Agent, market: Market): AgentPage {
  const place = {sg: 'Bishan', my: 'Bangsar', th: 'Thong Lo'}[market]
  const thaiPlace = 'ทองหล่อ'
  const site = 'https://rooms-and-keys.example'
  // The usual page is spread first so that the values below replace it; moved to the end, it would
  // undo them. The 12 years in the text belong to the fixed since of 2014, counted to 2026, so
  // change the two together.
  return {
    ...usual(agent, market),
    about: about(agent, 12),
    title: {en: 'Associate division director', th: 'ผู้อำนวยการฝ่าย'},
    since: 2014,
    languages: languages[market],
    skills,
    services: market === 'sg' ? [...publicFlats, ...services] : services,
    regions: market === 'sg' ? ['A', 'B', 'C', 'D', 'E', 'G', 'I'] : [],
    estates: market === 'sg' ? placesOf.sg.estates.slice(0, 5).map(({name}) => name.en) : [],
    deals: market === 'sg' ? {newSale: [14, 0, 2], resale: [21, 17, 3], roomRental: [0, 4, 0], wholeRental: [11, 6, 1]} : undefined,
    awards: [
      {
        title: {en: 'Agent of the year', th: 'ตัวแทนแห่งปี'},
        description: {
          en: 'For the most homes sold in the district within three months of the first viewing, at no less than the price that the owner had been told to expect, and with the best reviews of all agents who took part.',
          th: 'ขายได้มากที่สุดในย่านภายในสามเดือนหลังเปิดให้ชม ในราคาไม่ต่ำกว่าที่แจ้งเจ้าของไว้ และได้รีวิวดีที่สุดในบรรดาตัวแทนที่เข้าร่วม',
        },
        month: 12,
        year: 2025,
      },
      {title: {en: 'Five-star service', th: 'บริการห้าดาว'}, month: 3, year: 2024},
      {
        title: {en: 'Top ten in rentals', th: 'สิบอันดับแรกงานเช่า'},
        description: {en: 'Out of 1,200 agents.', th: 'จากตัวแทน 1,200 คน'},
        month: 7,
        year: 2022,
      },
      {title: {en: 'Mentor award', th: 'รางวัลพี่เลี้ยง'}, month: 1, year: 2021},
      {title: {en: 'Newcomer of the year', th: 'ดาวรุ่งแห่งปี'}, month: 12, year: 2015},
    ],
    cover: ['picture', 'video', 'page'],
    highlights: 8,
    events: [
      {
        name: {en: `Open house in ${place}`, th: `เปิดบ้านให้ชมย่าน${thaiPlace}`},
        format: 'open_house',
        place: {en: `${place}, meet in the lobby`, th: `${thaiPlace} นัดพบที่ล็อบบี้`},
        starts: 4,
        from: '14:00:00',
        to: '17:00:00',
        isAboutHome: true,
        hasPicture: true,
        description: {
          en: 'Come by without an appointment. Floor plans and sums are on the table.',
          th: 'มาได้เลยไม่ต้องนัด มีแบบแปลนและตัวเลขให้ดู',
        },
      },
      {
        name: {en: 'Your first home: from savings to keys', th: 'บ้านหลังแรก: จากเงินเก็บถึงวันรับกุญแจ'},
        format: 'seminar',
        place: {en: 'Community centre, level 2', th: 'ศูนย์ชุมชน ชั้น 2'},
        starts: 11,
        lasts: 1,
        from: '19:00:00',
        to: '21:00:00',
        link: `${site}/first-home?from=profile`,
        hasPicture: true,
      },
      {
        name: {en: 'Where rents are heading', th: 'ทิศทางค่าเช่า'},
        format: 'webinar',
        starts: 18,
        from: '12:30:00',
        link: 'rooms-and-keys.example/rents',
        description: {en: 'Half an hour, and as long again for questions.', th: 'ครึ่งชั่วโมง แล้วตอบคำถามอีกครึ่งชั่วโมง'},
      },
      {name: {en: 'Neighbourhood walk', th: 'เดินชมย่าน'}, format: 'others', place: {en: place, th: thaiPlace}, starts: 25, from: '00:05:00'},
    ],
    posts: [
      {
        title: {en: 'Five things to check at a viewing', th: 'ห้าเรื่องที่ต้องดูตอนชมห้อง'},
        description: {
          en: 'Water pressure, afternoon sun, the lift at eight in the morning, phone signal and the neighbours’ shoes.\n\nHomes of 1200 - 1500 sqft built 2019-2020 are the sweet spot here. Questions? Call 9002 0112 or write to me@rooms.example.',
          th: 'แรงดันน้ำ แดดบ่าย ลิฟต์ตอนแปดโมงเช้า สัญญาณมือถือ และรองเท้าหน้าห้องข้างๆ\n\nสงสัยอะไรโทร 080 020 0112 หรือ Line ID: nattaya.home',
        },
        link: `${site}/viewing`,
        media: 'picture',
      },
      {
        title: {en: 'District report, third quarter', th: 'รายงานราคาประจำย่าน ไตรมาสสาม'},
        description: {en: 'Prices, rents and what stood empty, on a few pages.', th: 'ราคา ค่าเช่า และห้องว่าง ในไม่กี่หน้า'},
        media: 'document',
      },
      {title: {en: 'Back in the office on Monday', th: 'กลับมาทำงานวันจันทร์'}},
    ],
    review: {
      en: 'We had looked at thirty flats before we met. Two weekends later we had ours, below our budget, with every fee explained. What stayed with us: the advice not to buy the first one that we liked, because of the road works planned behind it.',
      th: 'ดูมาสามสิบห้องก่อนจะได้เจอกัน สองสัปดาห์ต่อมาก็ได้ห้องที่ใช่ ในราคาต่ำกว่างบ อธิบายค่าธรรมเนียมทุกอย่าง ที่ประทับใจที่สุดคือเตือนไม่ให้ซื้อห้องแรกที่ชอบ เพราะด้านหลังกำลังจะมีการทำถนน',
    },
    links: {
      youtubeLink: 'https://video.example/rooms-and-keys',
      instagramLink: 'https://pictures.example/rooms.and.keys',
      facebookLink: 'friends.example/roomsandkeys',
      website: 'www.rooms-and-keys.example',
    },
  }
}

/**
 * An agent who tells nothing gets the shared empty page itself, not a copy. Any value of tells
 * other than the two named here leads to the usual page.
 */
export function pageOf(agent: Agent, market: Market): AgentPage {
  if (agent.tells === 'nothing') return nothing
  return agent.tells === 'everything' ? everything(agent, market) : usual(agent, market)
}
