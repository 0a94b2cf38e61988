/*
 * Gives derived classes places to show a unit's events without touching the simulation. The event
 * methods are empty and ProcessCamera answers false, so a unit without overrides simply shows
 * nothing; an override needs no call to the base, which has no work of its own to do.
 */
namespace Veltrane.Model;

// Hooks for the client, which shows here what the simulation has no use for.
public partial class ZVMUnit
{
    public virtual bool ProcessCamera() => false;

    protected virtual void ProcessEventText(bool bStateEnd = false) { }

    protected virtual void ProcessAttackHitEffect(ZVMEventAttack cZVMEventAttack) { }

    protected virtual void ProcessEventSound(bool bStateEnd = false) { }

    protected virtual void ProcessEventColor(bool bStateEnd = false) { }

    protected virtual void ProcessEventCameraCrash(bool bStateEnd = false) { }

    protected virtual void ProcessEventCameraMove(bool bStateEnd = false) { }

    protected virtual void ProcessEventFadeWorld() { }

    protected virtual void ProcessEventDissolve(bool bStateEnd = false) { }

    protected virtual void ProcessEventMotionBlur() { }

    protected virtual void ProcessEventEffect(bool bStateEnd = false) { }

    protected virtual void ProcessEventHyperSkillCutIn() { }
}
