using System.Numerics;
using static Veltrane.Client.ZVCDeckViewSideUnitIllust;

namespace Veltrane.Client;

// Which deck is shown, and buying another.
public sealed partial class ZVCUIDeckViewer
{
    public SceneObject? m_objSlotUnlockEffect;

    public void SelectCurrentDeck() => SelectDeck(m_SelectDeckIndex);

    /// <summary>Draws everything anew, also for the deck that is selected already.</summary>
    public void SelectDeck(ZVMDeckIndex index)
    {
        if (index != m_SelectDeckIndex)
        {
            m_ViewerOptions.dOnChangeDeckIndex?.Invoke(index);
        }

        // The list shows the decks of the kind that the options name.
        if (index.m_eDeckType != m_ViewerOptions.DeckIndex.m_eDeckType)
        {
            m_ViewerOptions.DeckIndex = index;
        }

        m_SelectDeckIndex = index;
        m_ZVCDeckViewSide.ChangeDeckIndex(index);
        m_ZVCDeckViewList.SetDeckListButton(IsMultiSelect(), ZVMArmyData, m_ViewerOptions, index.m_iIndex);
        CloseSupList();
        SetShipSlotData();
        Grid.SetDeckListButton(index, m_ViewerOptions);
        UpdateOperator(Deck.Operator);
        EnableUnitView(true);
        UpdateTitle();
        Illust.SetUnitData(null, false, IsUnitChangePossible());
        SelectDeckViewUnit(m_SelectUnitSlotIndex, bForce: true);
        RefreshState();
        UpdateDeckToggleUI();
        CloseEmptyRaidSide();
    }

    public eUnitChangePossible IsUnitChangePossible() =>
        Deck.Record?.m_DeckState switch
        {
            ZVM_DECK_STATE.DECK_STATE_WORLDMAP_MISSION => eUnitChangePossible.WORLDMAP_MISSION,
            ZVM_DECK_STATE.DECK_STATE_WARFARE => eUnitChangePossible.WARFARE,
            ZVM_DECK_STATE.DECK_STATE_DIVE => eUnitChangePossible.DIVE,
            _ => eUnitChangePossible.OK,
        };

    public void SetDeckScroll(int index) => m_ZVCDeckViewList.SetScrollPosition(index);

    public void DeckViewListClick(ZVMDeckIndex index) => m_ZVCDeckViewList.DeckViewListClick(index);

    public void OnRecv(ZVMPacket_DECK_UNLOCK_ACK reply)
    {
        var newest = reply.unlockedDeckSize - 1;
        SelectDeck(new(reply.deckType, newest));
        SetEnableUnlockEffect(m_ZVCDeckViewList.GetDeckListButton(newest));
    }

    public static void DeckUnlockRequestPopup(ZVMDeckIndex index) =>
        ZVCPopupResourceConfirmBox.Instance?.Open(
            ZVCStringTable.GetString("SI_DP_UNLOCK"),
            ZVCStringTable.GetString("SI_DP_DECK_SLOT_UNLOCK"),
            ZVMMain.IMI_QUARTZ,
            ZVMMain.CASH_COST_UNLOCK_ARMY_SLOT,
            () => ZVCPacketSender.Send_ZVMPacket_DECK_UNLOCK_REQ(index.m_eDeckType),
            null,
            true
        );

    void SetEnableUnlockEffect(ZVCDeckListButton? button)
    {
        if (button is not null && m_objSlotUnlockEffect is { } effect)
        {
            effect.Hide();
            effect.SetParent(button.Object, keepWorld: false);
            (effect.AnchoredPosition, effect.LocalScale) = (Vector2.Zero, Vector3.One);
            effect.Show();
            ZVCSoundManager.PlaySound("FX_UI_DECK_SLOT_OPEN", 1, 0, 0);
        }
    }

    void PutUnlockEffectAway()
    {
        m_objSlotUnlockEffect?.Hide();
        m_objSlotUnlockEffect?.SetParent(Object, keepWorld: false);
    }
}
