/*
 * Draws one figure as a grid of still moments, with a row for each movement and time running from
 * left to right. Every cell is a separate figure, frozen and then stepped to its own time.
 */
using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>Some movements moment by moment, for whoever draws them.</summary>
sealed class FilmStripsPage : GalleryPage
{
    const int Moments = 14;

    static readonly string[] Movements = ["WALK", "RUN", "SLASH", "SHOOT_BURST", "SMASH", "HYPER", "DAMAGE_DOWN", "DIE"];

    public override string Name => "FILM_STRIPS";

    public override void Show(SceneObject stage)
    {
        for (var row = 0; row < Movements.Length; row++)
        {
            for (var column = 0; column < Moments; column++)
            {
                var place = new Vector2(-860 + (column * 132), 400 - (row * 128));
                var shown = FigureStage.Add(stage, "MAREN_LAST_TRAIN", Movements[row], place, column == 0 ? Movements[row] : "");
                shown.Object.LocalScale = new Vector3(0.5f);
                shown.Frozen = true;
                // Column 7 of 14 shows the middle of the movement. The last column stops at 13/14,
                // so the very end is not shown.
                shown.Step(shown.Data!.FindAnimation(Movements[row])!.Duration * column / Moments);
            }
        }
    }
}
