/*
 * Scrolls the current minimap sideways to a tile or to a given position. A tile's place is turned
 * into a share of the width that does not fit the view, from 0 at the left to 1 at the right, and
 * Move glides there.
 */
namespace Veltrane.Client;

// The house is moved to what the player wants to see.
public sealed partial class ZVCUIOfficeMapFront
{
    const float SecondsOfMove = 0.5f;
    const float SecondsBeforeMove = 0.1f;

    /// <summary>
    /// If there is no minimap or it has no scroll, Move returns null and onComplete is never
    /// called.
    /// </summary>
    public void MoveMiniMap(float horizontalNormalizedValue, Action? onComplete) =>
        Move(horizontalNormalizedValue, 0)?.Then(() => onComplete?.Invoke());

    /// <param name="restrictScroll">False makes room for a tile that is to stand beside the members' popup.</param>
    public void MoveMiniMap(SceneObject tile, bool restrictScroll)
    {
        if (m_currentMinimap?.GetScrollRect() is not { Content: { } content } scroll)
        {
            return;
        }

        // With a view of 1000, content of 3000 and a tile in the middle at 1500, place is 500 and
        // the target is (1500 - 500) / 2000 = 0.5.
        var view = scroll.Object.Size.X;
        var place = view * (restrictScroll ? 0.5f : OfficeMapPlaces.BesidePopup(view));
        if (!restrictScroll && OfficeMapPlaces.MiddleIn(tile, content) - place > content.Size.X - view)
        {
            m_currentMinimap.ExpandScrollRectRange();
        }

        // Measured only now, since the range may just have been expanded. Content no wider than
        // the view has nowhere to go, and the check also keeps the division from zero.
        var spare = content.Size.X - view;
        if (spare > 0)
        {
            Move(Math.Clamp((OfficeMapPlaces.MiddleIn(tile, content) - place) / spare, 0, 1), SecondsBeforeMove);
        }
    }

    public void RevertScrollRectRange() => m_currentMinimap?.RevertScrollRectRange();

    void MoveScrollToSection(int sectionId)
    {
        if (m_currentMinimap?.GetScrollTargetTileTransform(sectionId) is { } tile)
        {
            MoveMiniMap(tile, restrictScroll: true);
            m_currentMinimap.PointOut(sectionId);
        }
    }

    Tween? Move(float target, float delay)
    {
        if (m_currentMinimap?.GetScrollRect() is not { } scroll)
        {
            return null;
        }

        // Leftover momentum and an earlier glide would both keep writing the position and fight
        // the new one.
        scroll.StopMovement();
        Tweens.Stop(scroll);
        return Tweens
            .Run(
                scroll,
                scroll.NormalizedPosition.X,
                target,
                SecondsOfMove,
                x => scroll.NormalizedPosition = scroll.NormalizedPosition with { X = x }
            )
            .Eased(Ease.OutQuint)
            .After(delay);
    }
}
