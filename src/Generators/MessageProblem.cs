using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Veltrane.Generators;

/// <summary>A mistake in a message's declaration, shown at its place in the source.</summary>
sealed record MessageProblem(string Text, string Path, TextSpan Span, LinePositionSpan Lines)
{
    static readonly DiagnosticDescriptor descriptor = new(
        "VT0001",
        "Message that cannot travel",
        "{0}",
        "Wire",
        DiagnosticSeverity.Error,
        isEnabledByDefault: true
    );

    public static MessageProblem At(ISymbol symbol, string text)
    {
        var place = symbol.Locations[0];
        return new MessageProblem(text, place.SourceTree?.FilePath ?? "", place.SourceSpan, place.GetLineSpan().Span);
    }

    public Diagnostic ToDiagnostic() => Diagnostic.Create(descriptor, Location.Create(Path, Span, Lines), Text);
}
