using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis;

namespace Veltrane.Generators;

/// <summary>Turns the public fields of a table record, inherited ones first, into the lines that read and copy them.</summary>
static class TableRecordReader
{
    public const string Attribute = "Veltrane.Model.TableRecordAttribute";

    public static TableRecord Read(INamedTypeSymbol type)
    {
        var fields = Columns(type).ToList();
        var loaders = Operations(type, "LoadFromLUA");
        return new TableRecord(
            type.ContainingNamespace.ToDisplayString(),
            type.Name,
            loaders.Count == 0 || loaders.Any(one => one is { IsStatic: false, Parameters.Length: 1 }) ? "ITableRecord" : "ICopiedRecord",
            loaders.Count == 0,
            Operations(type, "DeepCopyFromSource").Count == 0,
            new EquatableArray<string>(fields.Where(field => !Has(field, "NotReadAttribute")).SelectMany(Reading)),
            new EquatableArray<string>(fields.Where(field => !Has(field, "NotCopiedAttribute")).Select(Copying))
        );
    }

    static IEnumerable<IFieldSymbol> Columns(INamedTypeSymbol? type) =>
        type == null
            ? []
            : Columns(type.BaseType)
                .Concat(
                    type.GetMembers()
                        .OfType<IFieldSymbol>()
                        .Where(field => field is { IsStatic: false, IsConst: false, DeclaredAccessibility: Accessibility.Public })
                );

    static List<IMethodSymbol> Operations(ITypeSymbol type, string name) => type.GetMembers(name).OfType<IMethodSymbol>().ToList();

    static IEnumerable<string> Reading(IFieldSymbol field)
    {
        var older = field.GetAttributes().Where(one => one.AttributeClass?.Name == "OlderColumnAttribute");
        return older.Select(one => Reading(field, (string)one.ConstructorArguments[0].Value!)).Append(Reading(field, field.Name));
    }

    static string Reading(IFieldSymbol field, string key)
    {
        var (name, type) = (field.Name, field.Type);
        if (type.TypeKind == TypeKind.Enum)
        {
            return $"lua.Overlay(\"{key}\", ref {name});";
        }

        if (IsPlain(type))
        {
            return $"lua.GetData(\"{key}\", ref {name});";
        }

        if (IsRecord(type))
        {
            return $"lua.ReadRecord(\"{key}\", {(type.NullableAnnotation == NullableAnnotation.Annotated ? "ref " : "")}{name});";
        }

        if (type.GetMembers("LoadFromLua").Any())
        {
            return $"{name}.LoadFromLua(lua, \"{key}\");";
        }

        if (Element(type) is not { } element)
        {
            return $"#error {field.ContainingType.Name}.{name}: tables have no form for {type.ToDisplayString()}";
        }

        if (IsMade(element))
        {
            return $"lua.ReadRecords(\"{key}\", {name}, {element.Name}.LoadFromLUA);";
        }

        if (IsRecord(element))
        {
            return $"lua.{(IsReplaced(field) ? "ReplaceRecords" : "ReadRecords")}(\"{key}\", {name});";
        }

        return element.TypeKind == TypeKind.Enum ? $"lua.GetDataListEnum(\"{key}\", {name});" : $"lua.ReplaceList(\"{key}\", {name});";
    }

    static string Copying(IFieldSymbol field)
    {
        var (name, type) = (field.Name, field.Type);
        if (IsRecord(type) && type.NullableAnnotation == NullableAnnotation.Annotated)
        {
            return $"TableRecords.Copy(source.{name}, ref {name});";
        }

        if (type.GetMembers("DeepCopyFromSource").Any() || IsRecord(type))
        {
            return $"{name}.DeepCopyFromSource(source.{name});";
        }

        return Element(type) == null ? $"{name} = source.{name};" : $"TableRecords.Copy(source.{name}, {name});";
    }

    // Some records come from a factory, always complete.
    static bool IsMade(ITypeSymbol type) => IsRecord(type) && Operations(type, "LoadFromLUA").Any(one => one.IsStatic);

    static bool IsPlain(ITypeSymbol type) =>
        type.SpecialType
            is SpecialType.System_Boolean
                or SpecialType.System_Byte
                or SpecialType.System_Int16
                or SpecialType.System_Int32
                or SpecialType.System_Int64
                or SpecialType.System_Single
                or SpecialType.System_String;

    static bool IsRecord(ITypeSymbol type) => type.GetAttributes().Any(one => one.AttributeClass?.ToDisplayString() == Attribute);

    // A map is a collection of pairs, and no column.
    static ITypeSymbol? Element(ITypeSymbol type) =>
        type
            .AllInterfaces.Where(one => one.MetadataName == "ICollection`1")
            .Select(one => one.TypeArguments[0])
            .FirstOrDefault(element => element.Name != "KeyValuePair");

    static bool IsReplaced(IFieldSymbol field) => Has(field, "ReplacedAttribute") || Has(field.ContainingType, "ReplacedAttribute");

    static bool Has(ISymbol symbol, string attribute) => symbol.GetAttributes().Any(one => one.AttributeClass?.Name == attribute);
}
