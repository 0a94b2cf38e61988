/*
 * Turns a shortcut's type and text parameter into a change of scene. Follow picks one of three
 * handlers, and each parses the parameter and falls back to the operation scene when it names
 * nothing known. The target is stored in OperationScene or EpisodeScene before the scene is
 * changed or refreshed, because those calls are not told where to lead. A closed target ends in a
 * message, in its category, or at an open stage of the same episode.
 */
using static Veltrane.Client.Operations;

namespace Veltrane.Client;

/// <summary>The shortcuts that lead to a category, an episode or a stage.</summary>
static class StageShortcuts
{
    const string Closed = "SI_DP_UNLOCK_CONDITION_REQUIRE_DESC_SURT_ALWAYS_LOCKED";

    public static void Follow(ZVM_SHORTCUT_TYPE type, string parameter)
    {
        Action<string> go = type switch
        {
            ZVM_SHORTCUT_TYPE.SHORTCUT_MAINSTREAM => ToWarfare,
            ZVM_SHORTCUT_TYPE.SHORTCUT_DUNGEON => ToStage,
            _ => ToCategory,
        };
        go(parameter);
    }

    /// <param name="parameter">The id of a warfare.</param>
    static void ToWarfare(string parameter)
    {
        // An id without a warfare, or a warfare without a stage, is treated like text that is no
        // number.
        if (!int.TryParse(parameter, out var id) || ZVMWarfareTemplet.Find(id)?.StageTemplet is not { } stage)
        {
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_OPERATION);
        }
        else if (stage.IsReached)
        {
            EpisodeScene.ReturnTo(stage);
            ZVC_SCEN_EPISODE.SetReservedDungeonPopup(stage.m_StageBattleStrID);
            GoTo(ZVM_SCEN_ID.NSI_EPISODE);
        }
        else
        {
            // The 0 stands for no particular episode; the category's gate is checked inside this
            // call.
            ToCategory(stage.EpisodeCategory, episodeID: 0);
        }
    }

    /// <param name="parameter">The id of a stage.</param>
    static void ToStage(string parameter)
    {
        if (!int.TryParse(parameter, out var id) || ZVMStageTemplet.Find(id) is not { } stage)
        {
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_OPERATION);
            return;
        }

        // The gate comes before day and progress, so a locked category shows only its own popup.
        if (!PassesGate(stage.EpisodeCategory))
        {
            return;
        }

        var episode = stage.EpisodeTemplet;
        if (!episode.IsOpenedDayOfWeek())
        {
            Prompts.Say("SI_DP_DAILY_CHECK_DAY");
        }
        else if (ZVMEpisodeMgr.IsPossibleEpisode(User, episode, stage.m_Difficulty) || ZVMEpisodeMgr.IsPossibleEpisode(User, episode))
        {
            // The way to a stage that is still closed leads through the last one that is open.
            var open = episode
                .GetLayer(stage.m_Difficulty)
                ?.Stages.LastOrDefault(static one => one is { IsReached: true, IsCleared: false });
            // If stage 5 is asked for while 1 and 2 are cleared and 3 is reached but not cleared,
            // stage 3 is shown. Without such a stage, the closed one itself is passed on and Show
            // says that it is closed.
            Show(stage.IsReached ? stage : open ?? stage);
        }
        else if (ZVCUIOperationEPList.IsLockCategory(stage.EpisodeCategory))
        {
            Prompts.Say(Closed);
        }
        else
        {
            ToCategory(stage.EpisodeCategory, episode.m_EpisodeID);
        }
    }

    /// <param name="parameter">The name of a category, perhaps with "@" and the id of an episode.</param>
    static void ToCategory(string parameter)
    {
        // "EC_DAILY@12" gives the category and episode 12. Without "@" there is no second piece,
        // parsing null fails, and the episode becomes 0.
        var pieces = parameter.Split('@');
        // Enum.TryParse also accepts bare numbers, so IsDefined is needed to turn away those that
        // match no category.
        if (Enum.TryParse<EPISODE_CATEGORY>(pieces[0], out var category) && Enum.IsDefined(category))
        {
            ToCategory(category, int.TryParse(pieces.ElementAtOrDefault(1), out var id) ? id : 0);
        }
        else
        {
            ShowOperations();
        }
    }

    static void ToCategory(EPISODE_CATEGORY category, int episodeID)
    {
        if (!PassesGate(category))
        {
            return;
        }

        // When the category is already on view and no episode is asked for, the remembered episode
        // is left as it is.
        var isShown = Manager.GetNowScenID() == ZVM_SCEN_ID.NSI_OPERATION && category == OperationScene.GetLatest_EP_CATEGORY();
        if (isShown && episodeID == 0)
        {
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_OPERATION);
        }
        else
        {
            Remember(category, episodeID);
            ShowOperations();
        }
    }

    static void Show(ZVMStageTemplet stage)
    {
        // Taken before the calls below store a new target, so that it tells what was on view until
        // now.
        var isShown = Manager.GetNowScenID() == ZVM_SCEN_ID.NSI_EPISODE && EpisodeScene.GetEpisodeID() == stage.EpisodeId;
        Remember(stage.EpisodeCategory, stage.EpisodeId);
        if (stage.EpisodeCategory == EPISODE_CATEGORY.EC_VELTRANECASE)
        {
            EpisodeScene.SetEpisodeID(stage.EpisodeId);
            GoTo(ZVM_SCEN_ID.NSI_EPISODE);
            return;
        }

        EpisodeScene.ReturnTo(stage);
        if (stage.IsReached)
        {
            ZVC_SCEN_EPISODE.SetReservedDungeonPopup(stage.m_StageBattleStrID);
        }
        else
        {
            // ToStage passes a stage that is not reached only when it found no open one to put in
            // its place.
            Prompts.Say(Closed);
        }

        if (isShown)
        {
            EpisodeScene.ReopenEpisodeView();
        }
        else
        {
            GoTo(ZVM_SCEN_ID.NSI_EPISODE);
        }
    }

    static void Remember(EPISODE_CATEGORY category, int episodeID)
    {
        OperationScene.SetLatest_EP_CATEGORY(category);
        OperationScene.SetLatest_EPISODE_ID(episodeID);
        OperationScene.SetFirstOpen(false);
    }

    static void ShowOperations()
    {
        // UpdateEPCategory takes no arguments, so callers with a new category must call Remember
        // first.
        if (Manager.GetNowScenID() == ZVM_SCEN_ID.NSI_OPERATION)
        {
            OperationScene.UpdateEPCategory();
        }
        else
        {
            ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_OPERATION);
        }
    }

    /// <summary>
    /// A false answer has already shown the player a popup, so callers just return.
    /// </summary>
    static bool PassesGate(EPISODE_CATEGORY category)
    {
        var content = ZVCContentManager.GetContentsType(category);
        if (ZVCContentManager.IsContentsUnlocked(content))
        {
            return true;
        }

        ZVCContentManager.ShowLockedMessagePopup(content);
        return false;
    }
}
