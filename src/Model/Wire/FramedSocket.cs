using System.Net.Sockets;

namespace Veltrane.Model;

/// <summary>
/// One end of an established connection: it sends and receives messages as frames. The client's connections and the local
/// server's are both built on it.
/// </summary>
public abstract class FramedSocket(Socket socket, string serverType) : IMessageReceiver, IDisposable
{
    readonly byte[] receiveBuffer = new byte[TailBuffer.BufferSize];
    readonly SendController sendController = new(socket);
    volatile bool established;
    int finalized;
    long sendSequence;
    long lastHeard;

    public bool IsConnected => established && finalized == 0 && Socket.Connected;

    /// <summary>The number of the last message sent; the first is 1.</summary>
    public long SendSequence => Volatile.Read(ref sendSequence);

    /// <summary>When the last bytes came from the other end, in <see cref="Environment.TickCount64"/>.</summary>
    public long LastHeard => Volatile.Read(ref lastHeard);

    /// <summary>Names this connection in the log.</summary>
    public string ServerType { get; } = serverType;

    /// <summary>Frames that wait to be sent.</summary>
    public int MessageCount => sendController.MessageCount;

    public virtual int MaxMessageLength => Packet.MaxTotalLength;

    protected Socket Socket { get; } = socket;

    /// <summary>Called on a worker thread, one message after another.</summary>
    public abstract void Enqueue(ISerializable message, ushort packetId);

    /// <summary>True when the message is queued, which any thread may ask for. A message that cannot be serialised throws.</summary>
    public bool Send(ISerializable? message)
    {
        if (message == null)
        {
            return false;
        }

        if (!IsConnected)
        {
            Log.Warn("socket connected == false");
            CloseConnection();
            return false;
        }

        if (Packet.Pack(message, Interlocked.Increment(ref sendSequence)) is not { } packet)
        {
            Log.Error($"data serializing failed. packetid:{PacketController.Instance.GetId(message)}");
            return false;
        }

        if (packet.PacketId != (ushort)ClientPacketId.kZVMPacket_HEART_BIT_REQ)
        {
            Log.Info($"<color=#FFFF00FF>{(ClientPacketId)packet.PacketId}</color>");
        }

        sendController.Push(packet);
        return true;
    }

    /// <summary>Closes once, whoever calls it and however often.</summary>
    public void CloseConnection()
    {
        if (Interlocked.Exchange(ref finalized, 1) != 0)
        {
            return;
        }

        try
        {
            if (established)
            {
                Socket.Shutdown(SocketShutdown.Both);
            }
        }
        catch (SocketException exception)
        {
            Log.Warn($"Shutdown failed. code:[{exception.ErrorCode}]{exception.SocketErrorCode} msg:{exception.Message}");
        }
        finally
        {
            Socket.Dispose();
            if (established)
            {
                OnClosed();
            }
        }
    }

    /// <summary>Lets go of the socket without telling anybody.</summary>
    public void Dispose()
    {
        Interlocked.Exchange(ref finalized, 1);
        Socket.Dispose();
    }

    /// <summary>For a message that was packed earlier; it gets its number now.</summary>
    protected void Send(Packet packet) => sendController.Push(packet.WithSequence(Interlocked.Increment(ref sendSequence)));

    /// <summary>Called once when an established connection is closed, on the thread that closes it.</summary>
    protected abstract void OnClosed();

    /// <summary>The socket is connected: from now on messages are received.</summary>
    protected void BeginReceive()
    {
        lastHeard = Environment.TickCount64;
        established = true;
        _ = Task.Run(Receive);
    }

    async Task Receive()
    {
        // The pipe belongs to this loop, so that closing on another thread never takes it away in mid-frame.
        using var receivePipe = new MemoryPipe();
        try
        {
            while (await Socket.ReceiveAsync(receiveBuffer) is var received and > 0)
            {
                Volatile.Write(ref lastHeard, Environment.TickCount64);
                receivePipe.Write(receiveBuffer, 0, received);
                if (Packet.ProcessRecv(receivePipe, this))
                {
                    continue;
                }

                Log.Warn("packet process Recv fail");
                return;
            }

            Log.Info("OnRecvCallback transferred zero");
        }
        catch (Exception exception) when (exception is SocketException or ObjectDisposedException)
        {
            Log.Info($"OnRecvCallback transferred zero, {exception.Message}");
        }
        catch (Exception exception)
        {
            Log.Error($"{ServerType} receive failed. {exception}");
        }
        finally
        {
            CloseConnection();
        }
    }
}
