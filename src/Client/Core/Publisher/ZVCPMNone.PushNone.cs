/*
 * Stands in for scheduled notifications by logging the kind, the time and the time left.
 */
namespace Veltrane.Client;

public sealed partial class ZVCPMNone
{
    /// <summary>Only logs what it would schedule.</summary>
    public sealed class PushNone : ZVCPMPush
    {
        public override void Init() { }

        protected override bool ReserveLocalPush(DateTime newUtcTime, ZVC_GAME_OPTION_ALARM_GROUP evtType)
        {
            Log.Debug(
                $"로컬푸시 등록 - 타입 : {evtType}, 등록 시간 : {newUtcTime} : 남은 시간 : {ZVCSynchronizedTime.GetTimeLeft(newUtcTime)}"
            );
            // The caller is told that the reservation worked, although nothing will appear later.
            return true;
        }

        protected override void CancelLocalPush(ZVC_GAME_OPTION_ALARM_GROUP evtType) { }
    }
}
