import {useState} from 'react'
import {replaceLeadText, unescapeHtml} from '@/core/text/masking'
import {CountedText} from '@/design-system/text/CountedText'

interface AboutTextProps {
  description: string
  /** Told that there is more than the first lines, which then are all that shows. */
  onCut?: () => void
}

/** What agents write of themselves. The first line stands out, and numbers to call are left to the buttons. */
export function AboutText({description, onCut}: AboutTextProps) {
  const [first, ...others] = replaceLeadText({content: unescapeHtml(description)})
    .trim()
    .split('\n')
  const rest = others.join('\n').trim()
  return (
    <>
      <Paragraph text={first} typography="body/m" most={4} onCut={onCut} />
      {rest ? <Paragraph text={rest} typography="body/s" most={5} onCut={onCut} /> : null}
    </>
  )
}

interface ParagraphProps extends Pick<AboutTextProps, 'onCut'> {
  text: string
  typography: 'body/m' | 'body/s'
  most: number
}

function Paragraph({text, typography, most, onCut}: ParagraphProps) {
  const [isCut, setCut] = useState(false)
  function count(lines: number) {
    if (lines <= most || isCut) return
    setCut(true)
    onCut!()
  }
  return (
    <CountedText typography={typography} numberOfLines={isCut ? most : undefined} onLines={onCut && count}>
      {text}
    </CountedText>
  )
}
