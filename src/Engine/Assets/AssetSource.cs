namespace Veltrane.Engine;

/// <summary>How layouts, animators and materials get the assets that they name as "BUNDLE@ASSET". The game fills it at start.</summary>
public static class AssetSource
{
    public static Func<string, string, Type, object?>? Loader { get; set; }

    /// <summary>The same over several frames, where the game can do that; null: the asset is loaded when it is needed.</summary>
    public static Func<string, string, Type, IRequest<object>?>? AsyncLoader { get; set; }

    /// <summary>Tools that check content say here what there is: missing assets are then reported with file and line.</summary>
    public static Func<string, string, Type, bool>? Exists { get; set; }

    /// <summary>Behind a loading screen nobody minds long frames, so more of each goes into making assets.</summary>
    public static bool IsHurried { get; set; }

    public static T? Load<T>(string bundle, string asset)
        where T : class => Load(bundle, asset, typeof(T)) as T;

    public static object? Load(string bundle, string asset, Type type) => Loader?.Invoke(bundle, asset, type);

    public static IRequest<object>? LoadAsync(string bundle, string asset, Type type) => AsyncLoader?.Invoke(bundle, asset, type);

    /// <summary>"BUNDLE@ASSET", or an asset alone for one of the own bundle.</summary>
    internal static (string Bundle, string Asset) Split(string text, string ownBundle)
    {
        var at = text.IndexOf('@', StringComparison.Ordinal);
        return at < 0 ? (ownBundle, text) : (text[..at], text[(at + 1)..]);
    }

    /// <summary>An asset that a file names; that it is missing is said with file and line where content is checked.</summary>
    public static T? LoadNamed<T>(string text, string ownBundle, MarkupFile file, int line)
        where T : class
    {
        var (bundle, asset) = Split(text, ownBundle);
        Check(bundle, asset, typeof(T), file, line);
        return Load<T>(bundle, asset);
    }

    internal static void Check(string bundle, string asset, Type type, MarkupFile file, int line)
    {
        if (Exists is { } exists && !exists(bundle, asset, type))
        {
            file.Report(line, $"There is no {type.Name} {bundle}@{asset}");
        }
    }
}
