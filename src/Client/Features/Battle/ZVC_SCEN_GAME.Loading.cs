/*
 * Carries a battle through the scene's loading steps and gives the HUD back afterwards.
 * ScenLoadUIStart requests the HUD asynchronously, ScenLoadUIComplete hangs it in the panel and
 * has the game client load the battle, and ScenLoadComplete finishes that. AssetSource.IsHurried
 * stays on from the first step to the last. ReportProgress runs between the steps.
 */
namespace Veltrane.Client;

// First the HUD loads, then the battle. The server hears how far that is, for an opponent who waits.
public sealed partial class ZVC_SCEN_GAME
{
    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        AssetSource.IsHurried = true;
        ZVCUtil.ClearGauntletCacheData();
        if (!m_bLoadedUI)
        {
            // Keeps an instance that was already requested, so a repeated start opens no second
            // HUD.
            m_ZVC_SCEN_GAME_UI_DATA.m_NUF_GAME_PREFAB ??= ZVCAssetResourceManager.OpenInstance<Layout>(
                "AB_UI_ZVM_UI_HUD",
                "NUF_GAME_PREFAB",
                bAsync: true
            );
        }

        ReportProgress();
    }

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        if (!m_bLoadedUI && m_ZVC_SCEN_GAME_UI_DATA.m_NUF_GAME_PREFAB?.m_Instant is { } hud)
        {
            BattleStage.MoveUnder(hud, m_NUF_GAME_Panel);
            m_ZVC_SCEN_GAME_UI_DATA.FindHudAnchors();
            Game.InitUI(hud);
        }

        m_ZVCUIGameToastMSG.Invalid();
        ZVCCamera.GetCamera()?.Orthographic = true;
        Game.LoadGame();
        ReportProgress();
    }

    public override void ScenLoadLastStart()
    {
        Log.Debug("ZVC_SCEN_GAME:ScenLoadLastStart");
        base.ScenLoadLastStart();
        Log.Debug("ZVC_SCEN_GAME:ScenLoadLastStart End");
        ReportProgress();
    }

    public override void ScenLoadCompleteWait()
    {
        Log.Debug("ZVC_SCEN_GAME:ScenLoadCompleteWait Start");
        base.ScenLoadCompleteWait();
        Log.Debug("ZVC_SCEN_GAME:ScenLoadCompleteWait End");
    }

    public override void ScenLoadComplete()
    {
        Log.Debug("ZVC_SCEN_GAME:ScenLoadComplete Start");
        base.ScenLoadComplete();
        AssetSource.IsHurried = false;
        ZVC2DMotionAfterImage.Init();
        Game.LoadGameComplete();
        if (ReportProgress())
        {
            Log.Debug("ZVC_SCEN_GAME:ScenLoadLastStart Send_ZVMPacket_INFORM_MY_LOADING_PROGRESS_REQ");
        }
    }

    public override void UnloadUI()
    {
        base.UnloadUI();
        Game.UnloadUI();
        // Closed before Init drops the reference, since afterwards there would be nothing left to
        // close.
        ZVCAssetResourceManager.CloseInstance(m_ZVC_SCEN_GAME_UI_DATA.m_NUF_GAME_PREFAB);
        m_ZVC_SCEN_GAME_UI_DATA.Init();
    }

    bool ReportProgress()
    {
        // Fails both for missing game data and for a local battle, so neither reports to the
        // server.
        if (Game.GetGameDataDummy() is not { m_bLocal: false })
        {
            return false;
        }

        // The fraction becomes a percentage and the cast cuts the rest: 0.756 is sent as 75.
        ZVCPacketSender.Send_ZVMPacket_INFORM_MY_LOADING_PROGRESS_REQ((byte)(m_fLoadingProgress * 100));
        return true;
    }
}
