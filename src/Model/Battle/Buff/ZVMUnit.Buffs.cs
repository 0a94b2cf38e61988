namespace Veltrane.Model;

// The buffs on the unit. A buff of an enemy stands under its negative id, so that it can sit beside the own side's.
public partial class ZVMUnit
{
    // Filled during the buff step, and worked off at its end.
    protected readonly List<short> m_listBuffDelete = [];
    protected readonly List<ZVMBuffCreateData> m_listBuffAdd = [];
    protected readonly List<ZVMBuffData> m_listBuffDieEvent = [];

    readonly List<short> m_listBuffToDelete = [];

    protected bool m_bBuffChangedThisFrame;
    protected bool m_bBuffUnitLevelChangedThisFrame;
    protected bool m_bBuffHPRateConserveRequired;

    /// <summary>The next change of the stats keeps the share of HP.</summary>
    public void SetConserveHPRate() => m_bBuffHPRateConserveRequired = true;

    public bool IsBuffLive(short buffID) => m_UnitFrameData.m_dicBuffData.ContainsKey(buffID);

    /// <summary>With bNegativeBuff an enemy's counts too, if the own side has given none.</summary>
    public ZVMBuffData? GetBuff(short buffID, bool bNegativeBuff = false)
    {
        var buffs = m_UnitFrameData.m_dicBuffData;
        if (buffs.TryGetValue(buffID, out var buff))
        {
            return buff;
        }

        return bNegativeBuff ? buffs.GetValueOrDefault((short)-buffID) : null;
    }

    public void SetBuffLevel(short buffID, byte level, byte timeLevel)
    {
        if (
            GetBuff(buffID) is not { m_BuffSyncData: var sync } buff
            || (sync.m_BuffStatLevel == level && sync.m_BuffTimeLevel == timeLevel)
        )
        {
            return;
        }

        sync.m_BuffStatLevel = level;
        sync.m_BuffTimeLevel = timeLevel;
        TellBuffChange(buff.m_ZVMBuffTemplet);
    }

    public virtual bool DeleteBuff(string buffStrID, bool bFromEnemy) =>
        ZVMBuffManager.GetBuffTempletByStrID(buffStrID) is { } buff && DeleteBuff(bFromEnemy ? (short)-buff.m_BuffID : buff.m_BuffID);

    /// <summary>Without what comes after a buff that has run out. The record goes back to the pool.</summary>
    public virtual bool DeleteBuff(short buffID)
    {
        if (!m_UnitFrameData.m_dicBuffData.Remove(buffID, out var buff))
        {
            return false;
        }

        m_UnitSyncData.m_dicBuffData.Remove(buffID);
        m_bBuffUnitLevelChangedThisFrame |= buff.m_ZVMBuffTemplet is { m_UnitLevel: not 0 };
        if (m_UnitFrameData.m_BarrierBuffData == buff)
        {
            m_UnitFrameData.m_BarrierBuffData = null;
        }

        TellBuffChange(buff.m_ZVMBuffTemplet);
        m_ZVMGame.GetObjectPool().CloseObj(buff);
        return true;
    }

    /// <summary>Gives all buffs back to the pool, so that none shows in the unit's next battle.</summary>
    void ReleaseBuffs()
    {
        foreach (var buff in m_UnitFrameData.m_dicBuffData.Values)
        {
            m_ZVMGame.GetObjectPool().CloseObj(buff);
        }

        m_UnitFrameData.m_dicBuffData.Clear();
        m_UnitSyncData.m_dicBuffData.Clear();
        m_UnitFrameData.m_BarrierBuffData = null;
        m_BuffProcessTime = m_BuffDamageTime = 0;
        m_bBuffChangedThisFrame = m_bBuffUnitLevelChangedThisFrame = m_bBuffHPRateConserveRequired = false;
    }

    void TellBuffChange(ZVMBuffTemplet? templet)
    {
        m_bPushSimpleSyncData = true;
        // PERF: many buffs only hurt, and stats take long to make.
        m_bBuffChangedThisFrame |= templet?.ChangesStats == true;
    }

    /// <summary>The unit that gave the buff is in play, and still holds it itself.</summary>
    static bool IsKeptUp(ZVMBuffData buff, ZVMUnit? master) =>
        master is { IsPlaying: true } && master.IsBuffLive(Math.Abs(buff.m_BuffSyncData.m_BuffID));

    static bool IsDebuff(ZVMBuffData buff) =>
        buff.m_ZVMBuffTemplet is { } templet && (buff.m_BuffSyncData.m_bRangeSon ? templet.m_bDebuffSon : templet.m_bDebuff);
}
