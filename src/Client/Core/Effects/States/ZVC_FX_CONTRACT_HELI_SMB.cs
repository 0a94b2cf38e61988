namespace Veltrane.Client;

/// <summary>Tells the animator of a recruitment which phase begins and which grade is revealed in it.</summary>
public sealed class ZVC_FX_CONTRACT_HELI_SMB : StateBehaviour
{
    public int Phase;
    public bool DecideSR;
    public bool DecideSSR;
    public bool DecideAwaken;
    public bool DefaultSound;

    public override void OnEntered(Animator animator, AnimatorStateInfo state)
    {
        animator.SetInteger("Phase", Phase);
        Decide("DecideSR", DecideSR);
        Decide("DecideSSR", DecideSSR);
        Decide("DecideAwaken", DecideAwaken);
        if (DefaultSound)
        {
            ZVCSoundManager.PlaySound("FX_UI_RECRUITMNET_GET", 1, 0, 0);
        }

        void Decide(string parameter, bool decided) => animator.SetBool(parameter, decided || animator.GetBool(parameter));
    }
}
