namespace Veltrane.Model;

/// <summary>Loading, entering the field, and the two passes of a frame.</summary>
public partial class ZVMUnit
{
    public override void Close() => throw new NotImplementedException();

    /// <summary>Ends the damage effects that the unit holds.</summary>
    public virtual void InitLInkedDamageEffect() => throw new NotImplementedException();

    /// <summary>False for a unit without a battle file.</summary>
    public virtual bool LoadUnit(
        ZVMGame cZVMGame,
        ZVMUnitData cZVMUnitData,
        short masterGameUnitUID,
        short gameUnitUID,
        float fTargetNearRange,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        bool bSub,
        bool bAsync) => throw new NotImplementedException();

    public virtual void LoadUnitComplete()
    {
    }

    /// <summary>Enters the field. Initial HP are points or a share of the full HP.</summary>
    public virtual void RespawnUnit(float fPosX, float fPosZ, float fJumpYPos, bool bUseRight, bool bRight, float fInitHP, bool bInitHPRate) =>
        throw new NotImplementedException();

    public virtual void Update(float deltaTime) => throw new NotImplementedException();

    /// <summary>Runs when every unit has had its <see cref="Update"/>.</summary>
    public virtual void Update2() => throw new NotImplementedException();

    public virtual void PushSyncData() => throw new NotImplementedException();

    public virtual void PushSimpleSyncData() => throw new NotImplementedException();

    public virtual void OnGameEnd()
    {
    }

    /// <summary>The operator whose skills count for a ship's stats.</summary>
    public ZVMOperator? GetOperatorForStat() => throw new NotImplementedException();

    public float GetMaxHP(float rate = 1) => throw new NotImplementedException();

    public float GetNowHP() => m_UnitSyncData.GetHP();

    public ZVMUnitState? GetUnitState(string stateName, bool bLog = true) => throw new NotImplementedException();

    public ZVMUnitState? GetUnitState(short stateID) => throw new NotImplementedException();
}
