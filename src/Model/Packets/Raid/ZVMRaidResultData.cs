/*
 * Combines a raid's state with one player's own score in it, so it repeats fields of both
 * ZVMRaidDetailData and ZVMRaidJoinData; the participants' scores stay in raidJoinDataList.
 */
namespace ClientPacket.Raid;

public sealed partial class ZVMRaidResultData : ISerializable
{
    public long raidUID;
    public int stageID;
    public long userUID;
    public long friendCode;
    public string? nickname;
    public int mainUnitID;
    public int mainUnitSkinID;
    public int cityID;
    public float curHP;
    public float maxHP;
    public bool isCoop;

    /// <summary>UTC, in ticks.</summary>
    public long expireDate;

    public bool highScore;
    public short tryCount;
    public float damage;
    public bool tryAssist;
    public int seasonID;
    public List<ZVMRaidJoinData> raidJoinDataList = [];
}
