/*
 * Describes a past opponent for a revenge match: the fields of AsyncPvpTarget plus the earlier
 * result and whether revenge is still possible.
 */
namespace ClientPacket.Pvp;

public sealed partial class RevengePvpTarget : ISerializable
{
    public int userLevel;
    public string? userNickName;
    public long userFriendCode;
    public int rank;
    public int score;
    public int tier;
    public int mainUnitId;
    public int mainUnitSkinId;
    public int selfieFrameId;
    public bool revengeAble;
    public PVP_RESULT result;
    public ZVMAsyncDeckData asyncDeck = new();
    public ZVMGuildSimpleData guildData = new();
}
