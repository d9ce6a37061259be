/** Where events say that the screen's tabs stand. */
export const insightPage = {currentPage: 'ProjectInsights', loc: 'FullScreen'} as const
