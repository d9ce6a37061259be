import {BottomSheetBackdrop, BottomSheetModal, BottomSheetView, type BottomSheetBackdropProps} from '@gorhom/bottom-sheet'
import {useCallback, useEffect, useImperativeHandle, useRef, useState} from 'react'
import {BackHandler} from 'react-native'
import type {SheetProps} from './types'

export function Sheet<Data>({
  ref,
  'aria-label': label,
  children,
  snapPoints,
  grip,
  isFixed = false,
  backdrop = 'closes',
  onBack,
  onBackdropPress,
  onChange,
  onDismiss,
  style,
  bottomInset,
  keyboardBlurBehavior,
  androidKeyboardAdjust = 'adjustResize',
  stackBehavior,
}: SheetProps<Data>) {
  const sheet = useRef<BottomSheetModal<Data>>(null)
  const [isOpen, setOpen] = useState(false)
  const isWanted = useRef(false)
  const dismiss = () => {
    isWanted.current = false
    sheet.current?.dismiss()
  }
  const present = (data?: Data) => {
    isWanted.current = true
    // From now on the back button is the sheet's, not only once it stands.
    setOpen(true)
    sheet.current?.present(data)
  }
  useImperativeHandle(ref, () => ({present, dismiss}))

  useEffect(() => {
    if (!isOpen) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack?.()
      dismiss()
      return true
    })
    return () => listener.remove()
  }, [isOpen, onBack])

  const drawBackdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        opacity={backdrop === 'clear' ? 0 : 0.6}
        pressBehavior={{closes: 'close', stays: 'none', clear: 'collapse'}[backdrop] as 'close' | 'none' | 'collapse'}
        onPress={onBackdropPress}
      />
    ),
    [backdrop, onBackdropPress],
  )
  const drawGrip = useCallback(() => grip, [grip])

  return (
    <BottomSheetModal
      ref={sheet}
      accessibilityLabel={label}
      snapPoints={snapPoints as (string | number)[]}
      enableDynamicSizing={!snapPoints}
      enableOverDrag={false}
      enablePanDownToClose={!isFixed}
      enableContentPanningGesture={!isFixed}
      handleComponent={grip ? drawGrip : null}
      backdropComponent={drawBackdrop}
      backgroundStyle={style}
      detached={bottomInset !== undefined}
      bottomInset={bottomInset}
      keyboardBlurBehavior={keyboardBlurBehavior}
      android_keyboardInputMode={androidKeyboardAdjust}
      stackBehavior={stackBehavior}
      onChange={index => {
        // The library forgets what it is asked before it has measured the sheet.
        if (index >= 0 && !isWanted.current) dismiss()
        onChange?.(index)
      }}
      onDismiss={() => {
        setOpen(false)
        onDismiss?.()
      }}
    >
      {({data}: {data?: Data}) => {
        const content = typeof children === 'function' ? children({data}) : children
        return snapPoints ? content : <BottomSheetView>{content}</BottomSheetView>
      }}
    </BottomSheetModal>
  )
}
