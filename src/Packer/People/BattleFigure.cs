/*
 * Turns a person's figure element into two skeleton files, armed and off duty, and the pictures
 * that their slots show. Files gathers the rigs, and Add paints each slot and fills the shared
 * lists of bones, slots, rims, empty hands and pictures; only then are the skeletons put together
 * from them. The off-duty skeleton builds on the armed one and holds just what differs. Since the
 * lists belong to the instance and only grow, Files is meant to be called once on each.
 */
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>A person shown small: pictures on the bones of one of the shared skeletons.</summary>
sealed class BattleFigure(Person person, XElement figure)
{
    /// <summary>Units a second at which the feet of the shared run keep their place on the ground.</summary>
    const float RunSpeed = 240;
    const string FaceSlot = "face";
    const string Rim = "_rim";

    /// <summary>The ending of what shows the person without weapons.</summary>
    public const string OffDuty = "_OFF_DUTY";

    /// <summary>The names of the things that hands hold.</summary>
    static readonly string[] Held = ["weapon", "item"];

    /// <summary>The expressions, by the endings of the picture names that movements ask for.</summary>
    static readonly Dictionary<string, Expression> Faces = new()
    {
        [""] = Expression.Own,
        ["_ANGRY"] = new("glare", "angry", "calm"),
        ["_SHOUT"] = new("glare", "angry", "shout"),
        ["_CLOSED"] = new("closed"),
        ["_HAPPY"] = new("laugh", "raised", "laugh"),
        ["_HURT"] = new("wince", "worried", "grit"),
        ["_WIDE"] = new("wide", "high", "gasp"),
    };

    /// <summary>
    /// The joint that a slot is painted with. Patches that come back with another one can be split
    /// off onto a swaying bone.
    /// </summary>
    readonly Joint rest = new(default, 0, null);
    readonly float size = figure.Number("size", 1);
    readonly List<DerivedFile> pictures = [];
    readonly List<XElement> bones = [];
    readonly List<XElement> rims = [];
    readonly List<XElement> slots = [];
    readonly List<XElement> emptyHands = [];

    public IEnumerable<DerivedFile> Files()
    {
        // A figure with rig "a", whose rig-a has rig "b", gives rig-b, rig-a, figure. The last one
        // to name a skeleton therefore wins. The depth limit also ends a circle of rigs that name
        // each other.
        XElement[] rigs = [.. Rigs(figure)];
        var skeleton = rigs.Select(static rig => rig.Text("skeleton")).LastOrDefault(static name => name is not null) ?? "BIPED";
        bones.AddRange(rigs.Elements("Bone"));
        bones.Add(new XElement("Bone", new XAttribute("name", "MOVE"), new XAttribute("scale", ArtXml.Write(size))));
        foreach (var slot in rigs.Elements("slot"))
        {
            Add(slot);
        }

        // The skeleton has the face already, since its movements change it: all that lies behind the face has to say so.
        List<XElement> ordered = [.. rims, .. slots];
        // Rims come first, so they lie behind all the pieces. For piece0_rim, piece0, face, piece2
        // the index is 2 and the first two are marked. Without a face it is -1, and Take yields
        // nothing.
        foreach (var behind in ordered.Take(ordered.FindIndex(static slot => slot.Text("name") == FaceSlot)))
        {
            behind.SetAttributeValue("before", FaceSlot);
        }

        var use = new XAttribute("use", $"ab_figure@{skeleton}");
        var movements = rigs.Elements("Animation").Concat(Stance()).Concat(Attacks());
        return
        [
            DerivedFiles.Xml(person.Name, new XElement("Skeleton", use, bones, ordered, movements)),
            DerivedFiles.Xml(
                person.Name + OffDuty,
                new XElement("Skeleton", new XAttribute("use", person.Name), emptyHands, FreeArms(skeleton))
            ),
            .. pictures,
        ];
    }

    /// <summary>Off duty, the person stands and walks with free arms instead of aiming.</summary>
    static IEnumerable<XElement> FreeArms(string skeleton) =>
        skeleton == "BIPED"
            ? new[] { ("ASTAND", "ASTAND"), ("IDLE", "ASTAND"), ("WALK", "WALK"), ("RUN", "RUN") }.Select(static one =>
                DerivedFiles.Alias(one.Item1, one.Item2 + "_FREE")
            )
            : [];

    /// <summary>The rigs that this one builds on and the rig itself, the most general first.</summary>
    IEnumerable<XElement> Rigs(XElement rig, int depth = 0) =>
        rig.Text("rig") is { } name && depth < 8 ? Rigs(Named($"rig-{name}", rig), depth + 1).Append(rig) : [rig];

    /// <summary>
    /// The mistake is reported at the element that asked, where the wrong name stands.
    /// </summary>
    XElement Named(string id, XElement asker) =>
        person.Find(id).FirstOrDefault() ?? throw new ArtMistakeException(asker, $"There is no {id}");

