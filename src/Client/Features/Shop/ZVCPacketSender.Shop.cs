/*
 * Sends the shop's requests to the server. A fixed-product purchase is first tested by the
 * client's rules, and a coupon needs a numeric server ID; the other requests go out without a
 * check here.
 */
using System.Globalization;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_SHOP_FIXED_LIST_REQ(ZVC_OPEN_WAIT_BOX_TYPE waitboxType) =>
        Send(new ZVMPacket_SHOP_FIXED_LIST_REQ(), waitboxType);

    public static void Send_ZVMPacket_SHOP_FIX_SHOP_BUY_REQ(int productID, int productCount, List<int>? lstSelection = null)
    {
        var answer = Rules.CanBuyFixShop(Host.CurrentUserData, productID);
        if (answer != ZVM_ERROR_CODE.NEC_OK)
        {
            // A refusal is shown at once and no request goes out, so no purchase answer follows.
            Host.OpenOKBox(answer);
        }
        else
        {
            Send(
                new ZVMPacket_SHOP_FIX_SHOP_BUY_REQ
                {
                    productID = productID,
                    productCount = productCount,
                    selectIndices = lstSelection ?? [],
                }
            );
        }
    }

    public static void Send_ZVMPacket_SHOP_RANDOM_SHOP_BUY_REQ(int slotIndex) =>
        Send(new ZVMPacket_SHOP_RANDOM_SHOP_BUY_REQ { slotIndex = slotIndex });

    public static void Send_ZVMPacket_SHOP_REFRESH_REQ(bool bUseCash) => Send(new ZVMPacket_SHOP_REFRESH_REQ { isUseCash = bUseCash });

    public static void Send_ZVMPacket_SHOP_CHAIN_TAB_RESET_TIME_REQ() => Send(new ZVMPacket_SHOP_CHAIN_TAB_RESET_TIME_REQ());

    public static void Send_ZVMPacket_PIRREK_USE_COUPON_REQ(string code)
    {
        if (TryGetServerID(out var serverID))
        {
            Send(new ZVMPacket_PIRREK_USE_COUPON_REQ2 { couponCode = code, pirrekServerId = serverID });
        }
    }

    /// <summary>
    /// The invariant culture keeps the result independent of the user's settings. Spaces around the
    /// number and a leading sign are accepted, so " 12 " gives 12, while "12a" gives false and the
    /// coupon isn't sent.
    /// </summary>
    static bool TryGetServerID(out int serverID) =>
        int.TryParse(Host.ServerID, NumberStyles.Integer, CultureInfo.InvariantCulture, out serverID);
}
