using static Veltrane.Client.ZVCUIGauntletMatch.ZVC_GAUNTLET_MATCH_STATE;

namespace Veltrane.Client;

/// <summary>The search for an opponent, and the moment in which both sides are seen.</summary>
public sealed class ZVC_SCEN_GAUNTLET_MATCH() : GauntletScene(ZVM_SCEN_ID.NSI_GAUNTLET_MATCH)
{
    AsyncPvpTarget? m_reservedAsyncTarget;
    NpcPvpTarget? m_reservedAsyncNpcTarget;

    public ZVM_GAME_TYPE m_ReservedGameType { get; private set; } = ZVM_GAME_TYPE.NGT_PVP_RANK;

    public static ZVCUIGauntletMatch? ZVCUIGuantletMatch => ZVCUIGauntletMatch.LoadedInstance;

    public void SetReservedGameType(ZVM_GAME_TYPE gameType) => m_ReservedGameType = gameType;

    /// <summary>Shown once, at the next start.</summary>
    public void SetReservedAsyncTarget(AsyncPvpTarget? target) => m_reservedAsyncTarget = target;

    /// <inheritdoc cref="SetReservedAsyncTarget(AsyncPvpTarget?)"/>
    public void SetReservedAsyncTarget(NpcPvpTarget? target) => m_reservedAsyncNpcTarget = target;

    public static void SetDeckIndex(byte index) => ZVCUIGauntletMatch.SetDeckIndex(index);

    public static void ClearCacheData() => ZVCUIManager.CloseInstance(ZVCUIGuantletMatch);

    public static void OnRecv(ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT notice) => ZVCUIGuantletMatch?.OnRecv(notice);

    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        if (!ZVCUIGauntletMatch.HasInstance)
        {
            ZVCUIGauntletMatch.OpenNewInstanceAsync();
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCCamera.EnableBloom(false);
        if (ZVCUIGauntletMatch.Instance is not { } screen)
        {
            return;
        }

        screen.Open(m_ReservedGameType);
        if (m_ReservedGameType == ZVM_GAME_TYPE.NGT_PVP_STRATEGY_NPC && m_reservedAsyncNpcTarget is { } npc)
        {
            m_reservedAsyncNpcTarget = null;
            screen.SetTarget(npc);
        }
        else if (m_reservedAsyncTarget is { } target)
        {
            m_reservedAsyncTarget = null;
            screen.SetTarget(target);
        }
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIGauntletMatch.CheckInstanceAndClose();
    }

    public override bool GoOnAfterRejoin()
    {
        ProcessReLogin();
        return true;
    }

    /// <summary>The connection is back, and there is no battle: the search goes on if the server still knows of it.</summary>
    public void ProcessReLogin()
    {
        var (scenes, target) = (ZVCScenManager.GetScenManager(), ZVM_SCEN_ID.NSI_HOME);
        if (ZVCUIGuantletMatch is { } screen)
        {
            var isFound = screen.Get_ZVC_GAUNTLET_MATCH_STATE() == NGMS_SEARCH_COMPLETE;
            if (!isFound && ZVCScenManager.CurrentUserData()?.m_UserState == UserState.PVPReady)
            {
                return;
            }

            Prompts.Say(isFound ? "SI_BATTLE_ENDED_WHILE_AWAY" : "SI_SEARCH_ENDED_WHILE_AWAY");
            screen.ForgetSearch();
            scenes?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.ReserveFor(m_ReservedGameType);
            // Only ranked matches have a squad that is chosen beforehand.
            target =
                !isFound && m_ReservedGameType != ZVM_GAME_TYPE.NGT_PVP_LEAGUE
                    ? ZVM_SCEN_ID.NSI_GAUNTLET_MATCH_READY
                    : ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY;
        }

        scenes?.ScenChangeFade(target);
    }

    /// <summary>The connection is back, and the battle has begun.</summary>
    public static void ProcessReLogin(ZVMGameData gameData)
    {
        if (ZVCUIGuantletMatch is { } screen && screen.Get_ZVC_GAUNTLET_MATCH_STATE() == NGMS_SEARCH_COMPLETE && screen.GetVSShowTime())
        {
            if (BattleStage.Game is { } game && game.GetGameDataDummy() is null)
            {
                game.SetGameDataDummy(gameData);
            }

            return;
        }

        ZVCUIGuantletMatch?.ForgetSearch();
        BattleStage.Game?.SetGameDataDummy(gameData, bIntrude: true);
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAME);
    }
}
