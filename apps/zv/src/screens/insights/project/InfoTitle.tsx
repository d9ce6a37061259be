/*
 * Draws a title, either as plain text or as a button with an info icon. The presence of onPress
 * alone decides which, and both forms share the same text element.
 */
import {StyleSheet, View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import type {TypographyToken} from '@/design-system/theme/VandraTheme'
import {SMALL_ICON_SIZE} from '@zv/kit/styles/shared'

interface InfoTitleProps {
  id?: string
  textId?: string
  title: string
  typography?: TypographyToken
  /** Without it there is nothing to explain. */
  onPress?: () => void
}

/** A title that explains itself when it is pressed. */
export function InfoTitle({id, textId, title, typography = 'body/s', onPress}: InfoTitleProps) {
  const text = (
    <Text typography={typography} style={styles.text} {...injectViewId(textId)}>
      {title}
    </Text>
  )
  // Without a handler there is no button role, so screen readers do not announce something that
  // cannot be pressed.
  if (!onPress) return <View {...injectGroupId(id)}>{text}</View>
  return (
    <Surface.Pressable role="button" aria-haspopup="dialog" hitSlop={12} style={styles.row} onPress={onPress} {...injectViewId(id)}>
      {text}
      <Icon icon={InfoCircleTooltipOutline} color="icon/active/secondary" width={SMALL_ICON_SIZE} height={SMALL_ICON_SIZE} />
    </Surface.Pressable>
  )
}

/**
 * The row is only as wide as its content, so the empty space beside it does not react beyond the
 * hit slop. A long title shrinks and wraps instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4},
  text: {flexShrink: 1},
})
