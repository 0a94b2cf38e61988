namespace Veltrane.Engine;

/// <summary>Hears a pointer leave the object and all below it, also while pressed.</summary>
public interface IPointerExit
{
    void OnPointerExit(PointerEventData eventData);
}
