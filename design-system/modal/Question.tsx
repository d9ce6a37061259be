/*
 * Lays out a heading, a message and the answers in a modal body, and leaves out each part that is
 * empty. Callers don't say which answer is the primary one: it is worked out from the position, so
 * of two answers the one at index 1 gets the mark.
 */
import type {ViewProps} from 'react-native'
import {Text, type TextProps} from '../text/Text'
import {Answers, type Answer} from './Answers'
import {Modal} from './Modal'

interface QuestionProps extends Omit<ViewProps, 'style' | 'children'> {
  title?: string
  /**
   * A message without a title takes the primary text colour, as it then carries the whole
   * question.
   */
  message?: string
  /** The last one goes ahead. */
  answers: readonly Omit<Answer, 'isPrimary'>[]
  titleProps?: TextProps
  messageProps?: TextProps
  /**
   * Spread after the defaults, so a `style` in here replaces the top padding of 16 instead of
   * joining it.
   */
  answersProps?: ViewProps
}

/** Fills a window that asks before something happens, or says what is in the way. */
export const Question = ({title, message, answers, titleProps, messageProps, answersProps, ...props}: QuestionProps) => (
  <Modal.Body {...props} style={{gap: 8, padding: 20}}>
    {title ? (
      <Text role="heading" typography="title/xs" {...titleProps}>
        {title}
      </Text>
    ) : null}
    {message ? (
      <Text typography="body/s" color={title ? 'text/active/secondary' : 'text/active/primary'} {...messageProps}>
        {message}
      </Text>
    ) : null}
    {answers.length ? (
      <Answers
        answers={answers.map((answer, index) => ({...answer, isPrimary: index === answers.length - 1}))}
        style={{paddingTop: 16}}
        {...answersProps}
      />
    ) : null}
  </Modal.Body>
)
