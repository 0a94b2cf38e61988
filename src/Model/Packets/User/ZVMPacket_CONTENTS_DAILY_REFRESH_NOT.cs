/*
 * Tells the client of a daily refresh, with the item data it affects in a list that starts empty.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_CONTENTS_DAILY_REFRESH_NOT)]
public sealed partial class ZVMPacket_CONTENTS_DAILY_REFRESH_NOT : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMItemMiscData> refreshItemDataList = [];
}
