import {useState} from 'react'
import {HtmlRenderer} from '@kvt/kit/HtmlRenderer'
import {textsFrom} from '@kvt/base/texts'
import {Section} from './Section'

const t = textsFrom({read_more: 'Read more'})

interface CollapsibleTextProps {
  title: string
  htmlString: string
  /** How many lines it begins with. */
  lines?: number
}

/** A section that opens where it stands once somebody wants to read on. */
export function CollapsibleText({title, htmlString, lines = 5}: CollapsibleTextProps) {
  const [isOpen, setOpen] = useState(false)
  const [isLong, setLong] = useState(false)
  return (
    <Section title={title} more={isLong && !isOpen ? {text: t('read_more'), onPress: () => setOpen(true)} : undefined}>
      <HtmlRenderer
        htmlString={htmlString}
        numberOfLines={isOpen ? undefined : lines}
        onLines={isOpen ? undefined : count => setLong(count >= lines)}
      />
    </Section>
  )
}
