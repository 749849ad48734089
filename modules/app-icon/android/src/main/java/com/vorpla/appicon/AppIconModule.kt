package com.vorpla.appicon

import android.content.ComponentName
import android.content.Intent
import android.content.pm.PackageManager
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Each icon is an alias of the main activity (`app.config.ts`), of which the phone shows those that are enabled. */
class AppIconModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppIcon")

    AsyncFunction("change") { name: String ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val phone = context.packageManager
      val ways = Intent(Intent.ACTION_MAIN).addCategory(Intent.CATEGORY_LAUNCHER).setPackage(context.packageName)
      val icons = phone.queryIntentActivities(ways, PackageManager.MATCH_DISABLED_COMPONENTS)
        .map { it.activityInfo.name }
      val chosen = icons.first { it.endsWith(".MainActivity$name") }
      // First the new one: an app without any icon loses its place on the home screen.
      for (icon in listOf(chosen) + (icons - chosen)) {
        val state =
          if (icon == chosen) PackageManager.COMPONENT_ENABLED_STATE_ENABLED
          else PackageManager.COMPONENT_ENABLED_STATE_DISABLED
        phone.setComponentEnabledSetting(ComponentName(context, icon), state, PackageManager.DONT_KILL_APP)
      }
    }
  }
}
