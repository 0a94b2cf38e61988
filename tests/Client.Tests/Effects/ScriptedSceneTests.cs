/*
 * Runs scripted scenes from rows of timed events that are built by hand, with no tables loaded.
 * Update moves the actor along its way, the total time is worked out from the speeds, and a row
 * can be asked whether it is playable at all.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

public sealed class ScriptedSceneTests : EffectTest
{
    [Fact]
    public void An_actor_turns_and_walks_its_way_and_the_first_of_two_rows_has_the_last_word()
    {
        // A scale of 2 shows that turning sets X to -1 for a walk to the right and does not keep
        // the size.
        var actor = new SceneObject { LocalScale = new Vector3(2) }.AddComponent<ZVCAnimationActor>();
        List<ZVCAnimationEventTemplet> rows =
        [
            Row(0, AnimationEventType.SET_ABSOLUTE_MOVE_SPEED, 100),
            Row(0, AnimationEventType.SET_MOVE_SPEED, 9),
            Row(0.5f, AnimationEventType.INVERT_MODEL_X_BY_DIRECTION),
        ];
        var scene = new ZVCAnimationInstance(actor, null, rows, Vector3.Zero, new Vector3(200, 0, 0));

        // At 100 a second the actor is half way after 1 s. Had the 9 of the second row counted, it
        // would have arrived already. The 5 s that follow would carry it to 600, but it stops at
        // 200.
        scene.Update(1);
        Assert.Equal((100, -1, false), (actor.Object.LocalPosition.X, actor.Object.LocalScale.X, scene.IsFinished()));
        scene.Update(5);
        Assert.Equal((200, true), (actor.Object.LocalPosition.X, scene.IsFinished()));
    }

    [Fact]
    public void The_length_of_a_way_follows_from_its_speeds()
    {
        List<ZVCAnimationEventTemplet> rows =
        [
            Row(1, AnimationEventType.SET_MOVE_SPEED, 1),
            Row(0, AnimationEventType.SET_MOVE_SPEED, 0.5f),
        ];
        // SET_MOVE_SPEED is a share of the way per second. From 0 to 1 s half the way is done at
        // 0.5, and the other half takes 0.5 s at speed 1. The rows stand out of order on purpose.
        Assert.Equal(1.5f, new ZVCAnimationInstance(null, null, rows, default, default).GetTotalEventAnimationTime());
    }

    [Fact]
    public void A_movement_that_nobody_knows_cannot_be_played()
    {
        var row = Row(0, AnimationEventType.ANIMATION_SPINE);
        row.m_StrValue = "MOONWALK";
        Assert.False(ZVCAnimationEventManager.CanPlayAnimEvent(new SceneObject().AddComponent<ZVCAnimationActor>(), [row]));
    }

    static ZVCAnimationEventTemplet Row(float time, AnimationEventType type, float value = 0) =>
        new()
        {
            m_StartTime = time,
            m_AniEventType = type,
            m_FloatValue = value,
        };
}
