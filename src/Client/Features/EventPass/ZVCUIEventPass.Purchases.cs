using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// Levels and the core pass, paid with things.
public sealed partial class ZVCUIEventPass
{
    public ZVCUIComStateButton m_csbtnPassLevelUp = null!;
    public ZVCUIComStateButton m_csbtnPurchaseCorePass = null!;

    /// <summary>Whether part of the experience would be lost beyond the last level.</summary>
    public static bool IsExpOverflowed(ZVMEventPassTemplet eventPassTemplet, int addExp) =>
        eventPassTemplet.PassMaxExp < addExp + (Known?.TotalExp ?? 0);

    /// <summary>They show one season's levels and reward, and the server sells those of the season that runs.</summary>
    public static void CloseOffers()
    {
        if (IsInstanceOpen)
        {
            ZVCPopupResourceConfirmBox.CheckInstanceAndClose();
            ZVCPopupInventoryAdd.CheckInstanceAndClose();
            ZVCPopupEventPassPurchase.CheckInstanceAndClose();
        }
    }

    /// <param name="totalExp">Below 0 for the core pass alone, which brings no experience.</param>
    public void RefreshPurchaseCorePass(bool corePassPurchased, int totalExp)
    {
        SetCorePassPurchaseState(corePassPurchased);
        if (totalExp >= 0 && Pass is { } pass)
        {
            SetPassLevelExp(totalExp, pass.PassLevelUpExp, pass.PassMaxLevel, ExpFXType.DIRECT);
        }

        if (m_objRewardListPanel.ActiveSelf)
        {
            RefreshRewards(initScrollPosition: true);
        }
        else
        {
            UpdateRewardRedDot();
            SetMissionRedDot(DailyMissionRedDot, WeeklyMissionRedDot);
        }

        ZVCPopupEventPassUnlock.Instance?.Open();
    }

    void SetCorePassPurchaseState(bool corePassPurchased) => m_csbtnPurchaseCorePass.SetLock(corePassPurchased);

    void OnClickPassLevelUp()
    {
        if (!IsEventTime(activateAlarm: true) || Pass is not { } pass)
        {
            return;
        }

        ZVCPopupInventoryAdd.Instance?.Open(
            GetString("SI_DP_EVENT_PASS_LEVEL_UP_NOTICE"),
            GetString("SI_DP_EVENT_PASS_LEVEL_UP_DESC").Split('\n')[0],
            new(ZVM_INVENTORY_EXPAND_TYPE.NIET_NONE, 1, pass.PassMaxLevel, UserPassLevel),
            pass.PassLevelUpMiscCount,
            pass.PassLevelUpMiscId,
            static levels =>
            {
                if (IsEventTime(activateAlarm: true))
                {
                    ZVCPacketSender.Send_ZVMPacket_EVENT_PASS_LEVEL_UP_REQ(levels);
                }
            }
        );
    }

    void OnClickPurchaseCorePass()
    {
        if (IsEventTime(activateAlarm: true) && Pass is { } pass)
        {
            ZVCPopupEventPassPurchase.Instance?.Open(m_iEndWarningRemainDays >= TimeLeft(pass).Days, IsEventTime);
        }
    }
}
