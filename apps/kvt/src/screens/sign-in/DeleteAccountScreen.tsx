import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {CUSTOMER_CARE_EMAIL} from '@/core/constants/enquiry'
import {mailLink} from '@/core/enquiry/contactLinks'
import {Form} from '@/core/form/Form'
import {Loaded} from '@/core/loading/Loaded'
import {LoadingScreen} from '@/core/navigation/LoadingScreen'
import {captureException} from '@/core/report/captureException'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {linking} from '@/platform/linking'
import {emailError} from '@kvt/base/validation'
import {LoadFailure} from '@kvt/kit/LoadFailure'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {Account} from '@kvt/user/account'
import {appleRefreshToken, invalidateAppleRefreshToken} from '@kvt/user/appleTokens'
import {codeOf} from '@kvt/user/codeOf'
import {userMembers} from '@kvt/user/useUser'
import {EmailField} from './fields'
import {SendButton} from './SendButton'
import {SignInPage} from './SignInPage'
import {t} from './texts'

declare module '@kvt/base/routes' {
  interface RouteParams {
    DeleteAccount: undefined
  }
}

/** The account, and all that belongs to it, is gone afterwards. */
export function DeleteAccountScreen({navigation}: ScreenProps<'DeleteAccount'>) {
  const {user} = useStore(userMembers)
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack()
  }
  return (
    <Loaded load={user.loading} loading={<LoadingScreen />} failed={LoadFailure} empty={null}>
      {account => (account.isCustomer ? <WriteToUs /> : <Deletion account={account} onLeave={leave} />)}
    </Loaded>
  )
}

const WriteToUs = () => (
  <SignInPage title={t('delete_account')} description={t('delete_alert_description')}>
    <Button onPress={() => void linking.openURL(mailLink(CUSTOMER_CARE_EMAIL, {subject: t('delete_account')})).catch(() => {})}>
      <Button.Text>{CUSTOMER_CARE_EMAIL}</Button.Text>
    </Button>
  </SignInPage>
)

const Deletion = observer(function Deletion({account, onLeave}: {account: Account; onLeave: () => void}) {
  const {user, authenticator} = useStore(userMembers)

  async function remove() {
    try {
      const {id} = await authenticator.verifyUserExist(account.email)
      await authenticator.deleteAccount(id)
    } catch (error) {
      // An earlier try has done it, and its answer got lost.
      if (codeOf(error) !== 'ERR_USER_NOT_FOUND') throw error
    }
  }

  const [form] = useState(
    () =>
      new Form({
        // Who signed in with another account may never have seen the address of this one.
        values: {email: account.email},
        check: ({email}) => ({email: emailError(email) ?? (email.trim() === account.email ? undefined : t('email_incorrect'))}),
        async send() {
          const appleToken = appleRefreshToken()
          await remove()
          await user.logOut()
          if (appleToken) void invalidateAppleRefreshToken(appleToken).catch(error => captureException(error))
          onLeave()
        },
      }),
  )
  return (
    <SignInPage title={t('delete_account')} description={t('delete_account_description')}>
      <EmailField form={form} />
      <SendButton form={form} title={t('delete_account')} isFilledIn />
      <Button type="tertiary" onPress={onLeave}>
        <Button.Text>{t('cancel')}</Button.Text>
      </Button>
    </SignInPage>
  )
})
