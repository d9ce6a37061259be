import type {ReactNode, Ref} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export interface SheetHandle<Data = unknown> {
  /** Opens the sheet; `data` reaches its content. */
  present(data?: Data): void
  dismiss(): void
}

export interface SheetProps<Data = unknown> {
  ref?: Ref<SheetHandle<Data>>
  /** What a screen reader says when it opens. */
  'aria-label': string | undefined
  children?: ReactNode | ((content: {data?: Data}) => ReactNode)
  /** Heights at which it stops, as numbers or "60%" of the window; without them it is as high as its content. */
  snapPoints?: readonly (number | `${number}%`)[]
  /** What to drag the sheet by, above its content. */
  grip?: ReactNode
  /** Closes by buttons and presses only, not by dragging. */
  isFixed?: boolean
  /** A press beside the sheet closes it, does nothing, or, where nothing is dimmed, lowers it to its first stop. */
  backdrop?: 'closes' | 'stays' | 'clear'
  /** Escape or the phone's back button; closes the sheet unless told otherwise. */
  onBack?: () => void
  onBackdropPress?: () => void
  /** The stop at which it now rests; -1 when closed. */
  onChange?: (stop: number) => void
  onDismiss?: () => void
  /** The look of the sheet itself: its background, corners and shadow. */
  style?: StyleProp<ViewStyle>
  /** Distance from the bottom edge, for a sheet that floats. */
  bottomInset?: number
  /** When the keyboard hides, the sheet goes back to where it was. */
  keyboardBlurBehavior?: 'none' | 'restore'
  /** Whether it comes over an open sheet or in its place; one that opens from within another comes over it. */
  stackBehavior?: 'push' | 'switch' | 'replace'
}

/** A sheet that is part of its screen: what lies above it can still be used, and it stays when another screen covers this one. */
export interface DockedSheetProps extends Pick<SheetProps, 'ref' | 'aria-label' | 'grip' | 'onDismiss' | 'style'> {
  /** Scrolls. */
  children?: ReactNode
  /** Heights at which it stops, from the lowest. */
  stops: readonly number[]
  startsOpen?: boolean
  /** Escape or the phone's back button closes it, unless it belongs to its page like all else there. */
  closesOnBack?: boolean
  /** The end of what it holds is near, once it has been raised. */
  onEndNear?: () => void
}
