import {SitePage as Page, type SitePageProps} from '@/core/site-page/SitePage'
import {LoadFailure} from '@zv/kit/layouts/error/LoadFailure'

/** A page of our web site as a whole screen. */
export const SitePage = (props: Omit<SitePageProps, 'failed'>) => <Page failed={LoadFailure} {...props} />
