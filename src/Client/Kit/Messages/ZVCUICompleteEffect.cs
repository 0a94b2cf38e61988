/*
 * Shows a notice for a new city or an upgraded skill and closes it after a given time. Both public
 * openers end in the private Open, which resets the clock, picks the objects for the case and
 * restarts the sound and tweens; OnFrame counts up and closes.
 */
namespace Veltrane.Client;

/// <summary>Announces that something has been achieved, and goes away by itself.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_COMPLETE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUICompleteEffect : Popup<ZVCUICompleteEffect>
{
    float m_fOpenTime = 2;
    float m_fcurrentTime;

    public SceneObject m_objMarkSkillUpgrade = null!;
    public SceneObject m_objMarkCityOpen = null!;
    public Label m_lbText = null!;
    public SceneObject m_objSkillSlotRoot = null!;
    public ZVCUISkillSlot m_slotSkillBefore = null!;
    public ZVCUISkillSlot m_slotSkillAfter = null!;

    public override string MenuName => "완료";

    /// <param name="time">Seconds for which it stays.</param>
    public void OpenCityOpened(float time = 2) => Open(ZVCUtilString.GET_STRING_WORLDMAP_CITY_MAKE_COMPLETE, time, isSkill: false);

    public void OpenSkillUpgrade(ZVMUnitSkillTemplet? oldSkill, ZVMUnitSkillTemplet? newSkill, float time = 2)
    {
        // A missing skill compares as not hyper, so null is accepted here.
        m_slotSkillBefore.SetData(oldSkill, oldSkill?.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_HYPER);
        m_slotSkillAfter.SetData(newSkill, newSkill?.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_HYPER);
        Open(ZVCUtilString.GET_STRING_SKILL_TRAINING_COMPLETE, time, isSkill: true);
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        // Reported here and not in OnFrame, so that a close from elsewhere ends the wait too.
        ZVCGameEventManager.WaitFinished();
    }

    /// <summary>
    /// Left empty so that the back button cannot cut the notice short.
    /// </summary>
    public override void OnBackButton() { }

    protected override void OnFrame()
    {
        m_fcurrentTime += Time.Delta;
        if (m_fOpenTime < m_fcurrentTime)
        {
            m_fcurrentTime = 0;
            Close();
        }
    }

    void Open(string text, float time, bool isSkill)
    {
        (m_fcurrentTime, m_fOpenTime) = (0, time);
        m_objMarkSkillUpgrade.SetActive(isSkill);
        m_objSkillSlotRoot.SetActive(isSkill);
        m_objMarkCityOpen.SetActive(!isSkill);
        m_lbText.Text = text;
        Object.Show();
        UIOpened();
        ZVCSoundManager.PlaySound("FX_UI_TITLE_START", 1, 0, 0);
        // Restarted by hand, so that opening it again while it is in sight plays them from the
        // beginning.
        Object.GetComponentsBelow<TweenAnimation>().ForEach(static tween => tween.Restart());
    }
}
