using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

// The program knows one address. What lies there names all servers.
public sealed partial class ZVCPatcherManager
{
    const int RegionalTries = 10;

    bool isLoginMsgRequested;

    IEnumerator UpdateDownloadConfigProcess()
    {
        m_eResultCode = NPRC_OK;
        Log.Debug("VTConfigServerAddressPath : " + ConfigDocuments.AddressPath);
        if (ConfigDocuments.Read(ConfigDocuments.AddressPath) is not { } addressFile)
            yield break;

        Log.Debug("VTConfigServerAddress exist");
        if (addressFile.TextOf("languageTag") is { Length: > 0 } language)
            ZVCPublisherModule.Localization.SetDefaultLanage(Enum.Parse<ZVM_NATIONAL_CODE>(language));

        for (var triesLeft = ZVCDefineManager.DEFINE_PIRREK ? RegionalTries : 1; triesLeft > 0; triesLeft--)
        {
            using var request = WebRequest.Text(addressFile.TextOf("address"));
            yield return request;
            if (request.IsSuccess)
            {
                m_ZVM_UI_WAIT?.Hide();
                ConfigDocuments.Save(request.Body);
                Apply(ConfigDocuments.Parse(request.Body));
                yield break;
            }

            Log.Error(request.Error);
            m_ZVM_UI_WAIT?.Show();
            if (triesLeft > 1)
                yield return Wait.RealSeconds(1);
        }

        m_ZVM_UI_WAIT?.Hide();
        m_eResultCode = NPRC_SERVERINFO_FAIL_FETCH_DOWNLOAD_ADDRESS;
    }

    static void Apply(JsonObject? config)
    {
        if (config is null)
            return;

        ZVCConnectionInfo.DownloadServerAddress = config.TextOf("PatchServerAddress1");
        ZVCConnectionInfo.DownloadServerAddress2 = config.TextOf("PatchServerAddress2");
        ZVCDownloadConfig.s_ServerID = config.TextOf("ServerId");
        ZVCDownloadConfig.s_ServerName = config.TextOf("ServerName");
        ZVCConnectionInfo.SetLoginServerInfo(
            ZVCConnectionInfo.LOGIN_SERVER_TYPE.Default,
            config.TextOf("VTLoginServerIP"),
            int.TryParse(config.TextOf("VTLoginServerPort"), CultureInfo.InvariantCulture, out var port)
                ? port
                : throw new InvalidDataException($"{ConfigDocuments.ConfigFile} names no port of the login server"),
            null);
        ZVCConnectionInfo.IgnoreVariantList.AddRange(config.TextsOf("IgnoreVariantList"));
        if (ZVCDefineManager.DEFINE_USE_CUSTOM_SERVERS)
            Redirect();
    }

    /// <summary>Developers go on with the server that they used last.</summary>
    static void Redirect()
    {
        const ZVCConnectionInfo.LOGIN_SERVER_TYPE Default = ZVCConnectionInfo.LOGIN_SERVER_TYPE.Default;
        Log.Debug("Defined custom servers - checking for ServiceAddress Redirection");
        var address = StoredSettings.Store.GetString(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_IP);
        if (address.Length > 0)
        {
            Log.Debug($"ServiceIP Redirected [{ZVCConnectionInfo.ServiceIP}] -> [{address}]");
            ZVCConnectionInfo.SetLoginServerInfo(Default, address, -1, null);
        }

        var port = StoredSettings.Store.GetInt(ZVMContentsVersionManager.m_LOCAL_SAVE_CONTENTS_TAG_LAST_SERVER_PORT);
        if (port != 0)
        {
            Log.Debug($"ServicePort Redirected [{ZVCConnectionInfo.ServicePort}] -> [{port}]");
            ZVCConnectionInfo.SetLoginServerInfo(Default, "", port, null);
        }
    }

    /// <summary>What to tell players while the login server does not answer. Each failure allows another try.</summary>
    IEnumerator UpdateLoginMsg()
    {
        isLoginMsgRequested = true;
        try
        {
            if (ConfigDocuments.Read(Path.Combine(BuiltInAssets.Folder, ConfigDocuments.AddressFile)) is not { } addressFile)
                yield break;

            using var request = WebRequest.Text(addressFile.TextOf("address"));
            yield return request;
            if (!request.IsSuccess)
            {
                Log.Error(request.Error);
                yield break;
            }

            ConfigDocuments.Save(request.Body);
            if (ConfigDocuments.Parse(request.Body) is { } config)
                ShowLoginMsg(ZVCConnectionInfo.s_LoginFailMsg = config.TextOf("LOGIN_FAIL_MSG"));
        }
        finally
        {
            isLoginMsgRequested = false;
        }
    }

    void ShowLoginMsg(string message)
    {
        if (m_TagListRequestMsg is null)
            return;

        m_TagListRequestMsg.Text = message;
        m_TagListRequestMsg.Object.Show();
    }
}
