/*
 * Answers a buff refresh with the company buffs, a list that starts empty.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_REFRESH_COMPANY_BUFF_ACK)]
public sealed partial class ZVMPacket_REFRESH_COMPANY_BUFF_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMCompanyBuffData> companyBuffDataList = [];
}
