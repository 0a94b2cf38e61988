namespace Veltrane.Model;

/// <summary>
/// The signed-in player's whole record. It comes with the join reply; the handlers of later messages keep it current.
/// Records handed in are kept as they are, not copied.
/// </summary>
public sealed partial class ZVMUserData : ISerializable
{
    public long m_UserUID;

    /// <summary>By which others find the player.</summary>
    public long m_FriendCode;

    public string m_UserNickName = "";
    public int m_UserLevel = 1;

    /// <summary>Experience within the level.</summary>
    public int m_lUserLevelEXP;

    public ZVM_USER_AUTH_LEVEL m_eAuthLevel = ZVM_USER_AUTH_LEVEL.NORMAL_USER;
    public ZVMUserDateData m_ZVMUserDateData = new();
    public ZVMInventoryData m_InventoryData = new();
    public ZVMArmyData m_ArmyData = new();
    public ZVMUserOption m_UserOption = new();
    public Dictionary<int, ZVMDungeonClearData> m_dicZVMDungeonClearData = [];
    public ZVMWorldMapData m_WorldmapData = new();
    public Dictionary<int, ZVMWarfareClearData> m_dicZVMWarfareClearData = [];
    public ZVMShopData m_ShopData = new();
    public ZVMUserMissionData m_MissionData = new();

    /// <summary>By dungeon id.</summary>
    public Dictionary<int, ZVMVeltraneCaseData> m_dicZVMVeltraneCaseData = [];

    public ZVMCraftData m_CraftData = new();

    /// <summary>By <see cref="EpisodeCompleteKey"/>.</summary>
    public Dictionary<long, ZVMEpisodeCompleteData> m_dicEpisodeCompleteData = [];

    public PvpState m_PvpData = new();
    public PvpHistoryList m_SyncPvpHistory = new();
    public PvpHistoryList m_AsyncPvpHistory = new();

    /// <summary>The dive in progress.</summary>
    public ZVMDiveGameData? m_DiveGameData;

    /// <summary>The dive stages cleared since the last reset.</summary>
    public HashSet<int> m_DiveClearData = [];

    /// <summary>The dive stages ever cleared.</summary>
    public HashSet<int> m_DiveHistoryData = [];

    public ZVMAttendanceData m_AttendanceData = new();
    public UserState m_UserState;
    public List<ZVMCompanyBuffData> m_companyBuffDataList = [];
    public ZVMShadowPalace m_ShadowPalace = new();
    public ZVMBackgroundInfo? backGroundInfo = new();

    /// <summary>By unit id.</summary>
    public Dictionary<int, RecallHistoryInfo> m_RecallHistoryData = [];

    public ZVMUserData() => m_ArmyData.SetOwner(this);
}
