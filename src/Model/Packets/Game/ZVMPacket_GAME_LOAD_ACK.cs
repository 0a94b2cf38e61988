/*
 * Answers a game load with the items charged and gameData, which stays null unless set.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_LOAD_ACK)]
public sealed partial class ZVMPacket_GAME_LOAD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMGameData? gameData;
    public List<ZVMItemMiscData> costItemDataList = [];
}
