namespace Veltrane.Client;

/// <summary>Where the manifests lie.</summary>
public static class PatchManifestPath
{
    /// <summary>The name on the servers too.</summary>
    public const string ManifestFile = "PatchInfo.json";
    public const string LastedFile = "NewPatchInfo.json";
    public const string HistoryFile = "TempPatchInfo.json";
    public const string FilteredFile = "FilteredPatchInfo.json";
    public const string LastedExtraFile = "LastedExtraPatchInfo.json";

    public enum PatchType
    {
        CurrentManifest,
        InnerManifest,
        LastedManifest,
        TempManifest,
        FilteredManifest,
        CurrentExtraManifestPath,
        LastedExtraManifest,
        TempExtraManifest,
    }

    public static string ServerBaseAddress => ZVCPatchDownloader.Instance?.ServerBaseAddress ?? "";

    public static string ExtraServerBaseAddress => ZVCPatchDownloader.Instance?.ExtraServerBaseAddress ?? "";

    public static string LocalDownloadPath => ZVCPatchDownloader.Instance?.LocalDownloadPath ?? "";

    public static string ExtraLocalDownloadPath => ZVCPatchDownloader.Instance?.ExtraLocalDownloadPath ?? "";

    /// <summary>Before the first download, the list of what came with the program.</summary>
    public static string CurrentManifestPath =>
        LocalDownloadPath + ManifestFile is var path && ZVCPatchUtility.IsFileExists(path) ? path : InnerManifestPath;

    public static string InnerManifestPath => ZVCPatchUtility.GetInnerAssetPath(ManifestFile);

    public static string LastedManifestPath => LocalDownloadPath + LastedFile;

    public static string TempManifestPath => LocalDownloadPath + HistoryFile;

    public static string FilteredManifestPath => LocalDownloadPath + FilteredFile;

    public static string CurrentExtraManifestPath => ExtraLocalDownloadPath + ManifestFile;

    public static string LastedExtraManifestPath => ExtraLocalDownloadPath + LastedExtraFile;

    public static string TempExtraManifestPath => ExtraLocalDownloadPath + HistoryFile;

    public static string GetLocalPathByType(PatchType type) =>
        type switch
        {
            PatchType.CurrentManifest => CurrentManifestPath,
            PatchType.InnerManifest => InnerManifestPath,
            PatchType.LastedManifest => LastedManifestPath,
            PatchType.TempManifest => TempManifestPath,
            PatchType.FilteredManifest => FilteredManifestPath,
            PatchType.CurrentExtraManifestPath => CurrentExtraManifestPath,
            PatchType.LastedExtraManifest => LastedExtraManifestPath,
            PatchType.TempExtraManifest => TempExtraManifestPath,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
        };
}
