package com.tavrel_employee_app.phone

import android.app.DownloadManager
import android.content.Context
import android.database.Cursor
import android.net.Uri
import android.os.Environment
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record
import java.io.File

data class RequestedFile(
  @Field val url: String = "",
  @Field val name: String = "",
  @Field val description: String = "",
  /** Null leaves it to the service that sends the file. */
  @Field val mimeType: String? = null,
  /** Among the person's downloads, not in the app's own folder. */
  @Field val isPublic: Boolean = true,
  @Field val replacesOlder: Boolean = false
) : Record

/** Android's download manager: it goes on when the app is closed, and its notification opens the file. */
class DownloadsModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val manager: DownloadManager
    get() = context.getSystemService(Context.DOWNLOAD_SERVICE) as DownloadManager

  override fun definition() = ModuleDefinition {
    Name("Downloads")

    AsyncFunction("start") { file: RequestedFile ->
      if (file.replacesOlder) removeNamed(file.name)
      manager.enqueue(requestFor(file))
    }

    AsyncFunction("find") { id: Long ->
      manager.query(DownloadManager.Query().setFilterById(id)).use { row ->
        if (row.moveToFirst()) describe(row, id) else null
      }
    }

    AsyncFunction("remove") { id: Long -> manager.remove(id) }
  }

  private fun requestFor(file: RequestedFile): DownloadManager.Request {
    val folder = when {
      file.isPublic -> Environment.getExternalStoragePublicDirectory(Environment.DIRECTORY_DOWNLOADS)
      else -> context.getExternalFilesDir(Environment.DIRECTORY_DOWNLOADS)
    }
    val request = DownloadManager.Request(Uri.parse(file.url))
      .setDestinationUri(Uri.fromFile(File(folder, file.name)))
      .setTitle(file.name)
      .setDescription(file.description)
      .setNotificationVisibility(DownloadManager.Request.VISIBILITY_VISIBLE_NOTIFY_COMPLETED)
    file.mimeType?.let { request.setMimeType(it) }
    return request
  }

  private fun describe(row: Cursor, id: Long) = mapOf(
    "state" to when (row.getInt(row.getColumnIndexOrThrow(DownloadManager.COLUMN_STATUS))) {
      DownloadManager.STATUS_SUCCESSFUL -> "done"
      DownloadManager.STATUS_FAILED -> "failed"
      DownloadManager.STATUS_RUNNING -> "running"
      else -> "waiting"
    },
    "address" to manager.getUriForDownloadedFile(id)?.toString(),
    "name" to nameIn(row)
  )

  private fun nameIn(row: Cursor): String? =
    row.getString(row.getColumnIndexOrThrow(DownloadManager.COLUMN_LOCAL_URI))?.let { Uri.parse(it).lastPathSegment }

  /** The manager shows the app its own downloads alone: what else has that name is the person's. */
  private fun removeNamed(name: String) {
    manager.query(DownloadManager.Query()).use { row ->
      while (row.moveToNext()) {
        if (nameIn(row) == name) manager.remove(row.getLong(row.getColumnIndexOrThrow(DownloadManager.COLUMN_ID)))
      }
    }
  }
}
