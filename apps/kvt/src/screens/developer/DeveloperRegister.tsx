/*
 * Counts presses on whatever it wraps until the person is registered, then opens the developer
 * options. The count is the component's own and is lost when it unmounts, while `registered` is
 * kept in `developerOptions`.
 */
import {observer} from 'mobx-react-lite'
import {useState, type ReactNode} from 'react'
import {Pressable} from 'react-native'
import {isDeveloperBuild} from '@/core/developer/isDeveloperBuild'
import {Text} from '@/design-system/text/Text'
import {developerOptions} from '@kvt/base/developerOptions'
import {usePush} from '@kvt/navigation/usePush'

const PRESSES = 7
/** From here on somebody means it. */
const HINTS = 4

/** Whoever presses what is inside often enough becomes a developer. On builds for everybody it can't be pressed. */
export const DeveloperRegister = observer(function DeveloperRegister({children}: {children: ReactNode}) {
  const open = usePush('DeveloperOptions')
  const [presses, setPresses] = useState(0)
  // Stands after the hooks, which have to run in the same order at every render.
  if (!isDeveloperBuild) return children
  const {registered} = developerOptions.data
  const left = PRESSES - presses

  function press() {
    // Six presses are counted; at the seventh `left` is 1, so it registers. Somebody registered
    // already goes straight through. The hint shows from the third press on, with 4 left.
    if (!registered && left > 1) return setPresses(presses + 1)
    developerOptions.change({registered: true})
    setPresses(0)
    open()
  }
  return (
    <Pressable role="button" onPress={press}>
      {children}
      {!registered && left <= HINTS ? (
        <Text role="status" typography="body/xs" style={{padding: 14}}>
          You are now {left} {left === 1 ? 'step' : 'steps'} away from being a developer.
        </Text>
      ) : null}
    </Pressable>
  )
})
