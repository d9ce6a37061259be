import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {CUSTOMER_CARE_EMAIL} from '@/core/constants/enquiry'
import {mailLink} from '@/core/enquiry/contactLinks'
import {Form} from '@/core/form/Form'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {linking} from '@/platform/linking'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {userMembers} from '@kvt/user/useUser'
import {EmailField, emailError} from './fields'
import {SendButton} from './SendButton'
import {SignInPage} from './SignInPage'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    DeleteAccount: undefined
  }
}

/** The account, and all that belongs to it, is gone afterwards. */
export const DeleteAccountScreen = observer(function DeleteAccountScreen({navigation}: ScreenProps<'DeleteAccount'>) {
  const {user, authenticator} = useStore(userMembers)
  const [form] = useState(
    () =>
      new Form({
        values: {email: ''},
        check: ({email}) => ({email: emailError(email) ?? (email.trim() === user.account?.email ? undefined : t('email_incorrect'))}),
        async send({email}) {
          const {id} = await authenticator.verifyUserExist(email.trim())
          await authenticator.deleteAccount(id)
          await user.logOut()
          navigation.goBack()
        },
      }),
  )
  if (user.account?.isCustomer) {
    return (
      <SignInPage title={t('delete_account')} description={t('delete_alert_description', {email: CUSTOMER_CARE_EMAIL})}>
        <Button onPress={() => void linking.openURL(mailLink(CUSTOMER_CARE_EMAIL, {subject: t('delete_account')})).catch(() => {})}>
          <Button.Text>{CUSTOMER_CARE_EMAIL}</Button.Text>
        </Button>
      </SignInPage>
    )
  }
  return (
    <SignInPage title={t('delete_account')} description={t('delete_account_description')}>
      <EmailField form={form} />
      <SendButton form={form} title={t('delete_account')} />
      <Button type="tertiary" onPress={() => navigation.goBack()}>
        <Button.Text>{t('cancel')}</Button.Text>
      </Button>
    </SignInPage>
  )
})
