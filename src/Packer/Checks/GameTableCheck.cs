using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>The game's own classes read their tables, as at the start. Then they check what the tables say of each other.</summary>
sealed partial class GameTableCheck : IContentCheck
{
    public void Run(CheckedContent content, Findings findings)
    {
        var scripts = new NotingScripts(content.Assets.Where(static file => file.Extension == ".lua"))
        {
            [AnimationTable.Name] = AnimationTable.Write(content),
        };
        var (source, log) = (ZVMLua.Source, ModelCallbacks.Log);
        ZVMLua.Source = scripts;
        ZVMLua.Columns = new();
        var errors = new List<string>();
        var isLoading = true;
        ModelCallbacks.Log = (level, text, _) =>
        {
            if (level >= LogLevel.Error)
            {
                // Whoever puts rows together as they come does not always say whose they are.
                var place =
                    isLoading && scripts.AreOfAGame && !text.Contains("filename:", StringComparison.Ordinal)
                        ? $" filename:{scripts.Last}"
                        : "";
                errors.Add(SourcePosition().Replace(text, "") + place);
            }
        };
        try
        {
            GameTables.LoadFoundation();
            var tags = ServedTags.Load();
            ZVMCommonConst.LoadFromLUA("LUA_COMMON_CONST");
            ZVCClientConst.LoadFromLUA("LUA_CLIENT_CONST");
            ZVCLoginBackgroundTemplet.LoadFromLua();
            GameTables.Load();
            ClientTables.Load();
            isLoading = false;
            if (scripts.AreOfAGame && !errors.Exists(IsCause))
            {
                JoinAndValidate(tags);
                scripts[StoryTable.Name] = content.Stories = StoryTable.Write();
                scripts[ThemeTable.Name] = content.Themes = ThemeTable.Write(content, findings);
                ClientTables.LoadLateOnes();
                NoteTargets(content);
                BattleTables.Check(content);
                new SkillTexts(content, findings).Check();
                new ConditionReach(content, findings).Check();
                CutsceneScripts.Check(content);
                CheckSpeech();
                ZVMWarfareTemplet.ValidateAllServerOnly();
                ZVMFierceBossGroupTemplet.ValidateGameServerOnly();
                // Last, when everybody has read what he reads.
                ReportUnread(ZVMLua.Columns);
            }
        }
        catch (DuplicateKeyException fault)
        {
            errors = [fault.Message];
        }
        finally
        {
            GameTables.Drop();
            ZVMContentsVersionManager.Drop();
            (ZVMLua.Source, ZVMLua.Columns, ModelCallbacks.Log) = (source, null, log);
        }

        // Without the rows of such a table, hundreds that name them would seem wrong.
        errors = scripts.AreOfAGame && errors.Exists(IsCause) ? errors.FindAll(IsCause) : errors;
        errors.ForEach(error => Add(error, scripts, findings));
        foreach (var name in scripts.AreOfAGame ? scripts.Absent : [])
        {
            findings.Add($"There is no table {name}.lua");
        }
    }

    /// <summary>Not of a table that is absent: the others are still worth reading about.</summary>
    static bool IsCause(string error) =>
        error.Contains("the id repeats", StringComparison.Ordinal)
        || (error.Contains("Lua parse Error", StringComparison.Ordinal) && !error.Contains(": no script ", StringComparison.Ordinal));

    static void JoinAndValidate(ServedTags tags)
    {
        GameTables.Join();
        GameTables.RenewIntervals();
        // The open tags are set, since much is checked only where players can get at it.
        ZVMOpenTagManager.SetTagList(tags.Open);
        GameTables.Validate();
        ZVMConst.Validate();
        ZVMTempletError.Visit("LUA_COMMON_CONST", ZVMCommonConst.Validate);
        ZVMMissionManager.CheckValidation();
        ZVMAttendanceManager.Validate();
    }

