namespace Veltrane.Client;

/// <summary>A unit's health and barrier, with a tick for every so many HP. What was just lost shows white for a moment.</summary>
public sealed class ZVCUIComHealthBar : Component
{
    const float LossHoldSeconds = 0.35f;

    /// <summary>Lengths of the bar per second.</summary>
    const float LossDrainSpeed = 0.8f;

    Material? material;
    (float HP, float Barrier, float Max) shown = (-1, -1, -1);
    float m_fStepRatio = 1;
    float filled = 1;
    float lossHold;

    public Color m_colAllyHealth = Palette.Good;
    public Color m_colEnemyHealth = Palette.Harm;

    /// <summary>HP between two long ticks, and between two short ones.</summary>
    public float m_fBigStep = 20000;
    public float m_fSmallStep = 5000;
    public float m_fSmallStepSize = 0.5f;

    /// <summary>A bar with more long ticks than this has no short ones.</summary>
    public int BIG_STEP_THRESHOLD = 10;

    /// <summary>Lies below the bar, and is filled as far as the bar was a moment ago.</summary>
    public Image? m_imgLoss;

    public void Init()
    {
        if (material is null && GetComponent<Image>() is { Material: { } shared } image)
        {
            material = image.Material = shared.Copy();
            SetStepRatio(1);
        }
    }

    public void SetColor(bool bEnemy) => material?.Set(Material.ColorProperty, bEnemy ? m_colEnemyHealth : m_colAllyHealth);

    public void SetStepRatio(float ratio)
    {
        (m_fStepRatio, shown) = (ratio, (-1, -1, -1));
        material?.Set("_BigStep", m_fBigStep * ratio);
        material?.Set("_SmallStep", m_fSmallStep * ratio);
    }

    public void SetData(float currentHP, float barrier, float maxHP)
    {
        if (material is null || shown == (currentHP, barrier, maxHP))
        {
            return;
        }

        var full = Math.Max(currentHP + barrier, maxHP);
        var (health, guarded) = full > 0 ? (currentHP / full, barrier / full) : (0, 0);
        material.Set("_Max", full);
        material.Set("_Percent", health);
        material.Set("_BarrierPercent", guarded);
        material.Set("_SmallStepSize", full > m_fBigStep * BIG_STEP_THRESHOLD * m_fStepRatio ? 0 : m_fSmallStepSize);
        ShowLoss(health + guarded, isFirst: shown.Max < 0);
        shown = (currentHP, barrier, maxHP);
    }

    /// <summary>The next health is shown at once, without a loss that drains.</summary>
    public void ForgetLoss() => shown = (-1, -1, -1);

    protected override void OnCreated() => Init();

    protected override void OnFrame()
    {
        if (m_imgLoss is { } loss && loss.FillAmount > filled && (lossHold -= Time.Delta) <= 0)
        {
            loss.FillAmount = Math.Max(filled, loss.FillAmount - (LossDrainSpeed * Time.Delta));
        }
    }

    void ShowLoss(float nowFilled, bool isFirst)
    {
        if (m_imgLoss is not { } loss)
        {
            return;
        }

        // A drain that is running gets no new pause, or a series of hits would hold it up.
        if (loss.FillAmount <= filled)
        {
            lossHold = LossHoldSeconds;
        }

        filled = nowFilled;
        loss.FillAmount = isFirst ? filled : Math.Max(loss.FillAmount, filled);
    }
}
