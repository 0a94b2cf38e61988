/*
 * Shows one reward in the result grid and lets it appear after a delay set by its place in the
 * row. GetNewInstance opens the slot, SetUI fills it and starts the wait, and ManualUpdate has to
 * be called every frame until the slot shows itself. InvalidAni calls the entrance off, and Close
 * gives the instance back.
 */
namespace Veltrane.Client;

/// <summary>A reward at the end of a run, with its name and where it comes from. They appear one after another.</summary>
public sealed class ZVCUIWRRewardSlot : Component
{
    /// <summary>Seconds that the entrance takes.</summary>
    public const float WHITE_IN_ANI_TIME = 0.8333333f;

    /// <summary>Seconds from one slot to the next.</summary>
    public const float REWARD_SLOT_ANI_INTERVAL_TIME = 0.13333334f;

    /// <summary>
    /// Seconds since SetUI; it stops counting once the entrance has begun or been called off.
    /// </summary>
    float m_fElapsedTime;
    int m_seqToAni;
    /// <summary>
    /// True from SetUI until the entrance starts or InvalidAni is called; ManualUpdate does nothing
    /// without it.
    /// </summary>
    bool m_bReservedAni;
    /// <summary>
    /// Kept because Close needs it to give the instance back.
    /// </summary>
    ZVCAssetInstanceData? m_instance;

    /// <summary>All of it but the place in the grid.</summary>
    public SceneObject m_objPiece = null!;
    public ZVCUISlot m_AB_ICON_SLOT = null!;
    public Label m_AB_ICON_SLOT_RESULT_TEXT = null!;
    public Animator m_Animator = null!;
    public SceneObject m_AB_ICON_SLOT_WF_RESULT_FIRSTCLEAR = null!;
    public Label m_lbFirstClear = null!;
    public SceneObject m_AB_ICON_SLOT_WF_RESULT_CONTAINER = null!;
    public SceneObject m_AB_ICON_SLOT_WF_RESULT_ARTIFACT = null!;
    public SceneObject m_AB_ICON_SLOT_WF_RESULT_DIVE_STORM = null!;
    public SceneObject m_AB_ICON_SLOT_WF_RESULT_MULTIPLY_REWARD = null!;
    public Label m_lbMultiply = null!;
    public SceneObject m_AB_ICON_SLOT_WF_RESULT_KILL_REWARD = null!;

    /// <summary>It comes hidden, and appears when its turn has come.</summary>
    public static ZVCUIWRRewardSlot? GetNewInstance(SceneObject? parent)
    {
        var slot = LayoutInstances.Open<ZVCUIWRRewardSlot>("AB_UI_ZVM_UI_RESULT", "AB_ICON_SLOT_WF_RESULT", parent, out var record);
        // When the layout cannot be opened, slot is null, both steps are skipped and the caller
        // gets null.
        slot?.m_instance = record;
        slot?.m_AB_ICON_SLOT.Init();
        return slot;
    }

    /// <param name="seqToAni">How many appear before it.</param>
    public void SetUI(ResultReward reward, int seqToAni, float size = 1)
    {
        // Only the piece inside is scaled, so the slot's place in the grid keeps its size.
        m_objPiece.LocalScale = new(size);
        (m_bReservedAni, m_fElapsedTime, m_seqToAni) = (true, 0, seqToAni);
        var data = reward.Data;
        // Only miscellaneous items and molds pass true to the icon here; units and the rest pass
        // false.
        var isCounted = data.eType is ZVCUISlot.eSlotMode.ItemMisc or ZVCUISlot.eSlotMode.Mold;
        m_AB_ICON_SLOT.SetData(data, bShowName: false, isCounted, bEnableLayoutElement: true, null);
        m_AB_ICON_SLOT.SetBonusRate(data.BonusRate);
        m_AB_ICON_SLOT.SetOpenItemBoxOnClick();
        m_AB_ICON_SLOT_RESULT_TEXT.Text = ZVCUISlot.GetName(data.eType, data.ID);
        // A multiplier of 1 still writes its text, but the badge around it stays hidden.
        m_AB_ICON_SLOT_WF_RESULT_MULTIPLY_REWARD.SetActive(reward.Multiply > 1);
        m_lbMultiply.Text = $"×{reward.Multiply}";
        SetMarks(reward.Marks);
    }

    /// <summary>
    /// A slot that is still waiting is not shown by this; whoever calls it has to show the slot.
    /// </summary>
    public void InvalidAni() => m_bReservedAni = false;

    /// <summary>Every frame.</summary>
    public void ManualUpdate()
    {
        // The time is added only while an entrance is pending. The slot with three before it waits
        // 3 × 0.1333, about 0.4 seconds, and the first appears as soon as any time has passed.
        if (m_bReservedAni && (m_fElapsedTime += Time.Delta) > m_seqToAni * REWARD_SLOT_ANI_INTERVAL_TIME)
        {
            // Cleared at once, so that the entrance plays a single time.
            m_bReservedAni = false;
            Object.Show();
            m_Animator.Play("AB_ICON_SLOT_RESULT_INTRO");
        }
    }

    public void Close()
    {
        ZVCAssetResourceManager.CloseInstance(m_instance);
        m_instance = null;
    }

    void SetMarks(RewardMarks marks)
    {
        // The first match wins: a reward marked both FirstClear and ChanceUp shows only the
        // first-clear ribbon. The marks further down are independent and may show together.
        var ribbon =
            marks.HasFlag(RewardMarks.FirstClear) ? "SI_DP_REWARD_FIRST_CLEAR"
            : marks.HasFlag(RewardMarks.FirstAllClear) ? "SI_DP_WARFARE_FIRST_ALL_CLEAR"
            : marks.HasFlag(RewardMarks.ChanceUp) ? "SI_DP_REWARD_CHANCE_UP"
            : null;
        // Each mark is also switched off when absent, so a slot filled a second time keeps nothing
        // from the reward before.
        m_AB_ICON_SLOT_WF_RESULT_FIRSTCLEAR.SetActive(ribbon is not null);
        m_lbFirstClear.Text = ribbon is null ? "" : ZVCStringTable.GetString(ribbon);
        m_AB_ICON_SLOT_WF_RESULT_CONTAINER.SetActive(marks.HasFlag(RewardMarks.Container));
        m_AB_ICON_SLOT_WF_RESULT_ARTIFACT.SetActive(marks.HasFlag(RewardMarks.Artifact));
        m_AB_ICON_SLOT_WF_RESULT_DIVE_STORM.SetActive(marks.HasFlag(RewardMarks.DiveStorm));
        m_AB_ICON_SLOT_WF_RESULT_KILL_REWARD.SetActive(marks.HasFlag(RewardMarks.KillReward));
    }
}
