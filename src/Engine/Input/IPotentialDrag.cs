namespace Veltrane.Engine;

/// <summary>Hears a press that may become a drag, in time to switch the threshold off.</summary>
public interface IPotentialDrag
{
    void OnInitializePotentialDrag(PointerEventData eventData);
}
