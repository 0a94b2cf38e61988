namespace Veltrane.Client;

/// <summary>The root of the running game, as far as screens ask for it.</summary>
public sealed class ZVCScenManager : Component
{
    public static ZVCScenManager? GetScenManager() => null;

    public static ZVMUserData? CurrentUserData() => null;

    public int GetSystemMemorySize() => int.MaxValue;

    public void SetLanguage()
    {
    }

    public ZVM_SCEN_ID GetNowScenID() => ZVM_SCEN_ID.NSI_INVALID;

    public void ScenChangeFade(ZVM_SCEN_ID eScenID, bool bForce = true)
    {
    }
}
