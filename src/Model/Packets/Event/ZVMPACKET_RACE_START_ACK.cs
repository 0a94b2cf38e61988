/*
 * Answers a race start with the win flag, the line, the player's race record and the items
 * charged; rewardData stays null unless set.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPACKET_RACE_START_ACK)]
public sealed partial class ZVMPACKET_RACE_START_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public bool isWin;
    public int selectLine;
    public ZVMRacePrivate racePrivate = new();
    public List<ZVMItemMiscData> costItemList = [];
    public ZVMRewardData? rewardData;
}
