/*
 * Gathers rewards from several sources into one list of slot data, with a parallel list of groups
 * that decides how each slot is marked. SetData or SetBoxGainData comes first, and
 * SetReservedDoubleTokenAddCount only after it, because filling the page clears that count. JoinTo
 * also needs the filled list: it asks the page above for room, and if there is some, this page
 * shrinks to a single row and takes the other along when it leaves and closes. The process reveals
 * the slots and, where a count was reserved, lets the extra points run in afterwards.
 */
using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>What the player has received; that which comes only once stands first and is marked.</summary>
public sealed class ZVCUIResultSubUIReward : ResultSlotPage
{
    /// <summary>Seconds in which the tokens turn into points.</summary>
    const float CountTime = 0.4f;

    /// <summary>The slots of the single row that is left below another page.</summary>
    const int MostBelow = 7;

    /// <summary>
    /// The cell height of 180 also goes into the height that JoinTo asks for, so changing it alters
    /// when the two pages fit together.
    /// </summary>
    static readonly ResultShelf Below = new(MostBelow, Rows: 1, new(129, 180), Scale: 1);

    /// <summary>
    /// The entry at an index belongs to the entry of m_lstRewardSlotData at the same index. Mark
    /// relies on that, so add to both through Add.
    /// </summary>
    readonly List<Group> groups = [];
    string m_strSelectRewardText = "";

    /// <summary>It is no prize, and not shown as one.</summary>
    bool isRefund;

    /// <summary>The points that double tokens have added. They are shown coming in after the rest.</summary>
    long? m_DoubleTokenAddCount;
    Label m_lbDoubleTokenCount = null!;
    Animator m_amtorDoubleToken = null!;

    public Label m_lbHeading = null!;
    public SceneObject m_objRefund = null!;
    public SceneObject m_objNoReward = null!;

    enum Group
    {
        Plain,
        FirstClear,
        FirstAllClear,
        OneTime,
        Selected,
    }

    /// <summary>Stays while this page is shown, and leaves with it.</summary>
    public ZVCUIResultSubUIMiddle? PageAbove { get; private set; }

    public static long DoubleTokenCount => Holdings.Count(ZVMMain.IMI_PVP_CHARGE_POINT_X2);

    protected override float Above => PageAbove?.FilledHeight ?? 0;

    /// <summary>
    /// A refund of up to 7 entries that stands alone gets as many columns as it has entries, so 3
    /// entries make 3 columns. In the remaining cases the base decides.
    /// </summary>
    protected override ResultShelf Shelf =>
        PageAbove is not null ? Below
        : isRefund && groups.Count <= MostBelow ? Below with { Columns = groups.Count }
        : base.Shelf;

    /// <summary>
    /// Searches the slots rather than the reward data, anew on each use; null when no slot holds
    /// these points.
    /// </summary>
    ZVCUISlot? PvpPointSlot =>
        m_lstSlot.Select(static slot => slot.m_ZVCUISlot).FirstOrDefault(static slot => slot.GetSlotData()?.ID == ZVMMain.IMI_PVP_POINT);

    /// <summary>
    /// Has to run before a process with a reserved count, which uses both controls.
    /// </summary>
    public void Init(Label lbDoubleTokenCount, Animator amtorDoubleToken)
    {
        (m_lbDoubleTokenCount, m_amtorDoubleToken) = (lbDoubleTokenCount, amtorDoubleToken);
        Init();
    }

