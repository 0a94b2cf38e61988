namespace Veltrane.Model;

/// <summary>Rewards for kills and for hits, and changes of cooldowns.</summary>
public partial class ZVMUnit
{
    /// <summary>Already given in this frame, by the killed unit.</summary>
    readonly Dictionary<short, List<ZVMKillFeedBack>> m_dicKillFeedBackGameUnitUID = [];

    public void Kill(ZVMKillFeedBack? cZVMKillFeedBack, short killGameUnitUID) => throw new NotImplementedException();

    public void KillFeedBack(ZVMKillFeedBack? cZVMKillFeedBack, short killGameUnitUID) => throw new NotImplementedException();

    public void SetHitFeedBack() => throw new NotImplementedException();

    public void SetHitCriticalFeedBack() => throw new NotImplementedException();

    public void SetHitEvadeFeedBack() => throw new NotImplementedException();

    public void AddCoolTimeDamage(float fDamage) => throw new NotImplementedException();

    public void StateCoolTimeReset(string stateName) => throw new NotImplementedException();

    public void StateCoolTimeReset(int stateID) => throw new NotImplementedException();
}
