/*
 * Fires the entries of EventList as the animation on the figure runs. The skeleton's start event
 * records the current track entry, each update compares its time with the frames of the list, and
 * the activated flag keeps an entry from firing twice in one pass. The flags are cleared when a
 * pass completes or an animation of another name starts, so a loop fires its entries anew.
 */
namespace Veltrane.Client;

public sealed partial class ZVC_FX_SPINE_EVENT
{
    /// <summary>Frames a second, for the list of events.</summary>
    const int baseFrame = 30;

    void ResetEventsActivation() => Array.ForEach(EventList, static one => one.activated = false);

    void OnStart(TrackEntry entry)
    {
        // The first start after listening began also counts as a change, since the current entry
        // is then null.
        if (currentTrackEntry?.Animation.Name != entry.Animation.Name)
        {
            ResetEventsActivation();
        }

        currentTrackEntry = entry;
    }

    void OnComplete(TrackEntry entry) => ResetEventsActivation();

    void OnUpdated()
    {
        // At the very end of the animation nothing fires, so an entry has to lie before the last
        // frame to be seen.
        if (currentTrackEntry is { } entry && entry.AnimationTime < entry.AnimationEnd)
        {
            UpdateInternal(entry);
        }
    }

    void UpdateInternal(TrackEntry entry)
    {
        foreach (var one in EventList)
        {
            // An entry is due once the time has passed its frame: frame 15 fires at the first
            // update later than 15 / 30 = 0.5 seconds. Frame 0 waits until the time is above 0.
            if (
                !one.m_Enable
                || one.activated
                || one.m_AnimationName != entry.Animation.Name
                || one.m_Frame >= entry.AnimationTime * baseFrame
            )
            {
                continue;
            }

            one.activated = true;
            if (!one.m_External && !DebugMode)
            {
                // The unit plays this one itself.
                return;
            }

            // The effect is looked up by name at each firing. If the holder or the effect is
            // missing, nothing plays, and debug mode logs it as not found.
            var effect = (one.m_External ? m_ExternalHolder : VFX)?.Find(one.m_EventName);
            // Hiding first makes an effect that is still showing start again, as showing alone
            // would change nothing.
            effect?.Hide();
            effect?.Show();
            if (DebugMode)
            {
                LogEvent(entry, one, effect is not null);
            }
        }
    }

    static void LogEvent(TrackEntry entry, AnimationEvent fired, bool wasFound) =>
        EngineLog.Info(
            $"<color=#84FF37><b>{entry.Animation.Name}</b></color> : {entry.AnimationTime:N3} / {entry.AnimationEnd:N3}"
                + $", [{fired.m_Frame} / {MathF.Round(entry.AnimationEnd * baseFrame)}], {entry.TimeScale}x -> "
                + (fired.m_External ? "<color=yellow><b>" : "<color=black><b>")
                + fired.m_EventName
                + (wasFound ? "</b></color>" : "</b></color><color=red> (Not Found)</color>")
        );

    [LayoutRecord]
    public sealed class AnimationEvent
    {
        public bool m_Enable = true;

        /// <summary>The effect is below the external holder, not below the unit's effect root.</summary>
        public bool m_External;
        public string m_AnimationName = "";
        public float m_Frame;
        public string m_EventName = "";
        internal bool activated;
    }
}
