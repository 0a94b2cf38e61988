namespace Veltrane.Client;

/// <summary>A condition of a boss's battle, with the people whom it favours.</summary>
public sealed class ZVCUIFierceBattleCondition : Component
{
    readonly List<StageRewardIcon> m_lstTeamUpUnits = [];

    public Image m_ImgBCICon = null!;
    public Label m_lbName = null!;
    public Label m_txtBCDesc = null!;
    public SceneObject m_rtBCTeamUpParent = null!;
    public StageRewardIcon m_pfbTeamUpUnit = null!;

    public void SetData(ZVMBattleConditionTemplet battleTemplet, bool bAddTeamUpUnit)
    {
        m_lbName.Text = battleTemplet.BattleCondName_Translated;
        m_txtBCDesc.Text = battleTemplet.BattleCondDesc_Translated;
        m_ImgBCICon.Sprite = ZVCUtil.GetSpriteBattleConditionICon(battleTemplet);
        var favoured = bAddTeamUpUnit ? BattleConditionList.FavouredUnits([battleTemplet]) : [];
        m_rtBCTeamUpParent.SetActive(favoured.Count > 0);
        m_lstTeamUpUnits.ShowCopies(favoured.Count, m_pfbTeamUpUnit, m_rtBCTeamUpParent);
        foreach (var (face, unit) in m_lstTeamUpUnits.Zip(favoured))
        {
            face.Show(ZVCUISlot.SlotData.MakeRewardTypeData(ZVM_REWARD_TYPE.RT_UNIT, unit.m_UnitID, 1), showsCount: false);
        }
    }
}
