namespace Veltrane.LocalServer;

/// <summary>A player's boards.</summary>
sealed class BingoBoards : EventRecords<BingoInfo>;
