import {buildConfig} from '@/platform/build-config'
import {groupProps, idProps} from './idProps'

export interface TestIdProps {
  testID?: string
  accessible?: boolean
  accessibilityLabel?: string
  'aria-label'?: string
}

type ViewId = string | number | false | null | undefined

const none: TestIdProps = {}

export const isTestEnabled = () => buildConfig?.IS_AUTOMATION_UTILS_ENABLED === 'true'

/** Spread after a view's own props, so that the id wins where ids are on. */
export function injectViewId(id: ViewId): TestIdProps {
  if (!id || !isTestEnabled()) return none
  return idProps(String(id))
}

/** For a view that holds others with ids, or something to press: within an accessible one an iPhone finds neither. */
export function injectGroupId(id: ViewId): TestIdProps {
  if (!id || !isTestEnabled()) return none
  return groupProps(String(id))
}

/** The id alone, for a part of a view that takes it under another name. */
export const viewIdOf = (id: ViewId) => injectViewId(id).testID
