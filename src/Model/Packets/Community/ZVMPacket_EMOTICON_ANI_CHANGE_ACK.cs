/*
 * Answers an animation emoticon change with an error code and the preset slot and emoticon.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_EMOTICON_ANI_CHANGE_ACK)]
public sealed partial class ZVMPacket_EMOTICON_ANI_CHANGE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int presetIndex;
    public int emoticonId;
}
