namespace Veltrane.Client;

/// <summary>A shop of one department with a layout of its own, such as a guild's. Whoever makes it keeps it.</summary>
public sealed class ZVCUIShopSingle : ZVCUIShop
{
    public string m_MenuNameStringKey = "SI_DP_SHOP";
    public eTabMode m_eShopTabMode = eTabMode.All;

    public override string MenuName => ZVCStringTable.GetString(m_MenuNameStringKey);
    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.DEFAULT;

    protected override bool AlwaysShowNPC => true;

    protected override bool UseTabVisible => false;

    public static ZVCUIShopSingle? GetInstance(string bundleName, string assetName)
    {
        var layer = ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCommon);
        var shop = ZVCUIManager.OpenNewInstance<ZVCUIShopSingle>(bundleName, assetName, layer, null, false).GetInstance<ZVCUIShopSingle>();
        shop?.InitialiseOnce(shop.InitUI);
        return shop;
    }

    public void Open(ZVCShopManager.ShopTabCategory category, string selectedTab, int subTabIndex) =>
        Open(category, selectedTab, subTabIndex, 0, m_eShopTabMode);

    public override void OnBackButton() => Close();

    /// <summary>It keeps the music of the place that it belongs to.</summary>
    protected override void PlayMusic() { }

    protected override bool StartsTutorial() => false;
}
