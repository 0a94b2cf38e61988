using System.Runtime.CompilerServices;

namespace Veltrane.Model;

/// <summary>A text that is only put together when somebody reads it.</summary>
[InterpolatedStringHandler]
public ref struct DebugText
{
    DefaultInterpolatedStringHandler text;

    public DebugText(int literalLength, int formattedCount, out bool isRead)
    {
        isRead = IsRead = ModelCallbacks.LogFrom <= LogLevel.Info;
        if (isRead)
        {
            text = new(literalLength, formattedCount);
        }
    }

    internal bool IsRead { get; }

    internal readonly ReadOnlySpan<char> Text => text.Text;

    public void AppendLiteral(string value) => text.AppendLiteral(value);

    public void AppendFormatted<T>(T value) => text.AppendFormatted(value);

    public void AppendFormatted<T>(T value, string? format) => text.AppendFormatted(value, format);

    internal void Clear() => text.Clear();
}
