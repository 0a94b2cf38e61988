/*
 * Runs the show itself: Begin takes a queue, ShowNext presents its head, and touches, keys or the
 * timer move on until the queue is empty and Finish closes the screen. The animator's states drive
 * each record from START to ON and LOOP; entering ON triggers ActiveSFXStar, and OnFrame polls the
 * state for the voice and the waiting time. Confirm, a held Skip key, the back button and the
 * automatic skip all go through OnTouch, so the same limits hold for them. The skip button alone
 * goes straight to Finish.
 */
namespace Veltrane.Client;

/// <summary>Presents, one after another, who has joined or grown: first as a silhouette, then in the light.</summary>
[ScreenLayout("ab_ui_zvm_ui_result", "ZVM_UI_RESULT_GET_UNIT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIGameResultGetUnit : SingleScreen<ZVCUIGameResultGetUnit>
{
    const float SKIP_INTERVAL_TIME = 4;

    /// <summary>For so long after the intro a touch does not move on, so that hasty fingers miss nobody.</summary>
    const float LeastShownTime = 1.1f;

    Queue<GetUnitResultData> m_listUnitData = new();
    GetUnitResultData m_CurrentUnitResultData;
    Type m_Type;
    ZVCUIGRGetUnitCallBack? m_ZVCUIGRGetUnitCallBack;
    bool m_bEnableTimeAutoSkip;
    bool m_bForceHideGetUnitMark;
    bool m_bPlayVoice;

    /// <summary>Seconds since the intro settled; null while it runs.</summary>
    float? m_fTime;

    /// <summary>Seconds until the automatic touch; null for none.</summary>
    float? m_fTimeAutoSkip;

    public Animator m_animGetUnit = null!;
    public PointerTriggers m_evtScreen = null!;
    public ZVCUIComStateButton m_btnSkip = null!;
    public AcquisitionGrowth m_Growth = null!;

    /// <summary>The light in which the screen opens; what came before may end in one.</summary>
    public SceneObject m_objFlash = null!;

    public delegate void ZVCUIGRGetUnitCallBack();

    public enum Type
    {
        Get,
        LimitBreak,
        Ship,
        Skin,
    }

    public override string MenuName => ZVCStringTable.GetString("SI_DP_GET_UNIT");
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    /// <summary>Closes the screen as its end would: the caller is told.</summary>
    public static new void CheckInstanceAndClose() => OpenedInstance?.Finish();

    /// <summary>
    /// The figures go back first, before the pool they belong to is unloaded. The set of new units
    /// and the hidden mark apply to one showing, so they end here.
    /// </summary>
    public override void CloseInternal()
    {
        CloseIllusts();
        ZVCScenManager.GetScenManager()?.m_ZVCMemoryCleaner?.UnloadObjectPool();
        ZVCUIVoiceManager.StopVoice();
        Object.Hide();
        m_setFirstGetUnit.Clear();
        m_bForceHideGetUnitMark = false;
    }

    public override void OnBackButton() => OnTouch();

    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        if (hotkey == HotkeyEventType.ShowHotkey)
        {
            ZVCUIComHotkeyDisplay.OpenInstance(m_btnSkip.Object, [HotkeyEventType.Confirm, HotkeyEventType.Skip]);
        }
        else if (hotkey == HotkeyEventType.Confirm)
        {
            OnTouch();
        }

        // Only Confirm is reported as handled; showing the key hints is not.
        return hotkey == HotkeyEventType.Confirm;
    }

    public override void OnHotkeyHold(HotkeyEventType hotkey)
    {
        if (hotkey == HotkeyEventType.Skip)
        {
            OnTouch();
        }
    }

    /// <summary>
    /// Restarts the full count of 4 seconds, or stops it where automatic skipping is off.
    /// </summary>
    public void SetAutoSkipTimeStamp() => m_fTimeAutoSkip = m_bEnableTimeAutoSkip ? SKIP_INTERVAL_TIME : null;

    protected override void InitUI()
    {
        m_evtScreen.Add(PointerEventKind.PointerDown, _ => OnTouch());
        ZVCUtil.SetBindFunction(m_btnSkip, Finish);
        ZVCUtil.SetBindFunction(m_csbtnShare, OnShare);
        // Bound to the start of ON, so the light effects come whether the intro ran through or a
        // touch jumped there.
        m_animGetUnit.AddEvent("ON", 0, ActiveSFXStar);
    }

    protected override void OnFrame()
    {
        var state = m_animGetUnit.Current.Name;
        // Null plus the delta stays null, so the right side applies until the state is ON or LOOP
        // and sets 0. From then on the time adds up: a touch after 1.0 seconds is ignored, one
        // after 1.2 moves on.
        m_fTime = m_fTime + Time.Delta ?? (state is "ON" or "LOOP" ? 0 : null);
        if (!m_bPlayVoice && state is "TERM" or "LOOP")
        {
            // Keeps the voice to once for each record, though the state lasts many frames;
            // ShowNext resets it.
            m_bPlayVoice = true;
            var voice = m_Type == Type.LimitBreak ? VOICE_TYPE.VT_GROWTH_ASCEND : VOICE_TYPE.VT_GET;
            ZVCUIVoiceManager.PlayVoice(voice, m_CurrentUnitResultData.m_UnitID, m_CurrentUnitResultData.m_SkinID, false, false);
        }

        // With no timer the result is null, and null < 0 is false.
        if ((m_fTimeAutoSkip -= Time.Delta) < 0)
        {
            // Cleared before the touch, because ShowNext may start the next count, which clearing
            // afterwards would wipe out.
            m_fTimeAutoSkip = null;
            OnTouch();
        }
    }

    protected override void OnDestroyed() => CloseIllusts();

    void Begin(Queue<GetUnitResultData> queue, ZVCUIGRGetUnitCallBack? callBack, bool autoSkips, Type type)
    {
        (m_listUnitData, m_ZVCUIGRGetUnitCallBack, m_bEnableTimeAutoSkip, m_Type) = (queue, callBack, autoSkips, type);
        m_objFlash.Hide();
        Object.Show();
        m_objFlash.Show();
        UIOpened();
        ShowNext();
    }

    void ShowNext()
    {
        if (!m_listUnitData.TryDequeue(out m_CurrentUnitResultData))
        {
            Finish();
            return;
        }

        (m_fTime, m_bPlayVoice) = (null, false);
        m_animGetUnit.Play("START");
        // Templet cannot be null here, as MakeQueue let only known units into the queue.
        Fill(m_CurrentUnitResultData, m_CurrentUnitResultData.Templet!);
        SetAutoSkipTimeStamp();
    }

    void OnTouch()
    {
        // A popup on top, such as the one for sharing, keeps the screen from moving on beneath it.
        if (!ZVCUIManager.IsTopmostUI(this))
        {
            return;
        }

        // False while the time is null, so during the intro only the branch below can act. That
        // one cuts the intro short, except for new units, whose intro has to be watched.
        if (m_fTime > LeastShownTime)
        {
            ShowNext();
        }
        else if (m_animGetUnit.Current.Name == "START" && !HaveFirstGetUnit(m_CurrentUnitResultData.m_UnitID))
        {
            m_animGetUnit.Play("ON");
        }
    }

    void Finish()
    {
        // The callback may open the screen again.
        var callBack = m_ZVCUIGRGetUnitCallBack;
        // Cleared before the call: a callback that opens the screen again stores a new one here,
        // which must survive. Closing comes first too, or it would close the screen just reopened.
        m_ZVCUIGRGetUnitCallBack = null;
        Close();
        callBack?.Invoke();
    }

    void ActiveSFXStar()
    {
        m_SFX_STAR.Show();
        // The figure may be missing or lack this animation; it then keeps its default one.
        if (m_ZVCASUISpineIllust?.HasAnimation(m_eGreeting) == true)
        {
            m_ZVCASUISpineIllust.SetAnimation(m_eGreeting, loop: false);
        }

        ZVCSoundManager.PlaySound("FX_UI_UNIT_GET_OPEN", 1, 0, 0);
        // The object's active state, set by ShowGrade, serves as the mark of an SSR unit.
        if (m_SFX_STAR_SSR.ActiveSelf)
        {
            ZVCSoundManager.PlaySound("FX_UI_UNIT_GET_MAIN_SSR", 1, 0, 0);
        }
    }
}
