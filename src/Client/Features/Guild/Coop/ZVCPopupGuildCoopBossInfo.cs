namespace Veltrane.Client;

/// <summary>The boss: what is left of it, the artifacts that help against it, and the way in.</summary>
[ScreenLayout(ZVCUIGuildCoop.Bundle, "ZVM_UI_POPUP_CONSORTIUM_COOP_BOSS_INFO", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopBossInfo : Popup<ZVCPopupGuildCoopBossInfo>
{
    GuildRaidTemplet? m_GuildRaidTemplet;
    Action? m_dOnStartBoss;

    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComStateButton m_btnDetail = null!;
    public ZVCUIComStateButton m_btnStart = null!;
    public ZVCUIComStateButton m_btnGuide = null!;
    public Label m_lbRage = null!;
    public Label m_lbName = null!;
    public Label m_lbHP = null!;
    public Image m_imgHP = null!;
    public ZVCUIComGuildArtifactContent m_Artifact = null!;

    public void Open(GuildRaidTemplet templet, Action onStartBoss)
    {
        (m_GuildRaidTemplet, m_dOnStartBoss) = (templet, onStartBoss);
        Object.Show();
        m_Artifact.SetData(ZVCGuildCoopManager.GetMyArtifactDictionary());
        ShowBoss();
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    /// <summary>Draws the boss anew, since the next one may have come.</summary>
    public void Refresh()
    {
        m_GuildRaidTemplet = ZVCGuildCoopManager.m_cGuildRaidTemplet ?? m_GuildRaidTemplet;
        m_Artifact.RefreshUI(bResetScroll: false);
        ShowBoss();
    }

    public override void CloseInternal()
    {
        m_dOnStartBoss = null;
        m_Artifact.Close();
        base.CloseInternal();
        ZVC_SCEN_GUILD_COOP.Current?.OnCloseInfoPopup();
    }

    protected override void InitUI()
    {
        Bind(m_btnClose, Close);
        Bind(m_btnDetail, static () => ZVCPopupGuildCoopBossInfoDetail.Instance?.Open());
        Bind(m_btnGuide, () => ZVCUIPopupTutorialImagePanel.Instance?.Open(m_GuildRaidTemplet?.guideShortCut ?? ""));
        Bind(m_btnStart, OnStart, HotkeyEventType.Confirm);
        m_btnStart.m_bGetCallbackWhileLocked = true;
        m_Artifact.Init();
    }

    void ShowBoss()
    {
        m_lbName.Text = ZVMDungeonManager.GetDungeonTempletBase(m_GuildRaidTemplet?.stageId ?? 0)?.GetDungeonName() ?? "";
        m_lbRage.Text = ZVCStringTable.GetString(
            "SI_DP_CONSORTIUM_DUNGEON_RESULT_BOSS_LEVEL_INFO",
            ZVCGuildCoopManager.m_cGuildRaidTemplet?.raidStageIndex ?? 0
        );
        (m_lbHP.Text, m_imgHP.FillAmount) = (ZVCGuildCoopManager.BossHealthText, ZVCGuildCoopManager.BossHealthLeft);
        m_btnGuide.Object.SetActive(!string.IsNullOrEmpty(m_GuildRaidTemplet?.guideShortCut));
        m_btnStart.SetLock(ZVCGuildCoopManager.CanStartBoss() != ZVM_ERROR_CODE.NEC_OK);
    }

    /// <summary>A locked button says why.</summary>
    void OnStart()
    {
        if (m_btnStart.m_bLock)
        {
            ZVCPacketHandlers.Check_ZVM_ERROR_CODE(ZVCGuildCoopManager.CanStartBoss());
        }
        else
        {
            m_dOnStartBoss?.Invoke();
        }
    }
}
