using System.Collections.Generic;
using System.Linq;
using System.Threading;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Veltrane.Generators;

/// <summary>Finds the types whose <c>Serialize</c> is to be generated and reads their fields.</summary>
static class MessageTypeReader
{
    public static MessageType? Read(GeneratorSyntaxContext syntax, CancellationToken cancellation)
    {
        var declaration = (TypeDeclarationSyntax)syntax.Node;
        if (
            syntax.SemanticModel.GetDeclaredSymbol(declaration, cancellation) is not INamedTypeSymbol type
            || !IsSerializable(type)
            || WritesItself(type)
            || !IsFirstDeclaration(type, declaration, cancellation)
        )
        {
            return null;
        }

        var problems = new List<MessageProblem>();
        if (!declaration.Modifiers.Any(SyntaxKind.PartialKeyword))
        {
            problems.Add(MessageProblem.At(type, $"{type.Name} must be partial, or write Serialize by hand"));
        }

        var fields = MessageFieldReader.Read(type, problems);
        var parent = type.BaseType is { } baseType && IsSerializable(baseType) ? baseType : null;
        var open = type.IsSealed || type.IsValueType ? "" : "virtual ";
        return new MessageType(
            $"{type.ToDisplayString().Replace('<', '(').Replace('>', ')')}.g.cs",
            type.ContainingNamespace.IsGlobalNamespace ? null : type.ContainingNamespace.ToDisplayString(),
            new EquatableArray<string>(Declarations(declaration)),
            parent == null ? open : "override ",
            parent == null || WritesItself(parent) ? open : "override ",
            parent != null,
            new EquatableArray<MessageField>(fields),
            new EquatableArray<MessageProblem>(problems)
        );
    }

    // PERF: asked for every class and field of the project, so without building names.
    public static bool IsSerializable(ITypeSymbol type)
    {
        foreach (var one in type.AllInterfaces)
        {
            if (one is { Name: "ISerializable", ContainingNamespace: { Name: "Model", ContainingNamespace.Name: "Veltrane" } })
            {
                return true;
            }
        }

        return false;
    }

    static bool WritesItself(ITypeSymbol type) =>
        type.GetMembers("Serialize")
            .Any(member => member is IMethodSymbol { Parameters.Length: 1 } method && method.Parameters[0].Type.Name == "IPacketStream");

    // A type in several files is generated once, for the first of them that names a base.
    static bool IsFirstDeclaration(ITypeSymbol type, TypeDeclarationSyntax declaration, CancellationToken cancellation) =>
        type.DeclaringSyntaxReferences.Select(reference => reference.GetSyntax(cancellation))
            .First(node => node is TypeDeclarationSyntax { BaseList: not null }) == declaration;

    static IEnumerable<string> Declarations(TypeDeclarationSyntax declaration) =>
        declaration
            .AncestorsAndSelf()
            .OfType<TypeDeclarationSyntax>()
            .Reverse()
            .Select(one => $"partial {one.Keyword.Text} {one.Identifier.Text}{one.TypeParameterList}");
}
