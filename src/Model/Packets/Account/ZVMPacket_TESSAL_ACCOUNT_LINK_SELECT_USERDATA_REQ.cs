/*
 * Tells which of the linked accounts was chosen, by its user uid.
 */
namespace ClientPacket.Account;

[PacketId(ClientPacketId.kZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_REQ)]
public sealed partial class ZVMPacket_TESSAL_ACCOUNT_LINK_SELECT_USERDATA_REQ : ISerializable
{
    public long selectedUserUid;
}
