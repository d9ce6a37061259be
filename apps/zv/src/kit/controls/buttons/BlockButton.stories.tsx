/*
 * Shows the block button in its themes, with icons, while loading and disabled. Each story is a
 * list of props that `rows` turns into a column.
 */
import {Spacer} from '../../basics/spacer/Spacer'
import {Icon} from '../../icons/font/Icon'
import {BlockButton, type BlockButtonProps} from './BlockButton'

/**
 * Returns a component that stacks one button per entry, each under a gap of 8. The entry is spread
 * last, so it can replace the empty `onPress`.
 */
const rows = (...buttons: BlockButtonProps[]) =>
  function Rows() {
    return buttons.map((button, row) => [
      <Spacer key={`gap-${row}`} height={8} />,
      <BlockButton key={row} onPress={() => {}} {...button} />,
    ])
  }

export const stories = [
  {
    title: 'Themes',
    render: rows(
      {title: 'Send enquiry'},
      {title: 'Teal', theme: 'TEAL'},
      {title: 'Light teal', theme: 'LIGHT_TEAL'},
      {title: 'White', theme: 'WHITE'},
    ),
  },
  {
    title: 'Icons, loading, disabled',
    render: rows(
      {title: 'Call', prefixIcon: Icon.Call, suffixIcon: Icon.ArrowRight},
      {title: 'White', theme: 'WHITE', prefixIcon: Icon.Search},
      {title: 'Sending', isLoading: true, prefixIcon: Icon.Call, suffixIcon: Icon.ArrowRight},
      {title: 'Sending', isLoading: true, theme: 'WHITE'},
      {title: 'Sending your enquiry to three agents', isLoading: true},
      {title: 'Disabled', disabled: true},
    ),
  },
]
