/*
 * Decides what the two try buttons, and the lines around them, offer for m_Selected. UpdateChildUI
 * shows the parts that suit the kind of contract; UpdateTries then chooses between free tries, a
 * request for fresh counts and paid tries. An offer that can be met is bound to Ask, whose box
 * sends the request on confirmation. Limits are handed down as plain numbers, so the methods below
 * UpdateChildUI need no case for an unlimited contract.
 */
using ClientPacket.Contract;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// What the chosen contract offers now: free tries, paid ones, and the count towards its featured unit.
public sealed partial class ZVCUIContractV3
{
    const int m_iDisplayToolTipTargetContractID = 4002;

    public ContractTryButton m_btnContractLeft = null!;
    public ContractTryButton m_btnContractRight = null!;
    public Label m_lbSelectContractRemainCount = null!;
    public Label m_lbEventRemainCount = null!;
    public Label m_lbEventDate = null!;
    public Label m_lbConfirmationCount = null!;
    public Image m_imgConfirmationBar = null!;
    public List<ContractConfirmationSDFace> m_lstSDFace = null!;

    public void UpdateChildUI()
    {
        var drawn = m_Selected as ContractTempletV2;
        // Below 0 means no limit, while 0 is a real limit that is used up and is still shown.
        // UpdateTries gets int.MaxValue in place of a negative number, so that the limit drops out
        // of each Math.Min.
        var limit = drawn is null ? -1 : Counters.GetContractLimitCnt(drawn.Key);
        m_btnContractLeft.Object.SetActive(drawn is not null);
        m_btnContractRight.Object.SetActive(drawn is not null);
        m_btnContractPool.Object.SetActive(drawn is not null);
        m_btnShopShortcut.Object.SetActive(
            drawn?.m_ResultRewards.Exists(static extra => extra.ItemID == ZVMMain.IMI_SPECIAL_CONTRACT_POINT) == true
        );
        m_btnSelectContract.Object.SetActive(m_Selected is SelectableContractTemplet);
        m_csbtnToolTip.Object.SetActive(drawn?.Key == m_iDisplayToolTipTargetContractID);
        ShowText(m_lbEventRemainCount, limit < 0 ? "" : "SI_DP_CONTRACT_COUNT_CLOSE_DESC", limit);
        ShowText(m_lbEventDate, m_Selected?.ContractDescId ?? "");
        UpdateBonusMileage(drawn);
        if (m_Selected is SelectableContractTemplet selectable)
        {
            m_lbSelectContractRemainCount.Text =
                $"{Counters.GetSelectableContractChangeCnt(selectable.Key)}/{selectable.m_UnitPoolChangeCount}";
        }
        else if (drawn is not null)
        {
            UpdateTries(drawn, limit < 0 ? int.MaxValue : limit);
        }
    }

    /// <summary>
    /// Puts the question before anything is sent. The amount covers the whole batch: a price of 150
    /// for 10 tries shows 1500. Free tries pass no price, so item and amount are both 0.
    /// </summary>
    static void Ask(ContractTempletV2 contract, ContractCostType costType, int tries, string question, MiscItemUnit? price = null) =>
        ZVCPopupResourceConfirmBox.Instance?.OpenForContract(
            ZVCUtilString.GET_STRING_NOTICE,
            question,
            price?.ItemId ?? 0,
            (price?.Count32 ?? 0) * tries,
            () => ZVCPacketSender.Send_ZVMPacket_CONTRACT_REQ(contract.Key, costType, tries),
            contractID: contract.Key,
            contractCnt: tries
        );

    void UpdateBonusMileage(ContractTempletV2? contract)
    {
        // A null count means that no guarantee applies, and the rest is left unfilled behind the
        // hidden button.
        m_btnConfirmation.Object.SetActive(contract?.TriesToBonus is not null);
        if (contract is not { TriesToBonus: { } left, m_ContractBounsItemReqireCount: var needed })
        {
            return;
        }

        // With 100 needed and 70 left this reads 30/100. From one try left, the next is the
        // certain one and a fixed text takes the place of the numbers.
        m_lbConfirmationCount.Text =
            left < 2 ? ZVCUtilString.GET_STRING_CONTRACT_CONFIRMATION_DESC : $"<color=gold>{needed - left}</color>/{needed}";
        // Without the cast 70 / 100 would be 0 in whole numbers and the bar would look full; with
        // it, the bar stands at 0.3.
        m_imgConfirmationBar.FillAmount = 1 - ((float)left / needed);
        var units = contract.BonusUnits;
        foreach (var (index, face) in m_lstSDFace.Index())
        {
            // A face beyond the last unit gets null and hides itself; units beyond the last face
            // are not shown.
            face.SetData(contract, units.ElementAtOrDefault(index));
        }
    }

