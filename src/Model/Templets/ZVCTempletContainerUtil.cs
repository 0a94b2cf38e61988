using System.Reflection;

namespace Veltrane.Model;

/// <summary>
/// Runs one pass over the containers of all record types, the client's included, in the order in which the types are
/// declared. A failure that a row raises ends the pass and reaches the caller.
/// </summary>
public static class ZVCTempletContainerUtil
{
    const string OwnAssemblies = "Veltrane.";

    static readonly Type[] containerTypes = ContainersOf(typeof(IZVMTemplet));
    static readonly Type[] containerTypesEx = ContainersOf(typeof(IZVMTempletEx));

    static readonly Action[] joins = Passes(containerTypes, "Join");
    static readonly Action[] postJoins = Passes(containerTypesEx, "PostJoin");
    static readonly Action[] validations = Passes(containerTypes, "Validate");
    static readonly Action[] drops = Passes(containerTypes, "Drop");

    public static void InvokeJoin() => Run(joins);

    public static void InvokePostJoin() => Run(postJoins);

    public static void InvokeValidate() => Run(validations);

    public static void InvokeDrop() => Run(drops);

    static void Run(Action[] passes)
    {
        foreach (var pass in passes)
        {
            pass();
        }
    }

    /// <summary>The model's own types come first, whatever was loaded first.</summary>
    internal static IEnumerable<Type> OwnTypes() =>
        AppDomain
            .CurrentDomain.GetAssemblies()
            .Where(assembly => assembly.GetName().Name!.StartsWith(OwnAssemblies, StringComparison.Ordinal))
            .OrderBy(assembly => assembly != typeof(IZVMTemplet).Assembly)
            .ThenBy(assembly => assembly.GetName().Name, StringComparer.Ordinal)
            .SelectMany(assembly => assembly.GetTypes());

    static Type[] ContainersOf(Type contract) =>
        [
            .. OwnTypes()
                .Where(type => type is { IsClass: true, ContainsGenericParameters: false } && contract.IsAssignableFrom(type))
                .Where(type => type.GetCustomAttribute<SkipDerivedClassJoinAttribute>(inherit: true) is null)
                .Select(type => typeof(ZVMTempletContainer<>).MakeGenericType(type)),
        ];

    static Action[] Passes(Type[] containers, string operation) =>
        [.. containers.Select(container => container.GetMethod(operation, Type.EmptyTypes)!.CreateDelegate<Action>())];
}
