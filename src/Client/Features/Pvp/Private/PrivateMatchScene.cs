namespace Veltrane.Client;

/// <summary>Shows one screen, which is made anew at each visit. All that is known of match and room lies with their managers.</summary>
public abstract class PrivateMatchScene<T>(ZVM_SCEN_ID scenID) : GauntletScene(scenID)
    where T : PrivateMatchScreen<T>
{
    protected override float? FilmAlpha => 0.6f;

    /// <summary>Called when the match or the room is over for the player.</summary>
    public void OnCancelAllProcess() => PrivateMatchScreen<T>.LoadedInstance?.ProcessBackButton();

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        PrivateMatchScreen<T>.OpenNewInstanceAsync();
    }

    public override void ScenStart()
    {
        base.ScenStart();
        PrivateMatchScreen<T>.Instance?.Open();
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIManager.CloseInstance(PrivateMatchScreen<T>.LoadedInstance);
        GauntletFilm.CleanUp();
    }

    /// <summary>Whoever was getting ready is on the way out already.</summary>
    public override bool GoOnAfterRejoin()
    {
        ZVCPrivatePVPMgr.TellMatchIsOff();
        return true;
    }
}
