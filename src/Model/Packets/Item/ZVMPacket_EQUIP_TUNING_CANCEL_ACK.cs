/*
 * Answers a tuning cancel with a result code and the tuning candidate, which starts non-null.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_TUNING_CANCEL_ACK)]
public sealed partial class ZVMPacket_EQUIP_TUNING_CANCEL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMEquipTuningCandidate equipTuningCandidate = new();
}
