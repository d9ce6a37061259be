import {useEffect, useRef, type ReactNode} from 'react'
import {ScrollView, useWindowDimensions, View, type StyleProp, type ViewStyle} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {showField} from '@/core/keyboard/showField'
import {useKeyboardTop} from '@/core/keyboard/useKeyboardTop'
import {Modal} from '@/design-system/modal/Modal'
import {useVandra} from '@/design-system/theme/useVandra'
import {Sheet} from './Sheet'
import type {SheetHandle, SheetProps} from './types'

export interface CardSheetProps extends Pick<SheetProps, 'stackBehavior'> {
  isVisible: boolean
  title?: string
  /** The title as it is drawn, where that is more than its words. */
  heading?: ReactNode
  /** The user wants it closed: by its cross, a press beside it, Escape or the back button. */
  onClosePress: () => void
  children?: ReactNode
  /** The style of the body. */
  style?: StyleProp<ViewStyle>
  testID?: string
  headerProps?: {testID?: string}
  titleProps?: object
  closeButtonProps?: object
}

/** A card with a title that slides up from below while `isVisible` is set. */
export function CardSheet({
  isVisible,
  title,
  heading,
  onClosePress,
  children,
  style,
  testID,
  headerProps,
  titleProps,
  closeButtonProps,
  stackBehavior,
}: CardSheetProps) {
  const sheet = useRef<SheetHandle>(null)
  const wasVisible = useRef(false)

  useEffect(() => {
    if (isVisible) sheet.current?.present()
    else if (wasVisible.current) sheet.current?.dismiss()
    wasVisible.current = isVisible
  }, [isVisible])

  return (
    <Sheet
      ref={sheet}
      aria-label={title}
      isFixed
      onBack={onClosePress}
      onBackdropPress={onClosePress}
      keyboardBlurBehavior="restore"
      stackBehavior={stackBehavior}
      style={{backgroundColor: 'transparent'}}
    >
      <Frame>
        <Modal useModal={false}>
          <Modal.Header {...headerProps}>
            <Modal.Header.Title {...titleProps}>{heading ?? title}</Modal.Header.Title>
            <Modal.Header.Button onPress={onClosePress} {...closeButtonProps} />
          </Modal.Header>
          <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
            <Modal.Body testID={testID} style={style}>
              {children}
            </Modal.Body>
          </ScrollView>
        </Modal>
      </Frame>
    </Sheet>
  )
}

/** The room for the card: none of it is below the keyboard, however small the phone. */
function Frame({children}: {children: ReactNode}) {
  const {height} = useWindowDimensions()
  const {top, bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  const keyboardTop = useKeyboardTop()
  useEffect(() => {
    if (keyboardTop) showField()
  }, [keyboardTop])
  const maxHeight = keyboardTop ? Math.min(height * 0.9, keyboardTop - top) : height * 0.9
  return <View style={{maxHeight, marginHorizontal: spacing('x3'), paddingBottom: Math.max(bottom, spacing('x3'))}}>{children}</View>
}
