/*
 * Shows either "MAX" or a countdown to the next arena ticket, as IsMaxTicketCap decides.
 * UpdateData ends the old countdown and, below the cap, starts a new one, which rewrites the time
 * once a second. It does nothing while the component is not running or no user is there.
 */
using System.Collections;
using System.Globalization;

namespace Veltrane.Client;

/// <summary>When the next arena ticket comes back.</summary>
public sealed class ZVCUIRechargePvpAsyncTicket : Component
{
    Routine? countdown;

    public Label? m_ChargeTimeText;
    public Label? m_lbChargeTicketCount;
    public Label? m_lbTicketCap;

    static ZVMPvpCommonConst Rules => ZVMPvpCommonConst.Instance;

    /// <summary>Asked for again whenever the widget is shown or the player's tickets have changed.</summary>
    public void UpdateData()
    {
        if (!IsRunning || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // Without this stop, two countdowns would write to the same label after a second call.
        countdown?.Stop();
        countdown = null;
        var isFull = IsMaxTicketCap(user);
        ZVCUtil.SetGameobjectActive(m_lbChargeTicketCount, !isFull);
        if (isFull)
        {
            ZVCUtil.SetLabelText(m_ChargeTimeText, "MAX");
        }
        else
        {
            ZVCUtil.SetLabelText(m_lbChargeTicketCount, string.Create(CultureInfo.CurrentCulture, $"+{Rules.AsyncTicketChargeCount}"));
            countdown = StartRoutine(CountDown(user));
        }

        ZVCUtil.SetLabelText(m_lbTicketCap, string.Create(CultureInfo.CurrentCulture, $"/{Rules.AsyncTicketMaxCount}"));
    }

    /// <summary>Also while the server has not begun to give any.</summary>
    public static bool IsMaxTicketCap(ZVMUserData user) =>
        user.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_ASYNC_PVP_TICKET) >= Rules.AsyncTicketMaxCount
        || user.lastAsyncTicketUpdateDate == DateTime.MinValue;

    /// <summary>The server tells the date in service time.</summary>
    IEnumerator CountDown(ZVMUserData user)
    {
        // Worked out once per countdown, so a changed ticket date takes effect through UpdateData,
        // which starts another.
        var next = ZVCSynchronizedTime.ToUtcTime(user.lastAsyncTicketUpdateDate + Rules.AsyncTicketChargeTimeSpan);
        while (!IsMaxTicketCap(user))
        {
            // With 90 seconds left the label reads 00:01:30; at zero or below it shows the waiting
            // text until the ticket count or date changes.
            var left = ZVCSynchronizedTime.GetTimeLeft(next);
            ZVCUtil.SetLabelText(
                m_ChargeTimeText,
                left > TimeSpan.Zero
                    ? left.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture)
                    : ZVCUtilString.GET_STRING_UPSIDE_MENU_WAIT_ITEM
            );
            yield return Wait.Seconds(1);
        }
    }
}
