using System.Text.Json.Nodes;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMPirrek
{
    /// <summary>The publisher's pages, which its program shows over the game: one at a time.</summary>
    public static class WebviewPirrek
    {
        public const string NOTICE_PIRREK = "notice";
        public const string SURVEY_PIRREK = "enq";
        public const string INFO_PIRREK = "userInfo";
        public const string FAQ_PIRREK = "faq";
        public const string AGREEMENT_PIRREK = "agreement";
        public const string PRIVACY_PIRREK = "privacy";

        const string ACTION_TAG = "action";

        static bool s_bUsing;
        static string s_Action = "";
        static OnComplete? s_OnCompleteWebview;
        static long s_SurveyID;
        static double openedAt;

        /// <summary>A page covers the game. Whoever can ask for another one after a while does not see it: it has never come.</summary>
        static bool IsOpen => s_bUsing && Time.UnscaledNow < openedAt + API_TIMEOUT;

        public static void OpenSurvey(long surveyID, OnComplete? onComplete)
        {
            // A page that is already open keeps the survey that it was opened for.
            s_SurveyID = IsOpen ? s_SurveyID : surveyID;
            CallWebView("", 1, 1, SURVEY_PIRREK, "", onComplete);
        }

        public static void CallWebView(
            string title,
            int fullscreen_flag,
            int title_flag,
            string action,
            string customparams,
            OnComplete? onComplete
        )
        {
            if (IsOpen)
            {
                onComplete?.Invoke(NPRC_NOTICE_NO_SHOW);
                return;
            }

            (s_bUsing, s_Action, openedAt) = (true, action, Time.UnscaledNow);
            ZVCHeartbeatSupporter.Instance.StartSupport();

            // The page covers the game by itself, and if it never comes, nobody is left behind the box.
            ZVMPopUpBox.CloseWaitBox();
            s_OnCompleteWebview = onComplete;
            GQSDK.Instance.callWebView(title, fullscreen_flag, title_flag, action, customparams);
        }

        public static void OnCallWebViewSuccess(JsonObject? json)
        {
            if (!Close(json))
            {
                return;
            }

            if (s_Action == SURVEY_PIRREK && ZVCScenManager.GetScenManager() is { } scenes)
            {
                scenes.GetZVCSurveyMgr().Delete(s_SurveyID);
                if (scenes.GetNowScenID() != ZVM_SCEN_ID.NSI_LOGIN)
                {
                    ZVCPacketSender.Send_ZVMPacket_SURVEY_COMPLETE_REQ(s_SurveyID);
                }
            }

            s_OnCompleteWebview?.Invoke(NPRC_OK);
        }

        public static void OnCallWebViewCancel()
        {
            if (Close(null))
            {
                s_OnCompleteWebview?.Invoke(NPRC_OK);
            }
        }

        public static void OnCallWebViewFail(JsonObject? json)
        {
            if (!Close(json))
            {
                return;
            }

            switch (s_Action)
            {
                case NOTICE_PIRREK:
                    s_OnCompleteWebview?.Invoke(NPRC_NOTICE_FAIL_CONNECT_FAIL);
                    break;
                case SURVEY_PIRREK:
                    s_OnCompleteWebview?.Invoke(NPRC_SURVEY_FAIL);
                    break;
            }
        }

        /// <returns>False for a second report: a survey would be handed in twice.</returns>
        static bool Close(JsonObject? json)
        {
            var wasOpen = s_bUsing;
            s_bUsing = false;
            ZVCHeartbeatSupporter.Instance.EndSupport();
            if (wasOpen && json?[ACTION_TAG] is JsonValue value && value.TryGetValue(out string? action))
            {
                s_Action = action;
                Log.Debug("Action Tag Found in json, tag : " + action);
            }

            return wasOpen;
        }
    }
}
