using System.Numerics;

namespace Veltrane.Client;

/// <summary>In windows taller than two squads were drawn for, their cards are taller and show more of everybody.</summary>
public sealed class TallSquads : Component
{
    const float Height = 928;
    const float MostForACard = 130;

    public List<SceneObject> m_lstSide = null!;

    /// <summary>The cards of each side, in two rows.</summary>
    public List<GridGroup> m_lstUnits = null!;

    float taller;

    protected override void OnActivated() => OnFrame();

    protected override void OnFrame()
    {
        var wanted = Math.Clamp((Object.Size.Y - Height) / 2, 0, MostForACard);
        if (wanted == taller)
        {
            return;
        }

        var change = new Vector2(0, wanted - taller);
        taller = wanted;
        m_lstSide.ForEach(side => side.SizeDelta += 2 * change);
        foreach (var units in m_lstUnits)
        {
            units.CellSize += change;
            foreach (var card in units.Object.GetComponentsBelow<ZVCDeckViewUnitSlot>(withInactive: true))
            {
                // It is dragged elsewhere, and so has a size of its own.
                card.m_objMain.SizeDelta += change;
            }
        }
    }
}
