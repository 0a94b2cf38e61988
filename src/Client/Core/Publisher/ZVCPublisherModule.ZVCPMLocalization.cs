/*
 * Holds an edition's language defaults and has guild chat messages translated by the game server.
 * Translate keeps the callback under the message's number in m_requestedTranslationList and sends
 * the request; OnTranslateCompleteFromVT_Server takes the callback out again and hands it the
 * text. ForgetTranslations drops the waiting callbacks, and answers that arrive afterwards are
 * ignored.
 */
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public abstract partial class ZVCPublisherModule
{
    /// <summary>The edition's language, and translations of what other players write.</summary>
    public abstract class ZVCPMLocalization
    {
        /// <summary>
        /// Keyed by chatUID. An entry lasts from the request until its answer or
        /// ForgetTranslations.
        /// </summary>
        readonly Dictionary<long, TranslateCallback> m_requestedTranslationList = [];

        public delegate void TranslateCallback(
            ZVC_PUBLISHER_RESULT_CODE resultCode,
            string translatedString,
            long chatUID,
            string? additionalError
        );

        public virtual void Init() { }

        public virtual bool UseDefaultLanguageOnFirstRun() => false;

        public abstract ZVM_NATIONAL_CODE GetDefaultLanguage();

        public virtual ZVC_VOICE_CODE GetDefaultVoice() => ZVC_VOICE_CODE.NVC_KOR;

        public virtual void SetPublisherModuleLanguage(ZVM_NATIONAL_CODE code) { }

        public virtual void SetDefaultLanage(ZVM_NATIONAL_CODE code) { }

        public virtual bool IsPossibleJson(string inputStr) => false;

        public virtual string GetTranslationIfJson(string origin) => origin;

        public virtual bool UseTranslation() => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.USE_CHAT_TRANSLATION);

        public virtual void ChangePatcherTextFont() { }

        public virtual bool IsForceSelectPrevLangWhenNoServerTags() => false;

        /// <summary>The server has the message; only its number is sent. The first callback for a message stays.</summary>
        public virtual void Translate(long chatUID, string str, ZVM_NATIONAL_CODE userLanguage, TranslateCallback? callback)
        {
            // With nobody to receive the text, no request is sent.
            if (callback is null)
            {
                return;
            }

            // Stored before sending, so that the answer finds it. If message 7 is asked for twice
            // before an answer, the second callback is dropped, though the request goes out again.
            m_requestedTranslationList.TryAdd(chatUID, callback);
            ZVCPacketSender.Send_ZVMPacket_GUILD_CHAT_TRANSLATE_REQ(
                ZVCPacketSender.Host.MyGuildUid ?? 0,
                chatUID,
                ZVCStringTable.GetLanguageCode(userLanguage, true)
            );
        }

        public virtual void OnTranslateCompleteFromVT_Server(long chatUID, string textTranslated)
        {
            // The entry is gone before the callback runs, so the callback may ask for the same
            // message again, and a repeated answer calls nobody.
            if (m_requestedTranslationList.Remove(chatUID, out var callback))
            {
                callback(NPRC_OK, textTranslated, chatUID, null);
            }
        }

        protected void ForgetTranslations() => m_requestedTranslationList.Clear();
    }
}
