/*
 * Holds a fierce battle's outcome, setting the points acquired beside the best score; bestDeck may
 * be null.
 */
namespace ClientPacket.Game;

public sealed partial class ZVMFierceResultData : ISerializable
{
    public int hpPercent;
    public float restTime;
    public int accquirePoint;
    public int bestPoint;
    public ZVMEventDeckData? bestDeck;
}
