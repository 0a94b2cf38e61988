namespace Veltrane.Client;

/// <summary>Signs in with a test account, to see that the login server answers.</summary>
public sealed class TempLoginConnector(Type handlerType) : ZVCConnectBase(new SilentConnectionHost(), handlerType)
{
    const string _logKey = PatchCheckController.LogKey;

    Action? FailedMainThread;
    Action? ConnectedMainThread;
    Action? DisconnectedMainThread;

    public delegate void OnFailPacket(string error);

    /// <summary>Developers set it; the password is held for the run only, and never logged.</summary>
    public static (string Id, string Password, string Device) TestAccount { get; set; } = ("", "", "");

    public int Protocol { get; set; } = ZVCUtilString.ProtocolVersion;

    public static void SetPacketReceiveAction(OnFailPacket onFail) => TempLoginConnectReceiver.SetFailAction(onFail);

    public void Connect(string address, int port, Action onFailed, Action onConnected, Action onDisconnected)
    {
        SetRemoteAddress(address, port);
        (FailedMainThread, ConnectedMainThread, DisconnectedMainThread) = (onFailed, onConnected, onDisconnected);
        Connect();
    }

    public void SendDevLogin()
    {
        Log.Debug($"[Login] LoginReq ProtocolVersion[{Protocol}] ID[{TestAccount.Id}]");
        RawSend(
            new ZVMPacket_LOGIN_REQ
            {
                protocolVersion = Protocol,
                accountID = TestAccount.Id,
                password = TestAccount.Password,
                userAuthLevel = ZVM_USER_AUTH_LEVEL.NORMAL_USER,
                deviceUid = TestAccount.Device,
            }
        );
    }

    protected override void OnConnectedMainThread()
    {
        base.OnConnectedMainThread();
        ConnectedMainThread?.Invoke();
        Log.Debug(_logKey + " Connected");
    }

    protected override void OnConnectFailedMainThread()
    {
        base.OnConnectFailedMainThread();
        FailedMainThread?.Invoke();
        Log.Error(_logKey + " ConnectFailed");
    }

    protected override void OnDisconnectedMainThread()
    {
        base.OnDisconnectedMainThread();
        DisconnectedMainThread?.Invoke();
        Log.Debug(_logKey + " Disconnected");
    }

    public static class TempLoginConnectReceiver
    {
        const string Prefix = _logKey + " [ZVMPacket_LOGIN_ACK]";

        static OnFailPacket? OnFail;

        /// <summary>Of the last reply, a refusal too; none before the first.</summary>
        public static List<string>? ContentTagList { get; set; }

        public static List<string>? OpenTagList { get; set; }

        public static void OnRecv(ZVMPacket_LOGIN_ACK ack)
        {
            Log.Debug($"{Prefix} errorCode :{ack.errorCode}");
            Log.Debug($"{Prefix} ServerVersion : {ack.contentsVersion}");
            Log.Debug($"{Prefix} contentTag Count : {ack.contentsTag.Count}");
            Log.Debug($"{Prefix} openTag Count : {ack.openTag.Count}");
            (ContentTagList, OpenTagList) = ([.. ack.contentsTag], [.. ack.openTag]);
            if (ack.errorCode != ZVM_ERROR_CODE.NEC_OK)
            {
                OnFail?.Invoke($"{Prefix} Error : {ack.errorCode}");
            }
        }

        /// <summary>Adding the same action twice has no effect.</summary>
        public static void SetFailAction(OnFailPacket onFail)
        {
            OnFail -= onFail;
            OnFail += onFail;
        }

        public static void CleanUpContainer() => (ContentTagList, OpenTagList) = (null, null);
    }
}
