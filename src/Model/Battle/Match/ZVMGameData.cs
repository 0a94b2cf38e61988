namespace Veltrane.Model;

/// <summary>What a battle is about before it starts: place, rules and both teams.</summary>
public sealed partial class ZVMGameData : ISerializable
{
    public long m_GameUID;

    /// <summary>The last game unit id handed out. It travels, so that a follower goes on with the same numbers.</summary>
    public short m_GameUnitUIDIndex;

    /// <summary>The battle is hosted on this device.</summary>
    public bool m_bLocal;

    public ZVM_GAME_TYPE m_ZVM_GAME_TYPE;
    public int m_DungeonID;
    public bool m_bBossDungeon;
    public int m_WarfareID;
    public long m_RaidUID;

    /// <summary>Share, 0 to 1, by which team A gains respawn cost more slowly.</summary>
    public float m_fRespawnCostMinusPercentForTeamA;

    /// <summary>From 1 on, team A's ship skills are ready at the start.</summary>
    public int m_TeamASupply;

    public float m_fTeamAAttackPowerIncRateForWarfare;
    public List<string> m_lstTeamABuffStrIDListForRaid = [];

    /// <summary>Extra respawn cost per second.</summary>
    public float fExtraRespawnCostAddForA;

    /// <inheritdoc cref="fExtraRespawnCostAddForA"/>
    public float fExtraRespawnCostAddForB;

    public int m_TeamBLevelAdd;

    /// <summary>From 1 on, the level of all of team B's dungeon units.</summary>
    public int m_TeamBLevelFix;

    /// <summary>Remaining seconds below which cost comes 1.5 times as fast.</summary>
    public float m_fDoubleCostTime = 60;

    public int m_MapID;

    /// <summary>Buff level by battle condition.</summary>
    public Dictionary<int, int> m_BattleConditionIDs = [];

    public ZVMGameTeamData m_ZVMGameTeamDataA = new() { m_eZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_A1 };
    public ZVMGameTeamData m_ZVMGameTeamDataB = new() { m_eZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_B1 };

    /// <summary>Scratch list of the deck shuffles.</summary>
    public List<long> m_listUnitDeckTemp = [];

    public bool m_replay;

    // The keys are unit ids, ship groups, operator ids and again unit ids.
    public Dictionary<int, ZVMBanData> m_dicZVMBanData = [];
    public Dictionary<int, ZVMBanShipData> m_dicZVMBanShipData = [];
    public Dictionary<int, ZVMBanOperatorData> m_dicZVMBanOperatorData = [];
    public Dictionary<int, ZVMUnitUpData> m_dicZVMUpData = [];

    public string? m_ZVMGameStatRateID;

    /// <summary>What the authority gives to banned units.</summary>
    [NotWired]
    public List<string> m_BanUnitBuffStrIDs = [];
}
