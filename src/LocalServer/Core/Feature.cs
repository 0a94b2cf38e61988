namespace Veltrane.LocalServer;

/// <summary>
/// Answers the requests of one feature of the game. The server makes one of each class derived from this, whose constructor says
/// which requests it takes. An answer that is null goes out in another way, or there is none.
/// </summary>
public abstract class Feature(GameServer server)
{
    protected GameServer Server => server;

    /// <summary>For requests that come before the player has joined.</summary>
    protected void AnswerAnybody<TRequest>(Func<Session, TRequest, ISerializable?> answer)
        where TRequest : ISerializable => server.Requests.Add(typeof(TRequest), (session, request) => answer(session, (TRequest)request));

    protected void Answer<TRequest>(Func<Player, TRequest, ISerializable?> answer)
        where TRequest : ISerializable =>
        server.Requests.Add(typeof(TRequest), (session, request) => answer(Joined(session), (TRequest)request));

    /// <summary>For requests that change the player's record: it is saved before the client learns of the change.</summary>
    protected void Change<TRequest>(Func<Player, TRequest, ISerializable?> answer)
        where TRequest : ISerializable =>
        Answer<TRequest>((player, request) => server.Players.Change(player, () => answer(player, request)));

    static Player Joined(Session session) => session.Player ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_AUTH_TOKEN);
}
