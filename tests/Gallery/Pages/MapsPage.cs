/*
 * Creates all the maps at once under one lane, adds two figures to the same lane, and lets the
 * nested Changing component show one map at a time. Changing keeps its own running time and hides
 * the maps whose turn it is not.
 */
using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>The lanes on which battles are fought, one after the other, with two who meet there.</summary>
sealed class MapsPage : GalleryPage
{
    /// <summary>
    /// Each entry names both a bundle, ab_map_ plus the entry, and the layout in it, AB_MAP_ plus
    /// the entry.
    /// </summary>
    static readonly string[] places =
    [
        "NIGHT_STREET",
        "HARBOUR",
        "OLD_BRIDGE",
        "NIGHT_MARKET",
        "TOWN_HALL",
        "DRY_DOCK",
        "DROWNED_LINE",
        "WALTZ_HALL",
        "WRECK_SANDS",
        "GLASSWORKS",
        "ROOFTOPS",
        "ARCHIVE",
    ];

    public override string Name => "MAPS";

    public override void Show(SceneObject stage)
    {
        var lane = new SceneObject("Lane", stage) { AnchoredPosition = new Vector2(0, -240) };
        lane.Attach(
            new Changing
            {
                Maps = [.. places.Select(place => AssetSource.Load<Layout>($"ab_map_{place}", $"AB_MAP_{place}")!.Create(lane))],
            }
        );
        FigureStage.Add(lane, "MAREN", "ASTAND", new Vector2(-700, 0), "");
        FigureStage.Add(lane, "LUCAN", "ASTAND", new Vector2(700, 0), "");
    }

    sealed class Changing : Component
    {
        const float Seconds = 4;

        float time;

        public SceneObject[] Maps { get; set; } = [];

        protected override void OnFrame()
        {
            time += Time.Delta;
            for (var i = 0; i < Maps.Length; i++)
            {
                // Twelve maps of 4 seconds make a round of 48: at time 50 the quotient is 12, and
                // 12 % 12 brings back the first map. With no maps the loop does not run, so there
                // is no division by zero.
                if (i == (int)(time / Seconds) % Maps.Length)
                {
                    Maps[i].Show();
                }
                else
                {
                    Maps[i].Hide();
                }
            }
        }
    }
}
