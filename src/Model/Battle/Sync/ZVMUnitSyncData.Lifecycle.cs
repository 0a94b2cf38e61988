namespace Veltrane.Model;

public sealed partial class ZVMUnitSyncData
{
    const byte MinSeed = 10;
    const byte MaxSeed = 99;

    /// <remarks>
    /// How many records are made depends on how many others are free, so none of them draws from the battle's generator.
    /// </remarks>
    public ZVMUnitSyncData() => m_fHP = m_DataEncryptSeed = (byte)Random.Shared.Next(MinSeed, MaxSeed + 1);

    /// <summary>A new seed for the same HP. It is the battle's own: the sum of both decides how HP are rounded.</summary>
    public void Encrypt()
    {
        var hp = GetHP();
        m_DataEncryptSeed = (byte)ZVMRandom.Range(MinSeed, MaxSeed + 1);
        SetHP(hp);
    }

    /// <summary>The unit enters the field.</summary>
    public void RespawnInit()
    {
        Encrypt();
        m_TargetUID = m_CatcherGameUnitUID = 0;
        m_bRespawnThisFrame = true;
        m_StateID = 0;
        m_usSpeedX = m_usSpeedY = m_usSpeedZ = 0;
        m_usDamageSpeedX = m_usDamageSpeedZ = m_usDamageSpeedJumpY = 0;
        m_usDamageSpeedKeepTimeX = m_usDamageSpeedKeepTimeZ = m_usDamageSpeedKeepTimeJumpY = 0;
        m_usSkillCoolTime = m_usHyperSkillCoolTime = 0;
        ForgetDamage();
        m_listStatusTimeData.Clear();
    }

    /// <summary>Drops the damage numbers once followers have been sent them.</summary>
    public void ForgetDamage()
    {
        foreach (var damage in m_listDamageData)
        {
            ZVCPacketObjectPool.CloseObject(damage);
        }

        m_listDamageData.Clear();
    }
}
