using System.Collections;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Veltrane.Client;

// The files that say which version is current, and what belongs to it.
public abstract partial class ZVCPatchDownloader
{
    /// <summary>Fresh numbers in each address keep caches out.</summary>
    public static string GetVersionFileDownLoadPath(string downloadServerAddress, bool useExtraPath) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{downloadServerAddress}{(useExtraPath ? _extraAssetPath : Utility.GetPlatformName())}{ZVCConnectionInfo.VersionJson}?p={RandomNumber()}{RandomNumber()}"
        );

    /// <summary>For routines: <see cref="_versionJson"/>, or none and the error.</summary>
    IEnumerator VersionFileDownload(string versionFilePath)
    {
        using var request = WebRequest.Text(versionFilePath);
        yield return request;
        (_versionJson, m_webRequestError) = (null, request.Error);
        if (!request.IsSuccess)
        {
            yield break;
        }

        try
        {
            _versionJson = JsonNode.Parse(request.Body);
        }
        catch (JsonException fault)
        {
            m_webRequestError = fault.Message;
        }
    }

    IEnumerator DownloadAppVersion(bool extra)
    {
        DebugLog("[DownloadAppVersion] DownLoader version file getting...");
        var server = ZVCConnectionInfo.DownloadServerAddress;
        var address = GetVersionFileDownLoadPath(server, extra);
        yield return VersionFileDownload(address);
        if (_versionJson is null)
        {
            DebugLog($"[DownloadAppVersion] Fail VersionFileDownload [Error:{m_webRequestError}][Path:{address}]");
            server = ZVCConnectionInfo.DownloadServerAddress2;
            address = GetVersionFileDownLoadPath(server, extra);
            yield return VersionFileDownload(address);
        }

        if (_versionJson is null)
        {
            ErrorLog($"[DownloadAppVersion] Fail VersionFileDownload2 [Error:{m_webRequestError}][Path:{address}]");
            FailCheck(ZVCStringTable.GetString("SI_DP_PATCHER_FAIL_VERSION"));
        }
        else
        {
            TakeVersion(_versionJson, server, extra);
        }
    }

    void TakeVersion(JsonNode document, string server, bool extra)
    {
        if (FirstVersion(document) is not { Length: > 0 } version)
        {
            ErrorLog($"[DownloadAppVersion] Not found downLoader version _ {document.ToJsonString()}");
            CheckVersionImplAfterProcess(BuildStatus.RequireAppUpdate, VersionStatus.Unchecked, "");
            return;
        }

        if (extra)
        {
            ZVCUtil.PatchVersionEA = version;
        }
        else
        {
            ZVCUtil.PatchVersion = version;
        }

        SetBaseDownloadPath(server, version, extra);
        CheckVersionImplAfterProcess(BuildStatus.UpToDate, VersionStatus.Unchecked, "");
        DebugLog("[DownloadAppVersion] Found downLoader version");
    }

    static string? FirstVersion(JsonNode document) =>
        document is JsonObject root
        && root["versionList"] is JsonArray { Count: > 0 } list
        && list[0] is JsonObject first
        && first["version"] is JsonValue value
        && value.TryGetValue(out string? version)
            ? version
            : null;

    IEnumerator DownloadLastedManifest(bool extra)
    {
        _successDownloadLastedManifest = false;
        yield return PatchManifestManager.DownloadLastedManifest(extra);
        if (!PatchManifestManager.SuccessLastedManifest)
        {
            ErrorLog($"[extra:{extra}] LastedManifest download fail");
            FailCheck(ZVCStringTable.GetString("SI_DP_PATCHER_FAIL_PATCHDATA"));
            yield break;
        }

        if (extra)
        {
            PatchManifestManager.LoadExtraLastedManifest();
        }
        else
        {
            PatchManifestManager.LoadLastedManifest();
        }

        _successDownloadLastedManifest = true;
    }

    IEnumerator GetDownloadFiles(List<string> lstVariants, bool extra)
    {
        var (history, current, lasted) = extra
            ? (
                PatchManifestManager.LoadDownloadHistoryExtraManifest(),
                PatchManifestManager.LoadCurrentExtraManifest(),
                PatchManifestManager.GetLastedExtraPatchInfo()!
            )
            : (
                PatchManifestManager.LoadDownloadHistoryManifest(),
                PatchManifestManager.LoadCurrentManifest(),
                PatchManifestManager.GetLastedPatchInfo()!
            );

        // The history also lists what an interrupted download has brought.
        var present = current.Append(history);
        if (!extra)
        {
            lasted = PatchManifestManager.CreateFilteredManifestInfo(lasted, lstVariants);
        }

        var files = extra ? _extraFilesToDownload : _filesToDownload;
        yield return PatchManifestManager.GetDownloadList(
            files,
            present.m_dicPatchInfo.Count > 0,
            present,
            lasted,
            extra ? ExtraLocalDownloadPath : LocalDownloadPath,
            m_bIntegrityCheck,
            onIntegrityCheckProgress
        );
        DebugLog(
            $"[extra:{extra}][curVer:{present.VersionString} => lastedVer:{lasted.VersionString}][downLoadListCount:{files.Count}] Download list created "
        );
    }
}
