/*
 * Replaces the feature placeholders of a drawing with the parts that suit an expression. Express
 * walks the patches in order and copies the others unchanged, so features keep their depth. For
 * each placeholder DrawFeature looks for the most fitting part and draws it with the pen that was
 * stored when the placeholder was painted.
 */
using SkiaSharp;

namespace Veltrane.Packer;

// Eyes, brows and mouths by expression.
sealed partial class Painter
{
    static readonly SKMatrix NearEye = SKMatrix.CreateTranslation(-16, 15);
    /// <summary>
    /// The negative scale mirrors the eye and narrows it: a point at x = 10 lands at 53 - 7 = 46,
    /// while the near eye has it at -6.
    /// </summary>
    static readonly SKMatrix FarEye = SKMatrix.CreateScaleTranslation(-0.7f, 0.97f, 53, 14);

    /// <summary>The drawing with its features filled in.</summary>
    /// <param name="isSmall">In battles features are larger, or they could not be read.</param>
    public static List<Patch> Express(Person person, IEnumerable<Patch> drawing, Expression expression, bool isSmall = false)
    {
        var painter = new Painter(person);
        foreach (var patch in drawing)
        {
            if (patch.Kind == PatchKind.Feature)
            {
                // As facets, features never count as part of the silhouette that the rim is made
                // from.
                painter.DrawFeature(patch.Feature.Name, patch.Feature.Pen with { IsFacet = true }, expression, isSmall);
            }
            else
            {
                painter.patches.Add(patch);
            }
        }

        return painter.patches;
    }

    void DrawFeature(string feature, Pen pen, Expression expression, bool isSmall)
    {
        var asker = person.Section("Face") ?? person.Root;
        var (kind, mood) = (person.Setting("Face", feature), expression.Of(feature));
        // The first name that exists wins. Eyes of kind round in mood laugh try eyes-round-laugh,
        // eyes-round, eye-round-laugh and eye-round; a name with eyes- draws the pair at once, one
        // with eye- a single eye.
        string[] wanted =
            feature == "eyes"
                ? [$"eyes-{kind}-{mood}", $"eyes-{kind}", $"eye-{kind}-{mood}", $"eye-{kind}"]
                : [$"{feature}-{kind}-{mood}", $"{feature}-{mood}", $"{feature}-{kind}"];
        // When none exists the last name is kept, so that Use raises a mistake that names it.
        var id = Array.Find(wanted, name => person.Find(name).Any()) ?? wanted[^1];
        pen = pen with { Tone = person.ToneOf(feature == "mouth" ? "skin" : feature, asker) };
        if (!id.StartsWith("eye-", StringComparison.Ordinal))
        {
            var larger = feature == "mouth" ? SKMatrix.CreateScale(1.15f, 1.3f, 23, 70) : SKMatrix.CreateScale(1, 1.3f, 0, -4);
            Use(id, asker, null, isSmall && feature != "eyes" ? pen.Placed(larger) : pen);
            return;
        }

        var size = isSmall ? SKMatrix.CreateScaleTranslation(1.12f, 1.45f, 0, 3) : SKMatrix.Identity;
        Use(id, asker, null, pen.Placed(NearEye).Placed(size));
        Use(id, asker, null, pen.Placed(FarEye).Placed(size) with { IsFarEye = true });
        if (expression.Mark.Length > 0)
        {
            Use(expression.Mark, asker, null, pen);
        }
    }
}
