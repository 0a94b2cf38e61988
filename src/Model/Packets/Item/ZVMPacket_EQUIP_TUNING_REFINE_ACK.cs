/*
 * Answers a refine with two separate outcomes, the general error code and the refine result, plus
 * the precision, the item and the costs.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_TUNING_REFINE_ACK)]
public sealed partial class ZVMPacket_EQUIP_TUNING_REFINE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVM_EQUIP_REFINE_RESULT equipRefineResult;
    public int precision;
    /// <summary>
    /// Null until set, whereas the cost list starts empty, so readers need a null check here.
    /// </summary>
    public ZVMEquipItemData? equipItemData;
    public List<ZVMItemMiscData> costItemDataList = [];
}
