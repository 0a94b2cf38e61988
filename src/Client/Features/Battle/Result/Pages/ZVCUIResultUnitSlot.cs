/*
 * Runs one unit's experience bar and level from the old state to the new. SetData has to come
 * first with a unit, since it keeps the data that the other methods read and shows the old state.
 * StartExpProcess then moves the bar frame by frame, and Finish sets the end state, either when
 * the run is over or earlier when called from outside. The old bar marks where the unit began, and
 * is emptied once a level is passed.
 */
using System.Collections;
using static Veltrane.Client.ZVCUIResultSubUIUnitExp;

namespace Veltrane.Client;

/// <summary>A unit whose bar runs from its old experience to its new, through every level on the way.</summary>
public sealed class ZVCUIResultUnitSlot : Component
{
    const string LOYALTY_UP_ANI_NAME = "AB_UI_ZVM_UI_RESULT_LOYALTY_UP_BASE";
    const string LOYALTY_DOWN_ANI_NAME = "AB_UI_ZVM_UI_RESULT_LOYALTY_DOWN_BASE";
    /// <summary>
    /// Time for one full bar, so a gain of 2.5 bars runs for 1.5 seconds.
    /// </summary>
    const float SecondsPerLevel = 0.6f;

    UnitLevelupUIData data = null!;

    /// <summary>Face, grade and role.</summary>
    public ZVCUISlot m_Face = null!;
    public ZVCUIComTextUnitLevel m_lbLevel = null!;
    public SceneObject m_objLeader = null!;
    public SceneObject m_objPermanantContract = null!;
    public SceneObject m_objLevelUp = null!;
    public Image m_sliderExpOld = null!;
    public Image m_sliderExpNew = null!;
    public Label m_lbName = null!;
    public Label m_lbExpGain = null!;

    /// <summary>Rides on the end of the bar while that runs.</summary>
    public SceneObject m_objExpFX = null!;
    public Animator m_aniLoyalty = null!;

    public bool ProgressFinished { get; private set; }

    /// <summary>Shows the unit as it was before the battle; without one the slot hides.</summary>
    public void SetData(UnitLevelupUIData? unitLevelupData)
    {
        Object.SetActive(unitLevelupData is not null);
        if (unitLevelupData is null)
        {
            return;
        }

        (data, ProgressFinished) = (unitLevelupData, false);
        m_Face.SetUnitData(data.m_UnitData, bShowName: false, bShowLevel: false, bEnableLayoutElement: false, null);
        m_lbName.Text = ZVMUnitManager.GetUnitTempletBase(data.m_UnitData)?.GetUnitName() ?? "";
        m_objExpFX.Hide();
        m_objLeader.SetActive(data.m_bIsLeader);
        m_objPermanantContract.SetActive(data.m_UnitData.isPermanentContract);
        m_objLevelUp.Hide();
        m_aniLoyalty.Object.Hide();
        m_lbExpGain.Text = ZVCStringTable.GetString("SI_DP_PLUS_EXP_ONE_PARAM", data.m_iTotalExpGain);
        m_lbExpGain.Color = data.m_iTotalExpGain > 0 ? Palette.Good : Palette.Muted;
        // Both bars start at the same share; at a level that cannot be passed they are full.
        m_sliderExpNew.FillAmount = m_sliderExpOld.FillAmount = Share(data.m_iLevelOld, data.m_iExpOld) ?? 1;
        ShowLevel(data.m_iLevelOld);
    }

    public void StartExpProcess() => StartRoutine(ExpProcess());

    /// <summary>
    /// May run twice, once at the end of the routine and again when the page finishes. The values
    /// come out the same, and the check on m_aniLoyalty keeps its animation from starting over.
    /// </summary>
    public void Finish()
    {
        ProgressFinished = true;
        StopAllRoutines();
        m_objExpFX.Hide();
        ShowLevel(data.m_iLevelNew);
        // A new level that cannot be passed shows a full bar, although it adds 0 to the length of
        // the run in ExpProcess.
        m_sliderExpNew.FillAmount = Share(data.m_iLevelNew, data.m_iExpNew) ?? 1;
        if (data.m_loyalty != UNIT_LOYALTY.None && !m_aniLoyalty.Object.ActiveSelf)
        {
            m_aniLoyalty.Object.Show();
            m_aniLoyalty.Play(data.m_loyalty == UNIT_LOYALTY.Up ? LOYALTY_UP_ANI_NAME : LOYALTY_DOWN_ANI_NAME);
        }
    }

    /// <summary>The filled share of the bar; null at a level that cannot be passed.</summary>
    float? Share(int level, int exp) =>
        ZVMUnitExpTemplet.FindByUnitId(data.m_UnitData.m_UnitID, level) is { m_iExpRequired: > 0 } row
            ? (float)exp / row.m_iExpRequired
            : null;

    void ShowLevel(int level)
    {
        m_lbLevel.SetText($"{level}", data.m_UnitData);
        // The old share belongs to the old level only, so at another level the old bar is emptied
        // and the mark shown.
        if (level != data.m_iLevelOld)
        {
            m_sliderExpOld.FillAmount = 0;
            m_objLevelUp.Show();
        }
    }

    /// <summary>
    /// Puts the effect at the end of the filled part: on a bar 200 wide and a quarter full, 50 to
    /// the right of the bar's own position.
    /// </summary>
    void PlaceExpFX()
    {
        var bar = m_sliderExpOld.Object;
        m_objExpFX.AnchoredPosition = m_objExpFX.AnchoredPosition with
        {
            X = bar.AnchoredPosition.X + (bar.Size.X * m_sliderExpNew.FillAmount),
        };
        m_objExpFX.Show();
    }

    IEnumerator ExpProcess()
    {
        // In full bars, counted from the old level.
        var end = data.m_iLevelNew - data.m_iLevelOld + (Share(data.m_iLevelNew, data.m_iExpNew) ?? 0);
        // From level 3 at 50 of 100 to level 5 at 25 of 100, begin is 0.5 and end 2.25: 1.75 bars
        // in 1.05 seconds. A unit already at a level that cannot be passed gets begin equal to
        // end, so the loop is skipped.
        var begin = Share(data.m_iLevelOld, data.m_iExpOld) ?? end;
        var (total, levels) = ((end - begin) * SecondsPerLevel, 0);
        for (var time = 0f; time < total; time += Time.Delta)
        {
            var bars = ZVCUtil.TrackValue(TRACKING_DATA_TYPE.TDT_SLOWER, begin, end, time, total);
            // The whole part of bars is the number of levels passed so far.
            if ((int)bars != levels)
            {
                // The mark leaps anew for each level.
                levels = (int)bars;
                m_objLevelUp.Hide();
                ShowLevel(data.m_iLevelOld + levels);
            }

            // Only the part within the current level fills the bar: 1.4 bars are one level passed
            // and 0.4 filled.
            m_sliderExpNew.FillAmount = bars % 1;
            PlaceExpFX();
            yield return Wait.NextFrame;
        }

        // Sets the exact end values, which the last frame need not have reached.
        Finish();
    }
}
