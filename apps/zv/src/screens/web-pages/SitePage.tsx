import {SitePage as Page, type SitePageProps} from '@/core/site-page/SitePage'
import {LoadFailure} from '@/core/result-views/LoadFailure'

/** A page of our web site as a whole screen. */
export const SitePage = (props: Omit<SitePageProps, 'failed'>) => <Page failed={LoadFailure} {...props} />
