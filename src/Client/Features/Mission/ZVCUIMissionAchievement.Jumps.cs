/*
 * Finds the first unfinished daily, weekly and monthly mission in m_lstCurrentList and lets a
 * button scroll to each. The places are plain indexes, so ShowJumps has to run again whenever that
 * list changes.
 */
using static Veltrane.Model.ZVM_MISSION_RESET_INTERVAL;

namespace Veltrane.Client;

// In a list that mixes periods, a button for each leads to its first mission that is still to be done.
public sealed partial class ZVCUIMissionAchievement
{
    public ZVCUIComStateButton m_csbtnMoveToDaily = null!;
    public ZVCUIComStateButton m_csbtnMoveToWeekly = null!;
    public ZVCUIComStateButton m_csbtnMoveToMonthly = null!;

    // Places in the list; -1 for none.
    int m_iDailyIndex;
    int m_iWeeklyIndex;
    int m_iMonthlyIndex;

    void InitJumps()
    {
        ZVCUtil.SetBindFunction(m_csbtnMoveToDaily, OnClickMoveToDaily);
        ZVCUtil.SetBindFunction(m_csbtnMoveToWeekly, OnClickMoveToWeekly);
        ZVCUtil.SetBindFunction(m_csbtnMoveToMonthly, OnClickMoveToMonthly);
    }

    void ShowJumps(bool isOffered)
    {
        m_iDailyIndex = Offer(m_csbtnMoveToDaily, DAILY);
        m_iWeeklyIndex = Offer(m_csbtnMoveToWeekly, WEEKLY);
        m_iMonthlyIndex = Offer(m_csbtnMoveToMonthly, MONTHLY);

        int Offer(ZVCUIComStateButton button, ZVM_MISSION_RESET_INTERVAL interval)
        {
            // The place is kept even when isOffered is false; only the button is hidden.
            var index = m_lstCurrentList.FindIndex(mission => mission.m_ResetInterval == interval && IsUnfinished(mission));
            button.Object.SetActive(isOffered && index >= 0);
            return index;
        }

        // A mission at 5 of 5 that is not yet claimed is skipped, as nothing is left to do for it.
        static bool IsUnfinished(ZVMMissionTemplet mission) =>
            ZVMMissionManager.GetMissionStateData(mission) is { IsMissionCompleted: false } state && state.progressCount < mission.m_Times;
    }

    void OnClickMoveToDaily() => MoveTo(m_iDailyIndex);

    void OnClickMoveToWeekly() => MoveTo(m_iWeeklyIndex);

    void OnClickMoveToMonthly() => MoveTo(m_iMonthlyIndex);

    /// <summary>
    /// Fill jumps because keptTab is 0 between redraws, and it turns -1 into the top of the list.
    /// </summary>
    void MoveTo(int index) => Fill(m_LoopScrollRect, m_lstCurrentList.Count, index);
}
