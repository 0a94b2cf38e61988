/*
 * Rearms one owned unit, given by UID, into the form named by rearmamentId.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_REARMAMENT_UNIT_REQ)]
public sealed partial class ZVMPacket_REARMAMENT_UNIT_REQ : ISerializable
{
    public long unitUid;
    public int rearmamentId;
}
