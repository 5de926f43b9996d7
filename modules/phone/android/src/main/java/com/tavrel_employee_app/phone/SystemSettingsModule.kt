package com.tavrel_employee_app.phone

import android.provider.Settings
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Settings of the phone that no library tells. */
class SystemSettingsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SystemSettings")

    Function("isTimeAutomatic") { isOn(Settings.Global.AUTO_TIME, default = 1) }

    Function("hasDeveloperOptions") { isOn(Settings.Global.DEVELOPMENT_SETTINGS_ENABLED, default = 0) }
  }

  private fun isOn(setting: String, default: Int): Boolean {
    val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
    return Settings.Global.getInt(context.contentResolver, setting, default) == 1
  }
}
