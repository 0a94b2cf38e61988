namespace Veltrane.Client;

/// <summary>What effects need of figures, be they of the world or of a canvas, whole or in parts.</summary>
static class FigureParts
{
    /// <summary>Of a <see cref="SkeletonAnimation"/> or a <see cref="SkeletonGraphic"/>.</summary>
    public static SkeletonFigure? FigureOf(Component? skeleton) =>
        (skeleton as SkeletonAnimation)?.Figure ?? (skeleton as SkeletonGraphic)?.Figure;

    /// <summary>Looks for a figure of the world first, then for one on a canvas.</summary>
    public static Component? FindBelow(SceneObject? holder) =>
        (Component?)holder?.GetComponentBelow<SkeletonAnimation>(withInactive: true)
        ?? holder?.GetComponentBelow<SkeletonGraphic>(withInactive: true);

    /// <summary>A figure that never was active has no renderer yet.</summary>
    public static SkeletonRenderer RendererOf(SkeletonAnimation figure) =>
        figure.GetComponent<SkeletonRenderer>() ?? figure.Object.AddComponent<SkeletonRenderer>();

    /// <summary>Shows or hides a figure. With a separator, its parts stand in for the whole.</summary>
    public static void Show(SkeletonAnimation figure, SkeletonSeparator? separator, bool shown)
    {
        RendererOf(figure).Enabled = shown && separator is null;
        foreach (var part in separator?.Parts ?? [])
        {
            part.Enabled = shown;
        }
    }
}
