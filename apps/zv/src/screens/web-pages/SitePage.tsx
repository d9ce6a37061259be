/*
 * Gives the core SitePage the failure view of this app, so that screens need not pass one and, by
 * the type, can't.
 */
import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, viewIdOf} from '@/core/automation/injectViewId'
import type {FailedProps} from '@/core/loading/Loaded'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {SitePage as Page, type SitePageProps} from '@/core/site-page/SitePage'

/** A page of our web site as a whole screen. */
export const SitePage = (props: Omit<SitePageProps, 'failed'>) => <Page failed={Failed} {...props} />

/**
 * Passes on what the page says of the failure and adds ids for automated tests. They come after
 * the spread, so they replace any testIDs in the props.
 */
function Failed(props: FailedProps) {
  const {errorCard, errorTitle, errorText} = useAutomationTest().webViewScreen
  return (
    <View style={styles.page} {...injectGroupId(errorCard)}>
      <LoadFailure {...props} testIDs={{title: viewIdOf(errorTitle), reason: viewIdOf(errorText)}} />
    </View>
  )
}

/**
 * Lets the failure fill the screen; without it the view would be only as high as its content.
 */
const styles = StyleSheet.create({page: {flex: 1}})
