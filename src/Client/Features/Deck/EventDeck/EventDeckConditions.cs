using static Veltrane.Model.ZVMDeckCondition;

namespace Veltrane.Client;

/// <summary>What a stage asks of its event deck, and how far the deck has come.</summary>
public sealed class EventDeckConditions : Component
{
    readonly List<ZVCUIPrepareEventDeckConditionSlot> m_lstConditionSlots = [];

    public SceneObject m_rtConditionSlotRoot = null!;
    public ZVCUIPrepareEventDeckConditionSlot m_pfbConditionSlot = null!;
    public SceneObject m_objUnitConditionCostTotal = null!;
    public Label m_lbUnitConditionCostTotal = null!;
    public Label m_lbUnitConditionCostTotalCurrent = null!;

    public void Show(EventDeckDraft draft)
    {
        var conditions = draft.Layout.m_DeckCondition;
        Object.SetActive(conditions is not null);
        m_lstConditionSlots.ForEach(static line => line.Object.Hide());
        foreach (var condition in conditions?.AllConditionEnumerator() ?? [])
        {
            NextLine().SetCondition(condition, condition.IsAllDeckCondition ? draft.SumOf(condition) : null);
        }

        foreach (
            var condition in Enum.GetValues<GAME_CONDITION>().Select(kind => conditions?.GetGameCondition(kind)).OfType<GameCondition>()
        )
        {
            NextLine().SetCondition(condition);
        }

        var total = conditions?.GetAllDeckCondition(DECK_CONDITION.UNIT_COST_TOTAL);
        m_objUnitConditionCostTotal.SetActive(total is not null);
        if (total is not null)
        {
            m_lbUnitConditionCostTotal.Text = ZVCUtilString.GetDeckConditionString(total);
            m_lbUnitConditionCostTotalCurrent.Text = ZVCUIPrepareEventDeckConditionSlot.Progress(total, draft.SumOf(total));
        }
    }

    ZVCUIPrepareEventDeckConditionSlot NextLine()
    {
        if (m_lstConditionSlots.Find(static line => !line.Object.ActiveSelf) is not { } next)
        {
            m_lstConditionSlots.Add(next = m_pfbConditionSlot.Copy(m_rtConditionSlotRoot));
        }

        next.Object.Show();
        return next;
    }
}
