/*
 * Plays a named group of moves, in which each event names a target, one of that target's places
 * and a start time. PlayMoveSet either puts the targets in their places at once or runs a routine
 * that starts each event when its time has come; the moving itself is left to each ZVCUIRectMove.
 * In the routine, the completion callback is handed to the event that is reckoned to finish last.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>Several rectangles that move together, each at its time.</summary>
public sealed class ZVCUIRectMoveSet : Component
{
    [LayoutRecord]
    public sealed class MoveEvent
    {
        public ZVCUIRectMove? targetRectMove;

        /// <summary>The place that the target moves to.</summary>
        public string Name = "";

        /// <summary>Seconds after the start of the set.</summary>
        public float StartTime;

        public bool bAnimate = true;
    }

    [LayoutRecord]
    public sealed class MoveSet
    {
        public string Name = "";
        public List<MoveEvent> m_lstMoveEvent = [];
    }

    public List<MoveSet> m_lstMoveSet = [];

    public void PlayMoveSet(string Name, bool bAnimate, ZVCUIRectMove.OnTrackingComplete? onComplete = null) =>
        PlayMoveSet(m_lstMoveSet.Find(set => set.Name == Name), bAnimate, onComplete);

    public void PlayMoveSet(MoveSet? moveSet, bool bAnimate, ZVCUIRectMove.OnTrackingComplete? onComplete = null)
    {
        if (moveSet is null)
        {
            return;
        }

        // Ends the routine of a set that is still starting its moves, so that its later events do
        // not break into this one.
        StopAllRoutines();
        // An empty set takes the direct way below, where the callback is called at once; in the
        // routine no event could carry it.
        if (bAnimate && IsRunning && moveSet.m_lstMoveEvent.Count > 0)
        {
            StartRoutine(Run(moveSet, onComplete));
            return;
        }

        moveSet.m_lstMoveEvent.ForEach(static move => move.targetRectMove?.Set(move.Name));
        onComplete?.Invoke();
    }

    /// <summary>
    /// A start of 0.5 and a TrackTime of 0.3 give 0.8. An event that is not animated, or whose
    /// target or place is missing, counts as finished at its start.
    /// </summary>
    public static float GetMoveEventFinishTime(MoveEvent move) =>
        move.StartTime + (move.bAnimate ? move.targetRectMove?.GetMoveInfo(move.Name)?.TrackTime ?? 0 : 0);

    /// <summary>Whichever move ends last tells the end.</summary>
    static IEnumerator Run(MoveSet moveSet, ZVCUIRectMove.OnTrackingComplete? onComplete)
    {
        var moves = moveSet.m_lstMoveEvent;
        // Sorts the set's own list in place. The loop below needs this order, because it looks
        // only at the next event and waits until that one is due.
        moves.Sort(static (a, b) => a.StartTime.CompareTo(b.StartTime));
        var last = moves.MaxBy(GetMoveEventFinishTime);
        var elapsed = 0f;
        for (var next = 0; next < moves.Count; )
        {
            // Several events can be due in one frame: with starts of 0, 0 and 0.5, the first two
            // begin in the first pass.
            for (; next < moves.Count && moves[next].StartTime <= elapsed; next++)
            {
                Start(moves[next], ReferenceEquals(moves[next], last) ? onComplete : null);
            }

            yield return Wait.NextFrame;
            elapsed += Time.Delta;
        }
    }

    static void Start(MoveEvent move, ZVCUIRectMove.OnTrackingComplete? onComplete)
    {
        if (move.bAnimate)
        {
            move.targetRectMove?.Transit(move.Name, onComplete);
        }
        else
        {
            move.targetRectMove?.Set(move.Name);
            onComplete?.Invoke();
        }
    }
}
