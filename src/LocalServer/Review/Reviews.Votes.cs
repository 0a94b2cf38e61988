using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

sealed partial class Reviews
{
    const int MostBlocked = 100;

    static readonly TimeSpan betweenScores = TimeSpan.FromMinutes(1);

    static ZVMPacket_UNIT_REVIEW_USER_BAN_LIST_ACK ListBlocked(Player player, ZVMPacket_UNIT_REVIEW_USER_BAN_LIST_REQ request) =>
        new() { banishList = [.. player.State<ReviewHabits>().Blocked] };

    static ZVMPacket_UNIT_REVIEW_USER_BAN_ACK Block(Player player, ZVMPacket_UNIT_REVIEW_USER_BAN_REQ request)
    {
        var blocked = player.State<ReviewHabits>().Blocked;
        RefusedException.Unless(request.targetUserUid != player.Uid, NEC_FAIL_INVALID_REQUEST);
        RefusedException.Unless(blocked.Count < MostBlocked, NEC_FAIL_UNIT_REVIEW_BANISH_MAX_COUNT);
        RefusedException.Unless(blocked.Add(request.targetUserUid), NEC_FAIL_UNIT_REVIEW_BANISH_ALREADY_EXIST);
        return new() { targetUserUid = request.targetUserUid };
    }

    static ZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_ACK Unblock(Player player, ZVMPacket_UNIT_REVIEW_USER_BAN_CANCEL_REQ request)
    {
        RefusedException.Unless(player.State<ReviewHabits>().Blocked.Remove(request.targetUserUid), NEC_FAIL_UNIT_REVIEW_BANISH_NOT_EXIST);
        return new() { targetUserUid = request.targetUserUid };
    }

    ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_ACK Like(Player player, ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_REQ request)
    {
        var review = Find(request.unitID, request.commentUID);
        RefusedException.Unless(review.AuthorUid != player.Uid, NEC_FAIL_UNIT_REVIEW_COMMENT_CANNOT_VOTE_YOUR_COMMENT);
        RefusedException.Unless(review.LikedBy.Add(player.Uid), NEC_FAIL_UNIT_REVIEW_COMMENT_ALREADY_VOTED);
        return new() { unitID = request.unitID, unitReviewCommentData = review.SeenBy(player) };
    }

    ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_CANCEL_ACK Unlike(Player player, ZVMPacket_UNIT_REVIEW_COMMENT_VOTE_CANCEL_REQ request)
    {
        var review = Find(request.unitID, request.commentUID);
        RefusedException.Unless(review.LikedBy.Remove(player.Uid), NEC_FAIL_UNIT_REVIEW_COMMENT_NOT_VOTED);
        return new() { unitID = request.unitID, unitReviewCommentData = review.SeenBy(player) };
    }

    ZVMPacket_UNIT_REVIEW_SCORE_VOTE_ACK Score(Player player, ZVMPacket_UNIT_REVIEW_SCORE_VOTE_REQ request)
    {
        var (board, scored) = (Board(request.unitID), player.State<ReviewHabits>().Scored);
        RefusedException.Unless(request.score is >= 1 and <= 5, NEC_FAIL_UNIT_REVIEW_SCORE_INVALID_SCORE);
        var hasWaited = ServiceTime.UtcNow - scored.GetValueOrDefault(request.unitID) >= betweenScores;
        RefusedException.Unless(hasWaited, NEC_FAIL_UNIT_REVIEW_SCORE_INTERVAL_HAS_NOT_ELAPSED);
        (board.Scores[player.Uid], scored[request.unitID]) = (request.score, ServiceTime.UtcNow);
        return new() { unitID = request.unitID, unitReviewScoreData = board.ScoreSeenBy(player) };
    }

    ZVMPacket_UNIT_REVIEW_TAG_LIST_ACK ListTags(Player player, ZVMPacket_UNIT_REVIEW_TAG_LIST_REQ request)
    {
        var board = Board(request.unitID);
        return new() { unitReviewTagDataList = [.. board.Tags.Keys.Select(tag => board.TagSeenBy(player, tag))] };
    }

    ZVMPacket_UNIT_REVIEW_TAG_VOTE_ACK VoteTag(Player player, ZVMPacket_UNIT_REVIEW_TAG_VOTE_REQ request)
    {
        var board = Board(request.unitID);
        var votes = board.Tags.Values.Count(voters => voters.Contains(player.Uid));
        RefusedException.Unless(ZVMCollectionTagTemplet.Find(request.tagType) is not null, NEC_FAIL_UNIT_REVIEW_TAG_INVALID_TAG_TYPE);
        RefusedException.Unless(votes < ZVMCollectionTagTemplet.MostVotes, NEC_FAIL_UNIT_REVIEW_TAG_EXCEEDED_MAX_VOTE_COUNT);
        board.Tags.TryAdd(request.tagType, []);
        RefusedException.Unless(board.Tags[request.tagType].Add(player.Uid), NEC_FAIL_UNIT_REVIEW_TAG_ALREADY_VOTED);
        return new() { unitID = request.unitID, unitReviewTagData = board.TagSeenBy(player, request.tagType) };
    }

    ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_ACK UnvoteTag(Player player, ZVMPacket_UNIT_REVIEW_TAG_VOTE_CANCEL_REQ request)
    {
        var board = Board(request.unitID);
        RefusedException.Unless(
            board.Tags.GetValueOrDefault(request.tagType)?.Remove(player.Uid) == true,
            NEC_FAIL_UNIT_REVIEW_TAG_NOT_VOTED
        );
        var left = board.TagSeenBy(player, request.tagType);
        if (left.votedCount == 0)
        {
            board.Tags.Remove(request.tagType);
        }

        return new() { unitID = request.unitID, unitReviewTagData = left };
    }

    Review Find(int unitId, long commentUid) =>
        Board(unitId).Reviews.Find(review => review.Uid == commentUid)
        ?? throw new RefusedException(NEC_FAIL_UNIT_REVIEW_COMMENT_NOT_EXIST);
}
