import BottomSheet, {BottomSheetScrollView} from '@gorhom/bottom-sheet'
import {useIsFocused} from '@react-navigation/native'
import {useCallback, useEffect, useImperativeHandle, useRef, useState} from 'react'
import {BackHandler} from 'react-native'
import type {DockedSheetProps} from './types'

export function DockedSheet({ref, 'aria-label': label, children, stops, grip, onDismiss, style}: DockedSheetProps) {
  const sheet = useRef<BottomSheet>(null)
  const [isOpen, setOpen] = useState(false)
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.snapToIndex(0),
    dismiss: () => sheet.current?.close(),
  }))

  // Below another screen the back button isn't its own.
  const hasBackButton = useIsFocused() && isOpen
  useEffect(() => {
    if (!hasBackButton) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      sheet.current?.close()
      return true
    })
    return () => listener.remove()
  }, [hasBackButton])
  const drawGrip = useCallback(() => grip, [grip])

  return (
    <BottomSheet
      ref={sheet}
      index={-1}
      accessibilityLabel={label}
      snapPoints={stops as number[]}
      enableDynamicSizing={false}
      enableOverDrag={false}
      enablePanDownToClose
      handleComponent={grip ? drawGrip : undefined}
      backgroundStyle={style}
      onChange={index => setOpen(index >= 0)}
      onClose={onDismiss}
    >
      <BottomSheetScrollView>{children}</BottomSheetScrollView>
    </BottomSheet>
  )
}
