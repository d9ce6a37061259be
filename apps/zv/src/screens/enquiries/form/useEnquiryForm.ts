/*
 * Fills, checks and sends an enquiry about a listing, or about an agent where there is no listing.
 * The starting values come from the account, under whatever unsentEnquiry still holds for the same
 * subject. Sending goes in a fixed order: one-time code, account update, login, the enquiry
 * itself, reports, then leaving the screen. The code and the login happen on other screens, whose
 * handlers call form.submit() again, so send begins anew from the top and has to recognise by the
 * form and the account which steps are done.
 */
import {useNavigation} from '@react-navigation/native'
import {isValidPhoneNumber, parsePhoneNumberFromString, type CountryCode} from 'libphonenumber-js/min'
import {reaction} from 'mobx'
import {useEffect, useEffectEvent} from 'react'
import {login} from '@/core/account/login'
import {OtpVerificationType} from '@/core/account/oneTimeCode'
import {isRenterProfileFeatureSupported, shouldIncludeRenterProfile} from '@/core/account/shouldIncludeRenterProfile'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {sendEnquiryScreen} from '@/core/automation/tables/agents'
import {LeadType, type ProjectEnquiryType} from '@/core/enquiry/enquiryTypes'
import {unsentEnquiry} from '@/core/enquiry/unsentEnquiry'
import {Form} from '@/core/form/Form'
import {usePersonalForm} from '@/core/form/usePersonalForm'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {isAlphabeticalOnly, isEmailValid} from '@/core/text/validation'
import {constructAgentMessage} from '@zv/actions/contact/constructAgentMessage'
import {constructMessage} from '@zv/actions/contact/constructMessage'
import {contactMembers} from '@zv/actions/contact/contactMembers'
import {aboutListing} from '@zv/actions/contact/formEnquiry'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {Agent} from '@zv/listings/agents/Agent'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {useListingMapper} from '@zv/navigation/useListingMapper'
import {countryOfDialCode, dialCodeOf} from './phoneCountries'

export interface EnquiryFormProps {
  params?: ParamsOf<'ENQUIRY_STACK'>
  /** The older form: one name, and the account stays as it is. */
  isForEmail?: boolean
}

interface EnquiryValues {
  /** What somebody wants to know of a developer's project. */
  reasons: ProjectEnquiryType[]
  /** The whole name in the older form. */
  firstName: string
  lastName: string
  email: string
  /**
   * The country of a number typed without its own code. A number that starts with + and a calling
   * code overrides it when it is parsed.
   */
  country: CountryCode
  mobile: string
  /** The number that a one-time code has reached. */
  verifiedNumber: string
  message: string
  /**
   * Goes out as '1' or '0' in the newer form; the older one leaves it out altogether.
   */
  isSubscribed: boolean
}

/** However it was typed: with spaces, or with the code of another country than the one that stands before it. */
const phoneOf = ({mobile, country}: Pick<EnquiryValues, 'mobile' | 'country'>) => parsePhoneNumberFromString(mobile, country)

