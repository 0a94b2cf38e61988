/*
 * Eases the shown supply towards the values it is given, and draws it as a figure and a row of
 * cells. Setters only choose a target; Update moves the two tracked values and repaints, so
 * nothing is seen to change until it runs. The assist value is eased in the same way but is only
 * read back through its getter, not drawn here.
 */
namespace Veltrane.Client;

/// <summary>The supply that can be spent, as a number and as ten cells. The cards go by what it shows, not by what the host knows.</summary>
public sealed class ZVCUIHudRespawnGage : Component
{
    // Seconds.
    const float FallTime = 0.1f;
    const float RiseTime = 1;

    static readonly Color Unsupplied = new(0.7f, 0.7f, 0.7f);

    readonly ZVMTrackingFloat m_RespawnCostGage = new();
    readonly ZVMTrackingFloat m_RespawnCostGageAssist = new();
    /// <summary>
    /// Whole points at the last Update, kept to notice when another one fills.
    /// </summary>
    int m_BeforeRespawnCost;

    public Label m_lbCost = null!;
    public Animator m_CostAnimator = null!;
    public List<ZVCUIHudRespawnGageCell> m_listCell = [];

    /// <summary>How many battles the squad still has provisions for.</summary>
    public Image m_ZVM_UI_HUD_RESPAWN_MOVE_POINT = null!;

    public void Init() => SetRespawnCostNowValue(0);

    public float GetRespawnCostGage() => m_RespawnCostGage.GetNowValue();

    public float GetRespawnCostGageAssist() => m_RespawnCostGageAssist.GetNowValue();

    public void SetRespawnCost(float fRespawnCost) => Ease(m_RespawnCostGage, fRespawnCost);

    public void SetRespawnCostAssist(float fRespawnCost) => Ease(m_RespawnCostGageAssist, fRespawnCost);

    /// <summary>
    /// Jumps without easing, and sets both values. The whole points of the last Update stay, so a
    /// jump upwards still plays the animation on the next one.
    /// </summary>
    public void SetRespawnCostNowValue(float fValue)
    {
        m_RespawnCostGage.SetNowValue(fValue);
        m_RespawnCostGageAssist.SetNowValue(fValue);
    }

    public void SetSupply(int supplyCount)
    {
        m_ZVM_UI_HUD_RESPAWN_MOVE_POINT.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            ZVCUIHudDeck.SpriteBundle,
            supplyCount switch
            {
                0 => "FACE_DECK_MOVE_POINT_NONE",
                1 => "FACE_DECK_MOVE_POINT_ONE",
                _ => "FACE_DECK_MOVE_POINT_FULL",
            }
        );
        // Multiplying by grey dims the accent to 0.7 of its strength when no supply is left; white
        // leaves it unchanged.
        m_lbCost.Color = Palette.Accent * (supplyCount == 0 ? Unsupplied : Color.White);
        m_listCell.ForEach(cell => cell.SetColor(m_lbCost.Color));
    }

    public void Update(float fDeltaTime)
    {
        m_RespawnCostGage.Update(fDeltaTime);
        m_RespawnCostGageAssist.Update(fDeltaTime);
        var cost = GetRespawnCostGage();
        for (var index = 0; index < m_listCell.Count; index++)
        {
            // Each cell gets what is left after the cells before it. At 3.4 the first three get
            // 3.4, 2.4 and 1.4 and are full, the fourth gets 0.4, and the fifth gets -0.6 and is
            // empty.
            m_listCell[index].SetRespawnCost(cost - index);
        }

        // Going from 2.9 to 3.1 raises the whole part from 2 to 3 and plays; falling back does
        // not.
        if ((int)cost > m_BeforeRespawnCost)
        {
            m_CostAnimator.Play("FULL");
        }

        m_BeforeRespawnCost = (int)cost;
        m_lbCost.ShowNumber(Math.Max(m_BeforeRespawnCost, 0));
    }

    static void Ease(ZVMTrackingFloat shown, float target)
    {
        // A repeated target is left alone, so that callers may send the same value every frame
        // without starting the easing over.
        if (target != shown.GetTargetValue())
        {
            shown.SetTracking(target, target < shown.GetNowValue() ? FallTime : RiseTime, TRACKING_DATA_TYPE.TDT_SLOWER);
        }
    }
}
