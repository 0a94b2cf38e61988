namespace Veltrane.Model;

/// <summary>Takes the messages that arrive on a connection, on whatever thread decodes them.</summary>
public interface IMessageReceiver
{
    /// <summary>In bytes, as a frame and unfolded. A longer one ends the connection.</summary>
    int MaxMessageLength => Packet.MaxTotalLength;

    void Enqueue(ISerializable message, ushort packetId);
}
