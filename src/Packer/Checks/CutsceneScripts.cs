namespace Veltrane.Packer;

/// <summary>All that cuts name exists. Mistakes go to the log, like those of the game's own tables.</summary>
static class CutsceneScripts
{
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
        foreach (var greeting in ZVCLoginCutSceneManager.Templets.Where(row => !listed.Contains(row.m_CutSceneStrID)))
        {
            Log.Error($"There is no cutscene {greeting.m_CutSceneStrID}. filename:LUA_LOGIN_CUTSCENE_TEMPLET key:{greeting.m_CutSceneStrID}");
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
