import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useMeasuredFooter} from '@/core/navigation/useMeasuredFooter'
import {Button, type ButtonProps} from '@/design-system/button/Button'
import {Surface} from '@/design-system/surface/Surface'
import {useVandra} from '@/design-system/theme/useVandra'
import {useTextScale} from '@/platform/text-scale'

/** Most first names, in texts of the usual size. */
const WORDS_WIDTH = 76

interface StickyContactBarProps extends Omit<ButtonProps, 'children'> {
  /** Of whom it is about. */
  picture: ReactNode
  /** A quicker way, before the button. */
  shortcut?: ReactNode
  /** What the button says. */
  text: string
  /** Who it is, in a few words. */
  children: ReactNode
}

/** Keeps somebody at hand while their page scrolls. */
export function StickyContactBar({picture, shortcut, text, children, ...button}: StickyContactBarProps) {
  const {spacing} = useVandra()
  const {bottom} = useSafeAreaInsets()
  const minWidth = WORDS_WIDTH * useTextScale()
  const measure = useMeasuredFooter()
  return (
    <Surface backgroundColor="surface" elevation="soft/up/small" style={{paddingBottom: bottom}} onLayout={measure}>
      <View style={[styles.row, {gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3')}]}>
        {picture}
        <View style={[styles.rest, {minWidth, gap: spacing('x1')}]}>{children}</View>
        {shortcut}
        <Button size="medium" {...button} style={[styles.button, button.style]}>
          <Button.Text>{text}</Button.Text>
        </Button>
      </View>
    </Surface>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
  // All the room beside the button. Where that is too little, the button fills a line of its own.
  rest: {flexGrow: 1000, flexBasis: 0},
  button: {flexGrow: 1},
})
