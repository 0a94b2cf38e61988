namespace Veltrane.Client;

/// <summary>The session that the guild fights together.</summary>
public sealed class ZVC_SCEN_GUILD_COOP() : ScreenScene<ZVCUIGuildCoop>(ZVM_SCEN_ID.NSI_GUILD_COOP)
{
    const float FIVE_SECONDS = 5;

    float m_deltaTime;

    /// <summary>The session's data has been asked for.</summary>
    bool isAsking;

    /// <summary>The scene while the player is in it.</summary>
    public static ZVC_SCEN_GUILD_COOP? Current =>
        ZVCScenManager.GetScenManager() is { } scenes && scenes.GetNowScenID() == ZVM_SCEN_ID.NSI_GUILD_COOP
            ? scenes.Get_ZVC_SCEN_GUILD_COOP()
            : null;

    public static void OpenGuildDungeon() => ZVCUIGuildCoop.Instance?.Open();

    /// <summary>What the player can do has changed. With another session the place and the fighters change too: the scene starts anew.</summary>
    public void Refresh()
    {
        if (!ZVCUIGuildCoop.IsInstanceOpen && !ZVCUIGuildCoopEnd.IsInstanceOpen)
        {
            return;
        }

        if (!ZVCGuildCoopManager.m_bGuildCoopMemberDataRecved)
        {
            ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GUILD_COOP);
            return;
        }

        ZVCPopupGuildCoopSeasonReward.CheckInstanceAndClose();
        ZVCUIGuildCoopEnd.CheckInstanceAndClose();
        OpenGuildDungeon();
    }

    public void RefreshArenaSlot(int arenaIdx)
    {
        ZVCPopupGuildCoopArenaInfo.OpenedInstance?.Refresh();
        ZVCUIGuildCoop.OpenedInstance?.RefreshArenaSlot(arenaIdx);
    }

    public void RefreshBossInfo()
    {
        ZVCPopupGuildCoopBossInfo.OpenedInstance?.Refresh();
        ZVCUIGuildCoop.OpenedInstance?.RefreshBossSlot();
    }

    public void OnCloseInfoPopup() => ZVCUIGuildCoop.OpenedInstance?.OnCloseInfoPopup();

    public void TutorialCheck()
    {
        if (Current is not null)
        {
            ZVCTutorialManager.TutorialRequired(TutorialPoint.ConsortiumDungeon);
        }
    }

    /// <summary>Who has lost the connection here comes back without the session's data. The fighters are of no use without it.</summary>
    public override void ScenDataReq()
    {
        var guildUid = ZVCGuildManager.MyData.guildUid;
        if (guildUid <= 0)
        {
            Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE.NSS_FAIL);
            return;
        }

        m_deltaTime = 0;
        isAsking = !ZVCGuildCoopManager.m_bGuildCoopDataRecved && ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_INFO_REQ(guildUid);
        if (isAsking || !ZVCGuildCoopManager.m_bGuildCoopMemberDataRecved)
        {
            ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_REQ(guildUid);
        }

        base.ScenDataReq();
    }

    public override void ScenDataReqWaitUpdate()
    {
        if ((ZVCGuildCoopManager.m_bGuildCoopDataRecved || !isAsking) && ZVCGuildCoopManager.m_bGuildCoopMemberDataRecved)
        {
            base.ScenDataReqWaitUpdate();
        }
        else if ((m_deltaTime += Time.Delta) > FIVE_SECONDS)
        {
            Set_ZVC_SCEN_STATE(ZVC_SCEN_STATE.NSS_FAIL);
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        OpenGuildDungeon();
        ZVCCamera.GetCamera()?.Orthographic = false;
        TutorialCheck();
    }
}
