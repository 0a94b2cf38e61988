/*
 * A click draws one touch animation at random, plays it on the illustrations that have it, and
 * queues the base loop on those that have one. The illustrations are gathered at the first click
 * and kept, so later additions below this object are not seen.
 */
namespace Veltrane.Client;

/// <summary>Answers a click on the illustrations below it with one of their touch animations: TOUCH, TOUCH1, TOUCH2 and so on.</summary>
public sealed class ZVCComSpineTouchAnimator : Component, IPointerClick
{
    List<SkeletonGraphic>? m_aSkeletonGraphics;

    public string ANIM_BASE = "BASE";
    public string ANIM_TOUCH = "TOUCH";

    public void OnPointerClick(PointerEventData eventData)
    {
        m_aSkeletonGraphics ??= Object.GetComponentsBelow<SkeletonGraphic>();
        List<string> names = Having(ANIM_TOUCH).Count > 0 ? [ANIM_TOUCH] : [];
        // The numbers must follow one another without a gap: with TOUCH1 and TOUCH3, the search
        // ends at 2 and TOUCH3 is not drawn.
        for (var number = 1; Having($"{ANIM_TOUCH}{number}").Count > 0; number++)
        {
            names.Add($"{ANIM_TOUCH}{number}");
        }

        if (names.Count == 0)
        {
            return;
        }

        var drawn = names[ZVMRandom.Range(0, names.Count)];
        foreach (var illust in Having(drawn))
        {
            illust.Skeleton?.SetToSetupPose();
            illust.State?.SetAnimation(0, drawn, loop: false);
        }

        Having(ANIM_BASE).ForEach(illust => illust.State?.AddAnimation(0, ANIM_BASE, loop: true, delay: 0));
    }

    List<SkeletonGraphic> Having(string animation) => m_aSkeletonGraphics?.FindAll(illust => illust.HasAnimation(animation)) ?? [];
}
