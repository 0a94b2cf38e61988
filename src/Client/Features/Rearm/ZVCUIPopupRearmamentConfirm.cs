/*
 * Lets the player compare a unit with its rearmed form before agreeing to it. Open asks Preview
 * for the new form, fills both sides and the skills, and keeps the two ids; the confirm button
 * passes them on to ZVCUIPopupRearmamentConfirmBox. The owned unit is not changed here.
 */
namespace Veltrane.Client;

/// <summary>The unit before and after its rearmament, with the skills of the new form.</summary>
[ScreenLayout("ab_ui_rearm", "AB_UI_POPUP_REARM_CONFIRM", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIPopupRearmamentConfirm : SingleScreen<ZVCUIPopupRearmamentConfirm>
{
    int m_iTargetRearmID;
    long m_lResourceRearmUID;

    public ZVCUICharacterView m_BeforeView = null!;
    public ZVCUICharacterView m_AfterView = null!;
    public ZVCUICharInfoSummary m_BeforeUnitInfo = null!;
    public ZVCUICharInfoSummary m_AfterUnitInfo = null!;

    /// <summary>The first is the leader skill's.</summary>
    public List<ZVCUIPopupRearmamentConfirmSkillInfo> m_lstSkillSlot = [];
    public ZVCUIComStateButton m_stbnConfirm = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.BackButtonOnly;

    public override string MenuName => ZVCStringTable.GetString("SI_PF_REARM_REARM_CONFIRM_POPUP_TITLE");

    /// <summary>The unit as the server will return it; null where there is no such recipe or unit.</summary>
    public static ZVMUnitData? Preview(long unitUID, int rearmID)
    {
        // A copy, because Rearm below changes the unit it is called on and the owned one must stay
        // as it is.
        var unit = Holdings.Unit(unitUID)?.DeepCopy();
        if (unit is null || ZVCRearmamentUtil.GetRearmamentTemplet(rearmID) is not { FromUnitTemplet: { } from, ToUnitTemplet: { } to })
        {
            return null;
        }

        unit.Rearm(rearmID, from, to);
        return unit;
    }

    public void Open(int iTargetRearmID, long iResourceUnitUID)
    {
        // Checked before anything is stored or shown, so a missing unit or recipe leaves the popup
        // as it was.
        if (Preview(iResourceUnitUID, iTargetRearmID) is not { } after)
        {
            return;
        }

        (m_iTargetRearmID, m_lResourceRearmUID) = (iTargetRearmID, iResourceUnitUID);
        Object.Show();
        // Preview has already found this unit, so the lookup is not expected to come back null.
        m_BeforeUnitInfo.SetData(Holdings.Unit(iResourceUnitUID));
        m_BeforeView.SetCharacterIllust(Holdings.Unit(iResourceUnitUID));
        m_AfterUnitInfo.SetData(after);
        m_AfterView.SetCharacterIllust(after);
        ZVCUIPopupRearmamentConfirmSkillInfo.Fill(m_lstSkillSlot, after);
        UIOpened();
    }

    public override void CloseInternal()
    {
        m_BeforeView.CleanUp();
        m_AfterView.CleanUp();
        Object.Hide();
    }

    protected override void InitUI()
    {
        m_BeforeUnitInfo.Init();
        m_AfterUnitInfo.Init();
        // The lambda reads the ids at the click, not here, so one binding serves later calls of
        // Open too.
        ZVCUtil.SetBindFunction(m_stbnConfirm, () => ZVCUIPopupRearmamentConfirmBox.Instance?.Open(m_lResourceRearmUID, m_iTargetRearmID));
        ZVCUtil.SetHotkey(m_stbnConfirm, HotkeyEventType.Confirm);
    }
}
