/*
 * Answers a set option change with its cost. The option id and the tuning candidate are separate
 * values, so read both.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_ITEM_CHANGE_SET_OPTION_ACK)]
public sealed partial class ZVMPacket_EQUIP_ITEM_CHANGE_SET_OPTION_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long equipUID;
    public int setOptionId;
    public List<ZVMItemMiscData> costItemData = [];
    public ZVMEquipTuningCandidate equipTuningCandidate = new();
}
