import {
  BottomSheetBackdrop,
  BottomSheetModal,
  BottomSheetTextInput,
  BottomSheetView,
  useBottomSheetInternal,
  type BottomSheetBackdropProps,
} from '@gorhom/bottom-sheet'
import {useCallback, useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type ComponentType} from 'react'
import {BackHandler, Keyboard, Pressable, StyleSheet, View} from 'react-native'
import {useBackdropPress} from '@/design-system/internal/useBackdropPress'
import {PlainInputContext, type PlainInputProps} from '@/design-system/text-field/PlainInput'
import {useLeavable} from '@/platform/modal/leaveWindows'
import {SheetBackground} from './SheetBackground'
import type {SheetProps} from './types'
import {OpenSheets, useModalSheet} from './useModalSheet'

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
  stackBehavior,
}: SheetProps<Data>) {
  const sheet = useRef<BottomSheetModal<Data>>(null)
  const isWithinSheet = useBottomSheetInternal(true) !== null
  const [isOpen, setOpen] = useState(false)
  /** Those that are open over it, from within it. */
  const [over, setOver] = useState(0)
  const isWanted = useRef(false)
  /** The stop it moves to or rests at: none before the library has measured it, -1 on its way out. */
  const stop = useRef<number>(undefined)
  const next = useRef<{data?: Data}>(undefined)
  const dismiss = () => {
    isWanted.current = false
    next.current = undefined
    // The library forgets what it is asked before it has measured the sheet.
    if (stop.current === undefined) return
    // Else it would stay until the sheet is gone, and the page takes its first press for a wish to close it.
    if (stop.current >= 0) Keyboard.dismiss()
    stop.current = -1
    sheet.current?.dismiss()
  }
  const present = (data?: Data) => {
    isWanted.current = true
    // It would lie over the sheet. A field on that calls it up anew.
    Keyboard.dismiss()
    // A sheet on its way out can't be called back: it comes again once it is gone.
    if (stop.current === -1) next.current = {data}
    // From now on the back button is the sheet's, not only once it stands.
    setOpen(true)
    sheet.current?.present(data)
  }
  const goBack = () => {
    onBack?.()
    dismiss()
  }
  useImperativeHandle(ref, () => ({present, dismiss}))
  useModalSheet(isOpen, label)
  useLeavable(isOpen, goBack)

  const pressBack = useEffectEvent(() => {
    // While it slides away, the button is the page's again.
    if (!isWanted.current) return false
    goBack()
    return true
  })
  useEffect(() => {
    if (!isOpen) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => pressBack())
    return () => listener.remove()
  }, [isOpen])

  const pressBeside = useBackdropPress(isOpen, () => {
    onBackdropPress?.()
    if (backdrop === 'closes') dismiss()
    if (backdrop === 'clear') sheet.current?.snapToIndex(0)
  })
  const beside = useRef(pressBeside)
  useEffect(() => {
    beside.current = pressBeside
  })
  const drawBackdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        // As in browsers, the way out is the cross.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        accessibilityHint={null}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        opacity={backdrop === 'clear' ? 0 : 0.6}
        // The library's own press would close the sheet with the second press of the double tap that opened it.
        pressBehavior="none"
      >
        <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={() => beside.current()} />
      </BottomSheetBackdrop>
    ),
    [backdrop],
  )
  const drawGrip = useCallback(() => grip, [grip])

  return (
    <BottomSheetModal
      ref={sheet}
      // iPhones would take the whole sheet for one element, and Android would read the library's own words.
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      snapPoints={snapPoints as (string | number)[]}
      enableDynamicSizing={!snapPoints}
      enableOverDrag={false}
      enablePanDownToClose={!isFixed}
      enableContentPanningGesture={!isFixed}
      handleComponent={grip ? drawGrip : null}
      backdropComponent={drawBackdrop}
      backgroundComponent={SheetBackground}
      backgroundStyle={style}
      detached={bottomInset !== undefined}
      bottomInset={bottomInset}
      keyboardBlurBehavior={keyboardBlurBehavior}
      // No window gets smaller for the keyboard: the sheet itself moves.
      android_keyboardInputMode="adjustPan"
      // In the place of the sheet that holds it, it would go with that one.
      stackBehavior={isWithinSheet ? 'push' : stackBehavior}
      onAnimate={(_from, to) => {
        stop.current = to
        // Once the app has closed it, the keyboard may be the next page's.
        if (to < 0) return isWanted.current ? Keyboard.dismiss() : undefined
        next.current = undefined
        if (!isWanted.current) dismiss()
      }}
      onChange={index => {
        if (index >= 0 && !isWanted.current) dismiss()
        onChange?.(index)
      }}
      onDismiss={() => {
        const again = next.current
        next.current = stop.current = undefined
        if (again) return present(again.data)
        setOpen(false)
        onDismiss?.()
      }}
    >
      {({data}: {data?: Data}) => {
        const content = typeof children === 'function' ? children({data}) : children
        const Content = snapPoints ? View : BottomSheetView
        return (
          <Content aria-hidden={over > 0} style={snapPoints && styles.content} onAccessibilityEscape={goBack}>
            <OpenSheets value={setOver}>
              <PlainInputContext value={BottomSheetTextInput as ComponentType<PlainInputProps>}>{content}</PlainInputContext>
            </OpenSheets>
          </Content>
        )
      }}
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({content: {flex: 1}})
