/*
 * Builds one agent record from the lister, organization and media parts of an answer, and sorts
 * accounts into kinds. The lister's entry is looked up once and feeds the contacts, the badges and
 * the account, while the agency's facts come from the organization and stay even without a lister.
 * The account made here is what the corporate and developer checks expect as input.
 */
import type {BuildProfile} from '@/core/config/BuildProfile'
import {unescapeHtml} from '@/core/text/masking'
import {namesOf} from '@/core/text/namesOf'
import {entryOf, type AnswerLister, type ListingAnswer} from './ListingAnswer'
import type {AgentAccount, AgentRecord} from './ListingFacts'
import {firstPicture} from './media'

/** Tiers of the academy for agents. */
export const BadgeInfo = namesOf('RisingStar', 'Specialist', 'Expert', 'Professional', 'Master')
export type BadgeInfo = keyof typeof BadgeInfo

export const VerifiedTypes = {VerifiedAgent: 'VA', VerifiedListing: 'VL'} as const
export type VerifiedTypes = (typeof VerifiedTypes)[keyof typeof VerifiedTypes]

/** Who offers the listing. */
export function listerOf({lister, organization, media}: ListingAnswer, buildProfile?: BuildProfile): AgentRecord {
  const entry = entryOf(lister)
  // The last contact of a type wins: of two 'mobile' entries the second one's value is taken.
  const contact = (type: string) => entry?.contacts?.findLast(contacts => contacts.type === type)?.value
  const photoUrl = firstPicture(media?.agent, 'V120B', buildProfile)
  return {
    id: entry?.id,
    name: entry?.name && unescapeHtml(entry.name),
    mobileNumber: contact('mobile'),
    lineId: contact('lineId'),
    photoUrl,
    agentPhotoUrl: photoUrl,
    agencyId: organization?.id,
    agencyName: organization?.name && unescapeHtml(organization.name),
    agencyLogo: firstPicture(media?.agencyLogos, 'V120', buildProfile),
    developerLogo: firstPicture(media?.developerLogos, 'V120', buildProfile),
    shouldShowAgentProfile: entry?.showProfile ?? false,
    licenseNumber: entry?.license,
    alternativeCeaRegistrationNo: lister?.metaByType?.agent?.alternativeLicense,
    ceaLicenseNumber: organization?.license,
    agencyLicenseId: organization?.licenseId,
    badge: entry?.badges?.academy,
    entitlements: entry?.entitlements,
    verified: isVerifiedAgent(entry?.badges?.verification?.code),
    isVerified: entry?.isVerified ?? false,
    account: entry && accountOf(entry),
  }
}

/** Some answers name the account's kind by code. */
function accountOf({id, account}: AnswerLister): AgentAccount | undefined {
  // Null becomes undefined here, because the checks below default to `{}` for undefined only and
  // would throw on destructuring null.
  if (!account?.code) return account ?? undefined
  // Code 'CORPORATE' with subtype 'DEVELOPER' ends up in the two fields that `isDeveloper`
  // compares.
  return {accountRuleCode: '', accountType: account.code, accountSubtype: account.subTypeCode, agentId: String(id ?? '')}
}

export const isVerifiedAgent = (badgeCode?: string | null) => badgeCode === VerifiedTypes.VerifiedAgent

export const isCorporate = ({accountType}: AgentAccount = {}) => accountType?.toLowerCase() === 'corporate'

/**
 * Entries must be in lower case, as the code is lowered before the lookup: 'DEV1' matches, 'dev3'
 * does not.
 */
const DEVELOPER_CODES = ['developer', 'dev', 'dev1', 'dev2']

/** Developers have the older profile page, whatever agents have. */
export const checkIsDeveloperAccount = (code?: string | null) => DEVELOPER_CODES.includes(code?.toLowerCase() ?? '')

export const isDeveloper = ({accountType, accountSubtype}: AgentAccount = {}) =>
  accountType === 'CORPORATE' && accountSubtype === 'DEVELOPER'
