using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// An object's place as layouts write it. Whoever embeds a layout writes over some of its root's values, so they are kept apart
/// until the object is made.
/// </summary>
struct Placement()
{
    static readonly string[] Names =
        ["anchor", "anchors", "pivot", "pos", "size", "width", "height", "fill", "margin", "scale", "angle", "angles"];

    Vector2 anchor = new(0.5f, 0.5f);
    Vector4? anchors;
    Vector2? pivot;
    Vector3 position;
    Vector2 size;
    bool fillsWidth;
    bool fillsHeight;
    Vector4 margin;
    Vector3 scale = Vector3.One;
    Vector3 angles;

    public static bool Knows(string attribute) => Array.IndexOf(Names, attribute) >= 0;

    /// <summary>Takes over what the element says and leaves the rest.</summary>
    public void Read(MarkupElement element)
    {
        ReadAnchors(element);
        position = element.Get("pos", position);
        ReadSize(element);
        margin = element.Get("margin", margin);
        scale = element.Get("scale", scale);
        angles = element.Get("angles", angles);
        angles.Z = element.Get("angle", angles.Z);
    }

    public readonly void Apply(SceneObject target)
    {
        var low = new Vector2(fillsWidth ? 0 : anchor.X, fillsHeight ? 0 : anchor.Y);
        var high = new Vector2(fillsWidth ? 1 : anchor.X, fillsHeight ? 1 : anchor.Y);
        if (anchors is { } corners)
        {
            (low, high) = (new Vector2(corners.X, corners.Y), new Vector2(corners.Z, corners.W));
        }

        var hold = pivot ?? new Vector2(fillsWidth ? 0.5f : anchor.X, fillsHeight ? 0.5f : anchor.Y);
        var (x, width) = Side(low.X != high.X, size.X, margin.X, margin.Z, hold.X);
        var (y, height) = Side(low.Y != high.Y, size.Y, margin.Y, margin.W, hold.Y);
        target.AnchorMin = low;
        target.AnchorMax = high;
        target.Pivot = hold;
        target.SizeDelta = new Vector2(width, height);
        target.AnchoredPosition = new Vector2(position.X + x, position.Y + y);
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

    void ReadAnchors(MarkupElement element)
    {
        if (element.Get("anchor") is { } words)
        {
            anchor = ReadAnchor(element, words);
            anchors = null;
        }

        if (element.Has("anchors"))
        {
            anchors = element.Get("anchors", Vector4.Zero);
        }

        if (element.Has("pivot"))
        {
            pivot = element.Get("pivot", Vector2.Zero);
        }
    }

    void ReadSize(MarkupElement element)
    {
        if (element.Has("size"))
        {
            size = element.Get("size", size);
            (fillsWidth, fillsHeight) = (false, false);
        }

        if (element.Has("width"))
        {
            size.X = element.Get("width", size.X);
            fillsWidth = false;
        }

        if (element.Has("height"))
        {
            size.Y = element.Get("height", size.Y);
            fillsHeight = false;
        }

        if (element.Get("fill") is not { } fill)
        {
            return;
        }

        (fillsWidth, fillsHeight) = (fill is "parent" or "width", fill is "parent" or "height");
        if (fill is not ("parent" or "width" or "height" or "none"))
        {
            element.Report($"fill=\"{fill}\" is none of parent, width, height, none");
        }
    }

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
