/*
 * Reports the steps players reach, from the start of the app to cleared missions. LogClientAction
 * passes a few of them to ZVCAdjustManager and then hands each action to the edition's
 * LogClientActionForPublisher. The remaining hooks do nothing or only write to the log until an
 * edition overrides them.
 */
namespace Veltrane.Client;

public abstract partial class ZVCPublisherModule
{
    /// <summary>How far players get on their way.</summary>
    public abstract class ZVCPMStatistics
    {
        /// <summary>
        /// The values follow the order from 0, so a member put in between shifts the later ones.
        /// </summary>
        public enum eClientAction
        {
            AppStart,
            Patch_TagGetFailed,
            Patch_TagProvided,
            Patch_VersionCheckComplete,
            Patch_DownloadAvailable,
            Patch_DownloadStart,
            Patch_DownloadComplete,
            Patch_MoveToMainScene,
            TryLoginToGameServer,
            Login_ShowNotice,
            DungeonGameClear,
            WarfareGameClear,
            PvPGameFinished,
            Lobby_ShowNotice,
            PlayerNameChanged,
            AfterPublisherLogin,
            AfterSyncAccountComplete,
            MissionClear,
            MissionClearAdjust,
        }

        public static string GetDeviceID() => DeviceId.Value;

        public virtual void LogClientAction(eClientAction funnelPosition, int key = 0, string? data = null)
        {
            // What key and data mean depends on the action: the two game results pass key on,
            // while MissionClearAdjust uses data as the event's name. Actions without a case go
            // only to the publisher.
            switch (funnelPosition)
            {
                case eClientAction.DungeonGameClear:
                    ZVCAdjustManager.OnClearDungeon(key);
                    break;
                case eClientAction.WarfareGameClear:
                    ZVCAdjustManager.OnWarfareResult(key);
                    break;
                case eClientAction.AfterSyncAccountComplete:
                    ZVCAdjustManager.OnCustomEvent("05_loading_complete");
                    break;
                case eClientAction.MissionClearAdjust:
                    ZVCAdjustManager.OnCustomEvent(data);
                    break;
            }

            // Also runs for the actions handled above. An override of this method that leaves out
            // the base call loses both reports.
            LogClientActionForPublisher(funnelPosition, key, data);
        }

        public virtual void OnLoginSuccessToVT(ZVMPacket_JOIN_LOBBY_ACK res) { }

        public virtual void OnFirstEpisodeClear() => Log.Debug("OnFirstEpisodeClear!!");

        public virtual void OnUserLevelUp(int newUserLevel) { }

        public virtual void OnPatchStart() { }

        public virtual void OnPatchEnd() { }

        protected abstract void LogClientActionForPublisher(eClientAction funnelPosition, int key, string? data);
    }
}
