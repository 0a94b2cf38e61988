/*
 * Manages the set of a piece: taking the first one, rolling another and confirming the roll.
 * UpdateUISetOptionChange sorts the piece into one of four states by whether it has a set and how
 * many its templet allows, and derives cards, buttons and bill from that. A rolled set is kept
 * with the user under the uid of the piece until AskToTakeSet confirms it. The handlers only send
 * requests, so the view changes with a later redraw.
 */
namespace Veltrane.Client;

// The first set of a piece is free and taken at once; any other is rolled, and then confirmed or dropped.
public sealed partial class ZVCUIForgeTuning
{
    public ForgeSetCard m_NowOption = null!;
    public ForgeSetCard m_NewOption = null!;
    public SceneObject m_AB_FX_UI_FACTORY_SMALL_SLOT_AFTER = null!;
    public ZVCUIComStateButton m_ZVM_UI_FACTORY_TUNING_SET_OPTION_CHANGE_BUTTON = null!;
    public ZVCUIComStateButton m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_CHANGE = null!;
    public ZVCUIComStateButton m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_OK = null!;
    public ZVCUIComStateButton m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_FREE = null!;

    /// <summary>
    /// The first state has no set yet but may take one; the third has a set and no alternative; the
    /// last has neither a set nor a group to take one from.
    /// </summary>
    enum SET_OPTION_UI_STATE
    {
        FIRST_FREE_CHANGE,
        CAN_POSSIBLE_CHANGE,
        FIXED_SET_OPTION,
        DONT_HAVE_SET_OPTION_DATA,
    }

    static void OnSetOptionChange(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        // MayChange comes first here, so a piece that may not be changed never gets as far as the
        // payment check.
        if (MayChange(piece) && Bill.Check(FactoryPrices.OfSetChange(User, kind)))
        {
            ZVCPacketSender.Send_ZVMPacket_EQUIP_ITEM_CHANGE_SET_OPTION_REQ(piece.m_ItemUid);
        }
    }

    static void AskToTakeSet(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        // If the present set has no templet, there is nothing to compare or lose, so the popup is
        // skipped and the request goes straight on.
        if (ZVMItemEquipSetOptionTemplet.Find(piece.m_SetOptionId) is null)
        {
            OnSetOptionConfirm();
            return;
        }

        ZVCPopupChangeConfirm.Instance?.Open(
            ZVCUtilString.GET_STRING_FORGE_SET_OPTION_CHANGE_POPUP_CONFIRM_TITLE,
            ForgeSetCard.NameOf(piece.m_SetOptionId),
            ForgeSetCard.NameOf(User.GetReservedSetOption(piece.m_ItemUid)),
            ZVCUtilString.GET_STRING_FORGE_SET_OPTION_CHANGE_POPUP_CONFIRM_DESC,
            OnSetOptionConfirm
        );

        void OnSetOptionConfirm()
        {
            // Both ways into this function pass the check, with or without the popup.
            if (MayChange(piece))
            {
                ZVCPacketSender.Send_ZVMPacket_EQUIP_ITEM_CONFIRM_SET_OPTION_REQ(piece.m_ItemUid);
            }
        }
    }

    static void OpenSetOptionList(ZVMEquipItemData piece) =>
        ZVCPopupEquipSetOptionList.Instance?.Open(piece, ZVCUtilString.GET_STRING_SETOPTION_CHANGE_NOTICE);

    void InitSets()
    {
        Bind(m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_CHANGE, OnSetOptionChange);
        Bind(m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_OK, AskToTakeSet);
        // The first set costs nothing, so neither the bill nor a confirmation comes before the
        // request.
        Bind(
            m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_FREE,
            static (piece, _) => ZVCPacketSender.Send_ZVMPacket_EQUIP_ITEM_FIRST_SET_OPTION_REQ(piece.m_ItemUid)
        );
        Bind(m_ZVM_UI_FACTORY_TUNING_SET_OPTION_CHANGE_BUTTON, static (piece, _) => OpenSetOptionList(piece));
    }

    void UpdateUISetOptionChange(ZVMEquipItemData piece, ZVMEquipTemplet kind)
    {
        // A missing group list counts as 0. A piece with a set and three groups can be changed,
        // with one group it is fixed; without a set, one group is enough for the free choice.
        var state = (piece.m_SetOptionId > 0, kind.SetGroupList?.Count ?? 0) switch
        {
            (true, > 1) => SET_OPTION_UI_STATE.CAN_POSSIBLE_CHANGE,
            (true, _) => SET_OPTION_UI_STATE.FIXED_SET_OPTION,
            (false, > 0) => SET_OPTION_UI_STATE.FIRST_FREE_CHANGE,
            _ => SET_OPTION_UI_STATE.DONT_HAVE_SET_OPTION_DATA,
        };
        var (isFree, mayRoll) = (state == SET_OPTION_UI_STATE.FIRST_FREE_CHANGE, state == SET_OPTION_UI_STATE.CAN_POSSIBLE_CHANGE);
        // A rolled set of 0 means that none is waiting.
        var (rolled, isWorn) = (User.GetReservedSetOption(piece.m_ItemUid), piece.m_OwnerUnitUID > 0);
        var isFixed = ZVCUtilString.GET_STRING_FORGE_TUNING_SET_OPTION_CANNOT_CHANGE;
        // Matching pieces are counted only on a unit that wears this one; a piece in the inventory
        // shows 0.
        m_NowOption.SetData(
            piece.m_SetOptionId,
            isWorn ? ZVMItemManager.GetMatchingSetOptionItem(piece) : 0,
            isFree ? ZVCUtilString.GET_STRING_FORGE_TUNING_SET_NO_OPTION : isFixed
        );
        // The count for the rolled set is an expected one, as the piece does not carry that set
        // yet.
        m_NewOption.SetData(
            rolled,
            isWorn && rolled != 0 ? ZVMItemManager.GetExpactSetOptionMatchingCnt(piece, rolled) : 0,
            state == SET_OPTION_UI_STATE.FIXED_SET_OPTION ? isFixed : "-"
        );
        m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_FREE.Object.SetActive(isFree);
        // The free button takes the place of the other two, so a piece without a set but with
        // groups shows it alone.
        m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_CHANGE.Object.SetActive(!isFree);
        m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_OK.Object.SetActive(!isFree);
        m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_CHANGE.SetLock(!mayRoll);
        // Looks at the roll alone, so a waiting set can be confirmed whatever the state says about
        // rolling again.
        m_ZVM_UI_FACTORY_TUNING_SET_OPTION_BUTTON_OK.SetLock(rolled == 0);
        m_ZVM_UI_FACTORY_TUNING_SET_OPTION_CHANGE_BUTTON.SetLock(!mayRoll && !isFree);
        // The free case lists the same kinds of cost with an amount of 0, instead of leaving the
        // bill empty.
        ShowBill(
            isFree ? [(kind.m_RandomSetReqItemID, 0), (ZVMMain.IMI_CREDIT, 0)]
            : mayRoll ? FactoryPrices.OfSetChange(User, kind)
            : []
        );
    }
}
