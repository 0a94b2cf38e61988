namespace Veltrane.Engine;

/// <summary>Something wrong in a file that a person wrote, printed as "file:line: message".</summary>
public sealed record Mistake(string File, int Line, string Message)
{
    public override string ToString() => Line > 0 ? $"{File}:{Line}: {Message}" : $"{File}: {Message}";
}
