using static Veltrane.Client.ZVCUIGuildLobby;

namespace Veltrane.Client;

/// <summary>The hall of the player's guild. Its chat comes first, and with it all that has happened there meanwhile.</summary>
public sealed class ZVC_SCEN_GUILD_LOBBY() : ScreenScene<ZVCUIGuildLobby>(ZVM_SCEN_ID.NSI_GUILD_LOBBY)
{
    const float FIVE_SECONDS = 5;

    bool m_bChatDataRecved;
    bool m_bCoopDataRecved;
    bool m_bReservedMoveToCoop;
    bool m_bReservedMoveToShop;
    GUILD_LOBBY_UI_TYPE m_eReservedTab = GUILD_LOBBY_UI_TYPE.Info;
    float m_deltaTime;

    /// <summary>The scene while the player is in it: whoever changes something of the guild tells it.</summary>
    public static ZVC_SCEN_GUILD_LOBBY? Current =>
        ZVCScenManager.GetScenManager() is { } scenes && scenes.GetNowScenID() == ZVM_SCEN_ID.NSI_GUILD_LOBBY
            ? scenes.Get_ZVC_SCEN_GUILD_LOBBY()
            : null;

    /// <summary>For the next visit only.</summary>
    public void SetReserveLobbyTab(GUILD_LOBBY_UI_TYPE tab) => m_eReservedTab = tab;

    /// <summary>The next visit begins in the guild's shop, if that is open to the player.</summary>
    public void SetReserveMoveToShop(bool bValue) =>
        m_bReservedMoveToShop = bValue && ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_SHOP);

    /// <summary>Goes on to the co-op as soon as its state is known.</summary>
    public void SetReserveMoveToCoopScen(bool bValue) => m_bReservedMoveToCoop = bValue;

    public void SetChatDataRecved(bool bValue) => m_bChatDataRecved = bValue;

    public void SetCoopDataRecved(bool bValue)
    {
        m_bCoopDataRecved = bValue;
        if (bValue && m_bReservedMoveToCoop && ZVCGuildCoopManager.m_GuildDungeonState != GuildDungeonState.Invalid)
        {
            m_bReservedMoveToCoop = false;
            ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GUILD_COOP, true);
        }
        else
        {
            RefreshUI();
        }
    }

    public void RefreshUI() => ZVCUIGuildLobby.OpenedInstance?.OnGuildDataChanged();

    /// <summary>Takes the people who might be invited.</summary>
    public void OnRecv(List<FriendListData> list) => ZVCPopupGuildInvite.OpenedInstance?.OnRecv(list);

    public override void DoAfterLogout() => ForgetReserved();

    /// <summary>The visit for which something was reserved has come to nothing.</summary>
    public void ForgetReserved() =>
        (m_eReservedTab, m_bReservedMoveToShop, m_bReservedMoveToCoop) = (GUILD_LOBBY_UI_TYPE.Info, false, false);

    public override void ScenDataReq()
    {
        var guildUid = ZVCGuildManager.MyData.guildUid;
        if (guildUid <= 0)
        {
            Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE.NSS_FAIL);
            return;
        }

        (m_deltaTime, m_bChatDataRecved) = (0, false);
        ZVCPacketSender.Send_ZVMPacket_GUILD_CHAT_LIST_REQ(guildUid);
        // Only what has really been asked for is waited for.
        m_bCoopDataRecved = !(NeedsCoopData() && ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_INFO_REQ(guildUid));
        base.ScenDataReq();
    }

    public override void ScenDataReqWaitUpdate()
    {
        if (m_bChatDataRecved && m_bCoopDataRecved)
        {
            base.ScenDataReqWaitUpdate();
        }
        else if ((m_deltaTime += Time.Delta) > FIVE_SECONDS)
        {
            Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE.NSS_FAIL);
        }
    }

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        m_bReservedMoveToCoop = false;
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCCamera.EnableBloom(false);
        var (tab, toShop) = (m_eReservedTab, m_bReservedMoveToShop);
        (m_eReservedTab, m_bReservedMoveToShop) = (GUILD_LOBBY_UI_TYPE.Info, false);
        ZVCUIGuildLobby.Instance?.Open(tab);
        if (toShop)
        {
            ZVCUIGuildLobby.Instance?.OpenShop();
        }
    }

    /// <summary>Orders and boards that were chosen in the hall hold for one visit.</summary>
    public override void ScenEnd()
    {
        base.ScenEnd();
        (m_bReservedMoveToShop, m_bReservedMoveToCoop) = (false, false);
    }

    static bool NeedsCoopData() =>
        ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_DUNGEON)
        && (
            !ZVCGuildCoopManager.m_bGuildCoopDataRecved
            || (
                ZVCSynchronizedTime.IsFinished(ZVCGuildCoopManager.m_NextSessionStartDateUTC)
                && ZVCGuildCoopManager.HasNextSessionData(ZVCGuildCoopManager.m_NextSessionStartDateUTC)
            )
        );
}
