/*
 * Pushes a tuning candidate; although a notification, it also carries a result code.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_TUNING_NOT)]
public sealed partial class ZVMPacket_EQUIP_TUNING_NOT : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMEquipTuningCandidate equipTuningCandidate = new();
}
