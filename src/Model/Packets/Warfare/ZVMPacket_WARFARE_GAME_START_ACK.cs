/*
 * Answers a game start with the full game state and the items paid for it.
 */
namespace ClientPacket.Warfare;

[PacketId(ClientPacketId.kZVMPacket_WARFARE_GAME_START_ACK)]
public sealed partial class ZVMPacket_WARFARE_GAME_START_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public WarfareGameData warfareGameData = new();
    public List<ZVMItemMiscData> costItemDataList = [];
}
