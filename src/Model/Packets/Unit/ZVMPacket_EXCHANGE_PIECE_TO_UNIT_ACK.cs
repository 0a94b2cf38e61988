/*
 * Answers an exchange of pieces for units with the units gained, as a list because one request can
 * ask for several.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_EXCHANGE_PIECE_TO_UNIT_ACK)]
public sealed partial class ZVMPacket_EXCHANGE_PIECE_TO_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMUnitData> unitDataList = [];
    public ZVMItemMiscData? costItemData;
}
