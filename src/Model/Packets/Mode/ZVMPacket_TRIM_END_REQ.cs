/*
 * Asks to finish the run of the trim with the given id.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_TRIM_END_REQ)]
public sealed partial class ZVMPacket_TRIM_END_REQ : ISerializable
{
    public int trimId;
}
