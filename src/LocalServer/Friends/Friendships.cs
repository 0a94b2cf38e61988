using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// The rules by which people become friends and cease to be, within a change: the same for a player's request, a made-up company and a road.
/// Whoever it concerns is told; whoever does it gets a reply from the caller.
/// </summary>
sealed class Friendships(GameServer server)
{
    Relations Relations => server.State<Relations>();

    public Ties Of(IPerson person) => Relations.Of(person);

    public void Ask(IPerson asker, IPerson other)
    {
        var (mine, theirs) = (Of(asker), Of(other));
        RefusedException.Unless(asker.Uid != other.Uid, NEC_FAIL_FRIEND_CANNOT_ADD_MYSELF);
        RefusedException.Unless(!mine.Friends.ContainsKey(other.Uid), NEC_FAIL_FRIEND_ADD_ALREADY_RELATED);
        RefusedException.Unless(!mine.Asked.ContainsKey(other.Uid), NEC_FAIL_FRIEND_ALREADY_REQUESTED);
        RefusedException.Unless(!mine.AskedBy.ContainsKey(other.Uid), NEC_FAIL_FRIEND_HAS_RECEIVED_REQUEST);
        RefusedException.Unless(
            !mine.Blocked.ContainsKey(other.Uid) && !theirs.Blocked.ContainsKey(asker.Uid),
            NEC_FAIL_FRIEND_REQUEST_IS_BLOCKER
        );
        CheckRoom(mine, theirs);
        RefusedException.Unless(mine.Asked.Count < ZVMMain.MAX_FRIEND_REQ_COUNT, NEC_FAIL_FRIEND_REQUEST_COUNT_MAX);
        RefusedException.Unless(theirs.AskedBy.Count < ZVMMain.MAX_FRIEND_RES_COUNT, NEC_FAIL_FRIEND_RESPONSE_COUNT_MAX);
        mine.Asked[other.Uid] = theirs.AskedBy[asker.Uid] = ServiceTime.UtcNow;
        Tell(other, new ZVMPacket_FRIEND_REQUEST_NOT { friendProfileData = server.People.Entry(asker) });
        if (other is Company company)
        {
            Relations.Intend(new(ServiceTime.UtcNow + CompanyManners.TimeToAnswer(company, asker), asker.Uid, company.Uid));
        }
    }

    public void Answer(IPerson asked, IPerson asker, bool accepts)
    {
        var (mine, theirs) = (Of(asked), Of(asker));
        RefusedException.Unless(Relations.EndRequest(asker, asked), NEC_FAIL_FRIEND_ACCEPT_NOT_IN_RECEIVE_LIST);
        if (accepts)
        {
            CheckRoom(mine, theirs);
            mine.Friends[asker.Uid] = theirs.Friends[asked.Uid] = ServiceTime.UtcNow;
        }

        Tell(
            asker,
            new ZVMPacket_FRIEND_ACCEPT_NOT
            {
                isAllow = accepts,
                friendProfileData = server.People.Entry(asked),
                regDate = ServiceTime.Now,
            }
        );
    }

    public void TakeBack(IPerson asker, IPerson other)
    {
        RefusedException.Unless(Relations.EndRequest(asker, other), NEC_FAIL_FRIEND_NOT_IN_REQUEST);
        Tell(other, new ZVMPacket_FRIEND_CANCEL_REQUEST_NOT { userUid = asker.Uid, friendCode = asker.Uid });
    }

    public void Delete(IPerson person, IPerson friend)
    {
        var (mine, today) = (Of(person), DailyReset.CalcLastReset(ServiceTime.Now));
        RefusedException.Unless(mine.Friends.ContainsKey(friend.Uid), NEC_FAIL_FRIEND_NO_FRIENDSHIP_EXIST);
        mine.Deletions = mine.LastDeletion < today ? 1 : mine.Deletions + 1;
        mine.LastDeletion = ServiceTime.Now;
        RefusedException.Unless(mine.Deletions <= ZVMMain.MAX_FRIEND_DEL_COUNT_PER_DAY, NEC_FAIL_FRIEND_DELETE_LIMIT_EXCEED);
        Part(person, friend);
    }

    /// <summary>Ends whatever was between the two.</summary>
    public void Block(IPerson person, IPerson other)
    {
        var mine = Of(person);
        RefusedException.Unless(person.Uid != other.Uid, NEC_FAIL_FRIEND_CANNOT_BLOCK_MYSELF);
        RefusedException.Unless(mine.Blocked.Count < ZVMMain.MAX_FRIEND_BAN_COUNT, NEC_FAIL_FRIEND_BLOCK_COUNT_MAX);
        mine.Blocked.TryAdd(other.Uid, ServiceTime.UtcNow);
        if (mine.Friends.ContainsKey(other.Uid))
        {
            Part(person, other);
        }

        if (mine.Asked.ContainsKey(other.Uid))
        {
            TakeBack(person, other);
        }

        if (Relations.EndRequest(other, person))
        {
            // Without this notice, a request that is gone would go on asking for an answer.
            Tell(person, new ZVMPacket_FRIEND_CANCEL_REQUEST_NOT { userUid = other.Uid, friendCode = other.Uid });
            Tell(other, new ZVMPacket_FRIEND_ACCEPT_NOT { friendProfileData = server.People.Entry(person), regDate = ServiceTime.Now });
        }
    }

    public void Unblock(IPerson person, IPerson other) =>
        RefusedException.Unless(Of(person).Blocked.Remove(other.Uid), NEC_FAIL_FRIEND_NOT_IN_BLOCK_LIST);

    void Part(IPerson person, IPerson friend)
    {
        Of(person).Friends.Remove(friend.Uid);
        Of(friend).Friends.Remove(person.Uid);
        Tell(friend, new ZVMPacket_FRIEND_DELETE_NOT { userUid = person.Uid, friendCode = person.Uid });
    }

    static void CheckRoom(Ties mine, Ties theirs)
    {
        RefusedException.Unless(mine.Friends.Count < ZVMMain.MAX_FRIEND_ADD_COUNT, NEC_FAIL_FRIEND_MY_COUNT_MAX);
        RefusedException.Unless(theirs.Friends.Count < ZVMMain.MAX_FRIEND_ADD_COUNT, NEC_FAIL_FRIEND_OTHER_COUNT_MAX);
    }

    static void Tell(IPerson person, ISerializable notice) => (person as Player)?.Send(notice);
}
