/*
 * Looks through the active skeleton graphics below all roots of the world for one that plays a
 * given animation.
 */
namespace Veltrane.Roads;

/// <summary>Characters on screens.</summary>
public static class FigureSteps
{
    /// <summary>
    /// Only track 0 is looked at, and the name must match exactly, capitals included. A figure
    /// without a state or a current animation is passed over.
    /// </summary>
    [Step("waits until a character on the screen plays that movement: TOUCH")]
    public static void ExpectMovement(this Road road, string movement) =>
        road.Until(
            () =>
                World
                    .Roots.SelectMany(static root => root.GetComponentsBelow<SkeletonGraphic>(withInactive: false))
                    .Any(figure => figure.State?.GetCurrent(0)?.Animation.Name == movement),
            $"somebody who plays {movement}"
        );
}
