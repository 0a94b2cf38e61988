namespace Veltrane.Engine;

/// <summary>Hears the wheel.</summary>
public interface IScroll
{
    void OnScroll(PointerEventData eventData);
}
