/*
 * Keeps the squads chosen for the selected dive, picked by hand or by strength. Both ways first
 * check for a run of another dive; if there is one, AskToGiveUp notes which way was wanted and
 * asks, and OnRecv takes that way up again after the answer. By hand, SelectSquad opens the deck
 * viewer and OnDeckViewConfirm takes over its list; OnClickAutoSquadSet fills the list itself.
 * UpdateSquadSlots draws what m_lstSelectedDeckIndex holds.
 */
namespace Veltrane.Client;

// Who dives. Another dive has to be given up first.
public sealed partial class ZVCUIDiveReady
{
    readonly List<ZVMDeckIndex> m_lstSelectedDeckIndex = [];

    /// <summary>What follows once the other dive has been given up: squads by themselves, or a choice.</summary>
    bool m_bReservedAutoSquadSet;

    public List<ZVCUIDiveReadySquadSlot> m_lstZVCUIDiveReadySquadSlot = [];
    public ZVCUIComStateButton m_ZVM_UI_DIVE_INFO_BUTTON_AUTO_SQUAD = null!;

    public void OnRecv(ZVMPacket_DIVE_GIVE_UP_ACK _)
    {
        m_LoopScrollRect.Refresh();
        if (m_bReservedAutoSquadSet)
        {
            // ZVCPacketHandlersLobby has already cleared the run, so the check for another dive no
            // longer stops this second call.
            OnClickAutoSquadSet();
        }
        else
        {
            UpdateDiveInfo();
            SelectSquad();
        }
    }

    void UpdateSquadSlots()
    {
        var dive = GetSelectedDiveTemplet();
        var isOpen = dive is not null && ZVCUIDiveReadySlot.IsUnlocked(dive) && User?.CheckDiveClear(dive.StageID) == false;
        foreach (var (place, slot) in m_lstZVCUIDiveReadySquadSlot.Index())
        {
            // For a SquadCount of 3 with 2 squads chosen, places 0 and 1 show squads, place 2 is
            // empty and the rest are hidden. A locked or cleared dive hides them all.
            slot.Object.SetActive(isOpen && place < dive!.SquadCount);
            if (place < m_lstSelectedDeckIndex.Count)
            {
                slot.SetSelected(m_lstSelectedDeckIndex[place]);
            }
            else
            {
                slot.SetUnSelected();
            }
        }
    }

    void OnSelectedSquad()
    {
        // While the selected dive itself is under way, a click does not change its squads.
        if (GetSelectedDiveTemplet() is null || CheckSameSelectedAndOnGoing())
        {
            return;
        }

        if (CheckDiffSelectedAndOnGoingExist())
        {
            AskToGiveUp(bAutoSquadSet: false);
        }
        else
        {
            SelectSquad();
        }
    }

    void AskToGiveUp(bool bAutoSquadSet)
    {
        // The answer comes later and does not say what was wanted, so this is kept until then.
        m_bReservedAutoSquadSet = bAutoSquadSet;
        Prompts.AskForGood("SI_DP_DIVE_GIVE_UP_AND_START", ZVCPacketSender.Send_ZVMPacket_DIVE_GIVE_UP_REQ);
    }

    /// <summary>
    /// The viewer gets its own copy of the chosen squads. If it were given the list itself and
    /// handed it back, Clear in OnDeckViewConfirm would empty both.
    /// </summary>
    void SelectSquad() =>
        ZVCUIDeckViewer.Instance?.Open(
            new()
            {
                MenuName = ZVCStringTable.GetString("SI_DP_SELECT_SQUAD"),
                eDeckviewerMode = ZVCUIDeckViewer.DeckViewerMode.DeckMultiSelect,
                dOnDeckSideButtonConfirmForMulti = OnDeckViewConfirm,
                maxMultiSelectCount = GetSelectedDiveTemplet()?.SquadCount ?? 0,
                DeckIndex = new(ZVM_DECK_TYPE.NDT_NORMAL, 0),
                lstMultiSelectedDeckIndex = [.. m_lstSelectedDeckIndex],
                dOnBackButton = ZVCUIDeckViewer.CheckInstanceAndClose,
                bEnableDefaultBackground = true,
                StageBattleStrID = "",
            }
        );

    /// <summary>With a squad that cannot go, the choice stays open.</summary>
    void OnDeckViewConfirm(List<ZVMDeckIndex> lstDeckIndex)
    {
        // The squads are checked before the old choice is cleared, so a refusal leaves it as it
        // was.
        foreach (var deck in lstDeckIndex)
        {
            if (User is { } user && ZVMMain.IsValidDeck(user.m_ArmyData, deck) is var fault and not ZVM_ERROR_CODE.NEC_OK)
            {
                Prompts.Say(fault);
                return;
            }
        }

        m_lstSelectedDeckIndex.Clear();
        m_lstSelectedDeckIndex.AddRange(lstDeckIndex);
        UpdateDiveButtonEffect();
        UpdateSquadSlots();
        ZVCUIDeckViewer.CheckInstanceAndClose();
    }

    /// <summary>Chooses the strongest squads that are free.</summary>
    void OnClickAutoSquadSet()
    {
        if (CheckDiffSelectedAndOnGoingExist())
        {
            AskToGiveUp(bAutoSquadSet: true);
            return;
        }

        if (GetSelectedDiveTemplet() is not { } dive || User is not { } user)
        {
            return;
        }

        m_lstSelectedDeckIndex.Clear();
        // Fewer valid squads than SquadCount give a shorter list: with 2 valid for 3 places, one
        // place stays empty.
        m_lstSelectedDeckIndex.AddRange(
            user.m_ArmyData.GetValidDeckIndexByOperationPowerDecendSort(ZVM_DECK_TYPE.NDT_NORMAL)
                .Take(dive.SquadCount)
                .Select(static deck => new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, deck))
        );
        if (m_lstSelectedDeckIndex.Count == 0)
        {
            Prompts.Say("SI_DP_DIVE_NO_EXIST_SQUAD");
        }

        UpdateDiveInfo();
    }
}
