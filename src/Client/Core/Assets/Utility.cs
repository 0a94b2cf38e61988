/*
 * Names the content of the running platform; AssetBundleManager.Initialize loads its manifest from
 * the bundle of that name.
 */
namespace Veltrane.Client;

public static class Utility
{
    public const string AssetBundlesOutputPath = "AssetBundles";

    /// <summary>The name of this platform's content, or none where there is no such content.</summary>
    public static string GetPlatformName() => GetPlatformForAssetBundles(App.RuntimePlatform) ?? "";

    /// <summary>
    /// Windows goes by the process, not the system: a 32-bit process on 64-bit Windows gets
    /// "StandaloneWindows".
    /// </summary>
    public static string? GetPlatformForAssetBundles(RuntimePlatform platform) =>
        platform switch
        {
            RuntimePlatform.MacOS => "OSX",
            RuntimePlatform.Windows => Environment.Is64BitProcess ? "StandaloneWindows64" : "StandaloneWindows",
            RuntimePlatform.IPhone => "iOS",
            RuntimePlatform.Android => "Android",
            RuntimePlatform.WebGL => "WebGL",
            _ => null,
        };
}
