using System.Net;
using System.Net.Sockets;
using Veltrane.Client;

namespace Veltrane.Bench;

/// <summary>Damaged frames over real connections: each has to end exactly once, and the next one has to work.</summary>
static class ConnectionFuzz
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(10);

    /// <summary>The connections that ended not at all, or more than once.</summary>
    public static int CountWrong(FrameMutator frames, int connections)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var wrong = 0;
        for (var i = 0; i < connections; i++)
        {
            if (!EndsOnce(listener, frames.Next()))
            {
                wrong++;
            }
        }

        return wrong;
    }

    static bool EndsOnce(TcpListener listener, byte[] frame)
    {
        var ends = 0;
        using var connected = new ManualResetEventSlim();
        var port = ((IPEndPoint)listener.LocalEndpoint).Port;
        using var connection = Connection.Create("127.0.0.1", port, "fuzz", _ => connected.Set(), patience);
        connection.OnDisconnected += _ => Interlocked.Increment(ref ends);
        using (var peer = listener.AcceptSocket())
        {
            if (!connected.Wait(patience) || !connection.IsConnected)
            {
                return false;
            }

            peer.Send(frame);
        }

        SpinWait.SpinUntil(() => Volatile.Read(ref ends) > 0, patience);
        connection.CloseConnection();
        return ends == 1 && !connection.IsConnected;
    }
}
