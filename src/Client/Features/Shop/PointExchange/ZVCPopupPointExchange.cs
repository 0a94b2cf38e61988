namespace Veltrane.Client;

/// <summary>The frame of a point exchange, around the page of the event that is running.</summary>
[ScreenLayout("ab_ui_pointexchange", "AB_UI_POINTEXCHANGE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupPointExchange : SingleScreen<ZVCPopupPointExchange>
{
    ZVCUIPointExchange? m_pointExchangeUI;

    public EmbeddedLayout m_UIParent = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComStateButton m_csbtnInfomation = null!;

    /// <summary>What earns the event's points, at the side.</summary>
    public ZVCUIEventBarMissionGroupList m_comMissionGroupList = null!;

    public override string MenuName => "Point Exchange";
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public void Open()
    {
        if (ZVCUIPointExchangeLobby.Current is { } exchange)
        {
            m_comMissionGroupList.CloseImmediately();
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

    public void RefreshMission()
    {
        if (m_comMissionGroupList.IsOpened)
        {
            m_comMissionGroupList.Refresh();
        }
    }

    /// <summary>The list at the side closes first.</summary>
    public override void OnBackButton()
    {
        if (m_comMissionGroupList.IsOpened)
        {
            m_comMissionGroupList.Close();
        }
        else
        {
            base.OnBackButton();
        }
    }

    public override void RefreshPrices() => RefreshProduct();

    public override void CloseInternal()
    {
        ZVCUIPointExchangeTransition.CheckInstanceAndClose();
        m_pointExchangeUI?.RevertMusic();
        Object.Hide();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_csbtnClose, OnBackButton);
        ZVCUtil.SetBindFunction(m_csbtnInfomation, OnClickInfomation);
        m_comMissionGroupList.Init();
    }

    void OnClickInfomation()
    {
        if (m_comMissionGroupList.IsOpened)
        {
            m_comMissionGroupList.Close();
        }
        else if (ZVCUIPointExchangeLobby.Current is { } exchange)
        {
            m_comMissionGroupList.Open(ZVCUIEventBarMissionGroupList.MissionType.MissionTabId, exchange.MissionTabId);
        }
    }
}
