namespace Veltrane.Model;

// Hooks for the client, which shows here what the simulation has no use for.
public partial class ZVMDamageEffect
{
    protected virtual void ProcessEventSound(bool bStateEnd = false) { }

    protected virtual void ProcessEventCameraCrash(bool bStateEnd = false) { }

    protected virtual void ProcessEventEffect(bool bStateEnd = false) { }

    protected virtual void ProcessEventDissolve(bool bStateEnd = false) { }

    protected virtual void ProcessAttackHitEffect(ZVMEventAttack cZVMEventAttack) { }

    protected virtual void ProcessDieEventEffect() { }

    protected virtual void ProcessDieEventSound() { }
}
