namespace Veltrane.Client;

/// <summary>
/// Finds the pictures of things, and keeps those that are in use. What a scene loads ahead goes to a cache of its own, which takes
/// the place of the old scene's when the new one is complete.
/// </summary>
public static partial class ZVCResourceUtility
{
    public enum eUnitResourceType
    {
        FACE_CARD,
        INVEN_ICON,
        INVEN_ICON_GRAY,
        SPINE_ILLUST,
        SPINE_SD,
    }

    static readonly Dictionary<(string Bundle, string Asset), ZVCAssetResourceData> m_dicAssetResourceBundle = [];
    static readonly Dictionary<(string Bundle, string Asset), ZVCAssetResourceData> m_dicAssetResourceBundleTemp = [];

    public static bool HasAssetResourceBundle(string bundleName, string assetName) =>
        assetName.Length > 0 && m_dicAssetResourceBundle.ContainsKey(KeyOf(bundleName, assetName));

    public static ZVCAssetResourceData? GetAssetResource(string bundleName, string assetName) =>
        m_dicAssetResourceBundle.GetValueOrDefault(KeyOf(bundleName, assetName));

    public static ZVCAssetResourceData? GetAssetResource(ZVMAssetName cZVMAssetName) =>
        GetAssetResource(cZVMAssetName.m_BundleName, cZVMAssetName.m_AssetName);

    /// <param name="bAsync">Over the coming frames, for the scene that is loading; else at once, for the present one.</param>
    public static void LoadAssetResourceTemp<T>(string bundleName, string assetName, bool bAsync = true)
        where T : class
    {
        var cache = bAsync ? m_dicAssetResourceBundleTemp : m_dicAssetResourceBundle;
        var key = KeyOf(bundleName, assetName);
        if (
            assetName.Length > 0
            && !cache.ContainsKey(key)
            && ZVCAssetResourceManager.OpenResource<T>(key.Bundle, assetName, bAsync) is { } opened
        )
        {
            cache.Add(key, opened);
        }
    }

    public static void LoadAssetResourceTemp<T>(ZVMAssetName cZVMAssetName, bool bAsync = true)
        where T : class => LoadAssetResourceTemp<T>(cZVMAssetName.m_BundleName, cZVMAssetName.m_AssetName, bAsync);

    /// <summary>Looks the bundle up by the asset's name.</summary>
    public static void LoadAssetResourceTemp<T>(string assetName, bool bAsync = true)
        where T : class => LoadAssetResourceTemp<T>(ZVCAssetResourceManager.GetBundleName(assetName), assetName, bAsync);

    /// <param name="tryParseAssetName">The name may be "bundle@asset".</param>
    public static T? GetOrLoadAssetResource<T>(string bundleName, string assetName, bool tryParseAssetName = false)
        where T : class
    {
        if (bundleName.Length == 0 || assetName.Length == 0)
        {
            return null;
        }

        if (tryParseAssetName)
        {
            var parsed = ZVMAssetName.ParseBundleName(bundleName, assetName);
            (bundleName, assetName) = (parsed.m_BundleName, parsed.m_AssetName);
        }

        LoadAssetResourceTemp<T>(bundleName, assetName, bAsync: false);
        return GetAssetResource(bundleName, assetName)?.GetAsset<T>();
    }

    public static T? GetOrLoadAssetResource<T>(ZVMAssetName cZVMAssetName)
        where T : class => GetOrLoadAssetResource<T>(cZVMAssetName.m_BundleName, cZVMAssetName.m_AssetName);

    public static void ClearResource()
    {
        foreach (var opened in m_dicAssetResourceBundle.Values)
        {
            ZVCAssetResourceManager.CloseResource(opened);
        }

        m_dicAssetResourceBundle.Clear();
    }

    /// <summary>The new scene is complete: what the old one used and this one did not ask for goes.</summary>
    public static void SwapResource()
    {
        ClearResource();
        foreach (var (key, opened) in m_dicAssetResourceBundleTemp)
        {
            m_dicAssetResourceBundle.Add(key, opened);
        }

        m_dicAssetResourceBundleTemp.Clear();
    }

    /// <summary>A picture from a file of the player's own. It hangs by its lower left corner.</summary>
    public static Sprite? LoadNewSprite(string FilePath, float PixelsPerUnit = 100) =>
        LoadTexture(FilePath) is { } texture ? new Sprite(texture) { Pivot = default, PixelsPerUnit = PixelsPerUnit } : null;

    public static Texture? LoadTexture(string FilePath)
    {
        try
        {
            return File.Exists(FilePath) && Picture.Decode(File.ReadAllBytes(FilePath)) is { } picture
                ? new Texture(picture.Width, picture.Height, picture.Pixels, FilePath)
                : null;
        }
        catch (IOException fault)
        {
            Log.Warn(fault.Message);
            return null;
        }
    }

    static (string Bundle, string Asset) KeyOf(string bundleName, string assetName) =>
        (ZVCAssetResourceManager.RemapLocBundle(bundleName, assetName), assetName.ToUpperInvariant());
}
