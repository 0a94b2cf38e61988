/*
 * Answers a cutscene dungeon start with a result code and the stage's play data.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_CUTSCENE_DUNGEON_START_ACK)]
public sealed partial class ZVMPacket_CUTSCENE_DUNGEON_START_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMStagePlayData stagePlayData = new();
}
