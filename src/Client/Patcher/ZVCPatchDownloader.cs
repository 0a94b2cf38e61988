/*
 * Sets the contract of a patch downloader: a version check, an unload, and two states that only
 * derived classes can set. Instance is null, so callers that go through it must cope with having
 * no downloader.
 */
namespace Veltrane.Client;

/// <summary>Still nobody downloads anything.</summary>
public abstract class ZVCPatchDownloader : Component
{
    public enum BuildStatus
    {
        /// <summary>
        /// The zero value, so a new downloader starts here.
        /// </summary>
        Unchecked,
        UpToDate,
        UpdateAvailable,
        RequireAppUpdate,
        Error,
    }

    public enum VersionStatus
    {
        Unchecked,
        UpToDate,
        RequireDownload,
        Downloading,
        Error,
    }

    public static ZVCPatchDownloader? Instance => null;

    public BuildStatus BuildCheckStatus { get; protected set; }

    public VersionStatus VersionCheckStatus { get; protected set; }

    public bool ProloguePlay { get; set; }

    public abstract void CheckVersion(List<string> lstVariants, bool bIntegrityCheck);

    public abstract void Unload();
}
