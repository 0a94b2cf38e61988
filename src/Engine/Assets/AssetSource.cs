namespace Veltrane.Engine;

/// <summary>How layouts, animators and materials get the assets that they name as "BUNDLE@ASSET". The game fills it at start.</summary>
public static class AssetSource
{
    public static Func<string, string, Type, object?>? Loader { get; set; }

    /// <summary>The same over several frames, where the game can do that; null: the asset is loaded when it is needed.</summary>
    public static Func<string, string, Type, IRequest<object>?>? AsyncLoader { get; set; }

    /// <summary>Tools that check content say here what there is: missing assets are then reported with file and line.</summary>
    public static Func<string, string, Type, bool>? Exists { get; set; }

    public static T? Load<T>(string bundle, string asset)
        where T : class => Load(bundle, asset, typeof(T)) as T;

    public static object? Load(string bundle, string asset, Type type) => Loader?.Invoke(bundle, asset, type);

    public static IRequest<object>? LoadAsync(string bundle, string asset, Type type) => AsyncLoader?.Invoke(bundle, asset, type);

    internal static void Check(string bundle, string asset, Type type, MarkupFile file, int line)
    {
        if (Exists is { } exists && !exists(bundle, asset, type))
        {
            file.Report(line, $"There is no {type.Name} {bundle}@{asset}");
        }
    }
}
