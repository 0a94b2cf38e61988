/*
 * A variable that holds a character and checks at each read whether it is destroyed, so that
 * readers get null instead of a dead reference.
 */
namespace Veltrane.Client;

public sealed class BTSharedOfficeCharacter : SharedVariable<ZVCOfficeCharacter?>
{
    /// <summary>Null once the character has left.</summary>
    public override ZVCOfficeCharacter? Value
    {
        get => base.Value is { IsDestroyed: false } present ? present : null;
        set => base.Value = value;
    }

    public static implicit operator BTSharedOfficeCharacter(ZVCOfficeCharacter value) => new() { Value = value };
}
