import {failureKindOf} from '@/core/loading/failureKindOf'
import {blockedByCloudflare, HTTPError} from '@/core/network/errors'
import {Copier} from './Copier'
import {FailureColumn} from './FailureColumn'
import {RetryButton} from './RetryButton'

export interface FailureProps {
  exception: unknown
  reason: string
  retry: () => void
}

export function ResultFailure({exception, reason, retry, isBrief, retryTestID}: FailureProps & {isBrief?: boolean; retryTestID?: string}) {
  return (
    <FailureColumn reason={reason} isBrief={isBrief}>
      {exception instanceof HTTPError && blockedByCloudflare(exception) && (
        <Copier title="Ray ID" id={exception.response.headers.get('cf-ray') ?? ''} />
      )}
      <RetryButton isOffline={failureKindOf(exception) === 'offline'} onRetry={retry} testID={retryTestID} />
    </FailureColumn>
  )
}
