/*
 * Writes its label and "in", "on" or "out" into the Heard list of the Receiver on the animator's
 * object, which must be there, so that a test can compare the order.
 */
namespace Veltrane.Engine.Tests;

/// <summary>Tells the receiver beside the animator what happens to its state.</summary>
public sealed class Witness : StateBehaviour
{
    public string Label { get; set; } = "";

    public override void OnEntered(Animator animator, AnimatorStateInfo state) => Say(animator, "in");

    public override void OnUpdated(Animator animator, AnimatorStateInfo state) => Say(animator, "on");

    public override void OnLeft(Animator animator, AnimatorStateInfo state) => Say(animator, "out");

    void Say(Animator animator, string what) => animator.GetComponent<AnimatorTests.Receiver>()!.Note($"{Label} {what}");
}
