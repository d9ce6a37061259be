/*
 * Draws the steps of giving feedback: the categories, then the reasons of the open one or a field
 * for free text. The open category belongs to the parent, which gets changes through onOpen and
 * hands them back as a prop, while the form itself keeps what is being sent, whether it failed and
 * where the focus returns to. Presses end in submit, which locks the rows, waits for onSubmit and
 * shows an alert if the answer hasn't arrived.
 */
import {useEffect, useRef, useState} from 'react'
import {type HostInstance, StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Divider} from '@/design-system/divider/Divider'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronLeftSmallOutline} from '@/design-system/icons/ChevronLeftSmallOutline'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {Spinner} from '@/design-system/spinner/Spinner'
import {Surface} from '@/design-system/surface/Surface'
import {TextField} from '@/design-system/text-field/TextField'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {focusOn} from '@/platform/focus/focusOn'
import {HiddenListingsTestId} from '../testIds'
import {type ActionTextKey, actionText} from '../texts/actionText'
import {type FeedbackType, getReasonTranslationKey, type Reason, type ReasonCategory} from './reasons'
import {testIdsOf} from './testIdsOf'

interface FeedbackFormProps {
  feedbackType: FeedbackType
  categories: readonly ReasonCategory[]
  /** The one that is open. */
  category?: ReasonCategory
  /** Of an answer that was given before the form opened. */
  hasFailedBefore?: boolean
  onOpen: (category?: ReasonCategory) => void
  /** Tells whether the answer has arrived. */
  onSubmit: (reason: Reason, text: string) => Promise<boolean>
}

/** One press answers, but for what people want to say in their own words. */
export function FeedbackForm({feedbackType, categories, category, hasFailedBefore = false, onOpen, onSubmit}: FeedbackFormProps) {
  const {spacing} = useVandra()
  // The reason on its way, undefined when there is none. It locks all rows, while the spinner
  // shows on the row whose reason it is.
  const [sending, setSending] = useState<Reason>()
  // The prop counts for the first render only; from then on submit and open decide.
  const [hasFailed, setFailed] = useState(hasFailedBefore)

  async function submit(reason: Reason, text = '') {
    setSending(reason)
    // An alert from an earlier try stays up until this answer is in. On failure the category stays
    // open, so free text is still in its field for another try.
    setFailed(!(await onSubmit(reason, text)))
    setSending(undefined)
  }
  /** Where the focus comes back to. */
  const [left, leave] = useState<ReasonCategory>()
  // Called without a category it goes back to the list. The category being left is noted before
  // the parent changes it: back from "misleading", the row of "misleading" takes the focus. Rows
  // are matched by identity, so the parent must pass the same category objects on each render.
  const open = (next?: ReasonCategory) => {
    setFailed(false)
    leave(category)
    onOpen(next)
  }
  // Looks at the first reason alone, so "others" has to stand first in a category that asks for
  // free text.
  const isFreeText = category?.reasons[0] === 'others'
  const ids = testIdsOf[feedbackType]
  return (
    <View>
      {hasFailed ? (
        <Text role="alert" typography="body/xs" color="text/error/primary" testID="errorText" style={{paddingBottom: spacing('x3')}}>
          {actionText('feedback_submission_failed')}
        </Text>
      ) : null}
      {category ? <Row testID={ids.back} text="back" icon="left" isLocked={Boolean(sending)} onPress={() => open()} /> : null}
      {isFreeText ? <FreeText ids={ids} isSending={Boolean(sending)} onSubmit={text => void submit('others', text)} /> : null}
      {category && !isFreeText
        ? category.reasons.map((reason, index) => (
            <View key={reason} testID={`reason-${index}`}>
              <Row
                testID={`${ids.reason}-${index}`}
                takesFocus={index === 0}
                text={getReasonTranslationKey(reason)}
                isSending={reason === sending}
                isLocked={Boolean(sending)}
                onPress={() => void submit(reason)}
              />
            </View>
          ))
        : null}
      {category
        ? null
        : categories.map((each, index) => {
            const [reason, ...others] = each.reasons
            // A category with two reasons opens, and so does a single "others", which needs words
            // first. A single "not_relevant" has nothing more to ask and is sent at once.
            const isOpened = others.length > 0 || reason === 'others'
            return (
              <Row
                key={each.title}
                testID={`${HiddenListingsTestId.section}-${index}`}
                takesFocus={each === left}
                text={each.title}
                icon={isOpened ? 'right' : undefined}
                isSending={reason === sending}
                isLocked={Boolean(sending)}
                onPress={() => (isOpened ? open(each) : void submit(reason))}
              />
            )
          })}
    </View>
  )
}

interface RowProps {
  testID: string
  text: ActionTextKey
  icon?: 'left' | 'right'
  isSending?: boolean
  /**
   * Set on all rows while an answer is on its way, so a second one can't be pressed; isSending
   * marks just the row that was pressed.
   */
  isLocked: boolean
  /** When it comes. */
  takesFocus?: boolean
  onPress: () => void
}

function Row({testID, text, icon, isSending = false, isLocked, takesFocus = false, onPress}: RowProps) {
  const {spacing} = useVandra()
  const row = useRef<HostInstance>(null)
  // An effect, because the ref is filled only once the row is on the page. It runs again only when
  // takesFocus changes, so other renders don't pull the focus back.
  useEffect(() => {
    if (takesFocus) focusOn(row.current)
  }, [takesFocus])
  return (
    <>
      <Surface.Pressable
        ref={row}
        testID={testID}
        role="button"
        disabled={isLocked}
        backgroundColor="fill/neutral/secondary"
        style={[styles.row, {gap: spacing('x2')}]}
        onPress={onPress}
      >
        {icon === 'left' ? <Icon icon={ChevronLeftSmallOutline} testID="sectionLeftButton" /> : null}
        <Text typography="body/s" style={styles.text}>
          {actionText(text)}
        </Text>
        {isSending ? <Spinner size="small" /> : null}
        {icon === 'right' && !isSending ? <Icon icon={ChevronRightSmallOutline} /> : null}
      </Surface.Pressable>
      <Divider />
    </>
  )
}

interface FreeTextProps {
  /**
   * The ids of hiding have no around, and then the view about the button gets no id.
   */
  ids: {text: string; submit: string; around?: {submit: string}}
  isSending: boolean
  onSubmit: (text: string) => void
}

/**
 * Holds the text itself, so it is gone once the user goes back to the categories. Blank text keeps
 * the button disabled, but what is sent isn't trimmed: " a " goes out with its spaces.
 */
function FreeText({ids, isSending, onSubmit}: FreeTextProps) {
  const {spacing} = useVandra()
  const [text, setText] = useState('')
  return (
    <View testID="additionalText" style={{gap: spacing('x3'), paddingTop: spacing('x3')}}>
      <TextField>
        <TextField.TitleLayout>
          <TextField.TitleLayout.Title>{actionText('describe_the_issue')}</TextField.TitleLayout.Title>
        </TextField.TitleLayout>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            testID={ids.text}
            multiline
            numberOfLines={4}
            value={text}
            placeholder={actionText('feedback_placeholder')}
            aria-label={actionText('describe_the_issue')}
            onChangeText={setText}
          />
        </TextField.InputLayout>
      </TextField>
      <View testID={ids.around?.submit}>
        <Button testID={ids.submit} disabled={!text.trim()} loading={isSending} onPress={() => onSubmit(text)}>
          <Button.Text>{actionText(isSending ? 'submitting' : 'submit')}</Button.Text>
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', minHeight: 48}, text: {flex: 1}})
