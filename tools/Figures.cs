// Writes what follows from a figure in content/ab_figure: its layouts for battles, illustrations and small scenes, and its portraits.
//   dotnet run tools/Figures.cs [NAME ...]     without names: all figures
// A portrait is the figure's own pictures in its setup pose, as one SVG. Run it again when the figure has changed.
using System.Globalization;
using System.Numerics;
using System.Text;
using System.Xml.Linq;

// Each chosen skeleton gets three layout files, written only where there is none yet, and four SVG
// portraits that replace the old ones on each run. Building a Figure reads the skeleton after the
// one it uses, so that bones, slots and colours end up merged. Draw then turns the slots into
// Parts, each a picture with its matrix and box, works out a frame and writes the shapes with
// their final colours. Paths start at the working directory, so run it from the folder that holds
// content.
var content = Path.Combine(Directory.GetCurrentDirectory(), "content", "people");
var figures = Path.Combine(content, "ab_figure");
// These two get no output even when they are named as arguments.
string[] shared = ["BIPED", "FLYER"];
var names = Directory
    .GetFiles(figures, "*.xml")
    .Where(static file => XDocument.Load(file).Root!.Name == "Skeleton")
    .Select(static file => Path.GetFileNameWithoutExtension(file))
    .Where(name => !shared.Contains(name) && (args.Length == 0 || args.Contains(name)))
    .Order(StringComparer.Ordinal);

foreach (var name in names)
{
    WriteLayout("UNIT", "AB_UNIT_" + name, name);
    WriteLayout("ILLUST", "AB_UNIT_ILLUST_" + name, name);
    WriteLayout("SMALL", "AB_UNIT_SD_" + name, name);

    var figure = new Figure(figures, name);
    Write("ab_unit_face_card", "FACE_CARD_" + name, figure.Draw(156, 166, 1.62f, grey: false, disc: false));
    Write("ab_inven_icon_unit", "INVEN_ICON_" + name, figure.Draw(96, 96, 1.18f, grey: false, disc: false));
    Write("ab_inven_icon_unit", "INVEN_ICON_" + name + "_GRAY", figure.Draw(96, 96, 1.18f, grey: true, disc: false));
    Write("ab_unit_mini_map_face", "MINI_MAP_FACE_" + name, figure.Draw(64, 64, 1.05f, grey: false, disc: true));
    Console.WriteLine(name);
}

// A layout that somebody has changed by hand stays as it is.
void WriteLayout(string kind, string asset, string figure)
{
    var path = Path.Combine(content, asset.ToLowerInvariant(), asset + ".xml");
    if (!File.Exists(path))
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, $"<Use layout=\"ab_figure@{kind}\" name=\"{asset}\" skeleton=\"ab_figure@{figure}\"/>\n");
    }
}

void Write(string bundle, string asset, string svg)
{
    Directory.CreateDirectory(Path.Combine(content, bundle));
    File.WriteAllText(Path.Combine(content, bundle, asset + ".svg"), svg);
}

/// <summary>A skeleton file with the one it uses, as far as a standing figure needs it.</summary>
sealed class Figure
{
    readonly string folder;
    /// <summary>
    /// Values as merged so far and as the file gives them: relative to the parent, with y upward.
    /// Place turns them over. A null parent marks a root.
    /// </summary>
    readonly Dictionary<string, (string? Parent, Vector2 Position, float Angle, Vector2 Scale)> bones = [];
    readonly Dictionary<string, Dictionary<string, string>> slots = [];
    /// <summary>
    /// Slot names from back to front, since SVG paints later elements over earlier ones. It holds
    /// the same names as the slots, whose dictionary promises no order.
    /// </summary>
    readonly List<string> order = [];
    /// <summary>
    /// A colour that a skeleton sets again replaces that of the skeleton it uses, and so recolours
    /// what is tinted by that name.
    /// </summary>
    readonly Dictionary<string, string> palette = [];
    bool isPerson;

    public Figure(string folder, string name)
    {
        this.folder = folder;
        Read(name);
    }

