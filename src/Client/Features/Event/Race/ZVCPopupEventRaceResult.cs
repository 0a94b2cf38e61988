/*
 * Shows win or defeat, the reward, the points and the chosen team's runner after a race. EndRace
 * opens it with the server's answer once nobody runs any more; Open fills the screen from that
 * packet and the race's table. The illustration is held in m_UnitIllust from ShowIllust until
 * CloseIllust, and closing the popup hands it back and then closes the race behind it.
 */
using System.Numerics;
using static Veltrane.Client.ZVCASUIUnitIllust;

namespace Veltrane.Client;

/// <summary>How the race went. It closes the race with it.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT_PF_RACE", "ZVM_UI_EVENT_RACE_RESULT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEventRaceResult : Popup<ZVCPopupEventRaceResult>
{
    const string POINT_ICON_BUNDLE_NAME = "AB_UI_ZVM_UI_EVENT_RACE_SPRITE";
    const string POINT_ICON_RED = "ZVM_UI_EVENT_RACE_ICON_TEAM_RED";
    const string POINT_ICON_BLUE = "ZVM_UI_EVENT_RACE_ICON_TEAM_BLUE";

    public ZVCUIComStateButton m_btnClose = null!;
    public Animator m_AniResult = null!;
    public SceneObject m_objWin = null!;
    public SceneObject m_objLose = null!;

    /// <summary>Where the runner stands.</summary>
    public SceneObject m_trIllust = null!;
    public Label m_lbTeamName = null!;
    public Image m_imgPoint = null!;
    public Label m_lbEarnPoint = null!;
    public ZVCUISlot m_slot = null!;

    ZVCASUIUnitIllust? m_UnitIllust;

    public void Open(ZVMPACKET_RACE_START_ACK result)
    {
        // Only the last entry of the reward has a place here; an empty reward is passed over.
        if (ZVCUISlot.MakeSlotDataListFromReward(result.rewardData) is [.., var last])
        {
            m_slot.SetData(last);
        }

        m_objWin.SetActive(result.isWin);
        m_objLose.SetActive(!result.isWin);
        var isBlue = result.racePrivate.SelectTeam == RaceTeam.TeamB;
        m_lbTeamName.Text = isBlue
            ? ZVCUtilString.GET_STRING_EVENT_RACE_RESULT_TEAM_BLUE
            : ZVCUtilString.GET_STRING_EVENT_RACE_RESULT_TEAM_RED;
        // Open may come again while a figure is held, and ShowIllust overwrites the reference, so
        // the old one goes back first.
        CloseIllust();
        // Points and figure need the race's row; win or defeat is shown without it.
        if (ZVMEventRaceTemplet.Find(result.racePrivate.RaceId) is { } race)
        {
            m_imgPoint.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
                POINT_ICON_BUNDLE_NAME,
                isBlue ? POINT_ICON_BLUE : POINT_ICON_RED
            );
            m_lbEarnPoint.Text = $"+{race.GetRacePoint(result.isWin)}";
            ShowIllust(
                isBlue
                    ? RaceTeams.OpenIllust(race.TeamBUnitImageType, race.TeamBUnitId)
                    : RaceTeams.OpenIllust(race.TeamAUnitImageType, race.TeamAUnitId),
                result.isWin ? eAnimation.UNIT_LAUGH : eAnimation.UNIT_DESPAIR
            );
        }

        Object.Show();
        m_AniResult.Play(result.isWin ? "ZVM_UI_EVENT_RACE_RESULT_WIN" : "ZVM_UI_EVENT_RACE_RESULT_LOSE");
        UIOpened();
    }

    public override void CloseInternal()
    {
        CloseIllust();
        base.CloseInternal();
        // The race's own CloseInternal stops all sound and brings back the music of the scene.
        ZVCPopupEventRace.CheckInstanceAndClose();
    }

    protected override void InitUI()
    {
        m_slot.Init();
        Bind(m_btnClose, Close, HotkeyEventType.Confirm);
    }

    void ShowIllust(ZVCASUIUnitIllust? illust, eAnimation mood)
    {
        // A null illustration is stored as it is, and each call below passes it over.
        m_UnitIllust = illust;
        illust?.SetIllustBackgroundEnable(false);
        illust?.SetParent(m_trIllust, worldPositionStays: false);
        illust?.SetAnchoredPosition(Vector2.Zero);
        illust?.SetDefaultAnimation(mood);
        illust?.SetAnimation(mood, loop: true);
    }

    void CloseIllust()
    {
        ZVCResourceUtility.CloseSpineIllust(m_UnitIllust);
        // Cleared so that the same figure is not handed back twice, by the next Open or by
        // closing.
        m_UnitIllust = null;
    }
}
