namespace Veltrane.Engine;

/// <summary>Hears a press and a release that both fell on the object.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerEventData eventData);
}
