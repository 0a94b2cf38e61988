namespace Veltrane.Model;

public sealed partial class ZVMDamageData : ISerializable
{
    /// <summary>The healer for a heal.</summary>
    public long m_GameUnitUIDAttacker;

    /// <summary>The hit was over its attack's unit limit.</summary>
    public bool m_bAttackCountOver;

    public int m_FinalDamage;
    public ZVM_DAMAGE_RESULT_TYPE m_ZVM_DAMAGE_RESULT_TYPE;

    public ZVMDamageData Copy() => (ZVMDamageData)MemberwiseClone();
}
