/*
 * Shows one message above the lower edge of the page and runs its whole life from timers set on
 * mounting. It fades in, stays, fades out and only then tells its owner, who has to remove it.
 */
import {useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useFooterHeight} from '@/core/navigation/footer'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {paced} from '@/platform/pace'

/**
 * The style's transition and the timers share this length, so the message isn't removed in the
 * middle of its fade.
 */
const FADE_MS = paced(200)

interface ToastProps {
  text: string
  duration?: number
  onHide: () => void
}

/** A message that comes up from below, stays a while and goes by itself. */
export function Toast({text, duration = 4000, onHide}: ToastProps) {
  const {bottom} = useSafeAreaInsets()
  const footer = useFooterHeight()
  const {spacing, toastBorderRadius} = useVandra()
  const [isSeen, setSeen] = useState(false)
  // Keeps the callback of the first render. A parent that passes a new function each time
  // therefore doesn't restart the timers.
  const report = useRef(onHide)

  useEffect(() => {
    // The first timer lets the message render transparent once, so that there is something to fade
    // from. With a fade of 200 and a duration of 4000, fading out begins at 4200 and the owner
    // hears of it at 4400.
    const timers = [
      setTimeout(() => setSeen(true)),
      setTimeout(() => setSeen(false), FADE_MS + duration),
      setTimeout(() => report.current(), 2 * FADE_MS + duration),
    ]
    // A toast that is unmounted early never calls `onHide`.
    return () => timers.forEach(clearTimeout)
  }, [duration])

  // The larger of inset and footer counts, not their sum: 34 and 50 lift the message by 50 plus
  // the spacing.
  return (
    <View style={[styles.layer, {paddingBottom: Math.max(bottom, footer) + spacing('x3')}]}>
      <TransitionView
        transition={{opacity: FADE_MS, transform: FADE_MS}}
        style={[styles.toast, {opacity: isSeen ? 1 : 0, transform: [{translateY: isSeen ? 0 : 20}]}]}
      >
        <Surface
          role="status"
          backgroundColor="fill/static/secondary"
          borderRadius={toastBorderRadius()}
          elevation="soft/down/small"
          style={{padding: spacing('x3')}}
        >
          <Text typography="caption/xs" color="text/static/primary">
            {text}
          </Text>
        </Surface>
      </TransitionView>
    </View>
  )
}

/**
 * The layer covers its whole parent, so it has to let touches through.
 */
const styles = StyleSheet.create({
  layer: {position: 'absolute', inset: 0, justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'none'},
  toast: {width: '90%'},
})
