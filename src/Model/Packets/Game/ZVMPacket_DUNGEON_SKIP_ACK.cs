/*
 * Answers a dungeon skip with stage play data, a list of reward sets, the items charged and the
 * loyalty of updated units; lists start empty.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_DUNGEON_SKIP_ACK)]
public sealed partial class ZVMPacket_DUNGEON_SKIP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMStagePlayData stagePlayData = new();
    public List<ZVMDungeonRewardSet> rewardDatas = [];
    public List<ZVMItemMiscData> costItems = [];
    public List<UnitLoyaltyUpdateData> updatedUnits = [];
}
