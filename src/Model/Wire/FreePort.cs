using System.Net;
using System.Net.Sockets;

namespace Veltrane.Model;

/// <summary>
/// Finds ports on which nobody listens, among those that the system does not lend to outgoing connections. So a server that is started
/// again finds its old one free; and a client that knocks meanwhile cannot be lent that very port, and talk to itself.
/// </summary>
public static class FreePort
{
    const int First = 10_000;
    const int Last = 32_000;

    public static int Find()
    {
        while (true)
        {
            using var listener = new TcpListener(IPAddress.Loopback, Random.Shared.Next(First, Last));
            try
            {
                listener.Start();
                return ((IPEndPoint)listener.LocalEndpoint).Port;
            }
            catch (SocketException)
            {
                // Somebody else has it.
            }
        }
    }
}
