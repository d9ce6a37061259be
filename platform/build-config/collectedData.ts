/** What the app tells services of its user, for Apple's privacy manifest: all of it under their account, none of it to follow them elsewhere. */
const purposes = {
  Name: ['AppFunctionality'],
  EmailAddress: ['AppFunctionality'],
  PhoneNumber: ['AppFunctionality'],
  PreciseLocation: ['AppFunctionality'],
  // Income and loans, to say what somebody can afford.
  OtherFinancialInfo: ['AppFunctionality'],
  OtherUserContent: ['AppFunctionality'],
  SearchHistory: ['AppFunctionality', 'Analytics'],
  UserID: ['AppFunctionality', 'Analytics'],
  DeviceID: ['AppFunctionality', 'Analytics'],
  ProductInteraction: ['Analytics'],
  CrashData: ['AppFunctionality'],
  PerformanceData: ['Analytics'],
}

export const privacyManifest = {
  NSPrivacyTracking: false,
  NSPrivacyCollectedDataTypes: Object.entries(purposes).map(([type, reasons]) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: reasons.map(reason => `NSPrivacyCollectedDataTypePurpose${reason}`),
  })),
}
