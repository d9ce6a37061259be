import {observable} from 'mobx'
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {KeyboardAvoidingView, ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Form} from '@/core/form/Form'
import {ConnectionError} from '@/core/network/errors'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {Chip} from '@/design-system/chip/Chip'
import {Icon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import {InputField} from '@/design-system/text-field/InputField'
import {Text} from '@/design-system/text/Text'
import {connectivity} from '@/platform/connectivity'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import type {Source} from '@kvt/analytics/vocabulary'
import {isEmail} from '@kvt/base/validation'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {sendLead} from '@kvt/listings/contact/captureLead'
import {type Contact, contentOf, isDeveloper} from '@kvt/listings/contact/Contact'
import {ContactButton} from '@kvt/listings/contact/ContactButton'
import {ContactNotice, ViaNotice} from '@kvt/listings/contact/Notices'
import {waysToChat} from '@kvt/listings/contact/phones'
import {Recipient} from '@kvt/listings/contact/Recipient'
import {isNew} from '@kvt/listings/listingFacts'
import {agentParameters, listingParameters} from '@kvt/listings/listingParameters'
import {sendEventsToSegment} from '@kvt/listings/sendEventsToSegment'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {Account, ProfileChange} from '@kvt/user/account'
import {useLeadGate, useNumberCheck} from '@kvt/user/useSignIn'
import {type Details, enquiryDetails, namesOf} from './enquiryDetails'
import {phoneOf} from './phoneOf'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Enquiry: Contact & {
      priceChecked?: boolean
      floorPlanChecked?: boolean
      brochureChecked?: boolean
      /** The brochure is there to read once the developer knows who asks. */
      withBrochure?: boolean
    }
  }
}

interface Values extends Details {
  message: string
  /** What a developer is asked for. */
  intents: readonly Intent[]
}

type Intent = keyof typeof intentTargets

/** What somebody may want to know, and how events call it. */
const intentTargets = {
  price_deal_discount: 'intentPrice',
  unit_availability: 'intentUnit',
  floor_plans: 'intentFloorPlan',
  brochures: 'intentBrochures',
} as const
const intentNames = Object.keys(intentTargets) as Intent[]

/** What events call the form that opens there. */
const formSources: Partial<Record<Source, Source>> = {
  srp: 'srpForm',
  srpBrandingSnippet: 'srpBrandingSnippetForm',
  pdp: 'pdpForm',
  npdp: 'npdpForm',
  gdnpdp: 'gdnpdpForm',
  agentProfilePage: 'agentProfilePageEnquiryForm',
  developerProfilePage: 'developerProfilePageEnquiryForm',
}

const sentActions = {Listing: 'gatingEmailSent', Agent: 'gatingEmailSentToAgent', Developer: 'gatingEmailSentToDeveloper'} as const

function firstMessage({listing}: Contact) {
  if (!listing) return t('profile_enquiry_message')
  return isNew(listing) ? t('project_enquiry_message', {projectName: listing.title ?? ''}) : t('subsale_enquiry_message')
}

const detailsOf = (account?: Account): Details => ({
  name: [account?.firstName, account?.lastName].filter(Boolean).join(' '),
  email: account?.email ?? '',
  phone: account?.phone ? `${account.phoneCode ?? ''}${account.phone}` : '',
})

const isVerified = (phone: string, account?: Account) => {
  const {phoneCode, number} = phoneOf(phone) ?? {}
  return Boolean(account?.isPhoneVerified && number && account.phone === number && account.phoneCode === phoneCode)
}

/** What the account learns from a form whose number is proved. `isOther` keeps what it knows: somebody else had filled in the form. */
function profileChange({name, phone}: Details, account: Account | undefined, isOther: boolean): ProfileChange {
  const {firstName, lastName} = namesOf(name)
  const {phoneCode, number} = phoneOf(phone)!
  const isNamed = account?.firstName === firstName && account.lastName === lastName
  return {
    ...(!isNamed && !(isOther && account?.firstName) && {firstName: {enGB: firstName}, lastName: {enGB: lastName}}),
    ...(!isVerified(phone, account) &&
      !(isOther && account?.isPhoneVerified) && {contact: {consumerPrimaryPhone: {number, phoneCode, isVerified: true}}}),
  }
}

