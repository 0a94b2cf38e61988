namespace Veltrane.Engine;

/// <summary>Hears the end of a drag, after release and click.</summary>
public interface IEndDrag
{
    void OnEndDrag(PointerEventData eventData);
}
