/*
 * Answers a stage unlock with a result code, the stage id and the items spent.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_STAGE_UNLOCK_ACK)]
public sealed partial class ZVMPacket_STAGE_UNLOCK_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int stageId;
    public List<ZVMItemMiscData> costItemDataList = [];
}
