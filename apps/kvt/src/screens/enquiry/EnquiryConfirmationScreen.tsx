/*
 * Tells the writer that the enquiry was taken, in words for a developer or an agent. Depending on
 * the contact and the route it adds that the home is shortlisted, ways to reach the developer and
 * a button for the brochure. It sends nothing itself: everything comes from the route's parameters
 * and the bookmarks in the store. Opening the brochure has its own failure state, so a failure
 * there leaves the rest of the page as it is.
 */
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {type FailureKind, failureKindOf} from '@/core/loading/failureKindOf'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {buttonRow} from '@/design-system/button/buttonRow'
import {Icon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import {useSingleTap} from '@/design-system/internal/useSingleTap'
import {Text} from '@/design-system/text/Text'
import {bookmarkMembers} from '@kvt/listings/bookmarks/Bookmarks'
import {type Contact, isDeveloper} from '@kvt/listings/contact/Contact'
import {ContactButton} from '@kvt/listings/contact/ContactButton'
import {waysToCall, waysToChat} from '@kvt/listings/contact/phones'
import type {Listing} from '@kvt/listings/Listing'
import {openBrochure} from '@kvt/listings/openBrochure'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {t} from './texts'

/**
 * The contact is handed on whole, as the page needs its listing, its entities and whom it is for.
 */
declare module '@kvt/base/routes' {
  interface RouteParams {
    EnquiryConfirmation: {contact: Contact; withBrochure?: boolean}
  }
}

/** The service has taken the enquiry. */
export const EnquiryConfirmationScreen = observer(function EnquiryConfirmationScreen({
  route,
  navigation,
}: ScreenProps<'EnquiryConfirmation'>) {
  const {contact, withBrochure} = route.params
  const {entities, listing} = contact
  // Bookmarks are read while rendering, inside an observer, so the line about the shortlist can
  // still appear if the home is kept after the page has opened.
  const {bookmarks} = useStore(bookmarkMembers)
  const isForDeveloper = isDeveloper(contact)
  // Agents are left out, since the enquiry form has offered their buttons already. For a developer
  // one number to call or to chat with is enough; with neither, the text and the row of buttons
  // both stay away.
  const canReach = isForDeveloper && waysToCall(entities).length + waysToChat(entities).length > 0
  // With a brochure to open, that button is the main one and OK becomes secondary. Without one, OK
  // is the main button.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} width={56} height={56} color="icon/success/primary" />
      <Text role="heading" typography="title/s" style={styles.text}>
        {t('enquiry_success_title')}
      </Text>
      <Text style={styles.text}>{t(isForDeveloper ? 'enquiry_sent_to_developer' : 'enquiry_sent_to_agent')}</Text>
      {listing && bookmarks.isKept(listing.id) && <Text style={styles.text}>{t('shortlisted_saved')}</Text>}
      {canReach && (
        <>
          <Text style={styles.text}>{t('contact_developer_message')}</Text>
          <View style={[buttonRow.row, styles.ways]}>
            {(['call', 'chat'] as const).map(way => (
              <ContactButton key={way} isExpected way={way} contact={contact} type="secondary" style={buttonRow.button} />
            ))}
          </View>
        </>
      )}
      {withBrochure && listing && <Brochure project={listing} />}
      <Button type={withBrochure ? 'secondary' : 'primary'} style={styles.button} onPress={navigation.goBack}>
        <Button.Text>{t('ok')}</Button.Text>
      </Button>
    </ScrollView>
  )
})

/**
 * Holds the last failure until the next try. It is shown above the button, which stays usable, so
 * somebody offline can try again without leaving the page.
 */
function Brochure({project}: {project: Listing}) {
  const [failure, setFailure] = useState<FailureKind>()
  const isSingleTap = useSingleTap()
  const open = () => {
    // A quick second tap ends here, before it can open the brochure twice or wipe a message.
    if (!isSingleTap()) return
    // The old message goes before the new try, so an alert on the page belongs to the latest one.
    setFailure(undefined)
    // The error is reduced to its kind: 'offline' has words of its own, any other kind gets the
    // general text.
    void openBrochure(project).catch(error => setFailure(failureKindOf(error)))
  }
  return (
    <>
      {failure && (
        <Text role="alert" typography="body/s" color="text/error/primary" style={styles.text}>
          {t(failure === 'offline' ? 'brochure_offline' : 'brochure_failed')}
        </Text>
      )}
      <Button style={styles.button} onPress={open}>
        <Button.Text>{t('open_brochure')}</Button.Text>
      </Button>
    </>
  )
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24},
  text: {textAlign: 'center'},
  ways: {alignSelf: 'stretch'},
  button: {alignSelf: 'stretch', marginTop: 8},
})
