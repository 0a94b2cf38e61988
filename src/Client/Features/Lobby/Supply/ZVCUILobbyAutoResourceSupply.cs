using System.Collections;

namespace Veltrane.Client;

/// <summary>Credits and eternium that gather by the minute. No request claims them, so no screen shows the panel.</summary>
public sealed class ZVCUILobbyAutoResourceSupply : Component
{
    public Animator m_ani_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND = null!;

    /// <summary>The tab that is left of it while it is closed.</summary>
    public ZVCUIComStateButton m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_CLOSE = null!;
    public SceneObject? m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_NORMAL;
    public SceneObject? m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_MAX;
    public Label m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_PERCENT_COUNT = null!;
    public ZVCUIComStateButton m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_GET_BUTTON = null!;
    public ZVCUIComStateButton m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_GET_BUTTON_DISABLE = null!;
    public ZVCUIComStateButton m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_CLOSE_BUTTON = null!;
    public SupplyGauge m_Credit = null!;
    public SupplyGauge m_Zeroduze = null!;
    public float m_fFX_ExitTime = 1;

    readonly FrameTimer everyMinute = new(60);

    /// <summary>UTC.</summary>
    public static DateTime m_lastCreditSupplyTime { get; set; }
    public static DateTime m_lastZeroduzeSupplyTime { get; set; }

    public bool IsOpen { get; private set; }
    public bool bWaitForMsg { get; private set; }

    static bool IsZeroduzeFull => ZVCScenManager.CurrentUserData() is not { } user || user.GetZeroduze() >= user.GetZeroduzeCap();

    public static int GetPassedMinutes(DateTime lastSupplyTime)
    {
        var minutes = (int)Math.Min((ZVCSynchronizedTime.GetServerUTCTime() - lastSupplyTime).TotalMinutes, int.MaxValue);
        if (minutes < 0)
        {
            Log.Error("autoResourceSupply : PassedMinute is negative!");
        }

        return Math.Max(minutes, 0);
    }

    public static bool CanGetSupply() =>
        GetPassedMinutes(m_lastCreditSupplyTime) > 0 || (GetPassedMinutes(m_lastZeroduzeSupplyTime) > 0 && !IsZeroduzeFull);

    /// <summary>When the first of the two is full, in ticks.</summary>
    public static long GetWaitingTime()
    {
        var now = ZVCSynchronizedTime.GetServerUTCTime().AddSeconds(-1);
        if (m_lastCreditSupplyTime > now)
        {
            Log.Warn($"시간 오류 // credit last time : {m_lastCreditSupplyTime}, current time : {now}");
        }

        return Math.Min(m_lastCreditSupplyTime.Ticks, m_lastZeroduzeSupplyTime.Ticks)
            + ZVMConst.MAX_AUTO_SUPPLY_ACCUMULATE_MINUTES * TimeSpan.TicksPerMinute;
    }

    public void Init()
    {
        ZVCUtil.SetBindFunction(m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_CLOSE, () => ChangeTab(true));
        ZVCUtil.SetBindFunction(m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_CLOSE_BUTTON, () => ChangeTab(false));
        ZVCUtil.SetBindFunction(m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_GET_BUTTON, TryGetResource);
        ZVCUtil.SetBindFunction(m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_GET_BUTTON_DISABLE, OnGetResourceLocked);
        ShowButton(canClaim: false);
        ChangeTab(false);
    }

    public void ChangeTab(bool bOpen)
    {
        IsOpen = bOpen;
        m_ani_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND.SetTrigger(bOpen ? "Open" : "Close");
    }

    public void Open()
    {
        var user = ZVCScenManager.CurrentUserData();
        if (ZVCExpManager.GetUserExpTemplet(user) is not { } level)
        {
            Log.Error($"자원정보를 얻어오지 못했습니다.{user?.m_UserLevel}");
            return;
        }

        m_Credit.SetRate(
            level.m_iCreditPerMinute,
            level.m_iCreditMaxSupply,
            "SI_PF_AUTO_RESOURCE_SUPPLY_CREDIT_DESC_01",
            "SI_LOBBY_RESOURCE_RECHARGE_FUND_MAX_CREDIT"
        );
        m_Zeroduze.SetRate(
            level.m_iZeroduzePerMinute,
            level.m_iZeroduzeMaxSupply,
            "SI_PF_AUTO_RESOURCE_SUPPLY_ZERODUZE_DESC_01",
            "SI_LOBBY_RESOURCE_RECHARGE_FUND_MAX_ZERODUZE"
        );
        StopAllRoutines();
        ShowEffects(false);
        UpdateResource();
    }

    public void UpdateResource()
    {
        ShowButton(CanGetSupply());
        m_Credit.SetMinutes(GetPassedMinutes(m_lastCreditSupplyTime));
        m_Zeroduze.SetMinutes(GetPassedMinutes(m_lastZeroduzeSupplyTime));
        var percent = (int)((m_Credit.Ratio + m_Zeroduze.Ratio) * 50);
        m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_PERCENT_COUNT.Text = $"{percent}%";
        m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_NORMAL?.SetActive(percent < 100);
        m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_MAX?.SetActive(percent >= 100);
    }

    public void OnInventoryChange(ZVMItemMiscData item)
    {
        if (item.ItemID == ZVMMain.IMI_ZERODUZE)
        {
            UpdateResource();
        }
    }

    public void TryGetResource() => bWaitForMsg |= CanGetSupply();

    public void ReciveMsg() => bWaitForMsg = false;

    public IEnumerator OnFX_ReciveSupplyComplete()
    {
        ShowEffects(true);
        yield return Wait.Seconds(m_fFX_ExitTime);
        ShowEffects(false);
    }

    protected override void OnFrame()
    {
        if (everyMinute.IsDue())
        {
            UpdateResource();
        }
    }

    static void OnGetResourceLocked() =>
        Prompts.Say(
            GetPassedMinutes(m_lastZeroduzeSupplyTime) > 0 && IsZeroduzeFull
                ? "SI_DP_AUTO_RESOURCE_SUPPLY_FAIL_ETER_FULL"
                : "SI_DP_AUTO_RESOURCE_SUPPLY_FAIL"
        );

    void ShowButton(bool canClaim)
    {
        m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_GET_BUTTON.Object.SetActive(canClaim);
        m_ZVM_UI_LOBBY_RESOURCE_RECHARGE_FUND_GET_BUTTON_DISABLE.Object.SetActive(!canClaim);
    }

    void ShowEffects(bool areShown)
    {
        m_Credit.m_objClaimEffect?.SetActive(areShown);
        m_Zeroduze.m_objClaimEffect?.SetActive(areShown);
    }
}
