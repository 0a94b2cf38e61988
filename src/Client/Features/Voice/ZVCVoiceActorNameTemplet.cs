namespace Veltrane.Client;

/// <summary>Who speaks a unit or a skin, in each voice language.</summary>
public static class ZVCVoiceActorNameTemplet
{
    static readonly Dictionary<string, Dictionary<ZVC_VOICE_CODE, string>> voiceActorList_v2 = [];

    public static void LoadFromLua() => Load("LUA_VOICE_ACTOR_NAME_TEMPLET_V2", voiceActorList_v2);

    public static void Load(string fileName, Dictionary<string, Dictionary<ZVC_VOICE_CODE, string>> actors)
    {
        actors.Clear();
        TableFiles.ForEachRow(
            fileName,
            "VOICE_ACTOR_NAME_TEMPLET",
            lua =>
            {
                var keys = new Dictionary<ZVC_VOICE_CODE, string>
                {
                    [ZVC_VOICE_CODE.NVC_KOR] = lua.GetText("Actor_Name_VKOR"),
                    [ZVC_VOICE_CODE.NVC_JPN] = lua.GetText("Actor_Name_VJPN"),
                    [ZVC_VOICE_CODE.NVC_CHN] = lua.GetText("Actor_Name_VCHN"),
                };
                if (lua.GetString("VOICE_ACTOR_NAME_StrID") is { Length: > 0 } id && !actors.TryAdd(id, keys))
                {
                    Log.Error($"voiceActorNameStrID: {id} already exist in LUA_VOICE_ACTOR_NAME_TEMPLET");
                }
            }
        );
    }

    public static string? FindVoiceActorKey(string? strID) =>
        voiceActorList_v2.GetValueOrDefault(strID ?? "")?.GetValueOrDefault(ZVCUIVoiceManager.CurrentVoiceCode);

    public static string? FindVoiceActorKeyFromBaseUnit(ZVMUnitTempletBase? unit) =>
        unit is { m_BaseUnitID: > 0 } ? FindVoiceActorKey(ZVMUnitManager.GetUnitTempletBase(unit.m_BaseUnitID)?.m_UnitStrID) : null;

    /// <summary>The skin's actor, else the unit's, else that of its base unit.</summary>
    public static string FindActorName(string? unitStrId, int skinId) =>
        ZVCVoiceActorStringTemplet.FindVoiceActorName(
            FindVoiceActorKey(ZVMSkinManager.GetSkinTemplet(skinId)?.m_SkinStrID) is { Length: > 0 } ofSkin ? ofSkin
            : FindVoiceActorKey(unitStrId) is { Length: > 0 } ofUnit ? ofUnit
            : FindVoiceActorKeyFromBaseUnit(ZVMUnitManager.GetUnitTempletBase(unitStrId ?? ""))
        );

    public static string FindActorName(ZVMUnitData? unitData) =>
        unitData is not null && ZVMUnitTempletBase.Find(unitData.m_UnitID) is { } unit
            ? FindActorName(unit.m_UnitStrID, unitData.m_SkinID)
            : ZVCVoiceActorStringTemplet.Nobody;

    public static string FindActorName(ZVMUnitTempletBase? unitTempletBase) => FindActorName(unitTempletBase?.m_UnitStrID, 0);

    public static string FindActorName(ZVMCollectionUnitTemplet? collectionUnitTemplet) =>
        FindActorName(collectionUnitTemplet?.m_UnitStrID, 0);
}
