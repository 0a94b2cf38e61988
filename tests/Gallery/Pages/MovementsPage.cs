/*
 * Reads the animations of the shared skeleton and adds one figure for each in rows of twelve, with
 * LUCAN and MAREN taking turns.
 */
using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>All movements of the shared skeleton side by side.</summary>
sealed class MovementsPage : GalleryPage
{
    const int Columns = 12;

    public override string Name => "MOVEMENTS";

    public override void Show(SceneObject stage)
    {
        // An animation that is also listed under a key other than its own name is taken only once.
        var movements = AssetSource
            .Load<SkeletonData>("ab_figure", "BIPED")!
            .Animations.Where(static entry => entry.Key == entry.Value.Name)
            .Select(static entry => entry.Key)
            .ToList();
        for (var i = 0; i < movements.Count; i++)
        {
            // For i = 13 this gives x = -704 and y = 30.
            var place = new Vector2(-860 + (i % Columns * 156), 270 - (i / Columns * 240));
            FigureStage.Add(stage, i % 2 == 0 ? "LUCAN" : "MAREN", movements[i], place, movements[i]).Object.LocalScale = new Vector3(
                0.72f
            );
        }
    }
}
