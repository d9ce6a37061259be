import ExpoModulesCore
import UserNotifications

/** Whether the app may show notifications, and the phone's question about it. */
public class NotificationPermission: Module {
  public func definition() -> ModuleDefinition {
    Name("NotificationPermission")

    AsyncFunction("check") { () async -> String in
      switch await UNUserNotificationCenter.current().notificationSettings().authorizationStatus {
      case .notDetermined: return "undetermined"
      case .denied: return "denied"
      default: return "granted"
      }
    }

    AsyncFunction("request") { () async throws -> String in
      let isGranted = try await UNUserNotificationCenter.current().requestAuthorization(options: [.alert, .badge, .sound])
      return isGranted ? "granted" : "denied"
    }
  }
}
