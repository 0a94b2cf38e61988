/*
 * Announces an emoticon with the uid of the user who sent it.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_EMOTICON_NOT)]
public sealed partial class ZVMPacket_GAME_EMOTICON_NOT : ISerializable
{
    public long senderUserUID;
    public int emoticonID;
}
