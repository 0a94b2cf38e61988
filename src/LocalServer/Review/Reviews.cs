using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>One comment and one score for each player and unit. Even a look is a change, since the first one makes the board.</summary>
sealed partial class Reviews : Feature
{
    const int PageSize = 10;
    const int BestCount = 2;
    const int LongestComment = 130;

    public Reviews(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_REQ>(Open);
        Change<ZVMPacket_UNIT_REVIEW_COMMENT_LIST_REQ>(List);
        Change<ZVMPacket_UNIT_REVIEW_COMMENT_WRITE_REQ>(Write);
        Change<ZVMPacket_UNIT_REVIEW_COMMENT_DELETE_REQ>(Delete);
        Change<ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_REQ>(Like);
        Change<ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_CANCEL_REQ>(Unlike);
        Change<ZVMPacket_UNIT_REVIEW_SCORE_VOTE_REQ>(Score);
        Change<ZVMPacket_UNIT_REVIEW_TAG_LIST_REQ>(ListTags);
        Change<ZVMPacket_UNIT_REVIEW_TAG_VOTE_REQ>(VoteTag);
        Change<ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_REQ>(UnvoteTag);
        Change<ZVMPacket_UNIT_REVIEW_USER_BAN_LIST_REQ>(ListBlocked);
        Change<ZVMPacket_UNIT_REVIEW_USER_BAN_REQ>(Block);
        Change<ZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_REQ>(Unblock);
    }

    static List<ZVMUnitReviewCommentData> Page(ReviewBoard board, Player reader, int number, bool byLikes)
    {
        RefusedException.Unless(number is >= 1 and <= int.MaxValue / PageSize, NEC_FAIL_UNIT_REVIEW_COMMENT_INVALID_PAGE_NUMBER);
        return [.. board.Ordered(byLikes).Skip((number - 1) * PageSize).Take(PageSize).Select(review => review.SeenBy(reader))];
    }

    ZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_ACK Open(Player player, ZVMPacket_UNIT_REVIEW_COMMENT_AND_SCORE_REQ request)
    {
        var board = Board(request.unitID);
        var best = board.Ordered(byLikes: true).Where(static review => review.LikedBy.Count > 0).Take(BestCount);
        return new()
        {
            unitID = request.unitID,
            bestUnitReviewCommentDataList = [.. best.Select(review => review.SeenBy(player))],
            unitReviewCommentDataList = Page(board, player, request.pageNumber, request.isOrderByVotedCount),
            myUnitReviewCommentData = board.By(player)?.SeenBy(player) ?? new(),
            unitReviewScoreData = board.ScoreSeenBy(player),
        };
    }

    ZVMPacket_UNIT_REVIEW_COMMENT_LIST_ACK List(Player player, ZVMPacket_UNIT_REVIEW_COMMENT_LIST_REQ request) =>
        new() { unitReviewCommentDataList = Page(Board(request.unitID), player, request.pageNumber, request.isOrderByVotedCount) };

    ZVMPacket_UNIT_REVIEW_COMMENT_WRITE_ACK Write(Player player, ZVMPacket_UNIT_REVIEW_COMMENT_WRITE_REQ request)
    {
        var (board, content) = (Board(request.unitID), request.content?.Trim() ?? "");
        RefusedException.Unless(content.Length > 0, NEC_FAIL_INVALID_REQUEST);
        RefusedException.Unless(content.Length <= LongestComment, NEC_FAIL_UNIT_REVIEW_COMMENT_EXCEEDED_MAX_CONTENT_LENGTH);
        if (board.By(player) is { } old)
        {
            RefusedException.Unless(request.isRewrite, NEC_FAIL_UNIT_REVIEW_COMMENT_ALREADY_WRITTEN);
            board.Reviews.Remove(old);
        }

        var review = new Review
        {
            AuthorUid = player.Uid,
            Nickname = player.Nickname,
            Level = player.User.m_UserLevel,
            Content = content,
            Written = ServiceTime.UtcNow,
        };
        return new() { unitID = request.unitID, myUnitReviewCommentData = board.Add(review).SeenBy(player) };
    }

    ZVMPacket_UNIT_REVIEW_COMMENT_DELETE_ACK Delete(Player player, ZVMPacket_UNIT_REVIEW_COMMENT_DELETE_REQ request)
    {
        var board = Board(request.unitID);
        board.Reviews.Remove(board.By(player) ?? throw new RefusedException(NEC_FAIL_UNIT_REVIEW_COMMENT_NOT_EXIST));
        return new();
    }

    ReviewBoard Board(int unitId)
    {
        var unit = ZVMUnitTempletBase.Find(unitId) ?? throw new RefusedException(NEC_FAIL_UNIT_NOT_EXIST);
        var boards = Server.State<ReviewBoards>().ByUnit;
        return boards.GetValueOrDefault(unitId) ?? (boards[unitId] = Regulars.BoardFor(unit, Server.People));
    }
}
