using static Veltrane.Client.GameEventType;
using static Veltrane.Client.ZVCUIOverlayTutorialGuide;

namespace Veltrane.Client;

// The steps that belong to no screen.
public static partial class ZVCGameEventManager
{
    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    /// <returns>Whether the step waits for something.</returns>
    static bool PlayEventTemplet(ZVCGameEventTemplet step) =>
        step.EventType switch
        {
            HIGHLIGHT_UI => Highlight(FindObject(step.StringValue), step),
            TUTORIAL_TOUCH_UI => SetButtonClickSteal(FindObject(step.StringValue), step),
            TEXT => OpenTutorialGuide(null, ClickGuideType.None, step.Text, Completion(), step.Value),
            MESSAGE_BOX => Say(step.StringValue, step.Text, step.Value, Completion()),
            WAIT => true,
            WAIT_SECONDS => WaitSeconds(step.Value),
            TUTORIAL_MARK_COMPLETE => MarkComplete(step.Value),
            TUTORIAL_NEXT => AtOnce(() => ZVCTutorialManager.PlayTutorial(step.Value)),
            TUTORIAL_SET_TALKER => AtOnce(() => m_strCurrentTalkInvenIcon = step.StringValue),
            TUTORIAL_SET_SCREEN_BG_ALPHA => AtOnce(() => m_fGuideScreenAlpha = Math.Max(step.Value / 100f, 0.01f)),
            TUTORIAL_IMAGE_GUIDE => Opens(ZVCUIPopupTutorialImagePanel.Instance, popup => popup.Open(step.StringValue, Completion())),
            OPEN_NICKNAME_CHANGE_POPUP => Opens(ZVCPopupNickname.Instance, static popup => popup.Open(Completion())),
            BEGIN_SUM_ITEMOPEN_RESULT => AtOnce(static () => lstCollectReward = []),
            OPEN_MISC_ITEM_RANDOM_BOX => OpenBox(ZVMItemMiscTemplet.Find(step.StringValue), step.Value),
            END_AND_SHOW_ITEMOPEN_RESULT => ShowCollected(step.Value),
            RESULT_GET_UNIT => AtOnce(() => ShowUnits(step.Words)),
            REFRESH_SCENE => AtOnce(static () =>
                ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVCScenManager.GetScenManager()!.GetNowScenID())
            ),
            PLAY_CUTSCENE => PlayCutscene(step.StringValue),
            PLAY_MUSIC => AtOnce(() => PlayMusic(step.StringValue, step.Value / 100f)),
            TOGGLE_UI_CANVAS => WithName<ZVCUIManager.eUIBaseRect>(
                step,
                layer => ZVCUIManager.GetUIBaseRect(layer)?.SetActive(step.Value != 0)
            ),
            _ => PlayBattleStep(step) ?? PlayScreenStep(step) ?? PlayMapStep(step) ?? AtOnce(static () => Log.Warn("Not Implemented yet")),
        };

    static bool AtOnce(Action act)
    {
        act();
        return false;
    }

    /// <summary>Acts at once, where the step's string names a member.</summary>
    static bool WithName<T>(ZVCGameEventTemplet step, Action<T> act)
        where T : struct, Enum => Enum.TryParse(step.StringValue, out T member) && AtOnce(() => act(member));

    static bool Opens<T>(T? screen, Action<T> open)
        where T : ZVCUIBase
    {
        if (screen is not null)
        {
            open(screen);
        }

        return screen is not null;
    }

    /// <summary>A guide without words keeps clicks away meanwhile.</summary>
    static bool WaitSeconds(int seconds)
    {
        m_fWaitTime = seconds;
        OpenTutorialGuide(null, ClickGuideType.None, "", null);
        return true;
    }

    static bool MarkComplete(int missionID)
    {
        var isOpen = User is { } user && user.m_MissionData.GetCompletedMissionData(missionID) is null;
        ZVCTutorialManager.CompleteTutorial(missionID);
        return isOpen;
    }

    static bool OpenBox(ZVMItemMiscTemplet? box, int count)
    {
        if (box is null || !box.IsUsable || Holdings.Count(box.m_ItemMiscID) < count)
        {
            return false;
        }

        ZVCPacketSender.Send_ZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ(box.m_ItemMiscID, count);
        return true;
    }

    static bool ShowCollected(int boxItemID)
    {
        (var rewards, lstCollectReward) = (lstCollectReward, null);
        return rewards is { Count: > 0 } && Opens(ZVCUIResult.Instance, result => result.OpenBoxGain(rewards, boxItemID, Completion()));
    }

    /// <summary>Only shows the units: nobody joins the player.</summary>
    static void ShowUnits(string[] unitIDs)
    {
        var units = unitIDs
            .Select(static word => int.TryParse(word, out var id) ? ZVMUnitTempletBase.Find(id) : null)
            .OfType<ZVMUnitTempletBase>()
            .Select(static unit => new ZVMUnitData(0, unit.m_UnitID, 0, 0, 0, isPermanentContract: false, isLock: false))
            .ToList();
        if (units.Count > 0)
        {
            ZVCUIResult.Instance?.OpenRewardGain(
                new ZVMRewardData { unitDataList = units },
                null,
                ZVCUtilString.GET_STRING_GET_UNIT,
                WaitFinished
            );
        }
    }

    /// <param name="seconds">Below 0: where the music before it has got to.</param>
    static void PlayMusic(string music, float seconds) =>
        ZVCSoundManager.PlayMusic(music, bLoop: true, 1, bForce: true, seconds < 0 ? ZVCSoundManager.GetMusicTime() : seconds);

    static bool PlayCutscene(string strID)
    {
        var battle = IsIn(ZVM_SCEN_ID.NSI_GAME) ? Battle : null;
        if (battle is not null && !m_bIsPauseEvent)
        {
            return AtOnce(static () => Log.Error("CUTSCENE EVENT IN GAME PLAY MUST BE PAUSE EVENT!"));
        }

        if (battle is not null && User is { m_UserOption.m_bPlayCutscene: false } user && user.CheckStageCleared(battle.GetGameData()))
        {
            return AtOnce(static () => Log.Debug("Skipping cutscene.."));
        }

        var advance = Completion();
        battle?.SetShowUI(bShowUI: false, bDev: true);
        return Opens(ZVCUICutScenPlayer.Instance, player => player.LoadAndPlay(strID, 0, EndCutScene, bAsync: battle is null));

        void EndCutScene()
        {
            battle?.SetShowUI(bShowUI: true, bDev: true);
            advance();
        }
    }
}
