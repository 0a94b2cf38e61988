/*
 * Holds what one place in a dive column contains: the sector, its event with a value, and two
 * artifact numbers kept from the wire by NotWired. UpdateEvent swaps the event in place, while no
 * method here changes the sector type or the artifact numbers after construction.
 */
namespace Veltrane.Model;

/// <summary>One sector and the event met there.</summary>
public sealed partial class ZVMDiveSlot : ISerializable
{
    ZVM_DIVE_SECTOR_TYPE sectorType;
    ZVM_DIVE_EVENT_TYPE eventType;
    int eventValue;

    // For the server's rules only.
    [NotWired]
    int artifactEventRate;

    [NotWired]
    int artifactRewardGroup;

    public ZVMDiveSlot() { }

    public ZVMDiveSlot(
        ZVM_DIVE_SECTOR_TYPE sectorType,
        ZVM_DIVE_EVENT_TYPE eventType,
        int eventValue,
        int artifactEventRate,
        int artifactRewardGroup
    )
    {
        this.sectorType = sectorType;
        this.eventType = eventType;
        this.eventValue = eventValue;
        this.artifactEventRate = artifactEventRate;
        this.artifactRewardGroup = artifactRewardGroup;
    }

    public ZVM_DIVE_SECTOR_TYPE SectorType => sectorType;

    public ZVM_DIVE_EVENT_TYPE EventType => eventType;

    public int EventValue => eventValue;

    public int ArtifactEventRate => artifactEventRate;

    public int ArtifactRewardGroup => artifactRewardGroup;

    /// <summary>
    /// Carries the artifact numbers too, unlike ZVMDiveSlotWithIndexes.UpdateSlot, which passes 0
    /// for both. A later UpdateEvent on one of the two slots does not reach the other.
    /// </summary>
    public ZVMDiveSlot Clone() => new(sectorType, eventType, eventValue, artifactEventRate, artifactRewardGroup);

    public void UpdateEvent(ZVM_DIVE_EVENT_TYPE eventType, int eventValue) => (this.eventType, this.eventValue) = (eventType, eventValue);
}
