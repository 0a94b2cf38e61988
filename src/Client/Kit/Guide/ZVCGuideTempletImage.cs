/*
 * Holds one page row, which names the asset to show and whether it is a sprite or a layout. Rows
 * that fail the content version check or lack a required field are dropped as null.
 */
namespace Veltrane.Client;

/// <summary>A page of the help guide or of a tutorial.</summary>
public sealed class ZVCGuideTempletImage : IZVMTemplet
{
    public int ID;

    public string ID_STRING = "";

    public string GUIDE_BUNDLE_PATH = "";

    public string GUIDE_IMAGE_PATH = "";

    /// <summary>False: the asset is a layout.</summary>
    public bool IsSprite = true;

    public int Key => ID;

    public static ZVCGuideTempletImage? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVCGuideTempletImage();
        // Read outside the chain below because it is optional: its result is ignored, so a missing
        // value does not reject the row.
        lua.GetData(nameof(IsSprite), ref row.IsSprite);
        var isWhole =
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData(nameof(ID), ref row.ID)
            && lua.GetData(nameof(ID_STRING), ref row.ID_STRING)
            && lua.GetData(nameof(GUIDE_BUNDLE_PATH), ref row.GUIDE_BUNDLE_PATH)
            && lua.GetData(nameof(GUIDE_IMAGE_PATH), ref row.GUIDE_IMAGE_PATH);
        return isWhole ? row : null;
    }
}
