/*
 * Holds at most one spine figure, remembered by unit and skin: Show closes the old one before it
 * opens the next, and destruction of the component closes the last.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A unit's small figure on its stage.</summary>
public sealed class SmallFigure : Component
{
    ZVCASUIUnitIllust? m_spineSD;
    (int Unit, int Skin) shown;

    public SceneObject m_rtSDRoot = null!;

    public void Show(ZVMUnitData unit)
    {
        if ((unit.m_UnitID, unit.m_SkinID) == shown)
        {
            return;
        }

        Close();
        shown = (unit.m_UnitID, unit.m_SkinID);
        m_spineSD = ZVCResourceUtility.OpenSpineSD(unit);
        m_spineSD?.SetParent(m_rtSDRoot, worldPositionStays: false);
        m_spineSD?.SetAnchoredPosition(Vector2.Zero);
        m_spineSD?.SetDefaultAnimation(ZVCASUIUnitIllust.eAnimation.SD_IDLE);
    }

    /// <summary>
    /// Forgetting the pair as well lets Show open the same unit again after a close.
    /// </summary>
    public void Close()
    {
        ZVCResourceUtility.CloseSpineIllust(m_spineSD);
        (m_spineSD, shown) = (null, default);
    }

    protected override void OnDestroyed() => Close();
}
