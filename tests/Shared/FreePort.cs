using System.Net;
using System.Net.Sockets;

namespace Veltrane.Tests;

/// <summary>
/// A port on which nobody listens, for servers that are away or come back. It lies below those that systems hand out by
/// themselves: one of them could belong to somebody else a moment later.
/// </summary>
static class FreePort
{
    public static int Find()
    {
        while (true)
        {
            using var listener = new TcpListener(IPAddress.Loopback, Random.Shared.Next(10_000, 32_000));
            try
            {
                listener.Start();
                return ((IPEndPoint)listener.LocalEndpoint).Port;
            }
            catch (SocketException)
            {
                // Taken: try another.
            }
        }
    }
}
