/*
 * Describes one of the player's own raids, so it holds a city and status flags but no owner.
 */
namespace ClientPacket.Raid;

public sealed partial class ZVMMyRaidData : ISerializable
{
    public long raidUID;
    public int stageID;
    public int cityID;
    public float curHP;
    public float maxHP;
    public bool isCoop;
    public bool isNew;

    /// <summary>UTC, in ticks.</summary>
    public long expireDate;

    public int seasonID;
}
