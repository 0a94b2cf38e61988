/*
 * Runs the counter page, where the daily drink is asked for and handed over. SetData gathers the
 * event's drinks, fills the slots and sets the hostess's mood by whether deliveries remain.
 * Touching a slot sets m_selectedCocktailID, and OnClickGive checks that drink against the daily
 * one and the amount held before it sends the request. Nothing is counted down here: the page
 * shows a delivery only when Refresh runs SetData again.
 */
using static Veltrane.Client.ZVCASUIUnitIllust;
using static Veltrane.Client.ZVCEventBarManager;
using static Veltrane.Client.ZVCUtil;
using static Veltrane.Client.ZVCUtilString;

namespace Veltrane.Client;

/// <summary>The counter. The hostess wants one drink each day, as often as the day allows, and the player hands it over.</summary>
public sealed class ZVCUIEventBarPhaseEntry : Component
{
    /// <summary>
    /// The event's drinks, one entry for each item. The first SetData fills the list and later ones
    /// keep it, so Close has to empty it before another event is shown.
    /// </summary>
    readonly List<int> cockTailIDList = [];

    public List<ZVCUIEventBarCocktailSlot> m_EventBarCocktailSlotArray = [];
    public ZVCUINPCSpineIllust m_hostess = null!;

    /// <summary>Shown when the bartender takes no more drinks today.</summary>
    public SceneObject? m_objBarLock;
    public SceneObject? m_objLaughFx;

    /// <summary>For a layout with more drinks than fit beside each other.</summary>
    public ScrollView? m_scrollRect;
    public ZVCUIComStateButton m_csbtnVudeErrand = null!;
    public SceneObject? m_objErrandRedDot;
    public ZVCUIEventBarBubble m_eventBarBubble = null!;
    public SpeechBox m_script = null!;
    public ZVCUIComStateButton m_csbtnGive = null!;
    public ZVCUIComStateButton m_csbtnStay = null!;
    public Label m_lbUnitName = null!;
    public int m_unitID;
    public int m_errandRewardMissionTabId;
    public int m_cocktailRewardMissionGroupId;

    int m_eventID;

    /// <summary>0: none.</summary>
    int m_selectedCocktailID;

    /// <summary>What was asked last about the selected drink.</summary>
    string question = "";

    /// <summary>The bartender comments on the delivery once the page is in view.</summary>
    bool showDeliverFinishScript;

    /// <summary>
    /// Worked out at each read, so one page can see it change between two touches. Zero and
    /// anything below count as done.
    /// </summary>
    static bool IsDone => RemainDeliveryLimitValue < 1;

    static string DailyName => NameOf(DailyCocktailItemID);

    public void Init()
    {
        m_EventBarCocktailSlotArray.ForEach(static slot => slot.Init());
        m_script.Init();
        m_eventBarBubble.Init();
        SetBindFunction(m_csbtnGive, OnClickGive);
        // Only the spoken line changes. The drink stays selected, so UnHide can still ask about
        // it.
        SetBindFunction(m_csbtnStay, () => m_script.Say(GET_STRING_RIRADAZ_GIVE_CANCEL));
        SetBindFunction(m_csbtnVudeErrand, OnClickVudeErrand);
        SetScrollHotKey(m_scrollRect);
        // An assignment, not an addition: it replaces any touch handler set before.
        m_hostess.m_dOnTouch = OnCharacterTouch;
        RewardPopupUnitID = m_unitID;
    }

    public void SetData(int eventID)
    {
        m_eventID = eventID;
        // Set again: signing out clears it, while the page stays.
        RewardPopupUnitID = m_unitID;
        if (cockTailIDList.Count == 0)
        {
            var drinks = ZVMEventBarTemplet.Values.Where(drink => drink.EventID == eventID);
            // Several entries of an event may give the same item. Reward ids 7, 7 and 9 become 7
            // and 9, so each drink gets one slot.
            cockTailIDList.AddRange(drinks.Select(static drink => drink.RewardItemId).Distinct());
        }

        m_script.Hide();
        m_eventBarBubble.Hide();
        m_lbUnitName.Text = ZVMUnitTempletBase.Find(m_unitID)?.GetUnitName() ?? "";
        // Only noted here. OnFrame speaks the line and clears the flag, so it is said once for
        // each SetData.
        showDeliverFinishScript = IsDone;
        m_hostess.SetDefaultAnimation(GetAnimationName(IsDone ? eAnimation.UNIT_LAUGH : eAnimation.UNIT_IDLE));
        SetGameobjectActive(m_objLaughFx, IsDone);
        SetGameobjectActive(m_objBarLock, IsDone);
        if (!IsDone)
        {
            m_eventBarBubble.Show(DailyCocktailItemID, hideStart: true, AskForDrink);
        }

        // The text in question may outlive this reset, because UnHide asks again only while the id
        // is not 0.
        m_selectedCocktailID = 0;
        SetCocktailInfo();
        ShowErrandDot();
        m_scrollRect?.VerticalPosition = 1;
    }

    /// <summary>
    /// Runs all of SetData, so a refresh also drops the selected drink and hides what was being
    /// said.
    /// </summary>
    public void Refresh() => SetData(m_eventID);

