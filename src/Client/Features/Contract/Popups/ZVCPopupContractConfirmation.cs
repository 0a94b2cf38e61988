/*
 * Shows a card for each SSR unit among a contract's featured units and checks those that the
 * guarantee has brought already. Open turns away contracts that do not fit, sets the texts and
 * copies the cards into m_Content. Since Open adds cards and removes none, CloseInternal has to
 * destroy them.
 */
namespace Veltrane.Client;

/// <summary>Whom a contract's count of tries leads to. Those whom it has brought already are checked.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_contract", "ZVM_UI_POPUP_CONTRACT_CONFIRMATION", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupContractConfirmation : Popup<ZVCPopupContractConfirmation>
{
    public Label ZVM_UI_POPUP_OK_BOX_TOP_TEXT = null!;
    public Label CONFIRMATION_INFO_TEXT = null!;
    public ZVCUIComStateButton ZVM_UI_POPUP_CLOSEBUTTON = null!;
    public ZVCUIComStateButton m_BG = null!;
    public SceneObject m_Content = null!;
    public ZVCUIUnitSelectListSlotBase m_pfbUnit = null!;
    public ZVCUIUnitSelectListSlotBase m_pfbOperator = null!;

    public override string MenuName => ZVM_UI_POPUP_OK_BOX_TOP_TEXT.Text;

    public void Open(int contractID) => Open(ContractTempletV2.Find(contractID));

    public void Open(ContractTempletV2? templet)
    {
        // The pattern fails for null as well as for a group id of 0, so an unknown contract and
        // one without a bonus count both open nothing.
        if (templet is not { m_ContractBonusCountGroupID: not 0 })
        {
            return;
        }

        var isOperator = templet.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR;
        // There is a card prefab for operators and one for normal units; another type is logged
        // and stops here, before anything is shown.
        if (!isOperator && templet.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_NORMAL)
        {
            Log.Error("채용 설정을 확인해주세요 - Invaild Unit Type");
            return;
        }

        ZVM_UI_POPUP_OK_BOX_TOP_TEXT.Text = ZVCStringTable.GetString(
            isOperator ? "SI_PF_CONTRACT_CONFIRM_BOTTOM_TITLE_OPR" : "SI_DP_CONTRACT_CONFIRMATION_POPUP_TITLE_01",
            templet.GetContractName()
        );
        CONFIRMATION_INFO_TEXT.Text = ZVCStringTable.GetString(
            isOperator ? "SI_PF_CONTRACT_CONFIRM_BOTTOM_DESC_OPR" : "SI_DP_CONTRACT_CONFIRM_BOTTOM_DESC"
        );
        Object.Show();
        foreach (var unit in templet.BonusUnits)
        {
            var card = (isOperator ? m_pfbOperator : m_pfbUnit).Copy(m_Content);
            card.Init();
            // The cards take a unit or an operator rather than a templet, so a dummy is made from
            // it and the player need not own the real one.
            if (isOperator)
            {
                card.SetDataForContractSelection(ZVCOperatorUtil.GetDummyOperator(unit, bSetMaximum: true));
            }
            else
            {
                card.SetDataForContractSelection(ZVCUtil.MakeDummyUnit(unit.m_UnitID));
            }

            card.SetSlotState(templet.HasBrought(unit) ? ZVCUnitSortSystem.eUnitState.CHECKED : ZVCUnitSortSystem.eUnitState.NONE);
        }

        UIOpened();
    }

    public override void CloseInternal()
    {
        // ToList copies the children first, so destroying cards cannot disturb the collection that
        // is being walked.
        m_Content.Children.ToList().ForEach(static card => card.DestroyNow());
        Object.Hide();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(ZVM_UI_POPUP_CLOSEBUTTON, Close);
        ZVCUtil.SetBindFunction(m_BG, Close);
    }
}
