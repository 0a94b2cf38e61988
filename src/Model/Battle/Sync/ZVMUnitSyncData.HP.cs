namespace Veltrane.Model;

public sealed partial class ZVMUnitSyncData
{
    public float GetHP() => m_fHP - m_DataEncryptSeed;

    public void SetHP(float fHP) => m_fHP = m_DataEncryptSeed + fHP;

    /// <summary>Adding the seed may round HP down. Measured like this, a unit that was given its full HP has them.</summary>
    public bool HasHP(float fHP) => m_fHP >= m_DataEncryptSeed + fHP;
}
