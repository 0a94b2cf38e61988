namespace Veltrane.Client;

/// <summary>Where modules draw random values. The game and its previews both count as run time, so here they always do.</summary>
public enum RandomState
{
    RuntimeOnly,
    EditorAndRuntime,
}
