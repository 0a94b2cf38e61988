using System.Runtime.CompilerServices;

namespace Veltrane.Model;

/// <summary>An item and how many of it: a price or a material.</summary>
public sealed class MiscItemUnit(int itemId, long count)
{
    public int ItemId => itemId;

    public long Count => count;

    public int Count32 => unchecked((int)count);

    /// <summary>Null before the join, and for an item that does not exist.</summary>
    public ZVMItemMiscTemplet? Templet { get; set; }

    /// <summary>The place is that of the table's own join, so that an error names the table.</summary>
    public void Join([CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        Templet = ZVMItemManager.GetItemMiscTempletByID(itemId);
        if (Templet is null)
        {
            ZVMTempletError.Add($"[MiscItemUnit] invalid miscItemId:{itemId}", file, line);
        }

        if (count <= 0)
        {
            ZVMTempletError.Add($"[MiscItemUnit] invalid itemCount:{count}", file, line);
        }
    }

    public override string ToString() => $"itemId:{itemId} itemCount:{count}";
}
