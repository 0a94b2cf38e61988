namespace Veltrane.Client;

/// <summary>The one message box: a notice to confirm, or a question. A new one takes the place of the last, whose callbacks are dropped.</summary>
public sealed partial class ZVCPopupOKCancel : ZVCUIBase
{
    public delegate void OnButton();

    enum eOpenType
    {
        OK,
        OKCancel,
    }

    static ZVCPopupOKCancel? m_Popup;

    eOpenType m_Type;
    OnButton? dOnOKButton;
    OnButton? dOnCancelButton;

    /// <summary>Seconds until the box answers itself; 0: it waits.</summary>
    float m_endTimer;

    string m_endTimerTextStringID = "";
    ZVCUIOpenAnimator? m_ZVCUIOpenAnimator;

    public Label? m_lbTitle;
    public Label? m_lbContent;

    /// <summary>Without it no countdown runs.</summary>
    public Label? m_lbTimerText;

    public PointerTriggers? m_etBG;

    /// <summary>The part that arrives, in front of the darkened background.</summary>
    public SceneObject? m_objPanel;

    public SceneObject? m_objRootOkBox;
    public ZVCUIComButton? m_cbtnOK_OK;
    public Label? m_lbBtnOK_OK;
    public SceneObject? m_objRootOkCancelBox;
    public ZVCUIComButton? m_cbtnOKCancel_OK;
    public ZVCUIComButton? m_cbtnOKCancel_Cancel;
    public ZVCUIComButton? m_cbtnOKCancel_Red;
    public Label? m_lbBtnOKCancel_OK;
    public Label? m_lbBtnOKCancel_Cancel;
    public Label? m_lbBtnOKCancel_Red;

    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "확인/취소 팝업";

    /// <summary>Finds the box in the scene.</summary>
    public static void InitUI()
    {
        m_Popup = ZVCUIManager.OpenUI<ZVCPopupOKCancel>("ZVM_UI_POPUP_BOX");
        m_Popup?.Init();
    }

    public override void CloseInternal()
    {
        m_endTimer = 0;
        Object.Hide();
    }

    public override void OnBackButton()
    {
        if (m_Type == eOpenType.OK)
        {
            OnOK();
        }
        else
        {
            OnCancel();
        }
    }

    protected override void OnFrame()
    {
        m_ZVCUIOpenAnimator?.Update();
        if (m_endTimer > 0 && m_lbTimerText is not null)
        {
            CountDown(m_lbTimerText);
        }
    }

    void Init()
    {
        m_ZVCUIOpenAnimator = new ZVCUIOpenAnimator(m_objPanel ?? Object);
        BindConfirm(m_cbtnOK_OK);
        BindConfirm(m_cbtnOKCancel_OK);
        BindConfirm(m_cbtnOKCancel_Red);
        ZVCUtil.SetBindFunction(m_cbtnOKCancel_Cancel, OnCancel);
        SetGameobjectActive(m_lbTimerText, false);
        Object.Hide();
    }

    void BindConfirm(ZVCUIComButton? button)
    {
        ZVCUtil.SetBindFunction(button, OnOK);
        ZVCUtil.SetHotkey(button, HotkeyEventType.Confirm, this);
    }

    void OnOK() => Answer(dOnOKButton);

    void OnCancel() => Answer(dOnCancelButton);

    /// <summary>The box is closed before the callback runs, which may open it again. A second click finds it closed.</summary>
    void Answer(OnButton? callback)
    {
        if (IsOpen)
        {
            Close();
            callback?.Invoke();
        }
    }

    void CountDown(Label label)
    {
        var before = (int)m_endTimer;
        m_endTimer -= Time.Delta;
        if (m_endTimer <= 0)
        {
            // The same as the back key: a question is refused, a notice confirmed.
            OnBackButton();
        }
        else if (before != (int)m_endTimer)
        {
            var key = m_endTimerTextStringID.Length > 0 ? m_endTimerTextStringID : "SI_DP_REMAIN_TIME_STRING_SECONDS";
            SetLabelText(label, ZVCStringTable.GetString(key, (int)m_endTimer + 1));
            label.Object.Show();
        }
    }
}
