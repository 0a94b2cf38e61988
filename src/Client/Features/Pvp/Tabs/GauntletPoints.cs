namespace Veltrane.Client;

/// <summary>What is left of the points that matches turn into the arena's currency, and when the next ones come.</summary>
public sealed class GauntletPoints : Component
{
    readonly FrameTimer everySecond = new(isDueAtOnce: true);
    bool isSparring;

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

    /// <summary>Sparring has a stamina of its own, full again every morning. Tokens don't count there.</summary>
    public void ShowSparring(bool isSparring)
    {
        this.isSparring = isSparring;
        UpdateRankPVPPointUI();
    }

    public void UpdateRankPVPPointUI()
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        var (rules, bag) = (ZVMPvpCommonConst.Instance, user.m_InventoryData);
        var (item, maximum) = isSparring
            ? (ZVMMain.IMI_PVP_CHARGE_POINT_FOR_PRACTICE, rules.CHARGE_POINT_MAX_COUNT_FOR_PRACTICE)
            : (ZVMMain.IMI_PVP_CHARGE_POINT, rules.CHARGE_POINT_MAX_COUNT);
        var (tokens, points) = (bag.GetCountMiscItem(ZVMMain.IMI_PVP_CHARGE_POINT_X2), bag.GetCountMiscItem(item));
        m_objPVPDoublePoint.SetActive(tokens > 0 && !isSparring);
        m_lbPVPDoublePoint.Text = ZVCStringTable.GetString("SI_PF_GAUNTLET_TOKENS_LEFT", tokens);
        m_lbRemainPVPPoint.Text = $"{points:N0}<color=#5d77a3>/{maximum:N0}</color>";
        m_objRemainPVPPointPlusTime.SetActive(points < maximum);
        m_objFull.SetActive(points >= maximum);
        if (points >= maximum)
        {
            return;
        }

        var now = ZVCSynchronizedTime.GetServerUTCTime();
        ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.ProcessPVPPointCharge(item);
        if (isSparring)
        {
            m_lbPlusPVPPoint.Text = $"+{maximum - points}";
            m_lbRemainPVPPointPlusTime.Text = TimeText(ZVMTime.GetNextResetTime(now, ZVMTime.TimePeriod.Day) - now);
            return;
        }

        var step = rules.CHARGE_POINT_ONE_STEP;
        ZVCCompanyBuff.IncreaseChargePointOfPvpWithBonusRatio(user.m_companyBuffDataList, ref step, out var bonus);
        m_lbPlusPVPPoint.Text = bonus > 0 ? $"<color=#00baff>+{step}</color>" : $"+{step}";
        var next = user.LastPvpPointChargeTimeUTC + rules.ChargePointRefreshInterval;
        var left = next - now;
        m_lbRemainPVPPointPlusTime.Text = TimeText(left < TimeSpan.Zero ? TimeSpan.Zero : left);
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
