/*
 * Turns a profile answer into the fields of an agent's record. The DAO runs it as the builder of
 * its inserts and upserts, so a profile that arrives again sets the same fields anew. The nested
 * agent and agency parts are flattened on the way, and some names change: ratings become
 * reviewsAndRatings, and carouselImage becomes backgroundMedia.
 */
import {readAgentsListing} from '@/core/listing/readShortListing'
import type {Draft} from '../records/StoredRecord'
import type {AgentProfileData} from './AgentProfileData'
import type {ActiveListingsFilter, AgentProfileEntity} from './tables/AgentProfileEntity'

/**
 * Holds no map corners or zoom, so those of an earlier map search don't outlast a refill.
 */
export const defaultFilter: ActiveListingsFilter = {market: 'residential', listingType: 'sale', regionCode: ''}

interface Assignment {
  record: Draft<AgentProfileEntity>
  agentProfileData: AgentProfileData
}

/** Fills an agent's record from the profile answer. The active listings stay, though their filter starts anew. */
export function assignAgentProfileDataToRecord({record, agentProfileData: data}: Assignment) {
  const {agent, agency} = data
  // Optional parts that the answer lacks come out as undefined here. Languages shrink to their
  // names, so [{language: 'Thai'}] becomes ['Thai'].
  record.assign({
    agentId: agent.id,
    statusCode: agent.statusCode,
    firstName: agent.firstName,
    lastName: agent.lastName,
    isVerified: agent.isVerified,
    jobTitle: agent.jobTitle,
    emailId: agent.emailId,
    aboutYou: agent.aboutYou,
    accountType: agent.accountType,
    workingSince: agent.workingSince,
    agentLicenceId: agent.licenseId,
    agencyName: agency?.name,
    agencyLogoUrl: agency?.agencyLogo,
    agencyLicenceId: agency?.licenseId,
    profileImage: data.profileImage,
    agentAwards: data.agentAwards,
    featuredReviews: data.featuredReviews,
    socialProfile: data.socialProfile,
    frameColor: data.frameColor,
    frameText: data.frameText,
    personalVideoLinkLegacy: data.personalVideoLinkLegacy,
    agentSkills: data.agentSkills,
    services: data.services,
    operatesIn: data.operatesIn,
    transactionHistory: data.transactionHistory,
    contact: data.contact,
    shouldShowActiveListings: data.shouldShowActiveListings,
    agentEvents: data.agentEvents,
    posts: data.posts,
    reviewsAndRatings: data.ratings,
    agentLanguages: data.agentLanguages?.map(({language}) => language),
    highlightedListings: data.highlightedListings?.map(readAgentsListing),
    backgroundMedia: data.carouselImage,
    activeListingsFilter: defaultFilter,
  })
}
