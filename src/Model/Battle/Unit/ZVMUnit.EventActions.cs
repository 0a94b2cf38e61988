namespace Veltrane.Model;

/// <summary>What events do to the deploy cost and to the units around.</summary>
public partial class ZVMUnit
{
    public void SetCost(float fAddCost, float fRemoveCost, float fCostPerSkillLevel) => throw new NotImplementedException();

    public void SetAgro(bool bGetAgro, float fRange, float fDurationTime, int maxCount) => throw new NotImplementedException();

    public void SetEventHeal(ZVMEventHeal cZVMEventHeal, float fPosX) => throw new NotImplementedException();

    public void SetDispel(
        bool bDebuff,
        float fRangeMin,
        float fRangeMax,
        int maxCount,
        bool bTargetSelf,
        int dispelCountPerSkillLevel,
        bool bDeleteInfinity) => throw new NotImplementedException();

    public void SetStun(
        ZVMUnit applierUnit,
        float fStunTime,
        float fRange,
        int maxCount,
        float fStunTimePerSkillLevel,
        int StunCountPerSkillLevel,
        HashSet<ZVM_UNIT_STYLE_TYPE> ignoreStyleType) => throw new NotImplementedException();

    /// <summary>0 when the state belongs to no skill.</summary>
    public int GetSkillLevelIfNowSkillState() => throw new NotImplementedException();
}
