/*
 * Keeps the cutscene scripts and characters in memory and reads a script on first demand. Init
 * loads the list of script files and the characters; GetCutScenTemple then looks in the cache and,
 * on a miss, has LoadFromLUA_CutScene run the script and merge its rows through Add. A name that
 * is not in the file list is never opened, so Init must come first. The two templet dictionaries
 * refer to the same objects and have to be filled and cleared together. GetSelectionRoutes works
 * on scripts already in the cache and does not load them.
 */
namespace Veltrane.Client;

/// <summary>The cutscenes that there are and their characters. A script is read when it is first asked for.</summary>
public static class ZVCCutScenManager
{
    public const string USER_NICKNAME = "<usernickname>";
    const string ScriptBundle = "AB_SCRIPT_CUTSCENE";

    /// <summary>The functions in which scripts are written; it runs before each of them.</summary>
    const string StageDirections = "LUA_CUTSCENE_DIRECTIONS";

    /// <summary>
    /// Decides whether a row starts a cutscene or continues one; the dictionary by name below
    /// follows it.
    /// </summary>
    static readonly Dictionary<int, ZVCCutScenTemplet> m_dicZVCCutScenTempletByID = [];
    static readonly Dictionary<string, ZVCCutScenTemplet> m_dicZVCCutScenTempletByStrID = [];
    static readonly Dictionary<string, ZVCCutScenCharTemplet> m_dicZVCCutScenCharTempletByStrID = [];
    /// <summary>
    /// File name to kind, in the order of the file list, which GetCutScenTempletStrIDList passes
    /// on.
    /// </summary>
    static readonly OrderedDictionary<string, ZVC_CUTSCEN_TYPE> m_dicCutscenTypeByStrID = [];

    /// <summary>How the columns of the player's language end.</summary>
    public static string Language => ZVCStringTable.GetNationalPostfix(ZVCStringTable.GetNationalCode());

    /// <summary>
    /// The old entries are dropped first, because the loaders refuse a key that is already present.
    /// Names are read in the language of the moment, so after a change of language they stay as
    /// they were until this runs again.
    /// </summary>
    public static void Init()
    {
        Drop();
        LoadFromLUA_CutscenFileList("LUA_CUTSCENE_FILE_LIST");
        LoadFromLUA_CutSceneChar("LUA_CUTSCENE_CHAR_TEMPLET");
    }

    [DropsTables]
    internal static void Drop()
    {
        ClearCacheData();
        m_dicZVCCutScenCharTempletByStrID.Clear();
    }

    /// <summary>
    /// The file list and the characters stay, so scripts can be read again on demand without Init.
    /// Templets already handed out live on, but a later request gives a new object.
    /// </summary>
    public static void ClearCacheData()
    {
        m_dicZVCCutScenTempletByID.Clear();
        m_dicZVCCutScenTempletByStrID.Clear();
    }

    /// <param name="strID">Also the name of its file.</param>
    public static ZVCCutScenTemplet? GetCutScenTemple(string? strID)
    {
        if (string.IsNullOrEmpty(strID))
        {
            return null;
        }

        if (!m_dicZVCCutScenTempletByStrID.ContainsKey(strID) && !LoadFromLUA_CutScene(strID))
        {
            Log.Error($"m_dicZVCCutScenTempletByStrID Cannot find Key or not loaded : {strID}");
            return null;
        }

        // The file can be read and yet hold no cutscene of its own name, for instance when its
        // rows carry another m_CutScenStrID; the load then succeeds and this lookup still fails.
        if (!m_dicZVCCutScenTempletByStrID.TryGetValue(strID, out var templet))
        {
            Log.Error($"[{strID}] Cutscene LUA Compile Error!!!!");
        }

        return templet;
    }

    /// <summary>
    /// True when the name is cached already or when the file has brought in at least one new
    /// cutscene; false for a name outside the file list.
    /// </summary>
    public static bool LoadFromLUA_CutScene(string fileName)
    {
        if (!m_dicCutscenTypeByStrID.ContainsKey(fileName))
        {
            return false;
        }

        if (m_dicZVCCutScenTempletByStrID.ContainsKey(fileName))
        {
            return true;
        }

        using var lua = new ZVMLua();
        // Compared with the count at the end, so a failure at any step between, from opening a
        // file to an empty table, shows as no growth.
        var known = m_dicZVCCutScenTempletByStrID.Count;
        if (
            lua.LoadCommonPath(ScriptBundle, StageDirections, bAddCompiledLuaPostFix: true)
            && lua.LoadCommonPath(ScriptBundle, fileName, bAddCompiledLuaPostFix: true)
            && lua.OpenTable("m_dicZVCCutScenTempletByID")
        )
        {
            // Lua rows count from 1, and the first number without a row ends the loop, so rows
            // after a gap are not read.
            for (var row = 1; lua.OpenTable(row); row++)
            {
                Add(ZVCCutScenTemplet.LoadFromLUA(lua, row));
                lua.CloseTable();
            }
        }

        return m_dicZVCCutScenTempletByStrID.Count > known;
    }

