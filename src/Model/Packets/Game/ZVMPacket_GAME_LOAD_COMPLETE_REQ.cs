/*
 * Tells that loading is done; isIntrude marks entry into a running game and is false unless set.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_LOAD_COMPLETE_REQ)]
public sealed partial class ZVMPacket_GAME_LOAD_COMPLETE_REQ : ISerializable
{
    public bool isIntrude;
}
