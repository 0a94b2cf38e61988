namespace ClientPacket.Guild;

public sealed partial class GuildDungeonArena : ISerializable
{
    public int arenaIndex;
    public int totalMedalCount;

    /// <summary>Who plays it now; 0 while it is free.</summary>
    public long playUserUid;
}
