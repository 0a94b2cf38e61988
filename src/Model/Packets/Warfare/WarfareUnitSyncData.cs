/*
 * Updates the health, turn flag and supply of the unit with this UID.
 */
namespace ClientPacket.Warfare;

public sealed partial class WarfareUnitSyncData : ISerializable
{
    public int warfareGameUnitUID;
    public float hp;
    public bool isTurnEnd;
    public byte supply;
}
