using System.Reflection;

namespace Veltrane.Client;

public sealed partial class PatchChecker
{
    static readonly Assembly[] Program = [typeof(ZVMLua).Assembly, typeof(PatchChecker).Assembly];

    /// <summary>Lists in the log which of the program's types are a T. It makes none of them.</summary>
    public static IEnumerable<T> GetEnumerableOfType1<T>(params object[] constructorArgs)
        where T : class
    {
        foreach (var type in Program.SelectMany(static part => part.GetTypes()))
        {
            if (typeof(T).IsAssignableFrom(type))
            {
                EngineLog.Info(type.ToString());
            }

            if (type.Name == "ZVMFierceBossGroupTemplet")
            {
                EngineLog.Info($"equal name => {typeof(T).IsSubclassOf(type)}");
            }
        }

        return [];
    }
}