/** A message to whoever offers a home. It leaves once the sender is known, and their number for agents, and only because they pressed "send". */
export const EnquiryScreen = observer(function EnquiryScreen({route, navigation}: ScreenProps<'Enquiry'>) {
  const {listing, entities, source, priceChecked, floorPlanChecked, brochureChecked, withBrochure} = route.params
  const {user, bookmarks} = useStore(bookmarkMembers)
  const mayGoOn = useLeadGate()
  const isOwnNumber = useNumberCheck()
  const {bottom} = useSafeAreaInsets()
  const isForDeveloper = isDeveloper(route.params)
  const hasIntents = Boolean(listing) && isForDeveloper
  const formSource = formSources[source] ?? source
  const category = listing ? 'listingInteractions' : 'agentInteractions'

  /** Numbers that were proved for this form stay so when it fails later on. */
  const [proved] = useState(() => observable.set<string>())

  async function send(values: Values) {
    const {message, name, phone, intents} = values
    const email = values.email.trim()
    const pressed = {
      category,
      action: listing ? 'gatingSendEnquiry' : 'gatingSendEnquiryAgent',
      source: formSource,
    } as const
    logEvent(listing ? 'navigation' : 'agent_navigation', {...pressed, target: 'enquiry'})
    const purpose = {triggerPoint: 'enquiry', isListerAgent: !isForDeveloper, source: formSource, target: 'email', email} as const
    const writer = user.id
    const onGate = () =>
      logEvent('navigation', {
        category: 'gatingEnquirer',
        action: 'gatingEmailSent',
        label: 'intentionLead',
        source: formSource,
        target: 'email',
      })
    if (!(await mayGoOn(purpose, onGate))) return
    if ((await connectivity.fetch()).isConnected === false) throw new ConnectionError()
    const account = await user.whenKnown()
    if (!isForDeveloper) {
      if (!isVerified(phone, account) && !proved.has(phone)) {
        const {phoneCode, number} = phoneOf(phone)!
        if (!(await isOwnNumber(phoneCode + number, purpose))) return
        proved.add(phone)
      }
      const input = profileChange(values, account, writer !== user.id)
      if (Object.keys(input).length && !(await user.updateAccount({input}))) throw new Error('The profile was not updated')
    }
    await sendLead(route.params, {
      way: 'email',
      account,
      input: {message, name: name.trim(), email, phone},
      intents: hasIntents ? intents : undefined,
      withBrochure: intents.includes('brochures'),
    })
    const content = contentOf(route.params)
    const label = intents.length ? 'lead' : formSource
    const told = {
      category,
      action: sentActions[content],
      label,
      source: formSource,
      method: listing ? 'emailSent' : 'email',
      content,
    } as const
    const about = listing ? listingParameters(listing) : agentParameters(entities[0])
    const asked = intents.map(intent => intentTargets[intent]).join('|')
    logEvent(listing ? 'generate_lead' : 'agent_lead', told, about, asked ? {event_target: asked} : undefined)
    if (listing) sendEventsToSegment('Conversion', listing, {action: 'listingEmail', leadGenType: 'email'})
    // It has been sent: nothing that fails from here on may have them send it twice.
    await enquiryDetails.save({name, email, phone}).catch(() => {})
    const isSaved = Boolean(listing) && (bookmarks.has(listing!.id) || (await bookmarks.toggle(listing!)))
    if (navigation.isFocused()) navigation.replace('EnquiryConfirmation', {contact: {listing, entities, source}, isSaved, withBrochure})
  }

  const [form] = useState(
    () =>
      new Form<Values>({
        values: {
          message: firstMessage(route.params),
          ...detailsOf(user.account),
          intents: intentNames.filter((_, index) => [priceChecked, false, floorPlanChecked, brochureChecked][index]),
        },
        check: ({message, name, email, phone}) => ({
          message: message.trim() ? undefined : t('empty_field_error'),
          name: !name.trim() ? t('empty_field_error') : isForDeveloper || namesOf(name).firstName ? undefined : t('full_name_error'),
          email: !email.trim() ? t('empty_field_error') : isEmail(email.trim()) ? undefined : t('email_invalid'),
          phone: !phone.trim() ? t('empty_field_error') : phoneOf(phone) ? undefined : t('mobile_number_invalid'),
        }),
        send: values => send(values),
      }),
  )
  useEffect(() => logScreen('enquiryForm', formSource), [formSource])
  useEffect(() => {
    const fill = (details: Partial<Details>) => {
      for (const [name, text] of Object.entries(details) as [keyof Details, string | undefined][])
        if (!form.values[name] && text) form.set(name, text)
    }
    // The account of whoever has just signed in comes a moment later. What it doesn't know they may have written before.
    void user
      .whenKnown()
      .then(account => fill(detailsOf(account)))
      .catch(() => {})
      .then(enquiryDetails.load)
      .then(fill)
  }, [form, user])

  const {intents, phone} = form.values
  const [recipient] = entities
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {recipient && (
          <View style={styles.group}>
            <Recipient
              entity={recipient}
              title={t('send_enquiry_agent_template', {name: entities.map(({name}) => name).join(', ')})}
              lines={[listing?.locationTitle ?? listing?.title]}
            />
            {!isForDeveloper && (
              <View style={styles.ways}>
                {(['call', 'chat'] as const).map(way => (
                  <ContactButton
                    key={way}
                    way={way}
                    contact={{listing, entities, source}}
                    type="secondary"
                    size="medium"
                    disabled={form.isSending}
                    style={styles.way}
                  />
                ))}
              </View>
            )}
            {!isForDeveloper && waysToChat(entities)[0]?.isVia && <ViaNotice />}
          </View>
        )}
        {hasIntents && (
          <View role="group" aria-label={t('enquiry_intent_title')} style={styles.group}>
            <Text typography="label/m">{t('enquiry_intent_title')}</Text>
            <View style={styles.intents}>
              {intentNames.map(intent => (
                <Chip
                  key={intent}
                  role="checkbox"
                  aria-pressed={undefined}
                  aria-checked={intents.includes(intent)}
                  active={intents.includes(intent)}
                  onPress={() =>
                    form.set(
                      'intents',
                      intentNames.filter(name => intents.includes(name) !== (name === intent)),
                    )
                  }
                >
                  <Chip.Text>{t(intent)}</Chip.Text>
                </Chip>
              ))}
            </View>
          </View>
        )}
        <InputField label={t('message')} {...form.text('message')} multiline numberOfLines={4} submitBehavior="newline" />
        <InputField label={t('name')} autoCapitalize="words" autoComplete="name" {...form.text('name')} />
        <InputField label={t('email')} inputMode="email" autoCapitalize="none" autoComplete="email" {...form.text('email')} />
        <View style={styles.group}>
          <InputField label={t('phone')} inputMode="tel" autoComplete="tel" {...form.text('phone')} />
          {!isForDeveloper && phoneOf(phone) && <NumberNote isVerified={isVerified(phone, user.account) || proved.has(phone)} />}
        </View>
      </ScrollView>
      <View style={[styles.foot, {paddingBottom: 12 + bottom}]}>
        {form.failure && (
          <Text role="alert" typography="body/xs" color="text/error/primary">
            {t(form.failure === 'offline' ? 'error_no_connection' : 'error_unknown')}
          </Text>
        )}
        <Button loading={form.isSending} onPress={() => void form.submit()}>
          <Button.Text>{t(withBrochure ? 'download_brochure' : isForDeveloper ? 'send_to_developer' : 'send_to_agent')}</Button.Text>
        </Button>
        <ContactNotice source={formSource} />
      </View>
    </KeyboardAvoidingView>
  )
})

/** Agents call numbers that are known to be right: a new one is proved on the way. */
const NumberNote = ({isVerified: isKnown}: {isVerified: boolean}) => (
  <View style={styles.note}>
    {isKnown && <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} width={16} height={16} color="icon/success/primary" />}
    <Text typography="body/xs" color="text/active/secondary" style={styles.noteText}>
      {t(isKnown ? 'phone_verified' : 'phone_to_verify')}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {gap: 20, padding: 16},
  group: {gap: 12},
  ways: {flexDirection: 'row', gap: 12},
  way: {flex: 1},
  intents: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  note: {flexDirection: 'row', alignItems: 'center', gap: 4},
  noteText: {flex: 1},
  foot: {gap: 8, paddingTop: 12, paddingHorizontal: 16},
})