/** What an enquiry form starts with, checks and sends. */
export function useEnquiryForm({params = {}, isForEmail = false}: EnquiryFormProps) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {authModel, appState, userManagementRepository, enquiriesRepository} = useStore(contactMembers)
  const {trackClickContactDeveloperSuccess, trackLeadVerified} = useAnalytics()

  const mapped = useListingMapper(params.listing, params.listingJson)
  // Without an id the mapper's result doesn't count as a listing, and message, reports and request
  // fall back on the agent.
  const listing = mapped.id ? (mapped as ListingRecord) : undefined
  const agent = params.agent as Agent | undefined
  const asksForReasons = !isForEmail && Boolean(listing?.isDeveloperProject)
  // Only an explicit false in withRenterProfile turns this off; a missing param leaves it to the
  // other conditions.
  const mayTellPreferences =
    !isForEmail &&
    appState.country === 'sg' &&
    params.withRenterProfile !== false &&
    isRenterProfileFeatureSupported({user: authModel, listing})
  // The app keeps its country in small letters, while the phone library knows 'SG' and not 'sg'.
  const ownCountry = appState.country.toUpperCase() as CountryCode
  /** The account's address isn't changed here. */
  const isEmailFixed = !isForEmail && Boolean(authModel.user?.email)

  // Also serves to recognise an untouched message: the current text is compared with what this
  // gives for a name. It must therefore yield the same text for the same name. A listing goes
  // before an agent, and with neither the message starts empty, which check refuses until
  // something is written.
  const messageOf = (name: string) => {
    if (listing) return constructMessage(listing, t, params.unitIndex, '', name.trim())
    return agent ? constructAgentMessage(agent, t, params.leadIntent) : ''
  }

  // The key for everything that unsentEnquiry does here. Listing 12 without an agent gives "12
  // undefined", and in the older form "12 undefined email", so the two forms don't share what was
  // typed.
  const about = `${listing?.id} ${agent?.agentId}${isForEmail ? ' email' : ''}`
  const form = usePersonalForm(() => {
    const {user, lastName} = authModel
    // The message is taken out because its default needs the first name as it is after the laying
    // over, which may differ from the account's.
    const {message, ...values} = unsentEnquiry(about).laidOver<EnquiryValues>({
      reasons: [],
      firstName: isForEmail ? authModel.name : authModel.firstName,
      lastName: isForEmail ? '' : lastName,
      email: user?.email ?? '',
      country: countryOfDialCode(ownCountry, user?.mobileCountry) ?? ownCountry,
      mobile: user?.mobile ?? '',
      verifiedNumber: '',
      message: '',
      isSubscribed: false,
    })
    // An empty message gets the default, so a user who cleared it finds a proposal again.
    return new Form<EnquiryValues>({
      values: {...values, message: message || messageOf(values.firstName)},
      // A last name may be blank, but one that is filled in must be alphabetical in the newer
      // form. The older form takes any name that isn't blank. An email that can't be changed isn't
      // checked, as the user could do nothing about an error there.
      check: values => {
        const isName = (text: string) => (isForEmail ? text.trim() !== '' : isAlphabeticalOnly(text))
        return {
          reasons: asksForReasons && !values.reasons.length ? t('enquiry_reason_error') : undefined,
          firstName: isName(values.firstName) ? undefined : t(isForEmail ? 'full_name_error' : 'name_error'),
          lastName: !values.lastName.trim() || isName(values.lastName) ? undefined : t('name_error'),
          email: isEmailFixed || isEmailValid(values.email.trim()) ? undefined : t('email_error'),
          mobile: isValidPhoneNumber(values.mobile, values.country) ? undefined : t('mobile_error'),
          message: values.message.trim() ? undefined : t('message_error'),
        }
      },
      send,
    })
  })

  // As long as nobody has written their own words, the message is signed with the name above it.
  const sign = useEffectEvent((name: string, before: string) => {
    // By now the form holds the new name, so the old one has to be handed in to rebuild the text
    // it had signed. If that equals the message, it is replaced; a single changed character keeps
    // the user's text.
    if (form.values.message === messageOf(before)) form.set('message', messageOf(name))
  })
  // The effect returns the disposer of the reaction, which ends it when the form is replaced or
  // the screen goes.
  useEffect(
    () =>
      reaction(
        () => form.values.firstName,
        (name, before) => sign(name, before),
      ),
    [form],
  )
  // A message that was only generated isn't reported as typed; the other fields are reported
  // whatever they hold.
  const isTyped = useEffectEvent(
    (name: keyof EnquiryValues) => name !== 'message' || form.values.message !== messageOf(form.values.firstName),
  )
  useEffect(() => unsentEnquiry(about).follow(form, name => isTyped(name)), [about, form])

  async function send(typed: EnquiryValues) {
    // The assertion leans on check, which lets only valid numbers through. The result is in
    // international form: "9123 4567" with SG becomes "+6591234567".
    const phone = phoneOf(typed)!.number
    // Comparing the number itself, and not a mere flag, means that a number changed after its code
    // needs another code.
    if (needsCode(typed) && typed.verifiedNumber !== phone) {
      return navigation.navigate(ROUTES.OTP_SCREEN, {
        targetAccount: phone,
        verificationType: OtpVerificationType.PhoneNumberChange,
        handlers: {
          onSuccessLogin() {
            // Has to be set before submitting: the new pass compares it with the phone, and would
            // otherwise ask for a code again.
            form.set('verifiedNumber', phone)
            void form.submit()
          },
        },
      })
    }
    if (!isForEmail) {
      // The login can end while the update is awaited, so this watches during that time. The
      // subscription is dropped even if the update throws.
      let hasLeft = false
      const following = login.left.subscribe(() => (hasLeft = true))
      await updateAccount(typed).finally(() => following.unsubscribe())
      // Under the next user's login it would be theirs.
      if (hasLeft) return
    }
    // Kept to tell, after the request, whether the same user is still there to read about a
    // failure.
    const writer = login.owner()
    // The login may have ended while somebody wrote.
    if (!authModel.isLoggedIn) {
      // Without an account the code and the update were passed over above. The submit after login
      // runs them for the account that has come in.
      return navigation.navigate(ROUTES.LOGIN_STACK_NAVIGATOR, {
        productSource: 'LeadGating',
        isGatingLeadFlow: true,
        leadType: isForEmail ? LeadType.Email : LeadType.ContactForm,
        handlers: {
          onSuccessLogin() {
            if (!form.isClosed) return void form.submit()
            // The new account sees an empty form, and would think that theirs was sent.
            const said = {title: t('enquiry_of_other_account'), message: t('enquiry_of_other_account_reason')}
            Toast.show({type: 'alert', props: {color: 'red', ...said}, visibilityTime: 8000})
          },
        },
      })
    }
    // The outer trim serves a missing last name: "Ann" and "" give "Ann" without a space at the
    // end.
    const name = `${typed.firstName.trim()} ${typed.lastName.trim()}`.trim()
    // For a developer's project the unit is the one at unitIndex, or the first if no index came; a
    // unit that isn't found is sent as an empty string. Other listings send no unit.
    const answer = await unsentEnquiry(about).send(() =>
      enquiriesRepository.sendEnquiry({
        name,
        email: typed.email.trim(),
        phone,
        message: typed.message.trim(),
        agentId: agent?.agentId,
        agentUserId: agent?.agentId,
        ...aboutListing({listing, reasons: typed.reasons, originPage: params.originPage, isFromDeeplink: params.isFromDeeplink}),
        communicationUs: isForEmail ? undefined : typed.isSubscribed ? '1' : '0',
        unitId: listing?.isDeveloperProject ? String(listing.unitTypes?.[params.unitIndex ?? 0]?.id ?? '') : undefined,
      }),
    )
    if (!answer.isSuccessful) {
      const title = t(outcomeOf(answer) === 'unknown' ? 'send_enquiry_unknown' : 'send_enquiry_unsuccessful')
      // Whoever has left the form reads nothing there.
      if (!navigation.isFocused() && login.owner() === writer) Toast.show({type: 'alert', props: {color: 'red', title}})
      // Only a failed answer is handed back to the form; the other ways out return nothing.
      return answer
    }
    const {currentPage = AnalyticOrigin.ListingDetail} = params
    // Three cases reach the report as shareProfile: undefined where preferences were not on offer,
    // false where they were but aren't included, and true together with the renting profile.
    const isShared = mayTellPreferences && shouldIncludeRenterProfile({user: authModel, listing})
    const origin = {
      listing,
      agent: listing ? undefined : agent,
      originPage: params.originPage,
      // The shared page calls itself what reports call it.
      currentPage: (currentPage as string) === 'Project Listing Detail' ? AnalyticOrigin.ProjectListingDetail : currentPage,
      location: params.location,
      searchId: params.searchId,
    }
    if (listing?.isDeveloperProject) trackClickContactDeveloperSuccess(origin)
    trackLeadVerified({
      ...origin,
      leadType: isForEmail ? LeadType.Email : LeadType.ContactForm,
      enquiryContent: asksForReasons ? typed.reasons : undefined,
      subscribe: isForEmail ? undefined : typed.isSubscribed,
      name,
      leadIntent: params.leadIntent,
      isNewLaunch: params.isNewLaunch,
      shouldIncludeRenterProfile: isShared,
      renterProfile: isShared ? authModel.userProfile?.renting : undefined,
      shareProfile: mayTellPreferences ? isShared : undefined,
    })
    const message = t(listing?.isDeveloperProject ? 'send_enquiry_to_developer_successful' : 'send_enquiry_successful')
    Toast.show({props: {message, id: sendEnquiryScreen.toastMessage}})
    // The toast comes first so that success is told even to those who have moved on. Going back is
    // only for a form still in front, as it would otherwise close another screen.
    if (!navigation.isFocused()) return
    navigation.goBack()
    params.handlers?.onExplorePress?.()
  }

  /** Codes reach the numbers of two markets, each at home. */
  const needsCode = (typed: EnquiryValues) =>
    appState.country !== 'th' && `+${phoneOf(typed)?.countryCallingCode}` === dialCodeOf(ownCountry) && isNewNumber(typed)

  // Compares parsed numbers, so a space or a written-out country code makes no difference. An
  // account without a number parses to undefined, and any valid number is then new.
  function isNewNumber(typed: EnquiryValues) {
    const {user} = authModel
    if (isForEmail || !user) return false
    // The account keeps a calling code and not a country. The market's own country is tried first,
    // and stands in if nothing matches.
    const country = countryOfDialCode(ownCountry, user.mobileCountry) ?? ownCountry
    return phoneOf(typed)?.number !== phoneOf({mobile: user.mobile ?? '', country})?.number
  }

  async function updateAccount(typed: EnquiryValues) {
    const {firstName, lastName} = typed
    const phone = phoneOf(typed)!
    const {accessToken} = authModel
    const isRenamed = firstName !== authModel.firstName || lastName !== authModel.lastName
    const hasNewNumber = isNewNumber(typed)
    if (!accessToken || (!isRenamed && !hasNewNumber)) return
    // A part that hasn't changed is left undefined. The country comes from the number where the
    // library can tell it, since the one chosen in the form may be another.
    const answer = await userManagementRepository.patchUserInformation({
      accessToken,
      profile: isRenamed ? {firstName: firstName.trim(), lastName: lastName.trim()} : undefined,
      contact: hasNewNumber
        ? {mobile: phone.nationalNumber, countryCode: phone.country ?? typed.country, mobileCountry: phone.countryCallingCode}
        : undefined,
    })
    // With fresh details a later pass finds the name and number unchanged and doesn't repeat the
    // update. An unsuccessful answer doesn't hold up the enquiry.
    if (answer.isSuccessful) await authModel.updateDetails()
  }

  return {form, isInDoubt: unsentEnquiry(about).isInDoubt(form), listing, agent, asksForReasons, isEmailFixed, mayTellPreferences}
}
