namespace Veltrane.Client;

public static partial class ZVCPatchUtility
{
    /// <summary>A raw file's name apart: "x_kor.bytes" is the variant "kor" of "x.bytes". Without a known variant it is the base one.</summary>
    public static (string BaseName, string Variant) GetVariantFromFilename(string path, IReadOnlyList<string> variants)
    {
        var dot = path.LastIndexOf('.');
        var (stem, extension) = dot >= 1 ? (path[..dot], path[(dot + 1)..]) : (path, "");
        var line = stem.LastIndexOf('_');
        if (
            line > 0
            && variants.FirstOrDefault(known => stem.AsSpan(line + 1).Equals(known, StringComparison.OrdinalIgnoreCase)) is { } variant
        )
        {
            return ($"{stem[..line]}.{extension}", variant);
        }

        return (path, AssetBundleManager.DEFAULT_VARIENT);
    }

    /// <summary>For each set of variants, the files that a player with this set needs.</summary>
    public static List<string> FilterByVariantSet(List<string> fileNames, List<VariantSetInfo> variantSets, bool useFilter)
    {
        if (!useFilter)
        {
            Log.Debug("Not Use Filter!");
            return fileNames;
        }

        var result = new List<string>();
        var groups = new Dictionary<string, FileVariantInfo>(StringComparer.Ordinal);
        var allVariants = ZVCLocalization.GetAllVariants();
        foreach (var name in fileNames)
        {
            var (baseName, variant) = PatchInfoVariants.SplitVariant(name, allVariants);
            if (variant.Length == 0)
            {
                result.Add(name);
                continue;
            }

            if (!groups.TryGetValue(baseName, out var group))
            {
                groups.Add(baseName, group = new FileVariantInfo([]));
            }

            group.dicVariants.Add(variant, name);
        }

        foreach (var group in groups.Values)
        {
            result.AddRange(variantSets.SelectMany(set => Choose(group, set)).Distinct());
        }

        return result;
    }

    /// <summary>Voices come beside the first other variant, not in its place.</summary>
    static IEnumerable<string> Choose(FileVariantInfo group, VariantSetInfo set)
    {
        foreach (var variant in set.lstUseVariant)
        {
            if (!group.dicVariants.TryGetValue(variant, out var name))
            {
                continue;
            }

            yield return name;
            if (!ZVCLocalization.IsVoiceVariant(variant))
            {
                yield break;
            }
        }
    }

    /// <summary>The file chosen for a base name.</summary>
    public readonly record struct FileFilterInfo(string originalName, string variant);

    /// <summary>File names by variant.</summary>
    public readonly record struct FileVariantInfo(Dictionary<string, string> dicVariants);

    public readonly record struct VariantSetInfo(List<string> lstUseVariant);
}
