namespace Veltrane.Client;

/// <summary>The card that leads into a facility, and back out of it.</summary>
public sealed class FacilityToggle : Component
{
    public ZVCUIComToggle m_tgl = null!;
    public Label m_lbLocked = null!;
    public SceneObject m_objEvent = null!;
    public SceneObject m_objRedDot = null!;

    public void SetGate(ContentsType gate)
    {
        m_tgl.SetLock(!ZVCContentManager.IsContentsUnlocked(gate));
        m_lbLocked.Text = m_tgl.m_bLock ? ZVCContentManager.GetLockedMessage(gate) : "";
    }
}
