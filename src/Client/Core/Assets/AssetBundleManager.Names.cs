namespace Veltrane.Client;

/// <remarks>Which variant of a bundle is meant, and where its file lies.</remarks>
public static partial class AssetBundleManager
{
    const string RawFolder = "ASSET_RAW/";

    static readonly Dictionary<string, string> m_bundleVariantCache = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, string> m_bundlePathCache = new(StringComparer.OrdinalIgnoreCase);
    static Dictionary<string, HashSet<string>>? m_dicVariants;

    /// <summary>
    /// Where the file of that name lies on this device, or "". The patcher knows which downloads are sound; tests and tools run
    /// without one.
    /// </summary>
    public static Func<string, string> FindFile { get; set; } =
        static name =>
            ZVCPatchDownloader.Instance is { } downloader ? downloader.GetFileFullPath(name)
            : GetStreamingAssetsPath() + name is var path && File.Exists(path) ? path
            : "";

    /// <summary>The variants of each bundle that has some.</summary>
    public static Dictionary<string, HashSet<string>> dicVariants
    {
        get
        {
            if (m_dicVariants is null)
            {
                m_bundleVariantCache.Clear();
                m_bundlePathCache.Clear();
                m_dicVariants = [];
                foreach (var name in m_AssetBundleManifest?.GetAllAssetBundlesWithVariant() ?? [])
                {
                    var parts = name.Split('.');
                    if (!m_dicVariants.TryGetValue(parts[0], out var variants))
                    {
                        m_dicVariants.Add(parts[0], variants = []);
                    }

                    variants.Add(parts[1]);
                }
            }

            return m_dicVariants;
        }
    }

    /// <summary>The bundle to load where a bundle is asked for: in lower case, with the variant that the player wants most.</summary>
    public static string RemapVariantName(string assetBundleName)
    {
        if (m_AssetBundleManifest is null)
        {
            return assetBundleName;
        }

        var variantsOf = dicVariants;
        if (m_bundleVariantCache.TryGetValue(assetBundleName, out var known))
        {
            return known;
        }

        var lower = assetBundleName.ToLowerInvariant();
        var baseName = lower.Split('.')[0];
        var result = lower;
        if (variantsOf.TryGetValue(baseName, out var variants))
        {
            if (ActiveVariants.FirstOrDefault(variants.Contains) is { } wanted)
            {
                result = $"{baseName}.{wanted}";
            }
            else if (variants.Contains(DEFAULT_VARIENT))
            {
                result = $"{baseName}.{DEFAULT_VARIENT}";
                Log(LogType.Warning, "default asset bundle variant chosen because there was no matching active variant: " + result);
            }
        }

        m_bundleVariantCache[lower] = result;
        return result;
    }

    /// <summary>The path of a bundle or raw file, "" where there is none. Either answer holds until there is another manifest.</summary>
    public static string GetBundleFilePath(string bundleName)
    {
        if (!m_bundlePathCache.TryGetValue(bundleName, out var path))
        {
            // Once unpacked, it need not be held in memory as a whole.
            if (ZVCObbUtil.s_bLoadedOBB && ZVCObbUtil.IsOBBPath(FindFile(bundleName)))
            {
                ZVCObbUtil.ExtractFile(bundleName);
            }

            m_bundlePathCache[bundleName] = path = FindFile(bundleName);
        }

        return path;
    }

    public static bool IsBundleExists(string bundleName) => IsSimulated || GetBundleFilePath(RemapVariantName(bundleName)).Length > 0;

    public static bool IsFileExists(string path) => FindFile(path).Length > 0;

    /// <summary>The path of a film or another file that lies in no bundle, in the variant that the player wants most.</summary>
    public static string GetRawFilePath(string filePath)
    {
        foreach (var variant in ActiveVariants)
        {
            var candidate = RawFolder + filePath.Replace(".", $"_{variant.ToUpperInvariant()}.", StringComparison.Ordinal);
            if (IsFileExists(candidate))
            {
                return GetBundleFilePath(candidate);
            }
        }

        return GetBundleFilePath(RawFolder + filePath);
    }

    /// <summary>
    /// While the game checks for a newer version, no file is found. A bundle first asked for in such a moment would count as
    /// missing for good, so the answers are noted when the manifest arrives.
    /// </summary>
    static void FindAllFiles()
    {
        m_dicVariants = null;
        _ = dicVariants;
        foreach (var name in m_AssetBundleManifest?.GetAllAssetBundles() ?? [])
        {
            GetBundleFilePath(name);
        }
    }
}
