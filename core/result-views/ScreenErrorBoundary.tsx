import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {RoundButton} from '@/design-system/button/RoundButton'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {useVandra} from '@/design-system/theme/useVandra'
import {Copier} from './Copier'
import {ErrorBoundary} from './ErrorBoundary'
import {FailureColumn} from './FailureColumn'
import {failureTexts} from './failureTexts'

/** Keeps the fault of one screen from taking the app with it. */
export function ScreenErrorBoundary({children}: {children?: ReactNode}) {
  return <ErrorBoundary fallback={({eventId}) => <BrokenScreen eventId={eventId} />}>{children}</ErrorBoundary>
}

function BrokenScreen({eventId}: {eventId: string}) {
  const navigation = useNavigation()
  const insets = useSafeAreaInsets()
  const {spacing} = useVandra()
  const texts = failureTexts()
  return (
    <View style={{paddingTop: insets.top, paddingBottom: insets.bottom}}>
      {navigation.canGoBack() && (
        <View style={[styles.close, {padding: spacing('x3')}]}>
          <RoundButton appearance="light" aria-label={texts.close} onPress={() => navigation.goBack()}>
            <CrossedSmallDeleteRemoveOutline />
          </RoundButton>
        </View>
      )}
      <FailureColumn reason={texts.unexpected}>
        <Copier title={texts.error} id={eventId} />
      </FailureColumn>
    </View>
  )
}

const styles = StyleSheet.create({close: {alignItems: 'flex-end'}})
