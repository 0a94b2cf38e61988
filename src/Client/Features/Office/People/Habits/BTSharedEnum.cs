namespace Veltrane.Client;

public abstract class BTSharedEnum<T>() : BTSharedZVCValue<T>(default)
    where T : struct, Enum
{
    /// <summary>Reads the value by its name or number.</summary>
    public override bool TryParse(string text)
    {
        var isKnown = Enum.TryParse(text, out T value);
        Value = isKnown ? value : Value;
        return isKnown;
    }
}
