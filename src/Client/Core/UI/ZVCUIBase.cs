using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// The base of every screen, popup and overlay. A screen fills itself, then calls <see cref="UIOpened"/>; <see cref="ZVCUIManager"/>
/// stacks and shows it, and asks it through its properties how it wants to be shown.
/// </summary>
public abstract partial class ZVCUIBase : Component
{
    public enum eMenutype
    {
        FullScreen,
        Popup,

        /// <summary>Above everything, and on no stack: it hears neither keys nor notices, and outlives scene changes.</summary>
        Overlay,
    }

    /// <summary>What covers the time between the wish to open and the screen.</summary>
    public enum eTransitionEffectType
    {
        None,
        SmallLoading,
        FullScreenLoading,
        FadeInOut,
    }

    public static readonly IReadOnlyList<int> DEFAULT_RESOURCE_LIST = [ZVMMain.IMI_CREDIT, ZVMMain.IMI_ZERODUZE, ZVMMain.IMI_QUARTZ];

    /// <summary>Items in the top bar of the screens on which battles are paid for.</summary>
    protected static readonly IReadOnlyList<int> BATTLE_RESOURCE_LIST =
    [
        ZVMMain.IMI_CREDIT,
        ZVMMain.IMI_ZERODUZE,
        ZVMMain.IMI_INFORMATION,
        ZVMMain.IMI_QUARTZ,
    ];

    bool m_bOpen;
    bool isInitialised;

    public bool IsOpen => m_bOpen;

    /// <summary>Open, but out of sight behind a full-screen screen.</summary>
    public bool IsHidden { get; protected set; }

    public bool IsFullScreenUI => eUIType == eMenutype.FullScreen;

    public abstract eMenutype eUIType { get; }

    /// <summary>The title beside the back button.</summary>
    public abstract string MenuName { get; }

    public virtual ZVCUIUpsideMenu.eMode eUpsideMenuMode => IsFullScreenUI ? ZVCUIUpsideMenu.eMode.Normal : ZVCUIUpsideMenu.eMode.Invalid;

    /// <summary>Opening it closes the popups that are open.</summary>
    public virtual bool WillCloseUnderPopupOnOpen => IsFullScreenUI;

    public virtual eTransitionEffectType eTransitionEffect => eTransitionEffectType.None;

    /// <summary>The items whose counts the top bar shows.</summary>
    public virtual IReadOnlyList<int> UpsideMenuShowResourceList => DEFAULT_RESOURCE_LIST;

    public virtual ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.DEFAULT;

    public virtual bool IgnoreBackButtonWhenOpen => false;

    public virtual bool DisableSubMenu => false;

    public virtual bool IsResetUpsideMenuWhenOpenAgain() => false;

    /// <summary>The help guide behind the top bar's question mark. Empty: no question mark.</summary>
    public virtual string GuideTempletID => "";

    /// <summary>Shows the screen. Only the manager calls it.</summary>
    public virtual void Activate()
    {
        Object?.Show();
        m_bOpen = true;
        IsHidden = false;
        SetupScrollRects(Object);
    }

    public virtual void Hide()
    {
        IsHidden = true;
        Object?.Hide();
    }

    public virtual void UnHide()
    {
        IsHidden = false;
        Object?.ShowAgain();
    }

    /// <summary>The screen's own clean-up when it closes; it hides its object here.</summary>
    public abstract void CloseInternal();

    /// <summary>Called just before the screen's object is destroyed.</summary>
    public virtual void OnCloseInstance() { }

    public virtual void OnBackButton() => Close();

    /// <summary>False: the player may not go home from here.</summary>
    public virtual bool OnHomeButton() => true;

    /// <summary>The screen is filled and wants to be shown.</summary>
    public void UIOpened(bool bSetAnchoredPosToZero = true)
    {
        if (bSetAnchoredPosToZero && Object is { } target)
        {
            target.AnchoredPosition = Vector2.Zero;
        }

        ZVCUIManager.UIPrepare(this);
        ZVCUIManager.UIReady(this);
    }

    /// <summary>The way to close a screen; all that lies above it closes too.</summary>
    public void Close()
    {
        if (m_bOpen)
        {
            m_bOpen = false;
            ZVCUIManager.UIClosed(this);
        }
    }

    /// <summary>For the manager, which has taken the screen off its stack already.</summary>
    public void _ForceCloseInternal()
    {
        m_bOpen = false;
        CloseInternal();
    }

    /// <summary>To be called by a screen that now wants something else of the top bar.</summary>
    public void UpdateUpsideMenu() => ZVCUIManager.UpdateUpsideMenu();

    /// <summary>For what makes a screen: it may get one that was made before, and has been closed since.</summary>
    protected void InitialiseOnce(Action initialise)
    {
        if (!isInitialised)
        {
            isInitialised = true;
            initialise();
        }
    }

    public override string ToString() => $"{MenuName}({Name}){(m_bOpen && IsHidden ? "(Hide)" : "")}";
}
