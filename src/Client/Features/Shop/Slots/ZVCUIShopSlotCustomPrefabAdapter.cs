namespace Veltrane.Client;

/// <summary>A page of a tab that is arranged by hand: it loads the layout that the table names.</summary>
public sealed class ZVCUIShopSlotCustomPrefabAdapter : Component
{
    public EmbeddedLayout m_rtPrefabRoot = null!;

    public void SetData(
        ZVCShopCustomTabTemplet? tabTemplet,
        ZVCUIShopSlotBase.OnBuy onBuy,
        ZVCUIShopSlotBase.OnRefreshRequired onRefreshRequired
    )
    {
        if (tabTemplet is null)
        {
            return;
        }

        if (m_rtPrefabRoot.Show(tabTemplet.m_UsePrefabName) is { } page)
        {
            page.GetComponent<ZVCUIShopSlotCustomPrefab>()?.SetData(tabTemplet, onBuy, onRefreshRequired);
        }
        else
        {
            Log.Error($"SetData Fail, file : {tabTemplet.m_UsePrefabName}");
        }
    }
}
