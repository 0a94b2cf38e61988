namespace Veltrane.Model;

public sealed partial class ZVMDivePlayer : ISerializable
{
    public const int MaxArtifactCount = 50;

    ZVMDivePlayerBase playerBase = new();
    Dictionary<int, ZVMDiveSquad> squads = [];

    public ZVMDivePlayerBase PlayerBase => playerBase;

    /// <summary>By the number of the normal deck that each squad is made of.</summary>
    public Dictionary<int, ZVMDiveSquad> Squads => squads;
}
