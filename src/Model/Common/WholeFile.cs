using System.Diagnostics;

namespace Veltrane.Model;

/// <summary>Files that the program needs at its next start: whenever it dies or the disk is full, the old one or the new one is there, whole.</summary>
public static class WholeFile
{
    static readonly TimeSpan LongestScan = TimeSpan.FromSeconds(2);
    static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(10);

    public static void Write(string path, Action<FileStream> write)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
        {
            Directory.CreateDirectory(folder);
        }

        var fresh = path + ".new";
        try
        {
            using (var file = File.Create(fresh))
            {
                write(file);
            }

            Insist(() => File.Move(fresh, path, overwrite: true));
        }
        catch
        {
            Insist(() => File.Delete(fresh));
            throw;
        }
    }

    /// <summary>
    /// For moving and deleting files. Windows refuses both while somebody has the file open, and virus scanners open each one that has just
    /// been written: there it is tried again until they are done.
    /// </summary>
    public static void Insist(Action step)
    {
        var watch = Stopwatch.StartNew();
        while (true)
        {
            try
            {
                step();
                return;
            }
            catch (Exception fault)
                when (OperatingSystem.IsWindows() && watch.Elapsed < LongestScan && fault is IOException or UnauthorizedAccessException)
            {
                Task.Delay(Pause).Wait();
            }
        }
    }
}
