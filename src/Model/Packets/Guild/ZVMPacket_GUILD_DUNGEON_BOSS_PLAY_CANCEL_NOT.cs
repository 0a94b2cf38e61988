/*
 * Notifies that playUserUid's boss play was cancelled, so no result is carried.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_BOSS_PLAY_CANCEL_NOT)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_CANCEL_NOT : ISerializable
{
    public long playUserUid;
}
