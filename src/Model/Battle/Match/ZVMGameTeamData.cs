namespace Veltrane.Model;

public sealed partial class ZVMGameTeamData : ISerializable
{
    public ZVM_TEAM_TYPE m_eZVM_TEAM_TYPE;
    public long m_LeaderUnitUID;
    public int m_UserLevel;
    public string? m_UserNickname;
    public int m_Tier;
    public int m_Score;
    public int m_WinStreak;
    public ZVMUnitData? m_MainShip;
    public ZVMOperator? m_Operator;

    /// <summary>0 for a team without a player.</summary>
    public long m_user_uid;

    public List<ZVMUnitData> m_listUnitData = [];

    /// <summary>Paid from a respawn cost of their own.</summary>
    public List<ZVMUnitData> m_listAssistUnitData = [];

    public List<ZVMUnitData> m_listEvevtUnitData = [];
    public List<ZVMUnitData> m_listEnvUnitData = [];
    public List<ZVMDynamicRespawnUnitData> m_listDynamicRespawnUnitData = [];
    public List<ZVMTacticalCommandData> m_listTacticalCommandData = [];
    public ZVMGameTeamDeckData m_DeckData = new();

    /// <summary>The HP with which the main ship starts outside PvP; 0 for full.</summary>
    public float m_fInitHP;

    public Dictionary<long, ZVMEquipItemData> m_ItemEquipData = [];
    public long m_FriendCode;
    public EmoticonPresetData m_emoticonPreset = new();
    public ZVMGuildSimpleData guildSimpleData = new();
}
