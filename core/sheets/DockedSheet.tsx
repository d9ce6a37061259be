import BottomSheet, {BottomSheetScrollView} from '@gorhom/bottom-sheet'
import {useCallback, useEffect, useImperativeHandle, useRef, useState} from 'react'
import {useBackPress} from '@/core/navigation/useBackPress'
import {announce} from '@/platform/announce'
import {SheetBackground} from './SheetBackground'
import type {DockedSheetProps} from './types'

export function DockedSheet({ref, 'aria-label': label, children, stops, grip, onDismiss, style}: DockedSheetProps) {
  const sheet = useRef<BottomSheet>(null)
  const [isOpen, setOpen] = useState(false)
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.snapToIndex(0),
    dismiss: () => sheet.current?.close(),
  }))

  useEffect(() => {
    if (isOpen && label) announce(label)
  }, [isOpen, label])

  useBackPress(() => {
    if (isOpen) sheet.current?.close()
    return isOpen
  })
  const drawGrip = useCallback(() => grip, [grip])

  return (
    <BottomSheet
      ref={sheet}
      index={-1}
      // iPhones would take the whole sheet for one element, and Android would read the library's own words.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      snapPoints={stops as number[]}
      enableDynamicSizing={false}
      enableOverDrag={false}
      enablePanDownToClose
      handleComponent={grip ? drawGrip : undefined}
      backgroundComponent={SheetBackground}
      backgroundStyle={style}
      onChange={index => setOpen(index >= 0)}
      onClose={onDismiss}
    >
      <BottomSheetScrollView>{children}</BottomSheetScrollView>
    </BottomSheet>
  )
}
