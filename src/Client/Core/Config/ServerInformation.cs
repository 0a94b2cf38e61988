/*
 * Runs the start's server lookups as routines that report through a callback. FetchConfig
 * downloads the document named by the address file and applies it to ZVCConnectionInfo and
 * ZVCDownloadConfig, while FetchServers loads the publisher's list into ZVCConnectionInfo.
 * FetchTags comes after one of them has named a login server, because reading ServiceIP throws
 * while there is no entry for the current type.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

/// <summary>Where the servers are, and which contents they serve: the first steps of each start. Each tells its result once.</summary>
public static class ServerInformation
{
    /// <summary>The program knows one address. The document there names all servers.</summary>
    public static IEnumerator FetchConfig(Action<ZVC_PUBLISHER_RESULT_CODE> onResult)
    {
        Log.Debug("VTConfigServerAddressPath : " + ConfigDocuments.AddressPath);
        if (ConfigDocuments.Read(ConfigDocuments.AddressPath) is not { } addressFile)
        {
            // Having no address file is no failure: the start goes on with whatever servers are
            // already set.
            onResult(NPRC_OK);
            yield break;
        }

        Log.Debug("VTConfigServerAddress exist");
        if (addressFile.TextOf("languageTag") is { Length: > 0 } language)
        {
            // Set before the download, so it holds even if that fails. The tag has to match a
            // member of ZVM_NATIONAL_CODE in exact case, since Enum.Parse throws on an unknown
            // name.
            ZVCPublisherModule.Localization.SetDefaultLanage(Enum.Parse<ZVM_NATIONAL_CODE>(language));
        }

        // A routine cannot return a value, so the callback writes to this captured local. Fetch
        // calls it before it ends, so the value is settled once this routine resumes.
        var isSaved = false;
        yield return ConfigDocuments.Fetch(addressFile, ZVCDefineManager.DEFINE_PIRREK, success => isSaved = success);
        if (isSaved)
        {
            // Reads back the file that Fetch has just written.
            Apply(ConfigDocuments.Read(ConfigDocuments.ConfigPath));
        }

        onResult(isSaved ? NPRC_OK : NPRC_SERVERINFO_FAIL_FETCH_DOWNLOAD_ADDRESS);
    }

    /// <summary>For editions whose publisher keeps the list of servers.</summary>
    public static IEnumerator FetchServers(Action<ZVC_PUBLISHER_RESULT_CODE> onResult)
    {
        var address = ZVCPublisherModule.ServerInfo.GetServerConfigPath();
        Log.Debug("ServerInfo from " + address);
        using var request = WebRequest.Text(address);
        yield return request;
        if (request.IsSuccess)
        {
            ZVCConnectionInfo.LoadFromJSON(request.Body);
        }
        else
        {
            Log.Error(request.Error);
        }

        onResult(request.IsSuccess ? NPRC_OK : NPRC_SERVERINFO_FAIL_SERVERINFO_UPDATE);
    }

    /// <summary>Asks the login server for its contents version and tags.</summary>
    public static IEnumerator FetchTags(Action<ZVC_PUBLISHER_RESULT_CODE> onResult)
    {
        Log.Debug($"Trying to retrieve server tag from {ZVCConnectionInfo.ServiceIP}");
        yield return ContentsVersionChecker.GetVersion(
            ZVCConnectionInfo.ServiceIP,
            -1,
            ZVCPublisherModule.ServerInfo.GetUseLocalSaveLastServerInfoToGetTags()
        );
        // GetVersion leaves its answer in the static Ack; null there means that none came.
        var isAnswered = ContentsVersionChecker.Ack is not null;
        ZVCPublisherModule.Statistics.LogClientAction(
            isAnswered
                ? ZVCPublisherModule.ZVCPMStatistics.eClientAction.Patch_TagProvided
                : ZVCPublisherModule.ZVCPMStatistics.eClientAction.Patch_TagGetFailed
        );
        onResult(isAnswered ? NPRC_OK : NPRC_SERVERINFO_FAIL_FETCH_TAG);
    }

    static void Apply(JsonObject? config)
    {
        if (config is null)
        {
            return;
        }

        ZVCConnectionInfo.DownloadServerAddress = config.TextOf("PatchServerAddress1");
        ZVCConnectionInfo.DownloadServerAddress2 = config.TextOf("PatchServerAddress2");
        ZVCDownloadConfig.s_ServerID = config.TextOf("ServerId");
        ZVCDownloadConfig.s_ServerName = config.TextOf("ServerName");
        // A port that is no number stops the start with an exception here, whereas
        // ZVCConfigFileData.From returns null for it.
        ZVCConnectionInfo.SetLoginServerInfo(
            ZVCConnectionInfo.LOGIN_SERVER_TYPE.Default,
            config.TextOf("VTLoginServerIP"),
            int.TryParse(config.TextOf("VTLoginServerPort"), CultureInfo.InvariantCulture, out var port)
                ? port
                : throw new InvalidDataException($"{ConfigDocuments.ConfigFile} names no port of the login server"),
            null
        );
        ZVCConnectionInfo.IgnoreVariantList.AddRange(config.TextsOf("IgnoreVariantList"));
        if (ZVCDefineManager.DEFINE_USE_CUSTOM_SERVERS)
        {
            // Has to follow the call of SetLoginServerInfo above: it replaces only the parts that
            // were saved, and the configured values must already stand for the rest.
            Redirect();
        }
    }

    /// <summary>Developers go on with the server that they used last.</summary>
    static void Redirect()
    {
        const ZVCConnectionInfo.LOGIN_SERVER_TYPE Default = ZVCConnectionInfo.LOGIN_SERVER_TYPE.Default;
        Log.Debug("Defined custom servers - checking for ServiceAddress Redirection");
        // ZVCContentsVersionManager.SaveTagToLocal writes this address and the port below, each
        // time it saves the tags.
        var address = StoredSettings.Store.GetString(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_IP);
        if (address.Length > 0)
        {
            Log.Debug($"ServiceIP Redirected [{ZVCConnectionInfo.ServiceIP}] -> [{address}]");
            // The port -1 is below 0 and so keeps the configured port.
            ZVCConnectionInfo.SetLoginServerInfo(Default, address, -1, null);
        }

        // Here 0 stands for nothing saved. Address and port are replaced independently: if only
        // port 22001 is saved, the configured address is used with 22001.
        var port = StoredSettings.Store.GetInt(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_PORT);
        if (port != 0)
        {
            Log.Debug($"ServicePort Redirected [{ZVCConnectionInfo.ServicePort}] -> [{port}]");
            ZVCConnectionInfo.SetLoginServerInfo(Default, "", port, null);
        }
    }
}
