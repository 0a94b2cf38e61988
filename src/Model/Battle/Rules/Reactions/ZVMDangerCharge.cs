namespace Veltrane.Model;

/// <summary>A charge that damage or hits can break.</summary>
[TableRecord]
public sealed partial class ZVMDangerCharge
{
    /// <summary>0 or less: the state has no charge.</summary>
    public float m_fChargeTime = -1;

    /// <summary>Damage as a share of full HP; 0: any.</summary>
    public float m_fCancelDamageRate;

    public int m_CancelHitCount;
    public string m_SuccessState = "";
    public string m_CancelState = "";
}
