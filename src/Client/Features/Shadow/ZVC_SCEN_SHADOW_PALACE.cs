namespace Veltrane.Client;

/// <summary>Where a palace is chosen.</summary>
public sealed class ZVC_SCEN_SHADOW_PALACE() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_SHADOW_PALACE)
{
    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        if (!ZVCUIShadowPalace.HasInstance)
        {
            ZVCUIShadowPalace.OpenNewInstanceAsync();
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCUIShadowPalace.Instance?.Open(ZVCScenManager.CurrentUserData()?.m_ShadowPalace.currentPalaceId ?? 0);
        // Its ranking shows the player's face.
        if (ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData is null)
        {
            ZVCPacketSender.Send_ZVMPacket_MY_USER_PROFILE_INFO_REQ();
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIShadowPalace.CheckInstanceAndClose();
        UnloadUI();
    }

    /// <summary>Each visit has a fresh screen.</summary>
    public override void UnloadUI()
    {
        base.UnloadUI();
        ZVCUIManager.CloseInstance(ZVCUIShadowPalace.LoadedInstance);
    }
}
