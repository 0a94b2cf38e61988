using System.Collections;

namespace Veltrane.Client;

/// <summary>One day of a calendar.</summary>
public sealed class ZVCUIAttendanceSlot : Component
{
    public ZVCUISlot m_ZVCUISlot = null!;
    public Animator m_aniReceive = null!;

    /// <summary>Marks today.</summary>
    public SceneObject m_objInduce = null!;
    public Label m_ZVM_UI_EVENT_ICON_SLOT_DAY_TEXT = null!;
    public SceneObject m_ZVM_UI_EVENT_ICON_SLOT_CHECK = null!;
    public SceneObject m_objNextMark = null!;

    public void SetData(ZVMAttendanceRewardTemplet? reward, bool bShowCheckMark)
    {
        Object.SetActive(reward is not null);
        if (reward is null)
        {
            return;
        }

        m_ZVCUISlot.Init();
        m_ZVCUISlot.SetData(
            ZVCUISlot.SlotData.MakeRewardTypeData(reward.rewardType, reward.rewardID, reward.rewardValue),
            bEnableLayoutElement: false
        );
        m_ZVM_UI_EVENT_ICON_SLOT_DAY_TEXT.Text = $"{reward.loginDate}";
        m_ZVM_UI_EVENT_ICON_SLOT_CHECK.SetActive(bShowCheckMark);
        m_objNextMark.Hide();
        m_objInduce.Hide();
    }

    public void ShowInduceAnimation(bool bShow) => m_objInduce.SetActive(bShow);

    public IEnumerator ShowSlotCheckMarkAnimation(SceneObject effect)
    {
        m_ZVM_UI_EVENT_ICON_SLOT_CHECK.SetActive(true);
        effect.Position = m_ZVCUISlot.Object.Position;
        effect.SetActive(true);
        ZVCSoundManager.PlaySound("FX_UI_ATTENDANCE_CHECK", 1, 0, 0);
        yield return Play("ZVM_UI_ATTENDANCE_ICON_SLOT_ITEM_RECIEVED");
        effect.Hide();
    }

    public IEnumerator ShowNextMark(bool bPlayAnimation)
    {
        m_objNextMark.SetActive(true);
        if (bPlayAnimation)
        {
            yield return Play("ZVM_UI_ATTENDANCE_ICON_SLOT_ITEM_NEXT");
        }
    }

    IEnumerator Play(string state)
    {
        m_aniReceive.Play(state);
        yield return null;
        yield return Wait.Until(() => m_aniReceive.Current.NormalizedTime >= 1);
    }
}
