namespace Veltrane.Model;

/// <summary>The purchase that opens the second track of rewards. It is paid with items.</summary>
public class ZVMEventPassCoreProductTemplet
{
    public string StrId = "";
    public string DescStrId = "";
    public ZVM_REWARD_TYPE PriceType;
    public int PriceId;
    public int PriceCount;

    public virtual bool Load(ZVMLua lua) => Load(lua, "CorePass");

    protected bool Load(ZVMLua lua, string prefix)
    {
        StrId = lua.GetText($"{prefix}StrID");
        return lua.GetData($"{prefix}DescStrID", ref DescStrId)
            & lua.GetData($"{prefix}PriceType", out PriceType)
            & lua.GetData($"{prefix}PriceID", ref PriceId)
            & lua.GetData($"{prefix}PriceCount", ref PriceCount);
    }
}
