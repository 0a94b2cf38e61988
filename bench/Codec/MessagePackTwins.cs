using System.Collections;
using System.Reflection;
using System.Reflection.Emit;
using MessagePack;

namespace Veltrane.Bench;

/// <summary>
/// The same records for MessagePack: classes with the same fields, numbered by its attributes, which is its fastest form.
/// </summary>
sealed class MessagePackTwins
{
    static readonly ConstructorInfo recordAttribute = typeof(MessagePackObjectAttribute).GetConstructor([typeof(bool)])!;
    static readonly ConstructorInfo keyAttribute = typeof(KeyAttribute).GetConstructor([typeof(int)])!;

    readonly ModuleBuilder module = AssemblyBuilder
        .DefineDynamicAssembly(new AssemblyName("Twins"), AssemblyBuilderAccess.Run)
        .DefineDynamicModule("Twins");

    readonly Dictionary<Type, TypeBuilder> builders = [];
    readonly Dictionary<Type, Type> twins = [];

    public object Copy(ISerializable record)
    {
        Define(record.GetType());
        foreach (var (type, builder) in builders)
        {
            twins.TryAdd(type, builder.CreateType());
        }

        return Copy(record, Finished(record.GetType()))!;
    }

    Type Define(Type type)
    {
        if (type.IsArray)
        {
            return Define(type.GetElementType()!).MakeArrayType();
        }

        if (type.IsGenericType)
        {
            return type.GetGenericTypeDefinition().MakeGenericType([.. type.GetGenericArguments().Select(Define)]);
        }

        return typeof(ISerializable).IsAssignableFrom(type) ? DefineRecord(type) : type;
    }

    TypeBuilder DefineRecord(Type type)
    {
        if (builders.TryGetValue(type, out var builder))
        {
            return builder;
        }

        builder = module.DefineType(type.FullName!, TypeAttributes.Public | TypeAttributes.Sealed);
        builder.SetCustomAttribute(new CustomAttributeBuilder(recordAttribute, [false]));
        builders.Add(type, builder);
        var key = 0;
        foreach (var field in RecordFiller.WiredFields(type))
        {
            builder
                .DefineField(field.Name, Define(field.FieldType), FieldAttributes.Public)
                .SetCustomAttribute(new CustomAttributeBuilder(keyAttribute, [key++]));
        }

        return builder;
    }

    Type Finished(Type type)
    {
        if (type.IsArray)
        {
            return Finished(type.GetElementType()!).MakeArrayType();
        }

        return type.IsGenericType
            ? type.GetGenericTypeDefinition().MakeGenericType([.. type.GetGenericArguments().Select(Finished)])
            : twins.GetValueOrDefault(type, type);
    }

    object? Copy(object? value, Type target)
    {
        if (value == null || value.GetType() == target)
        {
            return value;
        }

        if (value is ISerializable)
        {
            return CopyRecord(value, target);
        }

        if (target.IsArray)
        {
            return CopyArray((Array)value, target.GetElementType()!);
        }

        var copy = Activator.CreateInstance(target)!;
        var arguments = target.GetGenericArguments();
        if (copy is IDictionary map)
        {
            foreach (DictionaryEntry entry in (IDictionary)value)
            {
                map.Add(entry.Key, Copy(entry.Value, arguments[1]));
            }
        }
        else
        {
            var add = target.GetMethod("Add", arguments)!;
            foreach (var element in (IEnumerable)value)
            {
                add.Invoke(copy, [Copy(element, arguments[0])]);
            }
        }

        return copy;
    }

    object CopyRecord(object record, Type target)
    {
        var copy = Activator.CreateInstance(target)!;
        foreach (var field in RecordFiller.WiredFields(record.GetType()))
        {
            var twin = target.GetField(field.Name)!;
            twin.SetValue(copy, Copy(field.GetValue(record), twin.FieldType));
        }

        return copy;
    }

    Array CopyArray(Array source, Type element)
    {
        var copy = Array.CreateInstance(element, source.Length);
        for (var i = 0; i < source.Length; i++)
        {
            copy.SetValue(Copy(source.GetValue(i), element), i);
        }

        return copy;
    }
}
