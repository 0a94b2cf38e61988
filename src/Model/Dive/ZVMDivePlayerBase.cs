namespace Veltrane.Model;

/// <summary>
/// Where the squads are and what they hold. Except while exploring or choosing an artifact, they stand on the previous position
/// and fight for the current one, which <see cref="Distance"/> does not yet count.
/// </summary>
public sealed partial class ZVMDivePlayerBase : ISerializable
{
    ZVMDivePlayerState state;
    int prevSlotSetIndex;
    int prevSlotIndex;
    int slotSetIndex = -1;
    int slotIndex;
    int distance;
    int leaderDeckIndex;
    int reservedDungeonID;
    int reservedDeckIndex = -1;
    List<int> artifacts = [];
    List<int> reservedArtifacts = [];

    public ZVMDivePlayerState State
    {
        get => state;
        set => state = value;
    }

    public int PrevSlotSetIndex
    {
        get => prevSlotSetIndex;
        set => prevSlotSetIndex = value;
    }

    public int PrevSlotIndex
    {
        get => prevSlotIndex;
        set => prevSlotIndex = value;
    }

    /// <summary>The column, -1 before the first move.</summary>
    public int SlotSetIndex
    {
        get => slotSetIndex;
        set => slotSetIndex = value;
    }

    public int SlotIndex
    {
        get => slotIndex;
        set => slotIndex = value;
    }

    /// <summary>Columns passed.</summary>
    public int Distance
    {
        get => distance;
        set => distance = value;
    }

    public int LeaderDeckIndex
    {
        get => leaderDeckIndex;
        set => leaderDeckIndex = value;
    }

    /// <summary>The battle that waits to be fought.</summary>
    public int ReservedDungeonID
    {
        get => reservedDungeonID;
        set => reservedDungeonID = value;
    }

    public int ReservedDeckIndex
    {
        get => reservedDeckIndex;
        set => reservedDeckIndex = value;
    }

    public List<int> Artifacts
    {
        get => artifacts;
        set => artifacts = value;
    }

    /// <summary>Offered for choice.</summary>
    public List<int> ReservedArtifacts
    {
        get => reservedArtifacts;
        set => reservedArtifacts = value;
    }

    /// <summary>Copies the entries of the two lists, and keeps the list objects themselves.</summary>
    public void DeepCopyFromSource(ZVMDivePlayerBase source)
    {
        state = source.state;
        prevSlotSetIndex = source.prevSlotSetIndex;
        prevSlotIndex = source.prevSlotIndex;
        slotSetIndex = source.slotSetIndex;
        slotIndex = source.slotIndex;
        distance = source.distance;
        leaderDeckIndex = source.leaderDeckIndex;
        reservedDungeonID = source.reservedDungeonID;
        reservedDeckIndex = source.reservedDeckIndex;

        artifacts.Clear();
        artifacts.AddRange(source.artifacts);
        reservedArtifacts.Clear();
        reservedArtifacts.AddRange(source.reservedArtifacts);
    }
}
