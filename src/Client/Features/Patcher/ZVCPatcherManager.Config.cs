using System.Collections;

namespace Veltrane.Client;

public sealed partial class ZVCPatcherManager
{
    bool isLoginMsgRequested;

    IEnumerator UpdateDownloadConfigProcess()
    {
        var spinner = StartRoutine(ShowWaitSoon());
        yield return ServerInformation.FetchConfig(SetResult);
        StopRoutine(spinner);
        m_ZVM_UI_WAIT?.Hide();
    }

    /// <summary>Shows the wait box after a moment, since most answers come before that.</summary>
    IEnumerator ShowWaitSoon()
    {
        yield return Wait.RealSeconds(1);
        m_ZVM_UI_WAIT?.Show();
    }

    void SetResult(ZVC_PUBLISHER_RESULT_CODE resultCode) => m_eResultCode = resultCode;

    /// <summary>What to tell players while the login server does not answer. Each failure allows another try.</summary>
    IEnumerator UpdateLoginMsg()
    {
        isLoginMsgRequested = true;
        try
        {
            if (ConfigDocuments.Read(Path.Combine(BuiltInAssets.Folder, ConfigDocuments.AddressFile)) is not { } addressFile)
            {
                yield break;
            }

            var isSaved = false;
            yield return ConfigDocuments.Fetch(addressFile, false, success => isSaved = success);
            if (isSaved && ConfigDocuments.Read(ConfigDocuments.ConfigPath) is { } config)
            {
                ShowLoginMsg(ZVCConnectionInfo.s_LoginFailMsg = config.TextOf("LOGIN_FAIL_MSG"));
            }
        }
        finally
        {
            isLoginMsgRequested = false;
        }
    }

    void ShowLoginMsg(string message)
    {
        if (m_TagListRequestMsg is null)
        {
            return;
        }

        m_TagListRequestMsg.Text = message;
        m_TagListRequestMsg.Object.Show();
    }
}
