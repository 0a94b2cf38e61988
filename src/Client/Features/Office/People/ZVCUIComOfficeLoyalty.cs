/*
 * Shows how full a unit's office heart is and refreshes it by a countdown. SetData remembers the
 * unit and draws it at once; OnFrame counts down in unscaled time and calls UpdateData again,
 * which restarts the countdown.
 */
namespace Veltrane.Client;

/// <summary>The heart over somebody's head, which fills while he lives in a room. A full one waits to be taken; others fade soon.</summary>
public sealed class ZVCUIComOfficeLoyalty : Component
{
    /// <summary>Seconds: hearts fill in hours.</summary>
    const float UPDATE_GAP = 300;

    const float FadeDelay = 4;

    /// <summary>It fills in these steps, so that one reads it at a glance.</summary>
    static readonly float[] Steps = [0.667f, 0.333f];

    Tween? fade;
    ZVMUnitData? m_unitData;
    float m_fTimeToUpdate;

    public Image m_imgGuage = null!;
    public SceneObject? m_objFxFull;
    public SceneObject? m_objFxTake;
    public OpacityGroup? m_CanvasGroup;
    public float m_fAlphaChangeTime = 1;

    public void SetData(ZVMUnitData? unitData)
    {
        m_unitData = unitData;
        if (unitData is null)
        {
            Object.Hide();
        }
        else
        {
            UpdateData(unitData);
        }
    }

    /// <summary>
    /// Draws the given unit but does not remember it: the timed refresh reads the one from SetData.
    /// Permanent contracts, units at the highest loyalty and trophies show no heart.
    /// </summary>
    public void UpdateData(ZVMUnitData unitData)
    {
        m_fTimeToUpdate = UPDATE_GAP;
        var canGrow =
            !unitData.isPermanentContract
            && unitData.loyalty < ZVMConst.Unit.LoyaltyMax
            && ZVMUnitManager.GetUnitTempletBase(unitData)?.IsTrophy() != true;
        Object.SetActive(canGrow);
        if (!canGrow)
        {
            return;
        }

        var isFull = unitData.CheckOfficeRoomHeartFull();
        var gauge = unitData.GetOfficeRoomHeartGauge();
        // Takes the first step reached, so Steps must descend: 0.7 gives 0.667, 0.5 gives 0.333,
        // and 0.2 finds none and gives 0.
        m_imgGuage.FillAmount = isFull ? 1 : Array.Find(Steps, step => gauge >= step);
        m_objFxFull?.SetActive(isFull);
        // An earlier fade still waiting out its delay would otherwise dim a heart that has become
        // full.
        fade?.Stop();
        fade = isFull
            ? m_CanvasGroup?.TweenAlpha(1, m_fAlphaChangeTime)
            : m_CanvasGroup?.TweenAlpha(0, m_fAlphaChangeTime).After(FadeDelay);
    }

    public void PlayTakeHeartEffect()
    {
        // Hidden first, so that an effect already showing starts anew.
        m_objFxTake?.Hide();
        m_objFxTake?.Show();
    }

    protected override void OnCreated() => m_objFxTake?.Hide();

    protected override void OnDeactivated() => m_objFxTake?.Hide();

    protected override void OnFrame()
    {
        Object.StayReadable();
        m_fTimeToUpdate -= Time.UnscaledDelta;
        if (m_fTimeToUpdate < 0 && m_unitData is { } unit)
        {
            UpdateData(unit);
        }
    }
}