    void Add(XElement slot)
    {
        var bone = slot.Text("of") ?? throw new ArtMistakeException(slot, "A slot needs the bone that it is of");
        var patches = new Painter(person).Paint(slot, rest);
        // The first patch off the rest joint decides where the new bone sits, and all patches off
        // the rest joint move to it. They are added before the remainder, which puts them behind
        // it.
        if (slot.Text("sways") is { } swaying && patches.Find(patch => patch.Joint != rest)?.Joint.At is { } at)
        {
            // The vertical axis is flipped for the skeleton: a joint at (3, -10) becomes "3 10".
            var pos = new XAttribute("pos", $"{ArtXml.Write(at.X)} {ArtXml.Write(-at.Y)}");
            bones.Add(new XElement("Bone", new XAttribute("name", swaying), pos));
            Add(slot, swaying, patches.FindAll(patch => patch.Joint != rest), at);
            patches.RemoveAll(patch => patch.Joint != rest);
        }

        var before = slots.Count;
        Add(slot, bone, patches, default);
        // Add makes no slot when nothing is left to show. Without the count check, the empty hand
        // would then be given to whichever slot came before.
        if (slots.Count > before && slot.Elements().Any(static child => Held.Contains(child.Tag)))
        {
            AddEmptyHand(slot, new Painter(person) { Without = Held }.Paint(slot, rest));
        }
    }

    /// <summary>Adds how the last slot looks off duty, when the hand is empty.</summary>
    void AddEmptyHand(XElement source, List<Patch> patches)
    {
        // This has to run right after the slot was added. The prefix finds piece1 and piece1_rim,
        // and cannot catch piece10 because no higher number exists yet.
        var name = $"piece{slots.Count - 1}";
        foreach (
            var slot in slots
                .TakeLast(1)
                .Concat(rims)
                .Select(static slot => slot.Text("name")!)
                .Where(slot => slot.StartsWith(name, StringComparison.Ordinal))
        )
        {
            // The name has to match what AddPictures makes below: piece1_rim asks for
            // PIECE1_RIM_OFF_DUTY. If the hand held the only thing drawn, "-" is written and no
            // picture is made.
            var picture = patches.Count == 0 ? "-" : slot.ToUpperInvariant() + OffDuty;
            emptyHands.Add(new XElement("Slot", new XAttribute("name", slot), new XAttribute("picture", picture)));
        }

        if (patches.Count > 0)
        {
            AddPictures(name, OffDuty, source, patches, default);
        }
    }

    void Add(XElement source, string bone, List<Patch> patches, SKPoint pivot)
    {
        if (patches.Count == 0)
        {
            return;
        }

        // The number is the slot's index, so the name has to be taken before the slot is added. A
        // face uses up an index too: after piece0 and face comes piece2.
        var name = patches.Exists(static patch => patch.Kind == PatchKind.Feature) ? FaceSlot : $"piece{slots.Count}";
        slots.Add(Slot(name, bone));
        slots[^1].SetAttributeValue("color", source.Text("tint"));
        if (patches.Exists(static patch => patch.Kind == PatchKind.Body))
        {
            rims.Add(Slot(name + Rim, bone));
        }

        AddPictures(name, "", source, patches, pivot);
    }

    void AddPictures(string name, string variant, XElement source, List<Patch> patches, SKPoint pivot)
    {
        // The other pictures are copies of this cutout with only some values replaced, so they
        // keep the same size factor and pivot.
        var cutout = new Cutout(Painter.Express(person, patches, Expression.Own, isSmall: true), 2 * size) { Pivot = pivot };
        // A face gets a picture for each of the seven expressions. Other pieces take only the
        // first entry of Faces, which therefore has to stay the person's own expression.
        foreach (var (ending, face) in Faces.Take(name == FaceSlot ? Faces.Count : 1))
        {
            AddPicture(name + ending + variant, cutout with { Patches = Painter.Express(person, patches, face, isSmall: true) });
        }

        if (patches.Exists(static patch => patch.Kind == PatchKind.Body))
        {
            var rim = (person.ToneOf("rim", source).Lit, new SKPoint(-1.6f, -0.8f));
            AddPicture(name + Rim + variant, cutout with { Rim = rim, IsRimOnly = true });
        }
    }

    static XElement Slot(string name, string bone) =>
        new("Slot", new XAttribute("name", name), new XAttribute("of", bone), new XAttribute("picture", name.ToUpperInvariant()));

    /// <summary>
    /// Capitals here and in Slot have to agree, or a slot asks for a picture that does not exist.
    /// </summary>
    void AddPicture(string name, Cutout cutout) =>
        pictures.Add(new DerivedFile(name.ToUpperInvariant() + PictureFile.Extension, cutout.Write));

    /// <summary>How the prop is carried, and steps as long as the unit's speed asks.</summary>
    IEnumerable<XElement> Stance()
    {
        var arms = figure.Text("stance") is { } stance ? Named($"stance-{stance}", figure).Elements() : [];
        // The size is divided out because the MOVE bone already scales the whole figure, steps
        // included. A speed of 720 at size 1.5 gives 720 / 240 / 1.5 = 2, written as "0:2,1".
        var stride = figure.Numbers("speed", 1) is [var speed]
            ? new XElement("Bone", new XAttribute("of", "STRIDE"), new XAttribute("scale", $"0:{ArtXml.Write(speed / RunSpeed / size)},1"))
            : null;
        return
        [
            DerivedFiles.Alias("ASTAND", "ASTAND", arms),
            DerivedFiles.Alias("IDLE", "ASTAND"),
            DerivedFiles.Alias("WALK", "WALK", arms),
            DerivedFiles.Alias("RUN", "RUN", arms, stride),
        ];
    }

    /// <summary>
    /// The first attack has no number and the next ones count from 2: "SLASH STAB" gives ATTACK for
    /// SLASH and ATTACK2 for STAB.
    /// </summary>
    IEnumerable<XElement> Attacks() =>
        (figure.Text("attacks") ?? "")
            .Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(static (attack, i) => DerivedFiles.Alias(i == 0 ? "ATTACK" : $"ATTACK{i + 1}", attack));
}
