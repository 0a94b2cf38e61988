/*
 * Reads the lines of each person from a Lua table and picks among them by action. GetNPCTempletDic
 * fills the static Lines at the first request and hands out the same dictionary until DropLines
 * empties it. GetNPCTempletList keeps the rows whose condition holds at that moment, and
 * GetNPCTemplet draws one of them. A subclass gives its NPCType, which decides whose lines the
 * instance members use.
 */
namespace Veltrane.Client;

/// <summary>Somebody who works in a facility. The lines of each are read when first asked for, and shared by all who show or voice them.</summary>
public abstract partial class ZVCUINPCBase : Component
{
    const string LUA_ASSET_BUNDLE_NAME = "AB_SCRIPT_NPC";

    static readonly Dictionary<NPC_TYPE, Dictionary<NPC_ACTION_TYPE, List<ZVCNPCTemplet>>> Lines = [];

    public string LUA_ASSET_NAME => LinesOf(NPCType);

    public abstract NPC_TYPE NPCType { get; }

    protected Dictionary<NPC_ACTION_TYPE, List<ZVCNPCTemplet>> m_dicNPCTemplet => GetNPCTempletDic(NPCType);

    /// <summary>
    /// An empty result is stored too, so a person whose script is missing is not looked for again
    /// until the lines are dropped. The dictionary is the shared one: whoever changes it changes it
    /// for everybody.
    /// </summary>
    public static Dictionary<NPC_ACTION_TYPE, List<ZVCNPCTemplet>> GetNPCTempletDic(NPC_TYPE npcType) =>
        Lines.TryGetValue(npcType, out var lines) ? lines : Lines[npcType] = LoadLines(LinesOf(npcType));

    /// <summary>
    /// Availability is tested at each call and not when loading, since the total payment can grow
    /// while the rows stay in memory. The rows of several actions are pooled: actions with 1 and 3
    /// available rows put 4 into the draw.
    /// </summary>
    public static List<ZVCNPCTemplet> GetNPCTempletList(NPC_TYPE npcType, params IEnumerable<NPC_ACTION_TYPE> actions) =>
        [.. actions.SelectMany(action => GetNPCTempletDic(npcType).GetValueOrDefault(action) ?? []).Where(static row => row.IsAvailable)];

    /// <summary>A random line for one of the actions.</summary>
    public static ZVCNPCTemplet? GetNPCTemplet(NPC_TYPE npcType, params IEnumerable<NPC_ACTION_TYPE> actions) =>
        GetNPCTempletList(npcType, actions) is { Count: > 0 } rows ? rows[ZVMRandom.Range(0, rows.Count)] : null;

    public ZVCNPCTemplet? GetNPCTemplet(NPC_ACTION_TYPE npcActionType) => GetNPCTemplet(NPCType, npcActionType);

    /// <summary>
    /// Also false when the action has rows but none of them is available now.
    /// </summary>
    public bool HasAction(NPC_ACTION_TYPE actionType) => GetNPCTempletList(NPCType, actionType).Count > 0;

    public abstract void Init(bool bUseIdleAnimation = true);

    public abstract void PlayAni(NPC_ACTION_TYPE actionType, bool bMute = false);

    public abstract void OpenTalk(bool bLeft, ZVC_UI_TALK_BOX_DIR dir, string talk, float fadeTime = 0);

    public abstract void CloseTalk();

    /// <summary>
    /// The names of NPC_TYPE are part of the asset names, so renaming a member breaks its loading:
    /// OPERATOR_LENA reads LUA_NPC_OPERATOR_LENA_TEMPLET. The empty name tells LoadLines that there
    /// is nothing to read.
    /// </summary>
    static string LinesOf(NPC_TYPE npcType) =>
        npcType switch
        {
            NPC_TYPE.NONE => "",
            NPC_TYPE.ASSISTANT_RAROZOVOZUR => "LUA_NPC_ASSISTANT_LEE_TEMPLET",
            _ => $"LUA_NPC_{npcType}_TEMPLET",
        };

    static Dictionary<NPC_ACTION_TYPE, List<ZVCNPCTemplet>> LoadLines(string luaAssetName)
    {
        Dictionary<NPC_ACTION_TYPE, List<ZVCNPCTemplet>> lines = [];
        using var lua = new ZVMLua();
        if (
            luaAssetName.Length == 0
            || !lua.LoadCommonPath(LUA_ASSET_BUNDLE_NAME, luaAssetName, bAddCompiledLuaPostFix: true)
            || !lua.OpenTable("m_dicNPCTemplet")
        )
        {
            return lines;
        }

        // Lua lists count from 1, and the first index without a table ends the loop. A row whose
        // action cannot be read is skipped, but its table is still closed, or the next index would
        // be sought inside it.
        for (var i = 1; lua.OpenTable(i); i++)
        {
            var row = new ZVCNPCTemplet();
            if (row.LoadLUA(lua))
            {
                lines.TryAdd(row.m_ActionType, []);
                lines[row.m_ActionType].Add(row);
            }

            lua.CloseTable();
        }

        lua.CloseTable();
        return lines;
    }

    [DropsTables]
    static void DropLines() => Lines.Clear();
}
