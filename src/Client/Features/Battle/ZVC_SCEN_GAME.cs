namespace Veltrane.Client;

/// <summary>Still without screens of its own.</summary>
public sealed class ZVC_SCEN_GAME() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_GAME)
{
    /// <summary>Forgets the last battle.</summary>
    public void ScenClear() { }

    public override void ScenEnd()
    {
        ZVCLoadingScreenManager.CleanupIntroObject();
        base.ScenEnd();
    }
}
