import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'

export interface SkyProps {
  /** Of the page below it. */
  scrollPosition?: ScrollPosition
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** How much of the way of a page that moves on what is far away stays behind. */
export const DRIFT = 0.4
