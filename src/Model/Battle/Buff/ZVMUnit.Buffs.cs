namespace Veltrane.Model;

/// <summary>The buffs on the unit. A buff of an enemy stands under its negative id, so that it can sit beside the own side's.</summary>
public partial class ZVMUnit
{
    // Work of the buff step, done at its end.
    protected readonly List<short> m_listBuffDelete = [];
    protected readonly List<ZVMBuffCreateData> m_listBuffAdd = [];
    protected readonly List<ZVMBuffData> m_listBuffDieEvent = [];

    readonly List<short> m_listBuffToDelete = [];

    /// <summary>Seconds until the next spread to units around, and until the next damage.</summary>
    protected float m_BuffProcessTime = 0.3f;
    protected float m_BuffDamageTime = 1;

    protected bool m_bBuffChangedThisFrame;
    protected bool m_bBuffUnitLevelChangedThisFrame;
    protected bool m_bBuffHPRateConserveRequired;

    /// <summary>The next change of the stats keeps the share of HP.</summary>
    public void SetConserveHPRate() => m_bBuffHPRateConserveRequired = true;

    public bool IsBuffLive(short buffID) => throw new NotImplementedException();

    public ZVMBuffData? GetBuff(short buffID, bool bNegativeBuff = false) => throw new NotImplementedException();

    public void SetBuffLevel(short buffID, byte level, byte timeLevel) => throw new NotImplementedException();

    public virtual bool DeleteBuff(string buffStrID, bool bFromEnemy) => false;

    public virtual bool DeleteBuff(short buffID) => throw new NotImplementedException();
}
