/*
 * Finds the object named SPINE_SkeletonAnimation once, on creation, binds the player to it and
 * advances that player every frame; without such an object, Play does nothing.
 */
namespace Veltrane.Client;

/// <summary>Lets others play the movements of the skeleton below by name.</summary>
public sealed class ZVCComSpineAnimControl : Component
{
    readonly ZVCAnimSpine m_ZVCAnimSpine = new();
    SceneObject? m_SPINE_SkeletonAnimation;

    public bool loop;
    public float timeScale = 1;

    public void Play(string animName)
    {
        if (m_SPINE_SkeletonAnimation is not null)
        {
            // Speed and loop are read at each call, so changing the fields takes effect only with
            // the next Play.
            m_ZVCAnimSpine.SetPlaySpeed(timeScale);
            m_ZVCAnimSpine.Play(animName, loop);
        }
    }

    protected override void OnCreated()
    {
        m_SPINE_SkeletonAnimation = Object.Find("SPINE_SkeletonAnimation");
        if (m_SPINE_SkeletonAnimation is not null)
        {
            m_ZVCAnimSpine.SetAnimObj(m_SPINE_SkeletonAnimation, Object);
        }
    }

    protected override void OnFrame() => m_ZVCAnimSpine.Update(Time.Delta);
}
