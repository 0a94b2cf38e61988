/*
 * Shows the four rewards of a race event: for a race won or lost and for a team that won or lost.
 * Open looks up the event's row and passes type, item and amount of each reward to Show, which
 * fills one slot. InitUI prepares the slots and both ways of closing.
 */
namespace Veltrane.Client;

/// <summary>What a race brings, and what a day on the better or the worse team.</summary>
[ScreenLayout("AB_UI_ZVM_UI_EVENT_PF_RACE", "ZVM_UI_POPUP_EVENT_RACE_REWARD", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEventRaceReward : Popup<ZVCPopupEventRaceReward>
{
    public ZVCUISlot m_raceWinRewardIcon = null!;
    public ZVCUISlot m_raceLoseRewardIcon = null!;
    public ZVCUISlot m_teamWinRewardIcon = null!;
    public ZVCUISlot m_teamLoseRewardIcon = null!;
    public PointerTriggers? m_eventTriggerBg;
    public ZVCUIComStateButton m_csbtnClose = null!;

    public override string MenuName => "RACE REWARD";

    public void Open(int eventId)
    {
        // With an unknown event the slots are not filled, but the popup opens all the same.
        if (ZVMEventRaceTemplet.Find(eventId) is { } race)
        {
            Show(m_raceWinRewardIcon, race.RaceWinRewardType, race.RaceWinRewardItemId, race.RaceWinRewardItemValue);
            Show(m_raceLoseRewardIcon, race.RaceLoseRewardType, race.RaceLoseRewardItemId, race.RaceLoseRewardItemValue);
            Show(m_teamWinRewardIcon, race.TeamWinRewardType, race.TeamWinRewardItemId, race.TeamWinRewardItemValue);
            Show(m_teamLoseRewardIcon, race.TeamLoseRewardType, race.TeamLoseRewardItemId, race.TeamLoseRewardItemValue);
        }

        UIOpened();
    }

    protected override void InitUI()
    {
        m_raceWinRewardIcon.Init();
        m_raceLoseRewardIcon.Init();
        m_teamWinRewardIcon.Init();
        m_teamLoseRewardIcon.Init();
        Bind(m_csbtnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_eventTriggerBg, Close);
    }

    /// <summary>
    /// The slot takes an int, so amounts have to stay within 2,147,483,647 to come through the cast
    /// unchanged. The callback belongs to the same slot that is filled.
    /// </summary>
    static void Show(ZVCUISlot slot, ZVM_REWARD_TYPE type, int id, long count) =>
        slot.SetData(ZVCUISlot.SlotData.MakeRewardTypeData(type, id, (int)count), bEnableLayoutElement: false, slot.OpenItemBox);
}
