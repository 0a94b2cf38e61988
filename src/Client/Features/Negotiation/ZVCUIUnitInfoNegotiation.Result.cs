/*
 * Presents the result of a negotiation. ReserveLevelUpFx stores it, SetData passes it to Present
 * together with the offer that was accepted, and Present plays effects, sounds and banner at once
 * but leaves the speech to a delayed call. EndPresentation cancels that call and hides the talk
 * box.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIUnitInfoNegotiation
{
    /// <summary>Seconds: the unit speaks when the effects have been seen.</summary>
    const float SpeechDelay = 0.5f;
    const float SpeechTime = 4;

    NegotiateResultUIData? reservedResult;

    public GrowthBanner m_Banner = null!;
    public ZVCComUITalkBox m_TalkBox = null!;

    /// <summary>Keeps the result; the update of the unit that follows presents it.</summary>
    public void ReserveLevelUpFx(NegotiateResultUIData negotiateResult) => reservedResult = negotiateResult;

    /// <summary>
    /// Keeps a delayed speech from starting after the tab has been left.
    /// </summary>
    protected override void OnDeactivated() => EndPresentation();

    void Present(NegotiateResultUIData result, NegotiationOffer accepted)
    {
        var (isGreat, isLevelUp) = (result.NegotiateResult == NEGOTIATE_RESULT.SUCCESS, result.UnitLevelAfter > result.UnitLevelBefore);
        // Rows and materials are paired by place, and only materials that were really offered
        // light up.
        foreach (var (row, material) in m_lstMaterialRow.Zip(accepted.Materials))
        {
            row.ShowEffect(material.count > 0);
        }

        ZVCSoundManager.PlaySound("FX_UI_NEGOTIATE_SUCCESS_02", 1, 0, 0);
        if (isLevelUp)
        {
            ZVCSoundManager.PlaySound("FX_UI_ACCOUNT_LEVEL_UP", 1, 0, 0);
        }

        // A rise from level 10 to 11 is shown as levels; without one the banner shows experience,
        // as the level would read the same on both sides.
        m_Banner.Play(
            ZVCStringTable.GetString(isGreat ? "SI_DP_NEGOTIATE_RESULT_BIG_SUCCESS_TITLE" : "SI_DP_NEGOTIATE_RESULT_SUCCESS_TITLE"),
            isLevelUp,
            isLevelUp
                ? ("SI_PF_GROWTH_LEVEL", result.UnitLevelBefore, result.UnitLevelAfter)
                : ("SI_PF_GROWTH_EXP", result.UnitExpBefore, result.UnitExpAfter),
            ("SI_DP_LOYALTY", result.LoyaltyBefore / ZVMConst.Unit.LoyaltyPerPoint, result.LoyaltyAfter / ZVMConst.Unit.LoyaltyPerPoint)
        );
        var speech = ZVCNegotiateManager.GetSpeech(accepted.Unit, ZVCNegotiateManager.GetSpeechType(result.NegotiateResult));
        // Has to precede CallLater, or it would cancel the speech just scheduled.
        EndPresentation();
        CallLater(() => ShowReservedTalkBox(speech, isGreat), SpeechDelay);
    }

    void ShowReservedTalkBox(string speech, bool isGreat)
    {
        // A unit without lines gets no talk box, but its animation still plays.
        m_TalkBox.Object.SetActive(speech.Length > 0);
        m_TalkBox.SetText(speech, SpeechTime);
        ZVCUIUnitInfo.OpenedInstance?.SetUnitAnimation(
            isGreat ? ZVCASUIUnitIllust.eAnimation.UNIT_LAUGH : ZVCASUIUnitIllust.eAnimation.UNIT_IDLE
        );
    }

    void EndPresentation()
    {
        CancelCalls();
        m_TalkBox.Object.Hide();
    }
}
