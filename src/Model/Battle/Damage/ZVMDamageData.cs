namespace Veltrane.Model;

public sealed partial class ZVMDamageData : ISerializable
{
    /// <summary>The healer for a heal.</summary>
    public long m_GameUnitUIDAttacker;

    /// <summary>The hit was over its attack's unit limit.</summary>
    public bool m_bAttackCountOver;

    public int m_FinalDamage;
    public ZVM_DAMAGE_RESULT_TYPE m_ZVM_DAMAGE_RESULT_TYPE;

    /// <summary>Battles make thousands of these in a minute, so they are recycled.</summary>
    public static ZVMDamageData Make(long attacker, bool attackCountOver, int damage, ZVM_DAMAGE_RESULT_TYPE result)
    {
        var data = ZVCPacketObjectPool.OpenObject<ZVMDamageData>();
        data.m_GameUnitUIDAttacker = attacker;
        data.m_bAttackCountOver = attackCountOver;
        data.m_FinalDamage = damage;
        data.m_ZVM_DAMAGE_RESULT_TYPE = result;
        return data;
    }

    public ZVMDamageData Copy() => Make(m_GameUnitUIDAttacker, m_bAttackCountOver, m_FinalDamage, m_ZVM_DAMAGE_RESULT_TYPE);
}
