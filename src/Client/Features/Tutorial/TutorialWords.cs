using System.Numerics;

namespace Veltrane.Client;

/// <summary>Keeps a tutorial's words off what they talk about.</summary>
static class TutorialWords
{
    /// <summary>The pointing hand reaches so far beyond the middle of its target.</summary>
    public const float HandLength = 104;

    const float BelowTopBar = 96;

    /// <summary>The clock, the waves and the small map stay in sight.</summary>
    const float BelowBattleClock = 172;
    const float AboveFooter = 168;
    const float Edge = 24;

    /// <param name="box">It hangs on the middle of an object as large as the screen.</param>
    public static void Place(SceneObject box)
    {
        var reach = ((box.Parent?.Size ?? default) - box.Size) / 2;
        var hole = ZVCUIOverlayTutorialGuide.OpenedInstance?.m_UIScreen.Hole ?? default;

        // Faces are in the upper half of most screens. In a battle the lane and the cards are in the lower one.
        var isBattle = ZVCScenManager.IsInBattle;
        var (upper, lower) = (reach.Y - (isBattle ? BelowBattleClock : BelowTopBar), AboveFooter - reach.Y);
        var (usual, other) = isBattle ? (upper, lower) : (lower, upper);
        ReadOnlySpan<Vector2> places =
        [
            new(0, usual),
            new(0, other),
            new(Edge - reach.X, usual),
            new(reach.X - Edge, usual),
            new(0, reach.Y - Edge),
        ];
        var (best, least) = (places[0], float.MaxValue);
        foreach (var place in places)
        {
            if (Covered(hole, place, box.Size) is var covered && covered < least)
            {
                (best, least) = (place, covered);
            }
        }

        box.AnchoredPosition = best;
    }

    static float Covered(Rect hole, Vector2 middle, Vector2 size)
    {
        var low = Vector2.Max(hole.Min with { Y = Math.Min(hole.Min.Y, hole.Center.Y - HandLength) }, middle - (size / 2));
        var shared = Vector2.Max(Vector2.Min(hole.Max, middle + (size / 2)) - low, Vector2.Zero);
        return shared.X * shared.Y;
    }
}
