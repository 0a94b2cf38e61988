/*
 * Decides when a character starts an interaction of his own accord. OnFrame calls CoolDown in
 * every state, but LookForInteraction only in State.AI. One short timer spaces the looks, and a
 * longer cooltime for each kind holds that kind back. The cooltimes are drawn anew by the
 * RegisterInteraction and UnregisterInteraction methods, not by the checks here.
 */
namespace Veltrane.Client;

// When he feels like doing something.
public partial class ZVCOfficeCharacter
{
    const float CheckInterval = 1;

    float m_fInteractionCheckInterval;
    float m_fFurnitureInteractionCooltime;
    float m_fSoloInteractionCooltime;

    public float m_fUnitInteractionCooltime { get; private set; }

    static ZVMOfficeConst.OfficeInteractionConst Odds => ZVMCommonConst.Office.OfficeInteraction;

    /// <summary>
    /// Leaves the check interval alone, so the next look may still be up to a second away.
    /// </summary>
    public void ResetUnitInteractionCooltime() => m_fUnitInteractionCooltime = 0;

    public void SetFurnitureInteractionCooltime() => m_fFurnitureInteractionCooltime = DrawCooltime(Odds.ActInteriorCoolTime);

    public void SetUnitInteractionCooltime() => m_fUnitInteractionCooltime = DrawCooltime(Odds.ActUnitCoolTime);

    public void SetSoloInteractionCooltime() => m_fSoloInteractionCooltime = DrawCooltime(Odds.ActSoloCoolTime);

    public void SetCheckIntervalCooltime() => m_fInteractionCheckInterval = CheckInterval;

    /// <summary>
    /// With 30, draws from 0 to 29 succeed; with 0, none does.
    /// </summary>
    static bool FeelsLike(int percent) => ZVMRandom.Range(0, 100) < percent;

    /// <summary>
    /// Also restarts the check interval, so no look follows directly on an interaction that began
    /// or ended. For 20 seconds the result lies between 20 and 30, which keeps characters from
    /// acting in step.
    /// </summary>
    float DrawCooltime(float seconds)
    {
        SetCheckIntervalCooltime();
        return ZVMRandom.Range(seconds, seconds * 1.5f);
    }

    void CoolDown(float seconds)
    {
        // The timers run on below zero; ready means zero or less.
        m_fInteractionCheckInterval -= seconds;
        m_fFurnitureInteractionCooltime -= seconds;
        m_fUnitInteractionCooltime -= seconds;
        m_fSoloInteractionCooltime -= seconds;
    }

    /// <summary>Not in passing the receptionist's desk: he would stop there.</summary>
    void LookForInteraction()
    {
        if (!HasInteractionTarget() && m_fInteractionCheckInterval <= 0 && !m_OfficeBuilding.IsInTheWay(this))
        {
            // Restarted even if nothing comes of the look. Otherwise the odds would be rolled
            // every frame and soon succeed.
            SetCheckIntervalCooltime();
            // The order is the precedence. Each check asks for a target again, since the one
            // before may have set it; one that only showed a sign sets none, and the next may
            // still act.
            CheckFurnitureInteraction();
            CheckUnitInteraction();
            CheckSoloInteraction();
        }
    }

    void CheckFurnitureInteraction()
    {
        // The room is searched last, only after the roll succeeds. A failed roll or search draws
        // no cooltime, so he tries again at the next look.
        if (
            m_fFurnitureInteractionCooltime <= 0
            && !HasInteractionTarget()
            && FeelsLike(Odds.ActInteriorRatePercent)
            && m_OfficeBuilding.FindInteractableInterior(this) is { } piece
        )
        {
            ZVCOfficeManager.PlayInteraction(this, piece);
        }
    }

    void CheckUnitInteraction()
    {
        if (
            m_fUnitInteractionCooltime <= 0
            && !HasInteractionTarget()
            && FeelsLike(Odds.ActUnitRatePercent)
            && m_OfficeBuilding.FindInteractableCharacter(this) is { } partner
        )
        {
            ZVCOfficeManager.PlayInteraction(this, partner, bIgnoreRange: false, bForceAlign: false);
        }
    }

    void CheckSoloInteraction()
    {
        // The count is tested because the draw below needs at least one entry to pick from.
        if (
            m_fSoloInteractionCooltime <= 0
            && !HasInteractionTarget()
            && FeelsLike(Odds.ActSoloRatePercent)
            && SoloInteractionCache is { Count: > 0 } acts
        )
        {
            RegisterInteraction(acts[ZVMRandom.Range(0, acts.Count)]);
        }
    }
}
