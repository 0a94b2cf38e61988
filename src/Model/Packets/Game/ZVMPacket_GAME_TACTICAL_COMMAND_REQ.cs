/*
 * Asks to use a tactical command, named by the short TCID.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_TACTICAL_COMMAND_REQ)]
public sealed partial class ZVMPacket_GAME_TACTICAL_COMMAND_REQ : ISerializable
{
    public short TCID;
}
