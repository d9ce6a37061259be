import BottomSheet, {BottomSheetScrollView} from '@gorhom/bottom-sheet'
import {useCallback, useEffect, useImperativeHandle, useRef, useState} from 'react'
import {useBackPress} from '@/core/navigation/useBackPress'
import {announce} from '@/platform/announce'
import {isNearEnd} from './isNearEnd'
import {SheetBackground} from './SheetBackground'
import type {DockedSheetProps} from './types'

export function DockedSheet({
  ref,
  'aria-label': label,
  children,
  stops,
  startsOpen = false,
  closesOnBack = true,
  grip,
  onDismiss,
  onEndNear,
  style,
}: DockedSheetProps) {
  const sheet = useRef<BottomSheet>(null)
  const [stop, setStop] = useState(-1)
  const isOpen = stop >= 0
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.snapToIndex(0),
    dismiss: () => sheet.current?.close(),
  }))

  useEffect(() => {
    if (isOpen && label) announce(label)
  }, [isOpen, label])

  useBackPress(() => {
    if (!isOpen || !closesOnBack) return false
    sheet.current?.close()
    return true
  })
  const drawGrip = useCallback(() => grip, [grip])

  return (
    <BottomSheet
      ref={sheet}
      index={startsOpen ? 0 : -1}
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
      onChange={setStop}
      onClose={onDismiss}
    >
      <BottomSheetScrollView onScroll={({nativeEvent}) => stop > 0 && isNearEnd(nativeEvent) && onEndNear?.()}>
        {children}
      </BottomSheetScrollView>
    </BottomSheet>
  )
}
