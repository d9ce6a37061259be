import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet} from 'react-native'
import {useNoticeTime} from '@/core/notice/useNoticeTime'
import {LiveView} from '@/design-system/internal/Live'
import {DOUBLE_TAP_MS} from '@/design-system/internal/useSingleTap'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

const SHOWN_MS = 3000

interface NoticeProps {
  text: string
  /** What can still be done about it. The notice ends once that is done. */
  action?: {text: string; onPress: () => void}
  onEnd: () => void
}

/** Says something in passing, at the foot of the page. */
export function Notice({text, action, onEnd}: NoticeProps) {
  const {color, borderRadius, toastBorderRadius} = useVandra()
  const time = useNoticeTime({notice: text, ms: SHOWN_MS, hasAction: Boolean(action), onEnd})
  const [isDone, setDone] = useState(false)
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    if (!isDone) return
    // Until then it takes the second press of a double tap, which would hit what lies below.
    const timer = setTimeout(() => end(), DOUBLE_TAP_MS)
    return () => clearTimeout(timer)
  }, [isDone])

  function act() {
    if (isDone) return
    setDone(true)
    action?.onPress()
  }
  return (
    <LiveView
      {...time}
      role="status"
      testID="toastView"
      style={[styles.notice, {borderRadius: borderRadius(toastBorderRadius()), backgroundColor: color('fill/neutral/quaternary')}]}
    >
      <Text color="text/active/tertiary" typography="body/s" style={styles.text}>
        {text}
      </Text>
      {action && (
        <Text role="button" color="text/active/tertiary" typography="label/s" style={styles.action} onPress={act}>
          {action.text}
        </Text>
      )}
    </LiveView>
  )
}

const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    left: 12,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
  },
  text: {flex: 1, paddingVertical: 14},
  action: {padding: 16},
})
