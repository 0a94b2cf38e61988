namespace Veltrane.Engine;

/// <summary>Takes drags: the pointer's movements go to the object until the release, even where its picture moves to another parent.</summary>
public interface IDrag
{
    void OnDrag(PointerEventData eventData);
}
