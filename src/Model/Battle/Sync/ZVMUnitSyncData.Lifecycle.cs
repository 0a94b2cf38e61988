namespace Veltrane.Model;

public sealed partial class ZVMUnitSyncData
{
    public ZVMUnitSyncData() => m_fHP = m_DataEncryptSeed = NewSeed();

    /// <summary>A new seed for the same HP.</summary>
    public void Encrypt()
    {
        var hp = GetHP();
        m_DataEncryptSeed = NewSeed();
        SetHP(hp);
    }

    /// <summary>The unit enters the field.</summary>
    public void RespawnInit()
    {
        m_TargetUID = m_CatcherGameUnitUID = 0;
        m_bRespawnThisFrame = true;
        m_StateID = 0;
        m_usSpeedX = m_usSpeedY = m_usSpeedZ = 0;
        m_usDamageSpeedX = m_usDamageSpeedZ = m_usDamageSpeedJumpY = 0;
        m_usDamageSpeedKeepTimeX = m_usDamageSpeedKeepTimeZ = m_usDamageSpeedKeepTimeJumpY = 0;
        m_usSkillCoolTime = m_usHyperSkillCoolTime = 0;
        m_listDamageData.Clear();
        m_listStatusTimeData.Clear();
    }

    static byte NewSeed() => (byte)ZVMRandom.Range(10, 100);
}
