import type {ReactNode} from 'react'
import {Text} from '../../basics/text/Text'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'

interface IconTitleProps {
  title?: string
  /** The colour of the title and the icons. */
  color: string
  numberOfLines?: number
  prefixIcon?: GlyphName
  prefixComponent?: ReactNode
  suffixIcon?: GlyphName
  /** The gap between the title and its icons. */
  gap: number
}

/** A bold title between its icons. */
export const IconTitle = ({title, color, numberOfLines = 1, prefixIcon, prefixComponent, suffixIcon, gap}: IconTitleProps) => (
  <>
    {prefixIcon ? <IconConsumer name={prefixIcon} color={color} style={{fontSize: 16, marginEnd: gap}} /> : prefixComponent}
    <Text type={Text.types.BodyTextBigBold} color={color} numberOfLines={numberOfLines} style={{flexShrink: 1}}>
      {title}
    </Text>
    {suffixIcon ? <IconConsumer name={suffixIcon} color={color} style={{fontSize: 16, marginStart: gap}} /> : null}
  </>
)
