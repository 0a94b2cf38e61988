using System.Collections.Concurrent;
using System.Text;

namespace Veltrane.Engine;

/// <summary>
/// Turns files into assets, by format and wanted type. Folders and bundles share them. The format is the extension, and for XML the
/// root element: "&lt;Animator&gt;". Files of other formats are had as bytes. A reader logs what is wrong and gives null.
/// </summary>
public static class AssetReaders
{
    static readonly ConcurrentDictionary<(string Format, Type Type), Func<AssetFile, object?>> Readers = new();

    static readonly ConcurrentDictionary<string, string> Formats = new();

    static AssetReaders()
    {
        Add("<Object>", ReadLayout);
        Add("<Use>", ReadLayout);
        Add("<Material>", MaterialReader.Read);
        Add("<Animator>", AnimatorReader.Read);
        Add("<Skeleton>", SkeletonReader.Read);
        Add("<Behaviour>", BehaviourReader.Read);
        Add("<Particles>", ParticleReader.Read);
        Add("<Mesh>", MeshReader.Read);
        Add("<Font>", static file => PlainAsset.Read(file, static root => Font.Find(root.Require("family"))));
        Add("<RenderTexture>", ReadRenderTexture);

        // Whoever shows it must get the very texture that the camera draws into.
        Add<Texture>("<RenderTexture>", static file => AssetSource.Load<RenderTexture>(file.Bundle, file.Name));
        Add(".ogg", AudioReader.ReadOgg);
        Add(".wav", AudioReader.ReadWav);
        Add(".glsl", static file => Shader.Add($"{file.Bundle}@{file.Name}", Encoding.UTF8.GetString(file.Data.Span)));
        Add(PictureFile.Extension, PictureFile.Read);
        Add(PictureFile.Extension, static file => PictureFile.Read(file)?.Texture);

        // A file that is no XML has no root element. The layout reader reports it.
        Add("<>", ReadLayout);
    }

    public static void Add<T>(string format, Func<AssetFile, T?> read)
        where T : class
    {
        Readers[(format, typeof(T))] = read;
        Formats[format] = format;
    }

    /// <summary>Whether a file of that format can be such an asset at all.</summary>
    public static bool CanRead(string format, Type type) =>
        type == typeof(byte[]) ? !Formats.ContainsKey(format) : Readers.ContainsKey((format, type));

    /// <summary>The types that a file of that format can be read as, besides its raw bytes.</summary>
    public static IEnumerable<Type> TypesOf(string format) =>
        Readers.Keys.Where(key => key.Format == format).Select(static key => key.Type);

    public static string FormatOf(string extension, Func<byte[]> read)
    {
        extension = extension.ToLowerInvariant();
        return extension == ".xml" ? $"<{MarkupFile.PeekRoot(read())}>" : extension;
    }

    /// <summary>The asset, or null where the file holds another kind or is damaged.</summary>
    public static object? Read(AssetFile file, string format, Type type)
    {
        if (type == typeof(byte[]))
        {
            return file.Data.ToArray();
        }

        if (!Readers.TryGetValue((format, type), out var read))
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

    static RenderTexture? ReadRenderTexture(AssetFile file) =>
        PlainAsset.Read(file, root => new RenderTexture(root.Get("width", 256), root.Get("height", 256), file.Name));

    static Layout? ReadLayout(AssetFile file)
    {
        var source = MarkupFile.Parse(file.Place, file.Data);
        var layout = Layout.Read(file.Bundle, file.Name, source);
        source.LogMistakes();
        return layout;
    }
}
