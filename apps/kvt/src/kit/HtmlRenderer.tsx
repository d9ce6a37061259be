import {unescapeHtml} from '@/core/text/masking'
import {CountedText} from '@/design-system/text/CountedText'
import type {CountedTextProps} from '@/design-system/text/CountedText.types'
import {withBold} from '@/design-system/text/withBold'

/** Paragraphs, points and what is set in bold; nothing else of a text's marks is kept. */
export const textOfHtml = (html: string) =>
  unescapeHtml(
    html
      .replaceAll(/(?:\s|&nbsp;)+/g, ' ')
      .replaceAll(/<(\/?)(?:strong|b)\b[^>]*>/gi, '<$1b>')
      .replaceAll(/<li\b[^>]*>/gi, '\n•\u00a0')
      .replaceAll(/<br\b[^>]*>/gi, '\n')
      .replaceAll(/<\/(?:p|div|ul|ol|h\d)>/gi, '\n\n')
      .replaceAll(/<(?!\/?b>)[^>]*>/g, ''),
  )
    .replaceAll(/ *\n */g, '\n')
    .replaceAll(/\n{3,}/g, '\n\n')
    .trim()

interface HtmlRendererProps extends Omit<CountedTextProps, 'children'> {
  htmlString: string
}

/** A long text that the service sends as HTML. */
export const HtmlRenderer = ({htmlString, ...text}: HtmlRendererProps) => (
  <CountedText typography="body/s" color="text/active/secondary" {...text}>
    {withBold(textOfHtml(htmlString))}
  </CountedText>
)
