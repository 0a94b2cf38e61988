using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public abstract partial class ZVCPublisherModule
{
    /// <summary>Signs the player in at the publisher and builds the first message to each server.</summary>
    public abstract class ZVCPMAuthentication
    {
        public enum LOGIN_IDP_TYPE
        {
            none,
            guest,
            google,
            facebook,
            twitter,
            appleid,
        }

        /// <summary>A logout waits for the end of the running battle.</summary>
        public virtual bool LogoutReservedAfterGame { get; set; }

        public virtual bool Init() => true;

        public abstract string GetPublisherAccountCode();

        public virtual void LogoutReserved()
        {
            LogoutReservedAfterGame = false;
            Logout(null);
        }

        public virtual LOGIN_IDP_TYPE GetLoginIdpType() => LOGIN_IDP_TYPE.guest;

        public abstract void LoginToPublisher(OnComplete? dOnComplete);

        public abstract bool LoginToPublisherCompleted { get; }

        /// <summary>Whatever the publisher wants before the game's own servers are asked.</summary>
        public abstract void PrepareVTLogin(OnComplete? dOnComplete);

        /// <summary>None when there is no sign-in to send.</summary>
        public abstract ISerializable? MakeLoginServerLoginReqPacket();

        public abstract ISerializable? MakeGameServerLoginReqPacket(string accessToken);

        public abstract void ChangeAccount(OnComplete? dOnComplete, bool syncAccount);

        public abstract void Logout(OnComplete? dOnComplete);

        /// <summary>Signs in anew when the server has forgotten the player.</summary>
        public virtual bool IsTryAuthWhenSessionExpired() => false;

        public virtual void TryRestoreQuitUser(OnComplete? dOnComplete) => dOnComplete?.Invoke(NPRC_AUTH_LOGIN_FAIL_QUIT_USER_RESTORE);

        public virtual void TryResolveUser(OnComplete? onComplete) => onComplete?.Invoke(NPRC_AUTH_LOGIN_FAIL_USER_RESOLVE);

        public virtual void ResetConnection() { }

        public virtual void OnReconnectFail(OnComplete? dOnComplete) => dOnComplete?.Invoke(NPRC_OK);

        /// <summary>The publisher asks the player about quitting, so it is called before the game asks.</summary>
        public virtual bool CheckExitCallFirst() => false;

        public virtual void Exit(OnComplete? onComplete) => onComplete?.Invoke(NPRC_OK);

        public virtual bool CheckNeedToCheckEnableQR_AfterPubLogin() => false;

        public virtual bool CheckEnableQR_Login() => false;

        public virtual void QR_Login(OnComplete? onComplete) => onComplete?.Invoke(NPRC_OK);

        public virtual void LoginToPublisherBy(string providerName, OnComplete? onComplete) => onComplete?.Invoke(NPRC_OK);

        public virtual void AddMapping(string providerName, OnComplete? onComplete) => Complete($"AddMapping : {providerName}", onComplete);

        public virtual void RemoveMapping(string providerName) => Log.Debug($"RemoveMapping : {providerName}");

        public virtual void Withdraw(OnComplete? onComplete) => Complete("Withdraw", onComplete);

        public virtual void TemporaryWithdrawal(OnComplete? onComplete) => Complete("TemporaryWithdrawal", onComplete);

        public virtual bool IsGuest() => false;

        /// <summary>The player has joined the game server. False: the sign-in goes no further.</summary>
        public virtual bool OnLoginSuccessToVT() => true;

        public virtual void OpenCertification() { }

        public virtual string GetAccountLinkText() => "";
    }

    /// <summary>For services that this edition does without.</summary>
    protected static void Complete(string message, OnComplete? onComplete)
    {
        Log.Debug(message);
        onComplete?.Invoke(NPRC_OK);
    }
}
