import {useMemo, useState} from 'react'
import {CountedText} from '@/design-system/text/CountedText'
import {maskContactDetails} from '@kvt/base/maskContactDetails'
import {textsFrom} from '@kvt/base/texts'
import {textOfHtml} from '@kvt/kit/html'
import {usePush} from '@kvt/navigation/usePush'
import {Section} from './Section'

const t = textsFrom({read_more: 'Read more'})

interface CollapsibleTextProps {
  title: string
  content: string
  /** What people typed by themselves is plain, and its phone numbers and addresses are masked. */
  isHtml?: boolean
  /** How many lines it shows. */
  lines?: number
  /** Somebody wants to read on. */
  onReadMore?: () => void
}

/** The beginning of a text. A long one has a page of its own. */
export function CollapsibleText({title, content, isHtml = false, lines = 4, onReadMore}: CollapsibleTextProps) {
  const openAll = usePush('ContentDetails')
  // Told by one line more than it keeps: phones count no more lines than they show.
  const [isLong, setLong] = useState<boolean>()
  const text = useMemo(
    // A line without words is lost on a beginning.
    () => (isHtml ? textOfHtml(content) : maskContactDetails(content)).trim().replaceAll(/\n\s*\n/g, '\n'),
    [content, isHtml],
  )
  function readMore() {
    onReadMore?.()
    openAll({title, content, isHtml})
  }
  return (
    <Section title={title} more={isLong ? {text: t('read_more'), onPress: readMore} : undefined}>
      <CountedText
        typography="body/s"
        numberOfLines={isLong === undefined ? lines + 1 : lines}
        onLines={isLong === undefined ? count => setLong(count > lines) : undefined}
      >
        {text}
      </CountedText>
    </Section>
  )
}
