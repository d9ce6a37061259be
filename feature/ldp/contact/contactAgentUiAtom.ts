/*
 * Works out from the listing, the feature flags and the market what the contact parts of the page
 * may offer and what they hand on. Listing data comes in through listingUiAtom, and
 * contactAgentUiAtom turns it into the phone link and the rules that the messenger button and the
 * enquiry form read in their turn. These atoms are derived, so a new listing or flag reaches them
 * without anyone writing to them. The two flags at the end are plain state that the hooks of the
 * page set.
 */
import {atom} from 'jotai'
import {atomWithObservable} from 'jotai/utils'
import {from} from 'rxjs'
import {BuildProfile} from '@/core/config/BuildProfile'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import {operatorSettings} from '@/core/config/operatorSettings'
import {callLink} from '@/core/enquiry/contactLinks'
import {EnquiryType, LeadType} from '@/core/enquiry/enquiryTypes'
import {checkIsDeveloperAccount} from '@/core/listing/lister'
import {isWhatsappInstalled} from '@/core/older/isWhatsappInstalled'
import {buildConfig} from '@/platform/build-config'
import {fullListingAtom, listingUiAtom, unitTypeIndexAtom} from '../state/listingUi'
import {analyticsOriginPageParamAtom, isFromDeeplinkParamAtom} from '../state/params'

/** Who offers the listing, and how they can be reached. */
export const contactAgentUiAtom = atom(get => {
  const {listing, buildProfile} = get(listingUiAtom)
  const {enableDeveloperUnitListingEnquiry, isDefFlowEnabled, isSupportedRenterProfileVariant} = get(featureFlagAtom)
  const {agentLicense, organizationLicense: agencyLicense, isAgentVerified: isVerified} = listing
  // Matters for calls in Thailand: with the flag on, a unit sold by its developer can't be rung
  // there. With the flag off it counts as any other listing.
  const isDeveloperUnit = enableDeveloperUnitListingEnquiry && listing.isDeveloperUnitListing
  // In Thailand a developer's project takes enquiries only, whatever the flag says; elsewhere the
  // flag decides. It takes away the call and the WhatsApp button together, so a project in
  // Singapore with the flag off keeps both if there is a number.
  const isEnquiryOnly = listing.isDeveloperProject && (isDefFlowEnabled || buildProfile === BuildProfile.Thailand)
  const agentMobileTel = callLink(listing.agentMobile)
  return {
    visibility: true,
    agentId: listing.agentId,
    agentName: listing.agentName,
    agencyName: listing.organizationName,
    listerImage: listing.agentPhoto,
    isCorporateListing: listing.isCorporateListing,
    isFeatureAgent: listing.isFeaturedAgent,
    isVerified,
    agentLicense,
    agencyLicense,
    displayCEANumber: buildProfile === BuildProfile.Singapore && Boolean(agentLicense && agencyLicense),
    displayLicenseDetails: buildProfile === BuildProfile.Malaysia && isVerified,
    agentMobileTel,
    /** A developer's sales office answers by itself; nobody there waits for a chat or a call. */
    isEnquiryOnly,
    callAvailable: Boolean(agentMobileTel) && !isEnquiryOnly && !(isDeveloperUnit && buildProfile === BuildProfile.Thailand),
    /** Whether an enquiry may tell what a renter looks for. */
    withRenterProfile: Boolean(isSupportedRenterProfileVariant) && listing.isRent,
  }
})

/** Not before the phone has said so. */
const canOpenWhatsappAtom = atomWithObservable(() => from(isWhatsappInstalled()), {initialValue: false})

/** The messenger that people use in the market, if the lister can be reached there. */
export const isSocialCtaAvailableAtom = atom(get => {
  const {listing, buildProfile} = get(listingUiAtom)
  // Thailand is settled before the WhatsApp check is read, so this atom never asks the phone about
  // it there.
  if (buildProfile === BuildProfile.Thailand) {
    return {isCtaAvailable: !listing.isDeveloperProject && listing.lineId !== '', text: 'line', leadType: LeadType.Line} as const
  }
  const {agentMobileTel, isEnquiryOnly} = get(contactAgentUiAtom)
  // False until the phone has answered; the atom then recomputes by itself and the button can
  // appear late.
  const isCtaAvailable = get(canOpenWhatsappAtom) && agentMobileTel !== '' && !isEnquiryOnly
  return {isCtaAvailable, text: 'chat_on_whatsapp', leadType: LeadType.WhatsApp} as const
})

