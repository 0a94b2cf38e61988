using System.Text;
using System.Text.Json;

namespace Veltrane.LocalServer;

/// <summary>
/// The folder of one server, and of no second one. The server may be killed at any moment: of files that are written together, all are
/// old or all are new at the next start.
/// </summary>
public sealed class StateFolder : IDisposable
{
    /// <summary>What the whole server keeps, beside the players' files.</summary>
    internal const string World = "world";

    const string Prepared = ".next";

    readonly FileStream ownership;

    public StateFolder(string path)
    {
        Path = Directory.CreateDirectory(path).FullName;
        try
        {
            ownership = new(Lock, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException exception)
        {
            throw new IOException(
                IsLocked()
                    ? $"Another server is at work in {Path}. End that one first, or name another folder with --state."
                    : $"Nothing can be saved in {Path}. {exception.Message}",
                exception
            );
        }

        PutInPlace();
    }

    public string Path { get; }

    /// <summary>Names the prepared files. Once it is there, they count.</summary>
    string Journal => PathOf("journal");

    string Lock => PathOf("server.lock");

    public string PathOf(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>Or a damaged file would show only when somebody needs it, in the middle of a game.</summary>
    public void CheckWorld()
    {
        foreach (var file in Directory.CreateDirectory(PathOf(World)).EnumerateFiles("*.json", SearchOption.AllDirectories))
        {
            try
            {
                using var read = JsonDocument.Parse(File.ReadAllBytes(file.FullName));
            }
            catch (JsonException exception)
            {
                throw Damaged(file.FullName, exception);
            }
        }
    }

    /// <summary>Or a new one, where nothing is saved yet.</summary>
    internal T Read<T>(string path)
        where T : class, new()
    {
        var file = PathOf(path);
        try
        {
            return File.Exists(file) ? RecordJson.Read<T>(File.ReadAllBytes(file)) : new();
        }
        catch (JsonException exception)
        {
            throw Damaged(file, exception);
        }
    }

    /// <summary>One that cannot be deleted now is tried again at the next start.</summary>
    internal void Discard<T>(string things, Func<T, bool> isUnneeded)
        where T : class, new()
    {
        foreach (var file in Directory.CreateDirectory(PathOf($"{World}/{things}")).GetFiles("*.json"))
        {
            try
            {
                if (isUnneeded(Read<T>(file.FullName)))
                {
                    file.Delete();
                }
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                Log.Warn($"{file} stays. {exception.Message}");
            }
        }
    }

    /// <summary>An empty file in its place would be saved over what somebody may still rescue.</summary>
    static InvalidDataException Damaged(string file, JsonException exception) =>
        new(
            $"{file} is damaged. Put a copy from before in its place, or move it away: then what it held begins anew. {exception.Message}",
            exception
        );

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

    /// <summary>It is there and cannot be had, though another file can be written beside it.</summary>
    bool IsLocked()
    {
        try
        {
            using var other = new FileStream(
                Lock + Prepared,
                FileMode.Create,
                FileAccess.Write,
                FileShare.None,
                1,
                FileOptions.DeleteOnClose
            );
            other.WriteByte(0);
            return File.Exists(Lock);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Whatever stops it, the next call goes on from there.</summary>
    void PutInPlace() =>
        WholeFile.Insist(() =>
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
        });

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
