using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>The lanes on which battles are fought, one after the other, with two who meet there and what flies between them.</summary>
sealed class MapsPage : GalleryPage
{
    static readonly string[] maps = ["AB_MAP_NIGHT_STREET", "AB_MAP_HARBOUR", "AB_MAP_OLD_BRIDGE"];
    static readonly string[] effects = ["AB_FX_BOLT", "AB_FX_STONE", "AB_FX_ACID", "AB_FX_SHELL", "AB_FX_STRIKE", "AB_FX_FIELD"];

    public override string Name => "MAPS";

    public override void Show(SceneObject stage)
    {
        var lane = new SceneObject("Lane", stage) { AnchoredPosition = new Vector2(0, -260) };
        lane.Attach(new Changing { Maps = [.. maps.Select(map => AssetSource.Load<Layout>(map.ToLowerInvariant(), map)!.Create(lane))] });
        FigureStage.Add(lane, "MAREN", "ASTAND", new Vector2(-700, 0), "");
        FigureStage.Add(lane, "GUTTER_WALL", "ASTAND", new Vector2(700, 0), "");
        for (var i = 0; i < effects.Length; i++)
        {
            var place = new SceneObject(effects[i], lane) { AnchoredPosition = new Vector2(-450 + (i * 180), 130) };
            AssetSource.Load<Layout>(effects[i].ToLowerInvariant(), effects[i])!.Create(place);
        }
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
