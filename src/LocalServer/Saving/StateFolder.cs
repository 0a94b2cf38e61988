using System.Text;

namespace Veltrane.LocalServer;

/// <summary>
/// The folder of one server, and of no second one. The server may be killed at any moment: of files that are written together, all are
/// old or all are new at the next start.
/// </summary>
public sealed class StateFolder : IDisposable
{
    const string Prepared = ".next";

    readonly FileStream ownership;

    public StateFolder(string path)
    {
        Path = Directory.CreateDirectory(path).FullName;
        try
        {
            ownership = new(PathOf("server.lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException exception)
        {
            throw new IOException($"Another server may be using {Path}. {exception.Message}", exception);
        }

        PutInPlace();
    }

    public string Path { get; }

    /// <summary>Names the prepared files. Once it is there, they count.</summary>
    string Journal => PathOf("journal");

    public string PathOf(string name) => System.IO.Path.Combine(Path, name);

    public void Dispose() => ownership.Dispose();

    /// <param name="files">Their paths are below this folder.</param>
    public void Write(IReadOnlyList<(string Path, byte[] Content)> files)
    {
        PutInPlace();
        if (files.Count <= 1)
        {
            foreach (var (path, content) in files)
            {
                WriteWhole(PathOf(path), content);
            }

            return;
        }

        foreach (var (path, content) in files)
        {
            WriteWhole(PathOf(path) + Prepared, content);
        }

        WriteWhole(Journal, Encoding.UTF8.GetBytes(string.Join('\n', files.Select(static file => file.Path))));
        try
        {
            PutInPlace();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"Saved files are put in their place later. {exception.Message}");
        }
    }

    void PutInPlace()
    {
        if (!File.Exists(Journal))
        {
            return;
        }

        foreach (var path in File.ReadAllLines(Journal).Select(PathOf).Where(static path => File.Exists(path + Prepared)))
        {
            File.Move(path + Prepared, path, overwrite: true);
        }

        File.Delete(Journal);
    }

    static void WriteWhole(string path, byte[] content) =>
        WholeFile.Write(
            path,
            file =>
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
        );
}