    /// <summary>People are shown down to the chest; what has no head like theirs is shown whole.</summary>
    public string Draw(int width, int height, float zoom, bool grey, bool disc)
    {
        // The picture "-" hides a slot that the used skeleton had filled. At least one picture
        // must remain: Aggregate has no seed here and throws on an empty list.
        var parts = order
            .Where(slot => slots[slot].GetValueOrDefault("picture", "-") != "-")
            .Select(slot => Part.Load(this, slots[slot]))
            .ToList();
        var (low, high) = (
            parts.Select(static part => part.Low).Aggregate(Vector2.Min),
            parts.Select(static part => part.High).Aggregate(Vector2.Max)
        );
        var (scale, middle) = Frame(width, height, zoom, low, high);
        // Half the frame in figure units: a card 96 wide at scale 1.18 reaches 40.7 to each side
        // of the middle. The offsets below bring the middle to the centre of the card, as a point
        // p lands on p * scale + (x, y).
        var reach = new Vector2(width, height) / scale / 2;
        var (x, y) = ((width / 2f) - (middle.X * scale), (height / 2f) - (middle.Y * scale));
        var text = new StringBuilder();
        // Numbers are written with the invariant culture throughout, because SVG would read a
        // decimal comma as the gap between two numbers.
        text.AppendLine(
            CultureInfo.InvariantCulture,
            $"<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"{width}\" height=\"{height}\" data-density=\"2\">"
        );
        // The radius comes from the width alone, so a disc needs a square card.
        if (disc)
        {
            text.AppendLine(
                CultureInfo.InvariantCulture,
                $"  <defs><clipPath id=\"disc\"><circle cx=\"{width / 2}\" cy=\"{height / 2}\" r=\"{width / 2}\"/></clipPath></defs>"
            );
            text.AppendLine(
                CultureInfo.InvariantCulture,
                $"  <circle cx=\"{width / 2}\" cy=\"{height / 2}\" r=\"{width / 2}\" fill=\"#26324A\"/>"
            );
        }

        // Two groups are opened with or without a disc, so the closing tags at the end fit both.
        text.AppendLine(disc ? "  <g clip-path=\"url(#disc)\">" : "  <g>");
        text.AppendLine(CultureInfo.InvariantCulture, $"  <g transform=\"matrix({scale:0.###} 0 0 {scale:0.###} {x:0.##} {y:0.##})\">");
        foreach (var part in parts)
        {
            // What lies outside the frame would only make the file larger.
            if (
                part.Low.X < middle.X + reach.X
                && part.High.X > middle.X - reach.X
                && part.Low.Y < middle.Y + reach.Y
                && part.High.Y > middle.Y - reach.Y
            )
            {
                Append(text, part, grey);
            }
        }

        return text.AppendLine("  </g>").AppendLine("  </g>").AppendLine("</svg>").ToString();
    }

    void Append(StringBuilder text, Part part, bool grey)
    {
        // SVG's matrix takes the x axis, the y axis and the offset in turn, which are the three
        // rows of Matrix3x2.
        var place = part.Place;
        text.Append(
            CultureInfo.InvariantCulture,
            $"    <g transform=\"matrix({place.M11:0.###} {place.M12:0.###} {place.M21:0.###} {place.M22:0.###} {place.M31:0.##} {place.M32:0.##})\">"
        );
        foreach (var shape in part.Picture.Elements())
        {
            text.Append(Tinted(shape, part.Tint, grey));
        }

        text.AppendLine("</g>");
    }

    (float Scale, Vector2 Middle) Frame(int width, int height, float zoom, Vector2 low, Vector2 high)
    {
        if (isPerson)
        {
            // Counted from the neck, in the figure's own size: giants fill a card like all others.
            var neck = WorldOf("BIP01_HEAD");
            // The length of the turned and scaled x axis is the scale alone, as a rotation leaves
            // lengths unchanged.
            var size = new Vector2(neck.M11, neck.M12).Length();
            // The height cancels out at the top edge, which lies 58 units above the neck on each
            // card; zoom and height only decide how far down it shows. At 166 high and zoom 1.62
            // the frame spans 102.5 units and ends 44.5 below the neck. A figure of size 2 gets
            // half the scale and twice the offset, hence the same picture.
            return (zoom / size, neck.Translation + (new Vector2(3, -58 + (height / zoom / 2)) * size));
        }

        var box = high - low;
        // The tighter side decides, with 4 percent left free at each edge; zoom plays no part. A
        // box of 200 x 100 on a 96 x 96 card gives min(0.44, 0.88) = 0.44.
        return (Math.Min(width * 0.92f / box.X, height * 0.92f / box.Y), (low + high) / 2);
    }

