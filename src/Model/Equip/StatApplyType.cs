namespace Veltrane.Model;

public enum StatApplyType
{
    /// <summary>The option adds a value to its stat.</summary>
    Addable,

    /// <summary>The option adds a rate: 0.05 is five percent.</summary>
    Multipliable,
}
