/*
 * Finds the group list beside the animator on entry and keeps it for later entries. Each update
 * after the state has ended then stops every group with clearing, so the stop repeats for as long
 * as the ended state is still updated. Without a group list nothing happens.
 */
using System.Diagnostics;

namespace Veltrane.Client;

/// <summary>Once the state has played through, stops and clears all that the animator's <see cref="ZVC_FX_ANIMATOR_UPDATE_SYNC"/> lists.</summary>
public sealed class ZVC_FX_FORCE_STOP_VFX_SMB : StateBehaviour
{
    ZVC_FX_ANIMATOR_UPDATE_SYNC? timeSync;

    public override void OnEntered(Animator animator, AnimatorStateInfo state) =>
        timeSync ??= animator.GetComponent<ZVC_FX_ANIMATOR_UPDATE_SYNC>();

    public override void OnUpdated(Animator animator, AnimatorStateInfo state)
    {
        if (state.HasEnded)
        {
            ForceStopVFX(animator);
        }
    }

    void ForceStopVFX(Animator animator)
    {
        foreach (var group in timeSync?.SyncGroups ?? [])
        {
            // Must come before the stop, since it reports only what is still running at that
            // moment.
            WarnOfRunning(group, animator);
            group.Stop(clear: true);
        }
    }

    /// <summary>
    /// Without the DEBUG symbol the compiler drops the calls to this method, so it may log but must
    /// not do work that the stop relies on.
    /// </summary>
    [Conditional("DEBUG")]
    static void WarnOfRunning(ZVC_FX_ANIMATOR_UPDATE_SYNC.AnimatorSyncGroup group, Animator animator)
    {
        var where = $"in <color=yellow>{animator.Name}</color>";
        foreach (var player in group.m_Players.Where(static player => player.IsPlaying))
        {
            EngineLog.Warning($"Force Stop VFX(<color=cyan><b>Player</b></color>) {where} : {player.Name}");
        }

        foreach (var system in group.m_ParticleSystems.Where(static system => system.IsAlive()))
        {
            EngineLog.Warning($"Force Stop VFX(<color=red><b>ParticleSystem</b></color>) {where} : {system.Name}");
        }
    }
}
