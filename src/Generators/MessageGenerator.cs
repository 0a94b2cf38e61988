using Microsoft.CodeAnalysis;

namespace Veltrane.Generators;

/// <summary>Writes the serialisation of messages and wire records from their field lists.</summary>
[Generator]
public sealed class MessageGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
    }
}
