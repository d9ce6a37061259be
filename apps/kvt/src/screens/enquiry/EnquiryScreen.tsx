/*
 * Shows the form for writing to an agent or a developer, prefilled and sent through two hooks.
 * `useSendEnquiry` does the sending, `useEnquiryForm` holds what is written and submits through
 * it, and the page draws their state: fields, failure, doubt and the label of the button. Whether
 * the contact is a developer decides most of the differences. Agents get buttons to call and chat
 * and a note about proving the number, developers get the list of things to ask for.
 */
import {observer} from 'mobx-react-lite'
import {useEffect} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {OwnPage} from '@/core/account/OwnPage'
import {NoticeRoom} from '@/core/form/NoticeRoom'
import {usePageTitle} from '@/core/navigation/usePageTitle'
import {Button} from '@/design-system/button/Button'
import {buttonRow} from '@/design-system/button/buttonRow'
import {Chip} from '@/design-system/chip/Chip'
import {Icon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import {InputField} from '@/design-system/text-field/InputField'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {formSourceOf} from '@kvt/analytics/formSourceOf'
import {logScreen} from '@kvt/analytics/logEvent'
import {PageFoot} from '@kvt/kit/PageFoot'
import {type Contact, isDeveloper} from '@kvt/listings/contact/Contact'
import {ContactButton} from '@kvt/listings/contact/ContactButton'
import {ContactNotice, ViaNotice} from '@kvt/listings/contact/Notices'
import {waysToChat} from '@kvt/listings/contact/phones'
import {Recipient} from '@kvt/listings/contact/Recipient'
import {agentParameters, listingParameters} from '@kvt/listings/listingParameters'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {unsentTo} from './Enquiry'
import {intentNames} from './intents'
import {phoneOf} from './phoneOf'
import {t} from './texts'
import {useEnquiryForm} from './useEnquiryForm'
import {useSendEnquiry} from './useSendEnquiry'

/**
 * The route takes a whole contact, so that a card or a page can pass on the one it has. The
 * parameters go to the form as they are, and `brochureChecked` ticks the brochure beforehand.
 */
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

/** A message to whoever offers a home. */
export const EnquiryScreen = (props: ScreenProps<'Enquiry'>) => (
  <OwnPage>
    <EnquiryPage {...props} />
  </OwnPage>
)

/**
 * Rendered inside `OwnPage` rather than directly, so that the hooks below belong to the writer's
 * page and not to the route alone.
 */
const EnquiryPage = observer(function EnquiryPage({route, navigation}: ScreenProps<'Enquiry'>) {
  const {listing, entities, source, withBrochure} = route.params
  // Has to come before the form, which is given it for submitting. It also knows which numbers
  // need no code.
  const sending = useSendEnquiry({route, navigation})
  const form = useEnquiryForm(route.params, sending)
  // In doubt means that an earlier try may have arrived although no answer came. This is kept
  // outside the form, so it is known again when the form is opened anew, and it outranks an
  // ordinary failure in the alert and on the button.
  const isInDoubt = unsentTo(route.params).isInDoubt(form)
  const isForDeveloper = isDeveloper(route.params)
  // A developer's profile leads here without a listing, and then there is no project to ask floor
  // plans or prices of.
  const hasIntents = Boolean(listing) && isForDeveloper
  const formSource = formSourceOf(source)
  // The first entity stands for all in the picture and in the events, though the title names every
  // one. The list may be empty, which leaves out the whole block.
  const [recipient] = entities
  // Logs the opening, not the typing: the dependencies stay the same while somebody writes. A
  // listing is described if there is one, otherwise the recipient, otherwise nothing.
  useEffect(() => {
    logScreen('enquiryForm', formSource, listing ? listingParameters(listing) : recipient && agentParameters(recipient))
  }, [formSource, listing, recipient])

  // Large terms at the foot would leave no room above the keyboard for what is written.
  const hasLargeText = useHasLargeText()
  // Made once and placed in one of two spots: at the end of the scrolled part with large text, in
  // the foot otherwise.
  const terms = <ContactNotice form={{listing, entities, source: formSource}} />

  // Undefined leaves the page without a title of its own.
  usePageTitle(withBrochure ? t('download_brochure') : undefined)

  // A chip is switched by filtering `intentNames`, so the result keeps that order and not the
  // order of presses. With 'brochures' ticked, pressing 'price_deal_discount' keeps both, since
  // for either name just one of "was chosen" and "is pressed" holds. Pressing 'brochures' again
  // makes both true for it, and it drops out.
  const {intents, phone} = form.values
  // The brochure comes first: somebody who wants to download it reads that on the button, whoever
  // the recipient is. Doubt replaces this label with the one for sending again.
  const action = withBrochure ? 'download_brochure' : isForDeveloper ? 'send_to_developer' : 'send_to_agent'
  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {recipient && (
          <View style={styles.group}>
            <Recipient
              entity={recipient}
              title={t('send_enquiry_agent_template', {name: entities.map(({name}) => name).join(', ')})}
              lines={[listing?.locationTitle ?? listing?.title]}
            />
            {!isForDeveloper && (
              <View style={buttonRow.row}>
                {(['call', 'chat'] as const).map(way => (
                  <ContactButton
                    key={way}
                    way={way}
                    contact={{listing, entities, source}}
                    form={formSource}
                    type="secondary"
                    size="medium"
                    disabled={form.isSending}
                    style={buttonRow.button}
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
          {!isForDeveloper && phoneOf(phone) && <NumberNote phone={phone} isKnown={sending.isNumberKnown(phone)} />}
        </View>
        {hasLargeText && terms}
      </ScrollView>
      <PageFoot>
        <NoticeRoom isSending={form.isSending}>
          {(isInDoubt || form.failure) && (
            <Text role="alert" typography="body/xs" color="text/error/primary">
              {t(isInDoubt ? 'unsure' : form.failure === 'offline' ? 'error_no_connection' : 'error_unknown')}
            </Text>
          )}
        </NoticeRoom>
        <Button loading={form.isSending} onPress={form.submit}>
          <Button.Text>{t(isInDoubt ? 'send_again' : action)}</Button.Text>
        </Button>
        {!hasLargeText && terms}
      </PageFoot>
    </View>
  )
})

/** Agents call numbers that are known to be right: a new one is proved on the way. */
const NumberNote = ({phone, isKnown}: {phone: string; isKnown: boolean}) => (
  <View style={styles.note}>
    {isKnown && <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} width={16} height={16} color="icon/success/primary" />}
    <Text typography="body/xs" color="text/active/secondary" style={styles.noteText}>
      {isKnown ? t('phone_verified') : t('phone_to_verify', {number: Object.values(phoneOf(phone)!).join(' ')})}
    </Text>
  </View>
)

/**
 * `flex: 1` on the note's text lets long lines wrap beside the icon instead of pushing past the
 * edge.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  content: {gap: 20, padding: 16},
  group: {gap: 12},
  intents: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  note: {flexDirection: 'row', alignItems: 'center', gap: 4},
  noteText: {flex: 1},
})
