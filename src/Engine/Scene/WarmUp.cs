using System.Reflection;
using System.Runtime.CompilerServices;

namespace Veltrane.Engine;

/// <summary>
/// Most of what a screen's first opening costs is the runtime's: loading types, finding or compiling their code, answering reflection.
/// A worker has that done while the player looks at something else. It runs no code of the game, so it cannot disturb it.
/// </summary>
public static class WarmUp
{
    const BindingFlags Own =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    static bool hasBegun;

    /// <summary>Starts the warm-up of the engine and these projects. Later calls do nothing.</summary>
    public static void Begin(params Assembly[] projects)
    {
        if (!hasBegun)
        {
            hasBegun = true;
            // A fault on a thread of its own would end the program.
            new Thread(() => Guard.Run("Warm-up", () => Run([typeof(WarmUp).Assembly, .. projects])))
            {
                IsBackground = true,
                Name = "Warm-up",
            }.Start();
        }
    }

    internal static void PrepareMethods(Type type)
    {
        var arguments = Array.ConvertAll(type.GenericTypeArguments, static argument => argument.TypeHandle);
        foreach (var method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)))
        {
            if (!method.IsAbstract && !method.ContainsGenericParameters && !method.Attributes.HasFlag(MethodAttributes.PinvokeImpl))
            {
                RuntimeHelpers.PrepareMethod(method.MethodHandle, arguments);
            }
        }
    }

    static void Run(Assembly[] projects)
    {
        var types = projects
            .SelectMany(static project => project.GetTypes())
            .Where(static type => !type.ContainsGenericParameters)
            .ToList();
        foreach (var type in types.Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(Component))))
        {
            ClassSchema.Of(type).Prepare();
            ComponentKind.Of(type);
        }

        foreach (var type in types.Where(static type => !type.IsSubclassOf(typeof(Delegate))))
        {
            PrepareMethods(type);
        }
    }
}
