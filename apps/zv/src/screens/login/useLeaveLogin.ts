import {StackActions, useNavigation} from '@react-navigation/native'
import {ROUTES} from '@zv/base/routes/routes'
import type {LoginMethod, LoginParams} from '@zv/navigation/RouteParams'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

/** Leads whoever has signed in back to where they were, and on with what they wanted there. */
export function useLeaveLogin(params: LoginParams) {
  const navigation = useNavigation<AppNavigation>()
  return (method: LoginMethod) => {
    const around = navigation.getParent()!
    if (params.isGatingLeadFlow && params.showLeadSuccessScreen) {
      // In place of the login, so that one step back leads out of it.
      around.dispatch(StackActions.replace(ROUTES.LEAD_OTP_SUCCESS_SCREEN, params))
      return
    }
    around.goBack()
    params.handlers?.onSuccessLogin?.(method)
  }
}
