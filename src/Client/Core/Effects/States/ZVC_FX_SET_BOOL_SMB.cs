namespace Veltrane.Client;

/// <summary>Sets a switch of the animator when the state is entered or left.</summary>
public sealed class ZVC_FX_SET_BOOL_SMB : StateBehaviour
{
    public string ParameterName = "";
    public bool EnableOnEnter;
    public bool OnEnterBool;
    public bool EnableOnExit;
    public bool OnExitBool;

    public override void OnEntered(Animator animator, AnimatorStateInfo state)
    {
        if (EnableOnEnter)
        {
            animator.SetBool(ParameterName, OnEnterBool);
        }
    }

    public override void OnLeft(Animator animator, AnimatorStateInfo state)
    {
        if (EnableOnExit)
        {
            animator.SetBool(ParameterName, OnExitBool);
        }
    }
}