    /// <summary>Whoever joins says something, and so does he when a battle is over or his salary is talked about.</summary>
    static void CheckSpeech()
    {
        foreach (
            var unit in ZVMUnitTempletBase.Values.Where(static unit => !unit.m_bMonster && unit.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SYSTEM)
        )
        {
            if (ZVCDescMgr.Find(unit.m_UnitID, 0) is null)
            {
                Log.Error($"{unit.m_UnitStrID} has no speech bubbles. filename:LUA_DESC_TEMPLET");
            }

            var hasSalary = unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL && !unit.IsTrophy();
            if (hasSalary && ZVCNegotiateManager.GetSpeechTemplet(unit.m_UnitID, 0) is null)
            {
                Log.Error($"{unit.m_UnitStrID} says nothing in salary talks. filename:LUA_NEGOTIATE_SPEECH");
            }
        }
    }

    static void ReportUnread(TableColumns columns)
    {
        foreach (var (column, place) in columns.Unread.Where(static one => !OfOthers().IsMatch(one.Column)))
        {
            Log.Error($"Nobody reads {column}: it is misspelt, or does nothing. filename:{place} key:{column}");
        }
    }

    /// <summary>Notes the names that <see cref="ShortcutTargets"/> needs, while the tables are loaded.</summary>
    static void NoteTargets(CheckedContent content)
    {
        var articles = ZVCGuideManualTemplet.Categories.SelectMany(static one => one.lstManualTemplets);
        content.GuideArticles = [.. articles.Select(static one => one.ARTICLE_ID)];
        content.Guides = [.. ZVMTempletContainer<ZVCGuideTemplet>.Values.Select(static guide => guide.ID_STRING)];
        content.ShopTabs = [.. ShopTabTempletContainer.Values.Select(static tab => tab.TabType)];
        content.Stages = [.. ZVMTempletContainer<ZVMStageTemplet>.Values.Select(static stage => $"{stage.Key}")];
    }

    /// <summary>In a folder with only a few of the tables, mistakes without a place follow from the missing ones.</summary>
    static void Add(string message, NotingScripts scripts, Findings findings)
    {
        var place = Place().Match(message);
        var names = place.Success
            ? place.Groups[1].Value.Split('+')
            : BattleFile().Matches(message).Select(static name => $"LUA_{name.Groups[1].Value}");
        var files = names.Select(scripts.Find).OfType<SourceFile>().ToList();
        var key = place.Groups[2].Success ? place.Groups[2].Value : Constant().Match(message).Groups[1].Value;
        if (files.Count > 0)
        {
            // Where several files make up a table, the message does not say which of them has the row.
            var (file, line) = files.Select(file => (file, LineOf(file, key))).OrderByDescending(static one => one.Item2 > 0).First();
            findings.Add(file, line > 0 ? line : LineLike(message, file), message);
        }
        else if (scripts.AreOfAGame)
        {
            findings.Add(message);
        }
    }

    /// <summary>0 where the file computes the key.</summary>
    static int LineOf(SourceFile file, string key) =>
        key.Length == 0 ? 0 : Array.FindIndex(file.ReadText().Split('\n'), line => Regex.IsMatch(line, $@"\b{Regex.Escape(key)}\b")) + 1;

    /// <summary>The line that shares most words with the message.</summary>
    static int LineLike(string message, SourceFile file)
    {
        string[] row = [message];
        return new RowLines(file.ReadText(), [row]).Find(row, message);
    }

    /// <summary>Texts of other languages and dates of other regions are read there.</summary>
    [GeneratedRegex("_ENG$|^m_Date(Start|End)(_[A-Z]+)?$")]
    private static partial Regex OfOthers();

    /// <summary>Where in the program the message was written.</summary>
    [GeneratedRegex(@" \(\S+\.cs:\d+\)$")]
    private static partial Regex SourcePosition();

    /// <summary>What goes wrong in battles names the unit or dungeon, and that its file.</summary>
    [GeneratedRegex(@"ZVM_((?:UNIT|DUNGEON)_\w+)")]
    private static partial Regex BattleFile();

    /// <summary>Finds the constant in a message about a table of constants, which has no rows.</summary>
    [GeneratedRegex(@"(\w+):[-\d.]+ filename:\w+$")]
    private static partial Regex Constant();

    [GeneratedRegex(@"filename:([\w+]+).*?(?:key:(\w+)|$)")]
    private static partial Regex Place();
}
