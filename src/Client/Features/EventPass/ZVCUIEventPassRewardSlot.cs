/*
 * Draws one level of the pass from the player's level and from how far the rewards of each track
 * have been received. Init binds both reward buttons to a call through m_dOnClickGetReward, and
 * each SetData replaces that action, so a slot can move on to another level without new bindings.
 * ShowProgress then sets the marks and the colour of the number.
 */
namespace Veltrane.Client;

/// <summary>One level of the season pass: its place on the way, and what it brings on either track.</summary>
public sealed class ZVCUIEventPassRewardSlot : Component
{
    Action? m_dOnClickGetReward;

    public Label m_lbPassLevel = null!;
    public Color m_colCompleteText;
    public Color m_colProceedText;
    public Color m_colLockText;

    /// <summary>The way through this level.</summary>
    public Image m_imgCenterGauge = null!;
    public SceneObject m_objComplete = null!;
    public SceneObject m_objProceeding = null!;
    public SceneObject m_objLock = null!;
    public SceneObject m_objProcedingLine = null!;
    public SceneObject m_objCompleteFull = null!;
    public EventPassRewardGroup m_coreRewardGroup = null!;
    public EventPassRewardGroup m_normalRewardGroup = null!;

    public void Init()
    {
        foreach (var group in new[] { m_normalRewardGroup, m_coreRewardGroup })
        {
            group.rewardIconSlot.Init();
            ZVCUtil.SetBindFunction(group.csbtnGetReward, () => m_dOnClickGetReward?.Invoke());
        }
    }

    /// <param name="normalRewardLevel">Up to this level the rewards have been received; likewise on the core track.</param>
    public void SetData(
        ZVMEventPassRewardTemplet? row,
        int userPassLevel,
        bool corePassPurchased,
        int normalRewardLevel,
        int coreRewardLevel,
        Action? onClickGetReward
    )
    {
        // Without a row the action is dropped, so a touch cannot claim for the level shown before;
        // the rest of the slot is left as it was.
        m_dOnClickGetReward = row is null ? null : onClickGetReward;
        if (row is null)
        {
            return;
        }

        var level = row.PassLevel;
        var isReached = userPassLevel >= level;
        // One number per track is enough because it covers all levels up to it: at 7, level 7 has
        // been received and level 8 has not.
        var (hasNormal, hasCore) = (normalRewardLevel >= level, coreRewardLevel >= level);
        m_lbPassLevel.Text = $"{level:00}";
        m_normalRewardGroup.Show(
            row.NormalRewardItemType,
            row.NormalRewardItemId,
            row.NormalRewardItemCount,
            isReached,
            hasNormal,
            isLocked: false
        );
        m_coreRewardGroup.Show(
            row.CoreRewardItemType,
            row.CoreRewardItemId,
            row.CoreRewardItemCount,
            isReached,
            hasCore,
            !corePassPurchased
        );
        // The core track counts only once it is bought. Buying it turns a finished level back into
        // a proceeding one until its core reward is received too.
        ShowProgress(isReached, isComplete: hasNormal && (hasCore || !corePassPurchased));
        // For a player at level 5, level 4 is full, level 5 is half filled and level 6 is empty.
        m_imgCenterGauge.FillAmount =
            !isReached ? 0
            : userPassLevel == level ? 0.5f
            : 1;
    }

    /// <summary>
    /// Of lock, proceeding and complete, exactly one is active for any pair of values.
    /// </summary>
    void ShowProgress(bool isReached, bool isComplete)
    {
        m_objCompleteFull.SetActive(isComplete);
        m_objProcedingLine.SetActive(isReached && !isComplete);
        m_objLock.SetActive(!isReached);
        m_objProceeding.SetActive(isReached && !isComplete);
        m_objComplete.SetActive(isReached && isComplete);
        m_lbPassLevel.Color =
            !isReached ? m_colLockText
            : isComplete ? m_colCompleteText
            : m_colProceedText;
    }
}
