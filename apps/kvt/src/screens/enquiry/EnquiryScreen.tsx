import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {KeyboardAvoidingView, ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Form} from '@/core/form/Form'
import {useStore} from '@/core/store/useStore'
import {isEmailValid} from '@/core/text/validation'
import {Button} from '@/design-system/button/Button'
import {Checkbox} from '@/design-system/selection/checkbox/Checkbox'
import {Text} from '@/design-system/text/Text'
import {logEvent, logScreen} from '@kvt/analytics/logEvent'
import {InputField} from '@/design-system/text-field/InputField'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {sendLead} from '@kvt/listings/contact/captureLead'
import {type Contact, contentOf, isDeveloper} from '@kvt/listings/contact/Contact'
import {ContactNotice} from '@kvt/listings/contact/Notices'
import {isNew} from '@kvt/listings/listingFacts'
import {listingParameters} from '@kvt/listings/listingParameters'
import {sendEventsToSegment} from '@kvt/listings/sendEventsToSegment'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {Account} from '@kvt/user/account'
import {useLeadGate, useNumberCheck} from '@kvt/user/useSignIn'
import {phoneOf} from './phoneOf'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Enquiry: Contact & {priceChecked?: boolean; floorPlanChecked?: boolean; brochureChecked?: boolean}
  }
}

interface Values {
  message: string
  name: string
  email: string
  phone: string
  /** What a developer is asked for. */
  intents: readonly (typeof intentNames)[number][]
}

const intentNames = ['price_deal_discount', 'unit_availability', 'floor_plans', 'brochures'] as const

function firstMessage({listing}: Contact) {
  if (!listing) return t('profile_enquiry_message')
  return isNew(listing) ? t('project_enquiry_message', {projectName: listing.title ?? ''}) : t('subsale_enquiry_message')
}

const namesOf = (name: string) => {
  const words = name.trim().split(/\s+/)
  return {firstName: words.slice(0, -1).join(' '), lastName: words.at(-1)!}
}

const detailsOf = (account?: Account) => ({
  name: [account?.firstName, account?.lastName].filter(Boolean).join(' '),
  email: account?.email ?? '',
  phone: account?.phone ? `${account.phoneCode ?? ''}${account.phone}` : '',
})

/** A message to whoever offers a home. It leaves once the sender is known, and their number for agents, and only because they pressed "send". */
export const EnquiryScreen = observer(function EnquiryScreen({route, navigation}: ScreenProps<'Enquiry'>) {
  const {listing, entities, source, priceChecked, floorPlanChecked, brochureChecked} = route.params
  const {user, bookmarks} = useStore(bookmarkMembers)
  const mayGoOn = useLeadGate()
  const isOwnNumber = useNumberCheck()
  const {bottom} = useSafeAreaInsets()
  const isForDeveloper = isDeveloper(route.params)
  const hasIntents = Boolean(listing) && isForDeveloper

  async function send({message, name, email, phone, intents}: Values) {
    const purpose = {triggerPoint: 'enquiry', isListerAgent: !isForDeveloper, source, target: 'email'} as const
    if (!(await mayGoOn(purpose))) return
    // Whoever has just signed in may be somebody else than before.
    const account = await user.whenKnown()
    if (!isForDeveloper) {
      const {phoneCode, number} = phoneOf(phone)!
      const {firstName, lastName} = namesOf(name)
      const isKnown = account?.isPhoneVerified && account.phone === number && account.phoneCode === phoneCode
      if (!isKnown && !(await isOwnNumber(phoneCode + number, purpose))) return
      if (!isKnown || account.firstName !== firstName || account.lastName !== lastName) {
        const consumerPrimaryPhone = {number, phoneCode, isVerified: true}
        const input = {firstName: {enGB: firstName}, lastName: {enGB: lastName}, contact: {consumerPrimaryPhone}}
        if (!(await user.updateAccount({input}))) throw new Error('The profile was not updated')
      }
    }
    await sendLead(route.params, {
      way: 'email',
      account,
      input: {message, name: name.trim(), email: email.trim(), phone},
      intents: hasIntents ? intents : undefined,
      withBrochure: intents.includes('brochures'),
    })
    const content = contentOf(route.params)
    const action = {Listing: 'gatingEmailSent', Agent: 'gatingEmailSentToAgent', Developer: 'gatingEmailSentToDeveloper'} as const
    const category = listing ? 'listingInteractions' : 'agentInteractions'
    const told = {category, action: action[content], label: source, source, method: 'email', content} as const
    logEvent(listing ? 'generate_lead' : 'agent_lead', told, listing && listingParameters(listing))
    if (listing) sendEventsToSegment('Conversion', listing, {action: 'listingEmail', leadGenType: 'email'})
    const isSaved = Boolean(listing) && (bookmarks.has(listing!.id) || (await bookmarks.toggle(listing!)))
    if (navigation.isFocused()) navigation.replace('EnquiryConfirmation', {isForDeveloper, isSaved})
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
          email: !email.trim() ? t('empty_field_error') : isEmailValid(email.trim()) ? undefined : t('email_invalid'),
          phone: !phone.trim() ? t('empty_field_error') : phoneOf(phone) ? undefined : t('mobile_number_invalid'),
        }),
        send: values => send(values),
      }),
  )
  useEffect(() => logScreen('enquiryForm', source), [source])
  useEffect(() => {
    // The account of whoever has just signed in comes a moment later.
    const fill = (account?: Account) => {
      for (const [name, text] of Object.entries(detailsOf(account)) as ['name' | 'email' | 'phone', string][])
        if (!form.values[name] && text) form.set(name, text)
    }
    user.whenKnown().then(fill, () => {})
  }, [form, user])

  const {intents} = form.values
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {entities.length > 0 && (
          <Text typography="label/l">{t('send_enquiry_agent_template', {name: entities.map(({name}) => name).join(', ')})}</Text>
        )}
        {hasIntents && (
          <View style={styles.intents}>
            <Text typography="label/m">{t('enquiry_intent_title')}</Text>
            {intentNames.map(intent => (
              <Checkbox
                key={intent}
                checked={intents.includes(intent)}
                onCheckedChange={() =>
                  form.set(
                    'intents',
                    intentNames.filter(name => intents.includes(name) !== (name === intent)),
                  )
                }
              >
                <Checkbox.Label>{t(intent)}</Checkbox.Label>
              </Checkbox>
            ))}
          </View>
        )}
        <InputField label={t('message')} {...form.text('message')} multiline numberOfLines={4} submitBehavior="newline" />
        <InputField label={t('name')} autoCapitalize="words" autoComplete="name" {...form.text('name')} />
        <InputField label={t('email')} inputMode="email" autoCapitalize="none" autoComplete="email" {...form.text('email')} />
        <InputField label={t('phone')} inputMode="tel" autoComplete="tel" {...form.text('phone')} />
      </ScrollView>
      <View style={[styles.foot, {paddingBottom: 12 + bottom}]}>
        {form.failure && (
          <Text role="alert" typography="body/xs" color="text/error/primary">
            {t(form.failure === 'offline' ? 'error_no_connection' : 'error_unknown')}
          </Text>
        )}
        <Button loading={form.isSending} onPress={() => void form.submit()}>
          <Button.Text>{t('send')}</Button.Text>
        </Button>
        <ContactNotice />
      </View>
    </KeyboardAvoidingView>
  )
})

const styles = StyleSheet.create({
  page: {flex: 1},
  content: {gap: 20, padding: 16},
  intents: {gap: 4},
  foot: {gap: 8, paddingTop: 12, paddingHorizontal: 16},
})
