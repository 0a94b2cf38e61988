/*
 * Fills a row with a team's name, its members and its reward. Init prepares the reward slot and
 * must run before SetData, whereas member slots get their Init through ShowCopies. SetData may run
 * again for another team, and hands the reward part to ShowReward.
 */
using static Veltrane.Client.ZVCUICollectionTeamUp;

namespace Veltrane.Client;

/// <summary>A team with its members and its reward.</summary>
public sealed class ZVCUICollectionTeamUpSlot : Component
{
    /// <summary>
    /// Kept between calls so that ShowCopies can work on the same slots for the next team.
    /// </summary>
    readonly List<ZVCUISlot> members = [];

    public Label m_lbTitle = null!;
    public Label m_lbCount = null!;
    public SceneObject m_objMembers = null!;
    public ZVCUISlot m_pfbUnitSlot = null!;
    public SceneObject m_objReward = null!;
    public ZVCUISlot m_slotReward = null!;

    /// <summary>How many members the reward asks for.</summary>
    public Label m_lbCriteria = null!;

    public void Init() => m_slotReward.Init();

    public void SetData(TeamUpSlotData slotData, Action<int> click, Action<TeamUpSlotData, int> slotClick)
    {
        m_lbTitle.Text = ZVCStringTable.GetString(slotData.Team.TeamName);
        // Three met out of five listed members reads "3/5".
        m_lbCount.Text = $"{slotData.HasUnitCount}/{slotData.Units.Count}";
        foreach (var (slot, unitID) in members.ShowCopies(slotData.Units, m_pfbUnitSlot, m_objMembers, static slot => slot.Init()))
        {
            slot.SetData(ZVCUISlot.SlotData.MakeUnitData(unitID, 1), true, (_, _) => slotClick(slotData, unitID));
            ZVCUtil.SetGameobjectActive(slot.m_objUpperRight, false);
            // Without a user the comparison gives false, and the member is not denied.
            slot.SetDenied(ZVCScenManager.CurrentUserData()?.m_ArmyData.IsFirstGetUnit(unitID) == true);
        }

        m_objReward.SetActive(ZVCUnitMissionManager.GetOpenTagCollectionTeamUp());
        ShowReward(slotData.Team, slotData.RewardState, click);
    }

    /// <summary>
    /// The state is a single value, so just one of disabled, clear and effect is on. With a
    /// criterion of 3, two members met leave the slot disabled; the third makes it clickable until
    /// the reward is taken.
    /// </summary>
    void ShowReward(ZVMCollectionTeamUpGroupTemplet team, eTeamUpRewardState state, Action<int> click)
    {
        m_lbCriteria.Text = ZVCStringTable.GetString("SI_COLLECTION_TEAM_CRITERIA", team.RewardCriteria);
        m_slotReward.SetData(
            ZVCUISlot.SlotData.MakeRewardTypeData(team.RewardType, team.RewardID, team.RewardValue),
            true,
            state == eTeamUpRewardState.RS_READY ? (_, _) => click(team.TeamID) : null
        );
        m_slotReward.SetDisable(state == eTeamUpRewardState.RS_NOT_READY);
        m_slotReward.SetClear(state == eTeamUpRewardState.RS_COMPLETE);
        m_slotReward.SetRewardFx(state == eTeamUpRewardState.RS_READY);
    }
}
