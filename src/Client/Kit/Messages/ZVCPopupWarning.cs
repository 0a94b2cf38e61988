namespace Veltrane.Client;

/// <summary>A warning across the screen that ends with its animation, or earlier by a touch.</summary>
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_POPUP_WARNING", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed class ZVCPopupWarning : SingleScreen<ZVCPopupWarning>
{
    const float TIME_CAN_SKIP = 1.1f;

    OnClose? m_dOnClose;
    float m_fElapsedTime;

    public Label m_lbMessage = null!;
    public Animator m_amtorWarning = null!;

    public delegate void OnClose(bool bCanceled);

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "Warning";

    public void Open(string message, OnClose? onClose = null)
    {
        (m_dOnClose, m_fElapsedTime) = (onClose, 0);
        m_amtorWarning.Object.Show();
        // The animation starts over whenever its object is shown.
        Object.Hide();
        Object.Show();
        SetLabelText(m_lbMessage, message);
        UIOpened();
    }

    protected override void OnFrame()
    {
        m_fElapsedTime += Time.Delta;
        var isSkipped = Input.IsAnyHeld && m_fElapsedTime > TIME_CAN_SKIP;
        if (IsOpen && (isSkipped || m_amtorWarning.Current.NormalizedTime >= 1))
        {
            Close();
            m_dOnClose?.Invoke(isSkipped);
        }
    }
}
