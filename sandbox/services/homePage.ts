/*
 * Serves what the apps show around their listings: advertisements, marketing cards and personal
 * messages. Advertisements borrow projects and pictures from the listings of the world, and those
 * seen or clicked are noted in its events. The marketing files are made for a fixed set of markets
 * and languages, each under a route of its own. A switch for each of the three services empties
 * its answers, so that an app can be seen without them.
 */
import type {Market} from '../../core/market-data/types.ts'
import {sized, template} from '../answers/media.ts'
import {v5Listing} from '../answers/v5Listing.ts'
import {inLocale, type Locale} from '../data/texts.ts'
import {dealOf, hasDeal} from '../graphql/offer.ts'
import {organisationOf} from '../graphql/organisations.ts'
import {namesAround} from '../graphql/places.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {BadRequest, oneOf, optional, record, text, wholeNumber} from '../http/checks.ts'

const launchesIn = (call: Call) => call.world.markets[call.market].listings.filter(({project}) => project.launch)

/**
 * The offer, the text of the button and the page it opens, read by position in the route for
 * /gampad/adx.
 */
const adverts = [
  ['Moving soon? Compare movers near your new home.', 'See movers', 'home-services'],
  ['Know what you can borrow before you view.', 'Check now', 'pre-qualification'],
]

/** A developer's project among the second app's deals. Both pictures have a character too many at the end. */
function featuredDeal({world, answering}: Call, slot: number, iu: string) {
  // Counts from the end: slot 1 takes the last home with a deal, slot 2 the one before it. A slot
  // beyond the number of deals finds nothing and gets an empty object. Homes with a price on
  // request are left out, because the advertisement prints the price.
  const home = world.markets.my.listings.filter(one => hasDeal(one) && !one.priceOnRequest).at(-slot)
  const deal = home && dealOf(home)
  if (!deal) return {}
  const {id, project, price} = home
  const {level1: state, level2: district, level3: area} = namesAround(project)
  const picture = (subject: string | number, name: string) => `${sized(template(answering.origin, subject, name), 'V800').V800}"`
  // The end date has to be one that Date.parse understands, for `format` throws a RangeError on
  // NaN.
  const until = new Intl.DateTimeFormat('en-GB', {day: 'numeric', month: 'short', year: 'numeric'}).format(Date.parse(deal.dealEndDate))
  return {
    CTAURL: `${answering.origin}/gampad/click?project=${id}`,
    viewedImp: `${answering.origin}/gampad/seen?iu=${encodeURIComponent(iu)}`,
    projectImage: picture(id, 'living-2'),
    developerLogo: picture(organisationOf(home)?.pictures ?? `project-${project.id}`, 'logo'),
    dealTag: deal.dealTag,
    dealExpiryDate: `Until ${until}`,
    projectName: project.name.en,
    projectStartingPrice: `From RM ${price.toLocaleString('en')}`,
    projectDescription: `${area ?? district}, ${state}\n${deal.title}`,
  }
}

