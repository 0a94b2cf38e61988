/*
 * Finds the step of a mission group that the player is on and shows its description, count, gauge
 * and rewards. SetData reads the steps and the record, picks the step and hands it to Show; if no
 * step fits, SetEmptyDataUI puts dashes and an empty gauge in its place. One of two buttons is
 * visible at a time, and a press on it goes to the callbacks last given to SetData. Init binds
 * those buttons, so it has to run first.
 */
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>Where the player stands in a chain of missions that share one count, and the reward that comes next.</summary>
public sealed class ZVCUIComMissionGroup : Component
{
    const string Nothing = "-";

    public Label m_lbDesc = null!;
    public Label m_lbCurrentProgress = null!;
    public Label m_lbDestProgress = null!;

    /// <summary>Runs from one step to the next.</summary>
    public Slider m_imgProgressGauge = null!;
    public List<ZVCUISlot> m_RewardSlot = [];
    public ZVCUIComStateButton m_csbtnRewardGet = null!;
    public ZVCUIComStateButton m_csbtnRewardLocked = null!;
    public SceneObject? m_objErrandEnableFx;

    /// <summary>
    /// Null while no step fits; OnClickGet then does nothing.
    /// </summary>
    ZVMMissionTemplet? m_currentMissionTemplet;
    bool m_allMissionCompleted;
    OnRewardGet? m_dOnRewardGet;
    OnRewardLocked? m_dOnRewardLocked;

    public delegate void OnRewardGet(ZVMMissionTemplet mission);

    public delegate void OnRewardLocked(bool allCompleted);

    public void Init()
    {
        m_RewardSlot.ForEach(static slot => slot.Init());
        SetBindFunction(m_csbtnRewardGet, OnClickGet);
        // Callback and flag are read at the time of the press, so a later SetData takes effect
        // without binding again.
        SetBindFunction(m_csbtnRewardLocked, () => m_dOnRewardLocked?.Invoke(m_allMissionCompleted));
    }

    public void SetData(int missionGroup, OnRewardGet onRewardGet, OnRewardLocked onRewardLocked)
    {
        (m_dOnRewardGet, m_dOnRewardLocked) = (onRewardGet, onRewardLocked);
        var steps = ZVMMissionManager.GetMissionTempletListByGroupID(missionGroup);
        // The steps share one record, so the first step is enough to look it up.
        var record = ZVMMissionManager.GetMissionData(steps.FirstOrDefault());
        // Takes the first step whose id is not below the recorded one, which relies on the steps
        // coming in rising order of id. With steps 11, 12, 13 and a record at 12 the index is 1;
        // an empty group, or a record beyond 13, gives -1.
        var reached = steps.FindIndex(step => step.m_MissionID >= (record?.mission_id ?? 0));
        if (reached < 0)
        {
            SetEmptyDataUI();
            return;
        }

        var isClaimed = record?.isComplete == true;
        // A step that was claimed last has given way to the next, if there is one.
        reached += isClaimed && steps[reached].m_MissionID == record!.mission_id && reached + 1 < steps.Count ? 1 : 0;
        // If the claimed step is still the one picked, there was no next one to move to. With 12
        // of 11, 12, 13 claimed the index has moved on to 13 and this is false; with 13 claimed it
        // is true.
        m_allMissionCompleted = isClaimed && steps[reached].m_MissionID == record!.mission_id;
        Show(steps[reached], reached > 0 ? steps[reached - 1].m_Times : 0, record?.times ?? 0, isClaimed);
    }

    void Show(ZVMMissionTemplet mission, long from, long times, bool isClaimed)
    {
        m_currentMissionTemplet = mission;
        m_lbDesc.Text = mission.GetDesc();
        (m_lbCurrentProgress.Text, m_lbDestProgress.Text) = ($"{times}", $"{mission.m_Times}");
        // Measured from the target of the step before: from 10 to 30, a count of 15 gives 5 / 20 =
        // 0.25. The lower bound of 1 keeps the divisor above zero when two targets are equal.
        m_imgProgressGauge.Value = (float)(times - from) / Math.Max(mission.m_Times - from, 1);
        ShowButtons(times >= mission.m_Times && !isClaimed);
        MissionRow.ShowRewards(m_RewardSlot, mission);
    }

    void SetEmptyDataUI()
    {
        m_currentMissionTemplet = null;
        (m_lbDesc.Text, m_lbCurrentProgress.Text, m_lbDestProgress.Text) = (Nothing, Nothing, Nothing);
        m_imgProgressGauge.Value = 0;
        ShowButtons(canGet: false);
        m_RewardSlot.ForEach(static slot => slot.SetActive(false));
    }

    void ShowButtons(bool canGet)
    {
        m_csbtnRewardGet.Object.SetActive(canGet);
        m_csbtnRewardLocked.Object.SetActive(!canGet);
        SetGameobjectActive(m_objErrandEnableFx, canGet);
    }

    void OnClickGet()
    {
        if (m_currentMissionTemplet is { } mission)
        {
            m_dOnRewardGet?.Invoke(mission);
        }
    }
}
