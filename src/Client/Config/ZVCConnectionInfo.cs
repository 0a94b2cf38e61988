using System.Text.Json.Nodes;

namespace Veltrane.Client;

/// <summary>Which servers there are; still only one for the sign-in.</summary>
public static class ZVCConnectionInfo
{
    public enum LOGIN_SERVER_TYPE
    {
        None,
        Default,
        Korea,
        Global,
        Max,
    }

    public static string ServiceIP { get; private set; } = "127.0.0.1";

    public static int ServicePort { get; private set; } = 22000;

    public static void SetLoginServerInfo(LOGIN_SERVER_TYPE type, string address, int port, JsonArray? defaultTagSet) =>
        (ServiceIP, ServicePort) = (address, port);

    public static void Clear()
    {
    }
}
