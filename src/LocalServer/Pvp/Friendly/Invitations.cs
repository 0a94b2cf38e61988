using static ClientPacket.Pvp.PrivatePvpCancelType;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// Keeps the invitations to matches between friends and into rooms, and sees to it that each of them ends: until then the client of whoever
/// has asked refuses all others. They are in memory only.
/// </summary>
public sealed class Invitations(GameServer server) : Feature(server)
{
    /// <summary>What both clients count down.</summary>
    public const int Seconds = 10;

    /// <summary>The guest's client refuses by itself when the time is up, which is the better news.</summary>
    static readonly TimeSpan longest = TimeSpan.FromSeconds(Seconds + 2);

    readonly List<Invitation> open = [];

    public override DateTime NextDue => open.Count == 0 ? DateTime.MaxValue : open.Min(static one => one.Next);

    public bool IsWaiting(IPerson person) => open.Exists(one => one.Host == person || one.Guest == person);

    /// <summary>
    /// Within a change. Refuses what nobody may ask. Two who ask each other at the same moment agree: the first invitation counts.
    /// </summary>
    /// <param name="reply">To the host, before anything that follows from the invitation.</param>
    public void Send(Invitation invitation, ISerializable? reply = null)
    {
        var (host, guest) = (invitation.Host, invitation.Guest);
        RefusedException.Unless(host != guest, NEC_FAIL_PRIVATE_PVP_INVALID_TARGET_USER_UID);
        RefusedException.Unless(!open.Exists(one => one.Host == host), NEC_FAIL_PRIVATE_PVP_WAITING_OTHER_INVITATION);
        if (open.Find(one => one.Host == guest && one.Guest == host) is { } crossing)
        {
            crossing.Check();
            (host as Player)?.Send(reply!);
            End(crossing);
            crossing.Accept();
            return;
        }

        RefusedException.Unless(!IsWaiting(guest), NEC_FAIL_PRIVATE_PVP_TARGET_ALREADY_ON_MATCHING);
        RefusedException.Unless(guest.IsHere || guest is Company, NEC_FAIL_PRIVATE_PVP_TARGET_USER_NOT_CONNECTED);
        RefusedException.Unless(MayAsk(host, guest), NEC_FAIL_PRIVATE_PVP_INVITATION_DENIED);
        invitation.Check();
        invitation.Deadline = ServiceTime.UtcNow + longest;
        open.Add(invitation);
        Server.Changes.WhenSaved(null, failed: () => open.Remove(invitation));
        (host as Player)?.Send(reply!);
        if (guest is Player player)
        {
            invitation.Ask(player);
        }
        else
        {
            Consider(invitation, (Company)guest);
        }
    }

    /// <summary>Within a change.</summary>
    /// <returns>False for the refusal of an invitation that has ended meanwhile, which changes nothing.</returns>
    public bool Answer(IPerson guest, long hostUid, bool accepts)
    {
        if (open.Find(one => one.Guest == guest && one.Host.Uid == hostUid) is not { } invitation)
        {
            RefusedException.Unless(!accepts, NEC_FAIL_PRIVATE_PVP_INVALID_TARGET_USER_UID);
            return false;
        }

        if (accepts)
        {
            invitation.Check();
            End(invitation);
            invitation.Accept();
        }
        else
        {
            // A client whose time is up refuses by itself: nobody has said no.
            var isLate = invitation.Deadline - ServiceTime.UtcNow <= longest - TimeSpan.FromSeconds(Seconds);
            End(invitation, hostHears: isLate ? InvitationTimeout : MyInvitationRejected);
        }

        return true;
    }

    /// <summary>Within a change.</summary>
    /// <returns>False when there is none, or no longer.</returns>
    public bool TakeBack(IPerson host)
    {
        if (open.Find(one => one.Host == host) is not { } invitation)
        {
            return false;
        }

        End(invitation, guestHears: HostCancelInvitation);
        return true;
    }

    public override void OnDue(DateTime due)
    {
        foreach (var invitation in open.FindAll(one => one.Next <= due))
        {
            if (invitation.AnswerDue > due)
            {
                End(invitation, InvitationTimeout, InvitationTimeout);
                continue;
            }

            try
            {
                Answer(invitation.Guest, invitation.Host.Uid, invitation.IsWelcome);
            }
            catch (RefusedException)
            {
                // The host has begun something else meanwhile.
                End(invitation, hostHears: OtherPlayerCancelGame);
            }
        }
    }

    public override void OnLeft(Player player)
    {
        foreach (var invitation in open.FindAll(one => one.Host == player || one.Guest == player))
        {
            End(invitation, hostHears: OtherPlayerLogout, guestHears: HostWasGone);
        }
    }

    /// <summary>Four of five come, and some do not even think about it. Of the others half say no.</summary>
    static void Consider(Invitation invitation, Company guest)
    {
        var (chance, now) = (PerThreadRandom.Instance, ServiceTime.UtcNow);
        var (mood, seconds) = (chance.NextDouble(), 2 + (6 * chance.NextDouble()));
        if (IsEager(guest))
        {
            (mood, seconds) = (0, 1);
        }

        invitation.IsWelcome = mood < 0.8;
        invitation.AnswerDue = mood < 0.9 ? now.AddSeconds(seconds) : DateTime.MaxValue;
    }

    /// <summary>Whether a company always has time for a match.</summary>
    public static bool IsEager(Company company) => company.Draw("eager for matches") < 0.2;

    /// <summary>Whether the guest's options allow the question. Somebody whom he has blocked may never ask.</summary>
    bool MayAsk(IPerson host, IPerson guest)
    {
        if (guest is not Player player)
        {
            return true;
        }

        var (ties, guild) = (Server.Feature<Friends>().Rules.Of(guest), Server.People.Guild(guest).guildUid);
        return !ties.Blocked.ContainsKey(host.Uid)
            && player.Sheet.m_UserOption.privatePvpInvitation switch
            {
                PrivatePvpInvitation.Friend => ties.Friends.ContainsKey(host.Uid),
                PrivatePvpInvitation.GuildMember => guild != 0 && guild == Server.People.Guild(host).guildUid,
                PrivatePvpInvitation.Everyone => true,
                _ => false,
            };
    }

    void End(Invitation invitation, PrivatePvpCancelType hostHears = None, PrivatePvpCancelType guestHears = None)
    {
        open.Remove(invitation);
        Server.Changes.WhenSaved(null, failed: () => open.Add(invitation));
        if (hostHears != None && invitation.Host is Player host)
        {
            invitation.Tell(host, invitation.Guest, hostHears);
        }

        if (guestHears != None && invitation.Guest is Player guest)
        {
            invitation.Tell(guest, invitation.Host, guestHears);
        }
    }
}
