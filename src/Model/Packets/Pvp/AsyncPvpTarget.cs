/*
 * Describes one asynchronous PvP opponent for the target lists: profile, standing, deck and guild,
 * with the friend code identifying the player.
 */
namespace ClientPacket.Pvp;

public sealed partial class AsyncPvpTarget : ISerializable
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
    public ZVMAsyncDeckData asyncDeck = new();
    public ZVMGuildSimpleData guildData = new();
}
