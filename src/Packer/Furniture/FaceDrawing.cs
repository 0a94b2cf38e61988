using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>What is drawn on the faces of furniture, and upright before the viewer: y points down, in units of the room.</summary>
sealed class FaceDrawing(Furniture piece, FurnitureView view)
{
    static readonly SKColor Dark = SKColor.Parse("#160C34");

    public void Draw(Sketch sketch, IEnumerable<XElement> elements, FurnitureColors colors, Light light)
    {
        foreach (var element in elements.Where(view.Shows))
        {
            var step = element.Numbers("step", 2) ?? [0, 0];
            for (var i = 0; i < (int)element.Number("times", 1); i++)
            {
                sketch.Canvas.Save();
                sketch.Canvas.Translate(i * step[0], i * step[1]);
                sketch.Canvas.Concat(PlaceOf(element));
                Draw(sketch, element, colors, light);
                sketch.Canvas.Restore();
            }
        }
    }

    void Draw(Sketch sketch, XElement element, FurnitureColors colors, Light light)
    {
        var opacity = element.Number("o", element.Tag is "dark" or "light" ? 0.22f : 1);
        if (element.Tag == "g" || piece.Find(element.Tag) is not null)
        {
            var (drawing, own) = element.Tag == "g" ? (element, colors) : (piece.Find(element.Tag)!, colors.Within(element));
            using var layer = new SKPaint { Color = SKColors.Black.WithAlpha((byte)(opacity * 255)) };
            var isClear = opacity < 1;
            if (isClear)
            {
                sketch.Canvas.SaveLayer(layer);
            }

            Draw(sketch, drawing.Elements(), own, light);
            if (isClear)
            {
                sketch.Canvas.Restore();
            }

            return;
        }

        var color = element.Tag switch
        {
            "dark" => Dark,
            "light" => SKColors.White,
            "shine" or "glow" => colors.Of(element, Light.Top),
            "paint" => colors.Of(element, light),
            _ => throw new ArtMistakeException(element, $"There is no drawing {element.Tag}"),
        };
        if (element.Tag == "glow")
        {
            foreach (var row in element.Rows("dots", 3))
            {
                sketch.Glow(new SKPoint(row[0], row[1]), row[2], color, opacity);
            }

            return;
        }

        color = color.WithAlpha((byte)MathF.Round(opacity * 255));
        if (element.Number("line", 0) is > 0 and var width)
        {
            sketch.Line(Shapes.OutlineOf(element), color, width);
        }
        else
        {
            sketch.Fill(Shapes.Of(element), color);
        }
    }

    /// <summary>Where the element is at this moment of the piece's movement.</summary>
    SKMatrix PlaceOf(XElement element)
    {
        var swing = MathF.Sin(2 * MathF.PI * view.Phase);
        var place = element.Place;
        if (element.Numbers("move", 2) is { } move)
        {
            place = SKMatrix.CreateTranslation(move[0] * swing, move[1] * swing).PreConcat(place);
        }

        var angle = (element.Number("sway", 0) * swing) + (element.Number("spin", 0) * view.Phase);
        var joint = element.Numbers("joint", 2) ?? [0, 0];
        return angle == 0 ? place : place.PreConcat(SKMatrix.CreateRotationDegrees(angle, joint[0], joint[1]));
    }
}
