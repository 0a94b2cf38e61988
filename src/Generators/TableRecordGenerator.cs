using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Veltrane.Generators;

/// <summary>Writes the reading and the copying of table records from their public fields.</summary>
[Generator]
public sealed class TableRecordGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var records = context.SyntaxProvider.ForAttributeWithMetadataName(
            TableRecordReader.Attribute,
            static (node, _) => node is ClassDeclarationSyntax,
            static (syntax, _) => TableRecordReader.Read((INamedTypeSymbol)syntax.TargetSymbol)
        );

        context.RegisterSourceOutput(records, static (output, record) => output.AddSource($"{record.Name}.Table.g.cs", record.ToSource()));
    }
}
