namespace Veltrane.Client;

public enum CutUnitPosAction
{
    NONE = -1,
    PLACE,
    IN,
    OUT,

    /// <summary>From another slot.</summary>
    MOVE,

    /// <summary>Placed as a listener.</summary>
    DARK,
}
