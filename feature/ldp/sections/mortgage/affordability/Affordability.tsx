/*
 * Hands preQualificationResultAtom to a ResultLoader together with a view for loading, one for
 * failure and the widget's content. A retry runs loadPreQualificationActionAtom, whose setter is
 * passed on directly. The content gets no props, as it reads what it needs from atoms itself.
 */
import {useSetAtom} from 'jotai'
import {View} from 'react-native'
import type {FailureProps} from '@/core/result-views/ResultFailure'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {Alert} from '@/design-system/alert/Alert'
import {Button} from '@/design-system/button/Button'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'
import {MortgageTestId} from '../../../testIds'
import {listingText} from '../../../texts/listingText'
import {loadPreQualificationActionAtom, preQualificationResultAtom} from './affordabilityAtoms'
import {AffordabilityWidgetContent} from './AffordabilityWidgetContent'

/** Whether the home fits the user's budget. */
export const Affordability = () => (
  <ResultLoader
    atom={preQualificationResultAtom}
    LoadingComponent={LoadingWidget}
    FailureComponent={FailureWidget}
    extraErrorReason={() => listingText('affordability_widget.error.subtitle')}
    onRetry={useSetAtom(loadPreQualificationActionAtom)}
  >
    <AffordabilityWidgetContent />
  </ResultLoader>
)

/**
 * Grey blocks in a frame with the same border and padding as the widget, hidden from screen
 * readers because they say nothing. The heights double as React keys, so they have to differ from
 * one another.
 */
function LoadingWidget() {
  const {spacing} = useVandra()
  return (
    <Surface borderWidth={1} borderRadius="large" aria-hidden style={{padding: spacing('x4'), gap: spacing('x3')}}>
      {[24, 72, 40].map(height => (
        <Surface key={height} backgroundColor="fill/neutral/primary" borderRadius="small" style={{height}} />
      ))}
    </Surface>
  )
}

/**
 * Reason and retry both come from the loader. No line limit is set for the reason, which may be
 * long. The View around the button aligns it to the start, as it would otherwise be stretched to
 * the full width.
 */
function FailureWidget({reason, retry}: FailureProps) {
  const {spacing} = useVandra()
  return (
    <Alert color="red" role="alert">
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title>{listingText('affordability_widget.error.title')}</Alert.Layout.Title>
        <Alert.Layout.BodyText numberOfLines={undefined}>{reason}</Alert.Layout.BodyText>
        <View style={{alignItems: 'flex-start', marginTop: spacing('x1')}}>
          <Button type="secondary" size="small" testID={MortgageTestId.refreshAffordabilityButton} onPress={retry}>
            <Button.Text>{listingText('affordability_widget.error.button_text')}</Button.Text>
          </Button>
        </View>
      </Alert.Layout>
    </Alert>
  )
}
