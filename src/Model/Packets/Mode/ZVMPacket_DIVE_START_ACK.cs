/*
 * Answers a dive start with the city, the nullable new dive state and the items spent.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_START_ACK)]
public sealed partial class ZVMPacket_DIVE_START_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int cityID;
    public ZVMDiveGameData? diveGameData;
    public List<ZVMItemMiscData> costItemDataList = [];
}
