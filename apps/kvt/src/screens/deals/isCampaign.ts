const [begin, end] = ['2021-12-01T00:00+08:00', '2022-01-01T00:00+08:00'].map(Date.parse)

/** The deals of that December had a look of their own. */
export const isCampaign = (now = Date.now()) => now >= begin && now < end
