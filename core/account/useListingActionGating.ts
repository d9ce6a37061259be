import {StackActions, useNavigation} from '@react-navigation/native'
import {login} from '@/core/account/login'
import {isOffered} from '@/core/navigation/offeredRoutes'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {useSingleTap} from '@/design-system/internal/useSingleTap'

export interface ListingAction {
  /** What the login is for, as events name it. */
  productSource: 'HideListing' | 'ReportListing' | 'SaveSearch' | 'Shortlist'
  /** Runs at once, or after whoever it is has signed in, with the way in which they did. */
  action: (method?: string) => unknown
  /** Whoever has to sign in first leaves the page: sheets close here. */
  onLeave?: () => void
}

/** Keeping, hiding and reporting a listing take a login, as does saving a search. Nothing while nobody could sign in: then there should be nothing to press. */
export function useListingActionGating() {
  const navigation = useNavigation()
  const isSingleTap = useSingleTap()
  const {LOGIN_STACK_NAVIGATOR} = SHARED_ROUTES
  if (!login.tokens() && !isOffered(LOGIN_STACK_NAVIGATOR)) return undefined

  return async ({productSource, action, onLeave}: ListingAction) => {
    if (login.tokens()) {
      if ((await action()) !== false || !navigation.isFocused()) return
    } else if (!isSingleTap()) return
    onLeave?.()
    navigation.dispatch(StackActions.push(LOGIN_STACK_NAVIGATOR, {productSource, handlers: {onSuccessLogin: action}}))
  }
}
