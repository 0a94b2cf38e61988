namespace Veltrane.Engine;

/// <summary>Hears a pointer that goes down on the object.</summary>
public interface IPointerDown
{
    void OnPointerDown(PointerEventData eventData);
}
