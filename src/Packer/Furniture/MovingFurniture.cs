/*
 * Renders a moving piece as a series of bitmaps and writes a skeleton that swaps them in one slot.
 * Files only lists the XML and the pictures; the first picture to be written makes the lazy drawn
 * run Draw, which renders every moment and finds the rectangle where they differ, and later ones
 * reuse that result. The still picture is the first moment with the rectangle cut out, the
 * numbered ones hold just the rectangle. Picture numbers run on through all movements, so Files
 * and Draw must go through them in the same order and with the same CountOf.
 */
using System.Globalization;
using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>
/// A view of a piece that moves: pictures shown in turn, since its parts turn in planes that lean. Only where they differ is there one
/// for each moment; the rest is drawn once.
/// </summary>
sealed class MovingFurniture
{
    const float PicturesPerSecond = 10;

    readonly string name;
    readonly IReadOnlyList<FurnitureMovement> movements;
    readonly Lazy<(FurniturePicture Whole, SKBitmap[] Moments, SKRectI Changing)> drawn;

    public MovingFurniture(Furniture piece, bool isTurned, string name)
    {
        (this.name, movements) = (name, piece.Movements);
        drawn = new(() => Draw(piece, isTurned));
    }

    public IEnumerable<DerivedFile> Files()
    {
        var skeleton = new XElement(
            "Skeleton",
            new XElement("Bone", new XAttribute("name", "root")),
            Slot("still", $"{name}_STILL"),
            Slot("moving", $"{name}_0")
        );
        // The number of the current movement's first picture. Movements of 1 and 0.5 seconds take
        // pictures 0 to 9 and 10 to 14.
        var first = 0;
        foreach (var movement in movements)
        {
            var count = CountOf(movement);
            // Pairs of time and picture: the second picture of that half-second movement reads
            // 0.1, a colon, and the name ending in _11.
            var turns = string.Join(' ', Enumerable.Range(0, count).Select(i => $"{At(i)}:{name}_{first + i}"));
            skeleton.Add(
                new XElement(
                    "Animation",
                    new XAttribute("name", movement.Name),
                    new XAttribute("time", At(count)),
                    new XElement("Slot", new XAttribute("of", "moving"), new XAttribute("picture", turns))
                )
            );
            first += count;

            string At(int picture) => (picture * movement.Seconds / count).ToString("0.###", CultureInfo.InvariantCulture);
        }

        yield return DerivedFiles.Xml(name, skeleton);
        yield return new DerivedFile($"{name}_STILL{PictureFile.Extension}", WriteStill);
        for (var i = 0; i < first; i++)
        {
            // The loop has one i for all its rounds, so each delegate needs a copy, or it would
            // see whatever i is by the time it runs.
            var moment = i;
            yield return new DerivedFile($"{name}_{i}{PictureFile.Extension}", () => WriteMoment(moment));
        }
    }

    /// <summary>
    /// At least one picture, so that divisions by the count hold: 0.32 seconds give 3, and 0.04
    /// would round to 0 but give 1.
    /// </summary>
    static int CountOf(FurnitureMovement movement) => Math.Max(1, (int)MathF.Round(movement.Seconds * PicturesPerSecond));

    static XElement Slot(string name, string picture) =>
        new("Slot", new XAttribute("name", name), new XAttribute("of", "root"), new XAttribute("picture", picture));

    (FurniturePicture, SKBitmap[], SKRectI) Draw(Furniture piece, bool isTurned)
    {
        // The phase stops short of 1: four pictures show 0, 0.25, 0.5 and 0.75, so a movement that
        // ends as it began does not show that moment twice.
        var moments = (
            from movement in movements
            let count = CountOf(movement)
            from i in Enumerable.Range(0, count)
            select new FurnitureLayers(piece, isTurned, movement.Name, (float)i / count)
        ).ToList();
        // One area for all moments gives bitmaps of equal size on the same grid, which the
        // comparison by pixel and the shared pivot depend on.
        var area = moments.Select(static layers => layers.AreaOf(isBefore: false)).Aggregate(SKRect.Union);
        var pictures = moments.ConvertAll(layers => new FurniturePicture(
            area,
            layers.Middle,
            canvas => layers.Draw(canvas, isBefore: false)
        ));
        var bitmaps = pictures.Select(static picture => picture.Draw()).ToArray();
        return (pictures[0], bitmaps, FindChanges(bitmaps));
    }

    byte[] WriteStill()
    {
        var (whole, moments, changing) = drawn.Value;
        // A copy, because WriteMoment still needs the first moment whole.
        using var still = moments[0].Copy();
        using var canvas = new SKCanvas(still);

        // The still and the moving part overlap by a pixel, or the seam would show.
        changing.Inflate(-1, -1);
        canvas.ClipRect(changing);
        canvas.Clear(SKColors.Transparent);
        canvas.Flush();
        return FurniturePicture.Write(still, whole.Pivot);
    }

    byte[] WriteMoment(int number)
    {
        var (whole, moments, changing) = drawn.Value;
        using var part = new SKBitmap(new SKImageInfo(changing.Width, changing.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        moments[number].ExtractSubset(part, changing);
        // The subset shares the moment's pixels and its long rows; the copy has rows of its own
        // width, as the texture expects.
        using var copy = part.Copy();
        var size = new Vector2(moments[number].Width, moments[number].Height);
        // Moves the pivot into the rectangle. In a picture of 100 by 80 held at 0.5 0.25, the
        // point is 50 20 from the lower left; a rectangle from 20 30 to 60 70 then gets 30 / 40
        // and 10 / 40, so 0.75 0.25.
        var held = whole.Pivot * size;
        return FurniturePicture.Write(
            copy,
            new Vector2(held.X - changing.Left, held.Y - (size.Y - changing.Bottom)) / new Vector2(changing.Width, changing.Height)
        );
    }

    /// <summary>
    /// Comparing with the first bitmap is enough: where two later ones differ, at least one differs
    /// from the first too.
    /// </summary>
    static SKRectI FindChanges(SKBitmap[] bitmaps)
    {
        var width = bitmaps[0].Width;
        var first = bitmaps[0].GetPixelSpan();
        var changes = SKRectI.Empty;
        foreach (var bitmap in bitmaps.Skip(1))
        {
            var pixels = bitmap.GetPixelSpan();
            for (var i = 0; i < pixels.Length; i += 4)
            {
                if (!pixels.Slice(i, 4).SequenceEqual(first.Slice(i, 4)))
                {
                    var (x, y) = (i / 4 % width, i / 4 / width);
                    var pixel = new SKRectI(x, y, x + 1, y + 1);
                    changes = changes.IsEmpty ? pixel : SKRectI.Union(changes, pixel);
                }
            }
        }

        // The margin leaves room for the overlap in WriteStill. If nothing changes, the empty
        // rectangle grows to a tiny one in the upper left corner, so the moving pictures still
        // have a size.
        changes.Inflate(2, 2);
        return SKRectI.Intersect(changes, new SKRectI(0, 0, width, bitmaps[0].Height));
    }
}
