namespace Veltrane.Model;

/// <summary>What one reply changed in the expedition.</summary>
public sealed partial class ZVMDiveSyncData : ISerializable
{
    ZVMDivePlayerBase? updatedPlayer;
    List<ZVMDiveSquad> updatedSquads = [];
    List<ZVMDiveSlotSet> addedSlotSets = [];
    List<ZVMDiveSlotWithIndexes> updatedSlots = [];
    ZVMRewardData? rewardData;
    ZVMRewardData? artifactRewardData;
    ZVMItemMiscData? stormMiscReward;

    /// <summary>Null when unchanged.</summary>
    public ZVMDivePlayerBase? UpdatedPlayer
    {
        get => updatedPlayer;
        set => updatedPlayer = value;
    }

    public List<ZVMDiveSquad> UpdatedSquads => updatedSquads;

    /// <summary>Newly discovered columns, to be appended to the floor.</summary>
    public List<ZVMDiveSlotSet> AddedSlotSets => addedSlotSets;

    public List<ZVMDiveSlotWithIndexes> UpdatedSlots => updatedSlots;

    /// <summary>Of this step; once the run is cleared, of the whole run.</summary>
    public ZVMRewardData? RewardData
    {
        get => rewardData;
        set => rewardData = value;
    }

    public ZVMRewardData? ArtifactRewardData
    {
        get => artifactRewardData;
        set => artifactRewardData = value;
    }

    /// <summary>The item of a run that started as a jump.</summary>
    public ZVMItemMiscData? StormMiscReward
    {
        get => stormMiscReward;
        set => stormMiscReward = value;
    }
}
