/*
 * Brings the client up to date after the server has accepted a join to the lobby. OnLoginSuccess
 * resets what belongs to the previous session, asks the server for mail, presets, friends and
 * guild chat, and reports the login to the statistics last. The requests are only sent here; their
 * answers are handled elsewhere.
 */
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

// What every join is followed by, in whatever scene the player is.
public sealed partial class ZVC_SCEN_LOGIN
{
    public void OnLoginSuccess(ZVMPacket_JOIN_LOBBY_ACK res)
    {
        // The title screen may be gone by now, hence the null check. SaveIDPass itself stores
        // something only while the login panel is wanted.
        LoginViewerUI?.SaveIDPass();
        ZVCSynchronizedTime.ForceUpdateTime();
        ScenManager.Get_SCEN_HOME()?.SetFriendNewIcon(false);
        Operations.OperationScene.SetFirstOpen(true);
        Operations.EpisodeScene.SetFirstOpen();
        ScenManager.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.OnLoginSuccess();
        ZVC_SCEN_DIVE.OnLoginSuccess();
        ZVCShopManager.InvalidateShopItemList();
        ZVCUIGameOption.OpenedInstance?.RemoveCloseCallBack();
        ZVCMailManager.Cleanup();
        ZVCMailManager.RefreshMailList();
        // The user data must be in place before this method is called, as the marks are worked out
        // from it.
        RefreshMarks(ZVCScenManager.CurrentUserData()!);
        ZVCEquipPresetDataManager.RequestPresetData(openUI: false);
        RequestFriends();
        Push.UpdateAllLocalPush();
        // A player without a guild has no data or a guildUid of 0, and no chat is requested.
        if (ZVCGuildManager.MyData is { guildUid: > 0 } guild)
        {
            ZVCPacketSender.Send_ZVMPacket_GUILD_CHAT_LIST_REQ(guild.guildUid);
        }

        if (m_bAccountRestored)
        {
            // Lowered before sending, so that one restored account leads to one request and later
            // joins send none.
            m_bAccountRestored = false;
            ZVCPacketSender.Send_ZVMPacket_ACCOUNT_LEAVE_STATE_REQ(false);
        }

        Statistics.OnLoginSuccessToVT(res);
    }

    static void RefreshMarks(ZVMUserData user)
    {
        ZVMMissionManager.RefreshHaveClearedMissions(user);
        ScenManager
            .Get_SCEN_HOME()
            ?.SetAttendanceRequired(ZVMAttendanceManager.CheckNeedAttendance(user.m_AttendanceData, ServerClock.UtcNow));
    }

    static void RequestFriends()
    {
        // Initialize comes before the requests, so that it cannot undo what their answers bring.
        ZVCFriendManager.Initialize();
        ZVCPacketSender.Send_ZVMPacket_FRIEND_LIST_REQ(ZVM_FRIEND_LIST_TYPE.RECEIVE_REQUEST);
        ZVCPacketSender.Send_ZVMPacket_FRIEND_LIST_REQ(ZVM_FRIEND_LIST_TYPE.FRIEND);
        ZVCPacketSender.Send_ZVMPacket_FRIEND_LIST_REQ(ZVM_FRIEND_LIST_TYPE.BLOCKER);
        ScenManager.GetConnectGame().Send(new ZVMPacket_GREETING_MESSAGE_REQ(), ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_NORMAL);
    }
}
