/*
 * Holds one material's item id and the experience, loyalty and credit that each used piece counts
 * for. LoadFromLua fills the numbers first; Join and Validate then work on them, Join to resolve
 * the item and Validate to reject values below 1.
 */
namespace Veltrane.Model;

/// <summary>What one item gives and costs in a negotiation.</summary>
public sealed class NegotiationMaterial(int index)
{
    int miscItemId;
    int exp;
    int loyalty;
    int credit;

    public int ItemId => miscItemId;

    public int Exp => exp;

    public int Loyalty => loyalty;

    public int Credit => credit;

    public ZVMItemMiscTemplet? ItemTemplet { get; private set; }

    public int Index => index;

    public void LoadFromLua(ZVMLua lua)
    {
        // The single & reads all four values even after one is missing, where && would stop at the
        // first failure.
        var complete =
            lua.GetData("ItemId", ref miscItemId)
            & lua.GetData("Exp", ref exp)
            & lua.GetData("Loyalty", ref loyalty)
            & lua.GetData("Credit", ref credit);
        if (!complete)
        {
            Log.Error("[Negotiation] loading material data failed.");
        }
    }

    public void Join()
    {
        // ItemTemplet stays null until this lookup, which needs the id that LoadFromLua read.
        ItemTemplet = ZVMItemManager.GetItemMiscTempletByID(miscItemId);
        if (ItemTemplet is null)
        {
            Log.ErrorAndExit($"[Negotiation] invalid material item id:{miscItemId}");
        }
    }

    public void Validate()
    {
        if (exp < 1)
        {
            Log.ErrorAndExit($"[Negotiaton] material has invalid exp. itemId:{miscItemId} exp:{exp}");
        }

        if (loyalty < 1)
        {
            Log.ErrorAndExit($"[Negotiaton] material has invalid loyalty. itemId:{miscItemId} loyalty:{loyalty}");
        }

        if (credit < 1)
        {
            Log.ErrorAndExit($"[Negotiaton] material has invalid credit. itemId:{miscItemId} credit:{credit}");
        }
    }
}
