/*
 * Reads a configuration document, takes the server addresses from it and looks up the version of
 * the release; together they give the address of the files. The steps do not start each other, so
 * the caller runs them in order: Init copies the address of the document, GetAddressOrLoginServer
 * fills the server properties, and GetVersionJson asks at the version address found there.
 * DownLoadAddress is then ready for GetPatchInfo. Failures in these steps go to versionJsonError
 * together with this patcher.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;
using PatchFileInfo = Veltrane.Model.ZVCPatchInfo.PatchFileInfo;

namespace Veltrane.Client;

/// <summary>
/// Walks the patcher's road from a configuration document that a developer names, and reports each failure. It fills the same folder as
/// the game's own patcher, but never touches what that one holds to be current.
/// </summary>
public sealed partial class TempPatcher(TempPatcher.VersionJsonError versionJsonError, TempPatcher.DownloadError downloadError)
{
    const string m_sExtraPath = "ExtraAsset";

    JsonNode? _versionJson;

    public delegate void VersionJsonError(VersionJsonErrorType errorType, TempPatcher patcher);

    public delegate void DownloadError(DownloadErrorType errorType, TempPatcher patcher);

    public enum VersionJsonErrorType
    {
        Ok,
        ConfigFilePathError,
        DownServerAddressFail,
        VersionListNodeIsNull,
        VersionJsonParseFail,
        PatchInfoFail,
    }

    public enum DownloadErrorType
    {
        Ok,
        FilesToDownloadIsNull,
        NotExistDownloadFile,
        ErrorStop,
        DownLoadError,
    }

    public enum LogType
    {
        Debug,
        Warn,
        Error,
    }

    /// <summary>The server of a new tool; developers set their own.</summary>
    public static string DefaultServer { get; set; } = "http://127.0.0.1:22080";

    /// <summary>
    /// DefaultServer is read when the patcher is created, so a later change of it does not reach
    /// this one. A new value here takes effect with the next Init.
    /// </summary>
    public string BaseFileServerAddress { get; set; } = DefaultServer + "/PatchFiles/VTConfigDev.txt";

    public string DefaultVersionJson => "/version.json";

    public string PatchFileAddress { get; private set; } = "";

    public string VersionAddress { get; private set; } = "";

    public string ConfigAddress { get; private set; } = "";

    public string ServiceIP { get; private set; } = "";

    public int ServicePort { get; private set; }

    public string AssetBundleVersion { get; private set; } = "";

    /// <summary>This one is for the extra set.</summary>
    public bool UseExtraDownload { get; init; }

    /// <summary>
    /// Empty until a version is known, which GetPatchInfo reports as an invalid address. No slash
    /// is added after PatchFileAddress, so it must bring its own: "base/" with the extra set and
    /// version "12" gives "base/ExtraAsset/12/".
    /// </summary>
    public string DownLoadAddress => AssetBundleVersion.Length == 0 ? "" : $"{PatchFileAddress}{SetFolder}/{AssetBundleVersion}/";

    /// <summary>
    /// The version document and the files are both looked for under this folder, so the two
    /// addresses change together.
    /// </summary>
    string SetFolder => UseExtraDownload ? m_sExtraPath : Utility.GetPlatformName();

    public void Init()
    {
        // A list from an earlier configuration must not be downloaded from the new address.
        FilesToDownload = null;
        ConfigAddress = BaseFileServerAddress;
    }

    public IEnumerator GetAddressOrLoginServer()
    {
        using var request = WebRequest.Text(WithoutCache(ConfigAddress));
        yield return request;
        if (!request.IsSuccess)
        {
            SetLog($"connect fail => {request.Error}", LogType.Error);
            versionJsonError(VersionJsonErrorType.ConfigFilePathError, this);
            yield break;
        }

        if (ConfigDocuments.Parse(request.Body) is { } config)
        {
            TakeServers(config);
        }
        else
        {
            // A document that cannot be parsed is reported like one that cannot be reached; only
            // the latter also writes a log line here.
            versionJsonError(VersionJsonErrorType.ConfigFilePathError, this);
        }
    }

    public IEnumerator GetVersionJson()
    {
        // Cleared before the request, so that a failure does not leave the document of an earlier
        // call in place.
        _versionJson = null;
        using var request = WebRequest.Text(WithoutCache(VersionAddress));
        yield return request;
        if (!request.IsSuccess)
        {
            Fail(VersionJsonErrorType.DownServerAddressFail, $"connect fail => {request.Error}");
            yield break;
        }

        _versionJson = ConfigDocuments.Parse(request.Body);
        if (_versionJson is null)
        {
            Fail(VersionJsonErrorType.VersionJsonParseFail, "version json null");
        }
        else if (_versionJson["versionList"] is not JsonArray versions)
        {
            // This covers a missing node as well as one of another kind, since null is not a
            // JsonArray either.
            Fail(VersionJsonErrorType.VersionListNodeIsNull, "versionList is null");
        }
        else
        {
            // The first entry alone counts. An empty list, or a first entry that is not an object,
            // gives an empty version, with which DownLoadAddress stays empty.
            AssetBundleVersion = (versions.FirstOrDefault() as JsonObject)?.TextOf("version") ?? "";
            SetLog("version   => " + AssetBundleVersion, LogType.Debug);
        }
    }

    /// <summary>The mark brings the line into the tool's own log.</summary>
    public static void SetLog(string text, LogType type)
    {
        var line = PatchCheckController.LogKey + " " + text;
        switch (type)
        {
            case LogType.Debug:
                Log.Debug(line);
                break;
            case LogType.Warn:
                Log.Warn("[Warn] : " + line);
                break;
            case LogType.Error:
                Log.Error("[Error] : " + line);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(type), type, null);
        }
    }

    /// <summary>The document has one of two forms: that of the game's configuration, or that of a list of servers.</summary>
    void TakeServers(JsonObject config)
    {
        // The presence of this key tells the two forms apart, whatever its value.
        if (config["VTLoginServerIP"] is not null)
        {
            // The second address is used only where the first is missing; a first one that is
            // present but empty is still taken.
            PatchFileAddress = config.TextOf(config["PatchServerAddress1"] is null ? "PatchServerAddress2" : "PatchServerAddress1");
            VersionAddress = PatchFileAddress + SetFolder + DefaultVersionJson;
            (ServiceIP, ServicePort) = (config.TextOf("VTLoginServerIP"), PortOf(config, "VTLoginServerPort"));
            return;
        }

        PatchFileAddress = config.TextOf("cdn");
        // Here the document names the version file itself. Nothing is put between the folder and
        // that name, so the name needs its own leading slash, as DefaultVersionJson has.
        VersionAddress = PatchFileAddress + SetFolder + config.TextOf("versionJson");
        (ServiceIP, ServicePort) = (config.TextOf("ip"), PortOf(config, "port"));
    }

    void Fail(VersionJsonErrorType errorType, string text)
    {
        SetLog(text, LogType.Error);
        versionJsonError(errorType, this);
    }

    /// <summary>
    /// Text that is not a whole number gives port 0 and no error: "22x" becomes 0.
    /// </summary>
    static int PortOf(JsonObject config, string key) =>
        int.TryParse(config.TextOf(key), CultureInfo.InvariantCulture, out var port) ? port : 0;

    /// <summary>
    /// The random query makes a repeated request look new to a cache. The address must not have a
    /// query already, since the question mark is added in any case.
    /// </summary>
    static string WithoutCache(string address) => $"{address}?p={ZVCPatchDownloader.RandomNumber()}{ZVCPatchDownloader.RandomNumber()}";
}
