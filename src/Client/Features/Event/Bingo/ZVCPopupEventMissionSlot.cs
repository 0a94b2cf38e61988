/*
 * One row of the bingo mission popup. SetData reads the mission's state and picks the marks, gauge
 * and button to match, while the buttons hand the row's current mission to the callbacks given to
 * Init.
 */
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>A mission whose reward is a tile.</summary>
public sealed class ZVCPopupEventMissionSlot : Component
{
    public Label m_txtTitle = null!;
    public Label m_txtExplain = null!;
    public SceneObject? m_objClear;
    public SceneObject? m_objComplete;
    public Label? m_txtGauge;
    public Slider? m_slider;
    public ZVCUIComStateButton m_btnComplete = null!;
    public ZVCUIComStateButton m_btnProgress = null!;
    public SceneObject? m_btnDisable;

    /// <summary>
    /// Null until the first SetData, so a row must be filled before it can be touched. Both buttons
    /// read it at the touch, which lets a row be reused for another mission.
    /// </summary>
    ZVMMissionTemplet? m_missionTemplet;

    public void Init(Action<ZVMMissionTemplet> onTouchProgress, Action<ZVMMissionTemplet> onTouchComplete)
    {
        SetBindFunction(m_btnProgress, () => onTouchProgress(m_missionTemplet!));
        SetBindFunction(m_btnComplete, () => onTouchComplete(m_missionTemplet!));
    }

    public void SetData(ZVMMissionTemplet mission)
    {
        m_missionTemplet = mission;
        m_txtTitle.Text = mission.GetTitle();
        m_txtExplain.Text = mission.GetDesc();
        var state = ZVMMissionManager.GetMissionStateData(mission);
        var (canClaim, isDone) = (state.IsMissionCanClear, state.IsMissionCompleted);
        // A mission that can be claimed or is done counts as full, whatever progressCount says.
        // With a target of 5, a count of 3 gives 3, and a finished mission gives 5.
        var progress = canClaim || isDone ? mission.m_Times : state.progressCount;
        SetGameobjectActive(m_objClear, canClaim);
        SetGameobjectActive(m_objComplete, isDone);
        // The cast keeps the fraction: 3 of 5 gives 0.6. Math.Max prevents a division by zero when
        // the target is 0.
        m_slider?.Value = (float)progress / Math.Max(mission.m_Times, 1);
        // Empty while the reward waits to be claimed; a mission that is done shows its full count,
        // such as 5/5.
        SetLabelText(m_txtGauge, canClaim ? "" : $"{progress}/{mission.m_Times}");
        // Leads the player to the mission only while there is still something to do, so it goes
        // away as soon as a claim is possible.
        SetGameobjectActive(m_btnProgress, !canClaim && !isDone);
        SetGameobjectActive(m_btnComplete, canClaim);
        SetGameobjectActive(m_btnDisable, isDone);
    }
}
