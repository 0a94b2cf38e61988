namespace Veltrane.Model;

/// <summary>A message or wire record: one operation writes it, reads it and measures it, depending on the stream.</summary>
public interface ISerializable
{
    void Serialize(IPacketStream stream);
}
