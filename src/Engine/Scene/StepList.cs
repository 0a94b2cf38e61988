/*
 * Keeps components in a list with holes, so that removal needs no search and shifts nothing during
 * a walk. Each component carries its index in the slot that belongs to the list's kind: Add writes
 * it, Remove empties the entry it points to, and Compact rewrites it once the holes are closed.
 * Run calls the hook for the kind and compacts only afterwards.
 */
namespace Veltrane.Engine;

/// <summary>
/// Components that get one hook a frame, in order of activation. They may come and go during the walk: one that comes is still
/// stepped in this frame, one that goes is not.
/// </summary>
sealed class StepList(StepKind kind)
{
    readonly List<Component?> entries = [];
    int gaps;

    public void Add(Component component)
    {
        SetSlot(component, entries.Count);
        entries.Add(component);
    }

    public void Remove(Component component)
    {
        var slot = kind switch
        {
            StepKind.Late => component.LateSlot,
            StepKind.Motion => component.MotionSlot,
            _ => component.FrameSlot,
        };
        // A second removal finds -1 and does nothing, so each hole is counted once.
        if (slot >= 0)
        {
            entries[slot] = null;
            SetSlot(component, -1);
            gaps++;
        }
    }

    public void Run()
    {
        // The count is read anew on each pass, which reaches entries that a hook adds; foreach
        // would throw on such a change.
        for (var i = 0; i < entries.Count; i++)
        {
            if (entries[i] is not { } component)
            {
                continue;
            }

            // Caught per component, so that one fault does not keep the rest from their step.
            try
            {
                Run(component);
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault, component.ToString());
            }
        }

        // Shifting entries during the walk would make the index skip some. The division is whole:
        // 8 entries need 3 gaps, 3 entries only 1.
        if (gaps > entries.Count / 4)
        {
            Compact();
        }
    }

    public void Clear()
    {
        entries.Clear();
        gaps = 0;
    }

    void Run(Component component)
    {
        switch (kind)
        {
            case StepKind.Late:
                component.RunLateFrame();
                return;
            case StepKind.Motion:
                ((IMoving)component).StepFrame();
                return;
        }

        World.StartFirst(component);
        // Asked after StartFirst, so a change made there counts in this frame.
        if (component.IsRunning)
        {
            component.RunFrame();
        }
    }

    void Compact()
    {
        entries.RemoveAll(static entry => entry is null);
        gaps = 0;
        for (var i = 0; i < entries.Count; i++)
        {
            SetSlot(entries[i]!, i);
        }
    }

    void SetSlot(Component component, int slot)
    {
        switch (kind)
        {
            case StepKind.Late:
                component.LateSlot = slot;
                break;
            case StepKind.Motion:
                component.MotionSlot = slot;
                break;
            default:
                component.FrameSlot = slot;
                break;
        }
    }
}
