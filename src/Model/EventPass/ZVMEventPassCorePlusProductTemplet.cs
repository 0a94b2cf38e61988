namespace Veltrane.Model;

/// <summary>The core pass with some levels on top.</summary>
public sealed class ZVMEventPassCorePlusProductTemplet : ZVMEventPassCoreProductTemplet
{
    public int PassExp;

    public override bool Load(ZVMLua lua) => Load(lua, "CorePassPlus") & lua.GetData("CorePassPlusExp", ref PassExp);
}
