/*
 * Tells of agents in the shapes that older services use: search results, the directory, full
 * profiles and reviews. Most of the facts come from agentProfile and are renamed and regrouped
 * here, with account and badges shared by the search result and the full profile. The full profile
 * also counts the agent's homes by kind, region and district. Names of agents and agencies are
 * escaped in some places and plain in others, so check each field before moving a value between
 * shapes.
 */
import type {Market} from '../../core/market-data/types.ts'
import {placesOf} from '../data/places.ts'
import {Random} from '../data/random.ts'
import {reviewsOf} from '../data/reviews.ts'
import {inLocale} from '../data/texts.ts'
import type {Agent, Listing} from '../data/types.ts'
import {type Answering, timeBefore} from './answering.ts'
import {escaped} from './escaped.ts'
import {agentProfile} from './people.ts'

/** Numbers are kept as agents typed them, and their country code beside it. */
const phone = ({mobile}: Agent, countryCode: string) =>
  mobile ? {countryCode, nationalDestinationCodeInternational: '', subscriberNumber: mobile.replace(/^\D*6[056]\)?\s*|^0/, '')} : undefined

/**
 * Shared by foundAgent and consumerAgentProfile, so a change here reaches both. The mobile loses
 * its country prefix or its leading zero, as the code stands beside it: +65 9123 4567 becomes 9123
 * 4567, and an agent without a mobile gets undefined. The office number exists for ids divisible
 * by 5 and is filled up with zeros to eight digits, so agent 25 has 69002500.
 */
function account(agent: Agent, answering: Answering) {
  // No homes are handed over, as nothing below needs them.
  const {agent: details, agency, contact, profileImage, socialProfile} = agentProfile(agent, [], answering)
  return {
    showProfile: !agent.hidesProfile,
    isVerified: agent.isVerified,
    profileAge: details.workingSince && answering.now.getFullYear() - Number(details.workingSince.slice(0, 4)),
    description: details.aboutYou,
    website: socialProfile.website,
    jobTitle: details.jobTitle,
    companyName: agency && escaped(agency.name),
    ceaSalespersonNo: agent.license,
    photo: profileImage.map(({mediaUrl}) => mediaUrl),
    logo: agency && [agency.agencyLogo],
    agency: agency && {name: escaped(agency.name), ceaLicenseNo: agency.licenseId, licenseId: agency.licenseId, logo: [agency.agencyLogo]},
    webUser: {
      accountRule: {accountType: agent.isCorporate ? 'CORPORATE' : 'NORMAL'},
      person: {
        firstname: details.firstName,
        lastname: details.lastName,
        contactInformation: {
          email: details.emailId,
          lineId: agent.lineId,
          mobile: phone(agent, contact.mobileCountry),
          telephone: officeOf(agent, contact.mobileCountry),
        },
      },
    },
  }
}

/** Some agents can be called at their agency as well. */
const officeOf = ({id}: Agent, countryCode: string) =>
  id % 5 ? undefined : {countryCode, subscriberNumber: `6900${id % 10_000}`.padEnd(8, '0')}

/**
 * An agent without an academy tier keeps the empty value as it is, because lowercasing happens
 * only when there is one.
 */
const badges = ({academy, isVerified}: Agent) => ({
  academy: academy && {tier: academy.toLowerCase(), started: {date: '2024-01-01'}},
  verification: isVerified ? {code: 'VA'} : null,
})

/** An agent as the older search tells of one. */
export const foundAgent = (agent: Agent, answering: Answering) => ({id: agent.id, badges: badges(agent), ...account(agent, answering)})

/** An agent as the directory tells of one: hardly more than whom to ask for. */
export function directoryAgent(agent: Agent, answering: Answering) {
  // Missing photos, agencies and logos become empty strings here, where account leaves them
  // undefined or passes on what it got.
  const {agency, profileImage} = agentProfile(agent, [], answering)
  return {
    agentId: agent.id,
    name: escaped(inLocale(agent.name, answering.locale)),
    image: profileImage[0]?.mediaUrl ?? '',
    ceaLicenseNo: agent.license,
    agency: {id: agency?.licenseId ?? '', name: agency ? escaped(agency.name) : '', logo: agency?.agencyLogo ?? ''},
  }
}

