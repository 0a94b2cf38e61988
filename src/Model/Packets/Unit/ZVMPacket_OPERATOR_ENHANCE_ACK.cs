/*
 * Answers an operator enhancement: operatorUnit is the enhanced target, sourceUnitUid the operator
 * given for it, and transSkill repeats the flag name of the request.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_OPERATOR_ENHANCE_ACK)]
public sealed partial class ZVMPacket_OPERATOR_ENHANCE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMOperator? operatorUnit;
    public ZVMItemMiscData? costItemData;
    public long sourceUnitUid;
    public bool transSkill;
}
