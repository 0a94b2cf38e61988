/*
 * Shows one mission without any button to claim it: texts, rewards, progress and, once it is done,
 * the time left until it resets. SetData works all this out from the mission and the player's
 * record; from then on OnFrame only renews the remaining time.
 */
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>A mission that is paid elsewhere or by itself: how far it is, and when it begins anew.</summary>
public sealed class ZVCUIEventBarMissionGroupListSlot : Component
{
    readonly FrameTimer everySecond = new();

    public Label m_lbMissionTitle = null!;
    public Label m_lbMissionDesc = null!;
    public Label m_lbProgess = null!;
    public Label m_lbResetTime = null!;
    public List<ZVCUISlot> m_RewardSlot = [];
    public SceneObject m_objComplete = null!;

    /// <summary>
    /// Kept from SetData because ShowResetTime needs it again later, without the mission at hand.
    /// </summary>
    ZVM_MISSION_RESET_INTERVAL m_resetInterval;

    public void Init() => m_RewardSlot.ForEach(static slot => slot.Init());

    public void SetData(ZVMMissionTemplet mission)
    {
        m_resetInterval = mission.m_ResetInterval;
        m_lbMissionTitle.Text = mission.GetTitle();
        m_lbMissionDesc.Text = mission.GetDesc();
        MissionRow.ShowRewards(m_RewardSlot, mission);
        var record = ZVMMissionManager.GetMissionData(mission);
        // A festival pays by itself and counts on: only what comes once a day can be done.
        var paysItself = mission.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.POINT_EXCHANGE;
        var comesOnce = mission.m_MissionCond.mission_cond == ZVM_MISSION_COND.LOGIN_DAYS;
        // Without a record it is not done. Otherwise the record must have moved past this mission,
        // or, for a login mission that pays by itself, the count must have reached the target.
        var isDone =
            record is not null && (record.IsPast(mission.m_MissionID) || (paysItself && comesOnce && record.times >= mission.m_Times));
        var times = record?.times ?? 0;
        // A repeating count shows only the current round: 23 with a target of 10 reads 3/10. Other
        // missions show the full count.
        m_lbProgess.Text = $"{(paysItself && !comesOnce ? times % mission.m_Times : times)}/{mission.m_Times}";
        m_objComplete.SetActive(isDone);
        SetGameobjectActive(
            m_lbResetTime,
            isDone
                && m_resetInterval
                    is ZVM_MISSION_RESET_INTERVAL.DAILY
                        or ZVM_MISSION_RESET_INTERVAL.WEEKLY
                        or ZVM_MISSION_RESET_INTERVAL.MONTHLY
        );
        // Has to follow the switch above, as it does nothing while the label is hidden; called
        // here so the text does not wait for the timer.
        ShowResetTime();
    }

    protected override void OnFrame()
    {
        if (m_lbResetTime.Object.ActiveSelf && everySecond.IsDue())
        {
            ShowResetTime();
        }
    }

    void ShowResetTime()
    {
        if (m_lbResetTime.Object.ActiveSelf)
        {
            // Reckoned from the synchronized server time, so a wrong clock on the device does not
            // shift the reset.
            var reset = ZVMTime.GetNextResetTime(ZVCSynchronizedTime.GetServerUTCTime(), m_resetInterval);
            m_lbResetTime.Text = ZVCUtilString.GetRemainTimeStringOneParam(reset);
        }
    }
}
