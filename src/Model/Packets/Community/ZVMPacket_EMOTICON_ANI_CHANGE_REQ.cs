/*
 * Asks to put an animation emoticon into the given preset slot.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_EMOTICON_ANI_CHANGE_REQ)]
public sealed partial class ZVMPacket_EMOTICON_ANI_CHANGE_REQ : ISerializable
{
    public int presetIndex;
    public int emoticonId;
}
