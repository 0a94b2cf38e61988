namespace Veltrane.Model;

/// <summary>Progress against computer opponents.</summary>
public sealed partial class NpcPvpData : ISerializable
{
    public int MaxTierCount;
    public int MaxOpenedTier;
}
