namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>The release that the patch server offers, for the sign-in screen and the options.</summary>
    public static string PatchVersion { get; set; } = "";

    /// <summary>The patch version of the extra set of files.</summary>
    public static string PatchVersionEA { get; set; } = "";

    /// <summary>Loose scripts that come beside the bundles.</summary>
    public static string GetExtraDownloadPath() => Path.Combine(StartOptions.Current.DataFolder, "ExtraAsset/");
}