    public void Close()
    {
        cockTailIDList.Clear();
        m_script.Hide();
    }

    public void Hide() => m_script.Hide();

    /// <summary>A drink that is still held out is asked about once more.</summary>
    public void UnHide()
    {
        if (m_selectedCocktailID != 0 && question.Length > 0)
        {
            Ask(question);
        }
    }

    public void ShowErrandDot() => SetGameobjectActive(m_objErrandRedDot, IsVudeMissionRedDotActive());

    protected override void OnFrame()
    {
        if (showDeliverFinishScript)
        {
            showDeliverFinishScript = false;
            m_script.Say(GET_STRING_RIRADAZ_GIVE_END);
        }
    }

    static string NameOf(int itemID) => ZVMItemMiscTemplet.Find(itemID)?.GetItemName() ?? "";

    /// <summary>
    /// 0 when the drink has no entry, so the request text can still be built.
    /// </summary>
    static int NeededOf(int cocktailID) => ZVMEventBarTemplet.Find(cocktailID)?.DeliveryValue ?? 0;

    void SetCocktailInfo()
    {
        foreach (var (slot, cocktailID) in m_EventBarCocktailSlotArray.ShowFor(cockTailIDList))
        {
            slot.SetData(cocktailID, OnSelectCocktailSlot);
        }
    }

    /// <summary>
    /// When the day is done she only repeats her closing line. Otherwise she names the daily drink,
    /// and the bubble is brought back if it is not showing.
    /// </summary>
    void OnCharacterTouch()
    {
        ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_TOUCH, m_unitID);
        m_script.Say(IsDone ? GET_STRING_RIRADAZ_GIVE_END : string.Format(GET_STRING_RIRADAZ_REQUEST, DailyName));
        if (!IsDone && !m_eventBarBubble.Object.ActiveSelf)
        {
            m_eventBarBubble.Show(DailyCocktailItemID, hideStart: false, AskForDrink);
        }

        m_eventBarBubble.ResetAnimation();
    }

    void AskForDrink() => m_script.Say(string.Format(GET_STRING_RIRADAZ_SELECT_COCKTAIL, DailyName, NeededOf(DailyCocktailItemID)));

    void OnSelectCocktailSlot(ZVCUIEventBarCocktailSlot touched)
    {
        if (IsDone)
        {
            return;
        }

        // Clears every other slot first, so that at most one drink is held out at a time.
        foreach (var other in m_EventBarCocktailSlotArray.Where(slot => slot != touched))
        {
            other.SetSelected(false);
        }

        // Toggle tells whether the slot is now on. Touching drink 7 selects 7; touching it again
        // gives 0, and the hostess goes back to asking for the daily drink.
        m_selectedCocktailID = touched.Toggle() ? touched.CockTailID : 0;
        if (m_selectedCocktailID == 0)
        {
            AskForDrink();
        }
        else
        {
            Ask(GET_STRING_RIRADAZ_GIVE_DESC);
        }
    }

    /// <summary>
    /// Keeps the text before showing it, so UnHide can repeat exactly the last question, including
    /// a complaint about a wrong drink or too few.
    /// </summary>
    void Ask(string text) => m_script.Ask(question = text);

    void OnClickGive()
    {
        // With nothing selected the id is 0, and without an entry for the id the touch does
        // nothing.
        if (ZVMEventBarTemplet.Find(m_selectedCocktailID) is not { } drink)
        {
            return;
        }

        // The kind is checked before the amount, so a wrong drink is named as wrong even if there
        // is plenty of it. For a daily drink that needs 3, holding 2 brings the request for 3,
        // while holding 3 sends the delivery.
        if (drink.RewardItemId != DailyCocktailItemID)
        {
            Ask(GET_STRING_RIRADAZ_THAT_IS_WRONG_COCKTAIL);
        }
        else if (Holdings.Count(drink.RewardItemId) < drink.DeliveryValue)
        {
            Ask(string.Format(GET_STRING_RIRADAZ_NEED_MORE_COCKTAIL, drink.DeliveryValue));
        }
        else
        {
            // Neither the holdings nor the selection change here. The page keeps its state until
            // it is refreshed.
            ZVCPacketSender.Send_ZVMPacket_EVENT_BAR_GET_REWARD_REQ(drink.RewardItemId);
            m_script.Hide();
        }
    }

    void OnClickVudeErrand() =>
        ZVCPopupEventBarMission.Instance?.Open(m_errandRewardMissionTabId, m_cocktailRewardMissionGroupId, ShowErrandDot);

    /// <summary>
    /// Lit if a mission in the errand tab can be completed, or one in the tab that holds the reward
    /// group's mission. Without a signed-in user, or without data for that group, the part
    /// concerned counts as no.
    /// </summary>
    bool IsVudeMissionRedDotActive() =>
        ZVCScenManager.CurrentUserData() is { m_MissionData: var missions } user
        && (
            missions.CheckCompletableMission(user, m_errandRewardMissionTabId)
            || (
                missions.GetMissionDataByGroupId(m_cocktailRewardMissionGroupId) is { } rewards
                && missions.CheckCompletableMission(user, rewards.tabId)
            )
        );
}
