using System.Globalization;
using System.Text;

namespace Veltrane.LocalServer;

/// <summary>
/// Writes what the model and the server report into a file, new at each start; the one before is kept. The program's own output stays free
/// for its one line: nobody may read it, and a full pipe would stop the server.
/// </summary>
sealed class ServerLog : IDisposable
{
    /// <summary>In bytes. A fault that comes back with every frame would fill the disk within hours.</summary>
    const long Longest = 100_000_000;

    /// <summary>Without a buffer, which would keep a line that has failed and fail again with the next.</summary>
    readonly FileStream file;
    long length;

    public ServerLog(string stateFolder)
    {
        var path = Path.Combine(stateFolder, "server.log");
        KeepLast(path, Path.Combine(stateFolder, "server-before.log"));
        file = new(path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
        ModelCallbacks.Log = Write;
    }

    public void Dispose()
    {
        ModelCallbacks.Log = null;
        file.Dispose();
    }

    /// <summary>Who looks for the reason of a fault has mostly started the game anew before.</summary>
    static void KeepLast(string path, string before)
    {
        try
        {
            if (new FileInfo(path) is { Exists: true, Length: > 0 })
            {
                File.Move(path, before, overwrite: true);
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // On Windows, whoever still reads the one before would otherwise have no server.
        }
    }

    void Write(LogLevel level, string text, object? context)
    {
        lock (file)
        {
            // A client may be refused a thousand times a second: half of the log stays free for what goes wrong.
            if (length > (level == LogLevel.Info ? Longest / 2 : Longest))
            {
                return;
            }

            var line = string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {level} {text}{Environment.NewLine}");
            var bytes = Encoding.UTF8.GetBytes(line);
            length += bytes.Length;
            try
            {
                file.Write(length > Longest ? "The log is full, and ends here."u8 : bytes);
            }
            catch (IOException)
            {
                // On a full disk the server goes on, and refuses what it cannot save.
            }
        }
    }
}
