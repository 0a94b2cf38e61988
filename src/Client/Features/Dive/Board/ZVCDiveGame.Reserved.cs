namespace Veltrane.Client;

// What others want to be shown when the board opens next. It outlasts the battles between.
public sealed partial class ZVCDiveGame
{
    const int NoDeck = -1;

    /// <summary>The film plays first.</summary>
    static bool m_bIntro;

    /// <summary>The dive has just begun: its columns appear with the scan.</summary>
    static bool m_bSectorAddEventWhenStart;

    /// <summary>Columns have been added: the scan finds them.</summary>
    static bool m_bSectorAddEvent;
    static float m_fElapsedTimeForSectorAddEvent;
    static bool m_bReservedUnitDieShow;

    /// <summary>Where the ship was last seen.</summary>
    static System.Numerics.Vector3 m_lastGameUnitPos;
    static int m_PrevDeckIndexDied = NoDeck;
    static ZVC_DIVE_GAME_UNIT_DIE_TYPE m_ZVC_DIVE_GAME_UNIT_DIE_TYPE;

    public static void SetIntro(bool bIntro) => m_bIntro = bIntro;

    public static void SetSectorAddEvent(bool bSet) => (m_bSectorAddEvent, m_fElapsedTimeForSectorAddEvent) = (bSet, 0);

    public static void SetSectorAddEventWhenStart(bool bSet) => (m_bSectorAddEventWhenStart, m_fElapsedTimeForSectorAddEvent) = (bSet, 0);

    public static void SetReservedUnitDieShow(bool bSet, int deckIndex, ZVC_DIVE_GAME_UNIT_DIE_TYPE dieType) =>
        (m_bReservedUnitDieShow, m_PrevDeckIndexDied, m_ZVC_DIVE_GAME_UNIT_DIE_TYPE) = (bSet, deckIndex, dieType);

    public static void ClearReservedUnitDieShow() => SetReservedUnitDieShow(false, NoDeck, ZVC_DIVE_GAME_UNIT_DIE_TYPE.NDGUDT_EXPLOSION);

    [DropsPlayer]
    static void Forget()
    {
        ClearReservedUnitDieShow();
        SetIntro(false);
        SetSectorAddEvent(false);
        SetSectorAddEventWhenStart(false);
    }
}
