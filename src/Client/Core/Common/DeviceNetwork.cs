namespace Veltrane.Client;

public static class DeviceNetwork
{
    /// <summary>
    /// Desktops do not ask the system: it says no on a machine that has nothing but itself, and the server may well run there. A server
    /// that is away is told by its own name.
    /// </summary>
    public static bool IsReachable { get; set; } = true;
}
