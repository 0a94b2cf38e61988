/*
 * Reads and writes small files under one of two roots, the player's data folder or the program's
 * own. Both roots come from PathOf, which the text and the binary methods share. Reads go through
 * Read, which turns a missing or unreadable file into null; writes go to WholeFile.Write, and
 * nothing here catches what they throw.
 */
using System.Text;

namespace Veltrane.Client;

// Small files in the player's data folder, or else in the program's own.
public static partial class ZVCUtil
{
    /// <summary>The first line: empty without a file, null for an empty one.</summary>
    public static string? LoadFileString(string fileName, bool bUsePersistentDataPath = true) =>
        ReadLines(fileName, bUsePersistentDataPath) is { } lines ? lines.FirstOrDefault() : "";

    /// <summary>
    /// Lines are split and joined again, so line ends become those of the platform and a last line
    /// break is lost. A missing file and an empty one both give "".
    /// </summary>
    public static string LoadFileFullString(string fileName, bool bUsePersistentDataPath = true) =>
        string.Join(Environment.NewLine, ReadLines(fileName, bUsePersistentDataPath) ?? []);

    public static void SaveFileString(
        string fileName,
        string text,
        bool bUsePersistentDataPath = true,
        bool bForceWriteReadOnlyFile = false
    )
    {
        var path = PathOf(fileName, bUsePersistentDataPath);
        // This stands before the write, so that a refusal leaves the file's contents as they were.
        if (new FileInfo(path) is { Exists: true, IsReadOnly: true } file)
        {
            file.IsReadOnly = bForceWriteReadOnlyFile ? false : throw new UnauthorizedAccessException($"{path} is read-only");
        }

        // The added line break is dropped again by ReadAllLines. It also lets an empty text come
        // back from LoadFileString as "" instead of null, since the file then holds one empty
        // line.
        WholeFile.Write(path, stream => stream.Write(Encoding.UTF8.GetBytes(text + Environment.NewLine)));
    }

    public static void SaveFileBinary(string fileName, byte[] bytes) =>
        WholeFile.Write(PathOf(fileName, isPlayers: true), stream => stream.Write(bytes));

    /// <summary>
    /// Null means missing or unreadable; an empty file gives an empty array.
    /// </summary>
    public static void LoadFileBinary(string fileName, out byte[]? bytes) =>
        bytes = Read(PathOf(fileName, isPlayers: true), File.ReadAllBytes);

    static string[]? ReadLines(string fileName, bool isPlayers) => Read(PathOf(fileName, isPlayers), File.ReadAllLines);

    /// <summary>A file that cannot be read counts as missing.</summary>
    static T? Read<T>(string path, Func<string, T> read)
        where T : class
    {
        try
        {
            // The file can still vanish or be locked after this test, so the catch is needed as
            // well.
            return File.Exists(path) ? read(path) : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{path} cannot be read: {exception.Message}");
            return null;
        }
    }

    /// <summary>
    /// Join, unlike Combine, keeps the folder in front even when fileName begins with a separator.
    /// </summary>
    static string PathOf(string fileName, bool isPlayers) =>
        Path.Join(isPlayers ? StartOptions.Current.DataFolder : AppContext.BaseDirectory, fileName);
}
