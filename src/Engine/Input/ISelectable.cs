namespace Veltrane.Engine;

/// <summary>A component whose object can be the selected one. A press on it selects it.</summary>
public interface ISelectable
{
    bool CanSelect { get; }

    void OnSelected();

    /// <summary>Comes before the press that took the selection away reaches its own handlers.</summary>
    void OnDeselected();
}