/** Where the operator answers chats about a developer's project. Empty where nobody does. */
export const developerChatNumberAtom = atom(get => {
  const {isDeveloperWhatsappEnabled} = get(featureFlagAtom)
  // The phone is asked last, so this atom doesn't wake the check for listings that are no project.
  const isAnswered = isDeveloperWhatsappEnabled && get(listingUiAtom).listing.isDeveloperProject && get(canOpenWhatsappAtom)
  // The empty string is what useLeadActions tests to leave the project chat out, so keep it falsy.
  return isAnswered ? operatorSettings.developerWhatsappNumbers[buildConfig.COUNTRY] : ''
})

export const isDeveloperAccountAtom = atom(get => checkIsDeveloperAccount(get(listingUiAtom).listing.agentAccountSubTypeCode))

export const isViewAgentProfileEnabledAtom = atom(get => {
  const {isNewContactWidgetUIEnabled, enableARR, isDefFlowEnabled} = get(featureFlagAtom)
  const {isDeveloperProject, isCorporateListing, agentShowProfile} = get(listingUiAtom).listing
  if (isDeveloperProject) return false
  if (!isNewContactWidgetUIEnabled) return true
  // The condition is both terms before the question mark. With enableARR on, an agent's listing
  // gets true at once; a corporate one falls through and needs isDefFlowEnabled off and
  // agentShowProfile on.
  return enableARR && !isCorporateListing ? true : !isDefFlowEnabled && agentShowProfile
})

/**
 * Reads mapAgentParamsAtom, which is declared further down. That works because the getter runs
 * after the module has loaded.
 */
export const agentDetailsNavigationParamsAtom = atom(get => {
  const {agentId, agentName, isDeveloperProject, isRent} = get(listingUiAtom)
  return {
    originPage: isDeveloperProject ? 'Project Listing Detail' : 'Listing Detail',
    agentId,
    agentName,
    /** The profile shows it until the service has answered. */
    agent: get(mapAgentParamsAtom),
    leadIntent: isRent ? EnquiryType.Rent : EnquiryType.Buy,
  }
})

/** The lister as the enquiry form and the reviews know agents. */
export const mapAgentParamsAtom = atom(get => {
  // `verified` and `isVerified` come from two fields, the badge and the agent, and may differ.
  // `phoneNumber` is agentPhone, whereas the call link is made from agentMobile.
  const {listing} = get(listingUiAtom)
  return {
    agentId: listing.agentId,
    agentName: listing.agentName,
    logoUrl: listing.agencyLogo,
    photoUrl: listing.agentPhoto,
    agentLicenseNo: listing.agentLicense,
    companyName: listing.organizationName,
    agencyCeaLicenseNo: listing.organizationLicense,
    phoneNumber: listing.agentPhone,
    lineId: listing.lineId,
    badge: listing.agentBadge,
    verified: listing.isAgentBadgeVerified,
    isVerified: listing.isAgentVerified,
  }
})

export const enquiryNavigationParamsAtom = atom(get => {
  // `location` below is a default: useLeadActions replaces it for projects when the press came
  // from the bar.
  const {listing, isDeveloperProject, searchId} = get(listingUiAtom)
  return {
    agent: get(mapAgentParamsAtom),
    listing: get(fullListingAtom),
    listingJson: listing.rawString,
    originPage: get(analyticsOriginPageParamAtom),
    // As reports call it: the form that is opened with it knows both names.
    currentPage: isDeveloperProject ? 'Project Listing Detail' : 'ListingDetail',
    searchId,
    location: 'Middle Card',
    unitIndex: get(unitTypeIndexAtom),
    withRenterProfile: get(contactAgentUiAtom).withRenterProfile,
    isFromDeeplink: get(isFromDeeplinkParamAtom),
  }
})

/**
 * Holds the state of the sheet itself, despite its name. The lead actions and the gate shut it,
 * and a chat that couldn't be had opens it.
 */
export const setIsContactAgentModalVisible = atom(false)
export const setIsVerifiedAgentModalVisible = atom(false)
