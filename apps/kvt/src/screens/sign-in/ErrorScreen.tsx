import {FailureColumn} from '@/core/result-views/FailureColumn'
import {failureTexts} from '@/core/result-views/failureTexts'
import {Button} from '@/design-system/button/Button'
import {textsFrom} from '@kvt/base/texts'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {leave} from './SignInPage'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ErrorScreen: {isOffline: boolean; isReport?: boolean}
  }
}

const t = textsFrom({report_listing_error: 'You can’t report this listing right now. Please try again.'})

function reasonOf({isOffline, isReport}: ScreenProps<'ErrorScreen'>['route']['params']) {
  if (isOffline) return failureTexts().connection
  return isReport ? t('report_listing_error') : failureTexts().notLoaded
}

/** The service didn't say whether somebody may go on. They can press it again. */
export const ErrorScreen = ({route, navigation}: ScreenProps<'ErrorScreen'>) => (
  <FailureColumn reason={reasonOf(route.params)}>
    <Button onPress={() => leave(navigation)}>
      <Button.Text>{failureTexts().back}</Button.Text>
    </Button>
  </FailureColumn>
)
