namespace Veltrane.Packer;

/// <summary>All that cuts name exists. Mistakes go to the log, like those of the game's own tables.</summary>
static class CutsceneScripts
{
    /// <summary>Its scripts do not run alone: the stage directions come first.</summary>
    public const string Bundle = "ab_script_cutscene";

    public static void Check(CheckedContent content)
    {
        ZVCCutScenManager.Init();
        var listed = ZVCCutScenManager.GetCutScenTempletStrIDList();
        var assets = content.Assets.Select(static file => file.Name).ToHashSet(StringComparer.OrdinalIgnoreCase);
        foreach (var script in listed.Select(ZVCCutScenManager.GetCutScenTemple).OfType<ZVCCutScenTemplet>())
        {
            foreach (var (kind, name) in script.m_listCutTemplet.SelectMany(cut => Missing(script, cut, content, assets)))
            {
                Log.Error($"There is no {kind} {name}. filename:{script.m_CutScenStrID} key:{name}");
            }
        }

        ZVMDungeonManager.CheckValidCutScen(listed.Contains);
        ZVCWarfareManager.CheckValidClientOnly();
        string?[] named =
        [
            .. ZVCLoginCutSceneManager.Templets.Select(static row => row.m_CutSceneStrID),
            .. ZVMTempletContainer<ZVMPhaseTemplet>.Values.SelectMany(static row =>
                new[] { row.m_CutScenStrIDBefore, row.m_CutScenStrIDAfter }
            ),
        ];
        foreach (var name in named.Where(name => !string.IsNullOrEmpty(name) && !listed.Contains(name)))
        {
            Log.Error($"A greeting or phase names the cutscene {name}, which LUA_CUTSCENE_FILE_LIST does not have");
        }
    }

    static IEnumerable<(string Kind, string Name)> Missing(
        ZVCCutScenTemplet script,
        ZVCCutTemplet cut,
        CheckedContent content,
        HashSet<string> assets
    )
    {
        var character = ZVCCutScenManager.FindCharacter(cut.m_CharStrID);
        var background = cut.m_bGameObjectBGType ? cut.m_BGFileName : CutPictures.Background(cut.m_BGFileName).m_AssetName;
        var jumps = cut.m_Action is ZVCCutTemplet.eCutsceneAction.JUMP or ZVCCutTemplet.eCutsceneAction.SELECT;
        var film = "ASSET_RAW/Movie/" + Path.ChangeExtension(cut.m_MovieName, ".webp");
        (string Kind, string Name, bool Exists)[] named =
        [
            ("character", cut.m_CharStrID, character is not null),
            ("illustration", character?.m_PrefabStr ?? "", assets.Contains("AB_UNIT_ILLUST_" + character?.m_PrefabStr)),
            ("background", cut.m_BGFileName, !cut.HasBackground || content.Has(background, background)),
            ("inset", cut.m_ImageName, assets.Contains(CutPictures.Inset(cut.m_ImageName).m_AssetName)),
            ("mark", cut.m_ActionStrKey ?? "", !jumps || script.FindMark(cut.m_ActionStrKey) >= 0),
            ("film", cut.m_MovieName, content.Tree.Raw.Any(file => file.Path == film)),
            .. cut.Sounds.Select(sound => ("sound", sound, assets.Contains(sound))),
        ];
        return from one in named where one.Name.Length > 0 && !one.Exists select (one.Kind, one.Name);
    }
}
