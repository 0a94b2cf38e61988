namespace Veltrane.Engine;

/// <summary>Finds who handles a kind of pointer event and calls it.</summary>
static class PointerHandlers
{
    /// <summary>The nearest object, from the given one upwards, that handles the kind.</summary>
    public static SceneObject? Find(SceneObject? from, PointerEventKind kind)
    {
        for (var at = from; at is not null; at = at.Parent)
        {
            if (Handles(at, kind))
            {
                return at;
            }
        }

        return null;
    }

    /// <summary>Calls all handlers of the kind on that one object.</summary>
    public static void Send(SceneObject? target, PointerEventKind kind, PointerEventData data)
    {
        if (target is null || target.IsDestroyed || !Handles(target, kind))
        {
            return;
        }

        using var handlers = Snapshot<Component>.Of(target.ComponentList);
        foreach (var component in handlers.Items)
        {
            if (!Handles(component, kind))
            {
                continue;
            }

            try
            {
                Call(component, kind, data);
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault, component.ToString());
            }
        }
    }

    static bool Handles(SceneObject target, PointerEventKind kind)
    {
        foreach (var component in target.ComponentList)
        {
            if (Handles(component, kind))
            {
                return true;
            }
        }

        return false;
    }

    static bool Handles(Component component, PointerEventKind kind) =>
        component.IsRunning
        && kind switch
        {
            PointerEventKind.PointerDown => component is IPointerDown,
            PointerEventKind.PointerUp => component is IPointerUp,
            PointerEventKind.PointerClick => component is IPointerClick,
            PointerEventKind.PointerEnter => component is IPointerEnter,
            PointerEventKind.PointerExit => component is IPointerExit,
            PointerEventKind.InitializePotentialDrag => component is IPotentialDrag,
            PointerEventKind.BeginDrag => component is IBeginDrag,
            PointerEventKind.Drag => component is IDrag,
            PointerEventKind.EndDrag => component is IEndDrag,
            _ => component is IScroll,
        }
        && (component is not IPointerFilter filter || filter.Takes(kind));

    static void Call(Component component, PointerEventKind kind, PointerEventData data)
    {
        switch (kind)
        {
            case PointerEventKind.PointerDown:
                ((IPointerDown)component).OnPointerDown(data);
                break;
            case PointerEventKind.PointerUp:
                ((IPointerUp)component).OnPointerUp(data);
                break;
            case PointerEventKind.PointerClick:
                ((IPointerClick)component).OnPointerClick(data);
                break;
            case PointerEventKind.PointerEnter:
                ((IPointerEnter)component).OnPointerEnter(data);
                break;
            case PointerEventKind.PointerExit:
                ((IPointerExit)component).OnPointerExit(data);
                break;
            case PointerEventKind.InitializePotentialDrag:
                ((IPotentialDrag)component).OnInitializePotentialDrag(data);
                break;
            case PointerEventKind.BeginDrag:
                ((IBeginDrag)component).OnBeginDrag(data);
                break;
            case PointerEventKind.Drag:
                ((IDrag)component).OnDrag(data);
                break;
            case PointerEventKind.EndDrag:
                ((IEndDrag)component).OnEndDrag(data);
                break;
            default:
                ((IScroll)component).OnScroll(data);
                break;
        }
    }
}
