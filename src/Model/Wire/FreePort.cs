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

    static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(10);

    /// <param name="last">Wanted again, if it is free; 0 for any.</param>
    public static int Find(int last = 0)
    {
        if (last > 0 && IsFree(last))
        {
            return last;
        }

        int port;
        do
        {
            port = Random.Shared.Next(First, Last);
        } while (!IsFree(port));

        return port;
    }

    /// <summary>The system may take a moment to give back what a killed program held.</summary>
    public static void Await(int port) => SpinWait.SpinUntil(() => IsFree(port), LongestWait);

    static bool IsFree(int port)
    {
        using var listener = new TcpListener(IPAddress.Loopback, port);
        try
        {
            listener.Start();
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }
}
