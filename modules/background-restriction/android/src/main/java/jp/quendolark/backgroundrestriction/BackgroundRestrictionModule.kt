package jp.quendolark.backgroundrestriction

import android.app.ActivityManager
import android.content.Context
import android.os.Build
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Tells whether the user or the system keeps the app from working in the background. */
class BackgroundRestrictionModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("BackgroundRestriction")

    AsyncFunction<Boolean>("isRestricted") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val manager = context.getSystemService(Context.ACTIVITY_SERVICE) as ActivityManager
      // Older systems know no such restriction.
      Build.VERSION.SDK_INT >= Build.VERSION_CODES.P && manager.isBackgroundRestricted
    }
  }
}
