namespace Veltrane.Client;

/// <summary>Logs that the state is entered, for whoever looks for a fault in an animator.</summary>
public sealed class ZVC_FX_STATE_LOG_SMB : StateBehaviour
{
    public string StateName = "";

    public override void OnEntered(Animator animator, AnimatorStateInfo state) =>
        Log.Info($"[<color=magenta><b>OnStateEnter</b></color>][<color=green><b>{StateName}</b></color>] : {animator.Object.Parent?.Name}");
}
