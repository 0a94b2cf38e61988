/*
 * Holds the table of voice lines, grouped by occasion, and the player's choice of voice language.
 * Init fills the table, and the playing code reads it by type and tests each row with
 * CheckCondition. The language is read from the stored settings and checked against the content
 * tags; LoadLocalVoiceCode only returns it, while SetVoiceCode both applies and saves it.
 */
namespace Veltrane.Client;

/// <summary>What units and operators say on the game's occasions, and in which language.</summary>
public static partial class ZVCUIVoiceManager
{
    const string VOICE_PREF_KEY = "LOCAL_VOICE_CODE";
    const string DEFAULT_LANGUAGE_TAG = "DEFAULT_VOICE_";

    /// <summary>
    /// Rows keep the order in which they were read, which matters because the first row of a type
    /// sets the chance for all of them.
    /// </summary>
    static readonly OrderedDictionary<VOICE_TYPE, List<ZVCVoiceTemplet>> m_dicTempletByType = [];

    /// <summary>It picks the variant of the voice bundles, at the next start.</summary>
    public static ZVC_VOICE_CODE CurrentVoiceCode { get; set; }

    public static void Init()
    {
        // LoadLua only adds rows, so without this a second Init would list each line twice.
        m_dicTempletByType.Clear();
        LoadLua("LUA_VOICE_TEMPLET");
    }

    [DropsTables]
    internal static void Drop() => m_dicTempletByType.Clear();

    public static void LoadLua(string fileName) =>
        TableFiles.ForEachRow(
            fileName,
            "m_voiceTemplet",
            static lua =>
            {
                var templet = ZVCVoiceTemplet.LoadFromLUA(lua);
                m_dicTempletByType.TryAdd(templet.Type, []);
                m_dicTempletByType[templet.Type].Add(templet);
            }
        );

    public static List<ZVCVoiceTemplet> GetTemplets() => [.. m_dicTempletByType.Values.SelectMany(static rows => rows)];

    /// <summary>
    /// Hands out the table's own list, so callers must not change it. A type without rows gives a
    /// new empty one.
    /// </summary>
    public static List<ZVCVoiceTemplet> GetVoiceTempletByType(VOICE_TYPE type) => m_dicTempletByType.GetValueOrDefault(type) ?? [];

    public static List<ZVC_VOICE_CODE> GetAvailableVoiceCode() =>
        [.. from tag in ZVCLocalization.s_dicVoiceTag where ZVMContentsVersionManager.HasTag(tag.Key) orderby tag.Value select tag.Value];

    public static ZVC_VOICE_CODE LoadLocalVoiceCode()
    {
        var stored = (ZVC_VOICE_CODE)StoredSettings.Store.GetInt(VOICE_PREF_KEY, 0);
        var available = GetAvailableVoiceCode();
        // A stored code that is not available gives way to an available one with a default tag,
        // such as DEFAULT_VOICE_VJPN for NVC_JPN, then to the first available. With none available
        // the result is NVC_KOR, the zero value.
        return available.Contains(stored) ? stored : available.Where(IsDefault).Concat(available).FirstOrDefault();

        static bool IsDefault(ZVC_VOICE_CODE code) =>
            ZVMContentsVersionManager.HasTag(DEFAULT_LANGUAGE_TAG + ZVCLocalization.GetVariant(code).ToUpperInvariant());
    }

    public static void SetVoiceCode(ZVC_VOICE_CODE code)
    {
        CurrentVoiceCode = code;
        StoredSettings.Store.SetInt(VOICE_PREF_KEY, (int)code);
        StoredSettings.Store.Save();
    }

    public static string GetVoiceLanguageName(ZVC_VOICE_CODE code) => ZVCStringTable.GetString($"SI_PF_OPTION_VOICE_{code}");

    /// <summary>
    /// Limits are inclusive: level 50 meets a value of 50. An unlisted condition fails, so its line
    /// is not said.
    /// </summary>
    public static bool CheckCondition(ZVMUnitData unitData, VOICE_CONDITION condition, int value) =>
        condition switch
        {
            VOICE_CONDITION.VC_NONE => true,
            VOICE_CONDITION.VC_LIFETIME => unitData.isPermanentContract,
            VOICE_CONDITION.VC_LEVEL => unitData.m_UnitLevel >= value,
            VOICE_CONDITION.VC_DEVOTION => unitData.loyalty >= value,
            _ => false,
        };

    /// <summary>
    /// Operators know only the level; a line tied to VC_LIFETIME or VC_DEVOTION does not hold for
    /// them.
    /// </summary>
    public static bool CheckCondition(ZVMOperator operatorData, VOICE_CONDITION condition, int value) =>
        condition == VOICE_CONDITION.VC_NONE || (condition == VOICE_CONDITION.VC_LEVEL && operatorData.level >= value);
}
