/*
 * Gathers an object's place attributes one at a time and turns them into a SceneObject's anchors,
 * pivot, size and offset. Read stores what an attribute says, and values from an earlier element
 * stay until a later attribute replaces them. Apply settles what wins on each axis: anchors over
 * fill, fill over anchor. As this is a struct that Read changes, its holder must keep it in a
 * writable field, or the values would go into a copy.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// An object's place as layouts write it. Whoever embeds a layout writes over some of its root's values, so they are kept apart
/// until the object is made.
/// </summary>
struct Placement()
{
    Vector2 anchor = new(0.5f, 0.5f);
    Vector4? anchors;
    /// <summary>
    /// Null until written; Apply then derives the pivot from fill and anchor.
    /// </summary>
    Vector2? pivot;
    Vector3 position;
    Vector2 size;
    bool fillsWidth;
    bool fillsHeight;
    Vector4 margin;
    /// <summary>
    /// Set only by new Placement(); a default value would have scale zero.
    /// </summary>
    Vector3 scale = Vector3.One;
    Vector3 angles;

    /// <summary>Takes over one attribute of an element; false where it is none of a place's.</summary>
    public bool Read(MarkupAttribute attribute, MarkupElement element)
    {
        switch (attribute.Name)
        {
            case "anchor":
                anchor = ReadAnchor(element, attribute.Value);
                // Apply prefers anchors, so inherited ones would otherwise hide the new anchor.
                anchors = null;
                break;
            case "anchors":
                anchors = element.Parse(attribute, Vector4.Zero);
                break;
            case "pivot":
                pivot = element.Parse(attribute, Vector2.Zero);
                break;
            case "pos":
                position = element.Parse(attribute, position);
                break;
            case "margin":
                margin = element.Parse(attribute, margin);
                break;
            case "scale":
                scale = element.Parse(attribute, scale);
                break;
            case "angle":
                angles.Z = element.Parse(attribute, angles.Z);
                break;
            case "angles":
                angles = element.Parse(attribute, angles);
                break;
            default:
                return ReadSize(attribute, element);
        }

        return true;
    }

    public readonly void Apply(SceneObject target)
    {
        // A filled axis spans 0 to 1; any other has both anchors at one point, so its size counts
        // in full.
        var low = new Vector2(fillsWidth ? 0 : anchor.X, fillsHeight ? 0 : anchor.Y);
        var high = new Vector2(fillsWidth ? 1 : anchor.X, fillsHeight ? 1 : anchor.Y);
        if (anchors is { } corners)
        {
            (low, high) = (new Vector2(corners.X, corners.Y), new Vector2(corners.Z, corners.W));
        }

        // With anchor="left top" the pivot is (0, 1), so the object's own top left corner sits on
        // that point.
        var hold = pivot ?? new Vector2(fillsWidth ? 0.5f : anchor.X, fillsHeight ? 0.5f : anchor.Y);
        // Stretching is judged by the final anchors, so margins also count for anchors="0 0 1 1"
        // without a fill. Margins run left, bottom, right, top. Left 10 and right 30 with pivot
        // 0.5 give offset 5 - 15 = -10 and size -40.
        var (x, width) = Side(low.X != high.X, size.X, margin.X, margin.Z, hold.X);
        var (y, height) = Side(low.Y != high.Y, size.Y, margin.Y, margin.W, hold.Y);
        target.AnchorMin = low;
        target.AnchorMax = high;
        target.Pivot = hold;
        target.SizeDelta = new Vector2(width, height);
        target.AnchoredPosition = new Vector2(position.X + x, position.Y + y);
        // Comes after AnchoredPosition, whose X and Y the copy keeps; a Z of 0 leaves the target's
        // own.
        if (position.Z != 0)
        {
            target.LocalPosition = target.LocalPosition with { Z = position.Z };
        }

        target.LocalScale = scale;
        target.LocalAngles = angles;
    }

    /// <summary>Offset and size beyond the anchors along one axis; a stretched one keeps its margins instead of a size.</summary>
    static (float Offset, float Size) Side(bool stretched, float size, float low, float high, float pivot) =>
        stretched ? ((low * (1 - pivot)) - (high * pivot), -low - high) : (0, size);

    /// <summary>A size frees the object from an inherited fill, but not from one that the same element asks for.</summary>
    bool ReadSize(MarkupAttribute attribute, MarkupElement element)
    {
        switch (attribute.Name)
        {
            case "size":
                size = element.Parse(attribute, size);
                (fillsWidth, fillsHeight) = element.Has("fill") ? (fillsWidth, fillsHeight) : (false, false);
                break;
            case "width":
                size.X = element.Parse(attribute, size.X);
                // Frees this axis alone: after an inherited fill="parent", a width leaves the
                // height filled.
                fillsWidth &= element.Has("fill");
                break;
            case "height":
                size.Y = element.Parse(attribute, size.Y);
                fillsHeight &= element.Has("fill");
                break;
            case "fill":
                ReadFill(element, attribute.Value);
                break;
            default:
                return false;
        }

        return true;
    }

    /// <summary>
    /// Sets both axes, so "width" also ends an inherited height fill; an unknown word is reported
    /// and fills neither.
    /// </summary>
    void ReadFill(MarkupElement element, string fill)
    {
        (fillsWidth, fillsHeight) = (fill is "parent" or "width", fill is "parent" or "height");
        if (fill is not ("parent" or "width" or "height" or "none"))
        {
            element.Report($"fill=\"{fill}\" is none of parent, width, height, none");
        }
    }

    /// <summary>
    /// Starts from the middle and lets each word move one axis: "left" gives (0, 0.5), "top right"
    /// (1, 1). Unknown words are reported and skipped.
    /// </summary>
    static Vector2 ReadAnchor(MarkupElement element, string words)
    {
        var point = new Vector2(0.5f, 0.5f);
        foreach (var word in words.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            switch (word)
            {
                case "left":
                    point.X = 0;
                    break;
                case "right":
                    point.X = 1;
                    break;
                case "bottom":
                    point.Y = 0;
                    break;
                case "top":
                    point.Y = 1;
                    break;
                case "center":
                    break;
                default:
                    element.Report($"anchor=\"{words}\" knows left, right, top, bottom and center");
                    break;
            }
        }

        return point;
    }
}
