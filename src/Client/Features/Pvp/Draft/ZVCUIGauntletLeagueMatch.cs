/*
 * Shows both finished squads and their leaders between the draft and the battle. Open fills
 * everything from the draft data in ZVCLeaguePVPMgr before it plays the intro and the sound. The
 * screen takes no choices: InitUI gives the squads no click handler and the character views an
 * empty one. CloseInternal cleans up both views.
 */
using eAnimation = Veltrane.Client.ZVCASUIUnitIllust.eAnimation;

namespace Veltrane.Client;

/// <summary>Both squads stand, and the battle is about to begin.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_LEAGUE_MATCH", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletLeagueMatch : SingleScreen<ZVCUIGauntletLeagueMatch>
{
    public LeagueUserInfoUI m_UserLeft = null!;
    public LeagueUserInfoUI m_UserRight = null!;
    public Animator? m_animatorStart;
    public ZVCUICharacterView m_CharacterViewLeft = null!;
    public ZVCUICharacterView m_CharacterViewRight = null!;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public override bool IgnoreBackButtonWhenOpen => true;

    /// <summary>Nothing here watches the end of the time: the server's next message starts the battle.</summary>
    public void Open(DateTime endTime)
    {
        Object.Show();
        UpdateUserInfo();
        UIOpened();
        m_animatorStart?.Play("GAUNTLET_LEAGUE_MATCH");
        ZVCSoundManager.PlaySound("FX_UI_PVP_MATCH_OK", 1, 0, 0);
    }

    public override void CloseInternal()
    {
        m_CharacterViewLeft.CleanUp();
        m_CharacterViewRight.CleanUp();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        m_CharacterViewLeft.Init(null, static (_, _) => { });
        m_CharacterViewRight.Init(null, static (_, _) => { });
        m_UserLeft.Init(null);
        m_UserRight.Init(null);
    }

    static void ShowLeader(ZVCUICharacterView view, bool isLeft)
    {
        // A side without a leader unit is passed over, and its view stays as it was.
        if (ZVCLeaguePVPMgr.GetTeamLeaderUnit(isLeft)?.ToUnit() is { } leader)
        {
            view.SetCharacterIllust(leader, bEnableBackground: false);
            // The two leaders hold different animations, chosen by the side they stand on. It is
            // set after the picture, as it applies to the unit shown there.
            view.SetDefaultAnimation(isLeft ? eAnimation.UNIT_SKILL : eAnimation.UNIT_PRIDE);
        }
    }

    void UpdateUserInfo()
    {
        // Both sides are needed; with only one known, neither squad nor leader is drawn.
        if (ZVCLeaguePVPMgr.GetLeftDraftTeamData() is not { } left || ZVCLeaguePVPMgr.GetRightDraftTeamData() is not { } right)
        {
            return;
        }

        var isPrivate = ZVCLeaguePVPMgr.IsPrivate();
        // No leader is being chosen here and both highlights are -1, so the squads appear plain.
        m_UserLeft.SetData(left, true, false, false, -1, -1, isPrivate);
        m_UserRight.SetData(right, false, false, false, -1, -1, isPrivate);
        ShowLeader(m_CharacterViewLeft, isLeft: true);
        ShowLeader(m_CharacterViewRight, isLeft: false);
    }
}
