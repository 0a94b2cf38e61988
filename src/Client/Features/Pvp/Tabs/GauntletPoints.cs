namespace Veltrane.Client;

/// <summary>What is left of the points that matches turn into the arena's currency, and when the next ones come.</summary>
public sealed class GauntletPoints : Component
{
    readonly FrameTimer everySecond = new(isDueAtOnce: true);

    /// <summary>The double tokens.</summary>
    public SceneObject m_objPVPDoublePoint = null!;
    public Label m_lbPVPDoublePoint = null!;
    public Label m_lbRemainPVPPoint = null!;

    /// <summary>Shown below the maximum only.</summary>
    public SceneObject m_objRemainPVPPointPlusTime = null!;

    /// <summary>Takes its place at the maximum, and says what the points are.</summary>
    public SceneObject m_objFull = null!;
    public Label m_lbPlusPVPPoint = null!;
    public Label m_lbRemainPVPPointPlusTime = null!;

    public void UpdateRankPVPPointUI()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        var (rules, bag) = (ZVMPvpCommonConst.Instance, user.m_InventoryData);
        var (tokens, points) = (bag.GetCountMiscItem(ZVMMain.IMI_PVP_CHARGE_POINT_X2), bag.GetCountMiscItem(ZVMMain.IMI_PVP_CHARGE_POINT));
        m_objPVPDoublePoint.SetActive(tokens > 0);
        m_lbPVPDoublePoint.Text = ZVCStringTable.GetString("SI_PF_GAUNTLET_TOKENS_LEFT", tokens);
        m_lbRemainPVPPoint.Text = $"{points:N0}<color=#5d77a3>/{rules.CHARGE_POINT_MAX_COUNT:N0}</color>";
        m_objRemainPVPPointPlusTime.SetActive(points < rules.CHARGE_POINT_MAX_COUNT);
        m_objFull.SetActive(points >= rules.CHARGE_POINT_MAX_COUNT);
        if (points >= rules.CHARGE_POINT_MAX_COUNT)
        {
            return;
        }

        var step = rules.CHARGE_POINT_ONE_STEP;
        ZVCCompanyBuff.IncreaseChargePointOfPvpWithBonusRatio(user.m_companyBuffDataList, ref step, out var bonus);
        m_lbPlusPVPPoint.Text = bonus > 0 ? $"<color=#00baff>+{step}</color>" : $"+{step}";
        var next = user.LastPvpPointChargeTimeUTC + rules.ChargePointRefreshInterval;
        var left = next - ZVCSynchronizedTime.GetServerUTCTime();
        m_lbRemainPVPPointPlusTime.Text = TimeText(left < TimeSpan.Zero ? TimeSpan.Zero : left);
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.ProcessPVPPointCharge(ZVMMain.IMI_PVP_CHARGE_POINT);
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            UpdateRankPVPPointUI();
        }
    }

    static string TimeText(TimeSpan left) =>
        left.TotalHours >= 1 ? $"{(int)left.TotalHours}:{left.Minutes:00}:{left.Seconds:00}" : $"{left.Minutes}:{left.Seconds:00}";
}
