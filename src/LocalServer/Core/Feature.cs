namespace Veltrane.LocalServer;

/// <summary>
/// One feature of the game. The server makes one of each class derived from this, whose constructor says which requests it takes.
/// An answer that is null goes out in another way, or there is none. The hooks run within a change, in the order of the classes' names.
/// </summary>
public abstract class Feature
{
    protected Feature(GameServer server)
    {
        Server = server;
        server.Features.Add(this);
    }

    protected GameServer Server { get; }

    /// <summary>The account has been made, with its starting roster.</summary>
    public virtual void OnNewPlayer(Player player) { }

    /// <summary>The new account is one that roads are played with, and has its level and goods: the feature adds its share.</summary>
    public virtual void OnSample(Player player, SamplePlayer sample) { }

    /// <summary>At the player's first sign of life after the daily renewal, and before the very first join.</summary>
    /// <param name="lastDay">The renewal, in service time, of the last day that the player was here; the smallest date for none.</param>
    public virtual void OnNewDay(Player player, DateTime lastDay) { }

    /// <summary>Before each of the player's requests, and when the clock is moved. No change is open: most calls have nothing to do.</summary>
    public virtual void OnTimePassed(Player player) { }

    /// <summary>
    /// When something of this feature happens next without anybody's request, in UTC. It follows from saved state and is asked after
    /// each request and frame, so it must be at hand.
    /// </summary>
    public virtual DateTime NextDue => DateTime.MaxValue;

    /// <summary>
    /// The moment has come, or has been missed while the server was off. Afterwards <see cref="NextDue"/> names a later one: no two things fall
    /// due at the same tick.
    /// </summary>
    public virtual void OnDue(DateTime due) { }

    /// <summary>Fills the feature's share of the reply. The player's own record is put in afterwards; the reply is not kept.</summary>
    public virtual void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) { }

    /// <summary>What is sent here follows the join reply.</summary>
    public virtual void OnJoined(Player player) { }

    /// <summary>Somebody's profile is about to be shown: the feature adds what it knows of them.</summary>
    public virtual void OnProfile(IPerson person, ZVMUserProfileData profile) { }

    /// <summary>Somebody has called <see cref="Player.Report"/>.</summary>
    public virtual void OnDeed(Player player, Deed deed) { }

    /// <summary>For the parts of a reward that the player's own record does not keep, such as emoticons.</summary>
    public virtual void OnGranted(Player player, ZVMRewardData reward) { }

    /// <summary>The player's connection has ended, and no other has taken its place.</summary>
    public virtual void OnLeft(Player player) { }

    /// <summary>For requests that come before the player has joined.</summary>
    protected void AnswerAnybody<TRequest>(Func<Session, TRequest, ISerializable?> answer)
        where TRequest : ISerializable => Server.Requests.Add(typeof(TRequest), (session, request) => answer(session, (TRequest)request));

    /// <summary>For requests that change nothing.</summary>
    protected void Answer<TRequest>(Func<Player, TRequest, ISerializable?> answer)
        where TRequest : ISerializable => AnswerAnybody<TRequest>((session, request) => answer(Joined(session), request));

    /// <summary>For requests that change players or stores: all is saved before anybody learns of it.</summary>
    protected void Change<TRequest>(Func<Player, TRequest, ISerializable?> answer)
        where TRequest : ISerializable => Answer<TRequest>((player, request) => Server.Changes.Make(() => answer(player, request)));

    static Player Joined(Session session) => session.Player ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN);
}
