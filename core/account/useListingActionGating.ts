import {StackActions, useNavigation} from '@react-navigation/native'
import {login} from '@/core/account/login'
import {isOffered} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {useSingleTap} from '@/design-system/internal/useSingleTap'

export interface ListingAction {
  /** What the login is for, as events name it. */
  productSource: 'HideListing' | 'ReportListing' | 'SaveSearch' | 'Shortlist'
  /** Runs once: at once, or after whoever it is has signed in, with the way in which they did. */
  action: (method?: string) => void
}

/** Keeping, hiding and reporting a listing take a login, as does saving a search. Nothing while nobody could sign in: then there should be nothing to press. */
export function useListingActionGating() {
  const navigation = useNavigation()
  const isSingleTap = useSingleTap()
  const {LOGIN_STACK_NAVIGATOR} = SHARED_ROUTES
  if (!login.tokens() && !isOffered(LOGIN_STACK_NAVIGATOR)) return undefined

  return ({productSource, action}: ListingAction) => {
    if (login.tokens()) action()
    else if (isSingleTap()) {
      navigation.dispatch(StackActions.push(LOGIN_STACK_NAVIGATOR, {productSource, handlers: {onSuccessLogin: action}}))
    }
  }
}
