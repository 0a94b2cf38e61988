namespace Veltrane.Model;

public partial class ZVMDamageEffectData
{
    public float m_PosX;

    /// <summary>The unit that made the effect.</summary>
    public ZVMUnit? m_MasterUnit;

    /// <summary>0 without a master.</summary>
    public int GetMasterSkinID() => m_MasterUnit?.m_UnitData?.m_SkinID ?? 0;
}
