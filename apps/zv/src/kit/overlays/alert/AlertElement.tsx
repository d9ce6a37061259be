import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {ModalWindow} from '@/design-system/modal/ModalWindow'
import {Content} from './Content'
import {InfoContent} from './InfoContent'
import type {AlertContent, AlertProps} from './types'
import {SLIDE_MS, useSlide} from './useSlide'
import {VandraContent} from './VandraContent'

/** The gap around a dialog, and below one at the bottom of a screen that has no inset there. */
const MARGIN = 12

/** A dialog over the whole screen. No press closes it by itself: its owner does, in the handlers. */
export function AlertElement({
  visible = false,
  position = 'center',
  withAnimation = false,
  margin = MARGIN,
  onBackdropPress,
  onBack,
  ...content
}: AlertProps) {
  const {bottom} = useSafeAreaInsets()
  const {isShown, isIn} = useSlide(visible, withAnimation)
  const leave = onBackdropPress ?? (content.type === 'vandra' ? content.onClosePress : undefined) ?? onBack

  return (
    <ModalWindow
      statusBarTranslucent
      navigationBarTranslucent
      visible={isShown}
      isLeaving={!visible}
      isIn={isIn}
      slide={withAnimation ? SLIDE_MS : 0}
      position={position}
      stageStyle={{paddingHorizontal: margin, paddingBottom: Math.max(bottom, MARGIN)}}
      onPressBeside={onBackdropPress}
      onRequestClose={() => leave?.()}
      aria-label={content.title ?? (content.type === 'vandra' ? undefined : content.message)}
    >
      <Drawn {...content} />
    </ModalWindow>
  )
}

function Drawn(content: AlertContent) {
  if (content.type === 'vandra') return <VandraContent {...content} />
  if (content.type === 'info') return <InfoContent {...content} />
  return <Content {...content} />
}
