/*
 * Serves lobby buttons that need only a press action and a dot, both handed in through Init. Each
 * update asks the condition whether the dot shows, and a press goes from OnBtn through the lock
 * check to Enter.
 */
namespace Veltrane.Client;

/// <summary>A button with nothing to show but a dot.</summary>
public class ZVCUILobbySimpleMenu : ZVCUILobbyMenuButtonBase
{
    public delegate bool DotEnableConditionFunction(ZVMUserData? userData);

    public delegate void OnButton();

    DotEnableConditionFunction? dDotEnableConditionFunction;
    OnButton? dOnButton;

    public SceneObject? m_objReddot;
    public ZVCUIComStateButton m_csbtnButton = null!;

    public void Init(DotEnableConditionFunction? conditionFunc, OnButton? onButton, ContentsType contentsType)
    {
        (dDotEnableConditionFunction, dOnButton, m_ContentsType) = (conditionFunc, onButton, contentsType);
        ZVCUtil.SetBindFunction(m_csbtnButton, OnBtn);
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        // Comparing with true turns a missing condition into no dot.
        var hasDot = dDotEnableConditionFunction?.Invoke(userData) == true;
        SetNotify(hasDot);
        ZVCUtil.SetGameobjectActive(m_objReddot, hasDot);
    }

    /// <summary>
    /// A subclass can replace what a press does here and keep the lock check, which stays in OnBtn.
    /// </summary>
    protected virtual void Enter() => dOnButton?.Invoke();

    void OnBtn()
    {
        if (!RefuseWhileLocked())
        {
            Enter();
        }
    }
}
