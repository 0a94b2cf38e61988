namespace Veltrane.Client;

/// <summary>Red for what waits to be bought, yellow for what has not been looked at.</summary>
public sealed class ShopReddot : Component
{
    public SceneObject? m_objReddot_RED;
    public SceneObject? m_objReddot_YELLOW;
    public Label? m_lbReddotCount;

    public void SetData(ShopReddotType type, int count = 0)
    {
        ZVCUtil.SetShopReddotImage(type, Object, m_objReddot_RED, m_objReddot_YELLOW);
        ZVCUtil.SetShopReddotLabel(type, m_lbReddotCount, count);
    }

    /// <summary>Shows the dot for all products of these tabs.</summary>
    public void SetData(params IEnumerable<TabId> tabs)
    {
        var dots = tabs.Select(static tab => (Count: ZVCShopManager.CheckTabReddotCount(out var type, tab.Type, tab.SubIndex), Type: type))
            .ToList();
        SetData(dots.Select(static dot => dot.Type).DefaultIfEmpty().Max(), dots.Sum(static dot => dot.Count));
    }
}
