/*
 * Asks to show an emoticon; only its id is sent, with no sender uid.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_EMOTICON_REQ)]
public sealed partial class ZVMPacket_GAME_EMOTICON_REQ : ISerializable
{
    public int emoticonID;
}
