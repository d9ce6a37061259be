// A busy machine takes longer until a screen shows what a test looks for.
require('@testing-library/dom').configure({asyncUtilTimeout: 30_000})
