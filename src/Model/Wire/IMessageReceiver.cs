namespace Veltrane.Model;

/// <summary>Takes the messages that arrive on a connection, on whatever thread decodes them.</summary>
public interface IMessageReceiver
{
    void Enqueue(ISerializable message, ushort packetId);
}
