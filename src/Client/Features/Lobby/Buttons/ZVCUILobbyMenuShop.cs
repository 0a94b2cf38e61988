namespace Veltrane.Client;

/// <summary>The way to the shop. Its dot comes from the shop's own tabs and never counts for the menu.</summary>
// TODO(ZVCUIShop): the dot is lit while one of the tabs has something new or free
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

    protected override void ContentsUpdate(ZVMUserData? userData) => ZVCUtil.SetGameobjectActive(m_objReddot, false);

    void OnBtn()
    {
        if (!RefuseWhileLocked())
        {
            dOnButton?.Invoke();
        }
    }
}
