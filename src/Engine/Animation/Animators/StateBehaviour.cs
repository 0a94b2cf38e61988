namespace Veltrane.Engine;

/// <summary>
/// Code that stands on a state of an animator file, as an element named after its class with its fields as attributes. Each animator
/// has its own.
/// </summary>
public abstract class StateBehaviour
{
    public virtual void OnEntered(Animator animator, AnimatorStateInfo state) { }

    /// <summary>With every step of the animator while it is in the state.</summary>
    public virtual void OnUpdated(Animator animator, AnimatorStateInfo state) { }

    public virtual void OnLeft(Animator animator, AnimatorStateInfo state) { }
}
