import {memo} from 'react'
import {injectViewId} from '@/core/automation/injectViewId'
import {Icon, ICONS_LIST, ICONS_MAP} from './Icon'
import {IconConsumerIconSet, type IconConsumerIconSetProps} from './IconConsumerIconSet'

export interface IconConsumerProps extends Omit<IconConsumerIconSetProps, 'name'> {
  /** Normally one of `Icon`; names also come out of stored texts, and one without a glyph draws nothing. */
  name?: string
  id?: string
}

const Glyph = ({id, name, ...props}: IconConsumerProps) => {
  if (!name || !ICONS_LIST.includes(name)) return null
  return <IconConsumerIconSet {...props} name={ICONS_MAP[name] ?? name} {...injectViewId(id)} />
}

/** A glyph of the icon font; size and colour usually come with the style. */
export const IconConsumer = Object.assign(memo(Glyph), {icons: Icon, displayName: 'IconConsumer'})
