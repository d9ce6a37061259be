/*
 * Shows the error views side by side: whole views with their defaults, a compact one for use in a
 * list, and one put together from parts.
 */
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Button} from '../../controls/buttons/vandra-button/Button'
import {ErrorState} from '../../display/error-state/ErrorState'
import {CommonError} from './CommonError'
import {NetworkError} from './NetworkError'

export const stories = [
  {title: 'No connection', render: () => <NetworkError />},
  {title: 'Failure', render: () => <CommonError />},
  {title: 'Among rows', render: () => <LoadFailure failure="offline" isRow onRetry={() => {}} />},
  {
    title: 'In parts',
    // The caller supplies the text and the button here, where the views above need at most a few
    // props.
    render: () => (
      <ErrorState>
        <ErrorState.Illustration />
        <ErrorState.Content text="No prices yet">
          <Button type="secondary">
            <Button.Text>See homes</Button.Text>
          </Button>
        </ErrorState.Content>
      </ErrorState>
    ),
  },
]
