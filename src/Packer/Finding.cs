namespace Veltrane.Packer;

/// <summary>One mistake in the content, printed as "file:line: message".</summary>
public readonly record struct Finding(string File, int Line, string Message)
{
    public override string ToString() => Line > 0 ? $"{File}:{Line}: {Message}" : $"{File}: {Message}";
}
