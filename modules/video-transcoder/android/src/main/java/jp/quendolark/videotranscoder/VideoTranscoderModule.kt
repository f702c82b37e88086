package jp.quendolark.videotranscoder

import android.content.Context
import android.graphics.Bitmap
import android.media.MediaMetadataRetriever
import android.net.Uri
import android.os.Handler
import android.os.Looper
import androidx.media3.common.MediaItem
import androidx.media3.common.MimeTypes
import androidx.media3.effect.Presentation
import androidx.media3.transformer.Composition
import androidx.media3.transformer.EditedMediaItem
import androidx.media3.transformer.Effects
import androidx.media3.transformer.ExportException
import androidx.media3.transformer.ExportResult
import androidx.media3.transformer.ProgressHolder
import androidx.media3.transformer.Transformer
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.util.UUID

private const val REPORT_MILLISECONDS = 300L
private const val STILL_MICROSECONDS = 100_000L

private class Job(val transformer: Transformer, val target: File, val promise: Promise) {
  /** Half a film is of no use to anybody. */
  fun fail(message: String?, cause: Throwable? = null) {
    target.delete()
    promise.reject("ERR_TRANSCODING", message, cause)
  }
}

/** Makes videos small enough for an upload, and pictures of them. */
@androidx.annotation.OptIn(androidx.media3.common.util.UnstableApi::class)
class VideoTranscoderModule : Module() {
  private val main = Handler(Looper.getMainLooper())

  /** Used on the main thread only, as the transformers are. */
  private val running = mutableMapOf<String, Job>()

  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("VideoTranscoder")
    Events("progress")

    AsyncFunction("getStill") { source: Uri ->
      val picture = read(source) { it.getFrameAtTime(STILL_MICROSECONDS) }
        ?: throw IllegalArgumentException("The video has no picture.")
      val file = newFile("png")
      file.outputStream().use { picture.compress(Bitmap.CompressFormat.PNG, 100, it) }
      Uri.fromFile(file).toString()
    }

    AsyncFunction("transcode") { id: String, source: Uri, quality: Int, promise: Promise ->
      transcode(id, source, quality, promise)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("cancel") { id: String ->
      running.remove(id)?.let {
        it.transformer.cancel()
        it.fail("Stopped.")
      }
      Unit
    }.runOnQueue(Queues.MAIN)
  }

  private fun newFile(extension: String) = File(context.cacheDir, "${UUID.randomUUID()}.$extension")

  private fun <T> read(source: Uri, ask: (MediaMetadataRetriever) -> T): T {
    val retriever = MediaMetadataRetriever()
    try {
      retriever.setDataSource(context, source)
      return ask(retriever)
    } finally {
      retriever.release()
    }
  }

  /** The height at which the shorter side has so many pixels; none when it has no more than that. */
  private fun heightFor(source: Uri, quality: Int): Int? = read(source) { retriever ->
    fun number(key: Int) = retriever.extractMetadata(key)?.toIntOrNull() ?: 0
    val width = number(MediaMetadataRetriever.METADATA_KEY_VIDEO_WIDTH)
    val height = number(MediaMetadataRetriever.METADATA_KEY_VIDEO_HEIGHT)
    val isTurned = number(MediaMetadataRetriever.METADATA_KEY_VIDEO_ROTATION) % 180 != 0
    val (shownWidth, shownHeight) = if (isTurned) height to width else width to height
    val shorter = minOf(shownWidth, shownHeight)
    // Encoders want even numbers.
    if (shorter <= quality) null else shownHeight * quality / shorter / 2 * 2
  }

  private fun transcode(id: String, source: Uri, quality: Int, promise: Promise) {
    val target = newFile("mp4")
    val presentation = heightFor(source, quality)?.let { Presentation.createForHeight(it) }
    val item = EditedMediaItem.Builder(MediaItem.fromUri(source))
      .setEffects(Effects(emptyList(), listOfNotNull(presentation)))
      .build()
    val transformer = Transformer.Builder(context)
      .setVideoMimeType(MimeTypes.VIDEO_H264)
      .setAudioMimeType(MimeTypes.AUDIO_AAC)
      .addListener(object : Transformer.Listener {
        override fun onCompleted(composition: Composition, result: ExportResult) {
          running.remove(id)?.promise?.resolve(Uri.fromFile(target).toString())
        }

        override fun onError(
          composition: Composition,
          result: ExportResult,
          exception: ExportException
        ) {
          running.remove(id)?.fail(exception.errorCodeName, exception)
        }
      })
      .build()
    running[id] = Job(transformer, target, promise)
    transformer.start(item, target.path)
    report(id)
  }

  private fun report(id: String) {
    val job = running[id] ?: return
    val progress = ProgressHolder()
    if (job.transformer.getProgress(progress) == Transformer.PROGRESS_STATE_AVAILABLE) {
      sendEvent("progress", mapOf("id" to id, "share" to progress.progress / 100.0))
    }
    main.postDelayed({ report(id) }, REPORT_MILLISECONDS)
  }
}
