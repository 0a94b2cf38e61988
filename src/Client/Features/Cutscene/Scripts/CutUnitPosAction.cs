namespace Veltrane.Client;

public enum CutUnitPosAction
{
    NONE = -1,
    PLACE,
    IN,
    OUT,

    /// <summary>Comes over from another slot.</summary>
    MOVE,

    /// <summary>Placed in the dark, as a listener.</summary>
    DARK,
}
