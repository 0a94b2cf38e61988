/*
 * Builds the sign-in for the edition without a publisher. There is nobody to ask beforehand, so
 * the publisher steps finish through RunFakeProcess, and the real check is left to the login
 * server, which gets the stored id and password in a ZVMPacket_LOGIN_REQ. The game server is then
 * joined with the access token.
 */
using System.Globalization;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMNone
{
    /// <summary>Signs in with the id and the password that the login screen keeps.</summary>
    public sealed class AuthNone : ZVCPMAuthentication
    {
        /// <summary>
        /// The id lies in StoredSettings and the password in CredentialStore, each under its own
        /// key. Changing a key would leave values that are already saved unread.
        /// </summary>
        public const string LoginIdKey = "ZVM_LOCAL_SAVE_KEY_LOGIN_ID_STRING";
        public const string PasswordEntry = "ZVM_LOCAL_SAVE_KEY_LOGIN_PASSWORD_STRING";

        public override bool LoginToPublisherCompleted => true;

        /// <summary>
        /// Empty as long as there is no user data; after that, the user's number in digits that do
        /// not depend on the system's language.
        /// </summary>
        public override string GetPublisherAccountCode() =>
            ZVCScenManager.CurrentUserData()?.m_UserUID.ToString(CultureInfo.InvariantCulture) ?? "";

        public override void LoginToPublisher(OnComplete? dOnComplete) => RunFakeProcess(dOnComplete, "SyncAccount");

        public override void PrepareVTLogin(OnComplete? dOnComplete) => RunFakeProcess(dOnComplete, "Login");

        public override void ChangeAccount(OnComplete? dOnComplete, bool syncAccount) => dOnComplete?.Invoke(NPRC_FAIL_NO_SUPPORT);

        public override void Logout(OnComplete? dOnComplete) => RunFakeProcess(dOnComplete, "Logout");

        public override bool IsTryAuthWhenSessionExpired() => true;

        /// <summary>
        /// MakeLoginReq is handed over as a method, so the stored id and password are read only
        /// when it is called.
        /// </summary>
        public override ISerializable MakeLoginServerLoginReqPacket() => ReconnectOr(MakeLoginReq);

        public override ISerializable MakeGameServerLoginReqPacket(string accessToken) => JoinLobby(accessToken);

        static ZVMPacket_LOGIN_REQ MakeLoginReq()
        {
            var accountID = StoredSettings.Store.GetString(LoginIdKey);
            Log.Debug($"[Login] LoginReq ProtocolVersion[{ZVCUtilString.ProtocolVersion}] ID[{accountID}]");
            return new ZVMPacket_LOGIN_REQ
            {
                protocolVersion = ZVCUtilString.ProtocolVersion,
                accountID = accountID,
                password = CredentialStore.Current.Get(PasswordEntry) ?? "",
                userAuthLevel = ZVM_USER_AUTH_LEVEL.NORMAL_USER,
                deviceUid = DeviceId.Value,
            };
        }
    }
}
