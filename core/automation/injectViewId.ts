import {buildConfig} from '@/platform/build-config'
import {idProps} from './idProps'

export interface TestIdProps {
  testID?: string
  accessible?: boolean
  accessibilityLabel?: string
}

const none: TestIdProps = {}

export const isTestEnabled = () => buildConfig?.IS_AUTOMATION_UTILS_ENABLED === 'true'

/** Spread after a view's own props, so that the id wins where ids are on. */
export function injectViewId(id: string | number | false | null | undefined): TestIdProps {
  if (!id || !isTestEnabled()) return none
  return idProps(String(id))
}
