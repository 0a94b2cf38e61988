namespace Veltrane.Client;

/// <summary>What the login screen shows and plays, for a time.</summary>
public sealed class ZVCLoginBackgroundTemplet : IZVMTemplet
{
    /// <summary>By the service's clock.</summary>
    DateTime startDate;

    DateTime endDate;

    public int ID;
    public string m_DateStrID = "";
    public string BundleName = "";
    public string AssetName = "";
    public string m_MusicName = "";

    /// <summary>Seconds into the music at which it begins.</summary>
    public float m_MusicStartTime;

    public int Key => ID;

    public DateTime StartDate => ZVMTime.LocalToUTC(startDate);

    public DateTime EndDate => ZVMTime.LocalToUTC(endDate);

    public bool IsEnabled => ZVCSynchronizedTime.IsEventTime(StartDate, EndDate);

    public static ZVCLoginBackgroundTemplet? Find(int key) => ZVMTempletContainer<ZVCLoginBackgroundTemplet>.Find(key);

    /// <summary>The first whose time it is.</summary>
    public static ZVCLoginBackgroundTemplet? GetNowTemplet() =>
        ZVMTempletContainer<ZVCLoginBackgroundTemplet>.Find(static templet => templet.IsEnabled);

    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVCLoginBackgroundTemplet>.Load("AB_SCRIPT", "LUA_LOGIN_BACKGROUND", "LOGIN_BACKGROUND", LoadFromLUA);

    public static ZVCLoginBackgroundTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVCLoginBackgroundTemplet();
        lua.GetData("StartDate", out templet.startDate, DateTime.MinValue);
        lua.GetData("EndDate", out templet.endDate, DateTime.MaxValue);
        lua.GetData("m_DateStrID", out templet.m_DateStrID, "");
        lua.GetData("m_MusicStartTime", out templet.m_MusicStartTime, 0);
        return
            lua.GetData("ID", ref templet.ID)
            & lua.GetData("BundleName", ref templet.BundleName)
            & lua.GetData("AssetName", ref templet.AssetName)
            & lua.GetData("m_MusicName", ref templet.m_MusicName)
            ? templet
            : null;
    }
}
