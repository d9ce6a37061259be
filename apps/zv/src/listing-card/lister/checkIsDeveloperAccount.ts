const DEVELOPER_TYPES = ['developer', 'dev', 'dev1', 'dev2']

/** Developers have the older profile page, whatever agents have. */
export const checkIsDeveloperAccount = (accountRuleCode?: string | null) => DEVELOPER_TYPES.includes(accountRuleCode?.toLowerCase() ?? '')
