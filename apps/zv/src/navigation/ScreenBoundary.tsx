/*
 * Catches errors thrown while its children render and shows a message with a retry button in their
 * place. React calls `getDerivedStateFromError` to switch to the message, and `componentDidCatch`
 * to report the error.
 */
import {Component, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {t} from '@/core/i18n/older/t'
import {captureException} from '@/core/report/captureException'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'

interface ScreenBoundaryProps {
  /**
   * The owner's chance to replace what failed. A `lazy` component, for one, keeps its rejected
   * import, so rendering it again wouldn't fetch the code anew.
   */
  onRetry(): void
  children: ReactNode
}

/** A screen that fails, or whose code can't be fetched, leaves the rest of the app usable. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, {failed: boolean}> {
  override state = {failed: false}

  static getDerivedStateFromError() {
    return {failed: true}
  }

  override componentDidCatch(error: unknown) {
    captureException(error)
  }

  /**
   * An arrow function, so that `this` survives being handed to the button.
   */
  private readonly retry = () => {
    this.props.onRetry()
    this.setState({failed: false})
  }

  override render() {
    if (!this.state.failed) return this.props.children
    return (
      <View style={styles.page}>
        <Text>{t('common_error_message')}</Text>
        <Button onPress={this.retry}>
          <Button.Text>{t('retry')}</Button.Text>
        </Button>
      </View>
    )
  }
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24},
})
