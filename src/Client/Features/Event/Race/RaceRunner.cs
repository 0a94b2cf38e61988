using System.Numerics;

namespace Veltrane.Client;

/// <summary>A runner, and what is still to come in his lane. An event is over when the first of its figures has finished.</summary>
/// <param name="streaks">Behind him while he runs, in the colour of his team.</param>
public sealed class RaceRunner(ZVCAnimationActor actor, ZVCASUIUnitIllust? figure, Image? streaks, bool isWinner)
{
    /// <summary>
    /// In seconds. What is left of a step when an event ends is lost to the runner: with whole frames, one that takes long could cost the
    /// winner his lead.
    /// </summary>
    const float LongestStep = 0.005f;

    readonly Queue<List<ZVCAnimationInstance>> course = new();

    /// <summary>Their effects stay in view until the race is over.</summary>
    readonly List<ZVCAnimationInstance> passed = [];

    public ZVCAnimationActor Actor => actor;

    /// <summary>On the track: the lanes do not begin at the same place.</summary>
    public float X => actor.Object.LocalPosition.X + (actor.Object.Parent?.LocalPosition.X ?? 0);

    public bool HasArrived => course.Count == 0;

    public void Add(List<ZVCAnimationInstance> raceEvent) => course.Enqueue(raceEvent);

    /// <returns>True when one of them reaches the goal. He has that frame to himself: the other one waits for the next.</returns>
    public static bool RunBoth(RaceRunner one, RaceRunner other, float seconds)
    {
        var hasArrived = false;
        for (var left = seconds; left > 0 && !hasArrived; left -= LongestStep)
        {
            var step = Math.Min(left, LongestStep);
            hasArrived = one.Run(step) | other.Run(step);
        }

        return hasArrived;
    }

    /// <returns>True in the step in which he reaches the goal.</returns>
    bool Run(float seconds)
    {
        if (!course.TryPeek(out var running))
        {
            return false;
        }

        streaks?.Object.Show();
        foreach (var part in running)
        {
            part.Update(seconds);
            if (part.IsFinished())
            {
                part.RemoveEffect();
                passed.AddRange(course.Dequeue());
                break;
            }
        }

        if (HasArrived)
        {
            Rest();
        }

        return HasArrived;
    }

    public void PutAtGoal(float x)
    {
        actor.Object.LocalPosition = new Vector3(x, 0, 0);
        actor.Animator?.Play("UNIT_EVENT_RACE_SD_BASE");
        Rest();
    }

    public void Close()
    {
        foreach (var part in course.SelectMany(static raceEvent => raceEvent).Concat(passed))
        {
            part.Close();
        }

        streaks?.Object.Hide();
        course.Clear();
        passed.Clear();
        actor.Object.LocalPosition = Vector3.Zero;
    }

    void Rest()
    {
        streaks?.Object.Hide();
        figure?.SetDefaultAnimation(isWinner ? ZVCASUIUnitIllust.eAnimation.SD_WIN : ZVCASUIUnitIllust.eAnimation.SD_IDLE);
        figure?.SetTimeScale(1);
    }
}
