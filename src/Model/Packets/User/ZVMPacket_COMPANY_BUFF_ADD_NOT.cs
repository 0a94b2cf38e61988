/*
 * Tells the client of one added company buff, null until set.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_COMPANY_BUFF_ADD_NOT)]
public sealed partial class ZVMPacket_COMPANY_BUFF_ADD_NOT : ISerializable
{
    public ZVMCompanyBuffData? companyBuffData;
}
