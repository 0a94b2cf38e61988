namespace Veltrane.Client;

/// <summary>What several battles have brought, as a grid of slots.</summary>
public sealed class RewardGrid : Component
{
    IReadOnlyList<ZVCUISlot.SlotData> entries = [];
    CellPool<ZVCUISlot>? cells;

    public LoopingList m_List = null!;
    public ZVCUISlot m_pfbSlot = null!;
    public SceneObject? m_objNone;

    public IReadOnlyList<ZVCUISlot> Shown => cells?.Shown ?? [];

    public void Show(IReadOnlyList<ZVCUISlot.SlotData> rewards)
    {
        cells ??= new(m_List, m_pfbSlot, Fill, static slot => slot.Init());
        entries = rewards;
        m_objNone?.SetActive(rewards.Count == 0);
        m_List.TotalCount = rewards.Count;
        m_List.PrepareCells();
        m_List.StopMovement();
        m_List.JumpTo(0);
    }

    /// <summary>Equipment can be looked at, but not put on or sold from here.</summary>
    void Fill(ZVCUISlot slot, int index)
    {
        slot.SetData(entries[index], bEnableLayoutElement: false);
        slot.Set_EQUIP_BOX_BOTTOM_MENU_TYPE(ZVCPopupItemEquipBox.EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_NONE);
        slot.SetOpenItemBoxOnClick();
    }
}
