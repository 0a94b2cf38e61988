namespace Veltrane.Model;

/// <summary>An expression that the player can give a unit in the lobby.</summary>
public sealed partial class ZVMLobbyFaceTemplet : IZVMTemplet
{
    /// <summary>0 for none.</summary>
    public int reqLoyalty;

    /// <summary>The illustration's animation that shows the face.</summary>
    public string AnimationName = "";

    public string strFaceName = "";

    int key;

    public int Key => key;

    public static ZVMLobbyFaceTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        var templet = new ZVMLobbyFaceTemplet();
        var complete =
            cZVMLua.GetData("Key", ref templet.key)
            & cZVMLua.GetData("reqLoyalty", ref templet.reqLoyalty)
            & cZVMLua.GetData("AnimationName", ref templet.AnimationName)
            & cZVMLua.GetData("strFaceName", ref templet.strFaceName);
        return complete ? templet : null;
    }

    public bool CanUseFace(ZVMUnitData? unitData) =>
        reqLoyalty == 0 || (unitData is not null && (unitData.isPermanentContract || unitData.loyalty >= reqLoyalty));
}
