using System.Collections;
using System.Globalization;

namespace Veltrane.Client;

/// <summary>How full the player's store of eternium is, and when the next of it comes.</summary>
public sealed class ZVCUIRechargeZeroduze : Component
{
    const float GaugeSeconds = 0.3f;

    Routine? countdown;
    long m_lCurMaxZeroduze;
    DateTime m_nextUpdateTime;

    public Label? m_ChargeTimeText;
    public Label? m_ChargeZeroduzeText;

    /// <summary>Shown while the store is full.</summary>
    public SceneObject? m_ZeroduzeFullGlow;

    /// <summary>Words before the time's place, where it says "MAX".</summary>
    public SceneObject? m_objFull;

    /// <summary>Words between the gain and the time.</summary>
    public SceneObject? m_objCharging;
    public Image? m_imgZeroduzeGauge;
    public Label? m_lbZeroduzeCap;

    /// <summary>Asked for again whenever the widget is shown or the player's data has changed.</summary>
    public void UpdateData(ZVMUserData? userData)
    {
        if (userData is null || !IsRunning || !ZVCContentManager.IsContentsUnlocked(ContentsType.RECHARGE_FUND))
        {
            return;
        }

        if (ZVCExpManager.GetUserExpTemplet(userData) is not { } level)
        {
            Log.Error($"자원정보를 얻어오지 못했습니다.{userData.UserLevel}");
            return;
        }

        m_lCurMaxZeroduze = level.m_ZeroduzeCap;
        countdown?.Stop();
        countdown = null;
        var isFull = IsMaxZeroduzeCap(userData);
        ZVCUtil.SetGameobjectActive(m_objFull, isFull);
        ZVCUtil.SetGameobjectActive(m_objCharging, !isFull);
        ZVCUtil.SetGameobjectActive(m_ChargeZeroduzeText, !isFull);
        if (isFull)
        {
            ZVCUtil.SetLabelText(m_ChargeTimeText, "MAX");
        }
        else
        {
            m_nextUpdateTime = userData.lastZeroduzeUpdateDate + ZVMCommonConst.RECHARGE_TIME;
            countdown = StartRoutine(CountDown(userData));
        }

        ZVCUtil.SetLabelText(m_ChargeZeroduzeText, string.Create(CultureInfo.CurrentCulture, $"+{level.m_RechargeZeroduze}"));
        ZVCUtil.SetLabelText(m_lbZeroduzeCap, string.Create(CultureInfo.CurrentCulture, $"/{m_lCurMaxZeroduze:N0}"));
        UpdateZeroduzeUI(userData);
    }

    /// <summary>Also while the server has not begun to fill it.</summary>
    public bool IsMaxZeroduzeCap(ZVMUserData userData) =>
        userData.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_ZERODUZE) >= m_lCurMaxZeroduze
        || userData.lastZeroduzeUpdateDate == DateTime.MinValue;

    void UpdateZeroduzeUI(ZVMUserData userData)
    {
        var progress = userData.GetZeroduzeCapProgress();
        if (m_imgZeroduzeGauge is { IsDestroyed: false } gauge)
        {
            Tweens.Stop(gauge);
            gauge.TweenFill(progress, GaugeSeconds).Eased(Ease.OutCubic);
        }

        ZVCUtil.SetGameobjectActive(m_ZeroduzeFullGlow, progress >= 1);
    }

    IEnumerator CountDown(ZVMUserData userData)
    {
        while (!IsMaxZeroduzeCap(userData))
        {
            var left = ZVCSynchronizedTime.GetTimeLeft(m_nextUpdateTime);
            ZVCUtil.SetLabelText(m_ChargeTimeText, string.Create(CultureInfo.InvariantCulture, $"{left.Minutes:00}:{left.Seconds:00}"));
            yield return Wait.Seconds(1);
        }
    }
}
