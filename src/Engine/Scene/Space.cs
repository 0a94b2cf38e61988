namespace Veltrane.Engine;

/// <summary>Whose axes a turn or a move goes by.</summary>
public enum Space
{
    World,
    Self,
}
