import {useNavigation} from '@react-navigation/native'
import type {RefObject} from 'react'
import {login} from '@/core/account/login'
import {captureException} from '@/core/report/captureException'
import {openOutside} from '@/core/site-page/openOutside'
import {parseJson} from '@/core/storage/parseJson'
import type {WebPageHandle} from '@/platform/web-page'
import type {AuthViewModel} from '@zv/base/account/AuthViewModel'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

interface PageMessage {
  nativeAction?: unknown
  /** Names the request, for the answer. */
  guid?: unknown
  payload?: unknown
}

type Page = RefObject<WebPageHandle | null>

/** What only some pages ask for. */
export type PageActions = Record<string, (asked: {guid: unknown; payload: any; page: WebPageHandle | null}) => unknown>

/** Does what a page of our site asks the app for. */
export function useWebViewActions(
  authModel: Pick<AuthViewModel, 'userApiId' | 'umstIds'>,
  tags?: Record<string, string>,
  own: PageActions = {},
) {
  const navigation = useNavigation<AppNavigation>()

  async function handleWebViewMessage(text: string, page: Page) {
    const asker = page.current
    try {
      const {nativeAction, guid, payload} = (parseJson(text) ?? {}) as PageMessage
      if (typeof nativeAction === 'string' && Object.hasOwn(own, nativeAction)) await own[nativeAction]({guid, payload, page: asker})
      else if (nativeAction === 'handleLoginAction') navigation.navigate(ROUTES.LOGIN_STACK_NAVIGATOR)
      else if (nativeAction === 'getNewJwtToken') asker?.call('executeWebViewPromise', guid, await newToken())
      else if (nativeAction === 'openExternalLink') await openOutside(String(payload))
      else throw new Error(`Unhandled native action: ${String(nativeAction)}`)
    } catch (error) {
      // What the page said may hold anything about the user.
      captureException(error, {extras: {userId: authModel.userApiId, umstid: authModel.umstIds}, tags: {...tags}})
    }
  }
  return {handleWebViewMessage}
}

/** Empty for guests, and when there is none to be had. */
async function newToken() {
  const tokens = login.tokens()
  return (tokens && (await login.renewed(tokens.accessToken))) ?? ''
}
