/*
 * Sends the whole background to be set, not just the parts that changed.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_BACKGROUND_CHANGE_REQ)]
public sealed partial class ZVMPacket_BACKGROUND_CHANGE_REQ : ISerializable
{
    public ZVMBackgroundInfo backgroundInfo = new();
}
