/*
 * Puts a skin, given by id, on one owned unit, given by UID.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SET_UNIT_SKIN_REQ)]
public sealed partial class ZVMPacket_SET_UNIT_SKIN_REQ : ISerializable
{
    public long unitUID;
    public int skinID;
}
