/*
 * Searches this library and the running program by reflection for static methods, public or not,
 * that carry a given attribute.
 */
using System.Reflection;

namespace Veltrane.Roads;

/// <summary>Finds what features add to roads without editing a list.</summary>
static class Marked
{
    /// <summary>
    /// Distinct matters when both are one assembly, or each method would come twice.
    /// </summary>
    public static IEnumerable<MethodInfo> With<TAttribute>()
        where TAttribute : Attribute =>
        new[] { typeof(Marked).Assembly, Assembly.GetEntryAssembly()! }
            .Distinct()
            .SelectMany(static assembly => assembly.GetTypes())
            .SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(static method => method.IsDefined(typeof(TAttribute)));
}
