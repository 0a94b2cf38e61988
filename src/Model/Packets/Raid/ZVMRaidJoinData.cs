/*
 * Describes one participant in a raid, with their damage and tries; raid details, raid results and
 * the co-op reply all nest it in lists.
 */
namespace ClientPacket.Raid;

public sealed partial class ZVMRaidJoinData : ISerializable
{
    public long userUID;
    public long friendCode;
    public string? nickName;
    public int mainUnitID;
    public int mainUnitSkinID;
    public float damage;
    public bool highScore;
    public short tryCount;
    public ZVMGuildSimpleData guildData = new();
    public bool tryAssist;
    public int level;
}