/** A server of advertisements, which change with the day. */
export const ads: Answers = {
  'GET /ads/masthead': call => {
    call.query({
      adUnitId: text,
      templateId: text,
      env: oneOf('Integration', 'Staging', 'Production'),
      market: optional(text),
      Listing: optional(text),
    })
    // Launches of other groups get no masthead, though the banner below may show them.
    const launches = launchesIn(call).filter(({project}) => project.group === 'N')
    const {answering, world} = call
    if (world.switches.isOn('empty', 'ads') || !launches.length) return {}
    // Turns with the day of the month: on the 17th, five launches give 17 % 5 = 2, the third of
    // them. The check above keeps the divisor from being zero.
    const {project, id} = launches[answering.now.getDate() % launches.length]
    const picture = (name: string) => sized(template(answering.origin, `ad-${project.id}`, name), '500x500-fit')['500x500-fit']
    const name = inLocale(project.name, answering.locale)
    return {
      index: id,
      MastheadImage: picture(`masthead-${answering.locale}`),
      Headline: answering.locale === 'th' ? `ชมห้องตัวอย่าง ${name}` : `Step inside the show unit of ${name}`,
      Image: picture('showcase'),
    }
  },

  'GET /ads/banner': call => {
    call.query({adUnitId: text, env: oneOf('Integration', 'Staging', 'Production'), size: text})
    const [launch] = launchesIn(call)
    const {answering, world} = call
    if (world.switches.isOn('empty', 'ads') || !launch) return {}
    const pictures = sized(template(answering.origin, `ad-${launch.project.id}`, 'showcase'), '400x300')
    return {picture: pictures['400x300'], link: v5Listing(launch, answering).urls.listing.desktop}
  },

  /** Between the homes that a search of the second app finds, and with what a home costs a month. Some places are not sold, some hold markup that only a web page could show. */
  'GET /gampad/adx': call => {
    const sz = oneOf('750x447|300x250', '750x447|728x90', '750x333', '555x492')
    const {tile, iu} = call.query({iu: text, c: wholeNumber, tile: wholeNumber, sz, t: text})
    const {context, answering, world} = call
    const {'x-api-key': key, accept, 'accept-language': language, 'content-type': type} = context.req.header()
    // Exactly one digit may follow: "/homepage/feature_2" is a deal, "/homepage/feature_12" is
    // not.
    const isDeal = /\/homepage\/feature_\d$/.test(iu)
    // A deal needs only the JSON content type. The other places need the key, the language and the
    // accept header as well.
    const isApp = type === 'application/json' && (isDeal || (key && language === 'en-GB' && accept === 'application/json'))
    if (!isApp) throw new Refusal(403, 'Advertisements are for the app only')
    // A place without an advertisement answers 200 with an empty body, not an empty object, so a
    // reader can't count on JSON.
    if (world.switches.isOn('empty', 'ads')) return context.body('', 200)
    const picture = (subject: string, name: string) => sized(template(answering.origin, subject, name), 'V800').V800
    const viewedImp = `${answering.origin}/gampad/seen?iu=${encodeURIComponent(iu)}`
    // A bank, with the terms that it lends at.
    if (iu.endsWith('/propertydetails')) {
      const terms = {downPayment: 10, interestRate: {default: 345}, loanTerm: {default: 35}}
      return {logoImageURL: picture('agency-203', 'logo'), viewedImp, ...terms}
    }
    // The number of the tile serves as the slot, so neighbouring tiles show different projects.
    if (isDeal) return featuredDeal(call, tile, iu)
    // Tiles go round in fours: the first two carry an advert, the third holds markup and the
    // fourth stays empty.
    if (tile % 4 === 0) return context.body('', 200)
    if (tile % 4 === 3) return context.html('<p>A banner</p>')
    // Only tiles with a remainder of 1 or 2 get here. Tiles 1 and 5 give index 0, tiles 2 and 6
    // index 1, so the two adverts alternate.
    const [offer, CTAText, page] = adverts[(tile - 1) % adverts.length]
    return {
      description: offer,
      CTAText,
      CTAURL: `${answering.origin}/pages/en-MY/${page}`,
      logoURL: picture(`agency-20${tile}`, 'logo'),
      propertyImageURL: picture(`project-73000${tile}`, tile % 2 ? 'living-1' : 'kitchen-1'),
      viewedImp,
    }
  },

  /** Leads to the app. A browser has none to hand the link to, so it goes on in the build for browsers. */
  'GET /gampad/click': call => {
    const link = `vedidazev://app/new-property/${call.query({project: wholeNumber}).project}`
    const agent = call.context.req.header('user-agent') ?? ''
    // Browsers name Safari in their user agent, but so does an Android web view, which adds ";
    // wv)" and is sorted out by it.
    const isBrowser = agent.includes('Safari/') && !agent.includes('; wv)')
    // The link becomes the value of a parameter, so its colon and slashes have to be encoded.
    return call.context.redirect(isBrowser ? `/?link=${encodeURIComponent(link)}` : link)
  },

  'GET /gampad/seen': call => {
    // The query is checked while the event is being put together, so one that fails the check
    // leaves no event behind.
    call.world.events.push({kind: 'adSeen', at: new Date().toISOString(), ...call.query({iu: text})})
    return {}
  },

  /** Tells where the advertisement leads. */
  'POST /ads/masthead/clicks': call => {
    // The index is the id of the listing, as the masthead sent it.
    const {index, part} = call.body(record({index: wholeNumber, part: oneOf('logo', 'headline', 'image')}))
    const listing = call.world.everListing(index)
    // Comes before the event is pushed, so a click on an unknown advertisement isn't counted.
    if (!listing) throw new Refusal(404, 'No advertisement has this index')
    call.world.events.push({kind: 'adClick', at: new Date().toISOString(), index, part})
    return {link: v5Listing(listing, call.answering).urls.listing.desktop}
  },
}

/**
 * Texts come in pairs, English first, and `marketingFile` picks one of the two. The page is the
 * end of a path below the language, and the scene names a picture of a home.
 */
interface Card {
  id: string
  kicker: [en: string, th: string]
  /** Stands in place of the kicker. */
  logo?: string
  title: [en: string, th: string]
  button: [en: string, th: string]
  page: string
  scene: string
  variant: string
}

