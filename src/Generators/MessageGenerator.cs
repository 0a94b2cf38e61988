using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Veltrane.Generators;

/// <summary>Writes the serialisation of messages and wire records from their field lists.</summary>
[Generator]
public sealed class MessageGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var messages = context
            .SyntaxProvider.CreateSyntaxProvider(
                static (node, _) => node is ClassDeclarationSyntax { BaseList: not null } or StructDeclarationSyntax { BaseList: not null },
                static (syntax, cancellation) => MessageTypeReader.Read(syntax, cancellation)
            )
            .Where(static message => message != null);

        context.RegisterSourceOutput(
            messages,
            static (output, message) =>
            {
                foreach (var problem in message!.Problems)
                {
                    output.ReportDiagnostic(problem.ToDiagnostic());
                }

                output.AddSource(message.FileName, MessageSource.Write(message));
            }
        );
    }
}
