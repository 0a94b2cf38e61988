/*
 * Asks to reset the fierce boss that fierceBossId names.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_BOSS_RESET_REQ)]
public sealed partial class ZVMPacket_FIERCE_BOSS_RESET_REQ : ISerializable
{
    public int fierceBossId;
}
