/*
 * Answers an operator level-up with the operator's data; costItemData is a list here despite its
 * singular name.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_OPERATOR_LEVELUP_ACK)]
public sealed partial class ZVMPacket_OPERATOR_LEVELUP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMItemMiscData> costItemData = [];
    public ZVMOperator? operatorUnit;
}
