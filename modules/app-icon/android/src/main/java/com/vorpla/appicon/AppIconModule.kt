package com.vorpla.appicon

import android.content.ComponentName
import android.content.Intent
import android.content.pm.PackageManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Each icon is an alias of the main activity (`app.config.ts`), of which the phone shows those that are enabled. */
class AppIconModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppIcon")

    AsyncFunction("change") { name: String ->
      val activity = appContext.throwingActivity
      val phone = activity.packageManager
      val ways = Intent(Intent.ACTION_MAIN).addCategory(Intent.CATEGORY_LAUNCHER).setPackage(activity.packageName)
      val icons = phone.queryIntentActivities(ways, PackageManager.MATCH_DISABLED_COMPONENTS)
        .map { it.activityInfo.name }
      val chosen = icons.first { it.endsWith(".MainActivity$name") }
      fun switch(icon: String, state: Int) =
        phone.setComponentEnabledSetting(ComponentName(activity, icon), state, PackageManager.DONT_KILL_APP)

      // First the new one: an app without any icon loses its place on the home screen.
      switch(chosen, PackageManager.COMPONENT_ENABLED_STATE_ENABLED)
      // A task goes by the icon that started it, and the phone ends it when that icon is switched off. The main activity
      // is there only once, so this start just gives its task the new icon's name.
      activity.startActivity(Intent.makeMainActivity(ComponentName(activity, chosen)))
      for (icon in icons - chosen) switch(icon, PackageManager.COMPONENT_ENABLED_STATE_DISABLED)
    }
  }
}
