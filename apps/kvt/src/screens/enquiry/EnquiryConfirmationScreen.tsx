import {ScrollView, StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Icon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import {Text} from '@/design-system/text/Text'
import {type Contact, isDeveloper} from '@kvt/listings/contact/Contact'
import {ContactButton} from '@kvt/listings/contact/ContactButton'
import {waysToCall, waysToChat} from '@kvt/listings/contact/phones'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    EnquiryConfirmation: {contact: Contact; isSaved: boolean}
  }
}

/** The service has taken the enquiry. */
export function EnquiryConfirmationScreen({route, navigation}: ScreenProps<'EnquiryConfirmation'>) {
  const {contact, isSaved} = route.params
  const {entities} = contact
  const isForDeveloper = isDeveloper(contact)
  const canReach = isForDeveloper && waysToCall(entities).length + waysToChat(entities).length > 0
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} width={56} height={56} color="icon/success/primary" />
      <Text role="heading" typography="title/s" style={styles.text}>
        {t('enquiry_success_title')}
      </Text>
      <Text style={styles.text}>{t(isForDeveloper ? 'enquiry_sent_to_developer' : 'enquiry_sent_to_agent')}</Text>
      {isSaved && <Text style={styles.text}>{t('shortlisted_saved')}</Text>}
      {canReach && (
        <>
          <Text style={styles.text}>{t('contact_developer_message')}</Text>
          <View style={styles.ways}>
            {(['call', 'chat'] as const).map(way => (
              <ContactButton key={way} isExpected way={way} contact={contact} type="secondary" style={styles.way} />
            ))}
          </View>
        </>
      )}
      <Button style={styles.button} onPress={navigation.goBack}>
        <Button.Text>{t('ok')}</Button.Text>
      </Button>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24},
  text: {textAlign: 'center'},
  ways: {flexDirection: 'row', gap: 12},
  way: {flex: 1},
  button: {alignSelf: 'stretch', marginTop: 8},
})
