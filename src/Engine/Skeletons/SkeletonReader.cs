/*
 * Builds a SkeletonDraft from the markup and hands it to SkeletonData. StartOf gives an empty
 * draft or a copy of the used skeleton's, then Read goes through the elements in the order of the
 * file. Names become places in the draft's lists at once, so bones and slots must be read before
 * something names them. Those places stay valid because bones and slots are added at the end or
 * replaced where they are. Mistakes are gathered on the markup file, and reading goes on after
 * them.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// Reads a <c>&lt;Skeleton&gt;</c> file: bones, slots from behind forward, colours, skins and movements. With <c>use="BIPED"</c> it takes
/// over another file and says only what differs, so that a new figure is a list of pictures.
/// </summary>
sealed partial class SkeletonReader
{
    readonly string bundle;
    readonly SkeletonDraft draft;

    SkeletonReader(string bundle, SkeletonDraft draft) => (this.bundle, this.draft) = (bundle, draft);

    /// <summary>
    /// Null where the file has no root element; a file with other mistakes still gives a skeleton.
    /// Mistakes are logged last, when all the reading that may report them is done.
    /// </summary>
    public static SkeletonData? Read(AssetFile asset)
    {
        var file = MarkupFile.Parse(asset.Place, asset.Data);
        SkeletonData? data = null;
        if (file.Root is { } root)
        {
            var reader = new SkeletonReader(asset.Bundle, StartOf(root, asset.Bundle));
            reader.Read(root);
            data = new SkeletonData(asset.Name, reader.draft);
        }

        file.LogMistakes();
        return data;
    }

    static SkeletonDraft StartOf(MarkupElement root, string bundle)
    {
        if (root.Get("use") is not { } used)
        {
            return new SkeletonDraft();
        }

        var (from, name) = AssetSource.Split(used, bundle);
        if (AssetSource.Load<SkeletonData>(from, name) is { } data)
        {
            // A copy, because the used skeleton is shared: what this file changes must not reach
            // figures made from the other.
            return new SkeletonDraft(data);
        }

        // Reading goes on from nothing, so lines that name bones or slots of the missing skeleton
        // are reported as well.
        root.Report($"There is no skeleton {from}@{name}");
        return new SkeletonDraft();
    }

    void Read(MarkupElement root)
    {
        // Must come before the children, as ReadAnimation takes it for clips without their own
        // blend. Clips taken over keep the blend they were made with.
        draft.Blend = root.Get("blend", draft.Blend);
        root.ReportUnread();
        foreach (var element in root.Children)
        {
            switch (element.Name)
            {
                case "Colors":
                    ReadColors(element);
                    break;
                case "Bone":
                    ReadBone(element);
                    break;
                case "Leg":
                    ReadLeg(element);
                    break;
                case "Slot":
                    ReadSlot(element);
                    break;
                case "Skin":
                    ReadSkin(element);
                    break;
                case "Animation":
                    ReadAnimation(element);
                    break;
                default:
                    element.Report($"<{element.Name}> is none of Colors, Bone, Leg, Slot, Skin, Animation");
                    break;
            }
        }
    }

    void ReadColors(MarkupElement element)
    {
        foreach (var attribute in element.Attributes)
        {
            // Slots keep the colour's name, and SkeletonData looks it up once the whole file is
            // read. A new value for a name of the used file thus recolours the slots taken over
            // with it.
            draft.Palette[attribute.Name] = element.Parse(attribute, Color.White);
        }
    }

    /// <summary>A bone that was taken over keeps what is not written anew.</summary>
    void ReadBone(MarkupElement element)
    {
        var name = element.Require("name");
        var place = draft.Bones.FindIndex(bone => bone.Name == name);
        var known = place < 0 ? null : draft.Bones[place];
        // -1 stands for no parent.
        var parent = known?.Parent ?? -1;
        if (element.Get("of") is { } parentName)
        {
            parent = FindBone(element, parentName);
        }

        var setup = known?.Setup ?? BonePose.Rest;
        var position = element.Get("pos", new Vector2(setup.X, setup.Y));
        var scale = element.Get("scale", new Vector2(setup.ScaleX, setup.ScaleY));
        var bone = new BoneData(name, parent, new BonePose(position.X, position.Y, element.Get("angle", setup.Angle), scale.X, scale.Y));
        element.ReportUnread();
        if (place < 0)
        {
            // No check is needed: a parent that was found has a lower place, and an unknown one
            // gives -1, so that the bone stands by itself.
            draft.Bones.Add(bone);
        }
        else if (parent < place)
        {
            // Skeleton works out its matrices in one pass from the first bone to the last, so a
            // parent must come earlier. A bone at place 2 cannot move under one at place 5; it
            // then stays as it was.
            draft.Bones[place] = bone;
        }
        else
        {
            element.Report($"{name} must stand behind its parent");
        }
    }

    void ReadLeg(MarkupElement element)
    {
        var (foot, step) = (FindBone(element, element.Require("of")), FindBone(element, element.Require("on")));
        element.ReportUnread();
        var shin = ParentOf(foot);
        var thigh = ParentOf(shin);
        // ParentOf passes -1 on, so the first test catches a missing foot, shin, thigh or hip
        // alike. The step must come before the thigh because its matrix is needed when the pass
        // reaches the thigh: with hip 1, thigh 2, shin 3 and foot 4, a step at 0 or 1 will do, one
        // at 5 will not.
        if (ParentOf(thigh) < 0 || step < 0 || step >= thigh)
        {
            element.Report("A foot hangs on a shin, a thigh and a hip, and its step stands above these in the file");
            return;
        }

        // SkeletonData takes the first leg it finds for a thigh, so one that was taken over goes
        // before one written here.
        draft.Legs.Add(new Leg(thigh, shin, foot, step));

        int ParentOf(int bone) => bone < 0 ? -1 : draft.Bones[bone].Parent;
    }

    void ReadSlot(MarkupElement element)
    {
        var name = element.Require("name");
        var place = draft.Slots.FindIndex(slot => slot.Name == name);
        var slot = place < 0 ? new SlotDraft(name, 0) : draft.Slots[place];
        if (element.Has("of") || place < 0)
        {
            // A new slot must name its bone. If that bone is unknown, the slot hangs on the first
            // one.
            slot = slot with { Bone = Math.Max(0, FindBone(element, element.Require("of"))) };
        }

        slot = ReadLook(element, slot);
        var before = element.Get("before");
        element.ReportUnread();
        if (place < 0)
        {
            place = draft.Slots.Count;
            draft.Slots.Add(slot);
            draft.Order.Add(place);
        }

        // Skins and movements know the slot by this place, so a slot written anew stays there; its
        // depth is changed in Order alone.
        draft.Slots[place] = slot;
        if (before is not null)
        {
            MoveBehind(element, place, before);
        }
    }

    void MoveBehind(MarkupElement element, int place, string front)
    {
        var target = draft.Slots.FindIndex(slot => slot.Name == front);
        if (target < 0 || target == place)
        {
            element.Report($"There is no other slot {front}");
            return;
        }

        // Remove takes out the value, not an index, and the target is looked up afterwards because
        // it may have shifted. With 0 1 2 3, putting 0 behind 2 leaves 1 2 3, finds 2 at index 1
        // and gives 1 0 2 3.
        draft.Order.Remove(place);
        draft.Order.Insert(draft.Order.IndexOf(target), place);
    }

    /// <summary>
    /// Lays the written attributes over the given slot; what is not written stays, such as the
    /// picture and its bundle from a used file.
    /// </summary>
    SlotDraft ReadLook(MarkupElement element, SlotDraft slot)
    {
        if (element.Get("picture") is { } picture)
        {
            var (from, name) = AssetSource.Split(picture, bundle);
            slot = slot with { Bundle = from, Picture = name == "-" ? "" : name };
            CheckPicture(element, from, name);
        }

        var tint = element.Get("color", slot.Tint);
        // Checked against the colours read so far, so <Colors> belongs above the slots that use
        // them. An unknown colour is reported but kept.
        if (SlotDraft.ColorOf(tint, draft.Palette) is null)
        {
            element.Report($"color=\"{tint}\" is neither #RRGGBB nor one of {string.Join(", ", draft.Palette.Keys)}");
        }

        return slot with
        {
            Position = element.Get("pos", slot.Position),
            Angle = element.Get("angle", slot.Angle),
            Scale = element.Get("scale", slot.Scale),
            Tint = tint,
        };
    }

    static void CheckPicture(MarkupElement element, string bundle, string picture)
    {
        // "-" and names with a leading asterisk are not looked up as sprites.
        if (picture != "-" && !picture.StartsWith('*'))
        {
            AssetSource.Check(bundle, picture, typeof(Sprite), element.File, element.Line);
        }
    }

    void ReadSkin(MarkupElement element)
    {
        var changes = new Dictionary<int, SlotDraft>();
        // A skin of the same name that was taken over is replaced as a whole, not added to. It is
        // entered before its slots are read, so a skin without changes exists too.
        draft.Skins[element.Require("name")] = changes;
        element.ReportUnread();
        foreach (var child in element.Children)
        {
            var place = FindSlot(child, child.Require("name"));
            if (place >= 0)
            {
                // Begins with the slot as it is at this line; changes to the slot further down do
                // not reach the skin.
                changes[place] = ReadLook(child, draft.Slots[place]);
                child.ReportUnread();
            }
        }
    }

    /// <summary>
    /// Reports a missing bone and gives -1, which callers must deal with: ReadBone makes it a root,
    /// ReadLeg refuses the leg, and ReadBoneKeys adds no tracks.
    /// </summary>
    int FindBone(MarkupElement element, string name)
    {
        var place = draft.Bones.FindIndex(bone => bone.Name == name);
        if (place < 0)
        {
            element.Report($"There is no bone {name} above this line");
        }

        return place;
    }

    int FindSlot(MarkupElement element, string name)
    {
        var place = draft.Slots.FindIndex(slot => slot.Name == name);
        if (place < 0)
        {
            element.Report($"There is no slot {name}");
        }

        return place;
    }
}
