/*
 * Describes a cooperative raid for listing: its owner, the boss's current and maximum health as
 * floats, its expiry, and who has joined.
 */
namespace ClientPacket.Raid;

public sealed partial class ZVMCoopRaidData : ISerializable
{
    public long raidUID;
    public int stageID;
    public long userUID;
    public long friendCode;
    public string? nickname;
    public int mainUnitID;
    public int mainUnitSkinID;
    public float curHP;
    public float maxHP;

    /// <summary>UTC, in ticks.</summary>
    public long expireDate;

    public int seasonID;
    public List<ZVMRaidJoinData> raidJoinDataList = [];
}
