/*
 * Moves the target level of a ShipRepairInfo that it shares with its owner. Init binds the four
 * buttons; a press writes the new target into the record and then calls back, and the owner
 * answers with UpdateShipData, which redraws label and locks from the record. Until UpdateShipData
 * has run there is no record, and a press changes no level.
 */
using static Veltrane.Client.ZVCUIShipInfoRepair;

namespace Veltrane.Client;

/// <summary>Chooses the level up to which a ship is to be built.</summary>
public sealed class ZVCUIHangarShipyardLevelup : Component
{
    const float SlideDistance = 40;
    const float SlideTime = 0.15f;
    const float InactiveAlpha = 0.35f;

    ShipRepairInfo? info;

    public SceneObject m_objButtons = null!;
    public ZVCUIComStateButton m_btnMinimum = null!;
    public ZVCUIComStateButton m_btnPrevious = null!;
    public ZVCUIComStateButton m_btnNext = null!;
    public ZVCUIComStateButton m_btnMaximum = null!;
    public Label m_lbLevel = null!;
    public SceneObject m_objFinished = null!;
    public ZVCUIComStarRank m_StarRank = null!;

    public void Init(Action targetChanged)
    {
        Bind(m_btnMinimum, static info => info.iMinimumLevel);
        Bind(m_btnPrevious, static info => info.iTargetLevel - 1);
        Bind(m_btnNext, static info => info.iTargetLevel + 1);
        // Where not even one level can be paid for, GetMaximumLevel gives the ship's own level,
        // which lies below the minimum; the setter of iTargetLevel lifts it back to the minimum.
        Bind(m_btnMaximum, static info => info.GetMaximumLevel());

        void Bind(ZVCUIComStateButton button, Func<ShipRepairInfo, int> aim) =>
            ZVCUtil.SetBindFunction(
                button,
                () =>
                {
                    Aim(aim);
                    targetChanged();
                }
            );
    }

    public void UpdateShipData(ShipRepairInfo repairInfo)
    {
        info = repairInfo;
        Object.SetActive(info.eRepairState == RepairState.LevelUp);
        m_objButtons.SetActive(!info.IsFinished);
        m_objFinished.SetActive(info.IsFinished);
        m_StarRank.SetStarRank(info.ShipData);
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_HANGAR_SHIP_LEVEL_TWO_PARAM", info.iTargetLevel, info.iMaximumLevel);
        Enable(m_btnMinimum, info.iTargetLevel > info.iMinimumLevel);
        Enable(m_btnPrevious, info.iTargetLevel > info.iMinimumLevel);
        // With a maximum of 20 and means for level 14, the target can still go from 14 to 15 to
        // show what is lacking; at 15 both upward buttons lock.
        Enable(m_btnNext, info.CanAimHigher);
        Enable(m_btnMaximum, info.CanAimHigher);
    }

    static void Enable(ZVCUIComStateButton button, bool isEnabled)
    {
        button.SetLock(!isEnabled);
        ZVCUtil.SetCanvasGroupAlpha(button.GetComponent<OpacityGroup>(), isEnabled ? 1 : InactiveAlpha);
    }

    void Aim(Func<ShipRepairInfo, int> aim)
    {
        // The old target is read before the setter clamps the new one, so a press that changes
        // nothing gives a sign of 0 and no slide.
        if (info is { iTargetLevel: var before })
        {
            info.iTargetLevel = aim(info);
            // The label jumps to 40 for a higher target or -40 for a lower one, then slides back
            // to 0.
            m_lbLevel.Object.AnchoredPosition = new(Math.Sign(info.iTargetLevel - before) * SlideDistance, 0);
            m_lbLevel.Object.TweenAnchoredX(0, SlideTime);
        }
    }
}