    public void SetData(Data data)
    {
        CleanUpData();
        // Without a main reward, and without leave to lack one, the other rewards are dropped too
        // and the page is not required.
        if (data.rewardData is not null || data.bAllowRewardDataNull)
        {
            // Add only appends, so the order of these calls is the order of the slots.
            Add(ZVCUISlot.MakeSlotDataListFromReward(data.firstRewardData), Group.FirstClear);
            Add(ZVCUISlot.MakeSlotDataListFromReward(data.firstAllClearRewardData), Group.FirstAllClear);
            Add(ZVCUISlot.MakeSlotDataListFromReward(data.onetimeRewardData), Group.OneTime);
            Add(ZVCUISlot.MakeSlotDataListFromReward(data.rewardData), Group.Plain);
            Add(ZVCUISlot.MakeSlotDataListFromReward(data.additionalReward), Group.Plain);
            Add(ZVCUISlot.MakeSlotDataListFromReward(data.selectRewardData), Group.Selected);
        }

        m_strSelectRewardText = data.selectSlotText;
        // Reads the number of groups, so it has to come after the rewards are added.
        WaitForTouch(data.bIgnoreAutoClose);
        m_lbHeading.Text = ZVCStringTable.GetString(ZVCReplayMgr.IsPlayingReplay() ? "SI_PF_REPLAY" : "SI_RESULT_REWARDS");
        // Whatever comes after a lost battle counts as a refund; Shelf reads this too.
        isRefund = groups.Count > 0 && data.battleResultType == ZVCUIResult.BATTLE_RESULT_TYPE.BRT_LOSE;
        m_objRefund.SetActive(isRefund);
        m_objNoReward.SetActive(data.bAllowRewardDataNull && groups.Count == 0);
        // The replay is asked about first, so the replay of a friendly match gets the replay's
        // text.
        var ending =
            ZVCReplayMgr.IsPlayingReplay() ? "SI_RESULT_REPLAY_END"
            : data.isFriendly ? "SI_RESULT_NO_REWARD"
            : "SI_RESULT_NO_POINTS";
        m_objNoReward.GetComponent<Label>()!.Text = ZVCStringTable.GetString(ending);
        // Where a missing reward is allowed, the page still comes up, to show the text set above.
        ProcessRequired = data.bAllowRewardDataNull || groups.Count > 0;
    }

    public void SetBoxGainData(List<ZVCUISlot.SlotData> lstReward)
    {
        // An empty list passes this test as well, but then ProcessRequired ends up false.
        var arePeople = lstReward.TrueForAll(static entry => entry.eType is ZVCUISlot.eSlotMode.Unit or ZVCUISlot.eSlotMode.UnitCount);
        // Empty data clears the page and resets the refund and the texts. As the entries are added
        // only afterwards, the waiting and ProcessRequired have to be worked out again below.
        SetData(new());
        m_lbHeading.Text = ZVCStringTable.GetString(arePeople ? "SI_RESULT_RECRUITS" : "SI_RESULT_REWARDS");
        Add(lstReward, Group.Plain);
        WaitForTouch(isWanted: false);
        ProcessRequired = groups.Count > 0;
    }

    /// <summary>Whoever looks away still finds what has come.</summary>
    void WaitForTouch(bool isWanted) => m_bIgnoreAutoClose = isWanted || (groups.Count > 0 && !ZVCUIResult.IsRunAutomatic);

    public void SetReservedDoubleTokenAddCount(long count) => m_DoubleTokenAddCount = count;

    /// <summary>A few rewards are shown below the first page, so that all is seen at a glance.</summary>
    public void JoinTo(ZVCUIResultSubUIMiddle middle)
    {
        // For no reward or more than 7 the height is 0, which Accept turns down. The call is made
        // even then, because it also resets whether the page above has company.
        var areFew = groups.Count is > 0 and <= MostBelow;
        PageAbove = middle.Accept(areFew ? m_fFrameHeight + Below.Cell.Y : 0) ? middle : null;
    }

    public override void Close()
    {
        // The page above skips its own closing animation when it has company, so it is closed from
        // here. Dropping it sets Above back to 0.
        PageAbove?.Close();
        PageAbove = null;
        base.Close();
    }

