/*
 * Builds the lister part of an answer from a listing's agent. The agent's flags decide the account
 * codes and whether a profile is shown, and a listing with at least one video earns the large
 * card, while others get empty entitlements.
 */
import {inLocale} from '../data/texts.ts'
import type {Listing} from '../data/types.ts'
import type {Answering} from './answering.ts'

/** What an agent pays for who has videos made. Without an entry of their own, agents get the ordinary card. */
const largestCard = {
  cardType: 'extra_large',
  agentName: true,
  agentPhoto: true,
  agencyName: true,
  agentRnr: true,
  contactCta: true,
  carousel: true,
  autoSlideshow: true,
  headline: true,
  corporateTag: false,
  coverVideoAutoPlay: true,
}

/**
 * The account argument picks the key names, not the values: long gives accountType and
 * accountSubtype, short gives code and subTypeCode.
 */
export function listerOf({agent, videos}: Listing, {locale}: Answering, account: 'long' | 'short' = 'long') {
  // Developers count as CORPORATE too, and are told apart by the subtype alone.
  const code = agent.isDeveloper || agent.isCorporate ? 'CORPORATE' : 'AGENT'
  const subTypeCode = agent.isDeveloper ? 'DEVELOPER' : null
  return {
    type: 'agent',
    metaByType: {
      agent: {
        id: agent.id,
        name: inLocale(agent.name, locale),
        contacts: [{type: 'mobile', value: agent.mobile}, ...(agent.lineId ? [{type: 'lineId', value: agent.lineId}] : [])],
        showProfile: !agent.isDeveloper && !agent.isCorporate && !agent.hidesProfile,
        license: agent.license,
        alternativeLicense: null,
        badges: {academy: agent.academy ?? null, verification: {code: agent.isVerified ? 'VA' : null}},
        isVerified: agent.isVerified,
        entitlements: videos.length ? {srpCard: largestCard} : {},
        account: account === 'long' ? {accountType: code, accountSubtype: subTypeCode} : {code, subTypeCode},
      },
    },
  }
}
