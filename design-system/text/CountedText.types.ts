import type {TextProps} from '@/design-system/text/Text'

export interface CountedTextProps extends Omit<TextProps, 'onTextLayout' | 'onLayout' | 'ref'> {
  /** Told how many lines the text takes, each time it is laid out. */
  onLines?: (count: number) => void
}
