using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>The banner that shows lines over the screen. It takes no pointers: the player goes on.</summary>
public sealed class ZVCPopupMessage : ZVCUIBase
{
    public enum eMessagePosition
    {
        Top,
        Middle,
        Bottom,
        BottomIngame,
        TopIngame,
    }

    const float MESSAGE_STAY_TIME = 2;
    const float MESSAGE_FADE_TIME = 0.5f;

    /// <summary>Clear of the cards below and the bars above.</summary>
    const float m_fAnchoredPosY_For_Ingame = 354;

    /// <summary>Below the small map, within the plate of an ultimate, clear of the fighters' bars.</summary>
    const float m_fAnchoredPosY_For_IngameTop = 200;

    /// <summary>Home has no bar. There it stands above what the staff say, where no face is.</summary>
    const float AtHome = 252;

    /// <summary>From the screen's lower left corner: where neither a popup nor a result has anything to tell.</summary>
    const float FromCorner = 32;

    /// <summary>At the end of a run somebody speaks in that corner.</summary>
    const float AboveSpeech = 212;

    /// <summary>The plate is so much wider than its words, and stands a little off the bar's own things.</summary>
    const float PlateMargins = 140;

    /// <summary>Of the plate itself, on both sides together.</summary>
    const float Padding = 112;

    readonly Queue<PopupMessage> m_queue = new();
    PopupMessage? m_preemptiveMessage;
    eMessagePosition shownAt;
    float? corner;
    (float Left, float Right) width;
    (float Edge, float Distance) top;
    bool m_bPlaying;

    public Label? m_lbMessage;
    public SceneObject? m_rtMessageRoot;
    public OpacityGroup? m_CanvasGroup;
    public SceneObject? m_objFX;
    public TRACKING_DATA_TYPE m_eFadeType = TRACKING_DATA_TYPE.TDT_NORMAL;

    /// <summary>The distance from the upper or lower edge.</summary>
    public float m_fAnchoredPosY = 127;

    public override eMenutype eUIType => eMenutype.Overlay;

    public override string MenuName => "Message";

    /// <summary>None where the upper edge is the better place.</summary>
    static float? CornerHeight =>
        ZVCUIWarfareResult.IsInstanceOpen ? AboveSpeech
        : ZVCUIResult.IsInstanceOpen || ZVCUIManager.IsAnyPopupOpened() ? FromCorner
        : null;

    /// <summary>On a map the turn stands at the upper edge, and in an office's room its name.</summary>
    static bool IsTopTaken => IsWithoutBar(ZVM_SCEN_ID.NSI_WARFARE_GAME) || ZVCUIManager.IsTopmostUI(ZVCUIOffice.OpenedInstance);

    (float Edge, float Distance) TopPlace =>
        IsWithoutBar(ZVM_SCEN_ID.NSI_HOME) ? (0, AtHome) : (1, IsTopTaken ? -m_fAnchoredPosY_For_IngameTop : -m_fAnchoredPosY);

    /// <summary>A preemptive message replaces the one in sight; others wait for their turn.</summary>
    public void Open(PopupMessage message)
    {
        Object.Show();
        if (message.m_bPreemptive)
        {
            m_preemptiveMessage = message;
        }
        else
        {
            m_queue.Enqueue(message);
            if (m_bPlaying)
            {
                return;
            }
        }

        StopAllRoutines();
        if (!m_bPlaying)
        {
            m_bPlaying = true;
            UIOpened();
        }

        StartRoutine(Play());
    }

    public override void CloseInternal()
    {
        m_bPlaying = false;
        m_preemptiveMessage = null;
        m_queue.Clear();
        ZVCUtil.SetCanvasGroupAlpha(m_CanvasGroup, 0);
        Object.Hide();
    }

    protected override void OnFrame()
    {
        // Below the line a popup has opened or gone, or another screen has brought its own bar.
        if (m_bPlaying && (corner != CornerHeight || width != FreeWidth() || top != TopPlace))
        {
            SetPosition(shownAt);
        }
    }