    void UpdateTries(ContractTempletV2 contract, int limit)
    {
        var hasFreeTries = contract.m_FreeTryCnt > 0;
        // The contract's limit caps free tries as well: 10 free ones with 3 tries allowed count as
        // 3.
        var free = hasFreeTries ? Math.Min(limit, Counters.GetRemainFreeChangeCnt(contract.Key)) : 0;
        // A contract with m_resetFreeCount shows its mark while a free try is left. The others
        // show theirs throughout the free days, even when the tries are used up, since it tells of
        // the number granted.
        var mark =
            contract.m_resetFreeCount ? (free > 0 ? GetString("SI_DP_CONTRACT_RESET_TIME_DESC") : null)
            : hasFreeTries && contract.IsInFreeDays ? GetString("SI_CONTRACT_RESET_LIMIT", contract.m_FreeTryCnt)
            : null;
        // The last free try goes alone: until then the other button waits.
        var isOnlyOne = free == 1;
        m_btnContractLeft.SetFreeMark(mark);
        m_btnContractLeft.SetWayOn(isOnlyOne);
        m_btnContractRight.SetFreeMark(isOnlyOne ? null : mark);
        // Has to come before the test of free, which was worked out from the same outdated counts.
        if (hasFreeTries && Counters.IsActiveNextFreeChance(contract.Key))
        {
            // These counts are yesterday's. The reply brings today's and draws the screen anew.
            OfferFreeTries(contract, 0);
            ZVCPacketSender.Send_ZVMPacket_CONTRACT_STATE_LIST_REQ();
        }
        else if (free > 0 || contract.IsFreeOnlyContract)
        {
            // A contract that is free only comes here with 0 tries as well, so it does not go on
            // to prices that it may not have.
            OfferFreeTries(contract, free);
        }
        else
        {
            // A batch ends on the certain try at the latest: with 4 tries left to the bonus, no
            // more than 4 are offered at once.
            OfferPaidTries(contract, Math.Min(limit, contract.TriesToBonus ?? ContractTempletV2.MostTries));
        }
    }

    void OfferFreeTries(ContractTempletV2 contract, int free)
    {
        // The right button takes as many as one batch allows. With 5 free tries and room for them,
        // the buttons read 1/5 and 5/5.
        var many = Math.Min(free, ContractTempletV2.MostTries);
        if (free == 0)
        {
            m_btnContractLeft.Refuse(GetString("SI_DP_CONTRACT_FREE_BUTTON_DESC_01", 1), 0, SayAllUsed);
            m_btnContractRight.Refuse(GetString("SI_DP_CONTRACT_FREE_BUTTON_DESC_01", ContractTempletV2.MostTries), 0, SayAllUsed);
            return;
        }

        m_btnContractLeft.Offer(
            GetString("SI_DP_CONTRACT_FREE_BUTTON_DESC_01", 1),
            0,
            $"1/{free}",
            () => Ask(contract, ContractCostType.FreeChance, 1, ZVCUtilString.GET_STRING_CONTRACT_FREE_TRY_DESC)
        );
        if (many > 1)
        {
            m_btnContractRight.Offer(
                GetString("SI_DP_CONTRACT_FREE_BUTTON_DESC_01", many),
                0,
                $"{many}/{free}",
                () => Ask(contract, ContractCostType.FreeChance, many, GetString("SI_DP_CONTRACT_FREE_MULTI_TRY_POPUP_DESC", many))
            );
        }
        else
        {
            m_btnContractRight.Refuse(
                ZVCUtilString.GET_STRING_CONTRACT_FREE_BUTTON_DESC,
                onClick: static () => ZVCPopupMessageManager.AddPopupMessage(GetString("SI_CONTRACT_FREE_FIRST"))
            );
        }

        static void SayAllUsed() => ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_CONTRACT_FREE_TRY_EXIT_DESC);
    }

    /// <summary>At the first price that the player can pay, or else the last.</summary>
    void OfferPaidTries(ContractTempletV2 contract, int limit)
    {
        var prices = contract.m_SingleTryRequireItems.OfType<MiscItemUnit>().ToList();
        // Find gives null when no price can be paid, and the last one then shows what is lacking.
        // The contract must have at least one price here, since [^1] throws on an empty list.
        var price = prices.Find(static price => Holdings.Count(price.ItemId) >= price.Count) ?? prices[^1];
        // The first required item counts as the ticket, and a price further down as money. The
        // comparison uses the unfiltered list, so filtering out its first entry does not turn the
        // next one into a ticket.
        var costType = price == contract.m_SingleTryRequireItems[0] ? ContractCostType.Ticket : ContractCostType.Money;
        // Whole division: 25 held at a price of 10 make 2 tries. Math.Max keeps a price of 0 from
        // dividing by zero.
        var affordable = Holdings.Count(price.ItemId) / Math.Max(1, price.Count);
        // The cast comes after the smallest number is taken, so a very large holding cannot
        // overflow it.
        var many = (int)Math.Min(affordable, Math.Min(limit, ContractTempletV2.MostTries));
        // Tested before the holdings, so that a player who has no tries left is not sent to get
        // items for them.
        if (limit < 1 || Counters.IsDailyContractLimit(contract))
        {
            m_btnContractLeft.Refuse(Recruit(1), price.ItemId);
            m_btnContractRight.Refuse(Recruit(1), price.ItemId);
        }
        else if (affordable < 1)
        {
            // Offered rather than refused, so the button stays unlocked and leads to the popup for
            // the missing items, with the price of a single try.
            m_btnContractLeft.Offer(
                Recruit(1),
                price.ItemId,
                $"<color=harm>{price.Count:N0}</color>",
                () => ZVCShopManager.OpenItemLackPopup(price.ItemId, price.Count32)
            );
            m_btnContractRight.Refuse(Recruit(1), price.ItemId);
        }
        else
        {
            Offer(m_btnContractLeft, 1);
            // Limit and holdings both allow at least one try by now. When either allows just one,
            // the two buttons make the same offer.
            Offer(m_btnContractRight, many);
        }

        static string Recruit(int tries) => GetString("SI_DP_CONTRACT_BUTTON_DESC", tries);

        void Offer(ContractTryButton button, int tries)
        {
            // Price, tries and question are fixed when the button is drawn, and the press uses
            // these values. After a change in holdings or counts the buttons must be drawn again
            // through UpdateChildUI.
            var question = GetString("SI_DP_CONTRACT_REQ_DESC_03", price.Templet?.GetItemName(), price.Count * tries, tries);
            button.Offer(Recruit(tries), price.ItemId, $"{price.Count * tries:N0}", () => Ask(contract, costType, tries, question, price));
        }
    }
}
