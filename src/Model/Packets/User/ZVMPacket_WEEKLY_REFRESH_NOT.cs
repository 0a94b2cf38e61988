/*
 * Sends the items of a weekly refresh, without a request for them.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_WEEKLY_REFRESH_NOT)]
public sealed partial class ZVMPacket_WEEKLY_REFRESH_NOT : ISerializable
{
    public List<ZVMItemMiscData> refreshItemDataList = [];
}
