import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {Question} from '@/design-system/modal/Question'
import {answerOf} from './answerOf'
import type {ContentProps} from './types'

export const Content = ({title, message, buttonList = [], id}: ContentProps) => (
  <Question
    title={title}
    message={message}
    answers={buttonList.map(answerOf)}
    titleProps={injectViewId(id?.titleId)}
    messageProps={injectViewId(id?.messageId)}
    answersProps={injectGroupId(id?.buttonContainerId)}
    {...injectGroupId(id?.containerId)}
  />
)
