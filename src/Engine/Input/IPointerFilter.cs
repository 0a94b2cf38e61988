namespace Veltrane.Engine;

/// <summary>A handler that takes only some kinds of events and leaves the others to the objects above it.</summary>
public interface IPointerFilter
{
    bool Takes(PointerEventKind kind);
}
