using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Veltrane.Generators;

/// <summary>Lists the fields of a record in the order of their declaration, which is the wire order.</summary>
static class MessageFieldReader
{
    static readonly HashSet<string> lists = ["bool", "byte", "short", "int", "float", "long", "string"];
    static readonly HashSet<string> sets = ["short", "int", "string", "long"];
    static readonly HashSet<string> arrays = ["bool", "int", "long"];
    static readonly HashSet<string> keys = ["byte", "short", "int", "long", "string"];
    static readonly HashSet<string> maps = ["int int", "int float", "int long", "long int", "byte byte", "byte long"];

    public static IEnumerable<MessageField> Read(INamedTypeSymbol type, List<MessageProblem> problems)
    {
        var fields = new List<MessageField>();
        foreach (var field in type.GetMembers().OfType<IFieldSymbol>())
        {
            // The field behind an automatic property stands for the property.
            var declared = field.AssociatedSymbol ?? field;
            if (field.IsStatic || field.IsConst || Has(declared, "NotWiredAttribute"))
            {
                continue;
            }

            var read = Read(field.Type, declared);
            if (read == null)
            {
                problems.Add(MessageProblem.At(declared, $"{type.Name}.{declared.Name}: no form for {field.Type.ToDisplayString()}"));
            }
            else if (field.IsReadOnly)
            {
                problems.Add(MessageProblem.At(declared, $"{type.Name}.{declared.Name} is read-only, so nothing can be read into it"));
            }
            else
            {
                fields.Add(read);
            }
        }

        return fields;
    }

    static MessageField? Read(ITypeSymbol type, ISymbol declared)
    {
        var name = SyntaxFacts.GetKeywordKind(declared.Name) == SyntaxKind.None ? declared.Name : "@" + declared.Name;
        var isProperty = declared is IPropertySymbol;
        if (type.TypeKind == TypeKind.Enum)
        {
            return new MessageField(
                name,
                isProperty,
                "PutOrGetEnum",
                "Int",
                type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat)
            );
        }

        if (Has(declared, "AsHalfAttribute"))
        {
            return type.SpecialType == SpecialType.System_Single ? new MessageField(name, isProperty, "AsHalf", "Half", null) : null;
        }

        if (Word(type) is { } word)
        {
            return new MessageField(name, isProperty, "PutOrGet", word, null);
        }

        return Operation(type) is { } operation ? new MessageField(name, isProperty, operation, null, null) : null;
    }

    static string? Word(ITypeSymbol type) =>
        type.SpecialType switch
        {
            SpecialType.System_Boolean => "Bool",
            SpecialType.System_SByte => "SByte",
            SpecialType.System_Byte => "Byte",
            SpecialType.System_Int16 => "Short",
            SpecialType.System_UInt16 => "Ushort",
            SpecialType.System_Int32 => "Int",
            SpecialType.System_UInt32 => "Uint",
            SpecialType.System_Int64 => "Long",
            SpecialType.System_UInt64 => "Ulong",
            SpecialType.System_Single => "Float",
            SpecialType.System_Double => "Double",
            SpecialType.System_String => "String",
            SpecialType.System_DateTime => "DateTime",
            _ => type.ToDisplayString() == "System.TimeSpan" ? "TimeSpan" : null,
        };

    /// <summary>The overloaded operation for records and containers, or none where the codec has no such container.</summary>
    static string? Operation(ITypeSymbol type)
    {
        if (type is IArrayTypeSymbol { Rank: 1 } array)
        {
            return Holds(array.ElementType, arrays) || array.ElementType.SpecialType == SpecialType.System_Byte ? "PutOrGet" : null;
        }

        if (MessageTypeReader.IsSerializable(type) || type.ToDisplayString() == "System.Collections.BitArray")
        {
            return "PutOrGet";
        }

        if (type is not INamedTypeSymbol { TypeArguments.Length: > 0 } generic)
        {
            return null;
        }

        var element = generic.TypeArguments[0];
        return generic.Name switch
        {
            "List" or "HashSet" when element.TypeKind == TypeKind.Enum => "PutOrGetEnum",
            "List" when Holds(element, lists) => "PutOrGet",
            "HashSet" when Holds(element, sets) => "PutOrGet",
            "Dictionary" when IsMap(element, generic.TypeArguments[1]) => "PutOrGet",
            _ => null,
        };
    }

    static bool IsMap(ITypeSymbol key, ITypeSymbol value) =>
        MessageTypeReader.IsSerializable(value) ? keys.Contains(Name(key)) : maps.Contains($"{Name(key)} {Name(value)}");

    static bool Holds(ITypeSymbol element, HashSet<string> plain) =>
        MessageTypeReader.IsSerializable(element) || plain.Contains(Name(element));

    static string Name(ITypeSymbol type) => type.WithNullableAnnotation(NullableAnnotation.None).ToDisplayString();

    static bool Has(ISymbol symbol, string attribute) => symbol.GetAttributes().Any(one => one.AttributeClass?.Name == attribute);
}
