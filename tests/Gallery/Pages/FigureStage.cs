/*
 * Serves the pages that show skeleton figures: it lists who there is and places a figure with its
 * caption. Names narrows Everybody down to those whose bundle holds skeleton data, which Add then
 * loads by the same naming rule, so names taken from there suit it.
 */
using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>Puts figures with their names on a page.</summary>
static class FigureStage
{
    public static IEnumerable<string> Everybody => new Cast(GalleryContent.Game.Root).Names;

    /// <summary>Those who have a battle figure.</summary>
    public static IEnumerable<string> Names =>
        Everybody.Where(static name => GalleryContent.Game.NamesOf<SkeletonData>("ab_unit_" + name).Any());

    /// <summary>
    /// The caption hangs from the stage and not from the figure, so a caller can scale or freeze
    /// the returned figure and leave the text as it is. An empty caption still makes its object.
    /// </summary>
    public static SkeletonGraphic Add(SceneObject stage, string figure, string movement, Vector2 feet, string caption)
    {
        var place = new SceneObject(figure, stage) { AnchoredPosition = feet };
        var shown = place.Attach(
            new SkeletonGraphic
            {
                Data = AssetSource.Load<SkeletonData>("ab_unit_" + figure, figure),
                Animation = movement,
                Loop = true,
            }
        );
        new SceneObject("Caption", stage) { AnchoredPosition = feet - new Vector2(0, 18), SizeDelta = new Vector2(170, 24) }.Attach(
            new Label
            {
                Text = caption,
                Size = 17,
                Align = TextAlign.MiddleCenter,
                Color = new Color(0.58f, 0.63f, 0.74f),
            }
        );
        return shown;
    }
}
