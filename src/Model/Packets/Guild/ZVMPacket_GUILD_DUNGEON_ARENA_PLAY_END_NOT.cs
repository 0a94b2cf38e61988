namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_ARENA_PLAY_END_NOT)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_END_NOT : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long playedUserUid;
    public int arenaId;

    /// <summary>The arena's new medal total, not the medals of this play.</summary>
    public int totalGrade;
}
