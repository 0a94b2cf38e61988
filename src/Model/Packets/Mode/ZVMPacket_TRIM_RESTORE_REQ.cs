/*
 * Asks for a trim restore, keyed by interval rather than by trim id.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_TRIM_RESTORE_REQ)]
public sealed partial class ZVMPacket_TRIM_RESTORE_REQ : ISerializable
{
    public int trimIntervalId;
}
