/*
 * Accepts the pending option change of one ship module; the candidate itself is not sent back.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ)]
public sealed partial class ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ : ISerializable
{
    public long shipUid;
    public int moduleId;
}
