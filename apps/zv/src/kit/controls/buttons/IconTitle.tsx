import type {ReactNode} from 'react'
import {Text} from '../../base/text/Text'
import type {GlyphName} from '../../icons/font/Icon'
import {IconConsumer} from '../../icons/font/IconConsumer'

interface IconTitleProps {
  title?: string
  color: string
  numberOfLines?: number
  prefixIcon?: GlyphName
  prefixComponent?: ReactNode
  suffixIcon?: GlyphName
  iconColor?: string
  /** Between the title and its icons. */
  gap: number
}

/** A bold title between its icons. */
export const IconTitle = ({title, color, numberOfLines, prefixIcon, prefixComponent, suffixIcon, iconColor, gap}: IconTitleProps) => (
  <>
    {prefixIcon ? <IconConsumer name={prefixIcon} color={iconColor} style={{fontSize: 16, marginEnd: gap}} /> : prefixComponent}
    <Text type={Text.types.BodyTextBigBold} color={color} numberOfLines={numberOfLines}>
      {title}
    </Text>
    {suffixIcon ? <IconConsumer name={suffixIcon} color={iconColor} style={{fontSize: 16, marginStart: gap}} /> : null}
  </>
)
