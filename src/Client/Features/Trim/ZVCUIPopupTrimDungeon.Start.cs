/*
 * Checks whether a run may start and sends it off. OnClickStart goes through the interval, the
 * entries left and the squads, and the first check that fails ends the attempt with a message, an
 * offer or a log entry. Squads that are merely weak lead to a question instead. StartBattle then
 * prepares the result scene and sends the request.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUITrimUtility;

namespace Veltrane.Client;

// The way into the run, or to one more entry.
public sealed partial class ZVCUIPopupTrimDungeon
{
    public ZVCUIComStateButton m_csbtnStart = null!;
    public ZVCUIComStateButton m_csbtnStartResource = null!;

    /// <summary>What the next entry costs.</summary>
    public ZVCUIComResourceButton m_comResourceButton = null!;

    /// <summary>
    /// A fresh lookup by the service time at each read, so a screen left open notices when the
    /// interval changes or ends.
    /// </summary>
    static ZVMTrimIntervalTemplet? Interval => ZVMTrimIntervalTemplet.Find(ZVCSynchronizedTime.ServiceTime);

    void InitStart()
    {
        ZVCUtil.SetBindFunction(m_csbtnStart, OnClickStart);
        ZVCUtil.SetBindFunction(m_csbtnStartResource, OnClickStart);
        ZVCUtil.SetHotkey(m_csbtnStart, HotkeyEventType.Confirm, this);
    }

    void UpdateStartButtonState(ZVMUserData? userData)
    {
        // The button with the price replaces the plain one only if no entry is left and one can
        // still be restored. With neither, the plain button stays, and a click on it tells why.
        var canRestore = !IsEnterCountRemaining(Interval) && IsRestoreEnterCountEnable(Interval, userData);
        m_csbtnStart.Object.SetActive(!canRestore);
        m_csbtnStartResource.Object.SetActive(canRestore);
        if (canRestore)
        {
            m_comResourceButton.SetData(GetRestoreItemReqId(Interval), GetRestoreItemReqCount(Interval, userData));
        }
    }

    void OnClickStart()
    {
        if (Interval is not { } interval)
        {
            Prompts.Tell("SI_DP_TRIM_MAIN_END_INTERVAL_TEXT", ZVC_SCEN_TRIM.Leave);
            return;
        }

        if (!IsEnterCountRemaining(interval))
        {
            OfferEntry(interval);
            return;
        }

        // A stage without a local deck gives null here and OfType drops it, so a missing squad
        // shows up as a shorter list.
        var squads = ZVCLocalDeckDataManager.GetAllLocalDeckData();
        List<ZVMEventDeckData> decks =
        [
            .. Enumerable.Range(0, ZVMTrimTemplet.TrimDungeonCount).Select(squads.GetValueOrDefault).OfType<ZVMEventDeckData>(),
        ];
        if (decks.Count < ZVMTrimTemplet.TrimDungeonCount)
        {
            Log.Error("Not Enough Deck");
        }
        else if (decks.Exists(static deck => deck.m_ShipUID <= 0))
        {
            Prompts.TellText(GetString(ZVM_ERROR_CODE.NEC_FAIL_DECK_NO_SHIP));
        }
        else if (decks.Exists(static deck => deck.m_dicUnit.Values.All(static uid => uid <= 0)))
        {
            // All is true for an empty squad too, so one without any unit is caught here.
            Prompts.Tell("SI_PF_TRIM_DUNGEON_START_POPUP_MADE_SQUAD_TEXT");
        }
        else if (Enumerable.Range(0, decks.Count).Any(IsTooWeak))
        {
            Prompts.Ask("SI_PF_TRIM_DUNGEON_START_POPUP_SQUAD_COMBAT_TEXT", () => StartBattle(decks));
        }
        else
        {
            StartBattle(decks);
        }
    }

    /// <summary>
    /// The place in the list is also the number of the local deck, as the count check has ruled out
    /// gaps before this runs.
    /// </summary>
    bool IsTooWeak(int squad) => ZVCLocalDeckDataManager.GetOperationPower(squad, false, false, false) < GetRecommendedPower(SelectedLevel);

    /// <summary>The player starts anew once the entry is there.</summary>
    static void OfferEntry(ZVMTrimIntervalTemplet interval)
    {
        var user = ZVCScenManager.CurrentUserData();
        if (!IsRestoreEnterCountEnable(interval, user))
        {
            Prompts.Tell("SI_PF_TRIM_DUNGEON_START_POPUP_COUNT_OVER_TEXT");
            return;
        }

        ZVCPopupResourceConfirmBox.Instance?.Open(
            ZVCUtilString.GET_STRING_NOTICE,
            GetString("SI_PF_TRIM_DUNGEON_START_RESTORE_TEXT", GetRemainRestoreCount(interval, user), GetRestoreLimitCount(interval)),
            GetRestoreItemReqId(interval),
            GetRestoreItemReqCount(interval, user),
            () => ZVCPacketSender.Send_ZVMPacket_TRIM_RESTORE_REQ(interval.TrimIntervalID)
        );
    }

    void StartBattle(List<ZVMEventDeckData> deckDataList)
    {
        var result = ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_TRIM_RESULT();
        // The result scene gets its leader and fighters before the request goes out. The leader is
        // that of the first squad; the fighters follow squad by squad, in the order of their
        // places.
        result?.SetUnitUId(ZVCLocalDeckDataManager.GetLocalLeaderUnitUId(0));
        result?.SetFighters(
            deckDataList.SelectMany(static deck => deck.m_dicUnit.OrderBy(static place => place.Key)).Select(static place => place.Value)
        );
        ZVCPacketSender.Send_ZVMPacket_TRIM_START_REQ(TrimId, SelectedLevel, deckDataList);
    }
}
