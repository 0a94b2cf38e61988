/*
 * Adds rows to their type's container by key, without indexing text keys.
 */
namespace Veltrane.Model;

public static class ZVMTempletExt
{
    public static void AddToContainer<T>(this IEnumerable<T> templets)
        where T : class, IZVMTemplet => ZVMTempletContainer<T>.AddRange(templets);
}
