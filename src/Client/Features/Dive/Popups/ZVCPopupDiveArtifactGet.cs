/*
 * Offers artifacts, lets the player or a timer take one, and flies its picture to the artifact
 * list. The two-argument InitUI sets the flight's callbacks and belongs before the first Open.
 * Choosing or skipping here only sends a request; afterwards PlayOutroAni shows the flight and
 * closes, while FinishSkip ends a skip. The ways to the end meet in GoOn, which calls the close
 * callback once and forgets it.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>One of the artifacts that the squads have found, or none. While the dive runs by itself it chooses after some seconds.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_DIVE", "ZVM_UI_DIVE_ARTIFACT_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupDiveArtifactGet : Popup<ZVCPopupDiveArtifactGet>
{
    /// <summary>
    /// Divided by the auto speed: at a speed of 2 the choice is made after 1.5 seconds.
    /// </summary>
    const float SecondsToChoose = 3;
    const float SecondsToFly = 0.6f;

    bool m_bAuto;
    float m_fElapsedTime;
    /// <summary>
    /// While the player is being asked about skipping, the timer must not choose.
    /// </summary>
    bool m_bOpenSkipPopup;
    /// <summary>
    /// Only valid during PlayOutroAni, which sets it to the start and lets the callback replace it.
    /// </summary>
    Vector3 destination;
    Action? m_dOnEffectExplode;
    Action? m_dOnEffectDestSetting;
    Action? m_dOnCloseCallBack;

    public List<ZVCPopupDiveArtifactGetSlot> m_lstZVCPopupDiveArtifactGetSlot = [];
    public ZVCUIComStateButton m_csbtnSkip = null!;
    public Image m_imgReturnItemIcon = null!;
    public Label m_lbReturnDesc = null!;
    public Animator m_amtorPopup = null!;

    /// <summary>What flies into the list of artifacts.</summary>
    public SceneObject m_objFlight = null!;
    public Image m_imgFlight = null!;

    public override string MenuName => "PopupDiveArtifactGet";

    /// <param name="onEffectExplode">The artifact has arrived.</param>
    /// <param name="onEffectDestSetting">It sets out, and wants to know where to: see <see cref="SetEffectDestPos"/>.</param>
    public void InitUI(Action onEffectExplode, Action onEffectDestSetting) =>
        (m_dOnEffectExplode, m_dOnEffectDestSetting) = (onEffectExplode, onEffectDestSetting);

    /// <param name="onClose">Called once, also when there is nothing to choose from.</param>
    public void Open(List<int> lstArtifact, bool bAuto, Action? onClose)
    {
        // Stored before the count is checked, because an empty offer also has to reach GoOn.
        m_dOnCloseCallBack = onClose;
        if (lstArtifact.Count == 0)
        {
            Prompts.Say("SI_DP_DIVE_ARTIFACT_ALREADY_FULL");
            // Skips without asking, as there is nothing to lose. The popup is not opened, and the
            // caller is told only through FinishSkip.
            OnClickSkip_();
            return;
        }

        ZVCUIGameOption.CheckInstanceAndClose();
        if (ZVMItemManager.GetItemMiscTempletByID(ZVMCommonConst.DiveArtifactReturnItemId) is { } returned)
        {
            m_lbReturnDesc.Text = ZVCStringTable.GetString("SI_DP_DIVE_ARTIFACT_RETURN_DESC", returned.GetItemName());
            m_imgReturnItemIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(returned);
        }

        foreach (var (index, slot) in m_lstZVCPopupDiveArtifactGetSlot.Index())
        {
            // With 2 artifacts and 3 places the last one looks up id 0; a slot that gets no
            // templet shows that nothing is left.
            slot.SetData(ZVMDiveArtifactTemplet.Find(lstArtifact.ElementAtOrDefault(index)));
        }

        (m_fElapsedTime, m_bAuto, m_bOpenSkipPopup) = (0, bAuto, false);
        m_objFlight.Hide();
        UIOpened();
        m_amtorPopup.Play("INTRO");
    }

    /// <summary>The chosen one goes to the others; then the popup closes.</summary>
    public void PlayOutroAni(int index)
    {
        m_amtorPopup.Play($"OUTRO_{index}");
        ZVCSoundManager.PlaySound("FX_UI_TITLE_IN_TEST", 1, 0, 0);
        if (m_lstZVCPopupDiveArtifactGetSlot.ElementAtOrDefault(index) is not { } chosen)
        {
            // An index without a slot, such as -1, has no picture to fly, so the end is reached at
            // once and the popup still closes.
            OnEffectExplode();
            return;
        }

        m_imgFlight.Sprite = chosen.m_ZVCUISlot.m_imgIcon.Sprite;
        // The destination starts at the picture's own place, so if the callback names none, the
        // flight stays there and still ends.
        m_objFlight.Position = destination = chosen.m_ZVCUISlot.Object.Position;
        m_objFlight.Show();
        // Has to come before the tween, which takes the destination as it is at that moment;
        // SetEffectDestPos is meant to be called from within this callback.
        OnEffectDestSetting();
        m_objFlight.TweenWorld(destination, SecondsToFly).Eased(Ease.InOutCubic).Then(OnEffectExplode);
    }

    /// <param name="pos">In the world.</param>
    public void SetEffectDestPos(Vector3 pos) => destination = pos;

    public void InvalidAuto() => m_bAuto = false;

    public void OnClickSkip()
    {
        // Holds the timer back while the question is open. Only a refusal clears it here; after a
        // yes it stays set until the next Open.
        m_bOpenSkipPopup = true;
        Prompts.AskForGood("SI_DP_DIVE_ARTIFACT_GET_SKIP_CHECK_REQ", OnClickSkip_, () => m_bOpenSkipPopup = false);
    }

    public void OnClickSkip_()
    {
        // A skip is told as slot -1 to the board and as artifact 0 in the request.
        ZVCDiveGame.OpenedInstance?.SetLastSelectedArtifactSlotIndex(-1);
        ZVCPacketSender.Send_ZVMPacket_DIVE_SELECT_ARTIFACT_REQ(0);
        m_bAuto = false;
    }

    /// <summary>
    /// Does nothing on purpose: the offer has to be answered by a choice or a skip, not just
    /// closed.
    /// </summary>
    public override void OnBackButton() { }

    public override void CloseInternal()
    {
        // Keeps a flight that is cut short from calling OnEffectExplode on a closed popup.
        Tweens.Stop(m_objFlight);
        base.CloseInternal();
        m_bAuto = false;
        // Last, so that the caller goes on when the popup is already closed.
        GoOn();
    }

    /// <summary>The skip has been answered. An offer of nothing has never opened the popup, but somebody waits for its end all the same.</summary>
    public void FinishSkip()
    {
        if (IsOpen)
        {
            Close();
        }
        else
        {
            GoOn();
        }
    }

    protected override void InitUI()
    {
        foreach (var (index, slot) in m_lstZVCPopupDiveArtifactGetSlot.Index())
        {
            slot.InitUI(index);
        }

        Bind(m_csbtnSkip, OnClickSkip);
    }

    protected override void OnFrame()
    {
        if (!m_bAuto)
        {
            return;
        }

        m_fElapsedTime += Time.Delta;
        // The time runs on while a wait box or the skip question is open, so the choice may come
        // in the first frame after they are gone.
        if (m_fElapsedTime >= SecondsToChoose / ZVCClientConst.DiveAutoSpeed && !ZVMPopUpBox.IsOpenedWaitBox() && !m_bOpenSkipPopup)
        {
            // Cleared before choosing, so that the timer chooses only once even if Choose finds
            // nothing to take.
            m_bAuto = false;
            Choose();
        }
    }

    /// <summary>The most valuable; where all are worth the same, any.</summary>
    void Choose()
    {
        if (ZVCScenManager.CurrentUserData()?.m_DiveGameData?.Player?.PlayerBase.ReservedArtifacts is not { } offered)
        {
            return;
        }

        // Also keeps the empty list from prices[0] and Max, which would throw on it.
        if (offered.Count == 0)
        {
            OnClickSkip_();
            return;
        }

        // An unknown artifact is rated -1, below one that is worth 0.
        var prices = offered.ConvertAll(static id => ZVMDiveArtifactTemplet.Find(id)?.ReturnPrice ?? -1);
        var isEven = prices[0] >= 0 && prices.TrueForAll(price => price == prices[0]);
        // Prices of 300, 500 and 500 take place 1, the first of the dearest; three times 300 picks
        // at random. If all are unknown, isEven is false because of the -1, and place 0 is taken.
        var place = isEven ? ZVMRandom.Range(0, offered.Count) : prices.IndexOf(prices.Max());
        m_lstZVCPopupDiveArtifactGetSlot.ElementAtOrDefault(place)?.OnClickSelect();
    }

    void GoOn()
    {
        var goOn = m_dOnCloseCallBack;
        m_dOnCloseCallBack = null;
        goOn?.Invoke();
    }

    void OnEffectDestSetting()
    {
        ZVCSoundManager.PlaySound("FX_UI_ARTIFACT_GET_01", 1, 0, 0);
        m_dOnEffectDestSetting?.Invoke();
    }

    void OnEffectExplode()
    {
        ZVCSoundManager.PlaySound("FX_UI_ARTIFACT_GET_02", 1, 0, 0);
        // Told before Close, so that the list can show the artifact before the close callback lets
        // the dive go on.
        m_dOnEffectExplode?.Invoke();
        Close();
    }
}
