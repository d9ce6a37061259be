import {blockedByCloudflare, HTTPError} from '@/core/network/errors'
import {Button} from '@/design-system/button/Button'
import {Copier} from './Copier'
import {FailureColumn} from './FailureColumn'
import {failureTexts} from './failureTexts'

export interface FailureProps {
  exception: unknown
  reason: string
  retry: () => void
}

export function ResultFailure({exception, reason, retry, isBrief}: FailureProps & {isBrief?: boolean}) {
  return (
    <FailureColumn reason={reason} isBrief={isBrief}>
      {exception instanceof HTTPError && blockedByCloudflare(exception) && (
        <Copier title="Ray ID" id={exception.response.headers.get('cf-ray') ?? ''} />
      )}
      <Button onPress={retry} style={{alignSelf: 'stretch'}}>
        <Button.Text>{failureTexts().retry}</Button.Text>
      </Button>
    </FailureColumn>
  )
}
