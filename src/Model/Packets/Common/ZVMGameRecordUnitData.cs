/*
 * Records one unit's battle statistics: damage given and taken, healing, summons, deaths, kills
 * and play time.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMGameRecordUnitData : ISerializable
{
    public int unitId;
    public string? changeUnitName;
    public int unitLevel;
    /// <summary>
    /// These three flags are independent booleans, so the type itself does not stop them from being
    /// combined.
    /// </summary>
    public bool isSummonee;
    public bool isAssistUnit;
    public bool isLeader;
    public ZVM_TEAM_TYPE teamType;
    public float recordGiveDamage;
    public float recordTakeDamage;
    public float recordHeal;
    public int recordSummonCount;
    public int recordDieCount;
    public int recordKillCount;
    public int playtime;
}
