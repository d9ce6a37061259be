import {useNavigation} from '@react-navigation/native'
import {useSetAtom} from 'jotai'
import type {ComponentProps} from 'react'
import {failureKindOf} from '@/core/loading/failureKindOf'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {type FailureProps, ResultFailure} from '@/core/result-views/ResultFailure'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {Button} from '@/design-system/button/Button'
import {agentProfileResultAtom, loadActionAtom} from '../state/profileResults'
import {agentText} from '../texts/agentText'

/** Draws what waits for the agent's profile, or why there is none. */
export const ProfileLoader = (props: Omit<ComponentProps<typeof ResultLoader>, 'atom' | 'onRetry'>) => (
  <ResultLoader atom={agentProfileResultAtom} FailureComponent={ProfileFailure} {...props} onRetry={useSetAtom(loadActionAtom)} />
)

/** Asking again brings back nobody who is gone: where the user came from there are others. */
function ProfileFailure(props: FailureProps) {
  const navigation = useNavigation()
  const isGone = failureKindOf(props.exception) === 'gone'
  if (!isGone || !navigation.canGoBack()) return <ResultFailure {...props} isBrief />
  return (
    <FailureColumn title={agentText('agent_gone')} reason={agentText('agent_gone_reason')} isBrief>
      <Button onPress={() => navigation.goBack()} style={{alignSelf: 'stretch'}}>
        <Button.Text>{agentText('go_back')}</Button.Text>
      </Button>
    </FailureColumn>
  )
}
