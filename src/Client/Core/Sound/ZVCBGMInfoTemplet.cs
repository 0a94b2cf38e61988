namespace Veltrane.Client;

/// <summary>A piece of music that the player can choose for his lobby.</summary>
public sealed class ZVCBGMInfoTemplet : IZVMTemplet
{
    public int m_Idx;
    public string m_BgmID = "";
    public string m_BgmNameStringID = "";
    public string m_BgmAssetID = "";
    public string m_BgmCoverIMGID = "";
    int m_BgmVolume;

    public int Key => m_Idx;

    /// <summary>From 0 to 1.</summary>
    public float BGMVolume => m_BgmVolume * 0.01f;

    public static ZVCBGMInfoTemplet? Find(int key) => ZVMTempletContainer<ZVCBGMInfoTemplet>.Find(key);

    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVCBGMInfoTemplet>.Load("AB_SCRIPT", "LUA_BGM_INFO_TEMPLETE", "BGM_INFO_TEMPLETE", LoadFromLUA);

    public static ZVCBGMInfoTemplet? LoadFromLUA(ZVMLua lua)
    {
        var templet = new ZVCBGMInfoTemplet();
        return
            lua.GetData("IDX", ref templet.m_Idx)
            & lua.GetData("BgmID", ref templet.m_BgmID)
            & lua.GetData("BgmNameStringID", ref templet.m_BgmNameStringID)
            & lua.GetData("BgmAssetID", ref templet.m_BgmAssetID)
            & lua.GetData("BgmVolume", ref templet.m_BgmVolume)
            & lua.GetData("BgmCoverIMGID", ref templet.m_BgmCoverIMGID)
            ? templet
            : null;
    }
}
