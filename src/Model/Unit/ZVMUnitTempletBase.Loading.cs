/*
 * Builds a unit from one row of the unit tables. LoadFromLUA turns away rows that fail the version
 * check, then lets each Load method copy its own group of columns into the fields. Only the five
 * kinds read by LoadKind decide whether the unit is returned. What refers to other tables is
 * stored as a bare id or name here, and Join looks up the units, items and stats once the tables
 * are there.
 */
namespace Veltrane.Model;

// Reading a row of the unit tables.
public sealed partial class ZVMUnitTempletBase
{
    /// <summary>
    /// LoadItems addresses slots 0 and 1 by hand, so raising this number alone reads no further
    /// columns.
    /// </summary>
    const int ItemPairCount = 2;

    /// <summary>
    /// Column names count from 1, m_SkillStrID1 and so on up to MAX_SKILL_COUNT_PER_UNIT. They are
    /// built once, not again for each row.
    /// </summary>
    static readonly string[] SkillKeys = [.. Enumerable.Range(1, ZVMMain.MAX_SKILL_COUNT_PER_UNIT).Select(slot => $"m_SkillStrID{slot}")];

    public static ZVMUnitTempletBase? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMUnitTempletBase();
        // Kept until the end: an incomplete row still has its other columns read, and only then
        // gives null.
        var complete = templet.LoadKind(lua);
        templet.LoadTraits(lua);
        templet.LoadTexts(lua);
        templet.LoadAssets(lua);
        templet.LoadItems(lua);
        templet.LoadSkills(lua);
        templet.LoadGrowth(lua);
        return complete ? templet : null;
    }

    /// <summary>False when one of the five kinds that every unit needs is missing.</summary>
    bool LoadKind(ZVMLua lua)
    {
        // First of all columns, so that a row that is left out names the one it lacks.
        var complete =
            lua.GetData("m_ZVM_UNIT_TYPE", out m_ZVM_UNIT_TYPE)
            & lua.GetData("m_ZVM_UNIT_STYLE_TYPE", out m_ZVM_UNIT_STYLE_TYPE)
            & lua.GetData("m_ZVM_UNIT_ROLE_TYPE", out m_ZVM_UNIT_ROLE_TYPE)
            & lua.GetData("m_ZVM_UNIT_GRADE", out m_ZVM_UNIT_GRADE)
            & lua.GetData("m_ZVM_FIND_TARGET_TYPE", out m_ZVM_FIND_TARGET_TYPE);
        lua.GetData("m_UnitID", ref m_UnitID);
        lua.GetData("m_UnitStrID", ref m_UnitStrID);
        lua.GetData("m_ShipGroupID", ref m_ShipGroupID);
        // The sub style and the described target type are optional: each has NUST_INVALID or
        // NFTT_INVALID as its fallback and has no say in whether the row is complete.
        lua.GetData("m_ZVM_UNIT_STYLE_TYPE_SUB", out m_ZVM_UNIT_STYLE_TYPE_SUB, ZVM_UNIT_STYLE_TYPE.NUST_INVALID);
        lua.GetData("m_ZVM_FIND_TARGET_TYPE_Desc", out m_ZVM_FIND_TARGET_TYPE_Desc, ZVM_FIND_TARGET_TYPE.NFTT_INVALID);
        return complete;
    }

    void LoadTraits(ZVMLua lua)
    {
        lua.GetData("m_bAwaken", ref m_bAwaken);
        lua.GetData("m_bTagPatrol", ref m_bTagPatrol);
        lua.GetData("m_bTagSwingby", ref m_bTagSwingby);
        lua.GetData("m_bTagRevenge", ref m_bTagRevenge);
        lua.GetData("m_bRespawnFreePos", ref m_bRespawnFreePos);
        lua.GetData("m_bAirUnit", ref m_bAirUnit);
        lua.GetData("m_ContractTime", ref m_ContractTime);
        lua.GetData("m_StarGradeMax", ref m_StarGradeMax);
        lua.GetData("m_FirstOpenTag", ref m_FirstOpenTag);
        lua.GetData("m_BasicOpenTag", ref m_BasicOpenTag);
        lua.GetData("m_bContractable", ref m_bContractable);
        lua.GetData("m_bMonster", ref m_bMonster);
        lua.GetData("m_StopDefaultCoolTime", ref m_StopDefaultCoolTime);
        lua.GetData("m_bDorm", ref m_bDorm);
        // Replaced only if the row has the list; otherwise the field keeps its initial value.
        if (lua.GetDataList("m_ActGroup", out List<string> groups))
        {
            m_hsActGroup = [.. groups];
        }
    }

    void LoadTexts(ZVMLua lua)
    {
        lua.GetData("m_Title", ref m_Title);
        lua.GetData("m_Name", ref m_Name);
        lua.GetData("m_UnitDesc", ref m_UnitDesc);
        lua.GetData("m_TeamUp", ref m_TeamUp);
    }

    void LoadAssets(ZVMLua lua)
    {
        lua.GetData("m_UnitTempletFileName", ref m_UnitTempletFileName);
        lua.GetData("m_SpriteBundleName", ref m_SpriteBundleName);
        lua.GetData("m_SpriteName", ref m_SpriteName);
        lua.GetData("m_SpriteMaterialName", ref m_SpriteMaterialName);
        lua.GetData("m_SpriteBundleNameSub", ref m_SpriteBundleNameSub);
        lua.GetData("m_SpriteNameSub", ref m_SpriteNameSub);
        lua.GetData("m_SpriteMaterialNameSub", ref m_SpriteMaterialNameSub);
        lua.GetData("m_FaceCardName", ref m_FaceCardName);
        lua.GetData("m_SpineIllustName", ref m_SpineIllustName);
        lua.GetData("m_SpineSDName", ref m_SpineSDName);
        lua.GetData("m_MiniMapFaceName", ref m_MiniMapFaceName);
        lua.GetData("m_MiniMapFaceNameSub", ref m_MiniMapFaceNameSub);
        lua.GetData("m_InvenIconName", ref m_InvenIconName);
        lua.GetData("m_bExistVoiceBundle", ref m_bExistVoiceBundle);
        lua.GetData("m_CommonVoiceBundle", ref m_CommonVoiceBundle);
    }

    /// <summary>
    /// The number in a column name is one above its slot, so m_OnRemoveItemID_1 goes to
    /// m_OnRemoveItems[0]. The contract items have fields of their own, because Join makes a single
    /// reward of each.
    /// </summary>
    void LoadItems(ZVMLua lua)
    {
        LoadItem(lua, "m_OnRemoveItemID_1", "m_OnRemoveItemCount_1", ref m_OnRemoveItems[0]);
        LoadItem(lua, "m_OnRemoveItemID_2", "m_OnRemoveItemCount_2", ref m_OnRemoveItems[1]);
        LoadItem(lua, "m_OnRemoveItemID_Contract", "m_OnRemoveItemCount_Contract", ref m_OnRemoveItemFromContract);
        LoadItem(lua, "m_OnExtractItemID_1", "m_OnExtractItemCount_1", ref m_OnExtractItems[0]);
        LoadItem(lua, "m_OnExtractItemID_2", "m_OnExtractItemCount_2", ref m_OnExtractItems[1]);
        LoadItem(lua, "m_OnExtractItemID_Contract", "m_OnExtractItemCount_Contract", ref m_OnExtractItemFromContract);
    }

    /// <summary>
    /// The pair is a value type, so it has to come by ref: a copy would take the values and leave
    /// the array slot or field unchanged. Ids are not checked here; the reward steps of Join do
    /// that.
    /// </summary>
    static void LoadItem(ZVMLua lua, string idKey, string countKey, ref (int ItemId, int Count) item)
    {
        lua.GetData(idKey, ref item.ItemId);
        lua.GetData(countKey, ref item.Count);
    }

    void LoadSkills(ZVMLua lua)
    {
        lua.GetData("m_OprPassiveGroupID", ref m_OprPassiveGroupID);
        foreach (var key in SkillKeys)
        {
            // Declared inside the loop, so that each key starts from an empty string and cannot
            // inherit the skill of the one before.
            var skill = "";
            // Missing and empty columns are skipped without a placeholder: with only m_SkillStrID1
            // and m_SkillStrID3 filled, the latter lands at index 1. An index in the list is
            // therefore not a slot number.
            if (lua.GetData(key, ref skill) && skill.Length > 0)
            {
                m_lstSkillStrID.Add(skill);
            }
        }
    }

    /// <summary>
    /// Both values are taken as they are, since the base unit may stand in a row not read yet;
    /// JoinBaseUnit checks them against each other later.
    /// </summary>
    void LoadGrowth(ZVMLua lua)
    {
        lua.GetData("m_BaseUnitID", ref m_BaseUnitID);
        lua.GetData("m_RearmGrade", ref m_RearmGrade);
    }
}
