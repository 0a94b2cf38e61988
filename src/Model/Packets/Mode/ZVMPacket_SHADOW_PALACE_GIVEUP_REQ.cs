/*
 * Asks to give up the shadow palace with the given id.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_SHADOW_PALACE_GIVEUP_REQ)]
public sealed partial class ZVMPacket_SHADOW_PALACE_GIVEUP_REQ : ISerializable
{
    public int palaceId;
}
