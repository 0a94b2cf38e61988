namespace Veltrane.Client;

/// <summary>The new form steps out of a flash of light, and leads to its file.</summary>
[ScreenLayout("ab_ui_rearm", "AB_UI_REARM_RESULT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIPopupRearmamentResult : SingleScreen<ZVCUIPopupRearmamentResult>
{
    /// <summary>Seconds until it goes on by itself.</summary>
    const float fAniDisplayedTime = 10;

    ZVMUnitData? m_ResultUnitData;

    public ZVCUICharInfoSummary m_CharSummary = null!;
    public ZVCUICharacterView m_OldView = null!;
    public ZVCUICharacterView m_CharView = null!;
    public List<ZVCUIPopupRearmamentConfirmSkillInfo> m_lstSkillResult = [];
    public ZVCUIComStateButton m_csbtnOK = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCStringTable.GetString("SI_PF_REARM_REARM_CONFIRM_POPUP_TITLE");

    public void Open(ZVMUnitData resultUnitData)
    {
        m_ResultUnitData = resultUnitData;
        Object.Show();
        m_OldView.SetCharacterIllust(ZVCRearmamentUtil.GetFromUnitID(resultUnitData.m_UnitID));
        m_CharView.SetCharacterIllust(resultUnitData.m_UnitID);
        m_CharSummary.SetData(resultUnitData);
        ZVCUIPopupRearmamentConfirmSkillInfo.Fill(m_lstSkillResult, resultUnitData);
        UIOpened();
        // Turned down, not stopped: the squad screen has no music of its own that could begin again.
        ZVCSoundManager.SetMusicVolumeFactor(0);
        ZVCSoundManager.PlaySound("FX_UI_UNIT_ENCHANT_START", 1, 0, 0);
    }

    /// <summary>The animator calls it at the flash.</summary>
    public void OnRevealed()
    {
        ZVCSoundManager.PlaySound("FX_UI_UNIT_GET_MAIN_SSR", 1, 0, 0);
        ZVCSoundManager.SetMusicVolumeFactor(1);
        CallLater(CloseAndOpenUnitInfo, fAniDisplayedTime);
    }

    public override void OnBackButton() { }

    public override void CloseInternal()
    {
        CancelCalls();
        ZVCSoundManager.SetMusicVolumeFactor(1);
        m_OldView.CleanUp();
        m_CharView.CleanUp();
        Object.Hide();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_csbtnOK, CloseAndOpenUnitInfo);
        ZVCUtil.SetHotkey(m_csbtnOK, HotkeyEventType.Confirm);
        m_CharSummary.Init(bShowLevel: false);
    }

    void CloseAndOpenUnitInfo()
    {
        Close();
        if (ZVCUIRearmament.IsInRoster)
        {
            ZVCUIRearmament.CheckInstanceAndClose();
        }
        else
        {
            ZVCUIRearmament.OpenedInstance?.Open(ZVCUIRearmament.REARM_TYPE.RT_LIST);
        }

        ZVCUIUnitInfo.CheckInstanceAndClose();
        ZVCUIUnitInfo.Instance?.Open(m_ResultUnitData!, null);
    }
}
