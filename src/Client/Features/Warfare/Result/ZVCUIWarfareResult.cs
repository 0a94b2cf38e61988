using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// The end of a run: a warfare, a dive, a trim or a palace. <see cref="RunResult"/> says what has come of it. When the screen closes by a
/// button, whoever opened it learns which scene comes next.
/// </summary>
[ScreenLayout(ASSET_BUNDLE_NAME, "ZVM_UI_WARFARE_RESULT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIWarfareResult : SingleScreen<ZVCUIWarfareResult>
{
    const string ASSET_BUNDLE_NAME = "ab_ui_zvm_ui_result";

    /// <summary>Where the animation goes on when a screen above this one has closed.</summary>
    const float ResumedAt = 0.8173077f;

    readonly List<ZVCUIWRRewardSlot> m_lstZVCUIWRRewardSlot = [];
    RunResult? run;
    CallBackWhenClosed? m_CallBackWhenClosed;
    ZVM_SCEN_ID m_NextScenID;

    /// <summary>Everything but the background.</summary>
    public SceneObject m_ZVM_UI_WARFARE_RESULT_ROOT = null!;
    public Animator m_Animtor = null!;

    /// <summary>By grade.</summary>
    public List<SceneObject> m_lst_ZVM_UI_WARFARE_RESULT_BACKFX = [];
    public List<SceneObject> m_lst_ZVM_UI_WARFARE_RESULT_INFO_GRADE = [];

    public SceneObject m_PARTICLEOBJECT = null!;
    public SceneObject m_objBGFallBack = null!;

    /// <summary>Playing speed of both films.</summary>
    public float MoviePlaySpeed = 1;

    public delegate void CallBackWhenClosed(ZVM_SCEN_ID scenID);

    public enum ZVC_WARFARE_RESULT_GRADE
    {
        NWRG_F,
        NWRG_C,
        NWRG_B,
        NWRG_A,
        NWRG_S,
    }

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "전역 결과";

    /// <param name="_ZVMWarfareClearData">None for a defeat.</param>
    /// <param name="guestSptData">A stranger whose squad has helped.</param>
    public void Open(
        ZVMWarfareClearData? _ZVMWarfareClearData,
        ZVMDeckIndex currentDeck,
        CallBackWhenClosed callBackWhenClosed,
        bool bNoClearBefore,
        bool bNoAllClearBefore,
        WarfareSupporterListData? guestSptData
    )
    {
        var isFirstClear = _ZVMWarfareClearData is not null && bNoClearBefore;
        if (isFirstClear)
        {
            ZVCAdjustManager.OnWarfareResult(_ZVMWarfareClearData!.m_WarfareID);
        }

        Open(new WarfareRunResult(_ZVMWarfareClearData, currentDeck, isFirstClear, bNoAllClearBefore, guestSptData), callBackWhenClosed);
    }

    public override void CloseInternal()
    {
        // Hiding stops the sequence.
        Object.Hide();
        CloseRewardSlots();
        CloseLeader();
        ZVCCamera.GetSubUICameraVideoPlayer()?.CleanUp();
        ZVCUIOperationIntro.CheckInstanceAndClose();
        var (callBack, next) = (m_CallBackWhenClosed, m_NextScenID);
        (run, m_CallBackWhenClosed, m_NextScenID) = (null, null, ZVM_SCEN_ID.NSI_INVALID);
        if (next != ZVM_SCEN_ID.NSI_INVALID)
        {
            callBack?.Invoke(next);
        }
    }

    public override void OnBackButton()
    {
        if (m_ZVM_UI_WARFARE_RESULT_ROOT.ActiveSelf)
        {
            CloseToOK();
        }
    }

    /// <summary>Scaled away, it stays active: the sequence goes on when the new people have been presented.</summary>
    public override void Hide() => (IsHidden, Object.LocalScale) = (true, Vector3.Zero);

    public override void UnHide()
    {
        (IsHidden, Object.LocalScale) = (false, Vector3.One);
        m_Animtor.Play(run?.Motion ?? "", normalizedTime: ResumedAt);
    }

    protected override void InitUI() => InitButtons();

    protected override void OnDestroyed() => CloseRewardSlots();

    void Open(RunResult result, CallBackWhenClosed callBackWhenClosed)
    {
        StopAllRoutines();
        CloseRewardSlots();
        (run, m_CallBackWhenClosed, m_NextScenID) = (result, callBackWhenClosed, ZVM_SCEN_ID.NSI_INVALID);
        (m_bPause, m_fElapsedTime, Object.LocalScale) = (false, 0, Vector3.One);
        SetAutoProcessWaitTime();
        Object.Show();
        m_ZVM_UI_WARFARE_RESULT_ROOT.Hide();
        UIOpened();
        StartRoutine(Play(result));
    }
}
