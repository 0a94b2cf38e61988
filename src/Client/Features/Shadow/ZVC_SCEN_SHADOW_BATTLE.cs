namespace Veltrane.Client;

/// <summary>Between the battles of a palace.</summary>
public sealed class ZVC_SCEN_SHADOW_BATTLE() : ScreenScene<ZVCUIShadowBattle>(ZVM_SCEN_ID.NSI_SHADOW_BATTLE)
{
    int m_palaceID;

    public static void GoTo(int palaceID)
    {
        var scenes = ZVCScenManager.GetScenManager();
        scenes?.Get_ZVC_SCEN_SHADOW_BATTLE()?.SetShadowPalaceID(palaceID);
        scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_SHADOW_BATTLE);
    }

    public void SetShadowPalaceID(int palaceID) => m_palaceID = palaceID;

    public override void ScenStart()
    {
        base.ScenStart();
        if (ZVCScenManager.CurrentUserData()?.m_ShadowPalace.currentPalaceId is null or 0)
        {
            // The attempt has ended while the connection was lost.
            ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_SHADOW_PALACE);
            return;
        }

        ZVCUIShadowBattle.Instance?.Open(m_palaceID);
    }
}
