/*
 * Builds a dialog out of a window, a card, and header and body parts that share one theme. The
 * root keeps its own open state, which begins as open, so mounting it shows it; after that a ref
 * opens and closes it, and a press beside the card closes it where that is allowed. An id made in
 * the root travels through context to the title, so that the window can be named by the text drawn
 * inside it.
 */
import {createContext, useContext, useId, useImperativeHandle, useState, type Ref} from 'react'
import {Pressable, StyleSheet, View, type PressableProps, type ViewProps} from 'react-native'
import {Icon, type SvgIcon} from '../icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '../icons/CrossedSmallDeleteRemoveOutline'
import {compound} from '../internal/compound'
import {defaultWord} from '../internal/defaultWords'
import {RowText} from '../internal/RowText'
import type {TextProps} from '../text/Text'
import {useVandra} from '../theme/useVandra'
import {withStaticProperties} from '../theme/withStaticProperties'
import {ModalCard} from './ModalCard'
import {ModalWindow, type ModalWindowProps} from './ModalWindow'

export type ModalHandle = {open: () => void; close: () => void}

export type ModalProps = Omit<ModalWindowProps, 'visible' | 'onPressBeside' | 'slide' | 'isIn' | 'stageStyle'> & {
  ref?: Ref<ModalHandle>
  /** Without a window of its own only the card is drawn, for a sheet that presents it. */
  useModal?: boolean
  /**
   * False also stops Escape and the back button, which share `dismiss` unless the caller passes an
   * `onRequestClose`. `close` on the ref works either way.
   */
  pressMaskToDismiss?: boolean
}

/** The title names the window for screen readers. */
const TitleId = createContext<string | undefined>(undefined)

function ModalRoot({ref, useModal = true, pressMaskToDismiss = true, children, ...props}: ModalProps) {
  const [visible, setVisible] = useState(true)
  const titleId = useId()
  const close = () => setVisible(false)
  const dismiss = () => {
    if (pressMaskToDismiss) close()
  }
  useImperativeHandle(ref, () => ({open: () => setVisible(true), close}))
  // This return stands below the hooks so that their order stays the same if `useModal` changes.
  // `visible` has no say here, and without the context a title gets no id.
  if (!useModal) return <ModalCard>{children}</ModalCard>

  return (
    <ModalWindow
      // The Escape key and the phone's back button do what a press beside the card does.
      onRequestClose={dismiss}
      aria-labelledby={props['aria-label'] ? undefined : titleId}
      {...props}
      visible={visible}
      onPressBeside={dismiss}
    >
      <TitleId value={titleId}>{children}</TitleId>
    </ModalWindow>
  )
}

function ModalHeader({children, testID}: Pick<ViewProps, 'children' | 'testID'>) {
  const {color, spacing, isModalHeaderDark} = useVandra()
  const backgroundColor = color(isModalHeaderDark() ? 'fill/neutral/quaternary' : 'fill/neutral/secondary')
  return (
    <View testID={testID} style={[styles.header, {backgroundColor, padding: spacing('x4')}]}>
      {children}
    </View>
  )
}

/**
 * The caller's props come last, so an `id` among them would cut the link from the window's
 * `aria-labelledby`.
 */
const ModalHeaderTitle = (props: TextProps) => (
  <RowText
    typography="label/l"
    color={useVandra().isModalHeaderDark() ? 'text/active/tertiary' : 'text/active/primary'}
    id={useContext(TitleId)}
    {...props}
  />
)

/**
 * Has no `onPress` of its own; the caller supplies one, for example a call to `close` on the ref.
 */
const ModalHeaderButton = ({icon = CrossedSmallDeleteRemoveOutline, ...props}: Omit<PressableProps, 'children'> & {icon?: SvgIcon}) => (
  <Pressable role="button" aria-label={defaultWord('close')} hitSlop={12} style={styles.reach} {...props}>
    <Icon icon={icon} color={useVandra().isModalHeaderDark() ? 'icon/active/tertiary' : 'icon/active/primary'} />
  </Pressable>
)

/**
 * The caller's style follows the defaults, which is how `Question` gets a padding of 20 in place
 * of `x4`.
 */
function ModalBody({style, ...props}: ViewProps) {
  const {color, spacing} = useVandra()
  return <View {...props} style={[{padding: spacing('x4'), backgroundColor: color('fill/neutral/secondary')}, style]} />
}

const styles = StyleSheet.create({
  // The reach is 24 on every side with the slop; browsers know no slop.
  reach: {padding: 12, margin: -12},
  header: {flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center'},
})

export const Modal = compound('Modal', ModalRoot, {
  Header: withStaticProperties(ModalHeader, {Title: ModalHeaderTitle, Button: ModalHeaderButton}),
  Body: ModalBody,
})
