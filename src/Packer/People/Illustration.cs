/*
 * Splits a painted person into layers and writes them as a skeleton with pictures. The constructor
 * paints the patches, collects their joints and cuts the list into layers. Files then builds
 * bones, slots and movements, and on the way PictureOf fills the table of pictures that Files
 * lists last. Joints are compared by value, so parts that turn on the same point with the same
 * sway and parent share a bone.
 */
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>A person shown large: a skeleton with a bone for all that sways, and a picture for each run of patches on one bone.</summary>
sealed partial class Illustration
{
    /// <summary>Pixels to a unit: sharp on 1440 lines, with some room for screens that move closer.</summary>
    const float Density = 1.5f;
    /// <summary>
    /// The height where a drawing without a stands attribute ends, and the point that the body
    /// turns on unless it floats.
    /// </summary>
    const float Knees = 1040;

    readonly Person person;
    readonly bool floats;
    readonly Joint body;
    readonly Joint head;
    /// <summary>
    /// The position in this list is part of a bone's name, so the order must not change once names
    /// are given out.
    /// </summary>
    readonly List<Joint> joints;
    readonly List<List<Patch>> layers = [];
    /// <summary>
    /// Filled by PictureOf while the skeleton is built; the values draw nothing until they are
    /// called.
    /// </summary>
    readonly Dictionary<string, Func<byte[]>> pictures = [];

    public Illustration(Person person)
    {
        this.person = person;
        var drawing = person.Section("Illustration") ?? throw new ArtMistakeException(person.Root, "There is no <Illustration>");
        var pose = drawing.Numbers("head", 4) ?? [-1, 20, 0.9f, 0];
        // The turn is applied first, then scale and shift. It goes around (-10, 80), the point the
        // head joint is taken from, so turning leaves the joint in place: the default pose puts it
        // at (-10, 92) whatever the angle.
        var headPlace = SKMatrix
            .CreateScaleTranslation(pose[2], pose[2], pose[0], pose[1])
            .PreConcat(SKMatrix.CreateRotationDegrees(pose[3], -10, 80));
        // The joint needs the drawing's own place as well; the painter gets headPlace alone,
        // because its pen starts from that place.
        var placed = drawing.Place.PreConcat(headPlace);
        floats = drawing.Text("stands") == "floating";
        body = new Joint(new SKPoint(0, floats ? 330 : Knees), 0, null);
        head = new Joint(placed.MapPoint(-10, 80), 0, body);
        var patches = new Painter(person) { Head = (headPlace, head) }.Paint(drawing, body);
        // Parents come before their children, as each chain starts at the root. Body and head are
        // put in front, so the first swaying joint has index 2 and is called SWAY2.
        joints = [.. patches.SelectMany(static patch => Chain(patch.Joint)).Prepend(head).Prepend(body).Distinct()];
        Whole = new Cutout(patches, Density)
        {
            Rim = (person.ToneOf("rim", drawing).Lit, new SKPoint(-4, -1.5f)),
            Bottom = drawing.Attribute("stands") is null ? Knees : float.MaxValue,
        };
        Focus = drawing.Numbers("focus", 3) is [var x, var y, var size] ? (new SKPoint(x, y), size) : (placed.MapPoint(0, 0), 200);
        foreach (var patch in patches)
        {
            // A new layer starts when the joint changes or when features begin or end. Patches are
            // never reordered, or they would overlap wrongly: body, body, head, eyes on head, head
            // makes four layers.
            if (layers is not [.., [var last, ..]] || last.Joint != patch.Joint || IsFeature(last) != IsFeature(patch))
            {
                layers.Add([]);
            }

            layers[^1].Add(patch);
        }
    }

    /// <summary>The whole drawing as one picture, without eyes, brows and mouth.</summary>
    public Cutout Whole { get; }

    /// <summary>What portraits show: the middle of the face, and its height.</summary>
    public (SKPoint At, float Size) Focus { get; }

    public IEnumerable<DerivedFile> Files()
    {
        // The constructor of XElement runs through these sequences at once, which fills the
        // pictures. Listing them before this line would give none.
        var skeleton = new XElement("Skeleton", new XAttribute("blend", "0.25"), joints.Select(BoneOf), layers.Select(SlotOf), Movements());
        return
        [
            DerivedFiles.Xml(person.Name, skeleton),
            .. pictures.Select(static picture => new DerivedFile(picture.Key + PictureFile.Extension, picture.Value)),
        ];
    }

    static bool IsFeature(Patch patch) => patch.Kind == PatchKind.Feature;

    static IEnumerable<Joint> Chain(Joint joint) => joint.Parent is null ? [joint] : Chain(joint.Parent).Append(joint);

    string NameOf(Joint joint) =>
        joint == body ? "MOVE"
        : joint == head ? "BIP01_HEAD"
        : $"SWAY{joints.IndexOf(joint)}";

    XElement BoneOf(Joint joint)
    {
        // Bones are placed relative to their parent, with height counted upwards. A standing body
        // at (0, 1040) gets 0 and -1040, and a head at (-10, 92) on it gets -10 and 948.
        var way = joint.At - (joint.Parent?.At ?? default);
        return new XElement(
            "Bone",
            new XAttribute("name", NameOf(joint)),
            joint.Parent is null ? null : new XAttribute("of", NameOf(joint.Parent)),
            new XAttribute("pos", $"{ArtXml.Write(way.X)} {ArtXml.Write(-way.Y)}")
        );
    }

    XElement SlotOf(List<Patch> layer, int index) =>
        new(
            "Slot",
            new XAttribute("name", $"layer{index}"),
            new XAttribute("of", NameOf(layer[0].Joint)),
            new XAttribute("picture", PictureOf(index, Expression.Own))
        );

    /// <summary>Expressions that agree in a layer's features share its picture.</summary>
    string PictureOf(int index, Expression expression)
    {
        var layer = layers[index];
        var variants = layer
            .Where(IsFeature)
            .Select(patch => $"_{expression.Of(patch.Feature.Name)}{(patch.Feature.Name == "eyes" ? expression.Mark : "")}");
        // A layer with eyes and brows at index 3 becomes LAYER3_LAUGHFLUSH_RAISED for the laughing
        // mood and LAYER3__ for the person's own face. A layer without features has one name, and
        // so one picture, in every mood.
        var name = $"LAYER{index}{string.Concat(variants)}".ToUpperInvariant();
        if (!pictures.ContainsKey(name))
        {
            // The picture is held by its joint, so it turns with the bone. Features get no rim,
            // and the layers below are passed on so that this rim does not cover them.
            var cutout = Whole with
            {
                Patches = Painter.Express(person, layer, expression),
                Pivot = layer[0].Joint.At,
                Rim = IsFeature(layer[0]) ? null : Whole.Rim,
                Behind = [.. layers.Take(index).SelectMany(static patches => patches)],
            };
            // Features are already expressed here, so a missing part is reported while files are
            // listed; painting waits until the file is read.
            pictures[name] = cutout.Write;
        }

        return name;
    }
}
