import {StackActions, useNavigation} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {distinctUntilChanged, map, of, switchMap, timer} from 'rxjs'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {appLanguage} from '@/platform/app-language'
import {leaveWindows} from '@/platform/modal/leaveWindows'
import {login} from './login'

const english = {
  title: 'You’ve been logged out',
  message: 'Your login has run out. Log in again to go on where you were.',
  logIn: 'Log in',
  notNow: 'Not now',
}

const thai: typeof english = {
  title: 'ออกจากระบบแล้ว',
  message: 'การเข้าสู่ระบบหมดอายุ เข้าสู่ระบบอีกครั้งเพื่อทำต่อจากเดิม',
  logIn: 'เข้าสู่ระบบ',
  notNow: 'ไว้ทีหลัง',
}

export const endedTexts = () => (appLanguage.current === 'th' ? thai : english)

/** What was pressed may lead to the login by itself, which then says why. */
const MOMENT_MS = 500

/** What to ask somebody whose login has ended by itself, once and wherever they are; nothing otherwise. For the root of each app. */
export function useEndedLogin() {
  const navigation = useNavigation()
  const [isAsked, setAsked] = useState(false)
  useEffect(() => {
    const asked = login.hasEnded.pipe(
      distinctUntilChanged(),
      switchMap(hasEnded => (hasEnded ? timer(MOMENT_MS).pipe(map(() => true)) : of(false))),
    )
    const following = asked.subscribe(setAsked)
    return () => following.unsubscribe()
  }, [])
  if (!isAsked) return undefined
  const {logIn, notNow, ...said} = endedTexts()
  const close = () => login.hasEnded.next(false)
  return {
    ...said,
    positive: {
      title: logIn,
      onPress() {
        close()
        leaveWindows()
        navigation.dispatch(StackActions.push(SHARED_ROUTES.LOGIN_STACK_NAVIGATOR, {}))
      },
    },
    cancel: notNow,
    onClose: close,
  }
}

/**
 * Whether what was pressed may have come to nothing because the login has ended by itself. An action behind the login then resolves with
 * false, and runs again after the next one.
 */
export const isLoginOver = () => !login.tokens() && login.owner() !== undefined

/** Why somebody has to log in again, where they are asked to. Nobody else tells them then. */
export function useReasonForLogin() {
  const [hasEnded] = useState(() => login.hasEnded.value)
  useEffect(() => login.hasEnded.next(false), [])
  return hasEnded ? endedTexts().message : undefined
}
