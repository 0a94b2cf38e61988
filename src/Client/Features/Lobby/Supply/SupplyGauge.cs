namespace Veltrane.Client;

/// <summary>One currency of the automatic supply.</summary>
public sealed class SupplyGauge : Component
{
    const float CountSeconds = 0.3f;

    public Image m_imgGauge = null!;
    public Image? m_imgGaugeOutside;
    public SceneObject? m_objFull;
    public Label m_lbCount = null!;
    public Label m_lbPerMinute = null!;
    public Label m_lbMax = null!;
    public SceneObject? m_objClaimEffect;

    float perMinute;
    int most = 1;
    float shown;
    float speed;
    int amount;

    public float Ratio => (float)amount / most;

    public void SetRate(float rate, int cap, string rateKey, string capKey)
    {
        (perMinute, most) = (rate, Math.Max(cap, 1));
        m_lbPerMinute.Text = ZVCStringTable.GetString(rateKey, $"{MathF.Floor(rate * 10) / 10:N1}");
        m_lbMax.Text = ZVCStringTable.GetString(capKey, $"{cap:N0}");
    }

    public void SetMinutes(int minutes)
    {
        amount = (int)Math.Min(perMinute * minutes, most);
        speed = Math.Abs(amount - shown) / CountSeconds;
        m_imgGaugeOutside?.FillAmount = Ratio;
        m_objFull?.SetActive(amount >= most);
        Show();
    }

    protected override void OnFrame()
    {
        if (shown != amount)
        {
            shown += Math.Clamp(amount - shown, -speed * Time.Delta, speed * Time.Delta);
            Show();
        }
    }

    void Show() => (m_lbCount.Text, m_imgGauge.FillAmount) = ($"{(int)shown:N0}", shown / most);
}
