/*
 * Holds the groups that ZVC_FX_UPDATE_SYNC_SMB finds by GroupName and steps by its state's time.
 * Both ways of halting them go through Stop: deactivation here lets flying particles live on,
 * while ZVC_FX_FORCE_STOP_VFX_SMB clears them.
 */
namespace Veltrane.Client;

/// <summary>Stands beside an animator and lists, group by group, what <see cref="ZVC_FX_UPDATE_SYNC_SMB"/> runs by a state's clock.</summary>
public sealed class ZVC_FX_ANIMATOR_UPDATE_SYNC : Component
{
    public AnimatorSyncGroup[] SyncGroups = [];

    protected override void OnDeactivated()
    {
        foreach (var group in SyncGroups)
        {
            group.Stop(clear: false);
        }
    }

    [LayoutRecord]
    public sealed class AnimatorSyncGroup
    {
        public string GroupName = "";
        /// <summary>
        /// Multiplies the group's steps and particle speeds by the animator's Speed; otherwise the
        /// factor is 1.
        /// </summary>
        public bool MultiplyAnimatorSpeed;
        /// <summary>
        /// The sync behaviour disables these and steps them by hand; Stop leaves them as they are.
        /// </summary>
        public Animator[] m_Animators = [];
        public ZVC_FX_DELAY_EXECUTER[] m_Executers = [];
        public ZVC_FXM_PLAYER[] m_Players = [];
        public ParticleSystem[] m_ParticleSystems = [];

        /// <param name="clear">Flying particles go at once.</param>
        internal void Stop(bool clear)
        {
            Array.ForEach(m_Executers, static executer => executer.Stop());
            Array.ForEach(m_Players, static player => player.Stop());
            foreach (var system in m_ParticleSystems)
            {
                if (system.IsAlive())
                {
                    system.Stop(clear: clear);
                }
            }
        }
    }
}
