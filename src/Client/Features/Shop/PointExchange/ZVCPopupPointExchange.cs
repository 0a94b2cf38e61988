namespace Veltrane.Client;

/// <summary>The frame of a point exchange, around the page of the event that is running.</summary>
// TODO(ZVCUIEventBarMissionGroupList): the information button and its side list of the event's missions, with RefreshMission
[ScreenLayout("ab_ui_pointexchange", "AB_UI_POINTEXCHANGE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupPointExchange : SingleScreen<ZVCPopupPointExchange>
{
    ZVCUIPointExchange? m_pointExchangeUI;

    public EmbeddedLayout m_UIParent = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;

    public override eMenutype eUIType => eMenutype.FullScreen;
    public override string MenuName => "Point Exchange";
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public void Open()
    {
        if (ZVCUIPointExchangeLobby.Current is { } exchange)
        {
            UIOpened();
            m_pointExchangeUI = m_UIParent.Show(exchange.PrefabId)?.GetComponent<ZVCUIPointExchange>();
            m_pointExchangeUI?.ResetUI(exchange);
            m_pointExchangeUI?.PlayMusic();
        }
    }

    public void RefreshProduct()
    {
        m_pointExchangeUI?.RefreshPoint();
        m_pointExchangeUI?.RefreshScrollRect();
    }

    public override void OnInventoryChange(ZVMItemMiscData itemData) => RefreshProduct();

    public override void CloseInternal()
    {
        ZVCUIPointExchangeTransition.CheckInstanceAndClose();
        m_pointExchangeUI?.RevertMusic();
        Object.Hide();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_csbtnClose, Close);
        Object.Hide();
    }
}
