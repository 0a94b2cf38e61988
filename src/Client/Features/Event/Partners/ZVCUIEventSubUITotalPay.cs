namespace Veltrane.Client;

/// <summary>What the player has paid so far, and how much quartz that will bring him.</summary>
public sealed class ZVCUIEventSubUITotalPay : ZVCUIEventSubUIBase
{
    const double QuartzForOne = 10;

    /// <summary>Up to this amount, one and a half times as much comes back.</summary>
    const double BonusLimit = 3000;

    public Label m_lbTotalPay = null!;
    public Label m_lbTotalPayReturn = null!;
    public ZVCUIComStateButton m_csbtnReturnGet = null!;

    public static double GetReturn(double paid) => ((Math.Min(paid, BonusLimit) * 1.5) + Math.Max(paid - BonusLimit, 0)) * QuartzForOne;

    public override void Init()
    {
        base.Init();
        ZVCUtil.SetBindFunction(m_csbtnReturnGet, static () => Prompts.Tell("SI_DP_COMING_SOON_SYSTEM"));
    }

    public override void Open(ZVMEventTabTemplet tabTemplet)
    {
        m_tabTemplet = tabTemplet;
        Refresh();
    }

    public override void Refresh()
    {
        SetDateLimit();
        var paid = ZVCScenManager.CurrentUserData()?.m_ShopData.totalPaidAmount ?? 0;
        m_lbTotalPay.Text = ZVCStringTable.GetString("SI_PF_EVENT_S_MEDAL_CASH_INPUT_01", paid);
        m_lbTotalPayReturn.Text = ZVCStringTable.GetString("SI_PF_EVENT_S_MEDAL_CASH_INPUT_02", GetReturn(paid));
    }
}
