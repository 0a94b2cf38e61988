/*
 * Announces a pack of game sync data stamped with its game time; the pack is null unless set.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT)]
public sealed partial class ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT : ISerializable
{
    public float gameTime;
    public ZVMGameSyncDataPack? gameSyncDataPack;
}
