namespace Veltrane.LocalServer;

/// <summary>Which trophies of an event a player has ever had.</summary>
sealed class TrophyBook : EventRecords<ZVMEventCollectionInfo>;
