namespace Veltrane.Engine;

/// <summary>Hears the release of a press that the object took, wherever the pointer is by then.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerEventData eventData);
}
