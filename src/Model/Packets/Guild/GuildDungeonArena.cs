namespace ClientPacket.Guild;

public sealed partial class GuildDungeonArena : ISerializable
{
    public int arenaIndex;
    public int totalMedalCount;
    public long playUserUid;
}
