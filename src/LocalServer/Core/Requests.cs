namespace Veltrane.LocalServer;

/// <summary>Who answers what. A client's requests are answered one after another, each when what it changed is saved.</summary>
sealed class Requests(GameServer server)
{
    readonly Dictionary<Type, Func<Session, ISerializable, ISerializable?>> answers = [];
    readonly Dictionary<Type, int> served = [];
    string denied = "";
    long deniedUid;
    ClientPacketId? lost;

    /// <summary>
    /// Each request then draws its own numbers, by its kind and how many of that there have been: what one feature draws changes nothing
    /// for the others.
    /// </summary>
    public int? Seed { get; set; }

    /// <summary>See <see cref="Changes.Trouble"/>: clients ask for it when they are refused because of a file.</summary>
    [Command]
    static string Trouble(GameServer server) => server.Changes.Trouble.ReplaceLineEndings(" ");

    /// <summary>The next request of a kind is refused, whoever makes it.</summary>
    [Command]
    static void Deny(GameServer server, string kind) => server.Requests.denied = "ZVMPacket_" + kind;

    /// <summary>The next request of the player with that number is refused, whatever it asks for; 0 for nobody's any more.</summary>
    [Command]
    static void DenyAny(GameServer server, long uid) => server.Requests.deniedUid = uid;

    /// <summary>The next message of a kind does not arrive: its connection breaks, whoever it is for.</summary>
    [Command]
    static void Lose(GameServer server, string kind) =>
        server.Requests.lost = Enum.Parse<ClientPacketId>("kZVMPacket_" + kind, ignoreCase: true);

    /// <returns>Whether this is the message that shall not arrive. The next one does.</returns>
    internal bool TryLose(Packet message)
    {
        if ((ClientPacketId)message.PacketId != lost)
        {
            return false;
        }

        lost = null;
        return true;
    }

    public void Add(Type request, Func<Session, ISerializable, ISerializable?> answer) => answers.Add(request, answer);

    /// <summary>One request: whoever sends many at once waits behind everybody else with the next.</summary>
    public void ServeNext(Session session)
    {
        if (session.TakeRequest() is { } request)
        {
            Serve(session, request, () => Answer(session, request));
            session.AwaitTurn();
        }
    }

    /// <summary>For an answer that needs slow work first. The one that calls this answers null.</summary>
    public void AnswerAfter<T>(Session session, ISerializable request, Worker worker, Func<T> work, Func<T, ISerializable?> answer)
    {
        session.IsBusy = true;
        worker.Run<Func<ISerializable?>>(
            () =>
            {
                try
                {
                    var result = session.IsConnected ? work() : throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
                    return () => answer(result);
                }
                catch (Exception exception)
                {
                    return () => Refuse(request, exception);
                }
            },
            finish =>
            {
                session.IsBusy = false;
                Serve(session, request, finish);
                session.AwaitTurn();
            }
        );
    }

    void Serve(Session session, ISerializable request, Func<ISerializable?> answer)
    {
        var changesBefore = server.Changes.Count;
        var reply = Reply(request, answer);
        if (server.Changes.Count == changesBefore || session.IsBusy)
        {
            session.SendPacked(reply);
            return;
        }

        session.IsBusy = true;
        server.Changes.WhenSaved(
            () => GoOn(session, reply),
            () => GoOn(session, Session.Pack(Refusals.Make(request, ZVM_ERROR_CODE.NEC_DB_FAIL_USER_DATA)))
        );
    }

    void GoOn(Session session, Packet? reply)
    {
        session.SendPacked(reply);
        session.IsBusy = false;
        session.AwaitTurn();
    }

    ISerializable? Answer(Session session, ISerializable request)
    {
        if (session.Player is { } player)
        {
            server.Players.BeginDay(player);
        }

        if (request.GetType().Name == denied || (session.Player?.Uid == deniedUid && request is not ZVMPacket_HEART_BIT_REQ))
        {
            (denied, deniedUid) = ("", 0);
            return Refusals.Make(request, ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        }

        if (answers.TryGetValue(request.GetType(), out var answer))
        {
            using var own = new OwnRandom(DrawsOf(request));
            return answer(session, request);
        }

        Log.Warn($"nobody answers {request.GetType().Name}");
        return Refusals.Make(request, ZVM_ERROR_CODE.NEC_FAIL_UNKNOWN_REQUEST);
    }

    Random DrawsOf(ISerializable request) =>
        Seed is { } seed
            ? new(
                seed
                    + (PacketController.Instance.GetId(request) * 1000)
                    + (served[request.GetType()] = served.GetValueOrDefault(request.GetType()) + 1)
            )
            : PerThreadRandom.Instance;

    /// <summary>Packed at once: it holds live records, which later changes must not show through.</summary>
    Packet? Reply(ISerializable request, Func<ISerializable?> answer)
    {
        try
        {
            return Session.Pack(answer());
        }
        catch (Exception exception)
        {
            return Session.Pack(Refuse(request, exception));
        }
    }

    ISerializable? Refuse(ISerializable request, Exception exception)
    {
        if (exception is RefusedException refused)
        {
            Log.Info($"{request.GetType().Name} is {refused.Message}", refused.Place.File, refused.Place.Line);
            return Refusals.Make(request, refused.ErrorCode);
        }

        Log.Error($"{request.GetType().Name} failed. {exception}");
        if (exception is not (IOException or UnauthorizedAccessException or InvalidDataException))
        {
            return Refusals.Make(request, ZVM_ERROR_CODE.NEC_FAIL_UNKNOWN_REQUEST);
        }

        server.Changes.Trouble = exception.Message;
        return Refusals.Make(request, ZVM_ERROR_CODE.NEC_DB_FAIL_USER_DATA);
    }
}
