namespace Veltrane.Client;

/// <summary>On the result screen: how far a repeated operation has come, and the seconds until its next battle.</summary>
public sealed class RepeatBadge : Component
{
    public ZVCUIComStateButton m_Button = null!;
    public Label m_lbProgress = null!;
    public SceneObject m_objRepeatOperationCountDown = null!;
    public Label m_lbRepeatOperationCountDown = null!;
    public Image m_imgRepeatOperationCountDown = null!;

    /// <summary>Updates the badge, which is hidden while no operation is repeated.</summary>
    public void Refresh()
    {
        Object.SetActive(ZVCRepeatOperaion.IsRunning);
        m_lbProgress.Text = $"({ZVCRepeatOperaion.Current?.m_CurrRepeatCount}/{ZVCRepeatOperaion.Current?.m_MaxRepeatCount})";
        m_objRepeatOperationCountDown.Hide();
    }

    public void ShowCountDown(float seconds)
    {
        m_objRepeatOperationCountDown.Show();
        m_lbRepeatOperationCountDown.Text = $"{MathF.Ceiling(seconds)}";
        m_imgRepeatOperationCountDown.FillAmount = MathF.Ceiling(seconds) - seconds;
    }
}
