package jp.quendolark.foregroundservice

import android.app.Notification
import android.app.NotificationManager
import android.app.PendingIntent
import android.content.Context
import android.content.Intent
import android.net.Uri
import android.os.PowerManager
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What expo-location's foreground service leaves out. */
class ForegroundServiceModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("ForegroundServiceModule")

    // The service's own notification opens the app wherever it was left.
    AsyncFunction("setLink") { url: String ->
      val manager = context.getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager
      val shown = manager.activeNotifications.firstOrNull {
        it.notification.flags and Notification.FLAG_FOREGROUND_SERVICE != 0
      }
      if (shown != null) {
        val intent = Intent(Intent.ACTION_VIEW, Uri.parse(url)).setPackage(context.packageName)
        val flags = PendingIntent.FLAG_UPDATE_CURRENT or PendingIntent.FLAG_IMMUTABLE
        val notification = Notification.Builder.recoverBuilder(context, shown.notification)
          .setContentIntent(PendingIntent.getActivity(context, 0, intent, flags))
          .build()
        manager.notify(shown.tag, shown.id, notification)
      }
    }

    AsyncFunction<Boolean>("isIgnoringBatteryOptimizations") {
      val manager = context.getSystemService(Context.POWER_SERVICE) as PowerManager
      manager.isIgnoringBatteryOptimizations(context.packageName)
    }
  }
}
