/*
 * Places are looked up by name or index in one list and end up either in Set, which applies a
 * place at once, or in Transit, which runs a routine over the place's TrackTime. Both turn the
 * place into a Placement through EndOf, where the safe area corrects it, and write it through
 * Apply. One field holds the running routine, so a new move first stops the old one. The blend of
 * two places by percent stands apart: it writes position and scale directly and uses neither the
 * routine nor the safe area.
 */
using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Moves its rectangle between places that have names, at once or over time.</summary>
public sealed partial class ZVCUIRectMove : Component
{
    public delegate void OnTrackingComplete();

    /// <summary>
    /// Null when no move is under way: StopTracking clears it, and Run clears it when it reaches
    /// its end.
    /// </summary>
    Routine? transition;

    public List<MoveInfo> m_lstMoveInfo = [];

    /// <summary>Corrects the places for what the device cuts off.</summary>
    public ZVCUIComSafeArea? m_comSafeArea;

    public bool IsMoving => transition is { IsRunning: true };

    /// <summary>
    /// The first place with exactly this name, case included, or null. Set and Transit accept that
    /// null, so an unknown name moves nothing.
    /// </summary>
    public MoveInfo? GetMoveInfo(string name) => m_lstMoveInfo.Find(info => info.Name == name);

    public void AddMoveInfo(MoveInfo info)
    {
        // A second place of the same name could not be reached by name, since the lookup stops at
        // the first.
        if (GetMoveInfo(info.Name) is null)
        {
            m_lstMoveInfo.Add(info);
        }
        else
        {
            Log.Error("Moveinfo of same name exists!");
        }
    }

    public void Move(string Name, bool bAnimate)
    {
        if (bAnimate)
        {
            Transit(Name);
        }
        else
        {
            Set(Name);
        }
    }

    public void Set(string name) => Set(GetMoveInfo(name));

    public void Set(int index) => Set(m_lstMoveInfo.ElementAtOrDefault(index));

    public void Set(MoveInfo? info)
    {
        // A null place leaves a running move alone. Otherwise that move is stopped first, or its
        // next frame would overwrite what is applied here.
        if (info is not null)
        {
            StopTracking();
            Apply(EndOf(info), info.bNoApplyAnchoredPosition);
        }
    }

    /// <summary>Between two places; only position and scale follow.</summary>
    public void Set(string startName, string endName, float fPercent)
    {
        if (GetMoveInfo(startName) is { } start && GetMoveInfo(endName) is { } end)
        {
            // Linear and not clamped; fPercent is a fraction of 1. Between 0 and 200, a value of
            // 0.25 gives 50.
            Object.AnchoredPosition = start.AnchoredPosition + ((end.AnchoredPosition - start.AnchoredPosition) * fPercent);
            Object.LocalScale = (end.Scale * fPercent) + (start.Scale * (1 - fPercent));
        }
    }

    public void Transit(string name, OnTrackingComplete? onComplete = null) => Transit(GetMoveInfo(name), onComplete);

    public void Transit(int index, OnTrackingComplete? onComplete = null) => Transit(m_lstMoveInfo.ElementAtOrDefault(index), onComplete);

    /// <summary>Moves to a place. On an object that is out of sight the callback is not called.</summary>
    public void Transit(MoveInfo? info, OnTrackingComplete? onComplete = null)
    {
        // Without a running component or a positive TrackTime there is nothing to animate, so the
        // place is set at once. If the component runs, the callback then comes before this method
        // returns.
        if (info is null || !IsRunning || info.TrackTime <= 0)
        {
            Set(info);
            if (info is not null && IsRunning)
            {
                onComplete?.Invoke();
            }

            return;
        }

        // Two routines writing to the same rectangle would pull it back and forth each frame.
        StopTracking();
        transition = StartRoutine(Run(info, onComplete));
    }

    public void StopTracking()
    {
        transition?.Stop();
        transition = null;
    }

    IEnumerator Run(MoveInfo info, OnTrackingComplete? onComplete)
    {
        // The start is read from the rectangle as it stands, so a move that interrupts another
        // goes on from where that one stopped. Both ends are then fixed for the whole run.
        var (start, end) = (Placement.Of(Object), EndOf(info));
        yield return Wait.NextFrame;
        // With a TrackTime of 0.1 and frames of 0.04 seconds, steps are drawn at 0.04 and 0.08; at
        // 0.12 the loop ends and the exact end is applied below it.
        for (var elapsed = Time.Delta; elapsed < info.TrackTime; elapsed += Time.Delta)
        {
            var part = ZVMTrackingFloat.TrackRatio(info.TrackType, elapsed, info.TrackTime, 3);
            Apply(Placement.Between(start, end, part), info.bNoApplyAnchoredPosition);
            yield return Wait.NextFrame;
        }

        Apply(end, info.bNoApplyAnchoredPosition);
        // Cleared before the callback, which may start the next move: clearing it afterwards would
        // lose hold of the new routine, and StopTracking could no longer stop it.
        transition = null;
        onComplete?.Invoke();
    }

    Placement EndOf(MoveInfo info)
    {
        var end = new Placement(info.AnchoredPosition, info.Scale, info.anchorMin, info.anchorMax, info.Pivot, info.SizeDelta);
        // The pattern fails for a missing safe area as well as for a destroyed one, and the place
        // is then used as it was written.
        if (m_comSafeArea is not { IsDestroyed: false } safeArea)
        {
            return end;
        }

        safeArea.SetInit();
        // Anchors and pivot stay as the place gives them. Where the safe area uses scale, its
        // scale replaces that of the place and is not multiplied with it.
        return end with
        {
            Position = safeArea.GetSafeAreaPos(end.Position),
            Scale = safeArea.m_bUseScale ? safeArea.GetSafeAreaScale() : end.Scale,
            SizeDelta = new Vector2(safeArea.GetSafeAreaWidth(end.SizeDelta.X), safeArea.GetSafeAreaHeight(end.SizeDelta.Y)),
        };
    }

    void Apply(in Placement place, bool keepPosition)
    {
        Object.LocalScale = place.Scale;
        Object.AnchorMax = place.AnchorMax;
        Object.AnchorMin = place.AnchorMin;
        Object.Pivot = place.Pivot;
        Object.SizeDelta = place.SizeDelta;
        if (!keepPosition)
        {
            Object.AnchoredPosition = place.Position;
        }
    }

    readonly record struct Placement(
        Vector2 Position,
        Vector3 Scale,
        Vector2 AnchorMin,
        Vector2 AnchorMax,
        Vector2 Pivot,
        Vector2 SizeDelta
    )
    {
        public static Placement Of(SceneObject rect) =>
            new(rect.AnchoredPosition, rect.LocalScale, rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta);

        /// <summary>The part may lie beyond 0 and 1: some curves swing over.</summary>
        public static Placement Between(in Placement a, in Placement b, float part) =>
            new(
                a.Position + ((b.Position - a.Position) * part),
                a.Scale + ((b.Scale - a.Scale) * part),
                a.AnchorMin + ((b.AnchorMin - a.AnchorMin) * part),
                a.AnchorMax + ((b.AnchorMax - a.AnchorMax) * part),
                a.Pivot + ((b.Pivot - a.Pivot) * part),
                a.SizeDelta + ((b.SizeDelta - a.SizeDelta) * part)
            );
    }
}
