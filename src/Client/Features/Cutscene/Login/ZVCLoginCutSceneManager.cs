/*
 * Picks a due greeting, loads it and plays it, then looks for the next until none is left.
 * CheckLoginCutScene chooses a templet and keeps it in loading; Update, which has to be called
 * repeatedly, requests its assets, waits for them and hands over to Play. EndCutScene runs when
 * the player finishes and starts the check again with the same callback, which is invoked once
 * nothing more is due. The static fields carry this state between calls. The table must be loaded
 * with LoadFromLua and then joined with PostJoin, or the date limits have no effect.
 */
namespace Veltrane.Client;

/// <summary>Plays, one after another, the greetings that are due and that this player has not seen on this device.</summary>
public static class ZVCLoginCutSceneManager
{
    static Dictionary<int, ZVCLoginCutSceneTemplet> m_dicTemplet = [];
    /// <summary>
    /// The greeting that is chosen but not yet playing; while it is set, Update has work to do and
    /// IsPlaying is true.
    /// </summary>
    static ZVCLoginCutSceneTemplet? loading;
    static Action? m_EndCallback;
    static bool m_bPlaying;
    /// <summary>
    /// Whether the assets of loading have been asked for; it separates the first Update after a
    /// choice from those that wait.
    /// </summary>
    static bool isRequested;

    public static IEnumerable<ZVCLoginCutSceneTemplet> Templets => m_dicTemplet.Values;

    public static bool LoadFromLua()
    {
        (loading, m_bPlaying) = (null, false);
        // A table that cannot be read becomes an empty one, so that Templets can still be
        // enumerated.
        m_dicTemplet =
            ZVMTempletLoader.LoadDictionary(
                "ab_script",
                "LUA_LOGIN_CUTSCENE_TEMPLET",
                "m_LoginCutSceneTemplet",
                ZVCLoginCutSceneTemplet.LoadFromLUA
            ) ?? [];
        return true;
    }

    [DropsTables]
    internal static void Drop() => m_dicTemplet.Clear();

    public static void PostJoin()
    {
        foreach (var templet in Templets)
        {
            templet.JoinIntervalTemplet();
        }
    }

    /// <summary>A change of scene may have destroyed the cutscene player without its callback.</summary>
    public static bool IsPlaying() => loading is not null || (m_bPlaying && ZVCUICutScenPlayer.IsInstanceOpen);

    /// <returns>Whether one has begun, or is on already.</returns>
    public static bool CheckLoginCutScene(Action? endCallback = null)
    {
        // While one is on, the check changes nothing, and the callback passed with this call is
        // not kept.
        if (IsPlaying())
        {
            return true;
        }

        if (ZVCScenManager.CurrentUserData() is not { } user || !ZVCTutorialManager.TutorialCompleted(TutorialStep.NicknameChange))
        {
            return false;
        }

        (m_EndCallback, m_bPlaying) = (endCallback, false);
        // The first match in the order of the table wins; the others get their turn when
        // EndCutScene checks again.
        loading = Templets.FirstOrDefault(templet => CheckCond(user, templet));
        if (loading is not null)
        {
            Log.Debug($"LoginCutScene enabled : {loading.m_CutSceneStrID}");
            ZVMPopUpBox.OpenSmallWaitBox();
        }

        // Makes the next Update request the assets of the new choice instead of waiting for a load
        // that was never begun.
        isRequested = false;
        return loading is not null;
    }

    /// <summary>
    /// A missing user or templet, a date out of range or a greeting already seen rules it out
    /// before the condition is looked at. EventClear needs a value that parses as a TutorialStep,
    /// such as "NicknameChange"; a text that does not parse counts as not met. A type without a
    /// case here, such as None, is met at once.
    /// </summary>
    public static bool CheckCond(ZVMUserData? userData, ZVCLoginCutSceneTemplet? templet) =>
        userData is not null
        && templet is { IsInTime: true, m_CondValue: var value }
        && !IsComplete(userData, templet.Key)
        && templet.m_CondType switch
        {
            EventUnlockCond.EventClear => Enum.TryParse(value, out TutorialStep step) && ZVCTutorialManager.TutorialCompleted(step),
            EventUnlockCond.DungeonClear => userData.CheckDungeonClear(value),
            EventUnlockCond.WarfareClear => userData.CheckWarfareClear(value),
            EventUnlockCond.PhaseClear => ZVCPhaseManager.CheckPhaseClear(ZVMPhaseTemplet.Find(value)),
            EventUnlockCond.StageClear => userData.CheckStageCleared(ZVMStageTemplet.Find(value)),
            _ => true,
        };

    /// <summary>
    /// A key that was never stored reads as 0 and so counts as unseen.
    /// </summary>
    public static bool IsComplete(ZVMUserData userData, int templetKey) => StoredSettings.Store.GetInt(KeyOf(userData, templetKey), 0) == 1;

    public static void SetComplete(ZVMUserData userData, int templetKey)
    {
        StoredSettings.Store.SetInt(KeyOf(userData, templetKey), 1);
        StoredSettings.Store.Save();
    }

    public static void Update()
    {
        if (loading is not { } templet)
        {
            return;
        }

        // Not within the check: that may run while the cutscene before is closing, which unloads.
        if (!isRequested)
        {
            isRequested = true;
            ZVCUICutScenPlayer.Instance?.UnLoad();
            ZVCUICutScenPlayer.Instance?.Load(templet.m_CutSceneStrID);
        }
        else if (ZVCAssetResourceManager.IsLoadEnd())
        {
            // Cleared before Play, so that later updates do not start the same greeting again;
            // from here IsPlaying rests on m_bPlaying.
            loading = null;
            ZVCResourceUtility.SwapResource();
            ZVMPopUpBox.CloseWaitBox();
            Play(templet);
        }
    }

    /// <summary>
    /// User 12 and templet 3 give LOGIN_CUT_SCENE_KEY_12_3. The text is what is stored on the
    /// device, so a change of its form would make seen greetings come again.
    /// </summary>
    static string KeyOf(ZVMUserData user, int templetKey) =>
        FormattableString.Invariant($"LOGIN_CUT_SCENE_KEY_{user.m_UserUID}_{templetKey}");

    /// <summary>It counts as seen from its start: one that is interrupted does not come again.</summary>
    static void Play(ZVCLoginCutSceneTemplet templet)
    {
        if (ZVCScenManager.CurrentUserData() is { } user)
        {
            Log.Debug($"Playing cutscene {templet.Key}..");
            SetComplete(user, templet.Key);
            m_bPlaying = true;
            ZVCUICutScenPlayer.Instance?.Play(templet.m_CutSceneStrID, 0, EndCutScene);
        }
    }

    static void EndCutScene()
    {
        ZVCSoundManager.StopAllSound();
        ZVCSoundManager.PlayScenMusic();
        // Must come before the check: the player may still be open here, and IsPlaying would then
        // end the chain by reporting that one is on.
        m_bPlaying = false;
        if (!CheckLoginCutScene(m_EndCallback))
        {
            (var callback, m_EndCallback) = (m_EndCallback, null);
            // The field is already empty at this point, so the callback may itself begin a new
            // check with a callback of its own.
            callback?.Invoke();
        }
    }
}
