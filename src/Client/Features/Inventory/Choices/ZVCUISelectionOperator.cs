/*
 * Lets the player pick one operator from a choice box. Offer keeps the reward ids in the order of
 * the box, with no sorting or filter, and Fill looks up the operator for the id at its index when
 * a cell is drawn. A click passes that id to Pick.
 */
namespace Veltrane.Client;

/// <summary>Offers the operators of a choice box.</summary>
[ScreenLayout("AB_UI_ZVM_UI_UNIT_SELECTION", "ZVM_UI_OPERATOR_SELECTION", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUISelectionOperator : ChoiceBox<ZVCUISelectionOperator>
{
    List<int> m_lstRewardId = [];

    public LoopingList m_List = null!;
    public ZVCUIOperatorSelectListSlot m_pfbSlot = null!;

    protected override string TitleKey => "SI_DP_USE_CHOICE";

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUIOperatorSelectListSlot>(m_List, m_pfbSlot, Fill, static card => card.Init());
        ZVCUtil.SetScrollHotKey(m_List, this);
    }

    protected override void Offer(List<ZVMRandomBoxItemTemplet> entries)
    {
        m_lstRewardId = entries.ConvertAll(static entry => entry.m_RewardID);
        // ConvertAll gives one id for each entry, so this count also fits the indexes that Fill
        // uses.
        Show(m_List, entries.Count);
    }

    void Fill(ZVCUIOperatorSelectListSlot card, int index)
    {
        var id = m_lstRewardId[index];
        card.SetOperatorData(ZVMUnitTempletBase.Find(id), 1, bEnableLayoutElement: true, (_, _, _, _, _) => Pick(id));
        card.SetHaveCount(ZVCScenManager.CurrentUserData()?.m_ArmyData.GetOperatorCountByID(id) ?? 0, bShowBtn: false);
    }
}