    void Read(string name)
    {
        var root = XDocument.Load(Path.Combine(folder, name + ".xml")).Root!;
        // The used skeleton must be read first, so that the elements below can override it
        // attribute by attribute.
        if (root.Attribute("use") is { } used)
        {
            Read(used.Value);
        }

        foreach (var element in root.Elements())
        {
            var values = element
                .Attributes()
                .ToDictionary(static attribute => attribute.Name.LocalName, static attribute => attribute.Value);
            switch (element.Name.LocalName)
            {
                case "Colors":
                    foreach (var (color, value) in values)
                    {
                        palette[color] = value;
                    }

                    break;
                case "Bone":
                    // Attributes left out keep what was read before. A new bone starts at its
                    // parent's joint, unturned and at scale 1.
                    var bone = bones.GetValueOrDefault(values["name"], (null, Vector2.Zero, 0, Vector2.One));
                    bones[values["name"]] = (
                        values.GetValueOrDefault("of", bone.Parent!),
                        values.TryGetValue("pos", out var at) ? Pair(at) : bone.Position,
                        values.TryGetValue("angle", out var angle) ? Numbers(angle)[0] : bone.Angle,
                        values.TryGetValue("scale", out var scale) ? Pair(scale) : bone.Scale
                    );
                    break;
                case "Slot":
                    ReadSlot(values);
                    break;
            }
        }

        // Each level of the recursion sets this, and the outermost does so last, when all slots
        // are merged. Frame then needs a bone named BIP01_HEAD.
        isPerson = slots.GetValueOrDefault("head")?.GetValueOrDefault("picture", "-") is "HEAD" or "HEAD_MASK";
    }

    void ReadSlot(Dictionary<string, string> values)
    {
        var name = values["name"];
        // A slot met again keeps its place in the drawing order and changes only the attributes
        // given.
        if (!slots.TryGetValue(name, out var slot))
        {
            slots.Add(name, slot = []);
            order.Add(name);
        }

        foreach (var (key, value) in values)
        {
            slot[key] = value;
        }

        // The slot is taken out before the index is looked up, as its removal can shift the one in
        // front. With a, b, c and c before a, the order becomes c, a, b. The slot named must have
        // been read already, or the index is -1 and Insert throws.
        if (values.TryGetValue("before", out var front))
        {
            order.Remove(name);
            order.Insert(order.IndexOf(front), name);
        }
    }

    /// <summary>From the picture's own coordinates to figure pixels around the joint it hangs on. In here y grows downward.</summary>
    static Matrix3x2 PlaceOf(XElement svg)
    {
        var box = Numbers(svg.Attribute("viewBox")!.Value);
        // The pivot is a fraction of the viewBox, with y counted from its lower edge, hence 1 - y
        // below.
        var pivot = Pair(svg.Attribute("data-pivot")!.Value);
        var size = Numbers(svg.Attribute("width")!.Value)[0] / box[2];
        // With viewBox 0 0 100 200, width 50 and pivot 0.5 0.25, the point (50, 150) moves to the
        // origin and then everything shrinks by half. The width must be a bare number without a
        // unit.
        return Matrix3x2.CreateTranslation(-box[0] - (box[2] * pivot.X), -box[1] - (box[3] * (1 - pivot.Y))) * Matrix3x2.CreateScale(size);
    }

    static Matrix3x2 OwnPlace(Dictionary<string, string> slot) =>
        Place(
            slot.TryGetValue("pos", out var at) ? Pair(at) : Vector2.Zero,
            slot.TryGetValue("angle", out var angle) ? Numbers(angle)[0] : 0,
            slot.TryGetValue("scale", out var scale) ? Pair(scale) : Vector2.One
        );

    /// <summary>
    /// Row vectors apply the left matrix first, so a bone's own place comes before its parent's, up
    /// to the root. The parents must not form a circle, or this does not end.
    /// </summary>
    Matrix3x2 WorldOf(string bone)
    {
        var (parent, position, angle, scale) = bones[bone];
        var own = Place(position, angle, scale);
        return parent is null ? own : own * WorldOf(parent);
    }

