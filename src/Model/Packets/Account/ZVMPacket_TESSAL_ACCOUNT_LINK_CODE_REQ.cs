/*
 * Submits the code that is to confirm an account link.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_ACCOUNT_LINK_CODE_REQ)]
public sealed partial class ZVMPacket_TESSAL_ACCOUNT_LINK_CODE_REQ : ISerializable
{
    public string? linkCode;
}
