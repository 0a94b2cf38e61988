namespace Veltrane.Model;

/// <summary>The four parts of a guild's badge. Its id holds them as groups of three decimal digits.</summary>
public sealed record GuildBadgeInfo(int FrameId, int FrameColorId, int MarkId, int MarkColorId)
{
    const long Group = 1000;
    const long SmallestId = Group * Group * Group;
    const long DefaultId = 1_001_001_001;

    /// <summary>An id that is too short for four parts stands for the first of each.</summary>
    public GuildBadgeInfo(long badgeId = 0)
        : this(PartOf(badgeId, SmallestId), PartOf(badgeId, Group * Group), PartOf(badgeId, Group), PartOf(badgeId, 1)) { }

    public long BadgeId => (((((FrameId * Group) + FrameColorId) * Group) + MarkId) * Group) + MarkColorId;

    /// <summary>Draws a badge. The rows with id 0 are left out, since they stand for a hidden badge.</summary>
    public static GuildBadgeInfo MakeRandom() =>
        new(
            Draw<ZVMGuildBadgeFrameTemplet>(),
            Draw<ZVMGuildBadgeColorTemplet>(),
            Draw<ZVMGuildBadgeMarkTemplet>(),
            Draw<ZVMGuildBadgeColorTemplet>()
        );

    static int Draw<T>()
        where T : class, IZVMTemplet => ZVMRandom.Range(1, ZVMTempletContainer<T>.Values.Count);

    static int PartOf(long id, long place) => (int)((id is >= SmallestId and < SmallestId * Group ? id : DefaultId) / place % Group);
}
