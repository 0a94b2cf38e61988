/*
 * Lets the player pick a squad in the deck viewer and hands it to the match scene. ScenStart
 * passes the remembered index through ArenaSquads.OwnedOrFirst and opens the viewer; a choice
 * there returns through OnClickDeckSelect, which passes on game type and index and fades over.
 * SetReservedGameType has to come before that choice, since the type is read only then.
 */
using static Veltrane.Client.ZVCUIDeckViewer;

namespace Veltrane.Client;

/// <summary>The squad for a live match is chosen here.</summary>
public sealed class ZVC_SCEN_GAUNTLET_MATCH_READY() : GauntletScene(ZVM_SCEN_ID.NSI_GAUNTLET_MATCH_READY)
{
    static readonly int[] resources = [ZVMMain.IMI_PVP_POINT, ZVMMain.IMI_QUARTZ];

    public ZVMDeckIndex m_LastDeckIndex { get; private set; } = ArenaSquads.First;

    public ZVM_GAME_TYPE m_ReservedGameType { get; private set; } = ZVM_GAME_TYPE.NGT_PVP_RANK;

    protected override float? FilmAlpha => 0.6f;

    public void SetReservedGameType(ZVM_GAME_TYPE gameType) => m_ReservedGameType = gameType;

    public static void OnClickStart() => ZVCUIDeckViewer.OpenedInstance?.OnSideMenuButtonConfirm();

    protected override ZVCUIBase?[] FirstScreens => [ZVCUIDeckViewer.Instance];

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCCamera.EnableBloom(false);
        m_LastDeckIndex = ArenaSquads.OwnedOrFirst(m_LastDeckIndex);
        ArenaSquads.Choose(
            DeckViewerMode.PvPBattleFindTarget,
            m_LastDeckIndex,
            resources,
            OnClickDeckSelect,
            back: static () => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY)
        );
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        // The selection is read before the viewer closes, so a squad merely selected is remembered
        // for the next visit, too. With no open viewer the old index stays.
        if (ZVCUIDeckViewer.OpenedInstance is { } squads)
        {
            m_LastDeckIndex = squads.GetSelectDeckIndex();
            squads.Close();
        }

        GauntletFilm.CleanUp();
    }

    public override void DoAfterLogout() => m_LastDeckIndex = ArenaSquads.First;

    void OnClickDeckSelect(ZVMDeckIndex deckIndex)
    {
        // For this type a choice hands nothing on, and the scene stays.
        if (m_ReservedGameType == ZVM_GAME_TYPE.NGT_ASYNC_PVP)
        {
            return;
        }

        var scenes = ZVCScenManager.GetScenManager();
        scenes?.Get_ZVC_SCEN_GAUNTLET_MATCH()?.SetReservedGameType(m_ReservedGameType);
        // Only m_iIndex goes along, so it has to fit into a byte.
        ZVC_SCEN_GAUNTLET_MATCH.SetDeckIndex((byte)deckIndex.m_iIndex);
        scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_MATCH);
    }
}
