using System.Collections;

namespace Veltrane.Client;

public sealed partial class ZVCPatcherManager
{
    /// <summary>Still nothing is downloaded: the servers are those of the start options.</summary>
    IEnumerator UpdateDownloadConfigProcess()
    {
        ZVCConnectionInfo.SetLoginServerInfo(ZVCConnectionInfo.LOGIN_SERVER_TYPE.Default, "127.0.0.1", 22000, null);
        yield break;
    }
}
