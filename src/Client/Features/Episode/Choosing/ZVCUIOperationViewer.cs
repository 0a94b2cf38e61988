using static Veltrane.Model.EPISODE_CATEGORY;

namespace Veltrane.Client;

/// <summary>The kinds of operations in a column, and beside it the episodes of the chosen one.</summary>
[ScreenLayout(Operations.Bundle, "ZVM_OPERATION_Panel", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIOperationViewer : SingleScreen<ZVCUIOperationViewer>
{
    EPISODE_CATEGORY m_Now_EPISODE_CATEGORY;

    public List<OperationTab> m_lstTab = [];
    public ZVCUIOperationEPList m_ZVCUIOperationEPList = null!;
    public ZVCUIOPDailyMission m_ZVCUIOPDailyMission = null!;
    public ZVCUIOPSupplyMission m_ZVCUIOPSupplyMission = null!;
    public ZVCUIOPVeltraneCase m_ZVCUIOPVeltraneCase = null!;
    public ZVCUIComStateButton m_ZVM_UI_OPERATION_ING_WF_DIRECT_GO = null!;
    public Label m_ZVM_UI_OPERATION_MENU_EP_TEXT = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_MENU_NAME_OPERATION_VIEWER");

    public override IReadOnlyList<int> UpsideMenuShowResourceList => ZVMEpisodeMgr.GetEPTabLstID(m_Now_EPISODE_CATEGORY);

    public override string GuideTempletID => GuideOf(m_Now_EPISODE_CATEGORY);

    public static string GuideOf(EPISODE_CATEGORY category) =>
        category switch
        {
            EC_MAINSTREAM => "ARTICLE_OPERATION_MAINSTREAM",
            EC_DAILY => "ARTICLE_OPERATION_DAILY_MISSION",
            EC_VELTRANECASE => "ARTICLE_OPERATION_VELTRANE_CASE",
            EC_SIDESTORY => "ARTICLE_OPERATION_SIDE_STORY",
            EC_FIELD => "ARTICLE_OPERATION_FIELD",
            _ => "",
        };

    /// <param name="reservedEpisodeID">To be put in the middle; 0 for none.</param>
    public void Open(bool bFirstOpen, int reservedEpisodeID)
    {
        var latest = Operations.OperationScene.GetLatest_EP_CATEGORY();
        m_Now_EPISODE_CATEGORY = bFirstOpen || ZVCUIOperationEPList.IsLockCategory(latest) ? EC_MAINSTREAM : latest;
        UIOpened();
        ZVCContentManager.SetUnlockedVeltraneCaseKey();
        OnSelectCategory(m_Now_EPISODE_CATEGORY);
        UpdateINGWarfareDirectGoUI();
        m_ZVCUIOperationEPList.SetEPSlotToCenter(reservedEpisodeID);
        ZVCTutorialManager.TutorialRequired(TutorialPoint.Operation);
    }

    public override void CloseInternal()
    {
        m_lstTab.ForEach(static tab => tab.RemoveEffect());
        m_ZVCUIOperationEPList.Close();
        IllustrationFrame.ClearBelow(Object);
        base.CloseInternal();
    }

    public override void OnBackButton()
    {
        base.OnBackButton();
        if (Operations.OperationScene.LeadsBackToPass)
        {
            Operations.Manager.Get_SCEN_HOME()?.SetReservedOpenUI(ZVC_SCEN_HOME.RESERVE_OPEN_TYPE.ROT_EVENT_PASS, 0);
        }

        Operations.Manager.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, false);
    }

    public override void RefreshPrices() => m_ZVCUIOPDailyMission.OnInventoryChange();

    /// <summary>Drills and supply runs have their days, and events end.</summary>
    public override void OnPeriodChange() =>
        OnSelectCategory(ZVCUIOperationEPList.IsLockCategory(m_Now_EPISODE_CATEGORY) ? EC_MAINSTREAM : m_Now_EPISODE_CATEGORY);

    public override bool OnHotkey(HotkeyEventType hotkey) => m_ZVCUIOperationEPList.OnHotkey(hotkey);

    public void UpdateEPRewardStatus() => m_ZVCUIOperationEPList.UpdateSlots();

    public void UpdateINGWarfareDirectGoUI()
    {
        m_ZVM_UI_OPERATION_MENU_EP_TEXT.Text = Operations.RunningWarfareText;
        m_ZVM_UI_OPERATION_ING_WF_DIRECT_GO.Object.SetActive(m_ZVM_UI_OPERATION_MENU_EP_TEXT.Text.Length > 0);
    }

    /// <summary>Points at the poster of the episode that the step's number names.</summary>
    public void SetTutorialMainstreamGuide(ZVCGameEventTemplet eventTemplet, Action Complete)
    {
        OnSelectCategory(EC_MAINSTREAM);
        var slot = m_ZVCUIOperationEPList.SetEPSlotToCenter(eventTemplet.Value);
        if (!ZVCGameEventManager.CapturePress(slot?.Object, eventTemplet, Complete + EnterFirstAct))
        {
            Complete();
        }

        void EnterFirstAct()
        {
            var scene = Operations.EpisodeScene;
            scene.SetEpisodeID(eventTemplet.Value);
            scene.SetReservedActID(1);
            scene.Difficulty = EPISODE_DIFFICULTY.NORMAL;
            Operations.GoTo(ZVM_SCEN_ID.NSI_EPISODE);
        }
    }

    public SceneObject? GetDailyRect() => m_ZVCUIOPDailyMission.GetDailyRect();

    protected override void InitUI()
    {
        m_lstTab.ForEach(tab => tab.Init(OnSelectCategory));
        m_ZVCUIOperationEPList.InitUI();
        m_ZVCUIOPSupplyMission.InitUI(this);
        ZVCUtil.SetBindFunction(m_ZVM_UI_OPERATION_ING_WF_DIRECT_GO, Operations.ResumeWarfare);
    }

    void OnSelectCategory(EPISODE_CATEGORY category)
    {
        m_Now_EPISODE_CATEGORY = category;
        Operations.OperationScene.SetLatest_EP_CATEGORY(category);
        m_lstTab.ForEach(tab => tab.Refresh(category));
        m_ZVCUIOperationEPList.Close();
        m_ZVCUIOPDailyMission.Close();
        m_ZVCUIOPSupplyMission.Close();
        m_ZVCUIOPVeltraneCase.Close();
        switch (category)
        {
            case EC_DAILY:
                m_ZVCUIOPDailyMission.Open();
                break;
            case EC_VELTRANECASE:
                m_ZVCUIOPVeltraneCase.Open();
                break;
            case EC_SUPPLY or EC_CHALLENGE:
                m_ZVCUIOPSupplyMission.Open(category);
                break;
            default:
                m_ZVCUIOperationEPList.Open(category);
                break;
        }

        UpdateUpsideMenu();
    }
}
