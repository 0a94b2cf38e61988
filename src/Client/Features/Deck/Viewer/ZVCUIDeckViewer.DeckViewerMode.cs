namespace Veltrane.Client;

public sealed partial class ZVCUIDeckViewer
{
    public enum DeckViewerMode
    {
        DeckSetupOnly,
        PrepareBattle,
        PvPBattleFindTarget,
        AsyncPvPBattleStart,
        AsyncPvpDefenseDeck,
        PrepareDungeonBattle,
        WorldMapMissionDeckSelect,
        DeckSelect,
        WarfareBatch,
        WarfareBatch_Assault,
        WarfareRecovery,
        MainDeckSelect,
        PrepareDungeonBattle_Daily,
        PrepareDungeonBattleWithoutCost,
        PrepareDungeonBattle_VC,
        DeckMultiSelect,
        PrepareRaid,
        GuildCoopBoss,
        PrivatePvPReady,
        LeaguePvPMain,
        LeaguePvPGlobalBan,

        /// <summary>The decks of a trim run, which the device keeps and the server does not know.</summary>
        PrepareLocalDeck,
    }

    public static bool IsPVPSyncMode(DeckViewerMode mode) => mode is DeckViewerMode.PvPBattleFindTarget or DeckViewerMode.PrivatePvPReady;

    public static bool IsDungeonAtkReadyScen(DeckViewerMode mode) =>
        mode
            is DeckViewerMode.PrepareDungeonBattle
                or DeckViewerMode.PrepareDungeonBattle_Daily
                or DeckViewerMode.PrepareDungeonBattleWithoutCost
                or DeckViewerMode.PrepareDungeonBattle_VC;

    public static bool IsRaidMode(DeckViewerMode mode) => mode is DeckViewerMode.PrepareRaid or DeckViewerMode.GuildCoopBoss;
}
