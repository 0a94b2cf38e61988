using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Veltrane.Engine;

/// <summary>
/// The component classes that layouts name. Each project has one namespace, called like its assembly, so a name is looked up there
/// without a walk over thousands of types.
/// </summary>
public static class ComponentTypes
{
    static readonly List<Assembly> Homes = [typeof(Component).Assembly];
    static readonly ConcurrentDictionary<string, Type?> Known = new();

    /// <summary>The game adds its own project at start.</summary>
    public static void AddHome(Assembly assembly)
    {
        if (!Homes.Contains(assembly))
        {
            // Its styles and texts register themselves there, and layouts may be read before any of its code has run.
            RuntimeHelpers.RunModuleConstructor(assembly.ManifestModule.ModuleHandle);
            Homes.Add(assembly);
            Known.Clear();
        }
    }

    public static Type? Find(string name) => FindClass(name) is { } type && type.IsSubclassOf(typeof(Component)) ? type : null;

    /// <summary>Any class that files may name.</summary>
    internal static Type? FindClass(string name) =>
        Known.GetOrAdd(
            name,
            static name =>
            {
                foreach (var home in Homes)
                {
                    if (home.GetType($"{home.GetName().Name}.{name}") is { IsAbstract: false } type)
                    {
                        return type;
                    }
                }

                return null;
            }
        );
}
