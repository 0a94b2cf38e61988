using System.Net;
using System.Net.Sockets;

namespace Veltrane.LocalServer;

/// <summary>
/// Finds ports that the system does not lend to outgoing connections. So a server that is started again finds its old one free; and a client
/// that knocks meanwhile cannot be lent that very port, and talk to itself.
/// </summary>
static class FreePort
{
    const int First = 20000;
    const int Last = 32000;

    /// <param name="port">0: any.</param>
    public static int OrAny(int port)
    {
        while (port == 0)
        {
            var tried = Random.Shared.Next(First, Last);
            using var listener = new TcpListener(IPAddress.Loopback, tried);
            try
            {
                listener.Start();
                port = tried;
            }
            catch (SocketException)
            {
                // Somebody else has it.
            }
        }

        return port;
    }
}
