using System.Numerics;

namespace Veltrane.Engine;

/// <summary>One pointer's press, drag and the objects that it is over.</summary>
sealed class PointerTracker(int id)
{
    readonly PointerEventData data = new() { PointerId = id };
    readonly List<SceneObject> over = [];
    SceneObject? clickTarget;
    (SceneObject Target, Vector2 Position, double Moment)? lastClick;
    bool isDown;
    bool known;

    /// <summary>The press has ended an edit, and what was typed is awaiting its answer. No handler has heard of the press yet.</summary>
    bool isHeldBack;

    /// <summary>Where a press that is held back has been let go since.</summary>
    Vector2? liftedAt;

    public int Id => id;

    static bool IsCovered => PointerEvents.WaitCover is { IsActive: true };

    /// <summary>The platform still reports this pointer.</summary>
    public bool IsReported { get; set; }

    public void Step(in Pointer pointer, Vector2 wheel)
    {
        if (isHeldBack)
        {
            liftedAt ??= pointer.IsDown ? null : pointer.Position;
            if (IsCovered)
            {
                return;
            }

            CatchUp(pointer.IsDown);
        }

        PointAt(pointer.Position);
        data.ScrollDelta = wheel;
        if (pointer.IsDown && !isDown)
        {
            Press();
        }

        if (isDown)
        {
            Move();
        }

        if (!pointer.IsDown && isDown)
        {
            Release();
        }

        if (wheel != Vector2.Zero)
        {
            PointerHandlers.Send(PointerHandlers.Find(data.HitObject, PointerEventKind.Scroll), PointerEventKind.Scroll, data);
        }
    }

    /// <summary>The finger left the screen: what it held is let go, and nothing is under it any more.</summary>
    public void Leave()
    {
        if (isDown)
        {
            Release();
        }

        Hover(null);
    }

    void PointAt(Vector2 position)
    {
        data.Delta = known ? position - data.Position : Vector2.Zero;
        data.Position = position;
        known = true;
        data.HitObject = PointerEvents.HitAt(position);
        Hover(data.HitObject);
    }

    void Press()
    {
        isDown = true;
        data.PressPosition = data.Position;
        data.IsDragging = false;
        data.UseDragThreshold = true;
        clickTarget = PointerHandlers.Find(data.HitObject, PointerEventKind.PointerClick);
        if (IsRestOfDoubleClick())
        {
            // Whoever clicks on in a hurry, through a talk or a row of messages, gets through with the next one.
            (clickTarget, lastClick) = (null, null);
            return;
        }

        // The handlers below may take the selection again, so it has to be lost first.
        var selected = Selection.Current;
        Selection.Set(Selection.Below(data.HitObject));
        data.DeselectedObject = ReferenceEquals(selected, Selection.Current) ? null : selected;
        if (clickTarget is not null && data.DeselectedObject is not null && IsCovered)
        {
            (isHeldBack, liftedAt) = (true, null);
            return;
        }

        Land();
    }

    /// <summary>
    /// The answer is there. What was pressed, if it still lies there, hears of press and release now, as if the player had waited. So two
    /// requests are never under way at once, and nothing is done twice. Clicks on the cover stay without effect.
    /// </summary>
    void CatchUp(bool isDownAgain)
    {
        isHeldBack = false;
        PointAt(data.PressPosition);
        if (ReferenceEquals(clickTarget, PointerHandlers.Find(data.HitObject, PointerEventKind.PointerClick)))
        {
            Land();
        }
        else
        {
            clickTarget = null;
        }

        if (liftedAt is { } position)
        {
            PointAt(position);
            Move();
            Release();
            isDown = isDownAgain;
        }
    }

    void Land()
    {
        var pressed = PointerHandlers.Find(data.HitObject, PointerEventKind.PointerDown);
        data.PressedObject = pressed ?? clickTarget;
        data.DragObject = PointerHandlers.Find(data.HitObject, PointerEventKind.Drag);
        PointerHandlers.Send(pressed, PointerEventKind.PointerDown, data);
        PointerHandlers.Send(data.DragObject, PointerEventKind.InitializePotentialDrag, data);
    }

    /// <summary>
    /// What has come to lie where the first click closed or opened something was not meant: it may well be a question's answer, or a
    /// button that costs something.
    /// </summary>
    bool IsRestOfDoubleClick() =>
        lastClick is var (target, position, moment)
        && !ReferenceEquals(target, clickTarget)
        && Time.UnscaledNow - moment < PointerEvents.DoubleClickSeconds
        && Vector2.Distance(position, data.Position) < PointerEvents.DragThreshold;

    void Move()
    {
        if (data.Delta == Vector2.Zero || data.DragObject is null || data.DragObject.IsDestroyed)
        {
            return;
        }

        if (!data.IsDragging)
        {
            if (data.UseDragThreshold && Vector2.Distance(data.Position, data.PressPosition) < PointerEvents.DragThreshold)
            {
                return;
            }

            StartDrag();
        }

        if (Vector2.Distance(data.Position, data.PressPosition) >= PointerEvents.DragThreshold)
        {
            // Whoever has dragged a map or a card has not clicked it. A hand that only trembles has.
            clickTarget = null;
        }

        PointerHandlers.Send(data.DragObject, PointerEventKind.Drag, data);
    }

    void StartDrag()
    {
        data.IsDragging = true;

        // A list that starts to move takes the finger from the button on it.
        if (!ReferenceEquals(data.PressedObject, data.DragObject))
        {
            PointerHandlers.Send(data.PressedObject, PointerEventKind.PointerUp, data);
            data.PressedObject = null;
            clickTarget = null;
        }

        PointerHandlers.Send(data.DragObject, PointerEventKind.BeginDrag, data);
    }

    void Release()
    {
        isDown = false;

        // Found before anybody hears of the release: a button then takes away the part that the pointer may be on.
        var clicked = PointerHandlers.Find(data.HitObject, PointerEventKind.PointerClick);
        clicked = ReferenceEquals(clicked, clickTarget) ? clicked : null;
        PointerHandlers.Send(data.PressedObject, PointerEventKind.PointerUp, data);
        PointerHandlers.Send(clicked, PointerEventKind.PointerClick, data);
        lastClick = clicked is null ? lastClick : (clicked, data.Position, Time.UnscaledNow);

        if (data.IsDragging)
        {
            data.IsDragging = false;
            PointerHandlers.Send(data.DragObject, PointerEventKind.EndDrag, data);
        }

        (data.PressedObject, data.DragObject, clickTarget) = (null, null, null);
    }

    /// <summary>
    /// Leaves, from the innermost, what the new hit no longer lies in, then enters the rest. A child that covers its parent so
    /// counts as inside it.
    /// </summary>
    void Hover(SceneObject? hit)
    {
        for (var i = over.Count - 1; i >= 0; i--)
        {
            if (over[i].IsDestroyed || hit is null || !hit.IsBelow(over[i]))
            {
                var left = over[i];
                over.RemoveAt(i);
                PointerHandlers.Send(left, PointerEventKind.PointerExit, data);
            }
        }

        var known = over.Count;
        for (var at = hit; at is not null; at = at.Parent)
        {
            if (!over.Contains(at))
            {
                over.Insert(known, at);
            }
        }

        for (var i = known; i < over.Count; i++)
        {
            PointerHandlers.Send(over[i], PointerEventKind.PointerEnter, data);
        }
    }
}
