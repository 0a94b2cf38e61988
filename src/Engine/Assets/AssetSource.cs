namespace Veltrane.Engine;

/// <summary>How layouts, animators and materials get the assets that they name as "BUNDLE@ASSET". The game fills it at start.</summary>
public static class AssetSource
{
    public static Func<string, string, Type, object?>? Loader { get; set; }

    public static T? Load<T>(string bundle, string asset)
        where T : class => Load(bundle, asset, typeof(T)) as T;

    public static object? Load(string bundle, string asset, Type type) => Loader?.Invoke(bundle, asset, type);
}
