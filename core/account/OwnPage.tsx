import {type ReactNode, useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {combineLatest} from 'rxjs'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {Button} from '@/design-system/button/Button'
import {endedTexts} from './endedLogin'
import {login} from './login'

/**
 * Around a page on which people tell about themselves. Whoever doesn't log in again when their login has ended finds nothing there; once they
 * are back it is as they left it.
 */
export function OwnPage({children}: {children: ReactNode}) {
  const [isAway, setAway] = useState(false)
  const openLogin = usePush(SHARED_ROUTES.LOGIN_STACK_NAVIGATOR)
  useEffect(() => {
    // Until they have heard of it, they are most likely still writing.
    const following = combineLatest([login.handovers, login.hasEnded]).subscribe(([fate, isUntold]) =>
      setAway(fate === 'wait' && !isUntold),
    )
    return () => following.unsubscribe()
  }, [])
  const {title, message, logIn} = endedTexts()
  return (
    <>
      <View style={isAway ? styles.unseen : styles.page}>{children}</View>
      {isAway ? (
        <FailureColumn title={title} reason={message}>
          <Button onPress={() => openLogin?.({})}>
            <Button.Text>{logIn}</Button.Text>
          </Button>
        </FailureColumn>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({page: {flex: 1}, unseen: {display: 'none'}})
