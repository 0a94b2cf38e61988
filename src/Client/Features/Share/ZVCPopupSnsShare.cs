using System.Collections;
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

/// <summary>A unit's card over the whole screen, which is shared as soon as it stands. It closes when the service has answered.</summary>
[ScreenLayout("ab_ui_zvm_ui_result", "ZVM_UI_RESULT_GET_SHARE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupSnsShare : Popup<ZVCPopupSnsShare>
{
    SNS_SHARE_TYPE m_SNS_SHARE_TYPE = SNS_SHARE_TYPE.SST_NONE;

    /// <summary>Which opening an answer belongs to.</summary>
    int openings;
    bool canLeave;

    public ZVCUICharacterView m_CharacterView = null!;
    public ZVCUICharInfoSummary m_Summary = null!;
    public ZVCUIComUserSimpleInfo m_Player = null!;
    public SceneObject m_objBG_N = null!;
    public SceneObject m_objBG_R = null!;
    public SceneObject m_objBG_SR = null!;
    public SceneObject m_objBG_SSR = null!;
    public SceneObject m_objQR = null!;

    public override string MenuName => "Share";

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.DEFAULT;

    public void Open(ZVMUserData user, ZVMUnitData unit, SNS_SHARE_TYPE type)
    {
        m_SNS_SHARE_TYPE = type;
        m_Summary.SetData(unit);
        m_CharacterView.SetCharacterIllust(unit);
        m_CharacterView.SetAnimation(ZVCASUIUnitIllust.eAnimation.UNIT_IDLE, true);
        m_Player.SetData(user);
        var grade = ZVMUnitManager.GetUnitTempletBase(unit.m_UnitID)?.m_ZVM_UNIT_GRADE;
        m_objBG_N.SetActive(grade == ZVM_UNIT_GRADE.NUG_N);
        m_objBG_R.SetActive(grade == ZVM_UNIT_GRADE.NUG_R);
        m_objBG_SR.SetActive(grade == ZVM_UNIT_GRADE.NUG_SR);
        m_objBG_SSR.SetActive(grade == ZVM_UNIT_GRADE.NUG_SSR);
        m_objQR.SetActive(ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.SNS_SHARE_QR) && Marketing.SnsQRImageEnabled());
        canLeave = false;
        UIOpened();
        StartRoutine(Share(++openings));
    }

    /// <summary>Not before the pictures are taken; after that nobody has to wait for a service that never answers.</summary>
    public override void OnBackButton()
    {
        if (canLeave)
        {
            Close();
        }
    }

    public override void CloseInternal()
    {
        openings++;
        m_CharacterView.CleanUp();
        base.CloseInternal();
    }

    IEnumerator Share(int opening)
    {
        yield return null;
        ZVCScenManager.GetScenManager()?.GetEffectManager().DeleteAllEffect();
        ZVCUIManager.CloseAllOverlay();
        yield return ScreenShare.Send(
            m_SNS_SHARE_TYPE,
            (result, additionalError) =>
            {
                if (opening == openings)
                {
                    ScreenShare.Finish(result, additionalError, Close);
                }
            },
            () => canLeave = true
        );
    }
}
