import {Pressable, ScrollView, StyleSheet, useWindowDimensions} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {injectViewId} from '@/core/automation/injectViewId'
import {TransitionView} from '@/design-system/internal/Transition'
import {useBackdropPress} from '@/design-system/internal/useBackdropPress'
import {Surface} from '@/design-system/surface/Surface'
import {Modal} from '@/platform/modal'
import {createStyle} from '../../styles/registry'
import {modalStyle} from '../../styles/shared'
import {useTheme} from '../../styles/theme'
import {Content} from './Content'
import type {AlertProps} from './types'
import {SLIDE_MS, useSlide} from './useSlide'
import {VandraContent} from './VandraContent'

/** The room beside the dialog; the card of the design system has less. */
export const MARGIN_VERTICAL = 52

/** The gap below a dialog at the bottom of a screen that has no inset there. */
const BOTTOM_GAP = 12

const frames = {
  native: {borderRadius: 'small', margin: MARGIN_VERTICAL, marginTop: 22},
  vandra: {borderRadius: 'large', margin: 12, marginTop: 0},
} as const

/** A dialog over the whole screen. No press closes it by itself: its owner does, in the handlers. */
export function AlertElement({
  visible = false,
  position = 'center',
  withAnimation = false,
  margin,
  onBackdropPress,
  onBack,
  ...content
}: AlertProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const {width, height} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  const {isShown, isIn} = useSlide(visible, withAnimation)
  const frame = frames[content.type ?? 'native']
  const atBottom = position === 'bottom'
  const pressBeside = useBackdropPress(visible, () => onBackdropPress?.())
  const leave = onBackdropPress ?? (content.type === 'vandra' ? content.onClosePress : undefined) ?? onBack

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isShown}
      isLeaving={!visible}
      onRequestClose={() => leave?.()}
      aria-label={content.title ?? (content.type === 'vandra' ? undefined : content.message)}
    >
      <TransitionView
        transition={withAnimation ? {transform: SLIDE_MS} : {}}
        style={[styles.stage, atBottom && styles.atBottom, {transform: [{translateY: isIn ? 0 : height}]}]}
      >
        <Surface
          backgroundColor="surface"
          borderRadius={frame.borderRadius}
          style={{
            width: width - 2 * (margin ?? frame.margin),
            maxHeight: height * 0.9,
            marginTop: frame.marginTop,
            marginBottom: atBottom ? Math.max(bottom, BOTTOM_GAP) : 0,
          }}
          {...injectViewId(content.id?.containerId)}
        >
          <ScrollView alwaysBounceVertical={false}>
            {content.type === 'vandra' ? <VandraContent {...content} /> : <Content {...content} />}
          </ScrollView>
        </Surface>
      </TransitionView>
      {/* Last, so that the focus goes to the dialog. */}
      <TransitionView
        transition={withAnimation ? {opacity: SLIDE_MS} : {}}
        style={[styles.backdrop, withAnimation && {opacity: isIn ? 0.6 : 0}]}
      >
        <Pressable style={StyleSheet.absoluteFill} onPress={pressBeside} tabIndex={-1} aria-hidden />
      </TransitionView>
    </Modal>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  backdrop: modalStyle(colors).backdrop,
  stage: {flex: 1, zIndex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none'},
  atBottom: {justifyContent: 'flex-end'},
}))
