namespace Veltrane.Client;

/// <summary>Closes the popup on the animator's object, which shows an artifact found in a dive, when the state is left.</summary>
public sealed class ZVC_FX_DIVE_ARTIFACT_POPUP_SMB : StateBehaviour
{
    public override void OnLeft(Animator animator, AnimatorStateInfo state) => animator.GetComponent<ZVCUIBase>()?.Close();
}
