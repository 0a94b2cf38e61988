namespace Veltrane.Client;

/// <summary>Holds a trigger of the animator set while the state lasts.</summary>
public sealed class ZVC_FX_SET_TRIGGER_SMB : StateBehaviour
{
    public string TriggerName = "";

    public override void OnEntered(Animator animator, AnimatorStateInfo state) => animator.SetTrigger(TriggerName);

    public override void OnLeft(Animator animator, AnimatorStateInfo state) => animator.ResetTrigger(TriggerName);
}
