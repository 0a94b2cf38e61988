namespace Veltrane.Engine;

/// <summary>Hears a pointer come over the object or anything below it.</summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerEventData eventData);
}
