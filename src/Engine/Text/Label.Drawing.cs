using System.Numerics;

namespace Veltrane.Engine;

public sealed partial class Label
{
    /// <summary>Pixels. Whatever is shown larger is enlarged from this.</summary>
    const float LargestGlyph = 400;

    readonly TextMesh mesh = new();
    TextView view;
    bool meshKnown;
    float wantedScale;

    public override void Draw(DrawList list, in Color tint)
    {
        if (length == 0 || Object is not { } target)
        {
            return;
        }

        GlyphAtlas.BeginFrame();
        var world = target.WorldMatrix;
        Arrange();
        // The edge also lies below the letters: fading faster, it does not darken them.
        var shown = Color * tint;
        var now = new TextView(
            world,
            shown,
            OutlineColor.WithAlpha(OutlineColor.A * shown.A * shown.A),
            Outline,
            list.PixelsPerUnit,
            list.PixelOrigin,
            Math.Min(ChooseGlyphScale(world, list.PixelsPerUnit), LargestGlyph / size),
            GlyphAtlas.Version
        );
        if (!meshKnown || now != view)
        {
            meshKnown = true;
            view = now;
            mesh.Build(layout, now);
        }

        mesh.Draw(list, Material);
    }

    /// <summary>
    /// Pixels of glyph pictures for a layout unit. A text that rests gets glyphs of exactly its size. While it grows or shrinks, or
    /// the camera moves, it keeps those that it has as long as they look right, or every frame would draw every glyph anew.
    /// </summary>
    float ChooseGlyphScale(in Matrix4x4 world, float pixelsPerUnit)
    {
        var wanted = Math.Max(new Vector2(world.M21, world.M22).Length() * pixelsPerUnit, 0.01f);
        var rests = wanted == wantedScale;
        wantedScale = wanted;
        if (rests)
        {
            return wanted;
        }

        return LooksRight(view.GlyphScale, wanted) ? view.GlyphScale
            : LooksRight(pixelsPerUnit, wanted) ? pixelsPerUnit
            : MathF.Pow(2, MathF.Round(MathF.Log2(wanted)));
    }

    static bool LooksRight(float scale, float wanted) => scale > wanted * 0.7f && scale < wanted * 1.5f;
}
