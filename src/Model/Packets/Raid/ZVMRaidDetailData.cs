/*
 * Describes one raid: its user, stage, city, and current and maximum HP, with the participants
 * nested as ZVMRaidJoinData in a list that starts empty.
 */
namespace ClientPacket.Raid;

public sealed partial class ZVMRaidDetailData : ISerializable
{
    public long raidUID;
    public int stageID;
    public long userUID;
    public long friendCode;
    public int cityID;
    public float curHP;
    public float maxHP;
    public bool isCoop;
    public bool isNew;

    /// <summary>UTC, in ticks.</summary>
    public long expireDate;

    public List<ZVMRaidJoinData> raidJoinDataList = [];
    public int seasonID;
}
