using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

// Left alone, the menus fade and leave the characters to themselves. Any touch brings them back, and any movement of the pointer: whoever
// reads with it on the screen is there.
public sealed partial class ZVCUILobby
{
    bool m_hideUI;
    double m_lastTouchTime;
    Vector2 pointer;
    Routine? fade;

    /// <summary>For how long the events still run.</summary>
    readonly FrameTimer everyMinute = new(60);

    /// <summary>Covers the screen while the menus are gone.</summary>
    public ZVCUIComStateButton? m_csbtnUnhideUI;

    /// <summary>Seconds without a touch.</summary>
    public float HideUITime = 15;

    public void OnTouchScreen()
    {
        m_lastTouchTime = Time.Now;
        UnHideUI();
    }

    public void UnHideUI()
    {
        if (!m_hideUI)
        {
            return;
        }

        fade?.Stop();
        fade = null;
        m_lastTouchTime = Time.Now;
        m_hideUI = false;
        SetMenusAlpha(1);
        ShowMenus(true);
        m_csbtnUnhideUI?.Object.SetParent(Object, keepWorld: false);
        m_csbtnUnhideUI?.Object.Hide();
        m_UIUserInfo.RefreshRechargeZeroduze();
    }

    /// <summary>Whatever opens by itself, such as an error, is seen. The scene asks: hidden, the lobby has no frames.</summary>
    public void UnHideIfWanted()
    {
        var hasMoved = Input.PointerPosition != pointer;
        pointer = Input.PointerPosition;
        if (hasMoved || !ZVCUIManager.IsTopmostUI(this) || ZVCPopupOKCancel.isOpen())
        {
            OnTouchScreen();
        }
    }

    public override void OnBackButton()
    {
        if (m_hideUI)
        {
            OnTouchScreen();
        }
        else
        {
            OpenQuitApplicationPopup();
        }
    }

    protected override void OnFrame()
    {
        m_ZVCUISurvey?.Update();
        if (everyMinute.IsDue())
        {
            UpdateEventPanel();
        }

        if (Input.IsAnyPressed)
        {
            OnTouchScreen();
        }

        var isBusy =
            ZVMPopUpBox.IsOpenedWaitBox() || ZVCUIManager.IsAnyPopupOpened() || ZVCGameEventManager.IsEventPlaying() || m_hideUI || !IsOpen;
        if (!isBusy && Time.Now > m_lastTouchTime + HideUITime)
        {
            m_hideUI = true;
            fade = StartRoutine(FadeMenus());
        }
    }

    IEnumerator FadeMenus()
    {
        for (var alpha = 1f; alpha > 0; alpha -= Time.Delta)
        {
            SetMenusAlpha(alpha);
            yield return Wait.NextFrame;
        }

        SetMenusAlpha(0);
        HideUI();
    }

    /// <summary>The catcher stays on a layer that is still shown.</summary>
    void HideUI()
    {
        if (m_csbtnUnhideUI is { } catcher)
        {
            catcher.Object.SetParent(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCommonLow), keepWorld: false);
            catcher.Object.Show();
        }

        ShowMenus(false);
    }

    void SetMenusAlpha(float alpha)
    {
        m_CanvasGroup.Alpha = alpha;
        m_UILobby3D?.m_MenuCanvasGroup?.Alpha = alpha;
    }

    void ShowMenus(bool shows)
    {
        SetGameobjectActive(m_UILobby3D?.m_MenuCanvasGroup, shows);
        ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCommon)?.SetActive(shows);
        Object.SetActive(shows);
    }
}
