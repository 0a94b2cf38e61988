/*
 * Runs the negotiation tab of a unit. SetData starts an empty offer, the row buttons change it
 * through OnChangeCount, and Refresh redraws rows, preview, price and start button from it.
 * OnStartButton checks the offer and sends it, after a warning if the level cap is reached. The
 * answer comes back as a reserved result, which the next SetData for the same unit presents. Init
 * must run first, since it binds the rows to their materials.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>The tab of a unit's file in which materials and credits become experience and loyalty.</summary>
public sealed partial class ZVCUIUnitInfoNegotiation : Component
{
    const NEGOTIATE_BOSS_SELECTION Selection = NEGOTIATE_BOSS_SELECTION.OK;
    const ZVMConst.Buff.BuffType Discount = ZVMConst.Buff.BuffType.BASE_PERSONNAL_NEGOTIATION_CREDIT_DISCOUNT;

    NegotiationOffer? offer;

    public NegotiationPreview m_Preview = null!;
    public List<NegotiationMaterialRow> m_lstMaterialRow = [];
    public Label m_lbGreatDeal = null!;
    public Label m_lbCreditReq = null!;
    public Label m_lbDiscountEvent = null!;
    public ZVCUIComStateButton m_csbtnStart = null!;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public void Init()
    {
        var rules = ZVMCommonConst.Negotiation;
        // The place of a row is also its index in the offer's materials, as both follow the order
        // of ValidMaterials. Rows without a material are hidden.
        foreach (var (place, row) in m_lstMaterialRow.Index())
        {
            var material = rules.ValidMaterials.ElementAtOrDefault(place);
            row.Object.SetActive(material is not null);
            if (material is not null)
            {
                row.Init(material.ItemId, material.Exp, (change, isRepeat) => OnChangeCount(place, change, isRepeat));
            }
        }

        m_lbGreatDeal.Text = GetString(
            "SI_PF_NEGOTIATE_GREAT_DEAL_TWO_PARAM",
            rules.Normal_ResultSuccessPercent,
            rules.Result_SuccessAdditionalExpPercent
        );
        ZVCUtil.SetBindFunction(m_csbtnStart, OnStartButton);
    }

    /// <summary>The offer begins anew. A result that waits for this unit is presented first.</summary>
    public void SetData(ZVMUnitData unitData)
    {
        // Also true when there is no offer yet. A result still reserved is then dropped without
        // being shown, since it cannot be matched to the unit on screen.
        if (offer?.Unit.m_UnitUID != unitData.m_UnitUID)
        {
            EndPresentation();
        }
        else if (reservedResult is { } result)
        {
            // Gets the old offer, which still knows the amounts that were spent; the line below
            // replaces it with an empty one.
            Present(result, offer);
        }

        (offer, reservedResult) = (new(unitData), null);
        Refresh();
    }

    /// <summary>Called after a change of the player's items or buffs.</summary>
    public void Refresh()
    {
        if (offer is null)
        {
            return;
        }

        foreach (var (row, material) in m_lstMaterialRow.Zip(offer.Materials))
        {
            row.SetData(material);
        }

        m_Preview.SetData(offer);
        Bill.ShowPrice(m_lbCreditReq, offer.Salary);
        var buffs = User?.m_companyBuffDataList ?? [];
        m_lbDiscountEvent.Object.SetActive(ZVCCompanyBuff.NeedShowEventMark(buffs, Discount));
        m_lbDiscountEvent.Text = GetString(
            "SI_DP_EVENT_BUFF_LABEL_NEGOTIATION_CREDIT_DISCOUNT_DESC",
            ZVCCompanyBuff.GetTotalRatio(buffs, Discount)
        );
        m_csbtnStart.SetLock(
            offer.IsEmpty || ZVCNegotiateManager.CanStartNegotiate(User, offer.Unit, Selection, offer.Materials) != NEC_OK
        );
    }

    /// <summary>
    /// Without an offer, Refresh and the buttons do nothing until SetData is called again.
    /// </summary>
    public void Clear() => (offer, reservedResult) = (null, null);

    static void Send(NegotiationOffer offer) => ZVCPacketSender.Send_ZVMPacket_NEGOTIATE_REQ2(offer.Unit, Selection, offer.Materials);

    static void StartNegotiate(NegotiationOffer offer)
    {
        if (!offer.Maxed.Level)
        {
            Send(offer);
            return;
        }

        // A unit already at its highest level gains loyalty only, so its text names no amount;
        // otherwise the text tells how much experience would be lost.
        var warning = offer.IsAtMaxLevel
            ? GetString("SI_DP_NEGOTIATE_LEVEL_MAX")
            : GetString("SI_DP_NEGOTIATE_OVER_MAX_LEVEL_ONE_PARAM", offer.WastedExp);
        // The prompt holds on to the offer it was opened for, even if the field is given a new one
        // in the meantime.
        Prompts.WarnText(warning, () => Send(offer));
    }

    /// <summary>A held plus stops where the level cap or full loyalty is first reached.</summary>
    bool OnChangeCount(int place, int change, bool isRepeat)
    {
        if (offer is null || GrowthCandidates.IsTrainer(offer.Unit))
        {
            return false;
        }

        var material = offer.Materials[place];
        // Only adding is limited; taking away is always allowed. The reason pops up for a click or
        // the first step of a held press, and the repeats after it end silently.
        if (change > 0 && offer.WhyNoMore(material) is { } reason)
        {
            if (!isRepeat)
            {
                ZVCPopupMessageManager.AddPopupMessage(GetString(reason));
            }

            return false;
        }

        // Taken before the change, so that the comparison below notices a limit being crossed. If
        // the fourth piece turns Level from false to true, the pair differs and the held press
        // ends; a new press may go on adding for loyalty.
        var maxed = offer.Maxed;
        material.count = Math.Max(0, material.count + change);
        Refresh();
        // A held minus goes on while something is left: from 2 to 1 it continues, from 1 to 0 it
        // ends.
        return change < 0 ? material.count > 0 : offer.Maxed == maxed;
    }

    void OnStartButton()
    {
        if (offer is null || GrowthCandidates.IsTrainer(offer.Unit))
        {
            return;
        }

        // The check can pass for an empty offer, so that case is caught before the general one.
        // Error codes not listed here have no effect.
        switch (ZVCNegotiateManager.CanStartNegotiate(User, offer.Unit, Selection, offer.Materials))
        {
            case NEC_OK when offer.IsEmpty:
                Prompts.Say("SI_DP_NOT_ENOUGH_NEGOTIATE_MATERIALS");
                break;
            case NEC_OK:
                StartNegotiate(offer);
                break;
            case NEC_FAIL_INSUFFICIENT_CREDIT:
                Bill.OfferMissing((ZVMMain.IMI_CREDIT, (int)offer.Salary));
                break;
            case NEC_FAIL_INSUFFICIENT_ITEM:
                ZVCPopupOKCancel.OpenOKBox(NEC_FAIL_INSUFFICIENT_ITEM);
                break;
        }
    }
}
