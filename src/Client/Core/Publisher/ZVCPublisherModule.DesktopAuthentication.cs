using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public abstract partial class ZVCPublisherModule
{
    /// <summary>
    /// The player has been signed in by the program that started the game: a store or a launcher. It hands out proofs of that, each good for
    /// one sign-in at the game's server. They stay in memory.
    /// </summary>
    public abstract class DesktopAuthentication : ZVCPMAuthentication
    {
        readonly Awaited answer = new();
        bool m_bLoginSuccessFromPubAuth;

        /// <summary>An answer to an earlier request no longer counts.</summary>
        int requests;

        public override bool LoginToPublisherCompleted => m_bLoginSuccessFromPubAuth;

        public override bool Init()
        {
            m_bLoginSuccessFromPubAuth = false;
            return true;
        }

        public override void LoginToPublisher(OnComplete? dOnComplete)
        {
            var request = ++requests;
            answer.For(
                dOnComplete,
                () =>
                    Ask(isSignedIn =>
                    {
                        if (request == requests)
                        {
                            requests++;
                            m_bLoginSuccessFromPubAuth = isSignedIn;
                            answer.End(isSignedIn ? NPRC_OK : NPRC_AUTH_LOGIN_FAIL);
                        }
                    })
            );
        }

        public override void PrepareVTLogin(OnComplete? dOnComplete) =>
            dOnComplete?.Invoke(m_bLoginSuccessFromPubAuth ? NPRC_OK : NPRC_AUTH_LOGIN_FAIL_NOT_READY);

        public override ISerializable MakeGameServerLoginReqPacket(string accessToken) => JoinLobby(accessToken);

        public override void ChangeAccount(OnComplete? onComplete, bool syncAccount) => onComplete?.Invoke(NPRC_FAIL_NO_SUPPORT);

        public override void Logout(OnComplete? dOnComplete) => Complete("Logout", dOnComplete);

        /// <summary>A proof that the server has refused will not become better: the next try needs a new one.</summary>
        public override void ResetConnection()
        {
            Init();
            LoginToPublisher(null);
        }

        /// <summary>That proof is used up. The next one is at hand if the connection has to be made anew.</summary>
        public override bool OnLoginSuccessToVT()
        {
            LoginToPublisher(null);
            return true;
        }

        /// <summary>Fetches a new proof and keeps it.</summary>
        /// <param name="onAnswer">Whether there is one. Called in a later frame, or never.</param>
        protected abstract void Ask(Action<bool> onAnswer);
    }
}
