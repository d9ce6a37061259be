import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {login} from '@/core/account/login'
import {operatorSettings} from '@/core/config/operatorSettings'
import {mailLink, callLink} from '@/core/enquiry/contactLinks'
import {CUSTOMER_CARE_EMAIL} from '@/core/enquiry/operatorContacts'
import {Form} from '@/core/form/Form'
import {Loaded} from '@/core/loading/Loaded'
import {LoadingScreen} from '@/core/navigation/LoadingScreen'
import {captureException} from '@/core/report/captureException'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useStore} from '@/core/store/useStore'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {linking} from '@/platform/linking'
import {emailError} from '@kvt/base/validation'
import {MessageDialog} from '@kvt/kit/MessageDialog'
import {messages} from '@kvt/kit/messages'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import type {Account} from '@kvt/user/account'
import {appleRefreshToken, invalidateAppleRefreshToken} from '@kvt/user/appleTokens'
import {useSignIn} from '@kvt/user/useSignIn'
import {userMembers} from '@kvt/user/useUser'
import {AccountDeletion} from './AccountDeletion'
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
export const DeleteAccountScreen = observer(function DeleteAccountScreen({navigation}: ScreenProps<'DeleteAccount'>) {
  const {user, authenticator} = useStore(userMembers)
  const signIn = useSignIn()
  const [isDeleted, setDeleted] = useState(false)
  const [deletion] = useState(() => new AccountDeletion(user, authenticator))
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack()
  }

  async function remove(account: Account) {
    const appleToken = appleRefreshToken()
    const owner = login.owner()
    const hasLeft = () => login.owner() !== owner
    try {
      await deletion.run(account, hasLeft)
    } catch (error) {
      if (!hasLeft() && !navigation.isFocused()) messages.show(t('account_not_deleted'), t('account_not_deleted_description'))
      throw error
    }
    // Whoever is signed in by now has another account.
    if (!hasLeft()) {
      if (navigation.isFocused()) setDeleted(true)
      else messages.show(t('account_deleted'), t('account_deleted_description'))
      await user.logOut()
    }
    if (appleToken) void invalidateAppleRefreshToken(appleToken).catch(error => captureException(error))
  }

  if (isDeleted || deletion.isGoneAfterAll) {
    return (
      <SignInPage isDone title={t('account_deleted')} description={t('account_deleted_description')}>
        <Button onPress={leave}>
          <Button.Text>{t('ok')}</Button.Text>
        </Button>
      </SignInPage>
    )
  }
  // The service may have ended the login meanwhile.
  if (!user.isLoggedIn) {
    return (
      <SignInPage title={t('delete_account')} description={t('delete_account_guest')}>
        <Button onPress={() => void signIn()}>
          <Button.Text>{t('login')}</Button.Text>
        </Button>
      </SignInPage>
    )
  }
  return (
    <Loaded load={user.loading} loading={<LoadingScreen />} failed={LoadFailure} empty={null}>
      {account =>
        account.isCustomer ? (
          <WriteToUs />
        ) : (
          <DeletionForm key={account.id} email={account.email} onConfirm={() => remove(account)} onLeave={leave} />
        )
      }
    </Loaded>
  )
})

const WriteToUs = () => (
  <SignInPage title={t('delete_account')} description={t('delete_alert_description')}>
    {CUSTOMER_CARE_EMAIL ? (
      <Button onPress={() => void linking.openURL(mailLink(CUSTOMER_CARE_EMAIL, {subject: t('delete_account')})).catch(() => {})}>
        <Button.Text>{CUSTOMER_CARE_EMAIL}</Button.Text>
      </Button>
    ) : null}
    {operatorSettings.customerCarePhones.map(phone => (
      <Button key={phone} type="secondary" onPress={() => void linking.openURL(callLink(phone)).catch(() => {})}>
        <Button.Text>{phone}</Button.Text>
      </Button>
    ))}
  </SignInPage>
)

interface DeletionFormProps {
  /** Of the account; some have none. */
  email?: string
  onConfirm: () => Promise<void>
  onLeave: () => void
}

/** Nobody deletes their account by mistake: they type its address, or answer a question where there is none. */
const DeletionForm = observer(function DeletionForm({email: own, onConfirm, onLeave}: DeletionFormProps) {
  const [isAsked, setAsked] = useState(false)
  const [form] = useState(
    () =>
      new Form({
        values: {email: ''},
        check: ({email}) => ({email: own && (emailError(email) ?? (email.trim() === own ? undefined : t('email_incorrect')))}),
        send: onConfirm,
      }),
  )
  return (
    <SignInPage title={t('delete_account')} description={t('delete_account_description')}>
      {own ? (
        <>
          {/* Who signed in with a provider may never have seen the address. */}
          <Text>{t('delete_account_confirm', {email: own})}</Text>
          <EmailField form={form} />
          <SendButton isDestructive form={form} title={t('delete_account')} />
        </>
      ) : (
        <SendButton isDestructive isFilledIn form={form} title={t('delete_account')} onPress={() => setAsked(true)} />
      )}
      <Button type="tertiary" onPress={onLeave}>
        <Button.Text>{t('cancel')}</Button.Text>
      </Button>
      {isAsked && (
        <MessageDialog
          title={t('delete_account_question')}
          message={t('delete_account_consequence')}
          cancel={t('cancel')}
          positive={{title: t('delete_account'), onPress: () => void form.submit()}}
          onClose={() => setAsked(false)}
        />
      )}
    </SignInPage>
  )
})
