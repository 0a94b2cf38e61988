/*
 * Shows the tags of one unit out of the cache in ZVCCollectionManager. SetData draws what is known
 * and may ask the server for the rest; OnRecv files the reply and calls SetData again to draw it.
 * Show builds both views, the top row and the scrolled list, from the same tag objects, and runs
 * again after a vote or a change of order.
 */
namespace Veltrane.Client;

/// <summary>What players say of a unit in a word: the first of it beside the story, all of it on a tab with the player's own votes.</summary>
public sealed class UnitTags : Component
{
    const int TopTags = 6;

    CellPool<ZVCUICollectionTagSlot>? slots;
    List<ZVCUnitTagData> m_lst_CurTagData = [];
    int m_CurUnitID;
    bool isByVotes;

    /// <summary>Whose tags the server was asked for last: its reply does not say.</summary>
    int awaitedUnitID;

    public LoopingList m_LoopScrollRect = null!;
    public ZVCUICollectionTagSlot m_pfbTagSlot = null!;
    public ZVCUIComToggle m_tglSortNormal = null!;
    public ZVCUIComToggle m_tglSortVote = null!;
    public Label m_lbMyCount = null!;
    public SceneObject m_objNoVotes = null!;

    /// <summary>The most voted ones.</summary>
    public List<ZVCUICollectionTagSlot> m_lstTop = [];

    int VotedCount => m_lst_CurTagData.Count(static tag => tag.Voted);

    public void Init()
    {
        // The cell reads the field at each draw, so Show can replace the list without a new pool.
        slots = new(m_LoopScrollRect, m_pfbTagSlot, (slot, index) => slot.SetData(m_lst_CurTagData[index], OnClickTag));
        m_LoopScrollRect.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglSortNormal, _ => Sort(byVotes: false));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglSortVote, _ => Sort(byVotes: true));
        // The top row is for reading: Show gives its slots no callback, and their buttons are off.
        m_lstTop.ForEach(static slot => slot.m_btn_Toggle?.Enabled = false);
    }

    /// <summary>Puts the tags back into the order of the table.</summary>
    public void Reset()
    {
        isByVotes = false;
        m_tglSortNormal.Select(true, bForce: true, bImmediate: true);
        m_tglSortVote.Select(false, bForce: true, bImmediate: true);
    }

    public void SetData(int unitID)
    {
        m_CurUnitID = unitID;
        Show(resetsScroll: true);

        // Whoever leafs faster than the server answers is served with the next reply.
        var isAwaiting = awaitedUnitID != 0 && ZVMPopUpBox.IsOpenedWaitBox();
        // A request counts as pending only while the wait box is open, so an id left by a reply
        // that never came does not block the next request.
        if (ZVCCollectionManager.GetUnitTagData(unitID) is null && !isAwaiting)
        {
            awaitedUnitID = unitID;
            ZVCPacketSender.Send_ZVMPacket_UNIT_REVIEW_TAG_LIST_REQ(unitID);
        }
    }

    public void OnRecv(ZVMPacket_UNIT_REVIEW_TAG_LIST_ACK sPacket)
    {
        // The reply belongs to the unit asked for, not the one on screen. Ask for 10, leaf to 20,
        // and the tags are filed under 10.
        ZVCCollectionManager.SetUnitTagData(
            awaitedUnitID,
            [.. sPacket.unitReviewTagDataList.Select(static tag => new ZVCUnitTagData(tag.tagType, tag.isVoted, tag.votedCount, false))]
        );
        // Cleared before SetData, which can then ask for 20 if its tags are still unknown.
        awaitedUnitID = 0;
        SetData(m_CurUnitID);
    }

    /// <summary>
    /// Show reads the cache again, so the vote must be in there before this call.
    /// </summary>
    public void OnVoted(int unitID, bool resetsScroll)
    {
        if (unitID == m_CurUnitID)
        {
            Show(resetsScroll);
        }
    }

    void Sort(bool byVotes)
    {
        isByVotes = byVotes;
        Show(resetsScroll: true);
    }

    void Show(bool resetsScroll)
    {
        var known = ZVCCollectionManager.GetUnitTagData(m_CurUnitID);
        var tags = known ?? [];
        var byVotes = tags.OrderByDescending(static tag => tag.VoteCount).ToList();
        foreach (var (place, tag) in byVotes.Index())
        {
            // A crown needs both a place among the first six and a vote: counts of 9, 4 and 0
            // crown two tags. The others are set to false, since the order may have changed since
            // the last draw.
            tag.IsTop = place < TopTags && tag.VoteCount > 0;
        }

        foreach (var (place, slot) in m_lstTop.Index())
        {
            var tag = byVotes.ElementAtOrDefault(place);
            slot.Object.SetActive(tag is { VoteCount: > 0 });
            slot.SetData(tag, null);
        }

        // Stays hidden while the tags are unknown. It shows for a known list that is empty or
        // whose most voted tag has no votes.
        m_objNoVotes.SetActive(known is not null && byVotes is not [{ VoteCount: > 0 }, ..]);
        m_lst_CurTagData = isByVotes ? byVotes : [.. tags.OrderBy(static tag => tag.TagType)];
        m_lbMyCount.Text = $"{VotedCount}/{ZVMCollectionTagTemplet.MostVotes}";
        m_LoopScrollRect.TotalCount = m_lst_CurTagData.Count;
        if (resetsScroll)
        {
            m_LoopScrollRect.JumpTo(0);
        }
        else
        {
            m_LoopScrollRect.Refresh();
        }
    }

    void OnClickTag(short tagType)
    {
        // Asked before the limit, so a vote can be taken back even when all votes are used.
        if (ZVCCollectionManager.IsVoted(m_CurUnitID, tagType))
        {
            ZVCPacketSender.Send_ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_REQ(m_CurUnitID, tagType);
        }
        else if (VotedCount >= ZVMCollectionTagTemplet.MostVotes)
        {
            Prompts.Tell("SI_DP_COLLECTION_ALLOWED_RANGE_VOTE_COMPLETE");
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_UNIT_REVIEW_TAG_VOTE_REQ(m_CurUnitID, tagType);
        }
    }
}
