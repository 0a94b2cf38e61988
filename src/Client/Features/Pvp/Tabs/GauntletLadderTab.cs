namespace Veltrane.Client;

/// <summary>The tab of a ladder that is climbed in live matches: who is best, how the own season goes, and the way into a match.</summary>
public abstract class GauntletLadderTab : GauntletTab
{
    readonly FrameTimer everySecond = new(isDueAtOnce: true);
    bool m_bFirstOpen = true;

    public GauntletRanking m_Ranking = null!;
    public Label m_lbRemainTime = null!;
    public GauntletLadderSide m_RightSide = null!;

    protected abstract ZVM_GAME_TYPE Type { get; }

    protected abstract TutorialPoint Lesson { get; }

    public override void Init()
    {
        m_Ranking.Init(Type, AskForList);
        m_Ranking.Changed = kind =>
        {
            if (kind != m_RANK_TYPE)
            {
                FadeIn();
            }

            m_RANK_TYPE = kind;
            ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetLatestRANK_TYPE(kind);
        };
        m_RightSide.InitUI();
    }

    public override void SetUI()
    {
        if (TakeDemotionAlert())
        {
            ZVCPopupOKCancel.OpenOKBox(ZVCUtilString.GET_STRING_WARNING, ZVCUtilString.GET_STRING_GAUNTLET_DEMOTE_WARNING);
        }

        m_RightSide.UpdateNowSeasonPVPInfoUI(Type);
        if (m_bFirstOpen)
        {
            m_bFirstOpen = false;
            m_Ranking.Forget();
        }

        m_Ranking.Open(m_RANK_TYPE);
        RefreshClock();
        ZVCTutorialManager.TutorialRequired(Lesson);
    }

    public override void Close() => m_bFirstOpen = true;

    protected abstract void AskForList(RANK_TYPE kind, bool all);

    /// <summary>Whether the next defeat costs the tier. That is told once.</summary>
    protected abstract bool TakeDemotionAlert();

    protected abstract string TimeLeft(PvpSeason season);

    /// <summary>A reward has been claimed: a new week or season begins.</summary>
    protected void BeginAnew()
    {
        m_RightSide.UpdateNowSeasonPVPInfoUI(Type);
        m_Ranking.AskAgain();
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            RefreshClock();
        }
    }

    void RefreshClock()
    {
        m_RightSide.UpdateReadyButton();
        if (ZVMPVPManager.FindSeason(Type, ZVCSynchronizedTime.GetServerUTCTime()) is { } season)
        {
            m_lbRemainTime.Text = TimeLeft(season);
        }
    }
}
