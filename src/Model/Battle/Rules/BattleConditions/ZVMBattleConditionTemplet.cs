namespace Veltrane.Model;

/// <summary>
/// A field effect of a battle: buffs for the side that uses it and for the other, and objects on the field. Flags, styles
/// and roles choose the units that get the buffs.
/// </summary>
public sealed partial class ZVMBattleConditionTemplet : IZVMTemplet
{
    public int m_BCondID;
    public string m_BCondStrID = "";
    public string m_BCondName = "";
    public string m_BCondDescription = "";
    public USE_CONTENT_TYPE m_UseContentsType;
    public string m_BCondInfoIcon = "";
    public string m_BCondWarfareIcon = "";
    public string m_BCondIngameIcon = "";

    /// <summary>An effect over the whole map.</summary>
    public string m_BCondMapStrID = "";

    /// <summary>Teams whose units always get the buffs. If there are any, only their ships do.</summary>
    public HashSet<string> m_hashAffectTeamUpID = [];

    public bool m_bAffectSHIP;
    public bool m_bAffectCOUNTER;
    public bool m_bAffectSOLDIER;
    public bool m_bAffectMECHANIC;
    public bool m_bAffectCORRUPT;

    /// <summary>Invalid: any.</summary>
    public ZVM_UNIT_ROLE_TYPE m_AffectUnitRole;

    public bool m_bHitLand;
    public bool m_bHitAir;

    /// <summary>Whatever their style, role and layer.</summary>
    public HashSet<int> m_hashAffectUnitID = [];
    public HashSet<int> m_hashIgnoreUnitID = [];

    /// <summary>Objects on side A and side B.</summary>
    public HashSet<string> m_listAllyBCondUnitStrID = [];
    public HashSet<string> m_listEnemyBCondUnitStrID = [];

    public float m_BoostResource;
    public HashSet<string> m_listAllyBuffStrID = [];
    public HashSet<string> m_listEnemyBuffStrID = [];

    /// <summary>What uses the condition.</summary>
    public enum USE_CONTENT_TYPE
    {
        UCT_BATTLE_CONDITION,
        UCT_DIVE_ARTIFACT,
        UCT_GUILD_DUNGEON_ARTIFACT,
        UCT_FIERCE_PENALTY,
    }

    public int Key => m_BCondID;

    public int BattleCondID => m_BCondID;

    public string BattleCondStrID => m_BCondStrID;

    public string BattleCondName => m_BCondName;

    public string BattleCondDesc => m_BCondDescription;

    public USE_CONTENT_TYPE UseContentsType => m_UseContentsType;

    public string BattleCondInfoIcon => m_BCondInfoIcon;

    public string BattleCondWFIcon => m_BCondWarfareIcon;

    public string BattleCondIngameIcon => m_BCondIngameIcon;

    public string BattleCondMapStrID => m_BCondMapStrID;

    public HashSet<string> AffectTeamUpID => m_hashAffectTeamUpID;

    public bool AffectSHIP => m_bAffectSHIP;

    public bool AffectCOUNTER => m_bAffectCOUNTER;

    public bool AffectSOLDIER => m_bAffectSOLDIER;

    public bool AffectMECHANIC => m_bAffectMECHANIC;

    public bool AffectCORRUPT => m_bAffectCORRUPT;

    public ZVM_UNIT_ROLE_TYPE AffectUnitRole => m_AffectUnitRole;

    public bool HitLand => m_bHitLand;

    public bool HitAir => m_bHitAir;

    public HashSet<int> hashAffectUnitID => m_hashAffectUnitID;

    public HashSet<int> hashIgnoreUnitID => m_hashIgnoreUnitID;

    public HashSet<string> AllyBCondUnitStrIDList => m_listAllyBCondUnitStrID;

    public float BoostResource => m_BoostResource;

    public HashSet<string> AllyBuffStrIDList => m_listAllyBuffStrID;

    public HashSet<string> EnemyBCondUnitStrIDList => m_listEnemyBCondUnitStrID;

    public HashSet<string> EnemyBuffStrIDList => m_listEnemyBuffStrID;

    public string DebugName => $"[{m_BCondID}]{m_BCondStrID}";
}
