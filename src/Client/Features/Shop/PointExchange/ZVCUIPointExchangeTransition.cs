namespace Veltrane.Client;

/// <summary>An event's own curtain, drawn across the screen. The exchange opens behind it, when it covers all.</summary>
public sealed class ZVCUIPointExchangeTransition : ZVCUIBase
{
    static ZVCUIPointExchangeTransition? m_Instance;

    bool hasOpenedExchange;

    public SceneObject m_rtTransitionScreen = null!;
    public Animator m_animator = null!;

    public override eMenutype eUIType => eMenutype.Overlay;
    public override string MenuName => "Point Exchange Transition";
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public static void Open(ZVMPointExchangeTemplet exchange)
    {
        if (m_Instance is not { IsDestroyed: false })
        {
            var layer = ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIOverlay);
            m_Instance = ZVCUIManager
                .OpenNewInstance<ZVCUIPointExchangeTransition>(
                    exchange.PrefabId,
                    exchange.PrefabId + "_TRANS",
                    layer,
                    static () => m_Instance = null,
                    false
                )
                .GetInstance<ZVCUIPointExchangeTransition>();
        }

        if (m_Instance is { IsOpen: false } curtain)
        {
            curtain.hasOpenedExchange = false;
            curtain.UIOpened();
        }
    }

    public static void CheckInstanceAndClose()
    {
        if (m_Instance is { IsDestroyed: false, IsOpen: true })
        {
            m_Instance.Close();
        }
    }

    public override void CloseInternal() => Object.Hide();

    protected override void OnLateFrame()
    {
        if (!hasOpenedExchange && m_rtTransitionScreen.AnchoredPosition.X <= 0)
        {
            hasOpenedExchange = true;
            ZVCPopupPointExchange.Instance?.Open();
        }

        if (m_animator.Current.HasEnded)
        {
            Close();
        }
    }
}
