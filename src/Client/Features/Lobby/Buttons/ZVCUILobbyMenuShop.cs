/*
 * Runs the lobby's shop button: Init stores the press action and the content type, ContentsUpdate
 * asks ZVCShopManager for the dot's kind and count, and OnBtn runs the action only when
 * RefuseWhileLocked returns false.
 */
namespace Veltrane.Client;

/// <summary>The way to the shop. Its dot comes from the shop's own tabs and never counts for the menu.</summary>
public sealed class ZVCUILobbyMenuShop : ZVCUILobbyMenuButtonBase
{
    Action? dOnButton;

    public SceneObject? m_objReddot;
    public SceneObject? m_objReddot_RED;
    public SceneObject? m_objReddot_YELLOW;
    public Label? m_lbReddotCount;
    public ZVCUIComStateButton m_csbtnButton = null!;

    public void Init(Action onButton, ContentsType contentsType)
    {
        (dOnButton, m_ContentsType) = (onButton, contentsType);
        ZVCUtil.SetBindFunction(m_csbtnButton, OnBtn);
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        // One call gives both the count and the kind, so the images and the label agree; userData
        // plays no part.
        var count = ZVCShopManager.CheckTabReddotCount(out var kind);
        ZVCUtil.SetShopReddotImage(kind, m_objReddot, m_objReddot_RED, m_objReddot_YELLOW);
        ZVCUtil.SetShopReddotLabel(kind, m_lbReddotCount, count);
    }

    void OnBtn()
    {
        if (!RefuseWhileLocked())
        {
            dOnButton?.Invoke();
        }
    }
}
