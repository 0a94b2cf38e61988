namespace Veltrane.LocalServer;

/// <summary>Which trophies of an event a player has ever had.</summary>
sealed class TrophyBook : EventRecords<ZVMEventCollectionInfo>
{
    /// <summary>Missions pay for trophies.</summary>
    protected override IEnumerable<Leftover> TakeRest(Player player, int eventId, ZVMEventCollectionInfo record) => [];
}
