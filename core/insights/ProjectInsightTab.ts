/**
 * Gives three tab ids as literal strings under readable names.
 */
export const ProjectInsightTab = {Overview: 'overview', Location: 'location', Price: 'price'} as const
