import AVFoundation
import ExpoModulesCore
import UIKit

private func newFile(_ fileExtension: String) -> URL {
  FileManager.default.temporaryDirectory
    .appendingPathComponent(UUID().uuidString)
    .appendingPathExtension(fileExtension)
}

/// Makes videos small enough for an upload, and pictures of them.
public final class VideoTranscoderModule: Module {
  /// Used on the main queue only.
  private var running: [String: AVAssetExportSession] = [:]

  public func definition() -> ModuleDefinition {
    Name("VideoTranscoder")
    Events("progress")

    AsyncFunction("getStill") { (source: URL) -> String in
      let generator = AVAssetImageGenerator(asset: AVURLAsset(url: source))
      generator.appliesPreferredTrackTransform = true
      let time = CMTime(seconds: 0.1, preferredTimescale: 600)
      let picture = UIImage(cgImage: try generator.copyCGImage(at: time, actualTime: nil))
      let file = newFile("png")
      try picture.pngData()?.write(to: file)
      return file.absoluteString
    }

    AsyncFunction("transcode") { (id: String, source: URL, quality: Int, promise: Promise) in
      let preset = quality > 480 ? AVAssetExportPreset1280x720 : AVAssetExportPreset960x540
      guard let export = AVAssetExportSession(asset: AVURLAsset(url: source), presetName: preset) else {
        promise.reject("ERR_TRANSCODING", "The video cannot be written at this quality.")
        return
      }
      let target = newFile("mp4")
      export.outputURL = target
      export.outputFileType = .mp4
      export.shouldOptimizeForNetworkUse = true
      self.running[id] = export

      let timer = Timer.scheduledTimer(withTimeInterval: 0.3, repeats: true) { [weak self] _ in
        self?.sendEvent("progress", ["id": id, "share": export.progress])
      }
      export.exportAsynchronously {
        DispatchQueue.main.async {
          timer.invalidate()
          self.running[id] = nil
          if export.status == .completed {
            promise.resolve(target.absoluteString)
          } else {
            try? FileManager.default.removeItem(at: target)
            promise.reject("ERR_TRANSCODING", export.error?.localizedDescription ?? "Stopped.")
          }
        }
      }
    }.runOnQueue(.main)

    AsyncFunction("cancel") { (id: String) in
      self.running[id]?.cancelExport()
    }.runOnQueue(.main)
  }
}
