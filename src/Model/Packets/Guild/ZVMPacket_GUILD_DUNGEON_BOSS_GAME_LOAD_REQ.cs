/*
 * Asks to load a boss fight with the chosen deck and stage.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_BOSS_GAME_LOAD_REQ)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_BOSS_GAME_LOAD_REQ : ISerializable
{
    public byte selectDeckIndex;
    public int bossStageId;
}
