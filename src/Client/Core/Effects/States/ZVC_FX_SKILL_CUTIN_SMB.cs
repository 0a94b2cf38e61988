namespace Veltrane.Client;

/// <summary>Limits the cameras of a cut-in to the states that show their pictures.</summary>
public sealed class ZVC_FX_SKILL_CUTIN_SMB : StateBehaviour
{
    public bool StartPrepare;
    public bool ExitRelease;

    public override void OnEntered(Animator animator, AnimatorStateInfo state)
    {
        if (StartPrepare)
        {
            animator.GetComponent<ZVC_FX_SKILL_CUTIN_RENDER>()?.PrepareRender();
        }
    }

    public override void OnLeft(Animator animator, AnimatorStateInfo state)
    {
        if (ExitRelease)
        {
            animator.GetComponent<ZVC_FX_SKILL_CUTIN_RENDER>()?.ReleaseRender();
        }
    }
}
