import {useState} from 'react'
import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {Accordion} from '@/design-system/accordion/Accordion'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'

interface QuestionsProps {
  title: TextKey
  questions: [question: TextKey, answer: TextKey][]
  id: string
  /** Starts the automation ids of the questions. */
  questionId?: string
  onPress?: () => void
}

/** Common questions, of which one answer is open at a time. Stands in a page with margins, and goes to its edges. */
export function Questions({title, questions, id, questionId, onPress}: QuestionsProps) {
  const {t} = useLocale()
  const [open, setOpen] = useState<number>()
  return (
    <View style={{marginHorizontal: -16}} {...injectGroupId(id)}>
      <Text role="heading" aria-level={2} typography="label/l" style={{paddingHorizontal: 16, paddingBottom: 8}}>
        {t(title)}
      </Text>
      {questions.map(([question, answer], index) => (
        <Accordion key={question} expanded={open === index} hasDivider {...injectGroupId(questionId && `${questionId}-${index}`)}>
          <Accordion.Header
            onPress={() => {
              setOpen(open === index ? undefined : index)
              onPress?.()
            }}
          >
            <Accordion.Header.Title>{t(question)}</Accordion.Header.Title>
          </Accordion.Header>
          <Accordion.Panel>
            <Accordion.Panel.Body>{t(answer)}</Accordion.Panel.Body>
          </Accordion.Panel>
        </Accordion>
      ))}
    </View>
  )
}
