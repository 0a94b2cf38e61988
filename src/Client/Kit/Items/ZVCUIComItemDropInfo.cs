namespace Veltrane.Client;

/// <summary>Lists where an item can be had. It is as high as its rows, up to a few, and hidden while it has none.</summary>
public sealed class ZVCUIComItemDropInfo : Component
{
    List<ItemDropInfo> m_ItemDropInfoList = [];

    public LoopingList m_List = null!;
    public ZVCUIComItemDropInfoSlot m_pfbSlot = null!;
    public LayoutElement m_Height = null!;
    public float m_fHeadHeight = 48;
    public float m_fRowPitch = 84;

    /// <summary>Half a row shows that the list goes on.</summary>
    public float m_fMostRows = 3.5f;

    public void Init()
    {
        _ = new CellPool<ZVCUIComItemDropInfoSlot>(m_List, m_pfbSlot, (row, index) => row.SetData(m_ItemDropInfoList[index]));
        Object.Hide();
    }

    /// <returns>Whether it shows anything.</returns>
    public bool SetData(ZVCUISlot.SlotData? data)
    {
        // Repeating shows items in a battle too, which a way elsewhere would leave running on the server.
        m_ItemDropInfoList =
            data?.eType == ZVCUISlot.eSlotMode.ItemMisc && !ZVCScenManager.IsInBattle
                ? ItemSources.OpenTo(ZVCScenManager.CurrentUserData(), data.ID)
                : [];
        m_List.TotalCount = m_ItemDropInfoList.Count;
        m_Height.PreferredHeight = m_fHeadHeight + (Math.Min(m_List.TotalCount, m_fMostRows) * m_fRowPitch);
        Object.SetActive(m_List.TotalCount > 0);
        m_List.JumpTo(0);
        return m_List.TotalCount > 0;
    }
}
