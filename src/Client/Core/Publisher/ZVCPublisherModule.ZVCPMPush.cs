namespace Veltrane.Client;

public abstract partial class ZVCPublisherModule
{
    /// <summary>What the device notifies of while the game is closed. Still nothing.</summary>
    public abstract class ZVCPMPush
    {
        public virtual void Init() { }

        public virtual void SetAlarm(ZVC_GAME_OPTION_ALARM_GROUP alarmGroup, bool allow) { }

        /// <param name="bForce">Anew even where one is set already.</param>
        public virtual void UpdateLocalPush(ZVC_GAME_OPTION_ALARM_GROUP type, bool bForce) { }

        public virtual void UpdateAllLocalPush() { }
    }
}
