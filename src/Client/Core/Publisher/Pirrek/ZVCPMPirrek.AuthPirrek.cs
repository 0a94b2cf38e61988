using System.Collections;
using System.Globalization;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMPirrek
{
    /// <summary>
    /// Signs in through the publisher's program. What it hands over for that opens the account, so it stays in memory and is forgotten with
    /// the logout. It is static because the program stays logged in when the module starts anew.
    /// </summary>
    public sealed class AuthPirrek : ZVCPMAuthentication
    {
        /// <summary>The channel of the game's own store.</summary>
        public const string OwnChannel = "1000000002";

        const string ChannelWithoutQR = "2010671001";

        /// <summary>Seconds, long enough for a player to find his phone.</summary>
        const float QRPatience = 120;

        static readonly Awaited s_dOnCompleteSyncAccount = new(hearsLater: true);
        static readonly Awaited s_dOnCompleteLogout = new();

        /// <summary>The player may leave even if the publisher's program does not answer.</summary>
        static readonly Awaited s_dOnCompleteExit = new(NPRC_OK);

        static readonly Awaited s_dOnCompleteQR_Login = new(patience: QRPatience);
        static bool s_bLoginSuccessFromPubAuth;
        static string s_Opcode = "";
        static string s_TokenData = "";
        static string? s_Operators;

        OnComplete? m_OnCompleteChangeAccount;

        /// <summary>Where the player comes from, in decimal digits. Empty: he is not logged in.</summary>
        public static string s_ChannelId { get; private set; } = "";

        public override bool LoginToPublisherCompleted => s_bLoginSuccessFromPubAuth;

        public override string GetPublisherAccountCode() => "";

        public static void InitLoginData()
        {
            s_bLoginSuccessFromPubAuth = false;
            (s_Opcode, s_ChannelId, s_TokenData, s_Operators) = ("", "", "", null);
        }

        public static void SetLoginSuccessFromPubAuth(bool bSuccess) => s_bLoginSuccessFromPubAuth = bSuccess;

        /// <summary>Also when the player has changed the account in the program's own windows, long after he was asked to.</summary>
        public static void OnLoginSuccessFromPubAuth(string opCode, string channelID, string tokenData, string? operators)
        {
            s_bLoginSuccessFromPubAuth = true;
            (s_Opcode, s_ChannelId, s_TokenData, s_Operators) = (opCode, channelID, tokenData, operators);
            s_dOnCompleteSyncAccount.Tell(NPRC_OK);
        }

        public static void OnLoginFailFromPubAuth()
        {
            InitLoginData();
            s_dOnCompleteSyncAccount.Tell(NPRC_AUTH_LOGIN_FAIL);
        }

        public static void OnLoginCancelFromPubAuth() => OnLoginFailFromPubAuth();

        public static void OnLogoutSuccess()
        {
            InitLoginData();
            if (!s_dOnCompleteLogout.End(NPRC_OK))
            {
                OnCompleteLogout(NPRC_OK, null);
            }
        }

        public static void OnLogoutFail() => s_dOnCompleteLogout.End(NPRC_AUTH_LOGOUT_FAIL);

        public static void OnExitSuccess() => s_dOnCompleteExit.End(NPRC_OK);

        public static void OnExitFail() => s_dOnCompleteExit.End(NPRC_AUTH_EXIT_FAIL);

        public static void OnQR_LoginSuccess() => s_dOnCompleteQR_Login.End(NPRC_OK);

        public static void OnQR_LoginFail() => s_dOnCompleteQR_Login.End(NPRC_AUTH_QR_LOGIN_FAIL);

        /// <summary>The logout that nobody in the game waits for: the player has asked for it in the program's own windows.</summary>
        public static void OnCompleteLogout(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError)
        {
            var scenes = ZVCScenManager.GetScenManager();
            scenes?.Get_SCEN_HOME()?.ResetFirstLobby();
            switch (scenes?.GetNowScenID())
            {
                case null or ZVM_SCEN_ID.NSI_LOGIN:
                    break;
                case ZVM_SCEN_ID.NSI_GAME:
                    // The player keeps what this battle brings: the logout waits for its end.
                    Auth.LogoutReservedAfterGame = true;
                    Instance.StartRoutine(TellAfterBattle());
                    break;
                default:
                    Prompts.Tell("SI_DP_QOB_LOGOUT_SUCCESS", ZVCPacketHandlersLobby.MoveToLogin);
                    break;
            }
        }

        /// <summary>Tells a player who has left the battle without a result; otherwise the result does it.</summary>
        static IEnumerator TellAfterBattle()
        {
            yield return Wait.Until(static () =>
                ZVCScenManager.IsSceneRunning() && ZVCScenManager.GetScenManager()?.GetNowScenID() != ZVM_SCEN_ID.NSI_GAME
            );
            if (Auth.LogoutReservedAfterGame)
            {
                Auth.LogoutReserved();
            }
        }

        public override void LogoutReserved()
        {
            LogoutReservedAfterGame = false;
            OnLogoutSuccess();
        }

        public override void LoginToPublisher(OnComplete? dOnComplete) =>
            s_dOnCompleteSyncAccount.For(dOnComplete, static () => GQSDK.Instance.Login(""));

        public override void PrepareVTLogin(OnComplete? dOnComplete) =>
            dOnComplete?.Invoke(s_bLoginSuccessFromPubAuth ? NPRC_OK : NPRC_AUTH_LOGIN_FAIL_NOT_READY);

        public override ISerializable MakeLoginServerLoginReqPacket() =>
            ReconnectOr(static () =>
                new ZVMPacket_PIRREK_LOGIN_REQ
                {
                    protocolVersion = ZVCUtilString.ProtocolVersion,
                    deviceUid = DeviceId.Value,
                    pkDeviceId = GQSDK.Instance.GetDeviceID(),
                    tokenData = s_TokenData,
                    opcode = s_Opcode,
                    channelId = long.TryParse(s_ChannelId, NumberStyles.None, CultureInfo.InvariantCulture, out var channel) ? channel : 0,
                    operators = s_Operators,
                    userMobileData = DescribeDevice("GQSDK", "Google Play Store", "Unknown", ZVCStringTable.GetCurrLanguageCode()),
                }
            );

        public override ISerializable MakeGameServerLoginReqPacket(string accessToken) => JoinLobby(accessToken);

        /// <summary>A token that the server has refused will not become better: the next try needs a new one.</summary>
        public override void ResetConnection() => LoginToPublisher(null);

        public override void ChangeAccount(OnComplete? dOnComplete, bool syncAccount)
        {
            m_OnCompleteChangeAccount = dOnComplete;
            Logout(
                (resultCode, _) =>
                {
                    if (resultCode == NPRC_OK)
                    {
                        LoginToPublisher(m_OnCompleteChangeAccount);
                    }
                    else
                    {
                        m_OnCompleteChangeAccount?.Invoke(NPRC_AUTH_LOGOUT_FAIL);
                    }
                }
            );
        }

        /// <summary>The program reports nothing to somebody who is not logged in, and he is where he wants to be.</summary>
        public override void Logout(OnComplete? dOnComplete)
        {
            if (s_bLoginSuccessFromPubAuth && GQSDK.Instance.IsLoggedIn)
            {
                s_dOnCompleteLogout.For(dOnComplete, static () => GQSDK.Instance.Logout(""));
            }
            else
            {
                InitLoginData();
                dOnComplete?.Invoke(NPRC_OK);
            }
        }

        public override void OnReconnectFail(OnComplete? dOnComplete) => Logout(dOnComplete);

        public override bool CheckExitCallFirst() => IsIn(CountryTagType.CHN);

        public override void Exit(OnComplete? onComplete) => s_dOnCompleteExit.For(onComplete, static () => GQSDK.Instance.exit());

        public override void OpenCertification()
        {
            if (IsIn(CountryTagType.CHN))
            {
                GQSDK.Instance.doOpenCertification();
            }
        }

        public override bool CheckNeedToCheckEnableQR_AfterPubLogin() => !ZVCDefineManager.DEFINE_ENGINE_STANDALONE;

        public override bool CheckEnableQR_Login() =>
            !ZVCDefineManager.DEFINE_ENGINE_STANDALONE
            && (IsIn(CountryTagType.CHN) ? s_ChannelId == OwnChannel : s_ChannelId != ChannelWithoutQR);

        public override void QR_Login(OnComplete? onComplete) =>
            s_dOnCompleteQR_Login.For(onComplete, static () => GQSDK.Instance.doStartQRLogin(""));
    }
}
