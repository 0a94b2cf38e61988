/*
 * Fills one numbered condition row and, beneath it, an icon for each unit that the condition
 * favours; the icons are kept in m_lstTeamUpUnits from one call to the next.
 */
namespace Veltrane.Client;

/// <summary>A condition of a boss's battle, with the people whom it favours.</summary>
public sealed class ZVCUIFierceBattleCondition : Component
{
    readonly List<StageRewardIcon> m_lstTeamUpUnits = [];

    public Label m_lbIdx = null!;
    public ZVCUIComBattleCondition m_condition = null!;
    public SceneObject m_rtBCTeamUpParent = null!;
    public StageRewardIcon m_pfbTeamUpUnit = null!;

    /// <param name="idx">From 1.</param>
    public void SetData(int idx, ZVMBattleConditionTemplet battleTemplet)
    {
        // Padded to two digits: 3 becomes 03.
        m_lbIdx.Text = $"{idx:D2}";
        m_condition.Init(ZVCUIComBattleCondition.OpenTooltip);
        m_condition.SetData(battleTemplet.m_BCondStrID);
        var favoured = BattleConditionList.FavouredUnits([battleTemplet]);
        // Hidden when nobody is favoured, so that no empty frame remains.
        m_rtBCTeamUpParent.SetActive(favoured.Count > 0);
        foreach (var (face, unit) in m_lstTeamUpUnits.ShowCopies(favoured, m_pfbTeamUpUnit, m_rtBCTeamUpParent))
        {
            face.Show(ZVCUISlot.SlotData.MakeRewardTypeData(ZVM_REWARD_TYPE.RT_UNIT, unit.m_UnitID, 1), showsCount: false);
        }
    }
}
