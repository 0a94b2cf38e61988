/*
 * Answers a play count reset with the stage's play data and the item spent, null until set.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_RESET_STAGE_PLAY_COUNT_ACK)]
public sealed partial class ZVMPacket_RESET_STAGE_PLAY_COUNT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMStagePlayData stagePlayData = new();
    public ZVMItemMiscData? costItemData;
}
