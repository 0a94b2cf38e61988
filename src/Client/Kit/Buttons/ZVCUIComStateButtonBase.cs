namespace Veltrane.Client;

/// <summary>
/// A press target with four looks. It shrinks while pressed, may stay selected or be locked, may be held for an action of its own or
/// for repeats, and may have a key.
/// </summary>
public abstract partial class ZVCUIComStateButtonBase : Component, IPointerDown, IPointerUp, IPointerClick, IPointerExit
{
    public enum ButtonState
    {
        Normal,
        Pressed,
        Selected,
        Locked,
    }

    /// <summary>How the pressed look combines with the others.</summary>
    public enum PressedEffectType
    {
        /// <summary>In their place.</summary>
        Single,

        /// <summary>The pressed look lies over the others.</summary>
        Additional,

        /// <summary>Started anew on top of them by every press.</summary>
        Effect,
    }

    ButtonState m_eCurrentState;
    readonly ButtonBody body = new();

    /// <summary>The scale while pressed.</summary>
    public float m_fTouchSize = 0.9f;

    /// <summary>The scale while selected.</summary>
    public float m_fSelectSize = 1;

    /// <summary>Seconds for each change of the scale.</summary>
    public float m_fTrackingTime = 0.1f;

    public bool m_bLock;

    /// <summary>Locked, the button still tells its clicks and hears its key.</summary>
    public bool m_bGetCallbackWhileLocked;

    public bool m_bSelect;
    public bool m_bSelectByClick;
    public SceneObject? m_ButtonBG_Normal;
    public SceneObject? m_ButtonBG_Selected;
    public SceneObject? m_ButtonBG_Locked;
    public SceneObject? m_ButtonBG_Pressed;
    public PressedEffectType m_ePressedEffectIsAdditional;

    /// <summary>Handed to those who want to know which of many buttons it was.</summary>
    public int m_DataInt;

    /// <summary>Empty: silent.</summary>
    public string m_SoundForPointClick = "FX_UI_BUTTON_SELECT";

    public Label[]? m_aTitle;

    public ButtonState GetButtonState() => m_eCurrentState;

    public bool IsSelected() => m_bSelect;

    public void SetTitleText(string text)
    {
        foreach (var title in m_aTitle ?? [])
        {
            ZVCUtil.SetLabelText(title, text);
        }
    }

    /// <summary>False: the button is locked, or is so already and nobody insisted.</summary>
    public virtual bool Select(bool bSelect, bool bForce = false, bool bImmediate = false)
    {
        if (m_bLock || (bSelect == m_bSelect && !bForce))
        {
            return false;
        }

        var scale = bSelect ? m_fSelectSize : 1;
        if (bImmediate)
        {
            body.Jump(scale);
        }
        else
        {
            body.Track(scale, m_fTrackingTime);
        }

        m_bSelect = bSelect;
        SetButtonState(RestState);
        return true;
    }

    /// <summary>Also ends the selection.</summary>
    public void Lock(bool bForce = false)
    {
        if (!m_bLock || bForce)
        {
            Select(false);
            m_bLock = true;
            SetButtonState(ButtonState.Locked);
        }
    }

    public void UnLock(bool bForce = false)
    {
        if (m_bLock || bForce)
        {
            m_bLock = false;
            SetButtonState(ButtonState.Normal);
            Select(m_bSelect, bForce: true);
        }
    }

    public void SetLock(bool value, bool bForce = false)
    {
        if (value)
        {
            Lock(bForce);
        }
        else
        {
            UnLock(bForce);
        }
    }

    /// <summary>A locked button stays locked, whatever is asked.</summary>
    public void SetButtonState(ButtonState state)
    {
        m_eCurrentState = m_bLock ? ButtonState.Locked : state;
        ShowState();
    }

    /// <summary>Shows the look of the present state, or the nearest that the button has.</summary>
    protected virtual void ShowState() =>
        SetObject(
            m_eCurrentState switch
            {
                ButtonState.Locked when m_ButtonBG_Locked == null => ButtonState.Normal,
                ButtonState.Selected when m_ButtonBG_Selected == null => ButtonState.Normal,
                ButtonState.Pressed when m_ButtonBG_Pressed == null => m_bSelect && m_ButtonBG_Selected != null
                    ? ButtonState.Selected
                    : ButtonState.Normal,
                var shown => shown,
            }
        );

    /// <summary>After the object has been scaled from outside: its present scale becomes that of the button at rest.</summary>
    public void UpdateOrgSize() => body.Take(Object);

    protected override void OnCreated()
    {
        Select(m_bSelect, bForce: true);
        if (m_bLock)
        {
            SetButtonState(ButtonState.Locked);
        }

        UpdateOrgSize();
    }

    protected override void OnFirstFrame() => m_uiRoot = m_uiRoot == null ? ZVCUIManager.FindRootUIBase(Object) : m_uiRoot;

    protected override void OnFrame()
    {
        body.Step();
        if (!hasFinger)
        {
            HasRepeated = false;
            CancelPress();
        }

        if (!UpdateHold())
        {
            UpdateHotkey();
        }
    }

    protected override void OnDeactivated()
    {
        ClearHolding();
        SetButtonState(RestState);
        body.Vanish();
    }

    protected ButtonState RestState => m_bSelect ? ButtonState.Selected : ButtonState.Normal;

    void SetObject(ButtonState state)
    {
        if (state == ButtonState.Pressed && m_ePressedEffectIsAdditional != PressedEffectType.Single)
        {
            ShowPressedOnTop();
            return;
        }

        ZVCUtil.SetGameobjectActive(m_ButtonBG_Normal, state == ButtonState.Normal);
        ZVCUtil.SetGameobjectActive(m_ButtonBG_Selected, state == ButtonState.Selected);
        ZVCUtil.SetGameobjectActive(m_ButtonBG_Locked, state == ButtonState.Locked);
        if (m_ePressedEffectIsAdditional != PressedEffectType.Effect)
        {
            ZVCUtil.SetGameobjectActive(m_ButtonBG_Pressed, state == ButtonState.Pressed);
        }
    }

    void ShowPressedOnTop()
    {
        if (m_ePressedEffectIsAdditional == PressedEffectType.Effect)
        {
            m_ButtonBG_Pressed?.Hide();
        }

        m_ButtonBG_Pressed?.Show();
    }
}
