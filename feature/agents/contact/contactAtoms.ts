import {atom} from 'jotai'
import {atomWithObservable} from 'jotai/utils'
import {from} from 'rxjs'
import {BuildProfile} from '@/core/config/BuildProfile'
import {callLink, normalizedPhoneNumber} from '@/core/enquiry/contactLinks'
import {type EnquiryType, LeadType} from '@/core/enquiry/enquiryTypes'
import {isWhatsappInstalled} from '@/core/older/isWhatsappInstalled'
import type {AgentContact} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {identityAtom} from '../state/identityAtom'
import {analyticsOriginPageParamAtom} from '../state/params'
import {agentProfileAtom, buildProfileAtom} from '../state/profileResults'

export const setIsContactAgentModalVisible = atom(false)

/** What somebody wants of the agent. */
export const enquiryIntentSelectionAtom = atom<EnquiryType | undefined>(undefined)

/** Agents write their numbers with or without the country's code. */
export function agentMobileOf({mobile, mobileCountry = ''}: AgentContact = {}): string {
  const number = normalizedPhoneNumber(mobile)
  const code = mobileCountry.replace(/\D/g, '')
  if (!number || !code || number.startsWith('+')) return number
  const digits = number.replace(/^0+/, '')
  // No number in our countries has ten digits or more without the code, and begins like one.
  return digits.startsWith(code) && digits.length >= 10 ? `+${digits}` : `+${code}${digits}`
}

/** The agent as the enquiry form and the reviews know agents; nothing before the service has told. */
export const mapAgentParamsAtom = atom(get => {
  const agent = get(agentProfileAtom)
  return (
    agent && {
      agentId: agent.agentId,
      agentName: get(identityAtom).name,
      agentFirstName: agent.firstName,
      agentEmail: agent.emailId,
      logoUrl: agent.agencyLogoUrl,
      photoUrl: agent.profileImage?.[0]?.mediaUrl ?? null,
      agentLicenseNo: agent.agentLicenceId,
      companyName: agent.agencyName,
      agencyCeaLicenseNo: null,
      agencyLicenseId: agent.agencyLicenceId,
      description: agent.aboutYou,
      countryCode: agent.contact?.mobileCountry,
      phoneNumber: agent.contact?.mobile,
      lineId: agent.contact?.lineId,
      jobTitle: agent.jobTitle,
      website: agent.socialProfile?.website || null,
      badge: null,
      verified: agent.isVerified,
      isVerified: agent.isVerified,
      services: agent.services,
      specialities: agent.agentSkills,
      isCorporateAgent: agent.accountType === 'CORPORATE',
    }
  )
})

export const contactAgentActionUiAtom = atom(get => {
  const {contact} = get(agentProfileAtom) ?? {}
  const agentMobile = agentMobileOf(contact ?? undefined)
  const agentMobileTel = callLink(agentMobile)
  return {
    callAvailable: agentMobileTel !== '',
    agentMobile,
    agentMobileTel,
    lineId: contact?.lineId ?? '',
  }
})

/** Not before the phone has said so. */
const canOpenWhatsappAtom = atomWithObservable(() => from(isWhatsappInstalled()), {initialValue: false})

/** The messenger that people use in the market, if the agent can be reached there. */
export const isSocialCtaAvailableAtom = atom(get => {
  const {agentMobile, lineId} = get(contactAgentActionUiAtom)
  return get(buildProfileAtom) === BuildProfile.Thailand
    ? ({isCtaAvailable: lineId !== '', text: 'chat_on_line', leadType: LeadType.Line} as const)
    : ({isCtaAvailable: get(canOpenWhatsappAtom) && agentMobile !== '', text: 'chat_on_whatsapp', leadType: LeadType.WhatsApp} as const)
})

export const enquiryNavigationParamsAtom = atom(get => ({
  agent: get(mapAgentParamsAtom),
  originPage: get(analyticsOriginPageParamAtom),
  currentPage: 'AgentDirectoryDetail',
  leadIntent: get(enquiryIntentSelectionAtom),
  withRenterProfile: false,
}))
