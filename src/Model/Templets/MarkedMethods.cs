using System.Reflection;

namespace Veltrane.Model;

/// <summary>The static methods all over the game that carry a mark. The first call searches for them, for a tenth of a second.</summary>
static class MarkedMethods<TMark>
    where TMark : Attribute
{
    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Action[] methods =
    [
        .. ZVCTempletContainerUtil
            .OwnTypes()
            .SelectMany(static type => type.GetMethods(Statics))
            .Where(static method => method.IsDefined(typeof(TMark)))
            .Select(static method => method.CreateDelegate<Action>()),
    ];

    public static void Call()
    {
        foreach (var method in methods)
        {
            method();
        }
    }
}
