namespace Veltrane.Model;

public sealed partial class ZeroCopyBuffer
{
    /// <summary>False when the file could not be written; the reason is in the log. A folder that cannot be created throws.</summary>
    public bool WriteToFile(string folder, string fileName) => WriteToFile(folder, fileName, false).GetAwaiter().GetResult();

    public Task<bool> WriteToFileAsync(string folder, string fileName) => Task.Run(() => WriteToFile(folder, fileName, true));

    async Task<bool> WriteToFile(string folder, string fileName, bool asynchronously)
    {
        Log.Info($"[WriteToFile] WriteToFile - {folder} : {fileName}");
        if (!Directory.Exists(folder))
        {
            Log.Info($"[WriteToFile] CreateDirectory - {folder}");
            Directory.CreateDirectory(folder);
        }

        var path = Path.Combine(folder, fileName);
        var unfinished = path + ".tmp";
        try
        {
            await WriteSegments(unfinished, path, asynchronously);
            // A program killed while writing leaves the old file whole.
            File.Move(unfinished, path, overwrite: true);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"[WriteToFile] exception:{exception.Message} filePath:{path}");
            Discard(unfinished);
            return false;
        }
    }

    async Task WriteSegments(string unfinished, string path, bool asynchronously)
    {
        var options = asynchronously ? FileOptions.Asynchronous : FileOptions.None;
        using var file = new FileStream(unfinished, FileMode.Create, FileAccess.Write, FileShare.None, TailBuffer.BufferSize, options);
        Log.Info($"[WriteToFile] OpenWrite - {path}");
        for (var segment = First; segment != null; segment = segment.next)
        {
            if (asynchronously)
                await file.WriteAsync(segment.data.AsMemory(0, segment.size));
            else
                file.Write(segment.Used);
        }

        file.Flush(flushToDisk: true);
        Log.Info("[WriteToFile] Flush");
    }

    static void Discard(string file)
    {
        try
        {
            File.Delete(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"[WriteToFile] {exception.Message}");
        }
    }
}
