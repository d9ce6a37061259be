import {FailureColumn} from '@/core/result-views/FailureColumn'
import {failureTexts} from '@/core/result-views/failureTexts'
import {Button} from '@/design-system/button/Button'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {leave} from './SignInPage'

declare module '@kvt/base/routes' {
  interface RouteParams {
    ErrorScreen: {isOffline: boolean}
  }
}

/** The service didn't say whether somebody may go on. They can press it again. */
export const ErrorScreen = ({route, navigation}: ScreenProps<'ErrorScreen'>) => (
  <FailureColumn reason={route.params.isOffline ? failureTexts().connection : failureTexts().notLoaded}>
    <Button onPress={() => leave(navigation)}>
      <Button.Text>{failureTexts().back}</Button.Text>
    </Button>
  </FailureColumn>
)
