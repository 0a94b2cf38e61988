/*
 * Lays out the sprites of the "kit" bundle whose names start with ICON_ in rows of twelve, each
 * picture with its shortened name beneath it. The position of a cell follows from its index alone.
 */
using System.Numerics;

namespace Veltrane.Gallery;

/// <summary>Every picture of the kit with its name.</summary>
sealed class IconsPage : GalleryPage
{
    static readonly Vector2 Cell = new(150, 104);

    public override string Name => "ICONS";

    public override void Show(SceneObject stage)
    {
        var names = GalleryContent
            .Game.NamesOf<Sprite>("kit")
            .Where(static name => name.StartsWith("ICON_", StringComparison.Ordinal))
            .ToList();
        for (var i = 0; i < names.Count; i++)
        {
            // For i = 13 the column and the row are both 1, so the cell sits at x = 110 + 150 =
            // 260 and y = -80 - 128 = -208.
            var cell = new SceneObject(names[i], stage)
            {
                AnchorMin = Vector2.UnitY,
                AnchorMax = Vector2.UnitY,
                AnchoredPosition = new Vector2(110 + (i % 12 * Cell.X), -80 - (i / 12 * (Cell.Y + 24))),
            };
            var icon = new SceneObject("Icon", cell) { SizeDelta = new Vector2(56) };
            icon.Attach(new Image { Sprite = AssetSource.Load<Sprite>("kit", names[i]) });
            var text = new SceneObject("Name", cell) { SizeDelta = new Vector2(Cell.X, 24), AnchoredPosition = new Vector2(0, -48) };
            // The filter above guarantees the prefix, so it can be cut off by its length.
            text.Attach(
                new Label
                {
                    Text = names[i]["ICON_".Length..],
                    Size = 17,
                    Align = TextAlign.MiddleCenter,
                    Wrap = false,
                }
            );
        }
    }
}
