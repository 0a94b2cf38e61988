using System.Numerics;

namespace Veltrane.Client;

/// <summary>What the hostess thinks of: the drink of the day. It pops up, stays for a while, and pops up again.</summary>
public sealed class ZVCUIEventBarBubble : Component
{
    const string Pop = "EVENT_RIRADAZ_BAR_BUBBLE_INTRO";

    public Animator m_aniBubble = null!;

    /// <summary>Holds all that is seen of the bubble.</summary>
    public OpacityGroup m_canvasGroup = null!;
    public Image m_imgCocktail = null!;
    public Label m_lbDeliveryCount = null!;
    public ZVCUIComStateButton m_csbtnButton = null!;

    /// <summary>Seconds before the bubble first appears, and between two appearances.</summary>
    public float m_hideTime = 1;
    public float m_moveYValue = 10;
    public float m_moveYDuration = 1.6f;

    /// <summary>Where it begins anew when it is touched, as a part of the movement: it is there already.</summary>
    public float m_rewindAniTime;

    Vector2 m_position;
    float m_timer;
    Tween? m_tween;

    /// <summary>The bubble is still hidden and will appear by itself.</summary>
    bool m_hideStart;
    Action? m_onTouchBubble;

    public void Init()
    {
        m_position = Object.AnchoredPosition;
        ZVCUtil.SetBindFunction(m_csbtnButton, OnClickBubble);
    }

    public void Show(int cocktailID, bool hideStart, Action onTouch)
    {
        (m_timer, m_hideStart, m_onTouchBubble) = (0, hideStart, onTouch);
        m_tween?.Stop();
        Object.AnchoredPosition = m_position;
        m_tween = Tweens
            .Run(this, 0, m_moveYValue, m_moveYDuration, height => Object.AnchoredPosition = m_position + new Vector2(0, height))
            .Eased(Ease.InOutQuad)
            .ThereAndBack();
        m_imgCocktail.Sprite = ZVCResourceUtility.GetOrLoadMiscItemIcon(ZVMItemMiscTemplet.Find(cocktailID));
        m_lbDeliveryCount.Text = $"×{ZVMEventBarTemplet.Find(cocktailID)?.DeliveryValue ?? 0}";
        Object.Show();
        m_csbtnButton.SetLock(hideStart);
        m_canvasGroup.Object.SetActive(!hideStart);
    }

    public void Hide()
    {
        m_tween?.Stop();
        Object.Hide();
    }

    public void ResetAnimation()
    {
        if (Object.ActiveSelf && m_csbtnButton.m_bLock)
        {
            (m_timer, m_hideStart) = (0, false);
            m_csbtnButton.UnLock();
            m_canvasGroup.Object.Show();
            m_aniBubble.Play(Pop);
        }
    }

    protected override void OnFrame()
    {
        if (!m_hideStart && !m_aniBubble.Current.HasEnded)
        {
            return;
        }

        m_csbtnButton.SetLock(true);
        m_timer += Time.Delta;
        if (m_timer >= m_hideTime)
        {
            ResetAnimation();
        }
    }

    protected override void OnDestroyed() => m_tween?.Stop();

    void OnClickBubble()
    {
        m_onTouchBubble?.Invoke();
        m_aniBubble.Play(Pop, 0, m_rewindAniTime);
        m_timer = 0;
    }
}
