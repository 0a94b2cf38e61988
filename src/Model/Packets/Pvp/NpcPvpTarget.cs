/*
 * Describes one NPC opponent; unlike AsyncPvpTarget it has an opened flag but no rank or guild.
 */
namespace ClientPacket.Pvp;

public sealed partial class NpcPvpTarget : ISerializable
{
    public int userLevel;
    public string? userNickName;
    public long userFriendCode;
    public int score;
    public int tier;
    public ZVMAsyncDeckData asyncDeck = new();
    public bool isOpened;
}
