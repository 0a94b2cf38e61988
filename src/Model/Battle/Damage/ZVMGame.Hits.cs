namespace Veltrane.Model;

/// <summary>Whom attacks hit, and what a hit does.</summary>
public partial class ZVMGame
{
    /// <summary>Whether the attack has hit anyone.</summary>
    public bool DamageCheck(ZVMDamageInst cZVMDamageInst, ZVMEventAttack cZVMEventAttack, bool bDieAttack = false) =>
        throw new NotImplementedException();

    public bool CollisionCheck(
        float fAtkBeforeX,
        float fAtkNowX,
        float fAtkSizeX,
        bool bAtkRight,
        ZVMEventAttack cZVMEventAttack,
        float fAddRange,
        float fDefNowX,
        float fDefSizeX) => throw new NotImplementedException();

    protected bool UnitToUnit(ZVMDamageInst cZVMDamageInst, ZVMEventAttack cZVMEventAttack) => throw new NotImplementedException();

    protected bool EffectToUnit(ZVMDamageInst cZVMDamageInst, ZVMEventAttack cZVMEventAttack, bool bDieAttack) =>
        throw new NotImplementedException();

    protected bool HitCheck(
        ZVMDamageInst cZVMDamageInst,
        ZVMEventAttack cZVMEventAttack,
        ZVMUnit pAttacker,
        ZVMUnit pDefender,
        float fDefenderDamageReduce,
        bool bSplashHit) => throw new NotImplementedException();

    protected bool HitCheck(
        ZVMDamageInst cZVMDamageInst,
        ZVMEventAttack cZVMEventAttack,
        ZVMDamageEffect pAttackerEffect,
        ZVMUnit? pAttackerUnit,
        ZVMUnit pDefender,
        float fDefenderDamageReduce,
        bool bSplashHit) => throw new NotImplementedException();
}
