using static Veltrane.Model.ZVM_TEAM_TYPE;

namespace Veltrane.Client;

/// <summary>For who watches the match of two others, and may look into the cards of either.</summary>
public sealed class ZVCGameHudObserver : ZVCGameHud
{
    ZVM_TEAM_TYPE m_currentViewTeamType;

    public override ZVM_TEAM_TYPE CurrentViewTeamType
    {
        get => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_PRIVATE_OBSERVE_MODE) ? m_currentViewTeamType : MyTeam;
        set => m_currentViewTeamType = value;
    }

    public override bool IsAutoSkillVisible() => false;

    public override bool IsAutoRespawnVisible() => false;

    public void ChangeTeamDeck()
    {
        CurrentViewTeamType = OtherSide(CurrentViewTeamType);
        if (GetCurrentViewTeamData() is not { } team)
        {
            return;
        }

        m_ZVCUIHudRespawnGage?.SetRespawnCostNowValue(GetGameClient()!.GetRespawnCostClient(CurrentViewTeamType));
        SetRespawnCost();
        SetRespawnCostAssist();
        ShowCardsOf(team);
        m_ZVCGameHudCombo.View?.Object.SetActive(team.GetTC_Combo() is not null);
        if (team.GetTC_Combo() is not null)
        {
            m_ZVCGameHudCombo.View?.SetUI(GameData!, CurrentViewTeamType);
        }
    }

    protected override void InitUI_Observer() => BindClick("NUF_GAME_HUD_OBSERVER_CHANGE_TEAM", ChangeTeamDeck)?.Object.Show();

    protected override void LoadDeck(ZVMGameData cZVMGameData)
    {
        base.LoadDeck(cZVMGameData);
        if (OtherSide(MyTeam) is (NTT_A1 or NTT_B1) and var other)
        {
            LoadDeck(cZVMGameData.GetTeamData(other));
        }
    }
}
