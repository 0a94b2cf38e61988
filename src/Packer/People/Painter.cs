/*
 * Walks the XML of a drawing and turns it into a flat list of patches from back to front. Draw
 * derives a pen from each element, which carries place, colour, trim and joint down to the
 * children, and then adds patches or goes deeper. Tags it does not know are names, which Use looks
 * up among the person's definitions. Eyes, brows and mouth become placeholders for Express. The
 * list, the open definitions and the last face are shared state, so a painter serves one drawing.
 */
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>Turns the elements of a drawing into patches. content/people/README.md describes them.</summary>
sealed partial class Painter(Person person)
{
    static readonly SKColor Ink = new(0x12, 0x0C, 0x26);
    static readonly SKColor Shine = new(0xFF, 0xF4, 0xE0);
    /// <summary>
    /// PenOf rejects any attribute that is missing here, so a new one has to be added to this list
    /// before a drawing can use it.
    /// </summary>
    static readonly HashSet<string> Attributes =
    [
        .. "id c o at turn scale rows sway joint casts drop round face upright d line cuts locks dots box tube band".Split(' '),
    ];

    /// <summary>
    /// Later patches cover earlier ones; a shadow on the face is the one thing inserted further
    /// down.
    /// </summary>
    readonly List<Patch> patches = [];

    /// <summary>The definitions being drawn. Within one, its own name means the next of that name.</summary>
    readonly List<XElement> open = [];
    (Outline Outline, Pen Pen, int End)? face;

    /// <summary>Names that are passed over, such as what is held.</summary>
    public IReadOnlyCollection<string> Without { get; init; } = [];

    /// <summary>Where the groups "head" and "nape" go in an illustration.</summary>
    public (SKMatrix Place, Joint Joint)? Head { get; init; }

    public List<Patch> Paint(XElement drawing, Joint joint)
    {
        DrawChildren(drawing, new Pen(drawing.Place, person.ToneOf("coat", drawing), joint));
        return patches;
    }

    void DrawChildren(XElement parent, Pen pen)
    {
        foreach (var child in parent.Elements().Where(child => !Without.Contains(child.Tag)))
        {
            // A child with an id goes through the lookup, so the definition that is found first
            // for that id is drawn, which may be another element than this one.
            if (child.Text("id") is { } id)
            {
                Use(id, child, null, pen);
            }
            else
            {
                Draw(child, null, pen);
            }
        }
    }

    void Use(string id, XElement asker, XElement? user, Pen pen)
    {
        var definition = Definition(id, asker);
        // Just the outermost head or nape is placed. When a head builds on the next definition of
        // head, the pen has been moved already and would be moved twice.
        if (id is "head" or "nape" && Head is var (place, joint) && !open.Exists(outer => outer.Text("id") == id))
        {
            pen = pen.Placed(place) with { Joint = joint };
        }

        // Open while its content is drawn and closed right after, so that the same part can be
        // used again beside it.
        open.Add(definition);
        Draw(definition, user, pen);
        open.RemoveAt(open.Count - 1);
    }

    /// <summary>
    /// Skipping open definitions lets a part extend the next one of its name. It also ends the
    /// recursion: once a part has no further definition, this throws.
    /// </summary>
    XElement Definition(string id, XElement asker) =>
        person.Find(id).FirstOrDefault(found => !open.Contains(found))
        ?? throw new ArtMistakeException(asker, $"{person.Name} has no part {id}");

    /// <param name="user">The element that asked for this one by name: its colour and sway win.</param>
    void Draw(XElement element, XElement? user, Pen outer)
    {
        var pen = PenOf(element, user, outer);
        switch (element.Tag)
        {
            case "g":
                DrawChildren(element, pen);
                break;
            case "part":
                DrawPart(element, pen);
                break;
            case "lit" or "paint":
                Add(PatchKind.Facet, element, pen, pen.Tone.Lit);
                break;
            case "shade":
                Add(PatchKind.Facet, element, pen, pen.Tone.Shade);
                break;
            case "dark":
                Add(PatchKind.Facet, element, pen, Ink, 0.25f);
                break;
            case "light":
                Add(PatchKind.Facet, element, pen, Shine, 0.18f);
                break;
            case "glow":
                Add(PatchKind.Glow, element, pen, pen.Tone.Lit, 0.5f);
                break;
            // Drops the innermost trim, so the children may reach beyond their part but stay
            // within whatever encloses it. Outside a part this tag is looked up as a name like any
            // other.
            case "over" when pen.IsFacet:
                DrawChildren(element, pen with { Within = pen.Within?.Within });
                break;
            case "eyes" or "brows" or "mouth":
                // There is no outline yet. The tag and pen are kept so that Express can draw the
                // feature here later, in the same place and trim.
                patches.Add(new Patch(PatchKind.Feature, null!, default, pen.Joint) { Feature = (element.Tag, pen) });
                break;
            default:
                // A colour travels through definitions: if an element with c names a part that in
                // turn is just another name without c, the first element is handed on and its
                // colour still wins.
                Use(element.Tag, element, element.Attribute("c") is null && user?.Attribute("c") is not null ? user : element, pen);
                break;
        }
    }

