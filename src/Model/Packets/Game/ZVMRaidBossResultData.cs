/*
 * Records a raid boss's HP at the start, now and at maximum, with the damage as its own field.
 */
namespace ClientPacket.Game;

public sealed partial class ZVMRaidBossResultData : ISerializable
{
    public float initHp;
    public float curHP;
    public float maxHp;
    public float damage;
}
