using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// What a pointer does, as its handlers see it. Each pointer has one of these for all its events; code may make its own to ask what
/// lies at a place or to call handlers.
/// </summary>
public sealed class PointerEventData
{
    /// <summary>The number of the finger; 0 for the mouse.</summary>
    public int PointerId { get; set; }

    /// <summary>Pixels from the screen's lower left corner.</summary>
    public Vector2 Position { get; set; }

    public Vector2 PressPosition { get; set; }

    /// <summary>Movement in pixels since the last event.</summary>
    public Vector2 Delta { get; set; }

    /// <summary>Wheel steps; y grows away from the player.</summary>
    public Vector2 ScrollDelta { get; set; }

    /// <summary>The topmost object under the pointer.</summary>
    public SceneObject? HitObject { get; set; }

    /// <summary>The object that took the press.</summary>
    public SceneObject? PressedObject { get; set; }

    /// <summary>The object that the press took the selection from, such as a field whose edit it ended.</summary>
    public SceneObject? DeselectedObject { get; set; }

    /// <summary>The object that gets the drag.</summary>
    public SceneObject? DragObject { get; set; }

    public bool IsDragging { get; set; }

    /// <summary>Off: the first movement already starts the drag. Every press begins with it on.</summary>
    public bool UseDragThreshold { get; set; } = true;
}
