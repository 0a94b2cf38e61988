namespace Veltrane.Model;

/// <summary>
/// A message or wire record: one operation writes it, reads it and measures it, depending on the stream.
/// Declare the type <c>partial</c> with its fields in wire order and leave the operations to the generator.
/// </summary>
public interface ISerializable
{
    void Serialize(IPacketStream stream);

    // The generator fills these three with direct code for each stream. A type that writes Serialize by hand needs none of them.
    void Serialize(PacketWriter writer) => Serialize((IPacketStream)writer);

    void Serialize(PacketReader reader) => Serialize((IPacketStream)reader);

    void Serialize(PacketSizeChecker checker) => Serialize((IPacketStream)checker);
}
