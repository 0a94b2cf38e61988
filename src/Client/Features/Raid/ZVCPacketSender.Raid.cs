/*
 * Builds the raid requests and sends them, one method to a packet, without checking or changing
 * anything held here. The callers do the checks, and the OnRecv methods of ZVCPacketHandlersLobby
 * take in the answers.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_RAID_RESULT_LIST_REQ() => Send(new ZVMPacket_RAID_RESULT_LIST_REQ());

    /// <summary>
    /// The answer to this one is not kept by the raid manager but goes straight to the world map.
    /// </summary>
    public static void Send_ZVMPacket_RAID_COOP_LIST_REQ() => Send(new ZVMPacket_RAID_COOP_LIST_REQ());

    public static void Send_ZVMPacket_RAID_SET_COOP_REQ(long raidUID) => Send(new ZVMPacket_RAID_SET_COOP_REQ { raidUID = raidUID });

    public static void Send_ZVMPacket_RAID_RESULT_ACCEPT_REQ(long raidUID) =>
        Send(new ZVMPacket_RAID_RESULT_ACCEPT_REQ { raidUID = raidUID });

    /// <summary>
    /// No ids are needed: the answer itself lists the raids that were accepted.
    /// </summary>
    public static void Send_ZVMPacket_RAID_RESULT_ACCEPT_ALL_REQ() => Send(new ZVMPacket_RAID_RESULT_ACCEPT_ALL_REQ());

    public static void Send_ZVMPacket_MY_RAID_LIST_REQ() => Send(new ZVMPacket_MY_RAID_LIST_REQ());

    public static void Send_ZVMPacket_RAID_DETAIL_INFO_REQ(long raidUID) => Send(new ZVMPacket_RAID_DETAIL_INFO_REQ { raidUID = raidUID });

    public static void Send_ZVMPacket_RAID_POINT_REWARD_REQ(int raidPointReward) =>
        Send(new ZVMPacket_RAID_POINT_REWARD_REQ { raidPointReward = raidPointReward });

    /// <summary>
    /// The whole order for a battle goes out in one packet; the squad's index has to fit a byte, 0
    /// to 255.
    /// </summary>
    public static void Send_ZVMPacket_RAID_GAME_LOAD_REQ(long raidUID, byte selectDeckIndex, List<int> buffs, bool isTryAssist) =>
        Send(
            new ZVMPacket_RAID_GAME_LOAD_REQ
            {
                raidUID = raidUID,
                selectDeckIndex = selectDeckIndex,
                buffList = buffs,
                isTryAssist = isTryAssist,
            }
        );
}
