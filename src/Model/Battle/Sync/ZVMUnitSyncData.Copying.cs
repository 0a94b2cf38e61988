namespace Veltrane.Model;

public sealed partial class ZVMUnitSyncData
{
    /// <summary>Copies all but the four collections.</summary>
    public void DeepCopyWithoutDamageAndMarkFrom(ZVMUnitSyncData source)
    {
        m_DataEncryptSeed = source.m_DataEncryptSeed;
        m_ZVM_UNIT_PLAY_STATE = source.m_ZVM_UNIT_PLAY_STATE;
        m_bRespawnThisFrame = source.m_bRespawnThisFrame;
        m_GameUnitUID = source.m_GameUnitUID;
        m_TargetUID = source.m_TargetUID;
        m_fHP = source.m_fHP;
        m_PosX = source.m_PosX;
        m_PosZ = source.m_PosZ;
        m_JumpYPos = source.m_JumpYPos;
        m_usSpeedX = source.m_usSpeedX;
        m_usSpeedY = source.m_usSpeedY;
        m_usSpeedZ = source.m_usSpeedZ;
        m_bRight = source.m_bRight;
        m_StateID = source.m_StateID;
        m_StateChangeCount = source.m_StateChangeCount;
        m_bDamageSpeedXNegative = source.m_bDamageSpeedXNegative;
        m_bAttackerZUp = source.m_bAttackerZUp;
        m_usDamageSpeedX = source.m_usDamageSpeedX;
        m_usDamageSpeedZ = source.m_usDamageSpeedZ;
        m_usDamageSpeedJumpY = source.m_usDamageSpeedJumpY;
        m_usDamageSpeedKeepTimeX = source.m_usDamageSpeedKeepTimeX;
        m_usDamageSpeedKeepTimeZ = source.m_usDamageSpeedKeepTimeZ;
        m_usDamageSpeedKeepTimeJumpY = source.m_usDamageSpeedKeepTimeJumpY;
        m_usSkillCoolTime = source.m_usSkillCoolTime;
        m_usHyperSkillCoolTime = source.m_usHyperSkillCoolTime;
        m_CatcherGameUnitUID = source.m_CatcherGameUnitUID;
    }

    /// <summary>As it travels: the unit goes on changing its own. Units push too often to copy by the wire form.</summary>
    public ZVMUnitSyncData Snapshot()
    {
        var copy = ZVCPacketObjectPool.OpenObject<ZVMUnitSyncData>();
        copy.DeepCopyWithoutDamageAndMarkFrom(this);
        copy.m_listZVM_UNIT_EVENT_MARK.AddRange(m_listZVM_UNIT_EVENT_MARK);
        foreach (var damage in m_listDamageData)
        {
            copy.m_listDamageData.Add(damage.Copy());
        }

        foreach (var (buffID, buff) in m_dicBuffData)
        {
            copy.m_dicBuffData.Add(buffID, buff.Copy());
        }
        // These entries can be shared with the copy: nobody changes them, they are only dropped or replaced.
        copy.m_listStatusTimeData.AddRange(m_listStatusTimeData);
        return copy;
    }
}
