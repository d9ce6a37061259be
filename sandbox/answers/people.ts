/*
 * Builds what is told of an agent: their ratings and a full profile. agentProfile finds the
 * agent's market and page, puts texts into the reader's language and derives media URLs from the
 * agent's id, so an agent keeps the same pictures while the list of projects stays the same. The
 * homes passed in are used in their given order, so the caller's sorting decides which are
 * highlighted. transactionsOf sums up past deals separately, and event dates count from the
 * answering's now.
 */
import {MediaViewTypeSlug} from '../../core/market-data/codes.ts'
import type {LocalName} from '../../core/market-data/types.ts'
import {type AgentPage, pageOf} from '../data/agentPages.ts'
import {marketOfAgent} from '../data/agents.ts'
import {projectsOf} from '../data/projects.ts'
import {starsOf} from '../data/reviews.ts'
import {inLocale} from '../data/texts.ts'
import type {Agent, Listing} from '../data/types.ts'
import type {Answering} from './answering.ts'
import {sized, template} from './media.ts'
import {highlightedListing} from './olderListing.ts'

/**
 * The position of a factor matters: those at even indexes get 0.1 less than the agent's rating,
 * those at odd indexes 0.1 more.
 */
const ratingFactors = ['Service Quality', 'Knowledge and Expertise', 'Marketing and Negotiation Skills', 'Reliability']

/** How people judge an agent. An agent nobody has judged yet has zeros. */
export function ratingOf(agent: Agent) {
  const {rating, reviews} = agent
  // A rating of 0 short-circuits, so an unrated agent gets 0 for the factors and not -0.1 or 0.1.
  // The cap is for the top end: a rating of 5 gives 4.9 at even indexes, and 5.1 cut down to 5 at
  // odd ones.
  return {
    averageRating: rating,
    totalRating: reviews,
    ratingSplit: starsOf(agent),
    featureListing: Object.fromEntries(
      ratingFactors.map((factor, index) => [factor, rating && Math.min(5, Math.round((rating + (index % 2 ? 0.1 : -0.1)) * 10) / 10)]),
    ),
  }
}

const photo = (agent: Agent, {origin}: Answering, size = 'V120B') => sized(template(origin, `agent-${agent.id}`, 'portrait'), size)[size]

/**
 * The numbers are positions in the counts of a deal kind: condo is read from the first, hdb from
 * the second, landed from the third.
 */
const SHARES = {condo: 0, hdb: 1, landed: 2}
const places = ['Bishan', 'Toa Payoh', 'Queenstown', 'Bedok', 'Serangoon', 'Tampines']

/**
 * Returns undefined for a page without deals, so the profile has no history instead of one full of
 * zeros.
 */
function transactionsOf({deals}: AgentPage) {
  if (!deals) return undefined
  // The turn shifts where the place names start, so that kinds differ. With turn 1 and a count of
  // 2 the places are Toa Payoh and Queenstown. At most three are named, and none for a count of 0.
  const kinds = Object.entries(deals).map(([kind, counts], turn) => {
    const shares = Object.entries(SHARES).map(([type, index]) => {
      const count = counts[index]
      return [type, {count, locations: count ? places.slice(turn, turn + Math.min(count, 3)) : []}]
    })
    return [kind, {count: counts.reduce((sum, count) => sum + count, 0), ...Object.fromEntries(shares)}] as const
  })
  // The four kinds have to be keys of deals under these names, since a missing one would turn the
  // sums below into NaN.
  const {newSale, resale, roomRental, wholeRental} = Object.fromEntries(kinds.map(([kind, {count}]) => [kind, count as number]))
  // Resales are split between both sides, while new sales go to the buyers in full. With 2 new
  // sales and 5 resales there are 3 sellers and 2 + 5 - 3 = 4 buyers, so the sides add up to the
  // deals.
  const sellers = Math.round(resale * 0.6)
  // Let rooms go to the tenants in full: 4 rooms and 10 whole homes give 7 landlords and 4 + 10 -
  // 7 = 7 tenants.
  const landlords = Math.round(wholeRental * 0.7)
  return {
    transactionType: Object.fromEntries(kinds),
    clientType: {
      sellerCount: sellers,
      buyerCount: newSale + resale - sellers,
      landLordCount: landlords,
      tenantCount: roomRental + wholeRental - landlords,
    },
  }
}

/**
 * Cuts the UTC day out of the ISO text and reverses its parts, giving day-month-year. A negative
 * number of days lies in the past.
 */
const day = (now: Date, days: number) =>
  new Date(now.getTime() + days * 86_400_000).toISOString().slice(0, 10).split('-').toReversed().join('-')

