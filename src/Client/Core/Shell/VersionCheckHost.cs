namespace Veltrane.Client;

/// <summary>Joins the version check to the servers, the stored tags and the clock.</summary>
public sealed class VersionCheckHost : IVersionCheckHost
{
    public int ServicePort => ZVCConnectionInfo.ServicePort;

    public void SetLoginServer(string address, int port) =>
        ZVCConnectionInfo.SetLoginServerInfo(ZVCConnectionInfo.CurrentLoginServerType, address, port, null);

    public void SaveTagToLocal() => ZVCContentsVersionManager.SaveTagToLocal();

    public void SynchronizeClock(DateTime utcTime, TimeSpan utcOffset) => ZVCSynchronizedTime.OnRecv(utcTime, utcOffset);
}
