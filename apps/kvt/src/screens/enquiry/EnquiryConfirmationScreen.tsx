import {StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    EnquiryConfirmation: {isForDeveloper: boolean; isSaved: boolean}
  }
}

/** The service has taken the enquiry. */
export function EnquiryConfirmationScreen({route, navigation}: ScreenProps<'EnquiryConfirmation'>) {
  const {isForDeveloper, isSaved} = route.params
  return (
    <View style={styles.page}>
      <Text role="heading" typography="title/s">
        {t('enquiry_success_title')}
      </Text>
      <Text>{t(isForDeveloper ? 'enquiry_sent_to_developer' : 'enquiry_sent_to_agent')}</Text>
      {isSaved && <Text>{t('shortlisted_saved')}</Text>}
      <Button onPress={navigation.goBack}>
        <Button.Text>{t('ok')}</Button.Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({page: {gap: 16, padding: 20}})
