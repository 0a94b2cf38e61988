/*
 * Asks for a pause state; false in isPause asks for no pause.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_PAUSE_REQ)]
public sealed partial class ZVMPacket_GAME_PAUSE_REQ : ISerializable
{
    public bool isPause;
    public bool isPauseEvent;
}
