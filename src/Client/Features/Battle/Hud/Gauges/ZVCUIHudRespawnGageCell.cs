namespace Veltrane.Client;

/// <summary>One point of supply. It is pale while it fills, and flashes when it is full and when it is spent.</summary>
public sealed class ZVCUIHudRespawnGageCell : Component
{
    const float FillingAlpha = 0.5f;

    float m_fMyCost;

    public Image m_imgFill = null!;
    public Animator m_Effect = null!;

    public void SetColor(Color color) => m_imgFill.Color = color.WithAlpha(m_imgFill.Color.A);

    /// <param name="share">Of this point: full from 1 on.</param>
    public void SetRespawnCost(float share)
    {
        if (m_fMyCost < 1 && share >= 1)
        {
            m_Effect.Play("FULL");
        }
        else if (m_fMyCost > 0 && share <= 0)
        {
            m_Effect.Play("USE");
        }

        m_fMyCost = share;
        m_imgFill.FillAmount = share;
        m_imgFill.Color = m_imgFill.Color.WithAlpha(share >= 1 ? 1 : FillingAlpha);
    }
}
