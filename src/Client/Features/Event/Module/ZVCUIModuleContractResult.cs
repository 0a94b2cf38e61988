using static Veltrane.Client.ZVCUIModuleContractResult.GACHA_SEQUENCE;

namespace Veltrane.Client;

/// <summary>Who has come, behind something that the player drags open. The film says by its end how good they are.</summary>
public sealed partial class ZVCUIModuleContractResult : ZVCUIBase
{
    /// <summary>The films of most states bear the state's name.</summary>
    public enum GACHA_SEQUENCE
    {
        NONE,
        BASE,
        IDLE,
        BASE2,
        DRAG,
        AUTO_PLAY,
        AUTO_BACK,
        RESULT1,
        RESULT2,
        RESULT3,
        RESULT4,
        RESULT5,
    }

    GACHA_SEQUENCE m_curState;
    ZVM_UNIT_GRADE m_targetGrade;
    bool m_bAwake;
    Action? dClose;

    public SkeletonGraphic m_SkeletonGraphicBackGround = null!;
    public SkeletonGraphic m_SkeletonGraphicMain = null!;
    public ZVCUIComStateButton m_csbtnSkip = null!;

    /// <summary>Shown with the skip button, while there is something to drag.</summary>
    public SceneObject? m_objHint;
    public string m_strBGMClipName = "";
    public List<EventSound> m_lstEventSound = [];

    public override eMenutype eUIType => eMenutype.FullScreen;
    public override string MenuName => "Module Contract Result";
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    /// <param name="assetName">A layout in a bundle of the same name; nothing for an event without such a film.</param>
    public static ZVCUIModuleContractResult? MakeInstance(string? assetName) =>
        string.IsNullOrEmpty(assetName)
            ? null
            : ZVCUIManager
                .OpenNewInstance<ZVCUIModuleContractResult>(assetName, assetName, ZVCUIManager.eUIBaseRect.UIOverlay, null)
                .GetInstance<ZVCUIModuleContractResult>();

    public void Open(List<ZVMUnitData> units, Action? onClose)
    {
        if (units.Count == 0)
        {
            return;
        }

        ZVCUtil.SetBindFunction(m_csbtnSkip, OnSkip);
        Object.Show();
        m_ShakeObjectOriPos = m_ObjectShake?.trTarget.LocalPosition ?? default;
        (dClose, m_curState) = (onClose, NONE);
        m_targetGrade = units.Max(static unit => unit.GetUnitGrade());
        m_bAwake =
            units.FindLast(static unit => unit.GetUnitGrade() == ZVM_UNIT_GRADE.NUG_SSR) is { } best
            && ZVMUnitManager.GetUnitTempletBase(best)?.m_bAwaken == true;
        UIOpened();
        Listen();
        UpdateAniState(BASE);
        if (m_strBGMClipName.Length > 0)
        {
            ZVCSoundManager.PlayMusic(m_strBGMClipName, bLoop: true, 1, bForce: false, 0);
        }
    }

    public override void OnBackButton()
    {
        if (!IsOpen)
        {
            return;
        }

        base.OnBackButton();
        if (m_strBGMClipName.Length > 0)
        {
            ZVCUIModuleHome.PlayBGMMusic();
        }

        dClose?.Invoke();
    }

    public override void CloseInternal() => Object.Hide();

    void Listen()
    {
        if (m_SkeletonGraphicMain.State is { } film)
        {
            film.Complete += SetNextAni;
            film.Event += HandleEvent;
        }
    }

    void UpdateAniState(GACHA_SEQUENCE state)
    {
        if (state == m_curState)
        {
            return;
        }

        m_curState = state;
        if (state is BASE or IDLE or DRAG or >= RESULT1)
        {
            var film = state == DRAG ? IDLE : state;
            m_SkeletonGraphicBackGround.State?.SetAnimation(0, film.ToString(), loop: state != BASE);
            m_SkeletonGraphicMain.State?.SetAnimation(0, film.ToString(), loop: state != BASE);
        }

        m_csbtnSkip.Object.SetActive(state == DRAG);
        m_objHint?.SetActive(state == DRAG);
    }

    void SetNextAni(TrackEntry entry)
    {
        switch (m_curState)
        {
            case >= RESULT1:
                OnBackButton();
                break;
            case IDLE:
                UpdateAniState(DRAG);
                break;
            case BASE:
                UpdateAniState(IDLE);
                break;
        }
    }

    void HandleEvent(TrackEntry entry, SkeletonEvent told)
    {
        foreach (var sound in m_lstEventSound.Where(sound => sound.eventKey == told.Text))
        {
            ZVCSoundManager.PlaySound(sound.audioClipName, 1, 0, 0);
        }
    }

    void SetCachaResult() =>
        UpdateAniState(
            m_targetGrade switch
            {
                ZVM_UNIT_GRADE.NUG_SR => RESULT2,
                ZVM_UNIT_GRADE.NUG_SSR when m_bAwake => ZVMRandom.Range(1, 10) > 5 ? RESULT5 : RESULT4,
                ZVM_UNIT_GRADE.NUG_SSR => RESULT3,
                _ => RESULT1,
            }
        );

    void OnSkip()
    {
        if (m_curState is not (BASE or IDLE))
        {
            OnBackButton();
        }
    }

    /// <summary>The clip for an event of the film.</summary>
    [LayoutRecord]
    public sealed class EventSound
    {
        public string eventKey = "";
        public string audioClipName = "";
    }
}
