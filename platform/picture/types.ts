import type {ImageProps} from 'expo-image'
import type {ViewProps} from 'react-native'

export interface PictureAddress {
  uri?: string
  /** Sent by phones only: a browser could send them just to hosts that allow it. */
  headers?: Record<string, string>
  width?: number | null
  height?: number | null
}

/** An address, or a picture that the app carries. */
export type PictureSource = string | number | PictureAddress | null | undefined

export interface PictureProps
  extends
    Omit<ViewProps, 'style' | 'children'>,
    Pick<ImageProps, 'style' | 'contentFit' | 'blurRadius' | 'cachePolicy' | 'allowDownscaling' | 'autoplay' | 'responsivePolicy'> {
  source?: PictureSource
  /** The side that a picture keeps to which doesn't fill its frame; without it the middle. */
  contentPosition?: 'left' | 'right'
  /** "high" for one that people wait for, "low" for one that they may see next. In browsers all others wait until they are in sight. */
  priority?: ImageProps['priority']
  /** Milliseconds in which a picture that had to be loaded fades in. */
  transition?: number
  /** Needed in rows that are used again: the old picture goes at once when this changes. */
  recyclingKey?: string
  /** Called with the picture's own size. */
  onLoad?: (size: {width: number; height: number}) => void
  onError?: () => void
  /** Called after a picture has loaded, and after it has failed. */
  onLoadEnd?: () => void
}

export interface PictureCache {
  /** Whether a picture has been shown before, and can be drawn at once. */
  isAtHand(address?: string | null): boolean
  /** Loads pictures ahead of their use. */
  prefetch(
    addresses: string | string[],
    options?: 'disk' | 'memory' | 'memory-disk' | {cachePolicy?: 'disk' | 'memory' | 'memory-disk'; headers?: Record<string, string>},
  ): Promise<boolean>
  clearDiskCache(): Promise<boolean>
}