export function agentProfile(agent: Agent, homes: Listing[], answering: Answering) {
  const {locale, origin, now} = answering
  const market = marketOfAgent(agent)
  const page = pageOf(agent, market)
  // The first word becomes the first name and the rest the last name, which is empty for a single
  // word. The ampersand is escaped before the split, so "Home & Co" gives "Home" and "&amp; Co".
  const [firstName, ...others] = inLocale(agent.name, locale).replace('&', '&amp;').split(' ')
  // Lets a missing text through as undefined, so optional fields need no check where they are
  // filled.
  const say = (name?: LocalName) => name && inLocale(name, locale)
  const {agency} = agent
  // What an agent shows of their work are buildings of the market.
  const picture = (index: number, scene: string) => {
    // The remainder keeps the index within the market's projects, of which there must be at least
    // one. Agent 3 with index 2 among 10 projects gets number (3 + 14) % 10 = 7.
    const projects = projectsOf[market]
    const {id} = projects[(agent.id + index * 7) % projects.length]
    return template(origin, `project-${id}`, `${scene}-1`).replace(MediaViewTypeSlug, 'V800')
  }
  const thumbnail = picture(0, 'pool')
  // The keys are the kinds that the page's cover and posts refer to by name, so a new kind needs a
  // builder here. The index matters to pictures alone.
  const media = {
    picture: (index: number) => ({mimeType: 'image/jpeg', mediaUrl: picture(index, index % 2 ? 'living' : 'tower')}),
    video: () => ({mimeType: 'video/mp4', mediaUrl: `${origin}/videos/walkthrough.mp4`, thumbnail}),
    page: () => ({mimeType: null, mediaUrl: `${origin}/videos/page?autoplay=1`, thumbnail}),
    document: () => ({mimeType: 'application/pdf', mediaUrl: `${origin}/documents/report.pdf`}),
  }
  // Pictures of events start at index 3 and those of posts at 8, which keeps them from repeating
  // the first ones of the cover. A mediaId is the agent's id times ten plus the index, so more
  // than ten cover items would run into the ids of the next agent. An event has an end date only
  // if it has an end time, and lasts 0 extra days unless told otherwise.
  return {
    agent: {
      id: agent.id,
      statusCode: 'ACT',
      firstName,
      lastName: others.join(' '),
      isVerified: agent.isVerified,
      jobTitle: say(page.title),
      emailId: `agent${agent.id}@zorvani.example`,
      aboutYou: say(page.about),
      accountType: agent.isCorporate ? 'CORPORATE' : 'AGENT',
      workingSince: page.since && `${page.since}-03-01`,
      licenseId: agent.license,
    },
    agency: agency && {
      name: agency.name,
      agencyLogo: sized(template(origin, `agency-${agency.id}`, 'logo'), 'V120').V120,
      licenseId: agency.license,
    },
    profileImage: agent.withoutPhoto ? [] : [{mediaUrl: photo(agent, answering, 'V550')}],
    ratings: {averageRating: agent.rating, numberOfRatings: agent.reviews},
    agentAwards: page.awards.map(({title, description, month, year}, index) => ({
      id: index + 1,
      title: say(title),
      description: say(description),
      issuedMonth: month,
      issuedYear: year,
    })),
    featuredReviews: page.review ? [{id: 1, rating: 5, reviewText: say(page.review)}] : [],
    socialProfile: page.links,
    agentLanguages: page.languages.map(language => ({language: say(language)})),
    agentSkills: page.skills.map(([code, name]) => ({code, name: say(name)})),
    services: page.services.map(([code, description]) => ({code, description: say(description)})),
    operatesIn: {regions: page.regions.map(code => ({code})), hdbEstates: page.estates.map(name => ({name}))},
    highlightedListings: homes.slice(0, page.highlights).map(home => highlightedListing(home, answering)),
    transactionHistory: transactionsOf(page),
    carouselImage: page.cover.map((kind, index) => ({id: index + 1, mediaId: agent.id * 10 + index, ...media[kind](index)})),
    contact: {mobile: agent.mobile, mobileCountry: {sg: '65', my: '60', th: '66'}[market], lineId: agent.lineId},
    shouldShowActiveListings: homes.length > 0,
    agentEvents: page.events.map((event, index) => ({
      id: index + 1,
      eventName: say(event.name),
      eventType: event.format === 'webinar' ? 'ONLINE' : 'Offline',
      eventFormat: event.format,
      eventLocation: say(event.place),
      startDate: day(now, event.starts),
      startTime: event.from,
      endDate: event.to && day(now, event.starts + (event.lasts ?? 0)),
      endTime: event.to,
      featuredMedia: event.hasPicture ? [media.picture(index + 3)] : [],
      listingId: event.isAboutHome ? homes[0]?.id : undefined,
      externalEventLink: event.link,
      description: say(event.description),
    })),
    posts: page.posts.map((post, index) => ({
      id: index + 1,
      title: say(post.title),
      description: say(post.description),
      link: post.link,
      featuredMedia: post.media ? [media[post.media](index + 8)] : [],
    })),
  }
}
