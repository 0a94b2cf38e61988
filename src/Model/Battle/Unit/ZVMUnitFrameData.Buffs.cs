namespace Veltrane.Model;

// What buffs and statuses make of the unit.
public sealed partial class ZVMUnitFrameData
{
    /// <summary>By buff id, negative for a buff of an enemy.</summary>
    public Dictionary<short, ZVMBuffData> m_dicBuffData = [];

    /// <summary>May not be given again in this life.</summary>
    public HashSet<short> m_hashNoReuseBuffID = [];

    /// <summary>The buff that takes damage in the unit's place.</summary>
    public ZVMBuffData? m_BarrierBuffData;

    public StatusSet m_hsImmuneStatus = [];
    public StatusSet m_hsStatus = [];

    /// <summary>Seconds left of timed statuses.</summary>
    public Dictionary<ZVM_UNIT_STATUS_EFFECT, float> m_dicStatusTime = [];

    public bool m_bNotCastSummon;

    /// <summary>Immortality has saved the unit in this life.</summary>
    public bool m_bImmortalStart;

    /// <summary>Takes a share of the damage; below 1 for none.</summary>
    public short m_fDamageTransferGameUnitUID;
    public float m_fDamageTransfer;

    public float m_fDamageReflection;

    /// <summary>The share of healing that turns into damage.</summary>
    public float m_fHealFeedback;
    public short m_fHealFeedbackMasterGameUnitUID;

    public int m_BuffUnitLevel;

    /// <summary>Further targets of each attack.</summary>
    public byte m_AddAttackUnitCount;

    public void AddNoReuseBuff(short buffID) => m_hashNoReuseBuffID.Add(buffID);

    public bool IsNoReuseBuff(short buffID) => m_hashNoReuseBuffID.Contains(buffID);
}
