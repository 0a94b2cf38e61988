namespace Veltrane.Client;

public static class ZVCUniConnect
{
    /// <summary>Cuts both connections as a lost network would, to try the way back.</summary>
    public static void DisconnectTest()
    {
        var manager = ZVCScenManager.GetScenManager();
        manager?.GetConnectLogin().SimulateDisconnect();
        manager?.GetConnectGame().SimulateDisconnect();
    }
}
