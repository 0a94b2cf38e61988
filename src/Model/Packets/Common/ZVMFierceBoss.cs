/*
 * Reports a user's result on one fierce boss: points, rank, deck and used objects.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMFierceBoss : ISerializable
{
    public int bossId;
    public int point;
    public int rankNumber;
    public int rankPercent;
    /// <summary>
    /// Null when there is no deck to report.
    /// </summary>
    public ZVMEventDeckData? deckData;
    public ZVMFierceObjectHistory objectHistory = new();
    public bool isCleared;
}
