namespace Veltrane.Client;

/// <summary>In a league match, a side in rage burns: around its portrait and around its bar.</summary>
public sealed class ZVCUIHudRageGage : Component
{
    public SceneObject m_portraitEffect = null!;
    public SceneObject m_mainGage = null!;

    public void SetRageMode(bool bOn)
    {
        m_portraitEffect.SetActive(bOn);
        m_mainGage.SetActive(bOn);
    }
}
