namespace Veltrane.Model;

public sealed partial class ZVMUnitSyncData
{
    public float GetHP() => m_fHP - m_DataEncryptSeed;

    public void SetHP(float fHP) => m_fHP = m_DataEncryptSeed + fHP;
}
