/*
 * Answers a negotiation with its outcome, the final salary and the items spent; the target unit's
 * level, loyalty and exp come as separate values, not as a whole unit object.
 */
namespace ClientPacket.Negotiation;

[PacketId(ClientPacketId.kZVMPacket_NEGOTIATE_ACK)]
public sealed partial class ZVMPacket_NEGOTIATE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public NEGOTIATE_RESULT negotiateResult;
    public int finalSalary;
    public long targetUnitUid;
    public int targetUnitLevel;
    public int targetUnitLoyalty;
    public int targetUnitExp;
    public List<ZVMItemMiscData> costItemDataList = [];
}
