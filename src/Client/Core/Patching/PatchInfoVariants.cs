namespace Veltrane.Client;

/// <summary>Which of a release's files this player needs: a file may come in a variant for each language, voice or region.</summary>
public static class PatchInfoVariants
{
    const string RawFolder = "ASSET_RAW";

    extension(ZVCPatchInfo info)
    {
        /// <summary>Each file once, in the variant that comes first in the list. One without a variant always stays.</summary>
        public ZVCPatchInfo FilterByVariants(List<string> lstVariants)
        {
            var result = new ZVCPatchInfo { VersionString = info.VersionString };
            var chosen = new Dictionary<string, ZVCPatchUtility.FileFilterInfo>(StringComparer.Ordinal);
            var allVariants = ZVCLocalization.GetAllVariants();
            foreach (var name in info.m_dicPatchInfo.Keys.Where(static name => !IsLeftOut(name)))
            {
                var (baseName, variant) = SplitVariant(name, allVariants);
                if (variant.Length == 0)
                {
                    result.m_dicPatchInfo.Add(name, info.m_dicPatchInfo[name]);
                }
                else if (IsBetter(lstVariants, variant, chosen.TryGetValue(baseName, out var choice) ? choice.variant : null))
                {
                    chosen[baseName] = new(name, variant);
                }
            }

            foreach (var choice in chosen.Values)
            {
                result.m_dicPatchInfo.Add(choice.originalName, info.m_dicPatchInfo[choice.originalName]);
            }

            return result;
        }
    }

    /// <summary>The variant is empty where the name has none.</summary>
    internal static (string BaseName, string Variant) SplitVariant(string name, IReadOnlyList<string> allVariants)
    {
        if (name.Contains(RawFolder, StringComparison.Ordinal))
        {
            return ZVCPatchUtility.GetVariantFromFilename(name, allVariants);
        }

        var parts = name.Split('.');
        return (parts[0], parts.Length > 1 ? parts[1] : "");
    }

    static bool IsBetter(List<string> wanted, string variant, string? chosen)
    {
        var priority = wanted.IndexOf(variant);
        return priority >= 0 && (chosen is null ? !IsIgnored(variant) : priority < wanted.IndexOf(chosen));
    }

    static bool IsLeftOut(string name)
    {
        if (
            !ZVCDefineManager.DEFINE_PATCH_OPTIMIZATION
            || name.Contains(RawFolder, StringComparison.Ordinal)
            || !name.Contains("ab_music/", StringComparison.Ordinal)
        )
        {
            return false;
        }

        Log.Debug("[PatchOptimization] ignore ab_music _ " + name);
        return true;
    }

    static bool IsIgnored(string variant) =>
        (ZVCDefineManager.DEFINE_PATCH_OPTIMIZATION && ZVCLocalization.IsVoiceVariant(variant))
        || ZVCConnectionInfo.IgnoreVariantList.Contains(variant)
        || ZVCPublisherModule.CheckReviewServerSkipVariant(variant);
}
