/*
 * Turns three kinds of answers about agents into the app's own records: search results, directory
 * entries and full profiles. A profile first goes through the reader for search results and then
 * gets its own fields on top, so a change to that reader shows in both. Small helpers at the end
 * join names and phone numbers and count homes by region. Missing parts mostly become undefined,
 * zero or an empty list instead of an error.
 */
import {isVerifiedAgent} from '@/core/listing/lister'
import {unescapeHtml} from '@/core/text/masking'
import type {Agent} from './Agent'
import type {DirectoryAgentAnswer, FoundAgentAnswer, PhoneAnswer, ProfileAnswer, RegionAnswer} from './AgentAnswers'
import type {AgentPlace, AgentProfile, AgentRegion} from './AgentProfile'
import {getAgentBadge} from './getAgentBadge'

/** The services write texts as web pages do. */
const plain = (text?: string) => text && unescapeHtml(text)

/**
 * An empty agency name gives way to the account's company name, and an empty salesperson number to
 * the licence id, since || passes over empty texts as well as missing ones.
 */
export function agentOfSearch({id, agency, badges, ...account}: FoundAgentAnswer): Agent {
  const {person} = account.webUser ?? {}
  return {
    agentId: id,
    agentName: nameOf(person),
    jobTitle: plain(account.jobTitle),
    companyName: plain(agency?.name || account.companyName),
    photoUrl: account.photo?.[0],
    logoUrl: agency?.logo?.[0],
    agentLicenseNo: account.ceaSalespersonNo || account.licenseId,
    agencyCeaLicenseNo: agency?.ceaLicenseNo,
    agencyLicenseId: agency?.licenseId,
    phoneNumber: numberOf(person?.contactInformation?.mobile),
    badge: getAgentBadge(badges),
    verified: isVerifiedAgent(badges?.verification?.code),
    isVerified: account.isVerified,
  }
}

/**
 * This answer has no badges, phone or job title, so those fields stay unset.
 */
export const agentOfDirectory = ({agentId, name, image, ceaLicenseNo, agency}: DirectoryAgentAnswer): Agent => ({
  agentId,
  agentName: plain(name),
  companyName: plain(agency?.name),
  photoUrl: image,
  logoUrl: agency?.logo,
  agentLicenseNo: ceaLicenseNo,
  agencyLicenseId: agency?.id,
})

/**
 * The profile's own logo comes before the agency's, unlike in agentOfSearch, so it is set after
 * the spread. Equal licence numbers are listed once: 'A1' and 'A1' give ['A1'], and a missing one
 * is left out.
 */
export function readAgentProfile({agentId, badges, listings = {}, socialProfile = {}, ...answer}: ProfileAnswer): AgentProfile {
  const {profile = {}, services = [], specialities, regions = []} = answer
  const {agency, webUser, logo, profileAge = 0} = profile
  const contact = webUser?.person?.contactInformation
  const {facebook, instagram, linkedin, youtube, personalVideo, profileHeaderImage} = socialProfile
  return {
    ...agentOfSearch({...profile, id: agentId, badges}),
    logoUrl: logo?.[0] ?? agency?.logo?.[0],
    officeNumber: numberOf(contact?.telephone),
    lineId: contact?.lineId,
    specialities: specialities?.map(({typeCode}) => typeCode),
    isCorporateAgent: webUser?.accountRule?.accountType === 'CORPORATE',
    licences: [...new Set([profile.licenseId, profile.ceaSalespersonNo])].flatMap(licence => licence || []),
    showProfile: profile.showProfile ?? false,
    description: profile.description,
    years: Math.round(profileAge),
    services: services.flatMap(({description}) => description || []),
    links: {website: profile.website, facebook, instagram, linkedin, youtube},
    personalVideo,
    headerImage: profileHeaderImage,
    email: contact?.email,
    homes: {
      residential: {sale: listings.resSaleListingCount ?? 0, rent: listings.resRentalListingCount ?? 0},
      commercial: {sale: listings.commSaleListingCount ?? 0, rent: listings.commRentalListingCount ?? 0},
    },
    points: (listings.location ?? []).flatMap(point => {
      // A null point becomes an empty object, fails the type check and is dropped. One zero is
      // enough to drop a point, so latitude 0 with longitude 100 is left out, too.
      const {latitude, longitude} = point ?? {}
      // Homes whose place nobody has entered stand at zero.
      return typeof latitude === 'number' && typeof longitude === 'number' && latitude && longitude ? [{latitude, longitude}] : []
    }),
    regions: regions.flatMap(regionOf),
  }
}

/** Nothing for a region of which there is nothing to tell. */
function regionOf({regionCode, regionText, areas, ...counts}: RegionAnswer): AgentRegion | never[] {
  const region = placeOf(regionCode, regionText, counts)
  // The empty list makes flatMap in readAgentProfile leave the region out. A region with a code
  // stays even if both its counts are zero, but one without a list of areas goes.
  if (!areas || (!region.code && !region.sale && !region.rent)) return []
  // Areas are not filtered: one without homes stays, with zeros.
  return {...region, areas: areas.map(({areaCode, areaText, ...area}) => placeOf(areaCode, areaText, area))}
}

const placeOf = (code = '', name = '', {saleListingCount: sale = 0, rentalListingCount: rent = 0}: RegionAnswer): AgentPlace => ({
  code,
  name,
  sale,
  rent,
})

/**
 * Filtering before joining avoids a stray space when only one of the names is there.
 */
const nameOf = ({firstname, lastname}: {firstname?: string; lastname?: string} = {}) =>
  plain([firstname, lastname].filter(Boolean).join(' '))

/**
 * Country code 65 and subscriber number 1234 give '+651234'. Without any part the result is an
 * empty text, not undefined.
 */
function numberOf({countryCode, nationalDestinationCodeInternational, subscriberNumber}: PhoneAnswer = {}) {
  return [countryCode && `+${countryCode}`, nationalDestinationCodeInternational, subscriberNumber].filter(Boolean).join('')
}
