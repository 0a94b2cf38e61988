namespace Veltrane.Model;

/// <summary>The static description of a unit, ship, operator, trophy, environment object or monster.</summary>
public sealed partial class ZVMUnitTempletBase : IZVMTemplet
{
    public int m_UnitID;
    public string m_UnitStrID = "";

    /// <summary>Shared by the upgrade steps of one ship.</summary>
    public int m_ShipGroupID;

    public ZVM_UNIT_TYPE m_ZVM_UNIT_TYPE;
    public ZVM_UNIT_STYLE_TYPE m_ZVM_UNIT_STYLE_TYPE = ZVM_UNIT_STYLE_TYPE.NUST_COUNTER;
    public ZVM_UNIT_STYLE_TYPE m_ZVM_UNIT_STYLE_TYPE_SUB;
    public ZVM_UNIT_ROLE_TYPE m_ZVM_UNIT_ROLE_TYPE;
    public ZVM_UNIT_GRADE m_ZVM_UNIT_GRADE;
    public bool m_bAwaken;
    public ZVM_FIND_TARGET_TYPE m_ZVM_FIND_TARGET_TYPE;

    /// <summary>What descriptions, icons and filters show; the battle follows the other one.</summary>
    public ZVM_FIND_TARGET_TYPE m_ZVM_FIND_TARGET_TYPE_Desc;

    public bool m_bTagPatrol;
    public bool m_bTagSwingby;
    public bool m_bTagRevenge;

    /// <summary>May be deployed anywhere on the lane.</summary>
    public bool m_bRespawnFreePos;

    public bool m_bAirUnit;
    public int m_ContractTime = 60;
    public int m_StarGradeMax = 1;

    /// <summary>Opens the unit's first release, in pickups.</summary>
    public string? m_FirstOpenTag;

    /// <summary>Opens the unit's regular release, in contracts.</summary>
    public string? m_BasicOpenTag;

    public string m_Title = "";
    public string m_Name = "";
    public string m_UnitDesc = "";
    public string m_TeamUp = "";

    /// <summary>The unit's battle table, which is read on first use.</summary>
    public string m_UnitTempletFileName = "";

    public string m_SpriteBundleName = "";
    public string m_SpriteName = "";
    public string m_SpriteMaterialName = "";
    public string m_SpriteBundleNameSub = "";
    public string m_SpriteNameSub = "";
    public string m_SpriteMaterialNameSub = "";
    public string m_FaceCardName = "";
    public string m_SpineIllustName = "";
    public string m_SpineSDName = "";
    public string m_MiniMapFaceName = "";
    public string m_MiniMapFaceNameSub = "";
    public string m_InvenIconName = "";
    public bool m_bExistVoiceBundle;
    public string m_CommonVoiceBundle = "";
    public bool m_bContractable = true;

    /// <summary>An enemy that no player ever owns.</summary>
    public bool m_bMonster;

    /// <summary>Granted when the unit is dismissed.</summary>
    public (int ItemId, int Count)[] m_OnRemoveItems = new (int, int)[ItemPairCount];

    /// <summary>Granted when the unit is extracted.</summary>
    public (int ItemId, int Count)[] m_OnExtractItems = new (int, int)[ItemPairCount];

    public (int ItemId, int Count) m_OnRemoveItemFromContract;
    public (int ItemId, int Count) m_OnExtractItemFromContract;

    /// <summary>Passive skill group of an operator.</summary>
    public int m_OprPassiveGroupID;

    /// <summary>By skill slot.</summary>
    public List<string> m_lstSkillStrID = [];

    /// <summary>The base form of a rearmament line, 0 for none.</summary>
    public int m_BaseUnitID;

    /// <summary>Within the line; 0 is the base form.</summary>
    public int m_RearmGrade;

    /// <summary>Damage taken does not change the unit's skill cooldowns.</summary>
    public bool m_StopDefaultCoolTime;

    /// <summary>Groups of acts that the unit performs in the office.</summary>
    public HashSet<string>? m_hsActGroup;

    /// <summary>A trophy that can stand in the office.</summary>
    public bool m_bDorm;

    public int Key => m_UnitID;

    public string Name => m_Name;

    public string Title => m_Title;

    public string TeamUp => m_TeamUp;

    public bool StopDefaultCoolTime => m_StopDefaultCoolTime;

    /// <summary>Ships go by their group, all others by their id.</summary>
    public string DebugName => $"[{(IsShip() ? m_ShipGroupID : m_UnitID)}]{m_UnitStrID}";

    public static ZVMUnitTempletBase? Find(int unitID) => ZVMTempletContainer<ZVMUnitTempletBase>.Find(unitID);

    public static ZVMUnitTempletBase? Find(string unitStrID) => ZVMTempletContainer<ZVMUnitTempletBase>.Find(unitStrID);

    public override string ToString() => $"[{m_UnitID}]{m_UnitStrID}";
}
