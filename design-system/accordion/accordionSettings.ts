import {createStrictContext} from '../internal/createStrictContext'

export type AccordionSettings = {
  expanded: boolean
  disabled?: boolean
  /** The title in the stronger type. */
  bold?: boolean
  /** A plain row, or a framed box. */
  variant: 'accordion' | 'box-accordion'
}

export const [AccordionProvider, useAccordion] = createStrictContext<AccordionSettings>(
  "Component must be wrapped within Vandra's Accordion",
)
