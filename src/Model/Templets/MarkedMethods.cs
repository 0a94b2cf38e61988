using System.Reflection;

namespace Veltrane.Model;

/// <summary>The static methods all over the game that carry a mark. Searching for them takes a tenth of a second.</summary>
static class MarkedMethods<TMark>
    where TMark : Attribute
{
    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Lazy<Action[]> Methods = new(static () =>
        [
            .. ZVCTempletContainerUtil
                .OwnTypes()
                .SelectMany(static type => type.GetMethods(Statics))
                .Where(static method => method.IsDefined(typeof(TMark)))
                .Select(static method => method.CreateDelegate<Action>()),
        ]
    );

    /// <summary>Spares the first call the search. Any thread may do it.</summary>
    public static void Find() => _ = Methods.Value;

    public static void Call()
    {
        foreach (var method in Methods.Value)
        {
            method();
        }
    }
}
