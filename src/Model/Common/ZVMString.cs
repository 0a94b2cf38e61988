using System.Text;

namespace Veltrane.Model;

public static class ZVMString
{
    [ThreadStatic]
    static StringBuilder? builder;

    /// <summary>The calling thread's builder, emptied. Finish with it before the thread asks again.</summary>
    public static StringBuilder GetBuilder() => (builder ??= new()).Clear();
}
