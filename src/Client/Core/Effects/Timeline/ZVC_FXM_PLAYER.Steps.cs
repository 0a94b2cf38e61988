/*
 * Moves a player's time on and applies it to the modules. UpdateInternal, driven by frames or by
 * an owner, scales the step, clamps or wraps PlaybackTime and hands it to UpdateEvaluater, where
 * modules turn it into their own time. CalculateWaitState follows in the late frame, for a time
 * that stands still. The module array is filled once, in Init, so entries may be destroyed later
 * and each walk checks for that.
 */
namespace Veltrane.Client;

public sealed partial class ZVC_FXM_PLAYER
{
    public void UpdateInternal(float _deltaTime)
    {
        if (!OnUpdate || !init)
        {
            return;
        }

        if (PlaybackTime == 0 && SimulationSpace == Space.World)
        {
            Detach();
        }

        var step = TimeScale * _deltaTime;
        if (Loop)
        {
            StepLoop(step);
            return;
        }

        PlaybackTime = Math.Max(0, Math.Min(PlaybackTime + step, Duration));
        if (PlaybackTime >= Duration)
        {
            // Comes before Stop, which sets PlaybackTime to 0 and resets the modules: this way
            // they still get the end of the timeline.
            UpdateEvaluater(step);
            Stop();
        }
        else if (PlaybackTime > 0)
        {
            UpdateEvaluater(step);
        }
    }

    void StepLoop(float step)
    {
        if (Duration <= 0)
        {
            return;
        }

        // Landing exactly on the end counts, too: completed modules would otherwise miss the whole next pass.
        var time = PlaybackTime + step;
        if (time >= Duration)
        {
            SetEvaluaterState(EvaluaterState.Loop);
        }

        // With a Duration of 2, a time of 4.5 becomes 0.5. A result of exactly 0 applies nothing
        // in this frame.
        PlaybackTime = Math.Clamp(time - (MathF.Floor(time / Duration) * Duration), 0, Duration);
        if (PlaybackTime > 0 && PlaybackTime < Duration)
        {
            UpdateEvaluater(step);
        }
    }

    void UpdateEvaluater(float _deltaTime)
    {
        foreach (var module in evaluater)
        {
            // An event may have stopped the player: the modules after it must stay hidden.
            if (module.IsDestroyed || module.IsCompleted || IsStopped)
            {
                continue;
            }

            if (PlaybackTime >= module.StartTime)
            {
                module.UpdateInternal(PlaybackTime, _deltaTime);
            }
            else if (module.GetPlaybackTime() > 0)
            {
                // The player's time lies before this module's start again, but the module still
                // holds a later time. Passing 0 clamps it to its start.
                module.UpdateInternal(0, _deltaTime);
            }
        }
    }

    /// <summary>When time stands still for a second frame, the modules are applied once more, so that what is shown fits that time.</summary>
    void CalculateWaitState()
    {
        if (lastUpdateTime < PlaybackTime)
        {
            (waitTime, wait, lastUpdateTime) = (0, false, PlaybackTime);
            return;
        }

        if (wait)
        {
            return;
        }

        waitTime += lastUpdateTime == PlaybackTime ? Time.Delta : 0;
        // At 0.02 a frame, the first standstill sums up to 0.02, which is not above Delta; the
        // second makes 0.04 and applies the modules.
        if (Time.Delta < waitTime)
        {
            UpdateEvaluater(0);
            wait = true;
        }
    }

    void SetEvaluater(bool _singleGO) =>
        evaluater = _singleGO
            ? [.. Object.Components.OfType<ZVC_FXM_EVALUATER>()]
            : [.. Object.GetComponentsBelow<ZVC_FXM_EVALUATER>(withInactive: true)];

    void SetEvaluaterState(EvaluaterState _es)
    {
        foreach (var module in evaluater)
        {
            if (!module.IsDestroyed)
            {
                ExecuteEvaluaterState(module, _es);
            }
        }
    }

    static void ExecuteEvaluaterState(ZVC_FXM_EVALUATER _evaluater, EvaluaterState _evaluaterState)
    {
        switch (_evaluaterState)
        {
            case EvaluaterState.Init:
                _evaluater.Init();
                break;
            case EvaluaterState.Restart:
                // Drawn before the reset, because that may apply the module's start, which then
                // uses the new values.
                _evaluater.SetRandomValue(true);
                _evaluater.ResetEvaluater();
                break;
            // Clears the flags without a rewind, which would put the modules into their hidden
            // start at each wrap.
            case EvaluaterState.Loop:
                (_evaluater.IsStarted, _evaluater.IsCompleted) = (false, false);
                if (_evaluater.Resimulate)
                {
                    _evaluater.SetRandomValue(true);
                }

                break;
            default:
                _evaluater.ResetEvaluater();
                break;
        }
    }
}
