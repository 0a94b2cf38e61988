using System.Collections;

namespace Veltrane.Client;

public sealed partial class ZVCPatcherManager
{
    bool isLoginMsgRequested;

    IEnumerator UpdateDownloadConfigProcess() => ServerInformation.FetchConfig(SetResult);

    void SetResult(ZVC_PUBLISHER_RESULT_CODE resultCode) => m_eResultCode = resultCode;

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
