import {sharedId} from '@/core/automation/sharedId'
import {failureTexts} from '@/core/result-views/failureTexts'
import {Alert} from '@/design-system/alert/Alert'
import {Button} from '@/design-system/button/Button'
import type {Say} from '../texts/placesTexts'

/** Stands where the ways to a saved place would, had the services told them. */
export const NoWays = ({say, onRetry}: {say: Say; onRetry: () => void}) => (
  <Alert color="light">
    <Alert.Icon />
    <Alert.Layout>
      <Alert.Layout.Title typography="body/s" {...sharedId('noCommuteAlertTitle')}>
        {say('no_commute_alert_title')}
      </Alert.Layout.Title>
      <Button type="secondary" size="small" {...sharedId('noCommuteRetryButton')} style={{alignSelf: 'flex-start'}} onPress={onRetry}>
        <Button.Text>{failureTexts().retry}</Button.Text>
      </Button>
    </Alert.Layout>
  </Alert>
)
