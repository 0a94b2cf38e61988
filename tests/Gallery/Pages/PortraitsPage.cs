using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>Face cards, icons and map faces of all figures.</summary>
sealed class PortraitsPage : GalleryPage
{
    const int Columns = 14;

    public override string Name => "PORTRAITS";

    public override void Show(SceneObject stage)
    {
        var names = FigureStage.Everybody.ToList();
        for (var i = 0; i < names.Count; i++)
        {
            var place = new Vector2(-850 + (i % Columns * 131), 460 - (i / Columns * 214));
            Add(stage, "ab_unit_face_card", "FACE_CARD_" + names[i], place, new Vector2(122, 130));
            Add(stage, "ab_inven_icon_unit", "INVEN_ICON_" + names[i], place - new Vector2(34, 108), new Vector2(66));
            Add(stage, "ab_unit_mini_map_face", "MINI_MAP_FACE_" + names[i], place - new Vector2(-34, 108), new Vector2(54));
        }
    }

    static void Add(SceneObject stage, string bundle, string asset, Vector2 place, Vector2 size) =>
        new SceneObject(asset, stage) { AnchoredPosition = place, SizeDelta = size }.Attach(
            new Image { Sprite = AssetSource.Load<Sprite>(bundle, asset) }
        );
}
