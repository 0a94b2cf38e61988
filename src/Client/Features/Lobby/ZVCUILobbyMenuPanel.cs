/*
 * Sets the opacity of one menu side and triggers its "Intro" and "Active" animations; OnCreated
 * looks up whichever component was not assigned beforehand, and where one is missing its calls do
 * nothing.
 */
namespace Veltrane.Client;

/// <summary>One side of the lobby's turning menu.</summary>
public sealed class ZVCUILobbyMenuPanel : Component
{
    public OpacityGroup? m_CanvasGroup;
    public Animator? m_Animator;

    public float alpha
    {
        get => m_CanvasGroup?.Alpha ?? 0;
        set => m_CanvasGroup?.Alpha = value;
    }

    public void PlayIntroAnimation() => m_Animator?.SetTrigger("Intro");

    public void PlaySelectAnimation(bool bSelected) => m_Animator?.SetBool("Active", bSelected);

    protected override void OnCreated()
    {
        m_CanvasGroup ??= GetComponent<OpacityGroup>();
        m_Animator ??= GetComponent<Animator>();
    }
}
