/*
 * Sets the account's leave state; the one flag serves both to enter and to withdraw it.
 */
namespace ClientPacket.Service;

[PacketId(ClientPacketId.kZVMPacket_ACCOUNT_LEAVE_STATE_REQ)]
public sealed partial class ZVMPacket_ACCOUNT_LEAVE_STATE_REQ : ISerializable
{
    public bool leave;
}
