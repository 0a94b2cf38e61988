namespace Veltrane.Engine;

/// <summary>The state that one layer of an animator is in, and how far it has come there.</summary>
sealed class AnimatorLayer(Animator animator, AnimatorBindings bindings)
{
    /// <summary>Length of the state that stands in for a missing one: code may wait for its end.</summary>
    const float MissingLength = 0.25f;

    /// <summary>The most states that one step may lead through: states without length could form a circle.</summary>
    const int LongestChain = 8;

    AnimatorState state = Missing("");
    AnimatedProperty?[] moved = [];
    StateBehaviour[] behaviours = [];
    Dictionary<AnimatorState, StateBehaviour[]>? made;

    /// <summary>Seconds within the state, growing beyond its end. Events up to the second time have been raised.</summary>
    double now;
    double raised;

    /// <summary>A new state is shown from its very start, however long the frame was that it began in.</summary>
    bool isNew;

    /// <summary>Grows with every state entered: whoever calls others notices that they changed it.</summary>
    int visit;

    public AnimatorState State => state;

    public AnimatorStateInfo Info => new(state.Name, state.Length, state.Speed, state.Loops, (float)(now / state.Length));

    public static AnimatorState Missing(string name) => new() { Name = name, Length = MissingLength };

    /// <summary>The state that an inactive object stood in is not left now: its behaviours would disturb what begins.</summary>
    public void Begin(AnimatorState first)
    {
        behaviours = [];
        Enter(first, 0);
    }

    public void Enter(AnimatorState next, double start)
    {
        visit++;
        Tell(static (behaviour, animator, info) => behaviour.OnLeft(animator, info));
        var left = state;
        var own = bindings.Of(next);
        AnimatorBindings.Restore(moved, own);
        (state, moved, now, isNew) = (next, own, start, true);
        raised = start > 0 ? start : -1;
        behaviours = BehavioursOf(next);
        Tell(static (behaviour, animator, info) => behaviour.OnEntered(animator, info));
        animator.ReportChange(left, next);
    }

    /// <param name="atFrame">The frame loop's own step, which shows a new state before it moves it on.</param>
    public void Advance(float seconds, bool atFrame)
    {
        FollowTransitions();
        now += atFrame && isNew ? 0 : seconds * state.Speed;
        isNew = false;
        for (
            var i = 0;
            i < LongestChain && state.Next is { } next && now >= state.Length && animator.Data?.Find(next) is { } following;
            i++
        )
        {
            var (rest, mine) = (now - state.Length, visit);
            now = state.Length;
            RaiseEvents();
            if (mine != visit)
            {
                break;
            }

            Enter(following, rest);
            (raised, isNew) = (-1, false);
        }

        Show();
        Tell(static (behaviour, animator, info) => behaviour.OnUpdated(animator, info));
        RaiseEvents();
    }

    StateBehaviour[] BehavioursOf(AnimatorState next)
    {
        if (next.Behaviours.Length == 0)
        {
            return [];
        }

        if (!(made ??= []).TryGetValue(next, out var own))
        {
            made[next] = own = [.. next.Behaviours.Select(static plan => plan.Make())];
        }

        return own;
    }

    /// <summary>Calls the behaviours of the current state. One of them may play another state, which ends the round.</summary>
    void Tell(Action<StateBehaviour, Animator, AnimatorStateInfo> call)
    {
        var mine = visit;
        foreach (var behaviour in behaviours)
        {
            try
            {
                call(behaviour, animator, Info);
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault, $"{animator}, {state.Name}");
            }

            if (mine != visit)
            {
                return;
            }
        }
    }

    void Show()
    {
        var time = (float)(state.Loops ? now % state.Length : Math.Min(now, state.Length));
        for (var i = 0; i < moved.Length; i++)
        {
            moved[i]?.Write(state.Tracks[i].Evaluate(time));
        }
    }

    void FollowTransitions()
    {
        var transitions = animator.Data?.Transitions ?? [];
        for (var i = 0; i < transitions.Length; i++)
        {
            var transition = transitions[i];
            var target = animator.Data!.Find(transition.To)!;
            if (target.Layer == state.Layer && IsOpen(transition, target))
            {
                animator.UseTriggers(transition);
                Enter(target, 0);
                return;
            }
        }
    }

    /// <summary>A way from every state that only compares numbers must not start its own target again and again.</summary>
    bool IsOpen(AnimatorTransition transition, AnimatorState target) =>
        (transition.From is { } from ? from == state.Name : transition.HasTrigger || !ReferenceEquals(target, state))
        && animator.Allows(transition);

    /// <summary>Each event once for every time that the state passes it. A receiver may play another state: the rest is then void.</summary>
    void RaiseEvents()
    {
        var (from, mine) = (raised, visit);
        raised = now;
        foreach (var call in state.Events)
        {
            if (Passes(call.Time, from))
            {
                animator.Call(call);
            }

            if (mine != visit)
            {
                return;
            }
        }

        var added = animator.AddedEvents;
        for (var i = 0; i < added.Count && mine == visit; i++)
        {
            if (added[i].State == state.Name && Passes(added[i].Time, from))
            {
                Guard.Run(animator.Object.Name, added[i].Call);
            }
        }
    }

    bool Passes(float time, double from) =>
        state.Loops
            ? Math.Floor((now - time) / state.Length) > Math.Floor((from - time) / state.Length) && now >= time
            : from < time && time <= now;
}
