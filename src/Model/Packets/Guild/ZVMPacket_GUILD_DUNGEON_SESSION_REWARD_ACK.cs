/*
 * Answers a session reward claim with the stage reached, health left, clear points and two lists,
 * keeping artifacts apart from other rewards.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_SESSION_REWARD_ACK)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int stageIndex;
    public long remainHp;
    public int clearPoint;
    public List<ZVMItemMiscData> rewardList = [];
    public List<ZVMItemMiscData> artifactReward = [];
}
