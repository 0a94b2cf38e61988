namespace Veltrane.Engine;

/// <summary>Bones, pictures, skins and movements as a file describes them. Shared by all figures that are made from it.</summary>
public sealed class SkeletonData : IAsset
{
    /// <summary>Files count pixels; a skeleton in the world is made for a hundred of them to a unit.</summary>
    public const float UnitsPerPixel = 0.01f;

    public const string DefaultSkin = "default";

    internal SkeletonData(string name, SkeletonDraft draft)
    {
        (Name, Draft, Bones, DrawOrder) = (name, draft, draft.Bones, [.. draft.Order]);
        Slots = [.. draft.Slots.Select(slot => new SlotData(slot.Name, slot.Bone, slot.ToAttachment(draft.Palette)))];
        LegOfThigh = [.. draft.Bones.Select((_, bone) => draft.Legs.Find(leg => leg.Thigh == bone))];
        Skins = draft.Skins.ToDictionary(
            static skin => skin.Key,
            skin => skin.Value.ToDictionary(static change => change.Key, change => change.Value.ToAttachment(draft.Palette))
        );
    }

    public string Name { get; }

    public IReadOnlyList<BoneData> Bones { get; }

    /// <summary>By the names that play them: one movement may have several.</summary>
    public IReadOnlyDictionary<string, SkeletonClip> Animations => Draft.Animations;

    /// <summary>What the file has given, for files that build on this one.</summary>
    internal SkeletonDraft Draft { get; }

    /// <summary>The places of the slots from behind forward.</summary>
    internal int[] DrawOrder { get; }

    internal SlotData[] Slots { get; }

    /// <summary>For each bone the leg whose thigh it is, or null.</summary>
    internal Leg?[] LegOfThigh { get; }

    /// <summary>For each skin the slots that it changes.</summary>
    internal IReadOnlyDictionary<string, Dictionary<int, Attachment?>> Skins { get; }

    internal AttachmentVariants Variants { get; } = new();

    /// <summary>Of all movements and skins.</summary>
    public IEnumerable<string> Names => [DefaultSkin, .. Animations.Keys, .. Skins.Keys];

    public SkeletonClip? FindAnimation(string name) => Animations.GetValueOrDefault(name);

    public bool HasSkin(string name) => name == DefaultSkin || Skins.ContainsKey(name);

    internal int FindBone(string name)
    {
        for (var i = 0; i < Bones.Count; i++)
        {
            if (Bones[i].Name == name)
            {
                return i;
            }
        }

        return -1;
    }

    public override string ToString() => Name;
}