    public override void CleanUpData()
    {
        base.CleanUpData();
        groups.Clear();
        m_DoubleTokenAddCount = null;
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        FillUnseen();
        if (m_DoubleTokenAddCount is not { } added)
        {
            yield return Reveal();
            FinishProcess();
            yield break;
        }

        // The slot holds the full sum, so the added points are first taken off: with 30 points, 10
        // of them added, it shows 20 and later runs up to 30. Without such a slot these steps do
        // nothing.
        var points = PvpPointSlot?.GetSlotData()?.Count ?? 0;
        PvpPointSlot?.SetSlotItemCount(points - added);
        yield return Reveal();
        yield return Wait.Seconds(0.8f);
        ShowDoubleToken("INTRO");
        yield return Wait.Seconds(0.8f);
        PvpPointSlot?.SetNewCountAni(points, CountTime);
        // The label runs down to what is held now: with 5 held and 10 added it starts at 15 and
        // stands at 10 after 0.2 seconds.
        for (var time = 0f; time < CountTime; time += Time.Delta)
        {
            m_lbDoubleTokenCount.Text = $"{DoubleTokenCount + (long)(added * (1 - (time / CountTime)))}";
            yield return Wait.NextFrame;
        }

        // The loop ends without a frame at exactly CountTime, so the last value is set here.
        m_lbDoubleTokenCount.Text = $"{DoubleTokenCount}";
        yield return Wait.Seconds(1);
        FinishProcess();
    }

    /// <summary>
    /// Puts the tokens in their final state without the animation. InnerProcess may have left a
    /// lowered count in the points' slot, hence the forced refresh.
    /// </summary>
    protected override void ShowAllSlot()
    {
        base.ShowAllSlot();
        if (m_DoubleTokenAddCount is not null)
        {
            ShowDoubleToken("IDLE");
            m_lbDoubleTokenCount.Text = $"{DoubleTokenCount}";
            m_loopRewardList.Refresh(force: true);
        }
    }

    /// <summary>
    /// The tokens go out only after the wait and after TellEnd are both over.
    /// </summary>
    protected override IEnumerator Hold()
    {
        yield return m_bWillPlayCountdown ? WaitTimeOrUserInput(1) : WaitAniOrInput(null);
        yield return ZVCRepeatOperaion.TellEnd(byDefeat: false);
        if (m_DoubleTokenAddCount is not null)
        {
            ShowDoubleToken("OUTRO");
        }
    }

    protected override void Leaving() => PageAbove?.Leave();

    protected override void Mark(ZVCUIResultRewardSlot slot, int index)
    {
        var (icon, group) = (slot.m_ZVCUISlot, groups[index]);
        icon.SetSelected(group == Group.Selected);
        icon.SetAdditionalText(group == Group.Selected ? m_strSelectRewardText : "");
        // The three ribbons are one object.
        Action<bool> ribbon = group switch
        {
            Group.FirstAllClear => icon.SetFirstAllClearMark,
            Group.OneTime => icon.SetOnetimeMark,
            _ => icon.SetFirstGetMark,
        };
        // Plain and Selected take the default setter above and pass false. As the ribbons share
        // one object, that one call clears whichever was shown.
        ribbon(group is not (Group.Plain or Group.Selected));
    }

    void Add(List<ZVCUISlot.SlotData> entries, Group group)
    {
        m_lstRewardSlotData.AddRange(entries);
        groups.AddRange(entries.Select(_ => group));
    }

    /// <summary>
    /// The state is the end of the animation's name: INTRO plays ZVM_UI_RESULT_PVPPOINTX2_INTRO.
    /// </summary>
    void ShowDoubleToken(string state)
    {
        m_amtorDoubleToken.Object.Show();
        m_amtorDoubleToken.Play($"ZVM_UI_RESULT_PVPPOINTX2_{state}");
    }

    /// <summary>
    /// Left at its defaults it stands for no rewards and a page that is not required, which
    /// SetBoxGainData uses to clear the page.
    /// </summary>
    public sealed class Data
    {
        public ZVMRewardData? rewardData;
        public ZVMRewardData? firstRewardData;
        public ZVMRewardData? firstAllClearRewardData;
        public ZVMRewardData? onetimeRewardData;
        public ZVMAdditionalReward? additionalReward;

        /// <summary>Stands last, selected, and labelled with <see cref="selectSlotText"/>.</summary>
        public ZVMRewardData? selectRewardData;
        public string selectSlotText = "";
        public bool bIgnoreAutoClose;
        public bool bAllowRewardDataNull;

        /// <summary>Such matches never pay.</summary>
        public bool isFriendly;
        public ZVCUIResult.BATTLE_RESULT_TYPE battleResultType;
    }
}