    public static ZVCCutScenCharTemplet? GetCutScenCharTempletByStrID(string strID)
    {
        if (FindCharacter(strID) is null)
        {
            Log.Error($"m_dicZVCCutScenCharTempletByStrID Cannot find Key: {strID}");
        }

        return FindCharacter(strID);
    }

    /// <summary>Null for a missing character, which is not logged.</summary>
    public static ZVCCutScenCharTemplet? FindCharacter(string strID) => m_dicZVCCutScenCharTempletByStrID.GetValueOrDefault(strID);

    public static List<string> GetCutScenTempletStrIDList(ISet<ZVC_CUTSCEN_TYPE>? leftOut = null) =>
        [.. from file in m_dicCutscenTypeByStrID where leftOut?.Contains(file.Value) != true select file.Key];

    /// <summary>
    /// Changes the list that is passed in. The comparison is case-sensitive, and a null filter
    /// removes nothing.
    /// </summary>
    public static void GetCutScenTempletStrIDListFilteringByStr(List<string> strIDs, string? filter) =>
        strIDs.RemoveAll(id => !id.Contains(filter ?? "", StringComparison.Ordinal));

    /// <summary>The options of the choice that begins at this cut.</summary>
    public static List<(string Mark, string Label)>? GetSelectionRoutes(int cutsceneID, int cutIndex)
    {
        if (!m_dicZVCCutScenTempletByID.TryGetValue(cutsceneID, out var templet))
        {
            return null;
        }

        // Neighbouring SELECT cuts form one choice. If cuts 4, 5 and 6 are options, index 4 gives
        // all three but index 5 gives two, so the caller has to pass the first. An index past the
        // end gives none and ends in the error below.
        var options = templet.m_listCutTemplet.Skip(cutIndex).TakeWhile(static cut => cut.m_Action == ZVCCutTemplet.eCutsceneAction.SELECT);
        if (!options.Any())
        {
            Log.Error("로직 오류 : 선택지가 아닌 곳에서 선택지 목록을 요청");
            return null;
        }

        return [.. options.Select(static cut => (cut.m_ActionStrKey ?? "", cut.m_Talk))];
    }

    /// <summary>
    /// A row holds one cut, and rows with the same m_CutScenID belong together: three rows with ID
    /// 7 become one templet with three cuts, in the order of the rows. The name is taken from the
    /// first of them.
    /// </summary>
    static void Add(ZVCCutScenTemplet row)
    {
        if (m_dicZVCCutScenTempletByID.TryAdd(row.m_CutScenID, row))
        {
            m_dicZVCCutScenTempletByStrID.TryAdd(row.m_CutScenStrID, row);
        }
        else
        {
            m_dicZVCCutScenTempletByID[row.m_CutScenID].AddCutTemplet(row);
        }
    }

    static void LoadFromLUA_CutscenFileList(string fileName)
    {
        // Drop leaves this list alone, so it is emptied here before it is filled again.
        m_dicCutscenTypeByStrID.Clear();
        TableFiles.ForEachRow(
            fileName,
            "m_hsCutscenFileName",
            static lua =>
            {
                var file = lua.GetText("m_CutScenFile");
                if (!m_dicCutscenTypeByStrID.TryAdd(file, lua.GetEnum("m_CutScenType", ZVC_CUTSCEN_TYPE.NCT_ETC)))
                {
                    Log.Error($"Duplicate CutscenFileList File Name: {file}");
                }
            }
        );
    }

    static void LoadFromLUA_CutSceneChar(string fileName) =>
        TableFiles.ForEachRow(
            fileName,
            "m_dicCutsceneCharTempletStrID",
            static lua =>
            {
                var character = ZVCCutScenCharTemplet.LoadFromLUA(lua);
                // The first row with an ID is kept; a later one is logged and ignored.
                if (!m_dicZVCCutScenCharTempletByStrID.TryAdd(character.m_CharStrID, character))
                {
                    Log.Error($"m_dicCutsceneCharTempletStrID Duplicate Key: {character.m_CharStrID}");
                }
            }
        );
}
