import {createContext, useContext, useId, useImperativeHandle, useMemo, useState, type ReactNode, type Ref} from 'react'
import {Pressable, ScrollView, StyleSheet, View, type PressableProps, type StyleProp, type ViewProps, type ViewStyle} from 'react-native'
import {Modal as PlatformModal, type ModalProps as PlatformModalProps} from '@/platform/modal'
import {Icon, type SvgIcon} from '../icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '../icons/CrossedSmallDeleteRemoveOutline'
import {compound} from '../internal/compound'
import {defaultWord} from '../internal/defaultWords'
import {useBackdropPress} from '../internal/useBackdropPress'
import {RowText} from '../internal/RowText'
import {Surface} from '../surface/Surface'
import type {TextProps} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {withStaticProperties} from '../theme/withStaticProperties'

export type ModalHandle = {open: () => void; close: () => void}

export type ModalProps = Omit<PlatformModalProps, 'visible' | 'transparent' | 'style' | 'ref'> & {
  ref?: Ref<ModalHandle>
  /** Without a window of its own only the card is drawn, for a sheet that presents it. */
  useModal?: boolean
  position?: 'bottom' | 'top' | 'center'
  hasMask?: boolean
  pressMaskToDismiss?: boolean
  modalStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

const placements = {bottom: 'flex-end', top: 'flex-start', center: 'center'} as const

/** The title names the window for screen readers. */
const TitleId = createContext<string | undefined>(undefined)

function ModalRoot({
  ref,
  useModal = true,
  position = 'bottom',
  hasMask = true,
  pressMaskToDismiss = true,
  modalStyle,
  children,
  ...props
}: ModalProps) {
  const [visible, setVisible] = useState(true)
  const titleId = useId()
  const {spacing} = useVandra()
  const close = () => setVisible(false)
  const dismiss = () => {
    if (pressMaskToDismiss) close()
  }
  const pressBeside = useBackdropPress(visible, dismiss)
  useImperativeHandle(ref, () => ({open: () => setVisible(true), close}))
  const placement = useMemo<ViewStyle>(
    () => ({padding: spacing('x3'), justifyContent: placements[position] ?? 'center'}),
    [position, spacing],
  )

  const card = (content: ReactNode) => (
    <Surface backgroundColor="fill/transparency/primary" borderRadius="large" elevation="soft/down/medium" style={styles.card}>
      {content}
    </Surface>
  )
  if (!useModal) return card(children)

  return (
    <PlatformModal
      // The Escape key and the phone's back button do what a press beside the card does.
      onRequestClose={dismiss}
      aria-labelledby={props['aria-label'] ? undefined : titleId}
      {...props}
      visible={visible}
      transparent
      style={[styles.window, modalStyle]}
    >
      <View style={[styles.stage, placement]}>
        {card(
          <ScrollView alwaysBounceVertical={false}>
            <TitleId value={titleId}>{children}</TitleId>
          </ScrollView>,
        )}
      </View>
      {/* Last, so that the focus goes to the card. */}
      {visible && hasMask && <Pressable style={styles.mask} onPress={pressBeside} tabIndex={-1} aria-hidden />}
    </PlatformModal>
  )
}

function ModalHeader({children}: {children?: ReactNode}) {
  const {color, spacing, isModalHeaderDark} = useVandra()
  const backgroundColor = color(isModalHeaderDark() ? 'fill/neutral/quaternary' : 'fill/neutral/secondary')
  return <View style={[styles.header, {backgroundColor, padding: spacing('x4')}]}>{children}</View>
}

const ModalHeaderTitle = (props: TextProps) => (
  <RowText
    typography="label/l"
    color={useVandra().isModalHeaderDark() ? 'text/active/tertiary' : 'text/active/primary'}
    id={useContext(TitleId)}
    {...props}
  />
)

const ModalHeaderButton = ({icon = CrossedSmallDeleteRemoveOutline, ...props}: Omit<PressableProps, 'children'> & {icon?: SvgIcon}) => (
  <Pressable role="button" aria-label={defaultWord('close')} hitSlop={12} style={styles.reach} {...props}>
    <Icon icon={icon} color={useVandra().isModalHeaderDark() ? 'icon/active/tertiary' : 'icon/active/primary'} />
  </Pressable>
)

function ModalBody({style, ...props}: ViewProps) {
  const {color, spacing} = useVandra()
  return <View {...props} style={[{padding: spacing('x4'), backgroundColor: color('fill/neutral/secondary')}, style]} />
}

const styles = StyleSheet.create({
  window: {position: 'absolute', inset: 0, pointerEvents: 'box-none'},
  // Gives way in a low window. Where the device chooses all colours, only the outline is left of its edge.
  card: {flexShrink: 1, outlineWidth: 1, outlineStyle: 'solid', outlineColor: 'transparent'},
  stage: {flex: 1, zIndex: 1, pointerEvents: 'box-none'},
  mask: {position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
  // The reach is 24 on every side with the slop; browsers know no slop.
  reach: {padding: 12, margin: -12},
  header: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center'},
})

export const Modal = compound('Modal', ModalRoot, {
  Header: withStaticProperties(ModalHeader, {Title: ModalHeaderTitle, Button: ModalHeaderButton}),
  Body: ModalBody,
})
