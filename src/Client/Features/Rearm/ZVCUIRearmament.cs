using static Veltrane.Client.ZVCUIRearmament.REARM_TYPE;

namespace Veltrane.Client;

/// <summary>Rearmament, as a list of forms and then the preparation of one, and extraction beside it.</summary>
[ScreenLayout("ab_ui_rearm", "AB_UI_REARM_UI", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIRearmament : SingleScreen<ZVCUIRearmament>
{
    REARM_TYPE m_curUIType;

    /// <summary>The view to come back to from extraction.</summary>
    REARM_TYPE m_preUIState = RT_LIST;

    public ZVCUIComToggle m_ctgRearm = null!;
    public ZVCUIComToggle m_ctgExtract = null!;
    public ZVCUIRearmamentProcess m_RearmProcess = null!;
    public ZVCUIRearmamentExtract m_RearmExtract = null!;

    public enum REARM_TYPE
    {
        RT_NONE,
        RT_LIST,
        RT_PROCESS,
        RT_EXTRACT,
    }

    public override string MenuName =>
        ZVCStringTable.GetString(m_curUIType == RT_EXTRACT ? "SI_PF_REARM_SHORTCUT_MENU_RECORD" : "SI_PF_REARM_SHORTCUT_MENU_REARM");

    public override string GuideTempletID => m_curUIType == RT_EXTRACT ? "ARTICLE_EXTRACT_INFO" : "ARTICLE_REARM_INFO";

    /// <summary>Then it lies on top of a unit's file, and has no list to go back to.</summary>
    public static bool IsInRoster => ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_UNIT_LIST;

    public void Open(REARM_TYPE type)
    {
        m_curUIType = RT_NONE;
        Object.Show();
        m_ctgRearm.UnLock();
        m_ctgExtract.UnLock();
        ChangeState(type);
        (type == RT_EXTRACT ? m_ctgExtract : m_ctgRearm).Select(true, bForce: true);
        m_ctgRearm.SetLock(!ZVCContentManager.IsContentsUnlocked(ContentsType.REARM));
        m_ctgExtract.SetLock(!ZVCContentManager.IsContentsUnlocked(ContentsType.EXTRACT));
        if (!IsOpen)
        {
            UIOpened();
        }
    }

    /// <summary>To be called before the screen is opened on the preparation.</summary>
    public void SetReserveRearmData(int iTargetRearmTypeUnitID, long iResourceRearmUnitUID) =>
        m_RearmProcess.SetReserveRearmData(iTargetRearmTypeUnitID, iResourceRearmUnitUID);

    public void OnRecv(ZVMPacket_EXTRACT_UNIT_ACK sPacket)
    {
        if (m_curUIType == RT_EXTRACT)
        {
            m_RearmExtract.Open();
        }
    }

    /// <summary>Whoever was chosen may be gone or rearmed already, so the choice begins anew.</summary>
    public void RefreshUIForReconnect()
    {
        ZVCUIPopupRearmamentConfirmBox.CheckInstanceAndClose();
        ZVCUIPopupRearmamentConfirm.CheckInstanceAndClose();
        ZVCUIPopupRearmamentExtractConfirm.CheckInstanceAndClose();
        Open(m_curUIType == RT_PROCESS ? RT_LIST : m_curUIType);
    }

    /// <summary>For the tutorial's pointer, as is the next.</summary>
    public SceneObject? GetRearmSlotRectTransform(int rearmUnitID) =>
        m_curUIType == RT_LIST ? m_RearmProcess.GetRearmSlotRectTransform(rearmUnitID) : null;

    public SceneObject? GetExtractSlotRectTransform(int extractSlotIdx) =>
        m_curUIType == RT_EXTRACT ? m_RearmExtract.m_lstExtractUnitSlot.ElementAtOrDefault(extractSlotIdx)?.Object : null;

    public override void OnBackButton()
    {
        if (m_curUIType == RT_PROCESS && !IsInRoster)
        {
            ChangeState(RT_LIST);
        }
        else
        {
            base.OnBackButton();
        }
    }

    public override void CloseInternal()
    {
        m_preUIState = RT_LIST;
        m_RearmProcess.Clear();
        Object.Hide();
    }

    public override void RefreshPrices() => m_RearmProcess.OnInventoryChange();

    protected override void InitUI()
    {
        m_ctgRearm.OnValueChanged.Add(isOn => ChangeState(isOn ? m_preUIState : m_curUIType));
        m_ctgExtract.OnValueChanged.Add(isOn => ChangeState(isOn ? RT_EXTRACT : m_curUIType));
        m_RearmExtract.Init();
        m_RearmProcess.Init(ChangeState);
    }

    void ChangeState(REARM_TYPE newType)
    {
        if (newType == m_curUIType)
        {
            return;
        }

        m_curUIType = newType;
        m_RearmProcess.Object.SetActive(newType != RT_EXTRACT);
        m_RearmExtract.Object.SetActive(newType == RT_EXTRACT);
        if (newType == RT_EXTRACT)
        {
            m_RearmExtract.Open();
        }
        else
        {
            m_RearmProcess.Open(m_preUIState = newType);
        }

        UpdateUpsideMenu();
        ZVCTutorialManager.TutorialRequired(newType == RT_EXTRACT ? TutorialPoint.Extract : TutorialPoint.Rearm);
    }
}