    /// <summary>
    /// Scales, turns, then moves, so the position itself is neither scaled nor turned by its own
    /// bone. Angle and y change sign because files count y upward: an angle of 90 takes (1, 0) to
    /// (0, -1), which is up on the screen.
    /// </summary>
    static Matrix3x2 Place(Vector2 position, float angle, Vector2 scale) =>
        Matrix3x2.CreateScale(scale)
        * Matrix3x2.CreateRotation(-angle * MathF.PI / 180)
        * Matrix3x2.CreateTranslation(position.X, -position.Y);

    string Tinted(XElement shape, string tint, bool grey)
    {
        // A tint is a palette name or a hex colour, with an optional factor behind a star. If
        // CLOTH is #FF8000, then CLOTH*0.5 on a white shape gives #804000.
        var star = tint.IndexOf('*', StringComparison.Ordinal);
        var factor = star < 0 ? 1 : Numbers(tint[(star + 1)..])[0];
        var name = star < 0 ? tint : tint[..star];
        var color = Rgb(palette.GetValueOrDefault(name, name)) * factor * Rgb(shape.Attribute("fill")!.Value);
        color = grey ? new Vector3(Vector3.Dot(color, new Vector3(0.3f, 0.59f, 0.11f))) : color;
        // A factor above 1 can push a channel past full, which would need three hex digits below.
        color = Vector3.Clamp(color, Vector3.Zero, Vector3.One) * 255;
        // Only attributes are copied, so a shape must say everything in them. The bare local name
        // and the dropped declarations let it inherit the namespace of the outer svg.
        var copy = new XElement(shape.Name.LocalName, shape.Attributes().Where(static attribute => !attribute.IsNamespaceDeclaration));
        copy.SetAttributeValue("fill", $"#{(int)MathF.Round(color.X):X2}{(int)MathF.Round(color.Y):X2}{(int)MathF.Round(color.Z):X2}");
        return copy.ToString(SaveOptions.DisableFormatting);
    }

    static Vector3 Rgb(string hex)
    {
        hex = hex.TrimStart('#');
        // The short form doubles each digit, so F80 becomes FF8800. Colour words such as none are
        // not understood and throw.
        hex = hex.Length == 3 ? string.Concat(hex.Select(static digit => $"{digit}{digit}")) : hex;
        return new Vector3(Convert.ToInt32(hex[..2], 16), Convert.ToInt32(hex[2..4], 16), Convert.ToInt32(hex[4..6], 16)) / 255;
    }

    /// <summary>
    /// A single number counts for both axes, so a scale of 1.2 is even; an empty text gives zero.
    /// </summary>
    static Vector2 Pair(string text) => Numbers(text) is [var x, .. var rest] ? new Vector2(x, rest.Length > 0 ? rest[0] : x) : default;

    /// <summary>
    /// Only spaces separate numbers. A comma is no separator but is skipped as a thousands mark:
    /// 1,5 reads as 15.
    /// </summary>
    static float[] Numbers(string text) =>
        [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static part => float.Parse(part, CultureInfo.InvariantCulture))];

    /// <summary>A picture in its place, with the box around it.</summary>
    sealed record Part(XElement Picture, string Tint, Matrix3x2 Place, Vector2 Low, Vector2 High)
    {
        public static Part Load(Figure figure, Dictionary<string, string> slot)
        {
            var picture = XDocument.Load(Path.Combine(figure.folder, slot["picture"] + ".svg")).Root!;
            // From the picture to its joint, then by the slot's own offset, then through the chain
            // of bones. Another order would turn the picture around the wrong point.
            var place = PlaceOf(picture) * OwnPlace(slot) * figure.WorldOf(slot["of"]);
            var box = Numbers(picture.Attribute("viewBox")!.Value);
            // All four corners are needed, as a turned picture can have its extremes at any of
            // them.
            var corners = new Vector2[]
            {
                new(box[0], box[1]),
                new(box[0] + box[2], box[1]),
                new(box[0], box[1] + box[3]),
                new(box[0] + box[2], box[1] + box[3]),
            }
                .Select(corner => Vector2.Transform(corner, place))
                .ToList();
            return new Part(
                picture,
                slot.GetValueOrDefault("color", "#FFFFFF"),
                place,
                corners.Aggregate(Vector2.Min),
                corners.Aggregate(Vector2.Max)
            );
        }
    }
}