    IEnumerator Play()
    {
        while (true)
        {
            var message = m_preemptiveMessage ?? m_queue.Dequeue();
            Fill(message);
            yield return message.m_delayTime > 0 ? Wait.Seconds(message.m_delayTime) : Wait.NextFrame;
            m_rtMessageRoot?.Show();
            yield return Fade(0, 1);
            yield return Wait.Seconds(MESSAGE_STAY_TIME);
            yield return Fade(1, 0);
            m_rtMessageRoot?.Hide();
            m_preemptiveMessage = null;
            if (m_queue.Count == 0)
            {
                Close();
                yield break;
            }
        }
    }

    void Fill(PopupMessage message)
    {
        m_rtMessageRoot?.Hide();
        SetGameobjectActive(m_objFX, message.m_bShowFX);
        if (message.m_bShowFX)
        {
            ZVCSoundManager.PlaySound("FX_UI_DECK_SLOT_OPEN", 1, 0, 0);
        }
        else if (message.m_bIsRefusal && message.m_messagePosition != eMessagePosition.TopIngame)
        {
            ZVCSoundManager.PlaySound("FX_UI_REFUSED", 1, 0, 0);
        }

        SetLabelText(m_lbMessage, message.m_message);
        shownAt = message.m_messagePosition;
        SetPosition(shownAt);
    }

    void SetPosition(eMessagePosition position)
    {
        if (m_rtMessageRoot is not { IsDestroyed: false } strip)
        {
            return;
        }

        var isTop = position == eMessagePosition.Top && !ZVCScenManager.IsInBattle;
        (corner, width, top) = (CornerHeight, FreeWidth(), TopPlace);
        if ((isTop || position == eMessagePosition.Middle) && corner is { } height)
        {
            Place(strip, (0, 0), 0, new(FromCorner + (((m_lbMessage?.PreferredWidth ?? 0) + Padding) / 2), height + strip.Size.Y));
            return;
        }

        var (edge, distance) = position switch
        {
            eMessagePosition.Top when isTop => top,
            eMessagePosition.Top or eMessagePosition.TopIngame => (1f, -m_fAnchoredPosY_For_IngameTop),
            eMessagePosition.Middle => (0.5f, 0f),
            eMessagePosition.BottomIngame => (0f, m_fAnchoredPosY_For_Ingame),
            _ => (0f, m_fAnchoredPosY),
        };
        Place(strip, isTop ? width : (0, 1), edge, new(0, distance));
    }

    static bool IsWithoutBar(ZVM_SCEN_ID scene) =>
        ZVCScenManager.GetScenManager()?.GetNowScenID() == scene && ZVCUIManager.ZVCUIUpsideMenu?.Object.IsActive != true;

    static void Place(SceneObject strip, (float Left, float Right) width, float edge, Vector2 position)
    {
        strip.AnchorMin = new Vector2(width.Left, edge);
        strip.AnchorMax = new Vector2(width.Right, edge);
        strip.AnchoredPosition = position;
    }

    /// <summary>As shares of the screen's width. A line that is too long for the bar's free part covers its middle.</summary>
    (float Left, float Right) FreeWidth() =>
        ZVCUIManager.ZVCUIUpsideMenu?.FreePart is { } free
        && (free.Right - free.Left) * m_rtMessageRoot?.Parent?.Rect.Width > m_lbMessage?.PreferredWidth + PlateMargins
            ? free
            : (0, 1);

    IEnumerator Fade(float from, float to)
    {
        for (var elapsed = 0f; elapsed < MESSAGE_FADE_TIME; elapsed += Time.Delta)
        {
            ZVCUtil.SetCanvasGroupAlpha(
                m_CanvasGroup,
                float.Lerp(from, to, ZVMTrackingFloat.TrackRatio(m_eFadeType, elapsed, MESSAGE_FADE_TIME, 3))
            );
            yield return Wait.NextFrame;
        }

        ZVCUtil.SetCanvasGroupAlpha(m_CanvasGroup, to);
    }
}
