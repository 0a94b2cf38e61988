using System.Collections.Concurrent;
using System.Net.Sockets;
using static System.Net.Sockets.SocketError;

namespace Veltrane.Model;

/// <summary>
/// Sends the frames of one socket in the order of their pushing. Whoever pushes the first frame becomes the sender; the frames
/// that others push meanwhile leave with its sends.
/// </summary>
public sealed class SendController(Socket socket)
{
    readonly ConcurrentQueue<Packet> sendQueue = new();
    readonly SendBuffer sendingBuffer = new();
    int messageCount;
    int sendingMessageCount;

    /// <summary>Frames pushed and not yet sent.</summary>
    public int MessageCount => messageCount;

    public void Push(Packet packet)
    {
        sendQueue.Enqueue(packet);
        if (Interlocked.Increment(ref messageCount) != 1)
        {
            return;
        }

        if (socket.Connected)
        {
            _ = SendQueued();
        }
        else
        {
            Log.Warn("[SendController] socket is not connected.");
        }
    }

    /// <summary>Ends when all is sent, or for ever when the socket fails: the count then stays up, so that nobody starts again.</summary>
    async Task SendQueued()
    {
        try
        {
            do
            {
                TryFillBuffer();
                sendingBuffer.Consume(await socket.SendAsync(sendingBuffer.Data.AsMemory(0, sendingBuffer.HeadOffset)));
            } while (sendingBuffer.HasData || !HandOver());
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            // A connection that is gone is no fault of the sending: its receiving side notices and reports it.
            if (
                exception is SocketException { SocketErrorCode: not (ConnectionReset or ConnectionAborted or Shutdown or OperationAborted) }
            )
            {
                Log.Error("send data failed.");
            }

            sendingBuffer.Clear();
        }
    }

    void TryFillBuffer()
    {
        while (sendQueue.TryDequeue(out var packet))
        {
            sendingMessageCount++;
            packet.WriteTo(sendingBuffer);
        }
    }

    /// <summary>True when no frame came in meanwhile: the next push finds a new sender.</summary>
    bool HandOver()
    {
        var sent = sendingMessageCount;
        sendingMessageCount = 0;
        return Interlocked.Add(ref messageCount, -sent) == 0;
    }
}
