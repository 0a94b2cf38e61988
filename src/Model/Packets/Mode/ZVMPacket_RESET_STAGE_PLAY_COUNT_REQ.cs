/*
 * Asks to reset the play count of one stage.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_RESET_STAGE_PLAY_COUNT_REQ)]
public sealed partial class ZVMPacket_RESET_STAGE_PLAY_COUNT_REQ : ISerializable
{
    public int stageId;
}
