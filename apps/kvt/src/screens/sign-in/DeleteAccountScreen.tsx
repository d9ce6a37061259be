import {type IObservableValue, observable, runInAction} from 'mobx'
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {login} from '@/core/account/login'
import {operatorSettings} from '@/core/config/operatorSettings'
import {mailLink, callLink} from '@/core/enquiry/contactLinks'
import {CUSTOMER_CARE_EMAIL} from '@/core/enquiry/operatorContacts'
import {Form} from '@/core/form/Form'
import {Loaded} from '@/core/loading/Loaded'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {LoadingScreen} from '@/core/navigation/LoadingScreen'
import {SignedOutError} from '@/core/network/errors'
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
import {codeOf} from '@kvt/user/codeOf'
import {useSignIn} from '@kvt/user/useSignIn'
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
export const DeleteAccountScreen = observer(function DeleteAccountScreen({navigation}: ScreenProps<'DeleteAccount'>) {
  const {user} = useStore(userMembers)
  const signIn = useSignIn()
  const [isDeleted, setDeleted] = useState(false)
  /** Nobody can look for an account without an address: whether it is gone shows by its login, which ends with it. */
  const [mayBeGone] = useState(() => observable.box(false))
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack()
  }
  const tell = () => (navigation.isFocused() ? setDeleted(true) : messages.show(t('account_deleted'), t('account_deleted_description')))
  const tellOfFailure = () => {
    if (!navigation.isFocused()) messages.show(t('account_not_deleted'), t('account_not_deleted_description'))
  }
  if (isDeleted || (mayBeGone.get() && !user.isLoggedIn)) {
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
          <Deletion key={account.id} account={account} mayBeGone={mayBeGone} onDeleted={tell} onFailed={tellOfFailure} onLeave={leave} />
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

interface DeletionProps {
  account: Account
  mayBeGone: IObservableValue<boolean>
  onDeleted: () => void
  onFailed: () => void
  onLeave: () => void
}

const Deletion = observer(function Deletion({account, mayBeGone, onDeleted, onFailed, onLeave}: DeletionProps) {
  const {email: own} = account
  const {user, authenticator} = useStore(userMembers)
  const [isAsked, setAsked] = useState(false)

  const isGone = (error: unknown) => codeOf(error) === 'ERR_USER_NOT_FOUND' || (mayBeGone.get() && !user.isLoggedIn)

  async function remove(hasLeft: () => boolean) {
    const {id} = (own ? await authenticator.findAccount(own) : account) ?? {}
    // An earlier try has done it, and its answer got lost.
    if (!id) return
    // Another user's login would go along.
    if (hasLeft()) throw new SignedOutError()
    try {
      await authenticator.deleteAccount(id)
    } catch (error) {
      const isLost = outcomeOf(error) === 'unknown'
      if (own ? isLost && !(await authenticator.findAccount(own)) : isGone(error)) return
      if (!own && isLost) runInAction(() => mayBeGone.set(true))
      throw error
    }
  }

  const [form] = useState(
    () =>
      new Form({
        // Nobody types it by mistake.
        values: {email: ''},
        check: ({email}) => ({email: own && (emailError(email) ?? (email.trim() === own ? undefined : t('email_incorrect')))}),
        async send() {
          const appleToken = appleRefreshToken()
          const owner = login.owner()
          const hasLeft = () => login.owner() !== owner
          try {
            await remove(hasLeft)
          } catch (error) {
            if (!hasLeft()) onFailed()
            throw error
          }
          // Whoever is signed in by now has another account.
          if (!hasLeft()) {
            onDeleted()
            await user.logOut()
          }
          if (appleToken) void invalidateAppleRefreshToken(appleToken).catch(error => captureException(error))
        },
      }),
  )
  return (
    <SignInPage title={t('delete_account')} description={t('delete_account_description')}>
      {/* Who signed in with a provider may never have seen the address. */}
      {own && <Text>{t('delete_account_confirm', {email: own})}</Text>}
      {own && <EmailField form={form} />}
      {own ? (
        <SendButton isDestructive form={form} title={t('delete_account')} />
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
