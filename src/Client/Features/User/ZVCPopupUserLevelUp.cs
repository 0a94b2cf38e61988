namespace Veltrane.Client;

/// <summary>The company has gained a level. What that has opened is announced after it.</summary>
[ScreenLayout("ab_ui_zvm_ui_levelup", "ZVM_UI_LEVELUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupUserLevelUp : Popup<ZVCPopupUserLevelUp>
{
    /// <summary>Seconds after which it closes, in case the animation never ends.</summary>
    const float m_fTotalAniTime = 5.05f;

    public Animator m_ani = null!;
    public Label m_lbCurLevel = null!;
    public Label m_lbNextLevel = null!;
    public Label m_lbDesc = null!;

    Action? dOnClose;
    float m_fStartTime;

    public override string MenuName => "LevelUp";

    /// <summary>Once for each change of the level. <paramref name="onClose"/> runs either way.</summary>
    public static void OpenIfLevelChanged(Action? onClose)
    {
        if (!ZVCContentManager.CheckLevelChanged() || ZVCScenManager.CurrentUserData() is not { } user || Instance is not { } popup)
        {
            onClose?.Invoke();
            return;
        }

        ZVCContentManager.SetLevelChanged(false);
        popup.Open(user, onClose);
    }

    public void Open(ZVMUserData userData, Action? onClose) => Open(userData.m_UserLevel - 1, userData.m_UserLevel, onClose);

    public void Open(int curLevel, int nextLevel, Action? onClose)
    {
        (dOnClose, m_fStartTime) = (onClose, 0);
        m_lbCurLevel.Text = $"{curLevel}";
        m_lbNextLevel.Text = $"{nextLevel}";
        m_lbDesc.Text = ZVMUserExpTemplet.Find(nextLevel) is { } row ? ZVCStringTable.GetString(row.m_strLevelUpDesc) : "";
        UIOpened();
        ZVCSoundManager.PlaySound("FX_UI_DECK_SLOT_OPEN", 1, 0, 0, reserveTime: 0.6f);
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        (var onClose, dOnClose) = (dOnClose, null);
        // An announcement would wait for a player who is not there.
        if (ZVCRepeatOperaion.IsRunning)
        {
            onClose?.Invoke();
            return;
        }

        ZVCContentManager.ShowContentUnlockPopup(() => onClose?.Invoke(), STAGE_UNLOCK_REQ_TYPE.SURT_PLAYER_LEVEL);
    }

    protected override void OnFrame()
    {
        m_fStartTime += Time.Delta;
        if (IsOpen && (m_ani.Current.NormalizedTime >= 1 || m_fStartTime > m_fTotalAniTime))
        {
            Close();
        }
    }
}
