/*
 * Plays a unit's cheer as one page of the result screen. SetData chooses a figure or none, Show
 * puts it in place and marks the page as required, and InnerProcess runs the animation. The page
 * holds the figure in m_spineSD until the next Show or Close gives it back to the pool.
 */
using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A unit's small figure cheers, before the other pages.</summary>
public sealed class ZVCUIResultSubUIWorldmap : ZVCUIResultSubUIBase
{
    const ZVCASUIUnitIllust.eAnimation Cheer = ZVCASUIUnitIllust.eAnimation.SD_WIN;

    ZVCASUIUnitIllust? m_spineSD;

    /// <summary>Names a city mission's great success.</summary>
    public Label m_lbText = null!;
    public SceneObject m_trSD = null!;

    public void SetData(bool bBigSuccess, ZVMUnitData? leaderUnit) =>
        Show(bBigSuccess && leaderUnit is not null ? ZVCResourceUtility.OpenSpineSD(leaderUnit) : null, withText: true);

    public void SetData(bool bBigSuccess, int unitID) =>
        Show(bBigSuccess && unitID > 0 ? ZVCResourceUtility.OpenSpineSD(unitID, skinID: 0) : null, withText: false);

    public override void Close()
    {
        Show(null, withText: false);
        base.Close();
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        yield return Wait.NextFrame;
        m_spineSD?.SetAnimation(Cheer, loop: true);
        // Waits for the length of the cheer unless the player cuts it short; without a figure the
        // time is 0.
        yield return WaitTimeOrUserInput(m_spineSD?.GetAnimationTime(Cheer) ?? 0);
        FinishProcess();
    }

    void Show(ZVCASUIUnitIllust? figure, bool withText)
    {
        // The old figure goes back before the field is overwritten, or its only reference here
        // would be lost. Close passes null to do just this.
        BattleStage.Pool?.CloseObj(m_spineSD);
        m_spineSD = figure;
        m_lbText.Object.SetActive(withText);
        if (figure is not null)
        {
            ProcessRequired = true;
            figure.SetParent(m_trSD, worldPositionStays: false);
            figure.SetAnchoredPosition(Vector2.Zero);
            figure.GetRectTransform()?.LocalScale = Vector3.One;
        }
    }
}
