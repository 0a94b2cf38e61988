/*
 * Answers a background change with the full background, in an object that starts blank, not null.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_BACKGROUND_CHANGE_ACK)]
public sealed partial class ZVMPacket_BACKGROUND_CHANGE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMBackgroundInfo backgroundInfo = new();
}