/** The older form of an agent's profile. */
export function consumerAgentProfile(agent: Agent, homes: Listing[], market: Market, answering: Answering) {
  const {locale} = answering
  const {services, socialProfile} = agentProfile(agent, [], answering)
  const {facebookLink, instagramLink, linkedinLink, youtubeLink} = socialProfile
  // Region, area and category totals all go through this, so their counts follow one rule. The
  // result is spread into regions and areas, which therefore carry the same two keys.
  const counted = (some: Listing[]) => ({
    saleListingCount: some.filter(({intent}) => intent === 'SALE').length,
    rentalListingCount: some.filter(({intent}) => intent === 'RENT').length,
  })
  // Residential means whatever isn't commercial, so each home falls into exactly one of the two
  // groups.
  const residential = counted(homes.filter(({project}) => !project.commercial))
  const commercial = counted(homes.filter(({project}) => project.commercial))
  const regions = placesOf[market].regions.map(region => {
    // Regions are compared as objects, not by code, so regionOfDistrict has to return the very
    // object that the regions list holds.
    const there = homes.filter(({project}) => placesOf[market].regionOfDistrict(project.district) === region)
    // Districts are counted within the region's homes, and those with neither sales nor rentals
    // are dropped below, as a sum of 0 is falsy.
    const areas = region.districts.map(district => ({
      areaCode: district.code,
      areaText: inLocale(district.name, locale),
      ...counted(there.filter(({project}) => project.district === district.code)),
    }))
    return {
      regionCode: region.code,
      regionText: inLocale(region.name, locale),
      ...counted(there),
      areas: areas.filter(({saleListingCount, rentalListingCount}) => saleListingCount + rentalListingCount),
    }
  })
  // Regions left without areas are dropped and the rest ordered by sales, most first; equal ones
  // keep their order in the list of places. The location list has one point for each home, in the
  // order of homes, with zeros for a home whose point is withheld, so its length matches the
  // number of homes.
  return {
    agentId: agent.id,
    badges: badges(agent),
    profile: account(agent, answering),
    listings: {
      resSaleListingCount: residential.saleListingCount,
      resRentalListingCount: residential.rentalListingCount,
      commSaleListingCount: commercial.saleListingCount,
      commRentalListingCount: commercial.rentalListingCount,
      location: homes.map(({project, withoutPoint}) =>
        withoutPoint ? {latitude: 0, longitude: 0} : {latitude: project.lat, longitude: project.lon},
      ),
    },
    regions: regions.filter(({areas}) => areas.length).toSorted((a, b) => b.saleListingCount - a.saleListingCount),
    services,
    specialities: agent.id % 4 === 0 ? [{typeCode: 'CONDO'}] : [],
    socialProfile: {
      facebook: facebookLink,
      instagram: instagramLink,
      linkedin: linkedinLink,
      youtube: youtubeLink,
      personalVideo: youtubeLink,
      profileHeaderImage: `header-image-${headerKinds[agent.id % headerKinds.length]}.jpg`,
    },
  }
}

/**
 * Picked by the remainder of the agent's id, so an agent keeps the same header: id 7 gives place
 * 2, bungalow-grey. Adding a kind changes the header of many agents.
 */
const headerKinds = ['condominium-grey', 'terrace-red', 'bungalow-grey', 'commercial-red', 'residential-grey']

export const agentReviews = (agent: Agent, market: Market, answering: Answering) =>
  reviewsOf(agent, market).map(review => {
    // Timestamps come in seconds and are sent in milliseconds.
    const at = (daysAgo: number) => timeBefore(answering, daysAgo).timestamp * 1000
    const {profileImage} = agentProfile(agent, [], answering)
    // People write in their own language, whoever reads it, and are answered in it.
    const written = /[ก-๙]/.test(review.customer) ? 'th' : 'en'
    // The agent's name appears in the reader's language at the top but in the review's language
    // under the reply. A reply is dated two days after its review, so one from 10 days ago is
    // answered 8 days ago, and its id is the review's times ten. Without a reply or a source,
    // those fields pass on the empty value.
    return {
      recordId: review.id,
      customerName: review.customer,
      agentId: agent.id,
      agentName: inLocale(agent.name, answering.locale),
      agentPhotoUrl: profileImage[0]?.mediaUrl,
      overallRating: review.stars,
      approval: review.isRejected ? 'REJECTED' : 'APPROVED',
      dataObject: {'Describe your experience': inLocale(review.text, written)},
      receivedTime: at(review.daysAgo),
      replies: review.reply && [
        {
          recordId: review.id * 10,
          reply: inLocale(review.reply, written),
          username: inLocale(agent.name, written),
          replyDate: at(review.daysAgo - 2),
        },
      ],
      importedReviewMeta: review.source && {agency: review.source},
    }
  })

/** Whom the directory names for a kind of home: some of them, always the same. */
export const isSpecialist = ({id}: Pick<Agent, 'id'>, code: string) => new Random(`${code} ${id}`).chance(0.55)
