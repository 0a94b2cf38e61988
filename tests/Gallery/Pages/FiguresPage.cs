using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>Everybody who stands in battles and on screens.</summary>
sealed class FiguresPage : GalleryPage
{
    const int Columns = 12;

    public override string Name => "FIGURES";

    public override void Show(SceneObject stage)
    {
        var names = FigureStage.Names.ToList();
        for (var i = 0; i < names.Count; i++)
        {
            var place = new Vector2(-840 + (i % Columns * 152), 250 - (i / Columns * 290));
            FigureStage.Add(stage, names[i], "ASTAND", place, names[i]);
        }
    }
}
