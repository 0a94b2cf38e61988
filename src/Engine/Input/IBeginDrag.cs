namespace Veltrane.Engine;

/// <summary>Hears the start of a drag.</summary>
public interface IBeginDrag
{
    void OnBeginDrag(PointerEventData eventData);
}
