/*
 * Shows one lobby icon whose look, target and unlock condition come from a ZVCLobbyIconTemplet.
 * Init stores the templet and draws it, UpdateLock tests the templet's own unlock condition,
 * ContentsUpdate sets the dot, and OnBtn passes the templet to the given action. Init must come
 * first, as the lock test and the press both use what it stores.
 */
namespace Veltrane.Client;

/// <summary>A small icon button of the event panel. It may wait for a condition of its own.</summary>
public sealed class ZVCUILobbyEventShortCut : ZVCUILobbyMenuButtonBase
{
    const string IconBundle = "AB_UI_ZVM_UI_LOBBY_SPRITE";

    ZVCUILobbySimpleMenu.DotEnableConditionFunction? dDotEnableConditionFunction;
    Action<ZVCLobbyIconTemplet>? dOnButton;
    UnlockInfo m_unlockInfo;
    ZVCLobbyIconTemplet? m_templet;

    public SceneObject? m_objReddot;
    public ZVCUIComStateButton m_csbtnButton = null!;
    public Image? m_imgIcon;
    public Label? m_lbDesc;

    public void Init(
        ZVCUILobbySimpleMenu.DotEnableConditionFunction? conditionFunc,
        Action<ZVCLobbyIconTemplet> onButton,
        ZVCLobbyIconTemplet templet
    )
    {
        (dDotEnableConditionFunction, dOnButton, m_templet) = (conditionFunc, onButton, templet);
        m_unlockInfo = new UnlockInfo(templet.m_UnlockReqType, templet.m_UnlockReqValue);
        // An empty icon name hides the image and skips the loading below, so no asset is looked up
        // by an empty name.
        ZVCUtil.SetGameobjectActive(m_imgIcon, templet.m_IconName.Length > 0);
        if (templet.m_IconName.Length > 0)
        {
            ZVCUtil.SetImageSprite(m_imgIcon, ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(IconBundle, templet.m_IconName));
        }

        ZVCUtil.SetGameobjectActive(m_lbDesc, templet.m_Desc.Length > 0);
        ZVCUtil.SetLabelText(m_lbDesc, templet.GetDesc());
        ZVCUtil.SetBindFunction(m_csbtnButton, OnBtn);
    }

    /// <summary>
    /// Goes by m_unlockInfo and not by m_ContentsType, which Init does not set here.
    /// </summary>
    protected override void UpdateLock()
    {
        var isLocked = !ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), m_unlockInfo);
        ShowLock(isLocked, isLocked ? ZVCContentManager.MakeUnlockConditionString(m_unlockInfo, bSimple: true) : "");
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        // ZVCUILobbyEventPanel passes a null condition, which gives no dot.
        var hasDot = dDotEnableConditionFunction?.Invoke(userData) == true;
        SetNotify(hasDot);
        ZVCUtil.SetGameobjectActive(m_objReddot, hasDot);
    }

    void OnBtn()
    {
        // Tests m_bLocked directly, because the message has to name this icon's own condition; it
        // asks for the wording with bSimple off, unlike the lock text.
        if (m_bLocked)
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCContentManager.MakeUnlockConditionString(m_unlockInfo, bSimple: false));
        }
        else if (m_templet is { } templet)
        {
            dOnButton?.Invoke(templet);
        }
    }
}
