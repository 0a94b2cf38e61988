/*
 * Wraps the mission requests into packets and sends them; the answers arrive in the OnRecv methods
 * of ZVCPacketHandlersLobby.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_RANDOM_MISSION_CHANGE_REQ(int tabId, int missionId) =>
        Send(new ZVMPacket_RANDOM_MISSION_CHANGE_REQ { tabId = tabId, missionId = missionId });

    public static void Send_ZVMPacket_MISSION_GIVE_ITEM_REQ(int missionID, int itemCount) =>
        Send(new ZVMPacket_MISSION_GIVE_ITEM_REQ { missionId = missionID, count = itemCount });

    public static void Send_ZVMPacket_MISSION_COMPLETE_REQ(int missionTabID, int groupID, int missionID) =>
        Send(
            new ZVMPacket_MISSION_COMPLETE_REQ
            {
                tabId = missionTabID,
                groupId = groupID,
                missionID = missionID,
            }
        );

    public static void Send_ZVMPacket_MISSION_COMPLETE_ALL_REQ(int missionTabID)
    {
        // Without a user, or with nothing to claim in the tab, no request leaves and no answer
        // will come, so a caller must not wait for one.
        if (Host.CurrentUserData is { } userData && Rules.HasCompletableMission(userData, missionTabID))
        {
            Send(new ZVMPacket_MISSION_COMPLETE_ALL_REQ { tabId = missionTabID });
        }
    }
}
