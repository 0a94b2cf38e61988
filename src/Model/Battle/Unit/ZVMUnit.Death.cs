namespace Veltrane.Model;

/// <summary>Damage, healing and death.</summary>
public partial class ZVMUnit
{
    public void AddDamage(
        bool bAttackCountOver,
        float fDamage,
        ZVM_DAMAGE_RESULT_TYPE eZVM_DAMAGE_RESULT_TYPE,
        short attackUnitGameUid,
        ZVM_TEAM_TYPE teamType,
        bool bPushSyncData = false,
        bool bRedirectedDamage = false) => throw new NotImplementedException();

    public float GetModifiedDMGAfterEventDEF(float fAttackPosX, float fOrgDmg) => throw new NotImplementedException();

    public void SetHeal(float fHeal, short UIDCaster) => throw new NotImplementedException();

    public virtual void SetDying(bool bForce, bool bUnitChange = false) => throw new NotImplementedException();

    /// <summary>True when the unit has died now.</summary>
    public virtual bool SetDie(bool bCheckAllDie = true) => throw new NotImplementedException();

    public void EventDie(bool bImmediate, bool bCheckAllDie = true, bool bUnitChange = false) => throw new NotImplementedException();

    public void ProcessUnitDyingBuff() => throw new NotImplementedException();

    /// <summary>A unit with a buff of this one has died.</summary>
    public void ProcessEventBuffUnitDie(ZVMBuffData cZVMBuffData, float posX) => throw new NotImplementedException();

    public virtual void ProcessEventUnitChange(bool bStateEnd = false) => throw new NotImplementedException();
}
