/*
 * Describes a unit on the warfare map in full; WarfareUnitSyncData later updates a few of its
 * fields, matched by warfareGameUnitUID.
 */
namespace ClientPacket.Warfare;

public sealed partial class WarfareUnitData : ISerializable
{
    public int warfareGameUnitUID;
    public Type unitType;
    public ZVM_WARFARE_ENEMY_ACTION_TYPE warfareEnemyActionType;
    public ZVMDeckIndex deckIndex;

    /// <summary>The supporter's friend code; 0 for all other units.</summary>
    public long friendCode;

    public int dungeonID;
    public float hp;
    public float hpMax;
    public bool isTurnEnd;
    /// <summary>
    /// An int here but a byte in WarfareUnitSyncData, so an update can carry 0 to 255.
    /// </summary>
    public int supply;
    public short tileIndex;
    public bool isTarget;
    public bool isSummonee;

    public enum Type : byte
    {
        User,
        Dungeon,
    }
}
