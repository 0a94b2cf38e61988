/*
 * Saves the buffer's bytes to a file, segment by segment, without joining them in memory or taking
 * them out of the buffer.
 */
namespace Veltrane.Model;

public sealed partial class ZeroCopyBuffer
{
    /// <summary>False when the file could not be written; the reason is in the log. A folder that cannot be created throws.</summary>
    public bool WriteToFile(string folder, string fileName)
    {
        Log.Info($"[WriteToFile] WriteToFile - {folder} : {fileName}");
        if (!Directory.Exists(folder))
        {
            Log.Info($"[WriteToFile] CreateDirectory - {folder}");
            Directory.CreateDirectory(folder);
        }

        var path = Path.Combine(folder, fileName);
        // Only I/O and access errors become false; any other exception reaches the caller.
        try
        {
            WholeFile.Write(path, file => WriteSegments(file, path));
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"[WriteToFile] exception:{exception.Message} filePath:{path}");
            return false;
        }
    }

    /// <summary>
    /// The work runs on a pool thread, so the buffer must be left alone until the task ends.
    /// </summary>
    public Task<bool> WriteToFileAsync(string folder, string fileName) => Task.Run(() => WriteToFile(folder, fileName));

    void WriteSegments(FileStream file, string path)
    {
        Log.Info($"[WriteToFile] OpenWrite - {path}");
        for (var segment = First; segment != null; segment = segment.next)
        {
            file.Write(segment.Used);
        }

        // Asks the system to put its own cached data on the disk too, before the write counts as
        // done.
        file.Flush(flushToDisk: true);
        Log.Info("[WriteToFile] Flush");
    }
}
