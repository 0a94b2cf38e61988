namespace Veltrane.Model;

/// <summary>The full state of a battle unit.</summary>
public sealed partial class ZVMUnitSyncData : ISerializable
{
    /// <summary>Added to <see cref="m_fHP"/>, in memory and on the wire.</summary>
    public byte m_DataEncryptSeed;

    public ZVM_UNIT_PLAY_STATE m_ZVM_UNIT_PLAY_STATE;

    /// <summary><see cref="ZVM_UNIT_EVENT_MARK"/> values since the last snapshot.</summary>
    public List<byte> m_listZVM_UNIT_EVENT_MARK = [];

    public bool m_bRespawnThisFrame;
    public short m_GameUnitUID;

    /// <summary>0 for none.</summary>
    public short m_TargetUID;

    public float m_fHP;
    public float m_PosX;
    public float m_PosZ;
    public float m_JumpYPos;

    // The fields with the prefix us hold the bits of half-precision numbers.
    public ushort m_usSpeedX;
    public ushort m_usSpeedY;
    public ushort m_usSpeedZ;
    public bool m_bRight = true;
    public byte m_StateID;

    /// <summary>Wraps. A follower restarts the state when this or the state differs from its own.</summary>
    public sbyte m_StateChangeCount;

    public bool m_bDamageSpeedXNegative;
    public bool m_bAttackerZUp;
    public ushort m_usDamageSpeedX;
    public ushort m_usDamageSpeedZ;
    public ushort m_usDamageSpeedJumpY;
    public ushort m_usDamageSpeedKeepTimeX;
    public ushort m_usDamageSpeedKeepTimeZ;
    public ushort m_usDamageSpeedKeepTimeJumpY;
    public ushort m_usSkillCoolTime;
    public ushort m_usHyperSkillCoolTime;

    /// <summary>The unit that holds this one caught; 0 for none.</summary>
    public short m_CatcherGameUnitUID;

    public List<ZVMDamageData> m_listDamageData = [];
    public Dictionary<short, ZVMBuffSyncData> m_dicBuffData = [];
    public List<ZVMUnitStatusTimeSyncData> m_listStatusTimeData = [];
}
