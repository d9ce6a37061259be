import {useNavigation} from '@react-navigation/native'
import {reaction} from 'mobx'
import {useEffect} from 'react'
import {useStore} from '@zv/base/hooks/useStore'

/** Closes a page with its user's login; one that means nothing to guests doesn't stay open for them either. */
export function useLeaveAfterLogout({turnsGuestsAway = false} = {}) {
  const {authModel} = useStore()
  const navigation = useNavigation()
  useEffect(
    () =>
      reaction(
        () => authModel.isLoggedIn,
        isLoggedIn => {
          if (!isLoggedIn) navigation.goBack()
        },
        {fireImmediately: turnsGuestsAway},
      ),
    [authModel, navigation, turnsGuestsAway],
  )
}
