using System.Collections.Concurrent;

namespace Veltrane.Engine;

/// <summary>
/// Turns files into assets, by extension and wanted type. Folders and bundles share them. A reader logs what is wrong and gives null.
/// </summary>
public static class AssetReaders
{
    static readonly ConcurrentDictionary<(string Extension, Type Type), Func<AssetFile, object?>> Readers = new();

    static AssetReaders() => Add(".xml", ReadLayout);

    public static void Add<T>(string extension, Func<AssetFile, T?> read)
        where T : class => Readers[(extension, typeof(T))] = read;

    /// <summary>Whether a file of that kind can be such an asset at all.</summary>
    public static bool CanRead(string extension, Type type) => Readers.ContainsKey((extension.ToLowerInvariant(), type));

    public static object? Read(AssetFile file, string extension, Type type)
    {
        if (!Readers.TryGetValue((extension.ToLowerInvariant(), type), out var read))
        {
            return null;
        }

        try
        {
            return read(file);
        }
        catch (Exception fault)
        {
            EngineLog.Exception(fault, file.Place);
            return null;
        }
    }

    static Layout? ReadLayout(AssetFile file)
    {
        var source = MarkupFile.Parse(file.Place, file.Data);
        var layout = Layout.Read(file.Bundle, file.Name, source);
        source.LogMistakes();
        return layout;
    }
}
