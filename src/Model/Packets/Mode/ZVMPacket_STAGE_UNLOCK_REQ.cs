/*
 * Asks to unlock the stage with the given id.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_STAGE_UNLOCK_REQ)]
public sealed partial class ZVMPacket_STAGE_UNLOCK_REQ : ISerializable
{
    public int stageId;
}
