/*
 * Takes a text snapshot of static state, so that two moments can be compared line by line. Take
 * reads the static fields of the types in both assemblies and hands each value to Add, which
 * recurses through collections and instance fields and writes a `path = value` line for each
 * simple value it reaches. HoldsState filters twice: the types Take starts from, and the objects
 * Add meets on the way. One set of visited objects is shared by the whole walk, so cycles end and
 * a shared object is reported under the first path that leads to it.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Veltrane.Roads.Tests;

/// <summary>
/// All that the game keeps in static fields and in what hangs on them, a line for each value. Left out are tables, screens, and the
/// player's record, which every sign-in replaces.
/// </summary>
static class KeptState
{
    /// <summary>
    /// DeclaredOnly leaves out inherited fields, so Add climbs the base types itself; that way it
    /// also reaches their private fields, and each just once.
    /// </summary>
    const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Assembly[] game = [typeof(ZVMUserData).Assembly, typeof(ZVCScenManager).Assembly];

    /// <summary>They serve whoever plays, and are never twice the same.</summary>
    static readonly Type[] machinery =
    [
        typeof(AssetBundleManager),
        typeof(Packet),
        typeof(PeriodWatch),
        typeof(ZVCAssetResourceManager),
        typeof(ZVCCamera),
        typeof(ZVCConnectGame),
        typeof(ZVCConnectLogin),
        typeof(ZVCEffectManager),
        typeof(ZVCLogManager),
        typeof(ZVCPacketObjectPool),
        typeof(ZVCPacketSender),
        typeof(ZVCSoundManager),
        typeof(ZVCSynchronizedTime),
        typeof(ZVCUIManager),
        typeof(ZVCUIManager.LoadedUIData),
        typeof(ZVCUIVoiceManager),
    ];

    public static List<string> Take()
    {
        // Compared by reference, so two separate objects that count as equal are both walked.
        var (lines, seen) = (new List<string>(), new HashSet<object>(ReferenceEqualityComparer.Instance));
        foreach (var type in game.SelectMany(static one => one.GetTypes()).Where(HoldsState))
        {
            foreach (var field in type.GetFields(Own | BindingFlags.Static).Where(static field => !field.IsLiteral))
            {
                Add(lines, seen, $"{type.Name}.{field.Name}", field.GetValue(null));
            }
        }

        return lines;
    }

    /// <summary>
    /// The static fields of an open generic type have no value to read, hence the first condition.
    /// </summary>
    static bool HoldsState(Type type) =>
        !type.ContainsGenericParameters
        && !type.IsDefined(typeof(CompilerGeneratedAttribute))
        && !type.IsAssignableTo(typeof(IZVMTemplet))
        && !machinery.Contains(type);

    static void Add(List<string> lines, HashSet<object> seen, string path, object? value)
    {
        // Fractions are timers and movement.
        if (
            value
            is null
                or float
                or double
                or byte[]
                or Delegate
                or MemberInfo
                or SceneObject
                or ZVMUserData
                or Component
                and not ZVCScenManager
        )
        {
            // `and` binds tighter than `or`, so the exception belongs to Component alone: the
            // scene manager is walked, other components end here.
            return;
        }

        var type = value.GetType();
        if (type.IsPrimitive || type.IsEnum || value is string or DateTime or TimeSpan)
        {
            // Elements of a list share its path: [3, 5] in T.f gives `T.f = 3` and `T.f = 5`,
            // without their positions.
            lines.Add($"{path} = {value}");
        }
        else if (!HoldsState(type) || (!type.IsValueType && !seen.Add(value)))
        {
            // Structs are not remembered, since each read boxes them into a new object.
            return;
        }
        else if (value is IEnumerable list)
        {
            foreach (var one in list)
            {
                Add(lines, seen, path, one);
            }
        }
        else if (type.IsGenericType || game.Contains(type.Assembly))
        {
            for (var of = type; of is not null && of != typeof(object) && of != typeof(Component); of = of.BaseType)
            {
                foreach (var field in of.GetFields(Own | BindingFlags.Instance))
                {
                    Add(lines, seen, $"{path}.{field.Name}", field.GetValue(value));
                }
            }
        }
    }
}
