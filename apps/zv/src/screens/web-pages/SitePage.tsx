import {LoadFailure} from '@/core/result-views/LoadFailure'
import {SitePage as Page, type SitePageProps} from '@/core/site-page/SitePage'

/** A page of our web site as a whole screen. */
export const SitePage = (props: Omit<SitePageProps, 'failed'>) => <Page failed={LoadFailure} {...props} />
