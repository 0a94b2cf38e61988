namespace Veltrane.Model;

/// <summary>What menus, stage lists and rewards know of a dungeon. Its battle is a <see cref="ZVMDungeonTemplet"/>.</summary>
[TableRecord]
public sealed partial class ZVMDungeonTempletBase : IZVMTemplet
{
    /// <summary>The phase groups in which the dungeon is fought.</summary>
    [NotRead]
    public HashSet<ZVMPhaseGroupTemplet> phaseReferences = [];

    public int m_DungeonID;
    public string m_DungeonStrID = "";

    /// <summary>The file with the battle.</summary>
    public string m_DungeonTempletFileName = "";

    public string m_DungeonMapStrID = "";
    public string m_BattleConditionStrID = "";

    [NotRead]
    public string m_MusicName = "";

    /// <summary>Seconds, like the one below.</summary>
    public float m_fGameTime = 180;

    /// <summary>Remaining time below which cost comes faster.</summary>
    public float m_fDoubleCostTime = 60;

    public ZVM_DUNGEON_TYPE m_DungeonType = ZVM_DUNGEON_TYPE.NDT_BOSS_KILL;
    public bool m_bNoShuffleDeck;

    /// <summary>Units can be deployed again and again.</summary>
    public bool m_bDeckReuse = true;

    /// <summary>How many units team A can have on the field at the same time; 0 for any number.</summary>
    public int m_RespawnCountMaxSameTime;

    /// <summary>0 for none.</summary>
    public int m_UseEventDeck;

    public bool m_bBonus_Resource;
    public string m_DungeonName = "";
    public string m_DungeonDesc = "";
    public string m_DungeonIcon = "";
    public int m_DungeonLevel = 1;
    public int m_DGRecommendFightPower;
    public int m_DGLimitUserLevel;
    public string m_CutScenStrIDBefore = "";
    public string m_CutScenStrIDAfter = "";
    public DUNGEON_GAME_MISSION_TYPE m_DGMissionType_1;
    public int m_DGMissionValue_1;
    public DUNGEON_GAME_MISSION_TYPE m_DGMissionType_2;
    public int m_DGMissionValue_2;
    public int m_RewardUserEXP;
    public int m_RewardUnitEXP;
    public int m_RewardCredit_Min;
    public int m_RewardCredit_Max;
    public int m_RewardZeroduze_Min;
    public int m_RewardZeroduze_Max;
    public int m_RewardInformation_Min;
    public int m_RewardInformation_Max;
    public ZVM_WARFARE_GAME_UNIT_DIE_TYPE m_ZVM_WARFARE_GAME_UNIT_DIE_TYPE;

    /// <summary>How many times its rewards can be multiplied in one operation.</summary>
    public int m_RewardMultiplyMax = 1;

    public string m_Intro = "";
    public string m_Outro = "";

    [NotRead]
    public List<DungeonReward> m_listDungeonReward = [];

    /// <summary>How a unit leaves the warfare map after it was beaten in this dungeon.</summary>
    public enum ZVM_WARFARE_GAME_UNIT_DIE_TYPE
    {
        NWGUDT_EXPLODE,
        NWGUDT_RUNAWAY,
    }

    public int Key => m_DungeonID;

    /// <summary>The stage in which this dungeon is fought.</summary>
    public ZVMStageTemplet? StageTemplet { get; set; }

    public ZVMBattleConditionTemplet? BattleCondition { get; private set; }

    public ZVMDungeonEventDeckTemplet? EventDeckTemplet { get; private set; }

    public string DebugName => $"[{m_DungeonID}] {m_DungeonStrID}";

    public string DungeonName => m_DungeonName;

    public bool BonusResult => m_bBonus_Resource;

    public bool IsPhaseDungeon() => phaseReferences.Count > 0;

    public void AddReference(ZVMPhaseGroupTemplet phaseGroupTemplet) => phaseReferences.Add(phaseGroupTemplet);

    public bool HasCutscen() => m_CutScenStrIDBefore.Length > 0 || m_CutScenStrIDAfter.Length > 0;

    public bool IsUsingEventDeck() => m_UseEventDeck != 0;

    /// <summary>What the first clear of its stage grants.</summary>
    public FirstRewardData GetFirstRewardData() => StageTemplet?.GetFirstRewardData() ?? FirstRewardData.Empty;

    public int DecideRewardCredit() => Decide(m_RewardCredit_Min, m_RewardCredit_Max);

    public int DecideRewardZeroduze() => Decide(m_RewardZeroduze_Min, m_RewardZeroduze_Max);

    public int DecideRewardInfomation() => Decide(m_RewardInformation_Min, m_RewardInformation_Max);

    /// <summary>Draws a number; both ends can come up.</summary>
    static int Decide(int min, int max) => RandomGenerator.Range(min, max + 1);
}
