using System.Globalization;

namespace Veltrane.LocalServer;

/// <summary>
/// Writes what the model and the server report into a file, new at each start. The program's own output stays free for its one line:
/// nobody may read it, and a full pipe would stop the server.
/// </summary>
sealed class ServerLog : IDisposable
{
    readonly StreamWriter file;

    public ServerLog(string stateFolder)
    {
        file = new(Path.Combine(stateFolder, "server.log")) { AutoFlush = true };
        ModelCallbacks.Log = Write;
    }

    public void Dispose()
    {
        ModelCallbacks.Log = null;
        file.Dispose();
    }

    void Write(LogLevel level, string text, object? context)
    {
        lock (file)
        {
            file.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {level} {text}"));
        }
    }
}
