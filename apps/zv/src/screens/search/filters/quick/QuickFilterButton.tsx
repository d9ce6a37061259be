/*
 * Draws a pill as a chip with one line of text between two optional icons. The press handler and
 * disabled state pass straight through to the chip, and the automation ids of chip and text both
 * come from the filter's id.
 */
import {getQuickFilterId} from '@/core/automation/filterIds'
import {injectViewId} from '@/core/automation/injectViewId'
import {Chip, type ChipProps} from '@/design-system/chip/Chip'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'

interface QuickFilterButtonProps extends Pick<ChipProps, 'onPress' | 'disabled'> {
  /** The filter. */
  id: string
  title: string
  selected?: boolean
  prefixIcon?: SvgIcon
  suffixIcon?: SvgIcon
  /**
   * Announces to assistive technology that a press brings up a dialog.
   */
  opensDialog?: boolean
}

/** A pill of the bar above a list. */
export function QuickFilterButton({id, title, selected, prefixIcon, suffixIcon, opensDialog, ...props}: QuickFilterButtonProps) {
  // If this is falsy, the text gets no id either, rather than a bare "-text".
  const viewId = getQuickFilterId(id)
  const icon = (glyph?: SvgIcon) =>
    glyph ? <Icon icon={glyph} width={16} height={16} color={selected ? 'icon/static/primary' : 'icon/active/primary'} /> : null
  return (
    <Chip active={selected} style={{maxWidth: 264}} aria-haspopup={opensDialog ? 'dialog' : undefined} {...props} {...injectViewId(viewId)}>
      {icon(prefixIcon)}
      <Chip.Text numberOfLines={1} {...injectViewId(viewId && `${viewId}-text`)}>
        {title}
      </Chip.Text>
      {icon(suffixIcon)}
    </Chip>
  )
}
