/*
 * Answers applying a preset with the resulting equipment of the units it changed. A list is needed
 * because taking an item from another unit changes that one too.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_APPLY_ACK)]
public sealed partial class ZVMPacket_EQUIP_PRESET_APPLY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int presetIndex;
    public List<UnitEquipUidSet> updateUnitDatas = [];

    public sealed partial class UnitEquipUidSet : ISerializable
    {
        public long unitUid;

        /// <summary>By <see cref="ITEM_EQUIP_POSITION"/>; 0 or less for an empty position.</summary>
        public List<long> equipUids = [];
    }
}
