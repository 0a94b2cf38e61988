/*
 * Switches a floor's button between its open and its locked face and carries its red dot. The
 * state lives in the scene objects themselves, so IsLocked and IsRedDotOn tell what was last set
 * there.
 */
namespace Veltrane.Client;

/// <summary>The way to a floor, or to what opens it.</summary>
public sealed class ZVCUIComMapSectionButton : Component
{
    public ZVCUIComStateButton m_csbtnButton = null!;
    public Label m_lbNormalText = null!;
    public Label m_lbLockText = null!;
    public SceneObject m_objNormal = null!;
    public SceneObject m_objLock = null!;
    public SceneObject? m_objRedDot;

    /// <summary>Says what opens the floor.</summary>
    public Label m_lbCondition = null!;

    public int m_iSectionId { get; private set; }

    public bool IsLocked => m_objLock.ActiveSelf;

    public bool IsRedDotOn => m_objRedDot is { ActiveSelf: true };

    /// <summary>
    /// Exactly one of the two faces is active afterwards.
    /// </summary>
    public void SetLock(int sectionId, bool locked)
    {
        m_iSectionId = sectionId;
        m_objLock.SetActive(locked);
        m_objNormal.SetActive(!locked);
    }

    public void SetRedDot(bool value) => m_objRedDot?.SetActive(value);
}
