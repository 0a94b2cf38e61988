/*
 * Reorders presets through pairs of old and new index; swapping 0 and 2 takes the pairs 0 to 2 and
 * 2 to 0.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ)]
public sealed partial class ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_REQ : ISerializable
{
    public List<PresetIndexData> changeIndices = [];

    public sealed partial class PresetIndexData : ISerializable
    {
        public int beforeIndex;
        public int afterIndex;
    }
}
