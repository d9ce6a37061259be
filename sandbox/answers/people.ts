import {inLocale, type Locale} from '../data/texts.ts'
import type {Agent, Listing} from '../data/types.ts'
import type {Answering} from './answering.ts'
import {sized, template} from './media.ts'
import {shortListing} from './olderListing.ts'

const ratingFactors = ['Service Quality', 'Knowledge and Expertise', 'Marketing and Negotiation Skills', 'Reliability']

/** How people judge an agent. An agent nobody has judged yet has zeros. */
export function ratingOf({rating, reviews}: Agent) {
  return {
    averageRating: rating,
    totalRating: reviews,
    ratingSplit: Object.fromEntries(
      [5, 4, 3, 2, 1].map((stars, index) => [
        stars,
        index === 0 ? Math.round(reviews * 0.8) : index === 1 ? reviews - Math.round(reviews * 0.8) : 0,
      ]),
    ),
    featureListing: Object.fromEntries(
      ratingFactors.map((factor, index) => [factor, rating && Math.min(5, Math.round((rating + (index % 2 ? 0.1 : -0.1)) * 10) / 10)]),
    ),
  }
}

const photo = (agent: Agent, {origin}: Answering, size = 'V120B') => sized(template(origin, `agent-${agent.id}`, 'portrait'), size)[size]

function about(agent: Agent, locale: Locale): string {
  const name = inLocale(agent.name, locale).split(' ')[0]
  return locale === 'th'
    ? `${name}ดูแลลูกค้าซื้อ ขาย และเช่าบ้านมากว่าสิบปี ตอบไว ให้ข้อมูลตรงไปตรงมา`
    : `${name} has helped families buy, sell and rent for over ten years, answers quickly and says what a home is worth.`
}

export function agentProfile(agent: Agent, homes: Listing[], answering: Answering) {
  const {locale} = answering
  const [firstName, ...others] = inLocale(agent.name, locale).split(' ')
  const {agency} = agent
  return {
    agent: {
      id: agent.id,
      statusCode: 'ACT',
      firstName,
      lastName: others.join(' '),
      isVerified: agent.isVerified,
      jobTitle: locale === 'th' ? 'ที่ปรึกษาอสังหาริมทรัพย์' : 'Property consultant',
      emailId: `agent${agent.id}@zorvani.example`,
      aboutYou: about(agent, locale),
      accountType: agent.isCorporate ? 'CORPORATE' : 'AGENT',
      workingSince: '2014',
      licenseId: agent.license,
    },
    agency: agency && {
      name: agency.name,
      agencyLogo: sized(template(answering.origin, `agency-${agency.id}`, 'logo'), 'V120').V120,
      licenseId: agency.license,
    },
    profileImage: photo(agent, answering),
    ratings: ratingOf(agent),
    agentAwards: [],
    featuredReviews: [],
    socialProfile: {},
    agentLanguages: [{language: 'English'}, ...(locale === 'th' ? [{language: 'ไทย'}] : [])],
    agentSkills: [],
    services: [],
    operatesIn: [],
    highlightedListings: homes.slice(0, 3).map(home => {
      const short = shortListing(home, answering)
      return {...short, name: short.localizedTitle, fullAddress: short.location.fullAddress, typeText: short.property.typeText}
    }),
    transactionHistory: [],
    carouselImage: [],
    contact: {mobile: agent.mobile, lineId: agent.lineId},
    shouldShowActiveListings: homes.length > 0,
    agentEvents: [],
    posts: [],
  }
}

/** The older form of an agent's profile. */
export function consumerAgentProfile(agent: Agent, answering: Answering) {
  const {agent: details, agency, profileImage} = agentProfile(agent, [], answering)
  return {
    agentId: agent.id,
    ...details,
    agentName: inLocale(agent.name, answering.locale),
    mobile: agent.mobile,
    photo: profileImage,
    agency,
  }
}
