/*
 * Shows one reward box with its points, period icon, first reward and animation. SetData fills it
 * and ends in PlayAni, with the state that StateOf derives from the player's record.
 */
namespace Veltrane.Client;

/// <summary>A reward on the gauge of the day's or the week's points. All boxes of a tab are one group of missions.</summary>
public sealed class ZVCUIMissionAchieveRepeatBox : Component
{
    public Animator m_Ani = null!;
    public Image? m_imgRequirePoint;
    public Label m_lbRequirePoint = null!;
    public ZVCUIComStateButton m_btn = null!;

    /// <summary>Shows the first thing in it.</summary>
    public ZVCUISlot? m_Slot;

    public delegate void OnButton(ZVMMissionTemplet missionTemplet);

    public enum REPEAT_BOX_STATE
    {
        BASE,
        INTRO,
        IDLE,
        COMPLETE,
    }

    /// <summary>
    /// The order matters: a record due for a reset counts as none, so the last period's points do
    /// not fill the box. With m_Times at 60, a count of 40 gives BASE and 60 gives INTRO, or
    /// COMPLETE once the record is past this mission.
    /// </summary>
    public static REPEAT_BOX_STATE StateOf(ZVMMissionTemplet box) =>
        ZVMMissionManager.GetMissionData(box) is not { } record
        || ZVMMissionManager.CheckCanReset(box.m_ResetInterval, record)
        || record.times < box.m_Times
            ? REPEAT_BOX_STATE.BASE
        : record.IsPast(box.m_MissionID) ? REPEAT_BOX_STATE.COMPLETE
        : REPEAT_BOX_STATE.INTRO;

    public void SetData(ZVMMissionTemplet missionTemplet, OnButton onButton)
    {
        ZVCUtil.SetBindFunction(m_btn, () => onButton(missionTemplet));
        m_lbRequirePoint.Text = $"{missionTemplet.m_Times}";
        var period = missionTemplet.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.REPEAT_WEEKLY ? "WEEKLY" : "DAILY";
        ZVCUtil.SetImageSprite(m_imgRequirePoint, MissionSprites.Get($"AB_UI_ZVM_UI_MISSION_REPEAT_TOP_ICON_{period}"));
        if (missionTemplet.m_MissionReward is [var (type, id, count), ..])
        {
            m_Slot?.SetData(ZVCUISlot.SlotData.MakeRewardTypeData(type, id, count), bEnableLayoutElement: false);
        }

        PlayAni(StateOf(missionTemplet));
    }

    /// <summary>
    /// IDLE falls into the default arm and so shares the animation of INTRO.
    /// </summary>
    public void PlayAni(REPEAT_BOX_STATE state) =>
        m_Ani.Play(
            state switch
            {
                REPEAT_BOX_STATE.BASE => "ZVM_UI_MISSION_REPEAT_REWARD_BOX_BASE",
                REPEAT_BOX_STATE.COMPLETE => "ZVM_UI_MISSION_REPEAT_REWARD_BOX_COMPLETE",
                _ => "ZVM_UI_MISSION_REPEAT_REWARD_BOX_TOUCH_INTRO",
            }
        );
}
