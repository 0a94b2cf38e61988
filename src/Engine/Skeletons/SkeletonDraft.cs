namespace Veltrane.Engine;

/// <summary>The contents of a skeleton file while it is read. It begins as a copy of the file that it uses.</summary>
sealed class SkeletonDraft
{
    public SkeletonDraft() { }

    public SkeletonDraft(SkeletonData from)
    {
        var used = from.Draft;
        Used = from;
        Bones = [.. used.Bones];
        Legs = [.. used.Legs];
        Slots = [.. used.Slots];
        Order = [.. used.Order];
        Palette = new(used.Palette);
        Skins = used.Skins.ToDictionary(static skin => skin.Key, static skin => new Dictionary<int, SlotDraft>(skin.Value));
        Animations = new(used.Animations);
        Blend = used.Blend;
    }

    /// <summary>The skeleton that this one builds on. It is held, so that the next figure that uses it need not read it again.</summary>
    public SkeletonData? Used { get; }

    public List<BoneData> Bones { get; } = [];

    public List<Leg> Legs { get; } = [];

    /// <summary>New ones come behind those taken over: movements name slots by their place.</summary>
    public List<SlotDraft> Slots { get; } = [];

    /// <summary>The places of the slots from behind forward.</summary>
    public List<int> Order { get; } = [];

    public Dictionary<string, Color> Palette { get; } = [];

    public Dictionary<string, Dictionary<int, SlotDraft>> Skins { get; } = [];

    public Dictionary<string, SkeletonClip> Animations { get; } = [];

    public float Blend { get; set; }
}
