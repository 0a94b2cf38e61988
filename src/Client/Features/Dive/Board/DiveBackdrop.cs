using System.Numerics;

namespace Veltrane.Client;

/// <summary>The water around the board, and the sound that goes out from the ship into it.</summary>
public sealed class DiveBackdrop : Component
{
    const float ScanTime = 1.3f;

    Vector3 ringSize;

    public SceneObject m_CIRCLESET = null!;
    public OpacityGroup m_cgCIRCLESET = null!;
    public Animator m_ZVM_UI_DIVE_PROCESS_3D_SEARCH_ANI = null!;

    public void Follow(Vector3 ship)
    {
        m_CIRCLESET.LocalPosition = ship;
        m_ZVM_UI_DIVE_PROCESS_3D_SEARCH_ANI.Object.LocalPosition = ship;
    }

    public void PlayScan()
    {
        m_ZVM_UI_DIVE_PROCESS_3D_SEARCH_ANI.Play("ZVM_UI_DIVE_PROCESS_3D_SEARCH_ANI");
        m_CIRCLESET.LocalScale = new(0, 0, 1);
        m_CIRCLESET.TweenScale(ringSize, ScanTime).Eased(Ease.OutQuad);
    }

    /// <summary>Fades the rings out together with the ship.</summary>
    public void FadeRings(float seconds) => m_cgCIRCLESET.TweenAlpha(0, seconds);

    public void ShowRings()
    {
        Tweens.Stop(m_cgCIRCLESET);
        m_cgCIRCLESET.Alpha = 1;
    }

    public void StopRings()
    {
        Tweens.Stop(m_cgCIRCLESET);
        Tweens.Stop(m_CIRCLESET);
        m_CIRCLESET.LocalScale = ringSize;
    }

    protected override void OnCreated() => ringSize = m_CIRCLESET.LocalScale;
}
