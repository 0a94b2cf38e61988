using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    static void ExitToShadow(ZVCUIResult.BattleResultData result) =>
        ExitToShadow(bGiveUp: false, bEnd: result.m_ShadowCurrLife <= 0 || result.m_bShadowAllClear);

    static void GiveUpShadow() => ExitToShadow(bGiveUp: true, bEnd: ZVCScenManager.CurrentUserData()?.m_ShadowPalace.life is null or 0);

    public static void ExitToShadow(bool bGiveUp, bool bEnd)
    {
        if (bEnd)
        {
            GoTo(bGiveUp ? NSI_SHADOW_PALACE : NSI_SHADOW_RESULT);
        }
        else
        {
            ZVC_SCEN_SHADOW_BATTLE.GoTo(ZVCScenManager.CurrentUserData()?.m_ShadowPalace.currentPalaceId ?? 0);
        }
    }
}
