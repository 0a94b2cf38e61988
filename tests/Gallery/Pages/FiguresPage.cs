/*
 * Shows the figures that FigureStage names, standing in rows of fourteen, with ships at a smaller
 * scale than the others.
 */
using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>Everybody who stands in battles and on screens.</summary>
sealed class FiguresPage : GalleryPage
{
    const int Columns = 14;

    public override string Name => "FIGURES";

    public override void Show(SceneObject stage)
    {
        var names = FigureStage.Names.ToList();
        for (var i = 0; i < names.Count; i++)
        {
            // Figure 15 stands in column 1 of row 1, at (-719, 30).
            var place = new Vector2(-850 + (i % Columns * 131), 290 - (i / Columns * 260));
            var scale = names[i].StartsWith("SHIP_", StringComparison.Ordinal) ? 0.3f : 0.8f;
            FigureStage.Add(stage, names[i], "ASTAND", place, names[i]).Object.LocalScale = new Vector3(scale);
        }
    }
}