const cards: Card[] = [
  {
    id: 'budget',
    kicker: ['Before you view', 'ก่อนไปดูบ้าน'],
    title: ['How much home can you afford?', 'ซื้อบ้านได้ในราคาเท่าไร'],
    button: ['Work it out', 'คำนวณ'],
    page: 'affordability-calculator',
    scene: 'living-2',
    variant: 'dark-teal',
  },
  {
    id: 'guides',
    kicker: ['Guides', 'คู่มือ'],
    title: ['Buying your first home, step by step', 'ซื้อบ้านหลังแรก ทีละขั้นตอน'],
    button: ['Read on', 'อ่านต่อ'],
    page: 'property-guides',
    scene: 'study-1',
    variant: 'light-yellow',
  },
  {
    id: 'services',
    kicker: ['Moving soon?', 'กำลังจะย้ายบ้าน'],
    title: ['Find movers, cleaners and handymen', 'หาทีมขนย้าย ทำความสะอาด และช่างซ่อม'],
    button: ['Get help', 'ดูบริการ'],
    page: 'home-services',
    scene: 'bedroom-1',
    variant: 'dark-blue',
  },
]

/** The app compares the loans itself. */
const loans: Card = {
  id: 'loans',
  kicker: ['Buying soon?', 'กำลังจะซื้อบ้าน'],
  logo: '/v1/sg/banks/1/logo.svg',
  title: ['Compare the home loans of eight banks', 'เปรียบเทียบสินเชื่อบ้านจาก 8 ธนาคาร'],
  button: ['See the rates', 'ดูอัตราดอกเบี้ย'],
  page: 'mortgage/home-loan/private-property-loan',
  scene: 'kitchen-1',
  variant: 'dark-teal',
}

function marketingFile(call: Call, market: Market, locale: Locale) {
  const {answering, world} = call
  // Looks at the address itself, so even a query with unknown names is refused.
  if (call.context.req.url.includes('?')) throw new BadRequest('The file is the same for everybody, and takes no query')
  if (world.switches.isOn('empty', 'marketing')) return {heading: '', cards: []}
  // The first home of the market lends its pictures to all the cards. With no homes, 0 stands in
  // for its id and the cards still appear.
  const [home] = world.markets[market].listings
  const said = ([english, thai]: [string, string]) => (locale === 'th' ? thai : english)
  // Thai has one form, while English takes the market along: "en" in "my" gives "en-MY".
  const language = locale === 'th' ? 'th-TH' : `en-${market.toUpperCase()}`
  // The card about loans comes last, and in Singapore only.
  return {
    heading: said(['Good to know', 'น่ารู้']),
    cards: [...cards, ...(market === 'sg' ? [loans] : [])].map(({id, kicker, logo, title, button, page, scene, variant}) => ({
      id,
      subheading: said(title),
      heading: {text: said(kicker), src: logo ? answering.origin + logo : ''},
      action: {text: said(button), url: `${answering.origin}/pages/${language}/${page}`},
      image: {src: sized(template(answering.origin, home?.id ?? 0, scene), 'V550').V550},
      variant,
    })),
  }
}

/** One file for each market and language, as editors publish them. */
export const marketing: Answers = Object.fromEntries(
  (['sg-en', 'my-en', 'th-en', 'th-th'] as const).map(name => {
    // "th-en" splits into the market "th" and the language "en". Both are fixed by the name of the
    // route, whatever the market or language of the call.
    const [market, locale] = name.split('-') as [Market, Locale]
    return [`GET /${name}.json`, (call: Call) => marketingFile(call, market, locale)]
  }),
)

/**
 * A day in milliseconds: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000

/** What the service for messages has for people: a note, and what it knows of their taste. */
export const engagement: Answers = {
  'GET /engagement/cards': call => {
    call.query({userId: optional(text)})
    const {market, world, answering} = call
    if (world.switches.isOn('empty', 'engagement')) return []
    // Gives milliseconds. The cards divide by 1000 and round down for `created`, which is in whole
    // seconds, but use the full value for the ISO date of the preference.
    const ago = (days: number) => answering.now.getTime() - days * DAY
    // The values in `extras` are texts, even the flag "true". The preference is JSON inside JSON,
    // so a reader has to parse it a second time.
    return [
      {
        id: 'welcome',
        title: 'Welcome',
        created: Math.floor(ago(3) / 1000),
        extras: {bu: 'consumer', widgetType: 'notification', app: 'true', marketplace: market},
      },
      {
        id: 'taste',
        title: 'Intent preference',
        created: Math.floor(ago(1) / 1000),
        extras: {
          widgetType: 'segfw_intent_pref',
          marketplace: market,
          recsys_context: JSON.stringify({prefDate: new Date(ago(1)).toISOString(), prefData: {listingType: 'sale'}}),
        },
      },
    ]
  },
}
