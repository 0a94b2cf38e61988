using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    static void ExitToShadow(ZVCUIResult.BattleResultData result) =>
        ExitToShadow(bGiveUp: false, bEnd: result.m_ShadowCurrLife <= 0 || result.m_bShadowAllClear);

    static void GiveUpShadow() => ExitToShadow(bGiveUp: true, bEnd: ZVCScenManager.CurrentUserData()?.m_ShadowPalace.life is null or 0);

    // TODO(ZVC_SCEN_SHADOW_BATTLE): it gets the player's current palace
    public static void ExitToShadow(bool bGiveUp, bool bEnd) =>
        GoTo(
            !bEnd ? NSI_SHADOW_BATTLE
            : bGiveUp ? NSI_SHADOW_PALACE
            : NSI_SHADOW_RESULT
        );
}
