using System.Globalization;

namespace Veltrane.Client;

/// <summary>The event's own recruitment: one try, or as many as the player can pay.</summary>
public sealed class ZVCUIModuleSubUIContract : ZVCUIModuleSubUIBase
{
    ContractTempletBase? m_TargetContract;
    int m_iCurMultiContractTryCnt;

    public ZVCUIComResourceButton m_btnContractLeft = null!;
    public ZVCUIComResourceButton m_btnContractRight = null!;
    public Label m_lbContractRightTryCnt = null!;
    public Image? m_imgContractRightIcon;
    public SceneObject? m_objContractRightOn;
    public SceneObject? m_objContractRightOff;
    public ZVCUIComStateButton m_csbtnShowList = null!;
    public Image m_imgResourceIcon = null!;
    public Label m_lbMiscCnt = null!;

    public static ContractTempletBase? GetTargetTemplet(int contractID) =>
        ContractTempletBase.FindBase(contractID) is { EnableByTag: true } contract
        && ZVCSynchronizedTime.IsEventTime(contract.GetDateStartUtc(), contract.GetDateEndUtc())
        && ZVCContractDataMgr.Current.CheckOpenCond(contract)
        && ZVCContractCategoryTemplet.Find(contract.Category) is { m_Type: ZVCContractCategoryTemplet.TabType.Hidden }
            ? contract
            : null;

    public override void Init() =>
        ZVCUtil.SetBindFunction(
            m_csbtnShowList,
            () => ZVCUIContractPopupRateV2.Instance?.Open(ContractTempletV2.Find(m_TargetContract?.Key ?? 0))
        );

    public override void OnOpen(ZVMEventCollectionIndexTemplet running)
    {
        m_TargetContract = GetTargetTemplet(running.EventContractId);
        if (m_TargetContract is null)
        {
            Log.Debug($"event {running.Key}: contract {running.EventContractId} cannot be offered now");
        }

        UpdateUI();
    }

    public override void Refresh() => UpdateUI();

    void UpdateUI()
    {
        if (m_TargetContract is not ContractTempletV2 contract)
        {
            return;
        }

        for (var i = 0; i < contract.m_SingleTryRequireItems.Length; i++)
        {
            if (contract.m_SingleTryRequireItems[i] is { } price)
            {
                Offer(contract.Key, price, i == 0 ? ContractCostType.Ticket : ContractCostType.Money);
            }
        }
    }

    void Offer(int contractID, MiscItemUnit price, ContractCostType costType)
    {
        var (have, cost) = (Holdings.Count(price.ItemId), price.Count32);
        m_lbMiscCnt.Text = have.ToString(CultureInfo.CurrentCulture);
        m_imgResourceIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(price.ItemId);
        ZVCUtil.SetImageSprite(m_imgContractRightIcon, m_imgResourceIcon.Sprite);
        m_btnContractLeft.SetData(price.ItemId, cost);
        ZVCUtil.SetBindFunction(
            m_btnContractLeft,
            () =>
            {
                if (have < cost)
                {
                    ZVCShopManager.OpenItemLackPopup(price.ItemId, cost);
                }
                else
                {
                    ZVCPacketSender.Send_ZVMPacket_CONTRACT_REQ(contractID, costType, 1);
                }
            }
        );

        m_iCurMultiContractTryCnt = (int)Math.Min(have / cost, ContractTempletV2.MostTries);
        var (tries, canPay) = (Math.Max(1, m_iCurMultiContractTryCnt), m_iCurMultiContractTryCnt > 0);
        // One try is what the other button offers.
        m_btnContractRight.Object.SetActive(tries > 1);
        m_btnContractRight.SetData(price.ItemId, cost * tries);
        m_lbContractRightTryCnt.Text =
            tries == 1
                ? ZVCStringTable.GetString("SI_EVENT_MODULE_ONE_TRY")
                : ZVCStringTable.GetString("SI_DP_CONTRACT_COUNT_ONE_PARAM", tries);
        ZVCUtil.SetBindFunction(
            m_btnContractRight,
            canPay ? () => ZVCPacketSender.Send_ZVMPacket_CONTRACT_REQ(contractID, costType, tries) : null
        );
        ZVCUtil.SetGameobjectActive(m_objContractRightOn, canPay);
        ZVCUtil.SetGameobjectActive(m_objContractRightOff, !canPay);
    }
}
