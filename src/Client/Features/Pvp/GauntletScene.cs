namespace Veltrane.Client;

/// <summary>A scene of the arena: a film runs behind its screen.</summary>
public abstract class GauntletScene(ZVM_SCEN_ID scenID) : ZVC_SCEN_BASIC(scenID)
{
    /// <summary>The opacity of the film behind the screen; null leaves it as it is.</summary>
    protected virtual float? FilmAlpha => null;

    /// <summary>0 for a still: each picture costs a whole frame, which is wasted where the screens cover it.</summary>
    protected virtual float FilmSpeed => 1;

    /// <summary>The loading screen's progress stands still meanwhile.</summary>
    public override void ScenLoadUpdate()
    {
        if (ZVCAssetResourceManager.IsLoadEnd() && !GauntletFilm.IsPreparing)
        {
            ScenLoadLastStart();
        }
    }

    public override void ScenLoadComplete()
    {
        base.ScenLoadComplete();
        GauntletFilm.Play(FilmAlpha, FilmSpeed);
    }

    /// <summary>The entrance and the lobby tell what has opened since.</summary>
    protected static void ShowUnlocked()
    {
        ZVCContentManager.SetUnlockedContent(STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED);
        ZVCContentManager.ShowContentUnlockPopup(null);
    }
}