    Pen PenOf(XElement element, XElement? user, Pen pen)
    {
        if (element.Attributes().FirstOrDefault(static attribute => !Attributes.Contains(attribute.Name.LocalName)) is { } unknown)
        {
            throw new ArtMistakeException(element, $"Nobody reads {unknown.Name} of <{element.Tag}>");
        }

        // Opacity multiplies on the way down, so 0.5 within 0.5 gives 0.25. The shadow lengths are
        // inherited unless the element sets its own.
        pen = pen.Placed(element.Place) with
        {
            Tone = user?.Attribute("c") is null && element.Text("c") is { } color ? person.ToneOf(color, element) : pen.Tone,
            Opacity = pen.Opacity * element.Number("o", 1),
            Casts = element.Number("casts", pen.Casts),
            Drops = element.Number("drop", pen.Drops),
        };
        // The far eye is mirrored by -0.7, and -1.1 turns that back to 0.77.
        if (pen.IsFarEye && element.Attribute("upright") is not null)
        {
            // Both irises look the same way, and their highlights agree.
            pen = pen.Placed(SKMatrix.CreateScaleTranslation(-1.1f, 1, 3, 0));
        }

        // A band between two heights in the element's own units, wide enough to trim nothing at
        // the sides. It joins the trims that are there already.
        if (element.Numbers("rows", 2) is [var top, var bottom])
        {
            pen = pen with { Within = new Outline(Shapes.Box([-2000, top, 4000, bottom - top]), pen.Place, pen.Within) };
        }

        // If the user has a sway, its joint was made when its own pen was built, and a second one
        // here would add to the movement. A sway of zero makes no joint.
        if (user?.Attribute("sway") is null && element.Number("sway", 0) is not 0 and var sway)
        {
            // The turning point is the element's own, else that of the part it names, else the
            // origin. The new joint hangs on the current one, which builds the chain of bones.
            var at = element.Numbers("joint", 2) ?? person.Find(element.Tag).FirstOrDefault()?.Numbers("joint", 2) ?? [0, 0];
            pen = pen with { Joint = new Joint(pen.Place.MapPoint(at[0], at[1]), sway, pen.Joint) };
        }

        return pen;
    }

    void DrawPart(XElement part, Pen pen)
    {
        var outline = new Outline(Shapes.Of(part), pen.Place, pen.Within);
        // Shadows are added before the part, so that it covers them.
        AddShadows(outline, pen);
        // With round, the whole shape is laid down in shade and a shifted copy in light is trimmed
        // to it. A value of 10 shifts by 10 to the right and 4 up, leaving shade at the left and
        // lower edges.
        var round = part.Numbers("round", 1, 2);
        Add(pen.IsFacet ? PatchKind.Facet : PatchKind.Body, outline, pen, round is null ? pen.Tone.Lit : pen.Tone.Shade);
        if (round is not null)
        {
            // The light stands at the upper right: what the shifted shape leaves uncovered is in shade.
            var lit = outline.Moved(round[0], round.Length > 1 ? round[1] : round[0] * -0.4f);
            Add(PatchKind.Facet, lit with { Within = outline }, pen, pen.Tone.Lit);
        }

        // What lies inside is trimmed to this part and drawn as facets. Shadow lengths are reset,
        // or every inner part would repeat the shadow of the outer one.
        DrawChildren(part, pen with { Within = outline, IsFacet = true, Casts = 0, Drops = 0 });
        if (part.Attribute("face") is not null)
        {
            // Taken after the children, so the index stands just behind the face and its content.
            // Parts drawn from now on can cast onto it.
            face = (outline, pen, patches.Count);
        }
    }

    void AddShadows(Outline outline, Pen pen)
    {
        if (pen.Drops > 0)
        {
            // A drop of 10 puts the shadow 4 to the left and 10 down, on whatever has been painted
            // so far.
            Add(PatchKind.Shadow, outline.Moved(pen.Drops * -0.4f, pen.Drops), pen, Ink, 0.26f);
        }

        if (pen.Casts > 0 && face is var (skin, skinPen, end))
        {
            // The shadow is trimmed to the face instead of the caster's own trims, and takes the
            // skin's shade and joint, so it stays on the face when the hair above it sways.
            var shadow = outline.Moved(-2, pen.Casts) with { Within = skin };
            patches.Insert(end, new Patch(PatchKind.Facet, shadow, skinPen.Tone.Shade, skinPen.Joint));
        }
    }

    /// <param name="usual">The opacity where the element names none.</param>
    void Add(PatchKind kind, XElement element, Pen pen, SKColor color, float usual = 1) =>
        Add(kind, new Outline(Shapes.Of(element), pen.Place, pen.Within), pen, color, element.Attribute("o") is null ? usual : 1);

    /// <summary>
    /// Replaces the colour's own alpha and rounds down: 0.25 gives 63. A body needs the full 255 to
    /// count for the rim.
    /// </summary>
    void Add(PatchKind kind, Outline outline, Pen pen, SKColor color, float opacity = 1) =>
        patches.Add(new Patch(kind, outline, color.WithAlpha((byte)(255 * Math.Clamp(pen.Opacity * opacity, 0, 1))), pen.Joint));
}
