namespace Veltrane.Client;

/// <summary>Runs a group of the animator's <see cref="ZVC_FX_ANIMATOR_UPDATE_SYNC"/> by the clock of this state instead of the frame's.</summary>
public sealed class ZVC_FX_UPDATE_SYNC_SMB : StateBehaviour
{
    ZVC_FX_ANIMATOR_UPDATE_SYNC.AnimatorSyncGroup? group;
    (ZVC_FX_PARTICLE_SYSTEM_SYNC_FLAG? Flag, float Speed)[]? syncFlags;
    float current;
    long updatedAt;

    public string SyncGroupName = "";

    public override void OnEntered(Animator animator, AnimatorStateInfo state)
    {
        (current, updatedAt) = (state.NormalizedTime, Time.Frame);
        group = animator.GetComponent<ZVC_FX_ANIMATOR_UPDATE_SYNC>()?.SyncGroups.FirstOrDefault(one => one.GroupName == SyncGroupName);
        if (group is null)
        {
            return;
        }

        Advance(current, alsoInactive: true);

        // The speeds are read once: a driven system that waits for its next step has speed 0, and would keep that for good.
        syncFlags ??=
        [
            .. group.m_ParticleSystems.Select(static system =>
                (system.GetComponent<ZVC_FX_PARTICLE_SYSTEM_SYNC_FLAG>(), system.SimulationSpeed)
            ),
        ];
        foreach (var (flag, _) in syncFlags)
        {
            flag?.IsDriven = true;
        }
    }

    public override void OnUpdated(Animator animator, AnimatorStateInfo state)
    {
        if (group is null)
        {
            return;
        }

        // Some owners step their animator only every other frame, by the time of both.
        var adjustTimeScale = Math.Clamp(Time.Frame - updatedAt, 1, 2);
        var speed = group.MultiplyAnimatorSpeed ? animator.Speed : 1;
        var sinceTime = state.Length * state.NormalizedTime;
        var (step, estimatedDeltatime) = ((sinceTime - current) * speed, Time.Delta * adjustTimeScale);
        (current, updatedAt) = (sinceTime, Time.Frame);

        // When the state jumps or stalls, its step is replaced by the estimate.
        Advance(Math.Abs(estimatedDeltatime - step) > Time.Delta ? estimatedDeltatime : step, alsoInactive: false);
        foreach (var (flag, ownSpeed) in syncFlags!)
        {
            flag?.Sync(ownSpeed * speed * adjustTimeScale);
        }
    }

    void Advance(float seconds, bool alsoInactive)
    {
        foreach (var follower in group!.m_Animators)
        {
            follower.Enabled = false;
            follower.Step(seconds);
        }

        foreach (var executer in group.m_Executers)
        {
            executer.m_bUseGameUpdate = true;
            if (alsoInactive || executer.Object.IsActive)
            {
                executer.UpdateInternal(seconds);
            }
        }

        foreach (var player in group.m_Players)
        {
            player.m_bUseGameUpdate = true;
            if (alsoInactive || player.Object.IsActive)
            {
                player.UpdateInternal(seconds);
            }
        }
    }
}
