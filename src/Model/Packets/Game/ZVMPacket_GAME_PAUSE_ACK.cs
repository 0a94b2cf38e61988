/*
 * Answers a pause request with both flags, so pause and pause event can differ.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_PAUSE_ACK)]
public sealed partial class ZVMPacket_GAME_PAUSE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public bool isPause;
    public bool isPauseEvent;
}
