package com.vorpla.appicon

import android.app.ActivityManager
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
        .map { ComponentName(activity, it.activityInfo.name) }
      val chosen = icons.first { it.className.endsWith(".MainActivity$name") }
      val others = icons - chosen
      fun switch(icon: ComponentName, state: Int) =
        phone.setComponentEnabledSetting(icon, state, PackageManager.DONT_KILL_APP)

      // First the new one: an app without any icon loses its place on the home screen.
      switch(chosen, PackageManager.COMPONENT_ENABLED_STATE_ENABLED)
      // Since Android 10 a task goes by the icon that started it, and ends soon after that icon is switched off.
      // This start opens nothing: the main activity is there already, and its task takes the new icon's name.
      activity.startActivity(Intent.makeMainActivity(chosen))
      for (icon in others) switch(icon, PackageManager.COMPONENT_ENABLED_STATE_DISABLED)

      // A task that kept its first name all the same ends now, and not later, in the middle of a payment.
      for (task in activity.getSystemService(ActivityManager::class.java).appTasks) {
        if (task.taskInfo.baseIntent.component in others) task.finishAndRemoveTask()
      }
    }
  }
}
