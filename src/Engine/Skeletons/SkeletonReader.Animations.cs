/*
 * Turns an <Animation> element into a SkeletonClip in the draft, either from its own rows of keys
 * or, with "as", by varying a clip that the draft already holds. Bone rows go through MotionCurves
 * and become one track for each channel; slot rows become pictures by time and a tint. Bones and
 * slots are looked up while reading, so they must be in the draft by then. A mistake is reported
 * on its element, and reading goes on with what is left.
 */
using System.Globalization;

namespace Veltrane.Engine;

sealed partial class SkeletonReader
{
    void ReadAnimation(MarkupElement element)
    {
        var name = element.Require("name");
        if (element.Get("as") is { } other)
        {
            element.ReportUnread();
            // The other movement stands further up or was taken over with the used file. It may
            // bear the same name, and its variant then takes its place.
            if (draft.Animations.TryGetValue(other, out var same))
            {
                draft.Animations[name] = Vary(same, name, element);
            }
            else
            {
                element.Report($"There is no animation {other} above this line");
            }

            return;
        }

        // Shapes the curves but is not kept in the clip. It matters to smooth rows of three or
        // more keys whose first and last values are equal: these get a common slope at both ends
        // instead of resting there.
        var loops = element.Get("loop", false);
        var bones = new List<BoneTrack>();
        var slots = new List<SlotTrack>();
        var events = new List<SkeletonEvent>();
        foreach (var child in element.Children)
        {
            switch (child.Name)
            {
                case "Bone":
                    ReadBoneKeys(child, loops, bones);
                    break;
                case "Slot":
                    ReadSlotKeys(child, slots);
                    break;
                case "Event":
                    events.Add(
                        new SkeletonEvent(child.Get("at", 0f), child.Require("name"), child.Get("text", ""), child.Get("number", 0))
                    );
                    child.ReportUnread();
                    break;
                default:
                    child.Report($"<{child.Name}> is none of Bone, Slot, Event");
                    break;
            }
        }

        // Without "time", the last bone key ends the movement. Slot keys and events do not count:
        // with bone keys up to 0.6 and an event at 0.8, the duration is 0.6.
        var end = bones.Select(static track => track.Curve.Keys[^1].Time).DefaultIfEmpty(0).Max();
        // A clip of this name that was taken over is replaced. Events are put in order of time,
        // and those at the same time stay as written.
        draft.Animations[name] = new SkeletonClip
        {
            Name = name,
            Duration = element.Get("time", end),
            Blend = element.Get("blend", draft.Blend),
            Bones = [.. bones],
            Slots = [.. slots],
            Events = [.. events.OrderBy(static key => key.Time)],
        };
        element.ReportUnread();
    }

    /// <summary>
    /// A movement under another name. Keys written in it take the place of those for the same bone and property, or the same slot.
    /// </summary>
    SkeletonClip Vary(SkeletonClip clip, string name, MarkupElement element)
    {
        var bones = new List<BoneTrack>();
        var slots = new List<SlotTrack>();
        foreach (var child in element.Children)
        {
            if (child.Name == "Slot")
            {
                ReadSlotKeys(child, slots);
            }
            else
            {
                // No "loop" is read for a variant, so its rows count as looping.
                ReadBoneKeys(child, loops: true, bones);
            }
        }

        // UnionBy keeps the first track it meets for a key, so new tracks win and whole tracks are
        // exchanged, not single keys. If the clip moves angle and x of a bone and the variant
        // writes its angle, the new angle goes with the old x. The duration stays, even if new
        // keys end elsewhere.
        return new SkeletonClip
        {
            Name = name,
            Duration = clip.Duration,
            Blend = clip.Blend,
            Bones = bones.Count == 0 ? clip.Bones : [.. bones.UnionBy(clip.Bones, static track => (track.Bone, track.Channel))],
            Slots = slots.Count == 0 ? clip.Slots : [.. slots.UnionBy(clip.Slots, static track => track.Slot)],
            Events = clip.Events,
        };
    }

    void ReadBoneKeys(MarkupElement element, bool loops, List<BoneTrack> tracks)
    {
        var bone = FindBone(element, element.Require("of"));
        var ease = element.Get("ease", "smooth");
        // An unknown ease is reported, and MotionCurves then treats it as smooth.
        if (ease is not ("smooth" or "linear" or "hold"))
        {
            element.Report($"ease=\"{ease}\" is none of smooth, linear, hold");
        }

        Add("angle", BoneChannel.Angle);
        Add("pos", BoneChannel.X, BoneChannel.Y);
        Add("scale", BoneChannel.ScaleX, BoneChannel.ScaleY);
        element.ReportUnread();

        void Add(string attribute, params ReadOnlySpan<BoneChannel> channels)
        {
            if (element.Get(attribute) is not { } keys || bone < 0)
            {
                return;
            }

            // One bad key drops the whole row. For two channels a key may give one number for
            // both: scale="0:1 0.2:1.5" makes two equal curves.
            if (MotionCurves.Parse(keys, channels.Length, ease, loops) is not { } curves)
            {
                element.Report($"{attribute}=\"{keys}\" is no row of time:value");
                return;
            }

            for (var i = 0; i < curves.Length; i++)
            {
                tracks.Add(new BoneTrack(bone, channels[i], curves[i]));
            }
        }
    }

    void ReadSlotKeys(MarkupElement element, List<SlotTrack> tracks)
    {
        var slot = FindSlot(element, element.Require("of"));
        var pictures = new List<(float Time, string? Picture)>();
        foreach (var part in element.Get("picture", "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var colon = part.IndexOf(':', StringComparison.Ordinal);
            // Unlike in bone rows, a bad part is left out alone and the others count.
            if (colon <= 0 || !float.TryParse(part[..colon], NumberStyles.Float, CultureInfo.InvariantCulture, out var time))
            {
                element.Report($"picture: \"{part}\" is no time:picture");
                continue;
            }

            var picture = part[(colon + 1)..];
            CheckPicture(element, bundle, picture);
            pictures.Add((time, picture == "-" ? null : picture));
        }

        var tint = element.Get<Gradient?>("color", null);
        element.ReportUnread();
        // The keys of an unknown slot are still checked, but not kept. An element without picture
        // and colour adds a track too, and in Vary that one displaces the old track of its slot.
        // The bundle goes along because a clip may be taken over by a file of another bundle.
        if (slot >= 0)
        {
            tracks.Add(new SlotTrack(slot, [.. pictures.OrderBy(static key => key.Time)], bundle, tint));
        }
    }
}
