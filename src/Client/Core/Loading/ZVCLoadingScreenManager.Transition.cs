namespace Veltrane.Client;

// Between two dungeons of a run no loading screen comes: one object leads out of the first, waits, and leads into the second.
public static partial class ZVCLoadingScreenManager
{
    enum eIntroState
    {
        None,
        Outro,
        LoadingLoop,
        Intro,

        /// <summary>Opened early, for a cutscene.</summary>
        Intro_Prefired,
    }

    static ZVCAssetInstanceData? s_instanceIntro;
    static ZVCUILoadingPhaseTransition? s_UIPhaseTransition;
    static eIntroState s_eState;

    static ZVCUILoadingPhaseTransition? PhaseTransition => s_UIPhaseTransition is { IsDestroyed: false } transition ? transition : null;

    /// <summary>Every frame.</summary>
    public static void Update()
    {
        // The waiting picture moves until there is something to see.
        if (PhaseTransition is { } transition && (s_eState == eIntroState.LoadingLoop || transition.IsAnimFinished()))
        {
            AdvanceIntroState();
        }
    }

    /// <summary>Plays when a dungeon is over and another one follows.</summary>
    public static void PlayDungeonOutro(ZVMGameData gameData)
    {
        if (GetOutroName(gameData) is { } name)
        {
            s_eState = Show(name, static transition => transition.PlayOutro(), eIntroState.Outro);
        }
        else
        {
            CleanupIntroObject();
        }
    }

    /// <summary>Plays when the next dungeon is loaded.</summary>
    public static void PlayDungeonIntro(ZVMGameData gameData)
    {
        if (s_eState != eIntroState.Intro_Prefired && GetIntroName(gameData) is { } name)
        {
            s_eState = Show(name, static transition => transition.PlayIntro(), eIntroState.Intro);
        }
        else
        {
            CleanupIntroObject();
        }
    }

    /// <summary>The dungeon's own; else that of its run, which the first dungeon does without. Battles load it ahead.</summary>
    public static ZVMAssetName? GetIntroName(ZVMGameData gameData) =>
        NameOf(
            ZVMDungeonManager.GetDungeonTempletBase(gameData.m_DungeonID)?.m_Intro,
            IsInRun(gameData) && !ZVCPhaseManager.IsFirstStage(gameData.m_DungeonID) ? ZVCPhaseManager.GetPhaseTemplet()?.m_Intro : null
        );

    /// <summary>As <see cref="GetIntroName"/>; here the last dungeon does without that of the run.</summary>
    public static ZVMAssetName? GetOutroName(ZVMGameData gameData) =>
        NameOf(
            ZVMDungeonManager.GetDungeonTempletBase(gameData.m_DungeonID)?.m_Outro,
            IsInRun(gameData) && !ZVCPhaseManager.IsLastStage(gameData.m_DungeonID) ? ZVCPhaseManager.GetPhaseTemplet()?.m_Outro : null
        );

    /// <summary>Called when a battle begins and when the player leaves it.</summary>
    public static void CleanupIntroObject()
    {
        ZVCAssetResourceManager.CloseInstance(s_instanceIntro);
        (s_instanceIntro, s_UIPhaseTransition, s_eState) = (null, null, eIntroState.None);
    }

    static void AdvanceIntroState()
    {
        switch (s_eState)
        {
            case eIntroState.Outro:
                PhaseTransition?.PlayIdle();
                s_eState = eIntroState.LoadingLoop;
                break;
            case eIntroState.LoadingLoop when ZVCUICutScenPlayer.IsInstanceOpen:
                PhaseTransition?.PlayIntro();
                s_eState = eIntroState.Intro_Prefired;
                break;
            case eIntroState.Intro_Prefired:
                s_instanceIntro?.m_Instant?.Hide();
                break;
            case eIntroState.Intro:
                CleanupIntroObject();
                break;
        }
    }

    static eIntroState Show(ZVMAssetName name, Action<ZVCUILoadingPhaseTransition> play, eIntroState state)
    {
        if (MakeIntroObject(name) is { } transition)
        {
            play(transition);
        }

        return state;
    }

    /// <summary>Keeps the object that is shown if it comes from the same asset.</summary>
    static ZVCUILoadingPhaseTransition? MakeIntroObject(ZVMAssetName assetName)
    {
        if (
            s_instanceIntro is { m_Instant.IsDestroyed: false } shown
            && shown.m_BundleName == assetName.m_BundleName
            && shown.m_AssetName == assetName.m_AssetName
        )
        {
            return s_UIPhaseTransition;
        }

        CleanupIntroObject();
        s_instanceIntro = ZVCAssetResourceManager.OpenInstance<Layout>(
            assetName,
            parent: ZVCScenManager.GetScenManager()?.Get_NUF_AFTER_UI_EFFECT()
        );
        return s_UIPhaseTransition = s_instanceIntro?.m_Instant?.GetComponent<ZVCUILoadingPhaseTransition>();
    }

    static bool IsInRun(ZVMGameData gameData) => gameData.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PHASE;

    static ZVMAssetName? NameOf(string? own, string? ofRun) => string.IsNullOrEmpty(own) ? Parse(ofRun) : Parse(own);

    static ZVMAssetName? Parse(string? name) => string.IsNullOrEmpty(name) ? null : ZVMAssetName.ParseBundleName(name, name);
}
