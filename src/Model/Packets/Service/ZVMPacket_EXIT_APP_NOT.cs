/*
 * Tells the client to exit, with the reason given as an error code.
 */
namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_EXIT_APP_NOT)]
public sealed partial class ZVMPacket_EXIT_APP_NOT : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
