/*
 * Pushes the current trim interval by id, with its data and the list of trim clears.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_TRIM_INTERVAL_INFO_NOT)]
public sealed partial class ZVMPacket_TRIM_INTERVAL_INFO_NOT : ISerializable
{
    public int trimIntervalId;
    public ZVMTrimIntervalData trimIntervalData = new();
    public List<ZVMTrimClearData> trimClearList = [];
}
